using System.Numerics;
using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>What the light does to a surface that moves by itself.</summary>
public enum Flow : byte
{
    None,

    /// <summary>Rings widen on it.</summary>
    Still,

    /// <summary>Foam runs down.</summary>
    Falling,

    /// <summary>Water that comes out of the ground with the rain and goes with it.</summary>
    Puddle,
}

/// <summary>One corner of a triangle, as the graphics card takes it: a world has a million of them.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public readonly record struct Vertex
{
    // Normals that differ less than anybody sees are equal, for example those of the two halves of a flat face.
    private const int NormalSteps = 511;
    private const float MostSway = 4, GlowSteps = 127;

    // The card reads the fields in this order, the place first.
    private readonly Vector3 _position;

    // Ten bits each: the normal's x, y and z. Two bits: luxury, which the card does not read.
    private readonly uint _normal;

    // Eight bits each: red, green, blue, thing, sway, glow, flow, bone.
    private readonly ulong _paint;

    /// <param name="sway">How far wind moves it.</param>
    /// <param name="glow">How much it shines by itself: up to 1 when lamps are on, above 1 always.</param>
    /// <param name="bone">The rigid part of a body that it belongs to.</param>
    /// <param name="luxury">0: always drawn, 1: from medium quality on, 2: only at high quality.</param>
    public Vertex(Vector3 position, Vector3 normal, Hue hue, float sway = 0, float glow = 0, Flow flow = Flow.None, byte bone = 0, byte luxury = 0)
    {
        _position = position;
        _normal = Part(normal.X) | Part(normal.Y) << 10 | Part(normal.Z) << 20 | (uint)luxury << 30;
        _paint = Byte(hue.R, 255) | Byte(hue.G, 255) << 8 | Byte(hue.B, 255) << 16 | Byte(sway, 255 / MostSway) << 32 | (ulong)Byte(glow, GlowSteps) << 40 | (ulong)flow << 48 | (ulong)bone << 56;
    }

    public Vector3 Position
    {
        get => _position;
        init => _position = value;
    }

    public Vector3 Normal => new Vector3((int)(_normal << 22) >> 22, (int)(_normal << 12) >> 22, (int)(_normal << 2) >> 22) / NormalSteps;

    public Hue Hue => (int)(Paint(0) << 16 | Paint(1) << 8 | Paint(2));

    /// <summary>Which of the <see cref="Mesh.Things"/> it belongs to.</summary>
    public byte Thing
    {
        get => (byte)Paint(3);
        init => _paint = _paint & ~0xFF000000ul | (ulong)value << 24;
    }

    public float Sway => Paint(4) * MostSway / 255;

    public float Glow => Paint(5) / GlowSteps;

    public Flow Flow => (Flow)Paint(6);

    public byte Bone => (byte)Paint(7);

    public byte Luxury => (byte)(_normal >> 30);

    /// <summary>The same corner of a thing that never shines.</summary>
    public Vertex Dark() => new(Position, Normal, Hue, Sway, 0, Flow, Bone, Luxury);

    private uint Paint(int at) => (byte)(_paint >> at * 8);

    private static ulong Byte(float value, float scale) => (byte)Math.Clamp(value * scale + 0.5f, 0, 255);

    private static uint Part(float value) => (uint)(int)Math.Clamp(MathF.Round(value * NormalSteps), -NormalSteps, NormalSteps) & 0x3FF;
}
