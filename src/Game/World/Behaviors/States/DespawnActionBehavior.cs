/// <summary>Puts the tool away, when the state is entered or when it is left.</summary>
public class DespawnActionBehavior : ActorBehavior
{
    internal AttachPivotType type = AttachPivotType.RightHand;
    internal bool enterDespawn;

    public override void OnEntered(Animator animator, int layer, double time)
    {
        if (enterDespawn)
        {
            _target?.DetachActionPart(type, true);
        }
    }

    public override void OnLeft(Animator animator, int layer, double time)
    {
        if (!enterDespawn)
        {
            _target?.DetachActionPart(type, true);
        }
    }
}
