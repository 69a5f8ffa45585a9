using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>
/// The height of all that stands, from above and blurred: whatever lies lower than its surroundings is shaded a little. One look-up replaces shading in screen
/// space. It is worked out beside the game whenever something that stands has come, gone or moved.
/// </summary>
internal sealed class GroundMap : IDisposable
{
    private const float Dot = 0.145f, Margin = 2, Void = -8;
    private const int Most = 1536;

    /// <summary>What flies higher above the sea of clouds shades nothing.</summary>
    private const float Highest = 18;
    private readonly List<(Mesh Mesh, Matrix4x4 World)> _things = [];
    private Task<Heights>? _work;
    private Texture _texture;
    private long _signature = -1;
    private long _seen = -1;
    private int _calm;

    public Vector4 Area { get; private set; }

    public Texture Texture => _texture;

    /// <param name="atOnce">For still pictures: wait for the result.</param>
    public void Update(Scenery scenery, bool atOnce)
    {
        if (_work is { IsCompleted: true })
        {
            var done = _work;
            _work = null;
            Show(done.Result);
        }

        var signature = Signature(scenery);
        _calm = signature == _seen ? _calm + 1 : 0;
        _seen = signature;
        // A place that is being built up bounces for a while: wait until it stands.
        if (signature == _signature || _work is not null || !atOnce && _calm < 10 && _texture.Id != 0)
        {
            return;
        }

        _signature = signature;
        Start(scenery, atOnce || _texture.Id == 0);
    }

    public void Dispose() => _texture.Free();

    private static bool Counts(MeshModel model) => model is { Mesh: not null, ShadesGround: true, Chosen: true };

    private static long Signature(Scenery scenery)
    {
        long sum = 0;
        foreach (var model in scenery.Models)
        {
            if (Counts(model))
            {
                sum = sum * 31 + model.Object.Id + model.Places * 7L + model.Mesh!.Id;
            }
        }

        return sum;
    }

    /// <summary>On its own, because a method with such a lambda allocates in every call.</summary>
    private void Start(Scenery scenery, bool atOnce)
    {
        _things.Clear();
        foreach (var model in scenery.Models)
        {
            if (Counts(model))
            {
                _things.Add((model.Mesh!, model.Object.World));
            }
        }

        (Mesh, Matrix4x4)[] things = [.. _things];
        if (atOnce)
        {
            Show(Work(things));
        }
        else
        {
            _work = Task.Run(() => Work(things));
        }
    }

    private static Heights Work((Mesh Mesh, Matrix4x4 World)[] things)
    {
        if (things.Length == 0)
        {
            return new Heights([Void], 1, 1, default, 1);
        }

        var all = things[0].Mesh.Bounds.Moved(things[0].World);
        foreach (var (mesh, world) in things)
        {
            all = all.With(mesh.Bounds.Moved(world));
        }

        Vector2 corner = new(all.Min.X - Margin, all.Min.Z - Margin), size = new Vector2(all.Size.X, all.Size.Z) + new Vector2(2 * Margin);
        var dot = MathF.Max(Dot, MathF.Max(size.X, size.Y) / Most);
        int width = (int)(size.X / dot) + 1, height = (int)(size.Y / dot) + 1;
        var map = new Heights(new float[width * height], width, height, corner, dot);
        Array.Fill(map.Values, Void);
        foreach (var (mesh, world) in things)
        {
            map.Add(mesh, world);
        }

        map.Blur();
        return map;
    }

    private unsafe void Show(Heights map)
    {
        Dispose();
        fixed (float* data = map.Values)
        {
            _texture = Texture.Load(map.Width, map.Height, PixelFormat.UncompressedR32, data);
        }

        Area = new Vector4(map.Corner, 1 / (map.Width * map.Dot), 1 / (map.Height * map.Dot));
    }

    private sealed record Heights(float[] Values, int Width, int Height, Vector2 Corner, float Dot)
    {
        public void Add(Mesh mesh, in Matrix4x4 world)
        {
            var points = new Vector3[mesh.Vertices.Length];
            for (var i = 0; i < points.Length; i++)
            {
                var point = Vector3.Transform(mesh.Vertices[i].Position, world);
                points[i] = new Vector3((point.X - Corner.X) / Dot, point.Y, (point.Z - Corner.Y) / Dot);
            }

            for (var i = 0; i + 2 < mesh.Indices.Length; i += 3)
            {
                Add(points[mesh.Indices[i]], points[mesh.Indices[i + 1]], points[mesh.Indices[i + 2]]);
            }
        }

        /// <summary>A running mean in both directions. Three rounds of it are as good as a round blur.</summary>
        public void Blur()
        {
            var other = new float[Values.Length];
            for (var round = 0; round < 3; round++)
            {
                Blur(Values, other, Height, Width, Width, 1);
                Blur(other, Values, Width, Height, 1, Width);
            }
        }

        private static void Blur(float[] from, float[] to, int lines, int length, int nextLine, int next)
        {
            const int reach = 3;
            for (var line = 0; line < lines; line++)
            {
                var start = line * nextLine;
                for (var i = 0; i < length; i++)
                {
                    var sum = 0f;
                    for (var j = i - reach; j <= i + reach; j++)
                    {
                        sum += from[start + Math.Clamp(j, 0, length - 1) * next];
                    }

                    to[start + i * next] = sum / (2 * reach + 1);
                }
            }
        }

        private void Add(Vector3 a, Vector3 b, Vector3 c)
        {
            var area = (b.X - a.X) * (c.Z - a.Z) - (c.X - a.X) * (b.Z - a.Z);
            if (area == 0 || MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) > Highest)
            {
                return;
            }

            int left = (int)MathF.Floor(MathF.Min(a.X, MathF.Min(b.X, c.X))), right = (int)MathF.Max(a.X, MathF.Max(b.X, c.X));
            int near = (int)MathF.Floor(MathF.Min(a.Z, MathF.Min(b.Z, c.Z))), far = (int)MathF.Max(a.Z, MathF.Max(b.Z, c.Z));
            for (var z = Math.Max(0, near); z <= Math.Min(Height - 1, far); z++)
            {
                for (var x = Math.Max(0, left); x <= Math.Min(Width - 1, right); x++)
                {
                    float px = x + 0.5f - a.X, pz = z + 0.5f - a.Z;
                    var v = (px * (c.Z - a.Z) - (c.X - a.X) * pz) / area;
                    var w = ((b.X - a.X) * pz - px * (b.Z - a.Z)) / area;
                    if (v >= 0 && w >= 0 && v + w <= 1)
                    {
                        ref var height = ref Values[z * Width + x];
                        height = MathF.Max(height, a.Y + v * (b.Y - a.Y) + w * (c.Y - a.Y));
                    }
                }
            }
        }
    }
}
