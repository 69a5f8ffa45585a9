using System.Diagnostics;
using Tindra.Content.Places;

namespace Tindra.Measure;

/// <summary>The real program in a process of its own: what it takes until its first picture is there, and how much memory it takes while somebody plays.</summary>
internal static class ProgramSpeed
{
    private const int Starts = 5;

    public static void Print()
    {
        var folder = Directory.CreateTempSubdirectory("tindra").FullName;
        using (var game = new TestGame(GameSpeed.Grown, folder))
        {
            game.Play();
        }

        var picture = Path.Combine(folder, "picture.png");
        var times = new List<double>();
        for (var i = 0; i < Starts; i++)
        {
            times.Add(Run(folder, picture, $"0 picture {picture}; 0 quit").Processor);
        }

        Timing.Print("From its start to the first picture, all processors", 1200, Timing.Median(times));
        var (memory, _) = Run(folder, picture, $"6 tap 100 1200; 8 tap 100 1200; 10 tap 100 1200; 20 picture {picture}; 40 quit");
        Timing.Print($"Memory with {PlaceMap.Count} open places", 420, memory, "MB");
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Until there is a picture.</summary>
    /// <returns>The memory that the program has then, in megabytes, and the milliseconds that processors have spent on it.</returns>
    private static (long Memory, double Processor) Run(string folder, string picture, string script)
    {
        using var program = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Tindra.dll"), "--data", folder, "--window", $"{Yardstick.Width}x{Yardstick.Height}", "--play", script]) { RedirectStandardError = true })!;
        program.ErrorDataReceived += static (_, _) => { };
        program.BeginErrorReadLine();
        while (!File.Exists(picture) && !program.HasExited)
        {
            Thread.Sleep(2);
        }

        program.Refresh();
        var cost = program.HasExited ? (0, 0) : (program.WorkingSet64 >> 20, program.TotalProcessorTime.TotalMilliseconds);
        if (!program.HasExited)
        {
            program.Kill();
        }

        program.WaitForExit();
        File.Delete(picture);
        return cost;
    }
}
