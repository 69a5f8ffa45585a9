namespace Tindra.Driver;

/// <summary>
/// Presses whatever can be pressed, most of all what has hardly been pressed yet; drags, leans on Escape, goes away in the middle of something and comes back.
/// Now and then he goes home, where everything must be as always.
/// </summary>
/// <param name="game">In play.</param>
/// <param name="seed">Of his dice.</param>
public sealed class RandomPlayer(TestGame game, int seed) : IDisposable
{
    // Deeds between two visits at home, and between two breaks.
    private const int Stay = 60, Break = 150;

    // Seconds at home until everything has come.
    private const double Settled = 5;

    // Seconds of income that he gets there, so that he can buy.
    private const int Pocket = 600;

    private readonly Random _dice = new(seed);
    private readonly Dictionary<string, int> _pressed = [];
    private readonly Queue<string> _last = [];
    private int _deeds;

    public TestGame Game { get; private set; } = game;

    private static UIManager Screens => UIManager.Instance;

    public void Dispose() => Game.Dispose();

    /// <param name="seconds">In the game, without the breaks.</param>
    public void Play(double seconds)
    {
        for (var left = seconds; left > 0;)
        {
            var start = Game.Host.Time;
            Do();
            if (Game.Host.Ended || Game.Host.IsQuitting)
            {
                // He has pressed "Close the game".
                Again(_dice.Next(3600));
            }
            else
            {
                left -= Game.Host.Time - start;
            }

            if (++_deeds % Stay == 0)
            {
                GoHome();
            }

            if (_deeds % Break == 0)
            {
                Leave();
            }
        }

        GoHome();
    }

    private void Do()
    {
        if (Screens.IsOpen(E_UIType.OptionUI) && Screens.IsOpen(E_UIType.CommonPopUpUI))
        {
            // There one could sign out, or go back to an older copy.
            Game.Host.Pointer.PressBack();
            Game.Wait(1);
        }

        switch (_dice.Next(20))
        {
            case < 13:
                Press();
                break;
            case 13:
                Game.Host.Pointer.PressBack();
                Game.Step();
                break;
            case 14:
                Game.Drag(Anywhere(), Anywhere());
                break;
            case < 17:
                var at = Anywhere();
                Game.Tap(at.X, at.Y);
                break;
            default:
                Game.Wait(_dice.NextDouble() * 3);
                break;
        }
    }

    private void Press()
    {
        var things = new Glance(Game.Host).Things;
        if (things.Count == 0)
        {
            Game.Wait(0.5);
            return;
        }

        var thing = things.MinBy(one => _pressed.GetValueOrDefault(one.Name) + _dice.NextDouble() * 4);
        _pressed[thing.Name] = _pressed.GetValueOrDefault(thing.Name) + 1;
        _last.Enqueue($"{thing.Name} '{thing.Words.Trim()}'");
        if (_last.Count > 15)
        {
            _last.Dequeue();
        }

        Game.Tap(thing.At.X, thing.At.Y);
        // Often he is faster than the screens.
        Game.Wait(_dice.Next(3) == 0 ? 0 : _dice.NextDouble());
    }

    private Vector2 Anywhere() => new Vector2(_dice.NextSingle(), _dice.NextSingle()) * Game.Host.Device.View;

    /// <summary>A break, a sleeping computer, a new day, or the end of the game.</summary>
    private void Leave()
    {
        var away = Math.Pow(10, 1 + _dice.NextDouble() * 4);
        switch (_dice.Next(4))
        {
            case 0:
                Game.Clock.Add(away);
                break;
            case 1:
                Again(away);
                break;
            default:
                Game.Minimize(away);
                break;
        }
    }

    private void Again(double away)
    {
        using (var last = Game)
        {
            Game = last.Reopen(away);
        }

        Game.Host.Enter();
        Game.Boot();
        Game.Start();
    }

    private void GoHome()
    {
        try
        {
            // A film, a guest or a present may come in between.
            for (var i = 0; i < 5; i++)
            {
                new SensiblePlayer(Game) { IsTaught = true }.GoHome();
                Game.Wait(Settled);
                if (Screens.menuUI is { _menuComponents: var parts } && !parts.Exists(static part => part.Object.Active))
                {
                    // The world alone, with music.
                    Game.Host.Pointer.PressBack();
                }
                else if (SensiblePlayer.IsAtHome && !SensiblePlayer.IsInLesson)
                {
                    Look();
                    return;
                }
            }

            Must(SensiblePlayer.IsInLesson, "Home does not stay");
        }
        catch (Exception trouble) when (trouble is not Trouble)
        {
            throw new Trouble(Tell(trouble.Message), trouble);
        }
    }

    private void Look()
    {
        var menu = Screens.menuUI!;
        Must(menu.Wanted == MenuUI.E_MenuComponent.AllShow, $"Only {menu.Wanted} is asked for");
        Must(menu._menuComponents.TrueForAll(static part => part.Object.Active), $"{menu._menuComponents.Find(static part => !part.Object.Active)?.Object.Path} is missing");
        Must(Game.TryFind("Music") is not null, "There is no music note");
        Must(Screens.GetUI<TopUI>(E_UIType.TopUI) is { IsActivated: true, moneyUI.Active: true }, "There are no counters");
        Must(Game.Host.Pointer.Guard is null, "Touches are taken away");
        var wallet = MoneyDataController.Instance;
        Must(wallet.GetTotalLocalGold() >= 0 && wallet.GetTotalLocalHeart() >= 0 && wallet.GetTotalRuby() >= 0, "Somebody owes money");
        Must(LocalUserInfo.Instance.Inventory.list.TrueForAll(static thing => thing.cnt >= 0), "Less than none of something");
        Must(Game.Host.Journal.Lines.All(static line => line.Kind != LogKind.Error), "Something has failed");
        wallet.AddGold(wallet.GetGoldPerSecond() * Pocket, true);
        wallet.AddHeart(wallet.GetBaseHeartProduct() * Pocket / 20, true);
        wallet.AddFreeRuby(20, true);
    }

    private void Must(bool holds, string otherwise)
    {
        if (!holds)
        {
            throw new Trouble(Tell(otherwise));
        }
    }

    private string Tell(string what) => $"{what}\nDice {seed}, deed {_deeds}. Before that:\n{string.Join('\n', _last)}\nOn the screen:\n{Game.Text}\nTroubles:\n{string.Join('\n', Game.Troubles)}";

    /// <summary>What he has found.</summary>
    public sealed class Trouble(string message, Exception? cause = null) : Exception(message, cause);
}
