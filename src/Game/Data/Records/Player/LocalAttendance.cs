/*
 * Saves how far the player has come in attendance.
 */
namespace DataObject;

public sealed class LocalAttendance
{
    public int cycle, day;
    public int specialItemId;

    /// <summary>0 until attendance starts.</summary>
    public double startAttendanceDate;

    public double startCycleDate;
    /// <summary>
    /// The reminder falls due one day after this; at 0 none is planned.
    /// </summary>
    public double lastGetRewardTime;
    public List<LocalAttendanceRewardData> rewardList = [];
}

public sealed class LocalAttendanceRewardData
{
    public int id;

    /// <summary>1: taken.</summary>
    public int getReward;
}
