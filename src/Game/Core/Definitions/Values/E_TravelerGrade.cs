namespace DefsValue;

/// <summary>How rare a traveler is.</summary>
public enum E_TravelerGrade
{
    Normal,
    Epic,
    Vip,
}
