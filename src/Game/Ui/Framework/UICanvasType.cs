/// <summary>The canvas that a screen was made for.</summary>
public enum UICanvasType
{
    Overlay = 0,
    Camera = 1,
}
