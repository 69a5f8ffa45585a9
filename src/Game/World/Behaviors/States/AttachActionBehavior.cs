/*
 * Init registers a pool for Template, OnEntered restarts the count, and OnFrame adds up frame
 * times until delay is reached, then spawns one copy for the actor. A subclass changes the tool by
 * overriding Template.
 */
using Brambleworks.Actor;

/// <summary>Puts a tool into the traveler's hands soon after the state was entered.</summary>
public class AttachActionBehavior : ActorBehavior
{
    internal AttachPart? attachActionObjectPrefab;
    internal float delay = 0.15f;
    private bool _attached;
    private float _counter;

    protected virtual AttachPart? Template => attachActionObjectPrefab;

    public override void Init(BaseActor actor)
    {
        // Must come first: an override of Template may read _target, which is set here.
        base.Init(actor);
        Register(Template);
    }

    public override void OnEntered(Animator animator, int layer, double time) => (_attached, _counter) = (false, 0);

    public override void OnFrame(Animator animator, int layer, double time)
    {
        _counter += TimeManager.Instance.deltaTime;
        if (_attached || _counter < delay || _target is null || Template is not { } template)
        {
            return;
        }

        // Set before the spawn, so that one that yields nothing is not tried again during this
        // entry.
        _attached = true;
        InstancePoolManager.Instance.Spawn<AttachPart>(template)?.AttachActor(_target, false, false);
    }
}
