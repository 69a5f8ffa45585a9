using System.Globalization;

namespace Tindra.Driver;

/// <summary>What days with the game have to be like, for whoever saves and for whoever spends. Tests judge by it, and "measure month" prints it. Limits leave room for chance: other dice move a number by a tenth or two.</summary>
/// <param name="What">In words.</param>
/// <param name="Least">That will do.</param>
/// <param name="Most">That will do.</param>
/// <param name="Found">In these days.</param>
public sealed record MonthGoal(string What, double Least, double Most, double Found)
{
    private const int TwoWeeks = 14, Month = 30;

    // Quests that are told one by one; after them what never runs out comes again and again.
    private const int Chain = 40;
    private const string Shore = "12", Fountain = "30";

    public bool IsMet => Found >= Least && Found <= Most;

    /// <summary>All that can be said after so many days.</summary>
    public static List<MonthGoal> Of(PlayedMonth month)
    {
        var (calendar, quests, days) = (month.Calendar, month.Quests.Entries, month.Session / 4.0);
        var firstMonth = calendar.Sessions.Where(static session => session.Day < Month).ToArray();
        List<MonthGoal> goals =
        [
            new("Places after twenty minutes", 4, 12, calendar.Firsts.Count(static first => first is { Kind: "place", Minute: <= 20 })),
            new("Minutes without anything new in the first hour, at most", 0, 10, calendar.LongestPause(60)),
            new("Hearts of an absence, of half an hour before it, at most", 0, 1, LargestJar(month)),
            new("Visits that pay for more than two large things at once, of a hundred", 0, 10, Rush(calendar)),
            new("Seconds in which nothing can be paid or done, at most", 0, 60, month.LongestWait),
            new("Visits of a hundred in the first month with nothing new but levels", 0, 28, 100.0 * firstMonth.Count(session => calendar.CountOwnIn(session.Number) == 0) / Math.Max(1, firstMonth.Length)),
            new("Days of the first month with nothing new but levels", 0, 2, firstMonth.GroupBy(static session => (int)session.Day).Count(day => day.All(session => calendar.CountOwnIn(session.Number) == 0))),
            new("Visits that end with nothing left to buy for gold, or for hearts", 0, 0, month.Sated),
            new("New things in a session of the first two weeks, at least", 1, double.PositiveInfinity, calendar.Sessions.Where(static session => session.Day < TwoWeeks).Select(session => (double)calendar.CountIn(session.Number)).DefaultIfEmpty(double.PositiveInfinity).Min()),
        ];
        if (days > TwoWeeks)
        {
            goals.Add(new MonthGoal("Day of the last lamp", 8, TwoWeeks, LastLamp(month)));
        }

        if (days >= Month)
        {
            goals.Add(new MonthGoal("Of the first forty quests, done before they came", 0, 10, quests.Count(static quest => quest is { Id: <= Chain, WasDone: true })));
            goals.Add(new MonthGoal("Quests a day after the fortieth", 0.7, 1.6, Pace(month)));
            goals.Add(new MonthGoal("Day on which the Whale fountain stands", TwoWeeks, Month, calendar.DayWhen("piece", Fountain) ?? double.NaN));
        }

        return goals;
    }

    /// <summary>Saving and spending both lead there.</summary>
    public static MonthGoal Between(PlayedMonth one, PlayedMonth other) =>
        new("Days to the last lamp, the slower player's by the quicker one's", 1, 1.5, Math.Max(LastLamp(one) / LastLamp(other), LastLamp(other) / LastLamp(one)));

    public override string ToString()
    {
        var limits = double.IsInfinity(Most) ? $"{Least} or more" : string.Create(CultureInfo.InvariantCulture, $"{Least} to {Most}");
        return string.Create(CultureInfo.InvariantCulture, $"{What,-64} {Found,6:0.0#}  {(IsMet ? "ok" : "NOT YET")} ({limits})");
    }

    // Up to the end, so that a quest without one is seen.
    private static double Pace(PlayedMonth month)
    {
        var came = month.Quests.Entries.Where(static quest => quest.Id > Chain).Select(static quest => quest.Came).ToArray();
        return came.Length == 0 ? double.NaN : (came.Length - 1) / (month.Calendar.Sessions[^1].Day - came[0]);
    }

    private static double LastLamp(PlayedMonth month) => month.Calendar.DayWhen("place", Shore) ?? double.NaN;

    // Places, guests and levels of the camp in the first minute of each visit.
    private static double Rush(CalendarOfFirsts calendar) => 100.0 / Math.Max(1, calendar.Sessions.Count - 1) * calendar.Sessions.Skip(1).Count(session =>
        calendar.Firsts.Count(first => first.Session == session.Number && first.Kind is "place" or "guest" or "camp" && first.Minute <= session.Start + 1) > 2);

    // A jar is filled by time, the grass by somebody who is there: half an hour of that is an evening.
    private static double LargestJar(PlayedMonth month) => month.Hearts.Zip(month.Hearts.Skip(1), month.Calendar.Sessions)
        .Select(static one => (double)one.Second.Away / ((double)one.First.Picked * 30 / (one.Third.End - one.Third.Start))).DefaultIfEmpty().Max();
}
