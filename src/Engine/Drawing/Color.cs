using System.Globalization;
using System.Numerics;

namespace Tindra.Engine;

/// <summary>A color as it shall appear on the screen; 0 to 1 each.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White { get; } = new(1, 1, 1);

    public static Color Black { get; } = new(0, 0, 0);

    public static Color Clear { get; }

    /// <summary>From "RRGGBB" or "RRGGBBAA", with or without a leading #.</summary>
    public static Color Hex(string hex)
    {
        var number = uint.Parse(hex.AsSpan().TrimStart('#'), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return hex.Length > 7 ? Packed(number >> 8, number & 255) : Packed(number, 255);

        static Color Packed(uint rgb, uint alpha) => Bytes((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, (byte)alpha);
    }

    /// <summary>"RRGGBB", as marks in texts have it.</summary>
    public string ToHex() => string.Create(CultureInfo.InvariantCulture, $"{(byte)MathF.Round(R * 255):X2}{(byte)MathF.Round(G * 255):X2}{(byte)MathF.Round(B * 255):X2}");

    public static Color Bytes(byte red, byte green, byte blue, byte alpha = 255) => new(red / 255f, green / 255f, blue / 255f, alpha / 255f);

    public static Color Lerp(Color from, Color to, float share)
    {
        var mixed = Vector4.Lerp(from, to, Math.Clamp(share, 0, 1));
        return new Color(mixed.X, mixed.Y, mixed.Z, mixed.W);
    }

    public static implicit operator Vector4(Color color) => new(color.R, color.G, color.B, color.A);

    /// <summary>As seen through a glass of the other color.</summary>
    public Color Times(Color other) => new(R * other.R, G * other.G, B * other.B, A * other.A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>The same color as a lamp would measure it.</summary>
    public Color ToLinear() => new(Linear(R), Linear(G), Linear(B), A);

    public Color ToDisplay() => new(Display(R), Display(G), Display(B), A);

    private static float Linear(float value) => value <= 0.04045f ? value / 12.92f : MathF.Pow((value + 0.055f) / 1.055f, 2.4f);

    private static float Display(float value) => value <= 0.0031308f ? value * 12.92f : 1.055f * MathF.Pow(value, 1 / 2.4f) - 0.055f;
}
