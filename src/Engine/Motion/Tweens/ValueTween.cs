using System.Numerics;

namespace Tindra.Engine;

/// <summary>Moves one value of one object. Where it starts from is read when it begins, not when it is made.</summary>
internal class ValueTween(object target, Channel channel, Vector4 to, double length, Ease ease) : Tween(target, length, ease)
{
    private Vector4 _from;
    private bool _knowsFrom;

    internal Channel Channel => channel;

    /// <summary>What it wrote last.</summary>
    internal Vector4? Last { get; private set; }

    protected Vector4 From => _from;

    internal ValueTween StartAt(Vector4 from)
    {
        (_from, _knowsFrom) = (from, true);
        return this;
    }

    /// <summary>Moves the same value once more, as a new tween would.</summary>
    internal ValueTween Again(Vector4 from, Vector4 goal, double seconds, Ease way)
    {
        (to, Last) = (goal, null);
        Begin(seconds, way);
        return StartAt(from);
    }

    private protected virtual Vector4 FindFrom() => channel.Read(Target!);

    private protected virtual Vector4 At(float share) => share switch
    {
        0 => _from,
        1 => to,
        _ => _from + (to - _from) * share,
    };

    private protected sealed override void Show(double time, double share, bool calls)
    {
        if (!_knowsFrom)
        {
            StartAt(FindFrom());
        }

        var value = At((float)share);
        Last = value;
        channel.Write(Target!, value);
    }
}

/// <summary>By so much, from wherever it is: whole turns too.</summary>
internal sealed class OffsetTween(object target, Channel channel, Vector4 by, double length, Ease ease) : ValueTween(target, channel, by, length, ease)
{
    private readonly Vector4 _by = by;

    private protected override Vector4 At(float share) => From + _by * share;
}

/// <summary>Angles take the short way round.</summary>
internal sealed class TurnTween(object target, Channel channel, Vector4 to, double length, Ease ease) : ValueTween(target, channel, to, length, ease)
{
    private readonly Vector4 _to = to;

    private protected override Vector4 FindFrom()
    {
        var from = base.FindFrom();
        return new Vector4(Near(from.X, _to.X), Near(from.Y, _to.Y), Near(from.Z, _to.Z), 0);

        static float Near(float angle, float goal) => angle + 360 * MathF.Round((goal - angle) / 360);
    }
}

/// <summary>Swings around the rest value and comes back to it. One that takes over from another one keeps its rest value, or quick repeats would add up.</summary>
internal sealed class WobbleTween(object target, Channel channel, Vector4 amount, double swings, bool shaken, double length) : ValueTween(target, channel, amount, length, Ease.Linear)
{
    private readonly Vector4 _amount = amount;

    private protected override Vector4 FindFrom()
    {
        var now = base.FindFrom();
        var before = Host.Current.Tweens.LastWobble(this);
        var rest = before is not null && (!before.Ended || before.Last == now) ? before.From : now;
        before?.Kill();
        return rest;
    }

    private protected override Vector4 At(float share)
    {
        if (share is <= 0 or >= 1)
        {
            return From;
        }

        var angle = (float)(share * swings * Math.Tau);
        var way = shaken
            ? new Vector4(MathF.Sin(angle), MathF.Sin(angle * 1.31f + 1.7f), MathF.Sin(angle * 0.83f + 4.1f), 0)
            : new Vector4(MathF.Sin(angle));
        return From + _amount * way * (1 - share) * (1 - share);
    }
}
