/*
 * Builds the popup that shows a letter on a sheet styled after its writer, with the reward and a
 * closing button below. Build lays out the tree once with empty texts and hangs a callback on
 * onWriter; called with a traveler's number, it recolors and repaints those same objects through
 * Stationery. AsHighAsText keeps the scrolling part as high as the letter, up to a limit. Envelope
 * adds the place of the reward, whose two contents start hidden.
 */
using UI;

namespace Tindra.Content.Screens.Friends;

/// <summary>A letter beside its writer, who looks on.</summary>
internal static class LetterScreen
{
    private const float Width = 600, FaceSize = 116;

    // Units of text before it scrolls.
    private const float Longest = 560;

    [Template("prefabs/ui/menu/LetterUI")]
    private static SceneObject Build()
    {
        var screen = new LetterUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, letterScrollRect = new ScrollView() }.Sounds("Letter", "Close");
        var (from, greeting, letter, sign) = (Label(), Heading(), Body("", Align.UpperLeft), Heading("", Align.MiddleRight));
        (greeting.Wraps, sign.Wraps) = (true, false);
        (screen.nameText, screen.letterText, screen.greetingText, screen.signText) = (Told(from), Told(letter), greeting, sign);
        var (face, mark) = (Element(new Image()), Element(new Image()).Sized(46, 46));
        var words = Scroll(screen.letterScrollRect, Column(letter)).Sized(0, 300);
        // The height of 300 is only a start; this component replaces it as soon as the text has
        // another height.
        words.With(new AsHighAsText(words, Longest));
        var name = Row(12, Space(0, 1), sign.FitWidth(), mark);
        var sheet = WordSheet(Theme.Paper, Width, from, greeting, words, name);
        sheet.Add(Face(face, FaceSize).Apart().Pinned(Align.UpperCenter, 0, -FaceSize * 0.62f));
        screen.onWriter = writer =>
        {
            // A number without an entry gets the stationery of traveler 1, so the sheet has colors
            // and a mark for any writer.
            var own = Stationery.Of(writer);
            sheet.Sprite = new Stationery.LetterPaper(own.Paper, own.Trim, own.Edge);
            mark.Sprite = new Stationery.Doodle(own.Mark, own.Ink);
            (greeting.Color, letter.Color, sign.Color, from.Color) = (own.Ink, own.Ink, own.Ink, own.Ink.WithAlpha(0.6f));
            // Without a row the sprite is set to null, so the face of an earlier writer does not
            // stay on.
            face.Sprite = CSVDataManager.Instance.GetTravelerData(writer) is { } row ? ResourceManager.Instance.LoadSpriteFromAtlas(row.ui_icon_path, row.ui_icon_name) : null;
        };
        var all = Column(16, sheet.Unfolds(), Envelope(screen), PlainButton("local_letter_read", screen.Close, width: 260).Tagged("Tag_LetterReadBtn")).Sized(Width, 0).At(0, -20);
        return Screen(screen, Cover().InColumn(), Element(new Group(), all).Named("Body").AsPage(420));
    }

    /// <summary>What was in it, or nothing for a letter that was read before.</summary>
    private static Group Envelope(LetterUI screen)
    {
        (screen.rewardIcon, screen.rewardAmountText) = (Icon((Sprite?)null, 46), Number("", 27));
        var pill = Element(new Image { Sprite = new CardPaper(Theme.Paper, 30, 5) }, screen.rewardIcon, screen.rewardAmountText.FitWidth(), Label("local_letter_reward").FitWidth()).Sized(0, 60).FitWidth().Named("Reward")
            .With(new LineGroup(vertical: false) { Padding = new Edges(20, 4, 24, 6), Spacing = new Vector2(10), Align = Align.MiddleCenter });
        // Both tweens wait 0.55, longer than the 0.4 in which the sheet unfolds. The fade is over
        // after 0.15, so the pill is whole for most of its fall.
        var falls = Element(new Group(), pill).Filling().Hidden().With(
            new Replays("Reward"),
            // It does not swing: below it lies the button.
            new TweenPart("Reward", TweenKind.Move) { From = (0, 190), To = (0, 0), Delay = 0.55, Duration = 0.7, Ease = Ease.OutCubic },
            new TweenPart("Reward", TweenKind.Fade) { From = 0, To = 1, Delay = 0.55, Duration = 0.15 });
        var nothing = Element(new Group()).Hidden();
        (screen.rewardObj, screen.normalObj) = (falls.Object, nothing.Object);
        // The height of 60 is fixed here and does not come from the content, so the button below
        // keeps its place with or without a reward.
        return Element(new Group(), falls, nothing).Sized(0, 60).Named("Envelope");
    }

    /// <summary>
    /// Only the height is squeezed to 0.1, while x and z stay at 1: the sheet opens and closes like
    /// a fold. Closing takes 0.16 instead of 0.4.
    /// </summary>
    private static T Unfolds<T>(this T sheet) where T : Component => sheet.With(
        new Group(),
        new UIShowTween(),
        new TweenPart("Show", TweenKind.Scale) { From = (1, 0.1f, 1), Duration = 0.4, Ease = Ease.OutBack },
        new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = 0.15 },
        new TweenPart("Hide", TweenKind.Scale) { To = (1, 0.1f, 1), Duration = 0.16 },
        new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = 0.16 });

    /// <summary>A text shows whole while there is room, and scrolls when it is longer.</summary>
    private sealed class AsHighAsText(ScrollView view, float most) : Component
    {
        protected override void OnAfterUpdate()
        {
            // A text 200 high gives a view of 200; one of 900 gives 560, and the rest is scrolled.
            // The view must have its content by now, which Build gives it through Scroll.
            var height = Math.Min(most, view.Content!.Height);
            // Sizes only on a change, so a letter that stays the same does not stir the layout on
            // each update.
            if (Object.Rect!.Height != height)
            {
                this.Sized(0, height);
            }
        }
    }
}
