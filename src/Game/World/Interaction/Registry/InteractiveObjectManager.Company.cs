using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Nobody looks at a place and finds it empty, however few travelers there are: behind the player's back somebody has gone there, and two more to the place that will stand in the middle of the picture.</summary>
public partial class InteractiveObjectManager
{
    /// <summary>Seconds of game time until nobody remembers who was where.</summary>
    private const double Forgotten = 45;

    /// <summary>So many seconds after a place has left the picture nobody leaves it.</summary>
    private const double Noticed = 0.25;

    /// <summary>From farther away nobody sees a traveler come or go. A place that the player looks at is 64 away.</summary>
    private const float Recognized = 80;

    /// <summary>So many seconds nobody has looked round yet in a place that glides into the picture.</summary>
    private const double Arriving = 1.2;

    /// <summary>A place gives its last traveler only to another that is so much nearer to being seen.</summary>
    private const float Nearer = 8;

    /// <summary>Seconds of game time until somebody who was in the middle of the picture may be met in the next place, where others are already.</summary>
    private const double Spared = 10;

    /// <summary>The same for whoever was only somewhere in the picture.</summary>
    private const double Passed = 1;

    /// <summary>So many seconds the picture still glides on.</summary>
    private const float Gliding = 0.8f;

    /// <summary>World units a second. Below the lower speed the player looks at something, above the higher one the picture has jumped.</summary>
    private const float Resting = 10, Jumping = 200;

    /// <summary>So many make a place look lived in.</summary>
    private const int Lively = 3;

    /// <summary>When a traveler came to a group for the last time.</summary>
    private readonly Dictionary<(int Actor, int Group), double> _visits = [];

    /// <summary>How far the picture has to move until it shows who is in a group; 0 while it does.</summary>
    private readonly Dictionary<int, float> _unseen = [];

    private readonly HashSet<int> _inPicture = [];

    /// <summary>Since when the picture has shown who is in a group.</summary>
    private readonly Dictionary<int, double> _seenSince = [];

    /// <summary>When a group left the picture.</summary>
    private readonly Dictionary<int, double> _lastSeen = [];

    /// <summary>When the player last looked at what was in the middle of the picture.</summary>
    private readonly Dictionary<int, double> _lastLookedAt = [];

    private readonly List<int> _awaitsPlayer = [];

    /// <summary>The group that will stand in the middle of the picture.</summary>
    private int _middle;

    private (Vector3 Position, double Time) _lastLook = (default, double.NegativeInfinity);
    private double _looksAgain = double.PositiveInfinity;

    /// <summary>Groups that run are many: all that lie ahead. Here it counts what the picture shows, or is about to show.</summary>
    private void LookAround(Vector3 forward, Vector3 position, Vector3 up, float tall, float wide)
    {
        if (!IsInitialized)
        {
            return;
        }

        var now = TimeManager.Instance.time;
        var aside = Vector3.Normalize(Vector3.Cross(up, forward));
        var above = Vector3.Cross(forward, aside);
        // The ground lies flat, so it is lower in the picture than wide.
        var flat = new Vector2(above.X, above.Z).Length();
        FindMiddle(forward, position, now);
        _awaitsPlayer.Clear();
        foreach (var area in _navGroupAreas.Values)
        {
            var (group, way) = (area.navGroupId, area.position - position);
            var ahead = Vector3.Dot(way, forward);
            var outside = ahead < 0 ? float.PositiveInfinity : MathF.Max(Outside(aside, wide, area.range), Outside(above, tall, area.range * flat));
            if (outside <= 0)
            {
                _inPicture.Add(group);
            }
            else if (_inPicture.Remove(group))
            {
                _lastSeen[group] = now;
            }

            var unseen = _unseen[group] = MathF.Max(0, MathF.Max(outside, ahead - area.range - Recognized));
            if (unseen > 0)
            {
                _seenSince[group] = double.PositiveInfinity;
                _awaitsPlayer.Add(group);
                continue;
            }

            _seenSince[group] = Math.Min(now, _seenSince.GetValueOrDefault(group, now));
            if (now - _seenSince[group] < Arriving)
            {
                // Before all others.
                _awaitsPlayer.Insert(0, group);
            }

            float Outside(Vector3 axis, float angle, float range) => MathF.Abs(Vector3.Dot(way, axis)) - ahead * MathF.Tan(angle * MathF.PI / 360) - range;
        }

        foreach (var group in _awaitsPlayer)
        {
            FindCompany(group, now);
        }

        if (_awaitsPlayer.Contains(_middle))
        {
            FindMore(_middle, now);
        }

        _looksAgain = now + Noticed;
    }

    private void FindMiddle(Vector3 forward, Vector3 position, double now)
    {
        var speed = (position - _lastLook.Position) / (float)(now - _lastLook.Time);
        // After a rest, or in the same moment, there is none.
        speed = speed.LengthSquared() < Jumping * Jumping ? speed : default;
        _lastLook = (position, now);
        var nearest = float.PositiveInfinity;
        foreach (var area in _navGroupAreas.Values)
        {
            var way = area.position - position - speed * Gliding;
            var aside = (way - forward * Vector3.Dot(way, forward)).LengthSquared();
            if (aside < nearest && GetEmptyWanderingPoint(area.navGroupId) != 0)
            {
                (_middle, nearest) = (area.navGroupId, aside);
            }
        }

        if (speed.LengthSquared() < Resting * Resting)
        {
            _lastLookedAt[_middle] = now;
        }
    }

    /// <summary>The picture may have jumped: whoever could have come was in the last one until then.</summary>
    private void LookAgain(double now)
    {
        if (now < _looksAgain)
        {
            return;
        }

        _looksAgain = double.PositiveInfinity;
        foreach (var (group, since) in _seenSince)
        {
            if (since <= now && now - since < Arriving)
            {
                FindCompany(group, now);
                if (group == _middle)
                {
                    FindMore(group, now);
                }
            }
        }
    }

    private int CompanyIn(int group)
    {
        var count = 0;
        foreach (var actor in ListOf(_navGroupActors, group))
        {
            count += TakesPart(actor) ? 1 : 0;
        }

        return count;
    }

    /// <summary>Until the place looks lived in, or nobody can be spared. Half of all friends are always somewhere else.</summary>
    private void FindMore(int group, double now)
    {
        var most = Math.Min(Lively, _actors.Count / 2);
        // Whoever finds no room there goes on to another place.
        for (var before = 0; CompanyIn(group) is var count && count > before && count < most && FindCompany(group, now, Lively); before = count)
        {
        }
    }

    /// <param name="group">The place.</param>
    /// <param name="now">Game time.</param>
    /// <param name="enough">So many need nobody else. After the first one only those come whom the player has not looked at just now, or who stand in a crowd.</param>
    /// <returns>Somebody has come.</returns>
    private bool FindCompany(int group, double now, int enough = 1)
    {
        // A place that is still closed is in the picture, too, but has no ground yet.
        if (group == ConstantValue.DECO_ISLAND_GROUP_ID || GetEmptyWanderingPoint(group) == 0 || CompanyIn(group) >= enough)
        {
            return false;
        }

        // The camera may still be on its way there.
        var lookedAt = CameraManager.CheckInstance && CameraManager.Instance.targetViewController is { IsTargetView: true } view ? view.targetActor : null;
        var (next, best) = ((BaseActor?)null, (double.PositiveInfinity, double.PositiveInfinity));
        foreach (var actor in _actors)
        {
            var from = actor.CurNavGroupId;
            var isInPicture = _inPicture.Contains(from);
            var seen = isInPicture ? now : _lastSeen.GetValueOrDefault(from, double.NegativeInfinity);
            // Whoever does something on its way is at a gate, perhaps in the air.
            var isCrossing = _transportingActors.Contains(actor) && actor.ActionCommands.Count > 0;
            // At the far end of the picture nobody misses anybody, if there is nobody else.
            var isMissed = isInPicture ? _unseen[from] == 0 : now - seen < Noticed;
            var isSpared = enough == 1 || from != group && (now - seen > Passed && now - _lastLookedAt.GetValueOrDefault(from, double.NegativeInfinity) > Spared || ListOf(_navGroupActors, from).Count > enough);
            if (from == ConstantValue.DECO_ISLAND_GROUP_ID || isCrossing || isMissed || actor == lookedAt || Tutor.IsSought(actor) || !isSpared || IsNeeded(from))
            {
                continue;
            }

            // Whoever nobody remembers goes first, and of these whoever has never been there; otherwise whoever has been out of sight for longest.
            var rank = (now - seen > Forgotten ? double.NegativeInfinity : seen, _visits.GetValueOrDefault((actor.actorId, group), double.NegativeInfinity));
            if (rank.CompareTo(best) < 0)
            {
                (next, best) = (actor, rank);
            }
        }

        if (next is null)
        {
            return false;
        }

        next.Reset();
        ArrivedNavGroupActor(next, group);
        next.Resume(group);
        return true;

        bool IsNeeded(int from) => _unseen.GetValueOrDefault(from, float.PositiveInfinity) < _unseen[group] + Nearer && ListOf(_navGroupActors, from).Count <= enough;
    }
}
