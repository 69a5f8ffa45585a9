/*
 * Checks that rows of the item, craft, decoration and quest tables agree with each other and with
 * ids that the game relies on. Each test hands its rules to a shared TableReport, along with the
 * table and row they concern, and calls Check last. The tables come from that report, and the
 * look-ups used are the game's own, so a row counts as present only if the game can find it. Rules
 * about chance ask that weights add up to more than zero, so that a draw has something to choose
 * from.
 */
namespace Tindra.Tests;

/// <summary>Items, crafts, the decoration island and quests of the shipped tables.</summary>
public sealed class ItemTableTests : IDisposable
{
    private readonly TableReport _report = new();
    /// <summary>
    /// Belongs to the report, so Dispose only has to release that.
    /// </summary>
    private readonly CSVDataManager _tables;

    public ItemTableTests() => _tables = _report.Tables;

    public void Dispose() => _report.Dispose();

    [Fact]
    public void Items_lie_in_their_bands()
    {
        // The bands do not overlap, so an id that is unique within its table is unique among all
        // four.
        Band(_tables.MaterialData, 10001, 19999);
        Band(_tables.AccessoryAllData, 20002, 29999);
        Band(_tables.ItemData, 30001, 39999);
        Band(_tables.DecoRecipeData, 40001, 49999);
        // A find brings at least one piece, and the smallest count may equal the largest.
        _report.Each(_tables.MaterialData, row => row.id, row => row.drop_count_min <= row.drop_count_max && row.drop_count_min >= 1);
        // Single rows may have a rate of zero, but offline and online finds each need some row
        // with weight.
        _report.Need(_tables.MaterialData.Sum(row => row.drop_rate_by_offline) > 0 && _tables.MaterialData.Sum(row => row.drop_rate_by_online) > 0, "MaterialData", "", "nothing can be found");
        _report.Need(_tables.DecoRecipeData.Sum(row => row.offlinedrop_rate) > 0 && _tables.DecoRecipeData.Sum(row => row.onlinedrop_rate) > 0, "DecoRecipeData", "", "nothing can be found");
        _report.Need(_tables.GetAccessoryDailySaleList().Count > 0 && _tables.GetRecipeDailySaleList().Count > 0, "AccessoryData, DecoRecipeData", "", "the daily sale has nothing to draw");
        // -1 stands beside real traveler ids and needs no row; an empty list passes too.
        _report.Each(_tables.AccessoryShowData, row => row.id, row => row.equip_target.All(id => id == -1 || _tables.GetTravelerDataInAll(id) != null));
        // The pattern fails for a missing row as well as for one of another type.
        _report.Need(_tables.GetEtcData(30007) is { item_type: ItemType.HeartBoosting_Ticket }, "ItemData", 30007, "must be the heart boosting ticket");
        _report.Check();

        // Both ends belong to the band: among accessories 20002 passes and 20001 is reported. The
        // report names the row's class, not the property that holds the table.
        void Band<T>(T[] rows, int first, int last) where T : BaseItemData
        {
            _report.Once(rows, row => row.id);
            foreach (var row in rows)
            {
                _report.Need(row.id >= first && row.id <= last, typeof(T).Name, row.id, $"ids go from {first} to {last}");
            }
        }
    }

    [Fact]
    public void Every_craft_can_end_well()
    {
        _report.Counts("CraftSlotData", _tables.CraftSlotData.Select(row => row.slot_idx), -1);
        foreach (var slot in _tables.CraftSlotData)
        {
            // The draw is random, so only its bringing anything at all is checked, not what it
            // brings.
            _report.Need(_tables.GetRandomCraftData(slot.slot_idx) is not null, "CraftSlotData", slot.slot_idx, "has nothing to craft");
            // Only a slot with an unlock condition has to name an area; with None the value is not
            // looked at.
            _report.Need(slot.unlock_condition == UnlockCondition.None || _tables.GetTravelAreaDataDontCheckShowing(slot.condition_value) is not null, "CraftSlotData", slot.slot_idx, $"area {slot.condition_value} does not exist");
        }

        _report.Refers(_tables.CraftSlotData, row => row.slot_idx, row => row.unlock_fee_value, id => _tables.GetMaterialData(id), mayBeNone: true);
        // Slot -1 holds exactly one craft, for accessory 26009. A second row there fails too, and
        // this assertion ends the test before the report is checked.
        Assert.Equal([26009], _tables.CraftData.Where(row => row.slot_idx == -1).Select(row => row.accessory_id));
        foreach (var craft in _tables.CraftData)
        {
            _report.Need(craft.slot_idx == -1 || _tables.GetCraftSlotData(craft.slot_idx) is not null, "CraftData", craft.id, $"slot {craft.slot_idx} does not exist");
            _report.Materials("CraftData", craft.id, (craft.material_id1, craft.material_amount1), (craft.material_id2, craft.material_amount2), (craft.material_id3, craft.material_amount3));
            // A craft with a fixed accessory draws nothing, so the rules about grades below do not
            // concern it.
            if (craft.accessory_id > 0)
            {
                _report.Need(_tables.GetAccessoryData(craft.accessory_id) is not null, "CraftData", craft.id, $"accessory {craft.accessory_id} does not exist");
                continue;
            }

            // None here means that the craft may bring an accessory for any part of the body.
            var part = craft.craft_type switch
            {
                CraftType.Type_Head_Random => AttachPivotType.Head,
                CraftType.Type_Neck_Random => AttachPivotType.Neck,
                CraftType.Type_Eye_Random => AttachPivotType.Eye,
                CraftType.Type_Back_Random => AttachPivotType.Back,
                _ => AttachPivotType.None,
            };
            // Grades for which this craft could really pick something: at least one accessory of
            // the right part has a crafting rate above zero.
            var possible = _tables.AccessoryShowData.Where(row => row.crafting_rate > 0 && (part == AttachPivotType.None || row.parts_type == part)).Select(row => row.grade).ToHashSet();
            // A grade with rate zero is never drawn, so it needs no accessory.
            var grades = _tables.CraftGradeSelectData.Where(row => row.select_id == craft.grade_select_id && row.rate > 0).Select(row => row.grade).ToHashSet();
            // Each grade that can be drawn needs an accessory. If a group draws two grades and the
            // part has accessories of only one, the other draw would come up empty.
            _report.Need(grades.Count > 0 && grades.IsSubsetOf(possible), "CraftData", craft.id, $"group {craft.grade_select_id} draws grades {string.Join(',', grades)} of {string.Join(',', possible)}");
            // For a certain part the reverse holds too, so both sets must be equal; otherwise
            // accessories of the forgotten grade could not come from this craft. Crafts for any
            // part may leave grades out.
            _report.Need(part == AttachPivotType.None || possible.IsSubsetOf(grades), "CraftData", craft.id, $"group {craft.grade_select_id} leaves out a grade of {string.Join(',', possible)}");
        }

        _report.Check();
    }

    [Fact]
    public void The_island_can_be_built()
    {
        // Follows the chain from recipe to making to finished object, so that no recipe leads
        // nowhere.
        _report.Refers(_tables.DecoRecipeData, row => row.id, row => row.linked_making_id, id => _tables.GetDecoMakingData(id));
        _report.Refers(_tables.DecoMakingData, row => row.id, row => row.result_deco_id, id => _tables.GetDecoObjectData(id));
        // The way back: a making without a recipe pointing to it could not be learned from any
        // recipe.
        _report.Refers(_tables.DecoMakingData, row => row.id, row => row.id, id => _tables.DecoRecipeData.FirstOrDefault(recipe => recipe.linked_making_id == id));
        foreach (var row in _tables.DecoMakingData)
        {
            _report.Materials("DecoMakingData", row.id, (row.material_id1, row.material_amount1), (row.material_id2, row.material_amount2), (row.material_id3, row.material_amount3));
        }

        _report.Once(_tables.DecoObjectData, row => row.id);
        // Max only marks the end of the parts and is no part itself.
        _report.Each(_tables.DecoObjectData, row => row.id, row => row.parts < DecoObjectType.Max && row.stack_limit > 0);
        // These objects are wanted by fixed ids, so renumbering the table breaks them even when
        // all references still fit.
        _report.Need(_tables.GetDecoObjectData(1) is { func_type: DecoObjectFuncType.MakeAnvil }, "DecoObjectData", 1, "must be the anvil");
        _report.Need(_tables.GetDecoObjectData(2) is { func_type: DecoObjectFuncType.VisitDoor }, "DecoObjectData", 2, "must be the visiting door");
        _report.Need(_tables.GetDecoObjectData(12) is not null, "DecoObjectData", 12, "is placed in the tutorial");
        _report.Counts("DecoPlaceData", _tables.DecoPlaceData.Select(row => row.id), 1);
        // Rewards are flattened together with the id of their row, so that a faulty one can be
        // traced to its place.
        foreach (var reward in _tables.DecoPlaceData.SelectMany(row => row.ListRewardInfo.Select(reward => (row.id, reward))))
        {
            _report.Reward("DecoPlaceData", reward.id, reward.reward.RewardType, reward.reward.RewardCount, reward.reward.RewardId);
        }

        _report.Need(_tables.GetCustomizeThemeData(1) is not null, "CustomizeThemeData", 1, "is everybody's theme");
        _report.Check();
    }

    [Fact]
    public void Quests_and_attendance()
    {
        _report.Counts("QuestData", _tables.QuestData.Select(row => row.id), 1);
        _report.Counts("DecoQuestData", _tables.DecoQuestData.Select(row => row.id), 1);
        _report.Once(_tables.AchievementData, row => row.id);
        // A quest type may recur among achievements, but each time with another step.
        _report.Once(_tables.AchievementData, row => (row.quest_type, row.step));
        // Descriptions are looked up by quest type below, so a type may have only one.
        _report.Once(_tables.QuestDataInfo, row => row.quest_type);
        _report.Refers(_tables.QuestDataInfo, row => row.id, row => row.linked_guide_info_id, id => _tables.GetGuidePopUpData(id), mayBeNone: true);
        // All three tables share a row type, and the class of each row tells which table to name
        // in the report.
        foreach (var quest in _tables.QuestData.Concat(_tables.DecoQuestData).Concat(_tables.AchievementData))
        {
            var table = quest.GetType().Name;
            _report.Need(_tables.GetQuestDataInfo(quest.quest_type) is not null, table, quest.id, $"{quest.quest_type} has no description");
            // What condition_id means depends on the quest type: an area, a theme, or nothing, in
            // which case it must be 0. A new type that refers to something needs its own case
            // here, or its rows are reported.
            var condition = quest.quest_type switch
            {
                E_QuestTermType.TravelAreaOpen or E_QuestTermType.TravelAreaUpgrade => _tables.GetTravelAreaDataDontCheckShowing(quest.condition_id) is not null,
                E_QuestTermType.ApplyNewTheme => _tables.GetCustomizeThemeData(quest.condition_id) is not null,
                _ => quest.condition_id == 0,
            };
            _report.Need(condition && quest.condition_count > 0, table, quest.id, $"cannot ask for {quest.condition_count} x {quest.quest_type} of {quest.condition_id}");
            _report.Reward(table, quest.id, quest.reward_type, quest.reward_count, quest.reward_id);
        }

        _report.Each(_tables.AttendanceData, row => row.id, row => row.need_count_for_speical >= 1 && row.need_count_for_speical <= 5);
        // Goes over the enum, not the table, so a cycle that has no rows at all is noticed.
        foreach (var cycle in Enum.GetValues<AttendanceCycleType>())
        {
            _report.Need(_tables.GetAttendanceData(cycle) is not null, "AttendanceData", cycle, "is missing");
            _report.Need(_tables.GetAttendanceDailyRewardData(cycle).Sum(row => row.select_rate) > 0, "AttendanceDailyRewardData", cycle, "has nothing to draw");
        }

        // The variable first is set only when the row exists and its special item is a traveler;
        // only then is its id looked up among travelers. Any missing row makes the whole condition
        // false.
        _report.Need(_tables.GetAttendanceData(AttendanceCycleType.First_Type) is { special_item_type: AttendanceSpecialItemType.Traveler } first && _tables.GetTravelerData(first.special_item_id) is { grade: E_TravelerGrade.Vip }, "AttendanceData", "First_Type", "must bring a VIP traveler");
        foreach (var row in _tables.AttendanceDailyRewardData)
        {
            _report.Reward("AttendanceDailyRewardData", row.id, row.item_type, row.item_amount, row.item_id);
        }

        _report.Check();
    }
}
