/*
 * Plays the quest line, its news, the reward windows and the achievements through a TestGame, by
 * tapping on texts and objects and reading what is on the screen. The constructor starts a game
 * after the first chapter with one fixed quest, and tests that need another beginning start a game
 * of their own. Waits between the steps let windows and animations finish. Progress is made with
 * Raise, which sets a total in the save and then tells the quest to look at it.
 */
namespace Tindra.Tests;

/// <summary>Quests as the player sees them.</summary>
public sealed class QuestScreenTests : IDisposable
{
    /// <summary>Levels count only when somebody pays for them.</summary>
    private const int Quest = 23;

    private readonly TestGame _game = new(Player.AfterFirstChapter with { Quest = Quest });

    /// <summary>
    /// Read from the running quest, so it gives another goal as soon as the reward is taken and the
    /// next quest has come.
    /// </summary>
    private static int Wanted => QuestController.Instance.QuestHandler.GetQuest()!.MaxCount;

    /// <summary>The news lies over the line.</summary>
    private static bool IsTold => UIManager.Instance.Object.GetBelow<QuestClearNotiUI_Slot>()!.Object.IsLive;

    public QuestScreenTests()
    {
        _game.Play();
        _game.Wait(2);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_line_stays_until_it_is_done_turns_green_and_the_next_one_comes()
    {
        Assert.Contains("Brighten any place", _game.Text);
        _game.Wait(15);
        _game.Find("Quest line");
        Raise(Wanted - 2);
        _game.Wait(0.1);
        Assert.True(IsTold);
        // Four seconds are enough for the news to go, and only then is the counter checked on the
        // line below it.
        _game.Wait(4);
        Assert.False(IsTold);
        Assert.Contains($"{Wanted - 2}/{Wanted}", _game.Text);

        // Both reports arrive without a frame between them, so the screen has to cope with a last
        // step and a completion at once.
        Raise(Wanted - 1);
        Raise(Wanted);
        _game.Wait(0.5);
        Assert.DoesNotContain($"/{Wanted}", _game.Text);
        _game.Tap("Quest done");
        _game.Wait(1);
        _game.Tap("Thank you");
        _game.Wait(0.5);
        Assert.DoesNotContain("Thank you", _game.Text);
        _game.Tap("All right");
        _game.Wait(2);
        _game.Find("Quest line");
        // The row is looked up by its number because the chain has moved on. The bag must hold
        // exactly the reward.
        var reward = CSVDataManager.Instance.GetQuestData(Quest)!;
        Assert.Equal(reward.reward_count, InventoryController.Instance.GetItem(reward.reward_id)!.Count);
    }

    [Fact]
    public void While_a_place_opens_nothing_is_told()
    {
        MessageSender.Instance.MenuNoticeQuestActive(false);
        Raise(400);
        _game.Wait(0.2);
        Assert.False(IsTold);
        // News that came while notices were off is dropped, not kept for later, so nothing may
        // appear after they are on again.
        MessageSender.Instance.MenuNoticeQuestActive(true);
        _game.Wait(0.2);
        Assert.False(IsTold);
    }

    [Fact]
    public void Achievements_pay_into_wallet_and_the_next_step_begins()
    {
        _game.Tap("Cup");
        _game.Wait(2);
        Assert.Contains("Bit by bit Level 1", _game.Text);
        // Takes the first visible row whose reward button is active, so the test does not depend
        // on the order of the achievements.
        _game.Tap(UIManager.Instance.Object.AllBelow<AchievementUI_Slot>(withInactive: false).Find(static row => row._btnGetReward.Active)!._btnGetReward);
        _game.Wait(2);
        Assert.Contains("Bit by bit Level 2", _game.Text);
        Assert.Equal(10, MoneyDataController.Instance.GetTotalRuby());
    }

    [Fact]
    public void The_line_comes_when_the_first_chapter_is_over()
    {
        // Camp level 0 and lessons learned only as far as the hearts put this player before the
        // end of the first chapter, where no quest line is shown yet.
        using var game = new TestGame(Player.AfterFirstChapter with { CampLevel = 0, Pages = ConstantValue.TUTORIAL_GET_HEART_ID });
        game.Play();
        game.Wait(3);
        Assert.DoesNotContain("Raise the camp", game.Text);
        game.Follow(static () => Learner.IsLearned(ConstantValue.TUTORIAL_BASECAMP_ID));
        game.Wait(4);
        game.Find("Quest done");
        Assert.Contains("Raise the camp", game.Text);
    }

    [Fact]
    public void The_way_leads_to_the_row_and_the_button_has_a_ring()
    {
        // Place 2 starts at level 2, so one tap on the upgrade button of the marked row must bring
        // it to 3. A mark on another row would leave it at 2.
        using var game = new TestGame(Player.WithSixPlaces with { Quest = 3, Also = static save => save.SaveLocalTravelData(2, 2) });
        game.Play();
        game.Wait(2);
        game.Tap("Quest line");
        game.Wait(1.5);
        game.Tap("Show me");
        game.Wait(2);
        var row = Assert.Single(UIManager.Instance.Object.AllBelow<TravelSlot_Open>(withInactive: false), static row => row._questMark!._mark.Active);
        game.Tap(row._btnUpgradeButton.Object);
        Assert.Equal(3, TravelAreaController.Instance.GetTravelElement(2)!.GetLevel());
    }

    [Fact]
    public void Between_two_pictures_the_card_says_how_long_it_takes()
    {
        using var game = new TestGame(Player.WithIsland with { Quest = 26 });
        game.Play();
        game.Wait(2);
        // Finishing a picture starts the pause before the next one, which must happen before the
        // card is opened.
        PhotoMissionController.Instance.MissionComplete(default);
        game.Tap("Quest line");
        game.Wait(1);
        Assert.Contains("Again in: 29 min", game.Text);
        // Being away for 1800 seconds is 30 minutes, a little more than the 29 minutes and some
        // seconds that were left.
        game.Minimize(1800);
        game.Wait(1);
        game.Tap("All right");
        game.Wait(1);
        game.Find("Show me");
    }

    private static void Raise(int levels)
    {
        // The total is set, not added to, and the report carries 0 because this kind of quest
        // reads the total itself.
        LocalUserInfo.Instance.Travel.TravelAccumulationLevel = levels;
        QuestController.Instance.UpdateQuest(E_QuestTermType.TravelAreaUpgradeCount, 0);
    }
}
