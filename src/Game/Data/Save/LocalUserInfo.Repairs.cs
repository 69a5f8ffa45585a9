/*
 * Clamps, replaces or drops loaded values that the tables or the number formats do not allow. The
 * loaders call the single repairs right after reading a section, and Repair runs them all on the
 * records in memory. Most limits come from CSVDataManager, so its tables must be loaded first.
 * Records are dropped before SetCraftData and SetDecoMakingData run, so that these work on what is
 * left.
 */
using System.Globalization;
using DataObject;

/// <summary>Makes a loaded save fit the tables of this version. A sound save stays as it is.</summary>
public partial class LocalUserInfo
{
    private void Repair()
    {
        RepairMoney();
        RepairLevels();
        RepairTravelers();
        RepairCrafts();
        RepairDecoMaking();
        RepairDecoInvitations();
        _CheckLegacyEventData();
    }

    private void RepairMoney()
    {
        // A user without first_login gets the amounts from FirstUserSetting, so there is nothing
        // to judge before.
        if (User.first_login != 0)
        {
            // A text that passes is kept as it is; "-5", "1.5" and "1,000" become "0".
            User.gold = Amount(User.gold);
            User.heart = Amount(User.heart);
            // Above 2147483647 the parse fails, so "3000000000" becomes "0" and not the highest
            // value.
            User.inappCash = SmallAmount(User.inappCash);
            User.freeCash = SmallAmount(User.freeCash);
            User.ticket = SmallAmount(User.ticket);
        }

        static string Amount(string text) => BigInteger.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var amount) && amount.Sign >= 0 ? text : "0";

        // The wallet counts these in 32 bits.
        static string SmallAmount(string text) => int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var amount) && amount >= 0 ? text : "0";
    }

    /// <summary>One level that no play could reach would end every start: prices of areas grow with it until nothing can hold them.</summary>
    private void RepairLevels()
    {
        var tables = CSVDataManager.Instance;
        // Takes the last row as the top, so the table must not be empty and must end with its
        // highest level.
        BaseCamp.envLevel = Math.Clamp(BaseCamp.envLevel, 0, tables.EnvironmentLevelData[^1].level);
        DecoObjectInventory.level = Math.Clamp(DecoObjectInventory.level, 0, tables.DecoPlaceData.Length);
        foreach (var area in Travel.TravelAreaList)
        {
            area.level = Math.Clamp(area.level, 0, tables.constantData.area_level_max);
        }

        foreach (var landmark in Landmark.LandmarkInventory)
        {
            // A landmark without a positive maximum in the tables keeps its level.
            if (tables.GetLandmarkMaxLevel(landmark.link) is > 0 and var top)
            {
                landmark.lv = Math.Clamp(landmark.lv, 0, top);
            }
        }

        foreach (var talent in BaseCamp.talentDatas)
        {
            talent.level = Math.Clamp(talent.level, 0, tables.GetBaseCampMaxLevel(talent.talentType));
            talent.bonusLevel = Math.Clamp(talent.bonusLevel, 0, tables.constantData.talent_max_Level);
        }
    }

    /// <summary>The first traveler is in every save.</summary>
    private void RepairTravelers()
    {
        foreach (var traveler in Traveler.Travelers)
        {
            if (CSVDataManager.Instance.GetTravelerDataInAll(traveler.id) is { } row)
            {
                // Math.Clamp throws when its upper bound is below the lower one, which a negative
                // happy_level_max would cause.
                traveler.hlv = Math.Clamp(traveler.hlv, 0, Math.Max(0, row.happy_level_max));
            }
        }

        if (Traveler.Travelers.Count == 0 && CSVDataManager.Instance.GetTravelerData(ConstantValue.FIRST_ACTOR_ID) is { } first)
        {
            SaveLocalTravelerData(ConstantValue.FIRST_ACTOR_ID, first);
        }
    }

    private void RepairCrafts()
    {
        var tables = CSVDataManager.Instance;
        var slots = Craft.infoList;
        // Records with an unknown craft id must go first: the next loop takes the table row for
        // granted, and SetCraftData makes new records for slots left without one.
        slots.RemoveAll(slot => tables.GetCraftDataById(slot.data.id) is null);
        foreach (var slot in slots)
        {
            // The table decides the slot, whatever number was stored.
            slot.slotIdx = tables.GetCraftDataById(slot.data.id)!.slot_idx;
        }

        if (slots.Count > tables.CraftData.Length)
        {
            DropSecondSlots(slots);
        }

        SetCraftData();
        if (tables.GetRandomCraftData(ConstantValue.INDEX_NONE) is { } lesson)
        {
            ConstantValue.TUTORIAL_ACCESSORY_ID = lesson.accessory_id;
        }
    }

    /// <summary>Of two records of one slot the open one stays, then the one that is at work, then the earlier one.</summary>
    private static void DropSecondSlots(List<LocalCraftInfoItem> slots)
    {
        var drop = new HashSet<LocalCraftInfoItem>();
        for (var index = 0; index <= 4; index++)
        {
            var same = slots.FindAll(slot => slot.slotIdx == index);
            for (var i = 0; i < same.Count; i++)
            {
                for (var j = i + 1; j < same.Count; j++)
                {
                    var (early, late) = (same[i], same[j]);
                    // The open record wins; with equal isOpen only the late one's state decides. A
                    // closed early record in Crafting loses to an open late one in ReadyCraft.
                    var lateStays = early.isOpen == late.isOpen ? late.data.currentState is CraftSlotState.Crafting or CraftSlotState.Complete : late.isOpen;
                    drop.Add(lateStays ? early : late);
                }
            }
        }

        slots.RemoveAll(drop.Contains);
    }

    private void RepairDecoMaking()
    {
        var tables = CSVDataManager.Instance;
        // The chain from recipe to making to result object must hold to its end; one missing link
        // drops the item.
        DecoMaking.infoList.RemoveAll(item =>
            tables.GetDecoRecipeData(item.recipeId) is not { } recipe
            || tables.GetDecoMakingData(recipe.linked_making_id) is not { } making
            || tables.GetDecoObjectData(making.result_deco_id) is null);
        SetDecoMakingData();
    }

    private void RepairDecoInvitations() => DecoInviteTraveler.Travelers.RemoveAll(static invited => CSVDataManager.Instance.GetTravelerData(invited.travelerId) is null);

    /// <summary>Saves once held a single event. A running magic pot moves to the new records, everything else of it ends.</summary>
    private void _CheckLegacyEventData()
    {
        // Switching the old event off below makes this a move that happens once: without it each
        // load would add another copy to event2DataList.
        if (!Event.isEventOn)
        {
            return;
        }

        if (Event.eventId == 2)
        {
            NewEvent.event2DataList.Add(new LocalEvent2Data
            {
                isEventOn = true,
                eventId = Event.eventId,
                eventIdx = Event.eventIdx,
                eventClearInfo = Event.eventClearInfo,
                rewardGetInfo = Event.rewardGetInfo,
                questLastUpdate = Event.questLastUpdate,
            });
            SaveNewEventData();
        }

        // Cleared only after the copy, which reads the same fields. The old section is queued too,
        // or the event would be on again at the next start.
        Event.isEventOn = false;
        Event.eventId = Event.eventIdx = ConstantValue.INDEX_NONE;
        Event.eventClearInfo = Event.limitRewardInfo = Event.rewardGetInfo = "";
        SaveEventData();
    }
}
