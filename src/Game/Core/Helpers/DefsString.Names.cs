using Brambleworks;

public static partial class DefsString
{
    // Letters; tiles have room for no more.
    private const int LongestName = 5;

    /// <summary>A name as lists of things show it. English has short names for everything; elsewhere a long one is written smaller.</summary>
    public static string ShortName(string name) =>
        name.Length > LongestName && Localization.Instance.currentLanguage is (SystemLanguage.English or SystemLanguage.Unknown) ? $"{name[..LongestName]}..." : name;

    /// <summary>Where there is room: hours with what they are hours of, and things to wear with where they are worn.</summary>
    public static string WholeName(BaseItemData row)
    {
        var texts = Localization.Instance;
        return row switch
        {
            ItemData { WaitsInShop: true, local_whole_name: var whole } => texts.GetLocalText(whole),
            AccessoryData { parts_type: var place } when WornKey(place) is { } key => texts.GetLocalTextFormat("local_common_pair", texts.GetLocalText(key), row.GetLocalName()) ?? "",
            _ => row.GetLocalName(),
        };
    }

    /// <summary>Null for what is held.</summary>
    private static string? WornKey(AttachPivotType place) => place switch
    {
        AttachPivotType.Head => "local_craft_type_head",
        AttachPivotType.Neck => "local_craft_type_neck",
        AttachPivotType.Back => "local_craft_type_back",
        AttachPivotType.Eye => "local_craft_type_eye",
        _ => null,
    };

    /// <summary>What something is multiplied by: 106% for 1.06.</summary>
    public static string Growth(double factor) => FormattableString.Invariant($"{Math.Round(factor * 100, 2)}%");

    /// <summary>The first place costs nothing, and says so.</summary>
    public static string Price(BigInteger price) => price.IsZero ? Localization.Instance.GetLocalText("local_free_purchase") : NumericalFormatter.Format(price);
}
