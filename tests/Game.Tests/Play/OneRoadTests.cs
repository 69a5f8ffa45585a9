using Xunit.Abstractions;

namespace Tindra.Tests;

/// <summary>The game leads on by what can be seen alone: nobody needs to know more than the screen says, and no screen is a dead end.</summary>
public sealed class OneRoadTests(ITestOutputHelper output) : IDisposable
{
    private readonly Queue<string> _last = [];

    private const int Evening = 1800, Visit = 540;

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
        for (var session = 1; session < 30 * 4; session++)
        {
            player.GoAway(session % 4 == 0 ? 12 : 3);
            player.Play(Visit);
        }

        var (save, tables) = (LocalUserInfo.Instance, CSVDataManager.Instance);
        var island = save.DecoObjectInventory;
        output.WriteLine($"Place {Places}, camp {save.BaseCamp.envLevel}, quest {save.Quest.questId}, {save.Traveler.Travelers.Count} guests, island {island.level} with {island.listObject.Count} pieces of {island.listObject.Select(static piece => piece.id).Distinct().Count()} kinds");
        Assert.Equal(tables.TravelAreaDataList.Length, Places);
        Assert.Equal(tables.DecoPlaceData.Length, island.level);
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
                if (_last.Count > 40)
                {
                    _last.Dequeue();
                }
            },
        };
    }
}
