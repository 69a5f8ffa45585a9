/*
 * Lets midnight pass while a visit's window is open, on the visit's last day and on a day after
 * which it goes on. In the first case the window must close, the main screen must be back and the
 * earnings must come once. In the second the window, opened anew if the server was away, must work
 * for the new day. Both tests open it with OpenWindow and go on with the game that Midnight
 * returns.
 */
using static Tindra.Tests.VisitStage;

namespace Tindra.Tests;

/// <summary>What ends while its window is open.</summary>
public sealed partial class VisitWindowTests
{
    /// <summary>Something happens while a window is open: what was earned comes once, and no window stays that leads nowhere.</summary>
    [Theory]
    [InlineData(Raincoat, RaincoatsLastDay, Meanwhile.Played)]
    [InlineData(Raincoat, RaincoatsLastDay, Meanwhile.Minimized)]
    [InlineData(Raincoat, RaincoatsLastDay, Meanwhile.Closed)]
    [InlineData(Raincoat, RaincoatsLastDay, Meanwhile.ServerAway)]
    [InlineData(Pot, PotsLastDay, Meanwhile.Played)]
    [InlineData(Pot, PotsLastDay, Meanwhile.Minimized)]
    [InlineData(Pot, PotsLastDay, Meanwhile.Closed)]
    [InlineData(Pot, PotsLastDay, Meanwhile.ServerAway)]
    public void A_visit_ends_under_its_open_window(int visit, int day, Meanwhile how)
    {
        var game = Play(day);
        OpenWindow(game, visit);
        if (visit == Raincoat)
        {
            Visits.GetPuzzlePiece(Raincoat, 5);
        }
        else
        {
            // Ten of 90001 are the price of one feeding, so none is left over once Feed is tapped.
            InventoryController.Instance.AddItem(90001, 10, false);
            game.Tap("Feed");
        }

        // After a single step the window has not yet played out the whole coat or the cards, so
        // midnight comes in the middle of it.
        game.Step();
        game = Midnight(game, how);
        Assert.False(Visits._CheckEventExist(visit));
        Assert.False(Screens.IsOpen(E_UIType.EventUI));
        Assert.True(Screens.IsActivated(E_UIType.MenuUI) && Screens.IsActivated(E_UIType.TopUI));
        // The whole coat is worth one 39004 although nobody tapped Take. The pot gives none.
        Assert.Equal(visit == Raincoat ? 1 : 0, InventoryController.Instance.GetItem(39004)!.Count);
        // 90001 may be missing from the bag or stand at 0; both mean that nothing was given back.
        Assert.Equal(0, InventoryController.Instance.GetItem(90001)?.Count ?? 0);
        // The other visit's window opens as ever.
        OpenWindow(game, visit == Raincoat ? Pot : Raincoat);
        game.Dispose();
    }

    /// <summary>The window stays, and its buttons mean the new day.</summary>
    [Theory]
    [InlineData(Raincoat, FirstDays, Meanwhile.Played)]
    [InlineData(Raincoat, FirstDays, Meanwhile.Minimized)]
    [InlineData(Raincoat, FirstDays, Meanwhile.ServerAway)]
    [InlineData(Pot, RaincoatsLastDay, Meanwhile.Played)]
    [InlineData(Pot, RaincoatsLastDay, Meanwhile.Minimized)]
    [InlineData(Pot, RaincoatsLastDay, Meanwhile.ServerAway)]
    public void A_day_or_the_other_visit_ends_under_an_open_window(int visit, int day, Meanwhile how)
    {
        var game = Play(day);
        // These pay for the Feed at the end of the pot's rows; the raincoat's rows do not use
        // them.
        InventoryController.Instance.AddItem(90001, 10, false);
        OpenWindow(game, visit);
        game = Midnight(game, how);
        if (!IsWindowOpen)
        {
            // Without the server nobody is here for a while.
            Assert.Equal(Meanwhile.ServerAway, how);
            OpenWindow(game, visit);
        }

        if (visit == Raincoat)
        {
            Assert.True(Visits.CanEventKeyGet(Raincoat));
            // Midnight makes a key possible but does not hand it over. It needs about a minute,
            // hence the limit of 70.
            game.Until(static () => Visits.GetEventKeyCount(Raincoat) > 0, "a key", 70);
            game.Wait(1);
            game.Tap("Plain box");
            game.Wait(1);
            Assert.True(Screens.IsActivated(E_UIType.GachaOpenUI));
        }
        else
        {
            // Asked for only after midnight, so this is an errand of the new day. It must be the
            // one that slot 0 shows, or the tap below pays another.
            var errand = Visits.GetCurrentEventQuests(Pot)![0];
            QuestController.Instance.UpdateQuest(errand.QuestType, errand.MaxCount, 0);
            game.Step(2);
            game.Tap(Window.eventQuestSlots[0].canGetBg);
            Assert.True(errand.IsRewardComplete);
            game.Tap("Feed");
            // One feeding lays out six cards, which shows that Feed works after midnight.
            Assert.Equal(6, Visits.GetEventRewardInfo(Pot)!.Length);
        }

        game.Dispose();
    }
}
