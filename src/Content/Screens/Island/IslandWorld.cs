/*
 * Builds the controls that float over the island and the popup that offers more land. Layer joins
 * a pool of round buttons, made by Way, with a single sign from Price; Offer is a separate screen
 * bound to its prefab path by the Template attribute. The builders share a pattern: create the
 * game component, fill its fields with the pieces being made, then pass it to Element so that it
 * sits on the object it steers. Texts and sprites mostly start empty, for the components to fill.
 */
using Tindra.Content.Icons;
using Tindra.Content.Screens.Travel;
using UI;
using static Tindra.Content.Screens.Economy.CostButtons;

namespace Tindra.Content.Screens.Island;

/// <summary>Buttons over the island, and the card that offers more of it.</summary>
internal static class IslandWorld
{
    private const int Rewards = 3;

    public static DecoHudUI Layer()
    {
        // The pool receives Way itself as its factory, not a finished button. Container, pool and
        // sign go both into the fields and into the Element call below, so the component steers
        // the same objects that are in the tree.
        var layer = new DecoHudUI { _graphicContainer = Middle(), _graphicPool = Pool(Way), _decoPlaceOpenUI = Price() };
        return Element(layer, layer._graphicPool, layer._graphicContainer, layer._decoPlaceOpenUI).Named("Island in the world").Filling().Apart();
    }

    /// <summary>To the workshop, or to the bell.</summary>
    private static SceneObject Way()
    {
        // The slot has to exist before the disc, because the disc writes its quest mark into the
        // slot and the button calls the slot's click method.
        var (slot, mark) = (new DecoObjectFuncUI_Slot { _icon = Icon((Sprite?)null, 50).At(0, 2), _reach = 60 }, Badge());
        slot.newMarkObj = mark.Object;
        var disc = Element(new Image { Sprite = new CardPaper(Theme.Paper, 37, 5) }, slot._icon, mark).Sized(74, 74).Untouched().Serves(37, E_QuestTermType.DecoInviteTraveler, out slot._questMark);
        // Only the disc is the scale target, so the 84 wide object that takes the touch keeps its
        // size while the 74 wide disc shrinks or grows.
        return Element(slot, disc).With(new TouchArea(), new Group(), new ButtonEX(slot.OnClickSlot), new HudPaper { Floats = true }, new UIButtonScale { scaleTarget = disc.Object }).Sized(84, 84).Named("Way").Object;
    }

    private static DecoPlaceOpenUI Price()
    {
        var sign = new DecoPlaceOpenUI { _scaleOffset = -0.015f, _reach = 240 };
        (sign._ableBgColor, sign._disableBgColor, sign._disableFontColor) = (Theme.Good, Theme.Disabled.Darker(0.1f), Color.White.WithAlpha(0.9f));
        sign._tfPrice = ButtonText("", 22);
        sign._icon = Element(new Image());
        sign._bg = Plain(Color.White, 140, 40, 20);
        sign._bgLine = Element(new Image { Sprite = new LinePaper(Color.White, 24, 4, Stitched: false) }).Sized(96, 96).Untouched();
        // One and the same tween is listed in _anims and attached to the body below. Two separate
        // instances would leave the sign steering a movement that nobody sees.
        var hop = new TweenPart("Loop", TweenKind.Move) { To = (0, 9), Duration = 0.8, Ease = Ease.InOutSine, Loops = -1, ThereAndBack = true };
        sign._anims = [hop];
        // The body has no size of its own and serves as a point around which picture, frame and
        // price are placed. Hop and button scale both act on it, so they move together.
        var body = Element(new Group(),
            Element(new Image { Sprite = new CardPaper(Theme.Paper, 24, 5) }).Sized(96, 96).Untouched(),
            Photo(sign._icon, 84),
            sign._bgLine.Serves(24, E_QuestTermType.DecoPlaceExpand),
            sign._bg.At(0, -62).Add(Icon(Menus.Heart, 30).At(-50, 0), sign._tfPrice.Sized(92, 34).At(14, 0))).Named("Body").Sized(0, 0).At(0, 30).With(hop);
        // Starts hidden and has to be shown by other code. The touch size of 140 by 160 is set
        // here, since the body measures 0 by 0.
        return Element(sign, body).With(new TouchArea(), new Group(), new ButtonEX(sign.OnClickOpenPlaceUI), new UIButtonScale { scaleTarget = body.Object }).Sized(140, 160).Named("More island").With(new HudPaper()).Hidden();
    }

    [Template("prefabs/ui/menu/CustomizePlaceExpandUI")]
    private static SceneObject Offer()
    {
        var screen = new CustomizePlaceExpandUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, _icon = Element(new Image()) };
        // The plain texts are kept beside their Told versions: the screen writes through the
        // latter, the layout below needs the former.
        var (name, guests, pieces) = (Title(), Number(), Number());
        (screen._tfName, screen._tfInviteValue, screen._tfPointValue) = (Told(name), Told(guests), Told(pieces));
        // The slots are made before the card, because the card spreads this list into its last
        // row. Screen and row must hold the same objects.
        screen._listSlot = [.. Enumerable.Range(0, Rewards).Select(static _ => AreaOffer.Reward())];
        screen._btnOpenButton = CostButton(new UpgradeButton_Click(), ButtonNote("local_deco_expand_title"), Theme.Good, 256, 104).Serves(28, E_QuestTermType.DecoPlaceExpand);
        return Screen(screen, Cover(), AreaOffer.LandCard(screen._icon, AreaOffer.NotNow(screen.Close), screen._btnOpenButton,
            name,
            Row(10, Icon(Menus.Travelers, 38), Label("local_deco_expand_guests").FitWidth(), guests.FitWidth()),
            Row(10, Icon(Things.Island, 38), Label("local_deco_expand_pieces").FitWidth(), pieces.FitWidth()),
            Row(18, [Label("local_place_brings").FitWidth(), .. screen._listSlot])).Pops());
    }
}
