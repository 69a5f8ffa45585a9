namespace DataObject;

/// <summary>A traveler who has visited: happiness, letters and what it wears.</summary>
public sealed class LocalTravelerData
{
    public int id;

    /// <summary>Happiness level.</summary>
    public int hlv;

    /// <summary>Points towards the next level.</summary>
    public int hexp;

    /// <summary>Points towards the next hair ball.</summary>
    public int hdropPt;

    /// <summary>When its skill was last used.</summary>
    public double ctime;

    /// <summary>State of the letter of each happiness level.</summary>
    public List<int> letters = [];

    public List<LocalTravelerAccData> accParts = [];

    public LocalTravelerAccData? GetLocalTravelerAccData(AttachPivotType attachType)
    {
        foreach (var slot in accParts)
        {
            if (slot.type == attachType)
            {
                return slot;
            }
        }

        return null;
    }

    public void OpenAcc(AttachPivotType attachType)
    {
        if (GetLocalTravelerAccData(attachType) is { } slot)
        {
            slot.open = true;
        }
    }

    public bool IsOpenAcc(AttachPivotType attachType) => GetLocalTravelerAccData(attachType)?.open ?? false;

    public int GetAccId(AttachPivotType attachType) => GetLocalTravelerAccData(attachType)?.id ?? 0;

    public void ChangeAccId(AttachPivotType attachType, int accId)
    {
        if (GetLocalTravelerAccData(attachType) is { } slot)
        {
            slot.id = accId;
            LocalUserInfo.Instance.SaveTravelerData();
        }
    }
}
