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
    /// <summary>Frames in which a whole new map goes to the graphics card: at once it would hold up the picture.</summary>
    private const int Steps = 8;
    private readonly List<GroundThing> _things = [], _before = [];
    private GroundHeights? _map, _coming;
    private Task<GroundHeights>? _work;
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
        Start(patch, atOnce || _texture.Id == 0);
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
                _things.Add(new GroundThing(model.Mesh!, model.Object.World, model.Bounds, model.Places, model.Object.Id));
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

        static void Add(List<GroundThing> some, List<GroundThing> others, ref Bounds all)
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

    /// <summary>On its own, because a method with such a lambda allocates in every call. The things before stay as they are until the work is done.</summary>
    private void Start(GroundHeights? patch, bool atOnce)
    {
        if (atOnce)
        {
            Show(GroundHeights.Of(_before), atOnce);
        }
        else
        {
            _work = Task.Run(() => patch is null ? GroundHeights.Of(_before) : patch.With(_before).WithoutEdge());
        }
    }

    private unsafe void Show(GroundHeights map, bool atOnce)
    {
        if (_map is { } whole && map.IsPart)
        {
            var at = (map.Corner - whole.Corner) / map.Dot;
            fixed (float* data = map.Values)
            {
                UpdateTexture(_texture.Id, (int)MathF.Round(at.X), (int)MathF.Round(at.Y), map.Width, map.Height, PixelFormat.UncompressedR32, data);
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
}
