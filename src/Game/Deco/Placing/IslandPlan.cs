/// <summary>
/// The rules of placing: what stands where on the island, and what fits. It knows outlines and nothing else. What is in the player's hand is not in it.
/// </summary>
public sealed class IslandPlan
{
    // Neighbors may share so much: places are stored in hundredths.
    private const float Slack = 0.02f;

    // How finely free room is looked for.
    private const float SearchStep = 0.5f;
    private const float SearchReach = 30;

    // World units on each side of a piece that comes out of the bag.
    private const float Air = 0.8f;

    private readonly List<Plot> _ground = [];
    private readonly Dictionary<int, Stand> _pieces = [];

    /// <summary>Of all open ground.</summary>
    public float Height { get; private set; }

    public IReadOnlyDictionary<int, Stand> Pieces => _pieces;

    /// <summary>More ground. Where two plots touch, pieces stand across the seam.</summary>
    public void Open(Plot plot)
    {
        _ground.Add(plot);
        Height = plot.Height;
    }

    /// <summary>It stands there, whatever the rules say: pieces of older saves stay where they are.</summary>
    public void Put(int piece, in Stand stand) => _pieces[piece] = stand;

    /// <summary>Takes a piece into the hand, and with it what stands on it.</summary>
    /// <returns>The piece, then its riders, each where it stood.</returns>
    public List<(int Piece, Stand Stand)> Lift(int piece)
    {
        var hand = new List<(int, Stand)>();
        if (_pieces.TryGetValue(piece, out var stand))
        {
            hand.Add((piece, stand));
            foreach (var rider in Riders(piece))
            {
                hand.Add((rider, _pieces[rider]));
            }
        }

        foreach (var (one, _) in hand)
        {
            _pieces.Remove(one);
        }

        return hand;
    }

    /// <summary>Sets down what is in the hand, riders where they stood on their piece.</summary>
    public void SetDown(List<(int Piece, Stand Stand)> hand, in Stand to)
    {
        var from = hand[0].Stand;
        Put(hand[0].Piece, to);
        for (var i = 1; i < hand.Count; i++)
        {
            var rider = hand[i].Stand.Carried(from, to);
            rider = rider with { Place = Snap(rider.Place) };
            // Rounding must not push anybody over the edge.
            for (var step = 0; step < 3 && Test(rider) == Fit.OverTheEdge; step++)
            {
                rider = rider with { Place = Snap(Maths.MoveTowards(rider.Place, to.Place with { Y = rider.Place.Y }, 0.01f)) };
            }

            Put(hand[i].Piece, rider);
        }
    }

    public bool IsGround(Vector2 point) => _ground.Exists(plot => plot.Has(point));

    /// <summary>Something stands there that nobody walks over.</summary>
    /// <param name="room">World units around it that count as well.</param>
    public bool IsTaken(Vector3 point, float room)
    {
        foreach (var stand in _pieces.Values)
        {
            if (stand.Shape.Layer != PieceLayer.Flat && new Patch(stand.Shape.Base.Grown(room), stand.Middle, stand.Turn).Covers(new Vector2(point.X, point.Z)))
            {
                return true;
            }
        }

        return false;
    }

    public Fit Test(in Stand stand)
    {
        var covered = stand.Covered;
        if (Carrier(stand) is { } table)
        {
            foreach (var point in stand.Shape.Edge)
            {
                if (!_pieces[table].Surface!.Value.Covers(covered.At(point)))
                {
                    return Fit.OverTheEdge;
                }
            }
        }
        else
        {
            foreach (var point in stand.Shape.Edge)
            {
                if (!IsGround(covered.At(point)))
                {
                    return Fit.OverTheEdge;
                }
            }
        }

        foreach (var other in _pieces.Values)
        {
            if (Minds(stand, other) && covered.Gap(other.Covered) < -Slack)
            {
                return Fit.Taken;
            }
        }

        return Fit.Fits;
    }

    /// <summary>The piece on which a small one stands, or nothing when it stands on the ground.</summary>
    public int? Carrier(in Stand stand)
    {
        if (stand.Shape.Layer == PieceLayer.Small && stand.Place.Y > Height + Slack)
        {
            foreach (var (piece, other) in _pieces)
            {
                if (other.Surface is { } surface && surface.Covers(stand.Middle))
                {
                    return piece;
                }
            }
        }

        return null;
    }

    /// <summary>What stands on a piece.</summary>
    public List<int> Riders(int piece)
    {
        var riders = new List<int>();
        foreach (var (other, stand) in _pieces)
        {
            if (Carrier(stand) == piece)
            {
                riders.Add(other);
            }
        }

        return riders;
    }

    /// <summary>Where a ray meets what the piece may stand on: tops of others first, then the ground as far as it goes.</summary>
    /// <returns>Nothing when the ray never comes down.</returns>
    public Vector3? Meet(PieceShape shape, Ray ray)
    {
        if (ray.Direction.Y >= -0.01f)
        {
            return null;
        }

        Vector3? highest = null;
        foreach (var other in _pieces.Values)
        {
            if (shape.Layer == PieceLayer.Small && other.Surface is { } surface && At(Height + other.Shape.TopHeight) is var top
                && surface.Covers(new Vector2(top.X, top.Z)) && !(top.Y <= highest?.Y))
            {
                highest = top;
            }
        }

        return highest ?? OnGround(At(Height));

        Vector3 At(float height) => ray.At((height - ray.Origin.Y) / ray.Direction.Y) with { Y = height };
    }

    /// <summary>The same place, or the nearest point of the island.</summary>
    public Vector3 OnGround(Vector3 place)
    {
        var (point, nearest, best) = (new Vector2(place.X, place.Z), default(Vector2), float.PositiveInfinity);
        foreach (var plot in _ground)
        {
            var here = plot.Nearest(point);
            if (Vector2.DistanceSquared(here, point) is var away && away < best)
            {
                (nearest, best) = (here, away);
            }
        }

        return float.IsFinite(best) ? new Vector3(nearest.X, Height, nearest.Y) : place;
    }

    /// <summary>
    /// Where the next one of a kind goes: beside the last, in line with those before it. A long piece turns a corner where the line ends. Where nothing fits, the nearest free place.
    /// </summary>
    /// <param name="before">Where the one before the last stands, as far as there is one.</param>
    public Stand Beside(in Stand last, Vector3? before)
    {
        var line = before is { } first ? last.Middle - new Vector2(first.X, first.Z) : last.Covered.At(Vector2.UnitX) - last.Middle;
        var (size, ways) = (last.Shape.Base, new List<(float InLine, Stand Next)>());
        var isLong = size.Width >= 3 * size.Depth;
        foreach (var side in (ReadOnlySpan<int>)[1, -1])
        {
            Add(last, new Vector2(side * size.Width, 0), 0, 10);
            if (!isLong)
            {
                Add(last, new Vector2(0, -side * size.Depth), 0, 10);
                continue;
            }

            var (along, aside) = ((size.Width + size.Depth) / 2, (size.Width - size.Depth) / 2);
            Add(last, new Vector2(side * along, -aside), 90, 1);
            Add(last, new Vector2(side * along, aside), 90, 1);
        }

        ways.Sort(static (one, other) => other.InLine.CompareTo(one.InLine));
        foreach (var (_, next) in ways)
        {
            if (Test(next) == Fit.Fits)
            {
                return next;
            }
        }

        return Near(last);

        void Add(in Stand last, Vector2 own, float turn, float weight)
        {
            var way = last.Covered.At(own) - last.Middle;
            ways.Add((Vector2.Dot(Vector2.Normalize(way), line) * weight, last with { Place = Snap(last.Place + new Vector3(way.X, 0, way.Y)), Turn = last.Turn + turn }));
        }
    }

    /// <summary>The free place nearest to a wish, with some air around it where the island has room; the wish itself when it is full.</summary>
    public Stand Near(in Stand wish)
    {
        var (shape, start) = (wish.Shape, wish with { Place = Snap(wish.Place) });
        var place = Free(start with { Shape = new PieceShape(shape.Base.Grown(Air), shape.Layer) }) ?? Free(start);
        return start with { Place = place ?? start.Place };
    }

    private Vector3? Free(in Stand start)
    {
        if (Test(start) == Fit.Fits)
        {
            return start.Place;
        }

        for (var reach = SearchStep; reach < SearchReach; reach += SearchStep)
        {
            var steps = (int)MathF.Ceiling(reach * MathF.Tau / SearchStep);
            for (var step = 0; step < steps; step++)
            {
                var (sin, cos) = MathF.SinCos(step * MathF.Tau / steps);
                var there = Snap((start.Place + new Vector3(cos, 0, sin) * reach) with { Y = Height });
                if (Test(start with { Place = there }) == Fit.Fits)
                {
                    return there;
                }
            }
        }

        return null;
    }

    /// <summary>The place as the save keeps it: whole hundredths, which are rounded up there.</summary>
    public static Vector3 Snap(Vector3 place)
    {
        return new Vector3(Whole(place.X), Whole(place.Y), Whole(place.Z));

        static float Whole(float value) => (MathF.Round(value * 100) - 0.02f) * 0.01f;
    }

    private bool Minds(in Stand one, in Stand other)
    {
        if ((one.Shape.Layer == PieceLayer.Flat) != (other.Shape.Layer == PieceLayer.Flat))
        {
            return false;
        }

        // Whoever stands on a table has to do with what stands there, and with nothing else.
        return Carrier(one) == Carrier(other);
    }
}
