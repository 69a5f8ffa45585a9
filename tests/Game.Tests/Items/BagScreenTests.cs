/*
 * Plays the bag screen through its buttons in a running TestGame whose player starts with a full
 * bag. Open and Tab bring the screen to the wanted page, taps do the choosing, and the results are
 * read from the visible text, InventoryController, the save and the wallet. Each tap is followed
 * by a wait, since the screen needs game time to react before it can be read.
 */
using Brambleworks;

namespace Tindra.Tests;

/// <summary>The bag through its own buttons: looking, choosing, trading.</summary>
public sealed class BagScreenTests : IDisposable
{
    private const int Shell = 10005, Beret = 21001, Can = 24001;

    private readonly TestGame _game = new TestGame(Player.WithFullBag, toys: typeof(ToyWorld).Assembly).Play();

    public void Dispose() => _game.Dispose();

    private static AccessoryElement Hat => InventoryController.Instance.GetAccessoryItem(Beret)!;

    [Fact]
    public void What_is_new_is_marked_until_the_player_has_seen_it()
    {
        _game.Wait(1);
        Assert.False(IsMarked("Bag"));
        var bag = InventoryController.Instance;
        // More of what one has is new, too.
        bag.AddItem(Shell, 2, true);
        _game.Wait(1);
        Assert.True(IsMarked("Bag"));
        // Empties both things completely, so the next additions arrive as things the player does
        // not have, where the one above added to an existing pile.
        foreach (var id in (ReadOnlySpan<int>)[Shell, Beret])
        {
            bag.RemoveItem(id, bag.GetItem(id)!.Count);
        }

        bag.AddItem(Shell, 2, true);
        bag.AddItem(Beret, 1, true);
        _game.Wait(1);
        Assert.True(IsMarked("Bag"));

        Open();
        // The menu's own bag button is out of sight while the bag is open, so its mark is checked
        // only before opening and after closing.
        Assert.False(UIManager.Instance.menuUI!.inventoryBtnTr!.IsLive);
        _game.Tap("Shell");
        _game.Wait(0.5);
        Assert.Contains("(2)", _game.Text);
        Assert.Contains(InventoryController.Instance.GetMaterialItem(Shell)!.GetLocalDesc(), _game.Text);
        var save = LocalUserInfo.Instance;
        // The shell has been looked at, so category 0 is clear. The beret lies on tab 1, which has
        // not been visited, so category 1 keeps its mark.
        Assert.Equal((false, true), (save.IsInventoryNewMarkCategory(0), save.IsInventoryNewMarkCategory(1)));

        // The same thing again, then the next tab: its marks go when it is left.
        _game.Tap("Shell");
        _game.Wait(0.5);
        // A second tap on the same thing puts its sheet away, and the count goes with it.
        Assert.DoesNotContain("(2)", _game.Text);
        Tab(1);
        Tab(2);
        Assert.False(save.IsInventoryNewMarkItem());
        UIManager.Instance.ClosePopupQueue();
        _game.Wait(1);
        Assert.False(IsMarked("Bag"));
    }

    [Fact]
    public void Spare_clothes_are_traded_at_the_price_that_is_shown_and_only_once()
    {
        // The player has two berets. Wearing one leaves a single copy to trade, so the sale ends
        // with Count 0 and TotalCount 1.
        Hat.Equip(1);
        Open();
        Tab(1);
        _game.Tap("Trade for gold");
        _game.Wait(0.5);
        Assert.Contains("Click what may go.", _game.Text);
        _game.Tap("Beret");
        // The other copy is worn.
        _game.Tap("Beret");
        _game.Wait(0.5);
        var (clothes, wallet) = (InventoryController.Instance.AccessoryHandler, MoneyDataController.Instance);
        // The price follows the income per second, so it is worked out here from the wallet and
        // not written down as a number.
        var price = wallet.GetGoldPerSecond() * Hat.TableData().sell_price_gold_scale;
        Assert.Equal((1, price), (clothes.GetSellCount(Beret), clothes.SellPrice()));
        Assert.Contains(NumericalFormatter.Format(price), _game.Text);

        var gold = wallet.GetTotalLocalGold();
        var sell = UIManager.Instance.GetUI<InventoryUI>(E_UIType.InventoryUI)!._itemSellUI;
        sell.ClickSellAccItem();
        // The first call sells and empties the list, so the second finds nothing and the gold may
        // rise by one price only.
        sell.ClickSellAccItem();
        Assert.Equal((0, 1), (Hat.Count, Hat.TotalCount));
        Assert.Equal(gold + price, wallet.GetTotalLocalGold());

        // Whatever closes the bag: nothing stays on the list.
        _game.Wait(0.3);
        _game.Tap("Bow");
        Assert.Equal(1, clothes.GetSellCount());
        UIManager.Instance.Close(E_UIType.InventoryUI);
        _game.Wait(1);
        Assert.Equal((0, 0), (clothes.GetSellCount(), clothes.SellPrice()));
        Open();
        Tab(1);
        _game.Tap("Bow");
        // The tap on the reopened bag must not add to the trade list, which shows that closing
        // ended the trading mode as well as clearing the list.
        Assert.Equal(0, clothes.GetSellCount());
    }

    [Fact]
    public void Finds_are_looked_at_and_not_traded()
    {
        Open();
        Tab(1);
        _game.Tap("Trade for gold");
        _game.Wait(0.5);
        // Leaving the clothes tab ends the trading mode, so the next tap on the shell opens its
        // sheet with the count of 30.
        Tab(0);
        Assert.DoesNotContain("Click what may go.", _game.Text);
        _game.Tap("Shell");
        _game.Wait(0.5);
        Assert.Contains("(30)", _game.Text);
    }

    [Fact]
    public void The_bag_follows_what_comes_in_and_tells_for_whom_a_tool_was_made()
    {
        var bag = InventoryController.Instance;
        // Takes all 30 shells, which moves the shell among the things not owned.
        bag.RemoveItem(Shell, 30);
        Open();
        var list = UIManager.Instance.GetUI<InventoryUI>(E_UIType.InventoryUI)!._inventoryList;
        Assert.Single(list._transNotInPossession.Children);
        // Added while the screen is open, so the list has to move the shell back by itself,
        // without being opened again.
        bag.AddItem(Shell, 3, true);
        Assert.Empty(list._transNotInPossession.Children);
        Tab(5);
        _game.Tap(bag.GetAccessoryItem(Can)!.GetName());
        _game.Wait(0.5);
        Assert.Contains("Only for: Liv", _game.Text);

        // First the sheet, then the bag.
        var screen = UIManager.Instance.GetUI<InventoryUI>(E_UIType.InventoryUI)!;
        screen.BackKey();
        _game.Wait(1);
        Assert.True(screen.IsActivated);
        Assert.DoesNotContain("Only for: Liv", _game.Text);
        screen.BackKey();
        _game.Wait(1);
        Assert.False(screen.IsActivated);
    }

    private void Open()
    {
        _game.Tap("Bag");
        _game.Wait(1.5);
    }

    /// <summary>
    /// The index is the place in the button list and also the category number that the new marks
    /// use: 0 for materials, 1 for hats, 5 for tools. The bag must be open.
    /// </summary>
    private void Tab(int index)
    {
        _game.Tap(UIManager.Instance.GetUI<InventoryUI>(E_UIType.InventoryUI)!._menuTab._menuButtonList[index].Object);
        _game.Wait(0.5);
    }

    /// <summary>
    /// Looks at the mark inside the button itself, so the button has to be findable at that moment.
    /// </summary>
    private bool IsMarked(string button) => _game.Find(button).AllBelow<InventoryNewMarkCategoryAll>()[0]._newMark.Active;
}
