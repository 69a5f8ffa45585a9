using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>Many small squares that are written anew when they change and drawn in one call: puffs of cloud, particles, pools of light.</summary>
internal sealed unsafe class QuadBatch : IDisposable
{
    private readonly Corner[] _corners;
    private readonly uint _array;
    private readonly uint _buffer;
    private readonly uint _indices;
    private int _count;

    public QuadBatch(int most)
    {
        _corners = new Corner[most * 4];
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, _corners.Length * sizeof(Corner), true);
        CornerLayout.Set<Corner>(0, 3, CornerNumber.Float, 0);
        CornerLayout.Set<Corner>(4, 4, CornerNumber.Float, 12);
        CornerLayout.Set<Corner>(3, 4, CornerNumber.Byte, 28, asShares: true);
        CornerLayout.Set<Corner>(1, 2, CornerNumber.Float, 32);
        var indices = new ushort[most * 6];
        ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
        for (var i = 0; i < indices.Length; i++)
        {
            indices[i] = (ushort)(i / 6 * 4 + order[i % 6]);
        }

        fixed (ushort* data = indices)
        {
            _indices = Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        }

        Rlgl.DisableVertexArray();
    }

    public int Count => _count;

    public void Clear() => _count = 0;

    public void Add(Vector3 center, float size, float value, Color color = default, Vector2 kind = default)
    {
        if ((_count + 1) * 4 > _corners.Length)
        {
            return;
        }

        uint packed = Byte(color.R) | Byte(color.G) << 8 | Byte(color.B) << 16 | Byte(color.A) << 24;
        var first = _count++ * 4;
        _corners[first] = new Corner(center, new Vector4(-1, -1, size, value), packed, kind);
        _corners[first + 1] = new Corner(center, new Vector4(-1, 1, size, value), packed, kind);
        _corners[first + 2] = new Corner(center, new Vector4(1, 1, size, value), packed, kind);
        _corners[first + 3] = new Corner(center, new Vector4(1, -1, size, value), packed, kind);

        static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
    }

    public void Upload()
    {
        fixed (Corner* data = _corners)
        {
            Rlgl.UpdateVertexBuffer(_buffer, data, _count * 4 * sizeof(Corner), 0);
        }
    }

    public void Draw()
    {
        if (_count > 0)
        {
            Rlgl.EnableVertexArray(_array);
            Rlgl.DrawVertexArrayElements(0, _count * 6, null);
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
