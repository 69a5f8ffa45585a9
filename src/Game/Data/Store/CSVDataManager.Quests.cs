public partial class CSVDataManager
{
    /// <summary>
    /// These caches hold the shelf's own arrays, not copies. A later manager that uses the same
    /// shelf gets the same rows without another read of the csv.
    /// </summary>
    private QuestData[]? _questData;
    private QuestDataInfo[]? _questDataInfo;
    private AchievementData[]? _achievementData;
    private AttendanceData[]? _attendanceData;
    private AttendanceDailyRewardData[]? _attendanceDailyRewardData;
    private NarrationData[]? _narrationData;
    private GuidePopUpData[]? _guideData;
    private GuidePopUpInfoData[]? _guideInfoData;
    private BGMData[]? _bgmDatas;

    public QuestData[] QuestData => _questData ??= Load<QuestData>();

    public QuestDataInfo[] QuestDataInfo => _questDataInfo ??= Load<QuestDataInfo>();

    public AchievementData[] AchievementData => _achievementData ??= Load<AchievementData>();

    public AttendanceData[] AttendanceData => _attendanceData ??= Load<AttendanceData>();

    public AttendanceDailyRewardData[] AttendanceDailyRewardData => _attendanceDailyRewardData ??= Load<AttendanceDailyRewardData>();

    public NarrationData[] NarrationData => _narrationData ??= Load<NarrationData>();

    public GuidePopUpData[] GuidePopUpData => _guideData ??= Load<GuidePopUpData>();

    public GuidePopUpInfoData[] GuidePopUpInfoData => _guideInfoData ??= Load<GuidePopUpInfoData>();

    /// <summary>
    /// Row order is the order of the playlist. Sorting or shuffling this array in place would
    /// change it for everyone who reads the table, so work on a copy.
    /// </summary>
    public BGMData[] BGMDatas => _bgmDatas ??= Load<BGMData>();

    public QuestData? GetQuestData(int id) => First(QuestData, static row => row.id, id);

    /// <summary>
    /// Found by quest type, not by id. Only the first row of a type can ever be returned.
    /// </summary>
    public QuestDataInfo? GetQuestDataInfo(E_QuestTermType questType) => First(QuestDataInfo, static row => row.quest_type, questType);

    public AchievementData? GetAchievementData(int id) => First(AchievementData, static row => row.id, id);

    /// <summary>
    /// Gives all achievements of one type in table order. No sorting is done, so the sheet decides
    /// which comes first.
    /// </summary>
    public AchievementData[] GetAchievementDatas(E_QuestTermType questType) => All(AchievementData, static row => row.quest_type, questType);

    public AttendanceData? GetAttendanceData(AttendanceCycleType cycleType) => First(AttendanceData, static row => row.attendance_type, cycleType);

    /// <summary>
    /// The argument's type picks the overload: a cycle type gives all its reward rows, or an empty
    /// array, while an int gives the single row with that id, or null.
    /// </summary>
    public AttendanceDailyRewardData[] GetAttendanceDailyRewardData(AttendanceCycleType cycleType) => All(AttendanceDailyRewardData, static row => row.attendance_type, cycleType);

    public AttendanceDailyRewardData? GetAttendanceDailyRewardData(int id) => First(AttendanceDailyRewardData, static row => row.id, id);

    public NarrationData? GetNarrationData(int id) => First(NarrationData, static row => row.id, id);

    public GuidePopUpData? GetGuidePopUpData(int id) => First(GuidePopUpData, static row => row.id, id);

    /// <summary>
    /// Pass the guide_info_id of a GuidePopUpData row, not its id. Several rows may share it, and
    /// they come back in table order, one for each line of the guide.
    /// </summary>
    public GuidePopUpInfoData[] GetGuidePopUpInfoData(int infoId) => All(GuidePopUpInfoData, static row => row.info_id, infoId);

    public BGMData? GetBGMData(int id) => First(BGMDatas, static row => row.id, id);
}
