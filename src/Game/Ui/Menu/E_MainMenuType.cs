/// <summary>Pages of the sliding main menu.</summary>
public enum E_MainMenuType
{
    BaseCamp = 0,
    Talent = 1,
    TravelArea = 2,
    LandMark = 3,
}
