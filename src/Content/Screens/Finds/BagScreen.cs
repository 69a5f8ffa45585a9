/*
 * Builds the bag: a page with tabs and a list of things, a sheet about the chosen thing, and a
 * sheet for trading. The screen component is made first, and the parts are then linked to it
 * through its fields. Things in the list and things put up for sale come from two separate pools,
 * Thing and Chosen, both based on the same tile. The sheets take room from the list, so its
 * paddings are worked out from their heights.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Finds;

/// <summary>The bag, and the sheet for what is to be traded.</summary>
internal static class BagScreen
{
    /// <summary>
    /// Top is used for both the waves and the page, so that they start at the same height.
    /// TradeHeight sets the sheet, the room kept for it and the padding of the list.
    /// </summary>
    private const float Top = 84, TradeHeight = 262;

    // Units below the end of the list, in front of the page's foot.
    private const float Rest = 30;

    // The page about finds.
    private const int HelpPage = 10;

    [Template("prefabs/ui/menu/InventoryUI")]
    private static SceneObject Build()
    {
        var foot = new InventoryFuncButton();
        var screen = new InventoryUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, _menuTab = new MenuTab(), _funcButtonPanel = foot, _detailHeight = ChosenThing.Height };
        // Kept in a local because it goes two ways: its object to the foot's component, the button
        // itself into the foot's layout.
        var sell = PlainButton("local_bag_sell", screen.InventorySellMode, width: 190, height: 66);
        foot._sellButtonObj = sell.Object;
        // Unseen is passed as a method and makes a mark for the tab number it is given. That
        // number becomes the mark's category, so moving a picture in this list moves it to another
        // category.
        var tabs = IconTabs(screen._menuTab, [Materials.Moss, Things.Hat, Assets.Sprite("accessory", "Scarf"), Assets.Sprite("accessory", "Pack"), Things.Glasses, Things.Brush], Unseen);
        // The waves and an empty group named Calm are the two backgrounds the screen is given.
        // Calm paints nothing, but the field still gets an object.
        var (waves, page) = (PageWaves(Top), Page(Top, PageHead(Things.Chest, "local_bag_title", Row(0, Space(0, 1), HelpButton(HelpPage))), tabs, List(screen)));
        (screen._waveBack, screen._normalBack) = (waves.Object, Element(new Group()).Named("Calm").Object);
        (screen._itemDetailInfo, screen._itemSellUI) = (ChosenThing.Sheet(E_UIType.InventoryUI), Trade(screen));
        return Screen(screen, Cover().InColumn(), waves, screen._normalBack, page.SlidesUp(), screen._itemDetailInfo, PageFoot(foot, screen.Close, sell), screen._itemSellUI);
    }

    private static InventoryNewMarkCategory Unseen(int tab)
    {
        var mark = NewMark().Hidden();
        return Element(new InventoryNewMarkCategory { _category_index = tab, _newMark = mark.Object }, mark).Sized(20, 20);
    }

    private static ShelfParts List(InventoryUI screen)
    {
        var shelf = Shelf("local_go_acquire", "local_bag_empty", new ChestView());
        // Each padding lets the last row scroll clear of what covers the list. For the trade sheet
        // that is 30 + 262 + 14 = 306, less the height of the foot. The 14 is the same one that
        // Trade adds to its SheetRoom.
        var list = screen._inventoryList = new InventoryList
        {
            _slotPool = Pool(Thing), _transInPossession = shelf.Owned.Object, _transNotInPossession = shelf.Missing.Object, _middleTitle = shelf.Heading.Object, _rootTrans = shelf.Root, _emptyObj = shelf.Empty.Object,
            _restPadding = Rest, _detailPadding = Rest + ChosenThing.Height, _sellPadding = Rest + TradeHeight + 14 - FootHeight,
        };
        // The pool is made inside the list's initializer and still needs a place in the scene, so
        // it is added to the shelf afterwards.
        shelf.Object.Add(list._slotPool);
        return shelf.With(list);
    }

    private static SceneObject Thing()
    {
        var slot = new InventorySlot { _iconNotInColor = ThingParts.Pale };
        var tile = ThingTile(slot.OnSelectItem);
        (slot._objNormalBg, slot._objNotInBg, slot._icon, slot._tfName, slot._tfCount, slot._tfGainValue) = (tile.Owned, tile.Missing, tile.Picture, tile.Name, tile.Count, tile.Worth);
        (slot._selectObject, slot._notiShortcut, slot._onlyTargetItem) = (tile.Chosen.Object, tile.Way.Object, tile.Person);
        // The mark is a component of its own. It joins the slot on the tile's object below, and
        // the slot keeps a reference to it.
        slot._newMark = new InventoryNewMarkItem { _newMark = tile.New.Object };
        return tile.With(slot, slot._newMark).Object;
    }

    /// <summary>What may go stands in a row; a touch puts it back.</summary>
    private static InventorySellUI Trade(InventoryUI screen)
    {
        var (trade, things) = (new InventorySellUI { _slotPool = Pool(Chosen), _motionColor = Theme.New }, Row(10));
        things.Align = Align.MiddleLeft;
        trade._container = things.Object;
        var empty = Body("local_bag_sell_empty").Filling();
        trade._emptyObj = empty.Object;
        trade._sellPrice = ButtonText("", 26);
        // Selling goes to the trade component, while cancel below goes back to the screen, which
        // has to leave its selling mode as a whole.
        var sell = PriceButton(Icon(Menus.Coin), trade._sellPrice, ButtonNote("local_bag_sell"), trade.ClickSellAccItem, width: 300, height: 84);
        trade._objSellButton = sell.Object;
        // The hint for an empty trade fills the same room as the scrolling row, so the sheet keeps
        // its height with or without things in it.
        var row = Element(new Group(), Scroll(things, sideways: true).Filling(), empty).Sized(0, ThingHeight);
        var sheet = Sheet(TradeHeight, Column(8, row, Row(16, PlainButton("local_common_cancel", screen.InventoryNormalMode, Theme.Sand, 200, 76), sell)));
        // Starts hidden; the sell button in the foot asks the screen for its selling mode.
        return Element(trade, trade._slotPool, SheetRoom(TradeHeight + 14), sheet).Named("Trade").Filling().Hidden();
    }

    private static SceneObject Chosen()
    {
        var slot = new InventorySellSlot { _normalColor = Theme.Income, _motionColor = Theme.Alert };
        // The tile is made without a click method, unlike the one in Thing.
        var tile = ThingTile();
        (slot._icon, slot._tfName, slot._tfCount, slot._tweenGroup) = (tile.Picture, tile.Name, tile.Count, tile.Object);
        (slot._notiShortcut, slot._onlyTargetItem) = (tile.Way.Object, tile.Person.Object);
        // The tweens go on the tile's own object, the one given to the slot as its tween group, so
        // that the slot can reach "Open" and "Close" there.
        return tile.With(
            slot,
            new TweenPart("Open", TweenKind.Fade) { From = 0, To = 1, Duration = 0.15 },
            new TweenPart("Close", TweenKind.Fade) { From = 1, To = 0, Duration = 0.15 }).Object;
    }
}
