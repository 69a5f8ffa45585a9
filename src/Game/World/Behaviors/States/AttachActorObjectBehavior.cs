/// <summary>Hangs something on the traveler at a certain moment of the clip.</summary>
public class AttachActorObjectBehavior : ActorBehavior
{
    internal AttachPivotType type = AttachPivotType.Head;
    internal AttachObject? attchment;

    /// <summary>In passes of the clip.</summary>
    internal float targetNormalizedTime;

    private bool _attached;

    public override void OnCreated(Animator animator) => Register(attchment);

    /// <summary>
    /// Allows one more copy for each entry; the copy from an earlier entry is not removed here.
    /// </summary>
    public override void OnEntered(Animator animator, int layer, double time) => _attached = false;

    public override void OnFrame(Animator animator, int layer, double time)
    {
        // Both times count passes, so 1.5 waits for the middle of the second pass, and 0 attaches
        // on the first frame that has a target and a template.
        if (_attached || time < targetNormalizedTime || _target is null || attchment is not { } template)
        {
            return;
        }

        _attached = true;
        if (InstancePoolManager.Instance.Spawn<AttachObject>(template) is { } made)
        {
            _target.AttachObject(made, type);
        }
    }
}
