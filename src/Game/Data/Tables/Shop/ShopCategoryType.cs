/// <summary>
/// Groups the entries of ShopData; None is -1, so a category that is not set reads as Currency.
/// </summary>
public enum ShopCategoryType
{
    None = -1,
    Currency = 0,
    TimeTicket = 1,
    HeartBoosting = 2,
    Package = 3,
    Subscribe = 4,
    DailySale = 5,
    RandomItemBox = 6,
    AdsTicket = 7,
}
