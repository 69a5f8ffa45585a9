/*
 * Holds four sprites that stand for picture effects: soft lights, drawing, old film and none. Each
 * is a static field with a name and a drawing, built up from back to front.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Icons;

/// <summary>What can be done to a picture.</summary>
internal static class Lenses
{
    /// <summary>Somebody sharp before soft lights.</summary>
    public static readonly Sprite Soft = new("Dreamy", pen =>
    {
        // The three pale lights come first, so that the head and shoulders lie over them.
        pen.Disc(17, 19, 11, Pink.Lighter(0.3f), 0);
        pen.Disc(45, 16, 9, Gold.Lighter(0.4f), 0);
        pen.Disc(51, 38, 8, Sky.Lighter(0.3f), 0);
        pen.Disc(31, 27, 9, Coral);
        pen.Cut("M13 57 C13 44 21 38 31 38 C41 38 49 44 49 57Z", Coral, 3);
    });

    /// <summary>Half of a flower is still a drawing.</summary>
    public static readonly Sprite Drawn = new("Drawn", pen =>
    {
        pen.Stroke("M8 55 C18 47 24 58 34 50", 4, Ink);
        pen.Cut("M20 41 L45 10 L55 18 L30 49 L17 53Z", Gold, 2);
        // Covers the lower end of the pencil with bare wood, using the same corners as the body.
        pen.Cut("M20 41 L30 49 L17 53Z", Cream, 0.5f, 0);
        pen.Cut("M41 15 L45 10 C48 7 58 14 55 18 L51 23Z", Coral, 1, 0);
    });

    /// <summary>A piece of film.</summary>
    public static readonly Sprite Grain = new("Old film", pen =>
    {
        pen.Box(7, 13, 57, 51, 4, Ink);
        pen.Box(14, 22, 50, 42, 2, Cream.Darker(0.12f), 0);
        // Five holes at the top and five at the bottom, 9 apart and 4.5 wide: the first starts at
        // 12 and the last ends at 52.5, inside the strip from 7 to 57.
        for (var hole = 0; hole < 5; hole++)
        {
            pen.Box(12 + hole * 9, 15.5f, 16.5f + hole * 9, 19, 1, Cream, 0);
            pen.Box(12 + hole * 9, 45, 16.5f + hole * 9, 48.5f, 1, Cream, 0);
        }

        // The specks have fixed places within the frame, so the icon looks the same each time it
        // is drawn.
        foreach (var (x, y) in ((int X, int Y)[])[(19, 27), (25, 36), (31, 26), (37, 33), (44, 28), (45, 38), (20, 38), (33, 39)])
        {
            pen.Disc(x, y, 1.5f, Ink, 0);
        }
    });

    /// <summary>Back to how it usually is.</summary>
    public static readonly Sprite Usual = new("As usual", pen => pen.Stroke("M19 21 C30 9 52 15 52 34 C52 54 26 58 16 43 M18 8 L18 23 L33 23", 7, Cream, 2.4f));
}
