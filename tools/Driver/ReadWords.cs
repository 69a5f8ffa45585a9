namespace Tindra.Driver;

/// <summary>Takes the time that somebody needs to read whatever was not there before.</summary>
internal sealed class ReadWords
{
    // Seconds for a word, and for a screen at most.
    private const double Word = 0.25, Longest = 8;

    private readonly HashSet<string> _lines = [];

    /// <returns>Whether there was anything new.</returns>
    public bool Read(TestGame game, IEnumerable<string> lines)
    {
        var words = lines.Where(_lines.Add).Sum(static line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length);
        if (words > 0)
        {
            game.Wait(Math.Min(Longest, words * Word));
        }

        return words > 0;
    }
}
