/*
 * Lays out a text for a font, size and wrap width into glyph runs, line widths and a total size.
 * Set hands amounts to Figures and answers the rest from a shared cache; on a miss it adjusts the
 * line breaks and calls SetAnew. That takes the lock under which Make splits the text at color
 * tags and lays out a block, and Freeze copies the outcome into arrays of its own.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Numerics;
using SkiaSharp;
using Topten.RichTextKit;

namespace Tindra.Engine;

/// <summary>Finds lines, glyphs and measures of texts. The latest answers are kept for all runs.</summary>
internal static class TextSetter
{
    private const int Most = 4000;
    private const string Opens = "<color=#";
    private const string Closes = "</color>";
    private static readonly ConcurrentDictionary<(string, Font, float, float, bool), SetText> Known = new();

    // The layout library shares its buffers between threads.
    private static readonly Lock One = new();

    /// <param name="width">Where lines break; 0 for never.</param>
    /// <param name="evenly">Lines of about the same length instead of full ones.</param>
    public static SetText Set(string text, Font font, float size, float width, bool evenly = false)
    {
        if (Figures.Are(text, font, size, width))
        {
            return Figures.Set(text, font, size);
        }

        var key = (text, font, size, width, evenly);
        if (Known.TryGetValue(key, out var known))
        {
            return known;
        }

        // At 4000 entries the whole cache is emptied. Check and insert are separate steps, so
        // threads adding at once may pass the limit a little.
        if (Known.Count >= Most)
        {
            Known.Clear();
        }

        // Runs outside the lock: two threads missing the same key may both do the work, and the
        // later result stays. The key keeps the text as it was given, not the broken one.
        var broken = evenly && width > 0 ? EvenLines.Break(text, font, size, width) : text;
        return Known[key] = SetAnew(width > 0 && EvenLines.IsKorean(broken) ? EvenLines.KeepWords(broken, font, size, width) : broken, font, size, width);
    }

    /// <summary>The room that a text takes. Nothing is kept for amounts, which change all the time.</summary>
    public static Vector2 Measure(string text, Font font, float size, float width) =>
        Figures.Are(text, font, size, width) ? Figures.Measure(text, font, size) : Set(text, font, size, width).Size;

    /// <summary>Asks the layout library, whatever is known.</summary>
    public static SetText SetAnew(string text, Font font, float size, float width = 0)
    {
        lock (One)
        {
            return Make(text, font, size, width);
        }
    }

    /// <summary>
    /// Looks for the opening only, so true does not promise that Make accepts the tag.
    /// </summary>
    public static bool HasMarkup(string text) => text.Contains(Opens, StringComparison.Ordinal);

    private static SetText Make(string text, Font font, float size, float width)
    {
        var block = new TextBlock { FontMapper = Typefaces.Shared, MaxWidth = width > 0 ? width : null, Alignment = TextAlignment.Left, BaseDirection = TextDirection.LTR };
        var plain = Style(font, size, SKColor.Empty);
        // Sets the writing that MatchCharacter reads when a glyph needs another face. It is state
        // of the shared mapper, so it must be set under the lock and before the layout.
        Typefaces.Shared.Choose(text, font.Language);
        var rest = text.AsSpan();
        // In "a<color=#ff0000>b</color>c", at is 1 and end is 14: "a" goes in plain, "b" colored,
        // and "c" is left for the next round. A tag without '>' or with unreadable digits ends the
        // loop, and everything from there on is added as plain text, tags included.
        while (rest.IndexOf(Opens, StringComparison.Ordinal) is >= 0 and var at
            && rest[at..].IndexOf('>') is > 0 and var end
            && uint.TryParse(rest[(at + Opens.Length)..(at + end)], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out _))
        {
            Add(block, rest[..at], plain);
            var color = Color.Hex(rest[(at + Opens.Length)..(at + end)].ToString());
            rest = rest[(at + end + 1)..];
            var close = rest.IndexOf(Closes, StringComparison.Ordinal);
            // Colored words are bold, too: color alone is weak in running text.
            var marked = Style(font, size, color.ToSkia());
            // From 800 on, TypefaceFromStyle picks the heaviest bundled face.
            marked.FontWeight = 800;
            Add(block, close < 0 ? rest : rest[..close], marked);
            // Without a closing tag the color runs to the end of the text.
            rest = close < 0 ? [] : rest[(close + Closes.Length)..];
        }

        Add(block, rest, plain);
        block.Layout();
        return Freeze(block, font, size);
    }

    private static Style Style(Font font, float size, SKColor color) => new() { FontFamily = font.Name, FontSize = size, FontWeight = font.Weight, LineHeight = font.LineHeight, TextColor = color };

    private static void Add(TextBlock block, ReadOnlySpan<char> text, Style style)
    {
        // Marks the end of the last find. A find at 2 of length 3 in eight characters gives 0..2
        // plain, 2..5 restyled and 5..8 plain.
        var start = 0;
        foreach (var letters in AmountLetters.Find(text))
        {
            AddAlike(block, text[start..letters.Index], style);
            start = letters.Index + letters.Length;
            AddAlike(block, text[letters.Index..start], AmountLetters.Style(style));
        }

        AddAlike(block, text[start..], style);
    }

    private static void AddAlike(TextBlock block, ReadOnlySpan<char> text, Style style)
    {
        if (text.Length > 0)
        {
            block.AddText(text.ToString(), style);
        }
    }

    private static SetText Freeze(TextBlock block, Font font, float size)
    {
        var parts = new List<SetText.Part>();
        var widths = new float[block.Lines.Count];
        for (var line = 0; line < widths.Length; line++)
        {
            var from = block.Lines[line];
            widths[line] = from.Width;
            foreach (var run in from.Runs)
            {
                if (run.Glyphs.Length > 0)
                {
                    SKColor? color = run.Style.TextColor == SKColor.Empty ? null : run.Style.TextColor;
                    parts.Add(new SetText.Part(run.Typeface, run.Style.FontSize, line, from.YCoord + from.Height, run.Glyphs.ToArray(), run.GlyphPositions.ToArray(), color));
                }
            }
        }

        // A block without lines still gets the height of one: size 20 and line height 1 give 27.2.
        var height = block.Lines.Count == 0 ? size * 1.36f * font.LineHeight : block.MeasuredHeight;
        return new SetText([.. parts], widths, new Vector2(block.MeasuredWidth, height), block.MeasuredLength);
    }
}
