using System.Buffers;
using System.Collections.Concurrent;
using System.Numerics;
using SkiaSharp;

namespace Tindra.Engine;

/// <summary>Sets amounts and clocks sign by sign. They change all the time, and the layout library would begin anew with each of them.</summary>
internal static class Figures
{
    private const int Most = 16;
    private const float Em = 100;
    private static readonly SearchValues<char> Signs = SearchValues.Create("0123456789.:+-");
    private static readonly ConcurrentDictionary<(char Sign, char? Next, Font Font), Figure> Known = new();

    /// <summary>A sign of size <see cref="Em"/>, and how far behind it the next one stands.</summary>
    private readonly record struct Figure(SetText.Part Part, float Advance, float Height);

    /// <summary>A text has only such signs, perhaps with an amount's letters behind them, and stands in one line.</summary>
    public static bool Are(string text, Font font, float size, float width)
    {
        var letters = Letters(text);
        return text.Length is > 0 and <= Most
            && !text.AsSpan(0, letters).ContainsAnyExcept(Signs)
            && (letters == text.Length || letters > 0 && char.IsAsciiDigit(text[letters - 1]))
            && (width <= 0 || Measure(text, font, size).X <= width);
    }

    public static Vector2 Measure(string text, Font font, float size)
    {
        var width = 0f;
        for (var i = 0; i < text.Length; i++)
        {
            width += Get(text, i, font).Advance;
        }

        return new Vector2(width, Get(text, 0, font).Height) * (size / Em);
    }

    public static SetText Set(string text, Font font, float size)
    {
        var (scale, letters, width) = (size / Em, Letters(text), 0f);
        SetText.Part[] parts = letters == text.Length ? [Part(0, letters)] : [Part(0, letters), Part(letters, text.Length)];
        return new SetText(parts, [width * scale], new Vector2(width, Get(text, 0, font).Height) * scale, text.Length);

        SetText.Part Part(int start, int end)
        {
            var (glyphs, places) = (new ushort[end - start], new SKPoint[end - start]);
            for (var i = start; i < end; i++)
            {
                var figure = Get(text, i, font);
                (glyphs[i - start], places[i - start]) = (figure.Part.Glyphs[^1], new SKPoint(width * scale, figure.Part.Places[^1].Y * scale));
                width += figure.Advance;
            }

            var first = Get(text, start, font).Part;
            return first with { Size = first.Size * scale, Bottom = first.Bottom * scale, Glyphs = glyphs, Places = places };
        }
    }

    /// <summary>Where the letters begin that end a text; its length when there are none.</summary>
    private static int Letters(string text) => text.AsSpan().LastIndexOfAnyExceptInRange('A', 'Z') + 1;

    private static Figure Get(string text, int at, Font font)
    {
        var key = (text[at], at + 1 < text.Length ? text[at + 1] : (char?)null, font);
        return Known.TryGetValue(key, out var known) ? known : Known[key] = Find(key.Item1, key.Item2, font);
    }

    /// <summary>Looks at the sign behind a digit: letters are only there those of an amount.</summary>
    private static Figure Find(char sign, char? next, Font font)
    {
        var found = TextSetter.SetAnew($"0{sign}", font, Em);
        var advance = TextSetter.SetAnew($"0{sign}{next}", font, Em).Size.X - TextSetter.SetAnew($"0{next}", font, Em).Size.X;
        return new Figure(found.Parts[^1], advance, found.Size.Y);
    }
}
