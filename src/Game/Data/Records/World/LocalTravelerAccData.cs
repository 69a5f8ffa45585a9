namespace DataObject;

/// <summary>One place where a traveler can wear something.</summary>
public sealed class LocalTravelerAccData
{
    public AttachPivotType type;

    /// <summary>The accessory worn, 0 for none.</summary>
    public int id;

    public bool open;

    public LocalTravelerAccData()
    {
    }

    public LocalTravelerAccData(AttachPivotType type, int id, bool open)
    {
        this.type = type;
        this.id = id;
        this.open = open;
    }
}
