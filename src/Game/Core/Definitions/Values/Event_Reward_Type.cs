namespace DefsValue;

/// <summary>What a limited event can give.</summary>
public enum Event_Reward_Type
{
    None,
    Ruby,
    Item,
    Accessory,
    Material,
    TravelerTicket,
    PuzzlePiece,
}
