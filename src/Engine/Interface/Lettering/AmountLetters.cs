using System.Text.RegularExpressions;
using Topten.RichTextKit;

namespace Tindra.Engine;

/// <summary>The letters that end an amount, as in "2.44O" and "117.41AA". They are set smaller than the digits: 2.44O would read as 2.440 otherwise.</summary>
internal static partial class AmountLetters
{
    private const float Size = 0.78f;

    // Lighter than the digits of counters and prices, and as strong as running text in spite of their size.
    private const int Weight = 700;

    public static Regex.ValueMatchEnumerator Find(ReadOnlySpan<char> text) => Pattern().EnumerateMatches(text);

    /// <param name="digits">How the digits before them are set.</param>
    public static Style Style(Style digits) =>
        new() { FontFamily = digits.FontFamily, FontSize = digits.FontSize * Size, FontWeight = Weight, LineHeight = digits.LineHeight, TextColor = digits.TextColor };

    // Capitals right behind a number. Neither belongs to a word, but Japanese and Korean go on without a blank.
    [GeneratedRegex(@"(?<=(?<![A-Za-z\d])\d+)[A-Z]+(?![A-Za-z\d])")]
    private static partial Regex Pattern();
}
