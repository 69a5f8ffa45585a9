/// <summary>Where an advertisement is offered.</summary>
public enum AdType
{
    None = 0,
    GiftBox = 1,
    OfflineReward = 2,
    TalentLevelUp = 3,
    ShopItem = 4,
    Craft = 5,
    Event = 6,
}
