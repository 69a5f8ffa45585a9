/// <summary>Moves an object along a track, with a speed for each piece, whatever the game's clock does.</summary>
public class SplineMoverSpeed : Component
{
    internal SceneObject? _target;
    internal BezierSpline? _spline;

    /// <summary>Units per second.</summary>
    internal float _baseSpeed = 2;

    internal float _rotSpeed = 3;

    /// <summary>Begins again after the last piece.</summary>
    internal bool _loop;

    private SplinePointGroup? _splineGroup;
    private int _groupIndex;
    private float _duration, _progress;
    private bool _bPlay;

    public void Init(BezierSpline spline) => _spline = spline;

    /// <summary>
    /// Goes back to the first piece. Without a spline from Init, or with a track that has no
    /// pieces, ChangeGroup clears _bPlay again and nothing moves.
    /// </summary>
    public void StartMove()
    {
        (_progress, _groupIndex, _bPlay) = (0, 0, true);
        ChangeGroup();
    }

    protected override void OnUpdate()
    {
        if (!_bPlay)
        {
            return;
        }

        // A piece without length is passed at once.
        _progress += _duration > 0 ? (float)Time.Delta / _duration : 1;
        if (_progress > 1 || _duration <= 0)
        {
            // The rest carries over as a share, not as a distance: 1.05 here begins the next piece
            // at 0.05 of its own length. For a piece without duration this takes back the 1 just
            // added.
            _progress -= 1;
            _groupIndex++;
            ChangeGroup();
        }

        if (_splineGroup is not null && _target is { } body)
        {
            var place = _spline!.GetSplineGroupPosition(_groupIndex, _progress);
            // Turned before it is moved: the direction runs from the old position to the new
            // place, and after the move it would be zero.
            body.Rotation = Turn.Lerp(body.Rotation, Turn.Look(place - body.Position, body.Rotation), _rotSpeed * (float)Time.Delta);
            body.Position = place;
        }
    }

    private void ChangeGroup()
    {
        var groups = _spline?.GetGroupList ?? [];
        _groupIndex = _groupIndex >= groups.Count && _loop ? 0 : _groupIndex;
        _splineGroup = _groupIndex < groups.Count ? groups[_groupIndex] : null;
        _bPlay = _splineGroup is not null;
        // Length 12, base speed 2 and factor 3 give 2 seconds. A speed of zero or less gives 0,
        // which OnUpdate takes as a piece to pass in one frame.
        _duration = _splineGroup is { speed: > 0 } group && _baseSpeed > 0 ? group.Distance / (_baseSpeed * group.speed) : 0;
    }
}
