using System.Collections.Concurrent;
using SkiaSharp;
using Topten.RichTextKit;

namespace Tindra.Engine;

/// <summary>The bundled typeface in three weights, and the system's for the scripts that it lacks.</summary>
internal sealed class Typefaces : FontMapper, ICharacterMatcher
{
    // Names first: asked only by character, a system may answer with a serif face.
    private static readonly string[] Gentle = ["Noto Sans Thai", "Leelawadee UI", "Thonburi"];
    private static readonly string[] Korean = ["Noto Sans CJK KR", "Malgun Gothic", "Apple SD Gothic Neo"];
    private static readonly string[] Japanese = ["Noto Sans CJK JP", "Yu Gothic UI", "Hiragino Sans"];
    private static readonly string[] Chinese = ["Noto Sans CJK SC", "Microsoft YaHei UI", "PingFang SC"];
    private static readonly ConcurrentDictionary<(int, bool, Writing), SKTypeface?> Found = new();
    private static readonly Lazy<SKTypeface[]> Bundled = new(static () => [Load("SemiBold"), Load("Bold"), Load("ExtraBold")]);
    private static readonly Lazy<SKTypeface[]>[] Helpers = [Faces(Gentle, Chinese, Japanese, Korean), Faces(Korean, Chinese), Faces(Japanese, Chinese)];
    private Writing _writing;

    private Typefaces() { }

    public static Typefaces Shared { get; } = Create();

    /// <summary>The same Chinese sign is written differently in Japan and Korea.</summary>
    private enum Writing { Any, Korean, Japanese }

    public static bool IsBundled(SKTypeface face) => Array.IndexOf(Bundled.Value, face) >= 0;

    public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => Bundled.Value[style.FontWeight >= 800 ? 2 : style.FontWeight >= 700 ? 1 : 0];

    /// <summary>The end of a line has no glyph anywhere, and to search the whole system for it would hold up the first screen that has one.</summary>
    public SKTypeface? MatchCharacter(string familyName, int weight, int width, SKFontStyleSlant slant, string[] bcp47, int character) =>
        character is < ' ' or '\u2028' or '\u2029' ? null : Found.GetOrAdd((character, weight >= 700, _writing), static key => Search(key.Item1, key.Item2, key.Item3));

    /// <summary>Looks at a whole text before its signs are asked for. Only one text is set at a time.</summary>
    public void Choose(string text)
    {
        _writing = Writing.Any;
        foreach (var sign in text)
        {
            if (sign is >= '\u3040' and <= '\u30ff')
            {
                _writing = Writing.Japanese;
                return;
            }

            if (sign is >= '\uac00' and <= '\ud7a3')
            {
                _writing = Writing.Korean;
            }
        }
    }

    private static Typefaces Create()
    {
        var shared = new Typefaces();
        FontFallback.CharacterMatcher = shared;
        return shared;
    }

    private static SKTypeface? Search(int character, bool bold, Writing writing)
    {
        SKTypeface? second = null;
        foreach (var face in Helpers[(int)writing].Value)
        {
            if (Has(face, character))
            {
                if (face.FontWeight >= 600 == bold)
                {
                    return face;
                }

                second ??= face;
            }
        }

        using var style = Style(bold);
        return second ?? SKFontManager.Default.MatchCharacter(null, style, null, character);
    }

    private static Lazy<SKTypeface[]> Faces(params string[][] families) =>
        new(() => [.. families.SelectMany(static names => names).SelectMany(static name => (SKTypeface?[])[Match(name, false), Match(name, true)]).OfType<SKTypeface>()]);

    private static bool Has(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(character);
    }

    private static SKTypeface? Match(string family, bool bold)
    {
        using var style = Style(bold);
        var face = SKFontManager.Default.MatchFamily(family, style);
        return face?.FamilyName == family ? face : null;
    }

    private static SKFontStyle Style(bool bold) => new(bold ? 700 : 500, 5, SKFontStyleSlant.Upright);

    private static SKTypeface Load(string weight)
    {
        var file = Path.Combine(AppContext.BaseDirectory, "Fonts", $"OpenSans-{weight}.ttf");
        return SKTypeface.FromFile(file) ?? throw new FileNotFoundException("The font is missing beside the program", file);
    }
}
