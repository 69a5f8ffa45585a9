namespace DefsValue;

/// <summary>Skills with a name of their own.</summary>
public enum E_SkillType
{
    SongOfAffluence,
    TimeOfMeditation,
    FlyingWhale,
}
