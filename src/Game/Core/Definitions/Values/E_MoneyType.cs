namespace DefsValue;

/// <summary>Currencies of the wallet (gold, heart, ruby, ticket) and the prices that are no currency.</summary>
public enum E_MoneyType
{
    Gold,
    Heart,
    Ruby,
    Ads,
    Free,
    Ticket,
    InApp,
}
