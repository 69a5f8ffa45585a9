/*
 * Moves the target to the position and rotation of destinationPivot as soon as the matching action
 * starts; without a pivot it stays where it is.
 */
using Brambleworks.Actor;

/// <summary>Puts a traveler somewhere else at once.</summary>
public class TeleportMovementBehavior : TargetActionBehavior
{
    internal SceneObject? destinationPivot;

    protected override void OnStart(BaseActor target, float duration)
    {
        if (destinationPivot is { } there)
        {
            target.Object.Place(there.Position, there.Rotation);
        }
    }
}
