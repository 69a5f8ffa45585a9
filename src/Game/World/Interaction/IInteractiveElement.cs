using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>
/// Whoever travelers have to do with: a spot, another traveler, or the registry, while they only wander. One meeting runs through the operations in their order here.
/// </summary>
public interface IInteractiveElement
{
    /// <summary>Somebody new may come now.</summary>
    bool IsInteractable { get; }

    /// <summary>Seconds of game time until the same traveler may come again. 0 or less: at once.</summary>
    float InteractionInterval { get; }

    /// <summary>The group of connected ground that it stands in.</summary>
    int CurNavGroupId { get; }

    InteractionType InteractionObejctType { get; }

    SceneObject GetSceneObject();

    /// <summary>Tells the traveler where to go.</summary>
    void RequestMovement(BaseActor actor);

    /// <summary>The traveler has arrived.</summary>
    /// <returns>True when it may begin now.</returns>
    bool ReserveInteraction(BaseActor actor);

    /// <summary>Gives the traveler something to do.</summary>
    void RequestAction(BaseActor actor);

    /// <summary>The traveler has done everything.</summary>
    void ReleaseActor(BaseActor actor);

    /// <summary>The traveler is called away: forget it at once.</summary>
    void ForceReleaseActor(BaseActor actor);
}
