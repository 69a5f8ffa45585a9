namespace DefsValue;

/// <summary>What a reward grants.</summary>
public enum E_RewardType
{
    None,
    Gold,
    Heart,
    Ruby,
    Ticket,
    Item,
    Deco,
}
