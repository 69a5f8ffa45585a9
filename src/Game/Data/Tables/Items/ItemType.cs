/// <summary>
/// Sorts the rows of ItemData; a row whose type is not set counts as None.
/// </summary>
public enum ItemType
{
    None = 0,
    Gold_Ticket = 1,
    Heart_Ticket = 2,
    HeartBoosting_Ticket = 3,
    Key = 4,
    Ads_Ticket = 5,
    Talent = 6,
    Whale_Skin = 7,
    LandMark = 8,
    EventMaterial = 9,
    Vip_Ticket = 10,
}
