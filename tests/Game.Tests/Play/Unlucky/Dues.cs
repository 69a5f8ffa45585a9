/*
 * Works out, from two snapshots of a save, which goods must have come in between them. Between
 * goes through the marks of the later snapshot, and each mark that changed in the way that taking
 * a reward changes it is looked up in the game's tables. Owe then books the reward under the keys
 * that Holdings uses for its goods, plus gold and hearts. The numbers in the marks are packed by
 * Holdings, so both classes must change together.
 */
namespace Tindra.Tests;

/// <summary>What the tables promise for what was done between two moments.</summary>
internal static class Dues
{
    /// <summary>
    /// Must equal the constant of the same name in Holdings, which packs guest and letter into one
    /// id with it.
    /// </summary>
    private const int Letters = 10;

    public static Dictionary<(string Kind, int Id), int> Between(Holdings before, Holdings now)
    {
        var (dues, tables) = (new Dictionary<(string Kind, int Id), int>(), CSVDataManager.Instance);
        foreach (var ((kind, id), value) in now.Marks)
        {
            // A mark that was not there before counts as 0. Marks that only the earlier snapshot
            // has are not visited.
            var old = before.Marks.GetValueOrDefault((kind, id));
            if (value == old)
            {
                continue;
            }

            // A change that fits no case, or whose row is missing from the tables, owes nothing.
            switch (kind)
            {
                // The mark is twice the quest's id, plus 1 once its reward is taken. From 14 to 15
                // or 16, quest 7 is owed; from 15 to 16 nothing is, since 15 was paid already.
                case "quest" when (int)old / 2 > 0 && (int)old % 2 == 0 && tables.GetQuestData((int)old / 2) is { } quest && IsDone((int)old / 2, value):
                    Owe(quest.reward_type, quest.reward_id, quest.reward_count);
                    break;
                // Packed like a quest, but with a step that counts from 0: an old mark of 4 means
                // the third row of this type in order of step.
                case "goal" when value > old && (int)old % 2 == 0 && tables.AchievementData.Where(row => (int)row.quest_type == id).OrderBy(static row => row.step).ElementAtOrDefault((int)old / 2) is { } goal:
                    Owe(goal.reward_type, goal.reward_id, goal.reward_count);
                    break;
                case "letter" when value == 1 && tables.GetTravelerDataInAll(id / Letters) is { } writer:
                    // Id 73 is guest 7 and index 3, so level 4.
                    var level = id % Letters + 1;
                    var type = writer.GetLetterRewardType(level);
                    // The one reward value is an amount for ruby, but the item's id for an
                    // accessory, of which there is one.
                    Owe(type == LetterRewardType.Ruby ? E_RewardType.Ruby : type == LetterRewardType.Accessory ? E_RewardType.Item : E_RewardType.None, writer.GetLetterRewardValue(level), type == LetterRewardType.Ruby ? writer.GetLetterRewardValue(level) : 1);
                    break;
                case "place" when old == 0 && tables.GetTravelAreaDataDontCheckShowing(id) is { } place:
                    Owe(place.reward_type_1, place.reward_id_1, place.reward_amount_1);
                    Owe(place.reward_type_2, place.reward_id_2, place.reward_amount_2);
                    Owe(place.reward_type_3, place.reward_id_3, place.reward_amount_3);
                    break;
                case "offer" when old == 0 && tables.GetShopData(id) is { } offer:
                    foreach (var product in tables.GetShopProductList(offer.product_group_id))
                    {
                        Owe(product.product_type switch { E_ShopProductType.Ruby => E_RewardType.Ruby, E_ShopProductType.Item => E_RewardType.Item, E_ShopProductType.Deco => E_RewardType.Deco, _ => E_RewardType.None }, product.product_id, product.amount);
                    }

                    break;
                case "mail" when Server.MailForAll.Usual.FirstOrDefault(mail => mail.Id == id) is { Reward: Server.MailReward.Ruby } mail:
                    Owe(E_RewardType.Ruby, 0, mail.Amount);
                    break;
                // The lowest bit says taken, the bits from 4 up hold the id. From 20, both 21 (1 +
                // 5) and 24 (0 + 6) exceed 5 and owe errand 5; 22 gives only 5 and owes nothing.
                case "island quest" when ((int)old & 1) == 0 && tables.GetDecoQuestData((int)old / 4) is { } errand && ((int)value & 1) + (int)value / 4 > (int)old / 4:
                    Owe(errand.reward_type, errand.reward_id, errand.reward_count);
                    break;
                // The present must be the same one before and after: 6 to 7 is present 3 being
                // taken.
                case "morning" when (int)value % 2 == 1 && (int)old == (int)value - 1 && tables.GetAttendanceDailyRewardData((int)value / 2) is { } present:
                    Owe(present.item_type, present.item_id, present.item_amount);
                    break;
                // The mark knows the state of the slot but not what was made, so one is added to
                // the common count of wear.
                case "bench" when (CraftSlotState)(int)old == CraftSlotState.Complete && id >= 0:
                    dues[("wear", 0)] = dues.GetValueOrDefault(("wear", 0)) + 1;
                    break;
                // The third quest only sends for the whale.
                case "whale" or "picture" when old > 0 && now.Marks[("quest", 0)] == before.Marks.GetValueOrDefault(("quest", 0)):
                    Owe(E_RewardType.Gold, 0, 1);
                    break;
                case "away" when value < old:
                    Owe(E_RewardType.Gold, 0, 1);
                    Owe(E_RewardType.Heart, 0, 1);
                    break;
                case "workshop" when (DecoMakingSlotState)(int)old == DecoMakingSlotState.Complete && tables.GetDecoRecipeData(id) is { } recipe && tables.GetDecoMakingData(recipe.linked_making_id) is { } making:
                    Owe(E_RewardType.Deco, making.result_deco_id, 1);
                    break;
            }
        }

        return dues;

        void Owe(E_RewardType type, int id, int count)
        {
            var good = type switch
            {
                E_RewardType.Gold => ("gold", 0),
                E_RewardType.Heart => ("hearts", 0),
                E_RewardType.Ruby => ("ruby", 0),
                E_RewardType.Ticket => ("ticket", 0),
                E_RewardType.Item => ("thing", id),
                E_RewardType.Deco => ("piece", id),
                _ => default,
            };

            // An idea that one has is gold, and so is a piece of which one has enough.
            var isGold = type == E_RewardType.Item && id is > 40000 and <= 50000 && before.Goods.GetValueOrDefault(good) > 0 || type == E_RewardType.Deco && !DecoObjectController.Instance.CheckGetDecoObjectAble(id);
            // Types without a key end as default and are dropped. What turns into gold is left out
            // too, not booked as gold. For pieces the running game is asked, not the snapshot, so
            // Between needs the game alive and in its later state.
            if (good != default && !isGold)
            {
                dues[good] = dues.GetValueOrDefault(good) + count;
            }
        }
    }

    /// <summary>Quests that this game does not have are passed over.</summary>
    private static bool IsDone(int quest, double now) => now > quest * 2 && QuestTerms.Of(CSVDataManager.Instance.GetQuestData(quest)!.quest_type)?.CanBeDone(CSVDataManager.Instance.GetQuestData(quest)!) == true;
}
