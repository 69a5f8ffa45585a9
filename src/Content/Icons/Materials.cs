/*
 * Draws the materials and foods and lists them as the material sheet. Each sprite is a public
 * field, so that other icons can use it too, as the shop does with Wax, Glass and Cocoa. The
 * drawings use a field of 64 with y downward and work from back to front, so the order of the
 * calls decides what hides what. Sheet at the end gathers them, with Fluff from Things in first
 * place.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Icons;

/// <summary>What is found on the way, and what is eaten.</summary>
public static class Materials
{
    public static readonly Sprite Twig = new("Twig", pen =>
    {
        pen.Stroke("M10 52 C22 44 36 32 52 12 M28 38 L20 24 M38 28 L52 30", 6.5f, Wood, 2);
        // Both leaves start at the tips of the side twigs, (52, 30) and (20, 24), so they move
        // with them.
        pen.Cut("M52 30 C56 24 62 25 62 32 C58 36 53 35 52 30Z", Leaf, 2, 2);
        pen.Cut("M20 24 C12 24 9 17 12 12 C19 13 22 18 20 24Z", Leaf, 2, 2);
    });

    public static readonly Sprite Moss = new("Moss", pen =>
    {
        // The stone comes first, and the moss then hides its upper half.
        pen.Oval(6, 36, 58, 58, Stone);
        pen.Cut("M7 42 C5 30 13 28 17 29 C18 18 32 15 36 23 C45 17 56 24 54 32 C60 34 60 42 56 44 C51 42 49 48 44 46 C39 44 37 50 32 48 C26 46 24 50 19 47 C14 45 9 47 7 42Z", Leaf, 2);
        pen.Disc(26, 30, 2.4f, Cream, 0);
        pen.Disc(43, 33, 2, Cream, 0);
    });

    public static readonly Sprite Petal = new("Petal", pen =>
    {
        pen.Cut("M12 50 C8 28 24 10 50 12 C54 32 38 52 12 50Z", Pink, 3);
        pen.Stroke("M17 45 C26 36 34 28 42 20", 2.6f, Pink.Darker(0.14f));
        pen.Cut("M38 56 C37 48 44 42 54 43 C55 51 48 57 38 56Z", Pink.Lighter(0.25f), 2, 2);
    });

    public static readonly Sprite Shell = new("Shell", pen =>
    {
        pen.Cut("M32 54 C12 50 4 32 12 20 C16 14 22 18 23 16 C26 9 38 9 41 16 C42 18 48 14 52 20 C60 32 52 50 32 54Z", Coral.Lighter(0.35f), 2.4f);
        pen.Stroke("M32 50 L32 17 M29 49 C23 38 20 28 20 23 M35 49 C41 38 44 28 44 23", 3, Coral);
        // Drawn last to cover the lower ends of the ribs, which meet around y = 50.
        pen.Box(24, 49, 40, 57, 4, Coral, 2);
    });

    public static readonly Sprite Reed = new("Reed", pen =>
    {
        pen.Stroke("M22 58 C22 40 20 30 19 14 M42 58 C42 42 44 34 46 22", 3.6f, Leaf.Darker(0.12f));
        // The two heads lie over the tops of the stems, centered on x = 19 and x = 46 where the
        // stems end.
        pen.Box(13, 8, 25, 32, 6, Bark);
        pen.Box(40, 16, 52, 38, 6, Wood);
        pen.Cut("M32 58 C30 44 33 34 40 26 C40 40 38 50 36 58Z", Leaf, 1.5f, 2);
    });

    public static readonly Sprite Cork = new("Cork", pen =>
    {
        // Turns the pen before anything is drawn, so body, top and spots tilt together.
        pen.Turn(18, 32, 32);
        pen.Cut("M17 18 L47 18 L43 54 L21 54Z", Wood, 4);
        pen.Oval(15, 10, 49, 24, Wood.Lighter(0.3f), 2);
        pen.Disc(26, 36, 2.4f, Bark, 0);
        pen.Disc(37, 42, 2, Bark, 0);
        pen.Disc(35, 31, 1.7f, Bark, 0);
    });

    public static readonly Sprite Wool = new("Wool", pen =>
    {
        // The color lies 42 percent of the way from cream to stone, which leaves the curls, in
        // darker stone, easy to see.
        pen.Cut("M14 46 C4 44 5 31 14 31 C13 19 27 14 32 22 C39 13 52 20 49 30 C59 31 60 45 50 46 C46 55 34 54 32 49 C28 56 16 54 14 46Z", Color.Lerp(Cream, Stone, 0.42f), 3, 4);
        pen.Stroke("M22 36 C20 30 28 27 31 32 M36 42 C34 36 43 34 45 39 M37 27 C39 24 44 25 44 29", 2.8f, Stone.Darker(0.14f));
    });

    public static readonly Sprite Wax = new("Wax", pen =>
    {
        pen.Cut("M18 26 L46 26 L46 55 L18 55Z", Gold.Lighter(0.3f), 4);
        // The melted wax is a lighter layer over the candle and has to follow it.
        pen.Cut("M16 25 C16 20 48 20 48 25 L48 34 C46 39 42 38 42 33 C40 29 37 30 36 34 L35 42 C33 46 29 45 29 41 L28 33 C25 29 22 31 22 35 C20 38 16 36 16 32Z", Gold.Lighter(0.68f), 2, 2);
        pen.Stroke("M32 22 L32 15", 3, Ink);
        // Drawn after the wick, whose top at y = 15 disappears in the flame.
        pen.Cut("M32 3 C37 9 37 16 32 16 C27 16 27 9 32 3Z", Amber, 1.5f, 1.5f);
    });

    public static readonly Sprite Glass = new("Glass", pen =>
    {
        pen.Cut("M14 30 L30 11 L51 20 L54 43 L34 54 L15 47Z", Teal.Lighter(0.3f), 6);
        // Two half clear facets over the pane, which let its color through. They meet at (36, 30).
        pen.Cut("M30 12 L36 30 L15 31Z", White.WithAlpha(0.55f), 1, 0);
        pen.Cut("M36 30 L53 43 L34 53Z", Teal.WithAlpha(0.5f), 1, 0);
    });

    public static readonly Sprite Frost = new("Frost", pen =>
    {
        // Each stroke runs through the middle from edge to edge, so three of them, at 0, 60 and
        // 120 degrees, make six points. Save and Restore keep the turns from adding up: without
        // them the third would stand at 180 and lie on the first.
        for (var arm = 0; arm < 3; arm++)
        {
            pen.Save();
            pen.Turn(arm * 60, 32, 32);
            pen.Stroke("M32 6 L32 58 M24 11 L32 19 L40 11 M24 53 L32 45 L40 53", 5, Sky, 1.4f);
            pen.Restore();
        }

        pen.Disc(32, 32, 5.5f, White, 1.5f);
    });

    public static readonly Sprite Spark = new("Spark", pen =>
    {
        pen.Cut("M32 4 C34 22 42 30 60 32 C42 34 34 42 32 60 C30 42 22 34 4 32 C22 30 30 22 32 4Z", Gold, 3);
        pen.Disc(32, 32, 5.5f, Cream, 0);
        pen.Star(52, 13, 6, Amber, 1.4f, points: 4, inner: 0.42f);
    });

    public static readonly Sprite Berry = new("Berry", pen =>
    {
        // The stems come before the berries, which hide their lower ends. Both stems meet at (38,
        // 9), where the leaf starts.
        pen.Stroke("M22 36 C23 22 29 14 38 9 M44 34 C43 24 41 16 38 9", 3.4f, Leaf.Darker(0.15f));
        pen.Disc(21, 42, 14, Red);
        pen.Disc(45, 41, 12.5f, Red);
        pen.Cut("M38 9 C46 3 56 6 59 14 C50 18 42 16 38 9Z", Leaf, 2, 2);
        pen.Oval(13, 34, 20, 39, Pink, 0);
        pen.Oval(38, 34, 44, 38, Pink, 0);
    });

    public static readonly Sprite Bun = new("Bun", pen =>
    {
        pen.Cut("M6 42 C6 24 18 14 32 14 C46 14 58 24 58 42 C58 50 52 52 46 52 L18 52 C12 52 6 50 6 42Z", Amber.Lighter(0.18f), 2);
        // The pale underside follows the lower edge of the bun, so both outlines have to change
        // together.
        pen.Cut("M8 44 C18 49 46 49 56 44 C57 50 52 52 46 52 L18 52 C12 52 7 50 8 44Z", Cream, 1, 0);
        pen.Stroke("M20 27 L24 33 M31 22 L33 29 M43 26 L42 33", 4, Cream);
    });

    public static readonly Sprite Mint = new("Mint", pen =>
    {
        pen.Stroke("M32 58 L32 26", 4, Leaf.Darker(0.2f));
        // This leaf and the next are mirror images around x = 32 and grow from the same point on
        // the stem.
        pen.Cut("M32 46 C22 50 9 46 6 32 C20 28 31 34 32 46Z", Leaf, 2);
        pen.Cut("M32 46 C42 50 55 46 58 32 C44 28 33 34 32 46Z", Leaf, 2);
        pen.Cut("M32 32 C21 26 22 10 32 5 C42 10 43 26 32 32Z", Teal.Lighter(0.2f), 2);
    });

    public static readonly Sprite Honey = new("Honey", pen =>
    {
        pen.Cut("M14 24 C8 34 10 55 18 56 L46 56 C54 55 56 34 50 24Z", Gold, 3);
        pen.Box(13, 12, 51, 24, 5, Wood);
        pen.Box(18, 34, 46, 48, 4, Cream, 2);
        // Sits in the middle of the label, which reaches from 18 to 46 and from 34 to 48; at size
        // 13 it just fits the height.
        pen.Put(Menus.Heart, 32, 41, 13);
    });

    public static readonly Sprite Plum = new("Plum", pen =>
    {
        pen.Stroke("M33 18 C33 12 35 8 40 6", 3.8f, Bark);
        // The color needs its class name, since Plum alone means the sprite in this class.
        pen.Cut("M32 18 C46 12 56 22 55 36 C54 50 42 57 32 56 C20 57 9 49 9 36 C8 22 20 12 32 18Z", Hues.Plum, 2);
        pen.Stroke("M32 19 C27 29 27 42 31 53", 2.8f, Hues.Plum.Darker(0.16f));
        pen.Cut("M36 12 C42 6 52 8 54 14 C47 18 39 17 36 12Z", Leaf, 2, 2);
    });

    public static readonly Sprite Cocoa = new("Cocoa", pen =>
    {
        // The handle comes first, so that the mug covers the ends where it is joined.
        pen.Stroke("M46 28 C58 26 58 44 45 43", 5, Sky.Darker(0.12f));
        pen.Box(12, 20, 48, 55, 9, Sky);
        pen.Oval(12, 14, 48, 28, Bark, 0);
        pen.Box(19, 11, 29, 21, 3, White, 1.5f);
        pen.Box(31, 14, 40, 23, 3, White, 1.5f);
        pen.Stroke("M17 38 L43 38", 4, Cream);
    });

    /// <summary>
    /// A new material only gets into the sheet when it is added to this list.
    /// </summary>
    [Sprites("material")]
    private static IEnumerable<Sprite> Sheet() => [Things.Fluff, Twig, Moss, Petal, Shell, Reed, Cork, Wool, Wax, Glass, Frost, Spark, Berry, Bun, Mint, Honey, Plum, Cocoa];
}
