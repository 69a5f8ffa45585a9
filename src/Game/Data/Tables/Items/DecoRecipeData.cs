/// <summary>A plan for a decoration, ids 40001 to 50000. It is shown as the decoration that it makes.</summary>
public sealed class DecoRecipeData : BaseItemData
{
    public int linked_making_id;

    /// <summary>A second copy pays this many seconds of gold production.</summary>
    public int duplicate_gold_scale;

    /// <summary>Weights among the treasures found.</summary>
    public int offlinedrop_rate, onlinedrop_rate;

    /// <summary>Weight on the recipe line and in the daily sale. 0 keeps it out of the sale.</summary>
    public int skilldrop_rate;

    public int showing;

    private DecoObjectData? _decoObjectData;

    /// <summary>Null for a recipe whose decoration is not in the game.</summary>
    private DecoObjectData? Decoration => _decoObjectData ??=
        CSVDataManager.Instance.GetDecoMakingData(linked_making_id) is { } making ? CSVDataManager.Instance.GetDecoObjectData(making.result_deco_id) : null;

    public override string GetLocalName() =>
        Localization.Instance.GetLocalTextFormat("local_deco_design", Localization.Instance.GetLocalText(Decoration?.local_name ?? local_name)) ?? "";

    public override string GetIconPath() => Decoration?.icon_path ?? icon_path;

    public override string GetIconName() => Decoration?.icon_name ?? icon_name;
}
