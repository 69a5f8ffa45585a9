/// <summary>Pictures and names of currencies, rewards and levels.</summary>
public static partial class DefsFunc
{
    /// <summary>
    /// Ads, Free and InApp fall through to null. GetRewardIcon leans on this: a reward of None
    /// becomes Free on the way here and so ends up without a picture.
    /// </summary>
    public static Sprite? GetMoneyIcon(E_MoneyType type) => type switch
    {
        E_MoneyType.Gold => Lobby("Money_gold"),
        E_MoneyType.Heart => Lobby("Money_heart"),
        E_MoneyType.Ruby => Lobby("Money_ruby"),
        E_MoneyType.Ticket => Lobby("Money_ticket"),
        _ => null,
    };

    /// <summary>
    /// Only items and decorations use the id, and an id without a row gives null. An item row finds
    /// its own picture, while a decoration row only names the sheet and the picture to load.
    /// </summary>
    public static Sprite? GetRewardIcon(E_RewardType type, int id) => type switch
    {
        E_RewardType.Item => CSVDataManager.Instance.GetItemData(id)?.GetIcon(),
        E_RewardType.Deco => CSVDataManager.Instance.GetDecoObjectData(id) is { } deco ? Picture(deco.icon_path, deco.icon_name) : null,
        _ => GetMoneyIcon(GetRewardToMoneyType(type)),
    };

    /// <summary>Empty for currencies: their picture says enough.</summary>
    public static string GetRewardName(E_RewardType type, int id) => type switch
    {
        E_RewardType.Item => CSVDataManager.Instance.GetItemData(id)?.GetLocalName() ?? "",
        E_RewardType.Deco => CSVDataManager.Instance.GetDecoObjectData(id) is { } deco ? Localization.Instance.GetLocalText(deco.local_name) : "",
        _ => "",
    };

    /// <summary>
    /// Kinds not listed give null, so a new one needs its own line here.
    /// </summary>
    public static Sprite? GetDecoTypeSprite(DecoObjectType type) => type switch
    {
        DecoObjectType.Npc => Picture("DecoIcon", "T_00"),
        DecoObjectType.Type01 => Picture("DecoIcon", "T_01"),
        DecoObjectType.Type02 => Picture("DecoIcon", "T_02"),
        DecoObjectType.Type03 => Picture("DecoIcon", "T_03"),
        _ => null,
    };

    /// <summary>
    /// The level is padded to two digits to match the picture names: 3 asks for Level_03 and 12 for
    /// Level_12.
    /// </summary>
    public static Sprite? GetHappyLevelIcon(int level) => Lobby($"Level_{level:00}");

    private static Sprite? Lobby(string name) => Picture(DefsPath.lobby_atlas, name);

    private static Sprite? Picture(string sheet, string name) => ResourceManager.Instance.LoadSpriteFromAtlas(sheet, name);
}
