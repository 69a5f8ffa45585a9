/*
 * Holds the looping deeds that a traveler does alone, each a trigger with a function that sets the
 * limbs for a given time, and a tool where one is needed. Time is a share of the clip, so the same
 * numbers last longer in a longer one. Deeds that differ only in amounts share Sip, Nap or Stoop
 * and pass their own numbers. Deeds.Of may put a personal deed in the place of "Cleaning" or
 * "Sleeping".
 */
using static Tindra.Content.Travelers.Deed;
using static Tindra.Content.Travelers.Limbs;
using Joint = Tindra.Content.Models.TravelerBones;

namespace Tindra.Content.Travelers;

/// <summary>By oneself: eating, dozing, looking, working with the hands. All but the last leave legs and seat to the pose.</summary>
internal static partial class Deeds
{
    /// <summary>
    /// Swings here take whole numbers of times, so that each one ends a round where it began. A
    /// fraction would make the limb jump whenever the clip starts over.
    /// </summary>
    private static readonly Deed[] Quiet =
    [
        Loop("Drinking", 3.6, static (body, time) => Sip(body, time, both: 0)) with { Tool = "Cup" },
        Loop("Teatime", 4.6, static (body, time) => Sip(body, time, both: 1)) with { Tool = "Cup" },
        Loop("Eating", 3, static (body, time) =>
        {
            var bite = Hold(time, 0.05f, 0.2f, 0.3f, 0.45f);
            // Chewing starts at 0.35, while the hands are still on their way down from the bite
            // until 0.45.
            var chews = Hold(time, 0.35f, 0.42f, 0.85f, 0.95f);
            body.Arms(62 + 18 * bite, 62 + 18 * bite, 0, 17 + 5 * bite);
            body.ToMouth(bite, bite);
            body.Look(7 - 3 * bite + 2.5f * Swing(time, 9) * chews);
            // Width and height change in opposite directions, so the cheeks seem to fill instead
            // of the whole head growing.
            body.Stretch(Joint.Head, 1 + 0.015f * Swing(time, 9) * chews, 1 - 0.02f * Swing(time, 9) * chews, 1);
            body.Ears(4 * Swing(time, 9) * chews);
            body.Shut(0.9f * Hold(time, 0.5f, 0.56f, 0.7f, 0.76f));
            body.Wag(12 * Swing(time, 2));
        }) with { Tool = "Bun" },
        Loop("Sleeping", 5, static (body, time) => Nap(body, time, 24, 0)),
        Loop("NidNod", 5.5, static (body, time) => Nap(body, time, 10, 1)),
        Loop("Meditating", 7, static (body, time) =>
        {
            // One slow breath in 7 seconds moves arms, body, head, ears and tail, so they stay in
            // step.
            var breath = Swing(time);
            body.Arms(34 + breath, 34 + breath, 26, -4);
            body.Move(Joint.Body, 0, 0.012f * breath);
            body.Stretch(Joint.Body, 1 + 0.01f * breath, 1 + 0.02f * breath, 1 + 0.01f * breath);
            body.Look(-2 - 2 * breath);
            body.Ears(6 + 2 * breath, 6);
            body.Shut(1);
            body.Wag(3 * breath);
        }),
        Loop("Observing", 6, static (body, time) =>
        {
            var far = Swing(time, 1, 0.1f);
            body.ArmRight(82, -4, 14);
            body.ToMouth(0, 1.5f);
            body.ArmLeft(6);
            body.Lean(5, 14 * far);
            body.Look(-5 - 3 * Swing(time, 2), 20 * far, 4 * far);
            body.Ears(-5, 4);
            body.Move(Joint.Body, 0, 0.03f * Hold(time, 0.55f, 0.62f, 0.75f, 0.85f));
            Poses.Blink(body, time, 0.3f, 0.03f);
            body.Wag(9 * Swing(time, 2));
        }),
        Loop("Umbrella", 5, static (body, time) =>
        {
            body.ArmRight(36 + Swing(time), 62);
            body.ArmLeft(30, 8, 12);
            body.Look(-10 * Hold(time, 0.2f, 0.3f, 0.6f, 0.75f), 10 * Swing(time), 5);
            body.Lean(0, 0, 2 * Swing(time));
            Poses.Blink(body, time, 0.7f, 0.035f);
        }) with { Tool = "Umbrella" },
        Loop("Smelling", 3.8, static (body, time) =>
        {
            var near = Hold(time, 0.05f, 0.3f, 0.7f, 0.95f);
            body.Lean(14 + 16 * near);
            // The quick sniffing is let in only between 0.25 and 0.65, when the nose is close or
            // nearly so.
            body.Look(8 + 6 * near + 2.5f * Swing(time, 13) * Hold(time, 0.25f, 0.35f, 0.55f, 0.65f), 0, 5 * Swing(time));
            body.Arms(-14 * near, -14 * near, Loose + 6);
            body.Ears(6 * near, 5);
            body.Shut(near);
            body.Wag(15 * Swing(time, 3), 16 * near);
        }),
        Loop("Watering", 3.4, static (body, time) => Stoop(body, 10, 62, 16 * Swing(time), 6 * MathF.Abs(Swing(time)), time)) with { Tool = "Can" },
        Loop("Shoveling", 2.2, static (body, time) =>
        {
            // The spade goes down first. From 0.45 the lift sets in while dig is still fading, and
            // from 0.5 the throw to the side. With dig at 1 and no lift the arms reach 64 - 30 =
            // 34.
            var dig = Hold(time, 0, 0.25f, 0.4f, 0.7f);
            Stoop(body, 8 + 20 * dig, 64 - 30 * dig + 40 * Arc(time, 0.45f, 0.85f), 22 * Arc(time, 0.5f, 1), 0, time);
        }) with { Tool = "Spade" },
        Loop("Planting", 3.2, static (body, time) => Stoop(body, 34 + 5 * Swing(time, 4), 60 + 9 * Swing(time, 4), 0, 0, time)),
        Loop("Cleaning", 2, static (body, time) => Stoop(body, 12, 50, 26 * Swing(time), 4 * MathF.Abs(Swing(time)), time)) with { Tool = "Broom" },
        Loop("Cooking", 2.4, static (body, time) =>
        {
            // The two swings are a quarter apart, so the hand stirs in a round instead of going to
            // and fro on a line. The lean below is paired in the same way.
            body.ArmRight(64 + 7 * Swing(time, 2), 3, 8 - 14 * Swing(time, 2, 0.25f));
            body.ArmLeft(44, 12, 12);
            body.Lean(8 + 2 * Swing(time, 2), 5 * Swing(time, 2, 0.25f));
            body.Look(13 - 18 * Hold(time, 0.6f, 0.7f, 0.85f, 0.95f), 0, 4 * Swing(time));
            body.Ears(4 * Swing(time, 2));
            body.Wag(14 * Swing(time, 2));
        }) with { Tool = "Ladle" },
        Loop("Lighting", 3.6, static (body, time) =>
        {
            var near = Hold(time, 0.1f, 0.35f, 0.7f, 0.9f);
            body.ArmRight(52 + 14 * near, 40);
            body.ArmLeft(56 + 16 * near, 3, 10);
            body.ToMouth(0.6f * near, 0);
            body.Lean(6 + 7 * near);
            body.Look(-6 * near, 0, 6 * near);
            body.Move(Joint.Body, 0, 0.035f * near);
            body.Stretch(Joint.Eyes, 1, 1 + 0.1f * near, 1);
            body.Ears(-6 * near);
        }) with { Tool = "Pole" },
        Loop("Splashing_Hand", 2, static (body, time) =>
        {
            Stoop(body, 28, 48, 10 * Swing(time), 0, time);
            // The arms paddle against each other: at the height of the swing one gets -22 and the
            // other 22.
            body.Turn(Joint.LeftArm, -22 * Swing(time, 2));
            body.Turn(Joint.RightArm, 22 * Swing(time, 2));
        }),
        Loop("Splashing_Foot", 1.8, static (body, time) =>
        {
            // Over the seat's own legs: they kick in turn.
            body.Turn(Joint.LeftLeg, -62 - 20 * Swing(time), -8);
            // The sign of the swing is the opposite of the left leg's: when that one is at -82,
            // this one is at -42.
            body.Turn(Joint.RightLeg, -62 + 20 * Swing(time), 8);
            body.Arms(-16, -16, 22);
            body.Lean(-8, 0, 2 * Swing(time));
            body.Look(8, 0, 6 * Swing(time));
            body.Ears(5 * Swing(time, 2));
            body.Wag(15 * Swing(time));
        }),
    ];

    /// <summary>
    /// With both at 0 only the right hand drinks, with 1 the left one helps to hold the cup.
    /// </summary>
    private static void Sip(Puppet body, float time, float both)
    {
        var sip = Hold(time, 0.1f, 0.3f, 0.5f, 0.65f);
        var glad = Hold(time, 0.62f, 0.7f, 0.88f, 0.97f);
        body.ArmRight(56 + 24 * sip, 4 * (1 - sip), 12 + 14 * sip);
        // With both at 1 and sip at 1 this gives 80 and 26, the same as the right arm, so the
        // hands meet at the cup. With both at 0 it hangs at 10.
        body.ArmLeft(10 + (46 + 24 * sip) * both, Loose * (1 - both), (12 + 14 * sip) * both);
        body.ToMouth(sip * both, sip);
        body.Look(4 - 17 * sip + 3 * glad, 0, 8 * glad);
        body.Lean(-3 * sip, 0, 3 * glad);
        body.Ears(8 * glad, 6 * glad);
        // The eyes close for the sip and again for the pleasure after it. The two overlap only
        // from 0.62 to 0.65, where each is part way; the second factor takes something off their
        // sum there.
        body.Shut(0.95f * (sip + glad) * (1 - sip * glad));
        body.Move(Joint.Body, 0, 0.012f * glad);
        body.Wag(14 * Swing(time, 5) * glad);
    }

    /// <summary>Breathes low and slowly; who only nods starts up now and then, and pretends nothing happened.</summary>
    private static void Nap(Puppet body, float time, float deep, float starts)
    {
        // With starts at 0 this stays 0, and so does sinks: the sleeper never opens its eyes.
        var awake = starts * Hold(time, 0.70f, 0.73f, 0.86f, 0.97f);
        var sinks = starts > 0 ? Up(time, 0, 0.68f) * 16 * (1 - awake) : 0;
        var breath = Swing(time, starts > 0 ? 3 : 2);
        body.Arms(30, 30, 5, 10);
        body.Lean(6 + breath + 0.4f * sinks - 6 * awake);
        // For "NidNod" the head goes from 10 to 26 by 0.68, as sinks reaches 16. When awake is 1,
        // sinks is 0 and deep is taken off, so only the breath is left and the head is up.
        body.Look(deep + sinks + 2 * breath - deep * awake, 14 * Swing(time, 3) * awake, 9 * (1 - awake));
        body.Stretch(Joint.Body, 1 + 0.012f * breath, 1, 1 + 0.02f * breath);
        body.Ears(14 * (1 - awake), 10);
        body.Shut(1 - awake);
        body.Wag(2 * breath);
    }

    /// <summary>
    /// Bent work for five deeds: low is how far the body leans, reach how far the arms are raised,
    /// side where the work goes, and pour how much the hands drop from reach.
    /// </summary>
    private static void Stoop(Puppet body, float low, float reach, float side, float pour, float time)
    {
        // Body, arms and head share out side at 0.6, 0.4 and 0.4, so the whole figure follows the
        // tool.
        body.Lean(low, side * 0.6f);
        body.Arms(reach - pour, reach - pour, 0, 9);
        body.Turn(Joint.LeftArm, 0, side * 0.4f);
        body.Turn(Joint.RightArm, 0, side * 0.4f);
        // The deeper the body leans, the less the head is bent: 12 - 3.5 = 8.5 for the can with
        // low at 10, but 2.2 for splashing with low at 28.
        body.Look(12 - low * 0.35f, side * 0.4f, 4 * Swing(time));
        body.Ears(4 + 3 * Swing(time, 2));
        body.Wag(12 * Swing(time, 2), 8);
        Poses.Blink(body, time, 0.55f, 0.06f);
    }
}
