/*
 * Plays whole months without a person and reports them on the console and as a picture. Print
 * plays one month as a saver and one as a spender with the same seed, then compares the two. Play
 * sets up the player and passes Tell as a callback, which prints the newest session from the
 * month's calendar and from the running game's controllers. The month that Play returns is still
 * open, and the caller has to dispose of it.
 */
using System.Globalization;

namespace Tindra.Measure;

/// <summary>A month of somebody who plays everything: when something is there for the first time, as a list and as a picture.</summary>
internal static class MonthMeasure
{
    private const int Days = 30;

    /// <summary>Somebody who saves, and somebody who spends.</summary>
    public static void Print()
    {
        // Both months stay open until the comparison below has read them.
        using var saver = Play(Days, "calendar.png", "saver", seed: 1);
        using var spender = Play(Days, "calendar-spender.png", "spender", seed: 1);
        Console.WriteLine($"  {MonthGoal.Between(saver, spender)}");
    }

    /// <param name="days">To play.</param>
    /// <param name="picture">The file that is drawn.</param>
    /// <param name="who">A saver; a spender, who presses whatever is lit; or a follower, who opens only what the main quest leads to.</param>
    /// <param name="seed">Of all chances.</param>
    public static PlayedMonth Play(int days, string picture, string who, int seed)
    {
        // Any word other than "spender" or "follower" leaves both flags false and so plays a
        // saver.
        var month = new PlayedMonth(seed) { IsSpender = who is "spender", IsFollower = who is "follower", Told = Tell };
        try
        {
            month.Play(days);
        }
        finally
        {
            // Stands in the finally block, so a month that breaks off still leaves its quests,
            // goals and picture behind before the exception goes on. The count and target appear
            // only for quests whose WasDone is set.
            var quests = month.Quests.Entries.Select(static quest => string.Create(CultureInfo.InvariantCulture, $"  {quest.Id}{(quest.WasDone ? $" ({quest.Count}/{quest.Target})" : "")} {quest.Came:F2}"));
            Console.WriteLine($"  Quests and their days, and what was there when nothing was left to do:{string.Concat(quests)}");
            MonthGoal.Of(month).ForEach(static goal => Console.WriteLine($"  {goal}"));
            File.WriteAllBytes(picture, MonthPicture.Draw(month.Calendar));
            Console.WriteLine($"Drawn in {Path.GetFullPath(picture)}");
        }

        return month;
    }

    private static void Tell(PlayedMonth month)
    {
        var (calendar, wallet) = (month.Calendar, MoneyDataController.Instance);
        // Reads the last session, so at least one must have been noted before Tell is called.
        var session = calendar.Sessions[^1];
        var firsts = calendar.Firsts.Where(first => first.Session == session.Number).ToArray();
        // The first session gets a line with the minute for each first; later ones are shortened
        // to one list, grouped by kind and without minutes.
        var news = month.Session == 1
            ? string.Join("\n    ", firsts.Select(static first => string.Create(CultureInfo.InvariantCulture, $"{first.Minute,5:F1} min  {first.Kind} {first.What}")))
            : string.Join(", ", firsts.GroupBy(static first => first.Kind).Select(static kind => $"{kind.Key} {string.Join(' ', kind.Select(static first => first.What))}"));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"Day {session.Day,4:F1}  {firsts.Length,2} new  gold {(double)wallet.GetTotalGold():0.0e0} (+{(double)wallet.GetGoldPerSecond():0.0e0}/s)"
            + $"  hearts {(double)wallet.GetTotalHeart():0.0e0} ({(double)month.Hearts[^1].Away:0.0e0} away, {(double)month.Hearts[^1].Picked:0.0e0} by hand)"
            + $"  ruby {wallet.GetTotalRuby()}  quest {LocalUserInfo.Instance.Quest.questId}  {news}"));
        // Min and Max below throw on an empty array, so there must be at least one travel area.
        var levels = TravelAreaController.Instance.GetTravelList().Select(static area => area.GetLevel()).ToArray();
        var save = LocalUserInfo.Instance;
        // The things at the end are the counts of ids 10001 to 10018 in that order; an item that
        // is not in the inventory shows as 0, so positions stay fixed.
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"  #  {session.Number} {session.Day:F2} own {calendar.CountOwnIn(session.Number)} levels {levels.Min()}-{levels.Max()} camp {save.BaseCamp.envLevel}"
            + $" marks {save.Landmark.LandmarkInventory.Count}/{save.Landmark.LandmarkInventory.Sum(static one => one.lv)} ruby {wallet.GetTotalRuby()} ticket {wallet.GetTotalTicket()}"
            + $" talents {save.BaseCamp.TalentAccumulationLevel} things {string.Join(' ', Enumerable.Range(10001, 18).Select(static id => InventoryController.Instance.GetMaterialItem(id)?.Count ?? 0))}"));
        Console.WriteLine($"          {string.Join(", ", month.Spent.OrderByDescending(static one => one.Value).Select(static one => $"{one.Key} {one.Value:F0} s"))}");
    }
}
