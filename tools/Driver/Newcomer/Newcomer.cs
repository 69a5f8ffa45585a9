namespace Tindra.Driver;

/// <summary>
/// Somebody who knows nothing, with eyes and one finger. Goes where the hand points, then to what is marked or lit, then to what has not been touched for longest,
/// and leaves a page when nothing on it calls. Asks the game for nothing but what is on the screen, so whatever stops him would stop a player.
/// </summary>
/// <param name="game">Booted, and not yet touched.</param>
/// <param name="seed">Of the moods that choose between two things that call.</param>
public sealed class Newcomer(TestGame game, int seed) : IDisposable
{
    // Seconds of looking before the next touch.
    private const double Pause = 0.7;

    // Seconds of watching the world, at most.
    private const double Patience = 3;

    // From then on nobody gets more tired of a thing.
    private const int VeryTired = 6;

    // Touches in a row that change nothing, after which nobody believes that there is a way on.
    private const int Stubborn = 60;

    // How much more something new calls than what is just due again.
    private const double New = 10;

    // Pixels: around a touch, and of a pull.
    private const float Near = 40, Pulled = 300;

    private readonly Dictionary<string, Memory> _known = [];
    private readonly ReadWords _read = new();
    private readonly Random _mood = new(seed);
    private Glance? _seen;
    private int _vain, _turns;
    private double _watchesSince = double.MaxValue;

    public TestGame Game { get; private set; } = game;

    /// <summary>Takes the time to read whatever is new. Otherwise everything goes some minutes quicker than for anybody.</summary>
    public bool IsReader { get; init; }

    /// <summary>Every touch, and whether something came of it.</summary>
    public Action<string>? Told { get; init; }

    // Whoever comes back after hours finds everything inviting again.
    private double Now => (Game.Clock.UtcNow - PlayedMonth.FirstTouch).TotalSeconds;

    public void Dispose() => Game.Dispose();

    /// <summary>Closes the game, and opens it again later.</summary>
    public void GoAway(double hours)
    {
        using (var last = Game)
        {
            Game = last.Reopen(hours * 3600);
        }

        Game.Host.Enter();
        Game.Boot();
        _seen = null;
    }

    public void Play(double seconds)
    {
        for (var end = Now + seconds; Now < end;)
        {
            var seen = _seen ?? new Glance(Game.Host);
            Act(IsReader && _read.Read(Game, seen.Lines) ? new Glance(Game.Host) : seen);
        }
    }

    /// <summary>Seconds until somebody comes back to it.</summary>
    private static double Rest(Charm charm) => charm switch
    {
        Charm.Shining => 1,
        Charm.Floating => 2,
        Charm.Marked or Charm.Lit => 3,
        Charm.More => 20,
        Charm.Plain or Charm.Alive => 90,
        _ => 120,
    };

    private void Act(Glance seen)
    {
        if (seen.Hand is { } hand)
        {
            Touch(hand);
            Judge(seen, new Thing("the hand", "", hand, Charm.Lit));
            return;
        }

        if (seen.Things.Count == 0)
        {
            // A film, or words without a button.
            var middle = Game.Host.Device.View / 2;
            Touch(middle);
            Judge(seen, new Thing("anywhere", "", middle, Charm.Plain));
            return;
        }

        var (best, call) = seen.Things.Select(thing => (Thing: thing, Call: Call(thing))).MaxBy(one => one.Call < 1 ? one.Call : one.Call * (0.5 + _mood.NextDouble()));
        if (call >= 1 || seen.Things.Count == 1)
        {
            Try(best, seen);
        }
        else if (seen.Things.FindAll(static one => one.Charm == Charm.Sand) is { Count: > 0 } ways)
        {
            Try(ways.MinBy(way => _known.GetValueOrDefault(way.Name).Last), seen);
        }
        else if (Now > _watchesSince + Patience)
        {
            Try(best, seen);
        }
        else
        {
            LookAround();
        }
    }

    /// <summary>From 1 on it is time for it.</summary>
    private double Call(Thing thing)
    {
        if (thing.Charm == Charm.Sand)
        {
            return 0;
        }

        var isKnown = _known.TryGetValue(thing.Name, out var known);
        var due = isKnown ? (Now - known.Last) / (Rest(thing.Charm) * (known.IsOf(thing) ? 1 << known.Tired : 1)) : New;
        return due < 1 ? due : Math.Min(New, due) * (1 + (int)thing.Charm);
    }

    private void Try(Thing thing, Glance seen)
    {
        if (thing.Charm == Charm.More)
        {
            Game.Pull(thing.At, new Vector2(0, Pulled));
            Game.Wait(Pause);
        }
        else
        {
            Touch(thing.At);
        }

        _watchesSince = double.MaxValue;
        var after = Judge(seen, thing);
        // Hearts and chests are one like the other: the next one is as good, but not one that stays.
        var stays = thing.Charm is Charm.Floating or Charm.Shining
            ? after.Things.Exists(one => one.Name == thing.Name && Vector2.Distance(one.At, thing.At) < Near)
            : _known.GetValueOrDefault(thing.Name).IsOf(thing);
        _known[thing.Name] = new Memory(Now, stays ? Math.Min(VeryTired, _known.GetValueOrDefault(thing.Name).Tired + 1) : 0, thing.Charm, thing.Words);
    }

    /// <summary>Did something come of the touch?</summary>
    private Glance Judge(Glance before, Thing thing)
    {
        var after = _seen = new Glance(Game.Host);
        var isVain = thing.Charm != Charm.More && !after.IsOther(before, thing);
        _vain = isVain ? _vain + 1 : 0;
        Told?.Invoke($"{Now,9:F1} {thing.Charm,-8} {(isVain ? "-" : " ")} {thing.Name} '{thing.Words}'");
        return _vain < Stubborn ? after : throw new InvalidOperationException($"There is no way on from here:\n{Game.Text}");
    }

    /// <summary>Pulls the world a little, now this way and now that.</summary>
    private void LookAround()
    {
        _watchesSince = Math.Min(_watchesSince, Now);
        var (sin, cos) = Math.SinCos(_turns++ * 2.4);
        Game.Pull(Game.Host.Device.View / 2, new Vector2((float)cos, (float)sin) * Pulled);
        Game.Wait(Pause);
        _seen = null;
    }

    private void Touch(Vector2 at)
    {
        Game.Tap(at.X, at.Y);
        Game.Wait(Pause);
    }

    /// <param name="Last">When it was touched.</param>
    /// <param name="Tired">How often in a row it was as it had been before.</param>
    /// <param name="Charm">How it looked.</param>
    /// <param name="Words">What was written on it.</param>
    private readonly record struct Memory(double Last, int Tired, Charm Charm, string Words)
    {
        public bool IsOf(Thing thing) => (Charm, Words) == (thing.Charm, thing.Words);
    }
}
