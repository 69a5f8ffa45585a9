/// <summary>What the screen of play leaves free of the window, for whatever floats over the world. All lengths are pixels of the screen.</summary>
internal sealed class FreeRoom
{
    // Units to the window's edges, and between two things.
    private const float Gap = 6;

    private readonly List<HudPaper> _papers = [];

    /// <summary>Where they lie in this frame.</summary>
    private readonly List<(HudPaper Paper, Vector2 Low, Vector2 High)> _taken = [];
    private long _frame = -1;

    /// <summary>Pixels.</summary>
    public static float Unit => Host.Current.Device.View.Y / UIManager.Instance.WindowSize.Y;

    public void Take(HudPaper paper) => _papers.Add(paper);

    public void Leave(HudPaper paper) => _papers.Remove(paper);

    /// <param name="one">It may be paper itself.</param>
    /// <param name="at">Where its middle would be.</param>
    /// <param name="reach">No way is longer.</param>
    /// <returns>The shortest way to where it is whole, and null when there is none.</returns>
    public Vector2? WayIn(SceneObject one, Vector2 at, float reach)
    {
        Look();
        var (world, own) = (one.World, one.Get<HudPaper>());
        var half = one.Rect!.Size * new Vector2(world.M11, world.M22) / 2 + new Vector2(Gap * Unit);
        var (low, high) = (half, Host.Current.Device.View - half);
        if (IsInside(at, low, high) && IsFree(own, at, half))
        {
            return default(Vector2);
        }

        if (reach == 0)
        {
            return null;
        }

        // The nearest free place touches an edge or a paper on each side on which it has moved.
        var count = _taken.Count * 2 + 3;
        Span<float> xs = stackalloc float[count], ys = stackalloc float[count];
        (xs[0], xs[1], xs[2], ys[0], ys[1], ys[2]) = (at.X, low.X, high.X, at.Y, low.Y, high.Y);
        for (var i = 0; i < _taken.Count; i++)
        {
            // Where it lies itself says nothing: of two ways as long, it would take another one each time.
            var (paper, from, to) = _taken[i];
            (from, to) = paper == own ? (at + half, at - half) : (from, to);
            (xs[2 * i + 3], xs[2 * i + 4], ys[2 * i + 3], ys[2 * i + 4]) = (from.X - half.X, to.X + half.X, from.Y - half.Y, to.Y + half.Y);
        }

        Vector2? best = null;
        foreach (var x in xs)
        {
            // Most of them lie far away.
            if (MathF.Abs(x - at.X) > reach)
            {
                continue;
            }

            foreach (var y in ys)
            {
                var place = new Vector2(x, y);
                var distance = Vector2.Distance(place, at);
                if (distance <= reach && IsInside(place, low, high) && IsFree(own, place, half))
                {
                    (best, reach) = (place - at, distance);
                }
            }
        }

        return best;
    }

    private static bool IsInside(Vector2 at, Vector2 low, Vector2 high) => at.X >= low.X && at.Y >= low.Y && at.X <= high.X && at.Y <= high.Y;

    private bool IsFree(HudPaper? own, Vector2 at, Vector2 half)
    {
        var isLater = false;
        foreach (var (paper, low, high) in _taken)
        {
            // Of two that could make way for each other only one does, or both would jump to and fro.
            isLater |= paper == own;
            if (own is not null && (paper.Floats || isLater && !own.Floats && paper.IsInWorld))
            {
                continue;
            }

            // A hair less, or nothing could lie right beside it.
            var (x, y) = (half.X - 0.01f, half.Y - 0.01f);
            if (paper != own && at.X > low.X - x && at.X < high.X + x && at.Y > low.Y - y && at.Y < high.Y + y)
            {
                return false;
            }
        }

        return true;
    }

    private void Look()
    {
        if (_frame == Host.Current.Frame)
        {
            return;
        }

        _frame = Host.Current.Frame;
        _taken.Clear();
        Span<Vector3> corners = stackalloc Vector3[4];
        foreach (var paper in _papers)
        {
            // A shared one is there without anything on it, and some words stay when they have faded.
            if (paper.Get<Graphic>() is not { Alpha: 0 } && (paper.Floats || paper.Get<Group>() is not { Alpha: 0 }))
            {
                paper.Object.Rect!.WorldCorners(corners);
                _taken.Add((paper, new Vector2(corners[0].X, corners[0].Y), new Vector2(corners[2].X, corners[2].Y)));
            }
        }
    }
}
