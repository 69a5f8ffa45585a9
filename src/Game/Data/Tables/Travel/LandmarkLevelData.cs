/// <summary>
/// One level of the landmark named by linked_landmark_id, with its price and the strength of its
/// effect.
/// </summary>
public sealed class LandmarkLevelData
{
    public int id, linked_landmark_id, level;
    public E_MoneyType price_type;
    public int price_value;
    public float effect_value;
}
