/*
 * Builds the layer that floats over the areas: round gauges with a coin, and one price sign. Build
 * makes the sign at once but hands Gauge to a pool as a recipe, then puts pool, container and sign
 * under one layer component. Gauge and Price store the parts that change in fields of their own
 * components, so those can be filled in later without searching the tree.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Travel;

/// <summary>What floats over the areas. For the main screen, below its buttons.</summary>
internal static class AreaMarkers
{
    public static TravelStatusUI Build()
    {
        var layer = new TravelStatusUI { _graphicContainer = Middle(), _graphicPool = Pool(Gauge), _openUI = Price() };
        return Element(layer, layer._graphicPool, layer._graphicContainer, layer._openUI).Named("Areas in the world").Filling().Apart();
    }

    /// <summary>A coin in a ring that fills.</summary>
    private static SceneObject Gauge()
    {
        // Back to front lie a dark disc of 46, the round fill of 42 and a paper disc of 33. What
        // is left of the fill is a ring (42 - 33) / 2 = 4.5 wide, so the order of the children
        // matters.
        var slot = new TravelStatusUI_GraphicSlot { _slider = Element(new Image { Sprite = new PlainPaper(Theme.RibbonTitle.Darker(0.06f), 30), Kind = ImageKind.FilledRound }).Sized(42, 42).Untouched() };
        return Element(slot, Plain(Theme.Ink.WithAlpha(0.45f), 46, 46), slot._slider, Plain(Theme.Paper, 33, 33), Icon(Menus.Coin, 29)).Sized(46, 46).With(new Group { CatchesPointer = false }).Object;
    }

    /// <summary>The price on a little sign. While it can be paid it hops, and light spreads from it.</summary>
    private static TravelStatusUI_Open Price()
    {
        var sign = new TravelStatusUI_Open
        {
            // As large from afar as from nearby.
            _scaleOffset = -0.015f,
            _reach = 240,
            _ableBgColor = Theme.Good,
            _ableFontColor = Theme.LettersOn(Theme.Good),
            _disableBgColor = Theme.Disabled,
            _disableFontColor = Theme.LettersOn(Theme.Disabled),
        };
        var price = ButtonText("", 23);
        price.MinSize = 14;
        sign._tfPrice = Told(price);
        sign._icon = Element(new Image());
        sign._bg = Plain(Color.White, 140, 40, 20);
        sign._bgLine = Element(new Image { Sprite = new LinePaper(Color.White, 24, 4, Stitched: false) }).Sized(100, 100).Untouched();
        var hop = new TweenPart("Loop", TweenKind.Move) { To = (0, 9), Duration = 0.8, Ease = Ease.InOutSine, Loops = -1, ThereAndBack = true };
        TweenPart[] spread =
        [
            new("Loop", TweenKind.Scale) { From = 0.9f, To = 1.6f, Duration = 2.2, Ease = Ease.OutSine, Loops = -1 },
            new("Loop", TweenKind.Fade) { From = 0.9f, To = 0, Duration = 2.2, Ease = Ease.InSine, Loops = -1 },
        ];
        // The sign holds the same three tweens that are attached below, the hop to the body and
        // the spread to the light. Copies would leave it holding tweens that move nothing.
        sign._anims = [hop, .. spread];
        // The body has no size, so its children are placed around one point. The price plate, 40
        // high at -64, reaches up to -44 and so overlaps the picture, which ends at -50, by 6.
        var body = Element(new Group(),
            // At rest it is hidden by the picture.
            Element(new Image { Sprite = new PlainPaper(Color.Hex("FFF0B8"), 26) }).Sized(100, 100).Untouched().With(spread),
            Element(new Image { Sprite = new CardPaper(Theme.Paper, 24, 5) }).Sized(100, 100).Untouched(),
            Photo(sign._icon, 86),
            sign._bgLine,
            sign._bg.At(0, -64).Add(Icon(Menus.Coin, 32).At(-52, 0), price.At(12, 0))).Named("Body").Sized(0, 0).At(0, 30).With(hop);
        // The touch area belongs to the outer element and only the body hops and scales, so the
        // place to press stays still.
        return Element(sign, body).With(new TouchArea(), new Group(), new ButtonEX(sign.OnClickOpenTravelSellUI), new UIButtonScale { scaleTarget = body.Object }).Sized(140, 160).Tagged("Tag_AreaPriceBtn").With(new HudPaper()).Hidden();
    }
}
