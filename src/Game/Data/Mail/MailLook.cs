/*
 * Turns a mail's raw fields into what the player sees: its text in the current language, the name
 * or amount of its gift, the icon and the paper behind it. MailBoxSlot and the popup both draw
 * from here, so a mail looks alike in the list and alone. Nothing is stored; each call reads the
 * language and the data tables anew, and gifts missing from the tables give an empty name or no
 * icon instead of an exception.
 */
using Brambleworks;

/// <summary>How a mail and its gift are shown, in the list and alone.</summary>
internal static class MailLook
{
    /// <summary>
    /// An empty or null translation falls back to English. For a Japanese player with an empty
    /// text_jp, Of returns "" and text_en is shown; languages not listed in Of, English among them,
    /// take the same way.
    /// </summary>
    public static string Text(ServerMailInfo mail) => Of(mail, Localization.Instance.currentLanguage) is { Length: > 0 } text ? text : mail.text_en;

    private static string Of(ServerMailInfo mail, SystemLanguage language) => language switch
    {
        SystemLanguage.Japanese => mail.text_jp,
        SystemLanguage.Korean => mail.text_ko,
        SystemLanguage.ChineseSimplified => mail.text_zh_hans,
        SystemLanguage.ChineseTraditional => mail.text_zh_hant,
        SystemLanguage.Thai => mail.text_th,
        SystemLanguage.Vietnamese => mail.text_vi,
        SystemLanguage.Indonesian => mail.text_id,
        SystemLanguage.French => mail.text_fr,
        SystemLanguage.German => mail.text_de,
        SystemLanguage.Spanish => mail.text_es,
        SystemLanguage.Russian => mail.text_ru,
        SystemLanguage.Portuguese => mail.text_pt,
        _ => "",
    };

    /// <summary>Money grows without end and is written short; things are counted.</summary>
    public static string Amount(ServerMailInfo mail) => (MailReward)mail.reward_type is MailReward.Ruby or MailReward.Item or MailReward.Deco
        ? $"{mail.quantity}"
        : NumericalFormatter.Format((BigInteger)mail.quantity);

    /// <summary>The name of a thing, or an amount.</summary>
    public static string Name(ServerMailInfo mail)
    {
        var tables = CSVDataManager.Instance;
        // Things are named from the table of their own kind. Gold, hearts, rubies, tickets and
        // unknown types fall through to Amount.
        return (MailReward)mail.reward_type switch
        {
            MailReward.Item => tables.GetItemData(mail.reward_id)?.GetLocalName() ?? "",
            MailReward.Deco => Local(tables.GetDecoObjectData(mail.reward_id)?.local_name),
            MailReward.Package => Local(tables.GetShopData(mail.reward_id)?.local_name),
            _ => Amount(mail),
        };

        // The key is null when the row is missing, and then no translation is looked up.
        static string Local(string? key) => key is null ? "" : Localization.Instance.GetLocalText(key);
    }

    public static Sprite? Icon(ServerMailInfo mail)
    {
        var tables = CSVDataManager.Instance;
        // The order of the two Item arms matters: ids above CHECK_EVENT_MATERIAL_ID are looked up
        // among the event materials, and the plain arm after it takes the rest, including an id
        // equal to the constant.
        return (MailReward)mail.reward_type switch
        {
            MailReward.Gold => DefsFunc.GetMoneyIcon(E_MoneyType.Gold),
            MailReward.Heart => DefsFunc.GetMoneyIcon(E_MoneyType.Heart),
            MailReward.Ruby => DefsFunc.GetMoneyIcon(E_MoneyType.Ruby),
            MailReward.Ticket => DefsFunc.GetMoneyIcon(E_MoneyType.Ticket),
            MailReward.Item when mail.reward_id > ConstantValue.CHECK_EVENT_MATERIAL_ID => tables.GetEventMaterialData(mail.reward_id) is { } material ? Picture(material.atlas, material.icon) : null,
            MailReward.Item => tables.GetItemData(mail.reward_id)?.GetIcon(),
            MailReward.Package => Picture("shop", "Box_02"),
            MailReward.Deco => tables.GetDecoObjectData(mail.reward_id) is { } deco ? Picture(deco.icon_path, deco.icon_name) : null,
            _ => null,
        };

        static Sprite? Picture(string sheet, string name) => ResourceManager.Instance.LoadSpriteFromAtlas(sheet, name);
    }

    /// <summary>Recipes lie on a blueprint, everything else on plain paper.</summary>
    public static void ShowFrame(ServerMailInfo mail, SceneObject[] recipe, SceneObject[] normal)
    {
        // Decided by reward_id alone; reward_type is not asked. One group of frames is always
        // switched on and the other off, so a reused slot keeps nothing of its last mail.
        var isRecipe = InventoryController.Instance.GetInventoryType(mail.reward_id) == InventoryType.Recipe;
        Array.ForEach(recipe, frame => frame.Active = isRecipe);
        Array.ForEach(normal, frame => frame.Active = !isRecipe);
    }
}
