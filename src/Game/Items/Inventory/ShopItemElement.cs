/// <summary>Something that waits to be used: tickets, parcels.</summary>
public class ShopItemElement : ItemElement
{
    private ItemData? _tableData;

    public ItemData? TableData() => _tableData;

    public override void Init(int id, int count)
    {
        base.Init(id, count);
        // When the lookup gives null, GetName returns an empty text and GetIcon null, so these two
        // work without a row.
        _tableData = CSVDataManager.Instance.GetEtcData(id);
    }

    public override string GetName() => _tableData?.GetLocalName() ?? "";

    public override Sprite? GetIcon() => _tableData?.GetIcon();
}
