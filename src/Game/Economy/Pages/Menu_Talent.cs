/// <summary>The page of the main menu for talents. It is blank.</summary>
public class Menu_Talent : BaseMenu
{
    public override E_MainMenuType MenuType => E_MainMenuType.Talent;
}
