/*
 * Builds the talent page and its rows. Build gives the page a maker of rows and the column they go
 * into. A row has a picture, its words, and on the right one place where five faces lie on each
 * other: the button to raise, a missing condition, the highest level, no network, and no tickets
 * left. Each face's method writes its objects into the row's fields; the row, not this code,
 * chooses what shows.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Economy;

/// <summary>The page of all talents. The main menu places it on its paper and lends it the room between the page's edge and its foot.</summary>
internal static class TalentPage
{
    // Units. The game counts with this height when rows slide in one after another; 12 of them are the gap.
    private const float RowHeight = 175;

    [Template(Hud.MenuPanel.Pages + nameof(E_MainMenuType.Talent))]
    public static SceneObject Build()
    {
        var page = new Menu_Talent { _originSlot = Maker.Of(Talent) };
        // The gap of 12 belongs to RowHeight: a row is made 175 - 12 = 163 high, and 163 + 12
        // gives 175 again. Change the gap here and the subtraction in Talent together.
        page._contentParent = Column(12);
        return Element(page, PageHead(Menus.Talents, "local_menu_talent").With(new MainMenuInOutSlot()), LongList(Scroll(page._contentParent), page._contentParent, Theme.Paper)).Named("Talent page").Filling()
            .With(new LineGroup(vertical: true) { Spacing = new Vector2(14), Align = Align.UpperCenter }).Object;
    }

    private static TalentSlot Talent()
    {
        var row = new TalentSlot { _imgIcon = Icon((Sprite?)null, 92), _tfNextValue = Text("", Font.Title, 20, Theme.Good.Darker(0.38f), Align.MiddleLeft) };
        var (name, level, now) = (Heading(), Label(align: Align.MiddleLeft), Label(align: Align.MiddleLeft));
        (row._tfName, row._tfLevel, row._tfDesc, now.Wraps) = (Told(name), Told(level), Told(now), true);
        var tile = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 19) }, row._imgIcon).Sized(124, 124).Untouched();
        // The value of the next level sits in a row with its arrow, so the two stay side by side
        // however long the level's text gets.
        var words = Column(5, name, now, LeftRow(14, level.FitWidth(), LeftRow(4, Icon(Signs.LevelUp, 22), row._tfNextValue.FitWidth()).FitWidth()));
        // The room matches the 164 by 104 of the button in Buy; the other faces fill whatever is
        // set here. Change both sizes together.
        var places = Element(new Group(), Buy(row), Missing(row), Highest(row), Offline(row), Over(row)).Sized(164, 104);
        return Element(row, ListRow(tile, words, places).Filling().With(new MainMenuInOutSlot())).Named("Talent").Sized(0, RowHeight - 12);
    }

    private static ButtonEX Buy(TalentSlot row)
    {
        var (price, skips) = (ButtonText("", 23), ButtonText("", 23));
        (row._iconMoney, row._tfPrice, row._tfAdTicket) = (Icon((Sprite?)null, 34), Told(price), skips);
        // Film, tickets and money share one row on the button. Film and tickets are handed over as
        // whole objects, so that their icons and words go together with the count.
        var film = Icon(Signs.Film, 30);
        var tickets = Row(4, Icon(Signs.Skip, 32), skips.FitWidth(), ButtonText("local_common_left", 17).FitWidth()).FitWidth();
        (row._objAdPoint, row._objAdTicket) = (film.Object, tickets.Object);
        // Made before the next statement, which looks up the Image on the button's own object and
        // needs one there. The row's colors are given in the order Tints[1], Tints[0], so index 0
        // in the row is not index 0 in GoodsParts.
        var button = Press(new ButtonEX(row.OnClickOpenSellSlot), Undyed, 164, 104, Row(5, film, tickets, row._iconMoney, price.FitWidth()), ButtonNote("local_talent_raise"))
            .Dyed().Serves(28, E_QuestTermType.TalentLevelCount).Named("Raise");
        (row._bgSlot, row._bgColors, row._objSellOpen) = (button.Object.Get<Image>()!, [GoodsParts.Tints[1], GoodsParts.Tints[0]], button.Object);
        return button;
    }

    /// <summary>Grey: a level of the camp is missing, or money.</summary>
    private static Image Missing(TalentSlot row)
    {
        // Both start with empty text, which Grey leaves unwrapped. The level may become a
        // sentence, so wrapping is turned on for it below, and fitting to height is turned off so
        // that the 50 units set for it hold. The price stays on one line.
        var (level, price) = (Grey(""), Grey("", 24));
        (row._tfConditionLevel, row._tfConditionRuby, row._iconCondition) = (Told(level), price, Icon((Sprite?)null, 34));
        (level.Wraps, level.Rect.FitsHeight) = (true, false);
        var camp = Column(0, Icon(Menus.Camp, 32), level.Sized(0, 50));
        var money = Row(5, row._iconCondition, price.FitWidth()).FitWidth();
        (row._objConditionLevel, row._objConditionRuby) = (camp.Object, money.Object);
        // Both conditions lie in one face over each other, each with its own object, so the row
        // can tell which one is missing.
        var face = Waiting(Element(new Group(), camp.Filling(new Edges(8, 10, 8, 14)), money.At(0, 3)).Filling());
        row._objDisable = face.Object;
        return face;
    }

    private static Group Highest(TalentSlot row)
    {
        // Has no gray paper, unlike the faces made with Waiting: the star and its words stand
        // directly on the row.
        var mark = Element(new Group(), Icon(Signs.Star, 54).At(0, 16), Label("local_max_level").Sized(160, 0).At(0, -32)).Filling();
        row._objMaxLevel = mark.Object;
        return mark;
    }

    private static Image Offline(TalentSlot row)
    {
        var face = Waiting(Grey("local_need_network_title").Filling(new Edges(12, 8, 12, 14)));
        row._objNotConnect = face.Object;
        return face;
    }

    /// <summary>Nobody is left whose ticket could cost less.</summary>
    private static Image Over(TalentSlot row)
    {
        var face = Waiting(Grey("local_ticket_nobody").Filling(new Edges(12, 8, 12, 14)));
        row._objOver = face.Object;
        return face;
    }

    private static Image Waiting(Component what) => Element(new Image { Sprite = new ButtonPaper(Theme.Disabled, 28) }, what).Filling().Untouched();

    private static Label Grey(string text, float size = 18)
    {
        // Text that is known now wraps; an empty one does not, until a caller says so.
        // Grey("local_ticket_nobody") wraps, Grey("", 24) stays on one line. Letters may shrink to
        // 13.
        var label = Text(text, Font.Title, size, Theme.LettersOn(Theme.Disabled));
        (label.Wraps, label.MinSize) = (text.Length > 0, 13);
        return label;
    }
}
