/*
 * Tests the Animator, and once the ClipPlayer, by stepping a Host through a set number of frames
 * and then looking at state names, bones and counts. The shared _animator runs the machine from
 * Body: layer 0 stands or walks by the number Pose, layer 1 plays Greet over it when triggered.
 * Witnesses write entries and exits into _seen, and Listener counts the events of a clip. xUnit
 * makes a new object of this class for each test, so these fields start afresh.
 */
using static Tindra.Engine.MachineWords;

namespace Tindra.Tests;

public sealed class AnimatorTests : IDisposable
{
    private const int Head = 0;
    private const int Leg = 1;
    private static readonly int Greet = AnimatorId.Of("Greet");
    private static readonly int Pose = AnimatorId.Of("Pose");
    private static readonly Skeleton Bones = new(new Bone("head", -1, default), new Bone("leg", -1, default));
    private static readonly Clip Walk = new BodyClip(1, static (body, time) => body.Turn(Leg, 90), loops: true).At<Listener>(0.5, listener => listener.Steps++);
    /// <summary>
    /// The time handed over runs from 0 to 1, not in seconds: a test below finds the head between
    /// 50 and 60 degrees, where 60 * 0.4 would only be 24.
    /// </summary>
    private static readonly Clip Wave = new BodyClip(0.4, static (body, time) => body.Turn(Head, 60 * time));
    private readonly Host _host = new();
    private readonly List<string> _seen = [];
    private readonly Listener _listener = new();
    private readonly Animator _animator;

    public AnimatorTests()
    {
        // Hands over Body itself and not its result, so that the animator can build a fresh
        // machine when it is switched off and on.
        _animator = new Animator(Body) { Pose = new Pose(Bones) };
        _host.Scenes.Add(new SceneObject("body", _listener, _animator));
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Next_state_is_entered_first_and_the_old_one_left_when_the_blend_ends()
    {
        _host.Frames(0.1, 1);
        _animator.SetTrigger(Greet);
        _host.Frames(0.1, 1);
        Assert.Equal(["None+", "Greet+"], _seen);
        // Two more frames complete the blend of 0.2 s, and only then is None left.
        _host.Frames(0.1, 2);
        Assert.Equal(["None+", "Greet+", "None-"], _seen);
        // FromAny holds for Greet itself too, so it is entered a second time before its first stay
        // is left.
        _animator.SetTrigger(Greet);
        _host.Frames(0.1, 3);
        Assert.Equal(["None+", "Greet+", "None-", "Greet+", "Greet-"], _seen);
        _host.Frames(0.1, 4);
        Assert.Equal("None", _animator.StateName(1));
    }

    [Fact]
    public void Trigger_set_by_a_behavior_is_taken_in_the_next_step()
    {
        _host.Frames(0.1, 1);
        _animator.SetTrigger(Greet);
        // Then runs inside OnEntered, while the machine is in the middle of a step. One Greet+
        // comes from the trigger above, the other from this one, which therefore was not lost.
        _animator.Behaviors<Witness>().First().Then = () => _animator.SetTrigger(Greet);
        _host.Frames(0.1, 8);
        Assert.Equal(2, _seen.Count(line => line == "Greet+"));
    }

    [Fact]
    public void Action_moves_only_the_bones_that_its_clip_names()
    {
        _animator.SetInt(Pose, 3);
        _host.Frames(0.1, 4);
        _animator.SetTrigger(Greet);
        _host.Frames(0.1, 5);
        var pose = _animator.Pose!;
        Assert.Equal(90, Engine.Turn.ToEuler(pose.Turns[Leg]).X, 0.1);
        Assert.InRange(Engine.Turn.ToEuler(pose.Turns[Head]).X, 50, 60.1);
        _host.Frames(0.1, 10);
        // None has no clip, so nothing turns the head any more and it is back at rest exactly. The
        // leg was walking all the while, as Wave does not name it.
        Assert.Equal(Quaternion.Identity, pose.Turns[Head]);
    }

    /// <summary>Whoever stands before the first step makes one sound, not one in each frame.</summary>
    [Fact]
    public void What_lies_at_the_beginning_of_a_clip_comes_once_however_long_it_stands_there()
    {
        var (clip, listener) = (new BodyClip(1, static (_, _) => { }, loops: true).At<Listener>(0, static listener => listener.Steps++), new Listener());
        var walker = new Animator(() => new Machine(Layer("way", State("Walk", clip).PacedBy("Speed", 1))).Knows(ParameterKind.Float, "Speed"));
        _host.Scenes.Add(new SceneObject("walker", listener, walker));
        // Speed begins at 0, so the clip stands at its start through all five frames.
        _host.Frames(0.1, 5);
        Assert.Equal(1, listener.Steps);
        walker.SetFloat(AnimatorId.Of("Speed"), 1);
        // 1.1 s pass the end of the 1 s clip just once. The eleventh frame keeps a sum of tenths
        // clear of the boundary.
        _host.Frames(0.1, 11);
        Assert.Equal(2, listener.Steps);
    }

    [Fact]
    public void Clip_events_fire_once_per_pass_whatever_the_frames()
    {
        _animator.SetInt(Pose, 3);
        // A frame now moves the machine by 35 * 0.1 = 3.5 s. The four steps match one such stride
        // from the start of Walk, which meets 0.5, 1.5, 2.5 and 3.5.
        _animator.Speed = 35;
        _host.Frames(0.1, 1);
        _host.Frames(0.1, 2);
        Assert.Equal(4, _listener.Steps);
        _animator.Speed = 1;
        // 1.05 s more lead from 3.5 to 4.55 and meet only the event at 4.5.
        _host.Frames(0.01, 105);
        Assert.Equal(5, _listener.Steps);
    }

    [Fact]
    public void Switched_off_and_on_it_begins_anew_and_keeps_its_numbers()
    {
        _host.Frames(0.1, 1);
        _animator.SetInt(Pose, 3);
        _animator.SetTrigger(Greet);
        _host.Frames(0.1, 4);
        var before = _animator.Behaviors<Witness>().First();
        // Neither this trigger nor the one set while the object is off survives: there is no
        // Greet+ at the end. The number 3 does, so layer 0 walks again.
        _animator.SetTrigger(Greet);
        _animator.Object.Active = false;
        _animator.SetTrigger(Greet);
        Assert.NotSame(before, _animator.Behaviors<Witness>().First());
        _animator.Object.Active = true;
        // Emptied after switching on, so that only what the new machine writes in its first steps
        // is compared.
        _seen.Clear();
        _host.Frames(0.1, 2);
        Assert.Equal((3, "Walk", "None"), (_animator.GetInt(Pose), _animator.StateName(0), _animator.StateName(1)));
        Assert.Equal(["None+"], _seen);
    }

    [Fact]
    public void Unknown_parameters_are_ignored_and_removed_behaviors_stay_away()
    {
        _animator.SetInt(AnimatorId.Of("Nothing"), 5);
        Assert.Equal((0, false), (_animator.GetInt(AnimatorId.Of("Nothing")), _animator.Has(AnimatorId.Of("Nothing"))));
        // Body declares neither name: the machine knows both from the conditions of its
        // transitions. Sorted, because their order is not what is tested.
        Assert.Equal(["Greet", "Pose"], _animator.Parameters.Select(parameter => parameter.Name).Order());
        // Switching off and on makes new behaviors, as the test above shows, and the removal must
        // outlast that.
        _animator.RemoveBehaviors<Witness>();
        _animator.Object.Active = false;
        _animator.Object.Active = true;
        Assert.Empty(_animator.Behaviors<Witness>());
    }

    [Fact]
    public void Clip_player_rewinds_to_where_a_backward_clip_starts()
    {
        var player = new ClipPlayer().AddClip("Show", new NodeClip(0.6).Move("card", Channel.LocalScale, (0, 0), (0.6, 1)));
        var card = new SceneObject("card");
        _host.Scenes.Add(new SceneObject("screen", player).Add(card));
        player.Play("Show");
        // No frame has run yet: Play itself puts the card where the clip starts.
        Assert.Equal(0, card.LocalScale.X);
        _host.Frames(0.1, 7);
        Assert.Equal((1f, false), (card.LocalScale.X, player.IsPlaying));
        player["Show"]!.Speed = -2;
        player["Show"]!.NormalizedTime = 1;
        // With a negative speed this goes to the end of the clip. From 0 it would be over at once,
        // and the card would miss the range below.
        player.Rewind();
        player.Play("Show");
        _host.Frames(0.1, 1);
        // 0.1 s at speed -2 takes 0.2 s off 0.6 s, which leaves about 0.67 on a straight line.
        Assert.InRange(card.LocalScale.X, 0.5f, 0.95f);
        _host.Frames(0.1, 2);
        Assert.Equal((0f, false), (card.LocalScale.X, player.IsPlaying));
    }

    [Fact]
    public void Thirty_machines_allocate_nothing()
    {
        for (var i = 0; i < 30; i++)
        {
            var animator = new Animator(Body) { Pose = new Pose(Bones) };
            _host.Scenes.Add(new SceneObject("one", animator));
            animator.SetInt(Pose, 3);
        }

        // These 0.8 s take the machines through the blend into Walk and let the witnesses write
        // their None+ first, so that the measured frames hold nothing but walking, the loop's end
        // included.
        _host.Frames(0.016, 50);
        Steady.AllocatesNothing(() => _host.Frames(0.016, 100));
    }

    /// <summary>
    /// Each call gives new states and witnesses, though all of them write into the same _seen. The
    /// order of the layers gives their numbers: pose is 0, action is 1.
    /// </summary>
    private Machine Body() => new(
        Layer("pose",
            State("Stand").To("Walk", Is("Pose", 3), blend: 0.2),
            State("Walk", Walk).To("Stand", IsNot("Pose", 3), blend: 0.2)),
        Layer("action",
            State("None").With(new Witness("None", _seen)),
            State("Greet", Wave).FromAny("Greet", blend: 0.2).AtEnd("None", blend: 0.2).With(new Witness("Greet", _seen))));

    private sealed class Listener : Component
    {
        public int Steps { get; set; }
    }

    private sealed class Witness(string name, List<string> seen) : StateBehavior
    {
        public Action? Then { get; set; }

        public override void OnEntered(Animator animator, int layer, double time)
        {
            seen.Add($"{name}+");
            Then?.Invoke();
        }

        public override void OnLeft(Animator animator, int layer, double time) => seen.Add($"{name}-");
    }
}
