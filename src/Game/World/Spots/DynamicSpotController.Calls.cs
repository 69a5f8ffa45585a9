/*
 * Calls nearby travelers to the controller when its cool time has run out. Init sets the first due
 * time and starts the schedule; OnUpdate then looks about once a second, and _ScheduledCall runs
 * CallActors when the time has come. A call reserves no place: the traveler gets the first free
 * one in ReserveInteraction when it arrives.
 */
using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>When and whom the controller calls.</summary>
public partial class DynamicSpotController
{
    private const double LookInterval = 1;

    // Units from the controller at which called travelers stop, on the side from which they come.
    private const float Nearest = 4, Farthest = 6;

    private readonly List<BaseActor> _near = [];
    private bool _isScheduled;
    private double _nextCallTime, _nextLook;

    public override void Init()
    {
        if (Object.IsLive)
        {
            _nextCallTime = TimeManager.Instance.time + coolTime;
            StartScheduledCall();
        }
    }

    /// <summary>
    /// The due time is not moved by a pause, so an overdue call goes out at once here.
    /// </summary>
    public override void Resume() => StartScheduledCall();

    public override void Pause() => StopScheduledCall();

    public virtual void StartScheduledCall()
    {
        _isScheduled = true;
        _ScheduledCall();
    }

    public virtual void StopScheduledCall() => _isScheduled = false;

    /// <summary>Calls somebody for each free place.</summary>
    public virtual void CallActors()
    {
        if (FreeSlot() < 0)
        {
            return;
        }

        callingActors.Clear();
        FindNear();
        // The slots only count how many to call: with 4 places, the first held, and 2 placeless
        // travelers near, slots 1 and 2 call them and the loop ends.
        for (var (slot, next) = (0, 0); slot < SlotCount && next < _near.Count; slot++)
        {
            if (HolderOf(slot) is null && SlotOf(_near[next]) < 0)
            {
                Call(_near[next++]);
            }
        }
    }

    /// <summary>Who may come, the nearest first.</summary>
    protected List<BaseActor> FindNear()
    {
        InteractiveObjectManager.Instance.GetWanderingActorsInRange(this, Object.Position, interactionRange, _near);
        return _near;
    }

    protected void Call(BaseActor actor)
    {
        var place = Object.Position;
        var towards = Maths.Direction(actor.Object.Position, place, Object.Forward);
        // For a traveler only 2 units away this point lies behind it, so it steps back.
        var stop = Walk.Nearest(place - towards * Chance.Range(Nearest, Farthest));
        actor.PushMoveCommnad(new MoveCommand(this, stop, towards, LowerBodyState.Standing, false));
        callingActors.Add(actor);
    }

    /// <summary>
    /// An override that skips this body leaves _nextLook in the past, and OnUpdate would then run
    /// it every frame.
    /// </summary>
    protected virtual void _ScheduledCall()
    {
        var now = TimeManager.Instance.time;
        _nextLook = now + LookInterval;
        if (_nextCallTime < now)
        {
            CallActors();
            _nextCallTime = now + coolTime;
        }
    }

    protected override void OnDisabled()
    {
        StopScheduledCall();
        base.OnDisabled();
    }

    protected override void OnUpdate()
    {
        if (_isScheduled && TimeManager.Instance.time >= _nextLook)
        {
            _ScheduledCall();
        }
    }
}
