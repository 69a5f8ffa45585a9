/// <summary>Small things that come and go by themselves, such as badges and shortcuts, and the waves ahead of a page.</summary>
internal static class Appearing
{
    // Seconds.
    private const double WaveTime = 0.8;

    /// <summary>A page comes with waves, which give way to calm ground.</summary>
    /// <param name="screen">The page.</param>
    /// <param name="running">Its waves of last time, if they are still there.</param>
    public static void Wave(this Component screen, ref Sequence? running, SceneObject waves, SceneObject calm)
    {
        running?.Kill();
        (waves.Active, calm.Active) = (true, false);
        running = screen.Sequence().Interval(WaveTime).Call(() => (waves.Active, calm.Active) = (false, true));
    }

    /// <summary>Shows or hides it. What was not there before plays its own motion "Pop", if it has one.</summary>
    public static void Appear(this SceneObject one, bool shown)
    {
        if (Comes(one, shown))
        {
            one.FindTweens("Pop", withChildren: false).Restart();
        }
    }

    /// <summary>The same for what calls the player: one after the other.</summary>
    public static void AppearInTurn(this SceneObject one, bool shown)
    {
        if (Comes(one, shown))
        {
            var wait = UIManager.Instance.TakeTurn();
            foreach (var motion in one.FindTweens("Pop", withChildren: false))
            {
                motion.Delay = wait;
                motion.Restart();
            }
        }
    }

    private static bool Comes(SceneObject one, bool shown)
    {
        var comes = shown && !one.Active;
        one.Active = shown;
        return comes;
    }
}
