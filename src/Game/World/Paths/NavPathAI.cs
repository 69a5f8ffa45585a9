using Brambleworks.Actor;

/// <summary>The legs of a traveler: find the way to a place, walk it with weight, and turn at its end. <see cref="Stop"/> forgets everything at once.</summary>
public partial class NavPathAI : Component
{
    // Squared units below which two places are one.
    private const float SamePlace = 1e-10f;

    private readonly List<Vector3> _pathList = [];

    /// <summary>From corner to corner; the way to the next corner is not among them.</summary>
    private readonly List<float> _pathDistanceList = [];

    private BaseActor _baseActor = null!;
    private PathRequester? _pathRequester;
    private Vector3 _endPosition, _endDirection;
    private Action? _movingAction, _moveEndAction;
    private NavMoveType _navMoveType;
    private bool _isCancelRequest, _isMoving, _isTurning;

    /// <summary>Where the camera looks when it follows the traveler, seen from its feet.</summary>
    internal Vector3 targetViewOffset;

    /// <summary>Units per second squared.</summary>
    internal float acceleration = 2;

    /// <summary>How much faster than its row says it walks.</summary>
    internal float pace = 1;

    public BaseActor baseActor => _baseActor;

    public PathRequester pathRequester => _pathRequester ??= Get<PathRequester>() ?? Object.Attach(new PathRequester());

    /// <summary>Units per second.</summary>
    public float CurSpeed => _speed;

    public Vector3 endPosition => _endPosition;

    /// <summary>Units to the last corner, at least 1; 0 without a way.</summary>
    public float Magnitude => _pathList.Count == 0 ? 0 : MathF.Max(1, Vector3.Distance(Object.Position, _pathList[^1]));

    public void NavPathAIInit(BaseActor baseActor)
    {
        _baseActor = baseActor;
        (_maxSpeed, _angularSpeed) = baseActor.PrivateData is { statData: var data } ? (data.speed * pace, data.angular_speed) : (0, 0);
        _pathList.Clear();
    }

    /// <summary>Walks to a point and turns to a direction.</summary>
    /// <param name="isWandering">Any ground near the point will do.</param>
    /// <param name="start">Called at once.</param>
    /// <param name="moving">Called after every step.</param>
    /// <param name="end">Called on arrival. Not when there is no way: then the traveler is told.</param>
    public void UpdatePathTrackerDestination(Vector3 point, Vector3 direction, bool isWandering, Action? start, Action? moving, Action? end)
    {
        _endDirection = direction;
        Begin(NavMoveType.Move_Dir, start, moving, end);
        FindWay(point, isWandering);
    }

    /// <summary>Turns to a direction, or walks to a point and stays as it comes.</summary>
    /// <inheritdoc cref="UpdatePathTrackerDestination(Vector3, Vector3, bool, Action?, Action?, Action?)"/>
    public void UpdatePathTrackerDestination(Vector3 value, bool isWandering, NavMoveType moveType, Action? start, Action? moving, Action? end)
    {
        Begin(moveType, start, moving, end);
        if (moveType == NavMoveType.Move)
        {
            FindWay(value, isWandering);
        }
        else if (moveType == NavMoveType.Dir)
        {
            if (_isMoving)
            {
                end?.Invoke();
                return;
            }

            (_endPosition, _endDirection) = (Object.Position, value);
            StartTurn();
        }
    }

    public void Stop()
    {
        pathRequester.Cancel();
        _pathList.Clear();
        (_isCancelRequest, _isMoving, _isTurning) = (true, false, false);
    }

    protected override void OnEnabled() => pathRequester.PathCompleted += _PathSearchComplete;

    protected override void OnDisabled()
    {
        pathRequester.PathCompleted -= _PathSearchComplete;
        _isMoving = _isTurning = false;
    }

    protected override void OnUpdate()
    {
        if (_isMoving)
        {
            _StartMove();
        }

        if (_isTurning)
        {
            _EndDirStartRotation();
        }
    }

    private void Begin(NavMoveType moveType, Action? start, Action? moving, Action? end)
    {
        (_isCancelRequest, _navMoveType, _movingAction, _moveEndAction) = (false, moveType, moving, end);
        start?.Invoke();
    }

    private void FindWay(Vector3 point, bool isWandering)
    {
        _endPosition = isWandering ? Walk.Nearest(point) : point;
        pathRequester.StartPath(Object.Position, _endPosition);
    }

    private void _PathSearchComplete(WalkPath path)
    {
        if (_navMoveType == NavMoveType.Dir || _isCancelRequest)
        {
            return;
        }

        _isTurning = false;
        if (path.Failed || path.Corners.Count == 0)
        {
            _isMoving = false;
            _baseActor.LoseWay();
            return;
        }

        _pathList.Clear();
        for (var i = 0; i < path.Corners.Count; i++)
        {
            if (!_pathList.Contains(path.Corners[i]))
            {
                _pathList.Add(path.Corners[i]);
            }
        }

        // The point itself is reached, at the height of the ground.
        if (Vector3.DistanceSquared(_endPosition, _pathList[^1]) >= SamePlace)
        {
            _endPosition.Y = _pathList[^1].Y;
            _pathList.Add(_endPosition);
        }

        _turn = Object.Rotation;
        _MovementDirUpdate();
        _speed = _isMoving ? _speed : 0;
        _AccDecInit();
        _isMoving = true;
    }
}
