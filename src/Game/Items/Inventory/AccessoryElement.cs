/// <summary>Something that travelers wear.</summary>
public class AccessoryElement : ItemElement
{
    private readonly AccessoryData _tableData;

    public AccessoryElement(AccessoryData tableData) => (_tableData, Id) = (tableData, tableData.id);

    public AccessoryData TableData() => _tableData;

    /// <summary>Not everybody may wear it.</summary>
    public bool IsOnlyItem() => !_tableData.equip_target.Contains(-1);

    public bool IsEquipActor(int actorId) => false;
}
