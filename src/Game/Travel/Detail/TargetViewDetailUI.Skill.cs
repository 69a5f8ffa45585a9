/*
 * Runs the sheet's one skill button, which opens the craft screen for the crafter and uses the
 * active skill of a Vip guest. _SkillInit decides which case holds for a new traveler and leaves
 * _activeSkill null for all but the guest. OnClickBtnSkill repeats the crafter test and then
 * relies on that field, and _SkillAlphaUpdate keeps the button's alpha in step with IsUseSkill.
 */
using Brambleworks;
using Brambleworks.Actor;
using UI;

/// <summary>What the traveler is good at, as one button: the bench of whoever crafts, or the skill of a special guest.</summary>
public partial class TargetViewDetailUI
{
    private const float Resting = 0.5f;

    /// <summary>Missing while nothing is made at the bench and no skill can be used.</summary>
    internal SceneObject? skillButtonObj;
    internal Image skillIcon = null!;
    internal SkillRemainTimeObject? skillRemainTime;
    internal Group skillCanvasGroup = null!;

    /// <summary>What the skill has just brought.</summary>
    internal SceneObject skillRewardObj = null!;
    internal Image skillRewardIcon = null!;
    internal Label skillRewardText = null!;

    /// <summary>Tint of the bench, and of skills.</summary>
    internal Color[] skillIconColor = [Color.White, Color.White];

    /// <summary>
    /// Null for the crafter and for whoever has no skill to show, so a click then ends at the test
    /// in OnClickBtnSkill.
    /// </summary>
    private SkillElement_Active? _activeSkill;

    private static bool IsCrafter(BaseActor actor) => actor.actorId == CSVDataManager.Instance.constantData.craft_traveler_id;

    public void OnClickBtnSkill()
    {
        if (!_baseActor.Alive())
        {
            return;
        }

        if (IsCrafter(_baseActor))
        {
            UIManager.Instance.Show(E_UIType.CraftUI, new UIParamCraftData(_baseActor, false, null));
            return;
        }

        if (_activeSkill is not { IsUseSkill: true } skill)
        {
            return;
        }

        skill.UseSkill(skillButtonObj!.Position);
        skillCanvasGroup.Alpha = Resting;
        if (skill.effectType is not (E_SkillEffectType.GetGold or E_SkillEffectType.GetRuby))
        {
            return;
        }

        var whole = (int)skill.effectValue;
        // GetGold passes the whole part of the effect value through GetGoldValueBySkill, while for
        // GetRuby it is the gain itself: 5.9 shows as 5.
        BigInteger gain = skill.effectType == E_SkillEffectType.GetGold ? MoneyDataController.Instance.giftGold!.GetGoldValueBySkill(whole) : whole;
        (skillRewardIcon.Sprite, skillRewardText.Text) = (skillIcon.Sprite, NumericalFormatter.Format(gain));
        // Off and on again, so that a reward still showing from the last use is enabled afresh.
        skillRewardObj.Active = false;
        skillRewardObj.Active = true;
    }

    private void _SkillInit(BaseActor actor)
    {
        skillRewardObj.Active = false;
        _activeSkill = null;
        // _activeSkill stays null here, so a click never gets as far as the position of a missing
        // button.
        if (skillButtonObj is null)
        {
            return;
        }

        skillCanvasGroup.Alpha = 1;
        if (IsCrafter(actor))
        {
            ShowSkill(ResourceManager.Instance.LoadSpriteFromAtlas(DefsPath.lobby_atlas, DefsIcon.ICON_CRAFT_TRAVELER), skillIconColor[0], true);
            return;
        }

        if (actor.skillElement is SkillElement_Active skill && actor.PrivateData is { tableData.grade: E_TravelerGrade.Vip })
        {
            // Set before ShowSkill, which hands this field on to skillRemainTime.
            _activeSkill = skill;
            ShowSkill(ResourceManager.Instance.LoadSpriteFromAtlas(skill.icon_path, skill.icon_name), skillIconColor[1], true);
            _SkillAlphaUpdate();
            return;
        }

        ShowSkill(null, Color.White, false);
    }

    private void ShowSkill(Sprite? picture, Color color, bool shown)
    {
        (skillIcon.Sprite, skillIcon.Color, skillButtonObj!.Active) = (picture, color, shown);
        skillRemainTime?.SetInit(_activeSkill);
    }

    /// <summary>
    /// Leaves the crafter's button alone, which keeps the full alpha from _SkillInit.
    /// </summary>
    private void _SkillAlphaUpdate()
    {
        if (_activeSkill is { } skill)
        {
            skillCanvasGroup.Alpha = skill.IsUseSkill ? 1 : Resting;
        }
    }
}
