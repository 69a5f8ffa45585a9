using Tindra.Content.Sounds;

namespace Tindra.Content;

/// <summary>The way into the content: its assembly, and the scene that every run begins with.</summary>
public static class Root
{
    /// <param name="host">The run.</param>
    /// <param name="isTestShop">The shop also has what would end the game: ruby and skips without end.</param>
    public static void Start(Host host, bool isTestShop = false)
    {
        // Nothing of the last run is needed any more.
        Cache.Clear();
        PictureData.ForgetShared();
        host.Scenes.Begin();
        Main.Instance.isTestShop = isTestShop;
    }

    /// <summary>Says why there is no game. The run ends when the player has read it.</summary>
    /// <param name="values">What the text has gaps for.</param>
    public static void Tell(Host host, string titleKey, string textKey, params object[] values)
    {
        host.Scenes.Begin(Scenes.TroubleRoom.Name);
        Localization.Instance.Init();
        UIManager.Instance.Tell(titleKey, textKey, App.Quit, values);
    }

    /// <summary>Opens the speakers. On the first start all sounds are recorded meanwhile, those first that are needed first.</summary>
    public static void Hear(Host host)
    {
        if (host.Voices.Open())
        {
            host.Voices.Recordings.Begin(SoundShelf.All, SoundShelf.Edition, host.Options.DataFolder is { } data ? Path.Combine(data, "sounds") : null);
        }
    }
}
