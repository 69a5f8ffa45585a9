using System.Globalization;

namespace Tindra.Driver;

/// <summary>
/// Writes down when something is there for the first time: a place, a guest, a landmark, a letter, room for something to wear, a piece or a ground of the island,
/// an idea, a thing, a camp level, a talent, a badge, a wish in the line of the main quest that has come true, a feature.
/// </summary>
public sealed class CalendarOfFirsts
{
    // There is only one, and it is there when it stands.
    private const int WhaleFountain = 30;

    // Each quest of the chain asks for something of its own. What comes after this one repeats itself.
    private const int LastOwnQuest = 40;

    private readonly HashSet<string> _known = [];
    private readonly List<First> _firsts = [];
    private readonly List<Session> _sessions = [];
    private double _begin, _before, _nextLook;

    public IReadOnlyList<First> Firsts => _firsts;

    public IReadOnlyList<Session> Sessions => _sessions;

    /// <summary>Minutes of play so far.</summary>
    public double Played => _sessions.Count == 0 ? 0 : _sessions[^1].End;

    private static LocalUserInfo Save => LocalUserInfo.Instance;

    /// <summary>The player sits down. What came while nobody was here belongs to this session.</summary>
    public void Begin(TestGame game)
    {
        (_before, _begin, _nextLook) = (Played, game.Host.Time, 0);
        _sessions.Add(new Session(_sessions.Count + 1, DayOf(game), _before, _before));
    }

    /// <summary>Once a second is enough.</summary>
    public void Look(TestGame game)
    {
        if (game.Host.Time < _nextLook)
        {
            return;
        }

        _nextLook = game.Host.Time + 1;
        _sessions[^1] = _sessions[^1] with { End = _before + (game.Host.Time - _begin) / 60 };
        var tables = CSVDataManager.Instance;
        foreach (var area in Save.Travel.TravelAreaList.Where(static area => area.isOpen))
        {
            Note(game, "place", area.id);
        }

        foreach (var traveler in Save.Traveler.Travelers)
        {
            Note(game, "guest", traveler.id);
            foreach (var (part, level) in tables.GetTravelerData(traveler.id)!.WardrobeLevels())
            {
                if (level > 0 && level <= traveler.hlv)
                {
                    Note(game, "wardrobe", $"{traveler.id} {part}");
                }
            }

            for (var letter = 0; letter < traveler.letters.Count; letter++)
            {
                if (traveler.letters[letter] != 0)
                {
                    Note(game, "letter", traveler.id * 10 + letter + 1);
                }
            }
        }

        Save.Landmark.LandmarkInventory.ForEach(landmark => Note(game, "landmark", landmark.link));
        foreach (var piece in Save.DecoObjectInventory.listObject.Where(static piece => piece.id != WhaleFountain || piece.isBuild))
        {
            Note(game, "piece", piece.id);
        }

        NoteLevels(game, "piece", "land ", Save.DecoObjectInventory.level);
        foreach (var ground in Save.DecoObjectInventory.listTheme.Skip(1))
        {
            Note(game, "piece", $"ground {ground}");
        }

        foreach (var thing in Save.Inventory.list.Where(static thing => thing.cnt > 0))
        {
            if (thing.id is > 10000 and <= 20000)
            {
                Note(game, "find", thing.id);
            }
            else if (thing.id is > 20000 and <= 30000)
            {
                Note(game, "wear", thing.id);
            }
            else if (thing.id is > 40000 and <= 50000)
            {
                Note(game, "idea", thing.id);
            }
        }

        NoteLevels(game, "wish", "", Math.Min(Save.Quest.questId - 1, LastOwnQuest));
        NoteLevels(game, "camp", "", Save.BaseCamp.envLevel);
        foreach (var talent in Save.BaseCamp.talentDatas.Where(static talent => talent.level > 0))
        {
            Note(game, "talent", (int)talent.talentType);
        }

        // A badge is won when its present is taken.
        foreach (var chain in Save.Achievement.Achivements)
        {
            NoteLevels(game, "badge", $"{chain.questType} ", chain.step + (chain.isRewardComplete ? 1 : 0));
        }
    }

    public void Note(TestGame game, string kind, string what)
    {
        if (_known.Add($"{kind} {what}"))
        {
            _firsts.Add(new First(_sessions[^1].Number, DayOf(game), _before + (game.Host.Time - _begin) / 60, kind, what));
        }
    }

    /// <summary>The longest time without anything new, in minutes.</summary>
    /// <param name="minutes">Of play, from the first touch.</param>
    public double LongestPause(double minutes)
    {
        var times = _firsts.Select(static first => first.Minute).Where(minute => minute <= minutes).Order().Prepend(0).Append(Math.Min(minutes, Played)).ToArray();
        return times.Skip(1).Zip(times, static (next, one) => next - one).Max();
    }

    /// <summary>Days since the first touch.</summary>
    public static double DayOf(TestGame game) => (game.Clock.UtcNow - PlayedMonth.FirstTouch).TotalDays;

    /// <summary>New things that are no number.</summary>
    public int CountOwnIn(int session) => _firsts.Count(first => first.Session == session && !first.IsLevel);

    public int CountIn(int session) => _firsts.Count(first => first.Session == session);

    /// <summary>Days from the first touch; null while it is not there.</summary>
    public double? DayWhen(string kind, string what) => _firsts.Find(first => first.Kind == kind && first.What == what) is { Session: > 0 } first ? first.Day : null;

    private void NoteLevels(TestGame game, string kind, string what, int last)
    {
        for (var level = 1; level <= last; level++)
        {
            Note(game, kind, $"{what}{level}");
        }
    }

    private void Note(TestGame game, string kind, int what) => Note(game, kind, what.ToString(CultureInfo.InvariantCulture));

    /// <param name="Session">1 for the first evening.</param>
    /// <param name="Day">Days since the first touch.</param>
    /// <param name="Minute">Of play.</param>
    public readonly record struct First(int Session, double Day, double Minute, string Kind, string What)
    {
        /// <summary>More of what was there: levels of the camp, and steps of an achievement.</summary>
        public bool IsLevel => Kind is "camp" or "badge";
    }

    /// <param name="Start">Minutes of play before it.</param>
    public readonly record struct Session(int Number, double Day, double Start, double End);
}
