namespace Tindra.Tests;

public sealed class IdleTests
{
    /// <summary>The game may stand open for days.</summary>
    [Fact]
    public void Ten_thousand_idle_frames_allocate_nothing_and_log_nothing()
    {
        using var game = new TestGame().Play();
        game.Wait(10);
        // Once a minute the day goes on and writes down where it is.
        WeatherController.Instance.OnOffUpdateTime(false);
        // Travelers are never idle. "measure travelers" shows what they cost.
        TravelerController.Instance.GetFirstActor()!.Object.Active = false;
        game.Step();
        var lines = game.Host.Journal.Lines.Count;
        Steady.AllocatesNothing(() => game.Step(10_000));
        Assert.Equal(lines, game.Host.Journal.Lines.Count);
    }

    /// <summary>
    /// Gold and hearts that come in leave a new amount, its text and the news of it; a sound its playback: some 35 bytes a frame in all. What a frame takes by itself would show in all of them.
    /// The middle one of the minutes counts: somewhere among them a friend may put on a crown, and the shape without the hat is built once. Frames in which the server is asked don't count:
    /// on a busy machine it works on this thread.
    /// </summary>
    [Fact]
    public void With_everything_open_and_everybody_here_minutes_of_play_leave_next_to_nothing()
    {
        const int minutes = 5, minute = 60 * 60, frames = minutes * minute, most = 64;
        using var game = new TestGame(Player.WithEverything) { Frame = 0.1 }.Play();
        // Everybody has been everywhere, and the server has had a save.
        game.Wait(600);
        game.Frame = 1 / 60.0;
        var (sums, quiet) = (new long[minutes], 0);
        for (var frame = 0; frame < frames; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            game.Step();
            var taken = GC.GetAllocatedBytesForCurrentThread() - before;
            quiet += taken == 0 ? 1 : 0;
            sums[frame / minute] += WASServerClient.Instance.sendWasPacket ? 0 : taken;
        }

        Array.Sort(sums);
        var each = sums[minutes / 2] / (double)minute;
        Assert.True(each < most, $"{each:0.0} bytes a frame");
        Assert.True(quiet > frames * 17 / 20, $"Something was allocated in {frames - quiet} of {frames} frames");
    }
}
