namespace Tindra.Gallery;

/// <summary>The language that templates are shown in.</summary>
internal static class Speech
{
    private static readonly Dictionary<string, SystemLanguage> Known = new(StringComparer.OrdinalIgnoreCase)
    {
        ["ko"] = SystemLanguage.Korean, ["en"] = SystemLanguage.English, ["ja"] = SystemLanguage.Japanese, ["zh-Hant"] = SystemLanguage.ChineseTraditional,
        ["zh-Hans"] = SystemLanguage.ChineseSimplified, ["th"] = SystemLanguage.Thai, ["vi"] = SystemLanguage.Vietnamese, ["id"] = SystemLanguage.Indonesian, ["fr"] = SystemLanguage.French,
        ["de"] = SystemLanguage.German, ["es"] = SystemLanguage.Spanish, ["ru"] = SystemLanguage.Russian, ["pt"] = SystemLanguage.Portuguese,
    };

    public static void Choose(string language)
    {
        if (!Known.TryGetValue(language, out var found))
        {
            Console.Error.WriteLine($"{language} is none of {string.Join(' ', Known.Keys)}");
        }
        else if (Localization.Instance.currentLanguage != found)
        {
            Localization.Instance.ChangeLocalizationLanguage(found);
        }
    }
}
