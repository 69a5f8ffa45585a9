using System.Numerics;

namespace Tindra.Engine;

/// <summary>The picture in the real window, which it fills.</summary>
/// <param name="Width">Device pixels.</param>
/// <param name="Height">Device pixels.</param>
/// <param name="Scale">Device pixels to a unit of the game's screen.</param>
public readonly record struct WindowFrame(int Width, int Height, float Scale)
{
    /// <summary>Whether a window pixel, y down, lies in the window: a mouse may be held beyond its edge.</summary>
    public bool Contains(Vector2 pixel) => pixel.X >= 0 && pixel.Y >= 0 && pixel.X < Width && pixel.Y < Height;

    /// <summary>From a window pixel, y down, to units of the game's screen, y up; the nearest point strictly inside it.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new Vector2(Math.Clamp(pixel.X, 0, Width - 1), Height - 1 - Math.Clamp(pixel.Y, 0, Height - 1)) / Scale;
}

/// <summary>Something that draws into the window, over what was drawn before it.</summary>
public interface IWindowLayer : IDisposable
{
    /// <summary>It will fill the frame: nobody sees what was there before.</summary>
    bool Covers => false;

    void Draw(WindowFrame frame);
}
