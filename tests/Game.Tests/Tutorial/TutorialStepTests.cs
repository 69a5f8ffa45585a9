/*
 * Checks how the steps of a page follow, wait, listen and guard touches. Each test hands its lists
 * to LessonStage.Begin, which numbers them from 1 and starts the lesson, then moves the clock and
 * compares counters with the state of the game. A counter that stands in a list is begun once by
 * the list itself, so a step that calls it later shows up as the second start.
 */
using Stillwater.Tutorial;

namespace Tindra.Tests;

/// <summary>What pages are made of, on a page of the test's own.</summary>
public sealed class TutorialStepTests : IDisposable
{
    private const int Page = LessonStage.Page, Other = Page + 1;

    private readonly LessonStage _stage = new(Player.AfterFirstChapter with { Gold = "1000000" });

    private static TutorialUI Lesson => UIManager.Instance.tutorialUI!;

    private static TravelElement Camp => TravelAreaController.Instance.GetTravelElement(1)!;

    private TestGame Game => _stage.Game;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Steps_follow_each_other_until_a_number_is_missing()
    {
        Counter first = new(), second = new(), fourth = new();
        var next = new TutorialClearAction { clearTutorialIds = [Other] };
        // Begin leaves a clearing step with ids out of its list, so next is begun by the delay
        // alone. The empty third list is dropped too, but the numbers are kept: the steps are 1, 2
        // and 4.
        _stage.Begin([first, new TutorialClearAction { delayToNextTutorial = 2 }], [second, new TutorialDelayAction { delay = 1, delayActions = [next] }, next], [], [fourth]);
        Game.Wait(1);
        // The page counts as learned at once, though its second step waits two seconds. At 2.5
        // seconds that step has begun and the delay of one second is still running. At 4.5 seconds
        // the other page is learned and the lesson is over, and step 4 was never reached because
        // there is no 3.
        Assert.Equal((1, 0, true), (first.Times, second.Times, Learner.IsLearned(Page)));
        Game.Wait(1.5);
        Assert.Equal((1, Page, false), (second.Times, Lesson.GetCurrrentTutorialId(), Learner.IsLearned(Other)));
        Game.Wait(2);
        Assert.Equal((0, -1, true), (fourth.Times, Lesson.GetCurrrentTutorialId(), Learner.IsLearned(Other)));
        Assert.False(UIManager.Instance.IsTutorialOn);
    }

    [Fact]
    public void A_wait_counts_what_was_done_before_and_hears_every_level()
    {
        Counter changes = new(), end = new();
        var level = Camp.GetLevel();
        // Levels reached earlier are made up for at the start. At level 3 the wait itself adds 2
        // and the list adds 1, which makes 3.
        _stage.Begin([new TutorialConditionAction { conditionCheck = TutorialConditionCheck.AreaLevel, areaId = 1, conditionValue = level + 2, autoUpdate = true, changeActions = [changes], endActions = [end] }, changes, end]);
        // The list of the step itself has begun both once.
        Assert.Equal((level, 1), (changes.Times, end.Times));
        // The wait is for area 1, so this level of area 2 must not be counted.
        TravelAreaController.Instance.GetTravelElement(2)!.UpgradeLevel();
        Camp.UpgradeLevel();
        Game.Wait(0.2);
        Assert.Equal((level + 1, 1), (changes.Times, end.Times));
        Camp.UpgradeLevel();
        Game.Wait(0.2);
        Assert.Equal((level + 2, 2), (changes.Times, end.Times));
        // The wait ended two levels above the start, so a third level changes neither counter.
        Camp.UpgradeLevel();
        Game.Wait(0.2);
        Assert.Equal((level + 2, 2), (changes.Times, end.Times));
    }

    [Fact]
    public void Only_what_is_meant_can_be_touched_and_only_once()
    {
        var touched = new Counter();
        _stage.Begin([touched, new TutorialTouchAction { touchObjTag = "Tag_TravelersBtn", touchActions = [touched] }]);
        Game.Wait(2);
        Game.Host.Pointer.Move(0, 0);
        // The lesson points at the travelers' button, so any other button must refuse the finger.
        Assert.False(Game.TryTap(Game.Find("TravelArea")));
        Game.Wait(1);
        Assert.Equal((false, 1), (UIManager.Instance.menuUI!.IsMainMenuOpen, touched.Times));
        Game.Tap("Travelers");
        Game.Wait(1);
        Assert.Equal((true, 2), (UIManager.Instance.IsActivated(E_UIType.TravelerUI), touched.Times));
        UIManager.Instance.GetUI<TravelerUI>(E_UIType.TravelerUI)!.Close();
        Game.Wait(2);
        // The step is used up by its first touch: now even the button it pointed at refuses.
        Assert.False(Game.TryTap(Game.Find("Travelers")));

        // Afterwards everything is as it was.
        Lesson.ReturnAllTouchsOn();
        Game.Tap("TravelArea");
        Game.Wait(1);
        Assert.True(UIManager.Instance.menuUI.IsMainMenuOpen);
    }

    [Fact]
    public void Nobody_waits_for_ever_for_a_screen()
    {
        var after = new Counter();
        _stage.Begin([after, new TutorialWaitUIAction { waitUItype = E_UIType.ShopUI, delayActions = [after] }]);
        // The shop is never opened. The step must still be waiting after 19 seconds and have given
        // up by 21, when it begins its delayActions anyway.
        Game.Wait(19);
        Assert.Equal(1, after.Times);
        Game.Wait(2);
        Assert.Equal(2, after.Times);
    }
}
