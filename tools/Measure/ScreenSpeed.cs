/*
 * Opens the game's screens with several prepared players in turn and prints the costliest single
 * step of each opening beside a limit of 60 ms. Print carries one list, left, from player to
 * player, so a later one tries only what has not opened before. The first player alone also goes
 * through the menu's pages and the visits, in Pages. Longest takes these times from the calling
 * thread, while Scroll counts painted pictures instead of time.
 */
using Tindra.Content.Gallery;

namespace Tindra.Measure;

/// <summary>Every screen and page that the game has, opened for the first time: the longest that any of them holds up a frame.</summary>
internal static class ScreenSpeed
{
    private const double Most = 60;

    /// <summary>Whoever has everything finds nothing more to open or to learn, so others do that.</summary>
    private static readonly Player[] Players =
    [
        Player.WithEverything with { Days = 20 },
        Player.WithIsland with { Also = static save => (save.User.lastUpdate, save.User.lastGiftGold) = (GameTimer.Instance.CurrentTime - 7200, 1) },
        Player.WithoutLessons,
    ];

    public static void Print()
    {
        List<E_UIType>? left = null;
        foreach (var player in Players)
        {
            using var game = new TestGame(player);
            using var window = GameWindow.Open(game.Host, "Measure", Yardstick.Width, Yardstick.Height, out var problem);
            if (window is null)
            {
                Console.Error.WriteLine(problem);
                return;
            }

            window.Add(new WindowInterface(game.Host));
            game.Play();
            Timing.Print("The first seconds of play", Most, Longest(game, static () => { }, frames: 240));
            // True for the first player only, so the pages are measured once and later players
            // inherit the shortened list.
            if (left is null)
            {
                left = [.. SampleScreens.All];
                Pages(game);
            }

            // A screen that play has already opened can't be timed as a first opening, so it
            // leaves the list without a figure.
            left.RemoveAll(UIManager.Instance.IsOpen);
            // The loop removes from left, so it walks over a copy.
            foreach (var screen in left.ToArray())
            {
                var longest = Longest(game, () => SampleScreens.Show(screen));
                // A screen that refuses this player gets no figure and stays in the list for the
                // next one.
                if (UIManager.Instance.IsOpen(screen))
                {
                    Timing.Print($"Open {screen}", Most, longest);
                    left.Remove(screen);
                }

                if (screen == E_UIType.InventoryUI)
                {
                    Scroll(game.Host, UIManager.Instance.GetUI<InventoryUI>(screen)!.Object.AllBelow<ScrollView>(withInactive: false)[0].Content!);
                }

                UIManager.Instance.GetUI(screen)?.Get<UIBase>()?.Close();
                // Closing and this wait lie outside Longest, so they don't count towards the next
                // screen.
                game.Wait(2.5);
            }
        }

        // The limit is 0, so a single name still in the list fails the line, and the label tells
        // which.
        Timing.Print($"Screens that did not open {string.Join(' ', left!)}", 0, left!.Count, "screens");
    }

    /// <summary>Those of the menu and of both visits, which are no screens of their own.</summary>
    private static void Pages(TestGame game)
    {
        var menu = game.Host.Stage.Find<MainMenu>()!;
        foreach (var page in Enum.GetValues<E_MainMenuType>())
        {
            Timing.Print($"Open the page {page}", Most, Longest(game, () => menu.Open((int)page)));
        }

        menu.Close(bKeepState: false);
        game.Wait(2);
        foreach (var visit in CSVDataManager.Instance.EventData)
        {
            Timing.Print($"Open {visit.event_prefab}", Most, Longest(game, () => MenuUI._OnClickOpenEventUI(visit)));
            game.Host.Pointer.PressBack();
            game.Wait(2.5);
        }
    }

    /// <summary>Without a frame in between: the counters paint new numbers all the time.</summary>
    private static void Scroll(Host host, Rect list)
    {
        // Paints whatever is still due before the count is read, so that only pictures caused by
        // scrolling make up the difference.
        host.Quads.Collect();
        var painted = host.Pictures.Painted;
        for (var way = 0; way < 400; way += 37)
        {
            list.AnchoredPosition = new Vector2(0, way);
            host.Quads.Collect();
        }

        Timing.Print("Scroll the bag: painted anew", 0, host.Pictures.Painted - painted, "pictures");
    }

    /// <summary>
    /// The first step is charged with the opening too, because the clock is read before open runs.
    /// If open takes 20 ms and the steps after it 15, 10 and 12, the result is 35.
    /// </summary>
    private static double Longest(TestGame game, Action open, int frames = 60)
    {
        var (start, longest) = (Processor.Own, 0.0);
        open();
        for (var frame = 0; frame < frames; frame++)
        {
            game.Step();
            longest = Math.Max(longest, Processor.Own - start);
            start = Processor.Own;
        }

        return longest;
    }
}
