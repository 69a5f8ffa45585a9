using System.Globalization;

namespace Brambleworks;

/// <summary>Amounts as players read them: 999, then 1.00A, 12.34A, 1.00B. Gold never stops growing, so the letters go on after Z with AA.</summary>
public static class NumericalFormatter
{
    /// <summary>The size of the buffer that <see cref="Write(BigInteger, Span{char})"/> takes. Amounts of more digits cost a string.</summary>
    public const int Room = 100;

    private static readonly string[] Suffixes = [.. Enumerable.Range(0, Room / 3 + 1).Select(GetProceduralSuffix)];

    public static string Format(BigInteger number) => Write(number, stackalloc char[Room]).ToString();

    public static string Format(int number) => Format((BigInteger)number);

    public static string Format(double number) =>
        number < 1000 || !double.IsFinite(number) ? Math.Floor(number).ToString() : Write(number, stackalloc char[Room]).ToString();

    /// <summary>The same without a string, for texts that change all the time. Digits that do not fit are cut, not rounded: nobody shall believe to have more than is there.</summary>
    /// <returns>The part of the buffer that the text takes.</returns>
    public static ReadOnlySpan<char> Write(BigInteger number, Span<char> room)
    {
        if (!number.TryFormat(room, out var length))
        {
            // Only the first digits and their number count.
            var whole = number.ToString();
            length = whole.Length;
            whole.AsSpan(0, room.Length).CopyTo(room);
        }

        return Shorten(room, length);
    }

    /// <inheritdoc cref="Write(BigInteger, Span{char})"/>
    public static ReadOnlySpan<char> Write(double number, Span<char> room) =>
        number.TryFormat(room, out var length, "F0", CultureInfo.InvariantCulture) ? Shorten(room, length) : Write((BigInteger)number, room);

    /// <summary>For digits that are a text already.</summary>
    public static string FormatNumberString(string number) => number.Length <= 3 ? number : FormatGeneral(number);

    /// <summary>Of four digits or more.</summary>
    public static string FormatGeneral(string number)
    {
        var point = (number.Length - 4) % 3 + 1;
        return CreateNumericalFormat(number[..point], number[point..(point + 2)], GetSuffixForNumber(number));
    }

    public static string CreateNumericalFormat(string leadingNumbers, string decimals, string suffix) => $"{leadingNumbers}.{decimals}{suffix}";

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

    private static ReadOnlySpan<char> Shorten(Span<char> room, int length)
    {
        var sign = room[0] == '-' ? 1 : 0;
        var digits = length - sign;
        if (digits <= 3)
        {
            return room[..length];
        }

        var point = sign + (digits - 4) % 3 + 1;
        (room[point], room[point + 1], room[point + 2]) = ('.', room[point], room[point + 1]);
        var thousands = (digits - 1) / 3;
        var suffix = thousands < Suffixes.Length ? Suffixes[thousands] : GetProceduralSuffix(thousands);
        suffix.CopyTo(room[(point + 3)..]);
        return room[..(point + 3 + suffix.Length)];
    }
}
