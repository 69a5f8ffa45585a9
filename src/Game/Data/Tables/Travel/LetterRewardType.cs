/// <summary>What comes with a traveler's letter.</summary>
public enum LetterRewardType
{
    None = 0,
    Animaition = 1,
    Accessory = 2,
    Ruby = 3,
}
