using static Tindra.Content.Travelers.Limbs;
using Joint = Tindra.Content.Models.TravelerBones;

namespace Tindra.Content.Travelers;

/// <summary>Standing, walking, sitting and lying, and what leads from one to the other. Whoever sits or lies rests on the point where its object stands.</summary>
internal static class Poses
{
    /// <summary>Ground that one pass of <see cref="Walk"/> covers.</summary>
    public const double Stride = Cycles * 2 * Step;

    /// <summary>Steps of one pass, so that a walk has time to look about.</summary>
    private const int Cycles = 6;

    /// <summary>From hip to sole, and the ground that a foot stays behind while it carries.</summary>
    private const float Leg = 0.3f, Step = 0.36f;

    private static readonly int Speed = AnimatorId.Of("Speed");

    public static readonly BodyClip Stand = new(7, AtEase, loops: true);
    public static readonly Clip Walk = WithSteps(new BodyClip(1, Toddle, loops: true));
    public static readonly BodyClip SitDown = new(0.55, static (body, time) => Settle(body, time, 1)), GetUp = new(0.45, static (body, time) => Settle(body, 1 - time, 0.4f));
    public static readonly BodyClip SitOnChair = new(6, static (body, time) => Sit(body, time, 58, 9), loops: true);
    public static readonly BodyClip SitOnGround = new(6, static (body, time) => Sit(body, time, 82, 2), loops: true);
    public static readonly BodyClip LieDown = new(0.9, static (body, time) => Recline(body, Up(time, 0, 1))), RiseUp = new(0.8, static (body, time) => Recline(body, 1 - Up(time, 0, 1)));
    public static readonly BodyClip Lie = new(8, Doze, loops: true);

    private static float Own(Puppet body, float time) => (time + body.Number(Manner.PhaseId)) % 1;

    private static void AtEase(Puppet body, float time)
    {
        time = Own(body, time);
        var breath = Swing(time, 2);
        var weight = Swing(time, 1, 0.1f);
        var tilt = body.Number(Manner.TiltId);
        body.Arms(7 + 2 * breath, 7 + 2 * breath, Loose + 1.5f * breath);
        body.Lean(1 + breath, 2 * weight, 1.2f * weight);
        body.Stretch(Joint.Body, 1 + 0.006f * breath, 1 + 0.010f * breath, 1 + 0.012f * breath);
        body.Look(-1.5f * breath, 9 * Swing(time, 1, 0.3f), tilt - weight);
        body.Ears(2 * breath + 10 * Arc(time, 0.62f, 0.66f));
        body.Wag(8 * Swing(time, 2, 0.2f));
        body.Legs(0, 0);
        body.Move(Joint.Root, 0.012f * weight, 0);
        Blink(body, time, 0.31f, 0.025f);
        Blink(body, time, 0.74f, 0.025f);
    }

    private static void Toddle(Puppet body, float time)
    {
        var step = time * Cycles % 1;
        var firm = Math.Clamp(body.Number(Speed) / 0.2f, 0, 1);
        var bounce = body.Number(Manner.BounceId) * firm;
        var tilt = body.Number(Manner.TiltId);
        var (left, leftUp) = Foot(step);
        var (right, rightUp) = Foot((step + 0.5f) % 1);
        // The hips sink with the leg that carries: its sole stays on the ground.
        var carries = (step < 0.5f ? left : right) * firm;
        body.Move(Joint.Root, 0, Leg * (MathF.Cos(carries * MathF.PI / 180) - 1));
        body.Legs(left * firm, right * firm, 3);
        body.Move(Joint.LeftLeg, 0, leftUp * firm);
        body.Move(Joint.RightLeg, 0, rightUp * firm);

        // The weight goes over to the side that carries; everything loose follows a little late.
        var side = Swing(step);
        var beat = MathF.Cos(step * 2 * MathF.Tau);
        var swing = MathF.Cos(step * MathF.Tau) * firm;
        body.Move(Joint.Body, -0.022f * side * bounce, -0.016f * beat * bounce);
        body.Stretch(Joint.Body, 1 + 0.012f * beat * bounce, 1 - 0.022f * beat * bounce, 1 + 0.012f * beat * bounce);
        body.Lean(4 * firm, -5 * swing, 4.5f * side * bounce);
        body.Arms(6 - 26 * swing, 6 + 26 * swing, Loose - 2 + 4 * bounce);
        body.Look(-2 - 1.5f * beat * bounce, 5 * swing + 12 * Swing(time) * Hold(time, 0.5f, 0.6f, 0.85f, 0.95f), tilt * 0.6f - 3 * side * bounce);
        body.Ears(5 * firm + 6 * MathF.Cos((step - 0.08f) * 2 * MathF.Tau) * bounce);
        body.Wag(14 * Swing(step, 1, 0.15f) * bounce, 4 * beat * bounce);
        Blink(body, time, 0.4f, 0.03f);
    }

    /// <summary>Degrees ahead and height of a foot. For half of the time it carries and is left behind evenly, for the other half it swings ahead.</summary>
    private static (float Angle, float Lift) Foot(float phase)
    {
        var back = phase < 0.5f;
        var share = back ? phase * 2 : phase * 2 - 1;
        var ahead = Step * (back ? 0.5f - share : Up(share, 0, 1) - 0.5f);
        return (MathF.Asin(ahead / Leg) * 180 / MathF.PI, back ? 0 : 0.07f * MathF.Sin(share * MathF.PI));
    }

    private static Clip WithSteps(Clip walk)
    {
        for (var foot = 0; foot < Cycles * 2; foot++)
        {
            walk.At<ActorAnimationEventListener>(foot / (Cycles * 2.0), static listener => listener.PlayFootStep());
        }

        return walk;
    }

    private static void Sit(Puppet body, float time, float legs, float dangle)
    {
        time = Own(body, time);
        var breath = Swing(time, 2);
        body.Move(Joint.Root, 0, -0.18f);
        body.Legs(legs + dangle * Swing(time, 2), legs - dangle * Swing(time, 2, 0.12f), 14);
        body.Arms(38 + breath, 38 + breath, 7, 6);
        body.Lean(-2 + 1.2f * breath, 3 * Swing(time));
        body.Look(1 - breath, 14 * Swing(time, 1, 0.3f), body.Number(Manner.TiltId) + 2 * Swing(time, 1, 0.5f));
        body.Ears(2 * breath);
        body.Wag(10 * Swing(time, 2));
        Blink(body, time, 0.2f, 0.03f);
        Blink(body, time, 0.66f, 0.03f);
    }

    /// <summary>A little hop backwards into the seat.</summary>
    private static void Settle(Puppet body, float time, float plop)
    {
        var down = Up(time, 0.2f, 0.7f);
        body.Rise(0.10f * Arc(time, 0.1f, 0.7f) - 0.18f * down, -0.10f * plop * Arc(time, 0.65f, 1));
        body.Legs(82 * down, 82 * down, 14 * down);
        body.Arms(8 + 60 * Arc(time, 0, 0.8f) + 30 * down, 8 + 60 * Arc(time, 0, 0.8f) + 30 * down, Loose + 20 * Arc(time, 0, 0.8f) - 8 * down);
        body.Lean(16 * Arc(time, 0, 0.7f));
        body.Look(6 * Arc(time, 0, 0.8f));
        body.Ears(-14 * Arc(time, 0.3f, 1));
        body.Wag(0, 20 * Arc(time, 0.2f, 0.9f));
    }

    /// <summary>On the back, head on the arms.</summary>
    private static void Recline(Puppet body, float down)
    {
        var sits = Arc(down, 0, 1);
        body.Turn(Joint.Root, -86 * down);
        body.Move(Joint.Root, 0, 0.33f * down - 0.12f * sits);
        body.Legs(8 * down + 70 * sits, 16 * down + 70 * sits, 10 * down);
        body.Arms(8 + 150 * down, 8 + 150 * down, Loose + 14 * down);
        body.Lean(0);
        body.Look(20 * down);
        body.Ears(12 * down);
        // The tail lies beside the body, not under it.
        body.Wag(82 * down);
    }

    private static void Doze(Puppet body, float time)
    {
        time = Own(body, time);
        var breath = Swing(time, 2);
        Recline(body, 1);
        body.Stretch(Joint.Body, 1 + 0.015f * breath, 1, 1 + 0.03f * breath);
        body.Turn(Joint.RightLeg, 8 * Swing(time, 4) * Hold(time, 0.3f, 0.35f, 0.55f, 0.6f));
        body.Look(-1.5f * breath, 6 * Swing(time));
        body.Shut(1 - Hold(time, 0.35f, 0.4f, 0.6f, 0.65f));
    }

    public static void Blink(Puppet body, float time, float at, float length) => body.Shut(Arc(time, at, at + length));
}
