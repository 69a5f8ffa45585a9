/// <summary>After a reaction the traveler wanders on.</summary>
public class EndCustomActionBehavior : ActorBehavior
{
    internal bool isFeedAnimation;

    public override void OnLeft(Animator animator, int layer, double time)
    {
        _target?.PlayWandering();
        if (isFeedAnimation)
        {
            _target?.ShowDoubleHeartEffect();
        }
    }
}
