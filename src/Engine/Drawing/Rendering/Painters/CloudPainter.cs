using System.Numerics;

namespace Tindra.Engine;

/// <summary>Draws all clouds in one call, the farthest puff first. Cameras of the world never turn away from +z, so the order by z is enough.</summary>
internal sealed class CloudPainter : IDisposable
{
    private const int MostShown = 4096;
    private readonly QuadBatch _quads = new(MostShown, isRound: true);
    private Puff[] _puffs = [];
    private float[] _order = [];
    private long _signature = -1;
    private int _count;

    /// <param name="share">Of each cloud's puffs.</param>
    /// <returns>Whether there is anything to draw.</returns>
    public bool Update(Scenery scenery, in Lens lens, float share)
    {
        var signature = scenery.CloudVersion + (long)(share * 1000);
        foreach (var cloud in scenery.Clouds)
        {
            signature = signature * 31 + cloud.Object.Moves + BitConverter.SingleToInt32Bits(cloud.Density);
        }

        if (signature != _signature)
        {
            _signature = signature;
            Collect(scenery, share);
        }

        var sight = new Frustum(lens.ViewProjection);
        _quads.Clear();
        for (var i = 0; i < _count; i++)
        {
            var puff = _puffs[i];
            if (sight.Sees(puff.Center, puff.Radius))
            {
                _quads.Add(puff.Center, puff.Radius, puff.Density);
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

    private void Collect(Scenery scenery, float share)
    {
        // Fewer puffs are larger ones, and the first of a heap is the one in its middle.
        var wider = MathF.Pow(share, -0.3f);
        var most = 0;
        foreach (var cloud in scenery.Clouds)
        {
            most += cloud.Puffs.Count;
        }

        if (most > _puffs.Length)
        {
            (_puffs, _order) = (new Puff[most], new float[most]);
        }

        _count = 0;
        foreach (var cloud in scenery.Clouds)
        {
            if (cloud.Density <= 0.01f)
            {
                continue;
            }

            var world = cloud.Object.World;
            var scale = Vector3.Abs(cloud.Object.Scale);
            var size = (scale.X + scale.Y + scale.Z) / 3 * wider;
            for (var i = 0; i < cloud.Puffs.Count; i++)
            {
                if (MathF.Ceiling((i + 1) * share) == MathF.Ceiling(i * share))
                {
                    continue;
                }

                var puff = cloud.Puffs[i];
                var center = Vector3.Transform(puff.Center, world);
                _order[_count] = -center.Z;
                _puffs[_count++] = new Puff(center, puff.Radius * size, puff.Density * cloud.Density);
            }
        }

        Array.Sort(_order, _puffs, 0, _count);
    }
}
