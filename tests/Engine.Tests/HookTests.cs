/*
 * Pins down the order in which components hear of their life, and what happens when a hook changes
 * or breaks things. Recorders write into one shared list: the object's name plus + for created, ^
 * enabled, s started, u updated, v disabled and x destroyed. A test changes the scene or steps the
 * host, then compares the line that Heard returns. Further tests cover refused placements,
 * reparenting and the conversion of angles.
 */
namespace Tindra.Tests;

public sealed class HookTests : IDisposable
{
    private readonly Host _host = new(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch) });
    private readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Reading empties the list, so each comparison sees only what came since the last read; a
    /// discarded read drops the noise of the setup.
    /// </summary>
    private string Heard
    {
        get
        {
            var line = string.Join(' ', _heard);
            _heard.Clear();
            return line;
        }
    }

    private SceneObject Noisy(string name) => new(name, new Recorder(_heard));

    [Fact]
    public void Everything_is_created_before_anything_is_enabled_and_started_before_it_updates()
    {
        _host.Scenes.Add(Noisy("a").Add(Noisy("b"), Noisy("c").Add(Noisy("d"))));
        // Adding runs two full passes, parents before children: one creates, the next enables.
        // Start and update wait for the step.
        Assert.Equal("a+ b+ c+ d+ a^ b^ c^ d^", Heard);
        _host.Step(0.016);
        Assert.Equal("as bs cs ds au bu cu du", Heard);
    }

    [Fact]
    public void Activation_may_be_changed_from_inside_its_own_hooks()
    {
        var hides = new SceneObject("h", new Recorder(_heard) { WhenEnabled = one => one.Object.Active = false });
        _host.Scenes.Add(hides);
        // The callback runs before the recorder writes its own mark, so the v of the nested
        // switch-off stands before the ^ that caused it.
        Assert.Equal("h+ hv h^", Heard);

        // A spot that goes off hands its visitor back: the visitor hears nothing and its routine goes on.
        var visitor = Noisy("visitor");
        // The visitor leaves while its parent is going off, so the switch-off must not reach a
        // child that is no longer there.
        var spot = new SceneObject("spot", new Recorder(_heard) { WhenDisabled = _ => visitor.SetParent(null) }).Add(visitor);
        _host.Scenes.Add(spot);
        var steps = 0;
        visitor.Get<Recorder>()!.Run(Count());
        _ = Heard;
        spot.Active = false;
        Assert.Equal("spotv", Heard);
        Assert.True(visitor.IsLive);
        _host.Step(0.016);
        // The routine has counted before and after its yield, so the change of parent has not
        // stopped it.
        Assert.Equal(2, steps);

        IEnumerable<Wait> Count()
        {
            steps++;
            yield return Next.Frame;
            steps++;
        }
    }

    [Fact]
    public void What_removes_itself_while_it_is_switched_off_is_destroyed_once_and_never_wakes_again()
    {
        // The outer DestroyNow switches the object off, and that hook calls DestroyNow again. One
        // x in the line shows that the nested call did the work and the outer one did not repeat
        // it.
        _host.Scenes.Add(new SceneObject("a", new Recorder(_heard) { WhenDisabled = static one => one.Object.DestroyNow() })).DestroyNow();
        Assert.Equal("a+ a^ ax av", Heard);

        var part = new Recorder(_heard) { WhenDisabled = static one => one.Remove() };
        _host.Scenes.Add(new SceneObject("b", part));
        part.Remove();
        // The part is already removed, so switching it off and on must add no mark.
        part.Enabled = false;
        part.Enabled = true;
        Assert.Equal("b+ b^ bx bv", Heard);
    }

    [Fact]
    public void The_systems_clock_counts_seconds()
    {
        var clock = new SystemClock();
        Thread.Sleep(50);
        // The lower bound leaves room for a coarse timer, and the upper one would catch a clock
        // that counts milliseconds, as 50 lies above 30.
        Assert.InRange(clock.Seconds, 0.03, 30);
    }

    [Fact]
    public void A_failing_hook_is_logged_with_its_path_and_the_frame_goes_on()
    {
        _host.Scenes.Add(new SceneObject("top").Add(new SceneObject("bad", new Recorder(_heard) { WhenEnabled = _ => throw new InvalidOperationException("no") }), Noisy("next")));
        // The exception comes before the mark, so bad^ is missing, but the sibling after it is
        // still enabled.
        Assert.Equal("bad+ next+ next^", Heard);
        Assert.Contains("top/bad Recorder.Enable: InvalidOperationException: no", Assert.Single(_host.Journal.Lines).Text);
    }

    [Fact]
    public void Destroyed_ones_test_as_absent_and_refuse_changes()
    {
        var one = Noisy("a").Add(Noisy("b"));
        _host.Scenes.Add(one);
        _ = Heard;
        var part = one.Children[0].Get<Recorder>();
        one.Destroy();
        // Destroy only marks the object. It still starts and updates in the next step, and then
        // both objects are disabled before either is destroyed.
        Assert.True(one.Alive());
        _host.Step(0.016);
        Assert.Equal("as bs au bu av bv ax bx", Heard);
        Assert.False(one.Alive());
        Assert.False(part.Alive());
        one.LocalPosition = Vector3.One;
        one.Active = false;
        one.Destroy();
        Assert.Equal(default, one.LocalPosition);
    }

    [Fact]
    public void Placements_that_are_not_finite_are_refused()
    {
        var one = new SceneObject("a") { LocalPosition = Vector3.One };
        // A single bad component refuses the whole vector: the old value stays and the journal
        // gets one line for each attempt.
        one.LocalPosition = new Vector3(float.NaN, 0, 0);
        one.LocalScale = new Vector3(0, float.PositiveInfinity, 0);
        Assert.Equal((Vector3.One, Vector3.One), (one.LocalPosition, one.LocalScale));
        Assert.Equal(2, _host.Journal.Lines.Count);
    }

    [Fact]
    public void A_new_parent_may_keep_the_world_placement()
    {
        var parent = new SceneObject("p") { LocalPosition = new Vector3(3, 0, 1), LocalEuler = new Vector3(0, 90, 0), LocalScale = new Vector3(2) };
        var child = new SceneObject("c") { LocalPosition = new Vector3(1, 2, 3), LocalEuler = new Vector3(10, 20, 0) };
        _host.Scenes.Add(parent);
        _host.Scenes.Add(child);
        // The local values have to be worked out anew: under a parent scaled by 2, a world scale
        // of 1 needs a local scale of 0.5.
        child.SetParent(parent, keepWorld: true);
        Assert.True(Vector3.Distance(new Vector3(1, 2, 3), child.Position) < 1e-5f);
        Assert.True(Vector3.Distance(new Vector3(10, 20, 0), child.Euler) < 1e-3f);
        Assert.True(Vector3.Distance(Vector3.One, child.Scale) < 1e-5f);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(31, 0, 0)]
    [InlineData(-80, 170, 20)]
    [InlineData(45, -120, -60)]
    [InlineData(90, 30, 0)]
    public void Angles_read_back_as_they_were_set(float pitch, float yaw, float roll)
    {
        // At a pitch of 90 yaw and roll turn about the same axis, so that case only comes back as
        // it was set if the roll is given as 0.
        var back = Turn.ToEuler(Turn.Euler(pitch, yaw, roll));
        Assert.True(Vector3.Distance(new Vector3(pitch, yaw, roll), back) < 0.05f, back.ToString());
    }
}
