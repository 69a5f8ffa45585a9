/// <summary>A skill that always works.</summary>
public class SkillElement_Passive : SkillElement
{
    public override E_SkillEnableType SkillEnableType => E_SkillEnableType.Passive;
}
