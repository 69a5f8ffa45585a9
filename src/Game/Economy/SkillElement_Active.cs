/// <summary>A skill that the player uses.</summary>
public partial class SkillElement_Active : SkillElement
{
    public override E_SkillEnableType SkillEnableType => E_SkillEnableType.Active;

    public void UpdateQuickButton() { }

    public void UseSkill(Vector3 position) { }
}
