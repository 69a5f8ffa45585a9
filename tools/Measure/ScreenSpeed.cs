using Tindra.Content.Gallery;

namespace Tindra.Measure;

/// <summary>Screens and pages of the real game, opened for the first time: the longest that any of them holds up a frame.</summary>
internal static class ScreenSpeed
{
    private const double Most = 60;
    private static readonly E_UIType[] Screens =
    [
        E_UIType.OptionUI, E_UIType.MailBoxUI, E_UIType.TravelerUI, E_UIType.CommonPopUpUI, E_UIType.SystemMessageUI, E_UIType.BannerUI,
        E_UIType.ReviewPopupUI, E_UIType.CommonResultUI, E_UIType.TargetViewDetailUI,
        E_UIType.QuestUI, E_UIType.AchievementUI, E_UIType.AttendanceUI, E_UIType.TreasureUI, E_UIType.InventoryUI,
    ];

    /// <param name="game">Played, and shown in a window with its interface.</param>
    public static void Print(TestGame game)
    {
        var menu = game.Host.Stage.Find<MainMenu>()!;
        foreach (var page in (E_MainMenuType[])[E_MainMenuType.BaseCamp, E_MainMenuType.TravelArea])
        {
            Print(game, $"Open the page {page}", () => menu.Open((int)page));
        }

        menu.Close(bKeepState: false);
        game.Wait(1);
        foreach (var screen in Screens)
        {
            Print(game, $"Open {screen}", () => SampleScreens.Show(screen));
            UIManager.Instance.Close(screen);
            game.Wait(0.7);
        }
    }

    private static void Print(TestGame game, string what, Action open)
    {
        var (start, longest) = (Processor.Own, 0.0);
        open();
        for (var frame = 0; frame < 40; frame++)
        {
            game.Step();
            longest = Math.Max(longest, Processor.Own - start);
            start = Processor.Own;
        }

        Timing.Print(what, Most, longest);
    }
}
