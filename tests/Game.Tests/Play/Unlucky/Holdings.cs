/*
 * Flattens a save into numbers that can be compared. Of creates the object and lets each Read
 * method fill its share of two dictionaries: goods that are counted, and marks that change when
 * something is taken or used. Sum gives a quick fingerprint and To spells out the differences;
 * both treat a zero like a missing entry. Dues unpacks several of the marks again, so their keys
 * and their arithmetic are a contract with it.
 */
using System.Globalization;
using DataObject;

namespace Tindra.Tests;

/// <summary>What a save holds at one moment, and by what it knows which rewards were taken.</summary>
internal sealed class Holdings
{
    /// <summary>
    /// Room for the letters of one guest. An eleventh would land on the first of the guest with the
    /// next id, as 7 * 10 + 10 is 8 * 10 + 0.
    /// </summary>
    private const int Letters = 10;

    /// <summary>Ruby, tickets, things by id and pieces of the island by id.</summary>
    public Dictionary<(string Kind, int Id), int> Goods { get; } = [];

    /// <summary>Whatever changes when something is taken, paid or used up.</summary>
    public Dictionary<(string Kind, int Id), double> Marks { get; } = [];

    /// <summary>
    /// Kept apart from Goods, whose counts are int, because it may outgrow one.
    /// </summary>
    public BigInteger Gold { get; private set; }

    public BigInteger Hearts { get; private set; }

    /// <summary>It moves on in every frame, and leaps when travelers have brought what they found meanwhile.</summary>
    public double LastPlay { get; private set; }

    /// <summary>
    /// The save must be loaded, for its parts are used without a check for null. Only numbers are
    /// taken over, so later play does not change the result.
    /// </summary>
    public static Holdings Of(CloudDataHelper save)
    {
        var held = new Holdings();
        held.Read(save.User!);
        held.ReadThings(save);
        held.ReadWorld(save);
        held.ReadGuests(save);
        held.ReadWork(save);
        return held;
    }

    /// <summary>
    /// Empty text, spaces, separators and numbers beyond int all give 0: "12" is 12, but
    /// "3000000000" is 0.
    /// </summary>
    public static int Number(string text) => int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>The same for the same holdings, in whatever order they lie.</summary>
    public long Sum()
    {
        // Hashes are added up because a sum does not depend on the order. They are seeded anew in
        // each process, so a sum is only good for comparing within one run, and equal sums are no
        // strict proof of equal holdings.
        var sum = (long)HashCode.Combine(Gold, Hearts);
        foreach (var (key, count) in Goods)
        {
            // Zero adds nothing, so a thing used up equals one that was never there.
            sum += count == 0 ? 0 : HashCode.Combine(key, count);
        }

        foreach (var (key, value) in Marks)
        {
            sum += value == 0 ? 0 : HashCode.Combine(key, value, 1);
        }

        return sum;
    }

    /// <summary>What is different in the later one.</summary>
    public IEnumerable<string> To(Holdings later)
    {
        // The union also catches what only one side has; the other side then reads as 0.
        foreach (var key in Goods.Keys.Union(later.Goods.Keys))
        {
            if (Goods.GetValueOrDefault(key) != later.Goods.GetValueOrDefault(key))
            {
                yield return $"{key.Kind} {key.Id}: {Goods.GetValueOrDefault(key)} -> {later.Goods.GetValueOrDefault(key)}";
            }
        }

        foreach (var key in Marks.Keys.Union(later.Marks.Keys))
        {
            if (Marks.GetValueOrDefault(key) != later.Marks.GetValueOrDefault(key))
            {
                yield return FormattableString.Invariant($"({key.Kind} {key.Id}: {Marks.GetValueOrDefault(key)} -> {later.Marks.GetValueOrDefault(key)})");
            }
        }

        // Shown as a signed change: from 100 to 70 gold with the same hearts gives "gold -30,
        // hearts 0". LastPlay is left out here and in Sum, since it moves all the time.
        if (Gold != later.Gold || Hearts != later.Hearts)
        {
            yield return $"gold {later.Gold - Gold:+#;-#;0}, hearts {later.Hearts - Hearts:+#;-#;0}";
        }
    }

    /// <summary>
    /// Empty gold or hearts count as 0, but other text that is no number throws, unlike in Number.
    /// </summary>
    private void Read(User user)
    {
        (Gold, Hearts) = (BigInteger.Parse(user.gold.Length == 0 ? "0" : user.gold, CultureInfo.InvariantCulture), BigInteger.Parse(user.heart.Length == 0 ? "0" : user.heart, CultureInfo.InvariantCulture));
        // Both purses are one good, so only their total matters: 5 and 3 are 8.
        Goods[("ruby", 0)] = Number(user.freeCash) + Number(user.inappCash);
        Goods[("ticket", 0)] = Number(user.ticket);
        Marks[("points", 0)] = user.adPoint;
        Marks[("whale", 0)] = user.lastGiftGold;
        LastPlay = user.offlineTreasureTime;
        Marks[("picture", 0)] = user.photoMissionCooltime;
        Marks[("pictures", 0)] = user.pictureCount;
        Marks[("away", 0)] = user.offlineReward;
        Marks[("happy time", 0)] = user.boostingEndTime;
        user.mails.ForEach(mail => Marks[("mail", mail)] = 1);
    }

    private void ReadThings(CloudDataHelper save)
    {
        foreach (var thing in save.Inventory!.list)
        {
            Goods[("thing", thing.id)] = thing.cnt;
            // Ids 20001 to 30000 are also added up under one key, which Dues needs for a bench
            // that does not tell what it made.
            Goods[("wear", 0)] = Goods.GetValueOrDefault(("wear", 0)) + (thing.id is > 20000 and <= 30000 ? thing.cnt : 0);
        }

        foreach (var piece in save.DecoObjectInventory!.listObject)
        {
            // The list has one entry for each piece, so equal ids are counted.
            Goods[("piece", piece.id)] = Goods.GetValueOrDefault(("piece", piece.id)) + 1;
        }
    }

    private void ReadWorld(CloudDataHelper save)
    {
        save.Travel!.TravelAreaList.ForEach(area => Marks[("place", area.id)] = area.level);
        save.Landmark!.LandmarkInventory.ForEach(sight =>
        {
            // The 1 keeps a landmark of level 0 apart from one that is missing.
            Marks[("landmark", sight.link)] = 1 + sight.lv;
            Marks[("sight's skill", sight.link)] = sight.time;
        });
        Marks[("camp", 0)] = save.BaseCamp!.envLevel;
        // Two levels in one number, readable while the first stays below 1000: level 12 with bonus
        // 3 is 3012.
        save.BaseCamp.talentDatas.ForEach(talent => Marks[("talent", (int)talent.talentType)] = talent.level + 1000 * talent.bonusLevel);
        save.Tutorial!.ClearTutorials.ForEach(page => Marks[("page", page)] = 1);
        Marks[("island", 0)] = save.DecoObjectInventory!.level;
        save.DecoObjectInventory.listTheme.ForEach(theme => Marks[("theme", theme)] = 1);
    }

    private void ReadGuests(CloudDataHelper save)
    {
        foreach (var guest in save.Traveler!.Travelers)
        {
            Marks[("guest", guest.id)] = 1;
            Marks[("happiness", guest.id)] = guest.hlv;
            Marks[("guest's skill", guest.id)] = guest.ctime;
            for (var level = 0; level < guest.letters.Count; level++)
            {
                // Guest 7 at index 3 is key 73, which Dues splits again.
                Marks[("letter", guest.id * Letters + level)] = guest.letters[level];
            }
        }
    }

    private void ReadWork(CloudDataHelper save)
    {
        // Quest 7 is 14 while its reward is open and 15 once it is taken. Goals do the same with
        // their step.
        Marks[("quest", 0)] = save.Quest!.questId * 2 + (save.Quest.isRewardComplete ? 1 : 0);
        save.Achievement!.Achivements.ForEach(goal => Marks[("goal", (int)goal.questType)] = goal.step * 2 + (goal.isRewardComplete ? 1 : 0));
        var errand = save.DecoObjectInventory!.Quest;
        // Two flags need a factor of 4: errand 5 is 20, with its reward taken 21, with allReward
        // 22, with both 23.
        Marks[("island quest", 0)] = errand.curId * 4 + (errand.reward ? 1 : 0) + (errand.allReward ? 2 : 0);
        save.Craft!.infoList.ForEach(place => Marks[("bench", place.slotIdx)] = (int)place.data.currentState);
        save.DecoMaking!.infoList.ForEach(idea => Marks[("workshop", idea.recipeId)] = (int)idea.currentState);
        save.Shop!.listPackageBuyItem.ForEach(offer => Marks[("offer", offer.id)] = 1);
        save.Shop.listAdsItem.ForEach(tip => Marks[("tip", tip.id)] = tip.coolTime);
        save.Shop.listPeriodItem.ForEach(offer => Marks[("month", offer.id)] = offer.expiredTime);
        // Not bought is 1 and not 0, which would look like not being on offer.
        save.Shop.listDailyAccItem.ForEach(thing => Marks[("today", thing.id)] = thing.buy ? 2 : 1);
        foreach (var (day, present) in save.Attendance!.rewardList.Index())
        {
            // The key is the place in the list; the present's own id is in the value.
            Marks[("morning", day)] = present.id * 2 + present.getReward;
        }

        foreach (var run in save.NewEvent!.event1DataList)
        {
            // Only whether the text changed can be told from its hash, and only within one
            // process. The bars keep "1" and "23" apart from "12" and "3".
            Marks[("raincoat", run.eventIdx)] = $"{run.eventClearInfo}|{run.limitRewardInfo}|{run.rewardGetInfo}".GetHashCode(StringComparison.Ordinal);
        }

        foreach (var run in save.NewEvent.event2DataList)
        {
            Marks[("pot", run.eventIdx)] = $"{run.eventClearInfo}|{run.rewardGetInfo}".GetHashCode(StringComparison.Ordinal);
        }
    }
}
