/*
 * Builds the short, single-pass movements of somebody who stands about. Every clip first calls
 * AtEase for the resting pose and then lays its own movement over it, weighed by shares from Hold
 * that are back at 0 when the pass ends. That is what lets any of them follow another, so a new
 * movement needs such a share too.
 */
using static Tindra.Content.Travelers.Limbs;
using Joint = Tindra.Content.Models.TravelerBones;

namespace Tindra.Content.Travelers;

/// <summary>What somebody does who stands about. Each begins and ends at ease.</summary>
internal static class Idles
{
    public static readonly BodyClip LookAround = new(4.2, static (body, time) =>
    {
        // One share for both sides: 1 is right, held from 0.2 to 0.38, and -1 is left, held from
        // 0.64 to 0.82. Both parts are 0 at 0.5. Where the sides should look alike, the absolute
        // value is used.
        var far = Hold(time, 0.05f, 0.2f, 0.38f, 0.5f) - Hold(time, 0.5f, 0.64f, 0.82f, 0.95f);
        AtEase(body);
        body.Lean(0, 16 * far);
        body.Look(-4 * MathF.Abs(far), 38 * far, 5 * far);
        body.Ears(-6 * MathF.Abs(far), 6 * MathF.Abs(far));
        body.Wag(-12 * far);
        Poses.Blink(body, time, 0.48f, 0.04f);
    });

    public static readonly BodyClip StretchUp = new(3.4, static (body, time) =>
    {
        var up = Hold(time, 0.1f, 0.4f, 0.62f, 0.82f);
        // The hanging arms fade out by the same share that raises them below, so the resting angle
        // does not disturb the stretch.
        AtEase(body, 1 - up);
        body.Arms(160 * up, 152 * up, 12 * up);
        // Taller by 0.09 and thinner by 0.04 each way: 1.09 * 0.96 * 0.96 is about 1, so the body
        // keeps its bulk.
        body.Stretch(Joint.Body, 1 - 0.04f * up, 1 + 0.09f * up, 1 - 0.04f * up);
        body.Lean(-7 * up, 0, 5 * up * Swing(time, 2));
        body.Look(-14 * up);
        body.Shut(up);
        body.Wag(0, 24 * up);
    });

    public static readonly BodyClip Yawn = new(3.8, static (body, time) =>
    {
        var wide = Hold(time, 0.15f, 0.4f, 0.6f, 0.75f);
        AtEase(body);
        body.ArmRight(74 * wide, -12 * wide, 24 * wide);
        body.ToMouth(0, wide);
        body.Stretch(Joint.Head, 1 - 0.03f * wide, 1 + 0.06f * wide, 1);
        // The second part is a small nod that starts at 0.75, just when the yawn is over.
        body.Look(-16 * wide + 8 * Hold(time, 0.75f, 0.82f, 0.9f, 1));
        body.Ears(24 * wide, 8 * wide);
        // The eyes close before the mouth is fully open and open again only from 0.85 on, well
        // after it has closed.
        body.Shut(Up(time, 0.1f, 0.3f) - Up(time, 0.85f, 0.95f));
    });

    public static readonly BodyClip Rock = new(3.2, static (body, time) =>
    {
        var on = Hold(time, 0, 0.15f, 0.85f, 1);
        var rock = Swing(time, 4) * on;
        AtEase(body);
        body.Turn(Joint.Root, 4 * rock);
        // Above 0 an arm turns backwards, since ArmLeft and ArmRight negate their angle; here both
        // go behind the back.
        body.Turn(Joint.LeftArm, 34 * on);
        body.Turn(Joint.RightArm, 34 * on);
        body.Lean(-3 * rock);
        body.Look(-5 * on, 0, 7 * Swing(time, 2) * on);
        body.Wag(18 * Swing(time, 4, 0.1f) * on);
    });

    public static readonly BodyClip SniffAir = new(3.6, static (body, time) =>
    {
        var up = Hold(time, 0.05f, 0.25f, 0.7f, 0.9f);
        AtEase(body);
        body.Lean(9 * up, 12 * up);
        body.Look(-20 * up + 3 * Swing(time, 12) * up, 10 * up);
        body.Ears(8 * up);
        body.Stretch(Joint.Body, 1, 1 + 0.04f * up, 1);
        body.Shut(0.8f * up);
        body.Wag(10 * Swing(time, 5) * up, 14 * up);
    });

    public static readonly BodyClip ScratchEar = new(3, static (body, time) =>
    {
        var up = Hold(time, 0.05f, 0.25f, 0.75f, 0.95f);
        AtEase(body);
        body.ArmRight((142 + 9 * Swing(time, 9)) * up, 0);
        body.Look(6 * up, -6 * up, -17 * up);
        // The ear shakes at the same rate as the hand above, so the two seem to touch. Change both
        // together.
        body.Turn(Joint.RightEar, 10 * Swing(time, 9) * up, 0, -22 * up);
        body.Shut(0.7f * up);
        body.Lean(0, 0, -5 * up);
    });

    /// <summary>Turns about to see what it wears.</summary>
    public static readonly BodyClip Admire = new(4, static (body, time) =>
    {
        var left = Hold(time, 0.05f, 0.2f, 0.4f, 0.5f);
        // Starts where left ends, at 0.5, so the sum stays within 0 and 1, and the difference
        // tells the side.
        var right = Hold(time, 0.5f, 0.62f, 0.8f, 0.95f);
        AtEase(body);
        body.Turn(Joint.LeftArm, -46 * left, 0, -28 * left);
        body.Turn(Joint.RightArm, -46 * right, 0, 28 * right);
        body.Lean(4 * (left + right), 20 * (right - left));
        body.Look(20 * (left + right), 26 * (right - left), 8 * (left - right));
        body.Wag(24 * Swing(time, 6) * (left + right), 10);
    });

    /// <summary>
    /// The share scales only the arms. The head keeps half of the traveler's own tilt, so even at
    /// rest not all stand alike.
    /// </summary>
    private static void AtEase(Puppet body, float arms = 1)
    {
        body.Arms(7 * arms, 7 * arms, Loose * arms);
        body.Look(0, 0, body.Number(Manner.TiltId) * 0.5f);
        body.Legs(0, 0);
        body.Rise(0);
    }
}
