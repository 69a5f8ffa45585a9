namespace Tindra.Tests;

/// <summary>Whatever happens to the computer: nothing that was saved is lost, nothing is paid twice, and the game starts.</summary>
public sealed class NothingLostTests
{
    private const double Minute = 60;

    [Fact]
    public void Twenty_power_cuts_in_a_day() => Play(Player.WithFullBag with { Days = 20, Mornings = true }, seed: 1, kills: 20, days: 1, longest: 30);

    [Theory]
    [InlineData(ConstantValue.TUTORIAL_BASECAMP_ID)]
    [InlineData(ConstantValue.TUTORIAL_DECO_END)]
    public void Whoever_learns_the_game_gets_each_present_once(int lastPage)
    {
        // The bag holds what the places have brought.
        var player = lastPage == ConstantValue.TUTORIAL_BASECAMP_ID ? null : Player.WithoutLessons with { Also = static save => save.LoadInventoryData() };
        using var unlucky = new UnluckyGame(4, player) { IsLearner = true };
        while (unlucky.Live(unlucky.Random.NextDouble() * 40, () => unlucky.Game.Follow(() => Learner.IsLearned(lastPage), 10 * Minute)))
        {
            Assert.True(unlucky.Kills < 50, "There is no end");
            unlucky.Restart(unlucky.Random.Next(20));
        }

        Judge(unlucky);
    }

    internal static void Play(Player player, int seed, int kills, double days, double longest)
    {
        using var unlucky = new UnluckyGame(seed, player);
        var month = new UnluckyMonth(unlucky);
        month.Play(kills, days, longest);
        Judge(unlucky);

        // Nothing that was open is shut, and there is something to do.
        Assert.False(unlucky.Live(double.MaxValue, () => month.PlayOn(5 * Minute)));
        Judge(unlucky);
        Assert.True(month.Used.Count > 2, $"There is little to do: {string.Join(", ", month.Used)}");
    }

    private static void Judge(UnluckyGame unlucky) => Assert.True(unlucky.Faults.Count == 0, string.Join('\n', unlucky.Faults.Take(20)));
}
