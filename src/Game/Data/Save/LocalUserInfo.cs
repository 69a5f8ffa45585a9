using Brambleworks;
using DataObject;

/// <summary>
/// The player's save. Game code changes a record through the operations here, which put its section into a queue;
/// the queue is written at the end of the frame, so many changes cost one write.
/// </summary>
public partial class LocalUserInfo : SingletonMB<LocalUserInfo>
{
    public User User = new();
    public LocalBaseCampData BaseCamp = new();
    public LocalTravelDataList Travel = new();
    public LocalQuestData Quest = new();
    public LocalAchievementDataList Achievement = new();
    public LocalTravelerDataList Traveler = new();
    public LocalLandmark Landmark = new();
    public LocalTutorialList Tutorial = new();
    public LocalInventroyList Inventory = new();
    public LocalCraftInfoList Craft = new();
    public LocalShop Shop = new();
    public LocalWanderingList Wandering = new();
    public LocalEvent Event = new();
    public LocalNewEvent NewEvent = new();
    public LocalAttendance Attendance = new();
    public LocalDecoObjectInventory DecoObjectInventory = new();
    public LocalDecoMakingInfoList DecoMaking = new();
    public LocalDecoInviteTravelerInfoList DecoInviteTraveler = new();
    public LocalIventoryNewItemCategory InventoryNewMark = new();

    /// <summary>The records are the player's. Before the boot has read them, and after a full restart, they are empty ones and are never written.</summary>
    public bool IsLoaded { get; private set; }

    /// <summary>A new day has begun (UTC) and this part of the game has not looked yet.</summary>
    public bool IsNewDayForCheckShop { get; set; }

    public bool IsNewDayForEvent { get; set; }

    public bool IsNewDayAttendance { get; set; }

    public bool IsNewDayForBanner { get; set; }

    /// <summary>The server announced attendance rewards at login.</summary>
    public bool ActiveAttendance { get; set; }

    /// <summary>The shop's entry for the subscription that runs. Not part of the save.</summary>
    public ShopBase? userSubscriptionInfo { get; set; }

    /// <summary>A full restart begins without a player; the stored save stays.</summary>
    public void LocalDataReset() => (User, IsLoaded, IsHeld) = (new User(), false, false);
}
