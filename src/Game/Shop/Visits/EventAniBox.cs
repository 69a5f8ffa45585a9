/// <summary>Sequences of a visit by their names. One that is not there lasts no time, so nobody waits for it.</summary>
public sealed class EventAniBox : Component
{
    internal Dictionary<string, FilmPlayer> eventDirectorDictionary = [];

    /// <returns>Seconds until it ends.</returns>
    public double Play(string name)
    {
        if (!eventDirectorDictionary.TryGetValue(name, out var player))
        {
            return 0;
        }

        player.Stop();
        player.Play();
        return player.Duration;
    }

    public void Stop(string name)
    {
        if (eventDirectorDictionary.TryGetValue(name, out var player))
        {
            player.Stop();
        }
    }
}
