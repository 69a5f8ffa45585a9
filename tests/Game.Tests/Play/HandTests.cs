namespace Tindra.Tests;

/// <summary>Every feature can be played with a finger, from the main screen and back to it.</summary>
public sealed class HandTests
{
    [Theory]
    [InlineData("talents", "island")]
    [InlineData("gifts", "bag")]
    [InlineData("clothes", "bag")]
    [InlineData("special guests", "six")]
    [InlineData("bench", "everything")]
    [InlineData("hours", "everything")]
    [InlineData("pictures", "island")]
    [InlineData("skills", "island")]
    [InlineData("whale", "island")]
    [InlineData("island", "island")]
    [InlineData("more island", "island")]
    [InlineData("workshop", "workshop")]
    [InlineData("guests of the island", "island")]
    public void Something_comes_of_it(string feature, string player)
    {
        // Who has a Carpenter, and pieces that are still to be built.
        using var game = new TestGame(player == "workshop" ? Player.WithIsland with { Pieces = 8, Recipes = 20 } : Player.All[player]) { Frame = 0.1 }.Play();
        var somebody = new SensiblePlayer(game);
        var hand = Hand.All(game, somebody.GoHome).Single(one => one.Feature == feature);
        game.Wait(20);
        somebody.GoHome();
        game.Until(hand.IsDue, $"a reason for {feature}", 1800);
        somebody.GoHome();
        Assert.True(hand.Try(), $"Nothing comes of {feature}:\n{game.Text}");
        somebody.GoHome();
    }
}
