/// <summary>The tutorial's pages are not written yet, so new players have them behind them. Only the first film waits: it plays once, before the very first title.</summary>
public static class UnwrittenPages
{
    private const int Last = ConstantValue.TUTORIAL_DECO_END;

    /// <summary>For a new player.</summary>
    public static void Pass(LocalUserInfo save)
    {
        for (var page = 1; page <= Last; page++)
        {
            if (page != ConstantValue.TUTORIAL_INTRO_END_ID && !save.IsClearedTutorial(page))
            {
                save.Tutorial.ClearTutorials.Add(page);
            }
        }

        save.SaveTutorialData();
    }

    /// <summary>When play begins for the first time.</summary>
    public static void PassIntro(LocalUserInfo save)
    {
        if (!save.IsClearedTutorial(ConstantValue.TUTORIAL_INTRO_END_ID))
        {
            save.ClearTutorial(ConstantValue.TUTORIAL_INTRO_END_ID);
        }
    }
}
