/// <summary>The button that uses a skill. While the skill rests it is away.</summary>
public class SkillStatusUI_ActiveSlot : SkillStatusUI_Slot
{
    private SkillElement_Active? _activeElement;
    private bool _bActiveSkill;

    public override void Init(SkillElement element)
    {
        base.Init(element);
        _activeElement = element as SkillElement_Active;
        UpdateActiveSkill();
    }

    public void UpdateActiveSkill()
    {
        _bActiveSkill = _activeElement is { IsUseSkill: true };
        Object.Active = _bActiveSkill;
    }

    public void OnClickUseSkill()
    {
        if (_bActiveSkill && _activeElement is { } skill && UIManager.Instance.CheckNetwork())
        {
            skill.UseSkill(Object.Position);
        }
    }

    public override void Remove()
    {
        _activeElement = null;
        base.Remove();
    }
}
