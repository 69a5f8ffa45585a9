namespace Tindra.Engine;

/// <summary>A part that moves things by itself while its object is live: seen or not, near or far, with a window or without.</summary>
public abstract class SelfMoving : Component
{
    internal abstract void Step(double delta);

    protected internal override void OnEnabled() => Host.Current.Animators.Add(this);

    protected internal override void OnDisabled() => Host.Current.Animators.Remove(this);
}

/// <summary>All state machines and clip players of one run.</summary>
internal sealed class Animators
{
    private readonly List<SelfMoving?> _all = [];
    private bool _gaps;

    internal void Add(SelfMoving one) => _all.Add(one);

    internal void Remove(SelfMoving one)
    {
        if (_all.IndexOf(one) is >= 0 and var at)
        {
            _all[at] = null;
            _gaps = true;
        }
    }

    internal void Step(double delta)
    {
        var count = _all.Count;
        for (var i = 0; i < count; i++)
        {
            _all[i]?.Step(delta);
        }

        if (_gaps)
        {
            _all.RemoveAll(static one => one is null);
            _gaps = false;
        }
    }
}
