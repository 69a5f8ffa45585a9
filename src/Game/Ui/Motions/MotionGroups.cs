/// <summary>All motions of one slot together.</summary>
internal static class MotionGroups
{
    /// <summary>From the beginning.</summary>
    public static void Restart(this TweenPart[] motions)
    {
        foreach (var motion in motions)
        {
            motion.Restart();
        }
    }

    /// <summary>
    /// True as soon as one motion still runs. An empty group gives false, so a state without
    /// motions counts as finished at once.
    /// </summary>
    public static bool IsPlaying(this TweenPart[] motions)
    {
        foreach (var motion in motions)
        {
            if (motion.IsPlaying)
            {
                return true;
            }
        }

        return false;
    }
}
