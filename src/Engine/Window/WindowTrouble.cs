using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>
/// What keeps a window from opening, in a sentence. The library below warns that it has no display or driver and then crashes,
/// so the program has to end while it is being warned.
/// </summary>
public static unsafe partial class WindowTrouble
{
    internal const string NoDisplay = "There is no display to open a window on. Start a desktop session, or a virtual screen with xvfb-run.";
    internal static readonly string NoLibraries = "Libraries to open a window with are missing." + OnLinux("libgl1 libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6");
    internal static readonly string NoDriver = "No window could be opened: a graphics driver with OpenGL 3.3 is needed." + OnLinux("libgl1-mesa-dri");

    /// <summary>The library comes with the game, but not for every processor.</summary>
    internal const string OtherMachine = "The game cannot open a window on this kind of computer: it needs an Intel or AMD processor, or a Mac.";

    /// <summary>How the library names what it looks for while it runs.</summary>
    private static readonly string[] Missing = ["Failed to load Xlib", "Failed to load GLX"];

    /// <summary>No OpenGL at all, too old a version, no usable kind of picture.</summary>
    private static readonly int[] NoGraphics = [0x10006, 0x10007, 0x10009];

    // So begins whatever the library says of OpenGL on Windows, under other numbers, too.
    private const string WindowsGraphics = "Description: WGL: ";

    /// <summary>How many windows there were so far. Each has a memory of its own on the graphics card.</summary>
    internal static int Opened { get; private set; }

    internal static bool HasDisplay => !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 };

    /// <summary>A further sentence, where there is such a command.</summary>
    internal static string OnLinux(string packages) => OperatingSystem.IsLinux() ? $" On Debian and Ubuntu: apt install {packages}." : "";

    /// <summary>In the terminal, and on Windows in a box: whoever started the game by its icon sees no terminal.</summary>
    public static void Tell(string problem)
    {
        Console.Error.WriteLine(problem);
        if (OperatingSystem.IsWindows())
        {
            const uint errorSign = 0x10;
            MessageBox(0, problem, "Tindra", errorSign);
        }
    }

    /// <summary>Opens it, or ends the program with the reason.</summary>
    internal static void Open(int width, int height, string title, ConfigFlags flags)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.SetConfigFlags(flags);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Opened++;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* text, sbyte* values)
    {
        var said = Logging.GetLogMessage((nint)text, (nint)values);
        var problem = Missing.Any(said.Contains) ? NoLibraries
            : said.StartsWith("GLFW: Failed to initialize GLFW", StringComparison.Ordinal) ? NoDisplay
            : NoGraphics.Any(error => said.StartsWith($"GLFW: Error: {error} ", StringComparison.Ordinal)) || said.Contains(WindowsGraphics, StringComparison.Ordinal) ? NoDriver
            : null;
        if (problem is not null)
        {
            Tell(problem);
            Environment.Exit(1);
        }
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint window, string text, string title, uint kind);
}
