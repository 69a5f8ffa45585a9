/*
 * Builds the parts of a traveler's sheet that deal with happiness and gifts. Head and All each
 * create a part, store it in the given TargetViewDetailUI and fill it with the same objects they
 * lay out. NewLetter adds its button to the part that Head made, so Head has to run first. Wish
 * builds one tile for All and takes its quest ring from Asked; Favorite and its bursts of hearts
 * belong to Head.
 */
using Tindra.Content.Icons;
using Tindra.Content.Sounds;

namespace Tindra.Content.Screens.Friends;

/// <summary>The sheet itself: name, happiness, and four wishes that can be pressed and held.</summary>
internal static class Wishes
{
    /// <summary>
    /// Ordinary wishes only. The special one comes on top, which makes four tiles.
    /// </summary>
    private const int Most = 3;
    private const float TileWidth = 104, TileHeight = 112;

    /// <summary>Who it is. Before gifts are known in the game: how it goes its way.</summary>
    public static LineGroup Head(TargetViewDetailUI screen)
    {
        // Stored in the screen at once, because NewLetter later reads it from there.
        var part = screen.targetViewUI_HappinessLevel = new TargetViewDetailUI_HappinessLevel { ratingIcon = Icon((Sprite?)null, 40), happinessIcon = Icon((Sprite?)null, 46) };
        var (name, level, way) = (Text("", Font.Title, 30, Theme.Ink, Align.MiddleLeft), Text("", Font.Label, 18, Theme.InkSoft, Align.MiddleLeft), Label("", Align.MiddleLeft));
        (name.MinSize, way.MinSize) = (22, 14);
        (part.nameText, part.levelText, part.wayText) = (Told(name), Told(level), Told(way));
        var points = Text("", Font.Title, 18, Theme.InkSoft, Align.MiddleRight);
        points.MinSize = 12;
        part.happinessPointText = Told(points);
        part.happinessFill = Progress(0, Theme.Rose, height: 13);
        var gain = Text("", Font.Title, 22, Theme.Rose);
        part.happinessAddPointText = gain;
        // The holder has no size and stands apart from the row, so a gain can appear over the bar
        // without pushing the points aside.
        var gains = Element(new Group(), gain.Sized(90, 0).Hidden()).Sized(0, 0).Pinned(Align.MiddleRight, 45).Apart();
        var fresh = Icon(Menus.Letter, 40).Apart().Pinned(Align.MiddleCenter).Hidden();
        part.letterIconObj = fresh.Object;
        var bar = Row(10, part.happinessFill, points.Sized(92, 0)).Add(gains, fresh).With(part).Named("Happiness");
        // The two icons share one field of 52 and lie on the same spot, the happiness icon above
        // the rating.
        return Row(10, Element(new Group(), part.ratingIcon, part.happinessIcon).Sized(52, 52), Column(3, LeftRow(8, name.FitWidth(), level.FitWidth()), way, bar).Sized(0, 0), Favorite(part)).Named("Head");
    }

    public static LineGroup All(TargetViewDetailUI screen)
    {
        // Wish runs anew for each slot, so no two tiles share an icon, a text or a group.
        var part = screen.targetViewUI_Materials = new TargetViewDetailUI_Materials { materialItemSlots = [.. Enumerable.Range(0, Most).Select(static _ => Wish())], specialMaterialSlot = Wish().Named("Fluff") };
        // Its place is there before there is any: nothing moves under a finger that gives.
        var none = Number("0", 20);
        none.Color = Theme.InkFaint;
        // The order matters: pale picture and zero lie below, and the real slot of the same size
        // covers them when it is shown. The place itself takes no touches, so it cannot catch a
        // press.
        var fluff = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade.Darker(0.02f), 20) }, Pale(Things.Fluff), none.Sized(90, 0).At(0, -38), part.specialMaterialSlot).Sized(TileWidth, TileHeight).Named("Place of fluff").Untouched();
        return Kit.Row(8, [.. part.materialItemSlots.Select(static slot => slot.Object), fluff]).Named("Wishes").With(part);

        static Image Pale(Sprite thing)
        {
            var icon = Icon(thing, 62).At(0, 8);
            icon.Color = ThingParts.Pale;
            return icon;
        }
    }

    /// <summary>For a moment after a new letter has come, the way to the page is larger.</summary>
    public static ButtonEX NewLetter(TargetViewDetailUI screen)
    {
        // Null until Head has been called for this screen.
        var part = screen.targetViewUI_HappinessLevel;
        var button = PaperButton(Icon(Menus.Letter).Add(Badge()), static () => { }, 74).Named("New letter").Tagged("Tag_FriendPageBtn").At(0, 10).Hidden();
        (part.letterButton, part.letterButtonCanvasGroup) = (button, new Group());
        // The part and the button hold the same group, so the part can fade the button as a whole.
        return button.With(part.letterButtonCanvasGroup);
    }

    /// <summary>A thing, what it is worth, and how many there are. It stays pale while there is none.</summary>
    private static MaterialItemSlot Wish()
    {
        // Each array holds two looks of the tile: 0 is pale, for none, and 1 is for something
        // owned. Fill them before Side is called, since it reads them by that index.
        var slot = new MaterialItemSlot { canvasGroup = new Group(), icon = [Icon((Sprite?)null, 62), Icon((Sprite?)null, 62)], amountText = [Number("", 20), Number("", 20)], pointText = [Worth(), Worth()] };
        slot.icon[0].Color = ThingParts.Pale;
        slot.amountText[0].Color = Theme.InkFaint;
        var own = Side(1, new CardPaper(Theme.Rose.Lighter(0.72f), 20, 3));
        // This side lies over the pale one and covers it, so switching this one object changes the
        // look of the tile.
        slot.ownObj = own.Object;
        // While a meal is eaten, the tile fills up again from below.
        slot.cooltimeIcon = Element(new Image { Sprite = new PlainPaper(Color.White, 20), Kind = ImageKind.FilledUp }).Filling().Untouched();
        // A child of the tile and not of the owned side, so it can show over either look.
        var busy = Icon(Signs.Clock, 24).Named("Busy").Pinned(Align.UpperRight, 6, 6).Hidden();
        slot.notAniObj = busy.Object;
        own.Add(slot.cooltimeIcon);
        // Added last, it would cover the icon and the numbers. As first child it lies just above
        // the paper and below everything else; the ring, added after this, stays on top.
        slot.cooltimeIcon.Object.SiblingIndex = 0;
        slot._askedObj = Asked(20).Object;
        own.Add(slot._askedObj);
        // The slot is a component and not the tile, so it is attached and then fetched back from
        // the finished object. It was attached in the same chain, so the result is not null.
        return Element(new TouchArea(), Side(0, new PlainPaper(Theme.PaperShade.Darker(0.02f), 20)), own, busy).Named("Wish").Sized(TileWidth, TileHeight)
            .With(slot, slot.canvasGroup, new CustomButtonScale { end = new Vector3(0.92f) }, new RisingSound("Gift", "Give")).Object.Get<MaterialItemSlot>()!;

        Image Side(int side, Drawing paper) =>
            Element(new Image { Sprite = paper }, slot.icon[side].At(0, 8), slot.amountText[side].Sized(90, 0).At(0, -38), slot.pointText[side].Pinned(Align.UpperLeft, 30, 8)).Filling().Untouched();

        static Label Worth()
        {
            var worth = Text("", Font.Label, 16, Theme.InkSoft, Align.MiddleLeft).Sized(40, 20);
            // The heart is 19 wide and begins 21 before the text, which leaves a gap of 2. Side
            // pins the text 30 from the left to make room for it.
            worth.Object.Add(Icon(Menus.Heart, 19).Pinned(Align.MiddleLeft, -21));
            return worth;
        }
    }

    /// <summary>A ring around something that could be given, while the main quest asks for gifts.</summary>
    public static Group Asked(float radius) => Element(new Group()).Filling(new Edges(5)).Serves(radius - 5, E_QuestTermType.MoreHappyLevel1, E_QuestTermType.HappyLevel, E_QuestTermType.IncreaseHappyLevelPoint);

    /// <summary>A heart that is full for one traveler only.</summary>
    private static ButtonEX Favorite(TargetViewDetailUI_HappinessLevel part)
    {
        // The same picture twice on one spot; only the faint white tells the empty heart from the
        // full one.
        var (empty, full) = (Icon(Menus.Heart, 44), Icon(Menus.Heart, 44));
        empty.Color = Color.White.WithAlpha(0.28f);
        (part.favoritesEmptyObj, part.favoritesObj) = (empty.Object, full.Object);
        (part.favoritesAniObj, part.favoritesEmptyAniObj) = (Hearts(9, 190), Hearts(2, 60));
        var button = new ButtonEX(part.OnClcikBtnFavorites);
        // The element is not kept: the button is attached to it and leads back to it, so returning
        // the button is enough.
        Element(new TouchArea(), empty, full, part.favoritesAniObj, part.favoritesEmptyAniObj).Named("Favorite").Sized(52, 52).With(button, new UIButtonScale());
        return button.Sounds("Switch");
    }

    /// <summary>
    /// Hidden at first although it plays by itself, so that the burst belongs to the moment it is
    /// shown. Head's full heart uses 9 quick ones, the emptied heart 2 slow ones.
    /// </summary>
    private static SceneObject Hearts(int count, float speed) =>
        Element(new Burst { Sprites = [Menus.Heart], Count = count, Size = 22, Speed = speed, Fall = 260, AutoPlay = true }).Hidden().Object;
}
