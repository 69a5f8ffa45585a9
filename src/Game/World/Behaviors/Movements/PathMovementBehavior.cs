/*
 * Sends the traveler's legs to the walkable place nearest the goal, and on arrival pauses for a
 * random time before doing so again, so each run aims at where the goal is by then. _EndMove and
 * StartAgain keep this circle going until OnEnd sets _isFinished.
 */
using Brambleworks.Actor;

/// <summary>Lets a traveler run after something over the ground until the action ends.</summary>
public class PathMovementBehavior : MovableActorBehavior
{
    private const float LongestPause = 2;

    /// <summary>What is chased.</summary>
    internal SceneObject? destinationTransform;

    private BaseActor? _target;
    private bool _isFinished;
    private Routine? _moveNavPath;

    protected override void OnStart(BaseActor target, float duration)
    {
        // A restart still waiting from an earlier action would otherwise begin a second circle.
        StopPath();
        (_isFinished, _target) = (false, target);
        target.LeaveSeat();
        _StartPathMove();
    }

    /// <summary>The run that has begun goes to its end.</summary>
    protected override void OnEnd(BaseActor target)
    {
        StopPath();
        // Only the waiting restart was stopped; a run under way still reaches _EndMove, which sees
        // this flag and starts no other.
        _isFinished = true;
    }

    private void StopPath()
    {
        _moveNavPath?.Stop();
        _moveNavPath = null;
    }

    private void _StartPathMove()
    {
        // Without legs or a goal no callback follows, so the chase is not tried again until the
        // next OnStart.
        if (_target is not { pathFollower: { } legs } || destinationTransform is not { } goal)
        {
            return;
        }

        var place = Walk.Nearest(goal.Position);
        legs.UpdatePathTrackerDestination(place, place - _target.Object.Position, false, null, _UpdateMovement, _EndMove);
    }

    private IEnumerable<Wait> StartAgain()
    {
        yield return Seconds(Chance.Range(DefsAnimation.huntingEndAnimationLength, LongestPause));
        _StartPathMove();
    }

    private void _UpdateMovement() => _target!.SetSpeed(_target.pathFollower!.CurSpeed);

    private void _EndMove()
    {
        StopPath();
        _target!.SetSpeed(0);
        if (!_isFinished)
        {
            _target.animationController?.SetTrigger(DefsAnimation.trigger_EndInternalLoop);
            _moveNavPath = Run(StartAgain());
        }
    }
}
