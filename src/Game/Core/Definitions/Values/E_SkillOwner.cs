namespace DefsValue;

/// <summary>What a skill belongs to.</summary>
public enum E_SkillOwner
{
    LandMark,
    Actor,
    ShopPackage,
}
