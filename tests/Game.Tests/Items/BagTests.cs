/*
 * Checks the rules of InventoryController without any screen: which number range means which kind,
 * how counts, worn copies and new marks are kept, and what trading and known recipes pay. Most
 * tests add items through the controller and compare its answer with the save held by _stage.
 * Tests in which gold is paid call OpenCamp first, since prices are built from the gold earned per
 * second.
 */
namespace Tindra.Tests;

public sealed class BagTests : IDisposable
{
    private const int Moss = 10003, Moon = 90001, Beret = 21001, Scarf = 26001, Tool = 24001, GoldTicket = 30001, Idea = 40012;

    private readonly CampStage _stage = new();

    private static InventoryController Bag => InventoryController.Instance;

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// The rows sit on the borders of the ranges. The first number of a kind ends in 1 and the
    /// round number closes the range before it, so 20000 is still a material and 20001 already an
    /// accessory.
    /// </summary>
    [Theory]
    [InlineData(10000, InventoryType.None)]
    [InlineData(10001, InventoryType.Material)]
    [InlineData(20000, InventoryType.Material)]
    [InlineData(20001, InventoryType.Accessory)]
    [InlineData(30000, InventoryType.Accessory)]
    [InlineData(30001, InventoryType.ShopItem)]
    [InlineData(40001, InventoryType.Recipe)]
    [InlineData(50001, InventoryType.None)]
    [InlineData(90000, InventoryType.None)]
    [InlineData(90001, InventoryType.Material)]
    public void A_number_tells_the_kind(int id, InventoryType kind) => Assert.Equal(kind, Bag.GetInventoryType(id));

    /// <summary>
    /// The second value is the bag tab that gets the new mark. A shop item has none, written as -1,
    /// and then no mark may be set. Five come in and two go out, so 3 must remain in memory and in
    /// the save.
    /// </summary>
    [Theory]
    [InlineData(Moss, 0)]
    [InlineData(Moon, 0)]
    [InlineData(Beret, 1)]
    [InlineData(Scarf, 2)]
    [InlineData(Tool, 5)]
    [InlineData(GoldTicket, -1)]
    public void What_comes_in_is_counted_saved_and_new_until_it_is_seen(int id, int tab)
    {
        DefsFunc.GetReward(E_RewardType.Item, 5, id, true);
        Bag.RemoveItem(id, 2);

        var item = Bag.GetItem(id)!;
        Assert.Equal((3, 3), (item.Count, _stage.Save.GetInventoryItem(id)!.cnt));
        Assert.True(Bag.IsHaveItem(id, 3));
        Assert.False(Bag.IsHaveItem(id, 4));
        Assert.Equal(tab >= 0, _stage.Save.IsInventoryNewMark(tab, id));
        item.RemoveNewMark();
        Assert.False(_stage.Save.IsInventoryNewMarkItem());
    }

    [Fact]
    public void What_the_game_does_not_have_is_ignored()
    {
        // Several of these lie inside a valid range, such as 19999 among the materials, so the
        // range alone does not make an item. Adding one must not leave a row in the save.
        foreach (var id in new[] { 5, 19999, 29999, 39000, 49999, 60000, 95000 })
        {
            Bag.AddItem(id, 1, true);
            Bag.RemoveItem(id, 1);
            Assert.Null(Bag.GetItem(id));
            // Even a need of zero is not met by an unknown item.
            Assert.False(Bag.IsHaveItem(id, 0));
        }

        Assert.Empty(_stage.Save.Inventory.list);
    }

    /// <summary>
    /// Three copies of an unknown recipe teach it once and pay for the other two. If it is known,
    /// all three are paid. Zero copies still teach it and pay nothing.
    /// </summary>
    [Theory]
    [InlineData(false, 3, 1, 2)]
    [InlineData(true, 3, 0, 3)]
    [InlineData(false, 0, 1, 0)]
    public void A_recipe_is_known_once_and_paid_in_gold_after_that(bool known, int copies, int news, int paid)
    {
        _stage.OpenCamp();
        if (known)
        {
            Bag.AddItem(Idea, 1, true);
        }

        var heard = _stage.Hear<Message.RecipeChange>();
        var gold = _stage.Wallet.GetTotalLocalGold();
        Bag.AddItem(Idea, copies, true);

        Assert.Equal((1, news, 1), (Bag.GetItem(Idea)!.Count, heard.Count, Bag.GetRecipeAllCount()));
        var price = _stage.Wallet.GetGoldPerSecond() * CSVDataManager.Instance.GetDecoRecipeData(Idea)!.duplicate_gold_scale;
        // With a price of 0 the next check would hold for any number of paid copies.
        Assert.True(price > 0);
        Assert.Equal(price * paid, _stage.Wallet.GetTotalLocalGold() - gold);
    }

    [Fact]
    public void A_known_recipe_that_flies_up_is_the_only_one_to_say_its_price()
    {
        _stage.OpenCamp();
        Bag.AddItem(Idea, 1, true);
        var paid = _stage.Hear<Message.MoneyAcquireIconEffect>();
        Bag.AddRecipeItem(Idea, Vector3.Zero, isGoldEffect: true, isFlyItem: true);
        Bag.AddRecipeItem(Idea, Vector3.Zero, isGoldEffect: true, isFlyItem: false);
        // The flying recipe sends its gold effect without text, and the other one sends it with
        // the text.
        Assert.Equal([true, false], paid.Select(static gain => gain.isEmptyText));
    }

    [Fact]
    public void A_worn_thing_is_owned_but_not_in_the_bag()
    {
        Bag.AddItem(Beret, 2, true);
        var beret = Bag.GetAccessoryItem(Beret)!;
        beret.Equip(1);
        // The same wearer again takes no second copy. GetCount writes what lies in the bag over
        // what is owned, here 1/2, and the save keeps the bag's number.
        beret.Equip(1);
        Assert.Equal(("1/2", 1), (beret.GetCount(), _stage.Save.GetInventoryItem(Beret)!.cnt));
        beret.Equip(2);
        Assert.False(Bag.IsHaveItem(Beret));
        // The answer is false while both berets are worn and true once one is back in the bag, so
        // it depends on a copy being free and not on one being worn.
        Assert.False(Bag.AccessoryHandler.IsEquippedToWearAccesrroy(AttachPivotType.Head, 1));
        beret.UnEquip(1);
        // Wearer 1 has nothing left to take off, so only one beret comes back.
        beret.UnEquip(1);
        Assert.Equal("1/2", beret.GetCount());
        Assert.True(Bag.AccessoryHandler.IsEquippedToWearAccesrroy(AttachPivotType.Head, 1));
    }

    [Fact]
    public void Only_what_nobody_wears_can_be_traded_for_gold()
    {
        _stage.OpenCamp();
        Bag.AddItem(Beret, 3, false);
        Bag.AddItem(Scarf, 1, false);
        Bag.GetAccessoryItem(Beret)!.Equip(1);
        var clothes = Bag.AccessoryHandler;

        // Three berets with one worn leave two to trade, so the third try is refused.
        Assert.Equal([true, true, false, true], new[] { Beret, Beret, Beret, Scarf }.Select(clothes.AddSellItem));
        clothes.RemoveSellItem(Scarf);
        clothes.RemoveSellItem(Scarf);
        // With a number GetSellCount counts copies, and without one it counts different things:
        // two berets are one entry. Removing the scarf twice does not push its count below 0.
        Assert.Equal((2, 0, 1), (clothes.GetSellCount(Beret), clothes.GetSellCount(Scarf), clothes.GetSellCount()));
        Assert.Equal(_stage.Wallet.GetGoldPerSecond() * CSVDataManager.Instance.GetAccessoryData(Beret)!.sell_price_gold_scale * 2, clothes.SellPrice());

        clothes.SellAccItem();
        // Both free berets are gone and the worn one stays owned. The scarf had left the list and
        // is untouched.
        Assert.Equal(("0/1", "1/1"), (Bag.GetItem(Beret)!.GetCount(), Bag.GetItem(Scarf)!.GetCount()));
        Assert.Equal(0, clothes.SellPrice());
    }

    [Fact]
    public void What_is_on_sale_need_not_be_looked_for_in_parcels()
    {
        var moss = Bag.GetItem(Moss)!;
        Assert.True(moss.IsNotiBoxDrop);
        moss.SetNotiShopBuy(true);
        // The parcel flag is set while the shop flag hides it. It shows again as soon as the shop
        // flag is cleared, so the shop flag covers the value without erasing it.
        moss.SetNotiBoxDrop(true);
        Assert.False(moss.IsNotiBoxDrop);
        moss.SetNotiShopBuy(false);
        Assert.True(moss.IsNotiBoxDrop);
        moss.SetNotiEventDrop(true);
        Assert.False(moss.IsNotiEventDrop);
    }
}
