namespace DataObject;

/// <summary>The player: accounts, money and the times that rewards are counted from. Times are seconds since 1970 (UTC) on the game's clock; amounts of money are decimal text of any length.</summary>
public sealed class User
{
    /// <summary>0 until the starting gifts have been given.</summary>
    public int first_login;

    public string platformuserid = "", nickName = "";

    /// <summary>The server's number for the account.</summary>
    public uint user_idx;

    /// <summary>The server's id of the account, sent with every request.</summary>
    public string guid = "";

    /// <summary>From the last login. 1: the server's copy of the save is to be taken. 2: banned.</summary>
    public int server_state;

    public string gold = "", heart = "";

    /// <summary>Ruby that was bought.</summary>
    public string inappCash = "";

    /// <summary>Ruby that was earned.</summary>
    public string freeCash = "";

    public string ticket = "";

    /// <summary>At most <c>point_reward_max_point</c> of the constants.</summary>
    public int adPoint;

    public double firstLoginTime;

    /// <summary>Last day of return that was reported: 1, 2, 7 or 30.</summary>
    public int checkRetention;

    /// <summary>Where the time away from the game begins.</summary>
    public double lastUpdate;

    public double lastGiftGold;

    /// <summary>Seconds away that are still to be paid.</summary>
    public int offlineReward;

    public double offlineTreasureTime;
    public double lastAttendanceTime;
    public double boostingEndTime;
    public double photoMissionCooltime;
    public int pictureCount;
    public bool ads_optIn = true;
    public bool isAgeRestrictedUser = true;
    public double lastSaveServerTime;

    /// <summary>The player has been asked for a review.</summary>
    public bool isReview;

    /// <summary>Mails whose gifts are in this save, by the number that no two mails of a player share.</summary>
    public List<int> mails = [];
}
