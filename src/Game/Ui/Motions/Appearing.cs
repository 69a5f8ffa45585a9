/// <summary>Small things that come and go by themselves, such as badges and shortcuts.</summary>
internal static class Appearing
{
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
