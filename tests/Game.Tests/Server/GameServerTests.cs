/*
 * Puts requests to a GameServer and checks error numbers, saves, mails, visits and files. Most
 * tests call Handle directly through Ask; those about headers, paths and broken connections go
 * through a LoopbackServer on a free port. Enter makes a new player and returns the guid and
 * session that later requests carry in their Envelope. Sessions and visits age by the manual
 * clock, which moves only when a test adds seconds. The tests with a folder open one server after
 * another over it, to see what outlives a restart.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Microsoft.Data.Sqlite;
using Tindra.Server;

namespace Tindra.Tests;

public sealed class GameServerTests
{
    /// <summary>
    /// The least that counts as a save. Its two closing braces matter: one test cuts them off,
    /// another puts more fields in front of them.
    /// </summary>
    private const string Save = """{"User":{"first_login":1,"gold":"100"}}""";
    private readonly ManualClock _clock = new(new DateTime(2026, 3, 2, 10, 0, 0, DateTimeKind.Utc));

    [Fact]
    public void A_player_is_known_again_and_only_the_last_session_counts()
    {
        using var server = Start();
        // An empty guid makes the server give out a new one. The platform id "p1" is tied to it
        // and leads back to the same player below.
        var first = Ask(server, "login", """{"guid":"","platformuserid":"p1"}""");
        var (guid, session) = (first["account"]["guid"].Text(), first["session_id"].Text());
        Assert.Equal("2026-03-02T10:00:00.000", first["server_time"].Text());
        // A player without an upload gets an empty object, not null.
        Assert.Equal("{}", first["user"]["udata"].Text());
        Assert.True(first["attendance_event"].Bool());
        Assert.Equal(guid, Ask(server, "login", $$"""{"guid":"{{guid}}"}""")["account"]["guid"].Text());
        Assert.Equal(guid, Ask(server, "login", """{"platformuserid":"p1"}""")["account"]["guid"].Text());
        // A guid the server has not seen is taken as it is, so a client whose server lost its data
        // keeps its identity.
        Assert.Equal("lost-and-found", Ask(server, "login", """{"guid":"lost-and-found"}""")["account"]["guid"].Text());
        // The two logins of this player since then have each opened a session, which ends the
        // first one.
        Assert.Equal(20001, Ask(server, "user/get_info", Envelope(guid, session))["err"].Int());

        var account = Ask(server, "login", $$"""{"guid":"{{guid}}"}""");
        // A renewal needs the guid together with its user_idx; the pair with "nobody" further down
        // gets 404.
        var renewed = Ask(server, "new_session", $$"""{"guid":"{{guid}}","user_idx":{{account["account"]["user_idx"].Int()}}}""")["session_id"].Text();
        Assert.Equal(200, Ask(server, "user/get_info", Envelope(guid, renewed))["err"].Int());
        // 25 hours are more than a session lives, so the number that worked a moment ago is
        // refused.
        _clock.Add(25 * 3600);
        Assert.Equal(20001, Ask(server, "user/get_info", Envelope(guid, renewed))["err"].Int());
        Assert.Equal(404, Ask(server, "new_session", """{"guid":"nobody","user_idx":1}""")["err"].Int());
        // "p1" already belongs to the first player, so another one cannot move to it.
        Assert.Equal(409, Ask(server, "login", """{"guid":"lost-and-found","platformuserid":"p1","change_platformId":1}""")["err"].Int());
        // An unknown path gives null and not a reply with an error number; the port turns that
        // into "not found".
        Assert.Null(server.Handle("admin/drop", "{}"));
    }

    [Fact]
    public void Only_a_save_replaces_a_save_and_an_operators_order_is_said_once()
    {
        using var server = Start();
        var (guid, session) = Enter(server);
        Assert.Equal(200, Upload(Save));
        // Besides texts that are no object there are saves without a played game, one cut off by
        // its last two braces, and a proper one with 5 << 20 = 5,242,880 characters of ballast,
        // which is refused for its size.
        foreach (var bad in (string[])["{}", "", "hello", "[]", """{"User":{}}""", """{"User":{"first_login":0}}""", Save[..^2], $$"""{"User":{"first_login":1},"x":"{{new string('x', 5 << 20)}}"}"""])
        {
            Assert.Equal(422, Upload(bad));
        }

        // After eight refusals the first save is still there, letter for letter.
        Assert.Equal(Save, Ask(server, "user/get_info", Envelope(guid, session))["user"]["udata"].Text());
        server.SetState(guid, 1);
        // The login that delivers the state also clears it, so the next one says 0 and still
        // brings the save. No session is needed to log in.
        Assert.Equal(1, Ask(server, "login", Envelope(guid, ""))["user"]["state"].Int());
        var next = Ask(server, "login", Envelope(guid, ""));
        Assert.Equal((0, Save), (next["user"]["state"].Int(), next["user"]["udata"].Text()));

        // The save travels as a text within the JSON, so even a broken one makes a well-formed
        // request and is judged as a save.
        int Upload(string save) => Ask(server, "user/update", Envelope(guid, session, $",\"udata\":{System.Text.Json.JsonSerializer.Serialize(save)}"))["err"].Int();
    }

    [Fact]
    public void Mails_come_once_and_their_gifts_cannot_be_taken_again_after_the_next_upload()
    {
        using var server = Start();
        var (guid, session) = Enter(server);
        var mails = Ask(server, "mailbox/mailbox_infos", Envelope(guid, session, ",\"subscribe\":1"));
        // Mails are new only in the first reply; in the second the same two have moved to the
        // older ones.
        Assert.Equal((2, 0), (mails["new_mails"].Count, mails["mails"].Count));
        Assert.StartsWith("Dear Lamp", mails["new_mails"][1]["text_en"].Text());
        mails = Ask(server, "mailbox/mailbox_infos", Envelope(guid, session, ",\"subscribe\":1"));
        Assert.Equal((0, 2), (mails["new_mails"].Count, mails["mails"].Count));

        // A piece for the envelope with the second mail. It keeps naming that mail until the end
        // of the test.
        var mail = $",\"mail_idx\":{mails["mails"][1]["mail_idx"].Int()}";
        // A mail whose gift has not been taken cannot be deleted.
        Assert.Equal(410, Ask(server, "mailbox/delete_mail", Envelope(guid, session, mail))["err"].Int());
        // Opening twice before an upload gives the same answer, so a client that lost the first
        // reply may simply ask again.
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal(1, Ask(server, "mailbox/get_mail_items", Envelope(guid, session, mail))["update_mail"]["state"].Int());
        }

        // An upload without the gift changes nothing, and the mail can be opened again.
        Upload("");
        mails = Ask(server, "mailbox/mailbox_infos", Envelope(guid, session));
        Assert.Equal(0, mails["mails"][1]["state"].Int());
        // The save names the gift by its global_mail_idx, not by the mail_idx used in requests;
        // the 7 is just another entry beside it. From here on the gift counts as received and
        // opening the mail is refused.
        Upload($",\"mails\":[7,{mails["mails"][1]["global_mail_idx"].Int()}]");
        Assert.Equal(1, Ask(server, "mailbox/mailbox_infos", Envelope(guid, session))["mails"][1]["state"].Int());
        Assert.Equal(410, Ask(server, "mailbox/get_mail_items", Envelope(guid, session, mail))["err"].Int());
        // Deleting may be repeated too: one mail is left both times, and the second call is no
        // error.
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal(1, Ask(server, "mailbox/delete_mail", Envelope(guid, session, mail))["mails"].Count);
        }

        // The first player's mail_idx is of no use to anyone else.
        var (other, otherSession) = Enter(server);
        Assert.Equal(410, Ask(server, "mailbox/get_mail_items", Envelope(other, otherSession, mail))["err"].Int());

        // With ,"mails":[7,12] as more, the save ends in "gold":"100","mails":[7,12]}}, so the
        // list lands inside User.
        void Upload(string more) => Ask(server, "user/update", Envelope(guid, session, $",\"udata\":{System.Text.Json.JsonSerializer.Serialize(Save.Replace("}}", more + "}}"))}"));
    }

    /// <summary>Event and run, on the day after the player's first one.</summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(1.4, "")]
    [InlineData(1.5, "1:1")]
    [InlineData(15.4, "1:1")]
    [InlineData(15.5, "1:1 2:1")]
    [InlineData(29.4, "1:1 2:1")]
    [InlineData(29.5, "2:1")]
    [InlineData(43.5, "1:2")]
    [InlineData(57.5, "1:2 2:2")]
    public void Two_visits_begin_two_weeks_apart_and_none_on_somebodys_first_evening(double days, string visits)
    {
        // At noon, so that midnight is half a day away.
        _clock.Add(2 * 3600);
        using var server = Start();
        var (guid, session) = Enter(server);
        var first = (_clock.UtcNow - DateTime.UnixEpoch).TotalSeconds;
        Assert.Empty(Ask(server, "get_event", Envelope(guid, session))["event_info"].Items);
        // The time of the first login reaches the server only within the save. The added .25 makes
        // it a number with a fraction, which has to be read as well.
        var save = $$$"""{"User":{"first_login":1,"firstLoginTime":{{{first}}}.25}}""";
        Ask(server, "user/update", Envelope(guid, session, $",\"udata\":{System.Text.Json.JsonSerializer.Serialize(save)}"));
        // One second more, so that a row such as 1.5 lies just past the midnight it is about.
        _clock.Add((days * 24 * 3600) + 1);
        // The session from the first day would be too old for most rows, so a new login comes
        // first.
        session = Ask(server, "login", Envelope(guid, ""))["session_id"].Text();
        var reply = Ask(server, "get_event", Envelope(guid, session));
        // From noon, 1.5 days lead to the second midnight, when event 1 begins; event 2 follows 14
        // days later, at 15.5. Each stays 28 days, so event 1 is gone at 29.5, and each returns 42
        // days after its last beginning: event 1 at 43.5 as "1:2", event 2 at 57.5 as "2:2".
        Assert.Equal(visits, string.Join(' ', reply["event_info"].Items.Select(visit => $"{visit["event_id"].Int()}:{visit["event_idx"].Int()}")));
        Assert.All(reply["event_info"].Items, visit => Assert.Equal(28, (visit["end_date"].Date()!.Value - visit["begin_date"].Date()!.Value).TotalDays));
        // Event 1 brings one package and event 2 brings two, so the ids can be added up: "1:1 2:1"
        // gives 3. An empty text splits into one empty piece, which counts 0.
        Assert.Equal(visits.Split(' ').Sum(visit => visit.Length == 0 ? 0 : visit[0] - '0'), reply["eventpackage_info"].Count);
    }

    [Fact]
    public void Everything_is_still_there_after_a_restart_and_a_damaged_file_is_kept_aside()
    {
        var folder = Directory.CreateTempSubdirectory("tindra").FullName;
        try
        {
            var options = new ServerOptions { Folder = folder, Clock = _clock };
            string guid, session;
            using (var server = new GameServer(options))
            {
                (guid, session) = Enter(server);
            }

            using (var server = new GameServer(options))
            {
                // The session, too, is kept in the file: it works after the restart without a new
                // login.
                Assert.Equal(200, Ask(server, "user/get_info", Envelope(guid, session))["err"].Int());
            }

            File.WriteAllText(Path.Combine(folder, "server.db"), "no database " + new string('x', 5000));
            using (var server = new GameServer(options))
            {
                // This shows that the server starts and answers, not that data came back: a login
                // with an unknown guid is given that same guid.
                Assert.Equal(guid, Ask(server, "login", Envelope(guid, session))["account"]["guid"].Text());
            }

            // The damaged file was renamed and not deleted, so its contents can still be examined.
            Assert.Single(Directory.GetFiles(folder, "*.damaged-*"));

            // A file that can be read but not written: its head says that only newer programs may.
            using (var file = File.OpenWrite(Path.Combine(folder, "server.db")))
            {
                // SQLite keeps the version needed for writing in this byte and opens a file with a
                // number above 2 for reading only.
                file.Position = 18;
                file.WriteByte(3);
            }

            using (var server = new GameServer(options))
            {
                Assert.Equal(guid, Ask(server, "login", Envelope(guid, session))["account"]["guid"].Text());
            }

            // A disk that takes no file.
            File.Delete(Path.Combine(folder, "server.db"));
            // A folder now has the name the database needs, so no file can be made there. The
            // server still has to take a login.
            Directory.CreateDirectory(Path.Combine(folder, "server.db"));
            using (var server = new GameServer(options))
            {
                Assert.Equal(guid, Ask(server, "login", Envelope(guid, session))["account"]["guid"].Text());
            }
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    /// <summary>Its pages fit together, and no save can be found any more.</summary>
    [Fact]
    public void An_index_that_has_lost_its_rows_gets_them_back()
    {
        using var folder = new TempFolder();
        var options = new ServerOptions { Folder = folder.Path, Clock = _clock };
        string guid, session;
        using (var server = new GameServer(options))
        {
            (guid, session) = Enter(server);
            Ask(server, "user/update", Envelope(guid, session, $",\"udata\":{System.Text.Json.JsonSerializer.Serialize(Save)}"));
        }

        // The first server is closed by now, and without pooling this connection lets go of the
        // file before the next server opens it.
        using (var file = new SqliteConnection($"Data Source={Path.Combine(folder.Path, "server.db")};Pooling=False"))
        {
            file.Open();
            using var command = file.CreateCommand();
            // The entry of the index is put aside, so SQLite does not know of it while the ids are
            // moved by one; then it is put back. A save that went from id 1 to 2 is still listed
            // under 1. Each RESET makes SQLite read the schema again.
            command.CommandText = """
                PRAGMA writable_schema = ON; CREATE TEMP TABLE aside AS SELECT * FROM sqlite_master WHERE name = 'saves_of'; DELETE FROM sqlite_master WHERE name = 'saves_of';
                PRAGMA writable_schema = RESET; UPDATE saves SET id = id + 1; PRAGMA writable_schema = ON; INSERT INTO sqlite_master SELECT * FROM aside; PRAGMA writable_schema = RESET;
                """;
            command.ExecuteNonQuery();
        }

        using var next = new GameServer(options);
        // The login looks for the save by its player, so it comes back only if the index was built
        // anew.
        Assert.Equal(Save, Ask(next, "login", Envelope(guid, session))["user"]["udata"].Text());
    }

    [Fact]
    public void Nobody_else_on_the_computer_can_read_the_servers_files()
    {
        // Windows has no such file modes, and reading them there would throw.
        if (OperatingSystem.IsWindows())
        {
            return;
        }

        using var folder = new TempFolder();
        var path = Path.Combine(folder.Path, "server.db");
        // Twice, because the first start makes the files and the second finds them.
        for (var start = 0; start < 2; start++)
        {
            using var server = new GameServer(new ServerOptions { Folder = folder.Path, Clock = _clock });
            Enter(server);
            // SQLite keeps recent writes in the two files beside the database, so they can hold
            // saves as well. They are checked while the server is open, since closing it usually
            // removes them.
            foreach (var file in (string[])[path, path + "-wal", path + "-shm"])
            {
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
            }
        }
    }

    [Fact]
    public void Requests_that_break_off_leave_no_handle_open()
    {
        // The list of connections read below exists only on Linux.
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        using var server = new GameServer();
        var number = ClientStage.FreePort();
        using var port = new LoopbackServer(server, number);
        const int count = 50;
        for (var i = 0; i < count; i++)
        {
            // Closed at the end of each round, after 7 of the 5000 announced bytes, so the server
            // waits for a body that never comes.
            using var gone = new TcpClient("127.0.0.1", number);
            gone.GetStream().Write(Encoding.ASCII.GetBytes($"POST /login HTTP/1.1\r\nHost: 127.0.0.1:{number}\r\nContent-Type: application/x-www-form-urlencoded\r\nContent-Length: 5000\r\n\r\nparams="));
        }

        Assert.True(SpinWait.SpinUntil(() => Open() < count / 2, 10_000), $"{Open()} connections are still held");

        // Ends of the connection that only this side has not closed yet.
        int Open() => File.ReadLines("/proc/net/tcp").Count(line => line.Contains($"0100007F:{number:X4} ") && line.Contains(" 08 "));
    }

    [Fact]
    public void Unfinished_requests_hold_up_nobody()
    {
        using var server = new GameServer();
        var number = ClientStage.FreePort();
        using var port = new LoopbackServer(server, number);
        // Unlike the test above, these 300 stay open and silent, so a server that gave each a
        // waiting thread could run out of them.
        var slow = Enumerable.Range(0, 300).Select(_ => new TcpClient("127.0.0.1", number)).ToArray();
        foreach (var client in slow)
        {
            client.GetStream().Write(Encoding.ASCII.GetBytes($"POST /login HTTP/1.1\r\nHost: 127.0.0.1:{number}\r\nContent-Type: application/x-www-form-urlencoded\r\nContent-Length: 5000\r\n\r\nparams="));
        }

        // The time limit is the real test: if the waiting clients block the port, Send throws
        // after 20 seconds.
        using var quick = new HttpClient { Timeout = TimeSpan.FromSeconds(20) };
        using var asked = new HttpRequestMessage(HttpMethod.Post, $"{port.Address}/ver/check") { Content = new StringContent("params=%7B%7D", Encoding.UTF8, "application/x-www-form-urlencoded") };
        Assert.Equal(HttpStatusCode.OK, quick.Send(asked).StatusCode);
        // Closed only after the answer, or the quick request might have had the port to itself.
        Array.ForEach(slow, static client => client.Dispose());
    }

    [Fact]
    public void The_port_refuses_web_pages_foreign_names_and_unknown_paths()
    {
        var files = Directory.CreateTempSubdirectory("tindra").FullName;
        File.WriteAllText(Path.Combine(files, "banner.json"), "[]");
        using var server = new GameServer(new ServerOptions { Files = files });
        var number = ClientStage.FreePort();
        using var port = new LoopbackServer(server, number);
        using var client = new HttpClient();
        try
        {
            Assert.Equal(HttpStatusCode.OK, Post("ver/check", []));
            Assert.Equal(HttpStatusCode.NotFound, Post("ver/checks", []));
            Assert.Equal(HttpStatusCode.Forbidden, Post("ver/check", [("Origin", "http://pages.example")]));
            // The name leads to the same computer, but it is not the address the port was opened
            // under. Only success is ruled out, not a certain status.
            Assert.NotEqual(HttpStatusCode.OK, Post("ver/check", [("Host", $"localhost:{number}")]));
            Assert.Equal(HttpStatusCode.OK, Get("/tindra/dev/banner.json"));
            // The slashes are encoded, so the client does not shorten the path itself and the
            // server gets to see the dots.
            Assert.Equal(HttpStatusCode.NotFound, Get("/tindra/dev/..%2F..%2Fetc%2Fhostname"));
        }
        finally
        {
            Directory.Delete(files, true);
        }

        HttpStatusCode Post(string path, (string, string)[] headers)
        {
            using var message = new HttpRequestMessage(HttpMethod.Post, $"{port.Address}/{path}");
            message.Content = new StringContent("params=%7B%7D", Encoding.UTF8, "application/x-www-form-urlencoded");
            foreach (var (name, value) in headers)
            {
                // A Host given here replaces the one the client would take from the address.
                message.Headers.Add(name, value);
            }

            return client.Send(message).StatusCode;
        }

        HttpStatusCode Get(string path)
        {
            using var message = new HttpRequestMessage(HttpMethod.Get, port.Address + path);
            return client.Send(message).StatusCode;
        }
    }

    private static Parsed Ask(GameServer server, string path, string parameters) => Json.Parse(server.Handle(path, parameters));

    /// <summary>
    /// What is added stands right behind the session, so it has to begin with a comma. Guid and
    /// session go in unescaped and must hold no quotes.
    /// </summary>
    private static string Envelope(string guid, string session, string more = "") => $$"""{"guid":"{{guid}}","session_id":"{{session}}"{{more}}}""";

    private static (string Guid, string Session) Enter(GameServer server)
    {
        // Without guid and platform id each call makes another player, which the mail test uses
        // for its stranger.
        var reply = Ask(server, "login", "{}");
        return (reply["account"]["guid"].Text(), reply["session_id"].Text());
    }

    private GameServer Start() => new(new ServerOptions { Clock = _clock });
}
