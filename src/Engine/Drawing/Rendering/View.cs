using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>What the last pass does to a picture, and what stands behind everything.</summary>
internal sealed record PictureStyle
{
    /// <summary>The world as players see it.</summary>
    public static readonly PictureStyle World = new();

    /// <summary>Single things in small pictures: no air between them and the lens.</summary>
    public static readonly PictureStyle Photo = new() { Hazy = false, LensBlur = 0, Vignette = 0, Passes = false };

    /// <summary>Air tints what lies far away.</summary>
    public bool Hazy { get; init; } = true;

    /// <summary>Height of the sharp band, 0 to 1 from below.</summary>
    public float Focus { get; init; } = 0.46f;

    public float LensBlur { get; init; } = 0.8f;

    public float Vignette { get; init; } = 0.35f;

    /// <summary>The passes that the game switches are for its world only.</summary>
    public bool Passes { get; init; } = true;

    /// <summary>No sky: the picture is clear where no model is.</summary>
    public bool CutOut { get; init; }
}

/// <summary>One look at some scenery.</summary>
internal sealed class View
{
    private readonly Vector3? _focus;
    private readonly float _shadowReach;

    public required Scenery Scenery { get; init; }

    public required SceneryMaps Maps { get; init; }

    public Lens Lens { get; set; }

    public int Mask { get; set; } = Layers.All;

    /// <inheritdoc cref="Camera.Subject"/>
    public (Vector3 Feet, float Clear) Subject { get; set; }

    public LightNow Light { get; set; }

    /// <summary>Seconds; everything that moves by itself follows it.</summary>
    public float Time { get; set; }

    public PictureStyle Style { get; set; } = PictureStyle.World;

    /// <summary>0 to 1: how much of a soft backdrop the picture is.</summary>
    public float Veil { get; set; }

    /// <summary>0 to 1: how much the lens blurs what is not at its distance.</summary>
    public float Unsharp { get; set; }

    /// <summary>What the lens was sharp at while it last blurred the rest.</summary>
    public Vector3 SharpPlace { get; set; }

    public PostProfile? Profile { get; set; }

    public bool SmoothsWell { get; set; }

    public PictureLevel Level { get; set; } = PictureLevel.Medium;

    /// <summary>The same look for a still picture, with shadows as fine as can be.</summary>
    public View Again(SceneryMaps maps) => new()
    {
        Scenery = Scenery, Maps = maps, Lens = Lens, Mask = Mask, Subject = Subject, Light = Light, Time = Time, Style = Style, Veil = Veil,
        Unsharp = Unsharp, SharpPlace = SharpPlace, Profile = Profile, SmoothsWell = SmoothsWell, Level = Level.WithFineShadows,
    };

    /// <summary>Where the middle of the picture meets the ground, unless it is set.</summary>
    public Vector3 Focus
    {
        get
        {
            if (_focus is { } set)
            {
                return set;
            }

            var forward = Lens.Forward;
            var distance = forward.Y < -0.05f ? Math.Clamp(Lens.Eye.Y / -forward.Y, 4, 140) : 60;
            return Lens.Eye + forward * distance;
        }
        init => _focus = value;
    }

    /// <summary>How far around the focus there are shadows. In the picture, half the height of the ground reaches about this far.</summary>
    public float ShadowReach
    {
        get => _shadowReach > 0 ? _shadowReach : Math.Clamp(Vector3.Distance(Lens.Eye, Focus) * MathF.Tan(Lens.FieldOfView * MathF.PI / 360) * 1.45f, 1, 70);
        init => _shadowReach = value;
    }

    /// <summary>Half of the ground that has light and shade, along x and z: a wide picture shows more of it from side to side.</summary>
    public Vector2 ShadeHalf
    {
        get
        {
            var (wide, right) = (_shadowReach > 0 ? 1 : MathF.Max(1, Lens.Aspect), Vector3.Abs(Lens.Right));
            return ShadowReach * new Vector2(right.X * wide + right.Z, right.Z * wide + right.X);
        }
    }

    /// <summary>So much of their reach is there at any time: they fade at the rim, and follow the view in steps.</summary>
    private const float Whole = 0.82f;

    /// <summary>Middle of the shadows: around the focus, or nearer when the view goes so flat over the ground that its front would have none.</summary>
    public Vector3 ShadeCenter
    {
        get
        {
            var reach = ShadowReach;
            var center = Focus + new Vector3(0, 0, reach * 0.2f);
            if (_focus is not null || Lens.Eye.Y <= 0)
            {
                return center;
            }

            // Where the lower edge of the picture meets the ground.
            var lowest = MathF.Asin(Math.Clamp(-Lens.Forward.Y, -1, 1)) + Lens.FieldOfView * MathF.PI / 360;
            var front = Lens.Eye.Y / MathF.Tan(Math.Clamp(lowest, 0.05f, MathF.PI / 2));
            var way = new Vector2(center.X - Lens.Eye.X, center.Z - Lens.Eye.Z);
            var most = front + reach * Whole;
            return way.Length() <= most ? center : new Vector3(Lens.Eye.X, center.Y, Lens.Eye.Z) + new Vector3(way.X, 0, way.Y) * (most / way.Length());
        }
    }
}

/// <summary>The maps of light and shade that belong to one scenery.</summary>
internal sealed class SceneryMaps : IDisposable
{
    /// <summary>At the lowest quality the blobs under everybody take its place.</summary>
    public ShadowMap? Shadow { get; private set; }

    public PoolMap Feet { get; private set; } = new(PixelFormat.UncompressedR32, isWide: false);

    public GroundMap Ground { get; } = new();

    public PoolMap Lamps { get; private set; } = new(PixelFormat.UncompressedR16G16B16A16, isWide: false);

    public CloudPainter Clouds { get; } = new();

    public ParticlePainter Particles { get; } = new();

    /// <param name="level">Decides how fine they are.</param>
    /// <param name="aspect">Of the picture. For a wide one they are twice as wide as high.</param>
    public void Prepare(PictureLevel level, float aspect)
    {
        var isWide = aspect > 1.2f;
        if (isWide != Lamps.IsWide)
        {
            Feet.Dispose();
            Lamps.Dispose();
            (Feet, Lamps) = (new PoolMap(PixelFormat.UncompressedR32, isWide), new PoolMap(PixelFormat.UncompressedR16G16B16A16, isWide));
        }

        if (Shadow?.Level != level || Shadow?.IsWide != isWide)
        {
            Shadow?.Dispose();
            Shadow = level.ShadowSize > 0 ? new ShadowMap(level, isWide) : null;
        }
    }

    public void Dispose()
    {
        Shadow?.Dispose();
        Feet.Dispose();
        Ground.Dispose();
        Lamps.Dispose();
        Clouds.Dispose();
        Particles.Dispose();
    }
}
