using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>Soft round pools around the view, seen from above and drawn anew in each frame: lamp light, or the shade under feet. One look-up serves any number of them.</summary>
internal sealed class PoolMap(PixelFormat format) : IDisposable
{
    private const int Size = 256;
    private readonly DrawTarget _target = DrawTarget.ColorOnly(Size, Size, format);
    private readonly QuadBatch _pools = new(512);
    private Vector2 _corner;
    private float _width;
    private bool _isClear;

    /// <summary>xy: corner in the world, zw: one by the size.</summary>
    public Vector4 Area { get; private set; }

    public Texture Texture => _target.Color;

    public bool IsEmpty => _pools.Count == 0;

    /// <param name="reach">Half of the width that it covers.</param>
    public void Begin(Vector3 center, float reach)
    {
        // In whole steps of its own dots, or the pools would shimmer when the view moves.
        _width = reach * 2;
        var dot = _width / Size;
        _corner = new Vector2(MathF.Floor((center.X - reach) / dot) * dot, MathF.Floor((center.Z - reach) / dot) * dot);
        Area = new Vector4(_corner, 1 / _width, 1 / _width);
        _pools.Clear();
    }

    public void Add(Vector3 place, float strength, float range)
    {
        if (strength > 0.005f && place.X + range > _corner.X && place.Z + range > _corner.Y && place.X - range < _corner.X + _width && place.Z - range < _corner.Y + _width)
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
