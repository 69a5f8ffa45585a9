/*
 * Checks what the client does around an absence: reminders left on the host, announcements fetched
 * from the server, the question of consent, and the profile and save found again later. Most tests
 * work on a ClientStage, where focus, pause, device and web answers are set by hand. The gold jar
 * needs a whole TestGame, and the test of the settings starts one EmptyStage after another over
 * the same folder.
 */
using DataObject;

namespace Tindra.Tests;

/// <summary>Reminders for the time away, and announcements.</summary>
public sealed class AwayTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new object of this class for each test and each row of data, so
    /// no reminder or answer passes from one to the next.
    /// </summary>
    private readonly ClientStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Reminders_of_crafts_keep_half_an_hour_apart_and_end_when_the_player_is_back()
    {
        var push = _stage.Add(new PushNotiManager());
        _stage.Add(new ApplicationFocusManager());
        push.Init();
        GameTimer.Instance.StartServerTime("2026-05-01T12:00:00.000");
        var now = GameTimer.Instance.CurrentTime;
        _stage.Save.Craft.infoList.Clear();
        // Out of order, so that sorting is tested too. Sorted they are 100, 1000, 2000 and 5000:
        // 1000 comes only 900 seconds after 100 and is dropped, 2000 comes 1900 after 100 and
        // stays, as does 5000.
        foreach (var seconds in (int[])[5000, 100, 2000, 1000])
        {
            var craft = CSVDataManager.Instance.GetRandomCraftData(0)!;
            // The start is counted back from the wanted end, so start plus craft_time is now +
            // seconds whichever craft the random choice gives.
            _stage.Save.Craft.infoList.Add(new LocalCraftInfoItem
            {
                slotIdx = 0,
                data = new LocalCraftInfo { id = craft.id, currentState = CraftSlotState.Crafting, craftStartTime = now + seconds - craft.craft_time },
            });
        }

        _stage.Save.Attendance.lastGetRewardTime = now - (25 * 3600);
        // Before StartGame the loss of focus leaves no reminder, although the crafts are already
        // in the save.
        _stage.Host.SetFocused(false);
        Assert.Empty(_stage.Host.Reminders.Waiting);
        _stage.Host.SetFocused(true);
        _stage.Play.StartGame();
        _stage.Host.SetFocused(false);
        // Due is measured on the host's real time, so that is taken off to get the seconds from
        // now; rounding removes the small rest.
        Assert.Equal([100.0, 2000, 5000], _stage.Host.Reminders.Waiting.Select(reminder => Math.Round(reminder.Due - _stage.Host.RealTime)));
        _stage.Host.SetFocused(true);
        Assert.Empty(_stage.Host.Reminders.Waiting);

        // With a reward taken an hour ago and isMidnightNotification false, a fourth reminder
        // joins the three of the crafts.
        _stage.Save.Attendance.lastGetRewardTime = now - 3600;
        _stage.Save.isMidnightNotification = false;
        _stage.Host.SetFocused(false);
        Assert.Equal(4, _stage.Host.Reminders.Waiting.Count);
        _stage.Host.SetFocused(true);
        // The save is as it was when four reminders waited, so the empty list afterwards comes
        // from the switch alone.
        push.ToglePushNoti();
        _stage.Host.SetFocused(false);
        Assert.Empty(_stage.Host.Reminders.Waiting);
        Assert.Equal("", push.Topic);
    }

    [Fact]
    public void The_gold_jar_fills_only_while_the_game_stands_still_and_the_camp_has_a_level()
    {
        // A game from the very beginning: even the pause, which brings the reminder further down,
        // leaves nothing here.
        using (var early = new TestGame().Play())
        {
            early.Host.SetPaused(true);
            Assert.Empty(early.Host.Reminders.Waiting);
        }

        using var game = new TestGame(Player.AfterFirstChapter).Play();
        // Losing the focus is not enough for the jar; only the pause in the next step brings its
        // reminder, and the end of the pause takes it away.
        game.Host.SetFocused(false);
        Assert.Empty(game.Host.Reminders.Waiting);
        game.Host.SetPaused(true);
        var reminder = Assert.Single(game.Host.Reminders.Waiting);
        Assert.Equal("The gold jar is full", reminder.Title);
        // The last number is the tolerance: the reminder may be due up to 200 either side of the
        // jar's longest filling time.
        Assert.Equal(CSVDataManager.Instance.constantData.offline_reward_max_time, reminder.Due - game.Host.RealTime, 200.0);
        game.Host.SetPaused(false);
        Assert.Empty(game.Host.Reminders.Waiting);

        // One that is full is told once, however often the player leaves.
        game.Minimize(1500);
        game.Wait(1);
        game.Host.SetPaused(true);
        Assert.Empty(game.Host.Reminders.Waiting);
    }

    /// <summary>
    /// In the first row the entry with "os" 2 is left out, while the one without any "os" is shown,
    /// and order 3 comes before order 1. The other rows are an empty list, a text cut off, an
    /// object in place of a list, and entries of the wrong kind; they show nothing and throw
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData("""[{"os":0,"title":"low","banner_exposure_order":1,"us_img_url":"http://127.0.0.1:19000/picture"},{"os":2},{"title":"high","banner_exposure_order":3,"us_img_url":"http://127.0.0.1:19000/picture"}]""", "high,low")]
    [InlineData("[]", "")]
    [InlineData("[{\"os\":", "")]
    [InlineData("{}", "")]
    [InlineData("[1,null,{\"os\":\"many\"}]", "")]
    public void Announcements_are_shown_with_the_highest_first_and_a_bad_list_is_asked_for_again(string list, string shown)
    {
        var asked = 0;
        var picture = Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==");
        _stage.Host.Web.Route(ServerInfo.OwnServer, request =>
        {
            // Login, list and picture share one route, so only requests for the list are counted.
            asked += request.Path.EndsWith("banner.json") ? 1 : 0;
            return request.Path == "login" ? RoutedReply.Text("""{"err":200,"account":{"guid":"g"},"user":{"udata":"{}"}}""")
                : request.Path == "picture" ? new RoutedReply(200, picture) : RoutedReply.Text(list);
        });
        Assert.True(_stage.Login());
        var banners = _stage.Add(new BannerController());
        _stage.Step(5);
        Assert.Equal(shown, string.Join(',', banners.GetBannerData().Select(banner => banner.title)));
        Assert.Equal(shown.Length > 0, banners.IsBannerInfoExist());
        // Coming back from a pause is the occasion to ask again. A list that gave banners is kept
        // and the count stays 1; after an empty or bad one it becomes 2.
        _stage.Host.SetPaused(true);
        _stage.Host.SetPaused(false);
        _stage.Step(5);
        Assert.Equal(shown.Length > 0 ? 1 : 2, asked);
    }

    [Fact]
    public void Announcements_stay_while_the_server_is_away()
    {
        _stage.Host.Web.Route(ServerInfo.OwnServer, request => RoutedReply.Text(
            request.Path == "login" ? """{"err":200,"account":{"guid":"g"},"user":{"udata":"{}"}}""" : """[{"title":"without a picture"}]"""));
        Assert.True(_stage.Login());
        var banners = _stage.Add(new BannerController());
        _stage.Step(5);
        // The list was fetched while the server could be reached; the return without it must not
        // empty what the player already has.
        _stage.Host.Web.Reachable = false;
        _stage.Host.SetPaused(true);
        _stage.Host.SetPaused(false);
        Assert.Single(banners.GetBannerData());
    }

    /// <summary>
    /// With 26201 and US the language settles consent: "de" needs it, "en" does not. With 45005
    /// neither FR nor "fr" brings it. With -1 the country speaks, FR for and CA against, and only
    /// where that is empty the language does. Terms are true in the two rows with US.
    /// </summary>
    [Theory]
    [InlineData(26201, "US", "en", false, true)]
    [InlineData(26201, "US", "de", true, true)]
    [InlineData(45005, "FR", "fr", false, false)]
    [InlineData(-1, "FR", "fr", true, false)]
    [InlineData(-1, "", "fr", true, false)]
    [InlineData(-1, "CA", "fr", false, false)]
    public void Where_the_player_seems_to_be_decides_about_consent(int network, string country, string language, bool consent, bool terms)
    {
        // The checks take no arguments and read the device, so all three values have to be set
        // before either is called.
        var device = _stage.Host.Device;
        (device.NetworkOperator, device.Country, device.Language) = (network, country, language);
        Assert.Equal((consent, terms), (BRWSDKManager.CheckGDPRUser(), BRWSDKManager.CheckTermsCountry()));
    }

    [Fact]
    public void After_a_log_out_the_profile_asks_once_and_remembers_a_guest()
    {
        var platform = PlatformManager.Instance;
        var answers = new List<bool>();
        platform.Login(answers.Add, false);
        var id = platform.ID;
        Assert.Equal(32, id.Length);
        platform.Logout(null);
        Assert.Equal("", platform.ID);
        platform.Login(answers.Add, false);
        // This login without a profile has only put a question: one note was told, and the list of
        // answers has not grown.
        Assert.Equal([true], answers);
        Assert.Single(_stage.Told);
        ((UI.UIParamCommonData)UIManager.Instance.GetUI<UIBase>(E_UIType.CommonPopUpUI)!.BaseData!.uiDataParamObject!).onReturnCancel!();
        // The first false came from cancelling the question, the second comes from this call at
        // once, since the choice to be a guest is remembered.
        platform.Login(answers.Add, false);
        Assert.Equal([true, false, false], answers);
        platform.Login(answers.Add, true);
        // Logging in with true after all brings back the id from before the log out, not a new
        // player.
        Assert.Equal(id, platform.ID);
    }

    [Fact]
    public void A_player_stays_the_same_whatever_becomes_of_the_settings()
    {
        using var folder = new TempFolder();
        var file = Path.Combine(folder.Path, "profile");
        // Each accident follows one run and is judged by the next, so the empty one at the end is
        // there for the sixth. Each leaves at least one of the plain store, the protected store
        // and the profile file untouched. The fourth is the trickiest: it plants a wrong id that
        // has the right length.
        Action<Stores>[] accidents =
        [
            stores =>
            {
                stores.Plain.DeleteAll();
                stores.Protected.DeleteAll();
            },
            _ => File.WriteAllText(file, ""),
            stores => stores.Protected.DeleteAll(),
            stores => stores.Plain.Set("ProfileId", new string('a', 32)),
            _ => File.Delete(file),
            stores => stores.Protected.DeleteAll(),
            _ => { },
        ];
        var ids = new HashSet<string>();
        foreach (var accident in accidents)
        {
            // A new stage over the same folder stands for a new start of the game.
            using var stage = new EmptyStage(data: folder.Path);
            PlatformManager.Instance.Login(null, false);
            ids.Add(PlatformManager.Instance.ID);
            accident(stage.Host.Stores);
        }

        // A set with a single id proves that all seven runs found the same player.
        Assert.Equal(32, Assert.Single(ids).Length);
    }

    [Fact]
    public void The_other_phones_keep_a_save_in_their_cloud()
    {
        var phone = new Platform_IOS();
        var answers = new List<bool>();
        phone.Load(answers.Add);
        _stage.Save.User.first_login = 1;
        _stage.Save.User.gold = "77";
        phone.Save(answers.Add);
        _stage.Save.User.gold = "5";
        phone.Load(answers.Add);
        // Three calls were given the list, yet two answers are expected: false from the time when
        // nothing was saved, then one true. The gold shows that the last call really loaded, since
        // 5 had replaced 77.
        Assert.Equal([false, true], answers);
        Assert.Equal("77", _stage.Save.User.gold);
    }
}
