/// <summary>From where an offer is opened.</summary>
public enum PackageSubscribePathInType
{
    Direct = 0,
    Traveler = 1,
    Event = 2,
    Shop = 3,
}
