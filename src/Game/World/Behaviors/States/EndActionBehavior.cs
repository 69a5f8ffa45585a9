/// <summary>The current action ends when this state is entered, and the next one begins.</summary>
public class EndActionBehavior : ActorBehavior
{
    /// <summary>Skips one entry: the one with which the animation starts.</summary>
    internal bool firstStart;

    public override void OnEntered(Animator animator, int layer, double time)
    {
        if (!firstStart)
        {
            _target?.EndActionFromAnimation();
        }

        firstStart = false;
    }
}
