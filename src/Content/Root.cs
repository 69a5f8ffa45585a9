using Tindra.Content.Sounds;

namespace Tindra.Content;

/// <summary>The way into the content: its assembly, and the scene that every run begins with.</summary>
public static class Root
{
    public static void Start(Host host) => host.Scenes.Begin();

    /// <summary>Opens the speakers. On the first start all sounds are recorded meanwhile, those first that are needed first.</summary>
    public static void Hear(Host host)
    {
        if (host.Voices.Open())
        {
            host.Voices.Recordings.Begin(SoundShelf.All, SoundShelf.Edition, Cache.Folder is { } cache ? Path.Combine(cache, "sounds") : null);
        }
    }
}
