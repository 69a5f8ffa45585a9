/// <summary>Whoever waits to walk off does so when the walk has begun.</summary>
public class StartMoveBehavior : ActorBehavior
{
    public override void OnMoving(Animator animator, int layer, double time)
    {
        if (_target is { IsWaitForMovement: true })
        {
            _target.StartMoveFromAnimationState();
        }
    }
}
