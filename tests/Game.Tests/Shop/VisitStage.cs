namespace Tindra.Tests;

/// <summary>What happens while a visit begins or ends, or a day does.</summary>
public enum Meanwhile
{
    Played,
    Minimized,
    Closed,
    ServerAway,
}

/// <summary>Somebody who plays on a certain day of the visits' calendar.</summary>
internal static class VisitStage
{
    /// <summary>Only the raincoat, both, the raincoat's last day, only the pot, the pot's last day and the evening before the next raincoat.</summary>
    public const int FirstDays = 10, BothDays = 20, RaincoatsLastDay = 29, PotsDays = 35, PotsLastDay = 43;

    public static TestGame Play(int days)
    {
        var game = new TestGame(Player.WithFullBag with { Days = days, Things = 0 }) { Frame = 0.1 }.Play();
        game.Wait(1);
        return game;
    }

    public static TestGame Again(TestGame game, double seconds)
    {
        var next = game.Reopen(seconds);
        game.Host.Dispose();
        next.Host.Enter();
        next.Frame = game.Frame;
        next.Play();
        next.TakeFinds();
        return next;
    }

    /// <summary>From noon to the next noon, or from there on.</summary>
    public static TestGame Midnight(TestGame game, Meanwhile how)
    {
        const double day = 24 * 3600;
        switch (how)
        {
            case Meanwhile.Played:
                game.Clock.Add(day);
                break;
            case Meanwhile.Minimized:
                game.Minimize(day);
                break;
            case Meanwhile.Closed:
                return Again(game, day);
            case Meanwhile.ServerAway:
                game.Host.Web.Reachable = false;
                game.Clock.Add(day);
                game.Wait(2);
                game.Host.Web.Reachable = true;
                break;
        }

        game.Wait(1);
        game.TakeFinds();
        return game;
    }
}
