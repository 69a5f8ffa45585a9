/// <summary>Something that travelers wear. It also knows who wears it.</summary>
public class AccessoryElement : ItemElement
{
    // Ids of friends; above them are special guests.
    private const int LastFriend = 9999;

    private readonly List<int> _equipActorList = [];
    private AccessoryData _tableData = null!;

    /// <summary>The open wardrobe shows the new counts.</summary>
    public Action? onUpdateUI;

    public AttachPivotType PartsType => _tableData.parts_type;

    public IReadOnlyList<int> EquipActorList => _equipActorList;

    /// <summary>With the copies that are worn.</summary>
    public int TotalCount => Count + _equipActorList.Count;

    private int NewMarkCategory => DefsFunc.GetConvertPartsToMenuIndex(PartsType) + 1;

    public AccessoryData TableData() => _tableData;

    public override void Init(int id, int count) => Init(CSVDataManager.Instance.GetAccessoryData(id) ?? throw new ArgumentException($"Nothing to wear has the id {id}"), count);

    public void Init(AccessoryData row, int count)
    {
        _tableData = row;
        base.Init(row.id, count);
        SetNotiEventDrop();
        _SetNotiBoxDrop();
    }

    public override string GetName() => _tableData.GetLocalName();

    public override string GetCount() => $"{Count}/{TotalCount}";

    public override Sprite? GetIcon() => _tableData.GetIcon();

    /// <summary>Not everybody may wear it.</summary>
    public bool IsOnlyItem() => !_tableData.IsAllNormalEquipAble;

    /// <summary>For whom it was made.</summary>
    public TravelerData? GetOwnerOnlyItem() => _tableData.equip_target.Length > 0 ? CSVDataManager.Instance.GetTravelerData(_tableData.equip_target[0]) : null;

    public bool IsEquipAble(int actorId) =>
        _tableData.equip_target.Length == 0 || (actorId <= LastFriend && _tableData.IsAllNormalEquipAble) || _tableData.equip_target.Contains(actorId);

    public bool IsEquipActor(int actorId) => _equipActorList.Contains(actorId);

    /// <summary>Takes a copy out of the bag for a traveler.</summary>
    public void Equip(int actorId)
    {
        if (Count > 0 && !IsEquipActor(actorId))
        {
            _equipActorList.Add(actorId);
            RemoveItem(1);
            onUpdateUI?.Invoke();
        }
    }

    /// <summary>Puts the traveler's copy back.</summary>
    public void UnEquip(int actorId)
    {
        if (_equipActorList.Remove(actorId))
        {
            AddItem(1, false);
            // The save counts whatever comes into the bag. What is only taken off was not gained.
            LocalUserInfo.Instance.Inventory.AccessoryAccumulationCount--;
            onUpdateUI?.Invoke();
        }
    }

    /// <summary>The traveler came in wearing it: that copy was never in the bag.</summary>
    public void Wears(int actorId)
    {
        if (!IsEquipActor(actorId))
        {
            _equipActorList.Add(actorId);
        }
    }

    public override void UpdateData()
    {
        base.UpdateData();
        MessageSender.Instance.AccessoryChange(Id, Count);
    }

    public override void RemoveNewMark() => LocalUserInfo.Instance.RemoveInventoryNewMark(NewMarkCategory, Id);

    public override void SetNotiEventDrop() => SetNotiEventDrop(_tableData.event_check == 1);

    protected override void _UpdateNewMark() => LocalUserInfo.Instance.AddInventoryNewMark(NewMarkCategory, Id);

    protected override void _SetNotiBoxDrop() => SetNotiBoxDrop(_tableData.boxdrop_rate != 0);
}
