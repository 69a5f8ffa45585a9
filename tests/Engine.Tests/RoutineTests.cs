/*
 * Checks when routines go on, in which order, and what ends them. An owner component in a host
 * with a manual clock runs them, Step moves time, and the routines write into a shared list that
 * is compared at the end.
 */
namespace Tindra.Tests;

public sealed class RoutineTests : IDisposable
{
    private readonly Host _host = new(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch) });
    private readonly Recorder _owner = new([]);
    private readonly List<string> _seen = [];

    public RoutineTests() => _host.Scenes.Add(new SceneObject("owner", _owner));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Waits_end_in_the_order_in_which_they_began()
    {
        _owner.Run(Wait(0.05, "a"));
        _owner.Run(Wait(0.03, "b"));
        _owner.Run(Wait(0.04, "c"));
        // One long step ends all three waits together. They go on in the order of their start, not
        // of their length, or "b" with 0.03 would come first.
        _host.Step(0.1);
        Assert.Equal(["a", "b", "c"], _seen);
    }

    [Fact]
    public void An_hour_of_one_second_ticks_loses_nothing()
    {
        var ticks = 0;
        _owner.Every(1, 1, () => ticks++);
        // These are 216,000 steps. A sixtieth has no exact binary form, and the last tick is due
        // in the very last frame, so a small error in the sum would cost it.
        for (var frame = 0; frame < 3600 * 60; frame++)
        {
            _host.Step(1 / 60.0);
        }

        Assert.Equal(3600, ticks);
    }

    [Fact]
    public void An_effect_that_begins_anew_ends_no_steps_but_its_own()
    {
        var burst = _owner.Object.Attach(new Burst { Sprites = [new Sprite("star", static _ => { })] });
        _owner.Run(Wait(0.05, "a"));
        burst.Play();
        // The second Play restarts the effect on the same object that runs the wait; the wait must
        // survive it.
        burst.Play();
        _host.Step(0.1);
        Assert.Equal(["a"], _seen);
    }

    [Fact]
    public void Whoever_waits_for_a_routine_goes_on_in_the_same_frame_and_fails_with_it()
    {
        _owner.Run(Outer(Inner(fails: false)));
        _owner.Run(Outer(Inner(fails: true)));
        _host.Step(0.016);
        _host.Step(0.016);
        // The first pair goes on in frame 1, inner before outer. The second gets as far as "inner
        // 1"; its exception ends the outer routine as well, yet leaves a single line in the
        // journal.
        Assert.Equal(["inner 1", "outer 1", "inner 1"], _seen);
        Assert.Single(_host.Journal.Lines);

        IEnumerable<Wait> Outer(IEnumerable<Wait> inner)
        {
            yield return _owner.Run(inner);
            _seen.Add($"outer {_host.Frame}");
        }

        IEnumerable<Wait> Inner(bool fails)
        {
            yield return Next.Frame;
            _seen.Add($"inner {_host.Frame}");
            if (fails)
            {
                throw new InvalidOperationException();
            }
        }
    }

    [Fact]
    public void A_routine_ends_with_its_part_with_its_object_or_when_it_stops_itself()
    {
        Routine? self = null;
        // The routine reaches self only after its first yield, by which time Run has returned and
        // self is set.
        self = _owner.Run(StopsItself());
        _host.Step(0.016);
        _host.Step(0.016);
        var guest = _owner.Object.Attach(new Recorder([]));
        guest.Run(Wait(0.01, "removed"));
        _owner.Run(Wait(0.01, "goes on"));
        // Removing the guest ends its routine, while the owner's on the same object goes on.
        guest.Remove();
        _host.Step(0.016);
        var other = _owner.Run(Wait(0.01, "never"));
        // Switching off and on between two steps is enough to end the routine; it does not come
        // back with the object.
        _owner.Object.Active = false;
        _owner.Object.Active = true;
        _host.Step(0.016);
        Assert.True(other.Ended);
        Assert.Equal(["finished the step", "goes on"], _seen);

        IEnumerable<Wait> StopsItself()
        {
            yield return Next.Frame;
            // Stop does not cut off the running step: the code up to the next yield still runs,
            // and nothing after it.
            self!.Stop();
            _seen.Add("finished the step");
            yield return Next.Frame;
            _seen.Add("went on");
        }
    }

    private IEnumerable<Wait> Wait(double seconds, string name)
    {
        yield return Next.Seconds(seconds);
        _seen.Add(name);
    }
}
