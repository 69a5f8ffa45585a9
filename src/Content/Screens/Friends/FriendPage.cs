/*
 * Builds a friend's page as one long scrolling column: head, description, wishes and letters. Each
 * builder makes its part and stores the labels, icons and objects on the shared TravelerDetailUI,
 * which fills them and switches between the variants that lie ready. Tag is not placed by Build
 * but handed to the HashTagController as a maker. AsWideAsWord then keeps each tag as narrow as
 * its word.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Friends;

/// <summary>A friend's own page, with the friend beside it.</summary>
internal static class FriendPage
{
    /// <summary>
    /// Five letters and the tile for everybody else make six, which fills two rows of the three
    /// columns in Letters. Another number leaves a gap in the grid.
    /// </summary>
    private const int Most = 5;
    private const float Tile = 218, TileHeight = 150;

    [Template("prefabs/ui/menu/TravelerDetailUI")]
    private static SceneObject Build()
    {
        var screen = new TravelerDetailUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, scroll = new ScrollView(), tagUIController = new HashTagController { originTagUI = Maker.Of(Tag) } };
        var all = Column(14, Head(screen), About(screen), Title("local_traveler_wishes"), Wishes(screen), Letters(screen));
        all.Padding = new Edges(6, 6, 6, 10);
        var page = Page(276, LongList(Scroll(screen.scroll, all), all).OverPicture(screen.scroll, new Mail.LetterView(), 168), HelpButton(screen.OnClickBtnTooltip).Apart().Pinned(Align.UpperRight, 22, 24));
        // The back panel is stored on the screen in passing, so that screen and layout hold the
        // same one.
        return Screen(screen, Cover().InColumn(), page.SlidesUp(), BackPanel(screen.backButtonPanel = new DynamicBackButtonPanel()).InColumn());

        static Label Title(string text) => Text(text, Font.Title, 23, Theme.Ink, Align.MiddleLeft);
    }

    private static LineGroup Head(TravelerDetailUI screen)
    {
        var (name, level) = (Text("", Font.Title, 36, Theme.Ink, Align.MiddleLeft), Text("", Font.Title, 22, Theme.InkSoft, Align.MiddleLeft));
        (screen.nameText, screen.happinessLevelText) = (Told(name), Told(level));
        screen.travelerIcon = Element(new Image());
        screen.happinessLevelIcon = Icon((Sprite?)null, 42);
        var tags = Element(screen.tagUIController).Sized(0, 38).Named("Likes").With(new LineGroup(vertical: false) { Spacing = new Vector2(8), Align = Align.MiddleLeft });
        return Row(26, Face(screen.travelerIcon, 196), Column(8, name, LeftRow(10, screen.happinessLevelIcon, level.FitWidth()), tags)).Named("Head");
    }

    /// <summary>
    /// The 100 units are only a start. The paper inside fits itself to the word, and AsWideAsWord
    /// carries that width over to the outer element, by which the row lays out its tags.
    /// </summary>
    private static HashTagUI Tag()
    {
        var tag = new HashTagUI { tagText = Text("", Font.Label, 20, Theme.Blue.Darker(0.42f)) };
        var paper = Paper(new PlainPaper(Theme.Blue.Lighter(0.68f), 19), 0, 38, new Edges(18, 2), tag.tagText.FitWidth()).FitWidth().Untouched().Pinned(Align.MiddleLeft);
        Element(new Group(), paper).Sized(100, 38).Named("Tag").With(tag, new AsWideAsWord(paper.Rect));
        return tag;
    }

    /// <summary>What it does and says; of some also what they are good at.</summary>
    private static Image About(TravelerDetailUI screen)
    {
        // The description exists twice, because the plain and the special layout each need a label
        // of their own. descriptionText holds both, the plain one at 0, and so the text can be set
        // without asking which layout is shown.
        var (friend, guest, skill) = (Words(), Words(), Label("", Align.MiddleLeft));
        skill.Wraps = true;
        (screen.descriptionText, screen.vipSkillText) = ([Told(friend), Told(guest)], skill);
        // Both layouts go onto one card and neither is hidden here; the screen has to show just
        // one of normalObj and vipObj.
        var (plain, special) = (Column(friend), Column(10, guest, Divider(), LeftRow(12, Icon(Things.Crown, 34), skill)));
        (screen.normalObj, screen.vipObj) = (plain.Object, special.Object);
        var card = Card(0, 0, null, plain, special);
        card.Object.Get<LineGroup>()!.Padding = new Edges(26, 20, 26, 22);
        return card;

        static Label Words()
        {
            var words = Body("", Align.MiddleLeft);
            words.Size = 25;
            return words;
        }
    }

    private static LineGroup Wishes(TravelerDetailUI screen)
    {
        // The icons are made once and stored before the row takes them, so the screen fills the
        // very ones that are seen. There are always three places.
        screen.materialItemIcons = [.. Enumerable.Range(0, 3).Select(static _ => Wish())];
        return Row(12, [.. screen.materialItemIcons]);

        static MaterialItemIcon Wish()
        {
            var wish = new MaterialItemIcon { icon = Icon((Sprite?)null, 56), nameText = Text("", Font.Title, 21, Theme.Ink) };
            Element(new Image { Sprite = new CardPaper(Color.White, 22, 3) }, wish.icon, wish.nameText.FitWidth()).Sized(0, 86).Named("Wish").Untouched().With(
                wish, new LineGroup(vertical: false) { Padding = new Edges(8, 4, 8, 6), Spacing = new Vector2(8), Align = Align.MiddleCenter });
            return wish;
        }
    }

    /// <summary>Five letters, and the way to everybody else.</summary>
    private static LineGroup Letters(TravelerDetailUI screen)
    {
        screen.letterButtons = [.. Enumerable.Range(0, Most).Select(static _ => Letter())];
        screen.letterButtons[0].Tagged("Tag_FirstLetterBtn");
        var grid = Grid(3, Tile, TileHeight);
        // The letters stand in the grid in the order of letterButtons, the first one being the
        // tagged one, and the way to everybody comes after them.
        grid.Object.Add([.. screen.letterButtons.Select(static letter => letter.Object), Everybody(screen)]);
        var note = Text("", Font.Title, 19, Theme.InkSoft, Align.MiddleRight);
        screen.lockDescText = Told(note);
        // The note jumps a little when it is shown, from 1.12 back to 1. It fills a frame of its
        // own beside the heading, so neither its length nor its hiding shifts the heading.
        note.Hidden().With(new Replays("Note"), new TweenPart("Note", TweenKind.Scale) { From = 1.12, To = 1, Duration = 0.25, Ease = Ease.OutBack });
        screen.lockDescObj = note.Object;
        var letters = Column(12, Row(12, Text("local_traveler_letters", Font.Title, 23, Theme.Ink, Align.MiddleLeft).FitWidth(), Element(new Group(), note.Filling()).Sized(0, 30)), grid).Named("Letters");
        screen.lettersObj = letters.Object;
        return letters;
    }

    private static LetterButton Letter()
    {
        var letter = new LetterButton();
        var level = Text("", Font.Title, 19, Theme.InkSoft);
        letter.lockText = Told(level);
        var (old, closed) = (Icon(Menus.Letter, 68), Icon(Menus.Letter, 68));
        (old.Color, closed.Color) = (Color.White.WithAlpha(0.55f), ThingParts.Pale);
        level.Sized(Tile - 20, 0);
        // The index is the state of the letter: 0 already read, 1 ready to be opened, 2 still
        // closed, with the level it waits for. All three fill the tile and none is hidden here, so
        // LetterButton has to leave only one visible. The badge belongs to side 1 and comes and
        // goes with it.
        letter.letterObj =
        [
            Side(new CardPaper(Color.White, 24, 3), old, Icon(Signs.Check, 30)),
            Side(new CardPaper(Color.White, 24, 5), Icon(Menus.Letter, 84), Text("local_mail_open", Font.Title, 21, Theme.Buy.Darker(0.12f)).Sized(Tile - 20, 0)).Add(Badge()),
            Side(new PlainPaper(Theme.PaperShade.Darker(0.02f), 24), closed, level),
        ];
        var button = new ButtonEX(letter.OnClickBtnLetter);
        // The sides take no touches, so these reach the button on the outer tile whichever side is
        // shown.
        Element(new TouchArea(), [.. letter.letterObj]).Named("Letter").Sized(Tile, TileHeight).With(letter, button, new UIButtonScale());
        button.Sounds();
        return letter;

        static SceneObject Side(Drawing paper, Image envelope, Component below) =>
            Element(new Image { Sprite = paper }, envelope.At(0, 18), below.At(0, -46)).Filling().Untouched().Object;
    }

    private static ButtonEX Everybody(TravelerDetailUI screen)
    {
        // Unlike the badge on a letter this one hangs on no side that is switched, so it starts
        // hidden and is shown through othersAlarmObj.
        var (button, news) = (new ButtonEX(screen.OnClickBtnTravelerList), Badge().Hidden());
        screen.othersAlarmObj = news.Object;
        Element(new Image { Sprite = new CardPaper(Theme.Blue.Lighter(0.5f), 24, 5) }, Icon(Menus.Book, 76).At(0, 18), Text("local_menu_book", Font.Title, 21, Theme.Blue.Darker(0.5f)).Sized(Tile - 20, 0).At(0, -46), news)
            .Named("Everybody").Sized(Tile, TileHeight).With(button, new UIButtonScale());
        return button.Sounds();
    }

    /// <summary>The game shares out a whole row among the words; here they stand close together.</summary>
    private sealed class AsWideAsWord(Rect paper) : Component
    {
        protected override void OnAfterUpdate()
        {
            // Runs after each update, since the row may have set another width meanwhile: if it
            // gives a tag 200 and its paper is 90 wide, the tag goes back to 90. Comparing first
            // avoids writing, and a new layout, while nothing has changed.
            if (Object.Rect!.Width != paper.Width)
            {
                Object.Rect.Width = paper.Width;
            }
        }
    }
}
