using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// How a camera sees: pose, angle and shape of the picture. The world is left-handed, so the matrices are made here; the depth runs from -1 to 1.
/// </summary>
/// <param name="FieldOfView">Vertical, in degrees.</param>
/// <param name="Aspect">Width by height of the picture.</param>
public readonly record struct Lens(Vector3 Eye, Quaternion Rotation, float FieldOfView, float Aspect)
{
    public float Near { get; init; } = 1;

    public float Far { get; init; } = 360;

    /// <summary>Moves the whole picture up, 1 by half its height: a menu may cover the lower part and the middle stays in view.</summary>
    public float Shift { get; init; }

    /// <summary>Moves it to the right, 1 by half its width.</summary>
    public float Side { get; init; }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Matrix4x4 View => Matrix4x4.CreateLookToLeftHanded(Eye, Forward, Up);

    public Matrix4x4 Projection
    {
        get
        {
            var focus = Focus;
            return new Matrix4x4(
                focus / Aspect, 0, 0, 0,
                0, focus, 0, 0,
                Side, Shift, (Far + Near) / (Far - Near), 1,
                0, 0, -2 * Far * Near / (Far - Near), 0);
        }
    }

    public Matrix4x4 ViewProjection => View * Projection;

    private float Focus => 1 / MathF.Tan(Math.Clamp(FieldOfView, 1, 175) * MathF.PI / 360);

    /// <summary>Stands so far back and so high that the target is in the middle of the picture.</summary>
    /// <param name="height">Above the target.</param>
    /// <param name="pitch">Degrees down.</param>
    public static Lens Above(Vector3 target, float height, float pitch, float fieldOfView, float aspect)
    {
        var rotation = Turn.Euler(pitch, 0, 0);
        var away = height / MathF.Sin(pitch * MathF.PI / 180);
        return new Lens(target - Vector3.Transform(Vector3.UnitZ, rotation) * away, rotation, fieldOfView, aspect);
    }

    /// <summary>Where a point appears: 0 to 1 from the lower left corner, and its distance ahead of the eye.</summary>
    public Vector3 ToPicture(Vector3 world)
    {
        var way = world - Eye;
        float ahead = Vector3.Dot(way, Forward), focus = Focus;
        var divisor = MathF.Abs(ahead) < 1e-5f ? 1e-5f : ahead;
        return new Vector3(
            0.5f + 0.5f * (Vector3.Dot(way, Right) * focus / Aspect / divisor + Side),
            0.5f + 0.5f * (Vector3.Dot(way, Up) * focus / divisor + Shift),
            ahead);
    }

    /// <summary>From the eye through a point of the picture, 0 to 1 from the lower left corner.</summary>
    public Ray RayThrough(Vector2 picture)
    {
        var focus = Focus;
        var direction = Forward + Right * ((picture.X * 2 - 1 - Side) * Aspect / focus) + Up * ((picture.Y * 2 - 1 - Shift) / focus);
        return new Ray(Eye, Vector3.Normalize(direction));
    }
}
