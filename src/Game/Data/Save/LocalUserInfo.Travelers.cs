/*
 * Finds, adds and removes records by traveler id in two independent lists, Traveler.Travelers and
 * DecoInviteTraveler.Travelers, each with its own save call. A traveler's record is built from its
 * table row in SaveLocalTravelerData; the other methods that take an id leave an unknown traveler
 * alone. Additions and removals save only when the list has really changed.
 */
using DataObject;

/// <summary>Travelers who have visited, and those invited to the decoration island.</summary>
public partial class LocalUserInfo
{
    public LocalTravelerData? GetLocalTravelerData(int id) => Traveler.Travelers.Find(traveler => traveler.id == id);

    /// <summary>
    /// Returns the stored record untouched when there is one. The table row is read only for a new
    /// traveler, so later changes to the table do not reach existing records.
    /// </summary>
    public LocalTravelerData SaveLocalTravelerData(int id, TravelerData travelerTableData)
    {
        if (GetLocalTravelerData(id) is not { } traveler)
        {
            traveler = new LocalTravelerData { id = id, letters = _InitLetterReward(travelerTableData), accParts = _InitAccessoryParts(travelerTableData) };
            Traveler.Travelers.Add(traveler);
            SaveTravelerData();
        }

        return traveler;
    }

    /// <summary>One unread letter for every happiness level.</summary>
    public List<int> _InitLetterReward(TravelerData travelerTableData) => [.. new int[Math.Max(0, travelerTableData.happy_level_max)]];

    /// <summary>
    /// The list holds only the slots this traveler has, so it can be shorter than five and must be
    /// searched by type, not by position.
    /// </summary>
    public List<LocalTravelerAccData> _InitAccessoryParts(TravelerData travelerTableData)
    {
        var parts = new List<LocalTravelerAccData>();
        Add(AttachPivotType.Head, travelerTableData.head_unlock_level, travelerTableData.head_basic_equip_id);
        Add(AttachPivotType.Neck, travelerTableData.neck_unlock_level, travelerTableData.neck_basic_equip_id);
        Add(AttachPivotType.Back, travelerTableData.back_unlock_level, travelerTableData.back_basic_equip_id);
        Add(AttachPivotType.Eye, travelerTableData.eye_unlock_level, travelerTableData.eye_basic_equip_id);
        Add(AttachPivotType.Custom1, travelerTableData.custom_unlock_level, travelerTableData.custom_basic_equip_id);
        return parts;

        void Add(AttachPivotType type, int unlockLevel, int equipped)
        {
            // An unlock level of -1 means no such slot. Head 0, Neck 3 and -1 for the rest give
            // two entries: Head with true as its last argument, Neck with false.
            if (unlockLevel != -1)
            {
                parts.Add(new LocalTravelerAccData(type, equipped, unlockLevel == 0));
            }
        }
    }

    public void SaveLocalTravelerRemove(int id)
    {
        if (Traveler.Travelers.RemoveAll(traveler => traveler.id == id) > 0)
        {
            SaveTravelerData();
        }
    }

    public void UseSkillTraveler(int id, double lastUseSkillTime)
    {
        if (GetLocalTravelerData(id) is { } traveler)
        {
            traveler.ctime = lastUseSkillTime;
            SaveTravelerData();
        }
    }

    /// <summary>The level is not stored: a traveler's skill starts at level 1 whenever the traveler appears.</summary>
    public void SaveLocalVipTravelerLevelData(int vipId, int level) => SaveIfThere(vipId);

    /// <summary>The flag is not stored.</summary>
    public void SaveLocalTravelerDisable(int id, bool bDisable) => SaveIfThere(id);

    public bool IsInviteTraveler(int travelerId) => DecoInviteTraveler.Travelers.Exists(invited => invited.travelerId == travelerId);

    public void SaveDecoInviteTravelerData(int travelerId)
    {
        if (!IsInviteTraveler(travelerId))
        {
            // Inviting twice keeps one entry. The call after this is the overload without
            // parameters, which saves the section, not a recursion.
            DecoInviteTraveler.Travelers.Add(new LocalDecoInviteTravelerInfo { travelerId = travelerId });
            SaveDecoInviteTravelerData();
        }
    }

    /// <summary>
    /// Withdraws the invitation only; the traveler's own record in the other list stays.
    /// </summary>
    public void SaveLocalDecoInviteTravelerRemove(int travelerId)
    {
        if (DecoInviteTraveler.Travelers.RemoveAll(invited => invited.travelerId == travelerId) > 0)
        {
            SaveDecoInviteTravelerData();
        }
    }

    /// <summary>
    /// Saves the section as it stands, without changing the record; an unknown id does nothing.
    /// </summary>
    private void SaveIfThere(int travelerId)
    {
        if (GetLocalTravelerData(travelerId) is not null)
        {
            SaveTravelerData();
        }
    }
}
