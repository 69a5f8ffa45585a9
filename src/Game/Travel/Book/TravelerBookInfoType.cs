/// <summary>What the cards of the book show below the name.</summary>
public enum TravelerBookInfoType
{
    None = -1,
    HappyLevel = 0,

    /// <summary>What the traveler would like.</summary>
    Material = 1,

    /// <summary>What it wears.</summary>
    Inventory = 2,
    Count = 3,
}
