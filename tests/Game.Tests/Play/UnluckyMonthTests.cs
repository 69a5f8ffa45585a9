namespace Tindra.Tests;

/// <summary>The same for a month, and what it takes from memory. That can only be told while no other test runs.</summary>
[CollectionDefinition(nameof(UnluckyMonthTests), DisableParallelization = true)]
[Collection(nameof(UnluckyMonthTests))]
public sealed class UnluckyMonthTests
{
    private const double Minute = 60;

    [LongFact]
    public void Five_hundred_power_cuts_in_the_first_month()
    {
        var before = InUseAfterAGame();
        NothingLostTests.Play(new Player { Mornings = true }, seed: 2, kills: 500, days: 30, longest: 2 * Minute);
        Assert.InRange(InUseAfterAGame(), 0, before * 1.1);
    }

    [LongFact]
    public void A_hundred_power_cuts_with_the_island() => NothingLostTests.Play(Player.WithIsland with { Days = 20, Mornings = true }, seed: 3, kills: 100, days: 10, longest: 3 * Minute);

    /// <summary>Everything that the game has is shown first: what it keeps for the next one must not count.</summary>
    private static long InUseAfterAGame()
    {
        using (var game = new TestGame(Player.WithEverything) { Frame = 0.1 }.Play())
        {
            game.Wait(Minute);
        }

        GC.Collect();
        GC.WaitForPendingFinalizers();
        return GC.GetTotalMemory(forceFullCollection: true);
    }
}
