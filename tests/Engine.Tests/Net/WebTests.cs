/*
 * Checks web requests, opened addresses, reminders and the wish to keep the screen on, each
 * against a host of its own. Replies are collected by callbacks while the host is stepped, so the
 * tests ask first, step, and then compare. Requests go to a route inside the host, to local
 * sockets, or to addresses that cannot work. What would reach the device ends in Recording, which
 * takes the place of the host's Doors and lists the calls.
 */
using System.Net;
using System.Net.Sockets;

namespace Tindra.Tests;

public sealed class WebTests
{
    [Fact]
    public void A_routed_address_answers_in_a_later_frame_and_the_switch_cuts_it_off()
    {
        using var host = new Host();
        var replies = new List<string>();
        // The handler sees the path without host and leading slash, as in "ver/check". Its
        // exception must not get out of Step, but become an HttpError with empty text.
        host.Web.Route("http://game", request => request.Path == "broken"
            ? throw new InvalidOperationException("on purpose")
            : RoutedReply.Text($"{request.Path} {request.Form?["params"]}"));
        host.Web.Post("http://game/ver/check", static () => new Dictionary<string, string> { ["params"] = "{\"a\":1}" }, Keep);
        // Cancelled before the next step, this request must leave no reply at all; the counts
        // below rely on it.
        host.Web.Get("http://game/lost", Keep).Cancel();
        host.Web.Get("http://game/broken", Keep);
        // A callback that ran inside Post or Get would show up here.
        Assert.Empty(replies);
        host.Step(0.02);
        Assert.Equal(["Success ver/check {\"a\":1}", "HttpError "], replies);
        // The route still matches "late", so the NetworkError below shows that the switch goes
        // before the routes.
        host.Web.Reachable = false;
        host.Web.Get("http://game/late", Keep);
        host.Step(0.02);
        Assert.Equal("NetworkError ", replies[^1]);
        Assert.Equal(3, replies.Count);

        void Keep(WebReply reply) => replies.Add($"{reply.Result} {reply.Text}");
    }

    [Fact]
    public void Every_way_to_fail_gives_exactly_one_result()
    {
        // The system completes connections to a listening socket, but nobody accepts or answers
        // here, so this request can end only by its timeout of 0.3 seconds.
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        using var refusing = new TcpListener(IPAddress.Loopback, 0);
        refusing.Start();
        // AcceptTcpClient blocks until someone connects, so it needs a thread of its own while the
        // test steps the host.
        _ = Task.Run(Refuse);
        // It belongs to us, and nobody listens.
        using var closed = new Socket(SocketType.Stream, ProtocolType.Tcp);
        closed.Bind(new IPEndPoint(IPAddress.Loopback, 0));

        using var host = new Host();
        var results = new Dictionary<string, List<WebResult>>();
        Ask("silent", $"http://{silent.LocalEndpoint}/", 0.3);
        Ask("closed", $"http://{closed.LocalEndPoint}/");
        Ask("error", $"http://{refusing.LocalEndpoint}/");
        Ask("file", "file:///etc/hostname");
        Ask("senseless", "no address");
        // Replies arrive through Step. Sleeping 5 ms and stepping by 0.005 seconds lets the clock
        // of the sockets and that of the host advance at a similar pace.
        while (results.Values.Any(static list => list.Count == 0))
        {
            Thread.Sleep(5);
            host.Step(0.005);
        }

        // One more step gives a wrong second result the chance to show before Single counts them.
        host.Step(0.02);
        Assert.All(results, pair => Assert.Equal(pair.Key == "error" ? WebResult.HttpError : WebResult.NetworkError, Assert.Single(pair.Value)));

        // Only the silent one may end by its time, so a busy machine changes nothing.
        void Ask(string name, string address, double timeout = 300)
        {
            // The empty list is entered before the request starts, so the waiting loop knows of
            // all five from its first look.
            var list = results[name] = [];
            host.Web.Get(address, reply => list.Add(reply.Result), timeout);
        }

        void Refuse()
        {
            using var asked = refusing.AcceptTcpClient();
            using var request = new StreamReader(asked.GetStream());
            // Reads the request up to the blank line that ends its headers; a closed connection
            // gives null and ends the loop too.
            while (request.ReadLine() is { Length: > 0 })
            {
            }

            asked.GetStream().Write("HTTP/1.1 404 Not Found\r\nContent-Length: 2\r\n\r\nno"u8);
        }
    }

    [Fact]
    public void Whoever_asks_again_at_once_gets_one_failure_a_frame()
    {
        using var host = new Host();
        var failures = 0;
        Ask();
        for (var frame = 1; frame <= 3; frame++)
        {
            host.Step(0.02);
            // A request made inside a failure's callback must wait for the next step: after frame
            // 2 there are 2 failures, not more.
            Assert.Equal(frame, failures);
        }

        void Ask() => host.Web.Get("no address", _ =>
        {
            // The limit lets the test fail by its count instead of going round forever, should new
            // requests be answered within the same step.
            if (++failures < 100)
            {
                Ask();
            }
        });
    }

    [Fact]
    public void Only_harmless_addresses_are_opened()
    {
        using var host = new Host();
        var doors = new Recording();
        host.Device.Doors = doors;
        foreach (var address in (string[])["https://tindra.example/a b", "mailto:hello@tindra.example", "file:///bin/sh", "/bin/sh", "calc.exe", "local_missing_key", "javascript:alert(1)", "Pages/../Program.cs", "", "steam://run/1"])
        {
            App.Open(address);
        }

        // Only the web and mail addresses get through, and the blank arrives as %20. Files,
        // programs, scripts, relative paths, the empty text and other schemes never reach the
        // doors.
        Assert.Equal(["https://tindra.example/a%20b", "mailto:hello@tindra.example"], doors.Opened);
    }

    [Fact]
    public void Reminders_show_only_while_the_player_is_away()
    {
        var clock = new ManualClock(new DateTime(2026, 3, 1));
        using var host = new Host(new HostOptions { Clock = clock });
        var doors = new Recording();
        host.Device.Doors = doors;
        host.Reminders.Add(1, "Tea", "is ready", 10);
        host.Reminders.Add(2, "Whale", "is near", 20);
        host.Reminders.Add(3, "Never", "heard", 30);
        // At 11 seconds "Tea" is due while the player is there, so it is dropped and not kept for
        // the pause. At 21 "Whale" falls due during the pause and is shown. "Never" is cancelled
        // before its 30 seconds are over.
        clock.Add(11);
        host.Reminders.Step();
        host.SetPaused(true);
        clock.Add(10);
        host.Reminders.Step();
        host.Reminders.CancelAll();
        clock.Add(10);
        host.Reminders.Step();
        Assert.Equal(["Whale: is near"], doors.Opened);
    }

    [Fact]
    public void The_screen_stays_on_only_while_the_player_looks_at_the_game()
    {
        using var host = new Host();
        var doors = new Recording();
        host.Device.Doors = doors;
        App.KeepAwake(true);
        host.SetFocused(false);
        App.KeepAwake(true);
        host.SetFocused(true);
        App.KeepAwake(false);
        host.SetFocused(false);
        host.SetFocused(true);
        // Each of the seven calls passes on one value: the last wish and the focus together. So
        // the second wish for true, made without focus, gives false, and the focus coming back
        // gives true.
        Assert.Equal([true, false, false, true, false, false, false], doors.Awake);
    }

    private sealed class Recording : Doors
    {
        public readonly List<string> Opened = [];
        public readonly List<bool> Awake = [];

        public override void KeepAwake(bool on) => Awake.Add(on);

        public override bool Open(string address)
        {
            Opened.Add(address);
            return true;
        }

        /// <summary>
        /// Shares the list with Open; a reminder is told from an address by its "title: text" form.
        /// </summary>
        public override void Notify(string title, string text) => Opened.Add($"{title}: {text}");
    }
}
