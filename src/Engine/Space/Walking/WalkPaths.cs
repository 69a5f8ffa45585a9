using System.Numerics;

namespace Tindra.Engine;

/// <param name="Corners">In order, on the ground; at least one unless it failed. The list is used again: copy what is needed later. A way that does not lead to the target is none.</param>
public readonly record struct WalkPath(bool Failed, IReadOnlyList<Vector3> Corners);

/// <summary>Asks for ways, one at a time, and may do so again and again. Each is answered in a later frame.</summary>
/// <param name="done">Gets the answers.</param>
public sealed class PathRequest(Action<WalkPath> done)
{
    internal int Turn { get; set; }

    internal Action<WalkPath> Done => done;

    /// <summary>No answer will come.</summary>
    public void Cancel() => Turn++;
}

/// <summary>All ground of one run. Pieces are apart from each other: nobody walks from one to the next.</summary>
internal sealed class WalkPaths
{
    /// <summary>Points that the searches of one frame may look at; one search is always finished.</summary>
    private const int EffortOfFrame = 10_000;

    private static readonly WalkPath Failure = new(true, []);
    private readonly Host _host;
    private readonly List<WalkGraph> _graphs = [];
    private readonly List<WalkCut> _cuts = [];
    private readonly List<Bounds> _blocks = [];
    private readonly Queue<Question> _questions = [];
    private bool _cutsChanged;

    internal WalkPaths(Host host) => _host = host;

    private readonly record struct Question(PathRequest Request, int Turn, Vector3 From, Vector3 To, long Frame);

    /// <summary>Changes of the ground are still waiting.</summary>
    public bool HasUpdates => _blocks.Count > 0 || _cutsChanged;

    /// <summary>The nearest point that can be walked on; the point itself when there is no ground at all.</summary>
    public Vector3 Nearest(Vector3 point) => Find(point, false, out var nearest, out _) is null ? point : nearest;

    /// <summary>The nearest point of any ground, blocked or not. Only cuts are holes in it.</summary>
    public Vector3 NearestOfAll(Vector3 point) => Find(point, true, out var nearest, out _) is null ? point : nearest;

    /// <param name="done">Called in a later frame, never inside this call.</param>
    public PathRequest Find(Vector3 from, Vector3 to, Action<WalkPath> done)
    {
        var request = new PathRequest(done);
        Find(from, to, request);
        return request;
    }

    /// <summary>Takes the place of what the request asked before.</summary>
    public void Find(Vector3 from, Vector3 to, PathRequest request) => _questions.Enqueue(new Question(request, ++request.Turn, from, to, _host.Frame));

    /// <summary>This ground instead of all that was there. Cuts stay.</summary>
    public void Replace(params ReadOnlySpan<WalkData> ground)
    {
        _graphs.Clear();
        _blocks.Clear();
        foreach (var piece in ground)
        {
            Add(piece);
        }
    }

    public void Add(WalkData ground)
    {
        _graphs.Add(new WalkGraph(ground));
        _cutsChanged = true;
    }

    /// <summary>From the next frame on nobody walks on the ground inside the box.</summary>
    public void Block(Bounds box) => _blocks.Add(box);

    internal void Add(WalkCut cut)
    {
        _cuts.Add(cut);
        _cutsChanged = true;
    }

    internal void Remove(WalkCut cut) => _cutsChanged |= _cuts.Remove(cut);

    internal void Answer()
    {
        foreach (var box in _blocks)
        {
            foreach (var graph in _graphs)
            {
                graph.Block(box);
            }
        }

        _blocks.Clear();
        RefreshCuts();
        var effort = 0;
        while (effort < EffortOfFrame && _questions.TryPeek(out var question) && question.Frame < _host.Frame)
        {
            _questions.Dequeue();
            if (question.Turn == question.Request.Turn)
            {
                var path = Solve(question, ref effort);
                try
                {
                    question.Request.Done(path);
                }
                catch (Exception failure)
                {
                    Log.Failure("answer of a path", failure);
                }
            }
        }
    }

    private WalkPath Solve(in Question question, ref int effort)
    {
        var graph = Find(question.From, false, out var first, out var start);
        if (graph is null || graph != Find(question.To, false, out var last, out var end))
        {
            return Failure;
        }

        var corners = graph.Find(start, first, end, last);
        effort += graph.Effort;
        return corners is null ? Failure : new WalkPath(false, corners);
    }

    private WalkGraph? Find(Vector3 point, bool withBlocked, out Vector3 nearest, out int number)
    {
        RefreshCuts();
        var (found, best, place) = ((WalkGraph?)null, point, -1);
        foreach (var graph in _graphs)
        {
            if (graph.Away(point) == 0)
            {
                Look(graph);
            }
        }

        // Most others lie farther away than what was found.
        foreach (var graph in _graphs)
        {
            if (graph.Away(point) is > 0 and var away && (found is null || away < Vector3.DistanceSquared(best, point)))
            {
                Look(graph);
            }
        }

        (nearest, number) = (best, place);
        return found;

        void Look(WalkGraph graph)
        {
            var here = graph.Nearest(point, withBlocked, out var there);
            if (here >= 0 && (found is null || Vector3.DistanceSquared(there, point) < Vector3.DistanceSquared(best, point)))
            {
                (found, best, place) = (graph, there, here);
            }
        }
    }

    private void RefreshCuts()
    {
        foreach (var cut in _cuts)
        {
            _cutsChanged |= cut.SeenMoves != cut.Object.Moves;
            cut.SeenMoves = cut.Object.Moves;
        }

        if (!_cutsChanged)
        {
            return;
        }

        _cutsChanged = false;
        foreach (var graph in _graphs)
        {
            graph.SetCuts(_cuts);
        }
    }
}

/// <summary>Ground and ways of the current run.</summary>
public static class Walk
{
    /// <inheritdoc cref="WalkPaths.HasUpdates"/>
    public static bool HasUpdates => Host.Current.Walk.HasUpdates;

    /// <inheritdoc cref="WalkPaths.Nearest"/>
    public static Vector3 Nearest(Vector3 point) => Host.Current.Walk.Nearest(point);

    /// <inheritdoc cref="WalkPaths.NearestOfAll"/>
    public static Vector3 NearestOfAll(Vector3 point) => Host.Current.Walk.NearestOfAll(point);

    /// <inheritdoc cref="WalkPaths.Find(Vector3, Vector3, Action{WalkPath})"/>
    public static PathRequest Find(Vector3 from, Vector3 to, Action<WalkPath> done) => Host.Current.Walk.Find(from, to, done);

    /// <inheritdoc cref="WalkPaths.Find(Vector3, Vector3, PathRequest)"/>
    public static void Find(Vector3 from, Vector3 to, PathRequest request) => Host.Current.Walk.Find(from, to, request);

    /// <inheritdoc cref="WalkPaths.Replace"/>
    public static void Replace(params ReadOnlySpan<WalkData> ground) => Host.Current.Walk.Replace(ground);

    /// <inheritdoc cref="WalkPaths.Add(WalkData)"/>
    public static void Add(WalkData ground) => Host.Current.Walk.Add(ground);

    /// <inheritdoc cref="WalkPaths.Block"/>
    public static void Block(Bounds box) => Host.Current.Walk.Block(box);
}
