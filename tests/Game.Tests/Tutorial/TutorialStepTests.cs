using Stillwater.Tutorial;

namespace Tindra.Tests;

/// <summary>What pages are made of, on a page of the test's own.</summary>
public sealed class TutorialStepTests : IDisposable
{
    private const int Page = 900, Other = 901;

    // One page of the game's own is not read yet, and not due: so there is a book.
    private readonly TestGame _game = new TestGame(Player.AfterFirstChapter with { Gold = "1000000", Also = static save => save.Tutorial.ClearTutorials.Remove(ConstantValue.TUTORIAL_DECO_START) }).Play();

    private static TutorialUI Lesson => UIManager.Instance.tutorialUI!;

    private static TravelElement Camp => TravelAreaController.Instance.GetTravelElement(1)!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Steps_follow_each_other_until_a_number_is_missing()
    {
        Counter first = new(), second = new(), fourth = new();
        var next = new TutorialClearAction { clearTutorialIds = [Other] };
        Begin([first, new TutorialClearAction { delayToNextTutorial = 2 }], [second, new TutorialDelayAction { delay = 1, delayActions = [next] }, next], [], [fourth]);
        _game.Wait(1);
        Assert.Equal((1, 0, true), (first.Times, second.Times, Learner.IsLearned(Page)));
        _game.Wait(1.5);
        Assert.Equal((1, Page, false), (second.Times, Lesson.GetCurrrentTutorialId(), Learner.IsLearned(Other)));
        _game.Wait(2);
        Assert.Equal((0, -1, true), (fourth.Times, Lesson.GetCurrrentTutorialId(), Learner.IsLearned(Other)));
        Assert.False(UIManager.Instance.IsTutorialOn);
    }

    [Fact]
    public void A_wait_counts_what_was_done_before_and_hears_every_level()
    {
        Counter changes = new(), end = new();
        var level = Camp.GetLevel();
        Begin([new TutorialConditionAction { conditionCheck = TutorialConditionCheck.AreaLevel, areaId = 1, conditionValue = level + 2, autoUpdate = true, changeActions = [changes], endActions = [end] }, changes, end]);
        // The list of the step itself has begun both once.
        Assert.Equal((level, 1), (changes.Times, end.Times));
        TravelAreaController.Instance.GetTravelElement(2)!.UpgradeLevel();
        Camp.UpgradeLevel();
        _game.Wait(0.2);
        Assert.Equal((level + 1, 1), (changes.Times, end.Times));
        Camp.UpgradeLevel();
        _game.Wait(0.2);
        Assert.Equal((level + 2, 2), (changes.Times, end.Times));
        Camp.UpgradeLevel();
        _game.Wait(0.2);
        Assert.Equal((level + 2, 2), (changes.Times, end.Times));
    }

    [Fact]
    public void Only_what_is_meant_can_be_touched_and_only_once()
    {
        var touched = new Counter();
        Begin([touched, new TutorialTouchAction { touchObjTag = "Tag_TravelersBtn", touchActions = [touched] }]);
        _game.Wait(2);
        _game.Host.Pointer.Move(0, 0);
        Assert.False(_game.TryTap(_game.Find("TravelArea")));
        _game.Wait(1);
        Assert.Equal((false, 1), (UIManager.Instance.menuUI!.IsMainMenuOpen, touched.Times));
        _game.Tap("Travelers");
        _game.Wait(1);
        Assert.Equal((true, 2), (UIManager.Instance.IsActivated(E_UIType.TravelerUI), touched.Times));
        UIManager.Instance.GetUI<TravelerUI>(E_UIType.TravelerUI)!.Close();
        _game.Wait(2);
        Assert.False(_game.TryTap(_game.Find("Travelers")));

        // Afterwards everything is as it was.
        Lesson.ReturnAllTouchsOn();
        _game.Tap("TravelArea");
        _game.Wait(1);
        Assert.True(UIManager.Instance.menuUI.IsMainMenuOpen);
    }

    [Fact]
    public void Nobody_waits_for_ever_for_a_screen()
    {
        var after = new Counter();
        Begin([after, new TutorialWaitUIAction { waitUItype = E_UIType.ShopUI, delayActions = [after] }]);
        _game.Wait(19);
        Assert.Equal(1, after.Times);
        _game.Wait(2);
        Assert.Equal(2, after.Times);
    }

    /// <summary>Each list is a step; an empty one is missing.</summary>
    private void Begin(params TutorialBasicAction[][] steps)
    {
        UIManager.Instance.Show(E_UIType.TutorialUI);
        _game.Wait(1);
        var page = new TutorialPage { tutorialId = Page };
        var one = new SceneObject("Page", page);
        foreach (var action in steps.SelectMany(static step => step).Distinct())
        {
            one.Attach(action);
        }

        page.tutorialActions = [.. steps.Select(static (step, index) => new TutorialAction(index + 1, [.. step.Where(static action => action is not TutorialClearAction { clearTutorialIds.Count: > 0 })])).Where(static step => step.actions.Count > 0)];
        Lesson.tutorialBook.Object.Add(one);
        Lesson.tutorialBook.Init(Lesson);
        Lesson.Show();
    }

    private sealed class Counter : TutorialBasicAction
    {
        public int Times { get; private set; }

        public override void StartAction() => Times++;
    }
}
