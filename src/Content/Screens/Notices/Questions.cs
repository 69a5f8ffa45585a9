/*
 * Builds two popups that ask the player something: a general question with one or two buttons, and
 * the request for a review. Each builder creates the screen's component first, since the buttons
 * take their handlers from it, and then stores the groups it can switch between in that
 * component's fields.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Notices;

internal static class Questions
{
    [Template("prefabs/ui/common/CommonPopUpUI")]
    private static SceneObject Question()
    {
        var screen = new CommonPopupUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.High, forceTop = true, priority = Priorities.Question };
        // Both rows confirm through the same handler, but each has its own text, so a new wording
        // must reach the one that is shown.
        var one = Row(PlainButton(screen._oneConfirmTxt = ButtonText(), screen.OnClickConfirm));
        var two = Row(20, PlainButton("local_common_cancel", screen.OnClickCancel, Theme.Sand), PlainButton(screen._twoConfirmTxt = ButtonText(), screen.OnClickConfirm));
        (screen._oneButtonGroup, screen._twoButtonGroup) = (one.Object, two.Object);
        return Screen(screen,
            Veil().Fades(),
            Popup(Icon(Things.Lantern), screen._titleTxt = Title(), screen._detailTxt = Body(), Space(height: 8), one, two).Pops());
    }

    [Template("prefabs/ui/menu/ReviewPopupUI")]
    private static SceneObject Review()
    {
        var screen = new ReviewPopupUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle };
        // Three panels share one card, picture and title. In the first, each answer opens a
        // further panel; in the other two, the sand-coloured button closes the whole popup and
        // does not lead back.
        var asks = Panel(
            Body("local_review_desc"),
            PlainButton("local_review_no", screen.OnClikcOpenSuggestion, Theme.Sand),
            PlainButton("local_review_yes", screen.OnClickOpenReveiw));
        var review = Panel(
            Body("local_review_write_desc"),
            PlainButton("local_common_cancel", screen.Close, Theme.Sand),
            PlainButton("local_review_write", screen.OnClickRevew));
        var letter = Panel(
            Body("local_review_suggest_desc"),
            PlainButton("local_common_cancel", screen.Close, Theme.Sand),
            PlainButton("local_review_suggest", screen.OnClickSuggestion));
        (screen._objNormal, screen._objReveiw, screen._objSuggestion) = (asks, review, letter);
        return Screen(screen, Veil().Fades(), Popup(Icon(Menus.Heart), Title("local_review_title"), asks, review, letter).Pops());
    }

    /// <summary>
    /// The order of the buttons is fixed here: the one that declines comes first, the wished one
    /// second.
    /// </summary>
    private static SceneObject Panel(Label text, ButtonEX safe, ButtonEX wished) => Column(20, text, Row(20, safe, wished))
        .With(new Group(), new TweenPart("Open", TweenKind.Fade) { From = 0, Duration = 0.25 }).Object;
}
