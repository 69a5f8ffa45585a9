/*
 * Ties a traveler to the skill its table data names and scales that skill by level. InitSkill, run
 * from Init, claims the skill and starts it at level 1; SetLevel hands it the values, and LevelUp
 * goes one higher and saves.
 */
namespace Brambleworks.Actor;

/// <summary>What a traveler is good at, for the whole camp.</summary>
public partial class BaseActor
{
    private int _level = 1;
    private SkillLevelData? _levelData;
    private bool _maxLevel;

    public SkillElement? skillElement { get; private set; }

    public int Level => _level;

    public bool IsMaxLevel => _maxLevel;

    public void SetLevel(int level)
    {
        // Stored before the checks, so Level answers even for a traveler without a skill.
        _level = level;
        if (skillElement is not { } skill || PrivateData is not { } data)
        {
            return;
        }

        var tables = CSVDataManager.Instance;
        _levelData = tables.GetSkillLevelData(data.tableData.skill_group_id, level);
        if (_levelData is null)
        {
            return;
        }

        skill.SetLevelData(_levelData.effect_value);
        skill.Update();
        // Looks one level ahead: at level 3, no row for 4 means the top, and LevelUp then does
        // nothing.
        var next = tables.GetVipTravelerLevelData(actorId, level + 1);
        _maxLevel = next is null;
        if (next is not null)
        {
            skill.SetNextLevelData(next.effect_value);
        }
    }

    public void LevelUp()
    {
        if (_levelData is not null && !_maxLevel)
        {
            SetLevel(_level + 1);
            LocalUserInfo.Instance.SaveLocalVipTravelerLevelData(actorId, _level);
        }
    }

    private void InitSkill()
    {
        if (PrivateData is not { tableData.skill_effect_type_id: > 0 and var id } || !SkillController.Instance.Alive()
            || SkillController.Instance.GetSkillElement(id) is not { } skill)
        {
            return;
        }

        // Has to come before SetLevel, which returns early while this is null.
        skillElement = skill;
        skill.SetOwner(E_SkillOwner.Actor, actorId);
        SkillController.Instance.AddSkillEffect(skill);
        SetLevel(1);
    }
}
