namespace Tindra.Content.Travelers;

/// <summary>
/// How somebody moves. The eight ways of the travelers set the character, the traveler's own number the small differences: no two breathe, nod or toddle in step.
/// </summary>
internal sealed record Manner(float Tempo, float Bounce, float Tilt, float Curious, float Sleepy)
{
    public const string TempoName = "Tempo", BounceName = "Bounce", TiltName = "Tilt", PhaseName = "Phase";

    public static readonly int BounceId = AnimatorId.Of(BounceName), TiltId = AnimatorId.Of(TiltName), PhaseId = AnimatorId.Of(PhaseName);

    private static readonly int TempoId = AnimatorId.Of(TempoName);

    /// <summary>Tempo and bounce: 1 is usual. Tilt: degrees to the side. Curious and sleepy: how often such idle moments come.</summary>
    private static readonly Manner[] Ways =
    [
        new(1.00f, 1.00f, 3, 3.0f, 0.5f),
        new(0.85f, 0.85f, -3, 1.0f, 1.5f),
        new(0.70f, 0.70f, 5, 0.5f, 4.0f),
        new(1.30f, 1.35f, 0, 2.0f, 0.1f),
        new(0.95f, 0.90f, -5, 4.0f, 0.5f),
        new(1.10f, 1.15f, 4, 2.0f, 0.5f),
        new(1.05f, 0.75f, 0, 1.0f, 0.2f),
        new(0.90f, 0.95f, -2, 1.5f, 0.5f),
    ];

    /// <param name="way">1 to 8; anything else moves like the first.</param>
    public static Manner Of(int way) => Ways[way is >= 1 and <= 8 ? way - 1 : 0];

    /// <param name="traveler">The same number always gives the same differences.</param>
    public void Apply(Animator animator, int traveler)
    {
        animator.SetFloat(TempoId, Tempo * (1 + 0.10f * Own(traveler, 1)));
        animator.SetFloat(BounceId, Bounce * (1 + 0.15f * Own(traveler, 2)));
        animator.SetFloat(TiltId, Tilt + 2.5f * Own(traveler, 3));
        animator.SetFloat(PhaseId, 0.5f + 0.5f * Own(traveler, 4));
    }

    /// <summary>-1 to 1, evenly spread.</summary>
    private static float Own(int traveler, int what)
    {
        var mixed = (uint)(traveler * 0x9E3779B1 + what * 0x85EBCA6B);
        mixed = (mixed ^ (mixed >> 15)) * 0x2C1B3C6D;
        mixed = (mixed ^ (mixed >> 12)) * 0x297A2D39;
        return (mixed ^ (mixed >> 15)) / (float)uint.MaxValue * 2 - 1;
    }
}
