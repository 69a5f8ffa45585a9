/*
 * Keeps the progress of the world: talents of the base camp, travel areas, wandering points and
 * landmarks, each found by its id or type in a list of its section. Lookups return the live record
 * or null. Setters change the record and then call the save method of that section. Talents and
 * areas also keep a running total of levels, which stays right only while levels change through
 * the setters here.
 */
using DataObject;

/// <summary>The base camp, travel areas, covered ground and landmarks.</summary>
public partial class LocalUserInfo
{
    public void SaveBaseCampData(int tier, int envLevel)
    {
        BaseCamp.tier = tier;
        BaseCamp.envLevel = envLevel;
        SaveBaseCampData();
    }

    public LocalBaseCampTalentData? GetLocalTalentData(E_BaseCampTalentType talentType) => BaseCamp.talentDatas.Find(talent => talent.talentType == talentType);

    /// <summary>
    /// Does not look for an existing talent. Call it only after GetLocalTalentData gave null: a
    /// second entry of the same type would never be found, because the search stops at the first.
    /// </summary>
    public LocalBaseCampTalentData CreateLocalTalentData(E_BaseCampTalentType talentType)
    {
        var talent = new LocalBaseCampTalentData { talentType = talentType };
        BaseCamp.talentDatas.Add(talent);
        SaveBaseCampData();
        return talent;
    }

    public void SaveLocalTalentData(E_BaseCampTalentType talentType, int nLevel, int nBonusLevel)
    {
        var talent = GetLocalTalentData(talentType) ?? CreateLocalTalentData(talentType);
        // The total moves by the difference, so this must come before the level is overwritten.
        // From level 3 to 5, a total of 10 becomes 12; a lower level reduces it. Bonus levels are
        // not counted.
        BaseCamp.TalentAccumulationLevel += nLevel - talent.level;
        talent.level = nLevel;
        talent.bonusLevel = nBonusLevel;
        SaveBaseCampData();
    }

    public LocalTravelAreaData? GetLocalTravelData(int nId) => Travel.TravelAreaList.Find(area => area.id == nId);

    public LocalTravelAreaData SaveLocalTravelData(int nId, int nUpgradeLevel)
    {
        if (GetLocalTravelData(nId) is not { } area)
        {
            area = new LocalTravelAreaData { id = nId };
            Travel.TravelAreaList.Add(area);
        }

        // Must also come before the new level is set, or the difference would be 0. Raising an
        // area from 2 to 5 adds 3.
        Travel.TravelAccumulationLevel += nUpgradeLevel - area.level;
        area.level = nUpgradeLevel;
        // Setting level 0 closes the area but keeps its record.
        area.isOpen = nUpgradeLevel > 0;
        SaveTravelData();
        return area;
    }

    /// <summary>
    /// True for any recorded area that is open; its place in the list plays no part.
    /// </summary>
    public bool IsLastOpenedArea(int areaId) => GetLocalTravelData(areaId) is { isOpen: true };

    /// <summary>
    /// Adds the levels up afresh, closed areas included, and does not use the running total.
    /// </summary>
    public int GetLocalTravelTotalLevel() => Travel.TravelAreaList.Sum(static area => area.level);

    /// <summary>Closes the area that was opened last, never the first one.</summary>
    public void DeleteTravelAreaData()
    {
        // The search gives -1 when no area is open and 0 when only the first is, and neither
        // passes the test. With open, open, closed, index 1 is closed. Last means list order, and
        // the area keeps its level, so the totals do not change.
        if (Travel.TravelAreaList.FindLastIndex(static area => area.isOpen) is var last and > 0)
        {
            Travel.TravelAreaList[last].isOpen = false;
            SaveTravelData();
        }
    }

    /// <summary>
    /// All three ids must match, as a point id alone does not identify the entry.
    /// </summary>
    public WanderingPoint? GetLocalTravelUnusableWanderingData(int placeId, int areaId, int pointId) =>
        Wandering.UnusableWanderingList.Find(point => point.placeId == placeId && point.areaId == areaId && point.pointId == pointId);

    public WanderingPoint SaveLocalTravelUnusableWanderingData(int placeId, int areaId, int pointId, Vector3 point)
    {
        if (GetLocalTravelUnusableWanderingData(placeId, areaId, pointId) is not { } saved)
        {
            saved = new WanderingPoint { placeId = placeId, areaId = areaId, pointId = pointId };
            Wandering.UnusableWanderingList.Add(saved);
        }

        // Coordinates are kept to two decimals, 1.237 as 1.24, so the returned point can differ
        // slightly from the one passed in. A known point takes the new position.
        saved.position = new Vector3(MathF.Round(point.X, 2), MathF.Round(point.Y, 2), MathF.Round(point.Z, 2));
        SaveWanderingData();
        return saved;
    }

    public WanderingPoint SaveLocalTravelUnusableWanderingData(WanderingPoint wanderingPoint) =>
        SaveLocalTravelUnusableWanderingData(wanderingPoint.placeId, wanderingPoint.areaId, wanderingPoint.pointId, wanderingPoint.position);

    public void SaveLocalTravelUnusableWanderingPlaceData(int placeId)
    {
        if (!Wandering.PlaceIdList.Contains(placeId))
        {
            Wandering.PlaceIdList.Add(placeId);
        }

        SaveWanderingData();
    }

    public LocalLandmarkElement? GetLandMark(int link_landmark_id) => Landmark.LandmarkInventory.Find(landmark => landmark.link == link_landmark_id);

    public void OpenLandMark(int link_landmark_id, int level)
    {
        if (GetLandMark(link_landmark_id) is null)
        {
            // The count is read before the entry is added, so ids run 0, 1, 2 in order of opening.
            // They stay unique only while no landmark is removed from the list.
            Landmark.LandmarkInventory.Add(new LocalLandmarkElement { id = Landmark.LandmarkInventory.Count, link = link_landmark_id, lv = level });
            SaveLandmarkData();
        }
    }

    public void LevelUpLandMark(int link_landmark_id, int nLevel)
    {
        if (GetLandMark(link_landmark_id) is { } landmark)
        {
            // The level is replaced, not added to, and a landmark that is not open yet is ignored.
            landmark.lv = nLevel;
            SaveLandmarkData();
        }
    }

    public void UseSkillLandMark(int link_landmark_id, double lastUserSkillTime)
    {
        if (GetLandMark(link_landmark_id) is { } landmark)
        {
            landmark.time = lastUserSkillTime;
            SaveLandmarkData();
        }
    }

    /// <summary>Landmarks stand where their place puts them: the position is not stored.</summary>
    public void SetLandMarkPosition(int link_landmark_id, Vector3 position)
    {
        if (GetLandMark(link_landmark_id) is not null)
        {
            SaveLandmarkData();
        }
    }
}
