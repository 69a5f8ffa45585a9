/*
 * Fills the save's records from the store, section by section; a loader whose section needs
 * mending calls the repair itself, so it can also run alone. LoadUserInfoInit runs all the loaders
 * and sets IsLoaded last. FirstUserSetting gives a new player the opening amounts, and
 * UpdateLoginData fills in a lastUpdate that is still zero.
 */
using DataObject;

/// <summary>Reads the stored sections. What is new or was mended is written again at the end of the frame.</summary>
public partial class LocalUserInfo
{
    public bool LoadUserInfoInit()
    {
        LoadLocalUserData();
        LoadTravelData();
        LoadQuestData();
        LoadAchievementData();
        LoadBaseCampData();
        LoadTravelerData();
        LoadLandmarkData();
        LoadTutorialData();
        LoadInventoryData();
        LoadCraftData();
        LoadShopData();
        LoadWanderingData();
        LoadEventData();
        LoadAttendanceData();
        LoadDecoObjectData();
        LoadInventoryItemNewMarkData();
        LoadDecoMakingData();
        LoadDecoInviteTravelerData();
        IsNewDayForEvent = false;
        IsLoaded = true;
        return true;
    }

    public void LoadLocalUserData()
    {
        GameBufferDataLoad(USER, ref User);
        RepairMoney();
    }

    public void LoadTravelData()
    {
        LoadOrBegin(TRAVEL, ref Travel);
        // RepairLevels covers four sections at once, so it runs after each of them is loaded: a
        // later load would bring unchecked levels back.
        RepairLevels();
    }

    public void LoadQuestData() => GameBufferDataLoad(QUEST, ref Quest);

    public void LoadAchievementData() => LoadOrBegin(ACHIEVEMENT, ref Achievement);

    public void LoadBaseCampData()
    {
        LoadOrBegin(BASECAMP, ref BaseCamp);
        RepairLevels();
    }

    public void LoadTravelerData()
    {
        GameBufferDataLoad(TRAVELER, ref Traveler);
        RepairTravelers();
    }

    public void LoadLandmarkData()
    {
        LoadOrBegin(LANDMARK, ref Landmark);
        RepairLevels();
    }

    public void LoadTutorialData() => LoadOrBegin(TUTORIAL, ref Tutorial);

    public void LoadInventoryData() => LoadOrBegin(INVENTORY, ref Inventory);

    public void LoadCraftData()
    {
        GameBufferDataLoad(CRAFT, ref Craft);
        // RepairCrafts calls SetCraftData, so the craft section is queued at each load.
        RepairCrafts();
    }

    public void LoadShopData() => GameBufferDataLoad(SHOP, ref Shop);

    public void LoadWanderingData() => LoadOrBegin(WANDERING, ref Wandering);

    public void LoadEventData()
    {
        GameBufferDataLoad(EVENT, ref Event);
        LoadOrBegin(NEW_EVENT, ref NewEvent);
        // Needs both records: a running magic pot is copied from Event into NewEvent, and loading
        // NewEvent afterwards would replace the copy.
        _CheckLegacyEventData();
    }

    public void LoadAttendanceData() => GameBufferDataLoad(ATTENDANCE, ref Attendance);

    public void LoadDecoObjectData()
    {
        LoadOrBegin(DECO_OBJECT, ref DecoObjectInventory);
        RepairLevels();
    }

    public void LoadInventoryItemNewMarkData() => LoadOrBegin(INVENTORY_NEW_MARK, ref InventoryNewMark);

    public void LoadDecoMakingData()
    {
        GameBufferDataLoad(DECO_MAKING, ref DecoMaking);
        RepairDecoMaking();
    }

    public void LoadDecoInviteTravelerData()
    {
        GameBufferDataLoad(DECO_INVITE_TRAVELER, ref DecoInviteTraveler);
        RepairDecoInvitations();
    }

    /// <summary>
    /// Zero until FirstUserSetting has run; RepairMoney leaves the amounts of such a user alone.
    /// </summary>
    public bool IsFirstLoginUser() => User.first_login == 0;

    /// <summary>What a new player starts with.</summary>
    public void FirstUserSetting()
    {
        User.first_login = 1;
        User.platformuserid = PlatformManager.Instance.ID;
        User.nickName = PlatformManager.Instance.NickName;
        User.gold = "100";
        // Amounts are text, and RepairMoney checks them in two ways: gold and heart as BigInteger,
        // the others as int.
        User.heart = User.inappCash = User.freeCash = User.ticket = "0";
        User.firstLoginTime = GameTimer.Instance.CurrentTime;

        // The device's own clock may be wrong by years: times away are counted from the server's only.
        var now = GameTimer.Instance.IsSyncTimeServer ? GameTimer.Instance.CurrentTime : 0;
        // Without server time these become 0, which stands for a moment not known yet;
        // UpdateLoginData later replaces it in lastUpdate only.
        User.lastUpdate = User.lastGiftGold = User.offlineTreasureTime = User.lastAttendanceTime = User.boostingEndTime = User.photoMissionCooltime = now;
        User.offlineReward = 0;
        SaveLocalUserData();
    }

    public void UpdateLoginData()
    {
        if (User.heart.Length == 0)
        {
            User.heart = "0";
        }

        if (User.lastUpdate == 0)
        {
            User.lastUpdate = GameTimer.Instance.CurrentTime;
            SaveLocalUserData();
        }
    }

    private void LoadOrBegin<T>(string type, ref T record) where T : class, new()
    {
        // When nothing could be loaded the record is queued, so that the section is in the store
        // after the next write.
        if (!GameBufferDataLoad(type, ref record))
        {
            AddSaveList(type, false);
        }
    }
}
