namespace Tindra.Engine;

/// <summary>A part of the screen in pixels, from its lower left corner.</summary>
public readonly record struct ScreenArea(float X, float Y, float Width, float Height);
