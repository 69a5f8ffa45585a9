/*
 * Holds the deeds done with or for others, most of them played once and three in a loop. Each sets
 * the limbs from a time that is a share of the clip. A value that rises and falls, mostly called
 * up or held, scales the movement, so that it grows out of the resting pose and goes back to it.
 * Wave, Offer and Ask each serve two deeds, whose last argument switches between the variants.
 * Deeds.Of may replace "Giving" or "Clapping" for some travelers.
 */
using static Tindra.Content.Travelers.Deed;
using static Tindra.Content.Travelers.Limbs;
using Joint = Tindra.Content.Models.TravelerBones;

namespace Tindra.Content.Travelers;

/// <summary>Among others: greetings, gifts, music. They leave legs and seat to the pose, so they can be done sitting.</summary>
internal static partial class Deeds
{
    private static readonly Deed[] Social =
    [
        Once("Greeting", 2.2, static (body, time) => Wave(body, time, 4, 0)),
        Once("Welcoming", 2.8, static (body, time) => Wave(body, time, 5, 1)),
        Once("Surprise", 1.5, static (body, time) =>
        {
            // Up within 0.12 of 1.5 seconds, but down over the whole second half: a fright comes
            // quickly and goes slowly.
            var up = Hold(time, 0, 0.12f, 0.5f, 1);
            body.Arms(70 * up, 70 * up, Loose + 42 * up);
            body.Lean(-9 * up);
            body.Look(-8 * up);
            body.Ears(-14 * up, -6 * up);
            body.Stretch(Joint.Eyes, 1 + 0.12f * up, 1 + 0.22f * up, 1);
            body.Move(Joint.Body, 0, 0.10f * Arc(time, 0, 0.3f));
            body.Wag(0, 30 * up);
        }),
        Once("Clapping", 2.4, static (body, time) =>
        {
            var up = Hold(time, 0, 0.12f, 0.88f, 1);
            var clap = MathF.Abs(Swing(time, 4));
            // With up at 0 the arms are at 8 and Loose, the rest from which other deeds here start
            // too. At full height the last number runs from 24 to -6 with each clap, which brings
            // the hands together.
            body.Arms(8 + 68 * up, 8 + 68 * up, Loose * (1 - up), up * (24 - 30 * clap));
            body.Look(-4 * up, 0, 6 * Swing(time, 2) * up);
            body.Move(Joint.Body, 0, 0.02f * clap * up);
            body.Ears(8 * clap * up);
            body.Wag(16 * Swing(time, 4) * up);
        }),
        Once("Cheering", 2.4, static (body, time) =>
        {
            var up = Hold(time, 0, 0.12f, 0.85f, 1);
            var beat = MathF.Abs(Swing(time, 2));
            body.Arms(8 + (140 + 20 * beat) * up, 8 + (140 + 20 * beat) * up, Loose + 12 * up);
            body.Move(Joint.Body, 0, 0.07f * beat * up);
            // A little narrower while it is taller, so the body seems to stretch and not to grow.
            body.Stretch(Joint.Body, 1 - 0.03f * beat * up, 1 + 0.05f * beat * up, 1);
            body.Look(-14 * up, 0, 5 * Swing(time, 2) * up);
            body.Ears(14 * beat * up);
            body.Shut(0.9f * up);
            body.Wag(24 * Swing(time, 6) * up, 12 * up);
        }),
        Once("Shaking", 1.8, static (body, time) =>
        {
            var wild = Hold(time, 0.05f, 0.2f, 0.6f, 1);
            body.Lean(10 * wild, 15 * Swing(time, 9) * wild);
            // Head, ears and tail take the same nine swings with growing offsets, from 0.08 to
            // 0.3. Without them the body would shake as one stiff block.
            body.Look(6 * wild, 24 * Swing(time, 9, 0.08f) * wild, 8 * Swing(time, 9, 0.14f) * wild);
            body.Arms(10 + 14 * wild, 10 + 14 * wild, Loose + 24 * wild);
            body.Ears(0, 26 * Swing(time, 9, 0.2f) * wild);
            body.Wag(40 * Swing(time, 9, 0.3f) * wild);
            body.Shut(wild);
        }),
        Once("Giving", 2.4, static (body, time) => Offer(body, time, 0)),
        Once("Gifting", 3, static (body, time) => Offer(body, time, 1)) with { Tool = "Posy" },
        Once("OrderDrink", 2.2, static (body, time) => Ask(body, time, 0)),
        Once("OrderLantern", 2.4, static (body, time) => Ask(body, time, 1)),
        Loop("Dancing", 2.4, static (body, time) =>
        {
            var beat = MathF.Abs(Swing(time, 2));
            var side = Swing(time);
            // Unlike the other deeds here, this one moves root and legs. One sway to each side
            // goes with four hops, because the beat swings twice and its sign is dropped.
            body.Move(Joint.Root, 0.07f * side, 0.05f * beat);
            body.Turn(Joint.Root, 0, 22 * side);
            // Only one leg is lifted at a time: with side at 0.5 the first gets 8 and the second
            // 0, with -0.5 the other way round.
            body.Legs(16 * MathF.Max(0, side), 16 * MathF.Max(0, -side), 8);
            body.Lean(0, 0, -9 * side);
            body.Arms(64 + 44 * side, 64 - 44 * side, 34);
            body.Look(-4, 10 * side, 10 * side);
            body.Ears(10 * beat);
            body.Wag(26 * Swing(time, 2), 8);
        }),
        Loop("Playing", 1.6, static (body, time) =>
        {
            // One hand beats, the other one wanders.
            var hit = MathF.Pow(MathF.Abs(Swing(time)), 3);
            // The third power makes the beat short: half a swing gives 0.125 and moves the arm by
            // less than 1, a full one moves it by 7.
            body.ArmRight(52 + 7 * hit, 4, 24);
            body.ArmLeft(64 + 8 * Swing(time, 1, 0.2f), 12, 4);
            body.Look(12 - 5 * hit, 0, 7 * Swing(time));
            body.Lean(5 + 2 * hit, 0, 3 * Swing(time));
            body.Ears(7 * hit);
            body.Wag(15 * Swing(time));
        }),
        Loop("Warmup", 2.8, static (body, time) =>
        {
            var rub = Swing(time, 4);
            // Opposite signs let the hands rub along each other: 71 against 61 at the height of a
            // swing.
            body.Arms(66 + 5 * rub, 66 - 5 * rub, 2, 12);
            body.Lean(7 + Swing(time));
            body.Look(5, 6 * Swing(time), 5);
            body.Shut(0.45f + 0.5f * Hold(time, 0.5f, 0.6f, 0.8f, 0.9f));
            body.Move(Joint.Body, 0, 0.004f * rub);
            body.Wag(8 * Swing(time, 2));
        }),
    ];

    /// <summary>
    /// Times is how often the hand swings; both is 0 for one arm and 1 for two.
    /// </summary>
    private static void Wave(Puppet body, float time, float times, float both)
    {
        var up = Hold(time, 0, 0.16f, 0.82f, 1);
        var wave = 17 * Swing(time, times) * up;
        body.ArmRight(8 + 136 * up, Loose + wave);
        body.ArmLeft(8 + 136 * up * both, Loose + wave * both);
        // The head swings half as often as the hand. For five waves that is 2.5 times, no whole
        // number, so up has to bring it to rest at the end. The tilt to one side is left out when
        // both arms wave.
        body.Look(-6 * up, 0, 8 * up * (1 - both) + 5 * Swing(time, times / 2) * up);
        body.Lean(3 * up, 0, 4 * up * (1 - both));
        body.Move(Joint.Body, 0, 0.05f * Arc(time, 0.05f, 0.22f));
        body.Ears(-5 * up + 6 * Arc(time, 0.1f, 0.3f), 5 * up);
        body.Wag(20 * Swing(time, times) * up, 8 * up);
        Poses.Blink(body, time, 0.5f, 0.06f);
    }

    /// <summary>Takes something out, holds it out with both hands, and bows a little; a present is shaken first.</summary>
    private static void Offer(Puppet body, float time, float present)
    {
        var held = Hold(time, 0, 0.2f, 0.85f, 1);
        var given = Hold(time, 0.4f, 0.58f, 0.8f, 0.95f);
        // Over at 0.4, exactly when given starts, so nothing is shaken while it is held out. With
        // present at 0 it drops out.
        var shaken = Swing(time, 14) * Hold(time, 0.2f, 0.25f, 0.34f, 0.4f) * present;
        // The arms go from 8 to 58 when it is taken out and to 92 when it is offered. Shaking
        // moves them against each other by 7.
        body.Arms(8 + 50 * held + 34 * given + 7 * shaken, 8 + 50 * held + 34 * given - 7 * shaken, Loose * (1 - held), 6 * held);
        body.Lean(-3 * held + 16 * given);
        body.Look(10 * held - 16 * given, 0, 7 * shaken + 5 * given);
        body.Ears(-4 * held + 8 * given, 5 * given);
        body.Wag(18 * Swing(time, 5) * given);
        Poses.Blink(body, time, 0.62f, 0.08f);
    }

    /// <summary>Points at what it would like; a lantern hangs higher.</summary>
    private static void Ask(Puppet body, float time, float high)
    {
        var up = Hold(time, 0.05f, 0.22f, 0.7f, 0.9f);
        // With high at 0 the arm rises to 80, with 1 to 136. The small swing is scaled by up, so
        // the finger wags only while it points.
        body.ArmRight(8 + (72 + 56 * high) * up, Loose * (1 - up) + 4 * Swing(time, 5) * up);
        body.ArmLeft(8 + 20 * up);
        // The look goes up by 4, or by 18 for a lantern. The arc from 0.72 on adds a nod while the
        // arm sinks.
        body.Look((-4 - 14 * high) * up + 14 * Arc(time, 0.72f, 1), 4 * up, 6 * up);
        body.Lean(7 * up);
        body.Move(Joint.Body, 0, 0.03f * up);
        body.Ears(-8 * up);
        body.Wag(12 * Swing(time, 3) * up);
    }
}
