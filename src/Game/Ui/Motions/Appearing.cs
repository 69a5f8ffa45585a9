/// <summary>Small things that come and go by themselves, such as badges and shortcuts.</summary>
internal static class Appearing
{
    /// <summary>Shows or hides it. What was not there before plays its own motion "Pop", if it has one.</summary>
    public static void Appear(this SceneObject one, bool shown)
    {
        var comes = shown && !one.Active;
        one.Active = shown;
        if (comes)
        {
            one.FindTweens("Pop", withChildren: false).Restart();
        }
    }
}
