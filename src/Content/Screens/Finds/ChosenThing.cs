using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Finds;

/// <summary>The sheet about a chosen thing, for every screen that lists things: bag and clothes.</summary>
internal static class ChosenThing
{
    /// <summary>So far the way back rises above it, and so much longer the list becomes.</summary>
    public const float Height = 120;

    // A present would say that one can give the thing to somebody.
    private static readonly Sprite _parcel = Icons.Goods.Parcel("To the parcels", 60);

    /// <param name="screen">To which the shop leads back.</param>
    public static ItemDetailInfo Sheet(E_UIType screen)
    {
        var info = new ItemDetailInfo { _uiType = screen, _icon = Icon((Sprite?)null), _tfName = Heading(), _tfCount = Text("", Font.Title, 22, Theme.Income), _onlyTxtColor = [Theme.InkSoft, Theme.Income] };
        var (worth, words, owner) = (Label(), Label(align: Align.MiddleLeft), Label(align: Align.MiddleLeft));
        words.Wraps = true;
        info._accImageIcon = Icon((Sprite?)null, 26);
        var (gift, only) = (Row(3, Icon(Menus.Heart, 22), worth.FitWidth()).FitWidth(), LeftRow(6, info._accImageIcon, owner));
        (info._tfMaterialValue, info._objMaterial, info._tfMaterialDesc) = (worth, gift.Object, words);
        (info._tfAccOnlyTarget, info._objOnlyAccessory) = (owner, only.Object);
        var (sale, parcels) = (Way(Menus.Shop, info.OnClickShortcutShop), Way(_parcel, info.OnClickShortcutShopBox, Theme.Rose));
        info._friendIcon = Element(new Image());
        var friend = Way(Face(info._friendIcon, 48), info.OnClickShortcutFriend).Named("Somebody likes it");
        info._btnShortcutFriend = friend.Object;
        var (bench, visit) = (Way(Things.Hammer, info.OnClickShortcutMaking), Way(Coat.Whole, info.OnClickShortcutEventUI));
        (info._btnShortcutShop, info._btnShortcutBox, info._btnShortcutMaking, info._btnShortcutEvent) = (sale, parcels, bench, visit);
        var sheet = Kit.Sheet(Height - 8, SheetPicture(info._icon), Column(3, LeftRow(8, info._tfName.FitWidth(), info._tfCount.FitWidth(), gift), words, only), friend, bench, sale, parcels, visit);
        return Element(info, SheetRoom(Height - 8 + FootHeight), sheet).Named("Chosen").Filling().Hidden();
    }
}
