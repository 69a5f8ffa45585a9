/*
 * Builds the clips for actions with phases of their own, such as a jump in three parts, and joins
 * the tables of plain actions into one list. Each clip's function gets the share of the pass gone
 * by and works out its pose from it; Angle also reads the traveler's own tilt. Most first name
 * their phases with Hold, Arc or Up and then weigh angles and lengths by them. JumpOff ends and
 * JumpLand starts with the raised arms of JumpAir, and Bite and Land start with the arms nearly as
 * Angle holds them, so change such angles together.
 */
using static Tindra.Content.Travelers.Limbs;
using Joint = Tindra.Content.Models.TravelerBones;

namespace Tindra.Content.Travelers;

/// <summary>All actions of travelers. Here are those with parts of their own; the plain ones stand beside.</summary>
internal static partial class Deeds
{
    /// <summary>Seconds in which somebody leaves the ground, or comes down from the air.</summary>
    public const float Leap = 1.4f;

    /// <summary>
    /// Put together anew on each read. As a property it does not depend on the order in which the
    /// static fields of a partial class are set, which the language leaves open across files.
    /// </summary>
    public static IEnumerable<Deed> Plain => [.. Social, .. Quiet, .. Wild];

    /// <summary>
    /// Crouches, deepest at 0.4 with the arms back at -36, and then throws the arms up to 138, the
    /// middle of their swing in JumpAir.
    /// </summary>
    public static readonly BodyClip JumpOff = new(0.35, static (body, time) =>
    {
        var bends = Arc(time, 0, 0.8f);
        body.Rise(-0.06f * bends, -0.16f * bends);
        body.Arms(8 - 44 * bends + 130 * Up(time, 0.6f, 1), 8 - 44 * bends + 130 * Up(time, 0.6f, 1), Loose + 12 * bends);
        body.Legs(0, 0);
        body.Lean(16 * bends);
        body.Look(-8 * bends);
        body.Ears(-10 * bends);
    });

    public static readonly BodyClip JumpAir = new(0.9, static (body, time) =>
    {
        body.Rise(0, 0.06f);
        body.Arms(138 + 9 * Swing(time, 2), 138 - 9 * Swing(time, 2), 26);
        body.Legs(38, -22, 8);
        body.Lean(7);
        body.Look(2);
        body.Ears(30 + 4 * Swing(time, 4));
        body.Wag(6 * Swing(time, 3), -24);
    }, loops: true);

    /// <summary>
    /// The length comes from the game's own constant, and all moments are shares of it, so the
    /// landing keeps its proportions if that changes.
    /// </summary>
    public static readonly BodyClip JumpLand = new(DefsAnimation.jumpEndAnimationLength, static (body, time) =>
    {
        // The body is still in the air for the first moment.
        var squeeze = Arc(time, 0.28f, 0.7f) - 0.4f * Arc(time, 0.7f, 0.95f);
        // Fades out the pose of JumpAir: at time 0 the arms are at 138 and the ears at 30 as
        // there, and from 0.3 on nothing of it is left. The squeeze starts at 0.28, peaks at 0.49
        // and turns into a slight stretch between 0.7 and 0.95.
        var open = 1 - Up(time, 0.1f, 0.3f);
        body.Rise(0, -0.17f * squeeze + 0.05f * open);
        body.Arms(8 + 130 * open + 26 * squeeze, 8 + 130 * open + 26 * squeeze, Loose + 22 * squeeze);
        body.Legs(20 * open, -10 * open, 6);
        body.Lean(12 * squeeze);
        body.Look(8 * squeeze);
        body.Ears(30 * open - 16 * squeeze);
        body.Wag(0, 28 * squeeze);
    });

    public static readonly BodyClip Chase = new(0.62, static (body, time) =>
    {
        var step = Swing(time);
        // The absolute value makes two hops of one swing, one for each step. They come 0.12 of a
        // pass late, so the body is highest just after the legs are widest apart.
        body.Move(Joint.Root, 0, 0.09f * MathF.Abs(Swing(time, 1, 0.12f)));
        body.Legs(46 * step, -46 * step, 4);
        body.Arms(62 + 14 * step, 62 - 14 * step, 40);
        body.Lean(16, -6 * step, 4 * step);
        // Lifts the head by as much as the body leans ahead, which keeps the gaze level.
        body.Look(-16, 0, 5 * step);
        body.Ears(24 + 8 * MathF.Abs(step));
        body.Wag(18 * step, 20);
    }, loops: true);

    public static readonly BodyClip Pounce = new(DefsAnimation.huntingEndAnimationLength, static (body, time) =>
    {
        var bends = Arc(time, 0, 0.3f);
        // The leap starts at 0.2, before the crouch ends at 0.3, and is highest at 0.375.
        var flies = Arc(time, 0.2f, 0.55f);
        var looks = Hold(time, 0.55f, 0.7f, 0.88f, 1);
        // The second squeeze, from 0.52 to 0.72, is the landing. It starts shortly before the leap
        // ends at 0.55.
        body.Rise(0.32f * flies - 0.06f * bends, -0.14f * bends - 0.12f * Arc(time, 0.52f, 0.72f));
        body.Legs(-20 * flies, -34 * flies, 4);
        body.Arms(40 + 70 * flies + 26 * looks, 40 + 70 * flies + 26 * looks, 8 - 8 * looks, 14 * looks);
        body.Lean(14 + 12 * flies - 6 * looks);
        body.Look(-10 + 26 * looks, 0, 10 * looks);
        body.Ears(18 * flies - 6 * looks, 6 * looks);
        body.Wag(26 * Swing(time, 5) * looks, 20);
    });

    public static readonly BodyClip Angle = new(5, static (body, time) =>
    {
        // Both arms bob by the same amount, so the 4 degrees between them stay and the hands do
        // not drift apart.
        body.Arms(58 + 2 * Swing(time), 62 + 2 * Swing(time), 2, 8);
        body.Lean(3 + Swing(time, 2));
        body.Look(10, 7 * Swing(time), body.Number(Manner.TiltId));
        body.Ears(3 * Swing(time, 2) - 8 * Arc(time, 0.6f, 0.64f));
        body.Wag(6 * Swing(time));
        Poses.Blink(body, time, 0.35f, 0.04f);
    }, loops: true);

    public static readonly BodyClip Bite = new(2.2, static (body, time) =>
    {
        var pulls = Hold(time, 0, 0.15f, 0.55f, 0.75f);
        // Eight tugs to a pass, let through only between 0.1 and 0.55, so they fade in and out and
        // fall within the pull.
        var fight = Swing(time, 8) * Hold(time, 0.1f, 0.2f, 0.45f, 0.55f);
        // The tugs work against each other in the two arms. With pulls and fight at 0, at both
        // ends of the clip, the arms rest at 60 and 62.
        body.Arms(60 + 30 * pulls + 8 * fight, 62 + 30 * pulls - 8 * fight, 2, 8);
        body.Lean(-12 * pulls + 3 * fight, 5 * fight);
        body.Look(8 - 12 * pulls);
        body.Stretch(Joint.Eyes, 1, 1 + 0.15f * pulls, 1);
        body.Ears(-14 * pulls);
        body.Wag(22 * Swing(time, 6) * pulls, 14 * pulls);
    });

    /// <summary>Up with it, and down at the right side. Nobody has seen anything like it.</summary>
    public static readonly BodyClip Land = new(2.4, static (body, time) =>
    {
        var lifts = Hold(time, 0, 0.1f, 0.16f, 0.34f);
        var looks = Hold(time, 0.16f, 0.32f, 0.88f, 1);
        // The absolute value gives four humps to a pass; looks is still 0 during the first, which
        // leaves three hops, at about 0.375, 0.625 and 0.875.
        var hops = MathF.Abs(Swing(time, 2)) * looks;
        body.Arms(60 + 66 * lifts, 62 + 70 * lifts + 14 * looks, 2 + 22 * looks, 8);
        body.Lean(-8 * lifts + 5 * looks, 16 * looks);
        body.Look(16 * looks - 12 * lifts, 34 * looks, 8 * Swing(time, 2) * looks);
        body.Move(Joint.Body, 0, 0.07f * hops);
        body.Stretch(Joint.Eyes, 1 + 0.08f * looks, 1 + 0.16f * looks, 1);
        body.Ears(14 * hops - 10 * lifts);
        body.Wag(26 * Swing(time, 7) * looks, 14 * looks);
    });

    /// <summary>Something good is eaten, and it shows.</summary>
    public static readonly BodyClip Feast = new(3.2, static (body, time) =>
    {
        var bite = Hold(time, 0.02f, 0.14f, 0.24f, 0.34f);
        var chews = Hold(time, 0.26f, 0.32f, 0.56f, 0.62f);
        var glad = Hold(time, 0.62f, 0.7f, 0.9f, 1);
        var held = Hold(time, 0, 0.1f, 0.5f, 0.62f);
        // The hold ends at 0.62, just where the joy begins, so their angles never add up: the arms
        // reach 80 for the bite and 70 afterwards.
        body.Arms(8 + 54 * held + 18 * bite + 62 * glad, 8 + 54 * held + 18 * bite + 62 * glad, Loose * (1 - held) + 8 * glad, 16 * held + 24 * glad);
        body.ToMouth(bite + 0.8f * glad, bite + 0.8f * glad);
        body.Look(5 * held - 12 * glad + 2.5f * Swing(time, 12) * chews, 0, 8 * Swing(time, 4) * glad);
        body.Move(Joint.Body, 0, 0.05f * MathF.Abs(Swing(time, 5)) * glad);
        body.Ears(5 * Swing(time, 12) * chews + 12 * glad, 6 * glad);
        // The larger share counts, which keeps the eyes from going past 0.95: 0.76 while chewing,
        // 0.95 while glad.
        body.Shut(0.95f * Math.Max(glad, 0.8f * chews));
        body.Wag(28 * Swing(time, 9) * glad, 12 * glad);
    });

    /// <summary>Puts something on, and turns to be seen.</summary>
    public static readonly BodyClip PutOn = new(2.6, static (body, time) =>
    {
        var up = Hold(time, 0, 0.14f, 0.36f, 0.5f);
        var shows = Hold(time, 0.45f, 0.6f, 0.85f, 1);
        body.Arms(8 + 128 * up + 10 * shows, 8 + 128 * up + 10 * shows, Loose * (1 - up) + 34 * shows, 12 * up);
        body.Look(12 * up - 6 * shows, 18 * Swing(time, 2) * shows, 8 * shows);
        // Body and head turn with the same swing. Within the showing that means once to the right,
        // at about 0.625, and once to the left, at about 0.875.
        body.Lean(0, 16 * Swing(time, 2) * shows);
        body.Move(Joint.Body, 0, 0.06f * Arc(time, 0.5f, 0.65f));
        body.Ears(10 * up);
        body.Shut(0.9f * up);
        body.Wag(22 * Swing(time, 7) * shows, 10 * shows);
    });

    public static readonly BodyClip Glow = new(2.8, static (body, time) =>
    {
        var gathers = Hold(time, 0, 0.25f, 0.38f, 0.5f);
        // Starts at 0.4, before the gathering ends at 0.5, so the crouch opens straight into the
        // rise.
        var shines = Hold(time, 0.4f, 0.52f, 0.82f, 1);
        body.Rise(-0.05f * gathers + 0.22f * shines + 0.02f * Swing(time, 4) * shines, -0.10f * gathers + 0.04f * shines);
        body.Arms(8 + 60 * gathers + 128 * shines, 8 + 60 * gathers + 128 * shines, Loose * (1 - gathers) + 24 * shines, 18 * gathers);
        body.Legs(0, 0, 4);
        body.Lean(13 * gathers - 6 * shines);
        body.Look(18 * gathers - 17 * shines);
        body.Ears(10 * gathers - 8 * shines, 8 * shines);
        // The sum stays within 1 because one share falls as the other grows: at 0.45 both are
        // about 0.38, which gives 0.68. The eyes therefore stay mostly shut.
        body.Shut(gathers + 0.8f * shines);
        body.Wag(12 * Swing(time, 5) * shines, 24 * shines);
    });
}
