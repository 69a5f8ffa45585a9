using Stillwater.Tutorial;

namespace Tindra.Tests;

/// <summary>A game in play, and a page of the test's own in the book.</summary>
internal sealed class LessonStage : IDisposable
{
    public const int Page = 900;

    private SceneObject? _page;

    /// <param name="player">One page of the game's own stays unread, and is not due: so there is a book.</param>
    public LessonStage(Player player) =>
        Game = new TestGame(player with { Also = player.Also + (static save => save.Tutorial.ClearTutorials.Remove(ConstantValue.TUTORIAL_DECO_START)) }).Play();

    public TestGame Game { get; }

    public void Dispose() => Game.Dispose();

    /// <summary>One thing more on the page that has begun.</summary>
    public void Do(TutorialBasicAction action, double seconds = 1)
    {
        _page!.Attach(action);
        action.StartAction();
        Game.Wait(seconds);
    }

    /// <summary>Each list is a step; an empty one is missing.</summary>
    public void Begin(params TutorialBasicAction[][] steps)
    {
        UIManager.Instance.Show(E_UIType.TutorialUI);
        Game.Wait(1);
        var (lesson, page) = (UIManager.Instance.tutorialUI!, new TutorialPage { tutorialId = Page });
        var one = _page = new SceneObject("Page", page);
        foreach (var action in steps.SelectMany(static step => step).Distinct())
        {
            one.Attach(action);
        }

        page.tutorialActions = [.. steps.Select(static (step, index) => new TutorialAction(index + 1, [.. step.Where(static action => action is not TutorialClearAction { clearTutorialIds.Count: > 0 })])).Where(static step => step.actions.Count > 0)];
        lesson.tutorialBook.Object.Add(one);
        lesson.tutorialBook.Init(lesson);
        lesson.Show();
    }
}

/// <summary>A step that only counts how often it has begun.</summary>
internal sealed class Counter : TutorialBasicAction
{
    public int Times { get; private set; }

    public override void StartAction() => Times++;
}
