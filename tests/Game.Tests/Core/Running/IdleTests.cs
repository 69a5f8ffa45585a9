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
    /// <summary>Gold that comes in, a number that changes, somebody who sets off: each takes something once. What a frame takes by itself would show in all of them.</summary>
    [Fact]
    public void With_everything_open_and_everybody_here_a_frame_in_which_nothing_begins_allocates_nothing()
    {
        const int frames = 1800;
        using var game = new TestGame(Player.WithEverything).Play();
        game.Wait(30);
        var quiet = 0;
        for (var frame = 0; frame < frames; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            game.Step();
            quiet += GC.GetAllocatedBytesForCurrentThread() == before ? 1 : 0;
        }

        Assert.True(quiet > frames * 3 / 4, $"Something was allocated in {frames - quiet} of {frames} frames");
    }
}
