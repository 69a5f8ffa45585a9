using System.Numerics;

namespace Tindra.Engine;

/// <summary>Where the game's screen lies in the real window: evenly scaled and centered, with bars beside it.</summary>
/// <param name="Left">Device pixels from the window's left edge to the picture.</param>
/// <param name="Top">Device pixels from the window's upper edge to the picture.</param>
/// <param name="Scale">Device pixels to a unit.</param>
public readonly record struct WindowFrame(int WindowWidth, int WindowHeight, int Left, int Top, int Width, int Height, float Scale)
{
    public static WindowFrame Fit(int windowWidth, int windowHeight, Vector2 screen)
    {
        var scale = MathF.Min(windowWidth / screen.X, windowHeight / screen.Y);
        var (width, height) = ((int)MathF.Round(screen.X * scale), (int)MathF.Round(screen.Y * scale));
        return new WindowFrame(windowWidth, windowHeight, (windowWidth - width) / 2, (windowHeight - height) / 2, width, height, scale);
    }

    public bool FillsWindow => (Width, Height) == (WindowWidth, WindowHeight);

    /// <summary>Whether a window pixel, y down, lies on the picture and not on the bars.</summary>
    public bool Contains(Vector2 pixel) =>
        pixel.X >= Left && pixel.Y >= Top && pixel.X < Left + Width && pixel.Y < Top + Height;

    /// <summary>From a window pixel, y down, to units of the game's screen, y up; the nearest point strictly inside it.</summary>
    public Vector2 ToScreen(Vector2 pixel)
    {
        var x = Math.Clamp(pixel.X - Left, 0, Width - 1);
        var y = Math.Clamp(pixel.Y - Top, 0, Height - 1);
        return new Vector2(x, Height - 1 - y) / Scale;
    }
}

/// <summary>Something that draws into the window, over what was drawn before it.</summary>
public interface IWindowLayer : IDisposable
{
    /// <summary>It will fill the frame: nobody sees what was there before.</summary>
    bool Covers => false;

    void Draw(WindowFrame frame);
}
