/*
 * Drives the animator of a traveler inside a small host and checks the states, the pose and the
 * calls that reach the actor. The constructor wires animator, pose and actor together before the
 * first step, and each test then sets parameters or triggers and lets time pass through Run. Layer
 * 0 holds the posture and the walk, layer 1 the actions. The nested Actor counts the ends that the
 * animation reports, which is how a test sees that an action is over.
 */
using Brambleworks.Actor;
using Tindra.Content.Models;
using Tindra.Content.Travelers;

namespace Tindra.Tests;

public sealed class TravelerMotionTests : IDisposable
{
    private const float Frame = 1 / 60f;
    private readonly Host _host = new(new HostOptions { Seed = 1, Content = [typeof(Tools).Assembly] });
    private readonly Actor _actor = new();
    private readonly Animator _animator = TravelerMachine.Animator(way: 1, traveler: 1);

    public TravelerMotionTests()
    {
        _animator.Pose = new Pose(TravelerBones.Skeleton);
        _actor.animationController = _animator;
        _host.Scenes.Add(new SceneObject("traveler", _actor, _animator, new ActorAnimationEventListener()));
        _actor.InitAnimator();
        // Half a second to settle, so that each test starts from a running machine.
        Run(0.5);
    }

    /// <summary>Every action of travelers has a trigger here; the last two stand for feeding and dressing.</summary>
    public static TheoryData<string> Triggers =>
    [
        "Greeting", "Watering", "Sleeping", "Umbrella", "NidNod", "Smelling", "Jumping", "Fishing", "Hunting", "Warmup", "Swimming", "Shaking", "Diving", "OrderDrink", "Drinking",
        "Giving", "Eating", "Splashing_Foot", "Meditating", "OrderLantern", "FlyingAway", "Splashing_Hand", "Shoveling", "Cooking", "Lighting", "Gifting", "Planting", "Welcoming",
        "Cleaning", "Sliding", "Observing", "Teatime", "Playing", "Skilling", "Dancing", "Clapping", "Cheering", "Flying_Start", "Flying", "Surprise", "LineWalking",
        "Trampoline_Jumping", "Flying_End", "Tindra_Wheel", "Stump", "Whale_Lounge", "Feed", "AttachAccessory",
    ];

    public void Dispose() => _host.Dispose();

    [Theory]
    [MemberData(nameof(Triggers))]
    public void Every_action_moves_the_body_and_ends(string trigger)
    {
        _animator.SetTrigger(AnimatorId.Of(trigger));
        // Long enough for the action to show, short enough that none has ended yet; the arm is
        // read here to be compared after the end.
        Run(0.7);
        Assert.NotEqual("None", _animator.StateName(1));
        var arm = _animator.Pose!.Turns[TravelerBones.RightArm];
        // These three end in "Calm" and send the actor wandering, while the others end in "None"
        // and report the end of an action.
        var reaction = trigger is "Feed" or "AttachAccessory" or "Skilling";
        Run(TravelerMachine.EndsByItself(trigger) || reaction ? 3.5 : 1.5);
        // Sent to actions that are already over as well; the counts below must still be exactly
        // one.
        _animator.SetTrigger(DefsAnimation.trigger_EndLoop);
        Run(1.5);
        Assert.Equal(reaction ? "Calm" : "None", _animator.StateName(1));
        Assert.Equal(reaction ? (0, 1) : (1, 0), (_actor.Ended, _actor.Wandered));
        Assert.NotEqual(arm, _animator.Pose.Turns[TravelerBones.RightArm]);
    }

    [Theory]
    [InlineData(1, "SitOnChair", -0.15)]
    [InlineData(2, "SitOnGround", -0.15)]
    [InlineData(4, "Lie", 0.2)]
    public void Sits_and_lies_and_gets_up_before_it_walks(int pose, string state, double height)
    {
        _animator.SetInt(DefsAnimation.param_LowerState, pose);
        Run(2);
        Assert.Equal(state, _animator.StateName(0));
        // The tolerance is 0.15, so sitting passes from -0.3 to 0 and lying from 0.05 to 0.35.
        Assert.Equal(height, _animator.Pose!.Moves[TravelerBones.Root].Y, 0.15);
        // The test raises the flag and never lowers it; that has to come from the animation once
        // the traveler is up. After 0.1 s it must still be waiting, and 2 s later it walks.
        _actor.WaitForMovement();
        _animator.SetInt(DefsAnimation.param_LowerState, 3);
        Run(0.1);
        Assert.True(_actor.IsWaitForMovement);
        Run(2);
        Assert.Equal(("Walk", false), (_animator.StateName(0), _actor.IsWaitForMovement));
        _animator.SetInt(DefsAnimation.param_LowerState, pose);
        // Without a forced change getting down may take its time; with this trigger a single frame
        // has to do.
        _animator.SetTrigger(DefsAnimation.trigger_ForceLowerState);
        Run(Frame);
        Assert.Equal(state, _animator.StateName(0));
    }

    [Theory]
    [InlineData(0.6)]
    [InlineData(1.1)]
    public void Feet_stay_where_they_carry(float speed)
    {
        _animator.SetInt(DefsAnimation.param_LowerState, 3);
        _actor.SetSpeed(speed);
        Run(4);
        // The pose is measured relative to the body, as on a treadmill: a foot that stands still
        // on the ground moves back by speed * Frame. At 0.6 that is 0.01 a frame and 2.4 over 240
        // frames, of which 12 percent, 0.288, may be slipped.
        double ground = 0, slipped = 0, carried = 0;
        var (leftBefore, rightBefore) = (Sole(TravelerBones.LeftLeg), Sole(TravelerBones.RightLeg));
        for (var frame = 0; frame < 240; frame++)
        {
            Run(Frame);
            ground += speed * Frame;
            var (left, right) = (Sole(TravelerBones.LeftLeg), Sole(TravelerBones.RightLeg));
            // The lower foot carries. Its earlier place must be that of the same leg, so both are
            // kept in each frame.
            var (now, before) = left.Y < right.Y ? (left, leftBefore) : (right, rightBefore);
            slipped += Math.Abs(now.Z - before.Z + speed * Frame);
            carried += Math.Abs(now.Y);
            (leftBefore, rightBefore) = (left, right);
        }

        Assert.InRange(slipped / ground, 0, 0.12);
        // On average the carrying sole may be no more than 0.02 away from height zero.
        Assert.InRange(carried / 240, 0, 0.02);

        Vector3 Sole(int leg)
        {
            // The point at height zero under the leg's joint stands for the sole. Solve comes
            // first, so that the bones match the pose of this frame.
            var joint = TravelerBones.Skeleton[leg].Joint;
            _animator.Pose!.Solve();
            return Vector3.Transform(joint with { Y = 0 }, _animator.Pose.Bones[leg]);
        }
    }

    [Fact]
    public void Tools_come_into_the_hand_and_go_back_to_their_pool()
    {
        var hand = _actor.rightHand = new SceneObject("hand");
        _actor.Object.Add(hand);
        // Two tools in a row with the same hand: the second round would find a leftover of the
        // first, as Single allows just one child.
        foreach (var trigger in (string[])["Watering", "Fishing"])
        {
            _animator.SetTrigger(AnimatorId.Of(trigger));
            Run(1);
            Assert.Equal(trigger == "Watering" ? "Can" : "Rod", Assert.Single(hand.Children).Name);
            _animator.SetTrigger(DefsAnimation.trigger_EndLoop);
            Run(1);
            Assert.Empty(hand.Children);
        }
    }

    [Fact]
    public void Idle_moments_differ_and_the_last_one_ends_the_action()
    {
        var seen = new HashSet<string>();
        _animator.SetBool(DefsAnimation.param_LowerIdle, true);
        // One look per second for a minute. At least four different states must turn up, and
        // changing between them must not count as an end.
        for (var i = 0; i < 60; i++)
        {
            Run(1);
            seen.Add(_animator.StateName(0));
        }

        Assert.True(seen.Count >= 4, string.Join(' ', seen));
        Assert.Equal(0, _actor.Ended);
        _animator.SetBool(DefsAnimation.param_LowerIdle, false);
        Run(0.5);
        Assert.Equal((1, "Stand"), (_actor.Ended, _animator.StateName(0)));
    }

    [Fact]
    public void No_two_travelers_stand_alike()
    {
        var poses = new List<Pose>();
        for (var traveler = 1; traveler <= 30; traveler++)
        {
            // The way runs from 1 to 8 and repeats: travelers 1, 9, 17 and 25 all get way 2. Those
            // can differ only through their own number.
            var animator = TravelerMachine.Animator(traveler % 8 + 1, traveler);
            animator.Pose = new Pose(TravelerBones.Skeleton);
            poses.Add(animator.Pose);
            _host.Scenes.Add(new SceneObject("other", animator));
        }

        Run(3);
        // Distinct compares exactly, so one shared head turn among the thirty is enough to fail.
        // Normalizing keeps a mere difference in length from counting.
        Assert.Equal(30, poses.Select(pose => Quaternion.Normalize(pose.Turns[TravelerBones.Head])).Distinct().Count());
        // Measured only after the three seconds above, so that what is set up at the start does
        // not count.
        Steady.AllocatesNothing(() => Run(1));
    }

    private void Run(double seconds)
    {
        // A fraction of a frame is rounded up to a whole step, so Run(Frame) makes exactly one and
        // Run(0.1) makes six.
        for (var frame = 0; frame < seconds / Frame; frame++)
        {
            _host.Step(Frame);
        }
    }

    private sealed class Actor : BaseActor
    {
        public int Ended { get; private set; }

        public int Wandered { get; private set; }

        public void WaitForMovement() => IsWaitForMovement = true;

        /// <summary>
        /// Both overrides leave out the base call: they count and start nothing new.
        /// </summary>
        public override void EndActionFromAnimation() => Ended++;

        public override void PlayWandering() => Wandered++;
    }
}
