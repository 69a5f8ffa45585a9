/*
 * Plays short scenes in a running game and checks what the screen offers, marks or says. Each test
 * first calls Play with a player whose progress fits the scene, then acts through taps, Follow or
 * the game's own controllers, waits for the windows to settle and looks at the result. The test
 * framework makes a new object for each test and disposes of it afterwards, so no game is shared.
 */
namespace Tindra.Tests;

/// <summary>What can be pressed leads somewhere, what cannot looks so, and what waits is marked.</summary>
public sealed class WaysOnTests : IDisposable
{
    /// <summary>
    /// Quests that a player can be given to start with.
    /// </summary>
    private const int GetMaterial = 8, HappyTime = 9;

    /// <summary>
    /// Null until Play has run, which every test must therefore call before anything else.
    /// </summary>
    private TestGame _game = null!;

    private static UIManager Screens => UIManager.Instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_second_look_at_the_next_place_leads_home_all_the_same()
    {
        Play(Player.WithSixPlaces);
        var home = CameraManager.Instance.GetCurrentPose().cameraPos;
        // The second look begins 1.2 seconds after the first is closed; the 4 seconds after it let
        // the camera arrive before it is measured.
        foreach (var pause in (double[])[1.2, 4])
        {
            DefsShortcut.OpenTravelAreaOpenPopup();
            _game.Wait(3);
            Screens.GetUI<TravelAreaOpenPopupUI>(E_UIType.TravelAreaOpenPopupUI)!.Close();
            _game.Wait(pause);
        }

        Assert.InRange(Vector3.Distance(home, CameraManager.Instance.GetCurrentPose().cameraPos), 0, 1);
    }

    [Fact]
    public void When_everybody_is_here_the_ticket_says_so()
    {
        Play(Player.WithEverything);
        _game.Tap("Travelers");
        _game.Wait(2);
        Assert.Contains("Everybody got off", _game.Text, StringComparison.Ordinal);
        Assert.DoesNotContain("Somebody", _game.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void A_lesson_shows_which_ways_are_open()
    {
        Play(Player.AfterFirstChapter with { Places = 2, Guests = 1, Pages = 4 });
        _game.Follow(static () => Screens.IsActivated(E_UIType.TravelAreaOpenPopupUI));
        _game.Wait(1);
        Assert.Null(_game.TryFind("Not now"));
        // Waits for the buttons themselves, since before they show, a missing one would prove
        // nothing.
        _game.Follow(static () => Screens.GetUI<CommonResultUI>(E_UIType.CommonResultUI) is { IsActivated: true, _bottomButtonGroup.Active: true });
        Assert.Null(_game.TryFind("Take a picture"));
        _game.Follow(static () => Learner.IsLearned(5));
        _game.Until(static () => Screens.tutorialUI?.Meant is not null, "the hand");
        _game.Wait(0.5);
        // Exactly one way may be both visible and fully opaque; Single fails on none as well as on
        // two, and hands over the one whose name is compared.
        Assert.Equal("Travelers", Assert.Single(Screens.menuUI!._ways, static way => way.Object.IsLive && way.Alpha == 1).Object.Name);
    }

    [Fact]
    public void A_chest_that_the_quest_asks_for_is_ringed()
    {
        Play(Player.WithSixPlaces with { Quest = GetMaterial });
        // Last throws if no opened place has a live finder, so the player needs places that are
        // open.
        TravelAreaController.Instance.GetOpenedTravelPlaceList().SelectMany(static place => place.Object.AllBelow<TreasureFindEventBehavior>(withInactive: false)).Last().ForceMakeMaterialTreasureBox(10002, 1);
        _game.Wait(1);
        Assert.True(TutorialUI.FindInWorld(ConstantValue.TAG_TREASUREBOX)!.Get<QuestHighlightComponent>()!._mark.Active);
    }

    [Fact]
    public void Happy_time_says_when_it_comes()
    {
        Play(Player.AfterFirstChapter with { Quest = HappyTime });
        // Without a text to look for, the last check would mean nothing.
        Assert.NotNull(ShopAds_HeartBoosting.Before);
        ShopManager.Instance.GetHeartBoostingAdsItem()!.BuyItem();
        _game.Wait(0.5);
        Assert.Contains(ShopAds_HeartBoosting.Before!, _game.Text, StringComparison.Ordinal);
    }

    private void Play(Player player)
    {
        // The 30.0 matters: 1 / 30 in whole numbers would be a frame of 0 seconds.
        _game = new TestGame(player) { Frame = 1 / 30.0 }.Play();
        _game.Wait(4);
    }
}
