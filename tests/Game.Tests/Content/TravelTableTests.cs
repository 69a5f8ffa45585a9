/*
 * Checks the shipped tables against each other, so that a broken reference, a gap in a numbering
 * or an impossible constant shows up in a test run instead of in play. The constructor takes the
 * tables from the TableReport it has just made, and the tests hand their rows and rules to that
 * same report. Check comes last in each test, after the rules have been put to the report. xUnit
 * builds a new instance for each test, so the report of one test does not carry over into another,
 * and Dispose releases it.
 */
namespace Tindra.Tests;

/// <summary>Places, areas, the camp, skills and landmarks of the shipped tables.</summary>
public sealed class TravelTableTests : IDisposable
{
    private readonly TableReport _report = new();
    private readonly CSVDataManager _tables;

    public TravelTableTests() => _tables = _report.Tables;

    public void Dispose() => _report.Dispose();

    [Fact]
    public void Places_and_areas()
    {
        var areas = _tables.TravelAreaDataList;
        _report.Counts("TravelPlaceData", _tables.TravelPlaceDataList.Select(row => row.id), 1);
        _report.Counts("TravelAreaData", areas.Select(row => row.id), 1);
        // The place's own id is looked up as an area id, so a place needs an area with the same
        // number. The next line goes the other way and uses place_id, because several areas may
        // belong to one place.
        _report.Refers(_tables.TravelPlaceDataList, row => row.id, row => row.id, id => _tables.GetTravelAreaData(id));
        _report.Refers(areas, row => row.id, row => row.place_id, id => _tables.GetTravelPlaceData(id));
        _report.Refers(areas, row => row.id, row => row.narration_id, id => _tables.GetNarrationData(id), mayBeNone: true);
        _report.Each(areas, row => row.id, row => row.product_gold_term >= 1);
        // Written as "not this row, or the rule holds". Areas with an id up to 2 must add no
        // invitations, while area 3 must add some by the next line. An area 4 passes both whatever
        // its count is.
        _report.Each(areas, row => row.id, row => row.id > 2 || row.invite_add_count == 0);
        _report.Each(areas, row => row.id, row => row.id != 3 || row.invite_add_count > 0);
        foreach (var row in areas)
        {
            // The three reward slots are separate columns, so each goes to the report on its own
            // with type, amount and id in that order.
            _report.Reward("TravelAreaData", row.id, row.reward_type_1, row.reward_amount_1, row.reward_id_1);
            _report.Reward("TravelAreaData", row.id, row.reward_type_2, row.reward_amount_2, row.reward_id_2);
            _report.Reward("TravelAreaData", row.id, row.reward_type_3, row.reward_amount_3, row.reward_id_3);
        }

        _report.Check();
    }

    [Fact]
    public void Camp_and_talents()
    {
        var levels = _tables.EnvironmentLevelData;
        _report.Counts("EnvironmentLevelData", levels.Select(row => row.level), 0);

        // The last level waits for an area that never comes.
        _report.Refers(levels[..^1], row => row.level, row => row.area_id, id => _tables.GetTravelAreaDataDontCheckShowing(id), mayBeNone: true);
        // Levels are counted from 0 here, so more than 8 rows means that level 8 exists too, one
        // past the level named in the message. The last row is also the one that the area check
        // above leaves out.
        _report.Need(levels.Length > 8, "EnvironmentLevelData", "", "the decoration island opens at level 7");
        // A talent type may stand here only once, because the loop below uses it as the key to
        // that talent's own list of levels.
        _report.Once(_tables.BaseCampTalentInfo, row => row.talent_type);
        foreach (var talent in _tables.BaseCampTalentInfo)
        {
            // Levels are numbered within one talent, so the check has to run per type. Over the
            // whole table the same level comes back for other talents.
            _report.Counts($"BaseCampTalentData of {talent.talent_type}", _tables.GetBaseCampTalentDataList(talent.talent_type).Select(row => row.talent_level), 1);
        }

        _report.Need(_tables.IsExistTalentData(E_BaseCampTalentType.IncreaseProductGold), "BaseCampTalentData", "IncreaseProductGold", "must have rows");
        _report.Refers(_tables.BaseCampTalentData, row => row.id, row => row.environment_level_condition, id => _tables.GetEnvironmentLevelData(id));
        // A fee of any other money type is reported, so a new kind of fee has to be added here as
        // well as in the table.
        _report.Each(_tables.BaseCampTalentData, row => row.id, row => row.fee_type is E_MoneyType.Ruby or E_MoneyType.Ticket or E_MoneyType.Ads or E_MoneyType.Free);

        // No ticket comes twice.
        var price = _tables.BaseCampTalentData.Where(row => row.fee_type == E_MoneyType.Ticket).Sum(row => row.fee_amount);
        // Quests and achievements are joined and summed by reward_count, and the areas add what
        // their third reward slot gives. Tickets in the first two slots of an area do not enter
        // the sum, so a table that moves them there changes the result.
        var tickets = _tables.QuestData.Concat(_tables.AchievementData).Where(row => row.reward_type == E_RewardType.Ticket).Sum(row => row.reward_count)
            + _tables.TravelAreaDataList.Where(row => row.reward_type_3 == E_RewardType.Ticket).Sum(row => row.reward_amount_3);
        // Equality is enough: a price of 30 passes with 20 tickets from quests and 10 from areas,
        // and fails with 9 from areas.
        _report.Need(tickets >= price, "BaseCampTalentData", "", $"takes {price} tickets, and the whole game brings {tickets}");
        _report.Check();
    }

    [Fact]
    public void Skills_and_landmarks()
    {
        // Level numbers start again in each skill group, so they are checked group by group and
        // the group's key goes into the message.
        foreach (var group in _tables.SkillLevelData.GroupBy(row => row.group_id))
        {
            _report.Counts($"SkillLevelData of group {group.Key}", group.Select(row => row.level), 1);
        }

        _report.Once(_tables.SkillData, row => row.id);
        // Only active skills need a cooldown above 0. The other enable types pass with any value.
        _report.Each(_tables.SkillData, row => row.id, row => row.skill_enable_type != E_SkillEnableType.Active || row.skill_cooltime > 0);
        foreach (var row in _tables.SkillData)
        {
            // The material is looked up only when the skill gives materials and acquire_id is not
            // -1. With -1 the skill names no particular material, and that is allowed.
            _report.Need(row.skill_effect_type != E_SkillEffectType.GetMaterial || row.acquire_id == -1 || _tables.GetMaterialData(row.acquire_id) is not null, "SkillData", row.id, $"gives the unknown material {row.acquire_id}");
        }

        _report.Once(_tables.LandmarkDatas, row => row.id);
        _report.Refers(_tables.LandmarkDatas, row => row.id, row => row.unlock_condition_area_id, id => _tables.GetTravelAreaDataDontCheckShowing(id), mayBeNone: true);
        _report.Refers(_tables.LandmarkDatas, row => row.id, row => row.skill_id, id => _tables.GetSkillData(id));
        // A group counts as known when it has a level 1, the level at which the numbering checked
        // above begins.
        _report.Refers(_tables.LandmarkDatas, row => row.id, row => row.skill_group_id, id => _tables.GetSkillLevelData(id, 1));
        _report.Check();
    }

    [Fact]
    public void Constants()
    {
        var constants = _tables.constantData;
        // Each rule is worked out while this array is built and is paired with the text for its
        // message. Growth must be strictly above 1 and discounts strictly between 0 and 1, but
        // rates may be exactly 0 or 1. The points needed for an ad reward may equal the maximum,
        // while the shortest rewarded absence must be below the longest.
        var must = new (string What, bool Holds)[]
        {
            ("divisors are above 0", constants is { basic_area_product_gold_term: > 0, craft_exchange_time_by_ruby: > 0, material_drop_term_by_offline: > 0, material_drop_term_by_online: > 0 }),
            ("growth is above 1", constants is
            {
                area_fee_scale_by_level: > 1, area_product_scale_by_level: > 1, product_bonus_scale_by_envirionment_level: > 1, product_bonus_scale_by_talent_level: > 1,
                product_bonus_scale_by_tourist_count: > 1, happiness_bonus_scale_by_happiness_level: > 1, product_heart_bonus_scale_by_talent_level: > 1,
            }),
            ("discounts lie between 0 and 1", constants is { reduce_fee_bonus_scale_by_talent_level: > 0 and < 1, reduce_invite_fee_bonus_scale_by_talent_level: > 0 and < 1 }),
            ("rates lie from 0 to 1", new[]
            {
                constants.basic_prodcut_big_heart_rate, constants.hairball_drop_rate, constants.heart_product_auto_collecting_rate, constants.material_drop_2x_rate,
                constants.material_drop_rate_by_offline, constants.material_drop_rate_by_online, constants.treasure_recipe_drop_rate_by_offline, constants.treasure_recipe_drop_rate_by_online,
            }.All(rate => rate is >= 0 and <= 1)),
            ("the craft traveler is an epic one", _tables.GetTravelerData(constants.craft_traveler_id) is { grade: E_TravelerGrade.Epic }),
            ("the hair ball exists", _tables.GetMaterialData(constants.hairball_drop_material_id) is not null),
            ("ad points can be spent", constants.point_reward_need_point is > 0 && constants.point_reward_need_point <= constants.point_reward_max_point),
            ("time away can be rewarded", constants.offline_reward_min_time < constants.offline_reward_max_time),
        };
        // The rules are reported one by one, so the message names the rule that is broken and not
        // just the table.
        foreach (var (what, holds) in must)
        {
            _report.Need(holds, "ConstantData", "", $"must hold: {what}");
        }

        // This table has no row id to point at, so a text takes its place in the report.
        _report.Reward("ConstantData", "all decoration quests 1", constants.deco_quest_all_clear_1_reward_type, constants.deco_quest_all_clear_1_reward_amount, constants.deco_quest_all_clear_1_reward_id);
        _report.Reward("ConstantData", "all decoration quests 2", constants.deco_quest_all_clear_2_reward_type, constants.deco_quest_all_clear_2_reward_amount, constants.deco_quest_all_clear_2_reward_id);
        _report.Reward("ConstantData", "all decoration quests 3", constants.deco_quest_all_clear_3_reward_type, constants.deco_quest_all_clear_3_reward_amount, constants.deco_quest_all_clear_3_reward_id);
        _report.Check();
    }
}
