/*
 * Builds the music player: the title above a bar with a time at either end, between two buttons
 * that call the player's own OnPrev and OnNext. Labels and bar are the same objects that
 * BGMPlayerUI holds, so what it writes to them shows here.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Hud;

/// <summary>What is playing, how far it is, and the way to the next piece.</summary>
internal static class MusicPlayer
{
    /// <summary>
    /// The triangles overlap from 32 to 34, which leaves no gap between them.
    /// </summary>
    private static readonly Sprite Next = new("Next piece", static pen =>
    {
        pen.Cut("M12 14 L34 32 L12 50Z", Hues.Teal, 4);
        pen.Cut("M32 14 L54 32 L32 50Z", Hues.Teal, 4);
    });

    private static readonly Sprite Previous = new("Previous piece", static pen =>
    {
        pen.Cut("M32 14 L10 32 L32 50Z", Hues.Teal, 4);
        pen.Cut("M52 14 L30 32 L52 50Z", Hues.Teal, 4);
    });

    public static BGMPlayerUI Build()
    {
        var player = new BGMPlayerUI { title = Text("", Font.Title, 20, Theme.Ink), currentTIme = Time(), duration = Time(), playingSlider = Progress(color: Theme.Blue, height: 10) };
        var middle = Column(-5, player.title, Row(8, player.currentTIme, player.playingSlider, player.duration));
        var row = Row(12, IconButton(Icon(Previous), player.OnPrev, 40).Named("Previous"), middle, IconButton(Icon(Next), player.OnNext, 40).Named("Next")).Filling(new Edges(14, 1, 14, 7));
        return Element(player, Element(new Image { Sprite = new CardPaper(Theme.Paper, 26) }).Filling().Untouched(), row);
    }

    /// <summary>
    /// A fixed width keeps the bar from moving as the digits change.
    /// </summary>
    private static Label Time() => Text("00:00", Font.Label, 16, Theme.InkSoft).Sized(50, 20);
}
