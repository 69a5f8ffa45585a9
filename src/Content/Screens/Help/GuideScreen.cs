/*
 * Builds the help popup: one page in the middle, a row of three as tips, and a single button with
 * a time bar that serves both. Page makes every card from the same measures and gets InfoLine as
 * the maker of its lines. All cards stand on the lower edge Low and grow upward, so the button can
 * keep its place whatever their height. Build gathers everything in one GuidePopUpUI, along with
 * the heights it may choose from.
 */
using UI;

namespace Tindra.Content.Screens.Help;

/// <summary>Help pages: one that was asked for, or three side by side as a tip. Their foot belongs to the one button, on which a tip's time runs out.</summary>
internal static class GuideScreen
{
    private const float Width = 600;
    /// <summary>
    /// Kept free at the bottom of every page for the button: 28 below it, its height of 84, and 6
    /// above.
    /// </summary>
    private const float Foot = 118;

    /// <summary>Of one line, with the gap to the next.</summary>
    private const float Line = 62;

    /// <summary>Of a page without lines.</summary>
    private const float Bare = 478 + Foot;

    /// <summary>The lower edge of all pages, from the middle of the screen.</summary>
    private const float Low = -385;

    [Template("prefabs/ui/menu/GuidePopUpUI")]
    private static SceneObject Build()
    {
        // Bare is 596, so the heights for one, two and three lines are 658, 720 and 782. The last,
        // 813, ends in the middle of a fourth line; what does not fit is scrolled.
        var screen = new GuidePopUpUI
        {
            uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.High, forceTop = true, priority = Priorities.Guide, canvasGroup = new Group(),
            popUpHeight = [Bare + Line, Bare + 2 * Line, Bare + 3 * Line, Bare + 3.5f * Line],
        };
        screen.basicGuideBox = Page(0);
        // The middle tip is a second page on the same spot as the single one, so the two can hold
        // different contents.
        var pages = Element(new Group(), Page(-1), Page(0), Page(1)).Named("Tips");
        screen.adGuideBox = screen.adGuideScrollTr = pages.Object;

        var words = ButtonText("local_common_confirm");
        screen.confirmTxtObj = words.Object;
        // Placed by its middle: 42 is half its height, so its lower edge is 28 above that of the
        // pages, at a center of -315.
        screen.closeBtn = PlainButton(words, screen.Close, width: 262, height: 84).At(0, Low + 28 + 42);
        screen.adProgressCanvasGroup = new Group();
        screen.adProgressBar = Progress(190, Color.White, height: 16);
        // Its own group lets the time fade without the button, and standing apart keeps it from
        // shifting the words.
        screen.closeBtn.Object.Add(Element(screen.adProgressCanvasGroup, screen.adProgressBar.At(0, 3)).Named("Time").Apart());

        (screen.tutorialProgressBar, screen.tutorialRateTxt) = (Progress(170, Theme.Blue), Number("", 20));
        // Centered at -429 and 48 high, so its upper edge is 20 below the pages.
        var steps = Paper(new CardPaper(Theme.Paper, 24, 5), 280, 48, new Edges(20, 4), Row(14, screen.tutorialProgressBar, screen.tutorialRateTxt.FitWidth())).Named("Steps").At(0, Low - 44);
        screen.tutorialProgressBarObj = steps.Object;
        return Screen(screen, Veil().Fades(), Element(screen.canvasGroup, Element(new Group(), screen.basicGuideBox, pages, screen.closeBtn, steps).Pops()).Filling());
    }

    /// <param name="place">0 in the middle, -1 left of it.</param>
    private static GuideBox Page(int place)
    {
        var page = new GuideBox { canvasGroup = new Group(), guideImg = Element(new Image { KeepsShape = false, Radius = 26 }) };
        (page.titleTxt, page.descTxt) = (Title().Sized(0, 40), Body().Sized(0, 62));
        (page.descTxt.MinSize, page.descTxt.Rect.FitsHeight, page.titleTxt.Rect.FitsHeight) = (17, false, false);
        // The method itself is handed over; no line is built yet.
        page.originInfoBar = Maker.Of(InfoLine);
        var lines = Column(8);
        page.infoBarParentTr = lines.Object;
        var fence = EdgeShade(Theme.Paper, above: false, 46);
        page.guideInfoScreenFence = fence.Object;
        var picture = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 26) }, page.guideImg.Filling()).Sized(0, 318).Named("Picture");
        // The fence comes after the scrolling lines, so its shade lies over them.
        var list = Element(new Group(), Scroll(lines).Filling(), fence).Named("Lines");
        var card = Element(new Image { Sprite = new PanelPaper(38) }, picture, page.titleTxt, page.descTxt, list).Named("Page").Sized(Width, Bare + Line).With(page, page.canvasGroup);
        card.With(new LineGroup(vertical: true) { Padding = new Edges(16, 16, 16, Foot), Spacing = new Vector2(8), Align = Align.UpperCenter });
        // With the pivot on the lower edge, Low below means the foot of the card, and added height
        // goes upward.
        card.Rect.Pivot = new Vector2(0.5f, 0);
        // Places are 636 apart, the width and a gap of 36: -636, 0 and 636.
        card.At(place * (Width + 36), Low);
        return page;
    }

    private static GuideInfoBar InfoLine()
    {
        var line = new GuideInfoBar { iconImg = Icon((Sprite?)null, 42), infoTxt = Label(align: Align.MiddleLeft) };
        (line.infoTxt.Wraps, line.infoTxt.MinSize, line.infoTxt.Rect.FitsHeight) = (true, 14, false);
        // The height of 54 and the gap of 8 in the column make up Line. Change one and the page
        // heights no longer match.
        var row = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade.Lighter(0.4f), 18) }, line.iconImg, line.infoTxt.Sized(0, 48)).Sized(0, Line - 8).Named("Line");
        row.With(line, new LineGroup(vertical: false) { Padding = new Edges(16, 3), Spacing = new Vector2(14), Align = Align.MiddleLeft });
        return line;
    }
}
