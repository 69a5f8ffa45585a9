using Brambleworks.Actor;

/// <summary>How happy a traveler is. It is as happy as it came: level 0.</summary>
public class HappinessLevel
{
    public int GetHappinessLevel => 0;

    public bool IsMaxLevel => false;

    public void Init(BaseActor baseActor) { }
}
