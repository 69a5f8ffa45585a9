/*
 * Draws seven landmarks on the 64-unit canvas and lists them, with two borrowed sprites, as the
 * landmark sheet. Frame is public because Sheets uses it too. Parts that should vanish behind
 * others are painted first.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Icons;

/// <summary>The landmarks as signs, for skills and the bag.</summary>
internal static class Sights
{
    private static readonly Sprite Bell = new("Bell", pen =>
    {
        pen.Stroke("M32 12 L32 6", 5, Wood);
        pen.Disc(32, 52, 6, Amber, 2);
        // Covers the foot of the hook and the upper half of the clapper, which reaches from y 46
        // to 58.
        pen.Cut("M32 11 C46 11 48 24 49 36 C50 42 54 44 56 49 L8 49 C10 44 14 42 15 36 C16 24 18 11 32 11Z", Gold, 3);
        pen.Stroke("M17 38 L47 38", 3, Amber);
    });

    private static readonly Sprite Bench = new("Bench", pen =>
    {
        // Legs first: the three planks then hide them except in the gaps and below y 48.
        pen.Stroke("M14 22 L14 57 M50 22 L50 57", 5, Ink);
        pen.Box(4, 14, 60, 22, 3, Wood);
        pen.Box(4, 25, 60, 33, 3, Wood);
        pen.Box(3, 39, 61, 48, 3, Wood.Lighter(0.15f));
    });

    public static readonly Sprite Frame = new("Frame", pen =>
    {
        pen.Box(8, 8, 56, 56, 5, Gold);
        pen.Box(16, 16, 48, 48, 2, Sky.Lighter(0.35f), 0);
        pen.Cut("M17 47 L17 38 C26 30 32 42 47 34 L47 47Z", Leaf, 1, 0);
        pen.Disc(39, 25, 4.6f, Cream, 0);
    });

    private static readonly Sprite Clock = new("Clock", pen =>
    {
        pen.Stroke("M18 54 L13 60 M46 54 L51 60", 5, Wood);
        pen.Disc(17, 13, 8, Coral);
        pen.Disc(47, 13, 8, Coral);
        // The body has to follow feet and bells. The feet start about 23.6 from its centre, just
        // inside the radius of 24, so they seem to grow out of it.
        pen.Disc(32, 35, 24, Coral);
        pen.Disc(32, 35, 17.5f, Cream, 2);
        pen.Stroke("M25 33 C27 36 30 36 31 33 M35 33 C37 36 40 36 41 33", 2.6f, Ink);
    });

    private static readonly Sprite Harp = new("Harp", pen =>
    {
        // Strings go first so that the frame strokes cover their ends.
        pen.Stroke("M22 20 L22 46 M30 17 L30 50 M38 18 L38 52 M46 20 L46 46", 2.2f, Sky);
        pen.Stroke("M14 54 C10 34 10 20 16 10 C26 22 40 6 54 12", 6.5f, Gold, 2);
        pen.Stroke("M54 12 C56 34 44 54 14 54", 6.5f, Wood, 2);
    });

    private static readonly Sprite Net = new("Net", pen =>
    {
        pen.Put(Things.Cloud, 34, 22, 46);
        pen.Stroke("M8 30 C8 52 24 58 32 58 C40 58 56 52 56 30", 4.4f, Wood, 1.4f);
        pen.Stroke("M16 40 C24 46 40 46 48 40 M14 32 C24 38 40 38 50 32 M24 34 L29 56 M40 34 L35 56", 2.2f, Wood.Darker(0.1f));
    });

    /// <summary>
    /// Mill and Echo are renamed borrowings; the others appear under the name given in their
    /// constructor, so changing that string changes the key.
    /// </summary>
    [Sprites("landmark")]
    private static IEnumerable<Sprite> Sheet() => [Menus.Landmarks.Named("Mill"), Bell, Bench, Frame, Clock, Materials.Shell.Named("Echo"), Harp, Net];
}
