/*
 * Keeps two independent lines of keys, sorted once in the constructor, and joins them on each call
 * of At: ColorAt gives the color and AlphaAt the alpha. Both searches rely on that ascending
 * order.
 */
namespace Tindra.Engine;

public readonly record struct ColorKey(float At, Color Color);

public readonly record struct AlphaKey(float At, float Alpha);

/// <summary>Colors along a line from 0 to 1. Color and alpha have keys of their own; beyond the ends both stand still.</summary>
public sealed class Gradient
{
    private readonly ColorKey[] _colors;
    private readonly AlphaKey[] _alphas;

    /// <summary>The keys may come in any order.</summary>
    public Gradient(IEnumerable<ColorKey> colors, IEnumerable<AlphaKey>? alphas = null)
    {
        // OrderBy is stable, so keys at the same place keep the order in which they were given.
        _colors = [.. colors.OrderBy(static key => key.At)];
        _alphas = [.. (alphas ?? []).OrderBy(static key => key.At)];
    }

    /// <summary>
    /// Without alpha keys AlphaAt gives 1 everywhere.
    /// </summary>
    public Gradient(params ReadOnlySpan<(float At, string Hex)> colors) : this(Parse(colors)) { }

    public IReadOnlyList<ColorKey> Colors => _colors;

    public IReadOnlyList<AlphaKey> Alphas => _alphas;

    public Color At(float at) => ColorAt(at).WithAlpha(AlphaAt(at));

    private static ColorKey[] Parse(ReadOnlySpan<(float At, string Hex)> colors)
    {
        var keys = new ColorKey[colors.Length];
        for (var i = 0; i < keys.Length; i++)
        {
            keys[i] = new ColorKey(colors[i].At, Color.Hex(colors[i].Hex));
        }

        return keys;
    }

    private Color ColorAt(float at)
    {
        for (var i = 0; i < _colors.Length; i++)
        {
            var key = _colors[i];
            // The first key beyond the place ends the search, so the one before it lies at or
            // below the place and the divisor is above 0. With keys at 0.2 and 0.6, a place of 0.3
            // mixes in a quarter of the second color. Two keys at one place make a hard edge,
            // where the later one counts.
            if (at < key.At)
            {
                return i == 0 ? key.Color : Color.Lerp(_colors[i - 1].Color, key.Color, (at - _colors[i - 1].At) / (key.At - _colors[i - 1].At));
            }
        }

        return _colors.Length == 0 ? Color.White : _colors[^1].Color;
    }

    private float AlphaAt(float at)
    {
        for (var i = 0; i < _alphas.Length; i++)
        {
            var key = _alphas[i];
            // Same search as in ColorAt, over the alpha keys, whose number and places may differ
            // from those of the colors.
            if (at < key.At)
            {
                return i == 0 ? key.Alpha : float.Lerp(_alphas[i - 1].Alpha, key.Alpha, (at - _alphas[i - 1].At) / (key.At - _alphas[i - 1].At));
            }
        }

        return _alphas.Length == 0 ? 1 : _alphas[^1].Alpha;
    }
}
