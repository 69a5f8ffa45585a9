/*
 * Plays the lessons by following the hand and breaks in with one kind of disturbance whenever the
 * hand points in a new situation. Learn owns the game and hands it to Disturb, which may give back
 * another one after a restart, so the loop must go on with the returned game. A LockWatch runs
 * alongside and measures how long the player is left without a hand.
 */
namespace Tindra.Tests;

/// <summary>What may happen while somebody learns.</summary>
internal static class Disturbance
{
    public static TheoryData<string> All => ["quit", "power cut", "wait", "Escape", "everything else", "spend all", "resize"];

    /// <summary>Follows the hand. At every new thing that it points at, something happens first.</summary>
    public static void Learn(Player? player, string disturbance, int lastPage)
    {
        // Not a using declaration, because the variable is assigned again after a restart; the
        // finally block disposes whichever game is the current one.
        var game = new TestGame(player).Boot();
        try
        {
            game.Start();
            var watch = new LockWatch(game);
            var disturbed = new HashSet<string>();
            for (var steps = 0; !Learner.IsLearned(lastPage); steps++)
            {
                // Each round waits half a second, so a lesson gets at least 600 seconds of play
                // before it counts as stuck.
                Assert.True(steps < 1200, $"Page {UIManager.Instance.tutorialUI?.GetCurrrentTutorialId()} does not end.\n{game.Text}\n{string.Join('\n', game.Troubles)}");
                // The key is the page together with the open screens. Page 12 over two different
                // sets of screens is disturbed twice, and the same set never again, so the lesson
                // can get on.
                if (UIManager.Instance.tutorialUI is { Meant: not null } lesson && disturbed.Add($"{lesson.GetCurrrentTutorialId()} {string.Join(' ', UIManager.Instance.GetAllActivatedUI().Select(static screen => screen.uiType))}"))
                {
                    // The watch lets go first, as the game it follows may be gone afterwards.
                    watch.Follow(null);
                    game = Disturb(game, disturbance);
                    watch.Follow(game);
                }
                else
                {
                    game.TouchWhatIsMeant();
                }

                game.Wait(0.5);
            }

            Assert.True(watch.Longest <= 3, $"{watch.Longest:F1} s without a hand: {watch.Where}");
            Assert.DoesNotContain(game.Troubles, static line => !line.Contains("announcements"));
        }
        finally
        {
            game.Dispose();
        }
    }

    private static TestGame Disturb(TestGame game, string how)
    {
        switch (how)
        {
            case "quit":
                return Again(game.Reopen(60));
            case "power cut":
                return Again(game.Kill());
            case "wait":
                var frame = game.Frame;
                // A coarse step makes the 30 seconds cheap, about 300 steps. The old one is put
                // back, since the lesson goes on in the same game.
                game.Frame = 0.1;
                game.Wait(30);
                game.Frame = frame;
                break;
            case "Escape":
                game.Host.Pointer.PressBack();
                game.Wait(1);
                if (UIManager.Instance.IsActivated(E_UIType.CommonPopUpUI))
                {
                    // Leave the game? No.
                    game.Host.Pointer.PressBack();
                    game.Wait(1);
                }

                break;
            case "everything else":
                // A grid of 11 rows and 9 columns, 99 taps, with no regard to what the hand means.
                for (var y = 40; y < 1280; y += 120)
                {
                    for (var x = 40; x < 720; x += 80)
                    {
                        game.Tap(x, y);
                    }
                }

                if (UIManager.Instance.IsActivated(E_UIType.OptionUI))
                {
                    game.Host.Pointer.PressBack();
                }

                break;
            case "spend all":
                var wallet = MoneyDataController.Instance;
                wallet.UseGold(wallet.GetTotalLocalGold(), true);
                wallet.UseHeart(wallet.GetTotalLocalHeart(), true);
                wallet.UseRuby(wallet.GetTotalRuby(), true);
                break;
            case "resize":
                // Switches between narrow and wide: from 720 to 2275 and, at the next disturbance,
                // back to 720.
                game.Host.Resize(game.Host.Device.View.X < 1000 ? 2275 : 720, 1280);
                game.Wait(1);
                break;
        }

        // A name without a case ends up here with nothing disturbed, so each entry in All needs
        // its own case.
        return game;
    }

    private static TestGame Again(TestGame game)
    {
        game.Boot();
        game.Start();
        return game;
    }
}
