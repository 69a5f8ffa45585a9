/*
 * Composes sample pages for the gallery from the parts in Kit and gives them made-up texts,
 * numbers and pictures, so the parts can be seen without a running game. Each method with a
 * template name returns a whole screen; four of these screens also stand side by side under
 * "gallery/family". The small helpers lower down take a part from Kit, fill it and switch its
 * faces as the data demands. Tabs and the foot are set by hand, and tabs only after IconTabs or
 * WordTabs has put buttons into the bar.
 */
using Tindra.Content.Icons;

namespace Tindra.Content;

/// <summary>The parts that lists, cards and offers are composed of, filled as the game fills them.</summary>
internal static class FamilyPage
{
    /// <summary>All of the pages below side by side, each at half its size.</summary>
    [Template("gallery/family")]
    private static SceneObject Everything() => KitPage.Halves(Bag(), Goals(), Shop(), Offer());

    [Template("gallery/bag")]
    private static SceneObject Bag()
    {
        var shelf = Shelf("Still to find", "");
        // The shelf is about to get tiles, so its notice for an empty one must go.
        shelf.Empty.Hidden();
        foreach (var (picture, name, count) in new[] { (Materials.Twig, "Twig", "12"), (Materials.Moss, "Moss", "4"), (Materials.Petal, "Petal", "9"), (Materials.Shell, "Shell", "2"), (Materials.Reed, "Reed", "7"), (Materials.Wool, "Cloud...", "3"), (Things.Hat, "Straw", "1/2") })
        {
            var tile = Tile(picture, name);
            // Count, Worth, New and Chosen come into being when first read. Each tile of this loop
            // thus carries the mark and the rim, and Active decides that only Shell shows the one
            // and only Reed the other.
            tile.Count.Text = count;
            tile.Worth.Text = "5";
            tile.New.Object.Active = name == "Shell";
            tile.Chosen.Object.Active = name == "Reed";
            shelf.Owned.Add(tile);
        }

        // With no name, the lower edge is free for the button that Does pins there.
        var worn = Tile(Things.Hat, "");
        worn.Does("Put on", Nothing);
        worn.Person.Sprite = Things.Crown;
        shelf.Owned.Add(worn);
        foreach (var (picture, name) in new[] { (Materials.Cork, "Cork"), (Materials.Wax, "Wax"), (Materials.Frost, "Frost") })
        {
            // Showing the Missing paper also pales the name, through the component that Name
            // attached to it. The picture has no such link and needs its tint here.
            var tile = Tile(picture, name);
            (tile.Owned.Active, tile.Missing.Active, tile.Picture.Color) = (false, true, ThingParts.Pale);
            tile.Way.Object.Active = name == "Wax";
            shelf.Missing.Add(tile);
        }

        var tabs = new MenuTab();
        var foot = PageFoot(new MoveFuncButton(), Nothing, PlainButton("Trade for gold", Nothing, width: 190, height: 66));
        // Raised by 100 to clear the sheet of height 104 at the page's foot.
        Shown(foot, 100);
        var page = Page(84,
            PageHead(Menus.Gift, "The bag", Element(new Group(), PaperButton(Icon(Signs.Dots), Nothing).Pinned(Align.MiddleRight))),
            IconTabs(tabs, [Materials.Moss, Things.Hat, Things.Shirt, Things.Glasses, Things.Brush]),
            shelf);
        // IconTabs leaves each tab with its resting face on and the chosen one off, so the first
        // tab is turned over by hand. This must follow the call to IconTabs, which fills the
        // button list; five icons give the indexes 0 to 4.
        tabs._menuButtonList[0]._notselectTab!.Active = false;
        tabs._menuButtonList[0]._selectTab!.Active = true;
        tabs._menuButtonList[4].Lock(true);
        return Screen(new Group(), page, foot, Sheet(104,
            SheetPicture(Icon(Materials.Reed)),
            Column(3, LeftRow(8, Heading("Reed").FitWidth(), Text("7", Font.Title, 24, Theme.Income).FitWidth(), Icon(Menus.Heart, 24), Label("5").FitWidth()), Label("It whistles if you are patient. So does the frog.", Align.MiddleLeft)),
            Way(Menus.Gift, Nothing, Theme.Rose), Way(Menus.Shop, Nothing)));
    }

    [Template("gallery/goals")]
    private static SceneObject Goals()
    {
        var list = Rows(new ScrollView(), out var rows);
        // One of each state: 5 of 5 shows the green button, 140 of 200 the grey one and a bar at
        // 0.7.
        rows.Add(Goal(Things.TeaCup, "One more cup 2", "Welcome guests", 5, 5), Goal(Menus.Heart, "Hearts in the grass 3", "Pick up hearts", 140, 200));
        // The reached face has a title label of its own, so the text given to Goal does not appear
        // there and is set again.
        var past = Goal(Menus.Camera, "Hold still", "", 1, 1);
        (past.Open.Active, past.Done.Active, past.DoneTitle.Text) = (false, true, "Hold still");
        rows.Add(past,
            Row(24, Need(Materials.Petal, 9, 3), Need(Materials.Twig, 1, 2), TipButton(ButtonText("Tip"), Nothing, 170, 58)),
            Row(14, Gift(Menus.Ruby, "20", idea: false), Gift(Things.Hammer, "Idea", idea: true), Face(Icon("traveler", "Fenni"), 108), Face(Icon("traveler", "Fenni"), 54), Face(Icon("traveler", "Fenni"), 38)),
            ThinRow(Icon(Materials.Honey), Heading("Honey"), Number("2").FitWidth(), Number("12.5 %").Sized(100, 0)),
            ThinRow(Icon(Materials.Wool), Heading("Cloud wool"), Number("1").FitWidth(), Number("3 %").Sized(100, 0)));
        var foot = PageFoot(new MoveFuncButton(), Nothing);
        Shown(foot, 0);
        // Arguments are evaluated from left to right: Chosen makes the bar, WordTabs fills it, and
        // only then can Open reach its first button. Open has to stay behind the page in this
        // list.
        return Screen(new Group(), Page(84, PageHead(Menus.Trophy, "Well done", Label("3 of 12", Align.MiddleRight)), WordTabs(Chosen(out var words), "Pieces", "Grounds"), list), Open(words, foot));
    }

    [Template("gallery/goods")]
    private static SceneObject Shop()
    {
        var found = FoundThings();
        found.Add(Tile(Materials.Shell, "Shell"), Tile(Materials.Bun, "Bun"), Tile(Materials.Wool, "Wool"), Tile(Things.Hammer, "Idea"));
        var foot = PageFoot(new MoveFuncButton(), Nothing);
        Shown(foot, 0);
        return Screen(new Group(),
            Page(590,
                PageHead(Menus.Shop, "Shop", Label("Nothing is charged here.", Align.MiddleRight)),
                Heading("Today"),
                Board(Row(5, Goods(Things.Umbrella, "Umbrella", "40", Menus.Ruby), Goods(Things.Flower, "Bloom", "60", Menus.Ruby), Goods(Things.Chest, "Small parcel", "Tip", null)))),
            foot,
            FoundCard(Icon(Things.Chest), Title("Found while you were away"), Body("Somebody sat on it all morning."), found, PlainButton("All right", Nothing)).At(0, 320));
    }

    [Template("gallery/offer")]
    private static SceneObject Offer() => Screen(new Group(), Veil(), OfferCard(Icon("traveler", "Fenni", 300), Title("Corri's round"), Body("Corri moves in and brings the post."),
        Column(8, GainRow(Icon(Menus.Travelers), Heading("Corri"), Label("Lives here while the round runs", Align.MiddleLeft)), GainRow(Icon(Menus.Ruby), Heading("Ruby: 100"), Label("Each month, by the door", Align.MiddleLeft))),
        Label("Nothing is charged. After 30 days Corri moves on."),
        PlainButton("Not now", Nothing, Theme.Sand), PlainButton("Free", Nothing)));

    [Template("gallery/empty")]
    private static SceneObject Empty() => Screen(new Group(),
        Page(700, PageHead(Menus.Letter, "Mail"), Element(new Group(), EmptyList(Menus.Letter, "Nobody has written yet. The pen is warm."))),
        WordSheet(Theme.Paper, 600, Heading("Dear Lamp,"), Body("I packed today. One blanket, one cup. Then Ebb asked who brings the wood tomorrow, and I heard somebody say \"me\". It was me.", Align.MiddleLeft), Heading("Fenni", Align.MiddleRight)).At(0, 330));

    /// <summary>
    /// Reading Name adds its label to the row of words. As this happens before a caller reads
    /// Count, the number stands to the right of the name.
    /// </summary>
    private static ThingParts Tile(Sprite picture, string name)
    {
        var tile = ThingTile();
        (tile.Picture.Sprite, tile.Name.Text) = (picture, name);
        return tile;
    }

    /// <summary>
    /// The cast keeps the fraction, as whole numbers would give 0 for 140/200. The value is not
    /// clamped, and most must be above zero. The two comparisons are opposites, so exactly one of
    /// the reward's faces shows.
    /// </summary>
    private static GoalParts Goal(Sprite picture, string title, string goal, int count, int most)
    {
        var row = GoalRow(Nothing);
        (row.Picture.Sprite, row.Title.Text, row.Goal.Text, row.Count.Text, row.Progress.Value) = (picture, title, goal, $"{count}/{most}", count / (float)most);
        (row.Reward.Take.Object.Active, row.Reward.Waiting.Active) = (count >= most, count < most);
        // Index 0 belongs to the green button and 1 to the grey one; both are filled, whichever is
        // showing.
        Array.ForEach(row.Reward.Pictures, static picture => picture.Sprite = Menus.Ruby);
        Array.ForEach(row.Reward.Amounts, static amount => amount.Text = "x20");
        return row;
    }

    /// <summary>
    /// Having just enough counts as enough: 3 of 3 takes the second colour, 1 of 2 the first.
    /// </summary>
    private static NeedParts Need(Sprite picture, int have, int needed)
    {
        // Kit must be named here: the method of the same name in this class would be found first,
        // and it wants three arguments. The same holds for Gift and Goods.
        var need = Kit.Need();
        (need.Picture.Sprite, need.Have.Text, need.Needed.Text, need.Have.Color) = (picture, $"{have}", $"/{needed}", NeedParts.Colors[have >= needed ? 1 : 0]);
        return need;
    }

    private static GiftParts Gift(Sprite picture, string amount, bool idea)
    {
        var gift = Kit.Gift();
        (gift.Picture.Sprite, gift.Amount.Text, gift.Plain.Active, gift.Idea.Active) = (picture, amount, !idea, idea);
        return gift;
    }

    /// <summary>
    /// Without a money picture the price is a word such as "Tip": the film shows, the price icon
    /// goes, and the first tint is used.
    /// </summary>
    private static GoodsParts Goods(Sprite picture, string name, string price, Sprite? money)
    {
        var goods = Kit.Goods(Nothing);
        (goods.Picture.Sprite, goods.Name.Text, goods.Price.Text, goods.PriceIcon.Sprite) = (picture, name, price, money);
        (goods.Film.Active, goods.PriceIcon.Object.Active, goods.BuyPaper.Color) = (money is null, money is not null, GoodsParts.Tints[money is null ? 0 : 1]);
        // Comes last, once the price text and the paper's colour are set.
        goods.Buy.Object.Get<DyedLetters>()!.Fit();
        return goods;
    }

    /// <summary>Without the game nobody slides it in.</summary>
    private static void Shown(MoveFuncButton foot, float raised) => foot.Object.Rect!.AnchoredPosition += new Vector2(0, foot._offSetY + raised);

    /// <summary>
    /// Hands out the same bar twice, so it can be made inside one argument and used in a later one.
    /// </summary>
    private static MenuTab Chosen(out MenuTab bar) => bar = new MenuTab();

    /// <summary>
    /// Needs a bar with at least one button. It returns the foot unchanged, so that the call can
    /// stand among a screen's parts.
    /// </summary>
    private static MoveFuncButton Open(MenuTab bar, MoveFuncButton foot)
    {
        (bar._menuButtonList[0]._notselectTab!.Active, bar._menuButtonList[0]._selectTab!.Active) = (false, true);
        return foot;
    }

    private static void Nothing() { }
}
