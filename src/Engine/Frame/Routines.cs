/*
 * Runs iterator methods as routines that pause between frames. Start drives a new routine at once
 * to its first wait; Advance notes that wait and appends the routine to _waiting, so the list
 * stays in the order in which waits began. Resume walks the list, asks Due which waits are over
 * and advances those. Stopping only sets Ended, and a later Resume takes the entry out and lets
 * End deal with its followers. Slots are set to null during a walk and removed after it, so
 * indexes hold while steps start or finish other routines.
 */
namespace Tindra.Engine;

/// <summary>Steps that go on over several frames. They end when the part that runs them is removed, or its object is switched off; while it rests, they wait.</summary>
public sealed class Routine
{
    internal readonly Component Owner;
    internal readonly IEnumerator<Wait> Steps;
    internal Wait For;
    /// <summary>
    /// Time at which a timed wait is over, on the real clock for RealSeconds and on the scaled one
    /// otherwise. EndRest moves it on by the length of a rest.
    /// </summary>
    internal double Until;
    /// <summary>
    /// Frame in which the current wait began; Due uses it to keep an ordinary wait from ending in
    /// that same frame.
    /// </summary>
    internal long Since;
    internal List<Routine>? Followers;

    /// <summary>When its object was put to rest, in both times.</summary>
    internal (double Scaled, double Real)? Rested;

    internal Routine(Component owner, IEnumerator<Wait> steps) => (Owner, Steps) = (owner, steps);

    public bool Ended { get; internal set; }

    /// <summary>
    /// Set when a step or a While condition throws, or when a routine waited for has failed. Ended
    /// is set with it, so the failure can travel on to the followers.
    /// </summary>
    public bool Failed { get; internal set; }

    /// <summary>Harmless when it has ended. A step that stops its own routine is finished and never followed by another.</summary>
    public void Stop() => Ended = true;
}

/// <summary>Resumes routines in the order in which their waits began.</summary>
internal sealed class Routines
{
    // Sixty sixtieths are a little less than one.
    private const double Tolerance = 1e-6;
    private readonly Host _host;
    /// <summary>
    /// Null marks a slot already dealt with. New waits go to the end only.
    /// </summary>
    private readonly List<Routine?> _waiting = [];

    internal Routines(Host host) => _host = host;

    public Routine Start(Component owner, IEnumerable<Wait> steps)
    {
        // The caller still gets a routine, already ended, so that waiting for it goes straight on.
        if (owner.Dead || !owner.Object.IsLive)
        {
            Log.Warn($"{owner.Object.Path}: a routine of {owner.GetType().Name} cannot run on an inactive object");
            return new Routine(owner, steps.GetEnumerator()) { Ended = true };
        }

        var routine = new Routine(owner, steps.GetEnumerator());
        // The first step runs before Start returns, so the result may have ended already.
        Advance(routine);
        return routine;
    }

    /// <summary>
    /// Touches only routines whose owner sits on this very object, not on its kids. They are marked
    /// and not removed, which leaves the list unchanged under the loop.
    /// </summary>
    public void StopAll(SceneObject one)
    {
        foreach (var routine in _waiting)
        {
            if (routine?.Owner.Object == one)
            {
                routine.Ended = true;
            }
        }
    }

    /// <summary>Ends those of one part alone, or lets them wait.</summary>
    internal void StopAll(Component owner, bool rests = false)
    {
        foreach (var routine in _waiting)
        {
            if (routine?.Owner != owner)
            {
                continue;
            }

            if (rests)
            {
                routine.Rested = (_host.Time, _host.RealTime);
            }
            else
            {
                routine.Ended = true;
            }
        }
    }

    /// <summary>Those that waited go on where they stood, or end. Whoever was switched off meanwhile ends too.</summary>
    internal void EndRest(SceneObject whole, bool goesOn)
    {
        foreach (var routine in _waiting)
        {
            if (routine is not { Rested: var (scaled, real) } || !routine.Owner.Object.IsPartOf(whole))
            {
                continue;
            }

            routine.Rested = null;
            // Moves the deadline by the time spent at rest, on the clock the wait uses. A wait
            // until 10, put to rest at 7 and woken at 12, now ends at 15: three seconds are still
            // left.
            routine.Until += routine.For.Kind == WaitKind.RealSeconds ? _host.RealTime - real : _host.Time - scaled;
            routine.Ended |= !goesOn || !routine.Owner.Object.IsLive;
        }
    }

    internal void Resume(bool endOfFrame)
    {
        // Advance appends to the list, so the count is taken first: waits that begin in this pass
        // are left for a later one.
        var count = _waiting.Count;
        var gaps = false;
        for (var i = 0; i < count; i++)
        {
            var routine = _waiting[i];
            if (routine is { Ended: false } && !Due(routine, endOfFrame))
            {
                continue;
            }

            // The slot is emptied before the routine runs, because Advance may append the same
            // routine again and it must not stand in the list twice.
            _waiting[i] = null;
            gaps = true;
            // Ended is asked again because Due itself can end a routine, when its owner is dead or
            // its condition throws.
            if (routine is { Ended: false })
            {
                Advance(routine);
            }
            else if (routine is not null)
            {
                End(routine);
            }
        }

        if (gaps)
        {
            _waiting.RemoveAll(static routine => routine is null);
        }
    }

    private bool Due(Routine routine, bool endOfFrame)
    {
        if (routine.Rested is not null)
        {
            // A resting routine is not due, whatever its wait says. With a dead owner it is ended
            // here and reported as due, so that Resume takes it out.
            return routine.Ended = routine.Owner.Dead;
        }

        // The pass at the end of the frame takes EndOfFrame waits and nothing else, and the
        // ordinary pass leaves them alone. This stands before the check of Since, so such a wait
        // can end in the frame it began in.
        if (endOfFrame || routine.For.Kind == WaitKind.EndOfFrame)
        {
            return endOfFrame && routine.For.Kind == WaitKind.EndOfFrame;
        }

        // A wait for Frame, or for zero seconds, begun in frame 5 is due in frame 6 at the
        // earliest.
        if (routine.Since == _host.Frame)
        {
            return false;
        }

        return routine.For.Kind switch
        {
            WaitKind.Seconds => _host.Time >= routine.Until - Tolerance,
            WaitKind.RealSeconds => _host.RealTime >= routine.Until - Tolerance,
            WaitKind.While => Ask(routine),
            WaitKind.Routine => ((Routine)routine.For.On!).Ended,
            _ => true,
        };
    }

    private static bool Ask(Routine routine)
    {
        try
        {
            // The wait lasts while the condition is true, so the answer is turned round.
            return !((Func<bool>)routine.For.On!)();
        }
        catch (Exception failure)
        {
            Log.Failure(routine.Owner, "condition of a routine", failure);
            (routine.Ended, routine.Failed) = (true, true);
            // Due only in the sense that Resume must take it out; Ended is set, so it does not
            // advance.
            return true;
        }
    }

    private void Advance(Routine routine)
    {
        try
        {
            // Ended is read after MoveNext, so a step that stops its own routine has its last wait
            // ignored.
            while (routine.Steps.MoveNext() && !routine.Ended)
            {
                routine.For = routine.Steps.Current;
                routine.Since = _host.Frame;
                routine.Until = routine.For.Length + (routine.For.Kind == WaitKind.RealSeconds ? _host.RealTime : _host.Time);
                if (routine.For is { Kind: WaitKind.Routine, On: Routine leader })
                {
                    if (leader.Failed)
                    {
                        routine.Failed = true;
                        break;
                    }

                    if (leader.Ended)
                    {
                        // The leader is already over, so the next step runs at once, with no frame
                        // lost.
                        continue;
                    }

                    (leader.Followers ??= []).Add(routine);
                }

                _waiting.Add(routine);
                return;
            }
        }
        catch (Exception failure)
        {
            routine.Failed = true;
            Log.Failure(routine.Owner, "routine", failure);
        }

        // Reached when the steps run out, when the routine was stopped in a step, and after a
        // failure.
        routine.Ended = true;
        End(routine);
    }

    /// <summary>Whoever waits for this one goes on at once, or fails with it; otherwise each level of nesting costs a frame.</summary>
    private void End(Routine routine)
    {
        if (routine.Followers is not { } followers)
        {
            return;
        }

        // Cleared first, so a second call for the same routine wakes nobody.
        routine.Followers = null;
        foreach (var follower in followers)
        {
            // A follower that was stopped, or is no longer in the list, is passed over.
            if (follower.Ended || _waiting.IndexOf(follower) is not (>= 0 and var at))
            {
                continue;
            }

            // Resume finds null here if it has not come this far yet, and so does not run the
            // follower a second time in the pass.
            _waiting[at] = null;
            if (routine.Failed)
            {
                (follower.Ended, follower.Failed) = (true, true);
                // Carries the failure down the chain: if C waits for B and B for A, a failure in A
                // ends both.
                End(follower);
            }
            else
            {
                Advance(follower);
            }
        }
    }
}
