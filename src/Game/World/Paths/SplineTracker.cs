/// <summary>Goes round a track for ever, with even speed, by the game's clock.</summary>
public class SplineTracker : Component
{
    private const float TurnSpeed = 3;

    internal BezierSpline? path;

    /// <summary>Seconds of game time for one round.</summary>
    internal float duraion = 10;

    private float _totalDistance;
    private double _startime;

    /// <summary>The share of the current round.</summary>
    public float Ratio { get; private set; }

    protected override void OnCreated()
    {
        _totalDistance = path?.GetTotalDistance() ?? 0;
        _startime = TimeManager.Instance.time;
    }

    protected override void OnUpdate()
    {
        if (path is null || duraion <= 0)
        {
            return;
        }

        Ratio = (float)((TimeManager.Instance.time - _startime) % duraion / duraion);
        if (path.GetGroupIndexProgress(_totalDistance * Ratio, out var group, out var progress))
        {
            var place = path.GetSplineGroupPosition(group, progress);
            Object.Rotation = Turn.Slerp(Object.Rotation, Turn.Look(place - Object.Position, Object.Rotation), TimeManager.Instance.deltaTime * TurnSpeed);
            Object.Position = place;
        }
    }
}
