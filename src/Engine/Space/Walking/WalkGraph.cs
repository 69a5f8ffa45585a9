/*
 * Turns a grid of heights into a graph for walking. Block and SetCuts only mark points in _closed
 * and set _stale; the next Connected call has Refresh rebuild the ways, the clear points and the
 * regions in one go. Find asks Connected first, and its search and line checks rely on that, since
 * they read _ways and _clear without refreshing. Nearest reads _closed directly and needs no
 * refresh; it turns a place in the world into the point number that the other calls take.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>One piece of ground as it is now: what is blocked, which points are neighbors, and which can be reached from which.</summary>
internal sealed partial class WalkGraph(WalkData data)
{
    private const byte Blocked = 1;
    private const byte Cut = 2;
    /// <summary>
    /// Zero means open. Blocks and cuts have a bit each, so that cuts can be laid anew without
    /// losing the blocks.
    /// </summary>
    private readonly byte[] _closed = new byte[data.Heights.Length];

    /// <summary>The <see cref="WalkWays"/> in which the next point can be reached.</summary>
    private readonly byte[] _ways = new byte[data.Heights.Length];

    /// <summary>Points in whose surroundings nothing is in the way: the eight around them reach each other, too.</summary>
    private readonly bool[] _clear = new bool[data.Heights.Length];
    /// <summary>
    /// Points with the same number can reach each other. A closed point gets a number of its own,
    /// and 0 means not numbered yet during a refresh.
    /// </summary>
    private readonly int[] _regions = new int[data.Heights.Length];
    /// <summary>
    /// Working space for Flood; one place for each point is enough, as none is queued twice.
    /// </summary>
    private readonly int[] _queue = new int[data.Heights.Length];
    private bool _stale = true;

    /// <summary>Points inside the box are no ground any more.</summary>
    public void Block(Bounds box)
    {
        var (minX, maxX) = Columns(box.Min.X, box.Max.X);
        var (minZ, maxZ) = Rows(box.Min.Z, box.Max.Z);
        // The surface of a flat piece lies exactly on its box.
        var (low, high) = (box.Min.Y - data.Step, box.Max.Y + data.Step);
        for (var z = minZ; z <= maxZ; z++)
        {
            for (var x = minX; x <= maxX; x++)
            {
                var i = z * data.Columns + x;
                // The height is judged by low and high alone, so the box is asked at its own
                // lowest Y and decides only x and z. A missing height fails both comparisons.
                if (data.Heights[i] >= low && data.Heights[i] <= high && box.Contains(Middle(i) with { Y = box.Min.Y }))
                {
                    _closed[i] |= Blocked;
                }
            }
        }

        _stale = true;
    }

    /// <summary>
    /// Replaces all earlier cuts, so the list has to be complete each time.
    /// </summary>
    public void SetCuts(List<WalkCut> cuts)
    {
        for (var i = 0; i < _closed.Length; i++)
        {
            _closed[i] &= Blocked;
        }

        foreach (var cut in cuts)
        {
            // This box only narrows down the points to ask. For a turned cut it is larger than the
            // cut itself, so Covers decides in the object's own space.
            var box = cut.Shape.Moved(cut.Object.World);
            var (minX, maxX) = Columns(box.Min.X, box.Max.X);
            var (minZ, maxZ) = Rows(box.Min.Z, box.Max.Z);
            for (var z = minZ; z <= maxZ; z++)
            {
                for (var x = minX; x <= maxX; x++)
                {
                    var i = z * data.Columns + x;
                    _closed[i] |= cut.Covers(Middle(i)) ? Cut : (byte)0;
                }
            }
        }

        _stale = true;
    }

    /// <summary>The square of the distance to the piece as a whole, as seen from above.</summary>
    public float Away(Vector3 point)
    {
        // Zero while the point is above the piece. Being 3 beyond it in x and 4 in z gives 9 + 16
        // = 25.
        var across = point.X - Math.Clamp(point.X, data.Corner.X, data.Corner.X + data.Columns * data.Cell);
        var along = point.Z - Math.Clamp(point.Z, data.Corner.Y, data.Corner.Y + data.Rows * data.Cell);
        return across * across + along * along;
    }

    /// <summary>The nearest point of the ground, as seen from above, and its number; -1 when there is none.</summary>
    /// <param name="withBlocked">Only cuts count as holes.</param>
    public int Nearest(Vector3 point, bool withBlocked, out Vector3 nearest)
    {
        var closing = withBlocked ? Cut : (byte)(Cut | Blocked);
        var (column, row) = (Column(point.X), Row(point.Z));
        var start = Clamp(point, row * data.Columns + column);
        // Squared distance from the point to the grid, zero inside; it is the least that any cell
        // can be away.
        var away = (start.X - point.X) * (start.X - point.X) + (start.Z - point.Z) * (start.Z - point.Z);
        var (found, best) = (-1, float.PositiveInfinity);
        nearest = point;
        var last = Math.Max(Math.Max(column, data.Columns - 1 - column), Math.Max(row, data.Rows - 1 - row));
        for (var ring = 0; ring <= last; ring++)
        {
            // The point may lie on the very edge of its cell, so ring 1 can be at distance 0 and
            // ring 3 is sure to be only 2 cells away. Once even that is farther than the best
            // find, no later ring can win.
            var ahead = MathF.Max(0, ring - 1) * data.Cell;
            if (away + ahead * ahead > best)
            {
                break;
            }

            for (var z = Math.Max(0, row - ring); z <= Math.Min(data.Rows - 1, row + ring); z++)
            {
                // The first and last row of a ring are walked whole, those between only at their
                // two ends: in ring 2 that is a stride of 4. Ring 0 needs a stride of 1, or the
                // loop would not end.
                var step = Math.Abs(z - row) == ring || ring == 0 ? 1 : ring * 2;
                for (var x = column - ring; x <= column + ring; x += step)
                {
                    var i = z * data.Columns + x;
                    // The column must be checked first: outside the grid, i names a point of
                    // another row or none at all.
                    if (x < 0 || x >= data.Columns || (_closed[i] & closing) != 0 || float.IsNaN(data.Heights[i]))
                    {
                        continue;
                    }

                    var here = Clamp(point, i);
                    var distance = (here.X - point.X) * (here.X - point.X) + (here.Z - point.Z) * (here.Z - point.Z);
                    if (distance < best)
                    {
                        (best, found, nearest) = (distance, i, here);
                    }
                }
            }
        }

        if (found >= 0)
        {
            // Until here the height was that of the cell's middle; now it is blended with the
            // neighbors.
            nearest.Y = HeightAt(nearest.X, nearest.Z, found);
        }

        return found;
    }

    public bool Connected(int one, int other)
    {
        // Both numbers must be real points; the -1 from Nearest would fail on the next line.
        Refresh();
        return _regions[one] == _regions[other];
    }

    /// <summary>
    /// With a corner at 10, cells of 2 and column 3, x is 10 + 3.5 * 2 = 17. Y is not a number
    /// where ground is missing.
    /// </summary>
    private Vector3 Middle(int i) =>
        new(data.Corner.X + (i % data.Columns + 0.5f) * data.Cell, data.Heights[i], data.Corner.Y + (i / data.Columns + 0.5f) * data.Cell);

    private int Column(float x) => Math.Clamp((int)MathF.Floor((x - data.Corner.X) / data.Cell), 0, data.Columns - 1);

    private int Row(float z) => Math.Clamp((int)MathF.Floor((z - data.Corner.Y) / data.Cell), 0, data.Rows - 1);

    /// <summary>
    /// The range (0, -1) is empty, so loops over it do nothing. Column alone would clamp a box
    /// beside the piece onto its outermost cells.
    /// </summary>
    private (int, int) Columns(float from, float to) =>
        to < data.Corner.X || from > data.Corner.X + data.Columns * data.Cell ? (0, -1) : (Column(from), Column(to));

    private (int, int) Rows(float from, float to) =>
        to < data.Corner.Y || from > data.Corner.Y + data.Rows * data.Cell ? (0, -1) : (Row(from), Row(to));

    /// <summary>The point of a cell that is nearest, on the height of its middle.</summary>
    private Vector3 Clamp(Vector3 point, int i)
    {
        var (middle, half) = (Middle(i), data.Cell * 0.5f);
        return new Vector3(Math.Clamp(point.X, middle.X - half, middle.X + half), middle.Y, Math.Clamp(point.Z, middle.Z - half, middle.Z + half));
    }

    /// <summary>Between the four points around; where one is missing, the cell's own height stands in.</summary>
    private float HeightAt(float x, float z, int cell)
    {
        var own = data.Heights[cell];
        // Heights belong to cell middles, hence the half. With cells of 1 and the corner at 0, x =
        // 3.7 gives 3.2: column 3, and a fifth of the way to column 4.
        var (across, along) = ((x - data.Corner.X) / data.Cell - 0.5f, (z - data.Corner.Y) / data.Cell - 0.5f);
        var (column, row) = ((int)MathF.Floor(across), (int)MathF.Floor(along));
        var near = Maths.Lerp(At(column, row), At(column + 1, row), across - column);
        var far = Maths.Lerp(At(column, row + 1), At(column + 1, row + 1), across - column);
        return Maths.Lerp(near, far, along - row);

        float At(int column, int row)
        {
            var height = column < 0 || row < 0 || column >= data.Columns || row >= data.Rows ? own : data.Heights[row * data.Columns + column];
            // A missing height fails this comparison too, and a ledge higher than a step does not
            // bend the ground beside it.
            return MathF.Abs(height - own) <= data.Step ? height : own;
        }
    }

    private void Refresh()
    {
        if (!_stale)
        {
            return;
        }

        _stale = false;
        // Ways must be complete for all points before the second loop, because IsClear and Flood
        // read those of the neighbors.
        for (var i = 0; i < _ways.Length; i++)
        {
            _ways[i] = FindWays(i);
            _regions[i] = 0;
        }

        var regions = 0;
        for (var i = 0; i < _regions.Length; i++)
        {
            _clear[i] = IsClear(i);
            if (_regions[i] == 0)
            {
                Flood(i, ++regions);
            }
        }
    }

    private byte FindWays(int i)
    {
        if (!IsOpen(i))
        {
            return 0;
        }

        var ways = 0;
        for (var way = 0; way < WalkWays.Straight; way++)
        {
            ways |= Next(i, way) is >= 0 and var next && Level(i, next) ? 1 << way : 0;
        }

        for (var way = WalkWays.Straight; way < WalkWays.Count; way++)
        {
            // Around a corner nobody walks through the corner.
            var (one, other) = (WalkWays.Before(way), WalkWays.After(way));
            // Both straight ways beside the diagonal are open, so their points exist; the diagonal
            // point must also be level with each of them.
            if ((ways & 1 << one) != 0 && (ways & 1 << other) != 0 && Next(i, way) is >= 0 and var next
                && Level(i, next) && Level(next, Next(i, one)) && Level(next, Next(i, other)))
            {
                ways |= 1 << way;
            }
        }

        return (byte)ways;
    }

    private bool IsClear(int i)
    {
        // With all eight ways open every neighbor lies inside the grid, so Step below needs no
        // check of the edges.
        if (_ways[i] != WalkWays.All)
        {
            return false;
        }

        for (var way = 0; way < WalkWays.Straight; way++)
        {
            if ((_ways[i + Step(way)] & WalkWays.Around[way]) != WalkWays.Around[way])
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>From the number of a point to that of its neighbor.</summary>
    private int Step(int way) => WalkWays.Steps[way].Z * data.Columns + WalkWays.Steps[way].X;

    private bool IsOpen(int i) => _closed[i] == 0 && !float.IsNaN(data.Heights[i]);

    private bool Level(int one, int other) => IsOpen(other) && MathF.Abs(data.Heights[one] - data.Heights[other]) <= data.Step;

    /// <summary>
    /// Gives -1 beyond the edge; simply adding to the number would slip into the next row.
    /// </summary>
    private int Next(int i, int way)
    {
        var (x, z) = (i % data.Columns + WalkWays.Steps[way].X, i / data.Columns + WalkWays.Steps[way].Z);
        return x < 0 || z < 0 || x >= data.Columns || z >= data.Rows ? -1 : z * data.Columns + x;
    }

    /// <summary>
    /// Spreads breadth first over straight ways only. That suffices, since a diagonal is open only
    /// where two straight steps lead around to the same point.
    /// </summary>
    private void Flood(int start, int region)
    {
        var (read, written) = (0, 1);
        (_queue[0], _regions[start]) = (start, region);
        while (read < written)
        {
            var i = _queue[read++];
            for (var way = 0; way < WalkWays.Straight; way++)
            {
                if ((_ways[i] & 1 << way) != 0 && Next(i, way) is var next && _regions[next] == 0)
                {
                    _regions[next] = region;
                    _queue[written++] = next;
                }
            }
        }
    }
}
