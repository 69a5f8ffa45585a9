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
    private static readonly SearchValues<char> Signs = SearchValues.Create("0123456789.:+-ABCDEFGHIJKLMNOPQRSTUVWXYZ");
    private static readonly ConcurrentDictionary<(char Sign, char? Next, Font Font), Figure> Known = new();

    /// <summary>A sign of size <see cref="Em"/>, and how far behind it the next one stands.</summary>
    private readonly record struct Figure(SetText.Part Part, float Advance, float Height);

    /// <summary>A text has only such signs, and stands in one line.</summary>
    public static bool Are(string text, Font font, float size, float width) =>
        text.Length is > 0 and <= Most && !text.AsSpan().ContainsAnyExcept(Signs) && (width <= 0 || Measure(text, font, size).X <= width);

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
        var scale = size / Em;
        var (glyphs, places) = (new ushort[text.Length], new SKPoint[text.Length]);
        var (width, first) = (0f, Get(text, 0, font));
        for (var i = 0; i < text.Length; i++)
        {
            var figure = Get(text, i, font);
            (glyphs[i], places[i]) = (figure.Part.Glyphs[0], new SKPoint(width * scale, figure.Part.Places[0].Y * scale));
            width += figure.Advance;
        }

        var part = first.Part with { Size = size, Bottom = first.Part.Bottom * scale, Glyphs = glyphs, Places = places };
        return new SetText([part], [width * scale], new Vector2(width, first.Height) * scale, text.Length);
    }

    private static Figure Get(string text, int at, Font font)
    {
        var key = (text[at], at + 1 < text.Length ? text[at + 1] : (char?)null, font);
        return Known.TryGetValue(key, out var known) ? known : Known[key] = Find(key.Item1, key.Item2, font);
    }

    private static Figure Find(char sign, char? next, Font font)
    {
        var alone = TextSetter.SetAnew($"{sign}", font, Em);
        var advance = next is null ? alone.Size.X : TextSetter.SetAnew($"{sign}{next}", font, Em).Size.X - TextSetter.SetAnew($"{next}", font, Em).Size.X;
        return new Figure(alone.Parts[0], advance, alone.Size.Y);
    }
}
