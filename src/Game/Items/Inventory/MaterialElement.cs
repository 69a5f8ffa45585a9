/// <summary>Something to give to travelers or to craft with. Visits bring materials of their own, which belong to no craft.</summary>
public class MaterialElement : ItemElement
{
    /// <summary>The bag's first tab.</summary>
    public const int NewMarkCategory = 0;

    private MaterialData? _tableData;
    private EventMaterialData? _eventTableData;

    /// <summary>A find that was twice as large.</summary>
    public bool isDoubleItem;

    public MaterialData? TableData() => _tableData;

    public EventMaterialData? EventTableData() => _eventTableData;

    public override void Init(int id, int count)
    {
        base.Init(id, count);
        if (id > ConstantValue.CHECK_EVENT_MATERIAL_ID)
        {
            _eventTableData = CSVDataManager.Instance.GetEventMaterialData(id);
            return;
        }

        _tableData = CSVDataManager.Instance.GetMaterialData(id);
        SetNotiEventDrop();
        _SetNotiBoxDrop();
    }

    public override string GetName() => _tableData?.GetLocalName() ?? (_eventTableData is { } row ? Localization.Instance.GetLocalText(row.local_name) : "");

    public string GetLocalDesc() => _tableData is { } row ? Localization.Instance.GetLocalText(row.local_desc) : "";

    public override Sprite? GetIcon() => _tableData?.GetIcon() ?? (_eventTableData is { } row ? ResourceManager.Instance.LoadSpriteFromAtlas(row.atlas, row.icon) : null);

    /// <summary>How much happier it makes, without what makes gifts please more.</summary>
    public int GetGainHappyPoint() => _tableData?.gain_happy_point ?? 0;

    public override void RemoveNewMark() => LocalUserInfo.Instance.RemoveInventoryNewMark(NewMarkCategory, Id);

    public override void SetNotiEventDrop()
    {
        if (_tableData is { } row)
        {
            SetNotiEventDrop(row.event_check == 1);
        }
    }

    protected override void _UpdateNewMark() => LocalUserInfo.Instance.AddInventoryNewMark(NewMarkCategory, Id);

    protected override void _SetNotiBoxDrop() => SetNotiBoxDrop(_tableData is { boxdrop_rate: not 0 });
}
