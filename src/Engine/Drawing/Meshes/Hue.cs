using System.Numerics;

namespace Tindra.Engine;

/// <summary>A color of the world as it shall appear in full daylight. Written as 0xRRGGBB.</summary>
public readonly record struct Hue(float R, float G, float B)
{
    public static implicit operator Hue(int rgb) =>
        new(((rgb >> 16) & 255) / 255f, ((rgb >> 8) & 255) / 255f, (rgb & 255) / 255f);

    public static implicit operator Color(Hue hue) => new(hue.R, hue.G, hue.B);

    public Vector3 Vector => new(R, G, B);

    public Hue Mix(Hue other, float amount)
    {
        var mixed = Vector3.Lerp(Vector, other.Vector, amount);
        return new Hue(mixed.X, mixed.Y, mixed.Z);
    }

    /// <summary>Darker towards plum, never towards black: shade stays friendly.</summary>
    public Hue Darker(float amount) => Mix(new Hue(R * 0.42f, G * 0.34f, B * 0.46f), amount);

    /// <summary>Lighter towards warm white.</summary>
    public Hue Lighter(float amount) => Mix(0xFFF8E8, amount);
}
