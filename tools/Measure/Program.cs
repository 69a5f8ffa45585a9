/*
 * Chooses from the command line what to measure. The forms with arguments of their own are tried
 * first, then a single part's name, and anything else prints the usage and returns 2. Without
 * arguments the program starts itself once for each entry of the table, with that entry's name, so
 * the child ends in the single-name branch.
 */
using System.Diagnostics;
using System.Globalization;
using Tindra.Measure;

(string Name, string What, Action Print)[] parts =
[
    ("frame", "a frame of 3,000 objects, without drawing", StageSpeed.Print),
    ("space", "ways, contacts and the game server", SpaceSpeed.Print),
    ("travelers", "24 travelers at large, without drawing", TravelerSpeed.Print),
    ("data", "tables, texts and saves", DataSpeed.Print),
    ("sound", "recording, opening and mixing", SoundSpeed.Print),
    ("interface", "a full screen: opened, painted, shown", InterfaceSpeed.Print),
    ("world", "drawing the sample camp with sixteen travelers", static () => WorldMeasure.Print("gallery/camp")),
    ("game", "the real game with six open places: its rules and its pictures", GameSpeed.Print),
    ("screens", "every screen and page of the game, opened for the first time", ScreenSpeed.Print),
    ("films", "the films in which places open", FilmSpeed.Print),
    ("month", "the first thirty days of somebody who plays everything", MonthMeasure.Print),
    ("program", "the program: its start and its memory", ProgramSpeed.Print),
    ("hour", "the memory of an hour in which everything is opened and looked at", HourMemory.Print),
];

// Matches only two arguments; "world" alone goes on to the table, which draws the sample camp.
if (args is ["world", var template])
{
    WorldMeasure.Print(template);
    return 0;
}

if (args is ["month", var days, var picture, .. var how])
{
    // The first extra word is the player and the last is the seed if it is a number. "spender 3"
    // gives a spender with seed 3; "spender" alone is no number, so the seed is 1.
    MonthMeasure.Play(int.Parse(days, CultureInfo.InvariantCulture), picture, how.FirstOrDefault() ?? "saver", int.TryParse(how.LastOrDefault(), out var seed) ? seed : 1).Dispose();
    return 0;
}

if (args is ["first", var minutes, var who, var chance])
{
    FirstHour.Print(int.Parse(minutes, CultureInfo.InvariantCulture), who, int.Parse(chance, CultureInfo.InvariantCulture));
    return 0;
}

// For an unknown name Find returns a default tuple whose Print is null, so the pattern fails and
// the usage follows.
if (args is [var name] && Array.Find(parts, part => part.Name == name) is { Print: not null } one)
{
    one.Print();
    return 0;
}

if (args.Length > 0)
{
    Console.Error.WriteLine($"""
        measure            everything
        measure world "gallery/strolling, all"   drawing any template that has a camera
        measure month 7 week.png spender   fewer days, another picture, and somebody who presses whatever is lit, or a "follower" of the main quest alone
        measure first 60 newcomer 1        the first hour of a "newcomer", of a "careful" one who reads, or of a "reader" who follows the hand and the quest line
        {string.Join('\n', parts.Select(static part => $"measure {part.Name,-10} {part.What}"))}
        """);
    return 2;
}

// Each in a process of its own: what one has warmed up or left behind must not help or hinder the next.
foreach (var part in parts)
{
    Console.WriteLine($"\n{char.ToUpperInvariant(part.What[0])}{part.What[1..]}");
    // When the process was started from a .dll, its path goes before the part's name, because the
    // dotnet host has to be told what to run.
    using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, Environment.GetCommandLineArgs()[0].EndsWith(".dll", StringComparison.Ordinal) ? [Environment.GetCommandLineArgs()[0], part.Name] : [part.Name]))!;
    // Waiting keeps the parts one after another, so they neither compete for the processors nor
    // mix their output.
    process.WaitForExit();
}

return 0;
