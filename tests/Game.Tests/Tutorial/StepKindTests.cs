/*
 * Tries single kinds of tutorial steps on a page that LessonStage puts in the book. Begin opens
 * the page with one harmless counter, then Do attaches a step to it, starts it and lets time pass,
 * after which the test looks at the game. The steps of one test share one running game, so what
 * one leaves behind is where the next begins, and their order matters. The counter _end is shared
 * in the same way: its totals include the one start by Begin.
 */
using Brambleworks;
using Stillwater.Tutorial;
using UI;

namespace Tindra.Tests;

/// <summary>Steps that a page may be made of, besides those that lead through the game's own pages.</summary>
public sealed class StepKindTests : IDisposable
{
    private const int Twig = 10002, Tibor = 5001;
    private const string Guests = "Tag_TravelersBtn";

    /// <summary>
    /// Tibor is put into the save because the test of touches needs both his actor and his slot.
    /// </summary>
    private readonly LessonStage _stage = new(Player.WithFullBag with { Also = static save => save.SaveLocalTravelerData(Tibor, CSVDataManager.Instance.GetTravelerData(Tibor)!) });
    private readonly Counter _end = new();

    private static UIManager Screens => UIManager.Instance;

    private static TutorialUI Lesson => Screens.tutorialUI!;

    private TestGame Game => _stage.Game;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Each_changes_what_it_is_for()
    {
        // The same hiding step is used in two rows: once to start it, and later as the
        // connectAction of the row that ends it.
        var (watch, place) = (new TutorialFakeHideAction(), new Vector3(1, 2, 3));
        _stage.Begin([_end]);
        // The first row looks for this tag, so the thing must hang below the lesson before the
        // rows run.
        Lesson.Object.Add(new SceneObject("Thing") { Tag = "Tag_Thing" });
        (TutorialBasicAction Step, Func<object?> State, object Result)[] steps =
        [
            (new TutorialPositionAction { objTag = "Tag_Thing", isUI = true, uiType = E_UIType.TutorialUI, localPos = place }, static () => Lesson.Object.FindTagged("Tag_Thing")!.LocalPosition, place),
            (new TutorialWeatherAction { weatherType = WeatherType.Rain }, static () => WeatherController.Instance.CurrentWeartherType, WeatherType.Rain),
            (new TutorialDecoObjPositionAction { newPos = place }, static () => DecoObjectController.Instance.StartPosition, place),
            (new TutorialRewardAction { isItem = true, itemId = Twig, itemAmount = "3" }, Gained(static () => InventoryController.Instance.GetItem(Twig)!.Count), 3),
            (new TutorialRewardAction { moneyType = E_MoneyType.Ruby, moneyValue = "7" }, Gained(static () => (int)MoneyDataController.Instance.GetTotalRuby()), 7),
            (new TutorialActorAniCancleAction { delay = 1, nextActions = [_end] }, Gained(() => _end.Times), 1),
            (watch, static () => Lesson.Object.LocalScale, Vector3.One),
            (new TutorialShowUIAction { uiType = E_UIType.AchievementUI, openDelay = 0.5f }, static () => (Screens.IsActivated(E_UIType.AchievementUI), Lesson.Object.LocalScale), (true, Vector3.Zero)),
            (new TutorialFakeHideAction { isStart = false, connectAction = watch }, static () => Lesson.Object.LocalScale, Vector3.One),
            (new TutorialNarrationAction { info = new() { narrationId = 4 } }, static () => Screens.IsActivated(E_UIType.NarrationUI), true),
            (new TutorialNarrationAction { doNarration = false }, static () => Screens.IsActivated(E_UIType.NarrationUI), false),
            (new TutorialGuidePopUpAction { guidInfoId = 12, step = 1, maxStep = 2, nextTutorialActions = [_end] }, () => Game.Text.Contains("Gifts"), true),
        ];
        // The state is read once before the step and thrown away: that first reading is where
        // Gained takes its starting count. The three seconds outlast the longest delay in the
        // table, which is one second. The rows must keep their order: the lesson shrinks to zero
        // when the achievements open and is whole again only after the row that ends the hiding.
        Assert.All(steps, step =>
        {
            step.State();
            _stage.Do(step.Step, 3);
            Assert.Equal(step.Result, step.State());
        });
        // The guide's nextTutorialActions wait for this button. The three starts are one from
        // Begin, one from the cancelled animation and one from here.
        Game.Tap("All right");
        Game.Wait(1);
        Assert.Equal(3, _end.Times);
    }

    [Fact]
    public void The_goal_may_be_the_price_of_an_invitation()
    {
        _stage.Begin([_end]);
        // The key has a blank on either side, and the expected text shows that it must be found
        // all the same.
        Lesson.goalGuide.ShowInviteNormalFriendFeeGuide(" local_lesson_level ");
        Assert.Equal($"Level: {NumericalFormatter.Format(MoneyDataController.Instance.GetTotalGold())}/{NumericalFormatter.Format(TravelerController.Instance.InviteFee)}", Lesson.goalGuide.goalText.Text);
    }

    [Fact]
    public void The_hand_goes_when_what_it_points_at_is_done()
    {
        // Made here but attached only further down, because the emphasis that is connected to it
        // has to be begun first.
        var touch = new TutorialTouchAction { touchObjTag = Guests };
        _stage.Begin([_end]);
        var hearts = new TutorialEmphasisAction { isFor3DHeartIcon = true, showCnt = 2 };
        // The second action is called when the emphasis on hearts is over. Together with the start
        // by Begin it brings _end to 2, which is what ends the loop below.
        hearts.SetActions(null, _end.StartAction);
        _stage.Do(hearts);
        _stage.Do(new TutorialHeartControlAction { autoProduceDelay = 1 }, 0);
        Game.Follow(() =>
        {
            // Whoever leaves a heart may have walked out of sight.
            if (Lesson.Meant is { X: < 0 or > 720 } && Screens.menuUI!._worldIcon.HeartOf(null) is { Target: { } somebody })
            {
                CameraManager.Instance.cameraMoveController.NormalCameraMove(somebody.Position + new Vector3(0, 24, -40));
            }

            return _end.Times == 2;
        });

        // No touch step is connected to this emphasis, so the hand stays until the closing step
        // takes it away.
        _stage.Do(new TutorialEmphasisAction { touchObjTag = Guests });
        Assert.NotNull(Lesson.Meant);
        _stage.Do(new TutorialCloseEmphasisAction());
        Assert.Null(Lesson.Meant);

        // The emphasis comes before the touch it belongs to. Touching the button must end both, or
        // Done would still find a hand.
        _stage.Do(new TutorialEmphasisAction { touchObjTag = Guests, _connectedTouchAction = touch });
        _stage.Do(touch);
        Done(Game.TouchWhatIsMeant);
        Screens.Close(E_UIType.TravelerUI);

        // No finger is needed here: opening the view of a traveler counts as having touched one.
        _stage.Do(new TutorialTreavelerTouchAction { afterTouchAction = _end });
        Done(static () => Screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, TravelerController.Instance.GetFirstActor()!, null)));
        Screens.Close(E_UIType.TargetViewDetailUI);

        // The box must lie in the world before a step can point at it, hence the longer wait.
        _stage.Do(new TutorialMakeTreasureBox { treasureBoxInfo = new(Twig, 1) }, 3);
        _stage.Do(new TutorialTreasureBoxTouchAction { afterTouchAction = _end });
        Done(static () => TutorialUI.FindInWorld(ConstantValue.TAG_TREASUREBOX)!.Get<TreasureElement>()!.GetTreasure());
        // One start from Begin, one from the hearts, one from the traveler and one from the box.
        Assert.Equal(4, _end.Times);

        void Done(Action what)
        {
            // The hand has to be there first. Otherwise its absence at the end would say nothing
            // about what was done.
            Assert.NotNull(Lesson.Meant);
            what();
            Game.Wait(2);
            Assert.Null(Lesson.Meant);
        }
    }

    [Fact]
    public void Touches_are_taken_and_given_back()
    {
        _stage.Begin([_end]);
        var (guests, places) = (Screens.menuUI!.Object.FindTagged(Guests, withInactive: false)!, Screens.menuUI.Object.FindTagged("Tag_MenuTravelAreaBtn", withInactive: false)!);
        // The slot's button stands for a control that only TutorialSpecialSlotTouchOnAction gives
        // back by itself.
        var bench = SpecialTravelerUI.Instance!.GetSpecialTravelerSlotUI(TravelerController.Instance.GetActor(Tibor)!)!.slotBtn.Object;
        (TutorialBasicAction Step, bool Guests, bool Places, bool Bench)[] steps =
        [
            (new TutorialBlockTouchAction { offAllBlock = true }, true, true, true),
            (new TutorialBlockTouchAction { blockTouchTag = Guests }, false, true, true),
            (new TutorialBlockTouchAction(), false, false, false),
            (new TutorialBlockOnTouchAction { blockTouchTag = Guests }, true, false, false),
            (new TutorialBlockOnTouchAction { blockTouchTag = Guests, blockOn = true }, false, false, false),
            (new TutorialBlockTouchAction { allBlock = true }, false, false, false),
            (new TutorialSpecialSlotTouchOnAction { travelerId = Tibor }, false, false, true),
        ];
        // Each row builds on the one before. The fourth gives back only the guests' button because
        // the third has taken all three; moved to the front, it would find the other two still
        // free.
        Assert.All(steps, step =>
        {
            _stage.Do(step.Step);
            Assert.Equal((step.Guests, step.Places, step.Bench), (Takes(guests), Takes(places), Takes(bench)));
        });

        // A control takes its touch when there is no guard, when the guard names nobody, or when
        // it names the control itself. If it names another, the touch is lost to this one.
        bool Takes(SceneObject control) => Game.Host.Pointer.Guard?.Invoke(control) is not { } taker || taker == control;
    }

    /// <summary>How much more there is than when it was asked for the first time.</summary>
    private static Func<object?> Gained(Func<int> count)
    {
        // Every call of Gained keeps its own starting count, set by the first reading. With 50
        // rubies that reading gives 50 - 50 = 0, and after a reward of 7 the next gives 57 - 50 =
        // 7.
        int? before = null;
        return () => count() - (before ??= count());
    }
}
