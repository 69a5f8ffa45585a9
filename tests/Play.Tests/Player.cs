/*
 * Runs the built program as a process of its own and collects both its output streams in one text.
 * The constructor starts it and begins to read; a test then waits with Finish, or ends it with
 * ShutDown or Kill, and reads Said. Dispose kills whatever still runs, so no test leaves a program
 * behind.
 */
using System.Diagnostics;
using System.Text;

namespace Tindra.Tests;

/// <summary>Starts the real program and keeps what it says.</summary>
internal sealed class Player : IDisposable
{
    private readonly Process _process;
    /// <summary>
    /// Both streams are heard on other threads while a test may read, so each access takes the lock
    /// on this object.
    /// </summary>
    private readonly StringBuilder _said = new();

    public Player(string display, params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Tindra.dll"), .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = display, ["MALLOC_TRIM_THRESHOLD_"] = "2000000000" },
        };
        _process = Process.Start(start)!;
        _process.OutputDataReceived += (_, line) => Hear(line.Data);
        _process.ErrorDataReceived += (_, line) => Hear(line.Data);
        _process.BeginOutputReadLine();
        _process.BeginErrorReadLine();
    }

    public string Said
    {
        get
        {
            lock (_said)
            {
                return _said.ToString();
            }
        }
    }

    /// <summary>The exit code.</summary>
    public int Finish(int seconds = 240)
    {
        if (!_process.WaitForExit(TimeSpan.FromSeconds(seconds)))
        {
            throw new TimeoutException($"The program still runs after {seconds} s. It said: {Said}");
        }

        // The wait with a time limit may return before the last lines are heard. This one also
        // waits for the end of both streams, so Said is complete afterwards.
        _process.WaitForExit();
        return _process.ExitCode;
    }

    /// <summary>As the system does when somebody shuts the computer down.</summary>
    public void ShutDown() => Process.Start("kill", ["-TERM", $"{_process.Id}"]).WaitForExit();

    public void Kill()
    {
        _process.Kill();
        // Kill does not wait for the end, so without this line the program might still hold its
        // files.
        _process.WaitForExit();
    }

    public void Dispose()
    {
        if (!_process.HasExited)
        {
            Kill();
        }

        _process.Dispose();
    }

    private void Hear(string? line)
    {
        // Null marks the end of a stream and is no line.
        if (line is not null)
        {
            lock (_said)
            {
                _said.AppendLine(line);
            }
        }
    }
}
