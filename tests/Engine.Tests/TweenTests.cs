/*
 * Checks when tweens, sequences and authored TweenPart motions begin, end, call back and write
 * their values. Each test gets a host and one object with a Prop, and Frames(length, count) moves
 * time on. Calls such as MoveTo change nothing by themselves; the steps of the host play the
 * motion, so values are compared after a counted number of frames.
 */
namespace Tindra.Tests;

public sealed class TweenTests : IDisposable
{
    private readonly Host _host = new();
    private readonly Prop _prop;

    /// <summary>
    /// The field initializer has created _host before this runs, which Put needs, since it goes
    /// through Host.Current.
    /// </summary>
    public TweenTests() => _prop = Put(new SceneObject("prop", new Prop())).Get<Prop>()!;

    private SceneObject Node => _prop.Object;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Value_begins_in_the_next_step_and_ends_exactly_on_its_end_value()
    {
        var ended = 0;
        var tween = Node.MoveTo(new(0.1f, 0.7f, 3), 0.5).Then(() => ended++);
        Node.LocalPosition = new(9, 0.7f, 3);
        // Four frames make 0.4 of 0.5 seconds, so the tween is still under way. The fifth ends it
        // on the exact value, with no rounding left over.
        _host.Frames(0.1, 4);
        Assert.True(tween.IsPlaying);
        Assert.NotEqual(0.1f, Node.LocalPosition.X);
        _host.Frames(0.1, 1);
        Assert.Equal((new Vector3(0.1f, 0.7f, 3), 1, false), (Node.LocalPosition, ended, tween.IsPlaying));
    }

    [Fact]
    public void Zero_length_ends_in_the_next_step_in_the_order_of_creation()
    {
        var order = "";
        Node.ScaleTo(2, 0).Then(() => order += "a");
        _prop.Sequence().Call(() => order += "b");
        Node.MoveTo(default, 0).Then(() => order += "c");
        Assert.Equal("", order);
        _host.Frames(0.01, 1);
        Assert.Equal(("abc", 2f), (order, Node.LocalScale.X));
    }

    [Fact]
    public void Sequence_plays_in_order_and_outlives_its_targets_and_its_own_object()
    {
        var order = "";
        var window = Put(new SceneObject("window", new Prop()));
        window.Get<Prop>()!.Sequence()
            .Append(window.MoveTo(Vector3.One, 0.2)).Join(Node.ScaleTo(3, 0.1, Ease.Linear).Then(() => order += "s"))
            .Call(() => order += "a").Interval(0.2).Call(() => order += "b");
        _host.Frames(0.05, 1);
        // Join starts the scale together with the move, and 0.05 of 0.1 seconds from 1 to 3 gives
        // 2.
        Assert.Equal(2, Node.LocalScale.X, 1e-5);
        // The sequence loses its own object and the target of its move here, but its time goes on,
        // so a still comes after 0.2 seconds.
        window.DestroyNow();
        _host.Frames(0.05, 3);
        Assert.Equal(("sa", 3f), (order, Node.LocalScale.X));
        // A finished tween must not write again, so this value has to last.
        Node.LocalScale = Vector3.One;
        _host.Frames(0.05, 4);
        Assert.Equal(("sab", 1f), (order, Node.LocalScale.X));
    }

    [Fact]
    public void Sequence_ends_silently_with_the_scene_of_its_component()
    {
        var called = false;
        var scene = _host.Scenes.Load("empty");
        _host.Frames(0.01, 2);
        Assert.True(scene.Done);
        _host.Scenes.Active = _host.Scenes.Find("empty")!;
        // The interval of 0.4 would end within the five frames below, but the scene is gone before
        // that.
        Put(new SceneObject("film", new Prop())).Get<Prop>()!.Sequence().Interval(0.4).Call(() => called = true);
        _host.Scenes.Unload("empty");
        _host.Frames(0.1, 5);
        Assert.False(called);
    }

    [Fact]
    public void An_ease_bends_a_sequence_as_a_whole()
    {
        _prop.Sequence().Append(Node.MoveTo(new(1, 0, 0), 0.5, Ease.Linear)).Append(Node.MoveTo(new(2, 0, 0), 0.5, Ease.Linear)).Eased(Ease.InQuad);
        _host.Frames(0.1, 5);
        // Half of the time eased by InQuad is 0.25 of the whole, which is the middle of the first
        // move.
        Assert.Equal(0.5, Node.LocalPosition.X, 1e-4);
    }

    [Fact]
    public void Sequence_runs_there_and_back_with_everything_in_it()
    {
        var order = "";
        Node.LocalPosition = new(2, 0, 0);
        _prop.Sequence()
            .Call(() => order += "a")
            .Append(Node.MoveTo(new(3, 0, 0), 0.5, Ease.Linear))
            .Append(Node.MoveTo(new(1, 0, 0), 0.5, Ease.Linear))
            .Call(() => order += "b")
            .Repeat(-1, thereAndBack: true);
        _host.Frames(0.1, 5);
        Assert.Equal("a", order);
        Assert.Equal(3, Node.LocalPosition.X, 1e-4);
        _host.Frames(0.1, 6);
        Assert.Equal("ab", order);
        // After 1.1 seconds it is on its way back: 0.1 of 0.5 seconds from 1 towards 3 gives 1.4.
        Assert.Equal(1.4, Node.LocalPosition.X, 1e-4);
        _host.Frames(0.1, 7);
        Assert.Equal(2.4, Node.LocalPosition.X, 1e-4);
        _host.Frames(0.1, 3);
        // The turn at 2 seconds calls a once more, and 0.1 seconds forward from 2 give 2.2.
        Assert.Equal("aba", order);
        Assert.Equal(2.2, Node.LocalPosition.X, 1e-4);
    }

    [Fact]
    public void Killing_and_starting_inside_a_callback_is_normal()
    {
        var called = 0;
        var other = Node.MoveTo(Vector3.One, 0.1).Then(() => called += 100);
        _prop.Sequence().Call(() =>
        {
            Node.KillTweens();
            // Even with length 0 it begins in the next step, so called is still 0 after the first
            // frame. The killed other never adds its 100.
            Node.ScaleTo(2, 0).Then(() => called++);
        });
        _host.Frames(0.05, 1);
        Assert.Equal((0, false), (called, other.IsPlaying));
        _host.Frames(0.05, 2);
        Assert.Equal(1, called);
    }

    [Fact]
    public void Goes_on_while_its_object_is_inactive_and_ignores_the_time_scale_on_request()
    {
        _host.TimeScale = 0;
        Node.Active = false;
        Node.MoveTo(Vector3.One, 0.1);
        Node.ScaleTo(5, 0.1).Unscaled();
        _host.Frames(0.1, 1);
        Assert.Equal((Vector3.Zero, 5f), (Node.LocalPosition, Node.LocalScale.X));
        _host.TimeScale = 1;
        _host.Frames(0.1, 1);
        Assert.Equal(Vector3.One, Node.LocalPosition);
    }

    [Fact]
    public void Repeated_punches_come_back_to_the_rest_value()
    {
        for (var i = 0; i < 10; i++)
        {
            Node.Punch();
            _host.Frames(0.02, 3);
        }

        _host.Frames(0.1, 5);
        // The punches start 0.06 seconds apart. If one took a scale in mid-motion for the rest
        // value, the result would drift away from 1.
        Assert.Equal(Vector3.One, Node.LocalScale);
    }

    [Fact]
    public void Authored_motion_starts_at_its_start_value_and_reports_playing_only_while_it_does()
    {
        var show = new TweenPart("Show", TweenKind.Move) { From = (0f, -80f), Delay = 0.2, Duration = 0.3 };
        var hide = new TweenPart("Hide", TweenKind.Move) { To = (0f, 50f), Duration = 0.1 };
        var card = Put(new SceneObject("card", show, hide) { Active = false, LocalPosition = new(5, 5, 0) });
        Assert.False(show.IsPlaying);
        show.Restart();
        // From is an offset to the rest value: 5 - 80 = -75. It shows at once, before the delay of
        // 0.2 has passed.
        Assert.Equal((-75f, true), (card.LocalPosition.Y, show.IsPlaying));
        _host.Frames(0.1, 3);
        hide.Restart();
        // hide has no From and starts at the rest value 5, not where show had got to.
        Assert.Equal(5, card.LocalPosition.Y);
        // Once paused, show no longer writes the position, and hide can end at 5 + 50 = 55.
        show.Pause();
        _host.Frames(0.1, 1);
        Assert.Equal((55f, false, false), (card.LocalPosition.Y, hide.IsPlaying, show.IsPlaying));
        Assert.Equal(0.5, Node.Add(card).FindTweens("Show").Length(), 1e-9);
    }

    [Fact]
    public void Screens_move_from_their_anchors_and_fade_as_a_whole()
    {
        var window = Put(new SceneObject("window", new TweenPart("Show", TweenKind.Fade) { From = 0 }, new TweenPart("Show", TweenKind.Move) { From = (0f, 100f) }));
        Rect.On(window).AnchoredPosition = new(30, 40);
        foreach (var part in window.FindTweens("Show"))
        {
            part.Restart();
        }

        Assert.Equal((0f, new Vector2(30, 140)), (window.Get<Group>()!.Alpha, window.Rect!.AnchoredPosition));
        _host.Frames(0.1, 3);
        Assert.Equal((1f, new Vector2(30, 40)), (window.Get<Group>()!.Alpha, window.Rect!.AnchoredPosition));
    }

    [Fact]
    public void Fifty_motions_allocate_nothing()
    {
        for (var i = 0; i < 25; i++)
        {
            Node.TurnBy(new(0, 360, 0), 1).Repeat(-1);
            _prop.Sequence().Append(Node.MoveTo(Vector3.One, 0.1)).Interval(0.1).Call(static () => { }).Repeat(-1, thereAndBack: true);
        }

        // These 0.8 seconds let work that is done only the first time happen before the
        // measurement.
        _host.Frames(0.016, 50);
        Steady.AllocatesNothing(() => _host.Frames(0.016, 100));
    }

    private static SceneObject Put(SceneObject one) => Host.Current.Scenes.Add(one);

    private sealed class Prop : Component;
}
