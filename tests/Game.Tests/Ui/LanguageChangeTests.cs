/*
 * Switches the language of a running game and looks for leftovers in all the text that the game
 * shows. AssertSpeaks does not compare words. It tells languages apart by their letters, which is
 * why the order in Round matters.
 */
using System.Text.RegularExpressions;
using Tindra.Content.Gallery;

namespace Tindra.Tests;

public sealed partial class LanguageChangeTests
{
    // Letters of one kind follow those of another: no word of the language before can hide.
    private static readonly string[] Round = ["ja", "de", "th", "fr", "ko", "es", "ru", "pt", "zh-Hans", "id", "zh-Hant", "vi", "en"];

    [Theory]
    [InlineData(E_UIType.InventoryUI)]
    [InlineData(E_UIType.CommonPopUpUI)]
    [InlineData(E_UIType.AttendanceUI)]
    [InlineData(E_UIType.ShopUI)]
    [InlineData(E_UIType.CraftUI)]
    [InlineData(E_UIType.TreasureUI)]
    [InlineData(E_UIType.MailBoxUI)]
    public void No_word_of_another_language_stays_behind(E_UIType page)
    {
        using var game = new TestGame(Player.WithFullBag).Play();
        SampleScreens.Show(page);
        game.Wait(2);
        foreach (var language in Round)
        {
            Localization.Instance.ChangeLocalizationLanguage(Localization.Codes[language]);
            game.Wait(1.1);
            AssertSpeaks(language, game);
        }
    }

    [Fact]
    public void The_chosen_language_is_there_after_a_restart()
    {
        using var game = new TestGame(Player.WithFullBag).Play();
        Localization.Instance.ChangeLocalizationLanguage(SystemLanguage.Thai);
        // The second game opens on what the first one stored, so the language can only come from
        // there.
        using var next = game.Reopen().Play();
        Assert.Equal(SystemLanguage.Thai, Localization.Instance.currentLanguage);
        AssertSpeaks("th", next);
    }

    /// <summary>
    /// In a language with its own script, three small Latin letters in a row count as a leftover:
    /// "Mail" fails, while "HP" passes. In a language with Latin letters, a single character of the
    /// other scripts is enough to fail.
    /// </summary>
    private static void AssertSpeaks(string language, TestGame game) =>
        Assert.DoesNotMatch(language is "ja" or "th" or "ko" or "ru" or "zh-Hans" or "zh-Hant" ? "[a-z]{3}" : @"[\p{IsHiragana}\p{IsKatakana}\p{IsThai}\p{IsHangulSyllables}\p{IsCyrillic}\p{IsCJKUnifiedIdeographs}]", Mark().Replace(game.Text, ""));

    /// <summary>
    /// Matches markup such as a colour tag, whose name would otherwise count as Latin letters.
    /// </summary>
    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Mark();
}
