using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// An eye in the world. Of all running cameras without a target the one with the highest order draws the world; the others, and those on inactive
/// objects, still answer pose, projection and rays.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>The tag that makes a camera the main one.</summary>
    public const string MainTag = "MainCamera";

    /// <summary>The running camera whose object is tagged as the main one.</summary>
    public static Camera? Main => Host.Current.Scenery.MainCamera;

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 33;

    /// <summary>The layers that it draws, a bit for each.</summary>
    public int Mask { get; set; } = Layers.All & ~(1 << Layers.ModelView) & ~(1 << Layers.Interface);

    /// <summary>What is behind everything. Without it the sky is.</summary>
    public Color? ClearColor { get; set; }

    /// <summary>A picture of its own instead of the screen.</summary>
    public CameraPicture? Target { get; set; }

    /// <summary>The highest one draws the world.</summary>
    public int Order { get; set; }

    public float Near { get; set; } = 1;

    public float Far { get; set; } = 360;

    /// <inheritdoc cref="Lens.Shift"/>
    public float Shift { get; set; }

    public Lens Lens
    {
        get
        {
            var (width, height) = Size;
            return new Lens(Object.Position, Object.Rotation, FieldOfView, width / (float)height) { Near = Near, Far = Far, Shift = Shift };
        }
    }

    private (int Width, int Height) Size => Target is { } target ? (target.Width, target.Height) : (Host.Current.Options.Width, Host.Current.Options.Height);

    /// <summary>Pixels of the screen from its lower left corner; z is the distance ahead of the camera, below 0 behind it.</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        var (width, height) = Size;
        return Lens.ToPicture(world) * new Vector3(width, height, 1);
    }

    /// <inheritdoc cref="WorldToScreen"/>
    public Vector3 ScreenToWorld(Vector3 screen)
    {
        var ray = ScreenToRay(new Vector2(screen.X, screen.Y));
        return ray.At(screen.Z / Vector3.Dot(ray.Direction, Object.Forward));
    }

    public Ray ScreenToRay(Vector2 screen)
    {
        var (width, height) = Size;
        return Lens.RayThrough(screen / new Vector2(width, height));
    }

    protected internal override void OnEnabled() => Host.Current.Scenery.Cameras.Add(this);

    protected internal override void OnDisabled() => Host.Current.Scenery.Cameras.Remove(this);
}

/// <summary>A picture that a camera draws into and that an element of the interface shows.</summary>
public sealed class CameraPicture(int width, int height)
{
    public int Width => width;

    public int Height => height;

    /// <summary>Name of the texture on the graphics card, upside down as such pictures are; 0 until the camera has drawn.</summary>
    public uint Texture { get; internal set; }
}
