using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>A value that counts for a while.</summary>
public readonly record struct Cut<T>(double Start, double End, T Value, double FadeIn, double FadeOut)
{
    /// <summary>0 outside, 1 within, less while it fades.</summary>
    /// <param name="duration">In the last moment of a film its last cuts still count.</param>
    public float Weight(double time, double duration)
    {
        if (time < Start || time >= End && (time < duration || End < duration))
        {
            return 0;
        }

        var share = 1.0;
        share = FadeIn > 0 ? Math.Min(share, (time - Start) / FadeIn) : share;
        share = FadeOut > 0 ? Math.Min(share, (End - time) / FadeOut) : share;
        return (float)Math.Clamp(share, 0, 1);
    }
}

/// <summary>A track of cuts that may overlap: there one fades into the next.</summary>
public abstract class CutTrack<T>(string name, object? target) : FilmTrack(name, target)
{
    private readonly List<Cut<T>> _cuts = [];

    /// <summary>Read in every frame: a span is walked through without a trace in memory.</summary>
    public ReadOnlySpan<Cut<T>> Cuts => CollectionsMarshal.AsSpan(_cuts);

    protected override double End => _cuts.Select(static cut => cut.End).DefaultIfEmpty().Max();

    /// <summary>Cuts come in the order of their starts.</summary>
    protected void Cut(double start, double length, T value, double fadeIn = 0, double fadeOut = 0)
    {
        if (_cuts.Count > 0 && _cuts[^1] is { } last && last.End > start)
        {
            fadeIn = Math.Min(last.End - start, length);
            _cuts[^1] = last with { FadeOut = last.End - start };
        }

        _cuts.Add(new Cut<T>(start, start + length, value, fadeIn, fadeOut));
    }
}
