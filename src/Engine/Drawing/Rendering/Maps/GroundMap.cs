using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>
/// The height of all that stands, from above and blurred: whatever lies lower than its surroundings is shaded a little. One look-up replaces shading in screen
/// space. It is worked out beside the game whenever something that stands has come, gone or moved: all of it, or only the ground around a thing that is moved by hand.
/// </summary>
internal sealed class GroundMap : IDisposable
{
    private const float Dot = 0.145f, Margin = 2, Void = -8;
    private const int Most = 1536;

    /// <summary>World units: around a smaller change only a patch is worked out, and at once.</summary>
    private const float Patch = 18;

    /// <summary>What flies higher above the sea of clouds shades nothing.</summary>
    private const float Highest = 18;
    private readonly List<Thing> _things = [], _before = [];

    /// <summary>Frames in which a whole new map goes to the graphics card: at once it would hold up the picture.</summary>
    private const int Steps = 8;
    private Heights? _map, _coming;
    private Task<Heights>? _work;
    private Texture _texture, _next;
    private int _rows;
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
            Show(done.Result, atOnce);
        }
        else if (_coming is not null)
        {
            Continue(atOnce);
        }

        var signature = Signature(scenery);
        _calm = signature == _seen ? _calm + 1 : 0;
        _seen = signature;
        if (signature == _signature || _work is not null || _coming is not null)
        {
            return;
        }

        Collect(scenery);
        var patch = _map is { } map && !atOnce ? map.Part(Change()) : null;
        // A place that is being built up bounces for a while: wait until it stands.
        if (patch is null && !atOnce && _calm < 10 && _texture.Id != 0)
        {
            return;
        }

        _signature = signature;
        _before.Clear();
        _before.AddRange(_things);
        Start([.. _things], patch, atOnce || _texture.Id == 0);
    }

    public void Dispose()
    {
        _texture.Free();
        _next.Free();
    }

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

    private void Collect(Scenery scenery)
    {
        _things.Clear();
        foreach (var model in scenery.Models)
        {
            if (Counts(model))
            {
                _things.Add(new Thing(model.Mesh!, model.Object.World, model.Bounds, model.Places, model.Object.Id));
            }
        }
    }

    /// <summary>Where something is or was that has changed since the last work.</summary>
    private Bounds Change()
    {
        var all = default(Bounds);
        Add(_things, _before, ref all);
        Add(_before, _things, ref all);
        return all;

        static void Add(List<Thing> some, List<Thing> others, ref Bounds all)
        {
            foreach (var one in some)
            {
                var stays = false;
                foreach (var other in others)
                {
                    stays |= (other.Id, other.Places) == (one.Id, one.Places) && other.Mesh == one.Mesh;
                }

                all = stays ? all : all == default ? one.Bounds : all.With(one.Bounds);
            }
        }
    }

    /// <summary>On its own, because a method with such a lambda allocates in every call.</summary>
    private void Start(Thing[] things, Heights? patch, bool atOnce)
    {
        if (atOnce)
        {
            Show(Work(things), atOnce);
        }
        else
        {
            _work = Task.Run(() => patch is null ? Work(things) : patch.With(things));
        }
    }

    private static Heights Work(Thing[] things)
    {
        if (things.Length == 0)
        {
            return new Heights([Void], 1, 1, default, 1);
        }

        var all = things[0].Bounds;
        foreach (var thing in things)
        {
            all = all.With(thing.Bounds);
        }

        Vector2 corner = new(all.Min.X - Margin, all.Min.Z - Margin), size = new Vector2(all.Size.X, all.Size.Z) + new Vector2(2 * Margin);
        var dot = MathF.Max(Dot, MathF.Max(size.X, size.Y) / Most);
        int width = (int)(size.X / dot) + 1, height = (int)(size.Y / dot) + 1;
        var map = new Heights(new float[width * height], width, height, corner, dot);
        return map.With(things);
    }

    private unsafe void Show(Heights map, bool atOnce)
    {
        if (_map is { } whole && map.IsPart)
        {
            var rows = map.Inner(out var width, out var height);
            var at = (map.Corner - whole.Corner) / map.Dot + new Vector2(Heights.Blurred);
            fixed (float* data = rows)
            {
                UpdateTexture(_texture.Id, (int)MathF.Round(at.X), (int)MathF.Round(at.Y), width, height, PixelFormat.UncompressedR32, data);
            }

            return;
        }

        (_coming, _next, _rows) = (map, Texture.Empty(map.Width, map.Height, PixelFormat.UncompressedR32), 0);
        Continue(atOnce);
    }

    private unsafe void Continue(bool toTheEnd)
    {
        var map = _coming!;
        var rows = Math.Min(map.Height - _rows, toTheEnd ? map.Height : map.Height / Steps + 1);
        fixed (float* data = &map.Values[_rows * map.Width])
        {
            UpdateTexture(_next.Id, 0, _rows, map.Width, rows, PixelFormat.UncompressedR32, data);
        }

        _rows += rows;
        if (_rows < map.Height)
        {
            return;
        }

        _texture.Free();
        (_texture, _next, _coming) = (_next, default, null);
        Area = new Vector4(map.Corner, 1 / (map.Width * map.Dot), 1 / (map.Height * map.Dot));
        // Its place is all that patches need.
        _map = map with { Values = [] };
    }

    [DllImport("raylib", EntryPoint = "rlUpdateTexture", CallingConvention = CallingConvention.Cdecl)]
    private static extern unsafe void UpdateTexture(uint id, int x, int y, int width, int height, PixelFormat format, void* data);

    private readonly record struct Thing(Mesh Mesh, Matrix4x4 World, Bounds Bounds, int Places, long Id);

    private sealed record Heights(float[] Values, int Width, int Height, Vector2 Corner, float Dot)
    {
        /// <summary>So many dots from the edge the blur of a patch would be another one.</summary>
        public const int Blurred = 3 * Reach;

        private const int Reach = 3;

        public bool IsPart { get; private init; }

        /// <summary>An empty map for the ground around a change.</summary>
        /// <returns>Null when that is much, or not inside this map.</returns>
        public Heights? Part(Bounds change)
        {
            var (from, to) = (new Vector2(change.Min.X, change.Min.Z) - Corner, new Vector2(change.Max.X, change.Max.Z) - Corner);
            int left = (int)(from.X / Dot) - 2 * Blurred, near = (int)(from.Y / Dot) - 2 * Blurred, right = (int)(to.X / Dot) + 2 * Blurred, far = (int)(to.Y / Dot) + 2 * Blurred;
            return change == default || to.X - from.X > Patch || to.Y - from.Y > Patch || left < 0 || near < 0 || right >= Width || far >= Height
                ? null
                : new Heights(new float[(right - left) * (far - near)], right - left, far - near, Corner + new Vector2(left, near) * Dot, Dot) { IsPart = true };
        }

        public Heights With(Thing[] things)
        {
            Array.Fill(Values, Void);
            var end = Corner + new Vector2(Width, Height) * Dot;
            foreach (var (mesh, world, bounds, _, _) in things)
            {
                if (bounds.Max.X >= Corner.X && bounds.Max.Z >= Corner.Y && bounds.Min.X <= end.X && bounds.Min.Z <= end.Y)
                {
                    Add(mesh, world);
                }
            }

            Blur();
            return this;
        }

        /// <summary>Without its edge.</summary>
        public float[] Inner(out int width, out int height)
        {
            (width, height) = (Width - 2 * Blurred, Height - 2 * Blurred);
            var inner = new float[width * height];
            for (var row = 0; row < height; row++)
            {
                Array.Copy(Values, (row + Blurred) * Width + Blurred, inner, row * width, width);
            }

            return inner;
        }

        private void Add(Mesh mesh, in Matrix4x4 world)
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
        private void Blur()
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
            for (var line = 0; line < lines; line++)
            {
                var start = line * nextLine;
                for (var i = 0; i < length; i++)
                {
                    var sum = 0f;
                    for (var j = i - Reach; j <= i + Reach; j++)
                    {
                        sum += from[start + Math.Clamp(j, 0, length - 1) * next];
                    }

                    to[start + i * next] = sum / (2 * Reach + 1);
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
