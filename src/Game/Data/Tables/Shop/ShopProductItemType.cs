/// <summary>
/// Kind of goods in a ShopData entry. The numbers differ from E_ShopProductType (2 is Gold_Ticket
/// here, Ticket there), so a cast between the two misreads them.
/// </summary>
public enum ShopProductItemType
{
    Gold = 0,
    Ruby = 1,
    Gold_Ticket = 2,
    Heart_Ticket = 3,
    Heart_Boosting = 4,
    Special_Package = 5,
    Period = 6,
    Subscribe = 7,
    DailySale = 8,
    RandomItemBox = 9,
    Event_Package = 10,
    AdsTicket = 11,
}
