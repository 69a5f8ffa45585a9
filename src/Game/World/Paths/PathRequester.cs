/// <summary>Asks for ways, one at a time: a new question takes the old one back.</summary>
public class PathRequester : Component
{
    private readonly PathRequest _request;

    public PathRequester() => _request = new PathRequest(path => PathCompleted?.Invoke(path));

    /// <summary>In a later frame than the question.</summary>
    public event Action<WalkPath>? PathCompleted;

    public void StartPath(Vector3 from, Vector3 to) => Walk.Find(from, to, _request);

    public void Cancel() => _request.Cancel();

    protected override void OnDisabled() => Cancel();
}
