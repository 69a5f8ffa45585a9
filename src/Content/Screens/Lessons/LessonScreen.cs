/*
 * Builds the tutorial's screen: a book of pages, Fenni's bubble, two goal pills, a reward ribbon,
 * a settings button and the guiding hand. Build lets a helper make each part, keeps it in a field
 * of TutorialUI and then hands the same instances to Screen, so that what the tutorial steers is
 * also what is laid out. Bubble, pills, ribbon and hand start hidden, and all but the hand carry
 * the tweens of ComesAndGoes. What AtTop places is moved aside by AboveWorld after an update.
 */
using Stillwater.Tutorial;
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Lessons;

/// <summary>No paper: it lies over everything. A hand points at one thing, and Fenni says one sentence.</summary>
internal static class LessonScreen
{
    // Units between the window's upper edge and the words: below the counters, and above pages in a narrow window.
    private const float WordsTop = 84;

    // Two lines leave room above and below them in the bubble.
    private static readonly Font _close = Font.Body with { LineHeight = 1 };

    [Template("prefabs/ui/menu/TutorialUI")]
    private static SceneObject Build()
    {
        var screen = new TutorialUI { uiOpenType = UIOpenType.Menu, uIDepthType = UIDepthType.High, priority = Priorities.Tutorial, tutorialBook = Book() };
        screen.guideHand = Maker.Of(Hand);
        screen.tipText = Words();
        screen.guideText = Maker.Of(Goal);
        screen.rewardBar = Ribbon();
        screen.goalGuide = Count();
        // This layer and the one for the hand fill the window, so both let the pointer through;
        // otherwise they would take the touches meant for the game beneath.
        screen.words = new Group { CatchesPointer = false };
        screen.optionButton = PaperButton(Icon(Menus.Settings), static () => UIManager.Instance.Show(E_UIType.OptionUI)).Named("Settings").Pinned(Align.UpperRight, 16, 18).Object;
        // The bubble is 80 high at either of its widths and hangs from 84, so it ends at 164; the
        // pills hang from 84 + 92 = 176, which leaves 12 between. Both pills have the same place
        // and would cover each other if shown together. A higher bubble needs a larger step than
        // 92.
        return Screen(screen,
            screen.tutorialBook,
            Element(screen.words, AtTop(WordsTop, screen.tipText), AtTop(WordsTop + 92, screen.guideText), AtTop(WordsTop + 92, screen.goalGuide)).Named("Words").Filling(),
            AtTop(360, screen.rewardBar),
            screen.optionButton,
            Element(new Group { CatchesPointer = false }, screen.guideHand).Named("Hands").Filling());
    }

    /// <summary>
    /// The book sits on the object that has the pages as children, and they are added in the order
    /// of the three lists.
    /// </summary>
    private static TutorialBook Book()
    {
        var book = new TutorialBook();
        var pages = new SceneObject("Book", book);
        pages.Add([.. FirstChapter.Pages(), .. LaterPages.Pages(), .. IslandPages.Pages()]);
        return book;
    }

    /// <summary>A point above the middle of the world, from which its child hangs.</summary>
    private static Group AtTop(float top, Component what) => Element(new Group { CatchesPointer = false }, what).Named("Top").Sized(0, 0).Pinned(Align.UpperCenter, 0, top).With(new AboveWorld());

    /// <summary>
    /// With the pivot in the middle of its upper edge, a part grows downwards and equally to both
    /// sides from the sizeless point that AtTop makes. The ribbon does without this and keeps its
    /// own pivot.
    /// </summary>
    private static T Hangs<T>(this T part) where T : Component
    {
        Rect.On(part.Object).Pivot = new Vector2(0.5f, 1);
        return part;
    }

    /// <summary>
    /// The name is the prefix by which the tweens are played: "Guide" gives two called GuideShow,
    /// which fade and scale together, and one called GuideHide. Showing states its From values, so
    /// it starts transparent whatever hiding has left.
    /// </summary>
    private static TweenPart[] ComesAndGoes(string name) =>
    [
        new($"{name}Show", TweenKind.Fade) { From = 0, Duration = 0.5 },
        new($"{name}Show", TweenKind.Scale) { From = 0.92, Duration = 0.4, Ease = Ease.OutBack },
        new($"{name}Hide", TweenKind.Fade) { To = 0, Duration = 0.3 },
    ];

    private static TutorialGuideHand Hand()
    {
        // The sprite's finger points up to the left; its tip is the hand's own place.
        var picture = Icon(Signs.Hand, 104).Named("Picture");
        // Measured from the lower left, the tip is at 0.33 x 104 = 34 across and 0.88 x 104 = 92
        // up. Another sprite or a turned one needs other fractions, or the hand points beside its
        // goal.
        picture.Rect.Pivot = new Vector2(0.33f, 0.88f);
        // The group in the field is the one attached below; with two instances, fading through the
        // field would not touch the picture.
        var hand = new TutorialGuideHand { canvasGroup = new Group { Alpha = 0 }, handRectTr = picture.Rect, handMoveVec = new Vector2(-14, -14) };
        return Element(hand, picture).Named("Hand").With(hand.canvasGroup).Sized(0, 0).Hidden();
    }

    private static TutorialTipText Words()
    {
        var (tip, text) = (new TutorialTipText { frontIcon = Icon((Sprite?)null, 40), backIcon = Icon((Sprite?)null, 40) }, Text("", _close, 22, Theme.Ink.Lighter(0.12f), Align.MiddleLeft));
        (text.Wraps, text.MinSize) = (true, 17);
        tip.guideText = Told(text);
        var face = Element(new Image { Sprite = new PlainPaper(Theme.PaperEdge, 60) }, Icon("traveler", "Fenni", 60)).Sized(64, 64).Untouched();
        var bubble = Element(new Image { Sprite = new CardPaper(Theme.Paper, 38, 5) }, face, text.Sized(0, 0), tip.backIcon, tip.frontIcon).Named("Fenni says").Untouched()
            // A narrow window has nothing beside it but what it would half cover.
            .ByWidth(static paper => paper.Sized(688, 80), static paper => paper.Sized(560, 80));
        tip.bgImgRectTr = bubble.Rect;
        // The chain yields the bubble's image, so the component is fetched back from its object.
        // It cannot be null, as the same chain has just attached it; Goal, Count and Ribbon end
        // the same way.
        return bubble.With(tip, new HudPaper(), new Group { CatchesPointer = false }, new LineGroup(vertical: false) { Padding = new Edges(8, 6, 24, 8), Spacing = new Vector2(16), Align = Align.MiddleLeft })
            .With(ComesAndGoes("Guide")).Hangs().Hidden().Object.Get<TutorialTipText>()!;
    }

    private static TutorialGuideText Goal()
    {
        var (goal, text) = (new TutorialGuideText(), Number("", 20));
        goal.guideText = Told(text);
        var pill = Pill(text);
        goal.bgImgRectTr = pill.Rect;
        return pill.With(goal).Object.Get<TutorialGuideText>()!;
    }

    private static TutorialGoalGuide Count()
    {
        var count = new TutorialGoalGuide { goalText = Number("", 20) };
        return Pill(count.goalText).With(count).Object.Get<TutorialGoalGuide>()!;
    }

    /// <summary>
    /// The width of 0 is only a start: FitWidth takes it from the text and the padding, while the
    /// height stays 38. The corner of 19 is half of that, which rounds the ends fully.
    /// </summary>
    private static Image Pill(Label text) => Element(new Image { Sprite = new CardPaper(Theme.Paper, 19, 3) }, text.FitWidth()).Named("Goal").Sized(0, 38).FitWidth().Untouched()
        .With(new Group { CatchesPointer = false }, new LineGroup(vertical: false) { Padding = new Edges(20, 0), Align = Align.MiddleCenter }).With(ComesAndGoes("Guide")).Hangs().Hidden();

    private static TutorialRewardBar Ribbon()
    {
        var bar = new TutorialRewardBar { rewardIconImg = Icon((Sprite?)null, 52), rewardValueTxt = Number("", 32) };
        bar.rewardValueTxt.Color = Theme.RibbonTitle;
        var ribbon = Paper(new RibbonPaper(Theme.Ink.WithAlpha(0.78f)), 420, 76, new Edges(40, 6), Row(12, bar.rewardIconImg, bar.rewardValueTxt.FitWidth())).Named("Ribbon").Untouched();
        return ribbon.With(bar, new Group { CatchesPointer = false }).With(ComesAndGoes("Reward")).Hidden().Object.Get<TutorialRewardBar>()!;
    }

    /// <summary>Goes aside with the world when a page opens.</summary>
    private sealed class AboveWorld : Component
    {
        /// <summary>
        /// Takes X from the world's shift and leaves Y alone: with WorldAside at 120, X becomes
        /// -120. It writes only when the value differs, so a resting world costs no new layout, and
        /// an X set elsewhere is overwritten here.
        /// </summary>
        protected override void OnAfterUpdate()
        {
            var (rect, x) = (Object.Rect!, -UIManager.Instance.WorldAside);
            if (rect.AnchoredPosition.X != x)
            {
                rect.AnchoredPosition = rect.AnchoredPosition with { X = x };
            }
        }
    }
}
