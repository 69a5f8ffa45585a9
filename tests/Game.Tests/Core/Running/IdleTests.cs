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
}
