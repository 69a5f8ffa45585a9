/*
 * Builds a row of the travel page as three panels stacked in one place: locked, open, and next to
 * be opened. Build creates all three and keeps them in the TravelSlot, so changing state means
 * showing another panel and not building anew. Open, Next and Locked each fill a component with
 * their labels and pictures, arrange them with ListRow and pass the result to Dressed, which puts
 * the component on a wrapper around the row.
 */
using Tindra.Content.Icons;
using static Tindra.Content.Screens.Economy.CostButtons;

namespace Tindra.Content.Screens.Travel;

/// <summary>One row of the travel page in its three states. The game shows the one that fits.</summary>
internal static class TravelRows
{
    /// <summary>
    /// With the gap of 12 in the page's column this makes the 170 per row that the game counts
    /// with. Change one and the other must follow, or scrolling to a row will drift.
    /// </summary>
    private const float RowHeight = 158;

    private static readonly Color Sky = Color.Hex("DCEBF3");
    private static readonly Color SkyInk = Color.Hex("6C94B4");
    private static readonly Color Mist = Color.Hex("F1E8DE");

    public static TravelSlot Build()
    {
        // All three fill the same area and none is hidden here, so until a state is chosen they
        // lie on top of each other.
        var row = new TravelSlot { _lockSlot = Locked(), _openSlot = Open(), _openAble = Next() };
        // The width is 0 because the column around the rows decides it. Only the height is fixed.
        return Element(row, Element(new Group(), row._lockSlot.Filling(), row._openSlot.Filling(), row._openAble.Filling()).Filling().With(new MainMenuInOutSlot()))
            .Named("Area").Sized(0, RowHeight);
    }

    /// <summary>What it makes, and the button that raises it.</summary>
    private static TravelSlot_Open Open()
    {
        var panel = new TravelSlot_Open { _btnUpgradeButton = CostButton(new UpgradeButton_Press(), ButtonNote("local_place_raise")).Tagged("Tag_AreaLevelBtn") };
        var (name, level, term, perSecond) = (Heading(), Label(align: Align.MiddleLeft), Income(20, Align.MiddleLeft), Label());
        (panel._tfName, panel._tfLevel, panel._tfProductSecInfo, panel._tfNextUpgradeSecBonus) = (Told(name), Told(level), Told(term), Told(perSecond));
        (panel._tfProductInfo, panel._tfNextUpgradeBonus) = (Income(24, Align.MiddleLeft), Label());
        // One assignment colours both labels, the bonus and its part per second, so that they read
        // as one figure.
        panel._tfNextUpgradeBonus.Color = perSecond.Color = Theme.Good.Darker(0.15f);
        // Its size of 164 by 116 is that of the group it shares with the upgrade button below.
        // Either can stand there without moving the rest of the row.
        panel._objMaxLevel = Element(new Group(), Icon(Signs.Star, 58).At(0, 18), Label("local_max_level").Sized(150, 0).At(0, -36)).Sized(164, 116).Object;
        panel._areaIcon = Picture();

        // Serves also writes the quest mark into the panel through the out parameter, so it has to
        // run on this very button.
        panel._btnUpgradeButton.Serves(28, E_QuestTermType.TravelAreaUpgrade, out panel._questMark);

        // Photo frames the image that is already in the panel, so _areaIcon must be set before
        // this line. A touch on the picture calls the panel's focus method.
        var look = IconButtonOf(Photo(panel._areaIcon), panel.OnClickFocusTravelArea);
        var next = Row(5, Icon(Signs.LevelUp, 22), panel._tfNextUpgradeBonus.FitWidth(), perSecond.FitWidth()).FitWidth();
        var middle = Column(5, name,
            LeftRow(6, Icon(Menus.Coin, 26), panel._tfProductInfo.FitWidth(), term.FitWidth()),
            LeftRow(14, level.FitWidth(), next));
        return Dressed(panel, ListRow(look, middle, Element(new Group(), panel._btnUpgradeButton, panel._objMaxLevel).Sized(164, 116)));
    }

    /// <summary>The next one, still half in the clouds.</summary>
    private static TravelSlot_OpenAble Next()
    {
        // The colours come in pairs, one for when the area can be opened and one for when it
        // cannot. LettersOn picks letters to suit each button face.
        var panel = new TravelSlot_OpenAble
        {
            _openAbleFontColor = Theme.Ink,
            _openDisbleFontColor = Theme.InkSoft,
            _openAblePriceColor = Theme.LettersOn(Theme.Good),
            _openDisblePriceColor = Theme.LettersOn(Theme.Disabled),
        };
        var (name, note, term) = (Heading(), ButtonNote("local_place_light"), Income(19, Align.MiddleLeft));
        (panel._tfName, panel._tfOpenDesc, panel._tfInfoSec) = (Told(name), Told(Text("local_place_next", Font.Label, 20, SkyInk, Align.MiddleLeft)), Told(term));
        (panel._tfInfo, panel._tfPrice) = (Income(22, Align.MiddleLeft), ButtonText("", LongPrice));
        panel._areaIcon = Picture();
        // The note takes the colour for the warm face as its start. It is a local label that the
        // panel does not keep, unlike the price.
        note.Color = panel._openAblePriceColor;

        // Both faces fill the button, and the panel keeps them as objects to switch between. They
        // come before the price among the children, so the words stay readable on either.
        var (warm, pale) = (Face(Theme.Good), Face(Theme.Disabled));
        (panel._objAbleBg, panel._objDisableBg) = (warm.Object, pale.Object);
        var price = Column(2, Row(5, Icon(Menus.Coin, 30), panel._tfPrice.FitWidth()).FitWidth(), note).At(0, 3).Sized(150, 0);
        // This button is put together by hand, as its face changes. The faces let touches through
        // to the touch area, and the size matches the button of the open state.
        var button = Element(new TouchArea(), warm, pale, price).Sized(164, 116).Named("Look").Tagged("Tag_AreaLookBtn").With(new ButtonEX(panel.OnClickOpenTravelSellInfo), new UIButtonScale())
            .Serves(28, E_QuestTermType.TravelAreaOpen, E_QuestTermType.TravelAreaOpenCount);
        // The clouds are added to the photo itself, so they lie over its lower edge and move along
        // with it.
        var photo = Photo(panel._areaIcon).Add(Icon(Things.Cloud, 66).At(-40, -44), Icon(Things.Cloud, 58).At(44, -47), Icon(Things.Cloud, 76).At(4, -52));
        var middle = Column(4, panel._tfOpenDesc.font, name, LeftRow(6, Icon(Menus.Coin, 24), panel._tfInfo.FitWidth(), term.FitWidth()));
        var row = ListRow(photo, middle, button, Sky);
        // The line is set apart from the row's layout, or it would take a place beside the photo,
        // the words and the button. It also lets touches through to the button below it.
        row.Add(Element(new Image { Sprite = new LinePaper(Theme.Blue.Lighter(0.25f), 19) }).Filling(new Edges(7)).Untouched().Apart());
        return Dressed(panel, row);

        static Image Face(Color color) => Element(new Image { Sprite = new ButtonPaper(color, 28) }).Filling().Untouched();
    }

    /// <summary>In the mist, with the name of the one before it.</summary>
    private static TravelSlot_Lock Locked()
    {
        var panel = new TravelSlot_Lock { _areaIcon = Picture() };
        var (name, before) = (Heading(), Label(align: Align.MiddleLeft));
        name.Color = Theme.InkSoft;
        (panel._tfName, panel._tfLockCondition) = (Told(name), Told(before));
        // The pale veil is a child of the photo and fills it, so the area's picture shows only
        // faintly.
        var photo = Photo(panel._areaIcon).Add(Element(new Image { Sprite = new PlainPaper(Color.Hex("D9D2D6").WithAlpha(0.82f), 19) }).Filling().Untouched());
        var middle = Column(6, name, LeftRow(8, Label("local_place_after").FitWidth(), Icon(Things.Lantern, 26), before.FitWidth()));
        // Not a button: it lets touches through and has no click. The width of 164 keeps the words
        // as wide as in the other two states.
        var closed = Element(new Image { Sprite = new ButtonPaper(Theme.Disabled, 28) }, Icon(Signs.Lock, 50).At(0, 3)).Sized(164, 92).Untouched();
        return Dressed(panel, ListRow(photo, middle, closed, Mist));
    }

    private static Image Picture() => Element(new Image());

    private static Image IconButtonOf(Image picture, Action click)
    {
        // This image is its own touch surface, as there is no TouchArea here. Without the flag the
        // click would not arrive.
        picture.CatchesPointer = true;
        return picture.With(new ButtonEX(click), new UIButtonScale());
    }

    /// <summary>
    /// The component sits on the wrapper, so hiding the panel's object hides the complete state.
    /// Returning the panel instead of the row lets Build assign it to a field directly. The name is
    /// that of the component's type.
    /// </summary>
    private static T Dressed<T>(T panel, Image row) where T : Component => Element(panel, row.Filling()).Named(typeof(T).Name);
}
