using System.Numerics;

namespace Tindra.Engine;

/// <summary>A value that content gives to a motion: a number (for all axes), a vector or a color, whatever the motion moves.</summary>
public readonly record struct Amount(Vector4 Value)
{
    public static implicit operator Amount(double number) => new(new Vector4((float)number));

    public static implicit operator Amount(Vector2 value) => new(new Vector4(value, 0, 0));

    public static implicit operator Amount(Vector3 value) => new(new Vector4(value, 0));

    public static implicit operator Amount(Color value) => new(value);

    public static implicit operator Amount((float X, float Y) value) => new(new Vector4(value.X, value.Y, 0, 0));

    public static implicit operator Amount((float X, float Y, float Z) value) => new(new Vector4(value.X, value.Y, value.Z, 0));
}
