/// <summary>How to make a decoration. Owned once.</summary>
public class RecipeElement : ItemElement
{
    private DecoRecipeData? _tableData;
    private DecoObjectData? _objectTableData;

    public DecoRecipeData? TableData() => _tableData;

    /// <summary>What it makes.</summary>
    public DecoObjectData? ObjectTableData() => _objectTableData;

    public override void Init(int id, int count)
    {
        base.Init(id, count);
        var tables = CSVDataManager.Instance;
        _tableData = tables.GetDecoRecipeData(id);
        // Follows three tables: the recipe row's linked_making_id finds the making row, and its
        // result_deco_id finds the decoration. A missing recipe or making row ends the chain with
        // null. Both fields are set anew on each Init, so nothing stays from an earlier id.
        _objectTableData = _tableData is { } row && tables.GetDecoMakingData(row.linked_making_id) is { } making ? tables.GetDecoObjectData(making.result_deco_id) : null;
    }

    /// <summary>
    /// Without a decoration the general recipe name is used, and GetIcon gives null.
    /// </summary>
    public override string GetName() => _objectTableData is { } made
        ? Localization.Instance.GetLocalTextFormat("local_deco_design", Localization.Instance.GetLocalText(made.local_name)) ?? ""
        : Localization.Instance.GetLocalText("local_deco_recipe");

    public override Sprite? GetIcon() => _objectTableData is { } made ? ResourceManager.Instance.LoadSpriteFromAtlas(made.icon_path, made.icon_name) : null;
}
