/*
 * Builds four sample screens from the kit's parts, with fixed texts and numbers, and a fifth that
 * shows them together. The small private builders return single blocks, which the screen methods
 * nest into whole screens. Everything calls the same four methods that carry templates of their
 * own, so a change to one shows in both places. Halves puts each page into a corner through Half,
 * which takes hold of the page by the Group on its root. The class keeps no state: each call
 * builds new objects.
 */
using Tindra.Content.Icons;

namespace Tindra.Content;

/// <summary>Every part of the kit at work. The gallery opens with it; whoever composes a screen starts from here.</summary>
internal static class KitPage
{
    /// <summary>All of the pages below side by side, each at half its size.</summary>
    [Template("gallery/everything")]
    private static SceneObject Everything() => Halves(Elements(), Controls(), Speaking(), Moving());

    /// <summary>Four pages side by side.</summary>
    internal static SceneObject Halves(SceneObject first, SceneObject second, SceneObject third, SceneObject fourth) =>
        Screen(new Group(), Half(first, -1, 1), Half(second, 1, 1), Half(third, -1, -1), Half(fourth, 1, -1));

    /// <summary>
    /// These blocks are not in a row or column. Counters, Events, Shortcuts and Places pin
    /// themselves to an edge, so a new block needs a place of its own.
    /// </summary>
    [Template("gallery/elements")]
    private static SceneObject Elements() => Screen(new Group(), Counters(), Events(), Shortcuts(), Places(), MenuBar());

    /// <summary>
    /// Pops adds motions named Show and Hide, which wait for the screen to play them. Bobs adds a
    /// loop that starts by itself.
    /// </summary>
    [Template("gallery/popup")]
    private static SceneObject Speaking() => Screen(new Group(),
        Veil(0.35f),
        Ribbon(Label("The flower meadow is open!"), Gain(Icon(Menus.Heart), Number("+1.20A", 32)), Gain(Icon(Menus.Ruby), Number("+50", 32))).Pinned(Align.UpperCenter, 0, 40),
        Popup(Icon(Menus.Whale),
            Title("A whale is near"),
            Body("It has brought a box full of gold. Open it for <color=#E58A72>+48.30A gold</color>, or let it swim on and dream a little longer?"),
            Space(height: 8),
            Row(20, PlainButton("Later", Nothing, Theme.Sand), PlainButton("Open", Nothing))).At(0, 180).Pops(),
        Ticket().At(0, -134),
        Bubble(Icon(Menus.Travelers), Body("New places are waiting.\nLet us look at the <color=#E58A72>map</color>!")).At(0, -340),
        Icon(Signs.Hand, 84).At(60, -470).Bobs());

    /// <summary>
    /// The tile is the mark of the chosen setting: each choice has one, and hiding the other two
    /// makes "medium" look chosen. The seven pieces take 7 * 110 + 6 * 12 = 842 units, more than
    /// the column of 720, so their row has to scroll. The last Space takes up the height that is
    /// left and pushes the way back down.
    /// </summary>
    [Template("gallery/controls")]
    private static SceneObject Controls() => Screen(new Group(), Page(60,
        Row(12, Icon(Menus.Settings, 54), Title("Settings").FitWidth(), Space(), Choices(Choice(Label("low"), Tile().Hidden()), Choice(Label("medium"), Tile(), width: 100), Choice(Label("high"), Tile().Hidden()))),
        Row(Heading("Music"), Switch(true)),
        Row(Heading("Sounds"), Switch()),
        Row(Heading("Effects"), SlideBar(0.6f, width: 300)),
        Row(12, CheckBox(true), Body("I have read the terms.", Align.MiddleLeft)),
        Divider(),
        Words("Latin, Français, Tiếng Việt", "Vídeň, Ærø, Łódź: gently does it."),
        Words("Русский", "Дом там, где горит лампа."),
        Words("한국어", "등불이 켜진 곳이 집이에요."),
        Words("日本語", "灯りのある場所が、わが家です。"),
        Words("简体中文 繁體中文", "有灯的地方就是家。 有燈的地方就是家。"),
        Words("ไทย", "บ้านคือที่ที่มีตะเกียงส่องสว่างอยู่เสมอ"),
        Divider(),
        Scroll(Row(12, Piece("piece_01"), Piece("piece_02"), Piece("piece_03"), Piece("piece_04"), Piece("piece_05"), Piece("Key"), Piece("Box_gold")), sideways: true).Sized(0, 120),
        Space(),
        BackButton(Nothing)).SlidesUp());

    private static Group Half(SceneObject page, int across, int up)
    {
        // The page is laid out at its full 720 by 1280 and only then scaled, so lines break as on
        // a real screen. At half size it covers 360 by 640, and centers 180 and 320 from the
        // middle make four of them fill one screen without a gap. The clip keeps a page that
        // slides in from below out of its neighbor's quarter.
        var half = Element(new Group(), page.Get<Group>()).Sized(720, 1280).At(across * 180, up * 320).With(new ClipArea());
        half.Object.LocalScale = new Vector3(0.5f);
        return half;
    }

    /// <summary>Every kind of motion, for ever.</summary>
    [Template("gallery/motions")]
    private static SceneObject Moving() => Screen(new Group(), Page(160, Title("Motions"), Grid(3, 216, 216).Add(
        Example("move", TweenKind.Move, (0, 24)), Example("scale", TweenKind.Scale, 1.3), Example("rotate", TweenKind.Rotate, (0, 0, 30)),
        Example("fade", TweenKind.Fade, 0.1), Example("color", TweenKind.Color, Theme.Blue), Example("size", TweenKind.Size, (120, 60)),
        Example("fill", TweenKind.Fill, 0), Example("shake", TweenKind.Shake, (8, 0)), Bursting())));

    private static Image Example(string name, TweenKind kind, Amount to)
    {
        // The icon gets a Group around it because a column places its direct children: inside the
        // Group it can move and change size while the label stays where it is. Fill needs an image
        // that can be partly filled, hence the other image kind for that one example.
        var icon = Icon(Menus.Heart, 80).With(new TweenPart("Loop", kind) { To = to, Duration = 0.9, Ease = Ease.InOutSine, Loops = -1, ThereAndBack = true, AutoPlay = true });
        icon.Kind = kind == TweenKind.Fill ? ImageKind.FilledUp : ImageKind.Plain;
        return Card(0, 0, Theme.Paper).Add(Element(new Group(), icon).Sized(0, 130), Label(name));
    }

    private static Image Bursting()
    {
        // Kept in a variable because the button must play this very burst. The card needs 16 + 70
        // + 12 + 64 + 16 = 178 units of height, which fits the grid's 216.
        var burst = Element(new Burst { Sprites = [Menus.Heart, Signs.Star, Menus.Coin] });
        return Card(0, 0, Theme.Paper).Add(Element(new Group(), burst).Sized(0, 70), PlainButton("Burst", burst.Play, height: 64));
    }

    private static LineGroup Words(string language, string text) => Column(0, Label(language, Align.MiddleLeft), Body(text, Align.MiddleLeft));

    /// <summary>
    /// The card's padding of 16 leaves 78 units inside, enough for the icon of 70.
    /// </summary>
    private static Image Piece(string name) => Card(110, 110, Theme.Paper).Add(Icon("Event_1", name, 70));

    /// <summary>
    /// Halves of 196 at 118 from the middle reach from 20 to 216 on either side: 432 in all, with a
    /// gap of 40 between the torn edges. At 98 they would touch.
    /// </summary>
    private static Group Ticket() => Element(new Group(),
        TicketHalf(true, Icon(Menus.Travel, 56), Number("ONE TRIP", 21), Label("to anywhere")).At(-118, 0),
        TicketHalf(false, Icon(Menus.Ticket, 76), Number("ADMIT ONE", 17)).At(118, 0)).Sized(432, 168);

    /// <summary>
    /// The four counters and four gaps take 588 + 48 = 636 of the 688 units, which leaves 52 for
    /// the button. Widen one counter and another has to shrink.
    /// </summary>
    private static LineGroup Counters() => Row(12,
        Counter(Icon(Menus.Coin), 208, Number("48.36B"), Small("12.40A / s")),
        Counter(Icon(Menus.Heart), 152, Number("1.23A")),
        Counter(Icon(Menus.Ruby), 122, Number("640")),
        Counter(Icon(Menus.Ticket), 106, Number("12")),
        PaperButton(Icon(Menus.Settings), Nothing)).Sized(688, 52).Pinned(Align.UpperCenter, 0, 18);

    private static Label Small(string text) => Text(text, Font.Label, 15.5f, Theme.Income);

    /// <summary>
    /// Badges are set apart from the layout, so they shift nothing in the button. With a number a
    /// badge grows as wide as its text; without one it is a plain dot.
    /// </summary>
    private static LineGroup Events() => Column(34,
        EventButton(Icon(Things.Rainbow), Label("x2  08:14"), Nothing),
        EventButton(Icon(Coat.Whole), Label("3d 04h"), Nothing).Add(Badge(Number("2"))),
        EventButton(Icon(Menus.Gift), Label("Ready"), Nothing).Add(Badge())).Sized(90, 0).Pinned(Align.UpperLeft, 11, 106);

    private static LineGroup Shortcuts() => Column(13,
        Shortcut(Icon(Menus.Letter), Nothing).Add(Badge(Number("3"))),
        Shortcut(Icon(Menus.Quest), Nothing, Theme.Sand).Add(Badge()),
        Shortcut(Icon(Menus.Calendar), Nothing, Theme.Rose),
        Shortcut(Icon(Menus.Shop), Nothing, Theme.Sand)).Sized(66, 0).Pinned(Align.UpperRight, 19, 106);

    private static LineGroup Places() => Column(12,
        PlaceRow("Flower meadow", "+3.62A / s", 0.68f, Theme.Buy),
        PlaceRow("Still pond", "+840 / s", 0.36f, Theme.Good),
        WorldText("+840")).Sized(688, 0).Pinned(Align.LowerCenter, 0, 170);

    /// <summary>
    /// The level sets only how far the bar is filled, 0.68 being about two thirds; the text beside
    /// it is fixed. The color goes to the price button alone.
    /// </summary>
    private static Image PlaceRow(string name, string income, float level, Color color)
    {
        return ListRow(
            Photo(Icon(Things.Flower)),
            Column(6,
                Heading(name),
                Row(8, Icon(Menus.Coin, 27), Text(income, Font.Label, Theme.Body, Theme.Income, Align.MiddleLeft)),
                Label("Level 42", Align.MiddleLeft),
                Progress(value: level)),
            PriceButton(Icon(Menus.Coin), ButtonText("1.28B"), ButtonNote("Raise"), Nothing, color));
    }

    private static Image MenuBar() => TabBar(
        Tab(Icon(Menus.Camp), Label("Camp")),
        Tab(Icon(Menus.Talents), Label("Talents")),
        Tab(Icon(Menus.Travel), Label("Places"), chosen: true),
        Tab(Icon(Menus.Landmarks), Label("Landmarks")),
        Tab(Icon(Menus.Travelers), Label("Guests"), badge: Badge(Number("1"))));

    /// <summary>
    /// For buttons that need an action but should do nothing here.
    /// </summary>
    private static void Nothing() { }
}
