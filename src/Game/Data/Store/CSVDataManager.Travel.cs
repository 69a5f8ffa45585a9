public partial class CSVDataManager
{
    private TravelPlaceData[]? _travelPlaceData;
    /// <summary>
    /// Holds only areas whose showing is 1, while the next field holds the whole table. An id can
    /// therefore be missing here and present there.
    /// </summary>
    private TravelAreaData[]? _travelAreaData;
    private TravelAreaData[]? _travelAreaDataDontCheckShowing;
    private LandmarkData[]? _landmarkData;
    private LandmarkLevelData[]? _LandmarkLevelData;

    public TravelPlaceData[] TravelPlaceDataList => _travelPlaceData ??= Load<TravelPlaceData>();

    public TravelAreaData[] TravelAreaDataList => _travelAreaData ??= Shown<TravelAreaData>(static row => row.showing);

    /// <summary>Areas that are not in the game yet included.</summary>
    public TravelAreaData[] TravelAreaDataDontCheckShowing => _travelAreaDataDontCheckShowing ??= Load<TravelAreaData>();

    public LandmarkData[] LandmarkDatas => _landmarkData ??= Shown<LandmarkData>(static row => row.showing);

    public LandmarkLevelData[] LandmarkLevelDatas => _LandmarkLevelData ??= Load<LandmarkLevelData>();

    public TravelPlaceData? GetTravelPlaceData(int id) => First(TravelPlaceDataList, static row => row.id, id);

    public TravelAreaData? GetTravelAreaData(int id) => First(TravelAreaDataList, static row => row.id, id);

    public TravelAreaData? GetTravelAreaDataDontCheckShowing(int id) => First(TravelAreaDataDontCheckShowing, static row => row.id, id);

    public LandmarkData? GetLandmarkData(int id) => First(LandmarkDatas, static row => row.id, id);

    /// <summary>
    /// Takes the level of the last row rather than the highest, so the skill rows must come in
    /// rising order: levels 1, 2, 5 give 5. An unknown or hidden landmark, or a group without rows,
    /// gives 0.
    /// </summary>
    public int GetLandmarkMaxLevel(int id) => GetLandmarkData(id) is { } row && GetSkillLevelDataList(row.skill_group_id) is [.., var last] ? last.level : 0;

    /// <summary>
    /// Compares ids as numbers, so it relies on areas opening in rising id order. With 3 as the
    /// last opened area, landmarks that need 1 or 3 are included and one that needs 4 is not.
    /// </summary>
    public LandmarkData[] GetLandmarkDataConditionArea(int lastOpenedAreaId) => UpTo(LandmarkDatas, static row => row.unlock_condition_area_id, lastOpenedAreaId);

    public LandmarkLevelData? GetLandmarkLevelData(int landmarkId, int level) =>
        First(LandmarkLevelDatas, static row => (row.linked_landmark_id, row.level), (landmarkId, level));
}
