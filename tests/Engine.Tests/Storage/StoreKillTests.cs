/*
 * Checks that a process killed at a random moment loses little and leaves no damaged store. Kill
 * starts StoreWriter as a child process, reads the values it prints, kills it and opens the same
 * folder with a new host to compare.
 */
using System.Diagnostics;
using System.Globalization;

namespace Tindra.Tests;

/// <summary>This test assembly, started as a program, raises a value until somebody kills it. Its time stands still while the disk works, so a slow one loses no more.</summary>
public static class StoreWriter
{
    /// <summary>Milliseconds.</summary>
    public const int Step = 10;

    public static void Main(string[] arguments)
    {
        var clock = new ManualClock(new DateTime(2026, 3, 1));
        using var host = new Host(new HostOptions { DataFolder = arguments[0], Clock = clock });
        for (var value = 0; ; value += Step)
        {
            host.Stores.Plain.Set("value", value);
            // The length follows from the value, so a half-written save cannot match later.
            host.Stores.Protected.Set("save", $"{value} {new string('x', value % 5000)}");
            host.Stores.Step();
            host.Stores.Finish();
            // Printed only after Finish, so the reader never hears of a value that the stores have
            // not been given.
            Console.WriteLine(value);
            clock.Add(Step / 1000.0);
        }
    }
}

public sealed class StoreKillTests
{
    private const int Kills = 20;

    [Fact]
    public void A_killed_game_loses_at_most_the_last_second()
    {
        var folders = Directory.CreateTempSubdirectory("tindra").FullName;
        try
        {
            Parallel.For(0, Kills, new ParallelOptions { MaxDegreeOfParallelism = 5 }, number => Kill(Path.Combine(folders, $"{number}")));
        }
        finally
        {
            Directory.Delete(folders, true);
        }
    }

    private static void Kill(string folder)
    {
        var start = new ProcessStartInfo("dotnet") { RedirectStandardOutput = true, ArgumentList = { typeof(StoreWriter).Assembly.Location, folder } };
        using var game = Process.Start(start)!;
        var end = Random.Shared.Next(100, 10_000);
        var last = 0;
        while (last < end && game.StandardOutput.ReadLine() is { } line)
        {
            last = int.Parse(line, CultureInfo.InvariantCulture);
        }

        game.Kill();
        game.WaitForExit();
        using var host = new Host(new HostOptions { DataFolder = folder });
        var kept = host.Stores.Plain.Get("value", -1);
        var save = host.Stores.Protected.Get("save", "");
        // Values are milliseconds of the writer's clock, so 1000 is the last second, and one Step
        // more is allowed. -1 means that nothing was saved yet, which passes only while last is at
        // most 1009.
        Assert.InRange(kept, last - 1000 - StoreWriter.Step, int.MaxValue);
        // Both stores must hold the same value, or both none.
        Assert.Equal(kept < 0 ? "" : $"{kept} {new string('x', kept % 5000)}", save);
        Assert.DoesNotContain(host.Journal.Lines, line => line.Kind == LogKind.Error);
    }
}
