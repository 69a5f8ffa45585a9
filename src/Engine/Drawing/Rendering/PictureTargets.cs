using Raylib_cs;

namespace Tindra.Engine;

/// <summary>The pictures that one view passes through on its way, for one size.</summary>
internal sealed class PictureTargets : IDisposable
{
    private readonly List<DrawTarget> _late = [];

    /// <param name="width">Of the finished picture; the scene itself may be larger.</param>
    public PictureTargets(int width, int height, float scale)
    {
        (Width, Height, Scale) = (width, height, scale);
        Scene = DrawTarget.WithDepth(Math.Max(8, (int)(width * scale)), Math.Max(8, (int)(height * scale)));
        SceneOverDepth = Scene.ReadingDepth();
        // Clouds are soft: a quarter of the pixels is enough for them.
        Clouds = DrawTarget.WithDepth(Math.Max(4, Scene.Width / 2), Math.Max(4, Scene.Height / 2));
        SoftClouds = DrawTarget.WithDepth(Math.Max(4, Scene.Width / 3), Math.Max(4, Scene.Height / 3));
        (Soft, SoftOther) = (Small(3), Small(3));
        (Glow, GlowOther) = (Small(8), Small(8));
        (Veil, VeilOther) = (Small(8), Small(8));
    }

    public int Width { get; }

    public int Height { get; }

    public float Scale { get; }

    /// <summary>What must be as wide as in another picture takes its measure from there: lines, grains, blur.</summary>
    public PictureTargets Like { get => field ?? this; init; }

    public DrawTarget Scene { get; }

    public DrawTarget SceneOverDepth { get; }

    public DrawTarget Clouds { get; }

    /// <summary>Less than half of that, for a picture that is soft in the distance.</summary>
    public DrawTarget SoftClouds { get; }

    public DrawTarget Soft { get; }

    public DrawTarget SoftOther { get; }

    public DrawTarget Glow { get; }

    public DrawTarget GlowOther { get; }

    public DrawTarget Veil { get; }

    public DrawTarget VeilOther { get; }

    /// <summary>Where the scene is after the passes that changed it. Another view may be drawn before this one is finished.</summary>
    public Texture Passed { get; set; }

    /// <summary>The lens was sharp at one distance only.</summary>
    public bool IsUnsharp { get; set; }

    /// <summary>A second scene for passes that change the whole picture; made when the first one runs.</summary>
    public DrawTarget Spare => field ??= Late(Scene.Width, Scene.Height);

    /// <summary>The scene as a lens blurs it that is sharp at one distance only.</summary>
    public DrawTarget Unsharp => field ??= Late(Scene.Width / 4, Scene.Height / 4, PixelFormat.UncompressedR8G8B8A8);

    /// <inheritdoc cref="Unsharp"/>
    public DrawTarget UnsharpOther => field ??= Late(Scene.Width / 4, Scene.Height / 4, PixelFormat.UncompressedR8G8B8A8);

    /// <summary>The finished picture, for as long as it rests.</summary>
    public DrawTarget Finished => field ??= Late(Width, Height, PixelFormat.UncompressedR8G8B8A8);

    public void Dispose()
    {
        foreach (var target in (ReadOnlySpan<DrawTarget>)[SceneOverDepth, Scene, Clouds, SoftClouds, Soft, SoftOther, Glow, GlowOther, Veil, VeilOther, .. _late])
        {
            target.Dispose();
        }
    }

    private DrawTarget Late(int width, int height, PixelFormat format = PixelFormat.UncompressedR16G16B16A16)
    {
        var target = DrawTarget.ColorOnly(width, height, format);
        _late.Add(target);
        return target;
    }

    private DrawTarget Small(int part) => DrawTarget.ColorOnly(Math.Max(4, Width / part), Math.Max(4, Height / part), PixelFormat.UncompressedR8G8B8A8);
}
