using Brambleworks;
using Brambleworks.Actor;

/// <summary>Carries a traveler along an arc. It looks wherever it looked.</summary>
public class BezierMovementBehavior : MovableActorBehavior
{
    /// <summary>Where the arc ends; it may move.</summary>
    internal SceneObject? destinationPivot;

    /// <summary>How far the middle of the arc is pulled up. The arc itself rises half as much.</summary>
    internal float height = 2;

    internal EaseType easeType = EaseType.easeInQuad;

    /// <summary>Starts there instead of where the traveler is.</summary>
    internal SceneObject? departurePivot;

    internal SceneObject? middlePivot;
    internal bool useDeparturePivot, useMiddlePivot;

    private EaseFunctions.EasingFunction _easeFunc = EaseFunctions.GetEasingFunction(EaseType.Linear);
    private Vector3 _from, _middlePosition;

    public bool IsUsingDeparture => useDeparturePivot;

    public bool IsUsingMiddle => useMiddlePivot;

    protected override void OnCreated()
    {
        base.OnCreated();
        _easeFunc = EaseFunctions.GetEasingFunction(easeType);
    }

    protected override IEnumerable<Wait> _PlayMoavableAction(float duration, BaseActor target)
    {
        Aim(target);
        return base._PlayMoavableAction(duration, target);
    }

    protected override void _UpdateMove(float ratio, BaseActor target)
    {
        if (destinationPivot is { } end)
        {
            target.Object.Position = Bezier.GetPoint(_from, _middlePosition, end.Position, _easeFunc(0, 1, ratio));
        }
    }

    protected void Aim(BaseActor target)
    {
        _from = useDeparturePivot && departurePivot is { } start ? start.Position : target.Object.Position;
        _middlePosition = useMiddlePivot && middlePivot is { } middle ? middle.Position
            : (_from + (destinationPivot?.Position ?? _from)) / 2 + new Vector3(0, height, 0);
    }
}
