namespace Tindra.Engine;

/// <summary>What the quality levels of <see cref="DrawingQuality"/> mean to the renderer.</summary>
internal sealed record PictureLevel
{
    /// <summary>For a renderer on the processor: soft blobs instead of shadows, sparse grass, calm water, fewer clouds.</summary>
    public static readonly PictureLevel Low = new() { Sampling = 0.8f, Puffs = 0.6f };

    public static readonly PictureLevel Medium = new() { ShadowSize = 1024, ShadowTaps = 5, ShadowSoftness = 0.0026f, ShadowFrames = 5, Waves = 1, Luxury = 1 };

    /// <summary>Wide soft shadows, dense meadows, waves with foam, and more points than the window has.</summary>
    public static readonly PictureLevel High = new()
    {
        Sampling = 1.4f, ShadowSize = 2048, ShadowTaps = 12, ShadowSoftness = 0.0034f, ShadowFrames = 2, Waves = 2, Luxury = 2,
    };

    private static readonly PictureLevel[] All = [Low, Medium, High];

    /// <summary>Everything as it is, but shadows as at the highest level, if there are any.</summary>
    public PictureLevel WithFineShadows => ShadowSize == 0 ? this : this with { ShadowSize = High.ShadowSize, ShadowTaps = High.ShadowTaps, ShadowSoftness = High.ShadowSoftness };

    /// <summary>A factor on the width and height that the game asks for.</summary>
    public float Sampling { get; private init; } = 1;

    /// <summary>Width of the map that the sun sees; without one everybody stands on a soft round blob.</summary>
    public int ShadowSize { get; private init; }

    /// <summary>Looks into that map for each point.</summary>
    public int ShadowTaps { get; init; }

    /// <summary>How wide a shadow's edge is, as a part of the map.</summary>
    public float ShadowSoftness { get; private init; }

    /// <summary>Frames between two pictures of those who move.</summary>
    public int ShadowFrames { get; private init; } = 1;

    /// <summary>Layers of waves on water.</summary>
    public int Waves { get; private init; }

    /// <inheritdoc cref="Vertex" path="/param[@name='Luxury']"/>
    public int Luxury { get; private init; }

    /// <summary>The share of a cloud's puffs that is drawn.</summary>
    public float Puffs { get; private init; } = 1;

    public static PictureLevel Of(int level) => All[Math.Clamp(level, 0, All.Length - 1)];
}
