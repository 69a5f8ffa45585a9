/// <summary>A continent, should the world ever have more than one. It has nothing to stop and nothing to go on with.</summary>
public sealed class ContinentialData
{
    public void Resume() { }

    public void Pause() { }
}
