using Xunit.Abstractions;

namespace Tindra.Tests;

/// <summary>The game always has an answer to "what now?", and it leads there.</summary>
public sealed class QuestRoadTests(ITestOutputHelper output)
{
    // So many the line brings about in an hour.
    private const int Quests = 14;

    [Fact]
    public void Who_only_follows_the_line_does_quest_after_quest()
    {
        using var game = new TestGame(Player.AfterFirstChapter with { Gold = "100000" }) { Frame = 0.1 };
        game.Play();
        var player = new QuestFollower(game);
        player.Play(3600);
        output.WriteLine($"Done: {string.Join(' ', player.Done)}. Now: {game.Text}");
        Assert.True(player.Done.Count >= Quests, $"Only {string.Join(' ', player.Done)} are done.\nOn the screen:\n{game.Text}");
    }
}
