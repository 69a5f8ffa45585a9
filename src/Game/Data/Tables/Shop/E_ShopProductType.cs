/// <summary>
/// Tells what product_id and amount of a ShopProductData row refer to; for Skill the amount is a
/// group of levels.
/// </summary>
public enum E_ShopProductType
{
    Talent = 0,
    Ruby = 1,
    Ticket = 2,
    Traveler = 3,
    LandMark = 4,
    Item = 5,
    Skill = 6,
    WhaleSkin = 7,
    TravelerMotion = 8,
    TravelerTicket = 9,
    PuzzlePiece = 10,
    MoonPiece = 11,
    Deco = 12,
}
