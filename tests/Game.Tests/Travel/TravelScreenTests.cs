/*
 * Drives the screens of areas and tickets with a pointer on a small stage and compares what they
 * show with the wallet, the areas and the travelers. OpenPage, Offer and OpenTickets each bring up
 * a screen and let frames pass before handing it over. Press holds a button and Tap lets it go
 * again. A test that needs places opened earlier calls ComeBackWith first, which replaces the
 * stage.
 */
using Tindra.Content;
using Tindra.Content.Screens.Travel;

namespace Tindra.Tests;

/// <summary>The page of areas, the offer of the next one, and the window of tickets, as a player uses them.</summary>
public sealed class TravelScreenTests : IDisposable
{
    /// <summary>
    /// Not readonly, because ComeBackWith puts another stage here; Pointer reads it at each use and
    /// so follows.
    /// </summary>
    private CampStage _stage = new();

    private static UIManager Screens => UIManager.Instance;

    private Pointer Pointer => _stage.Host.Pointer;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Rows_follow_their_areas()
    {
        var page = OpenPage();
        Assert.Equal(["OpenAble", "Lock", "Lock"], Panels(page, 1, 2, 3));
        Area(1).OpenTravel();
        // No frame passes in between: the rows have to change with the area itself. Opening one
        // area makes the next one available.
        Assert.Equal(["Open", "OpenAble", "Lock"], Panels(page, 1, 2, 3));

        var next = page.GetTravelSlot(2)!._openAble;
        // Seen before the gold arrives, so that the change of background can be put down to the
        // 700.
        Assert.True(next._objDisableBg.Active);
        _stage.Wallet.AddGold(700, true);
        Assert.True(next._objAbleBg.Active);
        next.OnClickOpenTravelSellInfo();
        Assert.True(Screens.IsOpen(E_UIType.TravelAreaOpenPopupUI));
    }

    [Fact]
    public void The_keeper_says_that_a_place_is_meant_for_another_day()
    {
        ComeBackWith(places: 7);
        // With seven places open, the eighth is the one on offer.
        var next = OpenPage().GetTravelSlot(8)!._openAble;
        Assert.StartsWith("Orb: ", next._tfOpenDesc.text, StringComparison.Ordinal);
        // Exactly the price is added, and the words of the keeper give way to the usual ones.
        _stage.Wallet.AddGold(Area(8).GetLevelUpgradeFee(), true);
        Assert.Equal("Next place", next._tfOpenDesc.text);
    }

    [Fact]
    public void Holding_the_button_raises_faster_and_faster_until_the_gold_is_gone()
    {
        Area(1).OpenTravel();
        _stage.Wallet.AddGold(100_000, true);
        var row = OpenPage().GetTravelSlot(1)!._openSlot;
        _stage.Frames(3);
        Press(row._btnUpgradeButton);
        _stage.Frames(60);
        // Read in the middle of the press: the second 60 frames have to raise more levels than the
        // first.
        var after1 = Area(1).GetLevel();
        _stage.Frames(60);
        Pointer.Release();
        var after2 = Area(1).GetLevel();
        Assert.InRange(after1, 8, 10);
        Assert.InRange(after2 - after1, 10, 14);
        Assert.Equal($"Level {after2}", row._tfLevel.text);
        // After the release nothing may go on rising.
        _stage.Frames(30);
        Assert.Equal(after2, Area(1).GetLevel());

        Press(row._btnUpgradeButton);
        _stage.Frames(900);
        Assert.False(row._btnUpgradeButton.IsUpgradeAble());
        // The press ends when the rest no longer pays for one more level, so the gold cannot fall
        // below 0.
        Assert.InRange(_stage.Wallet.GetTotalGold(), 0, Area(1).GetLevelUpgradeFee() - 1);
    }

    [Fact]
    public void The_offer_opens_the_area_or_changes_nothing()
    {
        ComeBackWith(places: 1);
        var offer = Offer(2);
        Tap(offer._btnOpenButton);
        // Without the gold, a tap on the button leaves the offer open.
        Assert.True(offer.IsActivated);
        // Called directly, past the button: the offer closes, but the area stays unopened.
        offer.OnClickOpenArea();
        Assert.Equal((false, TravelElement.E_State.OpenAble), (offer.IsActivated, Area(2).GetState()));
        _stage.Frames(30);

        _stage.Wallet.AddGold(5000, true);
        offer = Offer(2);
        Tap(offer._btnOpenButton);
        // Areas 1 and 2 are open and the third has come into view as the next one, which makes
        // three.
        Assert.Equal((2, 3), (_stage.Areas.LastOpenId, _stage.Areas.GetTravelList().Count(static area => area.IsView())));
        var gold = _stage.Wallet.GetTotalLocalGold();
        // A second click on an offer already used must not take gold again.
        offer.OnClickOpenArea();
        Assert.Equal(gold, _stage.Wallet.GetTotalLocalGold());
    }

    [Fact]
    public void A_torn_ticket_brings_somebody_once_the_window_has_closed()
    {
        ComeBackWith(places: 3);
        _stage.Wallet.AddGold(10_000, true);
        var ticket = OpenTickets();
        // 2700 is written in thousands, as 2.70A.
        Assert.Equal(("2.70A", false), (ticket.priceTxt.text, ticket.disableImgObj.Active));
        Tap(ticket.ticketButton);
        // Torn twice on purpose; one guest comes and one fee is paid.
        Tap(ticket.ticketButton);
        Screens.Close(E_UIType.LoadingUI);
        // The guest does not come while the window is still closing.
        Assert.Equal(0, _stage.Travelers.NormalTravelerCount);
        _stage.Frames(120);
        Assert.Equal((1, false), (_stage.Travelers.NormalTravelerCount, Screens.IsOpen(E_UIType.TravelerUI)));

        // The next one is too dear, and says so.
        ticket = OpenTickets();
        // The second guest costs 16200, more than the 7300 left of the gold added above.
        Assert.Equal((ticket.priceColor[1], true), (ticket.priceTxt.font!.Color, ticket.disableImgObj.Active));
        Tap(ticket.ticketButton);
        Assert.True(Screens.IsOpen(E_UIType.SystemMessageUI));
        Pointer.PressBack();
        _stage.Frames(120);
        Assert.Equal((1, false, false), (_stage.Travelers.NormalTravelerCount, Screens.IsOpen(E_UIType.TravelerUI), Screens.IsOpen(E_UIType.CommonPopUpUI)));
    }

    [Fact]
    public void Tickets_show_what_the_invitation_asks()
    {
        // Three areas are opened because Tibor's condition is set to 3 below. The rows are changed
        // before the window opens, since the tickets are filled from them.
        OpenAreas(3);
        _stage.Wallet.AddGold(10_000, true);
        var rows = CSVDataManager.Instance;
        var tibor = rows.GetTravelerData(5001)!;
        (tibor.invite_fee_type, tibor.invite_fee_value, tibor.invite_condition_value) = (E_TravelerInviteFeeType.Ruby, 900, 3);
        var kaldo = rows.GetTravelerData(10002)!;
        (kaldo.invite_fee_type, kaldo.invite_fee_value) = (E_TravelerInviteFeeType.Gold, 0);
        rows.GetTravelerData(10001)!.ticket_disable = 1;
        OpenTickets();

        var tickets = Screens.Object.AllBelow<TravelerUI_Ticket>(withInactive: false);
        // The ticket without a row, listed as 0, is the one for a random guest and comes first.
        Assert.Equal([0, 5001, 5002, 5003, 5004, 10001, 10002], tickets.Select(ticket => ticket.Row?.id ?? 0));
        // Whatever cannot be used is closed, also for its price.
        Assert.Equal([true, false, false, false, false, false, true], tickets.Select(ticket => !ticket.disableImgObj.Active));
        Assert.Equal(("900", tickets[1].priceColor[1]), (tickets[1].priceTxt.text, tickets[1].priceTxt.font!.Color));
        // The color of the price follows the wallet while the window is open.
        _stage.Wallet.AddFreeRuby(900, true);
        Assert.Equal(tickets[1].priceColor[0], tickets[1].priceTxt.font!.Color);
        Assert.True(tickets[5].vipTicketLockImg!.Active);

        // The list begins at its top, unless a special guest's ticket below waits to be torn.
        var list = tickets[5].Object.GetAbove<ScrollView>()!;
        // 1 is the top of the list and 0 its bottom.
        Assert.Equal(1, list.VerticalPosition);
        // The item lets a special guest's ticket be used, so the reopened list has to begin
        // further down.
        InventoryController.Instance.AddItem(39001, 1, false);
        Screens.Close(E_UIType.TravelerUI);
        _stage.Frames(60);
        OpenTickets();
        Assert.InRange(list.VerticalPosition, 0, 0.9f);
    }

    private TravelElement Area(int id) => _stage.Areas.GetTravelElement(id)!;

    /// <summary>
    /// Names the active panels of each row by their types, so TravelSlot_Lock becomes "Lock". Two
    /// active at once would give two words and fail the comparison.
    /// </summary>
    private static IEnumerable<string> Panels(Menu_TravelArea page, params int[] areas) => areas.Select(area =>
    {
        var row = page.GetTravelSlot(area)!;
        return string.Join(' ', new Component[] { row._lockSlot, row._openAble, row._openSlot }.Where(static panel => panel.Object.Active).Select(static panel => panel.GetType().Name["TravelSlot_".Length..]));
    });

    /// <summary>
    /// Builds the page alone, without the menu around it. It is initialized before it is added to
    /// the screens.
    /// </summary>
    private Menu_TravelArea OpenPage()
    {
        var page = TravelPage.Build().Get<Menu_TravelArea>()!;
        page.Init();
        Screens.Object.Add(Kit.Page(218, page));
        _stage.Frames(3);
        return page;
    }

    private TravelAreaOpenPopupUI Offer(int area)
    {
        Screens.Show(E_UIType.TravelAreaOpenPopupUI, new UI.UIParamTravelOpenPopup(Area(area)));
        _stage.Frames(40);
        return Screens.GetUI<TravelAreaOpenPopupUI>(E_UIType.TravelAreaOpenPopupUI)!;
    }

    /// <summary>The ticket for somebody.</summary>
    private TravelerUI_Ticket OpenTickets()
    {
        Screens.Show(E_UIType.TravelerUI);
        _stage.Frames(60);
        return Screens.Object.GetBelow<TravelerUI_Ticket>()!;
    }

    /// <summary>
    /// The areas are opened in order from 1, and each has to succeed before a test goes on.
    /// </summary>
    private void OpenAreas(int count)
    {
        _stage.Wallet.AddGold(3714, true);
        for (var id = 1; id <= count; id++)
        {
            Assert.True(Area(id).OpenTravel());
        }
    }

    /// <summary>Places that have just opened would go on telling about it.</summary>
    private void ComeBackWith(int places)
    {
        // The old stage goes before the new one is made, because both are reached through the same
        // static instances. Screens taken from the old one are of no use afterwards.
        _stage.Dispose();
        _stage = new CampStage(new Player { Places = places });
    }

    /// <summary>
    /// Leaves the pointer down. The frame between move and press lets the button notice the pointer
    /// first.
    /// </summary>
    private void Press(Component button)
    {
        var at = button.Object.Rect!.Middle;
        Pointer.Move(at.X, at.Y);
        _stage.Frames();
        Pointer.Press();
        _stage.Frames();
    }

    private void Tap(Component button)
    {
        Press(button);
        Pointer.Release();
        _stage.Frames(2);
    }
}
