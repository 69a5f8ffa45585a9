using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Knows every traveler, spot and wandering point, and sends the idle ones about.</summary>
public partial class InteractiveObjectManager : Singleton<InteractiveObjectManager>
{
    /// <summary>Once, when every controller has read the save: sends all travelers on their way.</summary>
    public void PostInitialized() { }

    public void StartCheckActorLOD(float startDelay) { }

    public void StopCheckActorLOD() { }

    /// <summary>Wakes the travelers of the ground that a camera sees.</summary>
    public void CheckIntersectArea(CameraMoveBase camera) { }

    /// <inheritdoc cref="CheckIntersectArea(CameraMoveBase)"/>
    public void CheckIntersectArea(CameraMoveData pose) { }

    public void ForceLODLevel(int forceGroupId) { }

    public void AddFixedActor(int groupIndex, BaseActor actor) { }

    /// <summary>Brings a traveler to the gate of a group.</summary>
    public void ForceRecall(int actorId, int groupIndex) { }

    /// <summary>Sends a traveler back to where there is room.</summary>
    public void ForceCallback(int actorId) { }

    /// <summary>A VIP traveler has gone.</summary>
    public void RemoveVIPActor(BaseActor actor) { }

    public void ArrivedNavGroupActor(BaseActor actor, int to) { }

    /// <summary>A new place covers wandering points of the places below it.</summary>
    public void RemoveOverlapWanderingPointsByPlace(int placeId) { }
}
