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
        screen.moneyUI = Row(12, gold, hearts, ruby, tickets).Named("Balances").Sized(624, 52).Pinned(Align.UpperLeft, 16, Edge).Object;
        gold.Sized(0, 52);
        screen.musicButtonObj = PaperButton(Icon(Menus.Music), screen.OnClickToggle).Named("Music").Pinned(Align.UpperRight, 16, Edge).Object;
        screen.moneyAcquireIconEffectUi = Gains.Flights(gold.Object, hearts.Object, ruby.Object, tickets.Object);
        screen.travelerCntInfo = GuestCount.Build().Pinned(Align.UpperCenter, 0, Edge + 62);
        var player = screen.BGMPlayerUI.Sized(624, 52).Pinned(Align.UpperLeft, 16, Edge).Hidden();
        var bar = Element(new Group(), screen.moneyUI, player, screen.travelerCntInfo).Named("Bar").Filling();
        return Screen(screen, bar.SlidesDown(), screen.musicButtonObj, screen.moneyAcquireIconEffectUi);
    }
}
