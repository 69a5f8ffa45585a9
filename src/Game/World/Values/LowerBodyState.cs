/// <summary>How a traveler holds itself. The animation knows the numbers.</summary>
public enum LowerBodyState
{
    None = -1,
    Standing = 0,
    SittingChair = 1,
    SittingGround = 2,
    Moving = 3,
    Lying = 4,
}
