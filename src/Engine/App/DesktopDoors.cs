/*
 * Carries out the game's requests with what each desktop offers: the shell for addresses, Raylib
 * for the clipboard, and system calls or small helper programs for notes and for keeping the
 * screen on. Start launches the helpers and gives null when one cannot be run, so callers go on
 * without it. The only state is the helper that keeps the screen awake, which KeepAwake starts and
 * Dispose ends.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>The doors of a desktop system. What a system does not offer stays without effect.</summary>
public sealed partial class DesktopDoors : Doors, IDisposable
{
    /// <summary>
    /// Stays null on Windows, where the system itself holds the state.
    /// </summary>
    private Process? _awake;

    /// <summary>
    /// DoNotVerify gives the path even if the folder does not exist; an empty answer becomes null.
    /// </summary>
    public override string? PictureFolder =>
        Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } folder ? folder : null;

    public override bool Open(string address)
    {
        try
        {
            // The shell would start a program just as well, so App.Open passes on only what
            // App.Place has returned.
            using var opened = Process.Start(new ProcessStartInfo(address) { UseShellExecute = true });
            return true;
        }
        catch (Exception failure)
        {
            Log.Warn($"{address} cannot be opened: {failure.Message}");
            return false;
        }
    }

    public override void Copy(string text)
    {
        // The clipboard is reached through the window, so without one the text is dropped.
        if (Raylib.IsWindowReady())
        {
            Raylib.SetClipboardText(text);
        }
    }

    public override void KeepAwake(bool on)
    {
        // Windows keeps this state per thread, so switching off has to come from the thread that
        // switched on.
        if (OperatingSystem.IsWindows())
        {
            // Continuous, with "display required" while it is on.
            _ = SetThreadExecutionState(on ? 0x80000002 : 0x80000000);
            return;
        }

        if (!on)
        {
            // Leaves the object usable: the field is cleared, and a later call can start a new
            // helper.
            Dispose();
        }
        else if (_awake is null)
        {
            // Both end by themselves when this process does.
            var own = Environment.ProcessId.ToString(System.Globalization.CultureInfo.InvariantCulture);
            // If the helper cannot be started the field stays null, and the next call tries again.
            _awake = OperatingSystem.IsMacOS()
                ? Start("caffeinate", "-d", "-w", own)
                : Start("systemd-inhibit", "--what=idle", "--who=Tindra", "--why=The game is played", "tail", "--pid=" + own, "-f", "/dev/null");
        }
    }

    public override void Notify(string title, string text)
    {
        if (OperatingSystem.IsLinux())
        {
            // After "--" a title that begins with a dash is still read as text. Dispose only lets
            // go of the handle; the program runs on.
            Start("notify-send", "--app-name=Tindra", "--", title, text)?.Dispose();
        }
        else if (OperatingSystem.IsWindows())
        {
            unsafe
            {
                WindowsNote.Show((nint)Raylib.GetWindowHandle(), title, text);
            }
        }
        else if (OperatingSystem.IsMacOS())
        {
            // The texts are arguments of the script, never a part of it.
            Start("osascript", "-e", "on run texts", "-e", "display notification (item 2 of texts) with title (item 1 of texts)", "-e", "end run", title, text)?.Dispose();
        }
    }

    public void Dispose()
    {
        if (_awake is { } helper)
        {
            _awake = null;
            if (!helper.HasExited)
            {
                // The whole tree, because systemd-inhibit runs tail as its child, which could
                // otherwise outlive it.
                helper.Kill(entireProcessTree: true);
            }

            helper.Dispose();
        }
    }

    private static Process? Start(string program, params ReadOnlySpan<string> arguments)
    {
        var start = new ProcessStartInfo(program) { RedirectStandardOutput = true, RedirectStandardError = true };
        foreach (var argument in arguments)
        {
            // Passed one by one, so spaces and quotes in a text need no escaping.
            start.ArgumentList.Add(argument);
        }

        try
        {
            return Process.Start(start);
        }
        catch (System.ComponentModel.Win32Exception)
        {
            // Thrown when the program is missing or may not be run; other exceptions reach the
            // caller.
            return null;
        }
    }

    [LibraryImport("kernel32.dll")]
    private static partial uint SetThreadExecutionState(uint flags);
}
