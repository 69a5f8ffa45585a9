/*
 * Drives the quest chain through the global QuestController and a CampStage, which holds the save
 * and the wallet and collects messages. Most tests write a quest row into the save and let the
 * chain read it with Init, which stands for a restart of the game. They then report deeds, claim
 * rewards and compare the running quest, the save and the messages heard.
 */
namespace Tindra.Tests;

public sealed class QuestChainTests : IDisposable
{
    private const int GiftQuest = 9;

    private readonly CampStage _stage = new();

    private static QuestHandler Chain => QuestController.Instance.QuestHandler;

    private static QuestElement Quest => Chain.GetQuest()!;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_quest_is_reported_paid_once_and_followed_by_the_next()
    {
        var wanted = CSVDataManager.Instance.GetQuestData(GiftQuest)!.condition_count;
        // Two short of the goal, the first report of 1 gives wanted - 1. The later report of 3
        // would overshoot by 2, and the count must still stop at wanted.
        Restart(GiftQuest, wanted - 2, false);
        var (steps, done, starts, taken) = (_stage.Hear<Message.MenuNoticeQuestClear>(), _stage.Hear<Message.MenuNoticeQuestComplete>(), _stage.Hear<Message.QuestStart>(), _stage.Hear<Message.MenuNoticeQuestRewardComplete>());
        // A claim before the goal is reached must change nothing. If it went through, the list of
        // starts would no longer be empty further down.
        Chain.GetQuestReward(false);
        Report(E_QuestTermType.IncreaseHappyLevelPoint);
        Assert.Equal((wanted - 1, wanted), (Assert.Single(steps).CurCount, steps[0].MaxCount));
        Assert.Empty(done);

        Report(E_QuestTermType.IncreaseHappyLevelPoint, 3);
        Assert.Equal((1, 1, wanted), (steps.Count, done.Count, _stage.Save.Quest.count));
        Assert.Empty(starts);

        var payments = _stage.Hear<Message.MoneyAcquireIconEffect>();
        Chain.GetQuestReward(false);
        // The first claim has already moved the chain on, so this one meets the next, unfinished
        // quest and must neither pay nor start anything.
        Chain.GetQuestReward(false);
        Assert.Equal((E_MoneyType.Ruby, 15), (Assert.Single(payments).moneyType, (int)payments[0].value));
        Assert.Equal((1, 1), (starts.Count, taken.Count));
        Assert.True(Quest.QuestId > GiftQuest && _stage.Save.Quest.questId == Quest.QuestId);
        Assert.True(_stage.Save.IsClearedQuest(GiftQuest));
    }

    [Fact]
    public void What_the_player_has_reached_already_counts()
    {
        _stage.Wallet.AddHeart(30000, true);
        var wanted = CSVDataManager.Instance.GetQuestData(10)!.condition_count;
        for (var i = 0; i <= wanted; i++)
        {
            _stage.Camp.LevelUpEnvLevel();
        }

        // The stored count is 0, so the full count asserted below can come only from the camp
        // level that Init looks up. The loop asks for one level more than wanted, yet the count
        // ends at wanted.
        Restart(10, 0, false);
        Assert.True(Quest.IsClearQuest());
        Assert.Equal(wanted, Quest.Count);
    }

    [Fact]
    public void The_last_quest_stays_taken_until_there_are_more()
    {
        var last = CSVDataManager.Instance.QuestData[^1];
        Restart(last.id, last.condition_count, true);
        Assert.Equal((last.id, true), (Quest.QuestId, Quest.IsRewardComplete));
        // Neither a further report nor a forced claim may move the chain past the end of the table
        // or undo the taken mark.
        Report(last.quest_type);
        Chain.GetQuestReward(true);
        Assert.Equal((last.id, true), (_stage.Save.Quest.questId, _stage.Save.Quest.isRewardComplete));

        // As if the table had ended one row earlier when it was played.
        Restart(1, 1, true);
        Assert.Equal((2, false), (Quest.QuestId, Quest.IsRewardComplete));
    }

    [Fact]
    public void A_save_with_an_unknown_quest_begins_anew()
    {
        Restart(99999, 7, true);
        Assert.Equal((1, 0, false), (_stage.Save.Quest.questId, _stage.Save.Quest.count, _stage.Save.Quest.isRewardComplete));
    }

    [Fact]
    public void Reports_from_before_the_start_reach_nobody()
    {
        Restart(GiftQuest, 3, false);
        var early = new QuestController();
        early.UpdateQuest(E_QuestTermType.IncreaseHappyLevelPoint, 0);
        Assert.Null(early.EventQuestHandler);
        Assert.Same(QuestController.Instance.EventQuestHandler, QuestController.Instance.EventQuestHandler);
    }

    private static void Report(E_QuestTermType type, int count = 1) => QuestController.Instance.UpdateQuest(type, count, 0);

    private void Restart(int id, int count, bool rewarded)
    {
        // The save must be written first, because Init builds the running quest from it.
        _stage.Save.SaveQuestData(id, count, rewarded);
        Chain.Init();
    }
}
