/*
 * Builds the title screen in code: haze at the upper and lower edge, the logo, a breathing
 * invitation and one touch area that fills everything. Build makes the TitleUI first, hands it the
 * parts it keeps, then passes the layers to Screen, with the touch area last. The fades come from
 * Enters and Leaves, which share the tween names "Open" and "Close" across the layers.
 */
using Tindra.Content.Icons;
using Tindra.Content.Sounds;
using UI;

namespace Tindra.Content.Screens.Opening;

/// <summary>The name over the living camp, and one thing to do.</summary>
internal static class TitleScreen
{
    [Template("prefabs/ui/common/TitleUI")]
    private static SceneObject Build()
    {
        var screen = new TitleUI { uiOpenType = UIOpenType.Menu, uIDepthType = UIDepthType.Middle };
        screen._titleLogo = Icon((Sprite?)null).Sized(600, 220).Named("Logo").Pinned(Align.UpperCenter, 0, 130);
        screen._titleLogo.KeepsShape = false;
        var haze = Element(new Group(), Haze(above: true, 460), Haze(above: false, 420)).Named("Haze").Filling();
        screen._bgImgs = [haze.Object];
        // Delay and length add up: haze is in after 0.8 seconds, the logo's fade after 1.0 and its
        // move after 1.2, the invitation after 1.5.
        haze.With(Enters(0, 0.8), Leaves(0.5));

        // The first touch lights the lamp.
        var touch = new ButtonEX(screen.OnClickStartGame);
        // One button serves three places: the screen's field, the touch area, and Call, which ties
        // the sound to its click.
        screen.startTouchPanelBtn = touch;
        return Screen(screen,
            haze,
            screen._titleLogo.With(new Group(), Enters(0.2, 0.8), Leaves(0.4), new TweenPart("Open", TweenKind.Move) { From = new Vector2(0, 26), Delay = 0.2, Duration = 1, Ease = Ease.OutCubic }),
            Invitation(),
            Element(new TouchArea()).Named("Start").Filling().With(touch, Call(touch)));
    }

    /// <summary>It breathes, so that one sees where to go on.</summary>
    private static Component Invitation()
    {
        var text = WorldText("local_title_light", 38);
        var row = Row(14, Icon(Things.Lantern, 62), text.FitWidth()).FitWidth().Named("Light the lamp");
        row.With(new TweenPart("Breathe", TweenKind.Scale) { From = 1, To = 1.05f, Duration = 1.4, Ease = Ease.InOutSine, Loops = -1, ThereAndBack = true, AutoPlay = true });
        // The fades sit on this outer element and the breathing on the row inside, so neither
        // tween touches the other's object.
        return Element(new Group(), row).Sized(600, 80).Pinned(Align.LowerCenter, 0, 120).With(Enters(0.9, 0.6), Leaves(0.3));
    }

    private static CustomButtonSound Call(ButtonEX touch)
    {
        var call = new CustomButtonSound { audioEvent = Heard.As("LampCall") };
        touch.Clicked.Always(call.PlaySound);
        return call;
    }

    private static TweenPart Enters(double delay, double seconds) => new("Open", TweenKind.Fade) { From = 0, Delay = delay, Duration = seconds };

    private static TweenPart Leaves(double seconds) => new("Close", TweenKind.Fade) { To = 0, Duration = seconds };

    /// <summary>Warm air at an edge of the screen.</summary>
    private static Image Haze(bool above, float height) => EdgeShade(Theme.Paper.WithAlpha(0.6f), above, height);
}
