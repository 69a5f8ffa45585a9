/*
 * Records quest, achievement and attendance progress as the caller gives it, replacing old values
 * without checks or sums, and queues the section concerned.
 */
using DataObject;

/// <summary>The main quest, achievements and attendance.</summary>
public partial class LocalUserInfo
{
    public void SaveQuestData(int nId, int nCount, bool isRewardComplete)
    {
        Quest.questId = nId;
        Quest.count = nCount;
        Quest.isRewardComplete = isRewardComplete;
        SaveQuestData();
    }

    /// <summary>
    /// Relies on quest ids that rise in the order of play: while 12 is current, 11 is cleared and
    /// 12 and 13 are not, whatever isRewardComplete says.
    /// </summary>
    public bool IsClearedQuest(int checkQuestId) => checkQuestId < Quest.questId;

    public bool IsCurrentQuest(int checkQuestId) => checkQuestId == Quest.questId;

    public LocalAchievementData? GetAchievementData(E_QuestTermType eQuestType) => Achievement.Achivements.Find(achievement => achievement.questType == eQuestType);

    public LocalAchievementData SaveAchievementData(int nCount, E_QuestTermType eQuestType, int nStep, bool IsRewardComplete)
    {
        // One record for each quest type: the first call adds it and later calls overwrite it.
        if (GetAchievementData(eQuestType) is not { } achievement)
        {
            achievement = new LocalAchievementData { questType = eQuestType };
            Achievement.Achivements.Add(achievement);
        }

        achievement.step = nStep;
        achievement.count = nCount;
        achievement.isRewardComplete = IsRewardComplete;
        SaveAchievementData();
        return achievement;
    }

    public void UpdateAttendanceData(int cycle, int day)
    {
        Attendance.cycle = cycle;
        Attendance.day = day;
        SaveAttendanceData();
    }

    public void UpdateSpecialAttendanceId(int id)
    {
        Attendance.specialItemId = id;
        SaveAttendanceData();
    }

    public void ResetAttendanceRewardList(List<int> rewards)
    {
        // The old list is replaced whole, so what its records held is gone; the new ones have only
        // their id set.
        Attendance.rewardList = rewards.ConvertAll(static id => new LocalAttendanceRewardData { id = id });
        SaveAttendanceData();
    }
}
