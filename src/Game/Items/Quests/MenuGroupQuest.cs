/// <summary>The main quest in the menu of play. Without one it stays away.</summary>
public class MenuGroupQuest : Component
{
    public void ShowQuest() => Object.Active = false;
}
