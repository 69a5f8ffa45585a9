/*
 * Takes a snapshot of what the player owns, as names with whole numbers, and puts the difference
 * of two snapshots into one line of text. Now reads the singletons of the running game, so a
 * snapshot holds for the moment of the call; Since is asked of the later one and given the
 * earlier. Tests compare that line literally, so the names and their order are part of what they
 * expect.
 */
using System.Globalization;

namespace Tindra.Tests;

/// <summary>Everything that a purchase can change, as numbers with names.</summary>
internal sealed class Belongings : SortedDictionary<string, BigInteger>
{
    /// <summary>
    /// Ordinal order is the same under every culture, so the text does not depend on the machine.
    /// </summary>
    private Belongings() : base(StringComparer.Ordinal) { }

    public static Belongings Now()
    {
        var (save, wallet) = (LocalUserInfo.Instance, MoneyDataController.Instance);
        // Gold and hearts are cut down to full minutes: at 10 gold a second, 1799 gold are 2
        // minutes. Happy time is rounded up instead, so 595 seconds still count as 10 minutes
        // after a little of it has run off.
        var all = new Belongings
        {
            ["ruby"] = wallet.GetTotalRuby(),
            ["tickets"] = wallet.GetTotalTicket(),
            ["tips"] = save.User.adPoint,
            // Money is worth what it takes to come in. A few seconds of play do not count.
            ["minutes of gold"] = wallet.GetTotalLocalGold() / (wallet.GetGoldPerSecond() * 60),
            ["minutes of hearts"] = wallet.GetTotalLocalHeart() / (wallet.GetBaseHeartProduct() * 60),
            ["minutes of happy time"] = (int)Math.Ceiling(Math.Max(0, wallet.HeartBoosting.RemainBoostingTime) / 60),
            ["whale"] = save.Shop.whale,
            ["pieces of the raincoat"] = Enumerable.Range(1, 5).Count(static piece => EventController.Instance.CheckGetPuzzle(EventController.RaincoatId, piece)),
            ["round"] = save.Shop.isSubscribe ? 1 : 0,
        };
        // Guests and packages get a key only once they are there. Since reads a missing name as 0,
        // so a new one appears as +1.
        save.Traveler.Travelers.ForEach(guest => all[$"guest {guest.id}"] = 1);
        save.Shop.listPackageBuyItem.ForEach(package => all[$"package {package.id}"] = 1);
        foreach (var talent in BaseCampController.Instance.GetTalentElementEnumerator())
        {
            (all[$"talent {(int)talent.TalentType}"], all[$"talent level {(int)talent.TalentType}"]) = (talent.BonusLevel, talent.Level);
        }

        foreach (var skill in Enum.GetValues<E_SkillEffectType>().Where(static skill => skill is >= 0 and < E_SkillEffectType.Max))
        {
            // The value is a factor: 1.55 becomes 55. Rounding is needed because 1.55 - 1 lies
            // slightly below 0.55 as a float, and a plain cast would give 54.
            all[$"skill {skill} %"] = (int)MathF.Round((SkillController.Instance.GetSkillEffectValue(skill) - 1) * 100);
        }

        var tables = CSVDataManager.Instance;
        // Every id of these tables gets a key, owned or not. An id found in two tables is written
        // twice with the same count, not added up.
        foreach (var id in (int[])[.. tables.MaterialData.Select(static row => row.id), .. tables.AccessoryAllData.Select(static row => row.id), .. tables.ItemData.Select(static row => row.id), .. tables.DecoRecipeData.Select(static row => row.id),
            .. tables.EventMaterialDatas.Select(static row => row.id)])
        {
            all[$"item {id}"] = InventoryController.Instance.GetItem(id)?.Count ?? 0;
        }

        return all;
    }

    /// <summary>What has become more or less: "item 30008 +5, ruby -20".</summary>
    public string Since(Belongings before) => string.Join(", ", Keys.Union(before.Keys).Order(StringComparer.Ordinal)
        .Select(key => (key, change: this.GetValueOrDefault(key) - before.GetValueOrDefault(key)))
        // Nothing costs gold or hearts. Where they come faster, the same money is fewer minutes.
        .Where(static one => !one.change.IsZero && !(one.change < 0 && one.key.StartsWith("minutes", StringComparison.Ordinal)))
        .Select(static one => $"{one.key} {one.change.ToString("+0;-0", CultureInfo.InvariantCulture)}"));
}
