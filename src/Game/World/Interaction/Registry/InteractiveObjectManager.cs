using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>
/// Knows, for each group of connected ground, which travelers, spots, gates and wandering areas there are. Only groups in view run. For whoever has nothing to do
/// it is a partner like any other, one that sends people about.
/// </summary>
public partial class InteractiveObjectManager : Singleton<InteractiveObjectManager>, IInteractiveElement
{
    private readonly List<BaseActor> _actors = [];
    private readonly Dictionary<int, List<BaseActor>> _navGroupActors = [];
    private readonly Dictionary<int, List<BaseActor>> _fixedGroupActor = [];
    private readonly List<VIPActor> _VIPActors = [];
    private readonly List<SpotConditionActivator> _VIPObservers = [];
    private readonly Dictionary<int, List<InteractiveObject>> _interactiveObjects = [];
    private readonly Dictionary<int, List<BaseSpot>> _navGroupSpots = [];
    private readonly Dictionary<int, List<VIPWanderingSpot>> _wanderingSpots = [];

    /// <summary>On their way through a gate: in no group.</summary>
    private readonly HashSet<BaseActor> _transportingActors = [];

    internal List<EmotionData> emotions = [];

    public void AddActor(BaseActor actor) => _actors.AddOnce(actor);

    public void RemoveActor(BaseActor actor)
    {
        if (_actors.Remove(actor))
        {
            RemoveInteractiveBoundingObject(actor);
        }
    }

    /// <summary>Belongs to one group; nobody deals it out to another.</summary>
    public void AddFixedActor(int groupIndex, BaseActor actor) => ListOf(_fixedGroupActor, groupIndex).AddOnce(actor);

    public void AddVIPActor(VIPActor actor)
    {
        _VIPActors.AddOnce(actor);
        if (actor.CurNavGroupId != 0)
        {
            // Back from a film, and still where the film has left it: the camp may lie behind a gate.
            ListOf(_navGroupActors, actor.CurNavGroupId).AddOnce(actor);
        }
        else if (actor.IsNewbie)
        {
            ArrivedNavGroupActor(actor, ConstantValue.START_NAV_GROUP_ID);
        }

        foreach (var observer in _VIPObservers.ToArray())
        {
            observer.UpdateVIPActor(actor.actorId);
        }
    }

    /// <summary>Forgets a traveler who leaves for good.</summary>
    public void RemoveVIPActor(BaseActor actor)
    {
        RemoveActor(actor);
        ListOf(_navGroupActors, actor.CurNavGroupId).Remove(actor);
        ListOf(_wanderingActors, actor.CurNavGroupId).Remove(actor);
        _transportingActors.Remove(actor);
        if (actor is VIPActor vip && _VIPActors.Remove(vip))
        {
            RemoveInteractiveBoundingObject(vip);
        }
    }

    public void AddVIPObserver(SpotConditionActivator observer) => _VIPObservers.AddOnce(observer);

    public void RemoveVIPObserver(SpotConditionActivator observer) => _VIPObservers.Remove(observer);

    public void AddSpot(BaseSpot spot) => ListOf(_navGroupSpots, spot.CurNavGroupId).AddOnce(spot);

    public void RemoveSpot(BaseSpot spot) => ListOf(_navGroupSpots, spot.CurNavGroupId).Remove(spot);

    public void AddVIPWanderingSpot(int actorId, VIPWanderingSpot spot) => ListOf(_wanderingSpots, actorId).AddOnce(spot);

    public void RemoveVIPWanderingSpot(int actorId, VIPWanderingSpot spot) => ListOf(_wanderingSpots, actorId).Remove(spot);

    /// <summary>From now on passing travelers notice it.</summary>
    public void AddInteractiveBoundingObject(InteractiveObject one) => ListOf(_interactiveObjects, one.CurNavGroupId).AddOnce(one);

    public void RemoveInteractiveBoundingObject(InteractiveObject one) => ListOf(_interactiveObjects, one.CurNavGroupId).Remove(one);

    /// <summary>The traveler is on its way to another group, drawn in full wherever it passes.</summary>
    public void AddTransportingActor(BaseActor actor)
    {
        if (_transportingActors.Add(actor))
        {
            // In no group that could wake it up it would glide along on still legs.
            if (actor.IsPausing)
            {
                actor.Resume();
            }

            actor.ForceLODLevel(0);
        }

        ListOf(_navGroupActors, actor.CurNavGroupId).Remove(actor);
    }

    public bool IsTransporting(BaseActor actor) => _transportingActors.Contains(actor);

    public VIPWanderingSpot[]? GetVipWanderingSpots(int actorId) => _wanderingSpots.TryGetValue(actorId, out var spots) ? [.. spots] : null;

    public VIPActor? GetVIPActor(int id) => _VIPActors.Find(actor => actor.actorId == id);

    public AttachObject? GetEmotionObject(EmotionType type) =>
        emotions.Find(emotion => emotion.type == type)?.emotionPrefab is { } template ? InstancePoolManager.Instance.Spawn<AttachObject>(template) : null;

    protected override void OnStarted()
    {
        // Tests and pictures bring a seed of their own.
        if (Host.Current.Options.Seed is null)
        {
            Host.Current.Random = new Random(Host.Current.Options.Clock.LocalNow.Second);
        }

        foreach (var emotion in emotions)
        {
            if (emotion.emotionPrefab is { } template)
            {
                InstancePoolManager.Instance.RegistPool(template, 10, true, 5);
            }
        }
    }

    private static List<T> ListOf<T>(Dictionary<int, List<T>> groups, int id)
    {
        if (!groups.TryGetValue(id, out var list))
        {
            groups.Add(id, list = []);
        }

        return list;
    }
}
