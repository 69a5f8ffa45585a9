using Brambleworks.Actor;

/// <summary>Carries a traveler along a track, several times round when it is closed.</summary>
public class SplinePathMovementBehavior : MovableActorBehavior
{
    private const float TurnSpeed = 3;

    internal BezierSpline path = null!;

    /// <summary>The highest number is never drawn, unless both are equal.</summary>
    internal int minLoopCount = 1, maxLoopCount = 1;

    /// <summary>Whoever walks it does not tip over where it is steep.</summary>
    internal bool isUpright;

    private float _totalDistance, _loopTotalDistance;

    public bool IsLoop => path.Loop;

    protected override void OnCreated()
    {
        _totalDistance = path.GetTotalDistance();
        base.OnCreated();
    }

    protected override void OnStart(BaseActor target, float duration)
    {
        _loopTotalDistance = _totalDistance * Math.Max(1, Chance.Range(minLoopCount, maxLoopCount));
        base.OnStart(target, duration);
    }

    protected override void _UpdateMove(float ratio, BaseActor target)
    {
        var distance = path.Loop ? Maths.Repeat(_loopTotalDistance * ratio, _totalDistance) : _totalDistance * ratio;
        if (path.GetGroupIndexProgress(distance, out var group, out var progress))
        {
            var (body, place) = (target.Object, path.GetSplineGroupPosition(group, progress));
            var way = place - body.Position;
            var ahead = isUpright ? Turn.LookLevel(way, body.Rotation) : Turn.Look(way, body.Rotation);
            body.Rotation = Turn.Slerp(body.Rotation, ahead, TimeManager.Instance.deltaTime * TurnSpeed);
            body.Position = place;
        }
    }
}
