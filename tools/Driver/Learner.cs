namespace Tindra.Driver;

/// <summary>Somebody who reads nothing and touches whatever the hand points at.</summary>
public static class Learner
{
    // Seconds between two touches. Faster ones would be double touches, which buttons ignore.
    private const double Look = 0.5;

    /// <summary>Follows the hand until a page is over, or anything else is so.</summary>
    /// <param name="seconds">How long it may take at most.</param>
    /// <returns>Seconds that it took.</returns>
    public static double Follow(this TestGame game, Func<bool> until, double seconds = 240)
    {
        var time = 0.0;
        for (; !until(); time += Look)
        {
            if (time > seconds)
            {
                throw new TimeoutException($"Page {UIManager.Instance.tutorialUI?.GetCurrrentTutorialId()} does not end.\nOn the screen:\n{game.Text}\nTroubles:\n{string.Join('\n', game.Troubles)}");
            }

            game.TouchWhatIsMeant();
            game.Wait(Look);
        }

        return time;
    }

    public static bool IsLearned(int page) => LocalUserInfo.Instance.IsClearedTutorial(page);

    /// <summary>One touch where the hand points, or anywhere when words wait to be read; one step back from whoever is still looked at.</summary>
    public static void TouchWhatIsMeant(this TestGame game)
    {
        if (UIManager.Instance.IsActivated(E_UIType.NarrationUI))
        {
            game.Tap(360, 640);
        }
        else if (UIManager.Instance.IsActivated(E_UIType.GuidePopUpUI) && game.Text.Contains("All right"))
        {
            game.Tap("All right");
        }
        else if (UIManager.Instance.tutorialUI?.Meant is { } place)
        {
            game.Tap(place.X, place.Y);
        }
        else if (UIManager.Instance is { IsTutorialOn: false } screens && screens.IsOpen(E_UIType.TargetViewDetailUI))
        {
            // A lesson that ends in a close look leaves the player there.
            game.Host.Pointer.PressBack();
        }
    }
}
