namespace Tindra.Driver;

/// <summary>
/// What a player does with one feature, with a finger, from the main screen on. Whoever plays everything finds all of them: a new feature joins by one file.
/// </summary>
public abstract class Hand
{
    // Seconds until it looks again whether there is something to do.
    private const double Look = 2;

    private double _next;

    /// <summary>As the calendar calls it.</summary>
    public abstract string Feature { get; }

    /// <summary>Whoever waits longest comes next.</summary>
    public double LastUse { get; private set; }

    /// <summary>Comes before all others: whatever it wants to pay would soon be spent on something else.</summary>
    public virtual bool IsFirst => false;

    protected TestGame Game { get; private set; } = null!;

    /// <summary>Out of whatever is open.</summary>
    protected Action GoHome { get; private set; } = null!;

    protected static UIManager Screens => UIManager.Instance;

    protected static LocalUserInfo Save => LocalUserInfo.Instance;

    /// <summary>Seconds until the player comes back to it.</summary>
    protected virtual double Rest => 60;

    /// <summary>The game has it, and something can be done.</summary>
    protected abstract bool IsWanted { get; }

    public static List<Hand> All(TestGame game, Action goHome)
    {
        var hands = new List<Hand>();
        foreach (var type in typeof(Hand).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Hand)) && !type.IsAbstract).OrderBy(static type => type.Name, StringComparer.Ordinal))
        {
            var hand = (Hand)Activator.CreateInstance(type)!;
            hands.Add(hand.Of(game, goHome));
        }

        return hands;
    }

    /// <param name="game">That is played.</param>
    /// <param name="goHome">The player's way out of whatever is open.</param>
    public Hand Of(TestGame game, Action goHome)
    {
        (Game, GoHome) = (game, goHome);
        return this;
    }

    /// <summary>Asked on the main screen. Seldom more than a comparison.</summary>
    public bool IsDue()
    {
        if (Game.Host.Time < _next)
        {
            return false;
        }

        _next = Game.Host.Time + Look;
        return IsWanted;
    }

    /// <returns>Whether something came of it. What it has opened may stay open.</returns>
    public bool Try()
    {
        var isDone = Use();
        LastUse = Game.Host.Time;
        _next = LastUse + Rest;
        return isDone;
    }

    protected abstract bool Use();

    /// <summary>Touches it if it is there, and waits a little.</summary>
    protected bool Tap(string element, double wait = 0.6)
    {
        if (!Game.TryTap(element))
        {
            return false;
        }

        Game.Wait(wait);
        return true;
    }

    protected bool Tap(SceneObject? element, double wait = 0.6)
    {
        if (element is null || !Game.TryTap(element))
        {
            return false;
        }

        Game.Wait(wait);
        return true;
    }

    /// <summary>Something in a long list: it may have to be pulled into view first.</summary>
    protected bool TapInList(SceneObject? element, double wait = 1)
    {
        for (var pull = 0; pull < 6 && element is { IsLive: true }; pull++)
        {
            if (Tap(element, wait))
            {
                return true;
            }

            // From the middle of its list, so that the finger comes down on nothing else, and towards it.
            var (list, at) = (element.GetAbove<ScrollView>()?.Object.Rect, element.Rect!.Middle);
            var middle = list is null ? at with { Y = 500 } : at with { Y = list.Middle.Y };
            Game.Drag(middle, middle + new Vector2(0, Math.Clamp(middle.Y - at.Y, -300, 300)));
            // A touch on a list that still glides only stops it.
            Game.Wait(1.5);
        }

        return false;
    }

    /// <summary>Something over the world that may be out of view.</summary>
    protected bool Reach(SceneObject icon)
    {
        for (var pull = 0; pull < 12 && icon.IsLive; pull++)
        {
            if (Game.TryReach(icon))
            {
                Game.Wait(1);
                return true;
            }

            // The finger that moved the world has come down on something else.
            if (Screens.IsOpenPopup())
            {
                GoHome();
            }
        }

        return false;
    }

    /// <summary>A close look at the favorite, then on from one to the next.</summary>
    protected bool Visit(int traveler)
    {
        if (!Tap("Favorite", 2) || Screens.GetUI<TargetViewDetailUI>(E_UIType.TargetViewDetailUI) is not { } look || !Screens.IsActivated(E_UIType.TargetViewDetailUI))
        {
            return false;
        }

        for (var turn = 0; look.GetTargetActorId() != traveler; turn++)
        {
            if (turn > TravelerController.Instance.travelerDic.Count * 2)
            {
                return false;
            }

            // While the camera is on its way a touch may come to nothing.
            Tap("Next", 0.8);
            Game.Wait(0.1);
        }

        Game.Wait(1);
        return true;
    }

    /// <summary>To its end.</summary>
    protected bool HearTip()
    {
        Game.Wait(CSVDataManager.Instance.constantData.guide_ad_show_time + 3);
        return Tap("All right", 2);
    }

    protected void Back()
    {
        Game.Host.Pointer.PressBack();
        Game.Wait(1.2);
    }
}
