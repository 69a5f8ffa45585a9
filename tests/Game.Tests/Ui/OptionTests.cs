/*
 * Uses the options screen as a player does, by tapping what is written on it, and checks settings,
 * languages, the copy on the server and signing in and out. Tests that need the server wait for
 * the connection first. Loading a copy or changing the profile ends in a new start of the game,
 * after which the tests read LocalUserInfo.Instance again. Most follow a number, adPoint or the
 * camp's level, to see whose save has survived. Open, Close and SignOut bring the screens into
 * place.
 */
namespace Tindra.Tests;

/// <summary>The settings in the whole game.</summary>
public sealed class OptionTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Choices_act_at_once_and_are_kept()
    {
        Open();
        Assert.Contains($"Game Ver : {App.Device.Version}", _game.Text);
        var volume = SoundManager.Instance.volumeController;
        Assert.Equal(1, volume.BGMVolume);
        var options = UIManager.Instance.GetUI<OptionUI>(E_UIType.OptionUI)!;
        // The tap goes to the parent, since bgmButton itself is the part that is switched off
        // together with the music.
        _game.Tap(options.bgmButton.Parent!);
        Assert.Equal(0, volume.BGMVolume);
        Assert.False(options.bgmButton.Active);
        _game.Tap(options.notificationButton.Parent!);
        Assert.False(LocalUserInfo.Instance.isPushNoti);
        _game.Tap("Good");
        Assert.Equal(QualityType.Medium, GraphicManager.Instance.QualityType);

        // Opening once more shows that the screen is filled from the settings and not merely left
        // as it was tapped.
        Close();
        Open();
        Assert.False(options.bgmButton.Active || options.notificationButton.Active);
        Assert.True(options.graphicButtons[(int)QualityType.Medium].Active);
    }

    [Fact]
    public void Escape_closes_the_list_of_languages_first()
    {
        Open();
        _game.Tap("English");
        _game.Wait(0.5);
        Assert.Contains("Language\nEnglish", _game.Text);
        // The first press of back takes only the list away, the second one the options.
        Close();
        Assert.True(UIManager.Instance.IsActivated(E_UIType.OptionUI));
        Close();
        Assert.False(UIManager.Instance.IsOpen(E_UIType.OptionUI));
    }

    [Fact]
    public void The_list_of_languages_shows_the_chosen_one()
    {
        var texts = Localization.Instance;
        // All languages are switched on, so that Portuguese can be chosen and stands in the list.
        texts.listLanguage.ForEach(static data => data.isUse = true);
        texts.ChangeLocalizationLanguage(SystemLanguage.Portuguese);
        Open();
        var options = UIManager.Instance.GetUI<OptionUI>(E_UIType.OptionUI)!;
        options.OnClickBtnLanguage();
        // 0 and 1 are the two ends of the scroll: Portuguese has to bring the list to one of them,
        // English to the other.
        Assert.Equal(0, options.languageScroll.VerticalPosition);
        texts.ChangeLocalizationLanguage(SystemLanguage.English);
        options.OnClickBtnLanguage();
        Assert.Equal(1, options.languageScroll.VerticalPosition);
    }

    [Fact]
    public void The_save_goes_to_the_server_and_comes_back()
    {
        _game.Until(() => WASServerClient.Instance.IsConnectNetwork(), "the server");
        var save = LocalUserInfo.Instance;
        save.User.adPoint = 3;
        Open();
        _game.Tap("Save a copy");
        _game.Wait(1);
        _game.Tap("All right");
        _game.Until(() => _game.Text.Contains("There is a copy now."), "the copy");
        _game.Tap("All right");
        _game.Wait(1);

        // Changed after the copy was made. Only a save that really came back can turn the 9 into
        // the 3 again.
        save.User.adPoint = 9;
        Open();
        _game.Tap("Load the copy");
        _game.Wait(1);
        _game.Tap("All right");
        _game.Until(() => _game.Text.Contains("Everything is back."), "the old save");

        // The game stands still until it starts once more, whatever the player presses.
        Assert.False(GamePlayManager.Instance.IsGamePlay);
        Close();
        _game.Start();
        // Read anew from the instance, because the game has started again since "save" was taken.
        Assert.Equal(3, LocalUserInfo.Instance.User.adPoint);
    }

    [Fact]
    public void Whoever_does_not_want_to_sign_out_stays_signed_in()
    {
        _game.Until(() => WASServerClient.Instance.IsConnectNetwork(), "the server");
        Open();
        _game.Tap("Sign out");
        _game.Until(() => _game.Text.Contains("Everything here is cleared"), "the question");
        _game.Tap("Not now");
        _game.Wait(1);
        Assert.True(PlatformManager.Instance.IsLogin());
        Assert.Contains("Sign out", _game.Text);
    }

    [Fact]
    public void Whoever_signs_out_still_reads_the_same_language()
    {
        _game.Until(() => WASServerClient.Instance.IsConnectNetwork(), "the server");
        SignOut();
        // -1 is what the store gives for a missing value, so this fails if signing out clears the
        // language along with the rest.
        Assert.Equal((int)SystemLanguage.English, _game.Host.Stores.Protected.Get(Localization.SAVE_LOCAL_NAME, -1));
    }

    [Fact]
    public void No_copy_takes_the_place_of_the_game_that_it_was_made_of()
    {
        _game.Until(() => WASServerClient.Instance.IsConnectNetwork(), "the server");
        WASServerClient.Instance.UpdateUserInfo(null);
        PlatformManager.Instance.Logout(null);
        _game.Wait(1);
        // The game goes on after it was signed out and is now ahead of what the server got.
        // Signing in has to keep this 9.
        LocalUserInfo.Instance.User.adPoint = 9;
        Open();
        _game.Tap("Sign in");
        _game.Until(() => _game.Text.Contains("Your places move"), "the profile");
        _game.Tap("All right");
        _game.Start();
        Assert.True(PlatformManager.Instance.IsLogin());
        Assert.Equal(9, LocalUserInfo.Instance.User.adPoint);
    }

    [Fact]
    public void Before_one_game_gives_way_to_another_the_player_reads_which_is_which()
    {
        _game.Until(() => WASServerClient.Instance.IsConnectNetwork(), "the server");
        LocalUserInfo.Instance.SaveBaseCampData(0, 9);
        SignOut();
        // Turning down the old game leads to a new one, whose camp gets another level below. The
        // two saves can then be told apart as 9 and 14.
        _game.Tap("Not now");
        Main.Instance.isTutorialSkip = true;
        _game.Start();
        _game.Until(() => WASServerClient.Instance.IsConnectNetwork(), "the server");
        LocalUserInfo.Instance.SaveBaseCampData(0, 14);
        Open();
        _game.Tap("Sign in");
        _game.Until(() => _game.Text.Contains("This profile has places already."), "the profile");
        // The profile is named first and the game on the device second. The time of day is left
        // open, as it depends on the run.
        Assert.Matches(@"With the profile: camp 9, 2026-05-01 \d\d:\d\d\s+Here: camp 14, 2026-05-01", _game.Text);
        _game.Tap("All right");
        _game.Start();
        // Agreeing takes the profile, so its 9 replaces the 14 from here.
        Assert.Equal(9, LocalUserInfo.Instance.BaseCamp.envLevel);
    }

    [Fact]
    public void The_question_for_the_old_game_waits_as_long_as_the_player()
    {
        _game.Until(() => WASServerClient.Instance.IsConnectNetwork(), "the server");
        LocalUserInfo.Instance.User.adPoint = 3;
        SignOut();
        // A minute without a touch: the question must neither vanish nor answer itself.
        _game.Wait(60);
        _game.Tap("Go on");
        _game.Start();
        Assert.Equal(3, LocalUserInfo.Instance.User.adPoint);
    }

    /// <summary>Up to the question for the old game.</summary>
    private void SignOut()
    {
        Open();
        _game.Tap("Sign out");
        _game.Until(() => _game.Text.Contains("Everything here is cleared"), "the question");
        _game.Tap("All right");
        _game.Until(() => _game.Text.Contains("Before you come in"), "the terms");
        _game.Wait(1);
        _game.Tap("Yes to both");
        _game.Until(() => _game.Text.Contains("Somebody was here"), "the profile");
    }

    private void Open()
    {
        UIManager.Instance.Show(E_UIType.OptionUI);
        _game.Wait(1);
    }

    /// <summary>
    /// Presses back and nothing more, so it closes what lies on top, which need not be the options.
    /// </summary>
    private void Close()
    {
        _game.Host.Pointer.PressBack();
        _game.Wait(1);
    }
}
