namespace Tindra.Driver;

/// <summary>Somebody from the first touch on who follows the hand, reads what is written, and then follows the line about the main quest.</summary>
/// <param name="game">Booted, and not yet touched.</param>
/// <param name="calendar">Of what is there for the first time.</param>
public sealed class Reader(TestGame game, CalendarOfFirsts? calendar = null)
{
    // Seconds between two touches.
    private const double Look = 1;

    // Letters: what is shorter is seen and not read.
    private const int Shortest = 13;

    private readonly ReadWords _read = new();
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
    private void Read() => _read.Read(game, game.Text.Split('\n').Select(Glance.Letters).Where(static line => line.Length >= Shortest));
}
