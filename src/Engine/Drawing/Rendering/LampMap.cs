using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>All lamp light around the view, seen from above and drawn anew in each frame: lamps may flicker, be carried about and come on one by one.</summary>
internal sealed class LampMap : IDisposable
{
    private const int Size = 256;
    private readonly DrawTarget _target = DrawTarget.ColorOnly(Size, Size);
    private readonly QuadBatch _pools = new(512);

    /// <summary>xy: corner in the world, zw: one by the size.</summary>
    public Vector4 Area { get; private set; }

    public Texture Texture => _target.Color;

    public bool IsLit => _pools.Count > 0;

    /// <param name="lamps">How far the lamps that belong to meshes are on.</param>
    public void Update(Scenery scenery, int mask, ShaderProgram shader, Vector3 centre, float reach, float lamps)
    {
        // In whole steps of its own dots, or the light would shimmer when the view moves.
        var dot = reach * 2 / Size;
        Vector2 corner = new(MathF.Floor((centre.X - reach) / dot) * dot, MathF.Floor((centre.Z - reach) / dot) * dot);
        Area = new Vector4(corner, 0.5f / reach, 0.5f / reach);
        _pools.Clear();
        if (lamps > 0)
        {
            foreach (var model in scenery.Models)
            {
                if (model.Mesh is { Lamps.Length: > 0 } mesh && model.Chosen && (1 << model.Object.Layer & mask) != 0)
                {
                    var world = model.Object.World;
                    var scale = new Vector3(world.M21, world.M22, world.M23).Length();
                    foreach (var lamp in mesh.Lamps)
                    {
                        Add(Vector3.Transform(lamp.Place, world), lamp.Strength * lamps, lamp.Reach * scale, corner, reach);
                    }
                }
            }
        }

        foreach (var light in scenery.Lights)
        {
            Add(light.Object.Position, light.Intensity, light.Range, corner, reach);
        }

        if (!IsLit)
        {
            return;
        }

        _pools.Upload();
        _target.Begin();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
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

    private void Add(Vector3 place, float strength, float range, Vector2 corner, float reach)
    {
        if (strength > 0.005f && place.X + range > corner.X && place.Z + range > corner.Y && place.X - range < corner.X + reach * 2 && place.Z - range < corner.Y + reach * 2)
        {
            _pools.Add(place, range, strength);
        }
    }
}
