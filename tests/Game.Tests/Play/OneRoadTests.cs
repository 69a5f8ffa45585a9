using Xunit.Abstractions;

namespace Tindra.Tests;

/// <summary>The game leads on by what can be seen alone: nobody needs to know more than the screen says, and no screen is a dead end.</summary>
public sealed class OneRoadTests(ITestOutputHelper output) : IDisposable
{
    // Seconds.
    private const int Evening = 1800, Visit = 540;

    // Both visits have been here by then; and nobody waits longer for the last lamp.
    private const int Days = 24, MostDays = 45;

    private readonly Queue<string> _last = [];
    private readonly HashSet<string> _done = [];

    private static int Places => TravelAreaController.Instance.LastOpenId;

    /// <summary>When it ends early, the last touches say why.</summary>
    public void Dispose() => output.WriteLine(string.Join('\n', _last));

    [Fact]
    public void Who_knows_nothing_has_a_good_first_evening()
    {
        using var player = Begin(seed: 1);
        player.Play(Evening);
        Assert.True(Places >= 4 && BaseCampController.Instance.EnvLevel >= 1 && TravelerController.Instance.TotalTravelerCount >= 3, $"Place {Places}, camp {BaseCampController.Instance.EnvLevel}");
    }

    /// <summary>An evening, and then four short sessions a day.</summary>
    [LongFact]
    public void From_the_first_touch_to_the_last_lamp_the_visits_and_the_whole_island()
    {
        using var player = Begin(seed: 1);
        player.Play(Evening);
        var last = CSVDataManager.Instance.TravelAreaDataList.Length;
        for (var session = 1; session < Days * 4 || Places < last && session < MostDays * 4; session++)
        {
            player.GoAway(session % 4 == 0 ? 12 : 3);
            player.Play(Visit);
        }

        var save = LocalUserInfo.Instance;
        var island = save.DecoObjectInventory;
        output.WriteLine($"Place {Places}, camp {save.BaseCamp.envLevel}, quest {save.Quest.questId}, {save.Traveler.Travelers.Count} guests, island {island.level} with {island.listObject.Count} pieces of {island.listObject.Select(static piece => piece.id).Distinct().Count()} kinds");
        Assert.Equal(last, Places);
        Assert.Equal(CSVDataManager.Instance.DecoPlaceData.Length, island.level);
        // The raincoat's box, the pot and one of its cards, and a piece on the island.
        Assert.All(["Plain box", "Feed", "Place 1", "Set down"], deed => Assert.Contains(_done, touch => touch.Contains($"/{deed}", StringComparison.Ordinal)));
    }

    private Newcomer Begin(int seed)
    {
        var game = new TestGame { Frame = 0.1 };
        game.Boot();
        return new Newcomer(game, seed)
        {
            Told = touch =>
            {
                _last.Enqueue(touch);
                // Without the time before it and the words on it.
                _done.Add(touch[10..].Split(" '")[0]);
                if (_last.Count > 40)
                {
                    _last.Dequeue();
                }
            },
        };
    }
}
