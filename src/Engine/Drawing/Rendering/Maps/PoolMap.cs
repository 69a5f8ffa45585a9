using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>Soft round pools around the view, seen from above and drawn anew in each frame: lamp light, or the shade under feet. One look-up serves any number of them.</summary>
internal sealed class PoolMap(PixelFormat format, bool isWide) : IDisposable
{
    private const int Size = 256;
    private readonly DrawTarget _target = DrawTarget.ColorOnly(isWide ? 2 * Size : Size, Size, format);
    private readonly QuadBatch _pools = new(512);
    private Vector2 _corner;
    private Vector2 _size;
    private bool _isClear;

    /// <summary>Twice as wide as high.</summary>
    public bool IsWide => isWide;

    /// <summary>xy: corner in the world, zw: one by the size.</summary>
    public Vector4 Area { get; private set; }

    public Texture Texture => _target.Color;

    public bool IsEmpty => _pools.Count == 0;

    /// <param name="center">Its height does not matter.</param>
    /// <param name="half">Half of what it covers, along x and z.</param>
    public void Begin(Vector3 center, Vector2 half)
    {
        // In whole steps of its own dots, or the pools would shimmer when the view moves.
        _size = half * 2;
        var (dot, from) = (_size / new Vector2(_target.Width, _target.Height), new Vector2(center.X, center.Z) - half);
        _corner = new Vector2(MathF.Floor(from.X / dot.X), MathF.Floor(from.Y / dot.Y)) * dot;
        Area = new Vector4(_corner, 1 / _size.X, 1 / _size.Y);
        _pools.Clear();
    }

    public void Add(Vector3 place, float strength, float range)
    {
        if (strength > 0.005f && place.X + range > _corner.X && place.Z + range > _corner.Y && place.X - range < _corner.X + _size.X && place.Z - range < _corner.Y + _size.Y)
        {
            _pools.Add(place, range, strength);
        }
    }

    public void Draw(ShaderProgram shader)
    {
        if (IsEmpty && _isClear)
        {
            return;
        }

        _isClear = IsEmpty;
        _target.Begin();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        if (IsEmpty)
        {
            return;
        }

        _pools.Upload();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Blending.Add();
        shader.Use();
        shader.Set("area", Area);
        _pools.Draw();
        Blending.Off();
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableDepthTest();
    }

    public void Dispose()
    {
        _target.Dispose();
        _pools.Dispose();
    }
}
