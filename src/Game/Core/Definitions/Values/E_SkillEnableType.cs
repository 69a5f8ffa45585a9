namespace DefsValue;

/// <summary>Whether a skill works by itself or is used.</summary>
public enum E_SkillEnableType
{
    None = -1,
    Passive,
    Active,
}
