using System.Collections.Concurrent;

namespace Tindra.Tests;

/// <summary>Whatever is pressed, in whatever order, with whatever breaks in between: the way home is open, home is whole, and nobody owes anything.</summary>
public sealed class RandomPlayerTests
{
    private const double Minute = 60, Hour = 3600;

    [Theory]
    [InlineData("new", 7)]
    [InlineData("bag", 2)]
    [InlineData("six", 27)]
    [InlineData("everything", 22)]
    public void Ten_minutes_of_pressing_everything_break_nothing(string who, int dice) => Play(who, dice, 10 * Minute);

    [LongFact]
    public void Hours_of_pressing_everything_break_nothing()
    {
        const int dice = 35;
        var troubles = new ConcurrentBag<string>();
        Parallel.For(0, dice, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, number =>
        {
            try
            {
                Play(Player.All.Keys.ElementAt(number % Player.All.Count), number, Hour);
            }
            catch (RandomPlayer.Trouble trouble)
            {
                troubles.Add(trouble.Message);
            }
        });
        Assert.True(troubles.IsEmpty, string.Join("\n\n", troubles));
    }

    /// <summary>Every other one meets visits.</summary>
    private static void Play(string who, int dice, double seconds)
    {
        using var player = new RandomPlayer(new TestGame(Player.All[who] with { Mornings = true, Days = dice % 2 * 16 }) { Frame = 1 / 20.0 }.Play(), dice);
        player.Play(seconds);
    }
}
