using Brambleworks.Actor;

/// <summary>What the close look is at.</summary>
public record struct TargetViewData
{
    public TargetViewTargetType targetType;

    /// <summary>Null while nothing is looked at.</summary>
    public SceneObject? target;

    /// <summary>From its feet to what shall be in the middle.</summary>
    public Vector3 offset;

    /// <summary>Where it looked when the view began.</summary>
    public Vector3 foward;

    private Vector3 _first;
    private BaseActor? _actor;

    /// <summary>Who has left is looked for where he was at first.</summary>
    public readonly Vector3 Feet => _actor.Alive() ? _actor.RestingPoint : target.Alive() ? target.Position : _first;

    public readonly Vector3 pos => Feet + offset - new Vector3(0, Upended, 0);

    /// <summary>Who hangs by the feet has everything else below them.</summary>
    private readonly float Upended =>
        _actor.Alive() && _actor.GetAttachPivot(AttachPivotType.Head) is { } head ? 2 * _actor.targetViewOffset.Y * Math.Clamp(Feet.Y - head.Position.Y, 0, 1) : 0;

    public void UpdateTarget(TargetViewTargetType type, SceneObject target, Vector3 offset)
    {
        (targetType, this.target, this.offset) = (type, target, offset);
        (foward, _first) = (target.Forward, target.Position);
        _actor = type == TargetViewTargetType.Traveler ? target.Get<BaseActor>() : null;
    }
}
