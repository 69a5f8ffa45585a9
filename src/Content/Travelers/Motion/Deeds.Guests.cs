/*
 * Replaces a usual deed by a personal one for four travelers. Of takes the deed that everybody
 * does, looks in the traveler's own array for one with the same trigger, and returns the usual one
 * if there is none. The whole deed is exchanged, with its clip, its tool and whether it loops. A
 * personal deed is therefore found only if its trigger is spelled exactly like that of the usual
 * one.
 */
using static Tindra.Content.Travelers.Deed;
using static Tindra.Content.Travelers.Limbs;
using Joint = Tindra.Content.Models.TravelerBones;

namespace Tindra.Content.Travelers;

/// <summary>What some do in a way of their own: one knows them by it.</summary>
internal static partial class Deeds
{
    /// <summary>How a traveler does an action.</summary>
    public static Deed Of(int traveler, Deed usual) => Array.Find(Own(traveler), own => own.Trigger == usual.Trigger) ?? usual;

    /// <summary>
    /// Tibor asked for "Cleaning" gets the hammer instead of the broom; asked for "Giving", he
    /// finds nothing here and does it like all others.
    /// </summary>
    private static Deed[] Own(int traveler) => traveler switch
    {
        SpecialGuests.Tibor => Mending,
        SpecialGuests.Alrik => Tickets,
        SpecialGuests.Zelma => Combing,
        SpecialGuests.Dusko => Hanging,
        _ => [],
    };

    /// <summary>Four knocks, and a look whether it is better now.</summary>
    private static readonly Deed[] Mending =
    [
        Loop("Cleaning", 4.2, static (body, time) =>
        {
            var works = Hold(time, 0, 0.06f, 0.62f, 0.7f);
            // Four knocks share the first 0.62 of the clip, 0.155 each: at time 0.31 this gives 2
            // % 1 = 0, and the third begins. It goes on counting afterwards, but what follows is
            // multiplied by works, which has faded by then.
            var beat = time / 0.62f * 4 % 1;
            // The hammer rises over 0.55 of a beat and falls within 0.12, so that the blow looks
            // heavy.
            var raised = Up(beat, 0.05f, 0.6f) * (1 - Up(beat, 0.74f, 0.86f)) * works;
            var looks = Hold(time, 0.68f, 0.76f, 0.9f, 0.98f);
            body.ArmRight(50 + 72 * raised + 10 * looks, 8 + 14 * raised);
            body.ArmLeft(52 - 12 * looks, 0, 14);
            body.Lean(12 * works - 3 * raised + 4 * looks, 0, 5 * looks);
            body.Look(7 * works - 6 * raised + 4 * looks, -8 * works, 16 * looks);
            body.Ears(6 * raised - 8 * looks);
            // Timed by the beat and not by the clip, so the eyes close around the end of each
            // blow.
            body.Shut(0.7f * Hold(beat, 0.7f, 0.78f, 0.84f, 0.95f) * works);
            body.Wag(10 * Swing(time, 3));
        }) with { Tool = "Hammer" },
    ];

    /// <summary>A ticket is held close, read to the end, and given back with a bow.</summary>
    private static readonly Deed[] Tickets =
    [
        Once("Giving", 5.2, static (body, time) =>
        {
            var held = Hold(time, 0.02f, 0.12f, 0.86f, 0.98f);
            // Reading lies inside the time the ticket is held, and the bow starts at 0.7, just
            // after reading has ended at 0.68. Move one of these and the others have to follow.
            var reads = Hold(time, 0.14f, 0.24f, 0.58f, 0.68f);
            var moved = Hold(time, 0.46f, 0.52f, 0.6f, 0.66f);
            var bows = Hold(time, 0.7f, 0.78f, 0.86f, 0.95f);
            body.ArmRight(8 + 56 * held + 18 * reads, Loose * (1 - held), 14 * reads);
            body.ArmLeft(8 + 20 * held + 30 * moved, Loose * (1 - moved), 22 * moved);
            body.ToMouth(0, reads);
            body.Lean(4 * reads + 15 * bows);
            // The eyes run along the lines only while it reads; 1 - moved stops them for the
            // moment in which it is touched.
            body.Look(8 * reads - 12 * moved - 4 * bows, 9 * Swing(time, 4) * reads * (1 - moved), 6 * moved);
            body.Ears(8 * bows - 8 * moved);
            body.Shut(0.95f * moved);
            body.Wag(18 * Swing(time, 7) * Math.Max(moved, bows));
        }) with { Tool = "Ticket" },
    ];

    /// <summary>Long strokes downwards, and a small flick at the end of each.</summary>
    private static readonly Deed[] Combing =
    [
        Loop("Cleaning", 2.6, static (body, time) =>
        {
            var stroke = time * 2 % 1;
            // Back at 0 when the stroke ends, so the next one starts without a jump. The arm goes
            // from 112 to 62 and up again, twice in 2.6 seconds.
            var down = Up(stroke, 0.2f, 0.75f) - Up(stroke, 0.86f, 1);
            body.ArmRight(112 - 50 * down, 2, 6 + 8 * down);
            body.ArmLeft(74 + 4 * Swing(time, 2), 2, 10);
            body.Lean(5 + 5 * down, 4 * Swing(time));
            body.Look(4 + 6 * down, 0, 11 * Swing(time));
            body.Ears(4 * down, 4);
            body.Shut(0.5f * Hold(stroke, 0.3f, 0.4f, 0.6f, 0.7f));
            body.Wag(12 * Swing(time, 2));
        }) with { Tool = "Comb" },
    ];

    /// <summary>By the feet, in the wings, with one eye open now and then.</summary>
    private static readonly Deed[] Hanging =
    [
        // "Good morning", the other way round.
        Once("Clapping", 3, static (body, time) =>
        {
            var up = Hold(time, 0.04f, 0.2f, 0.8f, 0.98f);
            // The 180 is not scaled by up: the body hangs head down from the first moment to the
            // last, as it does in "Sleeping".
            body.Turn(Joint.Root, 4 * Swing(time), 0, 180 + 5 * Swing(time, 2) * up);
            body.Legs(0, 0, 2);
            body.ArmLeft(52, 2, 16);
            // With up at 0 this is 52, 2, 16, the same as the left arm, so the wing opens from the
            // folded pose and closes into it.
            body.ArmRight(52 + 40 * up + 20 * Swing(time, 4) * up, 2 + 50 * up, 16 * (1 - up));
            body.Look(6 - 16 * up, 0, 8 * Swing(time, 2) * up);
            body.Ears(-8 * up, 5);
        }),
        Loop("Sleeping", 7, static (body, time) =>
        {
            var breath = Swing(time, 2);
            // Awake in full from 0.62 to 0.72, which is 0.7 of the 7 seconds; the head lifts and
            // looks around by the same value that opens the eyes.
            var awake = Hold(time, 0.58f, 0.62f, 0.72f, 0.78f);
            body.Turn(Joint.Root, 4 * Swing(time), 0, 180 + 3 * Swing(time, 1, 0.25f));
            body.Legs(0, 0, 2);
            body.Arms(52 + breath, 52 + breath, 2, 16);
            body.Stretch(Joint.Body, 1 + 0.012f * breath, 1 + 0.01f * breath, 1 + 0.02f * breath);
            body.Look(6 - 14 * awake, 16 * awake * Swing(time, 2), 0);
            body.Ears(-6 + 4 * breath, 4);
            body.Shut(1 - awake);
        }),
    ];
}
