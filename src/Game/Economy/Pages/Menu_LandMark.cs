/// <summary>The page of the main menu for landmarks. It is blank.</summary>
public class Menu_LandMark : BaseMenu
{
    public override E_MainMenuType MenuType => E_MainMenuType.LandMark;
}
