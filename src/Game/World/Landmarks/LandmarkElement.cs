/// <summary>A landmark as the player owns it. Level 0 is not owned.</summary>
public class LandmarkElement
{
    /// <summary>
    /// Null when the table has no row for the current level. IsLevelUpAble and LevelUp then refuse.
    /// </summary>
    private SkillLevelData? _levelData;

    public LandmarkElement(LandmarkData tableData, int nLevel, double lastUseSkillTime)
    {
        this.tableData = tableData;
        var skills = SkillController.Instance;
        // An unknown skill id gets an empty element, so the other members can use skillElement
        // without a null check.
        skillElement = skills.GetSkillElement(tableData.skill_id) ?? new SkillElement();
        skillElement.SetOwner(E_SkillOwner.LandMark, tableData.id);
        (skillElement as SkillElement_Active)?.Init(lastUseSkillTime);
        skills.AddSkillEffect(skillElement);
        // Last, because it writes the level's values into the skill element prepared above.
        SetLevel(nLevel);
    }

    public LandmarkData tableData { get; }

    public SkillElement skillElement { get; }

    public int level { get; private set; }

    public bool IsMaxLevel { get; private set; }

    /// <summary>What the next level would cost. Levels come with the camp, so nobody pays it.</summary>
    public E_MoneyType PriceType { get; private set; }

    /// <inheritdoc cref="PriceType"/>
    public int PriceValue { get; private set; }

    public bool IsAcquire => level > 0;

    /// <summary>Its place is open, so it may come.</summary>
    public bool IsAcquireAble => TravelAreaController.Instance.LastOpenId >= tableData.unlock_condition_area_id;

    public E_SkillEnableType SkillEnableType => skillElement.SkillEnableType;

    public E_SkillEffectType SkillEffectType => skillElement.effectType;

    public bool IsLevelUpAble() => _levelData is not null && !IsMaxLevel && DefsFunc.IsMoneyValue(PriceType, PriceValue);

    public void SetLevel(int nLevel)
    {
        level = nLevel;
        var tables = CSVDataManager.Instance;
        _levelData = tables.GetSkillLevelData(tableData.skill_group_id, level);
        // Level 0 without a row sets the effect to 0. A higher level without a row leaves the
        // former effect in place.
        if (_levelData is not null || level == 0)
        {
            skillElement.SetLevelData(_levelData?.effect_value ?? 0);
            skillElement.Update();
        }

        var next = tables.GetSkillLevelData(tableData.skill_group_id, level + 1);
        // The top level is the one with no row after it. With rows 1 to 5, level 4 finds row 5 and
        // can grow; level 5 finds none, and the price stays that of the last step.
        IsMaxLevel = next is null;
        if (next is not null)
        {
            (PriceType, PriceValue) = (next.price_type, next.price_value);
            skillElement.SetNextLevelData(next.effect_value);
        }
    }

    public void LevelUp()
    {
        if (_levelData is null)
        {
            return;
        }

        // Raised first, so the object and the save receive the new level: from 2, both get 3. The
        // top level is not checked here; LandMarkRandomLevelUp leaves such landmarks out.
        SetLevel(level + 1);
        LandmarkController.Instance.GetLandmarkObject(tableData.id)?.SetLevel(level);
        LocalUserInfo.Instance.LevelUpLandMark(tableData.id, level);
        MessageSender.Instance.LandMarkLevelUp(tableData.id, SkillEffectType);
    }
}
