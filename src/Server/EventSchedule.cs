using System.Text.Json.Nodes;

namespace Tindra.Server;

/// <param name="Id">The event.</param>
/// <param name="Type">Its kind of play.</param>
/// <param name="FirstDay">Days from the player's own first one to its first begin.</param>
/// <param name="Packages">Entries of the shop that belong to it.</param>
public sealed record ScheduledEvent(int Id, Event_Game_Type Type, int FirstDay, params int[] Packages);

/// <summary>
/// Events that come, stay, go and come again, by each player's own calendar: nobody is in the middle of one on the first evening, and everybody has the whole time.
/// The run's number tells the game to start it afresh.
/// </summary>
/// <param name="Days">Length of a run.</param>
/// <param name="Pause">Days until the next one.</param>
public sealed record EventSchedule(int Days, int Pause, params ScheduledEvent[] Events)
{
    /// <summary>How often a player may buy an event's package in one run.</summary>
    private const int PackageLimit = 1;

    /// <summary>Two weeks with the one, two with both, two with the other.</summary>
    public static EventSchedule Usual { get; } = new(
        28,
        14,
        new ScheduledEvent(1, Event_Game_Type.Puzzle, 2, 31),
        new ScheduledEvent(2, Event_Game_Type.MagicPot, 16, 32, 33));

    /// <summary>The runs that this moment lies in: the begin belongs to a run, the end does not.</summary>
    /// <param name="since">When the player first came; nothing for somebody of whom nothing is known yet.</param>
    internal void Tell(DateTime now, DateTime? since, JsonObject reply)
    {
        var (runs, packages) = (new JsonArray(), new JsonArray());
        reply["event_info"] = runs;
        reply["eventpackage_info"] = packages;
        foreach (var visit in Events)
        {
            if (since?.Date.AddDays(visit.FirstDay) is not { } first || now < first)
            {
                continue;
            }

            var run = (int)((now - first).TotalDays / (Days + Pause));
            var begin = first.AddDays((double)run * (Days + Pause));
            if (now >= begin.AddDays(Days))
            {
                continue;
            }

            runs.Add((JsonNode)new JsonObject { ["event_idx"] = run + 1, ["event_id"] = visit.Id, ["type"] = (int)visit.Type, ["begin_date"] = GameServer.Text(begin), ["end_date"] = GameServer.Text(begin.AddDays(Days)) });
            foreach (var package in visit.Packages)
            {
                packages.Add((JsonNode)new JsonObject
                {
                    ["package_idx"] = ((run + 1) * 1000) + package,
                    ["event_id"] = visit.Id,
                    ["package_id"] = package,
                    ["max_count"] = PackageLimit,
                    ["begin_date"] = GameServer.Text(begin),
                    ["end_date"] = GameServer.Text(begin.AddDays(Days)),
                });
            }
        }
    }
}
