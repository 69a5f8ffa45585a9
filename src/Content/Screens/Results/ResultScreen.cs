/*
 * Builds the result popup and hands the parts that change at run time to a single CommonResultUI.
 * Build makes that object first, because Words and Buttons both store their labels, scroll and
 * buttons in it and bind its handlers. The panels and the text go into the card, while the buttons
 * stand beside it in a group of their own, so they can stay hidden while the card is already up.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Results;

/// <summary>Something new: the world shows it above, a card tells of it below.</summary>
internal static class ResultScreen
{
    private const float CardWidth = 640, ThreeLines = 120;

    [Template("prefabs/ui/menu/CommonResultUI")]
    private static SceneObject Build()
    {
        var screen = new CommonResultUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, IsTouchCanOff = true }.Sounds("Reward", "Close");
        // Four slots, of which the last holds no panel: code that walks this array must allow for
        // null, as the loop below does.
        screen._commonResultUI_Bases = [ResultPanels.Traveler(), ResultPanels.Place(), ResultPanels.Landmark(), null];
        var card = StitchedCard(CardWidth).Named("Body").Pinned(Align.LowerCenter, 0, 160);
        foreach (var panel in screen._commonResultUI_Bases)
        {
            card.Add(panel?.Object);
        }

        card.Add(Words(screen));
        // The buttons come when the game says so, but go with the card.
        return Screen(screen, Cover(), card.SlidesUp(700), Element(new Group(), Buttons(screen)).Named("Buttons").Filling().Fades());
    }

    /// <summary>A small window onto the text, with a hint when there is more below.</summary>
    private static Group Words(CommonResultUI screen)
    {
        var text = screen._descriptionText = Body();
        var scroll = screen._descriptionScroll = Scroll(Column(text)).Filling();
        // Runs on every change of the scroll, not on a click, whatever the handler's name
        // suggests.
        scroll.Changed.Always(_ => screen.OnClickBtnScroll());
        var (above, below) = (Shade(true), Shade(false));
        var arrow = Icon(Signs.Down, 26).Pinned(Align.LowerCenter, 0, -27).Named("More");
        (screen._descTopShadowObj, screen._descBottomShadowObj, screen._descArrowObj) = (above.Object, below.Object, arrow.Object);
        // The scroll comes first, so the shades and the arrow lie over the text.
        var window = Element(new Group(), scroll, above, below, arrow).Sized(0, ThreeLines).Named("Words");
        screen._descriptionScrollRt = Rect.On(window.Object);
        return window;
    }

    private static LineGroup Buttons(CommonResultUI screen)
    {
        var picture = PlainButton("local_result_picture", screen.OnClickBtnPicture, Theme.Sand);
        screen._pictureButton = picture.Object;
        var buttons = Row(20,
            picture,
            PlainButton("local_common_confirm", () => screen.OnClickBtnConfirm(false)).Tagged("Tag_ResultConfirmBtn")).Sized(CardWidth - 40, 0).Pinned(Align.LowerCenter, 0, 50);
        screen._bottomButtonGroup = buttons.Object;
        // Both parts are named "Enter" and so play together; the fade ends at 0.25, before the
        // move settles at 0.35.
        return buttons.With(
            new Group(),
            new TweenPart("Enter", TweenKind.Move) { From = new Vector2(0, -40), Duration = 0.35, Ease = Ease.OutBack },
            new TweenPart("Enter", TweenKind.Fade) { From = 0, Duration = 0.25 }).Hidden();
    }

    /// <summary>The text goes on behind the paper's edge.</summary>
    private static Image Shade(bool above) => EdgeShade(Color.Lerp(Theme.Paper, Theme.PaperShade, above ? 0.1f : 0.4f), above, 30);
}
