/*
 * Poses a traveler for actions of the whole body, from swimming and diving to rides and flight.
 * Each entry of the table joins a name and a length to a function that gets the time as a share of
 * the pass, 0 to 1, and works out the pose from that alone, so nothing is carried from frame to
 * frame. Swing drives what repeats; Arc, Up and Hold drive what happens once in a pass. The three
 * flight entries share Float and meet in matching poses. Deeds.Plain joins this table to the
 * others.
 */
using static Tindra.Content.Travelers.Deed;
using static Tindra.Content.Travelers.Limbs;
using Joint = Tindra.Content.Models.TravelerBones;

namespace Tindra.Content.Travelers;

/// <summary>With the whole body: running, swimming, flying, riding.</summary>
internal static partial class Deeds
{
    /// <summary>
    /// The rates given to Swing here are whole numbers, so a swing has the same value at time 0 and
    /// at time 1. A rate such as 2.5 would make a loop jump at its seam.
    /// </summary>
    private static readonly Deed[] Wild =
    [
        Loop("Swimming", 2.2, static (body, time) =>
        {
            // Flat in the water, nose up.
            body.Turn(Joint.Root, 72 + 3 * Swing(time));
            body.Move(Joint.Root, 0, 0.16f + 0.04f * Swing(time, 1, 0.2f), -0.7f);
            // The arms stroke in turn: at time 0.25 the left is at 168 and the right at 72, and at
            // 0.75 the other way round.
            body.Arms(120 + 48 * Swing(time), 120 - 48 * Swing(time), 26);
            body.Turn(Joint.LeftLeg, 22 * Swing(time, 3));
            body.Turn(Joint.RightLeg, -22 * Swing(time, 3));
            // The root tips the body about 72 degrees forward; lifting the head by 52 leaves the
            // face only some 20 below level.
            body.Look(-52, 8 * Swing(time), 5 * Swing(time));
            body.Ears(16);
            body.Wag(20 * Swing(time, 2), -20);
        }),
        Once("Diving", 2.4, static (body, time) =>
        {
            var bends = Arc(time, 0, 0.25f);
            // Turning over starts at 0.22, just before the crouch ends at 0.25, so that one runs
            // into the other.
            var over = Up(time, 0.22f, 0.6f);
            body.Turn(Joint.Root, 22 * bends + 168 * over);
            // The height follows the crouch, then an arc that peaks at 1.3 at time 0.475, then a
            // fall that starts at 0.55 and ends 1.6 below the start. The way forward ends earlier,
            // at 0.8.
            body.Move(Joint.Root, 0, -0.10f * bends + 1.3f * Arc(time, 0.2f, 0.75f) - 1.6f * Up(time, 0.55f, 1), 1.5f * Up(time, 0.2f, 0.8f));
            // The arms swing back to -32 at time 0.125, then stand at 174 from 0.35 on, and their
            // spread closes as the body turns over.
            body.Arms(8 - 40 * bends + 166 * Up(time, 0.15f, 0.35f), 8 - 40 * bends + 166 * Up(time, 0.15f, 0.35f), Loose * (1 - over));
            body.Legs(0, 0);
            body.Look(-20 * bends);
            body.Ears(26 * over);
            body.Shut(over);
        }),
        Loop("Trampoline_Jumping", 1.1, static (body, time) =>
        {
            var high = Arc(time, 0.15f, 1);
            // The dip fills the first 0.15 of the pass and the flight the rest. Both are 0 where
            // they meet, so they never work at once.
            var sinks = Arc(time, 0, 0.15f);
            // At 0.075 the body is 0.10 low and squeezed to 0.84 of its height; at 0.575 it is 1.5
            // up and a little stretched.
            body.Rise(1.5f * high - 0.10f * sinks, -0.16f * sinks + 0.05f * high);
            body.Arms(20 + 120 * high, 20 + 120 * high, 40 - 20 * high);
            body.Legs(30 * high, -18 * high, 10);
            body.Look(-8 + 14 * sinks);
            body.Ears(40 * (0.5f - Up(time, 0.4f, 0.7f)));
            body.Wag(0, 40 * (Up(time, 0.4f, 0.7f) - 0.5f));
        }) with { KeepsTime = true },
        Loop("Sliding", 1.6, static (body, time) =>
        {
            body.Move(Joint.Root, 0, -0.18f + 0.01f * Swing(time, 6));
            body.Legs(80, 80, 18);
            body.Arms(138 + 10 * Swing(time, 2), 138 - 10 * Swing(time, 2), 26);
            body.Lean(-16 + 3 * Swing(time, 2), 0, 5 * Swing(time));
            body.Look(4, 0, 6 * Swing(time));
            body.Ears(32 + 5 * Swing(time, 6));
            body.Wag(8 * Swing(time, 4), 26);
        }),
        Loop("LineWalking", 2.6, static (body, time) =>
        {
            var step = Swing(time);
            // A slow sway with a quicker one of half its size on top, so that the balance looks
            // uneven. The sum stays within -1.5 and 1.5.
            var wobble = Swing(time, 1, 0.18f) + 0.5f * Swing(time, 3);
            body.Legs(24 * step, -24 * step, -7);
            body.Move(Joint.Root, 0, -0.02f * MathF.Abs(step));
            // Both arms get the same share of the wobble, not a mirrored one, so they tip together
            // like one pole. Arms() would mirror its spread, hence the direct turns.
            body.Turn(Joint.LeftArm, -6, 0, -82 - 16 * wobble);
            body.Turn(Joint.RightArm, -6, 0, 82 - 16 * wobble);
            body.Lean(2, 0, 7 * wobble);
            // Takes back the 7 degrees of lean, so the head stays upright while the body sways.
            body.Look(12, 0, -7 * wobble);
            body.Ears(-4, 8);
            body.Wag(-30 * wobble, 10);
        }),
        Loop("Tindra_Wheel", 5, static (body, time) =>
        {
            body.Move(Joint.Root, 0, -0.18f);
            body.Legs(60 + 8 * Swing(time, 2), 60 - 8 * Swing(time, 2), 12);
            // Only the right arm is raised, from 50 to 134, and stays up from 0.6 to 0.8 of the
            // pass.
            body.Arms(50, 50 + 84 * Hold(time, 0.5f, 0.6f, 0.8f, 0.9f), 12);
            body.Lean(-3, 10 * Swing(time));
            body.Look(-5 + 12 * Hold(time, 0.1f, 0.2f, 0.35f, 0.45f), 26 * Swing(time), 5);
            body.Ears(8 + 3 * Swing(time, 5));
            body.Wag(10 * Swing(time, 2));
        }),
        Loop("Stump", 5, static (body, time) =>
        {
            body.Move(Joint.Root, 0, -0.18f);
            body.Legs(56 + 12 * Swing(time, 4), 56 - 12 * Swing(time, 4), 10);
            // An angle below 0 passes through Raise unchanged and puts the arms behind the body.
            body.Arms(-18, -18, 26);
            body.Lean(-9, 0, 3 * Swing(time));
            body.Look(-10, 16 * Swing(time), 7 * Swing(time, 2));
            body.Ears(4 * Swing(time, 4));
            body.Wag(16 * Swing(time, 4));
            Poses.Blink(body, time, 0.4f, 0.04f);
        }),
        Loop("Whale_Lounge", 7, static (body, time) =>
        {
            var breath = Swing(time, 2);
            body.Turn(Joint.Root, -58);
            body.Move(Joint.Root, 0, 0.10f + 0.01f * breath);
            body.Legs(14, 24 + 6 * Swing(time, 4), 10);
            body.Arms(152, 152, 30);
            body.Look(16, 8 * Swing(time));
            body.Stretch(Joint.Body, 1 + 0.012f * breath, 1, 1 + 0.02f * breath);
            body.Ears(10);
            // The eyes are shut except around 0.36 to 0.5, when they open halfway.
            body.Shut(1 - 0.5f * Hold(time, 0.3f, 0.36f, 0.5f, 0.58f));
            body.Wag(72 + 4 * breath);
        }),
        Once("Flying_Start", Leap, static (body, time) =>
        {
            var bends = Arc(time, 0, 0.45f);
            // Rising starts at 0.4, while the crouch fades out until 0.45. At the end the share is
            // 1 and the height 0.5, which is how Flying begins.
            var up = Up(time, 0.4f, 1);
            Float(body, time, up);
            body.Rise(0.5f * up - 0.08f * bends, -0.12f * bends);
        }),
        Loop("Flying", 3.2, static (body, time) =>
        {
            Float(body, time, 1);
            body.Rise(0.5f + 0.07f * Swing(time));
        }),
        Once("Flying_End", Leap, static (body, time) =>
        {
            // Starts from the pose at the seam of Flying and is down at 0.62. The squeeze of the
            // landing starts at 0.58, so it catches the last of the fall.
            var down = Up(time, 0, 0.62f);
            Float(body, time, 1 - down);
            body.Rise(0.5f * (1 - down), -0.13f * Arc(time, 0.58f, 1));
        }),
        Loop("FlyingAway", 8, static (body, time) =>
        {
            // A lantern is held up, let go, and watched until the neck is stiff.
            var held = Hold(time, 0, 0.08f, 0.36f, 0.44f);
            // Multiplied by held, so the lift ends together with the grip and needs no end of its
            // own.
            var lifts = Up(time, 0.16f, 0.32f) * held;
            var watches = Hold(time, 0.34f, 0.46f, 0.9f, 0.98f);
            var waves = Hold(time, 0.54f, 0.6f, 0.74f, 0.8f);
            // The grip is over at 0.44 and the wave starts at 0.54, so the two never add up: the
            // arm reaches 116 for the lift and 144 for the wave.
            body.ArmRight(8 + 52 * held + 56 * lifts + 136 * waves, Loose * (1 - held) + 16 * Swing(time, 16) * waves);
            body.ArmLeft(8 + 52 * held + 56 * lifts, Loose * (1 - held), 6 * held);
            body.Lean(4 * held - 7 * watches);
            body.Look(6 * held - 10 * lifts - 26 * watches, 6 * Swing(time, 2) * watches, 6 * watches);
            body.Move(Joint.Body, 0, 0.05f * Arc(time, 0.30f, 0.42f));
            body.Ears(14 * watches, 5 * watches);
            body.Stretch(Joint.Eyes, 1, 1 + 0.12f * watches, 1);
            body.Wag(14 * Swing(time, 8) * watches, 12 * watches);
        }),
    ];

    /// <summary>
    /// Share 0 gives hanging arms and straight legs, share 1 the full flight, so start and end can
    /// fade the same pose in and out.
    /// </summary>
    private static void Float(Puppet body, float time, float share)
    {
        body.Arms(8 + 60 * share, 8 + 60 * share, Loose + 38 * share + 8 * Swing(time, 2) * share);
        // Turned directly and not through Legs(), which negates its angles: above 0 the legs trail
        // behind, by 10 to 26 degrees at full share.
        body.Turn(Joint.LeftLeg, (18 + 8 * Swing(time)) * share);
        body.Turn(Joint.RightLeg, (18 - 8 * Swing(time)) * share);
        body.Lean(10 * share, 0, 4 * Swing(time) * share);
        body.Look(-10 * share, 10 * Swing(time) * share);
        body.Ears(20 * share + 4 * Swing(time, 4) * share);
        body.Wag(10 * Swing(time, 2) * share, -10 * share);
    }
}
