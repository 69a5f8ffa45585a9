/*
 * Holds the fixed colors and measures that the interface draws with, and derives further colors
 * from them. Darker and Lighter mix a color towards Plum or Cream, which first take on its alpha,
 * so the mix keeps its transparency. LettersOn lightens the face by a tenth, measures white
 * against that with Contrast, and falls back to Ink without measuring it.
 */
namespace Tindra.Engine;

/// <summary>Colors and measures of the screens, by role. Neither black, nor gray, nor pure white.</summary>
public static class Theme
{
    public const float PanelRadius = 30;
    public const float CardRadius = 24;
    public const float ButtonRadius = 22;

    public const float Title = 34;
    public const float Heading = 27;
    public const float ButtonText = 28;
    /// <summary>
    /// A Label starts at this size until it is given another.
    /// </summary>
    public const float Body = 22;
    public const float Small = 18;

    public static readonly Color Paper = Color.Hex("FFFBF3");
    public static readonly Color PaperShade = Color.Hex("F7EEDF");
    public static readonly Color PaperEdge = Color.Hex("EBDCC6");
    public static readonly Color Stitch = Color.Hex("E6D3B8");
    public static readonly Color Ink = Color.Hex("5E4D52");
    public static readonly Color InkSoft = Color.Hex("948180");
    public static readonly Color InkFaint = Color.Hex("C4B4AE");
    public static readonly Color Buy = Color.Hex("6E7FC9");
    public static readonly Color Ad = Color.Hex("FC997B");
    public static readonly Color Disabled = Color.Hex("C9C3C4");
    public static readonly Color Good = Color.Hex("8CC29A");
    public static readonly Color Alert = Color.Hex("F26D6D");
    public static readonly Color Blue = Color.Hex("74B1C9");
    public static readonly Color Sand = Color.Hex("CCAE90");
    public static readonly Color Rose = Color.Hex("D69496");
    public static readonly Color Income = Color.Hex("BF772B");
    public static readonly Color New = Color.Hex("F2B23E");
    public static readonly Color RibbonTitle = Color.Hex("FFE3A8");
    /// <summary>
    /// Pen multiplies this color's alpha by a strength, so 1 paints it as it stands.
    /// </summary>
    public static readonly Color Shadow = Color.Hex("5B3F5248");

    private static readonly Color Plum = Color.Hex("4A334C");
    private static readonly Color Cream = Color.Hex("FFFDF6");

    /// <summary>Of texts on a button: white where it stands out 3 to 1, otherwise ink.</summary>
    public static Color LettersOn(Color face) => Color.White.Contrast(face.Lighter(0.1f)) >= 3 ? Color.White : Ink;

    /// <summary>How much two colors stand out from each other: 1 not at all, 21 black on white.</summary>
    public static float Contrast(this Color one, Color other)
    {
        var (a, b) = (Light(one), Light(other));
        // The lighter one goes on top, so the order of the colors does not matter and the result
        // is at least 1. The 0.05 keeps black from dividing by zero: white on black is 1.05 / 0.05
        // = 21.
        return (Math.Max(a, b) + 0.05f) / (Math.Min(a, b) + 0.05f);

        static float Light(Color color)
        {
            // Alpha is dropped: a see-through color counts as if it were solid.
            var (red, green, blue, _) = color.ToLinear();
            // The weights add up to 1, so white gives 1; green counts most.
            return 0.2126f * red + 0.7152f * green + 0.0722f * blue;
        }
    }

    /// <summary>Towards plum, never towards black.</summary>
    public static Color Darker(this Color color, float amount) => Color.Lerp(color, Plum.WithAlpha(color.A), amount);

    /// <summary>Towards warm white.</summary>
    public static Color Lighter(this Color color, float amount) => Color.Lerp(color, Cream.WithAlpha(color.A), amount);
}
