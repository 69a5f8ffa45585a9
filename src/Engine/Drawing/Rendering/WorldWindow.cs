using Raylib_cs;

namespace Tindra.Engine;

/// <summary>A bare window with nothing but the world in it, for tools.</summary>
internal sealed class WorldWindow : IDisposable
{
    private readonly WorldRenderer _renderer;
    private readonly int _width, _height;

    private WorldWindow(Host host, int width, int height) => (_renderer, _width, _height) = (new WorldRenderer(host), width, height);

    public int DrawCalls => _renderer.DrawCalls;

    /// <returns>Null where there is no screen; the log says so.</returns>
    public static WorldWindow? Open(Host host, int width, int height)
    {
        if (!WorldPhoto.OpenWindow(width, height, hidden: false))
        {
            return null;
        }

        return new WorldWindow(host, width, height);
    }

    public void Draw()
    {
        Raylib.BeginDrawing();
        _renderer.Draw(0, 0, _width, _height);
        Raylib.EndDrawing();
    }

    public void Dispose()
    {
        _renderer.Dispose();
        Raylib.CloseWindow();
    }
}
