/*
 * Calls the operations of LocalUserInfo that game code uses and checks what they leave in the
 * save. Each test gets a new save from its own stage and reads the result from the sections or
 * from what the operation returns. Some operations also reach beyond the save, to the messages and
 * the journal, and some depend on the timer or on earlier calls.
 */
using DataObject;

namespace Tindra.Tests;

/// <summary>What game code asks of the save.</summary>
public sealed class SaveOperationTests : IDisposable
{
    private readonly SaveStage _stage = new SaveStage().Begin();

    private LocalUserInfo Save => _stage.Save;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Levels_are_also_counted_over_the_whole_life_of_a_save()
    {
        Save.SaveLocalTravelData(5, 3);
        Save.SaveLocalTravelData(5, 2);
        Save.SaveLocalTalentData(E_BaseCampTalentType.IncreaseOfflineReward, 4, 1);
        Assert.Equal((2, 4), (Save.Travel.TravelAccumulationLevel, Save.BaseCamp.TalentAccumulationLevel));
        Assert.True(Save.IsLastOpenedArea(5));

        Save.UpdateInventoryData(21001, 3, true);
        Save.UpdateInventoryData(21001, 1, true);
        Save.UpdateInventoryData(10002, 9, true);
        // Going down from 3 to 1 changes the stock but not the lifetime count, and item 10002 is
        // no accessory and adds nothing to it.
        Assert.Equal((3, 1), (Save.Inventory.AccessoryAccumulationCount, Save.GetInventoryItem(21001)!.cnt));
    }

    [Fact]
    public void Ad_points_stop_at_their_limit_and_everybody_hears_of_them()
    {
        var heard = 0;
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.AdPointUpdate, _ => heard++);
        Save.AddPoint(1_000_000);
        // However far the points overshoot, they are cut to the limit, and one call sends one
        // message.
        Assert.Equal((CSVDataManager.Instance.constantData.point_reward_max_point, 1), (Save.User.adPoint, heard));
    }

    [Fact]
    public void A_tutorial_step_is_kept_once_and_reported_each_time()
    {
        Save.Tutorial.ClearTutorials.Clear();
        // Comes before PushNotiManager is on the stage, so it must work without it and leaves no
        // milestone.
        Save.ClearTutorial(14);
        _stage.Add(new PushNotiManager()).Init();
        Save.Tutorial.ClearTutorials.Clear();
        Save.ClearTutorial(9);
        Save.ClearTutorial(13);
        Save.ClearTutorial(13);
        Assert.Equal([9, 13], Save.Tutorial.ClearTutorials);
        // Step 9 has no milestone. Step 13 has one and writes it again the second time, though the
        // list keeps 13 only once.
        Assert.Equal(["Milestone funnel_23", "Milestone funnel_23"], _stage.Host.Journal.Lines.Select(line => line.Text).Where(text => text.StartsWith("Milestone", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_new_run_of_an_event_ends_the_one_before_and_takes_its_materials()
    {
        var old = Save.StartEvent(2, 6)!;
        Save.AddInventoryData(90001, 40);
        Save.AddInventoryData(10002, 1);
        var run = Save.StartEvent(2, 7)!;
        Assert.Equal((false, true, 7), (old.isEventOn, run.isEventOn, run.eventIdx));
        // Item 90001 goes with the old run, while the ordinary item 10002 stays.
        Assert.Null(Save.GetInventoryItem(90001));
        Assert.NotNull(Save.GetInventoryItem(10002));
        // Asking for the run that is already on returns it instead of starting over, and an
        // unknown event gives null.
        Assert.Same(run, Save.StartEvent(2, 7));
        Assert.Null(Save.StartEvent(3, 1));

        var puzzle = (LocalEvent1Data)Save.StartEvent(1, 1)!;
        Save.UpdateFixedEpicCount(puzzle, 1, 9);
        // The second count for the same key replaces the first, so there is one entry with 8 and
        // not two. The call with the run of the other event must not add to it.
        Save.UpdateFixedEpicCount(puzzle, 1, 8);
        Save.UpdateFixedEpicCount(run, 1, 8);
        Assert.Equal(8, Assert.Single(puzzle.fixedEpicCounts).epicCount);
    }

    [Fact]
    public void Crafting_and_making_remember_when_they_began()
    {
        _stage.Timer.StartServerTime("2026-05-01T12:00:00");
        Save.UpdateCraftDataInfo(0, CraftSlotState.Crafting);
        var slot = Save.Craft.infoList.Find(one => one.slotIdx == 0)!;
        // Noon, read as UTC, in seconds since the start of 1970.
        Assert.Equal(1777636800, slot.data.craftStartTime);
        Save.UpdateCraftDataInfo(0, CraftSlotState.ReadyCraft);
        // Going back to ready clears the start time and leaves the slot with a craft that belongs
        // to it.
        Assert.Equal((0, 0), (slot.data.craftStartTime, CSVDataManager.Instance.GetCraftDataById(slot.data.id)!.slot_idx));

        var recipe = Save.DecoMaking.infoList[0].recipeId;
        Save.UpdateDecoMakingDataInfo(recipe, DecoMakingSlotState.InProduction);
        Assert.True(Save.IsInProductionMaking());
        Save.UpdateDecoMakingDataInfo(recipe, DecoMakingSlotState.Complete);
        Assert.Equal((true, 1), (Save.IsCompleteMaking(), Save.DecoMaking.makingTotalCount));
    }

    [Fact]
    public void Decorations_keep_their_place_to_two_decimals()
    {
        var one = Save.AddDecoObjectInventory(5);
        var two = Save.AddDecoObjectInventory(5);
        Save.UpdateDecoObjectInfo(two.idx, new Vector3(1.231f, -1.239f, 0.001f), 90, true);
        // Two pieces of the same kind get indices of their own, which later updates go by.
        Assert.Equal((0, 1), (one.idx, two.idx));
        // Places are rounded up, not to the nearest: 1.231 becomes 1.24, and -1.239 becomes -1.23.
        Assert.Equal((1.24f, -1.23f, 0.01f), (two.pos.x, two.pos.y, two.pos.z));
        Save.ChangeTheme(2);
        // A theme that the player does not have yet is refused, and the old one stays.
        Assert.Equal(0, Save.DecoObjectInventory.theme);
        Save.GetTheme(2);
        Save.ChangeTheme(2);
        Assert.Equal(2, Save.DecoObjectInventory.theme);
    }

    [Fact]
    public void The_save_goes_to_the_server_every_five_minutes()
    {
        double[] asked = [10, 309, 310, 311, 609, 2000, 2001];
        // The calls depend on each other and on their order. The first at 10 only starts the
        // count, 310 is 300 seconds later, 609 is one second short of the next, and 2000 starts
        // anew, so 2001 is too early.
        Assert.Equal([310, 2000], asked.Where(Save.IsUploadDue));
    }

    [Theory]
    [InlineData(7, true)]
    [InlineData(8, false)]
    [InlineData(20, false)]
    [InlineData(21, true)]
    public void Nights_are_quiet_only_when_the_player_wants_them_to_be(int hour, bool quiet)
    {
        var time = new DateTime(2026, 5, 1, hour, 30, 0);
        // With night messages allowed, as in a new save, no hour is quiet.
        Assert.False(Save.CheckMidNightTime(time));
        Save.isMidnightNotification = false;
        Assert.Equal(quiet, Save.CheckMidNightTime(time));
    }
}
