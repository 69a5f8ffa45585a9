namespace Brambleworks;

/// <summary>Amounts as players read them: 999, then 1.00A, 12.34A, 1.00B. Gold never stops growing, so the letters go on after Z with AA.</summary>
public static class NumericalFormatter
{
    public static string Format(BigInteger number) => number < 0 ? "-" + FormatNumberString((-number).ToString()) : FormatNumberString(number.ToString());

    public static string Format(int number) => Format((BigInteger)number);

    public static string Format(double number) =>
        number < 1000 || !double.IsFinite(number) ? Math.Floor(number).ToString() : Format((BigInteger)Math.Round(number));

    public static string FormatNumberString(string number) => number.Length <= 3 ? number : FormatGeneral(number);

    /// <summary>Digits that do not fit are cut, not rounded: nobody shall believe to have more than is there.</summary>
    public static string FormatGeneral(string number)
    {
        var leading = (number.Length - 4) % 3 + 1;
        return CreateNumericalFormat(number[..leading], number.Substring(leading, 2), GetSuffixForNumber(number));
    }

    public static string GetSuffixForNumber(string number) => GetProceduralSuffix((number.Length - 1) / 3);

    /// <summary>Counts in letters, as the columns of a spreadsheet do: 1 is A, 26 is Z, 27 is AA.</summary>
    public static string GetProceduralSuffix(int numberOfThousandsAfterQ)
    {
        var suffix = "";
        for (var left = numberOfThousandsAfterQ; left > 0; left = (left - 1) / 26)
        {
            suffix = (char)('A' + (left - 1) % 26) + suffix;
        }

        return suffix;
    }

    public static string CreateNumericalFormat(string leadingNumbers, string decimals, string suffix) => $"{leadingNumbers}.{decimals}{suffix}";
}
