/// <summary>What can appear over a traveler's head.</summary>
public enum EmotionType
{
    None = -1,
    DoubleHeart = 0,
}
