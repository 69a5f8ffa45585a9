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

    /// <summary>Somebody who must be seen: nothing flies in front. Where the feet are, and how far the air there is clear, 0 to 1.</summary>
    public (Vector3 Feet, float Clear) Subject { get; set; }

    /// <inheritdoc cref="Lens.Shift"/>
    public float Shift { get; set; }

    /// <inheritdoc cref="Lens.Side"/>
    public float Side { get; set; }

    /// <summary>What the window shows from side to side or from top to bottom, whichever is more, for a vertical field of view. Degrees.</summary>
    public static float WiderAngle(float fieldOfView)
    {
        var view = Host.Current.Device.View;
        return view.X <= view.Y ? fieldOfView : MathF.Atan(MathF.Tan(fieldOfView * MathF.PI / 360) * view.X / view.Y) * 360 / MathF.PI;
    }

    public Lens Lens
    {
        get
        {
            var size = Size;
            return new Lens(Object.Position, Object.Rotation, FieldOfView, size.X / size.Y) { Near = Near, Far = Far, Shift = Shift, Side = Side };
        }
    }

    private Vector2 Size => Target is { } target ? new Vector2(target.Width, target.Height) : Host.Current.Device.View;

    /// <summary>Pixels of the screen from its lower left corner; z is the distance ahead of the camera, below 0 behind it.</summary>
    public Vector3 WorldToScreen(Vector3 world) => Lens.ToPicture(world) * new Vector3(Size, 1);

    public Ray ScreenToRay(Vector2 screen) => Lens.RayThrough(screen / Size);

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
