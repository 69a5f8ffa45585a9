using System.Runtime.CompilerServices;

namespace Tindra.Engine;

/// <summary>All motions of one run, stepped in the order in which they were made.</summary>
internal sealed class Tweens
{
    private readonly Host _host;
    private readonly List<Tween?> _all = [];
    private readonly Dictionary<Channel, ConditionalWeakTable<object, WobbleTween>> _wobbles = [];

    internal Tweens(Host host) => _host = host;

    internal void Add(Tween tween)
    {
        // One that is made while things move begins to move in the next frame, as a film does.
        tween.FirstFrame = _host.Frame + (_host.IsMoving ? 1 : 0);
        if (!tween.IsListed)
        {
            tween.IsListed = true;
            _all.Add(tween);
        }
    }

    /// <summary>The one that swung the same value last, playing or not. The new one takes its place.</summary>
    internal WobbleTween? LastWobble(WobbleTween next)
    {
        if (!_wobbles.TryGetValue(next.Channel, out var known))
        {
            _wobbles[next.Channel] = known = [];
        }

        known.TryGetValue(next.Target!, out var last);
        known.AddOrUpdate(next.Target!, next);
        return last;
    }

    internal void KillOn(object target)
    {
        foreach (var tween in _all)
        {
            tween?.KillOn(target);
        }
    }

    internal void Step(double delta, double unscaled)
    {
        var count = _all.Count;
        var gaps = false;
        for (var i = 0; i < count; i++)
        {
            var tween = _all[i]!;
            if (tween is { Ended: false, Outer: null } && tween.FirstFrame <= _host.Frame)
            {
                tween.Advance(tween.RealTime ? unscaled : delta);
            }

            if (tween.Ended || tween.Outer is not null)
            {
                tween.IsListed = false;
                _all[i] = null;
                gaps = true;
            }
        }

        if (gaps)
        {
            _all.RemoveAll(static tween => tween is null);
        }
    }
}
