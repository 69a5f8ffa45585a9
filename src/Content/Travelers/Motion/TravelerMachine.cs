/*
 * Builds the state machine that animates one traveler, in two layers. Animator picks the Manner
 * from the way and hands Build to the new animator; Poses and Actions then list the states of the
 * layers. The pose layer compares State with LowerBodyState and, while LowerIdle is on, goes round
 * through IdlePick and the idle moments. In the action layer a trigger starts an action, which
 * comes to rest in None or Calm. States refer to one another by name, so a renamed state needs its
 * transitions changed too.
 */
using Tindra.Content.Sounds;
using static LowerBodyState;
using static Tindra.Engine.MachineWords;

namespace Tindra.Content.Travelers;

/// <summary>
/// How travelers move. The pose layer carries the body and follows "State"; the action layer lies over it and follows one trigger for each action.
/// No blend is longer than a third of a second: a pause of a second must be enough to begin and end an idle moment.
/// </summary>
public static class TravelerMachine
{
    /// <summary>
    /// Values of Result. The common idles start at 10, clear of the two that IdlePick draws:
    /// Breathe is 10 and the six clips are 11 to 16.
    /// </summary>
    private const int AnyIdle = 0, AdmireIdle = 1, FirstIdle = 10;

    /// <summary>
    /// The order counts. The clip at index i is reached by a Result of FirstIdle + 1 + i and
    /// weighted by entry i + 1 of IdleWeights, so a new clip needs a weight and a transition in
    /// IdleVary as well.
    /// </summary>
    private static readonly (string Name, Clip Clip)[] IdleClips =
    [
        ("LookAround", Idles.LookAround), ("SniffAir", Idles.SniffAir), ("StretchUp", Idles.StretchUp), ("Yawn", Idles.Yawn), ("Rock", Idles.Rock), ("ScratchEar", Idles.ScratchEar),
    ];

    /// <param name="way">The traveler's way, 1 to 8, from its private data.</param>
    /// <param name="traveler">Its id, for the small differences and for what it does in its own way.</param>
    public static Animator Animator(int way, int traveler)
    {
        var manner = Manner.Of(way);
        var animator = new Animator(() => Build(manner, traveler));
        manner.Apply(animator, traveler);
        return animator;
    }

    /// <summary>Does the action of a trigger end by itself? All others need a duration or somebody who ends them.</summary>
    public static bool EndsByItself(string trigger) => Deeds.Plain.Any(deed => deed.Trigger == trigger && !deed.Loops) || trigger == "Skilling";

    private static Machine Build(Manner manner, int traveler) => new Machine(Layer("pose", [.. Poses(manner)]), Layer("action", [.. Actions(traveler)]))
        .Knows(ParameterKind.Float, "Speed", "TreasureLifeTime", Manner.TempoName, Manner.BounceName, Manner.TiltName, Manner.PhaseName)
        .Knows(ParameterKind.Int, "State", "Result", "AccessoryType", "Material", "TreasureId");

    private static IEnumerable<MachineState> Poses(Manner manner)
    {
        yield return Straight("Stand", Standing, Own(State("Stand", Travelers.Poses.Stand)))
            .To("IdlePick", On("LowerIdle") & Holds(Standing), blend: 0)
            .To("Walk", Holds(Moving), blend: 0.2)
            .To("SitDownOnChair", Holds(SittingChair))
            .To("SitDownOnGround", Holds(SittingGround))
            .To("LieDown", Holds(Lying));

        // The first of two draws: admiring an accessory weighs 3 against 2 for the rest. The way
        // to IdleVary has no condition and stands last, for a Result of AnyIdle.
        yield return State("IdlePick")
            .With(new BranchIdleBehavior { baseIdle = new() { resultParam = AnyIdle, weight = 2 }, accessoryIdle = new() { resultParam = AdmireIdle, weight = 3 } })
            .To("IdleEnd", Off("LowerIdle"), blend: 0)
            .To("Admire", Is("Result", AdmireIdle), blend: 0.3)
            .To("IdleVary", blend: 0);
        // The second draw. With a Curious of 1.5 the weights begin 2, 3, 1.5; a drawn index of 2
        // writes a Result of 12, which leads to IdleClips[1], SniffAir.
        yield return State("IdleVary")
            .With(new RandResultBehavior { results = [.. IdleWeights(manner).Select((weight, i) => new WeightResult { resultParam = FirstIdle + i, weight = weight })] })
            .To("Breathe", Is("Result", FirstIdle), blend: 0.3)
            .To(IdleClips[0].Name, Is("Result", FirstIdle + 1), blend: 0.3)
            .To(IdleClips[1].Name, Is("Result", FirstIdle + 2), blend: 0.3)
            .To(IdleClips[2].Name, Is("Result", FirstIdle + 3), blend: 0.3)
            .To(IdleClips[3].Name, Is("Result", FirstIdle + 4), blend: 0.3)
            .To(IdleClips[4].Name, Is("Result", FirstIdle + 5), blend: 0.3)
            .To(IdleClips[5].Name, Is("Result", FirstIdle + 6), blend: 0.3);
        yield return IdleMoment("Breathe", Travelers.Poses.Stand);
        yield return IdleMoment("Admire", Idles.Admire);
        foreach (var (name, clip) in IdleClips)
        {
            yield return IdleMoment(name, clip);
        }

        yield return State("IdleEnd").With(new EndActionBehavior()).To("Stand", blend: 0.3);

        // Paced by Speed over the length of a stride, so that the feet keep up with the ground.
        yield return Straight("Walk", Moving, State("Walk", Travelers.Poses.Walk).PacedBy("Speed", Travelers.Poses.Stride))
            .With(new StartMoveBehavior())
            .To("SitDownOnChair", Holds(SittingChair))
            .To("SitDownOnGround", Holds(SittingGround))
            .To("LieDown", Holds(Lying))
            .To("Stand", HoldsNot(Moving), blend: 0.25);

        // Unless forced, these lead-ins run to their end even if State changes meanwhile. Told to
        // move while sitting down, a traveler still reaches SitOnChair, leaves it for GetUp and
        // goes on to Walk.
        yield return State("SitDownOnChair", Travelers.Poses.SitDown).AtEnd("SitOnChair", blend: 0.2);
        yield return State("SitDownOnGround", Travelers.Poses.SitDown).AtEnd("SitOnGround", blend: 0.2);
        yield return State("LieDown", Travelers.Poses.LieDown).AtEnd("Lie", blend: 0.2);
        yield return Straight("SitOnChair", SittingChair, Own(State("SitOnChair", Travelers.Poses.SitOnChair))).To("GetUp", HoldsNot(SittingChair));
        yield return Straight("SitOnGround", SittingGround, Own(State("SitOnGround", Travelers.Poses.SitOnGround))).To("GetUp", HoldsNot(SittingGround));
        yield return Straight("Lie", Lying, Own(State("Lie", Travelers.Poses.Lie))).To("RiseUp", HoldsNot(Lying));
        // Anything but Moving passes through Stand, which then leads on: from a chair to lying is
        // GetUp, Stand, LieDown, Lie.
        yield return State("GetUp", Travelers.Poses.GetUp).AtEnd("Walk", when: Holds(Moving)).AtEnd("Stand");
        yield return State("RiseUp", Travelers.Poses.RiseUp).AtEnd("Walk", when: Holds(Moving)).AtEnd("Stand");

        // Whoever is put somewhere is there at once, in the pose that was asked for.
        static MachineState Straight(string name, LowerBodyState pose, MachineState state) => state.FromAny(Trigger("ForceLowerUpdate") & Holds(pose), blend: 0);
    }

    private static Condition Holds(LowerBodyState pose) => Is("State", (int)pose);

    private static Condition HoldsNot(LowerBodyState pose) => IsNot("State", (int)pose);

    /// <summary>
    /// A moment played to its end goes back to IdlePick for another draw, so idling goes on until
    /// LowerIdle goes off or State turns to Moving.
    /// </summary>
    private static MachineState IdleMoment(string name, Clip clip) => Own(State(name, clip))
        .To("IdleEnd", Off("LowerIdle"), blend: 0)
        .To("Walk", Holds(Moving), blend: 0.2)
        .AtEnd("IdlePick", blend: 0);

    /// <summary>Breathing first, then as the clips are listed.</summary>
    private static float[] IdleWeights(Manner manner) => [2, 2 * manner.Curious, manner.Curious, 1, manner.Sleepy, manner.Bounce, 1];

    private static IEnumerable<MachineState> Actions(int traveler)
    {
        // Tools are put away here and not where they were taken out: by then the next action may hold its own.
        yield return State("None").With(new DespawnActionBehavior { enterDespawn = true }, new EndActionBehavior { firstStart = true });
        // After a reset whoever ordered it has ended the action already: the next one may be waiting.
        yield return State("Calm").FromAny("Reset").With(new DespawnActionBehavior { enterDespawn = true });

        foreach (var usual in Deeds.Plain)
        {
            // The traveler's own version may replace the usual deed. EndsByItself asks the usual
            // one, so both must agree on Trigger and Loops. A looping deed waits for EndLoop, any
            // other leaves with the end of its clip.
            var deed = Deeds.Of(traveler, usual);
            yield return Holding(deed.Tool, deed.Loops
                ? Pace(deed).FromAny(deed.Trigger, blend: 0.3).To("None", Trigger("EndLoop"), blend: 0.3)
                : State(deed.Trigger, deed.Clip).FromAny(deed.Trigger, blend: 0.2).AtEnd("None", blend: 0.2)).Sounding(deed.Trigger, traveler).With(Sprays.Of(deed.Trigger));
        }

        // JumpAir does not leave at the end of its clip: the flight lasts until EndLoop, however
        // long the jump takes.
        yield return State("Jumping", Deeds.JumpOff).FromAny("Jumping", blend: 0.1).AtEnd("JumpAir", blend: 0.1);
        yield return State("JumpAir", Deeds.JumpAir).To("JumpLand", Trigger("EndLoop"), blend: 0.1);
        yield return State("JumpLand", Deeds.JumpLand).AtEnd("None", blend: 0.2);

        // EndInternalLoop breaks the chase for one Pounce, which falls back to Hunting; EndLoop
        // ends either. Pounce names no tool, as the net is put away only in None.
        yield return Holding("Net", State("Hunting", Deeds.Chase)).Sounding("Hunting", traveler).FromAny("Hunting", blend: 0.2).To("None", Trigger("EndLoop"), blend: 0.3).To("Pounce", Trigger("EndInternalLoop"), blend: 0.1);
        yield return State("Pounce", Deeds.Pounce).To("None", Trigger("EndLoop"), blend: 0.3).AtEnd("Hunting", blend: 0.1);

        yield return Holding("Rod", Own(State("Fishing", Deeds.Angle))).Sounding("Fishing", traveler).FromAny("Fishing", blend: 0.3).With(new RandomLoopBehavior { minDuration = 4, maxDuration = 12 })
            .To("None", Trigger("EndLoop"), blend: 0.3).To("Bite", Trigger("EndInternalLoop"), blend: 0.1);
        // The condition comes before the plain way back: with a TreasureId of 0 Fishing starts
        // over, any other id leads to Catch and then None.
        yield return State("Bite", Deeds.Bite).With(new Hook(traveler)).To("None", Trigger("EndLoop"), blend: 0.3).AtEnd("Catch", blend: 0.2, when: IsNot("TreasureId", 0)).AtEnd("Fishing", blend: 0.3);
        // Then it is enough for today.
        yield return State("Catch", Deeds.Land).Sounding("Catch", traveler).With(Sprays.Of("Catch")).With(Hook.Catch()).AtEnd("None", blend: 0.2);

        // These three carry EndCustomActionBehavior and end in Calm, which has no
        // EndActionBehavior as None does.
        yield return State("Feed", Deeds.Feast).FromAny("Feed", blend: 0.2).AtEnd("Calm", blend: 0.2).With(new HoldsFood(), new EndCustomActionBehavior { isFeedAnimation = true });
        yield return State("PutOn", Deeds.PutOn).FromAny("AttachAccessory", blend: 0.2).AtEnd("Calm", blend: 0.2).With(new EndCustomActionBehavior());
        yield return State("Skilling", Deeds.Glow).FromAny("Skilling", blend: 0.2).AtEnd("Calm", blend: 0.2).With(new EndCustomActionBehavior());
    }

    /// <summary>
    /// The var pattern matches whatever State returns, so it only names the state for both arms.
    /// Deeds that keep time are not bent to the traveler's tempo.
    /// </summary>
    private static MachineState Pace(Deed deed) => State(deed.Trigger, deed.Clip) is var state && deed.KeepsTime ? state : Own(state);

    /// <summary>
    /// The tool is looked up while the machine is built, not when the action starts. Without a tool
    /// the state comes back as it was.
    /// </summary>
    private static MachineState Holding(string? tool, MachineState state) => tool switch
    {
        null => state,
        "Umbrella" => state.With(new AttachUmbrellaBehavior()),
        _ => state.With(new AttachActionBehavior { attachActionObjectPrefab = Tools.Find(tool) }),
    };

    /// <summary>At the traveler's own tempo.</summary>
    private static MachineState Own(MachineState state) => state.PacedBy(Manner.TempoName, state.Clip!.Length);
}
