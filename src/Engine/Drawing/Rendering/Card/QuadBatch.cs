using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>Many small squares, or round things in eight corners, that are written anew when they change and drawn in one call: puffs of cloud, particles, pools of light.</summary>
internal sealed unsafe class QuadBatch : IDisposable
{
    private static readonly Vector2[] Square = [new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)];

    /// <summary>Around a circle: a sixth less to draw than the square.</summary>
    private static readonly Vector2[] Octagon = [.. Enumerable.Range(0, 8).Select(static corner => new Vector2(MathF.Sin((0.5f - corner) * MathF.PI / 4), -MathF.Cos((0.5f - corner) * MathF.PI / 4)) / MathF.Cos(MathF.PI / 8))];
    private readonly Vector2[] _shape;
    private readonly Corner[] _corners;
    private readonly uint _array;
    private readonly uint _buffer;
    private readonly uint _indices;
    private int _count;

    /// <param name="most">How many it holds.</param>
    /// <param name="isRound">Nothing is seen in the corners of the square.</param>
    public QuadBatch(int most, bool isRound = false)
    {
        _shape = isRound ? Octagon : Square;
        _corners = new Corner[most * _shape.Length];
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, _corners.Length * sizeof(Corner), true);
        CornerLayout.Set<Corner>(0, 3, CornerNumber.Float, 0);
        CornerLayout.Set<Corner>(4, 4, CornerNumber.Float, 12);
        CornerLayout.Set<Corner>(3, 4, CornerNumber.Byte, 28, asShares: true);
        CornerLayout.Set<Corner>(1, 2, CornerNumber.Float, 32);
        var indices = new ushort[most * Indices];
        for (var i = 0; i < indices.Length; i++)
        {
            // Triangles around the first corner.
            var (shape, triangle, corner) = (i / Indices, i % Indices / 3, i % 3);
            indices[i] = (ushort)(shape * _shape.Length + (corner == 0 ? 0 : triangle + corner));
        }

        fixed (ushort* data = indices)
        {
            _indices = Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        }

        Rlgl.DisableVertexArray();
    }

    public int Count => _count;

    /// <summary>Of one shape.</summary>
    private int Indices => (_shape.Length - 2) * 3;

    public void Clear() => _count = 0;

    public void Add(Vector3 center, float size, float value, Color color = default, Vector2 kind = default)
    {
        if ((_count + 1) * _shape.Length > _corners.Length)
        {
            return;
        }

        uint packed = Byte(color.R) | Byte(color.G) << 8 | Byte(color.B) << 16 | Byte(color.A) << 24;
        var first = _count++ * _shape.Length;
        for (var corner = 0; corner < _shape.Length; corner++)
        {
            _corners[first + corner] = new Corner(center, new Vector4(_shape[corner], size, value), packed, kind);
        }

        static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
    }

    public void Upload()
    {
        fixed (Corner* data = _corners)
        {
            Rlgl.UpdateVertexBuffer(_buffer, data, _count * _shape.Length * sizeof(Corner), 0);
        }
    }

    public void Draw()
    {
        if (_count > 0)
        {
            Rlgl.EnableVertexArray(_array);
            Rlgl.DrawVertexArrayElements(0, _count * Indices, null);
            Rlgl.DisableVertexArray();
        }
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexBuffer(_buffer);
        Rlgl.UnloadVertexBuffer(_indices);
        Rlgl.UnloadVertexArray(_array);
    }

    /// <param name="Shape">xy: corner of the square, z: its half size, w: a value of the shader's own.</param>
    [StructLayout(LayoutKind.Sequential, Pack = 1)]
    private readonly record struct Corner(Vector3 Center, Vector4 Shape, uint Color, Vector2 Kind);
}
