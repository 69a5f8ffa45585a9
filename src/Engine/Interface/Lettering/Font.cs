namespace Tindra.Engine;

/// <summary>A way to set text. Every font has the glyphs of all languages: what its own typeface lacks comes from the system's.</summary>
/// <param name="Weight">600, 700 or 800.</param>
/// <param name="Rounded">Corners as soft as the world; for titles, numbers and buttons.</param>
/// <param name="LineHeight">1 is the typeface's own.</param>
public sealed record Font(string Name, int Weight = 600, bool Rounded = false, float LineHeight = 1)
{
    /// <summary>As systems name it: "zh-Hant". Chinese signs look different in each language that has them; a text without others does not tell which.</summary>
    public string Language { get; init; } = "";

    public static Font Title { get; } = new("Title", 800, true);

    public static Font Label { get; } = new("Label", 700, true);

    public static Font Body { get; } = new("Body", LineHeight: 1.18f);

    /// <summary>The signs of a text that the shipped typefaces of its language lack. The system's may look odd beside the others, or are not there at all.</summary>
    public static string Missing(string text, string language) =>
        string.Concat(text.EnumerateRunes().Distinct().Where(sign => sign.Value >= ' ' && !Typefaces.Have(language, sign.Value)));
}
