using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Tindra.Tests;

/// <summary>One for all tests.</summary>
[CollectionDefinition(nameof(VirtualScreen))]
public sealed class VirtualScreens : ICollectionFixture<VirtualScreen>;

/// <summary>A screen to open real windows on: the one that is there, or a virtual one for as long as the tests run.</summary>
public sealed class VirtualScreen : IDisposable
{
    private readonly Process? _server;

    public VirtualScreen()
    {
        Display = Environment.GetEnvironmentVariable("DISPLAY") ?? "";
        if (Display.Length > 0 || Find("Xvfb") is not { } program)
        {
            return;
        }

        _server = Process.Start(new ProcessStartInfo(program, "-displayfd 1 -screen 0 1280x720x24 -nolisten tcp") { RedirectStandardOutput = true, RedirectStandardError = true })!;
        Display = $":{_server.StandardOutput.ReadLine()}";
    }

    public static bool Exists => !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } || Find("Xvfb") is not null;

    public string Display { get; }

    public void Dispose()
    {
        _server?.Kill();
        _server?.Dispose();
    }

    private static string? Find(string program) =>
        (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator).Select(folder => Path.Combine(folder, program)).FirstOrDefault(File.Exists);
}

/// <summary>A test that needs a window. Where there can be none its name says so, for the terminal shows no other reason.</summary>
public sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute([CallerMemberName] string name = "")
    {
        if (!VirtualScreen.Exists)
        {
            Skip = "There is no display, and Xvfb is not installed to make a virtual one.";
            DisplayName = $"{name}: {Skip}";
        }
    }
}
