/*
 * Compares the odds that the pages list with what the game's own draws bring. For the raincoat's
 * boxes, for duplicates and for the pot, the test hands Check a page's list and a function that
 * draws once. Check draws until it has enough rewards and compares the shares name by name.
 */
namespace Tindra.Tests;

/// <summary>What the pages about the visits' odds say, against what is drawn.</summary>
public sealed class VisitOddsTests
{
    private const int Draws = 100_000;

    [Fact]
    public void Draws_agree_with_the_odds_pages()
    {
        using var game = new TestGame(Player.AfterFirstChapter with { Days = 20 }).Play();
        game.Wait(1);
        // Nothing has to be uploaded.
        game.Host.Web.Reachable = false;
        var visits = EventController.Instance;
        foreach (var type in Enum.GetValues<Event_Box_Open_Type>())
        {
            var box = visits.GetBoxData(EventController.RaincoatId, type)!;
            var info = visits.Find(EventController.RaincoatId)!;
            Check(Odds.OfBox(box.id), () => [EventController._SelectEventReward(box.data_id, EventController._SelectBoxGrade(info, box))]);
        }

        Check(Odds.OfDuplicate(1), static () => [EventController._GetEventRewardByDuplicate(Event_Reward_Type.PuzzlePiece, 1, 1)]);
        Check(Odds.OfPot(EventController.PotId), () =>
        {
            var cards = visits.SelectEventReward(EventController.PotId, 100, 0)!;
            // Clears the rewards gathered by the draw, so that the next one starts with none left
            // over.
            visits.GetEventReward(EventController.PotId, default, clearRewardInfo: true);
            return cards;
        });
    }

    private static void Check(List<Odds> odds, Func<List<EventRewardInfo>> draw)
    {
        Assert.Equal(1, odds.Sum(static one => one.share), 0.001);
        var names = new Dictionary<(Event_Reward_Type, int), string>();
        var drawn = new Dictionary<string, int>();
        // Counts rewards and not calls, because one draw may return a single thing or a whole
        // handful.
        for (var count = 0; count < Draws;)
        {
            foreach (var reward in draw())
            {
                var thing = (reward.rawardType, reward.rewardId);
                // Each kind of reward is named once and remembered, which spares the lookup in the
                // tables for the rest of the draws.
                if (!names.TryGetValue(thing, out var name))
                {
                    names[thing] = name = Odds.Row(reward.rawardType, reward.rewardId) is { } row ? DefsString.WholeName(row) : Odds.Look(reward.rawardType, reward.rewardId).Name;
                }

                drawn[name] = drawn.GetValueOrDefault(name) + 1;
                count++;
            }
        }

        // A page may list one name in several rows. The draws are counted by name, so those rows'
        // shares are added first.
        foreach (var thing in odds.GroupBy(static one => one.name))
        {
            // Allows 600 draws either way: a share of 0.05 may come 4400 to 5600 times. Chance
            // alone strays by about 160 at a share of one half, where it strays furthest.
            Assert.Equal(thing.Sum(static one => one.share), drawn.GetValueOrDefault(thing.Key) / (double)Draws, 0.006);
        }
    }
}
