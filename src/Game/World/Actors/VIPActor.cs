using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>The body of a VIP traveler. It behaves like everybody's.</summary>
public class VIPActor : BaseActor
{
    public override bool EnableActorInteraction => false;

    /// <summary>The thing that it carries with it.</summary>
    public void SetVisibleAcionAccessory(bool visible) { }

    /// <summary>A spot calls.</summary>
    public void PushRequestMovemnt(BaseSpot spot) => spot.RequestMovement(this);
}
