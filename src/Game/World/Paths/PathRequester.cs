/// <summary>Asks for ways, one at a time: a new question takes the old one back.</summary>
public class PathRequester : Component
{
    private readonly Action<WalkPath> _answered;
    private PathRequest? _request;

    public PathRequester() => _answered = path =>
    {
        _request = null;
        PathCompleted?.Invoke(path);
    };

    /// <summary>In a later frame than the question.</summary>
    public event Action<WalkPath>? PathCompleted;

    public void StartPath(Vector3 from, Vector3 to)
    {
        Cancel();
        _request = Walk.Find(from, to, _answered);
    }

    public void Cancel()
    {
        _request?.Cancel();
        _request = null;
    }

    protected override void OnDisabled() => Cancel();
}
