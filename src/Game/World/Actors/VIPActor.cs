namespace Brambleworks.Actor;

/// <summary>The body of a VIP traveler. It behaves like everybody's.</summary>
public class VIPActor : BaseActor
{
    /// <summary>Others may come and greet it.</summary>
    public bool EnableActorInteraction => false;

    /// <summary>The thing that it carries with it.</summary>
    public void SetVisibleAcionAccessory(bool visible) { }
}
