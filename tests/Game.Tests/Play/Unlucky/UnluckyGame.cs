using Tindra.Content;

namespace Tindra.Tests;

/// <summary>
/// A game on a computer whose power goes again and again: in a film, in a purchase, while a reward flies to its counter.
/// Between two starts a file may be damaged, or the date be another one. Books are kept of all of it.
/// </summary>
internal sealed class UnluckyGame : IDisposable
{
    private const double Day = 24 * 3600;

    // Starts between two looks at the memory.
    private const int Looks = 25;

    private readonly TempFolder _folder = new();
    private readonly Accidents _accidents;
    private readonly Books _books = new();
    private readonly List<WeakReference> _past = [];
    private readonly int _seed;
    private double _end;

    /// <param name="seed">Decides about every accident.</param>
    /// <param name="player">Who plays; a new player otherwise.</param>
    public UnluckyGame(int seed, Player? player)
    {
        (_seed, Random) = (seed, new Random(seed));
        _accidents = new Accidents(_folder.Path, Random);
        Game = new TestGame(player, _folder.Path) { Frame = 0.1 };
        // The terms are agreed to for good.
        Game.Host.Stores.Flush();
        Game.Stepped += Watch;
        _books.Open(Game, false);
    }

    public TestGame Game { get; private set; }

    public Random Random { get; }

    public int Kills { get; private set; }

    /// <summary>Whoever is new begins with the first chapter.</summary>
    public bool IsLearner { get; init; }

    /// <summary>What went wrong, in words.</summary>
    public List<string> Faults { get; } = [];

    private string Where => $"Seed {_seed}, kill {Kills}{(_accidents.Last.Length > 0 ? $" ({_accidents.Last})" : "")}";

    public void Dispose()
    {
        Game.Dispose();
        _folder.Dispose();
    }

    /// <summary>Plays until the power goes.</summary>
    /// <param name="longest">Seconds of play; without an end the power stays.</param>
    /// <param name="play">Begins at the main screen.</param>
    /// <returns>False when the play has ended before.</returns>
    public bool Live(double longest, Action play)
    {
        _end = Game.Host.Time + longest;
        try
        {
            if (Game.Host.Frame == 0)
            {
                Begin();
            }

            play();
            return false;
        }
        catch (PowerCut)
        {
            return true;
        }
        catch (Exception failure)
        {
            Faults.Add($"{Where}: {failure}");
            return true;
        }
        finally
        {
            _books.CheckAllIsWritten();
            Judge();
        }
    }

    /// <summary>The power is back.</summary>
    /// <param name="secondsLater">After it went.</param>
    public void Restart(double secondsLater)
    {
        Kills++;
        _past.Add(new WeakReference(Game.Host));
        Game = Next(Game, secondsLater);
        Game.Host.Enter();
        Game.Stepped += Watch;
        _books.Open(Game, _accidents.HitsSave);
        Judge();
        if (Kills % Looks == 0)
        {
            LookAtMemory();
        }
    }

    private TestGame Next(TestGame last, double secondsLater)
    {
        _accidents.Clear();
        return last.Kill(() =>
        {
            last.Clock.Add(secondsLater);
            switch (Random.Next(16))
            {
                case 0 or 1:
                    _accidents.DamageFile();
                    break;
                case 2 or 3:
                    _accidents.CutWrite();
                    break;
            }

            if (Random.Next(10) == 0)
            {
                last.Clock.SetWrong(Random.Next(4) switch { 0 or 1 => 0, 2 => (Random.NextDouble() * 6 - 3) * Day, _ => -9000 * Day });
            }
        });
    }

    /// <summary>From the start of the program to the main screen, past whatever it has to tell.</summary>
    private void Begin()
    {
        if (Kills == 0 && !IsLearner)
        {
            Game.Play();
            return;
        }

        Root.Start(Game.Host);
        Game.Until(IsBooted, "the end of the boot");
        Game.Start();
    }

    private bool IsBooted()
    {
        if (UIManager.Instance is { } screens && (screens.IsActivated(E_UIType.CommonPopUpUI) || screens.IsActivated(E_UIType.TermsPopupUI)))
        {
            _ = Game.TryTap("All right") || Game.TryTap("Yes to both");
        }

        return GamePlayManager.Instance.Alive() && !UIManager.Instance!.IsOpen(E_UIType.BTSLoadingUI);
    }

    private void Watch()
    {
        _books.Look();
        if (_books.IsMoment && _end < double.MaxValue && Random.Next(30) == 0)
        {
            // Just when something has changed hands, or is on its way.
            _end = Math.Min(_end, Game.Host.Time + Random.Next(20) * 0.1);
        }

        if (Game.Host.Time >= _end)
        {
            throw new PowerCut();
        }
    }

    /// <summary>Games of the past may not be held by anybody.</summary>
    private void LookAtMemory()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        _past.RemoveAll(static game => !game.IsAlive);
        if (_past.Count > 1)
        {
            Faults.Add($"{Where}: {_past.Count} games of the past are still in memory");
        }
    }

    /// <summary>Writes down what went wrong, and plays on.</summary>
    private void Judge()
    {
        var errors = Game.Host.Journal.Lines.Where(line => line.Kind == LogKind.Error && !(_accidents.Last.Length > 0 && line.Text.Contains("damaged", StringComparison.Ordinal))).Select(static line => $"{line.Text}\n{line.Trace}");
        Faults.AddRange(_books.Faults.Concat(errors).Select(fault => $"{Where}: {fault}"));
        _books.Faults.Clear();
    }

    private sealed class PowerCut : Exception;
}
