using System.Collections.Concurrent;
using SkiaSharp;
using Topten.RichTextKit;

namespace Tindra.Engine;

/// <summary>The bundled typeface in three weights, and the system's for the scripts that it lacks.</summary>
internal sealed class Typefaces : FontMapper, ICharacterMatcher
{
    // Names first: asked only by character, a system may answer with a serif face.
    private static readonly string[] Gentle = ["Noto Sans CJK KR", "Noto Sans CJK JP", "Noto Sans Thai", "Malgun Gothic", "Yu Gothic UI", "Microsoft YaHei UI", "Leelawadee UI", "Apple SD Gothic Neo", "Hiragino Sans", "Thonburi"];
    private static readonly ConcurrentDictionary<(int, bool), SKTypeface?> Found = new();
    private static readonly Lazy<SKTypeface[]> Bundled = new(static () => [Load("SemiBold"), Load("Bold"), Load("ExtraBold")]);
    private static readonly Lazy<SKTypeface[]> Helpers = new(static () => [.. Gentle.SelectMany(name => (SKTypeface?[])[Match(name, false), Match(name, true)]).OfType<SKTypeface>()]);

    private Typefaces() { }

    public static Typefaces Shared { get; } = Create();

    public static bool IsBundled(SKTypeface face) => Array.IndexOf(Bundled.Value, face) >= 0;

    public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => Bundled.Value[style.FontWeight >= 800 ? 2 : style.FontWeight >= 700 ? 1 : 0];

    public SKTypeface? MatchCharacter(string familyName, int weight, int width, SKFontStyleSlant slant, string[] bcp47, int character) =>
        Found.GetOrAdd((character, weight >= 700), static key => Search(key.Item1, key.Item2));

    private static Typefaces Create()
    {
        var shared = new Typefaces();
        FontFallback.CharacterMatcher = shared;
        return shared;
    }

    private static SKTypeface? Search(int character, bool bold)
    {
        SKTypeface? second = null;
        foreach (var face in Helpers.Value)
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

        return second ?? SKFontManager.Default.MatchCharacter(null, new SKFontStyle(bold ? 700 : 500, 5, SKFontStyleSlant.Upright), null, character);
    }

    private static bool Has(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(character);
    }

    private static SKTypeface? Match(string family, bool bold)
    {
        var face = SKFontManager.Default.MatchFamily(family, new SKFontStyle(bold ? 700 : 500, 5, SKFontStyleSlant.Upright));
        return face?.FamilyName == family ? face : null;
    }

    private static SKTypeface Load(string weight)
    {
        var file = Path.Combine(AppContext.BaseDirectory, "Fonts", $"OpenSans-{weight}.ttf");
        return SKTypeface.FromFile(file) ?? throw new FileNotFoundException("The font is missing beside the program", file);
    }
}
