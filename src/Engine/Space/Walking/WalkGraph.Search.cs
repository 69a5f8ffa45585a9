using System.Numerics;

namespace Tindra.Engine;

internal sealed partial class WalkGraph
{
    // What a step costs; as good as 1 and the root of 2.
    private const int Straight = 5;
    private const int Diagonal = 7;

    /// <summary>A step never raises the estimate by more than two diagonals, so a ring of this many stacks sorts all open points.</summary>
    private const int Ring = 16;

    /// <summary>How far a straight line may leave the ground.</summary>
    private const float Bump = 0.12f;

    private readonly int[][] _open = new int[Ring][];
    private readonly int[] _heights = new int[Ring];
    private readonly List<int> _trail = [];
    private readonly List<Vector3> _corners = [];
    private readonly int[] _costs = new int[data.Heights.Length];

    /// <summary>The direction of the last step to a point, one of <see cref="WalkWays"/>.</summary>
    private readonly byte[] _cameBy = new byte[data.Heights.Length];
    private readonly int[] _search = new int[data.Heights.Length];
    private int _searches;
    private int _waiting;

    /// <summary>How many points the last search looked at.</summary>
    public int Effort { get; private set; }

    /// <summary>The corners from one point to another, or nothing when there is no way. The next search uses the list again.</summary>
    public List<Vector3>? Find(int start, Vector3 first, int end, Vector3 last)
    {
        Effort = 1;
        if (!Connected(start, end))
        {
            return null;
        }

        _corners.Clear();
        _corners.Add(first);
        if (!Sees(start, end))
        {
            Search(start, end);
            CutCorners(start, end);
        }

        if (last != first)
        {
            _corners.Add(last);
        }

        return _corners;
    }

    private void Search(int start, int end)
    {
        // An odd number marks points that were seen in this search, the even one after it those that are done.
        _searches += 2;
        var (seen, done) = (_searches - 1, _searches);
        _waiting = 0;
        Array.Clear(_heights);
        var (endX, endZ, columns) = (end % data.Columns, end / data.Columns, data.Columns);
        var estimate = Guess(start % columns, start / columns);
        (_costs[start], _search[start]) = (0, seen);
        Push(start, estimate);
        while (_waiting > 0)
        {
            while (_heights[estimate % Ring] == 0)
            {
                estimate++;
            }

            _waiting--;
            var at = _open[estimate % Ring][--_heights[estimate % Ring]];
            if (at == end)
            {
                return;
            }

            if (_search[at] == done)
            {
                continue;
            }

            _search[at] = done;
            Effort++;
            var (x, z, cost) = (at % columns, at / columns, _costs[at]);
            // In the open one neighbor is asked instead of eight.
            for (var ways = _clear[at] && at != start ? WalkWays.Onward[_cameBy[at]] : _ways[at]; ways != 0; ways &= ways - 1)
            {
                var way = BitOperations.TrailingZeroCount(ways);
                var (stepX, stepZ) = WalkWays.Steps[way];
                var next = at + stepZ * columns + stepX;
                var reached = cost + (way < WalkWays.Straight ? Straight : Diagonal);
                if (_search[next] == done || _search[next] == seen && _costs[next] <= reached)
                {
                    continue;
                }

                (_costs[next], _cameBy[next], _search[next]) = (reached, (byte)way, seen);
                Push(next, reached + Guess(x + stepX, z + stepZ));
            }
        }

        int Guess(int x, int z)
        {
            var (across, along) = (Math.Abs(x - endX), Math.Abs(z - endZ));
            return across > along ? Straight * across + (Diagonal - Straight) * along : Straight * along + (Diagonal - Straight) * across;
        }
    }

    private void Push(int point, int estimate)
    {
        ref var stack = ref _open[estimate % Ring];
        ref var height = ref _heights[estimate % Ring];
        if (stack is null || height == stack.Length)
        {
            Array.Resize(ref stack, Math.Max(64, height * 2));
        }

        stack[height++] = point;
        _waiting++;
    }

    /// <summary>Keeps only the points where a straight line would leave the ground or hit something.</summary>
    private void CutCorners(int start, int end)
    {
        _trail.Clear();
        for (var at = end; at != start; at -= Step(_cameBy[at]))
        {
            _trail.Add(at);
        }

        _trail.Add(start);
        _trail.Reverse();
        for (var at = 0; at < _trail.Count - 1;)
        {
            // Doubling steps, then halving ones: a long way needs few looks.
            var (seen, step) = (at + 1, 1);
            while (seen + step < _trail.Count && Sees(_trail[at], _trail[seen + step]))
            {
                seen += step;
                step *= 2;
            }

            for (; step > 0; step /= 2)
            {
                if (seen + step < _trail.Count && Sees(_trail[at], _trail[seen + step]))
                {
                    seen += step;
                }
            }

            at = seen;
            if (at < _trail.Count - 1)
            {
                _corners.Add(Middle(_trail[at]));
            }
        }
    }

    /// <summary>Whether a straight walk between two points stays on the ground. Goes through every cell that the line touches.</summary>
    private bool Sees(int from, int to)
    {
        var (x, z) = (to % data.Columns - from % data.Columns, to / data.Columns - from / data.Columns);
        var (lengthX, lengthZ) = (Math.Abs(x), Math.Abs(z));
        var (wayX, wayZ) = (x > 0 ? 0 : 2, z > 0 ? 1 : 3);
        var wayBoth = x > 0 ? z > 0 ? 4 : 7 : z > 0 ? 5 : 6;
        var (stepX, stepZ) = (Math.Sign(x), Math.Sign(z) * data.Columns);
        var (low, rise) = (data.Heights[from], data.Heights[to] - data.Heights[from]);
        var whole = MathF.Max(1, lengthX * lengthX + lengthZ * lengthZ);
        var at = from;
        for (int doneX = 0, doneZ = 0; doneX < lengthX || doneZ < lengthZ;)
        {
            var side = (1 + 2 * doneX) * lengthZ - (1 + 2 * doneZ) * lengthX;
            var way = side == 0 ? wayBoth : side < 0 ? wayX : wayZ;
            if ((_ways[at] & 1 << way) == 0)
            {
                return false;
            }

            doneX += side <= 0 ? 1 : 0;
            doneZ += side >= 0 ? 1 : 0;
            at += (side <= 0 ? stepX : 0) + (side >= 0 ? stepZ : 0);
            var share = (doneX * lengthX + doneZ * lengthZ) / whole;
            if (MathF.Abs(low + rise * share - data.Heights[at]) > Bump)
            {
                return false;
            }
        }

        return true;
    }
}
