using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>Calls one special guest to its first place, as soon as the guest is in its group.</summary>
public class VIPSpotController : DynamicSpotController
{
    internal int targetActorId;

    private VIPActor? _targetActor;
    private bool _isCalling;

    public override void Init() { }

    public override void RecvSpotEvent(SpotEventType type)
    {
        base.RecvSpotEvent(type);
        if (type == SpotEventType.CallActors)
        {
            CallActors();
        }
    }

    /// <summary>The guest comes in a later frame.</summary>
    public override void CallActors()
    {
        if (!_targetActor.Alive())
        {
            _targetActor = InteractiveObjectManager.Instance.GetVIPActor(targetActorId);
        }

        _isCalling = _targetActor is not null && SlotCount > 0;
    }

    protected override void OnEnabled() { }

    protected override void OnDisabled() => _isCalling = false;

    protected override void OnUpdate()
    {
        if (_isCalling && _targetActor.Alive() && _targetActor.CurNavGroupId == CurNavGroupId)
        {
            _isCalling = false;
            Take(0, _targetActor);
            _targetActor.PushRequestMovemnt(this);
        }
    }
}
