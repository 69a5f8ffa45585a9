/// <summary>The page of the main menu that lists the areas.</summary>
public partial class Menu_TravelArea : BaseMenu
{
    public override E_MainMenuType MenuType => E_MainMenuType.TravelArea;

    /// <summary>Scrolls to the area and unfolds its row.</summary>
    public void OpenSellInfoSlotWithPosition(int travelId) { }
}
