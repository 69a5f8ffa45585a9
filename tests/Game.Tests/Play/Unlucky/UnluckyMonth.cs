namespace Tindra.Tests;

/// <summary>Somebody who plays everything, on such a computer.</summary>
internal sealed class UnluckyMonth(UnluckyGame unlucky)
{
    private const double Hour = 3600;
    private const int Sessions = 4;

    private readonly CalendarOfFirsts _calendar = new();

    /// <summary>Features that there was something to do with when everything was over.</summary>
    public IReadOnlyCollection<string> Used { get; private set; } = [];

    /// <param name="kills">So often the power goes.</param>
    /// <param name="days">Until the end.</param>
    /// <param name="longest">Seconds from a start to the next power cut.</param>
    public void Play(int kills, double days, double longest)
    {
        var lives = Math.Max(1, (int)(kills / (days * Sessions)));
        for (var isBack = false; unlucky.Kills < kills;)
        {
            unlucky.Live(2 + unlucky.Random.NextDouble() * longest, () => Sit(isBack));
            isBack = unlucky.Kills % lives == lives - 1;
            unlucky.Restart(!isBack ? unlucky.Random.Next(20) : unlucky.Kills / lives % Sessions == 0 ? 12 * Hour : 3 * Hour);
        }
    }

    /// <summary>The power stays.</summary>
    public void PlayOn(double seconds)
    {
        var player = Player();
        player.Play(seconds);
        Used = player.Spent.Keys;
    }

    private SensiblePlayer Player()
    {
        _calendar.Begin(unlucky.Game);
        return new SensiblePlayer(unlucky.Game) { IsCurious = true, Whims = unlucky.Random, Calendar = _calendar };
    }

    private void Sit(bool isBack)
    {
        if (isBack)
        {
            TakeJar();
        }

        new Errands(unlucky.Game, unlucky.Random).Run();
        Player().Play(double.MaxValue);
    }

    /// <summary>What came in while nobody was here.</summary>
    private void TakeJar()
    {
        var game = unlucky.Game;
        game.TakeFinds();
        if (UIManager.Instance.menuUI!.Object.AllBelow<QuickMenuButton>(withInactive: false).Find(static button => button.QuickMenuType == E_QuickMenuType.MoneyRewardOffline) is { } jar && game.TryTap(jar.Object))
        {
            game.Wait(1.5);
            game.TryTap("Take it");
            game.Wait(1);
        }
    }
}
