using Brambleworks.Actor;

/// <summary>Buttons over travelers with a trade of their own. Nobody here has one.</summary>
public class SpecialTravelerUI : Component
{
    /// <summary>Null while no scene holds the layer.</summary>
    public static SpecialTravelerUI? Instance => Host.Current.Stage.Find<SpecialTravelerUI>();

    public void ShowSpecialTravelerUI(BaseActor traveler) { }

    public SpecialTravelerUI_Slot? GetSpecialTravelerSlotUI(BaseActor traveler) => null;
}
