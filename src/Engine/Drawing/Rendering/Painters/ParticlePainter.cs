using System.Numerics;

namespace Tindra.Engine;

/// <summary>Draws all small flying things in one call.</summary>
internal sealed class ParticlePainter : IDisposable
{
    private readonly QuadBatch _quads = new(2048);

    /// <summary>Whether there is anything to draw.</summary>
    public bool Update(Scenery scenery, int mask, in Lens lens)
    {
        _quads.Clear();
        var sight = new Frustum(lens.ViewProjection);
        foreach (var particles in scenery.Particles)
        {
            var world = particles.Object.World;
            if ((1 << particles.Object.Layer & mask) == 0)
            {
                continue;
            }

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

                _quads.Add(place, one.Size * scale, one.Turn + one.Age * 1.5f, color, new Vector2((int)particles.Shape, particles.Glow));
            }
        }

        if (_quads.Count > 0)
        {
            _quads.Upload();
        }

        return _quads.Count > 0;
    }

    public void Draw() => _quads.Draw();

    public void Dispose() => _quads.Dispose();
}
