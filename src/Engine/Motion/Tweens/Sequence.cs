/*
 * Lays tweens and calls on a time line, each with a fixed start, and plays them by seeking each
 * one to its own local time. Append and Interval work from the end so far, Join from the start of
 * the last item. Show compares the moment shown last with the new one and walks the items in order
 * when going forwards, in reverse when going backwards.
 */
namespace Tindra.Engine;

/// <summary>
/// Motions, pauses and calls one after another or side by side. A motion whose target is gone is skipped and the rest goes on; with the scene of the component that made it,
/// the whole sequence ends without calls.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly List<Item> _items = [];
    private readonly Component _owner;
    /// <summary>
    /// Below 0 while nothing has been shown, so that a call at 0 counts as passed in the first
    /// step.
    /// </summary>
    private double _shown = -1;
    private double _lastStart;

    internal Sequence(Component owner) : base(owner, 0, Ease.Linear) => _owner = owner;

    private readonly record struct Item(double Start, Tween? Tween, Action? Call);

    internal override bool IsOrphan => _owner.HasObject && _owner.Object.LoadedIn is { IsUnloading: true };

    /// <summary>Begins when everything before it has ended.</summary>
    public Sequence Append(Tween tween) => Add(tween, Length);

    /// <summary>Begins together with the one that was added last.</summary>
    public Sequence Join(Tween tween) => Add(tween, _lastStart);

    public Sequence Interval(double seconds)
    {
        // After a motion of 1 second and an interval of 0.5, Join begins at 1 and Append at 1.5.
        _lastStart = Length;
        Length += Math.Max(seconds, 0);
        return this;
    }

    public Sequence Call(Action call)
    {
        // A call takes no time: what is appended next begins at the same moment.
        _lastStart = Length;
        _items.Add(new Item(Length, null, call));
        return this;
    }

    internal override void Forget()
    {
        base.Forget();
        _shown = -1;
        foreach (var item in _items)
        {
            item.Tween?.Forget();
        }
    }

    internal override void KillOn(object target)
    {
        // Just the owner ends the whole; for other targets the parts concerned are killed and the
        // rest plays on.
        if (target == _owner)
        {
            Kill();
        }

        foreach (var item in _items)
        {
            item.Tween?.KillOn(target);
        }
    }

    private protected override void Show(double time, double share, bool calls)
    {
        var from = _shown;
        _shown = time;
        for (var i = 0; i < _items.Count && time >= from; i++)
        {
            if (_items[i].Start <= time + Tolerance)
            {
                // Going from 0.9 to 1.1 passes a call at 1; the next step starts at 1.1 and does
                // not call it again.
                Show(_items[i], from < _items[i].Start - Tolerance, time, calls);
            }
        }

        // Later items go back first, so where several move the same value the earliest has the
        // last word.
        for (var i = _items.Count - 1; i >= 0 && time < from; i--)
        {
            if (_items[i].Start < from)
            {
                Show(_items[i], time <= _items[i].Start, time, calls);
            }
        }
    }

    private protected override void Rewind()
    {
        // Takes the parts back to their beginnings, with calls kept silent.
        Show(0, 0, calls: false);
        Forget();
    }

    private void Show(Item item, bool passed, double time, bool calls)
    {
        // A call can kill the sequence in the middle of the loop; the items after it are then left
        // alone.
        if (Ended)
        {
            return;
        }

        // Going back past an item's start puts it at its own 0.
        item.Tween?.Seek(Math.Max(time - item.Start, 0), calls);
        if (item.Call is { } call && passed && calls)
        {
            Tell(call);
        }
    }

    private Sequence Add(Tween tween, double start)
    {
        // An endless part would leave no moment at which the next one could begin.
        if (double.IsInfinity(tween.Whole))
        {
            throw new ArgumentException("An endless motion can be no part of a sequence");
        }

        tween.Outer = this;
        _items.Add(new Item(start, tween, null));
        _lastStart = start;
        // The length is read now, so delay and repeats must be set before the tween is added. A
        // shorter joined motion does not shorten the whole.
        Length = Math.Max(Length, start + tween.Whole);
        return this;
    }
}
