namespace DefsValue;

/// <summary>Places that a shortcut leads to.</summary>
public enum E_ShortcutType
{
    BaseCamp,
    Talent,
    TravelArea,
    LandMark,
    Traveler,
    CameraMode,
    TravelTarget,
}
