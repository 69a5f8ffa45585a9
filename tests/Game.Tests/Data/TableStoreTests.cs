/*
 * Runs CSVDataManager on tables small enough that each expected value can be worked out from the
 * rows in the constructor. Write puts the rows into a temporary folder, in a file named after the
 * row type, and the stage is then given that folder as its content. The rows hold hidden entries,
 * zero weights and a disordered sequence on purpose, and the tests check how look-ups, draws, fees
 * and the shop treat them.
 */
namespace Tindra.Tests;

/// <summary>Look-ups and draws over small tables of the test's own.</summary>
public sealed class TableStoreTests : IDisposable
{
    private readonly TempFolder _folder = new();
    private readonly EmptyStage _stage;
    private readonly CSVDataManager _tables;

    public TableStoreTests()
    {
        // The quotes keep the comma of "Tag3,Tag12" within one column, while material ids are
        // parted by semicolons. Row 2 is hidden.
        Write<TravelerData>("id,order,grade,showing,like_tag,wanted_material_id,invite_fee_type,invite_fee_value", "3,2,Normal,1,\"Tag3,Tag12\",10001;10005,Gold,-1", "1,1,Normal,1,,,Gold,-1", "10001,1,Vip,1,,,Ticket,39001", "2,3,Normal,0,,,Gold,-1");
        Write<TravelerConstantData>("id,invite_count_step_min,invite_fee_scale", "1,1,1.1", "2,11,1.2");
        Write<AccessoryData>("id,parts_type,boxdrop_rate,crafting_rate,grade,showing,equip_target", "21001,Head,0,0,1,1,", "21002,Head,2,1,1,1,-1;10002", "22001,Neck,3,3,2,1,7", "22002,Neck,9,9,2,0,");
        Write<MaterialData>("id,drop_rate_by_online,drop_rate_by_offline", "10001,0,5", "10002,1,0", "10003,3,0", "20000,0,0");
        Write<DecoRecipeData>("id,linked_making_id,boxdrop_rate,skilldrop_rate,showing", "40001,1,1,0,1", "40002,1,0,4,1");
        Write<CraftGradeSelectData>("select_id,grade,rate", "1,1,1", "1,2,3");
        Write<ShopData>("id,category,order,price_type,price_id_aos,showing,shop_version", "1,Package,2,Gold,1500,1,", "2,Package,1,InApp,900,1,1.2.0", "3,Currency,5,Ruby,10,1,1.10.0", "4,Currency,1,Ruby,10,0,");
        Write<ItemData>("id,item_type", "30001,Gold_Ticket");
        _stage = new EmptyStage(content: _folder.Path);
        _tables = _stage.Add(new CSVDataManager());
    }

    public void Dispose()
    {
        // The stage goes first, so the folder is deleted only after the game that reads from it
        // has ended.
        _stage.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void Travelers_are_listed_by_grade_and_order_and_hidden_ones_only_when_asked_for()
    {
        // Traveler 1 has order 1 and traveler 3 has order 2, though the file lists them the other
        // way round; traveler 2 is hidden.
        Assert.Equal([1, 3], _tables.GetTravelers(E_TravelerGrade.Normal).Select(row => row.id));
        Assert.Equal((2, 0, 1), (_tables.NormalTravelerDataCount, _tables.EpicTravelerDataCount, _tables.VipTravelerDataCount));
        Assert.Null(_tables.GetTravelerData(2));
        Assert.Equal(2, _tables.GetTravelerDataInAll(2)!.id);
        Assert.Equal(10001, _tables.GetTravelerData(E_TravelerInviteFeeType.Ticket, 39001)!.id);
        var liked = _tables.GetTravelerData(3)!;
        Assert.Equal([TendencyTag.Tag3, TendencyTag.Tag12], liked.likeTags);
        // The same list object both times: the column is not parsed again at each access.
        Assert.Same(liked.likeTags, liked.likeTags);
        Assert.Equal([10001, 10005], liked.wantedMaterialIds);
        Assert.Empty(_tables.GetTravelerData(1)!.wantedMaterialIds);
    }

    [Fact]
    public void Items_are_found_by_their_band()
    {
        Assert.IsType<MaterialData>(_tables.GetItemData(20000));
        Assert.IsType<AccessoryData>(_tables.GetItemData(21001));
        Assert.IsType<ItemData>(_tables.GetItemData(30001));
        Assert.IsType<DecoRecipeData>(_tables.GetItemData(40002));
        // 22002 has a row but is hidden; the two ids after it have no row at all.
        Assert.Null(_tables.GetItemData(22002));
        Assert.Null(_tables.GetItemData(50001));
        Assert.Null(_tables.GetItemData(90001));
    }

    [Fact]
    public void Sale_candidates_share_a_line_by_their_weight()
    {
        // The weights are laid end to end: 21002 with 2 takes 0 to 2, and 22001 with 3 takes 2 to
        // 5. 21001 has weight 0 and 22002 is hidden, so neither gets a stretch, and the total is
        // 5.
        Assert.Equal([(21002, 0f, 2f), (22001, 2f, 5f)], _tables.GetAccessoryDailySaleList().Select(sale => (sale.Id, sale.BoxDropRateMin, sale.BoxDropRateMax)));
        Assert.Equal(5, _tables.TotalAccessoryBoxdropRate);
        // Recipes are weighed by skilldrop_rate: 40002 has 4 there and 0 for boxdrop_rate, and it
        // is the one that is listed.
        Assert.Equal([(40002, 0f, 4f)], _tables.GetRecipeDailySaleList().Select(sale => (sale.Id, sale.BoxDropRateMin, sale.BoxDropRateMax)));
    }

    [Fact]
    public void Draws_follow_their_weights()
    {
        var found = Enumerable.Range(0, 4000).Select(_ => _tables.GetRandomMaterialData(online: true)!.id).CountBy(id => id).ToDictionary();
        Assert.Equal([10002, 10003], found.Keys.Order());
        // Weights 1 and 3 give 10003 three draws in four, about 3000 of 4000. The standard
        // deviation is about 27, so a margin of 150 hardly ever fails by chance.
        Assert.InRange(found[10003], 2850, 3150);
        Assert.Equal(10001, _tables.GetRandomMaterialData(online: false)!.id);
        // 10001 has no weight online, so 10002 is the only one of the list that can come.
        Assert.Equal(10002, _tables.GetMaterialIdInList(true, [10001, 10002]));

        var grades = Enumerable.Range(0, 4000).Count(_ => _tables._GetCraftItemGrade(1) == 2);
        Assert.InRange(grades, 2850, 3150);
        // A select id without rows yields grade 0 and no exception.
        Assert.Equal(0, _tables._GetCraftItemGrade(99));
        // 21001 is a head piece too, but its crafting_rate is 0.
        Assert.Equal(21002, _tables.GetCraftAccessory(CraftType.Type_Head_Random, 1)!.id);
        Assert.Equal([21002, 22001], Enumerable.Range(0, 50).Select(_ => _tables.GetCraftAccessory(CraftType.Type_ALL, 1)!.id).Distinct().Order());
    }

    [Fact]
    public void Each_step_of_travelers_raises_the_fee_at_its_own_rate()
    {
        // 1.2³ × 1.1¹⁰ = 4.48
        Assert.Equal(4, _tables.InviteFeeScale(13));
        // 1.1¹⁰ is 2.59, so the scale is cut down and not rounded. The tenth traveler still
        // belongs to the first step, as the second begins at 11.
        Assert.Equal(2, _tables.InviteFeeScale(10));
        Assert.Equal(1, _tables.InviteFeeScale(0));
    }

    [Theory]
    [InlineData("1.1.9", new[] { 1 })]
    [InlineData("1.9.0", new[] { 2, 1 })]
    [InlineData("1.10.0", new[] { 3, 2, 1 })]
    [InlineData("2.0", new[] { 3, 2, 1 })]
    public void The_shop_shows_what_this_version_can_sell_in_its_order(string version, int[] shown)
    {
        _stage.Host.Device.Version = version;
        // Versions are compared part by part as numbers: 1.9.0 is below 1.10.0, though as text it
        // would be above. Row 3 leads in spite of its order of 5, so order alone does not decide;
        // within Package it puts row 2 before row 1. Row 4 is hidden.
        Assert.Equal(shown, _tables.ShopData.Select(row => row.id));
        Assert.Equal(1500, _tables.GetShopData(1)!.Price);
        Assert.True(_tables.PackageUnlockCheck(1));
        // An InApp row has no price in game money and reports -1. Version 1.1.9 is below the 1.2.0
        // that row 2 asks for, so there it is not found.
        Assert.Equal(version == "1.1.9" ? null : -1, _tables.GetShopDataByPriceId("900")?.Price);
    }

    /// <summary>
    /// The first line is the header. CreateDirectory does nothing when the folder exists, so the
    /// calls may follow each other freely.
    /// </summary>
    private void Write<T>(params string[] lines)
    {
        Directory.CreateDirectory(Path.Combine(_folder.Path, "CSVDataAssets"));
        File.WriteAllLines(Path.Combine(_folder.Path, "CSVDataAssets", typeof(T).Name + ".csv"), lines);
    }
}
