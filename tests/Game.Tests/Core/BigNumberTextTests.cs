/*
 * Pins down how large numbers are shortened for display, from whole numbers, digit strings and
 * doubles. Digits are cut and not rounded, so the text never shows more than the player has:
 * 1009999 becomes 1.00B.
 */
using Brambleworks;

namespace Tindra.Tests;

public sealed class BigNumberTextTests
{
    [Theory]
    [InlineData("0", "0")]
    [InlineData("999", "999")]
    [InlineData("1000", "1.00A")]
    [InlineData("12345", "12.34A")]
    [InlineData("999999", "999.99A")]
    [InlineData("1009999", "1.00B")]
    [InlineData("1000000000000000000000000000", "1.00I")]
    [InlineData("-1234", "-1.23A")]
    public void Shows_what_is_there_and_no_more(string number, string text) => Assert.Equal(text, NumericalFormatter.Format(BigInteger.Parse(number)));

    [Fact]
    public void Digits_make_the_same_text() => Assert.Equal(("999", "12.34A"), (NumericalFormatter.FormatNumberString("999"), NumericalFormatter.FormatNumberString("12345")));

    [Theory]
    [InlineData(999.99, "999")]
    [InlineData(1500.6, "1.50A")]
    [InlineData(1e30, "1.00J")]
    public void Fractions_are_cut_below_a_thousand(double number, string text) => Assert.Equal(text, NumericalFormatter.Format(number));

    /// <summary>
    /// Suffixes count like spreadsheet columns, without a zero: 26 is Z, 27 is AA, and 702 = 26 *
    /// 26 + 26 is ZZ. The next one takes a third letter.
    /// </summary>
    [Theory]
    [InlineData(1, "A")]
    [InlineData(26, "Z")]
    [InlineData(27, "AA")]
    [InlineData(52, "AZ")]
    [InlineData(702, "ZZ")]
    [InlineData(703, "AAA")]
    [InlineData(18279, "AAAA")]
    public void Letters_never_end(int thousands, string suffix) => Assert.Equal(suffix, NumericalFormatter.GetProceduralSuffix(thousands));
}
