/*
 * Plays the screen of play and looks at what it shows after messages, money, alarms and fingers.
 * Most tests set something off through a controller or MessageSender, let the game run, and then
 * read the parts of MenuUI or the text on the screen. The waits matter: some checks fall in the
 * middle of a movement on purpose, others need it to have ended. Each test has a game of its own
 * in _game, which Dispose closes.
 */
using static MenuUI.E_MenuComponent;

namespace Tindra.Tests;

/// <summary>The screen of play: its parts, shortcuts, badges and the bar at the top.</summary>
public sealed class HudTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();

    private static MenuUI Hud => UIManager.Instance.menuUI!;

    private static AlarmController Alarms => GamePlayManager.Instance.GameAlarmController!;

    /// <summary>The posted shortcuts that can be seen, from the left.</summary>
    private static string Shortcuts => string.Join(' ', Hud._quickMenu._quickMenu._container.Object.Children
        .Where(static one => one.IsLive).OrderBy(static one => one.Position.X).Select(static one => one.Get<QuickMenuButton>()!.QuickMenuType));

    [Fact]
    public void Parts_come_with_all_their_flags_and_go_when_their_exits_have_ended()
    {
        // A part with two flags is shown only when both are asked for. TopMenu alone therefore
        // hides it, while the part at the top stays.
        var both = new MenuComponentElement { _menuComponentType = TopMenu | LeftSideMenu };
        Hud.Object.Add(new SceneObject("Both", both));
        Hud._menuComponents.Add(both);

        Hud.ShowMenuComponent(TopMenu, forceHide: false);
        Assert.False(both.Object.Active);
        Assert.True(Hud._topMenuGroup.Object.Active);
        // Without forceHide the shortcuts play their exit first, so they are still live here and
        // gone half a second later.
        Assert.True(Hud._quickMenu.Object.IsLive);
        _game.Wait(0.5);
        Assert.False(Hud._quickMenu.Object.IsLive);

        Hud.ShowMenuComponent(AllShow, forceHide: true);
        Assert.True(both.Object.Active && Hud._quickMenu.Object.IsLive);
        // Only the transparency changes; the part at the top stays active and must have reached
        // 0.3 after 0.3 seconds.
        MessageSender.Instance.MenuComponenetAlphaUpdate(TopMenu, 0.3f);
        _game.Wait(0.3);
        Assert.Equal(0.3f, Hud._topMenuGroup._canvasGroup!.Alpha);
    }

    [Fact]
    public void The_six_most_urgent_shortcuts_are_shown_and_the_jar_always()
    {
        var pressed = 0;
        // PhotoMission is posted twice and must appear only once. That leaves six kinds, and the
        // talent below makes seven, one more than there is room for.
        foreach (var type in (E_QuickMenuType[])[E_QuickMenuType.LandmarkSkill, E_QuickMenuType.PhotoMission, E_QuickMenuType.MoneyRewardOffline, E_QuickMenuType.PhotoMission, E_QuickMenuType.BaseCampLevelUp, E_QuickMenuType.MoneyRewardGiftGold, E_QuickMenuType.HeartBoostingAds])
        {
            MessageSender.Instance.QuickMenuAdd(type, 0, DefsPath.lobby_atlas, DefsIcon.ICON_GIFT_GOLD, () => pressed += (int)type, Color.White);
        }

        MessageSender.Instance.QuickMenuAdd(E_QuickMenuType.TalentLevelUp, 0, DefsPath.lobby_atlas, DefsIcon.ICON_GIFT_GOLD, () => pressed = 1, Color.White);
        // The order is that of the places on the screen, not that in which they were posted.
        // LandmarkSkill is the one left out.
        Assert.Equal("BaseCampLevelUp TalentLevelUp MoneyRewardGiftGold HeartBoostingAds PhotoMission MoneyRewardOffline", Shortcuts);
        MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.TalentLevelUp, 0);
        // It was posted under 0, so removing it under 1 changes nothing. The other two do go,
        // which leaves five, and LandmarkSkill moves into the free room.
        MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.MoneyRewardGiftGold, 1);
        MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.BaseCampLevelUp, 0);
        Assert.Equal("MoneyRewardGiftGold HeartBoostingAds PhotoMission MoneyRewardOffline LandmarkSkill", Shortcuts);

        // They come one after the other.
        _game.Wait(4);
        _game.Tap("Posted shortcut");
        // Pressing adds the number of the shortcut's type to 0. A 0 would mean that no shortcut
        // was hit, a 1 that the removed talent still answered.
        Assert.Contains(pressed, (int[])[2, 3, 4, 5, 6]);
    }

    [Fact]
    public void The_cheapest_level_can_be_bought_from_the_screen_of_play()
    {
        var (wallet, camp) = (MoneyDataController.Instance, TravelAreaController.Instance.GetTravelElement(1)!);
        var panel = Hud._quickMenu._quickAreaLevelUp.Object;
        Assert.False(panel.Active);
        camp.OpenTravel();
        // The area is open but there is no gold, so the panel has to stay away for want of money
        // alone.
        wallet.UseGold(wallet.GetTotalGold(), true);
        _game.Wait(0.5);
        Assert.False(panel.Active);

        // Exactly the fee is added: enough for one level and nothing over, so the panel must go
        // again after the purchase.
        wallet.AddGold(camp.GetLevelUpgradeFee(), true);
        _game.Wait(1.5);
        Assert.Contains("Level 1", _game.Text);
        _game.Tap(Hud._quickMenu._quickAreaLevelUp._upgradeButton.Object);
        _game.Wait(0.5);
        Assert.Equal(2, camp.GetLevel());
        Assert.False(panel.Active);
    }

    [Fact]
    public void A_finger_that_picks_up_hearts_buys_no_level()
    {
        var (wallet, camp) = (MoneyDataController.Instance, TravelAreaController.Instance.GetTravelElement(1)!);
        camp.OpenTravel();
        // With an empty wallet the button can only appear after the gold comes, so the test
        // catches the moment of its arrival.
        wallet.UseGold(wallet.GetTotalGold(), true);
        _game.Wait(1.5);
        var button = Hud._quickMenu._quickAreaLevelUp._upgradeButton.Object;
        wallet.AddGold(100_000, true);
        _game.Until(() => button.IsLive);
        // It has only just come.
        Assert.False(_game.TryTap(button));
        // The button refuses touches when it has just appeared and accepts them 0.6 seconds later.
        // A finger that was already busy at that spot does not spend gold unawares.
        _game.Wait(0.6);
        Assert.True(_game.TryTap(button));
        Assert.Equal(2, camp.GetLevel());
    }

    [Fact]
    public void The_next_level_is_whole_again_after_the_screen_has_been_away()
    {
        TravelAreaController.Instance.GetTravelElement(1)!.OpenTravel();
        MoneyDataController.Instance.AddGold(1000, true);
        _game.Wait(1.5);
        // The first tap gives the screen to the music, the second takes it back. The panel was
        // showing when it was sent away, and must come back at full size, not at a size from the
        // middle of its movement.
        _game.Tap("Music");
        _game.Wait(1.2);
        _game.Tap("Music");
        _game.Wait(1);
        var panel = Hud._quickMenu._quickAreaLevelUp.Object;
        Assert.True(panel.IsLive);
        Assert.Equal(Vector3.One, panel.LocalScale);
    }

    [Fact]
    public void When_nobody_is_left_the_tickets_lead_to_who_is_here_and_home()
    {
        // This needs a player who has everything, so it plays a game of its own and not the one in
        // the field.
        using var game = new TestGame(Player.WithEverything).Play();
        MessageSender.Instance.MainMenuOpen(E_MainMenuType.TravelArea, 0);
        game.Wait(1);
        UIManager.Instance.Show(E_UIType.TravelerUI);
        game.Wait(1.5);
        game.Tap("Fenni");
        game.Wait(3);
        Assert.True(UIManager.Instance.IsActivated(E_UIType.TargetViewDetailUI));
        game.Host.Pointer.PressBack();
        game.Wait(3);
        // The tap is itself the last check: the shop's button must be there to be touched again.
        game.Tap("Shop");
    }

    [Fact]
    public void The_tickets_leave_the_main_menu_as_it_was()
    {
        MessageSender.Instance.MainMenuOpen(E_MainMenuType.TravelArea, 0);
        _game.Wait(1);
        UIManager.Instance.Show(E_UIType.TravelerUI);
        _game.Wait(1.5);
        UIManager.Instance.GetUI<TravelerUI>(E_UIType.TravelerUI)!.Close();
        _game.Wait(1.5);
        Assert.True(Hud.IsMainMenuOpen);
        // The main menu was open before the tickets came, so the top must stay hidden as the menu
        // wants it.
        Assert.False(Hud._topMenuGroup.Object.IsLive);

        // Only a guest who sets out must be seen.
        UIManager.Instance.Show(E_UIType.TravelerUI);
        _game.Wait(1.5);
        // From here on a guest is setting out. Only two steps pass after the back button, so the
        // check falls while the ticket is still being torn.
        UIManager.Instance.GetUI<TravelerUI>(E_UIType.TravelerUI)!.DoTearTicketAni(static () => { });
        _game.Host.Pointer.PressBack();
        _game.Step(2);
        // It cannot be put back.
        Assert.True(UIManager.Instance.IsActivated(E_UIType.TravelerUI));
        UIManager.Instance.Close(E_UIType.TravelerUI);
        _game.Host.Pointer.PressBack();
        _game.Wait(1);
        // Nobody is asked about leaving while the guest arrives.
        Assert.False(UIManager.Instance.IsOpen(E_UIType.CommonPopUpUI));
        // Unlike after a plain close, the main menu has gone, which leaves the view free for the
        // guest.
        Assert.False(Hud.IsMainMenuOpen);
    }

    [Fact]
    public void Badges_follow_their_numbers()
    {
        Alarms.UpdateAlarm(E_AlarmType.Mail, 3);
        Alarms.UpdateAlarm(E_AlarmType.Attendance, 1);
        _game.Step();
        // Folded, the menu counts the kinds; but not the mornings, which have no row here.
        Assert.Equal("1", Badge("More"));
        _game.Tap("More");
        _game.Wait(0.5);
        Assert.Equal("3", Badge("Mail"));

        // The row disappears from the count while the menu is unfolded. Once folded there is no
        // kind left to count, so the badge itself has to go and not show a 0.
        Alarms.RemoveAlarm(E_AlarmType.Mail);
        _game.Tap("Less");
        _game.Wait(0.5);
        Assert.Null(Badge("More"));
    }

    [Fact]
    public void Travelers_have_their_button_once_they_can_come()
    {
        Assert.DoesNotContain("Guests", _game.Text);
        // The button is not there from the start; this message about a traveler's object brings
        // it.
        MessageSender.Instance.TravelObjectAppear(2, true);
        _game.Step();
        _game.Tap("Guests");
        Assert.True(UIManager.Instance.IsOpen(E_UIType.TravelerUI));
    }

    [Fact]
    public void The_happy_time_runs_down()
    {
        // 3725 seconds are 62 minutes and 5 seconds, and the minutes run on past 60 instead of
        // turning into hours. After another 130.5 seconds 3595 are left, which is 59:55.
        MoneyDataController.Instance.HeartBoosting.StartBoosting(3725.5f);
        _game.Step();
        Assert.Contains("62:05", _game.Text);
        _game.Wait(130.5);
        Assert.Contains("59:55", _game.Text);
        MoneyDataController.Instance.HeartBoosting.StopBoosting();
        _game.Step();
        Assert.DoesNotContain("59:", _game.Text);
    }

    [Fact]
    public void The_music_takes_the_screen_for_itself_and_gives_it_back()
    {
        var top = UIManager.Instance.GetUI<TopUI>(E_UIType.TopUI)!;
        top.OnClickToggle();
        _game.Wait(0.1);
        // A height between the two ends shows that the player unfolds gradually and does not jump.
        // The hidden screen, the hidden money and the travelers that cannot be touched are checked
        // only after the movement has ended.
        Assert.InRange(top.BGMPlayerUI.Object.LocalScale.Y, 0.1f, 0.99f);
        _game.Wait(1.4);
        Assert.False(Hud.Object.Active);
        Assert.False(top.moneyUI.Active);
        Assert.False(TouchManager.Instance.isTravelerCanTouch);

        // The back button does the same as a second toggle.
        _game.Host.Pointer.PressBack();
        _game.Wait(0.1);
        // It turns every time, not only once.
        Assert.InRange(top.moneyUI.LocalScale.Y, 0.1f, 0.99f);
        _game.Wait(1.4);
        Assert.True(top.moneyUI.Active);
        Assert.True(TouchManager.Instance.isTravelerCanTouch);
        _game.Tap("BaseCamp");
        Assert.True(Hud._mainMenu.IsOpen);
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Only active images are searched, so a hidden badge gives null just like a missing one. A
    /// badge that is shown must have a label below it, or reading the text throws.
    /// </summary>
    private string? Badge(string button) => _game.Find(button).AllBelow<Image>(withInactive: false).Find(static image => image.Object.Name == "Badge")?.Object.GetBelow<Label>()!.Text;
}
