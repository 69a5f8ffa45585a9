using System.Reflection;

namespace Tindra.Engine;

/// <summary>What a run begins with.</summary>
public sealed record HostOptions
{
    public Clock Clock { get; init; } = new SystemClock();

    /// <summary>Where templates, scenes and sprites are looked for.</summary>
    public IReadOnlyList<Assembly> Content { get; init; } = [];

    /// <summary>Settings and saves. Without a folder they stay in memory.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Takes the settings in the place of a folder.</summary>
    public MemoryDisk? Disk { get; init; }

    /// <summary>Tables, texts and pages that ship with the game.</summary>
    public string ContentFolder { get; init; } = AppContext.BaseDirectory;

    /// <summary>What <see cref="Device.Screen"/> is at the start.</summary>
    public int Width { get; init; } = 720;

    public int Height { get; init; } = 1280;

    public int? Seed { get; init; }
}
