/// <summary>Hangs something on a part of the animated body, found by its name.</summary>
public class AttachObjectBehavior : StateBehavior
{
    internal string boneName = "";
    internal AttachObject? attchementPrefab;

    public override void OnEntered(Animator animator, int layer, double time)
    {
        var place = animator.Object.Name == boneName ? animator.Object : animator.Object.FindBelow(boneName, withInactive: false);
        if (place is null || attchementPrefab is not { } template)
        {
            return;
        }

        ActorBehavior.Register(template);
        InstancePoolManager.Instance.Spawn<AttachObject>(template)?.Attach(place);
    }
}
