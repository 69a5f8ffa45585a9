using System.Globalization;

namespace Tindra.Measure;

/// <summary>The first hour from an empty folder: when each thing is there for the first time, and how long each quest takes.</summary>
internal static class FirstHour
{
    private const int Minute = 60;

    /// <param name="minutes">To play.</param>
    /// <param name="who">A "reader", who follows the hand and then the line about the main quest, and reads; or a "newcomer", who sees the screen and touches what calls.</param>
    /// <param name="seed">Of all chances.</param>
    public static void Print(int minutes, string who, int seed)
    {
        var game = new TestGame(seed: seed) { Frame = 0.1 };
        var (calendar, quests) = (new CalendarOfFirsts(), new QuestDiary());
        game.Boot();
        calendar.Begin(game);
        var start = game.Host.Time;
        var gift = double.NaN;
        game.Stepped += () =>
        {
            if (!GamePlayManager.Instance.Alive() || LocalUserInfo.Instance is not { IsLoaded: true } save)
            {
                return;
            }

            calendar.Look(game);
            quests.Look(game);
            if (double.IsNaN(gift) && save.Traveler.Travelers.Exists(static friend => friend.hlv > 0 || friend.hexp > 0))
            {
                gift = (game.Host.Time - start) / Minute;
                calendar.Note(game, "gift", "1");
            }

            for (var page = 1; page <= ConstantValue.TUTORIAL_DECO_END; page++)
            {
                if (save.IsClearedTutorial(page))
                {
                    calendar.Note(game, "lesson", page.ToString(CultureInfo.InvariantCulture));
                }
            }
        };
        try
        {
            if (who is "newcomer" or "careful")
            {
                // TOUCHES names a file that tells every touch.
                using var log = Environment.GetEnvironmentVariable("TOUCHES") is { } file ? new StreamWriter(file) : null;
                using var player = new Newcomer(game, seed) { IsReader = who is "careful", Told = touch => log?.WriteLine(touch) };
                player.Play(minutes * Minute);
            }
            else
            {
                new Reader(game, calendar).Play(minutes * Minute);
            }
        }
        catch (Exception trouble)
        {
            Console.WriteLine($"!! {trouble.GetType().Name} {trouble.Message}");
        }

        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{who} {seed}: first gift {gift:F1}, first letter {calendar.Firsts.FirstOrDefault(static first => first.Kind == "letter").Minute:F1}, longest pause {calendar.LongestPause(minutes):F1}"));
        foreach (var (quest, next) in quests.Entries.Zip(quests.Entries.Skip(1).Select(static next => (double?)next.Came).Append(null)))
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  quest {quest.Id,2} {quest.Kind,-24} {quest.Count,4}/{quest.Target,-4} came {quest.Came * 1440,5:F1}  took {(quest.Done - quest.Came) * 1440,5:F1}  reward lay {(next - quest.Done) * 1440,5:F1}"));
        }

        foreach (var kind in calendar.Firsts.Where(static first => first.Kind is not ("badge" or "idea" or "find" or "wish" or "wardrobe")).GroupBy(static first => first.Kind))
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {kind.Key,-9} {string.Join("  ", kind.Select(static first => string.Create(CultureInfo.InvariantCulture, $"{first.What} {first.Minute:F1}")))}"));
        }
    }
}
