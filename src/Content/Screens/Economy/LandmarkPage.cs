/*
 * Builds the landmark page and the rows in its list. The page gets Landmark as a maker of rows and
 * the column as their parent. A row holds four faces that fill the same room: owned, still to
 * come, undiscovered, and a closer description. Which one shows is not decided here; the row only
 * gets a reference to each, and the description alone starts hidden.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Economy;

/// <summary>The page of all landmarks, and their rows, which the camp's page lists too.</summary>
internal static class LandmarkPage
{
    private static readonly Color Mist = Color.Hex("F1E8DE");

    [Template(Hud.MenuPanel.Pages + nameof(E_MainMenuType.LandMark))]
    public static SceneObject Build()
    {
        // The column set on the next line is used three times: as the parent of new rows, as what
        // scrolls, and as the content of the long list. It has to be the same one in all three.
        var page = new Menu_LandMark { _orinSlot = Maker.Of(Landmark) };
        page._parentTransform = Column(12);
        return Element(page, PageHead(Menus.Landmarks, "local_menu_landmark").With(new MainMenuInOutSlot()), LongList(Scroll(page._parentTransform), page._parentTransform, Theme.Paper)).Named("Landmark page").Filling()
            .With(new LineGroup(vertical: true) { Spacing = new Vector2(14), Align = Align.UpperCenter }).Object;
    }

    public static Menu_LandMarkSlot Landmark()
    {
        var row = new Menu_LandMarkSlot { _UnacquireSlot = ToCome(), _DiscoverySlot = Hidden(), _TooltipSlotSlot = Words() };
        // Set after the initializer because the face needs a method of the row, which must exist
        // first.
        row._acquireSlot = Owned(row.OnClickOpenToolTip);
        // The 12 taken off is the gap of the page's column, so a row and its gap together measure
        // RowHeight.
        return Element(row, Element(new Group(), row._acquireSlot.Filling(), row._UnacquireSlot.Filling(), row._DiscoverySlot.Filling(), row._TooltipSlotSlot.Filling()).Filling().With(new MainMenuInOutSlot()))
            .Named("Landmark").Sized(0, Menu_LandMark.RowHeight - 12);
    }

    /// <summary>The picture tells more about it, the button leads there.</summary>
    private static LandMarkAcquireSlot Owned(Action tell)
    {
        var panel = new LandMarkAcquireSlot { _imgIcon = Icon((Sprite?)null, 112) };
        var (name, level, now, next) = (Heading(), Label(align: Align.MiddleLeft), Label(align: Align.MiddleLeft), Text("", Font.Title, 20, Theme.Good.Darker(0.38f), Align.MiddleLeft));
        (panel._tfName, panel._tfLevel, panel._tfDesc, panel._tfIncreaseValue, now.Wraps) = (Told(name), Told(level), Told(now), Told(next), true);
        // Arrow and value are wrapped in one row, and so are star and text below, so that one
        // object stands for each pair.
        var gain = LeftRow(4, Icon(Signs.LevelUp, 22), next.FitWidth()).FitWidth();
        var highest = LeftRow(4, Icon(Signs.Star, 24), Label("local_max_level").FitWidth()).FitWidth();
        (panel._objIncreaseValue, panel._objMaxLevel) = (gain.Object, highest.Object);
        var tile = Tile(panel._imgIcon).With(new ButtonEX(tell), new UIButtonScale());
        // Tile makes its image untouched by the pointer. Here it is a button and has to catch it
        // again, or a click would not reach tell.
        tile.CatchesPointer = true;
        return Dressed(panel, ListRow(tile, Column(6, name, now, level, LeftRow(0, gain, highest)), Way(Menus.Travel, panel.OnSelectLandmark).Named("Look")));
    }

    private static LandMarkUnacquireSlot ToCome()
    {
        // The picture is the landmark's own, but faded to 0.4. There is nothing to travel to yet,
        // so the row ends with null instead of a button.
        var panel = new LandMarkUnacquireSlot { _imgIcon = Icon((Sprite?)null, 112) };
        panel._imgIcon.Color = Color.White.WithAlpha(0.4f);
        var (name, will, how) = (Heading(), Label(align: Align.MiddleLeft), Text("", Font.Label, 20, Theme.Blue.Darker(0.3f), Align.MiddleLeft));
        (panel._tfName, panel._tfDesc, panel._tfUnlockCondition, will.Wraps, how.Wraps) = (Told(name), Told(will), Told(how), true, true);
        return Dressed(panel, ListRow(Tile(panel._imgIcon), Column(6, name, will, how), null));
    }

    private static LandMarkDiscoverySlot Hidden()
    {
        var panel = new LandMarkDiscoverySlot();
        var (name, place) = (Heading(), Label(align: Align.MiddleLeft));
        name.Color = Theme.InkSoft;
        (panel._tfLandMark, panel._tfUnlockCondition) = (Told(name), Told(place));
        // A cloud stands where the picture would be, and the panel has no icon field set, so the
        // face does not give the landmark away.
        return Dressed(panel, ListRow(Tile(Icon(Things.Cloud, 112)), Column(6, name, place), null, Mist));
    }

    private static LandMarkTooltipSlot Words()
    {
        var panel = new LandMarkTooltipSlot();
        var (name, words) = (Heading(align: Align.MiddleCenter), Body());
        (panel._tfName, panel._tfDesc) = (Told(name), Told(words));
        var paper = Element(new Image { Sprite = new CardPaper(Theme.Paper, Lift: 3) }, Column(8, name, words).Filling(new Edges(40, 20))).Filling();
        // The button sits on the panel itself and not on a part of it, so a touch on the
        // description closes it.
        return Element(panel, paper).Named("Words").With(new TouchArea(), new ButtonEX(panel.OnClickCloseToolTip)).Hidden();
    }

    private static Image Tile(Image picture) => Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 19) }, picture).Sized(144, 144).Untouched();

    /// <summary>
    /// Gives back the panel in its own type, so callers can put it straight into a typed field. The
    /// object is named after that type, for example LandMarkDiscoverySlot.
    /// </summary>
    private static T Dressed<T>(T panel, Image row) where T : Component => Element(panel, row.Filling()).Named(typeof(T).Name);
}
