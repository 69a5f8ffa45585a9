/*
 * Checks the travelers of the shipped tables together with the rows they point to: private data,
 * skills, materials, accessories, tickets and letters. Travelers runs the rules for the whole
 * table first and then calls Letters, Slots and Invitation for each row, all of which write into
 * the same report that Check closes. The test about the first traveler uses plain asserts instead
 * and stops at the first one that fails. UnlockLevel is shared by that test and by Slots, so a new
 * body part has to be added there for both.
 */
namespace Tindra.Tests;

/// <summary>Travelers, their letters, wishes and slots in the shipped tables.</summary>
public sealed class TravelerTableTests : IDisposable
{
    private readonly TableReport _report = new();
    private readonly CSVDataManager _tables;

    public TravelerTableTests() => _tables = _report.Tables;

    public void Dispose() => _report.Dispose();

    [Fact]
    public void Travelers()
    {
        var rows = _tables.TravelerData;
        _report.Once(rows, row => row.id);
        // The order only has to be unique within a grade. Two travelers may both have order 1 if
        // their grades differ.
        _report.Once(rows, row => (row.grade, row.order));
        // The id alone fixes the grade: 4999 is still Normal, 5000 to 9999 are Epic, and 10000
        // begins Vip. A new traveler must get an id from the range of its grade.
        _report.Each(rows, row => row.id, row => row.grade == (row.id < 5000 ? E_TravelerGrade.Normal : row.id < 10000 ? E_TravelerGrade.Epic : E_TravelerGrade.Vip));
        _report.Refers(rows, row => row.id, row => row.private_data_id, id => _tables.GetTravelerPrivateData(id));
        _report.Refers(rows, row => row.id, row => row.skill_effect_type_id, id => _tables.GetSkillData(id), mayBeNone: true);
        // Travelers without a skill are filtered out first, because their group need not exist.
        // For the others the group must have a level 1.
        _report.Refers([.. rows.Where(row => row.skill_effect_type_id > 0)], row => row.id, row => row.skill_group_id, id => _tables.GetSkillLevelData(id, 1));
        _report.Refers(rows, row => row.id, row => row.wanted_special_material_id, id => _tables.GetMaterialData(id), mayBeNone: true);
        // Material 10001 may not be wished for even if it exists. An empty list of wishes passes,
        // since All is true for no elements.
        _report.Each(rows, row => row.id, row => row.wantedMaterialIds.All(id => id != 10001 && _tables.GetMaterialData(id) != null));
        // A tag counts as known when some row of TravelerTagData has it in its like column.
        _report.Each(rows, row => row.id, row => row.likeTags.All(tag => _tables.TravelerTagData.Any(name => name.like == tag)));
        _report.Each(rows, row => row.id, row => row.happy_level_max >= 0 && row.happy_level_max <= 5);
        foreach (var row in rows)
        {
            Letters(row);
            Slots(row);
            Invitation(row);
        }

        _report.Check();
    }

    [Fact]
    public void The_first_traveler_can_wear_what_the_tutorial_makes()
    {
        var first = _tables.GetTravelerData(ConstantValue.FIRST_ACTOR_ID);
        Assert.True(first is { grade: E_TravelerGrade.Normal, happy_level_max: > 0 });
        // The id is that of the accessory the test's name speaks of. If its row is missing, the
        // next line ends the test with a null reference, because the exclamation mark only quiets
        // the compiler.
        var accessory = _tables.GetAccessoryData(26009)!;
        // Any of three things lets the first traveler wear it: an empty target list, the flag for
        // normal travelers, or the traveler's own id among the targets.
        Assert.True(accessory.equip_target.Length == 0 || accessory.IsAllNormalEquipAble || accessory.equip_target.Contains(first.id));
        // The slot must open at level 0 or 1. A part the traveler does not have gives -1 and
        // fails, which is why the range has a lower end.
        Assert.InRange(UnlockLevel(first, accessory.parts_type), 0, 1);
        Assert.True(_tables.GetTravelerData(ConstantValue.SUBSCRIBE_ACTOR_ID) is { grade: E_TravelerGrade.Vip });
    }

    [Fact]
    public void Steps_and_levels()
    {
        var steps = _tables.TravelerConstantData;
        // The list pattern also fails on an empty table, so the check of ascending steps below
        // cannot pass just because there is nothing to compare.
        _report.Need(steps is [{ invite_count_step_min: 1 }, ..], "TravelerConstantData", 1, "the first step begins at 1");
        // Pairs each step with its successor: 1, 5, 10 gives (1, 5) and (5, 10). Equal neighbours
        // fail, because one of the two steps would cover no counts.
        _report.Need(steps.Zip(steps.Skip(1)).All(pair => pair.First.invite_count_step_min < pair.Second.invite_count_step_min), "TravelerConstantData", "", "steps must ascend");
        _report.Counts("HappyLevelData", _tables.HappyLevelData.Select(row => row.level), 0);
        _report.Counts("HeartProductData", _tables.HeartProductData.Select(row => row.id), 1);
        _report.Need(_tables.HeartProductData is [{ unlock_traveler_count: 0 }, ..], "HeartProductData", 1, "must be there from the start");
        _report.Each(_tables.HeartProductData, row => row.id, row => row.product_term > 0 && row.product_success_rate > 0 && row.product_success_rate <= 100);
        // Minimum and maximum durations may be equal, which fixes the duration to one value. The
        // speed limits are inclusive.
        _report.Each(_tables.TravelerPrivateData, row => row.id, row => row.speed >= 0.4f && row.speed <= 1.5f && row.standing_duration_min <= row.standing_duration_max && row.sitting_duration_min <= row.sitting_duration_max && row.lying_duration_min <= row.lying_duration_max);
        // This finds level rows whose vip_id belongs to no traveler. The loop below would miss
        // them, since it starts from the travelers and only looks at rows that match one.
        _report.Refers(_tables.VipTravelerLevelData, row => row.id, row => row.vip_id, id => _tables.GetTravelerDataInAll(id));
        foreach (var vip in _tables.GetTravelers(E_TravelerGrade.Vip))
        {
            _report.Counts($"VipTravelerLevelData of {vip.id}", _tables.VipTravelerLevelData.Where(row => row.vip_id == vip.id).Select(row => row.level), 1);
        }

        _report.Check();
    }

    /// <summary>
    /// Gives the happiness level at which a part opens. A part without a column gives -1, the same
    /// value that Slots accepts for a slot that stays shut.
    /// </summary>
    private static int UnlockLevel(TravelerData row, AttachPivotType part) => part switch
    {
        AttachPivotType.Head => row.head_unlock_level,
        AttachPivotType.Neck => row.neck_unlock_level,
        AttachPivotType.Back => row.back_unlock_level,
        AttachPivotType.Eye => row.eye_unlock_level,
        AttachPivotType.Custom1 => row.custom_unlock_level,
        _ => -1,
    };

    private void Letters(TravelerData row)
    {
        // Letters go from level 1 to the traveler's highest happiness level, so a traveler with a
        // maximum of 0 needs none.
        for (var level = 1; level <= row.happy_level_max; level++)
        {
            _report.Need(row.GetLocalLetter(level).Length > 0, "TravelerData", row.id, $"letter {level} has no text");
            var reward = row.GetLetterRewardType(level);
            var value = row.GetLetterRewardValue(level);
            // The meaning of the value depends on the type: for an accessory it is an id that must
            // exist, for rubies an amount above 0. Other types pass unchecked.
            var exists = reward switch
            {
                LetterRewardType.Accessory => _tables.GetAccessoryData(value) is not null,
                LetterRewardType.Ruby => value > 0,
                _ => true,
            };
            _report.Need(exists, "TravelerData", row.id, $"letter {level} cannot bring {reward} {value}");
        }
    }

    private void Slots(TravelerData row)
    {
        Slot(AttachPivotType.Head, row.head_basic_equip_id);
        Slot(AttachPivotType.Neck, row.neck_basic_equip_id);
        Slot(AttachPivotType.Back, row.back_basic_equip_id);
        Slot(AttachPivotType.Eye, row.eye_basic_equip_id);
        Slot(AttachPivotType.Custom1, row.custom_basic_equip_id);

        void Slot(AttachPivotType part, int worn)
        {
            var unlock = UnlockLevel(row, part);
            // With a highest level of 3, an unlock level of 4 could not be reached and is
            // reported. -1 passes, but then nothing may be worn there.
            _report.Need(unlock >= -1 && unlock <= row.happy_level_max, "TravelerData", row.id, $"the {part} slot never opens");
            // 0 means that nothing is worn from the start. Anything else needs a slot that opens
            // and an accessory made for that very part. An unknown accessory gives null, which
            // equals no part, so it is reported too.
            _report.Need(worn == 0 || (unlock >= 0 && _tables.GetAccessoryDataInAll(worn)?.parts_type == part), "TravelerData", row.id, $"cannot wear {worn} at {part}");
        }
    }

    private void Invitation(TravelerData row)
    {
        // Only the two conditions that point to another table are looked up. The other kinds have
        // no row that could be missing, so they pass.
        var condition = row.invite_condition_type switch
        {
            E_TravelerInviteConditionType.AreaOpen => _tables.GetTravelAreaDataDontCheckShowing(row.invite_condition_value) is not null,
            E_TravelerInviteConditionType.BaseCampLevel => _tables.GetEnvironmentLevelData(row.invite_condition_value) is not null,
            _ => true,
        };
        _report.Need(condition, "TravelerData", row.id, $"waits for {row.invite_condition_type} {row.invite_condition_value}, which never comes");
        if (row.invite_fee_type == E_TravelerInviteFeeType.Ticket)
        {
            _report.Need(_tables.GetEtcData(row.invite_fee_value) is { item_type: ItemType.Vip_Ticket }, "TravelerData", row.id, $"{row.invite_fee_value} is no ticket");
            // Looks for the traveler by its ticket and expects to get this row back. If two
            // travelers had the same ticket, the lookup would return one of them and the check
            // would fail for the other.
            _report.Need(_tables.GetTravelerData(row.invite_fee_type, row.invite_fee_value) == row, "TravelerData", row.id, $"shares the ticket {row.invite_fee_value}");
        }
    }
}
