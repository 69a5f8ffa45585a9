using Stillwater.Tutorial;

namespace Tindra.Content.Screens.Lessons;

/// <summary>Writes a page. Every one of them can be begun anew at any moment: what it needs it gives, and only while that is missing.</summary>
internal sealed class Lesson
{
    // Fenni's sentences follow the pages.
    private const int Sentences = 200;

    private Lesson(TutorialPage page) => Object = new SceneObject($"Page {page.tutorialId}", page);

    public SceneObject Object { get; }

    /// <summary>A page that is told.</summary>
    public static SceneObject Told(TutorialPage page, Func<Lesson, IEnumerable<TutorialBasicAction>> step)
    {
        var lesson = new Lesson(page);
        page.tutorialActions = [new TutorialAction(1, [.. step(lesson)])];
        return lesson.Object;
    }

    /// <summary>A page that leads somewhere: Fenni says a sentence, and the hand is at the first sign that can be touched, until the goal is reached.</summary>
    /// <param name="page">When it is due, and what it allows.</param>
    /// <param name="signs">The nearest to the goal first.</param>
    /// <param name="prices">What the way may cost.</param>
    /// <param name="things">What it may take.</param>
    /// <param name="until">The goal; without it the one that the page is known by.</param>
    /// <param name="first">What is prepared, in this order.</param>
    /// <param name="last">What is put back.</param>
    /// <param name="count">Text for how many are done, where they are counted one by one.</param>
    /// <param name="stays">Whoever is there already stays.</param>
    /// <param name="words">Whose sentence it is; the page's own otherwise, 0 for none.</param>
    public static SceneObject Led(
        TutorialPage page,
        TutorialSign[] signs,
        TutorialPrice[]? prices = null,
        Func<IEnumerable<(int Id, int Amount)>>? things = null,
        TutorialConditionAction? until = null,
        TutorialBasicAction[]? first = null,
        TutorialBasicAction[]? last = null,
        string count = "",
        int? words = null,
        E_UIType stays = E_UIType.DecoModeUI) => Told(page, lesson =>
    {
        until?.endActions = [];
        var say = new TutorialTipTextAction { narrationId = Sentences + (words ?? page.tutorialId), backColor = Color.White };
        var way = new TutorialWayAction
        {
            signs = [new ControlSign(E_UIType.CommonResultUI, "Tag_ResultConfirmBtn"), .. signs],
            prices = [.. prices ?? []],
            things = things,
            countKey = count,
            until = until is null ? null : lesson.Do(until),
            endActions = lesson.All([.. last ?? [], new TutorialTipTextCloseAction(), new TutorialGoalTextCloseAction(), new TutorialClearAction()]),
        };
        List<TutorialBasicAction> steps = [.. first ?? [], .. words == 0 ? [] : new[] { say }, way];
        // The game hides the main screen for a page that begins with it.
        return lesson.All([new TutorialDelayAction { afterFrame = true, delayActions = lesson.All([Screen(lesson, page, stays), .. steps]) }]);
    });

    public static TutorialStartChecker After(int page) => new() { condition = TutorialStartCondition.ClearTutorial, tutorialId = page };

    public static TutorialStartChecker AfterQuest(int quest) => new() { condition = TutorialStartCondition.ClearQuest, questId = quest };

    public T Do<T>(T action) where T : TutorialBasicAction
    {
        Object.Attach(action);
        return action;
    }

    public List<TutorialBasicAction> All(params ReadOnlySpan<TutorialBasicAction> actions)
    {
        foreach (var action in actions)
        {
            Object.Attach(action);
        }

        return [.. actions];
    }

    /// <summary>The main screen, calm. Whoever decorates stays where he is.</summary>
    private static TutorialConditionBranchAction Screen(Lesson lesson, TutorialPage page, E_UIType stays) => new()
    {
        conditionCheck = TutorialConditionCheck.IsOpenUI,
        checkUI = stays,
        failActions = lesson.All(new TutorialUIAction { openUIs = [E_UIType.MenuUI, E_UIType.TopUI], menuUIs = [page.screenParts] }),
    };
}
