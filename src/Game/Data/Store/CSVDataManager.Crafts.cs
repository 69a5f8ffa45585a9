public partial class CSVDataManager
{
    private CraftData[]? _craftData;
    private CraftGradeSelectData[]? _craftGradeSelectData;
    private CraftSlotData[]? _craftSlotData;

    /// <summary>
    /// Lookups by id and the random pick both read this array, so what the showing test leaves out
    /// can be neither found nor drawn.
    /// </summary>
    public CraftData[] CraftData => _craftData ??= Shown<CraftData>(static row => row.showing);

    public CraftGradeSelectData[] CraftGradeSelectData => _craftGradeSelectData ??= Load<CraftGradeSelectData>();

    public CraftSlotData[] CraftSlotData => _craftSlotData ??= Load<CraftSlotData>();

    public CraftData? GetCraftDataById(int id) => First(CraftData, static row => row.id, id);

    public CraftSlotData? GetCraftSlotData(int slotIdx) => First(CraftSlotData, static row => row.slot_idx, slotIdx);

    /// <summary>One of the slot's crafts, each as likely as the others.</summary>
    public CraftData? GetRandomCraftData(int slotIdx)
    {
        var crafts = All(CraftData, static row => row.slot_idx, slotIdx);
        // Next stays below the length, so each index is valid; a slot without crafts has to be
        // caught first, as there is nothing to index.
        return crafts.Length == 0 ? null : crafts[Host.Current.Random.Next(crafts.Length)];
    }

    /// <summary>
    /// An unknown slot yields null and falls to the last case, closed, as does any condition not
    /// listed. A slot tied to an area also stays closed while no area controller is alive.
    /// </summary>
    public bool CanOpenCraftSlot(int slotIdx)
    {
        var slot = GetCraftSlotData(slotIdx);
        return slot?.unlock_condition switch
        {
            UnlockCondition.None => true,
            UnlockCondition.Area_Open => TravelAreaController.Instance.Alive() && TravelAreaController.Instance.IsOpenedTravelArea(slot.condition_value),
            _ => false,
        };
    }

    /// <summary>What a random craft turns out to be.</summary>
    public AccessoryData? GetCraftAccessory(CraftType craftType, int gradeSelectId) => _GetAccessoryDataForCraft(craftType, _GetCraftItemGrade(gradeSelectId));

    /// <summary>
    /// Rates are weights and need not add up to 100: with 70, 25 and 5, a drawn 80 passes the first
    /// row and stops at the second, whose running total is 95. No rows for the id give grade 0.
    /// </summary>
    public int _GetCraftItemGrade(int gradeSelectId) =>
        Draw(All(CraftGradeSelectData, static row => row.select_id, gradeSelectId), static row => row.rate)?.grade ?? 0;

    /// <summary>Crafts for one part of the body draw from all its grades.</summary>
    public AccessoryData? _GetAccessoryDataForCraft(CraftType craftType, int grade)
    {
        var part = craftType switch
        {
            CraftType.Type_Head_Random => AttachPivotType.Head,
            CraftType.Type_Neck_Random => AttachPivotType.Neck,
            CraftType.Type_Eye_Random => AttachPivotType.Eye,
            CraftType.Type_Back_Random => AttachPivotType.Back,
            _ => AttachPivotType.None,
        };
        // The grade narrows the pool only when no body part is set; for the four part types it is
        // ignored.
        var pool = part == AttachPivotType.None ? GetAccessoryDataList(grade) : All(AccessoryShowData, static row => row.parts_type, part);
        return Draw(pool, static row => row.crafting_rate);
    }
}
