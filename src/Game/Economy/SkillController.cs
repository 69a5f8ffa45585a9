using Brambleworks;

/// <summary>What all skills together change.</summary>
public partial class SkillController : SingletonMB<SkillController>
{
    /// <summary>A factor, 1 without skills.</summary>
    public float GetSkillEffectValue(E_SkillEffectType effectType) => 1;

    public SkillElement? GetSkillElement(int skillId) => null;

    public void AddSkillEffect(SkillElement element) { }

    public void RemoveSkillElement(SkillElement? element) { }
}
