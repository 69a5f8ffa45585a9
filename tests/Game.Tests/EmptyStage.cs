namespace Tindra.Tests;

/// <summary>A run without the game's scenes, for tests of single parts.</summary>
public sealed class EmptyStage : IDisposable
{
    /// <param name="start">A day in May otherwise.</param>
    /// <param name="content">Folder of the tables and texts; the shipped ones otherwise.</param>
    /// <param name="data">Folder of the saves; they stay in memory otherwise.</param>
    /// <param name="disk">What outlives this run in memory.</param>
    public EmptyStage(DateTime? start = null, string? content = null, string? data = null, MemoryDisk? disk = null)
    {
        Clock = new ManualClock(start ?? new DateTime(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc));
        Host = new Host(new HostOptions { Clock = Clock, Seed = 1, Content = [typeof(EmptyStage).Assembly], ContentFolder = content ?? AppContext.BaseDirectory, DataFolder = data, Disk = disk });
    }

    public Host Host { get; }

    public ManualClock Clock { get; }

    public T Add<T>(T part) where T : Component
    {
        Host.Scenes.Add(new SceneObject(typeof(T).Name, part));
        return part;
    }

    public void Step(int frames = 1, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < frames; i++)
        {
            Clock.Add(seconds);
            Host.Step(seconds);
        }
    }

    public void Dispose() => Host.Dispose();
}
