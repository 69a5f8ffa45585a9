/// <summary>The button that uses a skill. While the skill rests it is away.</summary>
public class SkillStatusUI_ActiveSlot : SkillStatusUI_Slot
{
    /// <summary>The round paper, as large as it looks.</summary>
    internal Image _paper = null!;

    private SkillElement_Active? _activeElement;
    private bool _bActiveSkill;

    /// <summary>Units from its place over the owner, where others have made room or need some.</summary>
    internal Vector2 Aside { get; set; }

    /// <summary>Where it glides to: the nearest place to its own with room for it.</summary>
    internal Vector2 Room { get; set; }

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

    protected override void _UpdatePosition()
    {
        base._UpdatePosition();
        Object.Position += new Vector3(Aside, 0);
    }

    public override void Remove()
    {
        _activeElement = null;
        base.Remove();
    }
}
