/*
 * Switches the texts to the language of a code. An unknown code is reported along with the known
 * ones and changes nothing, as does the current language.
 */
namespace Tindra.Gallery;

/// <summary>The language that templates are shown in.</summary>
internal static class Speech
{
    public static void Choose(string language)
    {
        if (!Localization.Codes.TryGetValue(language, out var found))
        {
            Console.Error.WriteLine($"{language} is none of {string.Join(' ', Localization.Codes.Keys)}");
        }
        else if (Localization.Instance.currentLanguage != found)
        {
            Localization.Instance.ChangeLocalizationLanguage(found);
        }
    }
}
