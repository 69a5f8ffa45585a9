/*
 * Checks a single QuestElement for each value of E_QuestTermType, without the quest chain. Kinds
 * listed in the table of deeds take their count from the state of the game, so a deed changes that
 * state and a report only makes the quest look again. The other kinds add up what is reported. One
 * theory runs through foreign kinds, foreign conditions, the right report and a rebuilt quest, in
 * that order, since each step relies on the count the step before has left.
 */
using static E_QuestTermType;

namespace Tindra.Tests;

/// <summary>All kinds of quests: what counts, what does not, what a restart keeps.</summary>
public sealed class QuestKindTests : IDisposable
{
    /// <summary>
    /// Higher than the largest count in the table, which is 4, so no expected count is reached by
    /// being cut off at the goal.
    /// </summary>
    private const int Target = 5;

    /// <summary>Deeds that a quest of each kind must see. Kinds without one add up what is reported.</summary>
    private static readonly Dictionary<E_QuestTermType, (int ConditionId, int Count, Action<CampStage> Deed)> _deeds = new()
    {
        [TravelAreaOpen] = (2, 1, static stage => stage.Save.SaveLocalTravelData(2, 1)),
        [TravelAreaUpgrade] = (2, 3, static stage => stage.Save.SaveLocalTravelData(2, 3)),
        [EnvironmentLevel] = (0, 1, static stage =>
        {
            // Raising the level costs hearts, so they are put into the wallet first.
            stage.Wallet.AddHeart(30, true);
            stage.Camp.LevelUpEnvLevel();
        }),
        [TravelerInvitation] = (0, 1, static stage => Arrive(stage, 2)),
        [MoreHappyLevel1] = (0, 0, Nothing),
        [TravelAreaOpenCount] = (0, 2, static stage =>
        {
            stage.Save.SaveLocalTravelData(1, 1);
            stage.Save.SaveLocalTravelData(2, 1);
        }),
        [TravelAreaUpgradeCount] = (0, 4, static stage => stage.Save.SaveLocalTravelData(1, 4)),
        [TalentLevelCount] = (0, 2, static stage => stage.Save.SaveLocalTalentData(0, 2, 0)),
        [GetAccessoryCount] = (0, 3, static stage =>
        {
            InventoryController.Instance.AddItem(21001, 3, true);
            // Three are gained and two given away, and the expected count stays 3: what was
            // acquired counts, not what is still owned.
            InventoryController.Instance.RemoveItem(21001, 2);
        }),
        [HappyLevel] = (0, 0, Nothing),
        [DecoInviteTraveler] = (0, 1, static stage => TravelerInviteController.Instance.travelerDic.Add(1, stage.Guest(1))),
        [DecoPlacement] = (0, 0, Nothing),
        [GetNewDecoRecipe] = (0, 2, static _ =>
        {
            // Recipe 40012 comes twice and 40013 once, which makes 2, since a recipe already known
            // is not new.
            InventoryController.Instance.AddItem(40012, 1, true);
            InventoryController.Instance.AddItem(40012, 1, true);
            InventoryController.Instance.AddItem(40013, 1, true);
        }),
        [DecoPlaceExpand] = (0, 0, Nothing),
        [GetDecoMakingCount] = (0, 4, static stage => stage.Save.DecoMaking.makingTotalCount = 4),
    };

    private readonly CampStage _stage = new();

    public QuestKindTests()
    {
        // The deeds and quests reach these controllers through their Instance, so the scene must
        // be in place before a test begins.
        _stage.Host.Scenes.Add(new SceneObject("Island", new DecoObjectController(), new TravelerInviteController()));
        _stage.Frames();
    }

    public static TheoryData<E_QuestTermType> Kinds => [.. Enum.GetValues<E_QuestTermType>()];

    public void Dispose() => _stage.Dispose();

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Each_kind_counts_its_own_deeds_and_nothing_else(E_QuestTermType kind)
    {
        var isDeed = _deeds.TryGetValue(kind, out var one);
        // ApplyNewTheme has no entry, so the lookup leaves a condition of 0. It gets 3 here so
        // that the check with a foreign condition runs for it as well.
        var condition = kind == ApplyNewTheme ? 3 : one.ConditionId;
        var quest = New(kind, condition, 0);
        Assert.Equal(0, quest.Count);
        foreach (var other in Enum.GetValues<E_QuestTermType>().Where(other => other != kind))
        {
            quest.UpdateQuest(other, 1, condition);
        }

        Assert.Equal(0, quest.Count);
        if (isDeed)
        {
            // The deed is not done yet, so even a report of 3 has to leave the count at 0.
            quest.UpdateQuest(kind, 3, condition);
            Assert.Equal(0, quest.Count);
            one.Deed(_stage);
        }

        if (condition != 0)
        {
            // A report for another condition, such as 4 where 3 is asked for, is refused with
            // false and adds nothing.
            Assert.False(quest.UpdateQuest(1, condition + 1, true));
            Assert.Equal(0, quest.Count);
        }

        Assert.True(quest.UpdateQuest(2, condition, true));
        // For a report of 2, a kind with a deed shows what the deed has reached, ApplyNewTheme
        // goes up by only 1, and the others add the full 2.
        var expected = isDeed ? one.Count : kind == ApplyNewTheme ? 1 : 2;
        Assert.Equal(expected, quest.Count);

        Assert.Equal(expected, New(kind, condition, quest.Count).Count);
        // What the game stands at is known without any report.
        Assert.Equal(isDeed ? expected : 0, New(kind, condition, 0).Count);
    }

    private static QuestElement New(E_QuestTermType kind, int condition, int count)
    {
        var quest = new QuestElement();
        quest.Init(1, count, Target, kind, condition, false);
        return quest;
    }

    private static void Arrive(CampStage stage, int id)
    {
        var row = CSVDataManager.Instance.GetTravelerData(id)!;
        Assert.NotNull(stage.Travelers.AddTraveler(stage.Save.SaveLocalTravelerData(id, row), row, isInviting: true));
    }

    private static void Nothing(CampStage stage) { }
}
