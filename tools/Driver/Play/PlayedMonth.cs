namespace Tindra.Driver;

/// <summary>
/// Somebody's days with the game, from the first touch: an evening of half an hour, then four short sessions a day, three hours apart.
/// What was there has to be there again, to the last coin.
/// </summary>
/// <param name="seed">Of all chances.</param>
public sealed class PlayedMonth(int seed = 1) : IDisposable
{
    /// <summary>When a <see cref="TestGame"/> begins.</summary>
    public static readonly DateTime FirstTouch = new(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    private const double Minute = 60, Hour = 3600;

    private SensiblePlayer? _player;

    public TestGame Game { get; private set; } = new(new Player { Mornings = true }, seed: seed) { Frame = 0.1 };

    public CalendarOfFirsts Calendar { get; } = new();

    public QuestDiary Quests { get; } = new();

    /// <summary>Plays everything that the game has, and not only for gold, hearts and guests.</summary>
    public bool IsCurious { get; init; } = true;

    /// <inheritdoc cref="SensiblePlayer.IsSpender"/>
    public bool IsSpender { get; init; }

    /// <summary>Beside lamps, guests and camp, opens only what the line about the main quest and the marks of friends and island lead to, and calls whoever has a ticket.</summary>
    public bool IsFollower { get; init; }

    /// <summary>Hearts of each session: out of the jar at the return, and picked up by hand.</summary>
    public List<(BigInteger Away, BigInteger Picked)> Hearts { get; } = [];

    /// <summary>The longest time in which nothing could be paid, picked up or done, in seconds.</summary>
    public double LongestWait { get; private set; }

    /// <summary>Sessions at whose end every place, or the camp, had its highest level.</summary>
    public int Sated { get; private set; }

    /// <summary>Said after each session.</summary>
    public Action<PlayedMonth>? Told { get; init; }

    /// <summary>Seconds of the last session with each feature.</summary>
    public IReadOnlyDictionary<string, double> Spent => _player!.Spent;

    public int Session => Calendar.Sessions.Count;

    public void Dispose() => Game.Dispose();

    /// <param name="days">From the first touch; the first evening is a quarter of the first one.</param>
    public void Play(double days)
    {
        if (Session == 0)
        {
            Game.Play();
            Sit(30);
        }

        while (Session < days * 4)
        {
            // A day begins at the hour of the first touch, so that thirty days are thirty.
            Return(Session % 4 == 0 ? (FirstTouch.AddDays(Session / 4) - Game.Clock.UtcNow).TotalSeconds : 3 * Hour);
            Sit(9);
        }
    }

    /// <summary>The window is put away for so long, and then played for some minutes more.</summary>
    public void LookAway(double hours, double minutes)
    {
        Game.Minimize(hours * Hour + Minute);
        _player!.TakeTimeAway(Math.Min(hours * Hour, CSVDataManager.Instance.GetOffLineRewardMaxTime()));
        _player.Play(minutes * Minute);
    }

    /// <summary>The power goes.</summary>
    public void Kill()
    {
        using (var last = Game)
        {
            Game = last.Kill();
        }

        Game.Host.Enter();
        Game.Play();
    }

    private void Sit(double minutes)
    {
        _player = new SensiblePlayer(Game, _player) { IsCurious = IsCurious, IsSpender = IsSpender, IsFollower = IsFollower, Calendar = Calendar, Quests = Quests };
        Calendar.Begin(Game);
        Quests.Begin(Game);
        if (Session > 1)
        {
            _player.TakeTimeAway(CSVDataManager.Instance.GetOffLineRewardMaxTime());
        }
        else
        {
            _player.Greet();
        }

        _player.Play(minutes * Minute);
        Hearts.Add((_player.HeartsAway, _player.HeartsPicked));
        LongestWait = Math.Max(LongestWait, _player.LongestWait);
        Sated += BaseCampController.Instance.IsMaxEnvLevel() || TravelAreaController.Instance.GetTravelList().All(static area => area.IsMaxLevel()) ? 1 : 0;
        Told?.Invoke(this);
    }

    private void Return(double secondsLater)
    {
        var before = Belongings();
        using (var last = Game)
        {
            Game = last.Reopen(secondsLater);
        }

        Game.Host.Enter();
        Game.Play();
        if (Belongings() is var after && after != before)
        {
            throw new InvalidOperationException($"Before session {Session + 1} there was\n{before}\nand now there is\n{after}");
        }
    }

    /// <summary>All that must be the same after a pause, however long.</summary>
    public static string Belongings()
    {
        var wallet = MoneyDataController.Instance;
        var areas = TravelAreaController.Instance.GetTravelList().Select(static area => $"{area.GetLevel()} {area.GetState()} {area.GetLevelUpgradeFee()} {area.GetTotalGold()}");
        return string.Join('\n', [$"ruby {wallet.GetTotalRuby()}, tickets {wallet.GetTotalTicket()}, camp {BaseCampController.Instance.EnvLevel}", .. areas, .. TravelerController.Instance.travelerDic.Keys.Order()]);
    }
}
