/*
 * Runs one layer's states: the first Step enters the first state, later ones move its time on,
 * finish a blend and then look for a way out. After that the current state's behaviors are told of
 * the frame, and Hold works out the bones for this moment. The animator steps its layers first and
 * lays them on the pose afterwards. Two holds change places at each entry, so that the new state
 * blends from what was last shown.
 */
namespace Tindra.Engine;

/// <summary>One layer of a running machine: which state it is in, and how it holds the body.</summary>
internal sealed class LayerRun(Animator animator, MachineLayer layer, int index)
{
    private Hold _now = new();
    private Hold _before = new();
    private MachineState? _state;
    private MachineState? _leaving;
    /// <summary>
    /// Counted in passes of the clip, not in seconds; 1 is the end of the first pass.
    /// </summary>
    private double _time;

    /// <summary>Up to there the clip has called what lies on its way.</summary>
    private double _told;
    private double _leavingTime;
    /// <summary>
    /// Length of the blend and how much of it has gone by, both in seconds and independent of the
    /// state's pace.
    /// </summary>
    private double _blend;
    private double _blended;

    public string Name => _state?.Name ?? "";

    public IEnumerable<StateBehavior> Behaviors => layer.States.SelectMany(static state => state.Behaviors);

    public void Remove(Type kind)
    {
        foreach (var state in layer.States)
        {
            // Takes derived types and implementers of an interface too.
            state.Behaviors.RemoveAll(kind.IsInstanceOfType);
        }
    }

    public void Create()
    {
        foreach (var state in layer.States)
        {
            Tell(state, Call.Created, 0);
        }
    }

    public void Step(double delta)
    {
        if (_state is null)
        {
            Enter(layer.States[0], 0);
        }
        else
        {
            Advance(delta);
        }

        // Read after Advance, which may have changed it; a state just entered gets its first frame
        // call in this same step, at time 0.
        var current = _state!;
        Tell(current, Call.Frame, _time);
        Tell(current, Call.Moving, _time);
        Hold();
    }

    /// <summary>Puts this layer over those below it.</summary>
    public void Lay(Pose pose) => _now.Lay(pose);

    private void Advance(double delta)
    {
        // With a clip of 2 seconds and no stride, a delta of 0.5 adds 0.25.
        _time += delta * Pace(_state!);
        _blended += delta;
        _state!.Clip?.Tell(animator.Object, _told, _time);
        _told = _time;
        if (_leaving is not null && _blended >= _blend - Tween.Tolerance)
        {
            Leave();
        }

        // While one state blends into the next the machine stands still, so that every "left" comes before the next "entered".
        if (_leaving is null && FindWay() is { } way)
        {
            // Before Enter, so that a trigger set again by a behavior in OnEntered is not lost.
            way.When?.Consume(animator);
            // The end of a clip is shown, or at least blended from, however long the frame was.
            Hold();
            Enter(way.Target, way.Blend);
        }
    }

    /// <summary>
    /// A parameter of 3 with a stride of 1.5 gives two passes a second, and 0 stands still. Without
    /// stride or clip, one pass takes a second.
    /// </summary>
    private double Pace(MachineState state) =>
        state.Stride > 0 ? animator.GetFloat(state.Pace) / state.Stride : 1 / (state.Clip?.Length ?? 1);

    private Way? FindWay()
    {
        // Ways from any state go first, and the first that holds wins, in the order written.
        foreach (var way in layer.FromAny)
        {
            if (way.When!.Holds(animator))
            {
                return way;
            }
        }

        foreach (var way in _state!.Ways)
        {
            // A missing condition gives null, which is not false, so such a way is open.
            if (!way.FromAny && (!way.AtEnd || _time >= 1 - Tween.Tolerance) && way.When?.Holds(animator) != false)
            {
                return way;
            }
        }

        return null;
    }

    /// <summary>
    /// The hold last shown becomes the start of the blend. The told time begins at -1, so the
    /// clip's first stretch starts ahead of 0.
    /// </summary>
    private void Enter(MachineState next, double blend)
    {
        (_leaving, _leavingTime) = (_state, _time);
        (_state, _time, _told, _blend, _blended) = (next, 0, -1, blend, 0);
        (_now, _before) = (_before, _now);
        Tell(next, Call.Entered, 0);
        if (blend <= 0)
        {
            Leave();
        }
    }

    private void Leave()
    {
        var left = _leaving;
        _leaving = null;
        if (left is not null)
        {
            // The time at which the state was left; the blend is not counted.
            Tell(left, Call.Left, _leavingTime);
        }
    }

    private void Hold()
    {
        var state = _state!;
        var share = _blend <= 0 ? 1 : (float)Easing.Ways(Ease.InOutSine, _blended / _blend);
        var bones = animator.Pose?.Skeleton.Count ?? 0;
        // In the lowest layer a state without a clip keeps the earlier hold, weights included. In
        // higher layers it goes on with an empty puppet, and the bones fade out.
        if (state.Clip is null && index == 0)
        {
            _now.Copy(_before, bones);
            return;
        }

        var puppet = animator.Puppet;
        // The layers share one puppet, so it is released before this clip acts on it.
        puppet.Release(bones);
        state.Clip?.Act(puppet, state.Clip.Share(_time), share);
        _now.Take(puppet, _before, share);
    }

    private enum Call { Created, Entered, Frame, Moving, Left }

    private void Tell(MachineState state, Call call, double time)
    {
        // By index, because a behavior may remove behaviors while this runs, which would break a
        // foreach.
        for (var i = 0; i < state.Behaviors.Count; i++)
        {
            var behavior = state.Behaviors[i];
            // A behavior that throws is logged, and those after it are still told.
            try
            {
                switch (call)
                {
                    case Call.Created: behavior.OnCreated(animator); break;
                    case Call.Entered: behavior.OnEntered(animator, index, time); break;
                    case Call.Frame: behavior.OnFrame(animator, index, time); break;
                    case Call.Moving: behavior.OnMoving(animator, index, time); break;
                    default: behavior.OnLeft(animator, index, time); break;
                }
            }
            catch (Exception failure)
            {
                Log.Failure(animator.Object, $"{behavior.GetType().Name} of state {state.Name}", failure);
            }
        }
    }
}
