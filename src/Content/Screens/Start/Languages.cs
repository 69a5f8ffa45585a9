/*
 * Lists the languages the game knows and sets up the Localization that holds them, with separate
 * fonts for Thai and Japanese. Each entry asks Localization.IsWritten whether it can be offered.
 */
namespace Tindra.Content.Screens.Start;

/// <summary>The languages of the game. One is offered once its texts have a folder.</summary>
internal static class Languages
{
    public static Localization Build() => new()
    {
        // Thai signs stand in up to four rows.
        _thai = new Font("Thai", 700, LineHeight: 1.05f),
        _jp = new Font("JP", 700, LineHeight: 1.05f),
        listLanguage = All(),
    };

    /// <summary>
    /// Makes a new list on every call, so changing one leaves the others alone. Names are fixed
    /// text in the language itself and don't pass through translation.
    /// </summary>
    public static List<LumoLanguageData> All() =>
    [
        Speaks(SystemLanguage.English, "English"),
        Speaks(SystemLanguage.Korean, "한국어"),
        Speaks(SystemLanguage.Japanese, "日本語"),
        Speaks(SystemLanguage.ChineseTraditional, "繁體中文"),
        Speaks(SystemLanguage.ChineseSimplified, "简体中文"),
        Speaks(SystemLanguage.Thai, "ไทย"),
        Speaks(SystemLanguage.Vietnamese, "Tiếng Việt"),
        Speaks(SystemLanguage.Indonesian, "Bahasa Indonesia"),
        Speaks(SystemLanguage.French, "Français"),
        Speaks(SystemLanguage.German, "Deutsch"),
        Speaks(SystemLanguage.Spanish, "Español"),
        Speaks(SystemLanguage.Russian, "Русский"),
        Speaks(SystemLanguage.Portuguese, "Português"),
    ];

    /// <summary>
    /// A language without texts stays in the list with isUse false, so readers of the list must
    /// check that flag.
    /// </summary>
    private static LumoLanguageData Speaks(SystemLanguage language, string name) => new() { language = language, displayName = name, isUse = Localization.IsWritten(language) };
}
