namespace Tindra.Driver;

/// <summary>Somebody from the first touch on who follows the hand, reads what is written, and then follows the line about the main quest.</summary>
/// <param name="game">Booted, and not yet touched.</param>
/// <param name="calendar">Of what is there for the first time.</param>
public sealed class Reader(TestGame game, CalendarOfFirsts? calendar = null)
{
    // Seconds between two touches, and for each word that was not there before.
    private const double Look = 1, Word = 0.25, Longest = 8;

    private readonly HashSet<string> _read = [];
    private readonly SensiblePlayer _player = new(game) { IsCurious = true, IsFollower = true, IsTaught = true, Calendar = calendar };

    public void Play(double seconds)
    {
        for (var end = game.Host.Time + seconds; game.Host.Time < end;)
        {
            if (GamePlayManager.Instance is not { IsGamePlay: true })
            {
                Read();
                game.Tap(360, 640);
                game.Wait(Look);
            }
            else if (SensiblePlayer.IsInLesson)
            {
                Read();
                game.TouchWhatIsMeant();
                game.Wait(Look);
            }
            else
            {
                Read();
                _player.Play(Look);
            }
        }
    }

    /// <summary>Numbers run all the time, and nobody reads them.</summary>
    private void Read()
    {
        var words = 0;
        foreach (var line in game.Text.Split('\n'))
        {
            var letters = string.Concat(line.Where(static sign => char.IsLetter(sign) || sign == ' ')).Trim();
            if (letters.Length > 12 && _read.Add(letters))
            {
                words += letters.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length;
            }
        }

        if (words > 0)
        {
            game.Wait(Math.Min(Longest, words * Word));
        }
    }
}
