namespace Tindra.Engine;

/// <summary>The world as the lowest layer of the window. It draws nothing while there is no camera.</summary>
public sealed class WindowWorld(Host host) : IWindowLayer
{
    private readonly WorldRenderer _renderer = new(host);

    public bool Covers => _renderer.HasPicture;

    public void Draw(WindowFrame frame) => _renderer.Draw(frame.Left, frame.WindowHeight - frame.Top - frame.Height, frame.Width, frame.Height);

    public void Dispose() => _renderer.Dispose();
}
