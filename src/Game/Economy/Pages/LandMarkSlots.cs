/// <summary>A landmark that stands: what it does, what the next level adds, and the way there.</summary>
public class LandMarkAcquireSlot : Component
{
    internal Image _imgIcon = null!;
    internal LocalFont _tfName = null!, _tfDesc = null!, _tfIncreaseValue = null!, _tfLevel = null!;
    internal SceneObject _objMaxLevel = null!, _objIncreaseValue = null!;

    /// <summary>
    /// Null until SetData; until then UpdateInfo and OnSelectLandmark do nothing.
    /// </summary>
    private LandmarkElement? _landMarkElement;

    public void SetData(LandmarkElement element)
    {
        _landMarkElement = element;
        _imgIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(element.tableData.icon_path, element.tableData.icon_name);
        _tfName.SetLocalizedText(element.tableData.local_name);
        UpdateInfo();
    }

    /// <summary>
    /// Runs from SetData and again through Menu_LandMarkSlot.UpdateData after a level-up. Without
    /// an element or its skill it returns early and leaves texts and markers as they were. Below
    /// the highest level with a gain of 0, neither the maximum marker nor the increase is shown.
    /// </summary>
    public void UpdateInfo()
    {
        if (_landMarkElement is not { skillElement: { } skill } landmark)
        {
            return;
        }

        // The gain is fixed here and captured by the delegate below, while level and effect are
        // read whenever their delegates run. With an effect of 10 now and 12 next, the gain is 2
        // and stays 2 until UpdateInfo runs again, so a level-up has to call it.
        var (texts, gain) = (Localization.Instance, skill.nextEffectValue - skill.effectValue);
        _tfLevel.SetChangeLocalText(() => _tfLevel.text = $"{texts.GetLocalText("local_common_ui_level")} {landmark.level}");
        _tfDesc.SetChangeLocalText(() => _tfDesc.text = DefsFunc.GetSkillEffectDesc(skill, skill.effectValue));
        _tfIncreaseValue.SetChangeLocalText(() => _tfIncreaseValue.text = landmark.IsMaxLevel
            ? ""
            : texts.GetLocalTextFormat("local_increase_levelup_info", DefsFunc.GetSkillEffectNextValue(skill.effectType, gain)) ?? "");
        (_objMaxLevel.Active, _objIncreaseValue.Active) = (landmark.IsMaxLevel, !landmark.IsMaxLevel && gain > 0);
    }

    /// <summary>Leads the camera there.</summary>
    public void OnSelectLandmark()
    {
        // A landmark that has no object in the world leaves the camera where it is.
        if (_landMarkElement is { } landmark && LandmarkController.Instance.GetLandmarkObject(landmark.tableData.id) is { } shown)
        {
            LandmarkController.Instance.LookAt(shown);
        }
    }
}

/// <summary>A landmark that may come: its place is open.</summary>
public class LandMarkUnacquireSlot : Component
{
    internal Image _imgIcon = null!;
    internal LocalFont _tfName = null!, _tfDesc = null!, _tfUnlockCondition = null!;

    public void SetData(LandmarkElement element)
    {
        var (row, skill) = (element.tableData, element.skillElement);
        _imgIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_path, row.icon_name);
        _tfName.SetLocalizedText(row.local_name);
        // An owned landmark is described by effectValue; this one is not owned yet, so
        // nextEffectValue tells what getting it would bring.
        _tfDesc.SetChangeLocalText(() => _tfDesc.text = DefsFunc.GetSkillEffectDesc(skill, skill.nextEffectValue));
        // Only the row's is_gatcha flag picks between the two hints.
        _tfUnlockCondition.SetLocalizedText(row.is_gatcha ? "local_landmark_acquire_desc" : "local_landmark_acquire_desc02");
    }
}

/// <summary>A landmark behind the clouds, with the place that has to open first.</summary>
public class LandMarkDiscoverySlot : Component
{
    internal LocalFont _tfUnlockCondition = null!, _tfLandMark = null!;

    public void SetData(LandmarkElement element)
    {
        _tfLandMark.SetLocalizedText(element.tableData.local_name);
        // A place that nobody has built yet has its name already.
        if (CSVDataManager.Instance.GetTravelAreaDataDontCheckShowing(element.tableData.unlock_condition_area_id) is { } area)
        {
            // Both the sentence and the area's name are looked up inside the delegate, so each run
            // takes them from the same language.
            var texts = Localization.Instance;
            _tfUnlockCondition.SetChangeLocalText(() => _tfUnlockCondition.text = texts.GetLocalTextFormat("local_landmark_discovery_value", texts.GetLocalText(area.local_name)) ?? "");
        }
    }
}

/// <summary>Name and words of a landmark, over its row.</summary>
public class LandMarkTooltipSlot : Component
{
    internal LocalFont _tfName = null!, _tfDesc = null!;

    /// <summary>
    /// Kept so that closing can name the landmark in its message.
    /// </summary>
    private int _landmarkId;

    public void SetData(LandmarkElement element)
    {
        _landmarkId = element.tableData.id;
        _tfName.SetLocalizedText(element.tableData.local_name);
        _tfDesc.SetLocalizedText(element.tableData.local_description);
    }

    /// <summary>
    /// The message lets Menu_BaseCamp forget which tooltip is open, setting its remembered id back
    /// to 0. Menu_LandMark does not listen for it, so the tooltip also hides itself here.
    /// </summary>
    public void OnClickCloseToolTip()
    {
        MessageSender.Instance.SelectLandMarkToolTip(_landmarkId, false);
        Object.Active = false;
    }
}
