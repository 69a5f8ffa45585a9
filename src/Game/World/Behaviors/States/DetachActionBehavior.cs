/// <summary>When the state is left, the traveler lets go of what it holds. It is not put away.</summary>
public class DetachActionBehavior : ActorBehavior
{
    internal AttachPivotType type = AttachPivotType.Head;

    public override void OnLeft(Animator animator, int layer, double time) => _target?.DetachActionPart(type, false);
}
