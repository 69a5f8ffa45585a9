using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Nobody looks at a place and finds it empty, however few travelers there are: behind the player's back somebody has gone there.</summary>
public partial class InteractiveObjectManager
{
    /// <summary>Seconds of game time until nobody remembers who was where.</summary>
    private const double Forgotten = 45;

    /// <summary>When a traveler came to a group for the last time.</summary>
    private readonly Dictionary<(int Actor, int Group), double> _visits = [];

    /// <summary>When a group was on the screen for the last time.</summary>
    private readonly Dictionary<int, double> _seen = [];

    /// <summary>Groups that run are many: all that lie ahead. Here it counts what the picture shows.</summary>
    private void LookAround(Vector3 forward, Vector3 position, Vector3 up, float tall, float wide)
    {
        var now = TimeManager.Instance.time;
        var aside = Vector3.Normalize(Vector3.Cross(up, forward));
        var above = Vector3.Cross(forward, aside);
        foreach (var area in _navGroupAreas.Values)
        {
            var way = area.position - position;
            var ahead = Vector3.Dot(way, forward);
            if (ahead < 0 || Beyond(Vector3.Dot(way, aside), wide) || Beyond(Vector3.Dot(way, above), tall))
            {
                continue;
            }

            if (now - _seen.GetValueOrDefault(area.navGroupId, double.NegativeInfinity) > LodInterval)
            {
                FindCompany(area.navGroupId, now);
            }

            _seen[area.navGroupId] = now;

            bool Beyond(float distance, float angle) => MathF.Abs(distance) > ahead * MathF.Tan(angle * MathF.PI / 360) + area.range;
        }
    }

    private void FindCompany(int group, double now)
    {
        if (!IsInitialized || group == ConstantValue.DECO_ISLAND_GROUP_ID || ListOf(_navGroupActors, group).Exists(TakesPart))
        {
            return;
        }

        var (next, since) = ((BaseActor?)null, double.PositiveInfinity);
        foreach (var actor in _actors)
        {
            var from = actor.CurNavGroupId;
            // Whoever does something on its way is at a gate, perhaps in the air.
            var isCrossing = _transportingActors.Contains(actor) && actor.ActionCommands.Count > 0;
            var isFree = from != ConstantValue.DECO_ISLAND_GROUP_ID && !isCrossing && now - _seen.GetValueOrDefault(from, double.NegativeInfinity) > Forgotten;
            // Whoever has never been there goes first.
            var last = _visits.GetValueOrDefault((actor.actorId, group), double.NegativeInfinity);
            if (isFree && last < since)
            {
                (next, since) = (actor, last);
            }
        }

        if (next is not null)
        {
            next.Reset();
            ArrivedNavGroupActor(next, group);
            next.Resume(group);
        }
    }
}
