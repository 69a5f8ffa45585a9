/*
 * Starts whole games from saves with a chosen quest and checks which quest becomes current, when
 * it counts as done and what it pays. Each test writes its state in Also, through
 * SaveDecoQuestData, and then plays. Handler and controllers are reached through their Instance,
 * so the game has to be up before Quests is read.
 */
namespace Tindra.Tests;

/// <summary>The ten quests of the island.</summary>
public static class IslandQuestTests
{
    private static CustomizeQuestHandler Quests => QuestController.Instance.CustomizeQuestHandler;

    /// <summary>From what the save says to where the player stands.</summary>
    [Theory]
    [InlineData(0, 0, false, 1, false, 0)]
    [InlineData(7, 0, false, 7, false, 6)]
    // A reward taken when nothing came after it: the list has grown since.
    [InlineData(7, 5, true, 8, false, 7)]
    [InlineData(10, 25, true, 10, true, 10)]
    public static void The_save_says_which_quest_it_is(int saved, int count, bool isRewarded, int current, bool waits, int done)
    {
        using var game = new TestGame(Player.WithIsland with { Also = save => save.SaveDecoQuestData(saved, count, isRewarded) }).Play();
        // While its reward is not taken, the saved quest stays current: 7 leaves 6 done. Once it
        // is taken, 7 counts as done and 8 is current. After the tenth there is no next one, so 10
        // stays current with all 10 done, and the alarm shows.
        Assert.Equal((current, done), (Quests.CurrentQuestElement!.QuestId, Quests.CompleteQuestCount));
        Assert.Equal(waits, GamePlayManager.Instance.GameAlarmController!.IsAlarm(E_AlarmType.DecoQuest));
        // Quests after the current one are not in progress yet: at 7 these are 8, 9 and 10.
        Assert.Equal(10 - current, Quests.GetDicQuestElement.Values.Count(static quest => !quest.IsProgress));
    }

    /// <summary>There would be nothing to press: it is chosen already.</summary>
    [Theory]
    [InlineData(7, 1, false)]
    [InlineData(7, 2, true)]
    [InlineData(8, 2, true)]
    public static void A_ground_that_was_chosen_before_counts(int quest, int look, bool isDone)
    {
        using var game = new TestGame(Player.WithIsland with
        {
            Also = save =>
            {
                save.GetTheme(1);
                save.GetTheme(2);
                save.ChangeTheme(look);
                save.SaveDecoQuestData(quest, 0, false);
            },
        }).Play();
        // From 7 the eighth quest is reached during play, from 8 straight out of the save. Either
        // way ground 2 counts although it was chosen before the quest came up, and ground 1 does
        // not.
        if (quest == 7)
        {
            Quests.GetQuestReward(bForceClear: true);
        }

        Assert.Equal((8, isDone), (Quests.CurrentQuestElement!.QuestId, Quests.CurrentQuestElement.IsClearQuest()));
        // Where ground 2 was chosen already, choosing it again must leave the quest done.
        DecoObjectController.Instance.ChangeThemeData(2);
        Assert.True(Quests.CurrentQuestElement.IsClearQuest());
    }

    [Fact]
    public static void Each_quest_pays_once_and_the_last_one_opens_the_great_present()
    {
        using var game = new TestGame(Player.WithIsland with { Also = static save => save.SaveDecoQuestData(9, 0, false) }).Play();
        var island = DecoObjectController.Instance;
        UIManager.Instance.Show(E_UIType.DecoQuestUI);
        game.Wait(1);
        island.DecoPlaceLevelUp(2);
        island.DecoPlaceLevelUp(3);
        QuestController.Instance.UpdateQuest(E_QuestTermType.DecoPlaceExpand, 0);
        game.Wait(14);
        Take();
        Assert.True(InventoryController.Instance.IsHaveItem(40025));
        Assert.Equal(10, Quests.CurrentQuestElement!.QuestId);

        // The second and third call find the last quest paid, with none to follow it, and must not
        // add to the 550 ruby below.
        for (var i = 0; i < 3; i++)
        {
            Quests.GetQuestReward(bForceClear: true);
        }

        game.Wait(2);
        Assert.Equal(550, MoneyDataController.Instance.GetTotalRuby());
        game.Tap("All done");
        game.Wait(1);
        game.Tap("All right");
        // Asked for once more after the buttons were pressed. Buttons and call together may add
        // only 100, from 550 to 650.
        Quests.GetAllCompleteReward();
        game.Wait(3);
        Assert.Equal(650, MoneyDataController.Instance.GetTotalRuby());
        Assert.Contains(island.DecoObjectInventory.GetDicDecoElements().Values, static piece => piece.TableData.id == 30);

        void Take()
        {
            // Picks the slot whose progress is shown. If there is none, Find gives null and the
            // test fails here.
            game.Tap(UIManager.Instance.Object.AllBelow<DecoQuestUI_Slot>(withInactive: false).Find(static slot => slot._progress.Active)!._btnGetReward);
            game.Wait(0.5);
            game.Tap("All right");
            game.Wait(0.5);
        }
    }
}
