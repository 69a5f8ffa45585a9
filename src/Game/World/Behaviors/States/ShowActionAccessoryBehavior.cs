using Brambleworks.Actor;

/// <summary>Shows or hides what a special guest always carries.</summary>
public class ShowActionAccessoryBehavior : ActorBehavior
{
    /// <summary>On: shown when the state is entered. Off: hidden when it is left.</summary>
    internal bool visible = true;

    private VIPActor? _vipTarget;

    public override void Init(BaseActor actor) => _vipTarget = actor as VIPActor;

    public override void OnEntered(Animator animator, int layer, double time)
    {
        if (visible)
        {
            _vipTarget?.SetVisibleAcionAccessory(true);
        }
    }

    public override void OnLeft(Animator animator, int layer, double time)
    {
        if (!visible)
        {
            _vipTarget?.SetVisibleAcionAccessory(false);
        }
    }
}
