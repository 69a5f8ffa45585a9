/*
 * Builds two short notices: a strip with one message, and up to three lines on what has grown.
 * Toast is a screen of its own made from a template, while Growth returns a hidden component that
 * its caller places. Neither strip nor lines take touches.
 */
using Tindra.Content.Sounds;
using UI;

namespace Tindra.Content.Screens.Notices;

internal static class Toasts
{
    /// <summary>A menu, not a popup: it must not hide what it speaks of.</summary>
    [Template("prefabs/ui/menu/SystemMessageUI")]
    private static SceneObject Toast()
    {
        var screen = new SystemMessageUI { uiOpenType = UIOpenType.Menu, uIDepthType = UIDepthType.High, forceTop = true, priority = Priorities.Toast, newsSound = Heard.As("Paid"), refusedSound = Heard.As("Refused") };
        var text = screen.messageText = Body();
        text.Color = Color.White;
        var strip = Paper(new PlainPaper(Theme.Ink.WithAlpha(0.86f), 30), 560, 0, new Edges(30, 18), text).Named("Body").Untouched().At(0, -262);
        return Screen(screen, strip.Pops());
    }

    /// <summary>What has grown: lines that come together and go together.</summary>
    public static PowerUpUI Growth()
    {
        // Between the counters and the pages of the menu, which speak of the same.
        const float below = 112;
        // The same 112 is needed twice with opposite signs: Pinned counts down from the upper
        // edge, while the position counts upwards. Change the constant, not one of its uses.
        var notice = new PowerUpUI { _tweenGroup = new UIShowTween(), _position = new Vector3(0, -below, 0) };
        // The slots are made once and must be in the list before the column below is built from
        // it, as the column takes what the list holds at that moment.
        for (var i = 0; i < 3; i++)
        {
            notice._listSlot.Add(GrowthLine());
        }

        var lines = Column(8, [.. notice._listSlot]).Sized(560, 0).Pinned(Align.UpperCenter, y: below).Named("Growth");
        lines.With(
            notice,
            notice._tweenGroup,
            new Group { CatchesPointer = false },
            new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = 0.2 },
            new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = 0.3 }).Hidden();
        // Waits until the column exists, since the rectangle belongs to its object.
        notice._rectTrans = Rect.On(lines.Object);
        return notice;
    }

    /// <summary>
    /// Each line has a tween group of its own, so it can play apart from the others and from the
    /// fade of the whole. It starts hidden and, when played, shrinks from 1.12 to its size, about
    /// 627 to 560 wide.
    /// </summary>
    private static PowerUpSlot GrowthLine()
    {
        var line = new PowerUpSlot { _icon = Icon((Sprite?)null, 44), _desc = WorldText(), _value = WorldText("", 28) };
        line._value.Color = Theme.RibbonTitle;
        line._tweenGroup = new UIShowTween();
        Paper(new RibbonPaper(Theme.Ink.WithAlpha(0.78f)), 560, 64, new Edges(40, 6), Row(10, line._icon, line._desc.FitWidth(), line._value.FitWidth())).Named("Line").Untouched().With(
            line,
            line._tweenGroup,
            new TweenPart("Play", TweenKind.Scale) { From = 1.12f, Duration = 0.25, Ease = Ease.OutQuad }).Hidden();
        return line;
    }
}
