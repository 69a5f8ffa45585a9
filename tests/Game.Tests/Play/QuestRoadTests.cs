using Xunit.Abstractions;

namespace Tindra.Tests;

/// <summary>The game always has an answer to "what now?", and it leads there.</summary>
public sealed class QuestRoadTests(ITestOutputHelper output)
{
    // So many the line brings about in an hour.
    private const int Quests = 12;

    private const int Days = 30, LastPlaces = 39;

    // Of the last lamp and of the Whale fountain. Other dice move the first by a day.
    private const double LampDay = 22, FountainDay = 30;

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

    /// <summary>From the first touch to the last two places, which want nothing but gold.</summary>
    [LongFact]
    public void It_leads_a_new_player_through_every_feature()
    {
        using var month = new PlayedMonth { IsFollower = true };
        month.Play(Days);
        var last = month.Quests.Entries[^1];
        Assert.True(last.Id >= LastPlaces, $"Quest {last.Id} ({last.Kind}) has run since day {last.Came:F1}.\nOn the screen:\n{month.Game.Text}");
        Assert.InRange(month.Calendar.DayWhen("place", "12") ?? double.NaN, 0, LampDay);
        Assert.InRange(month.Calendar.DayWhen("piece", "30") ?? double.NaN, 0, FountainDay);
    }
}
