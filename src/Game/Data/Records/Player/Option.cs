namespace DataObject;

/// <summary>Choices of a player. No section of the save holds them: each is a setting of its own.</summary>
public sealed class Option
{
    public bool isBgmSound, isEffectSound, isVibration;
    public SystemLanguage language;
}
