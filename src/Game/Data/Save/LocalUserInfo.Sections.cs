/// <summary>The parts of the save. Each is one JSON text under its own key; the names are part of the stored format.</summary>
public partial class LocalUserInfo
{
    public const string HEAD_TYPE = "JsonDev3_";

    /// <summary>
    /// Each name serves as the queue entry, as the key in _dicSaveFunc and as the name under which
    /// the section is loaded. With a changed text the stored section would no longer be found.
    /// </summary>
    public const string USER = "User";
    public const string BASECAMP = "BaseCamp";
    public const string TRAVEL = "Travel";
    public const string QUEST = "Quest";
    public const string ACHIEVEMENT = "Achievement";
    public const string TRAVELER = "Traveler";
    public const string LANDMARK = "Landmark";
    public const string TUTORIAL = "Tutorial";
    public const string INVENTORY = "Inventory";
    public const string CRAFT = "Craft";
    public const string SHOP = "Shop";
    public const string WANDERING = "Wandering";
    /// <summary>
    /// Both event sections stay in use: _CheckLegacyEventData moves a running magic pot from this
    /// one into NewEvent.
    /// </summary>
    public const string EVENT = "Event";
    public const string NEW_EVENT = "NewEvent";
    /// <summary>
    /// The stored text differs from the constant's name and must stay so, or attendance in existing
    /// saves would not be found.
    /// </summary>
    public const string ATTENDANCE = "Attendace";
    public const string DECO_OBJECT = "DecoObject";
    public const string DECO_MAKING = "DecoMaking";
    public const string DECO_INVITE_TRAVELER = "DecoInviteTraveler";
    public const string INVENTORY_NEW_MARK = "InventoryNewMark";

    /// <summary>
    /// Keeps the order of adding, so SaveAllData writes User first and InventoryNewMark last.
    /// </summary>
    private readonly OrderedDictionary<string, Action> _dicSaveFunc = [];

    /// <summary>
    /// These methods only queue a name, once however often they are called in a frame; the write
    /// comes at its end with the values held then. While the game is paused or quitting AddSaveList
    /// writes at once instead, unless writes are held.
    /// </summary>
    public void SaveBaseCampData() => AddSaveList(BASECAMP, false);

    public void SaveTravelData() => AddSaveList(TRAVEL, false);

    public void SaveQuestData() => AddSaveList(QUEST, false);

    public void SaveAchievementData() => AddSaveList(ACHIEVEMENT, false);

    public void SaveTravelerData() => AddSaveList(TRAVELER, false);

    public void SaveLandmarkData() => AddSaveList(LANDMARK, false);

    public void SaveTutorialData() => AddSaveList(TUTORIAL, false);

    public void SaveInventoryData() => AddSaveList(INVENTORY, false);

    public void SaveCraftData() => AddSaveList(CRAFT, false);

    public void SaveShopData() => AddSaveList(SHOP, false);

    public void SaveWanderingData() => AddSaveList(WANDERING, false);

    public void SaveEventData() => AddSaveList(EVENT, false);

    public void SaveNewEventData() => AddSaveList(NEW_EVENT, false);

    public void SaveAttendanceData() => AddSaveList(ATTENDANCE, false);

    public void SaveDecoObjectData() => AddSaveList(DECO_OBJECT, false);

    public void SaveDecoMakingData() => AddSaveList(DECO_MAKING, false);

    public void SaveDecoInviteTravelerData() => AddSaveList(DECO_INVITE_TRAVELER, false);

    public void SaveInventoryItemNewMarkData() => AddSaveList(INVENTORY_NEW_MARK, false);

    /// <summary>
    /// Must run before the first write: _ImmediatelySave looks a section up in _dicSaveFunc and
    /// throws for an unknown name.
    /// </summary>
    protected override void OnCreated()
    {
        WasDamaged = Host.Current.Stores.WereDamaged;
        // The lambda reads the field when it runs and not now, so it writes the record that a
        // later load has put there. Binding the object itself here would store the old one.
        _dicSaveFunc.Add(USER, () => GameBufferDataSave(USER, User));
        _dicSaveFunc.Add(BASECAMP, () => GameBufferDataSave(BASECAMP, BaseCamp));
        _dicSaveFunc.Add(TRAVEL, () => GameBufferDataSave(TRAVEL, Travel));
        _dicSaveFunc.Add(QUEST, () => GameBufferDataSave(QUEST, Quest));
        _dicSaveFunc.Add(ACHIEVEMENT, () => GameBufferDataSave(ACHIEVEMENT, Achievement));
        _dicSaveFunc.Add(TRAVELER, () => GameBufferDataSave(TRAVELER, Traveler));
        _dicSaveFunc.Add(LANDMARK, () => GameBufferDataSave(LANDMARK, Landmark));
        _dicSaveFunc.Add(TUTORIAL, () => GameBufferDataSave(TUTORIAL, Tutorial));
        _dicSaveFunc.Add(INVENTORY, () => GameBufferDataSave(INVENTORY, Inventory));
        _dicSaveFunc.Add(CRAFT, () => GameBufferDataSave(CRAFT, Craft));
        _dicSaveFunc.Add(SHOP, () => GameBufferDataSave(SHOP, Shop));
        _dicSaveFunc.Add(WANDERING, () => GameBufferDataSave(WANDERING, Wandering));
        _dicSaveFunc.Add(EVENT, () => GameBufferDataSave(EVENT, Event));
        _dicSaveFunc.Add(NEW_EVENT, () => GameBufferDataSave(NEW_EVENT, NewEvent));
        _dicSaveFunc.Add(ATTENDANCE, () => GameBufferDataSave(ATTENDANCE, Attendance));
        _dicSaveFunc.Add(DECO_OBJECT, () => GameBufferDataSave(DECO_OBJECT, DecoObjectInventory));
        _dicSaveFunc.Add(DECO_MAKING, () => GameBufferDataSave(DECO_MAKING, DecoMaking));
        _dicSaveFunc.Add(DECO_INVITE_TRAVELER, () => GameBufferDataSave(DECO_INVITE_TRAVELER, DecoInviteTraveler));
        // A new section needs its line here, a constant and a loader. Without this line its first
        // write throws, and SaveAllData passes over it.
        _dicSaveFunc.Add(INVENTORY_NEW_MARK, () => GameBufferDataSave(INVENTORY_NEW_MARK, InventoryNewMark));
    }
}
