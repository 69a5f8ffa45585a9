namespace DefsValue;

/// <summary>Modes of the menu.</summary>
public enum E_MenuMode
{
    Normal,
    Camera,
    ObjectPlace,
}
