/*
 * Pushes progress into the achievement chains and checks step, count and taken flag in memory, in
 * the save and on the alarm badge. Progress enters through QuestController.UpdateQuest, a reward
 * is taken through GetRewardQuest, and Chains.Init reads the save again as a restart would. Three
 * of the tests work on the bare CampStage in _stage, while the two that look at screens also start
 * a TestGame and call TakeAll first, so that old rewards do not disturb them.
 */
using static E_QuestTermType;

namespace Tindra.Tests;

public sealed class AchievementTests : IDisposable
{
    private readonly CampStage _stage = new();

    private static AchievementHandler Chains => QuestController.Instance.AchivementHandler;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_step_is_taken_once_and_the_next_one_begins()
    {
        // Both amounts reach the goal of a first step, so two chains wait for their reward and the
        // badge shows 2.
        QuestController.Instance.UpdateQuest(AcquisitionOfHearts, 1000, 0);
        QuestController.Instance.UpdateQuest(OpenGoldBox, 3, 0);
        Assert.Equal(2, Badge());
        Assert.NotNull(Chains.GetCompleteAchievement());

        var hearts = Chains.GetAchivementElementList()[AcquisitionOfHearts];
        Chains.GetRewardQuest(AcquisitionOfHearts);
        // Taking the reward moves the chain on and starts its count again at 0, so the 1000 hearts
        // do not carry over into step 1.
        Assert.Equal((1, 0, false), (hearts.Step, hearts.Count, hearts.IsClearQuest()));
        // The goal of step 1 is not reached yet, so this second take must leave the step at 1.
        Chains.GetRewardQuest(AcquisitionOfHearts);
        Chains.GetRewardQuest(OpenGoldBox);
        Assert.Equal((1, 0), (hearts.Step, Badge()));
        Assert.Null(Chains.GetCompleteAchievement());
        Assert.Equal((1, 0, false), Saved(AcquisitionOfHearts));
    }

    [Fact]
    public void The_page_opens_where_a_reward_waits()
    {
        using var game = new TestGame(Player.WithIsland with { Quest = 2, Guests = 1, Happiness = 0, Recipes = 0 }).Play();
        // Takes what the starting player has already earned, which leaves GetMaterial as the chain
        // with a reward waiting.
        TakeAll();

        // The last of all.
        QuestController.Instance.UpdateQuest(GetMaterial, 10, 0);
        UIManager.Instance.Show(E_UIType.AchievementUI);
        game.Wait(2);
        // Only active slots are searched, so the ready chain has to be among those the page shows
        // when it opens.
        game.Tap(UIManager.Instance.Object.AllBelow<AchievementUI_Slot>(withInactive: false).Find(static slot => slot.IsReady)!._btnGetReward);
        game.Wait(1);
        Assert.False(Chains.GetAchivementElementList()[GetMaterial].IsClearQuest());
    }

    [Fact]
    public void The_close_look_tells_once_that_a_goal_is_reached_however_many_hearts_follow()
    {
        using var game = new TestGame(Player.WithIsland).Play();
        TakeAll();
        game.Tap("Favorite");
        game.Wait(3);
        var news = UIManager.Instance.Object.AllBelow<TargetViewDetailUI_AchievementInfo>().Single()._achievementInfoRoot;
        QuestController.Instance.UpdateQuest(AcquisitionOfHearts, 10000, 0);
        Assert.True(news.Active);
        // Gives the news time to vanish. The reward is still untaken, so the goal stays reached,
        // and one more heart must not bring the news back.
        game.Wait(5);
        QuestController.Instance.UpdateQuest(AcquisitionOfHearts, 1, 0);
        Assert.False(news.Active);
    }

    [Fact]
    public void The_last_step_stays_taken_also_after_a_restart()
    {
        var steps = CSVDataManager.Instance.GetAchievementDatas(AcquisitionOfHearts).Length;
        // One round more than there are steps, so the final update and take meet a chain that is
        // already finished. Steps count from 0, which makes steps - 1 the last one.
        for (var i = 0; i < steps + 1; i++)
        {
            QuestController.Instance.UpdateQuest(AcquisitionOfHearts, 100000, 0);
            Chains.GetRewardQuest(AcquisitionOfHearts);
        }

        Chains.Init();
        QuestController.Instance.UpdateQuest(AcquisitionOfHearts, 1, 0);
        var last = Chains.GetAchivementElementList()[AcquisitionOfHearts];
        Assert.Equal((steps - 1, true, 0), (last.Step, last.IsRewardComplete, Badge()));
    }

    /// <summary>
    /// A saved step beyond the table, 19, is pulled back to the last one, 9. A step saved as taken
    /// moves on, 0 to 1, unless it is the last, which stays at 9 and taken. The saved count is kept
    /// in each case.
    /// </summary>
    [Theory]
    [InlineData(19, 30, false, 9, false)]
    [InlineData(0, 60, true, 1, false)]
    [InlineData(9, 4000, true, 9, true)]
    public void A_save_finds_its_step_again(int step, int count, bool taken, int nowAt, bool nowTaken)
    {
        _stage.Save.SaveAchievementData(count, AcquisitionOfHearts, step, taken);
        Chains.Init();
        var element = Chains.GetAchivementElementList()[AcquisitionOfHearts];
        Assert.Equal((nowAt, count, nowTaken), (element.Step, element.Count, element.IsRewardComplete));
    }

    private static int Badge() => GamePlayManager.Instance.GameAlarmController!.GetAlarmElement<AlarmData>(E_AlarmType.Achievement).Count;

    /// <summary>
    /// Reads the save and not the element in memory, so a test can tell whether a change was
    /// written. The type must already have a saved row.
    /// </summary>
    private (int Step, int Count, bool Taken) Saved(E_QuestTermType type)
    {
        var saved = _stage.Save.GetAchievementData(type)!;
        return (saved.step, saved.count, saved.isRewardComplete);
    }

    private static void TakeAll()
    {
        // ToArray fixes the selection before rewards are taken, because taking them changes what
        // the filter looks at.
        foreach (var chain in Chains.GetAchivementElementList().Values.Where(static chain => chain.IsClearQuest()).ToArray())
        {
            // A chain may have several steps to give. IsRewardComplete ends the loop at the last
            // step, which has no next one to move to.
            while (chain.IsClearQuest() && !chain.IsRewardComplete)
            {
                Chains.GetRewardQuest(chain.QuestType);
            }
        }
    }
}
