using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Who is in which group, and which groups run.</summary>
public partial class InteractiveObjectManager
{
    // A group that was out of view for so many seconds of game time is found with everybody in new places.
    private const float _suffleActorTime = 60;
    private const int FewPoints = 2;

    private readonly List<int> _intersectedGroups = [];
    private readonly HashSet<int> _currentActivatedGroups = [];
    private readonly Dictionary<int, double> _suffleGroupTimes = [];
    private readonly List<int> _leavingGroups = [];

    /// <summary>The travelers have been dealt out: whoever comes from now on finds a place by himself.</summary>
    public bool IsInitialized { get; private set; }

    /// <summary>Once, when every controller has read the save: deals the travelers out to the groups and lets all of them run.</summary>
    public void PostInitialized()
    {
        _ReconstructCameraArea();
        DealOut();
        foreach (var (group, actors) in _fixedGroupActor)
        {
            actors.ForEach(actor => ArrivedNavGroupActor(actor, group));
        }

        foreach (var actor in _VIPActors.ToArray())
        {
            if (_wanderingSpots.TryGetValue(actor.actorId, out var spots) && spots.Count > 0)
            {
                ArrivedNavGroupActor(actor, spots[0].CurNavGroupId);
            }
        }

        foreach (var area in _wanderingAreas)
        {
            _intersectedGroups.AddOnce(area.groupIndex);
        }

        UpdateActivateNavGroup(_intersectedGroups);
        StartCheckActorLOD(0);
        IsInitialized = true;
        if (CameraManager.CheckInstance && CameraManager.Instance.mainCamera is { } camera && camera.Alive())
        {
            // Nobody has seen anything yet: now everybody may stand anywhere.
            var eye = camera.Object;
            LookAround(eye.Forward, eye.Position, eye.Up, camera.FieldOfView, Camera.WiderAngle(camera.FieldOfView));
        }
    }

    /// <summary>The traveler belongs to that group from now on, and runs or rests with it.</summary>
    public void ArrivedNavGroupActor(BaseActor actor, int to)
    {
        var from = actor.CurNavGroupId;
        if (!_transportingActors.Remove(actor) && to == from)
        {
            return;
        }

        ListOf(_navGroupActors, from).Remove(actor);
        ListOf(_navGroupActors, to).AddOnce(actor);
        ListOf(_interactiveObjects, from).Remove(actor);
        ListOf(_interactiveObjects, to).AddOnce(actor);
        if (ListOf(_wanderingActors, from).Remove(actor))
        {
            ListOf(_wanderingActors, to).AddOnce(actor);
        }

        _visits[(actor.actorId, to)] = TimeManager.Instance.time;
        actor.SetCurrentNavGroupId(to);
        if (_currentActivatedGroups.Contains(to))
        {
            actor.Resume();
        }
        else
        {
            actor.Pause();
        }
    }

    /// <summary>Exactly these groups run.</summary>
    public void UpdateActivateNavGroup(List<int> activatedGroups)
    {
        var now = TimeManager.Instance.time;
        foreach (var group in activatedGroups)
        {
            if (_currentActivatedGroups.Add(group))
            {
                Resume(group, IsDueForSuffle(group, now));
            }
        }

        _leavingGroups.Clear();
        foreach (var group in _currentActivatedGroups)
        {
            if (!activatedGroups.Contains(group))
            {
                _leavingGroups.Add(group);
            }
        }

        foreach (var group in _leavingGroups)
        {
            _currentActivatedGroups.Remove(group);
            _suffleGroupTimes[group] = now + _suffleActorTime;
            Pause(group);
        }
    }

    /// <param name="suffle">Everybody is put in a new place first.</param>
    public void Resume(int groupId, bool suffle)
    {
        if (!_navGroupActors.TryGetValue(groupId, out var group))
        {
            return;
        }

        // Newcomers are filed here before they have arrived.
        var actors = group.FindAll(TakesPart);
        actors.ForEach(static actor => actor.Resume());
        var spots = ListOf(_navGroupSpots, groupId).ToArray();
        if (suffle)
        {
            Suffle(groupId, actors, spots);
        }

        foreach (var actor in actors)
        {
            if (!actor.IsInteractable || actor.ActionCommands.Count > 0)
            {
                continue;
            }

            if (actor.MoveCommands.Count == 0)
            {
                actor.PlayWandering();
            }
            else
            {
                actor.StartMove();
            }
        }

        ListOf(_interactiveObjects, groupId).Sort(static (one, other) => other.InteractionObejctType.CompareTo(one.InteractionObejctType));
        foreach (var spot in spots)
        {
            spot.Resume();
        }
    }

    public void Pause(int groupId)
    {
        foreach (var actor in ListOf(_navGroupActors, groupId).ToArray())
        {
            actor.Pause();
        }

        foreach (var spot in ListOf(_navGroupSpots, groupId).ToArray())
        {
            spot.Pause();
        }
    }

    /// <summary>Somebody looks at the group although no camera test has found it: everybody there is drawn in full.</summary>
    public void ForceLODLevel(int forceGroupId)
    {
        if (_suffleGroupTimes.TryGetValue(forceGroupId, out var due) && !_currentActivatedGroups.Contains(forceGroupId))
        {
            var now = TimeManager.Instance.time;
            if (due <= now)
            {
                _suffleGroupTimes[forceGroupId] = now + _suffleActorTime;
            }

            Resume(forceGroupId, due <= now);
        }

        foreach (var actor in ListOf(_navGroupActors, forceGroupId))
        {
            actor.ForceLODLevel(-1);
        }
    }

    private bool TakesPart(BaseActor actor) => _actors.Contains(actor) || actor is VIPActor vip && _VIPActors.Contains(vip);

    private void Suffle(int groupId, List<BaseActor> actors, BaseSpot[] spots)
    {
        actors.Shuffle();
        var wandering = ListOf(_wanderingActors, groupId);
        wandering.ForEach(ReleaseWanderingPoint);
        wandering.Clear();
        foreach (var spot in spots)
        {
            if (spot.IsInteractable)
            {
                spot.Resume(actors);
            }
        }

        foreach (var actor in actors)
        {
            actor.Resume(groupId);
        }
    }

    /// <summary>The first time always; later only after a long absence.</summary>
    private bool IsDueForSuffle(int group, double now)
    {
        if (_suffleGroupTimes.TryGetValue(group, out var due))
        {
            return due <= now;
        }

        _suffleGroupTimes.Add(group, now + _suffleActorTime);
        return true;
    }

    /// <summary>Fills the groups in the order of their areas, each as full as the others. The last one takes whoever is left.</summary>
    private void DealOut()
    {
        var (groups, points, total) = (new List<int>(), new Dictionary<int, int>(), 0);
        foreach (var area in _wanderingAreas)
        {
            // Nobody goes to the island uninvited.
            var count = area.groupIndex == ConstantValue.DECO_ISLAND_GROUP_ID ? 0 : area.WanderingPointCount;
            groups.AddOnce(area.groupIndex);
            points[area.groupIndex] = points.GetValueOrDefault(area.groupIndex) + count;
            total += count;
        }

        if (groups.Count == 0)
        {
            return;
        }

        var guests = _actors.FindAll(actor => !_fixedGroupActor.Values.Any(fixedOnes => fixedOnes.Contains(actor)));
        guests.Shuffle();
        var (ratio, at) = (guests.Count / (float)total, 0);
        foreach (var actor in guests)
        {
            ArrivedNavGroupActor(actor, groups[at]);
            var (room, here) = (points[groups[at]], ListOf(_navGroupActors, groups[at]).Count);
            if (at < groups.Count - 1 && (room - here < FewPoints || Math.Clamp(here / (float)room, 0, 1) >= ratio))
            {
                at++;
            }
        }
    }
}
