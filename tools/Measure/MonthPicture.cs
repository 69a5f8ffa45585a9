/*
 * Draws a calendar of firsts as a PNG by building a page of plain blocks and texts in a host of
 * its own. Columns follow the session numbers, which count from 1, and rows follow the order of
 * Kinds. Under the rows, each session gets a stacked bar of its own firsts and the remaining ones.
 * All blocks are added before the last step, after which the page is turned into a picture.
 */
using System.Globalization;
using Tindra.Content;
using static Tindra.Content.Kit;

namespace Tindra.Measure;

/// <summary>The calendar of firsts, drawn: a column for each session, a row for each kind, and below how much was new.</summary>
internal static class MonthPicture
{
    /// <summary>
    /// The values depend on each other: 14 kinds of 67 end at 90 + 938 = 1028, and the tallest
    /// stack below, 60 + 90, begins at 1180 - 150 = 1030. Another kind needs a lower Foot or a
    /// smaller Row.
    /// </summary>
    private const float Left = 210, Top = 90, Row = 67, Foot = 1180;

    private static readonly (string Kind, Color Color)[] Kinds =
    [
        ("place", Theme.Alert), ("camp", Theme.PaperEdge), ("guest", Theme.Blue), ("landmark", Theme.Ad), ("letter", Theme.Income),
        ("wear", Theme.Good), ("idea", Theme.Buy), ("piece", Theme.InkSoft), ("wardrobe", Theme.Good), ("find", Theme.Buy), ("wish", Theme.Blue), ("talent", Theme.Sand), ("badge", Theme.PaperEdge), ("feature", Theme.Ink),
    ];

    public static byte[] Draw(CalendarOfFirsts calendar)
    {
        using var host = new Host(new HostOptions { Content = [typeof(Kit).Assembly], Clock = new ManualClock(DateTime.UnixEpoch), Seed = 1 });
        var page = host.Scenes.Add(new SceneObject("Canvas", new Canvas()));
        host.Step(1 / 60.0);
        var width = host.Device.View.X;
        // Max keeps the divisor from being zero when there are no sessions.
        var step = (width - Left - 30) / Math.Max(1, calendar.Sessions.Count);
        for (var kind = 0; kind < Kinds.Length; kind++)
        {
            var (name, color) = Kinds[kind];
            Write(name, 110, Top + kind * Row + Row / 2, 24);
            Block(0, Top + kind * Row + Row - 1, width, 1, Theme.PaperEdge);
            foreach (var firsts in calendar.Firsts.Where(first => first.Kind == name).GroupBy(static first => first.Session))
            {
                // One first is 17 high, two are 24; from seven on, 10 + 49 = 59 reaches the limit
                // of Row - 8.
                var height = Math.Min(Row - 8, 10 + firsts.Count() * 7);
                Block(Left + (firsts.Key - 1) * step, Top + (kind + 1) * Row - 6 - height, Math.Max(2, step - 1), height, color);
            }
        }

        foreach (var session in calendar.Sessions)
        {
            // What is new stands on what is only more.
            var (own, levels) = (calendar.CountOwnIn(session.Number), calendar.CountIn(session.Number) - calendar.CountOwnIn(session.Number));
            var (x, wide) = (Left + (session.Number - 1) * step, Math.Max(2, step - 1));
            // The lower part stops growing at six firsts, the upper at nine. A session without any
            // of its own still gets a block of 8, in the alert color.
            float low = Math.Min(60, levels * 10), high = own == 0 ? 8 : Math.Min(90, own * 10);
            Block(x, Foot - low, wide, low, Theme.PaperEdge);
            Block(x, Foot - low - high, wide, high, own == 0 ? Theme.Alert : Theme.Good);
            // Counts four sessions as a day, so sessions 1, 5 and 9 are labeled 1, 2 and 3. From
            // 40 sessions on only every fifth day is labeled: sessions 1, 21 and 41 give 1, 6 and
            // 11.
            if (session.Number % 4 == 1 && (session.Number / 4 % 5 == 0 || calendar.Sessions.Count < 40))
            {
                Write((session.Number / 4 + 1).ToString(CultureInfo.InvariantCulture), Left + (session.Number - 0.5f) * step, Foot + 30, 22);
            }
        }

        Write("Day", 110, Foot + 30, 24);
        Write("When something is there for the first time", width / 2, 44, 32);
        host.Step(1 / 60.0);
        return ScreenPicture.ToPng(host, ground: Theme.Paper);

        void Block(float x, float y, float across, float down, Color color) => page.Add(Plain(color, across, down, 1).Pinned(Align.UpperLeft, x, y));

        // Takes the middle of the text's 600 by 40 box, whereas Block takes the upper left corner.
        void Write(string text, float x, float y, int size) => page.Add(Text(text, Font.Title, size, Theme.Ink).Sized(600, 40).Pinned(Align.UpperLeft, x - 300, y - 20));
    }
}
