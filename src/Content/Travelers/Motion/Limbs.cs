using Joint = Tindra.Content.Models.TravelerBones;

namespace Tindra.Content.Travelers;

/// <summary>
/// The words that a traveler's movements are written in. Angles are degrees, lengths world units, shares 0 to 1; all is measured from standing at ease. Arms: 0 hangs, 80 points
/// ahead, 150 waves beside the head, which is too wide to raise them past it in front.
/// </summary>
internal static class Limbs
{
    /// <summary>How far arms stand off while they hang at ease.</summary>
    public const float Loose = 15;

    public static void Arms(this Puppet body, float left, float right, float spread = Loose, float inwards = 0)
    {
        body.ArmLeft(left, spread, inwards);
        body.ArmRight(right, spread, inwards);
    }

    public static void ArmLeft(this Puppet body, float angle, float spread = Loose, float inwards = 0)
    {
        var (ahead, aside) = Raise(angle);
        body.Turn(Joint.LeftArm, -ahead, inwards, -spread - aside);
    }

    public static void ArmRight(this Puppet body, float angle, float spread = Loose, float inwards = 0)
    {
        var (ahead, aside) = Raise(angle);
        body.Turn(Joint.RightArm, -ahead, -inwards, spread + aside);
    }

    /// <summary>Short arms reach a wide mouth only with a little help at the shoulder.</summary>
    public static void ToMouth(this Puppet body, float left, float right)
    {
        body.Move(Joint.LeftArm, 0.05f * left, 0.13f * left, 0.11f * left);
        body.Move(Joint.RightArm, -0.05f * right, 0.13f * right, 0.11f * right);
    }

    public static void Look(this Puppet body, float down, float right = 0, float tilt = 0) => body.Turn(Joint.Head, down, right, tilt);

    public static void Lean(this Puppet body, float ahead, float right = 0, float left = 0) => body.Turn(Joint.Body, ahead, right, left);

    /// <summary>Ears go back when above 0.</summary>
    public static void Ears(this Puppet body, float back, float apart = 0)
    {
        body.Turn(Joint.LeftEar, -back, 0, apart);
        body.Turn(Joint.RightEar, -back, 0, -apart);
    }

    public static void Wag(this Puppet body, float side, float up = 0) => body.Turn(Joint.Tail, up, side);

    /// <summary>1 is shut.</summary>
    public static void Shut(this Puppet body, float share) => body.Stretch(Joint.Eyes, 1, 1 - 0.9f * share, 1);

    /// <summary>Lifts the whole body; a squeeze below 0 makes it wide and low.</summary>
    public static void Rise(this Puppet body, float height, float squeeze = 0)
    {
        body.Move(Joint.Root, 0, height);
        body.Stretch(Joint.Root, 1 - squeeze * 0.5f, 1 + squeeze, 1 - squeeze * 0.5f);
    }

    public static void Legs(this Puppet body, float left, float right, float apart = 0)
    {
        body.Turn(Joint.LeftLeg, -left, -apart);
        body.Turn(Joint.RightLeg, -right, apart);
    }

    /// <summary>Swings between -1 and 1, so many times in a pass.</summary>
    public static float Swing(float time, float times = 1, float late = 0) => MathF.Sin((time * times - late) * MathF.Tau);

    private static (float Ahead, float Aside) Raise(float angle)
    {
        var over = MathF.Max(0, angle - 80);
        return (MathF.Max(MathF.Min(angle, 80) - over * 8 / 7, angle < 0 ? angle : 0), over * 1.6f);
    }

    /// <summary>Softly from 0 to 1 between two moments.</summary>
    public static float Up(float time, float from, float to)
    {
        var share = Math.Clamp((time - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>Softly up, held, and down again.</summary>
    public static float Hold(float time, float from, float full, float leave, float end) => Up(time, from, full) - Up(time, leave, end);

    /// <summary>The height of something thrown up and caught, 0 to 1.</summary>
    public static float Arc(float time, float from, float to)
    {
        var share = Math.Clamp((time - from) / (to - from), 0, 1);
        return 4 * share * (1 - share);
    }
}
