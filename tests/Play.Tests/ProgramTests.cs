/*
 * Starts the program through Player with a script of timed steps, and judges it by its exit code,
 * its words, and the pictures and files it leaves. Each test has a fresh data folder, because
 * xUnit makes a new instance for each. The players are disposed at the end of the test method,
 * before Dispose deletes the folder they write to.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tindra.Tests;

/// <summary>The real program in a real window.</summary>
[Collection(nameof(VirtualScreen))]
public sealed class ProgramTests(VirtualScreen screen) : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("tindra-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [WindowFact]
    public void A_new_player_says_yes_and_sees_the_story_begin()
    {
        var picture = Path.Combine(_folder, "picture.png");
        using var player = new Player(screen.Display, "--data", _folder, "--play", $"3 tap 998 797; 14 picture {picture}; 14.5 quit");
        Assert.Equal(0, player.Finish());
        Assert.DoesNotContain("Error", player.Said);
        Assert.True(Colors(picture) > 2000, "The picture is nearly empty");
    }

    [WindowFact]
    public void The_window_opens_as_large_as_it_was_left()
    {
        var (first, later) = (Path.Combine(_folder, "first.png"), Path.Combine(_folder, "later.png"));
        // The block ends the first program before the next one starts, as a second one on the same
        // folder would be refused.
        using (var player = new Player(screen.Display, "--data", _folder, "--play", $"1 picture {first}; 1.5 size 500 600; 3.5 quit"))
        {
            Assert.Equal(0, player.Finish());
        }

        using var next = new Player(screen.Display, "--data", _folder, "--play", $"1 picture {later}; 1.5 quit");
        Assert.Equal(0, next.Finish());
        using var wide = SKBitmap.Decode(first);
        using var small = SKBitmap.Decode(later);
        Assert.Equal((500, 600), (small.Width, small.Height));
        Assert.Equal(16 / 9f, wide.Width / (float)wide.Height, 0.01f);
    }

    [WindowFact]
    public void A_second_start_on_the_same_folder_is_refused_in_a_sentence()
    {
        using var first = new Player(screen.Display, "--data", _folder, "--play", "60 quit");
        var wait = DateTime.UtcNow.AddSeconds(60);
        // A file in the folder is the sign that the first program has got hold of it. Starting the
        // second earlier would leave open which of the two is refused.
        while (Directory.GetFiles(_folder).Length == 0 && DateTime.UtcNow < wait)
        {
            Thread.Sleep(100);
        }

        using var second = new Player(screen.Display, "--data", _folder, "--play", "1 quit");
        Assert.Equal(1, second.Finish());
        Assert.Contains("already", second.Said);
        // Lines of a .NET stack trace begin like this, so an exception that merely gets printed
        // does not pass for a sentence.
        Assert.DoesNotContain("   at ", second.Said);
    }

    [WindowFact]
    public void Whoever_shuts_the_computer_down_leaves_the_game_in_order()
    {
        var picture = Path.Combine(_folder, "picture.png");
        // The picture shows from outside that the game is running. The quit at 600 seconds is far
        // beyond the waits below, so an orderly end must come from the signal.
        using var player = new Player(screen.Display, "--data", _folder, "--play", $"1 picture {picture}; 600 quit");
        var wait = DateTime.UtcNow.AddSeconds(120);
        while (!File.Exists(picture) && DateTime.UtcNow < wait)
        {
            Thread.Sleep(100);
        }

        player.ShutDown();
        // A process that the signal simply kills would not end with 0.
        Assert.Equal(0, player.Finish(60));

        // In its first minute the game writes the copy only when it ends.
        Assert.True(File.Exists(Path.Combine(_folder, "settings.good.db")), player.Said);
    }

    [Theory]
    [InlineData("")]
    [InlineData(":987")]
    public void Without_a_display_it_says_what_is_missing(string display)
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        using var player = new Player(display, "--data", _folder);
        Assert.Equal(1, player.Finish());
        // Without the libraries nobody asks whether a display answers.
        Assert.Contains(display.Length == 0 || NativeLibrary.TryLoad("libX11.so.6", out _) ? "no display" : "are missing", player.Said);
    }

    /// <summary>How many different colors stand on a grid over the picture.</summary>
    private static int Colors(string path)
    {
        using var picture = SKBitmap.Decode(path);
        var seen = new HashSet<SKColor>();
        // Every sixth pixel each way is enough: a picture of 1280 by 720 gives 214 * 120 = 25680
        // samples.
        for (var x = 0; x < picture.Width; x += 6)
        {
            for (var y = 0; y < picture.Height; y += 6)
            {
                seen.Add(picture.GetPixel(x, y));
            }
        }

        return seen.Count;
    }
}
