/*
 * Orders two dotted version strings by comparing their numbers from left to right until a pair
 * differs.
 */
using System.Globalization;

/// <summary>Versions like 1.10.0, compared number by number; a missing number counts as 0.</summary>
public static class AppVersion
{
    public static int Compare(string a, string b)
    {
        var left = a.Split('.');
        var right = b.Split('.');
        for (var i = 0; i < Math.Max(left.Length, right.Length); i++)
        {
            // As numbers, 1.10.0 comes after 1.9, because 10 exceeds 9.
            var difference = Number(left, i).CompareTo(Number(right, i));
            if (difference != 0)
            {
                return difference;
            }
        }

        return 0;
    }

    /// <summary>
    /// A part with anything but digits, such as 3b, or too large for an int also counts as 0.
    /// </summary>
    private static int Number(string[] numbers, int at) => at < numbers.Length && int.TryParse(numbers[at], NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
