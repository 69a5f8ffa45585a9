using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>Where a traveler goes, and what it does on arrival.</summary>
public readonly struct MoveCommand
{
    /// <summary>Learns of the arrival.</summary>
    public readonly IInteractiveElement? subject;

    /// <summary>The wandering point that is gone to.</summary>
    public readonly WanderingPoint? destPoint;

    public readonly Vector3 position;

    /// <summary>Where to look on arrival.</summary>
    public readonly Vector3 direction;

    /// <summary>None keeps the pose.</summary>
    public readonly LowerBodyState arrivedState;

    public readonly bool isWanderingCommand;

    /// <summary>Arrives as it comes, without turning.</summary>
    public readonly bool stayDirection;

    public MoveCommand(IInteractiveElement subject, WanderingPoint destPoint, LowerBodyState arrivedState)
    {
        (this.subject, this.destPoint, this.arrivedState) = (subject, destPoint, arrivedState);
        (position, isWanderingCommand, stayDirection) = (destPoint.GetWorldPosition(), true, true);
    }

    public MoveCommand(IInteractiveElement subject, Vector3 position, LowerBodyState arrivedState, bool isWanderingCommand)
    {
        (this.subject, this.position, this.arrivedState, this.isWanderingCommand) = (subject, position, arrivedState, isWanderingCommand);
        stayDirection = true;
    }

    public MoveCommand(IInteractiveElement subject, Vector3 position, Vector3 direction, LowerBodyState arrivedState, bool isWanderingCommand)
    {
        (this.subject, this.position, this.direction) = (subject, position, direction);
        (this.arrivedState, this.isWanderingCommand) = (arrivedState, isWanderingCommand);
    }

    /// <summary>Nobody waits there.</summary>
    public MoveCommand(Vector3 position, Vector3 direction, LowerBodyState arrivedState) =>
        (this.position, this.direction, this.arrivedState) = (position, direction, arrivedState);
}
