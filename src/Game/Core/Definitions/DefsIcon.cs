/// <summary>Pictures of the sheet "lobby".</summary>
public static class DefsIcon
{
    public const string ICON_OFFLINE = "Icn_Short_offline";
    public const string ICON_GIFT_GOLD = "Icn_Short_whale";
    /// <summary>
    /// The same picture as ICON_SHORT_LETTER, written out twice: a renamed picture must be changed
    /// in both.
    /// </summary>
    public const string ICON_GIFT_HEART = "Icn_Short_letter";
    public const string ICON_HEARTBOOSTING_ADS = "Icn_Short_happy";
    public const string ICON_PHOTO_MISSION = "Icn_Short_photo";
    public const string ICON_CRAFT_TRAVELER = "Icn_Craft_Traveler";
    public const string ICON_BASECAMP_LEVELUP = "Icn_Short_basecamp";
    public const string ICON_TALENT_LEVELUP = "Icn_Short_talent";
    public const string ICON_DECO_INVITE = "Icn_Phone";
    public const string ICON_SHORT_LETTER = "Icn_Short_letter";
    public const string ICON_DECO_MAKING = "Icn_Making";
    /// <summary>
    /// Differs from ICON_DECO_MAKING in the stem too, "Make" and not "Making", so it can't be built
    /// by adding a suffix to that name.
    /// </summary>
    public const string ICON_DECO_MAKING_IN_PRODUCTION = "Icn_Make_Ing";
}
