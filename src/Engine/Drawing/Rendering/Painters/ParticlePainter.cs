using System.Numerics;

namespace Tindra.Engine;

/// <summary>Draws all small flying things in two calls: soft spots, and what has an outline.</summary>
internal sealed class ParticlePainter : IDisposable
{
    public QuadBatch Spots { get; } = new(2048);

    /// <summary>What has an outline.</summary>
    public QuadBatch Shapes { get; } = new(2048);

    /// <summary>Whether there is anything to draw.</summary>
    public bool Update(Scenery scenery, int mask, in Lens lens)
    {
        Spots.Clear();
        Shapes.Clear();
        var sight = new Frustum(lens.ViewProjection);
        foreach (var particles in scenery.Particles)
        {
            var world = particles.Object.World;
            if ((1 << particles.Object.Layer & mask) == 0)
            {
                continue;
            }

            var quads = particles.Shape == ParticleShape.Soft ? Spots : Shapes;
            var scale = new Vector3(world.M21, world.M22, world.M23).Length();
            foreach (ref readonly var one in particles.Flying)
            {
                var place = Vector3.Transform(one.Place, world);
                if (!sight.Sees(place, one.Size * scale))
                {
                    continue;
                }

                var color = particles.Colors.At(one.Age);
                if (particles.Colors.Alphas.Count == 0)
                {
                    color = color.WithAlpha(MathF.Min(1, MathF.Min(one.Age, 1 - one.Age) * 5));
                }

                // Hearts only sway.
                var turn = particles.Shape == ParticleShape.Heart ? 0.3f * MathF.Sin(one.Turn + one.Age * 5) : one.Turn + one.Age * 1.5f;
                quads.Add(place, one.Size * scale, turn, color, new Vector2((int)particles.Shape, particles.Glow));
            }
        }

        Spots.Upload();
        Shapes.Upload();
        return Spots.Count + Shapes.Count > 0;
    }

    public void Dispose()
    {
        Spots.Dispose();
        Shapes.Dispose();
    }
}
