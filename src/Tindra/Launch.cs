using System.Net;
using System.Runtime.InteropServices;
using Tindra.Content.Icons;
using Tindra.Engine;
using Tindra.Server;

namespace Tindra;

/// <summary>Puts engine, game, content and server together and opens the window.</summary>
internal static class Launch
{
    private const int AccessDenied = 5;

    /// <summary>The exit code of the program.</summary>
    public static int Play(Options options)
    {
        if (options.Connect && Trouble.WithServer(ServerInfo.OwnServer) is { } trouble)
        {
            Tell(options, trouble);
            return 1;
        }

        using var host = new Host(new HostOptions
        {
            Content = [typeof(Content.Root).Assembly],
            DataFolder = options.DataFolder,
        });
        Content.Root.Hear(host);
        using var doors = new DesktopDoors();
        host.Device.Doors = doors;
        using var server = options.Connect ? null : new GameServer(ServerOptions(options));
        server?.Join(host, ServerInfo.OwnServer);
        if (Show(host, options, host => Content.Root.Start(host, options.TestShop)) is not { } problem)
        {
            return 0;
        }

        WindowTrouble.Tell(problem);
        return 1;
    }

    /// <summary>Ends when the player has read it. Without a display the terminal has to do.</summary>
    public static void Tell(Options options, Trouble trouble)
    {
        Console.Error.WriteLine(trouble.Line);
        using var host = new Host(new HostOptions { Content = [typeof(Content.Root).Assembly] });
        Show(host, options, host => Content.Root.Tell(host, trouble.Title, trouble.Text, trouble.Detail));
    }

    /// <summary>Plays in a window until the run ends.</summary>
    /// <returns>What keeps the window from opening, if anything does.</returns>
    private static string? Show(Host host, Options options, Action<Host> begin)
    {
        // Settings were read already, and may have had something to say.
        foreach (var line in host.Journal.Lines)
        {
            Say(line);
        }

        host.Journal.Written += Say;
        var (width, height) = options.Window ?? (1600, 900);
        using var window = GameWindow.Open(host, "Tindra", width, height, out var problem, hidden: options.Window is null);
        if (window is null)
        {
            return problem;
        }

        window.SetIcon(ProgramIcon.Lamp.Drawing);
        if (options.Window is null)
        {
            window.StandWhereItWas();
        }

        window.Add(new WindowWorld(host));
        window.Add(new WindowInterface(host));
        if (options.Script.Length > 0)
        {
            PlayScript.Attach(options.Script, host, window);
        }

        // Whoever shuts the computer down has not closed the window, and wants to find everything all the same.
        var saved = new ManualResetEventSlim();
        using var shutdown = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal => Close(signal, window, saved));
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal => Close(signal, window, saved));
        using var hangup = PosixSignalRegistration.Create(PosixSignal.SIGHUP, signal => Close(signal, window, saved));
        begin(host);
        window.Run();
        saved.Set();
        return null;
    }

    /// <summary>Answers until the program is ended.</summary>
    public static int Serve(Options options)
    {
        using var server = new GameServer(ServerOptions(options));
        try
        {
            using var port = new LoopbackServer(server);
            Console.WriteLine($"The game server answers at {port.Address}. Ctrl+C ends it.");
            port.Wait();
            return 0;
        }
        catch (HttpListenerException failure)
        {
            Console.Error.WriteLine($"Port {LoopbackServer.UsualPort} cannot be used: {failure.Message}{(failure.ErrorCode == AccessDenied ? " Windows opens it to administrators alone: start the server from their terminal." : "")}");
            return 1;
        }
    }

    /// <summary>The game saves and ends by itself. A second signal ends it as it is.</summary>
    private static void Close(PosixSignalContext signal, GameWindow window, ManualResetEventSlim saved)
    {
        signal.Cancel = window.Close();
        if (OperatingSystem.IsWindows() && signal.Signal != PosixSignal.SIGINT)
        {
            // When a terminal closes, Windows ends its programs as soon as they have answered, or after five seconds.
            saved.Wait(4000);
        }
    }

    private static void Say(LogLine line)
    {
        if (line.Kind != LogKind.Info)
        {
            Console.Error.WriteLine($"{line.Kind}: {line.Text}{(line.Trace.Length > 0 ? $"\n{line.Trace}" : "")}");
        }
    }

    private static ServerOptions ServerOptions(Options options) =>
        new() { Folder = options.DataFolder, Files = Path.Combine(AppContext.BaseDirectory, "Pages", "Banners") };
}
