using System.Numerics;

namespace Tindra.Engine;

public enum TweenKind { Move, Scale, Rotate, Fade, Color, Size, Fill, Shake }

/// <summary>
/// A motion that content puts on an object and code starts by its id. Without a start or end value it is the object's rest value, as it was before any motion of it ran;
/// moves, turns and shakes are offsets from there. An object that code has put elsewhere since rests where it was put.
/// </summary>
public sealed class TweenPart(string id, TweenKind kind) : Component
{
    private ValueTween? _tween;

    /// <summary>The one before: it can be used again.</summary>
    private ValueTween? _spent;
    private Vector4? _rest;
    private Vector4? _stood;

    public string Id => id;

    public TweenKind Kind => kind;

    public Amount? From { get; set; }

    public Amount? To { get; set; }

    public double Delay { get; set; }

    public double Duration { get; set; } = 0.3;

    public Ease Ease { get; set; }

    /// <summary>-1 never ends. Never with an id that a screen waits for.</summary>
    public int Loops { get; set; } = 1;

    public bool ThereAndBack { get; set; }

    /// <summary>Starts by itself, once.</summary>
    public bool AutoPlay { get; set; }

    /// <summary>True during the delay too; false when paused, at the end or never started.</summary>
    public bool IsPlaying => _tween is { IsPlaying: true };

    /// <summary>Elements of screens move from their anchors. What has nothing to fade gets a group, which fades all that is in it.</summary>
    private (object Target, Channel Channel) Aim => kind switch
    {
        // The cast keeps components from turning into their objects.
        TweenKind.Scale => ((object)Object, Channel.LocalScale),
        TweenKind.Rotate => (Object, Channel.LocalEuler),
        TweenKind.Size => (Object, Channel.Size),
        TweenKind.Color when Object.Get<Graphic>() is { } graphic => (graphic, Channel.GraphicColor),
        TweenKind.Fill when Object.Get<Image>() is { } image => (image, Channel.Fill),
        TweenKind.Fade when Object.Get<Group>() is null && Object.Get<Graphic>() is { } graphic => (graphic, Channel.GraphicAlpha),
        TweenKind.Fade => (Object.Get<Group>() ?? Object.Attach(new Group()), Channel.GroupAlpha),
        TweenKind.Move or TweenKind.Shake => (Object, Object.Rect is null ? Channel.LocalPosition : Channel.AnchoredPosition),
        _ => throw new InvalidOperationException($"{Object.Path} has nothing for the motion {kind} of {id}"),
    };

    private Vector4? Last => _tween?.Last ?? _stood;

    private bool IsOffset => kind is TweenKind.Move or TweenKind.Rotate;

    public void ToStart() => Stand(From);

    public void ToEnd() => Stand(To);

    /// <summary>From the start values, which are shown at once.</summary>
    public void Restart()
    {
        ToStart();
        _tween = Start();
        _tween.Delay(Delay);
        _tween.Repeat(Loops, ThereAndBack);
    }

    public void Pause()
    {
        if (_tween is not null)
        {
            _tween.Paused = true;
        }
    }

    protected internal override void OnCreated() => Remember();

    protected internal override void OnStarted()
    {
        if (AutoPlay)
        {
            Restart();
        }
    }

    /// <summary>Moves go from where the object is now.</summary>
    internal void Settle()
    {
        if (kind == TweenKind.Move)
        {
            _rest = Aim.Channel.Read(Aim.Target);
        }
    }

    private ValueTween Start()
    {
        var (target, channel) = Aim;
        if (kind == TweenKind.Shake)
        {
            return new WobbleTween(target, channel, (To ?? From ?? 0).Value, 6, true, Duration);
        }

        return _spent is { } spent && spent.Target == target && spent.Channel == channel
            ? spent.Again(Value(From), Value(To), Duration, Ease)
            : new ValueTween(target, channel, Value(To), Duration, Ease).StartAt(Value(From));
    }

    private void Stand(Amount? at)
    {
        var (target, channel) = Aim;
        var value = kind == TweenKind.Shake ? Value(null) : Value(at);
        _tween?.Kill();
        (_spent, _tween, _stood) = (_tween ?? _spent, null, value);
        channel.Write(target, value);
    }

    private Vector4 Value(Amount? amount)
    {
        Remember();
        return amount is not { } given ? _rest!.Value : IsOffset ? _rest!.Value + given.Value : given.Value;
    }

    /// <summary>All motions of the object together: one that is asked late must not take another one's half way for rest.</summary>
    private void Remember()
    {
        var (target, channel) = Aim;
        var now = channel.Read(target);
        var placed = kind == TweenKind.Move;
        // A motion may have added a group on the way, so the list can grow.
        for (var i = 0; i < Object.Components.Count; i++)
        {
            if (Object.Components[i] is TweenPart other)
            {
                other._rest ??= other.Aim.Channel.Read(other.Aim.Target);
                placed &= other.Kind != TweenKind.Move || other.Last is not { } last || (last - now).LengthSquared() > 1e-4f;
            }
        }

        foreach (var part in placed ? Object.Components : [])
        {
            if (part is TweenPart { Kind: TweenKind.Move } other)
            {
                other._rest = now;
            }
        }
    }
}

public static class TweenParts
{
    /// <summary>The authored motions of one id, inactive ones included.</summary>
    public static TweenPart[] FindTweens(this SceneObject one, string id, bool withChildren = true) =>
        [.. (withChildren ? one.AllBelow<TweenPart>() : one.Components.OfType<TweenPart>()).Where(part => part.Id == id)];

    /// <summary>All of them from the beginning.</summary>
    public static void Restart(this TweenPart[] group)
    {
        foreach (var part in group)
        {
            part.Restart();
        }
    }

    public static void ToStart(this TweenPart[] group)
    {
        foreach (var part in group)
        {
            part.ToStart();
        }
    }

    public static bool IsPlaying(this TweenPart[] group)
    {
        foreach (var part in group)
        {
            if (part.Alive() && part.IsPlaying)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Says that code has put the object where it rests from now on. Without it, a place where one of its motions has left it before counts as half way.</summary>
    public static void Settle(this SceneObject one)
    {
        foreach (var part in one.Components)
        {
            (part as TweenPart)?.Settle();
        }
    }

    /// <summary>Seconds until the last one ends; nothing for an empty group.</summary>
    public static double Length(this IEnumerable<TweenPart> group) => group.Select(static part => part.Delay + part.Duration).DefaultIfEmpty().Max();
}
