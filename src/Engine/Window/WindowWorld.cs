namespace Tindra.Engine;

/// <summary>The world as the lowest layer of the window. It draws nothing while there is no camera.</summary>
public sealed class WindowWorld(Host host) : IWindowLayer
{
    private readonly WorldRenderer _renderer = new(host);

    public bool Covers => _renderer.HasPicture;

    public void Draw(WindowFrame frame) => _renderer.Draw(0, 0, frame.Width, frame.Height);

    public void Dispose() => _renderer.Dispose();
}
