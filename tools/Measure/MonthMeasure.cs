using System.Globalization;

namespace Tindra.Measure;

/// <summary>A month of somebody who plays everything: when something is there for the first time, as a list and as a picture.</summary>
internal static class MonthMeasure
{
    private const int Days = 30;

    public static void Print() => Print(Days, "calendar.png", isSpender: false);

    /// <param name="days">To play.</param>
    /// <param name="picture">The file that is drawn.</param>
    /// <param name="isSpender">Presses whatever is lit, and saves for nothing.</param>
    public static void Print(int days, string picture, bool isSpender)
    {
        using var month = new PlayedMonth { IsSpender = isSpender, Told = Tell };
        try
        {
            month.Play(days);
        }
        finally
        {
            Sum(month.Calendar);
            File.WriteAllBytes(picture, MonthPicture.Draw(month.Calendar));
            Console.WriteLine($"Drawn in {Path.GetFullPath(picture)}");
        }
    }

    private static void Tell(PlayedMonth month)
    {
        var (calendar, wallet) = (month.Calendar, MoneyDataController.Instance);
        var session = calendar.Sessions[^1];
        var firsts = calendar.Firsts.Where(first => first.Session == session.Number).ToArray();
        var news = month.Session == 1
            ? string.Join("\n    ", firsts.Select(static first => string.Create(CultureInfo.InvariantCulture, $"{first.Minute,5:F1} min  {first.Kind} {first.What}")))
            : string.Join(", ", firsts.GroupBy(static first => first.Kind).Select(static kind => $"{kind.Key} {string.Join(' ', kind.Select(static first => first.What))}"));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"Day {session.Day,4:F1}  {firsts.Length,2} new  gold {(double)wallet.GetTotalGold():0.0e0} (+{(double)wallet.GetGoldPerSecond():0.0e0}/s)  hearts {(double)wallet.GetTotalHeart():0.0e0}  quest {LocalUserInfo.Instance.Quest.questId}  {news}"));
        Console.WriteLine($"          {string.Join(", ", month.Spent.OrderByDescending(static one => one.Value).Select(static one => $"{one.Key} {one.Value:F0} s"))}");
    }

    private static void Sum(CalendarOfFirsts calendar)
    {
        Timing.Print("Longest time without anything new in the first hour", 8, calendar.LongestPause(60), "min");
        Timing.Print("Fewest new things in a session of the first two weeks (2)", Fewest(1, 56), "");
        Timing.Print("Fewest new things in a later session (1)", Fewest(57, int.MaxValue), "");
        Timing.Print("The last lamp is lit on day (8 to 14)", calendar.DayWhen("place", $"{CSVDataManager.Instance.TravelAreaDataList[^1].id}") ?? double.NaN, "");

        double Fewest(int from, int to) => calendar.Sessions.Where(session => session.Number >= from && session.Number <= to).Select(session => (double)calendar.CountIn(session.Number)).DefaultIfEmpty(double.NaN).Min();
    }
}
