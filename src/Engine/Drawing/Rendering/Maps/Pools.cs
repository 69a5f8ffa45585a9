using System.Numerics;

namespace Tindra.Engine;

/// <summary>Which things of a scenery make pools.</summary>
internal static class Pools
{
    /// <summary>Wider things stand for long and shade the ground by themselves.</summary>
    private const float WidestBlob = 5;

    /// <param name="lamps">How far the lamps that belong to meshes are on.</param>
    public static void OfLamps(PoolMap map, Scenery scenery, int mask, float lamps)
    {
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
                        map.Add(Vector3.Transform(lamp.Place, world), lamp.Strength * lamps, lamp.Reach * scale);
                    }
                }
            }
        }

        foreach (var light in scenery.Lights)
        {
            map.Add(light.Object.Position, light.Intensity, light.Range);
        }
    }

    /// <summary>A blob under everybody, and under what is small enough to be moved about.</summary>
    public static void OfFeet(PoolMap map, Scenery scenery, int mask)
    {
        foreach (var model in scenery.Models)
        {
            if (model is { CastsShadow: true, ShadesGround: false, Chosen: true, Mesh: not null, Left: < 0.5f } && (1 << model.Object.Layer & mask) != 0)
            {
                var bounds = model.Bounds;
                var width = MathF.Min(bounds.Size.X, bounds.Size.Z);
                if (width < WidestBlob)
                {
                    // Butterflies and strings of lamps hardly darken anything.
                    map.Add(bounds.Center, MathF.Min(1.3f, bounds.Size.Y * width * 0.6f), width * 0.95f);
                }
            }
        }
    }
}
