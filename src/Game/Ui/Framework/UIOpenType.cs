namespace UI;

/// <summary>Popups stand on a stack: closing one brings the one below back.</summary>
public enum UIOpenType
{
    Menu = 0,
    Popup = 1,
}
