/*
 * Builds the bar of counters with its music button, guest count and the layer of flying gains. The
 * counters and the music player are two faces in one box, each with a "Flip" tween, and the player
 * starts hidden. The counters are made first because the gains layer needs their scene objects.
 */
using Tindra.Content.Icons;
using Tindra.Content.Screens.Economy;
using Tindra.Content.Screens.Travel;
using UI;

namespace Tindra.Content.Screens.Hud;

/// <summary>The counters above everything, with the music player on their other side.</summary>
internal static class TopScreen
{
    private const float Edge = 18;

    [Template("prefabs/ui/menu/TopUI")]
    private static SceneObject Build()
    {
        var (gold, hearts, ruby, tickets) = (Counters.Gold(), Counters.Hearts(), Counters.Ruby(), Counters.Tickets());
        var screen = new TopUI { uiOpenType = UIOpenType.Menu, uIDepthType = UIDepthType.High, BGMPlayerUI = MusicPlayer.Build() };
        var balances = Row(12, gold, hearts, ruby, tickets).Named("Balances").Filling().With(Turn());
        screen.moneyUI = balances.Object;
        gold.Sized(0, 52);
        screen.musicButtonObj = PaperButton(Icon(Menus.Music), screen.OnClickToggle).Named("Music").Pinned(Align.UpperRight, 16, Edge).With(new HudPaper()).Object;
        // Takes the counters' objects in the same order as the row shows them. The layer stays
        // outside the lamplit group, beside it on the screen.
        screen.moneyAcquireIconEffectUi = Gains.Flights(gold.Object, hearts.Object, ruby.Object, tickets.Object);
        screen.travelerCntInfo = GuestCount.Build().Pinned(Align.UpperLeft, 16, 84);
        // Both faces fill this one box of 624 by 52, so either can replace the other without
        // moving anything.
        var faces = Element(new Group(), balances, screen.BGMPlayerUI.Filling().With(Turn()).Hidden()).Named("Faces").Sized(624, 52).Pinned(Align.UpperLeft, 16, Edge);
        var bar = Element(new Group(), faces, screen.musicButtonObj, screen.travelerCntInfo).Named("Bar").Filling();
        var light = Element(new Group(), bar.SlidesDown()).Named("Light").Filling().With(new Lamplight());
        return Screen(screen, light, screen.moneyAcquireIconEffectUi);
    }

    /// <summary>The face that comes turns up about its middle.</summary>
    private static TweenPart Turn() => new("Flip", TweenKind.Scale) { From = (1, 0, 1), Duration = 0.3, Ease = Ease.OutBack };
}
