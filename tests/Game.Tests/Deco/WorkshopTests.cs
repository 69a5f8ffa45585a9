/*
 * Plays the making of a piece through the windows of a running game: starting, waiting, finishing
 * for ruby, taking and placing. Open shows the workshop and Choose selects a slot, after which the
 * buttons can be tapped by their words. A Wait after a tap lets windows and messages follow. What
 * came of it is read mostly from the controllers.
 */
namespace Tindra.Tests;

/// <summary>What the Carpenter makes, from the idea to the piece.</summary>
public sealed class WorkshopTests : IDisposable
{
    // The Gatekeeper stands there, and the Carpenter.
    private readonly TestGame _game = new TestGame(Player.WithIsland with { Pieces = 2 }).Play();

    /// <summary>
    /// Null once nothing is being made, and looked up at each use. A test that needs the handler
    /// after the piece is taken keeps a reference of its own.
    /// </summary>
    private static DecoMakingHandler? Making => DecoMakingDataController.Instance.CurrentMakingHandler;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void An_idea_becomes_a_piece_for_materials_and_ruby()
    {
        Open();
        Choose(0);
        _game.Tap("Build it");
        _game.Wait(1);
        // Ruby is noted after the start, so the difference further down is the price of finishing
        // alone. The player began with 30 of the first material.
        var (started, ruby) = (Making!, MoneyDataController.Instance.GetTotalRuby());
        Assert.Equal(30 - started.GetMaterialAmount(0), InventoryController.Instance.GetMaterialItem(started.GetMaterialId(0))!.Count);

        // One piece at a time.
        Choose(1);
        _game.Tap("Build it");
        _game.Wait(0.5);
        Assert.Contains("One piece at a time.", _game.Text);
        Assert.Same(started, Making);

        // Back to the piece in the making, as the refused one is still chosen.
        Choose(0);
        var price = started.Price;
        _game.Tap("UpgradeButton_Click");
        _game.Wait(0.5);
        Assert.Equal(ruby - price, MoneyDataController.Instance.GetTotalRuby());
        _game.Tap("Take it");
        _game.Wait(0.5);
        Assert.Contains("It is yours.", _game.Text);
        _game.Tap("Place it");
        Assert.Equal(1, started.OwnedCount);
        Assert.Null(Making);
        _game.Wait(3);
        Assert.Equal(started.decoObjectData.id, DecoObjectController.Instance.SelectDecoElement!.TableData.id);
    }

    /// <summary>However the player is away: the window is minimized, the computer sleeps, the game is closed.</summary>
    [Fact]
    public void Time_away_counts_and_a_late_tip_finishes_nothing_else()
    {
        Open();
        Choose(0);
        _game.Tap("Build it");
        _game.Wait(1);
        var (first, started) = (Making!, Making!.makingInfoItem.startTime);
        // A third of the time goes by in each way of being away. With a making time of 90, about
        // 60 remain after the first and 30 after the second; reopening after 30 + 10 is then
        // safely past the end.
        var (third, left) = (first.decoMakingData.making_time / 3, first.RemainTime);
        _game.Minimize(third);
        Assert.Equal(left - third, first.RemainTime, 1f);
        _game.Clock.Add(third);
        _game.Host.Step(third);
        Assert.Equal(left - 2 * third, first.RemainTime, 1f);
        using var next = _game.Reopen(third + 10).Play();
        next.Wait(1);
        Assert.Equal(DecoMakingSlotState.Complete, Making!.makingInfoItem.currentState);
        // The start time tells which job a tip is for. This job is complete already, so the tip
        // must not count it again and the total stays 1.
        Making.Finish(0, started);
        Assert.Equal(1, LocalUserInfo.Instance.DecoMaking.makingTotalCount);
    }

    /// <summary>The badge on the island's button leads to decorating; from there it leads on.</summary>
    [Fact]
    public void A_finished_piece_is_taken_from_decorating()
    {
        Open();
        Choose(0);
        _game.Tap("Build it");
        _game.Wait(1);
        var making = Making!;
        // Finishes the job at once, without waiting, by handing in its own start time.
        making.Finish(0, making.makingInfoItem.startTime);
        UIManager.Instance.Close(E_UIType.DecoMakingUI);
        _game.Wait(2);
        _game.Tap("Island");
        _game.Wait(3);
        _game.Tap("Finished");
        _game.Wait(2);
        Choose(0);
        _game.Tap("Take it");
        _game.Wait(0.5);
        _game.Tap("All right");
        Assert.Equal(1, making.OwnedCount);
        UIManager.Instance.Close(E_UIType.DecoMakingUI);
        _game.Wait(2);
        // Closing the workshop leads back to decorating, from where it was opened, and with
        // nothing left to take the badge is gone.
        Assert.Equal(GamePlayMode.DecoObject, GamePlayManager.Instance.PlayMode);
        Assert.False(UIManager.Instance.GetUI(E_UIType.DecoModeUI)!.FindBelow("Finished")!.Active);
    }

    private void Open()
    {
        UIManager.Instance.Show(E_UIType.DecoMakingUI);
        _game.Wait(1);
    }

    private void Choose(int place)
    {
        // Counts from 0 among the slots that are shown and open. With too few of them ElementAt
        // throws.
        _game.Tap(UIManager.Instance.Object.AllBelow<DecoObjectSlot>(withInactive: false).Where(static slot => slot.IsOpen).ElementAt(place).Object);
        _game.Wait(0.5);
    }
}
