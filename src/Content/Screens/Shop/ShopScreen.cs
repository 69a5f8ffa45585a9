/*
 * Builds the shop: a page with the tips card and eight shelves, the foot with the back button, and
 * the sheet that asks before a purchase. The screen object and its AdPointRewardUI come first,
 * because the helpers fill their fields and bind their handlers. Shelves makes the categories and
 * their items, while this code sets their order and adds the paging of packages. The foot must
 * exist before Asks runs, as the sheet keeps a reference to it.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Shop;

/// <summary>A stall at the edge of the world. Nothing in it flashes, and nothing is charged.</summary>
internal static class ShopScreen
{
    private const float SheetHeight = 250;

    [Template("prefabs/ui/menu/ShopUI")]
    private static SceneObject Build()
    {
        var screen = new ShopUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, _adPoint = new AdPointRewardUI() };
        // The shelves stand on the page in the order of this array, since it is spread into the
        // list below, after the tips card.
        screen.categoryBases =
        [
            Shelves.Board(new ShopUI_DailySale(), ShopCategoryType.DailySale, "local_shop_tab_daily", Shelves.Today),
            Shelves.Board(new ShopUI_RandomBox(), ShopCategoryType.RandomItemBox, "local_shop_tab_parcel", Shelves.Parcel),
            Shelves.Board(new ShopUI_TimeTicket(), ShopCategoryType.TimeTicket, "local_shop_tab_ticket", Shelves.Hours),
            Shelves.Plain(new ShopUI_HeartBoosting(), ShopCategoryType.HeartBoosting, "local_shop_tab_happy", Shelves.HappyTime),
            Shelves.Plain(new ShopUI_Currency(), ShopCategoryType.Currency, "local_shop_tab_currency", Shelves.Wide<ShopItem_Currency>),
            Packages(),
            Shelves.Plain(new ShopUI_Subscribe(), ShopCategoryType.Subscribe, "local_shop_tab_round", Shelves.Round),
            Shelves.Plain(new ShopUI_AdsTicket(), ShopCategoryType.AdsTicket, "local_shop_tab_skip", Shelves.Wide<ShopItem_AdsTicket>),
        ];
        var list = Column(26, [TipsHeard(screen._adPoint), .. screen.categoryBases]);
        list.Padding = new Edges(0, 4, 0, 12);
        screen._scrollRect = Scroll(list);
        // Starts hidden; the screen keeps its object to bring it out when there is something
        // further down.
        var further = Shortcut(Icon(Menus.Gift), screen.OnClickFurther).Add(Badge()).Named("Further down").Hidden();
        screen._furtherObj = further.With(Hud.HudScreen.Pop()).Object;
        // Must be set before Asks is called below, which copies it into the sheet's _foot; set
        // later, the sheet would hold null.
        screen._backButtonPanel = PageFoot(new MoveFuncButton(), screen.OnClickBtnBack, further);
        var page = Page(132, PageHead(Menus.Shop, "local_shop_title", Note("local_shop_nothing_charged")), LongList(screen._scrollRect, list));
        var room = page.Object.Get<LineGroup>()!;
        // Only the top padding changes, to 84, so that the heading starts below the awning, which
        // is 78 high.
        room.Padding = new Edges(room.Padding.Left, 84, room.Padding.Right, room.Padding.Bottom);
        page.Add(Element(new Image { Sprite = new AwningPaper() }).Named("Awning").Apart().Untouched().Pinned(Align.UpperCenter, 0, -8).Sized(736, 78));
        // The sheet comes after the page and so covers it, and the foot comes last, above both.
        return Screen(screen, Cover(), page.SlidesUp(), Asks(screen), screen._backButtonPanel);
    }

    private static Label Note(string text)
    {
        var note = Label(text, Align.MiddleRight);
        note.Wraps = true;
        return note;
    }

    private static Image TipsHeard(AdPointRewardUI tips)
    {
        (tips._pointProgress, tips._pointCount) = (Progress(color: Theme.Ad, height: 14), Number("", 21));
        // One button for a reward that is ready and one for later. The second has an empty action
        // and is switched off, so it only shows what is to come.
        var (ready, later) = (Price(Theme.Good, tips.OnClickReward), Price(Theme.Disabled, static () => { }));
        (tips._rewardIcon, tips._rewardAmount) = ([ready.Icon, later.Icon], [ready.Amount, later.Amount]);
        later.Button.Interactable = false;
        // Mind the order: here the later button is at index 0 and the ready one at 1, while the
        // icons and amounts above have the ready one first.
        tips._rewardButtonObj = [later.Button.Object, ready.Button.Object];
        var badge = Badge();
        tips._notificationObj = badge.Object;
        var card = Element(new Image { Sprite = new CardPaper(Color.White, 22, 3) },
            Icon(Signs.Film, 54), Column(8, Row(12, Heading("local_shop_points"), Skips()), Row(12, tips._pointProgress, tips._pointCount.FitWidth())), later.Button, ready.Button, badge).Sized(0, 104).Named("Tips");
        // The component goes on the card itself, so the tips card can act as a unit of the list.
        return card.With(tips, new LineGroup(vertical: false) { Padding = new Edges(18, 8, 14, 12), Spacing = new Vector2(16), Align = Align.MiddleLeft });
    }

    private static LineGroup Skips()
    {
        var skips = new AdSkilItemAmount { _tfCount = Number("", 21) };
        return Row(4, Icon(Signs.Skip, 28), skips._tfCount.FitWidth()).FitWidth().With(skips);
    }

    /// <summary>
    /// Also returns the icon and the amount, as both callers make two such buttons and store the
    /// parts in paired arrays.
    /// </summary>
    private static (ButtonEX Button, Image Icon, Label Amount) Price(Color color, Action click, Label? note = null)
    {
        var (icon, amount) = (Icon((Sprite?)null, 34), ButtonText("", 24));
        return (Press(new ButtonEX(click), color, 200, 66, Row(6, icon, amount.FitWidth()), note), icon, amount);
    }

    /// <summary>One at a time, with dots and arrows below.</summary>
    private static ShopCategoryBase Packages()
    {
        // The dots are made white, so that either of the two dotColors can tint them.
        var shelf = new ShopUI_Package { dotColors = [Theme.PaperEdge, Theme.Buy], dotOrigin = Maker.Of(static () => Plain(Color.White, 14, 14)) };
        var dots = Row(10).FitWidth();
        var arrows = Row(22, PaperButton(Icon(Signs.Earlier), shelf.OnClickPrevious, 48), dots, PaperButton(Icon(Signs.Later), shelf.OnClickNext, 48));
        var empty = Body("local_shop_package_empty");
        (shelf.toggleParents, shelf.arrows, shelf.commingSoonObj) = (dots.Object, arrows.Object, empty.Object);
        // Arrows and the empty note are passed as extra parts, so they stand below the packages.
        // All three are in the shelf at once, and it holds the objects to show the ones that
        // apply.
        return Shelves.Plain(shelf, ShopCategoryType.Package, "local_shop_tab_package", Shelves.Package, arrows, empty);
    }

    /// <summary>The sheet that asks before something is spent.</summary>
    private static Group Asks(ShopUI screen)
    {
        // The sheet's _height is 258, the 250 of the visible sheet and 8 more, so a change to
        // SheetHeight carries over to both.
        var sheet = screen._purchasePopup = new ShopUI_PurchasePopup { _foot = screen._backButtonPanel, _height = SheetHeight + 8, _descText = Shelves.Words() };
        (sheet._titleText, sheet._itemIcon, sheet._amountIcon, sheet._amountText) = (Heading(), Icon((Sprite?)null, 104), Icon((Sprite?)null, 30), Number("", 24));
        // First child of the picture, so it lies behind the item's icon; it is kept apart to be
        // shown for recipes alone.
        var idea = Element(new Image { Sprite = new PlainPaper(Theme.Blue.Lighter(0.6f), 24) }).Filling().Untouched();
        sheet._recipeBgObj = idea.Object;
        var amount = LeftRow(8, sheet._amountIcon, sheet._amountText.FitWidth());
        sheet._amountObj = amount.Object;

        // The tip button and the paying button call the same handler, so OnClickBtnPurchase itself
        // has to tell which way of paying applies.
        var tip = TipButton(ButtonText("local_shop_tip", 24), sheet.OnClickBtnPurchase, 220, 72);
        (sheet._adsButton, sheet._adFreeObj, sheet._adItemObj, sheet._adItemAmountText) = (tip.Button, tip.Film, tip.Skips, tip.SkipCount);
        var use = ButtonNote("local_common_use").Hidden();
        sheet._useObj = use.Object;
        var (pays, short_) = (Price(Theme.Buy, sheet.OnClickBtnPurchase, use), Price(Theme.Disabled, static () => { }));
        // Takes the place of the paying button when the price can't be met. In the arrays below it
        // is index 1 and the paying button 0.
        short_.Button.Interactable = false;
        (sheet._normalButton, sheet._disableButton, sheet._priceIcon, sheet._priceText) = (pays.Button, short_.Button, [pays.Icon, short_.Icon], [pays.Amount, short_.Amount]);
        tip.Button.Serves(26, E_QuestTermType.UseTimeTicket, E_QuestTermType.OpenMaterialBox);
        // Serves one quest more than the tip button: a new recipe counts only through the paying
        // button.
        pays.Button.Serves(26, E_QuestTermType.UseTimeTicket, E_QuestTermType.OpenMaterialBox, E_QuestTermType.GetNewDecoRecipe);
        var picture = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 24) }, idea, sheet._itemIcon).Sized(148, 148).Named("Picture").Untouched();
        // All three buttons have the same size, so the row keeps its look whichever of them is
        // shown.
        var ask = Sheet(SheetHeight, picture, Column(10, sheet._titleText, sheet._descText, amount, LeftRow(12, tip.Button.Sized(250, 72), pays.Button.Sized(250, 72), short_.Button.Sized(250, 72))));
        // The room below the sheet's top counts the foot as well, because the foot stays in view
        // under the sheet.
        return Element(new Group(), SheetRoom(SheetHeight + FootHeight), ask).Named("Asks").Filling().With(sheet);
    }
}
