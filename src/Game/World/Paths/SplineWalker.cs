/// <summary>
/// Moves an object along a track by a progress from 0 to 1, once, round and round, or to and fro.
/// Init collects the points that the track goes through, keeps with them the handles of the curve
/// that follows, and writes each piece's share of the length into startT and endT. After StartMove,
/// OnUpdate advances the progress and lets the track's GetPoint turn it into a place by means of
/// these points; SetPosition shows a place without waiting for a frame. Init has to come first,
/// because with fewer than two collected points nothing moves.
/// </summary>
public enum SplineWalkerMode
{
    Once = 0,
    Loop = 1,
    PingPong = 2,
}

/// <summary>Moves its object along a track in a given time, whatever the game's clock does. Its parent must stand at the origin.</summary>
public class SplineWalker : Component
{
    private const float LookAhead = 0.01f;

    internal BezierSpline? spline;

    /// <summary>Seconds for the whole way.</summary>
    internal float duration;

    internal bool lookForward;
    internal SplineWalkerMode mode;

    private readonly List<SplinePoint> _splinePoints = [];
    private float _progress;
    private bool _goingForward = true, _bPlay;

    /// <summary>0 to 1.</summary>
    public float Progress => _progress;

    public void Init()
    {
        if (spline is not { } track)
        {
            return;
        }

        _splinePoints.Clear();
        for (var i = 0; i < track.ControlPointCount; i++)
        {
            var point = track.GetSplinePoint(i);
            if (!point.middle || point.splineType == SplineType.None)
            {
                continue;
            }

            _splinePoints.Add(point);
            // A curve is stored as point, handle, handle, point. With those at 0 to 3, point 0
            // takes 1 and 2 as its handles, and the bound keeps point 3 from reading past the end.
            if (i + 2 < track.ControlPointCount && !track.GetMiddle(i + 1))
            {
                point.curvePos = [track.GetControlPoint(i + 1), track.GetControlPoint(i + 2)];
            }
        }

        _SplinePercentageInit();
    }

    public void StartMove() => _bPlay = true;

    public void StopMove() => _bPlay = false;

    public void SetPosition(float fProgress)
    {
        _progress = fProgress;
        if (spline is { } track && _splinePoints.Count > 1)
        {
            var place = track.GetPoint(fProgress, _splinePoints);
            Object.Rotation = Turn.Look(track.GetPoint(fProgress + LookAhead, _splinePoints) - place, Object.Rotation);
            Object.LocalPosition = place;
        }
    }

    protected override void OnUpdate()
    {
        if (!_bPlay || spline is not { } track || _splinePoints.Count < 2)
        {
            return;
        }

        // Without a duration the step is 1, the whole way in one frame.
        Advance(duration > 0 ? (float)Time.Delta / duration : 1);
        var place = track.GetPoint(_progress, _splinePoints);
        if (lookForward)
        {
            Object.Rotation = Turn.Look(place - Object.Position, Object.Rotation);
        }

        Object.LocalPosition = place;
    }

    /// <summary>
    /// What goes past an end is kept. From 1.05, Loop goes on at 0.05 and PingPong turns back at
    /// 0.95, while Once stays at 1. From -0.05 the way leads forward again at 0.05.
    /// </summary>
    private void Advance(float step)
    {
        _progress += _goingForward ? step : -step;
        if (_progress > 1)
        {
            (_progress, _goingForward) = mode switch
            {
                SplineWalkerMode.Loop => (_progress - 1, true),
                SplineWalkerMode.PingPong => (2 - _progress, false),
                _ => (1, true),
            };
        }
        else if (_progress < 0)
        {
            (_progress, _goingForward) = (-_progress, true);
        }
    }

    /// <summary>Each piece gets its share of the whole length.</summary>
    private void _SplinePercentageInit()
    {
        var (lengths, from) = (new float[Math.Max(0, _splinePoints.Count - 1)], 0f);
        for (var i = 0; i < lengths.Length; i++)
        {
            var (one, next) = (_splinePoints[i], _splinePoints[i + 1]);
            lengths[i] = next.splineType == SplineType.Straight || one.curvePos.Count < 2
                ? Vector3.Distance(one.pos, next.pos)
                : Bezier.Length(one.pos, one.curvePos[0], one.curvePos[1], next.pos);
        }

        var whole = lengths.Sum();
        for (var i = 0; i < lengths.Length; i++)
        {
            _splinePoints[i].startT = from;
            // Lengths 3 and 1 give 0 to 0.75 and 0.75 to 1, so a longer piece takes more of the
            // time.
            _splinePoints[i].endT = from += lengths[i] / whole;
        }

        // When the last entry is the same object as the first, its range belongs to the first
        // piece and must not be overwritten.
        if (_splinePoints.Count > 0 && _splinePoints[0] != _splinePoints[^1])
        {
            _splinePoints[^1].startT = _splinePoints[^1].endT = 1;
        }
    }
}
