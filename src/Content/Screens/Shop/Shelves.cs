/*
 * Builds the shop's category shelves and the items for them. Board and Plain give a shelf its
 * heading, its note and its makers, and take the item as a function, such as Today or Package, so
 * that each call yields a new one. Serving runs after that function and marks the buy button for a
 * quest where the category has one. The item methods end in one of two Fill overloads, which hand
 * the labels, icons and buttons to ShopItemBase and bind the buy click.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Shop;

/// <summary>Shelves of the shop, and what stands on them.</summary>
internal static class Shelves
{
    /// <summary>
    /// Disabled comes right after the goods' own tints, so its index is the length of
    /// GoodsParts.Tints. Both Fill methods pass this one array on, and a change of order would
    /// recolour the buttons of all items.
    /// </summary>
    private static readonly Color[] Tints = [.. GoodsParts.Tints, Theme.Disabled];

    /// <summary>A heading with a short note, and below it boards with goods.</summary>
    public static ShopCategoryBase Board(ShopCategoryBase shelf, ShopCategoryType category, string title, Func<ShopItemBase> item)
    {
        // The component sits on the outer board, while its goods field names the inner row, where
        // the items belong.
        shelf.boardOrigin = Maker.Of(static () =>
        {
            var goods = Row(5);
            var board = new ShopBoard { goods = goods.Object };
            Kit.Board(goods).With(board);
            return board;
        });
        return Plain(shelf, category, title, item);
    }

    /// <summary>The same with one thing below the other.</summary>
    public static ShopCategoryBase Plain(ShopCategoryBase shelf, ShopCategoryType category, string title, Func<ShopItemBase> item, params ReadOnlySpan<SceneObject?> more)
    {
        var things = Column(12);
        shelf.noteText = Label("", Align.MiddleRight);
        shelf.noteText.MinSize = 13;
        (shelf.shopCategoryType, shelf.itemOrigin, shelf.productParents) = (category, Maker.Of(() => Serving(item(), category)), things.Object);
        // With gives back the column, not the shelf, so the shelf is fetched again from the object
        // it was just attached to. Callers get the component, ready for the screen's list.
        return Column(10, [Row(14, Heading(title).FitWidth(), shelf.noteText).Sized(0, 38), things, .. more]).Named($"{category}").With(shelf).Object.Get<ShopCategoryBase>()!;
    }

    private static ShopItemBase Serving(ShopItemBase item, ShopCategoryType category)
    {
        // Only four categories lead to a quest. An item of DailySale, say, serves
        // GetNewDecoRecipe, while one of Currency gets null and is returned unchanged, without a
        // quest mark.
        E_QuestTermType? quest = category switch
        {
            ShopCategoryType.TimeTicket => E_QuestTermType.UseTimeTicket,
            ShopCategoryType.HeartBoosting => E_QuestTermType.ObservationMission,
            ShopCategoryType.RandomItemBox => E_QuestTermType.OpenMaterialBox,
            ShopCategoryType.DailySale => E_QuestTermType.GetNewDecoRecipe,
            _ => null,
        };
        if (quest is { } kind)
        {
            // Needs buyButton, which Fill has set by the time the item arrives here.
            item.buyButton.Serves(21, kind, out item.questMark);
        }

        return item;
    }

    public static ShopItemBase Hours() => Fill(new ShopItem_TimeTicket(), Goods());

    public static ShopItemBase Parcel()
    {
        var item = new ShopItem_RandomBox();
        var goods = Goods();
        goods.Object.Add(PaperButton(Icon(Signs.Question), item.OnClickBtnTooltip, 40).Pinned(Align.UpperLeft, 8, 8));
        return Fill(item, goods);
    }

    public static ShopItemBase Today()
    {
        var (item, goods) = (new ShopItem_DailySale(), Goods());
        item._recipeBgObj = Element(new Image { Sprite = new PlainPaper(Theme.Blue.Lighter(0.6f), 20) }).Sized(116, 108).Pinned(Align.UpperCenter, 0, 12).Untouched().Object;
        goods.Object.Add(item._recipeBgObj);
        // Add left the paper in front of everything. Taking over the picture's index slides it
        // just behind: with the picture at 2, the paper becomes 2 and the picture 3.
        item._recipeBgObj.SiblingIndex = goods.Picture.Object.SiblingIndex;
        (item._saleComplete, item._overlapObj) = (goods.Over("local_shop_owned"), goods.Over("local_shop_owned"));
        return Fill(item, goods);
    }

    /// <summary>Something that stands alone: its picture, its name, and its price at the right.</summary>
    public static ShopItemBase Wide<T>() where T : ShopItemBase, new()
    {
        var item = new T { amountText = Number("", 22, Align.MiddleLeft) };
        item.amountText.Color = Theme.Income;
        return Fill(item, Icon((Sprite?)null, 84), Heading(), LeftRow(0, item.amountText));
    }

    public static ShopItemBase HappyTime()
    {
        // The cast holds because Wide creates exactly the type it is asked for.
        var item = (ShopItem_HeartBoosting)Wide<ShopItem_HeartBoosting>();
        // The group goes on the card that Wide has already tied to the item, so it covers the
        // whole offer.
        return item.With(item.canvasGroup = new Group());
    }

    public static ShopItemBase Package()
    {
        var item = new ShopItem_Package { descText = Words() };
        var time = Row(6, Icon(Signs.Clock, 22), item.remainTimeText = Label("", Align.MiddleLeft));
        item.remainTimeObj = time.Object;
        // Taller than the usual 112, to make room for the description and the time left.
        return Fill(item, Icon((Sprite?)null, 128), Heading(), Column(4, item.descText, time), 184);
    }

    public static ShopItemBase Round()
    {
        var item = new ShopItem_Subscribe { itemRewardText = Number("", 21), skillRewardText = Number("", 21) };
        var gains = Column(2, Gain("item", "Skip", item.itemRewardText, "local_shop_round_skip_name"), Gain("skill", "Round", item.skillRewardText, "local_shop_skill_32_name"));
        return Fill(item, Icon((Sprite?)null, 112), Heading(), gains, 164);

        static LineGroup Gain(string sheet, string icon, Label amount, string what)
        {
            var words = Label(what, Align.MiddleLeft);
            words.MinSize = 13;
            return Row(8, Icon(sheet, icon, 32), amount.FitWidth(), words);
        }
    }

    public static Label Words()
    {
        var words = Label("", Align.MiddleLeft);
        words.Wraps = true;
        return words;
    }

    /// <summary>
    /// For goods that stand on a board: the tile supplies all the parts, and the item is attached
    /// to the tile itself.
    /// </summary>
    private static ShopItemBase Fill(ShopItemBase item, GoodsParts goods)
    {
        (item.buyButton, item.nameText, item.productIcon, item.priceIcon, item.priceText, item.priceNote) = (goods.Buy, goods.Name, goods.Picture, goods.PriceIcon, goods.Price, goods.PriceNote);
        (item.priceBg, item.priceBgColor, item.adObj, item.notificationObj) = (goods.BuyPaper, Tints, goods.Film, goods.Badge.Object);
        goods.Buy.Clicked.Always(item._OnClickBuyItem);
        goods.With(item);
        return item;
    }

    /// <summary>
    /// For offers as wide as the shelf. Picture and name come from the caller, and only the buy
    /// button with its price parts is taken from a goods tile.
    /// </summary>
    private static ShopItemBase Fill(ShopItemBase item, Image picture, Label name, LineGroup? words, float height = 112)
    {
        // The button is that of goods on a board.
        var goods = Goods();
        // The button was laid out for its place on the tile; its anchors go back to the middle so
        // that the card's row can place it.
        goods.Buy.Object.Rect!.Anchor(new Vector2(0.5f), new Vector2(0.5f));
        (name.Wraps, name.MinSize) = (true, 20);
        // A badge of its own, since the tile's badge doesn't come along with the button.
        var badge = Badge();
        var card = Element(new Image { Sprite = new CardPaper(Color.White, 22, 3) }, picture, Column(6, name, words), goods.Buy, badge).Sized(0, height).Named("Offer");
        card.With(new LineGroup(vertical: false) { Padding = new Edges(16, 8, 14, 12), Spacing = new Vector2(16), Align = Align.MiddleLeft }, item);
        (item.buyButton, item.nameText, item.productIcon, item.priceIcon, item.priceText, item.priceNote) = (goods.Buy, name, picture, goods.PriceIcon, goods.Price, goods.PriceNote);
        (item.priceBg, item.priceBgColor, item.adObj, item.notificationObj) = (goods.BuyPaper, Tints, goods.Film, badge.Object);
        goods.Buy.Clicked.Always(item._OnClickBuyItem);
        return item;
    }
}
