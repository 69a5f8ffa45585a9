/// <summary>Ends an inner loop after a while, so that long actions do not repeat themselves.</summary>
public class RandomLoopBehavior : StateBehavior
{
    internal float minDuration = 5;
    internal float maxDuration = 20;
    private double _start;
    private double _length;
    private bool _ended;

    public override void OnEntered(Animator animator, int layer, double time)
    {
        _ended = false;
        _start = TimeManager.Instance.time;
        // Drawn anew at each entry: with 5 and 20, a random 0.5 gives 12.5 seconds.
        _length = float.Lerp(minDuration, maxDuration, Host.Current.Random.NextSingle());
    }

    public override void OnMoving(Animator animator, int layer, double time)
    {
        // Measures time since the entry, not passes of the clip; the flag keeps the trigger from
        // being set again on later calls during the same entry.
        if (!_ended && TimeManager.Instance.time - _start > _length)
        {
            _ended = true;
            animator.SetTrigger(DefsAnimation.trigger_EndInternalLoop);
        }
    }
}
