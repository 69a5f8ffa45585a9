namespace Brambleworks.Sound;

/// <summary>A sound with its ways of being played.</summary>
public partial class AudioEvent : Component
{
    public void ForcePlay2D() { }

    public void Stop() { }
}
