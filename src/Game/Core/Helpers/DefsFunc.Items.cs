/// <summary>Tabs and orders of things to wear and materials.</summary>
public static partial class DefsFunc
{
    /// <summary>The tab of a part of the body. What has none is on the tab of the head.</summary>
    public static int GetConvertPartsToMenuIndex(AttachPivotType parts) => parts switch
    {
        AttachPivotType.Neck => 1,
        AttachPivotType.Back => 2,
        AttachPivotType.Eye => 3,
        AttachPivotType.Custom1 => 4,
        _ => 0,
    };

    public static AttachPivotType GetConvertMenuIndexToParts(int index) => index switch
    {
        1 => AttachPivotType.Neck,
        2 => AttachPivotType.Back,
        3 => AttachPivotType.Eye,
        4 => AttachPivotType.Custom1,
        _ => AttachPivotType.Head,
    };

    /// <summary>Sheet and picture of a tab. Both stay as they are for parts without one.</summary>
    public static void GetAccessoryMenuIconInfo(AttachPivotType parts, ref string icon_path, ref string icon_name)
    {
        var name = parts switch
        {
            AttachPivotType.Head => "Icn_Head",
            AttachPivotType.Neck => "Icn_neck",
            AttachPivotType.Back => "Icn_Back",
            AttachPivotType.Eye => "Icn_Face",
            AttachPivotType.Custom1 => "Icn_Custom",
            _ => null,
        };
        (icon_path, icon_name) = name is null ? (icon_path, icon_name) : ("Lobby", name);
    }

    public static Sprite? GetAccessoryMenuIconInfo(AttachPivotType parts)
    {
        var (path, name) = ("", "");
        GetAccessoryMenuIconInfo(parts, ref path, ref name);
        return name.Length > 0 ? Picture(path, name) : null;
    }

    public static int SortMaterial(MaterialElement a, MaterialElement b) => a.Id.CompareTo(b.Id);

    /// <summary>What only some may wear comes first, by its first wearer; then by grade and order.</summary>
    public static int SortAccessoryList(AccessoryElement a, AccessoryElement b)
    {
        return Key(a).CompareTo(Key(b));

        static (bool ForAll, int Wearer, int Grade, int Order) Key(AccessoryElement one)
        {
            var row = one.TableData();
            return (!one.IsOnlyItem(), one.IsOnlyItem() ? row.equip_target.FirstOrDefault() : 0, row.grade, row.order);
        }
    }
}
