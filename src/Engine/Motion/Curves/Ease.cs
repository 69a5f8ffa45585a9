/*
 * Turns a share of time into a share of the way, without any state. At narrows the result of Ways,
 * which settles both ends and then derives the Out and InOut forms from the In formulas in Power
 * and Curved. Changing one In formula therefore changes its whole family.
 */
namespace Tindra.Engine;

/// <summary>How a motion speeds up and slows down. The first is the one that motions have when nothing is said.</summary>
public enum Ease
{
    /// <summary>
    /// It has the value 0, so default(Ease) is this one; another member put before it would change
    /// every unset ease.
    /// </summary>
    OutQuad,
    Linear,
    InQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutQuart,
    InOutQuart,
    InQuint,
    OutQuint,
    InOutQuint,
    InSine,
    OutSine,
    InOutSine,
    InCirc,
    OutCirc,
    InOutCirc,
    InExpo,
    OutExpo,
    InOutExpo,
    InBack,
    OutBack,
    InOutBack,
    InElastic,
    OutElastic,
    InOutElastic,
}

public static class Easing
{
    // A tenth beyond the goal.
    private const double Swing = 1.70158;

    /// <summary>The way done at a share of the time. 0 gives exactly 0 and 1 exactly 1; back and elastic leave that range in between.</summary>
    public static float At(this Ease ease, double time) => (float)Ways(ease, time);

    internal static double Ways(Ease ease, double time)
    {
        // The ends are settled here because some formulas miss them: InExpo at 0 would give 2^-10,
        // about 0.001. It also clamps times outside the range.
        if (time <= 0 || time >= 1)
        {
            return time <= 0 ? 0 : 1;
        }

        // An Out form is its In form turned around: OutQuad at 0.25 is 1 - 0.75 * 0.75 = 0.4375. A
        // member without an arm here runs linearly.
        return ease switch
        {
            Ease.Linear => time,
            Ease.InQuad or Ease.InCubic or Ease.InQuart or Ease.InQuint => Power(ease, time),
            Ease.InSine or Ease.InCirc or Ease.InExpo or Ease.InBack or Ease.InElastic => Curved(ease, time),
            Ease.OutQuad => 1 - Power(Ease.InQuad, 1 - time),
            Ease.OutCubic => 1 - Power(Ease.InCubic, 1 - time),
            Ease.OutQuart => 1 - Power(Ease.InQuart, 1 - time),
            Ease.OutQuint => 1 - Power(Ease.InQuint, 1 - time),
            Ease.OutSine => 1 - Curved(Ease.InSine, 1 - time),
            Ease.OutCirc => 1 - Curved(Ease.InCirc, 1 - time),
            Ease.OutExpo => 1 - Curved(Ease.InExpo, 1 - time),
            Ease.OutBack => 1 - Curved(Ease.InBack, 1 - time),
            Ease.OutElastic => 1 - Curved(Ease.InElastic, 1 - time),
            Ease.InOutQuad => Both(Ease.InQuad, time),
            Ease.InOutCubic => Both(Ease.InCubic, time),
            Ease.InOutQuart => Both(Ease.InQuart, time),
            Ease.InOutQuint => Both(Ease.InQuint, time),
            Ease.InOutSine => Both(Ease.InSine, time),
            Ease.InOutCirc => Both(Ease.InCirc, time),
            Ease.InOutExpo => Both(Ease.InExpo, time),
            Ease.InOutBack => Both(Ease.InBack, time),
            Ease.InOutElastic => Both(Ease.InElastic, time),
            _ => time,
        };
    }

    /// <summary>
    /// Plays the In form at double speed and half height, then its mirror image. With InQuad, 0.25
    /// gives 0.5 * 0.5 / 2 = 0.125 and 0.75 gives 1 - 0.125 = 0.875, so the halves meet at 0.5.
    /// </summary>
    private static double Both(Ease half, double time) =>
        time < 0.5 ? Ways(half, time * 2) / 2 : 1 - Ways(half, 2 - time * 2) / 2;

    /// <summary>
    /// The last arm stands for InQuint; a new power needs its own arm here as well as in Ways.
    /// </summary>
    private static double Power(Ease ease, double time) => ease switch
    {
        Ease.InQuad => time * time,
        Ease.InCubic => time * time * time,
        Ease.InQuart => time * time * time * time,
        _ => time * time * time * time * time,
    };

    /// <summary>
    /// The last arm is InElastic. InBack dips below 0 first, about -0.088 at 0.5, which makes
    /// OutBack overshoot to about 1.088 there.
    /// </summary>
    private static double Curved(Ease ease, double time) => ease switch
    {
        Ease.InSine => 1 - Math.Cos(time * Math.PI / 2),
        Ease.InCirc => 1 - Math.Sqrt(1 - time * time),
        Ease.InExpo => Math.Pow(2, 10 * (time - 1)),
        Ease.InBack => time * time * ((Swing + 1) * time - Swing),
        _ => -Math.Pow(2, 10 * (time - 1)) * Math.Sin((time - 1.075) * Math.Tau / 0.3),
    };
}
