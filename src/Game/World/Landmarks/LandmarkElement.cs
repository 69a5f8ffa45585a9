/// <summary>A landmark as the player owns it. Level 0 is not owned.</summary>
public class LandmarkElement
{
    public LandmarkData tableData { get; } = new();

    public int level { get; }

    public bool IsAcquire => level > 0;

    public SkillElement skillElement { get; } = new();

    public E_SkillEnableType SkillEnableType => skillElement.SkillEnableType;

    public E_SkillEffectType SkillEffectType => skillElement.effectType;

    public void LevelUp() { }
}
