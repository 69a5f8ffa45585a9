using System.Globalization;

namespace Tindra;

/// <summary>One line of a script that plays the game by itself: "2 tap 360 640".</summary>
/// <param name="Second">When it is done, counted from the start.</param>
/// <param name="File">Where a picture goes.</param>
internal sealed record PlayStep(double Second, string Word, float[] Numbers, string File)
{
    public const string Picture = "picture", Size = "size";

    /// <summary>How many numbers follow each word. Places count from the upper left corner, as in pictures.</summary>
    private static readonly Dictionary<string, int> Words = new()
    {
        ["tap"] = 2, ["press"] = 2, ["move"] = 2, ["release"] = 0, ["wheel"] = 1, ["escape"] = 0, ["quit"] = 0, [Size] = 2,
    };

    /// <summary>Lines are parted by semicolons. Nothing when one of them is not understood.</summary>
    public static PlayStep[]? ReadAll(string script)
    {
        var lines = script.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        PlayStep[] steps = [.. lines.Select(Read).OfType<PlayStep>()];
        return steps.Length > 0 && steps.Length == lines.Length ? steps : null;
    }

    private static PlayStep? Read(string line)
    {
        if (line.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var second, var word, .. var rest] || Number(second) is not { } when)
        {
            return null;
        }

        if (word == Picture)
        {
            return rest.Length > 0 ? new PlayStep(when, word, [], string.Join(' ', rest)) : null;
        }

        var numbers = rest.Select(Number).OfType<float>().ToArray();
        var fits = word != Size || numbers is [var width, var height] && Options.IsSize(width, height);
        return fits && Words.TryGetValue(word, out var count) && rest.Length == count && numbers.Length == count ? new PlayStep(when, word, numbers, "") : null;
    }

    private static float? Number(string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : null;
}
