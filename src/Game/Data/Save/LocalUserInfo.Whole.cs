using System.Text;
using DataObject;

/// <summary>The save as one text, for the server and for cloud saves.</summary>
public partial class LocalUserInfo
{
    private const string EmptySave = "{}";

    /// <summary>The live records, not copies.</summary>
    public CloudDataHelper GetCloudData() => new()
    {
        User = User,
        BaseCamp = BaseCamp,
        Travel = Travel,
        Quest = Quest,
        Achievement = Achievement,
        Traveler = Traveler,
        Landmark = Landmark,
        Tutorial = Tutorial,
        Inventory = Inventory,
        Craft = Craft,
        Shop = Shop,
        Event = Event,
        NewEvent = NewEvent,
        Attendance = Attendance,
        DecoObjectInventory = DecoObjectInventory,
        DecoMaking = DecoMaking,
        DecoInviteTraveler = DecoInviteTraveler,
    };

    public string GetLocalStringData() => _paper.Write(GetCloudData()).ToString();

    /// <summary>True when the text was a save and is the player's save now. Anything else changes nothing.</summary>
    public bool SetLocalStringData(string strData)
    {
        if (string.IsNullOrEmpty(strData) || strData == EmptySave)
        {
            return false;
        }

        if (Json.TryRead<CloudDataHelper>(strData, out var save) && save.User is { first_login: not 0 })
        {
            SetCloudData(save);
            return true;
        }

        Log.Error("A received text is no save; the save on this device stays");
        return false;
    }

    /// <summary>
    /// Takes over all records but the covered wandering points and the "new" marks, which belong to this device.
    /// Stop the play first: controllers hold the old records, and the wallet its old money.
    /// </summary>
    public void SetCloudData(CloudDataHelper? cloudData)
    {
        if (cloudData is null)
        {
            return;
        }

        var account = User;
        User = cloudData.User ?? new User();
        if (account.guid.Length > 0)
        {
            // The copy may be from before the last login.
            (User.guid, User.user_idx, User.server_state) = (account.guid, account.user_idx, account.server_state);
        }

        Travel = cloudData.Travel ?? new LocalTravelDataList();
        Quest = cloudData.Quest ?? new LocalQuestData();
        Achievement = cloudData.Achievement ?? new LocalAchievementDataList();
        BaseCamp = cloudData.BaseCamp ?? new LocalBaseCampData();
        Traveler = cloudData.Traveler ?? new LocalTravelerDataList();
        Landmark = cloudData.Landmark ?? new LocalLandmark();
        Tutorial = cloudData.Tutorial ?? new LocalTutorialList();
        Inventory = cloudData.Inventory ?? new LocalInventroyList();
        Craft = cloudData.Craft ?? new LocalCraftInfoList();
        Shop = cloudData.Shop ?? new LocalShop();
        Event = cloudData.Event ?? new LocalEvent();
        NewEvent = cloudData.NewEvent ?? new LocalNewEvent();
        Attendance = cloudData.Attendance ?? new LocalAttendance();
        DecoObjectInventory = cloudData.DecoObjectInventory ?? new LocalDecoObjectInventory();
        DecoMaking = cloudData.DecoMaking ?? new LocalDecoMakingInfoList();
        DecoInviteTraveler = cloudData.DecoInviteTraveler ?? new LocalDecoInviteTravelerInfoList();

        foreach (var type in _dicSaveFunc.Keys)
        {
            if (type is not (WANDERING or INVENTORY_NEW_MARK))
            {
                AddSaveList(type, false);
            }
        }

        Repair();
    }

    /// <summary>The save as cloud stores keep it: its text in a binary envelope.</summary>
    public byte[] GetLocalByteData()
    {
        using var bytes = new MemoryStream();
        using (var writer = new BinaryWriter(bytes, Encoding.UTF8))
        {
            writer.Write((byte)0);
            writer.Write(1);
            writer.Write(-1);
            writer.Write(1);
            writer.Write(0);
            writer.Write((byte)6);
            writer.Write(1);
            writer.Write(GetLocalStringData());
            writer.Write((byte)11);
        }

        return bytes.ToArray();
    }

    public bool SetLocalByteData(byte[] pByte)
    {
        try
        {
            using var reader = new BinaryReader(new MemoryStream(pByte), Encoding.UTF8);
            return reader.ReadByte() == 0 && reader.ReadInt32() == 1 && reader.ReadInt32() == -1 && reader.ReadInt32() == 1 && reader.ReadInt32() == 0
                && reader.ReadByte() == 6 && reader.ReadInt32() == 1 && SetLocalStringData(reader.ReadString());
        }
        catch (Exception failure) when (failure is IOException or FormatException)
        {
            return false;
        }
    }
}
