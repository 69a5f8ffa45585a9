using static E_QuestTermType;

namespace Tindra.Tests;

/// <summary>The shipped quests, as they are when everything stands: nobody is ever asked for what they cannot do.</summary>
public sealed class QuestTableTests : IDisposable
{
    // From here on the chain repeats itself with what never runs out.
    private const int FirstRepeated = 41;

    private readonly SaveStage _stage = new();

    private static CSVDataManager Tables => CSVDataManager.Instance;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Every_main_quest_comes_when_it_can_be_done()
    {
        // The first chapter has lit so many places.
        var places = 3;
        foreach (var quest in Tables.QuestData)
        {
            var kind = QuestTerms.Of(quest.quest_type)!;
            Assert.True(quest.id >= kind.Since, $"Quest {quest.id} asks for {quest.quest_type}, which opens with quest {kind.Since}");
            places = quest.quest_type switch
            {
                TravelAreaOpen => Math.Max(places, quest.condition_id),
                TravelAreaOpenCount => Math.Max(places, quest.condition_count),
                _ => places,
            };
            Assert.True(IsReachable(quest, places), $"Quest {quest.id} asks for {quest.condition_count} x {quest.quest_type} with {places} places");
        }
    }

    [Fact]
    public void Afterwards_there_is_something_else_every_day()
    {
        for (var id = FirstRepeated; id <= Tables.QuestData.Length; id++)
        {
            var (before, quest) = (Tables.GetQuestData(id - 1)!, Tables.GetQuestData(id)!);
            Assert.True(QuestTerms.Of(quest.quest_type)!.Most is null, $"Quest {id} asks for {quest.quest_type}, which runs out");
            Assert.NotEqual(before.quest_type, quest.quest_type);
        }
    }

    /// <summary>A ticket, a parcel, a happy time, presents or pieces are paid by the quest before, and enough of them.</summary>
    [Fact]
    public void Each_reward_holds_what_the_next_quest_uses_up()
    {
        // Amounts of gold stand there in figures, and everywhere else a thousand is 1A.
        Assert.DoesNotContain(Tables.QuestData, static quest => quest is { reward_type: E_RewardType.Gold, reward_count: >= 1000 });
        foreach (var quest in Tables.QuestData.Skip(1))
        {
            var before = Tables.GetQuestData(quest.id - 1)!;
            var item = before.reward_type == E_RewardType.Item ? Tables.GetEtcData(before.reward_id)?.item_type : null;
            var holds = quest.quest_type switch
            {
                UseTimeTicket => item is ItemType.Gold_Ticket or ItemType.Heart_Ticket && before.reward_count >= quest.condition_count,
                OpenMaterialBox => item == ItemType.Key && before.reward_count >= quest.condition_count,
                ObservationMission => item == ItemType.HeartBoosting_Ticket && before.reward_count >= quest.condition_count,
                IncreaseHappyLevelPoint => Tables.GetMaterialData(before.reward_id) is { } gift && gift.gain_happy_point * before.reward_count >= quest.condition_count,
                DecoPlacement => before.reward_type == E_RewardType.Deco,
                ApplyNewTheme => before.reward_type == E_RewardType.Ruby && before.reward_count >= Tables.GetCustomizeThemeData(quest.condition_id)!.purchase_value,
                _ => true,
            };
            Assert.True(holds, $"Quest {before.id} pays {before.reward_count} x {before.reward_type} {before.reward_id}, and {quest.id} wants {quest.condition_count} x {quest.quest_type}");
        }
    }

    /// <summary>What the game stands at is asked for as a whole. Everything else is counted from 0 in each step, so a step that pays less has to ask for less.</summary>
    [Fact]
    public void All_achievements_can_be_finished_and_go_on_paying()
    {
        foreach (var chain in Tables.AchievementData.GroupBy(static row => row.quest_type))
        {
            var (steps, goesOn) = (chain.OrderBy(static row => row.step).ToArray(), QuestTerms.Of(chain.Key)!.State is not null);
            foreach (var (before, step) in steps.Zip(steps.Skip(1)))
            {
                var paysLess = step.reward_type == E_RewardType.Ruby && (before.reward_type != E_RewardType.Ruby || step.reward_count < before.reward_count);
                Assert.True(goesOn || !paysLess ? step.condition_count >= before.condition_count : step.condition_count < before.condition_count, $"Achievement {step.id} asks for {step.condition_count} after {before.condition_count}");
            }

            Assert.True(IsReachable(steps[^1], Tables.TravelAreaDataDontCheckShowing.Length), $"{chain.Key} ends at {steps[^1].condition_count}");
        }
    }

    private static bool IsReachable(QuestData quest, int places) =>
        QuestTerms.Of(quest.quest_type)!.Most is not { } most || quest.condition_count <= most([.. Tables.TravelAreaDataDontCheckShowing.Where(area => area.id <= places)]);
}
