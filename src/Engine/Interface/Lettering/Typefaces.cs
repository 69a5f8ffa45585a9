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
    private static readonly string[] Traditional = ["Noto Sans CJK TC", "Microsoft JhengHei UI", "PingFang TC"];
    private static readonly ConcurrentDictionary<(int, bool, Writing), SKTypeface?> Found = new();
    private static readonly Lazy<SKTypeface[]> Bundled = new(static () => [Load("OpenSans-SemiBold")!, Load("OpenSans-Bold")!, Load("OpenSans-ExtraBold")!]);

    // By script, light and heavy. Opened when a text needs one.
    private static readonly ConcurrentDictionary<(string, bool), SKTypeface?> Opened = new();
    private static readonly string[][] Scripts = [["Thai", "SC", "TC", "JP", "KR"], ["KR", "TC", "JP", "SC", "Thai"], ["JP", "SC", "TC", "Thai"], ["TC", "JP", "SC", "Thai"], ["SC", "TC", "JP", "Thai"]];
    private static readonly Lazy<SKTypeface[]>[] Helpers = [Faces(Gentle, Chinese, Japanese, Korean), Faces(Korean, Chinese), Faces(Japanese, Chinese), Faces(Traditional, Chinese), Faces(Chinese, Traditional)];
    private Writing _writing;

    private Typefaces() { }

    public static Typefaces Shared { get; } = Create();

    /// <summary>The same Chinese sign is written differently in each of them.</summary>
    private enum Writing { Any, Korean, Japanese, Traditional, Simplified }

    public static bool IsBundled(SKTypeface face) => Array.IndexOf(Bundled.Value, face) >= 0 || IsFine(face);

    /// <summary>The Thai face. The others are round already, or have too many signs to round them while somebody waits.</summary>
    public static bool IsFine(SKTypeface face) => Opened.GetValueOrDefault(("Thai", false)) == face || Opened.GetValueOrDefault(("Thai", true)) == face;

    public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => Bundled.Value[style.FontWeight >= 800 ? 2 : style.FontWeight >= 700 ? 1 : 0];

    /// <summary>The end of a line has no glyph anywhere, and to search the whole system for it would hold up the first screen that has one.</summary>
    public SKTypeface? MatchCharacter(string familyName, int weight, int width, SKFontStyleSlant slant, string[] bcp47, int character) =>
        character is < ' ' or '\u2028' or '\u2029' ? null : Found.GetOrAdd((character, weight >= 700, _writing), static key => OwnFace(key.Item1, key.Item2, key.Item3) ?? Search(key.Item1, key.Item2, key.Item3));

    /// <summary>Looks at a whole text before its signs are asked for. Only one text is set at a time.</summary>
    public void Choose(string text, string language)
    {
        _writing = Of(language);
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

    /// <summary>Whether the shipped typefaces that a language is set in have the sign.</summary>
    public static bool Have(string language, int character) =>
        Has(Bundled.Value[0], character) || (Shipped(Scripts[(int)Of(language)][0], bold: false) is { } face && Has(face, character));

    private static Writing Of(string language) =>
        language switch { "ko" => Writing.Korean, "ja" => Writing.Japanese, "zh-Hant" => Writing.Traditional, "zh-Hans" => Writing.Simplified, _ => Writing.Any };

    private static Typefaces Create()
    {
        var shared = new Typefaces();
        FontFallback.CharacterMatcher = shared;
        return shared;
    }

    private static SKTypeface? OwnFace(int character, bool bold, Writing writing)
    {
        foreach (var script in Scripts[(int)writing])
        {
            if (Shipped(script, bold) is { } face && Has(face, character))
            {
                return face;
            }
        }

        return null;
    }

    private static SKTypeface? Shipped(string script, bool bold) =>
        Opened.GetOrAdd((script, bold), static key => Load($"{key.Item1}-{(key.Item2 ? 800 : 600)}", mayMiss: true));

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

    private static SKTypeface? Load(string name, bool mayMiss = false)
    {
        var file = Path.Combine(AppContext.BaseDirectory, "Fonts", $"{name}.ttf");
        return SKTypeface.FromFile(file) ?? (mayMiss ? null : throw new FileNotFoundException("The font is missing beside the program", file));
    }
}
