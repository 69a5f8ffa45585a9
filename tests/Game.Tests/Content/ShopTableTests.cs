/*
 * Holds the rows of the shop, its packages and boxes, the limited events and the guides against
 * each other and against ids and limits that the tests name. Each test puts its rules to the
 * shared _report, which notes broken ones without stopping, and ends with Check, which fails with
 * all of them together. A test that left out Check would pass whatever it had found. The test
 * runner makes a new instance for each test, so no faults carry over.
 */
namespace Tindra.Tests;

/// <summary>The shop, limited events and guides of the shipped tables.</summary>
public sealed class ShopTableTests : IDisposable
{
    private readonly TableReport _report = new();
    private readonly CSVDataManager _tables;

    public ShopTableTests() => _tables = _report.Tables;

    public void Dispose() => _report.Dispose();

    [Fact]
    public void Everything_on_sale_exists()
    {
        var sale = _tables.ShopData;
        _report.Once(sale, row => row.id);
        // The key is a pair compared by value: two rows may share an order as long as their
        // categories differ.
        _report.Once(sale, row => (row.category, row.order));
        // Only rows paid in the app are compared, as the others may leave price_id empty or alike.
        _report.Once([.. sale.Where(row => row.price_type == E_MoneyType.InApp)], row => row.price_id);
        // A purchase in the app needs both a price_id and a price in won above 0. For any other
        // kind of payment a price of 0 passes, and only a negative one is a fault.
        _report.Each(sale, row => row.id, row => row.price_type == E_MoneyType.InApp ? row.price_id.Length > 0 && row.price_krw > 0 : row.Price >= 0);
        // Among rows not paid in the app an item may be on sale only once. Rows with 0 name no
        // item and are left out, or they would count as duplicates of each other.
        _report.Once([.. sale.Where(row => row.price_type != E_MoneyType.InApp && row.product_item_id > 0)], row => row.product_item_id);
        _report.Each(sale, row => row.id, row => row.product_item_id == 0 || _tables.GetItemData(row.product_item_id) != null);
        // Only the parity is checked: 6 rows pass, 7 fail, and none at all would pass too.
        _report.Need(_tables.GetShopData(ShopCategoryType.DailySale).Length % 2 == 0, "ShopData", "DailySale", "needs an even number of rows");
        // Exactly one such row may stand there; a second is as much a fault as none.
        _report.Need(sale.Count(row => row is { category: ShopCategoryType.HeartBoosting, price_type: E_MoneyType.Ads }) == 1, "ShopData", "HeartBoosting", "needs one row paid with an ad");
        _report.Need(_tables.GetShopData(22) is { category: ShopCategoryType.Subscribe, order: 1 }, "ShopData", 22, "must be the subscription");
        foreach (var row in sale)
        {
            // Boxes and packages name their contents by product_group_id, but in different tables:
            // a box's group is looked up among the box grades, a package's among the shop
            // products. A group without rows would sell nothing. Other product types have no group
            // to check here.
            switch (row.product_item_type)
            {
                case ShopProductItemType.RandomItemBox:
                    _report.Need(_tables.GetRandomBoxGradeSelectDataList(row.product_group_id).Length > 0, "ShopData", row.id, $"box {row.product_group_id} is empty");
                    break;
                case ShopProductItemType.Special_Package or ShopProductItemType.Period or ShopProductItemType.Subscribe or ShopProductItemType.Event_Package:
                    _report.Need(_tables.GetShopProductList(row.product_group_id).Length > 0, "ShopData", row.id, $"package {row.product_group_id} is empty");
                    break;
            }

            // An event package goes through this check as well as the one for its contents,
            // because etc_value has to name its event.
            _report.Need(row.product_item_type != ShopProductItemType.Event_Package || _tables.GetEventData(row.etc_value) is not null, "ShopData", row.id, $"event {row.etc_value} does not exist");
        }

        _report.Check();
    }

    [Fact]
    public void Packages_and_boxes()
    {
        _report.Once(_tables.ShopProductData, row => row.id);
        foreach (var row in _tables.ShopProductData)
        {
            // product_type decides in which table product_id is looked up. A talent may also be
            // -1, which is accepted without a lookup. A skill needs two rows, its own and one for
            // level 1 found by amount. A ticket must be an item of the type Vip_Ticket, not just
            // any item. Types not listed pass unchecked, so a new type that names a row needs a
            // case here.
            var exists = row.product_type switch
            {
                E_ShopProductType.Talent => row.product_id == -1 || _tables.IsExistTalentData((E_BaseCampTalentType)row.product_id),
                E_ShopProductType.Traveler => _tables.GetTravelerData(row.product_id) is not null,
                E_ShopProductType.LandMark => _tables.GetLandmarkData(row.product_id) is not null,
                E_ShopProductType.Item => _tables.GetItemData(row.product_id) is not null,
                E_ShopProductType.Skill => _tables.GetSkillData(row.product_id) is not null && _tables.GetSkillLevelData(row.amount, 1) is not null,
                E_ShopProductType.TravelerTicket => _tables.GetEtcData(row.product_id) is { item_type: ItemType.Vip_Ticket },
                E_ShopProductType.Deco => _tables.GetDecoObjectData(row.product_id) is not null,
                _ => true,
            };
            _report.Need(exists, "ShopProductData", row.id, $"{row.product_type} {row.product_id} does not exist");
        }

        _report.Refers(_tables.PackageUnlockData, row => row.id, row => row.package_id, id => _tables.GetShopData(id));
        // The meaning of condition_value hangs on the type: for AreaOpen it is the id of a place
        // that must exist, otherwise a number no higher than the end of the tutorial.
        _report.Each(_tables.PackageUnlockData, row => row.id, row => row.condition_type == PackageUnlockType.AreaOpen ? _tables.GetTravelPlaceData(row.condition_value) != null : row.condition_value <= ConstantValue.TUTORIAL_END_ID);
        foreach (var box in _tables.RandomBoxGradeSelectData.GroupBy(row => row.box_grade))
        {
            // The rates of one grade are shares of 10000: 7000, 2500 and 500 pass, while 7000,
            // 2500 and 400 are reported as 9900. Changing one row means evening out another of the
            // same grade.
            _report.Need(box.Sum(row => row.rate) == 10000, "RandomBoxGradeSelectData", box.Key, $"rates add up to {box.Sum(row => row.rate)}, not 10000");
        }

        // A row draws from the materials or the accessories of its grade, so that list must not be
        // empty.
        _report.Each(_tables.RandomBoxGradeSelectData, row => row.id, row => row.reward_type == E_RandomBoxRewardType.Material ? _tables.GetMaterialList(row.grade).Length > 0 : _tables.GetAccessoryRandomBoxDataList(row.grade).Length > 0);
        _report.Check();
    }

    [Fact]
    public void Limited_events()
    {
        foreach (var row in _tables.EventData)
        {
            _report.Reward("EventData", row.id, row.reward_type1, row.reward_id1);
            _report.Reward("EventData", row.id, row.reward_type2, row.reward_id2);
            _report.Reward("EventData", row.id, row.reward_type3, row.reward_id3);
            _report.Need(_tables.GetEventConstantData(row.id) is not null, "EventConstantData", row.id, "is missing");
        }

        var puzzle = _tables.GetEventData(1)!;
        // The first reward must be the very ticket that the previewed guest takes, so reward_id1
        // equals the guest's invite_fee_value. If the event or the guest is missing, the pattern
        // gives false and the fault is noted below.
        var bringsTicket = puzzle is { type: Event_Game_Type.Puzzle, btnIdx: 0, reward_type1: Event_Reward_Type.TravelerTicket }
            && _tables.GetTravelerData(puzzle.preview_id1) is { } guest && guest.invite_fee_value == puzzle.reward_id1;
        _report.Need(bringsTicket, "EventData", 1, "must be the puzzle that brings its guest's ticket");
        _report.Need(_tables.GetEventData(2) is { type: Event_Game_Type.MagicPot, btnIdx: 2 }, "EventData", 2, "must be the magic pot");
        _report.Once(_tables.EventBoxData, row => (row.data_id, row.open_type));
        // A single rate may be 0, but not all four, or the box would have no grade to draw.
        _report.Each(_tables.EventBoxData, row => row.id, row => row.cool_time > 0 && row.common_box_rate + row.uncommon_box_rate + row.rare_box_rate + row.epic_box_rate > 0);
        foreach (var grade in Enum.GetValues<Event_Box_Grade>())
        {
            // Looks at the sum of the rates and not at the number of rows, since rows with a rate
            // of 0 can never be drawn.
            _report.Need(_tables.GetEventBoxPoolDatas(puzzle.data_id, grade).Sum(row => row.select_rate) > 0, "EventBoxPoolData", grade, "has nothing to draw");
        }

        // Ids in the pool end at this limit, and the event materials checked further down begin
        // just above it. The two rules keep the ranges apart, so move them together.
        _report.Each(_tables.EventBoxPoolData, row => row.reward_id, row => row.reward_id <= ConstantValue.CHECK_EVENT_MATERIAL_ID);
        foreach (var row in _tables.EventBoxPoolData)
        {
            _report.Reward("EventBoxPoolData", row.box_grade, row.reward_type, row.reward_id);
        }

        // Only pieces that can be drawn count. With a rate of 0 for piece 4 the list is 1, 2, 3, 5
        // and the puzzle could not be finished from this pool.
        var pieces = _tables.EventBoxPoolData.Where(row => row is { reward_type: Event_Reward_Type.PuzzlePiece, select_rate: > 0 }).Select(row => row.reward_id).Distinct().Order();
        _report.Need(pieces.SequenceEqual([1, 2, 3, 4, 5]), "EventBoxPoolData", "", "all five pieces must be there");
        _report.Need(_tables.GetEventBoxDuplicatePoolData(puzzle.data_id).Sum(row => row.select_rate) > 0, "EventBoxDuplicatePoolData", puzzle.data_id, "has nothing to draw");
        foreach (var row in _tables.EventBoxDuplicatePoolData)
        {
            _report.Reward("EventBoxDuplicatePoolData", row.reward_id, row.reward_type, row.reward_id);
        }

        foreach (var row in _tables.EventGachaDatas)
        {
            _report.Reward("EventGachaData", row.id, row.item_type, row.item_id);
        }

        // Both ends may be equal for a fixed amount, but the lower one must be at least 1.
        _report.Each(_tables.EventGachaDatas, row => row.id, row => row.item_amount_min > 0 && row.item_amount_min <= row.item_amount_max);
        _report.Each(_tables.EventCraftDatas, row => row.id, row => row.craft_type is CraftType.Type_Accessory_Target or CraftType.Type_Traveler or CraftType.Type_Item);
        // These three quest types are barred from events even if they have a row of their own in
        // the quest info.
        _report.Each(_tables.EventQuestDatas, row => row.id, row => row.quest_type is not (E_QuestTermType.TravelAreaOpen or E_QuestTermType.TravelAreaUpgrade or E_QuestTermType.ApplyNewTheme) && _tables.GetQuestDataInfo(row.quest_type) != null);
        // Each of the two slots draws from its own rows, so a good sum in one does not help the
        // other.
        foreach (var slot in new[] { 1, 2 })
        {
            _report.Need(_tables.EventQuestDatas.Where(row => row.slot_id == slot).Sum(row => row.select_rate) > 0, "EventQuestData", $"slot {slot}", "has nothing to draw");
        }

        _report.Each(_tables.EventMaterialDatas, row => row.id, row => row.id > ConstantValue.CHECK_EVENT_MATERIAL_ID && row.id <= ConstantValue.CHECK_EVENT_2_END_MATERIAL_ID);
        _report.Check();
    }

    [Fact]
    public void Guides_that_the_game_opens()
    {
        _report.Once(_tables.GuidePopUpData, row => row.id);
        // A guide_info_id of 0 stands for a guide without info pages; any other must lead to at
        // least one.
        _report.Each(_tables.GuidePopUpData, row => row.id, row => row.guide_info_id == 0 || _tables.GetGuidePopUpInfoData(row.guide_info_id).Length > 0);
        foreach (var id in new[] { 12, 16, 17, 20 })
        {
            _report.Need(_tables.GetGuidePopUpData(id) is not null, "GuidePopUpData", id, "is missing");
        }

        _report.Once(_tables.NarrationData, row => row.id);
        _report.Need(_tables.BGMDatas.Length > 0, "BGMData", "", "has no rows");
        _report.Check();
    }
}
