/*
 * Plays the two visits over days and restarts, and checks through EventController who is here,
 * what is paid and what is taken away. A test starts a game with Play on a chosen day, changes the
 * bag or the saved data, lets time pass and asks the controllers again. Midnight and Again hand
 * back the game to go on with, so the local is assigned anew. Where a test writes a saved string
 * by hand, Visits.Init must follow before the outcome is read.
 */
using static Tindra.Tests.VisitStage;

namespace Tindra.Tests;

/// <summary>The raincoat and the pot come and go, whatever the player does meanwhile.</summary>
public sealed class VisitTests
{
    private const int Raincoat = EventController.RaincoatId;
    private const int Pot = EventController.PotId;

    private static EventController Visits => EventController.Instance;

    [Fact]
    public void The_guest_book_tells_which_visit_somebody_comes_with()
    {
        using var game = Play(FirstDays);
        UIManager.Instance.Show(E_UIType.TravelerBookUI);
        game.Wait(2);
        Assert.Contains("The scattered raincoat", game.Text);
        Assert.DoesNotContain("A pot full of moon", game.Text);
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(20, "1 2")]
    [InlineData(35, "2")]
    public void Who_is_here_depends_on_the_players_own_calendar(int days, string visits)
    {
        using var game = Play(days);
        // Here joins ids, so "1 2" means both, "2" the pot alone and an empty text nobody;
        // CheckEventExist has to agree with that.
        Assert.Equal(visits, Here());
        Assert.Equal(visits.Length > 0, Visits.CheckEventExist());
    }

    [Theory]
    [InlineData(Meanwhile.Played)]
    [InlineData(Meanwhile.Minimized)]
    [InlineData(Meanwhile.Closed)]
    [InlineData(Meanwhile.ServerAway)]
    public void A_visit_that_begins_or_ends_is_noticed_and_gives_what_was_earned_once(Meanwhile how)
    {
        // At midnight the raincoat leaves, and the pot stays.
        var game = Play(29);
        Assert.Equal("1 2", Here());
        // Five pieces make the coat whole, but nothing is handed over yet. The single 39004 below
        // comes only from the end of the visit.
        Assert.Equal(5, Visits.GetPuzzlePiece(Raincoat, 5)!.Count);
        game = Midnight(game, how);
        Assert.Equal("2", Here());
        Assert.Equal(1, InventoryController.Instance.GetItem(39004)!.Count);
        // A second midnight finds the raincoat already gone, so the count must stay at 1 and not
        // become 2.
        game = Midnight(game, how);
        Assert.Equal(1, InventoryController.Instance.GetItem(39004)!.Count);
        game.Dispose();
    }

    [Theory]
    [InlineData(Meanwhile.Played)]
    [InlineData(Meanwhile.Minimized)]
    [InlineData(Meanwhile.Closed)]
    [InlineData(Meanwhile.ServerAway)]
    public void Leftovers_leave_with_the_pot_and_what_was_cooked_or_dealt_stays(Meanwhile how)
    {
        // At midnight the pot leaves, and the raincoat comes again.
        var game = Play(43);
        Assert.Equal("2", Here());
        var bag = InventoryController.Instance;
        bag.AddItem(90001, 20, false);
        bag.AddItem(90003, 2, false);
        bag.AddItem(21012, 1, false);
        ((DataObject.LocalEvent2Data)Visits.GetEventLocalData(Pot)!).rewardGetInfo = "1_1;0_11;1_12";
        // Init takes up the reward string written just above; the three cards chosen next are its
        // three entries.
        Visits.Init();
        game.Wait(1);
        Assert.Equal(3, Visits.SelectEventReward(Pot, 3, 3)!.Count);
        game = Midnight(game, how);
        bag = InventoryController.Instance;
        Assert.Equal("1", Here());
        // 90001 and 90003 belong to the pot and go with it. 21012 was put in the bag and stays,
        // and so does 21009, which comes from the cards dealt above.
        Assert.Equal((0, 0, 1, 1), (Count(90001), Count(90003), Count(21012), Count(21009)));
        game = Midnight(game, how);
        Assert.Equal((1, 1), (Count(21012), Count(21009)));
        // The raincoat is here for another visit, which starts without keys or pieces from before.
        Assert.Equal((0, false), (Visits.GetEventKeyCount(Raincoat), Visits.CheckGetPuzzle(Raincoat, 1)));
        game.Dispose();

        // A thing that left the bag altogether counts as 0, just like one whose count fell to 0.
        int Count(int id) => InventoryController.Instance.GetItem(id)?.Count ?? 0;
    }

    [Theory]
    [InlineData(Meanwhile.Played)]
    [InlineData(Meanwhile.Minimized)]
    [InlineData(Meanwhile.Closed)]
    [InlineData(Meanwhile.ServerAway)]
    public void Every_day_has_its_keys_and_no_start_brings_them_again(Meanwhile how)
    {
        var game = Play(10);
        LeaveKeys(game, 2);
        // Two keys are left for today, so three cooling times are one more than needed. A third
        // key would show that the day's limit does not hold.
        game.Wait(3 * Visits.GetBoxData(Raincoat, Event_Box_Open_Type.Event_Key)!.cool_time);
        Assert.Equal((2, false), (Visits.GetEventKeyCount(Raincoat), Visits.CanEventKeyGet(Raincoat)));
        game = Again(game, 60);
        Assert.Equal((2, false), (Visits.GetEventKeyCount(Raincoat), Visits.CanEventKeyGet(Raincoat)));

        game = Midnight(game, how);
        Assert.Equal((2, true), (Visits.GetEventKeyCount(Raincoat), Visits.CanEventKeyGet(Raincoat)));
        game.Dispose();
    }

    [Fact]
    public void Who_looks_in_after_midnight_and_leaves_at_the_title_still_has_the_days_keys()
    {
        var game = Play(10);
        LeaveKeys(game, 0);
        Assert.False(Visits.CanEventKeyGet(Raincoat));
        // Boots thirteen hours later without Play, then starts once more after a minute. If that
        // first boot had used up the new day's keys, none could be had now.
        game = Again(game.Reopen(13 * 3600).Boot(), 60);
        Assert.True(Visits.CanEventKeyGet(Raincoat));
        game.Dispose();
    }

    [Fact]
    public void A_key_is_gone_only_together_with_what_it_opened()
    {
        var (game, opened) = (Play(10), 0);
        for (var frames = 0; frames < 12; frames++)
        {
            ((DataObject.LocalEvent1Data)Visits.GetEventLocalData(Raincoat)!).eventClearInfo = "1;0;0;0;0;0";
            // One key and no pieces are saved, taken up and flushed before the box is opened, so a
            // kill can only lose what came after.
            LocalUserInfo.Instance.SaveNewEventData();
            Visits.Init();
            game.Wait(2);
            game.Host.Stores.Flush();
            // Copies the counts by id, because the saved list changes once the box is opened. An
            // id missing here counts as 0 below.
            var (ruby, bag) = (MoneyDataController.Instance.GetTotalRuby(), LocalUserInfo.Instance.Inventory.list.ToDictionary(item => item.id, item => item.cnt));
            var reward = Visits.OpenEventBox(Raincoat, Event_Box_Open_Type.Event_Key);
            // The kill comes 0 to 11 frames after the box, so the rounds fall on both sides of the
            // moment when the opening is saved.
            game.Step(frames);
            var next = game.Kill();
            game.Dispose();
            next.Host.Enter();
            next.Frame = 0.1;
            game = next.Play();
            game.Wait(0.5);
            var hasReward = reward.rawardType switch
            {
                Event_Reward_Type.Ruby => MoneyDataController.Instance.GetTotalRuby() == ruby + reward.rewardAmount,
                Event_Reward_Type.PuzzlePiece => Visits.CheckGetPuzzle(Raincoat, reward.rewardId),
                _ => InventoryController.Instance.GetItem(reward.rewardId)!.Count == bag.GetValueOrDefault(reward.rewardId) + reward.rewardAmount,
            };
            // Either the key is gone and the reward is there, or the key is back and the reward is
            // not; one without the other fails.
            Assert.Equal(Visits.GetEventKeyCount(Raincoat) == 0, hasReward);
            opened += 1 - Visits.GetEventKeyCount(Raincoat);
        }

        // At least one of the twelve rounds kept the opening and at least one lost it. Otherwise
        // only one side of the rule would have been tried.
        Assert.InRange(opened, 1, 11);
        game.Dispose();
    }

    [Fact]
    public void Errands_pay_once_and_new_ones_are_free_after_four_hours()
    {
        var game = Play(20);
        var errands = Visits.GetCurrentEventQuests(Pot)!;
        Assert.Equal(2, errands.Count);
        Assert.Equal(4 * 3600, Visits.GetEventQuestRefreshRemainTime(Pot), 5.0);
        var first = errands[0];
        // Asked before the errand is done, it pays nothing. After UpdateQuest fills it up to
        // MaxCount, two requests pay once.
        Visits.GetEventQuestReward(first);
        Assert.Equal(0, InventoryController.Instance.GetItem(90001)!.Count);
        QuestController.Instance.UpdateQuest(first.QuestType, first.MaxCount, 0);
        Visits.GetEventQuestReward(first);
        Visits.GetEventQuestReward(first);
        Assert.Equal(CSVDataManager.Instance.GetEventQuestData(first.QuestId)!.reward_amount, InventoryController.Instance.GetItem(90001)!.Count);

        using var next = Again(game, 4 * 3600);
        // The paid errand is still marked after the restart, and the four hours have run down to
        // 0, so new ones cost nothing.
        Assert.True(Visits.GetCurrentEventQuests(Pot)![0].IsRewardComplete);
        Assert.Equal(0, Visits.GetEventQuestRefreshRemainTime(Pot));
    }

    /// <summary>Of today's keys.</summary>
    private static void LeaveKeys(TestGame game, int keys)
    {
        ((DataObject.LocalEvent1Data)Visits.GetEventLocalData(Raincoat)!).limitRewardInfo = $"{keys};0;-1";
        // Init has the controller take up the string just written, whose first number is how many
        // keys today still has.
        Visits.Init();
        game.Wait(1);
    }

    /// <summary>
    /// The raincoat is asked first, so both together read "1 2" and never "2 1".
    /// </summary>
    private static string Here() => string.Join(' ', ((int[])[Raincoat, Pot]).Where(Visits._CheckEventExist));
}
