using System.Text.Json.Nodes;

namespace Tindra.Server;

/// <param name="Id">The event.</param>
/// <param name="Type">Its kind of play.</param>
/// <param name="Packages">Entries of the shop that belong to it.</param>
public sealed record ScheduledEvent(int Id, Event_Game_Type Type, params int[] Packages);

/// <summary>Events that begin anew again and again, all together. The run's number tells the game to start them afresh.</summary>
/// <param name="First">Begin of run 1 (UTC).</param>
/// <param name="Days">Length of a run.</param>
public sealed record EventSchedule(DateTime First, int Days, params ScheduledEvent[] Events)
{
    /// <summary>How often a player may buy an event's package in one run.</summary>
    private const int PackageLimit = 1;

    public static EventSchedule Usual { get; } = new(
        new DateTime(2025, 1, 6),
        14,
        new ScheduledEvent(1, Event_Game_Type.Puzzle, 31),
        new ScheduledEvent(2, Event_Game_Type.MagicPot, 32, 33));

    /// <summary>The run that this moment lies in: its begin belongs to it, its end to the next.</summary>
    internal void Tell(DateTime now, JsonObject reply)
    {
        var (runs, packages) = (new JsonArray(), new JsonArray());
        reply["event_info"] = runs;
        reply["eventpackage_info"] = packages;
        if (now < First)
        {
            return;
        }

        var run = (int)((now - First).TotalDays / Days);
        var (begin, end) = (GameServer.Text(First.AddDays((double)run * Days)), GameServer.Text(First.AddDays((run + 1.0) * Days)));
        foreach (var running in Events)
        {
            runs.Add((JsonNode)new JsonObject
            {
                ["event_idx"] = run + 1,
                ["event_id"] = running.Id,
                ["type"] = (int)running.Type,
                ["begin_date"] = begin,
                ["end_date"] = end,
            });
            foreach (var package in running.Packages)
            {
                packages.Add((JsonNode)new JsonObject
                {
                    ["package_idx"] = ((run + 1) * 1000) + package,
                    ["event_id"] = running.Id,
                    ["package_id"] = package,
                    ["max_count"] = PackageLimit,
                    ["begin_date"] = begin,
                    ["end_date"] = end,
                });
            }
        }
    }
}
