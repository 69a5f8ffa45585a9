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
        E_UIType.QuestUI, E_UIType.AchievementUI, E_UIType.AttendanceUI, E_UIType.TreasureUI, E_UIType.InventoryUI, E_UIType.CraftUI,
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
            if (screen == E_UIType.InventoryUI)
            {
                Scroll(game.Host, UIManager.Instance.GetUI<InventoryUI>(screen)!.Object.AllBelow<ScrollView>(withInactive: false)[0].Content!);
            }

            UIManager.Instance.Close(screen);
            game.Wait(0.7);
        }
    }

    /// <summary>Without a frame in between: the counters paint new numbers all the time.</summary>
    private static void Scroll(Host host, Rect list)
    {
        host.Quads.Collect();
        var painted = host.Pictures.Painted;
        for (var way = 0; way < 400; way += 37)
        {
            list.AnchoredPosition = new Vector2(0, way);
            host.Quads.Collect();
        }

        Timing.Print("Scroll the bag: painted anew", 0, host.Pictures.Painted - painted, "pictures");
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
