/// <summary>The button over one traveler.</summary>
public class SpecialTravelerUI_Slot : Component
{
    /// <summary>Looks whether the server can be reached.</summary>
    public void CheckNetworkState() { }
}
