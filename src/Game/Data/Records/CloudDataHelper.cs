namespace DataObject;

/// <summary>The whole save as it travels to the server and back. The fields' names and order are its format.</summary>
public sealed class CloudDataHelper
{
    public User? User;
    public LocalBaseCampData? BaseCamp;
    public LocalTravelDataList? Travel;
    public LocalQuestData? Quest;
    public LocalAchievementDataList? Achievement;
    public LocalTravelerDataList? Traveler;
    public LocalLandmark? Landmark;
    public LocalTutorialList? Tutorial;
    public LocalInventroyList? Inventory;
    public LocalCraftInfoList? Craft;
    public LocalShop? Shop;
    public LocalEvent? Event;
    public LocalNewEvent? NewEvent;
    public LocalAttendance? Attendance;
    public LocalDecoObjectInventory? DecoObjectInventory;
    public LocalDecoMakingInfoList? DecoMaking;
    public LocalDecoInviteTravelerInfoList? DecoInviteTraveler;
}
