/*
 * Bends even progress into eased values. GetEasingFunction picks a public method from a table by
 * number, and callers may also use these methods directly. Each hands one private curve to In, Out
 * or InOut, which work out the share of the way covered, and Mix lays that share between start and
 * end. Nothing is remembered between calls, so they may come in any order.
 */
namespace Brambleworks;

/// <summary>
/// A value on its way from start to end. Progress beyond 0 to 1 goes on along the curve; only the linear way stops at its ends.
/// Each way in is one curve; the way out is that curve turned around, and in-out is half of both.
/// </summary>
public static class EaseFunctions
{
    /// <summary>
    /// Sets how far Back dips below the start before it goes forward: about a tenth of the way,
    /// near t = 0.42.
    /// </summary>
    private const float Overshoot = 1.70158f;

    /// <summary>
    /// The index is the number of the EaseType, three to a curve: in, out, in-out. An entry moved
    /// or inserted changes what every later number picks.
    /// </summary>
    private static readonly EasingFunction[] Functions =
    [
        easeInQuad, easeOutQuad, easeInOutQuad,
        easeInCubic, easeOutCubic, easeInOutCubic,
        easeInQuart, easeOutQuart, easeInOutQuart,
        easeInQuint, easeOutQuint, easeInOutQuint,
        easeInSine, easeOutSine, easeInOutSine,
        easeInExpo, easeOutExpo, easeInOutExpo,
        easeInCirc, easeOutCirc, easeInOutCirc,
        easeInBack, easeOutBack, easeInOutBack,
        easeInElastic, easeOutElastic, easeInOutElastic,
    ];

    public delegate float EasingFunction(float start, float end, float value);

    /// <summary>
    /// Must give 1 at 1, because InOut joins its two halves there.
    /// </summary>
    private delegate float Curve(float progress);

    /// <summary>
    /// As uint a negative number becomes a huge one, so a single comparison turns away both sides;
    /// whatever falls outside the table moves linearly.
    /// </summary>
    public static EasingFunction GetEasingFunction(EaseType type) => (uint)type < (uint)Functions.Length ? Functions[(int)type] : Linear;

    public static float easeInQuad(float start, float end, float val) => In(Quad, start, end, val);

    public static float easeOutQuad(float start, float end, float val) => Out(Quad, start, end, val);

    public static float easeInOutQuad(float start, float end, float val) => InOut(Quad, start, end, val);

    public static float easeInCubic(float start, float end, float val) => In(Cubic, start, end, val);

    public static float easeOutCubic(float start, float end, float val) => Out(Cubic, start, end, val);

    public static float easeInOutCubic(float start, float end, float val) => InOut(Cubic, start, end, val);

    public static float easeInQuart(float start, float end, float val) => In(Quart, start, end, val);

    public static float easeOutQuart(float start, float end, float val) => Out(Quart, start, end, val);

    public static float easeInOutQuart(float start, float end, float val) => InOut(Quart, start, end, val);

    public static float easeInQuint(float start, float end, float val) => In(Quint, start, end, val);

    public static float easeOutQuint(float start, float end, float val) => Out(Quint, start, end, val);

    public static float easeInOutQuint(float start, float end, float val) => InOut(Quint, start, end, val);

    public static float easeInSine(float start, float end, float val) => In(Sine, start, end, val);

    public static float easeOutSine(float start, float end, float val) => Out(Sine, start, end, val);

    public static float easeInOutSine(float start, float end, float val) => InOut(Sine, start, end, val);

    public static float easeInExpo(float start, float end, float val) => In(Expo, start, end, val);

    public static float easeOutExpo(float start, float end, float val) => Out(Expo, start, end, val);

    public static float easeInOutExpo(float start, float end, float val) => InOut(Expo, start, end, val);

    public static float easeInCirc(float start, float end, float val) => In(Circ, start, end, val);

    public static float easeOutCirc(float start, float end, float val) => Out(Circ, start, end, val);

    public static float easeInOutCirc(float start, float end, float val) => InOut(Circ, start, end, val);

    public static float easeInBounce(float start, float end, float val) => In(Bounce, start, end, val);

    public static float easeOutBounce(float start, float end, float val) => Out(Bounce, start, end, val);

    public static float easeInOutBounce(float start, float end, float val) => InOut(Bounce, start, end, val);

    public static float easeInBack(float start, float end, float val) => In(Back, start, end, val);

    public static float easeOutBack(float start, float end, float val) => Out(Back, start, end, val);

    /// <summary>
    /// InOut halves its curve and the dip with it, so this one takes the wider Back.
    /// </summary>
    public static float easeInOutBack(float start, float end, float val) => InOut(WideBack, start, end, val);

    public static float easeInElastic(float start, float end, float val) => In(Elastic, start, end, val);

    public static float easeOutElastic(float start, float end, float val) => Out(Elastic, start, end, val);

    public static float easeInOutElastic(float start, float end, float val) => InOut(Elastic, start, end, val);

    private static float Linear(float start, float end, float value) => Mix(start, end, Math.Clamp(value, 0, 1));

    private static float In(Curve curve, float start, float end, float val) => Mix(start, end, curve(val));

    /// <summary>
    /// Runs the curve backwards and upside down. Quad at 0.25 gives 1 - 0.75 * 0.75 = 0.4375, so
    /// from 0 to 10 the value is 4.375.
    /// </summary>
    private static float Out(Curve curve, float start, float end, float val) => Mix(start, end, 1 - curve(1 - val));

    /// <summary>
    /// Each half runs the whole curve at double speed and half height. Quad gives 0.125 at 0.25 and
    /// 0.875 at 0.75; both halves meet at 0.5.
    /// </summary>
    private static float InOut(Curve curve, float start, float end, float val) =>
        Mix(start, end, val < 0.5f ? curve(val * 2) / 2 : 1 - curve(2 - val * 2) / 2);

    // The whole way ends exactly at the end, which adding the difference may miss.
    private static float Mix(float start, float end, float way) => way == 1 ? end : start + (end - start) * way;

    private static float Quad(float t) => t * t;

    private static float Cubic(float t) => t * t * t;

    private static float Quart(float t) => t * t * t * t;

    private static float Quint(float t) => t * t * t * t * t;

    private static float Sine(float t) => 1 - MathF.Cos(t * (MathF.PI / 2));

    // Starts a thousandth ahead: the curve never touches 0.
    private static float Expo(float t) => MathF.Pow(2, 10 * (t - 1));

    /// <summary>
    /// Needs t from -1 to 1; beyond that the root is of a negative number and gives NaN.
    /// </summary>
    private static float Circ(float t) => 1 - MathF.Sqrt(1 - t * t);

    private static float Back(float t) => t * t * ((Overshoot + 1) * t - Overshoot);

    /// <summary>
    /// The factor 1.525 deepens the dip to about 0.2, which InOut halves to the same tenth that
    /// Back has.
    /// </summary>
    private static float WideBack(float t) => t * t * ((Overshoot * 1.525f + 1) * t - Overshoot * 1.525f);

    /// <summary>
    /// A sine that swings ever wider towards 1. The shift by a quarter period puts its trough at t
    /// = 1, where the minus sign makes the result 1. At 0 the formula would leave about -0.0005, so
    /// both ends are returned as they are.
    /// </summary>
    private static float Elastic(float t)
    {
        const float period = 0.3f;
        return t is 0 or 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - period / 4) * (MathF.Tau / period));
    }

    // Four hops, each lower; the last one lands first.
    private static float Bounce(float t)
    {
        const float hop = 2.75f;
        // The arcs below describe a fall that settles at its end, so the way in reads them from
        // the back.
        var left = 1 - t;
        // The first match wins, so the limits must rise. Each arm gives the middle of its arc and
        // the value there. For t = 0.5, left is 0.5 and falls in the second arm, with top 0.545
        // and height 0.75.
        var (top, height) = left switch
        {
            < 1 / hop => (0f, 0f),
            < 2 / hop => (1.5f / hop, 0.75f),
            < 2.5f / hop => (2.25f / hop, 0.9375f),
            _ => (2.625f / hop, 0.984375f),
        };
        left -= top;
        // 7.5625 is hop squared, which makes the first arc reach exactly 1 at 1 / hop. With t =
        // 0.5 the square adds 0.015625 to 0.75, and the result is 0.234375.
        return 1 - (7.5625f * left * left + height);
    }
}
