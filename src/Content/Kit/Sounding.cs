using Tindra.Content.Sounds;

namespace Tindra.Content;

/// <summary>What is heard of the interface.</summary>
public static class Sounding
{
    /// <summary>Heard whenever it is clicked and can be used.</summary>
    /// <param name="button">On its object already.</param>
    /// <param name="name">One of the sounds in <c>Sounds/EffectEvents.cs</c>.</param>
    public static T Sounds<T>(this T button, string name = "Tap") where T : Button
    {
        var sound = new CustomButtonSound { audioEvent = Heard.As(name) };
        button.Object.Attach(sound);
        button.Clicked.Always(sound.PlaySound);
        return button;
    }

    /// <summary>Heard when the screen opens and when it closes. Popups have paper of their own.</summary>
    public static T Sounds<T>(this T screen, string? open, string? close) where T : UIBase
    {
        (screen.openSoundPrefab, screen.closeSoundPrefab) = (open is null ? null : Heard.As(open), close is null ? null : Heard.As(close));
        return screen;
    }

    /// <summary>Heard whenever the object appears.</summary>
    public static T Appears<T>(this T part, string name) where T : Component =>
        part.With(new Brambleworks.Sound.AudioEventController { soundTemplate = Heard.As(name), playType = Brambleworks.Sound.SoundPlayType.AtEnable });
}
