/*
 * Drives the WASServerClient through logins, saves, lost connections and damaged answers. It talks
 * to a GameServer joined to the stage, to the same server over a real port, or to answers scripted
 * by path. Requests queue in the client and move on only while the stage is stepped, so the tests
 * send first, then step, then compare. Callbacks note what they got in _wire or in local lists,
 * and _stage.Told holds what the player would have read.
 */
using Tindra.Server;

namespace Tindra.Tests;

public sealed class ClientTests : IDisposable
{
    private const string Fine = """{"err":200}""";
    private readonly ClientStage _stage = new();
    /// <summary>
    /// Holds requests and callbacks in one order, so a test can see not only what happened but what
    /// waited for what.
    /// </summary>
    private readonly List<string> _wire = [];

    private WASServerClient Client => _stage.Client;

    private LocalUserInfo Save => _stage.Save;

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// The same journey twice: once with the server joined to the host, once through a socket,
    /// where the QA build type makes the client use the address in qaServer.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_save_travels_to_the_server_and_back(bool overPort)
    {
        using var server = new GameServer();
        using var port = overPort ? new LoopbackServer(server, ClientStage.FreePort()) : null;
        if (port is null)
        {
            _stage.Join(server);
        }
        else
        {
            Main.Instance.buildType = BuildType.QA;
            ServerInfo.Instance.qaServer = port.Address;
        }

        var done = new List<string>();
        Client.VersionCheck(() => done.Add("version"));
        Client.Run(Client.coServerLogin(() => done.Add("login"), false));
        Wait(2);
        Assert.True(Client.IsConnectNetwork());
        Assert.True(GameTimer.Instance.IsSyncTimeServer);
        Assert.NotEmpty(Save.User.guid);

        // The local gold is changed to 1 after the upload, so a 777 at the end can only have come
        // from the server.
        Save.User.gold = "777";
        Client.UpdateUserInfo(fine => done.Add($"up {fine}"));
        Wait(3);
        Save.User.gold = "1";
        Client.GetUserInfo(fine => done.Add($"down {fine}"));
        Wait(4);
        Assert.Equal(["version", "login", "up True", "down True"], done);
        Assert.Equal("777", Save.User.gold);

        void Wait(int count)
        {
            // The count is that of all callbacks so far, not of new ones. The loop gives up
            // quietly after its limit, and the comparison afterwards fails instead. Over the port
            // each step also sleeps 5 ms, since a real socket needs real time that simulated
            // frames do not give.
            for (var i = 0; i < (overPort ? 5000 : 500) && done.Count < count; i++)
            {
                _stage.Step();
                Thread.Sleep(overPort ? 5 : 0);
            }
        }
    }

    [Fact]
    public void One_request_at_a_time_and_an_expired_session_is_renewed_unseen()
    {
        _stage.Answer((path, request) =>
        {
            _wire.Add($"{path} {request["session_id"].Text()}");
            // Any session but "new" counts as expired, so the first request goes out with an empty
            // one, is refused, and must be sent again after the renewal.
            return path == "new_session" ? """{"err":200,"session_id":"new"}""" : request["session_id"].Text() == "new" ? Fine : """{"err":20001}""";
        });
        foreach (var name in (string[])["a", "b", "c"])
        {
            Client.SendWasPacket(name, new BaseRequest(), _ => _wire.Add("got " + name), _ => throw new InvalidOperationException(name));
        }

        _stage.Step(10);
        // "b" leaves only after "got a", and "c" only after "got b". Both already carry the new
        // session, so new_session is asked for once.
        Assert.Equal(["a ", "new_session ", "a new", "got a", "b new", "got b", "c new", "got c"], _wire);
        Assert.Empty(_stage.Told);
    }

    /// <summary>
    /// The renewal is refused, fails with another number, gets no proper answer, or hands out a
    /// session that is refused again. The last row would go round for ever if a request could be
    /// renewed more than once. Only the 404 is shown to the player.
    /// </summary>
    [Theory]
    [InlineData("""{"err":20001}""", 0)]
    [InlineData("""{"err":404}""", 1)]
    [InlineData(null, 0)]
    [InlineData("""{"err":200,"session_id":"useless"}""", 0)]
    public void A_session_that_cannot_be_renewed_ends_the_request_with_one_answer(string? renewal, int told)
    {
        _stage.Answer((path, _) => path == "new_session" ? renewal : """{"err":20001}""");
        var errors = 0;
        // The callback returns whether it has dealt with the error. With false the client may show
        // the error number itself; without a reply there is no number to show.
        Client.SendWasPacket("mail", new BaseRequest(), null, reply =>
        {
            Assert.Null(reply);
            errors++;
            return false;
        });
        _stage.Step(30);
        Assert.Equal((1, told), (errors, _stage.Told.Count));
        // The flag has to be down again, or later requests would wait for one that has already
        // ended.
        Assert.False(Client.sendWasPacket);
    }

    [Fact]
    public void Lost_connections_are_tried_three_times_and_error_numbers_are_shown_once()
    {
        _stage.Answer((path, _) => path == "fine" ? Fine : path == "gone" ? null : """{"err":512}""");
        // Away for two steps only: the request is tried again and succeeds, so the caller never
        // learns of the gap.
        _stage.Host.Web.Reachable = false;
        Client.SendWasPacket("fine", new BaseRequest(), _ => _wire.Add("fine"), _ => throw new InvalidOperationException());
        _stage.Step(2);
        _stage.Host.Web.Reachable = true;
        _stage.Step(2);
        Assert.Equal(["fine"], _wire);

        _stage.Host.Web.Reachable = false;
        Send("lost", true);
        // Four steps without a connection use up the attempts, and the callback gets null.
        _stage.Step(4);
        _stage.Host.Web.Reachable = true;
        Send("gone", false);
        Send("refused", true);
        Send("told", false);
        _stage.Step(10);
        // Without a reply the part after the space stays empty, as for "lost" and "gone". The one
        // note comes from "told", the only error with a number that its callback left unhandled.
        Assert.Equal(["fine", "lost ", "gone ", "refused 512", "told 512"], _wire);
        Assert.Single(_stage.Told);

        void Send(string path, bool handled) => Client.SendWasPacket(path, new BaseRequest(), null, reply =>
        {
            _wire.Add($"{path} {reply?["err"].Text()}");
            return handled;
        });
    }

    [Fact]
    public void A_logout_forgets_what_waits_and_the_next_player_can_log_in()
    {
        using var server = _stage.Join(new GameServer());
        Assert.True(_stage.Login());
        Client.UpdateUserInfo(_ => _wire.Add("first"));
        Client.UpdateUserInfo(_ => _wire.Add("second"));
        // Both uploads are still waiting here. Their callbacks must not run for the next player,
        // so neither "first" nor "second" appears below.
        Client.ServerLogout();
        Save.User.guid = "another player";
        Save.User.gold = "5";
        _stage.Step(5);
        Assert.False(Client.IsConnectNetwork());
        Assert.True(_stage.Login());
        // The second player has uploaded nothing, so asking for a save fails; a success here would
        // mean getting the first player's.
        Client.GetUserInfo(fine => _wire.Add($"nothing there {!fine}"));
        _stage.Step(5);
        Assert.Equal(["nothing there True"], _wire);
    }

    [Fact]
    public void A_cleared_request_answers_nobody_and_the_next_takes_its_turn()
    {
        _stage.Answer((_, _) => Fine);
        Client.SendWasPacket("cleared", new BaseRequest(), _ => _wire.Add("cleared"), null);
        Client.SendWasPacket("next", new BaseRequest(), _ => _wire.Add("next"), null);
        // Takes away the request whose turn it is, not the whole queue: "next" is still sent and
        // answered.
        Client.Clear();
        _stage.Step(5);
        Assert.Equal(["next"], _wire);
    }

    [Fact]
    public void Texts_are_scrambled_as_the_standard_says()
    {
        const string key = "06A9214036B8A15B512E03D534120006";
        const string start = "3DAFBA429D9EB430B422DA802C9FAC41";
        var scrambled = AESCipher.Encrypt("Single block msg", key, start);
        // The text is exactly 16 characters, one block. Only the beginning is compared, so
        // whatever padding adds behind it does not matter.
        Assert.StartsWith("E353779C1079AEB82708942DBE77181A", AESCipher.byte2Hex(Convert.FromBase64String(scrambled)));
        Assert.Equal("Single block msg", AESCipher.Decrypt(scrambled, key, start));
    }

    [Fact]
    public void A_failing_callback_or_a_senseless_answer_blocks_nobody()
    {
        _stage.Answer((path, _) => path == "senseless" ? "<html>" : Fine);
        // One callback throws and one answer cannot be read; for the latter the error callback
        // gets null. "last" arrives only if both gave the queue free.
        Client.SendWasPacket("fails", new BaseRequest(), _ => throw new InvalidOperationException("on purpose"), null);
        Client.SendWasPacket("senseless", new BaseRequest(), null, reply => reply is null);
        Client.SendWasPacket("last", new BaseRequest(), _ => _wire.Add("last"), null);
        _stage.Step(6);
        Assert.Equal(["last"], _wire);
    }

    [Fact]
    public void A_copy_that_is_no_save_is_refused_and_asked_for_again()
    {
        // Cut off inside the gold. The answer below reads this variable anew at each request, so
        // adding the rest further down changes what the server sends.
        var copy = "{\"User\":{\"first_login\":1,\"gold\":\"9";
        _stage.Answer((_, _) => $$"""{"err":200,"account":{"guid":"g","user_idx":3},"user":{"state":0,"udata":{{System.Text.Json.JsonSerializer.Serialize(copy)}}},"session_id":"s"}""");
        Assert.False(_stage.Login());
        // Nothing of the refused answer is taken over, not even the guid, which was in order by
        // itself.
        Assert.Equal(("100", ""), (Save.User.gold, Save.User.guid));
        copy += "99\"}}";
        Assert.True(_stage.Login());
        // The 9 from the first part and the 99 from the second make 999.
        Assert.Equal(("999", "g", 3u), (Save.User.gold, Save.User.guid, Save.User.user_idx));
        // The copy says nothing of crafts, so the list must have been filled on loading.
        Assert.NotEmpty(Save.Craft.infoList);
    }

    /// <summary>
    /// A minute ahead is left alone: 60, 60, and 60 + 30 = 90 for the boost. With 40,000,000
    /// seconds, some 463 days, the times are drawn back to now, and the boost keeps the 30 seconds
    /// it had left.
    /// </summary>
    [Theory]
    [InlineData(60, 60, 60, 90)]
    [InlineData(40_000_000, 0, 0, 30)]
    public void A_clock_that_was_ahead_and_is_right_again_keeps_no_reward_from_the_player(double ahead, double played, double whale, double rainbow)
    {
        // Server and client share one clock, so differences come only from the times written into
        // the save.
        using var server = _stage.Join(new GameServer(new ServerOptions { Clock = _stage.Host.Options.Clock }));
        GameTimer.Instance.StartLocalTime();
        var now = GameTimer.Instance.CurrentTime;
        Save.User.lastUpdate = Save.User.lastGiftGold = Save.User.lastAttendanceTime = now + ahead;
        Save.User.boostingEndTime = now + ahead + 30;
        Assert.True(_stage.Login());
        Assert.Equal(played, Save.User.lastUpdate - now, 1.0);
        Assert.Equal(whale, Save.User.lastGiftGold - now, 1.0);
        Assert.Equal(rainbow, Save.User.boostingEndTime - now, 1.0);
        Assert.Equal(played == 0, Save.IsNewDayForCheckShop);
    }

    [Theory]
    [InlineData("0", true, 0)]
    [InlineData("1", false, 1)]
    [InlineData("2", false, 1)]
    [InlineData("3", false, 1)]
    [InlineData("7", false, 1)]
    [InlineData("\"soon\"", false, 1)]
    public void The_start_never_waits_for_a_version_without_a_word(string status, bool goesOn, int told)
    {
        // The status goes in as it stands, so the row with quotes sends a text where a number
        // belongs.
        _stage.Answer((_, _) => $$"""{"err":200,"status":{{status}}}""");
        var went = false;
        Client.VersionCheck(() => went = true);
        _stage.Step(5);
        Assert.Equal((goesOn, told), (went, _stage.Told.Count));
    }

    [Fact]
    public void While_the_server_is_away_the_attempts_get_rarer_and_the_player_is_told_once()
    {
        var attempts = 0;
        _stage.Answer((_, _) =>
        {
            attempts++;
            return """{"err":503}""";
        });
        _stage.Play.StartGame();
        // 600 steps of 0.1 make 60 seconds. Five to nine attempts in them mean that the client
        // neither gives up nor asks at each frame.
        _stage.Step(600, 0.1);
        Assert.InRange(attempts, 5, 9);
        Assert.Single(_stage.Told);

        using var server = _stage.Join(new GameServer());
        // Nobody logs in by hand: within 40 more seconds the client has to come back by itself.
        _stage.Step(400, 0.1);
        Assert.True(Client.IsConnectNetwork());
    }

    [Fact]
    public void Damaged_answers_neither_stop_the_client_nor_spoil_the_save()
    {
        var good = Save.GetLocalStringData();
        var login = $$"""{"err":200,"server_time":"2026-05-01T12:00:00.000","account":{"guid":"g","user_idx":3},"user":{"state":1,"udata":{{System.Text.Json.JsonSerializer.Serialize(good)}}},"session_id":"s"}""";
        // The fixed seed gives the same 1000 damages in each run, so a failure can be repeated.
        var random = new Random(7);
        var answer = "";
        _stage.Answer((_, _) => answer);
        for (var i = 0; i < 1000; i++)
        {
            answer = Damage(login, random);
            _stage.Login(loadData: i % 2 == 0);
            Client.GetUserInfo(null);
            _stage.Step(4);
            // Whatever the answer was, the queue must be free and the save still a played one with
            // its crafts. The log out below lets the next round begin without a session.
            Assert.False(Client.sendWasPacket);
            Assert.Equal(1, Save.User.first_login);
            Assert.NotEmpty(Save.Craft.infoList);
            Client.ServerLogout();
        }
    }

    /// <summary>Cut off, with holes, or with strangers in it.</summary>
    internal static string Damage(string text, Random random)
    {
        // The place is at most the last character, so the cut always loses something. A hole is
        // limited to what is left: 20 characters from the third last on remove three.
        var (at, length) = (random.Next(text.Length), random.Next(1, 40));
        return random.Next(5) switch
        {
            0 => text[..at],
            1 => text.Remove(at, Math.Min(length, text.Length - at)),
            2 => text.Insert(at, new string((char)random.Next(32, 1000), length)),
            3 => text.Replace("\"", "", StringComparison.Ordinal),
            _ => string.Concat(text.AsSpan(0, at), "[{null,", text.AsSpan(at)),
        };
    }
}
