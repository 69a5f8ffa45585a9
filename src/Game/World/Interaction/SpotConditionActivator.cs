namespace Brambleworks.Interaction;

/// <summary>Opens spots under a condition. They stay as the scene has them.</summary>
public class SpotConditionActivator : Component
{
    /// <summary>A VIP traveler has come.</summary>
    public void UpdateVIPActor(int id) { }
}
