using System.Numerics;

namespace Tindra.Engine;

/// <summary>Draws all small flying things in two calls: soft spots, and what has an outline.</summary>
internal sealed class ParticlePainter : IDisposable
{
    public QuadBatch Spots { get; } = new(2048);

    /// <summary>What has an outline.</summary>
    public QuadBatch Shapes { get; } = new(2048);

    /// <summary>Whether there is anything to draw.</summary>
    /// <param name="subject">Nothing flies before the face of somebody who must be seen.</param>
    public bool Update(Scenery scenery, int mask, in Lens lens, (Vector3 Feet, float Clear) subject)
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

            // What somebody carries along goes with it.
            var there = 1 - (particles.Object.GetAbove<BodyModel>()?.Left ?? 0);
            if (there <= 0)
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

                color = there < 1 ? color.WithAlpha(color.A * there) : color;
                if (subject.Clear > 0)
                {
                    var left = 1 - subject.Clear * Covers(place, subject.Feet, lens.Eye);
                    if (left < 0.05f)
                    {
                        continue;
                    }

                    color = color.WithAlpha(color.A * left);
                }

                // Hearts only sway.
                var turn = particles.Shape == ParticleShape.Heart ? 0.3f * MathF.Sin(one.Turn + one.Age * 5) : one.Turn + one.Age * 1.5f;
                var size = one.Size * scale;
                if (particles.Shape != ParticleShape.Soft)
                {
                    // What has an outline grows and shrinks instead: half gone, it would still keep the world behind it sharp.
                    (size, color) = (size * color.A, color.WithAlpha(1));
                }

                quads.Add(place, size, turn, color, new Vector2((int)particles.Shape, particles.Glow));
            }
        }

        Spots.Upload();
        Shapes.Upload();
        return Spots.Count + Shapes.Count > 0;
    }

    /// <summary>0 to 1: how far it is between the eye and the upper half of somebody. What is close to them is theirs: hearts, steam, drops.</summary>
    private static float Covers(Vector3 place, Vector3 feet, Vector3 eye)
    {
        const float face = 1.2f, own = 1.3f, inner = 1.1f, outer = 1.7f;
        var (way, here) = (feet + new Vector3(0, face, 0) - eye, place - eye);
        var far = way.Length();
        var ahead = Vector3.Dot(here, way) / far;
        return ahead <= 0 || ahead > far - own ? 0 : Math.Clamp((outer - Vector3.Distance(here, way * (ahead / far)) * far / ahead) / (outer - inner), 0, 1);
    }

    public void Dispose()
    {
        Spots.Dispose();
        Shapes.Dispose();
    }
}
