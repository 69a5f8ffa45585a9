/*
 * Starts the game with prepared players and checks when each later page opens, whether it can be
 * finished, and when it must stay away. A test sets the learned pages, the quest and the contents
 * of the save before Play, then lets the game decide by itself what is due. Follow plays along
 * with the hand, while Until and Wait only let time pass. Most of the cases concern players who
 * have done something before its lesson came, so that the hand would have nothing to point at.
 */
using UI;

namespace Tindra.Tests;

/// <summary>The pages after the first chapter.</summary>
public sealed class LaterPagesTests
{
    [Fact]
    public void Each_page_waits_for_its_quest()
    {
        // Pairs around a limit: page 11 is not due at quest 3 but at quest 4, page 12 not at 8 but
        // at 9.
        Assert.Equal(-1, Due(3, ConstantValue.TUTORIAL_BASECAMP_ID));
        Assert.Equal(11, Due(4, ConstantValue.TUTORIAL_BASECAMP_ID));
        Assert.Equal(-1, Due(8, 11));
        Assert.Equal(12, Due(9, 11));
        Assert.Equal(13, Due(17, 12));
        // Somebody had no bed for Tibor until all others were over.
        Assert.Equal(13, Due(25, ConstantValue.TUTORIAL_DECO_END, 13));

        static int Due(int quest, int pages, int missing = 0)
        {
            using var game = new TestGame(Player.AfterFirstChapter with { Places = 6, Quest = quest, Pages = pages, Also = save => save.Tutorial.ClearTutorials.Remove(missing) }).Play();
            game.Wait(3);
            // -1 stands for no lesson. The number is read before the game is disposed, which
            // happens on leaving the function.
            return UIManager.Instance.tutorialUI?.GetCurrrentTutorialId() ?? -1;
        }
    }

    /// <summary>Until there are gifts nobody's clothes are to be seen, and the hand would point at Fenni for ever.</summary>
    [Fact]
    public void Whoever_calls_Tibor_early_learns_to_dress_others_when_there_are_gifts()
    {
        // Pages 13 and 14 are done and 12 is not. At quest 6 page 12 is not due yet, and 15 must
        // not jump ahead of it.
        using var game = new TestGame(Player.WithFullBag with { Quest = 6, Pages = 11, Also = static save => save.Tutorial.ClearTutorials.AddRange([13, 14]) }).Play();
        game.Wait(3);
        Assert.False(UIManager.Instance.IsTutorialOn);
    }

    /// <summary>Everything else is locked meanwhile, so whoever sees no hand takes the game for dead.</summary>
    [Fact]
    public void Tibors_bench_has_its_hand_at_once()
    {
        using var game = new TestGame(Player.WithIsland with { Pages = 12, Quest = 17, Guests = 6, Things = 0 }).Play();
        game.Follow(static () => Learner.IsLearned(13));
        // Inactive hands do not count: one has to be visible within 6 seconds after page 13.
        game.Until(static () => UIManager.Instance.Object.AllBelow<Stillwater.Tutorial.TutorialGuideHand>(withInactive: false).Count > 0, "the hand", 6);
        // Whoever comes in a lesson leaves hearts like everybody else.
        Assert.All(CSVDataManager.Instance.GetHeartProductDataList(TravelerController.Instance.TotalTravelerCount), static row => Assert.NotNull(MoneyDataController.Instance.HeartFactory!.GetProductUnit(row.id)));
    }

    /// <summary>Whoever clicks Tibor himself instead of the sign over him is not sent back.</summary>
    [Fact]
    public void The_way_to_the_bench_also_leads_over_a_closer_look_at_Tibor()
    {
        // Tibor is put into the save by hand, as page 13 counts as learned here without having
        // been played.
        using var game = new TestGame(Player.WithIsland with { Pages = 13, Quest = 17, Guests = 6, Things = 0, Also = static save => save.SaveLocalTravelerData(5001, CSVDataManager.Instance.GetTravelerData(5001)!) }).Play();
        game.Until(static () => UIManager.Instance.tutorialUI?.Meant is not null, "the hand");
        UIManager.Instance.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, TravelerController.Instance.GetActor(5001)!, null));
        game.Wait(4);
        // Four seconds are enough for the lesson to step in; it must have left the closer look
        // open.
        Assert.True(UIManager.Instance.IsActivated(E_UIType.TargetViewDetailUI));
        // From there the hand has to lead on to the bench, without a detour and within 10 seconds.
        game.Follow(static () => UIManager.Instance.IsActivated(E_UIType.CraftUI), 10);
        game.Follow(static () => Learner.IsLearned(14));
    }

    /// <summary>The places at the gate may be taken; the hand would point at Fenni's card, and nothing would come of it.</summary>
    [Fact]
    public void Whoever_has_rung_for_others_need_not_learn_to_ring_for_Fenni()
    {
        using var game = new TestGame(Player.WithIsland with
        {
            Pages = 24,
            Also = static save =>
            {
                // Two invitations that are already under way, neither of them for Fenni.
                save.SaveDecoInviteTravelerData(2);
                save.SaveDecoInviteTravelerData(3);
            },
        }).Play();
        game.Wait(3);
        // Makes sure that the saved invitations were really loaded; otherwise the next check would
        // prove nothing.
        Assert.Equal(2, TravelerInviteController.Instance.travelerDic.Count);
        Assert.False(UIManager.Instance.IsTutorialOn);
    }

    [Fact]
    public void The_first_scarf_is_looked_at_until_the_player_goes()
    {
        using var game = new TestGame(Player.WithoutLessons with { Pages = 14, Also = static save => save.UpdateInventoryData(ConstantValue.TUTORIAL_ACCESSORY_ID, 1, false) }).Play();
        game.Follow(static () => Learner.IsLearned(15));
        game.Wait(4);
        // Page 15 is over, yet the camera stays on the traveler and is not on its way back. The
        // next page may start only after the player has left this view.
        Assert.True(CameraManager.Instance.targetViewController is { IsTargetView: true, IsReturning: false });
        Assert.False(UIManager.Instance.IsTutorialOn);
        game.Follow(static () => UIManager.Instance.IsTutorialOn, 10);
        Assert.Equal(16, UIManager.Instance.tutorialUI!.GetCurrrentTutorialId());
    }

    /// <summary>The hand would point at the scarf for ever, and nothing would come of it.</summary>
    [Fact]
    public void Whoever_has_given_the_first_scarf_to_somebody_else_need_not_learn_to_dress_Fenni()
    {
        using var game = new TestGame(Player.WithIsland with { Also = static save => save.UpdateInventoryData(ConstantValue.TUTORIAL_ACCESSORY_ID, 1, false) }).Play();
        var clothes = InventoryController.Instance.AccessoryHandler;
        // The handler works on one actor at a time: choose, equip, then release.
        clothes.SetActor(2);
        clothes.EquipAccessory(ConstantValue.TUTORIAL_ACCESSORY_ID);
        clothes.ReleaseActor();
        // The page is taken out of the learned ones to bring back the moment before the lesson.
        // CheckTutorial then has to see that the scarf is given away and mark the page as learned
        // without playing it.
        LocalUserInfo.Instance.Tutorial.ClearTutorials.Remove(15);
        UIManager.Instance.CheckTutorial();
        game.Wait(3);
        Assert.False(UIManager.Instance.IsTutorialOn);
        Assert.True(Learner.IsLearned(15));
    }

    /// <summary>However long the player holds on to another view.</summary>
    [Fact]
    public void Whoever_looks_elsewhere_is_led_back_to_the_hand()
    {
        using var game = new TestGame(Player.WithoutLessons with { Pages = 14, Also = save => save.UpdateInventoryData(ConstantValue.TUTORIAL_ACCESSORY_ID, 1, false) }).Play();
        game.Until(static () => UIManager.Instance.tutorialUI?.Meant is not null, "the hand");
        // The pointer stays down for the whole three seconds, as if the player were dragging the
        // view. The step after the press lets the game notice it before the camera is moved.
        game.Host.Pointer.Move(360, 900);
        game.Host.Pointer.Press();
        game.Step();
        var camera = CameraManager.Instance.GetDefaultCameraMoveBase()!;
        // 60 units to the side take the target out of view.
        camera.SetPos(camera.Object.Position + new Vector3(60, 0, 0));
        game.Wait(3);
        game.Host.Pointer.Release();
        // Strictly between the edges of a screen 720 wide; a hand that points somewhere outside
        // does not count.
        game.Until(static () => UIManager.Instance.tutorialUI?.Meant is { X: > 0 and < 720 }, "the hand in view", seconds: 4);
    }

    [Fact]
    public void Whoever_learns_the_last_thing_while_decorating_goes_on_decorating()
    {
        using var game = new TestGame(Player.WithIsland with
        {
            Pages = 23,
            Also = static save =>
            {
                save.AddDecoObjectInventory(12);
                // Page 25 counts as learned, which leaves 24 as the last one.
                save.Tutorial.ClearTutorials.Add(25);
            },
        }).Play();
        // Stops as soon as an object is held, in the middle of the lesson, to try moving it
        // freely.
        game.Follow(static () => DecoObjectController.Instance.SelectDecoElement is not null);
        game.Wait(2);

        // "Put it where there is something to see": so it can be moved.
        var held = DecoObjectController.Instance.SelectDecoElement!;
        // The grip is at 70 percent of the object's height, so that the drag starts on the object
        // and not on the ground beside it.
        var (before, at) = (held.HandPosition, Camera.Main!.WorldToScreen(held.Object!.Object.Position + new Vector3(0, held.Object.Height * 0.7f, 0)));
        game.Drag(new Vector2(at.X, at.Y), new Vector2(at.X + 60, at.Y - 90));
        Assert.True(Vector3.Distance(before, held.HandPosition) > 1);
        game.Follow(static () => Learner.IsLearned(24));
        game.Wait(3);
        Assert.False(UIManager.Instance.IsTutorialOn);
        // The end of the lesson must not throw the player out of the mode in which it was learned.
        Assert.Equal(GamePlayMode.DecoObject, GamePlayManager.Instance.PlayMode);
        Assert.True(UIManager.Instance.IsActivated(E_UIType.DecoModeUI));
    }

    [Fact]
    public void The_first_gift_may_be_another_one_than_the_hand_means()
    {
        const int fluff = 10001;
        using var game = new TestGame(Player.WithFullBag with { Pages = 11, Happiness = 0 }).Play();
        var bag = InventoryController.Instance;
        game.Follow(static () => UIManager.Instance.IsActivated(E_UIType.TargetViewDetailUI));
        game.Wait(3);
        // The lesson is still running, so the tap on another gift has to get past its lock.
        Assert.True(UIManager.Instance.IsTutorialOn);
        var before = bag.GetItem(fluff)!.Count;
        game.Tap("Fluff");
        // Exactly one is given, and at once: nothing waits between the tap and the count.
        Assert.Equal(before - 1, bag.GetItem(fluff)!.Count);
    }

    [Fact]
    public void All_of_them_are_played_in_a_row_by_taps_alone()
    {
        using var game = new TestGame(Player.WithoutLessons).Play();
        // One call plays through all pages, with a larger limit of 400 for the whole row.
        game.Follow(static () => Learner.IsLearned(ConstantValue.TUTORIAL_DECO_END), 400);
        game.Wait(3);
        // The message is the page number, so a failure names the page that was skipped. Pages 17
        // and 18 are not asked for.
        Assert.All([11, 12, 13, 14, 15, 16, 19, 20, 21, 22, 23, 24], static page => Assert.True(Learner.IsLearned(page), $"{page}"));
        Assert.False(UIManager.Instance.IsTutorialOn);
        // Decorating comes last in the row, and here it has to be left again.
        Assert.Equal(GamePlayMode.Normal, GamePlayManager.Instance.PlayMode);
        Assert.DoesNotContain(game.Troubles, static line => !line.Contains("announcements"));
    }

    [Theory]
    [MemberData(nameof(Disturbance.All), MemberType = typeof(Disturbance))]
    public void Nobody_gets_stuck(string disturbance) => Disturbance.Learn(Player.WithoutLessons, disturbance, ConstantValue.TUTORIAL_DECO_END);
}
