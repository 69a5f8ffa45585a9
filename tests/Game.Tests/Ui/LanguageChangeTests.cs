using System.Text.RegularExpressions;
using Tindra.Content.Gallery;

namespace Tindra.Tests;

/// <summary>Every other language is made up here, with a foreign sign for every letter: no word of the one before can hide.</summary>
public sealed partial class LanguageChangeTests : IDisposable
{
    private readonly TestGame _game = new TestGame(Player.WithFullBag).Play();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(E_UIType.InventoryUI)]
    [InlineData(E_UIType.CommonPopUpUI)]
    public void No_word_of_another_language_stays_behind(E_UIType page)
    {
        SampleScreens.Show(page);
        _game.Wait(2);
        Localization.Instance.listLanguage.ForEach(static data => data.isUse = true);
        foreach (var (round, language) in Localization.Instance.listLanguage.Index().Skip(1))
        {
            var isForeign = round % 2 > 0;
            Localization.Instance.ChangeLocalizationLanguage(language.language);
            if (isForeign)
            {
                MakeForeign(Localization.Instance.languageMap);
            }

            _game.Step(4);
            Assert.DoesNotMatch(isForeign ? "[a-z]{3}" : "[а-я]", _game.Text);
        }
    }

    private static void MakeForeign(Dictionary<string, string> texts)
    {
        foreach (var (key, text) in texts.ToArray())
        {
            texts[key] = MarkOrLetter().Replace(text, static found => found.Length > 1 ? found.Value : $"{(char)(char.ToLowerInvariant(found.Value[0]) - 'a' + 'а')}");
        }
    }

    [GeneratedRegex(@"<[^>]*>|[A-Za-z]")]
    private static partial Regex MarkOrLetter();
}
