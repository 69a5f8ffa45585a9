/*
 * Builds the page on which a friend's clothes are put on and taken off. Build sets tabs and shelf
 * on the page and lays the sheet about the chosen thing over it. List hands the shelf's two
 * sections, owned and missing, to an ItemAccessoryList, whose pool gets its tiles from Thing. A
 * click on a tile goes to its ItemAccessorySlot.
 */
using Tindra.Content.Icons;
using Tindra.Content.Screens.Finds;
using UI;

namespace Tindra.Content.Screens.Friends;

/// <summary>A friend's clothes, with the friend beside them.</summary>
internal static class ClothesPage
{
    private const float Top = 420;

    // Units below the end of the list, in front of the page's foot.
    private const float Rest = 30;

    [Template("prefabs/ui/menu/ItemAccessoryUI")]
    private static SceneObject Build()
    {
        var screen = new ItemAccessoryUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, _menuTab = new MenuTab(), _backButtonPanel = new MoveFuncButton(), _detailHeight = ChosenThing.Height };
        // The tabs are told apart by position, so the nulls have to stay: they keep the glasses at
        // index 3.
        var tabs = IconTabs(screen._menuTab, [Things.Hat, null, null, Things.Glasses, null]);
        // Two backgrounds for the screen to switch between. The calm one is an empty group, there
        // only so that _normalBack has an object.
        var (waves, page) = (PageWaves(Top), Page(Top, PageHead(Things.Hat, "local_traveler_clothes"), tabs, List(screen)));
        (screen._waveBack, screen._normalBack) = (waves.Object, Element(new Group()).Named("Calm").Object);
        screen._itemDetailInfo = ChosenThing.Sheet(E_UIType.ItemAccessoryUI);
        return Screen(screen, Cover().InColumn(), waves, screen._normalBack, page.SlidesUp(), screen._itemDetailInfo, PageFoot(screen._backButtonPanel, screen.Close));
    }

    private static ShelfParts List(ItemAccessoryUI screen)
    {
        var shelf = Shelf("local_go_acquire", "local_clothes_empty", new LineView());
        // With the sheet open the list ends 30 + 120 = 150 above its lower edge instead of 30, so
        // the last row can still be scrolled clear of the sheet.
        var list = screen._accessoryList = new ItemAccessoryList
        {
            _slotPool = Pool(Thing), _transInPossession = shelf.Owned.Object, _transNotInPossession = shelf.Missing.Object, _middleTitle = shelf.Heading.Object, _rootTrans = shelf.Root, _emptyObj = shelf.Empty.Object,
            _restPadding = Rest, _detailPadding = Rest + ChosenThing.Height,
        };
        shelf.Object.Add(list._slotPool);
        return shelf.With(list);
    }

    private static SceneObject Thing()
    {
        // Made before the tile, because the tile needs its click method; the slot's fields are
        // then filled from the finished tile.
        var slot = new ItemAccessorySlot { _iconNotInColor = ThingParts.Pale };
        var tile = ThingTile(slot.OnClickSelect);
        (slot._objNormalBg, slot._objNotInBg, slot._icon, slot._tfName, slot._tfCount, slot._words) = (tile.Owned, tile.Missing, tile.Picture, tile.Name, tile.Count, tile.Words.Object);
        (slot._selectObject, slot._notiShortcut, slot._onlyTargetItem, slot._objEquipMark) = (tile.Chosen.Object, tile.Way.Object, Mine(tile), tile.Tick.Object);
        (slot._btnEquip, slot._btnUnEquip) = (tile.Does("local_bag_put_on", slot.OnClickEquip).Sounds("Switch").Object, tile.Does("local_bag_take_off", slot.OnClickUnEquip, Theme.Sand).Object);
        slot._newMark = new InventoryNewMarkItem { _newMark = tile.New.Object };
        tile.Chosen.With(new TweenPart("Open", TweenKind.Scale) { From = 0.9, To = 1, Duration = 0.15, Ease = Ease.OutBack });
        // Shares the name Open with the tween above but sits on another object: the tick drops
        // from double size, the frame only swells a little.
        tile.Tick.With(new TweenPart("Open", TweenKind.Scale) { From = 2, To = 1, Duration = 0.25, Ease = Ease.OutCubic });
        return tile.With(slot, slot._newMark).Object;

        static SceneObject Mine(ThingParts tile)
        {
            tile.Person.Sprite = Menus.Heart;
            return tile.Person.Object;
        }
    }
}
