/*
 * Builds six mood sprites, Level_00 to Level_05, into one static array. Each lambda keeps its own
 * level and paints stem and leaves, then a closed bud or an open flower, and leaves the last step
 * to Face.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Icons;

/// <summary>How happy somebody is: a bud that opens, one petal after another.</summary>
public static class Moods
{
    public static readonly Sprite[] Levels = [.. Enumerable.Range(0, 6).Select(static level => new Sprite($"Level_{level:00}", pen => Paint(pen, level)))];

    private static void Paint(Pen pen, int level)
    {
        var leaf = level == 0 ? Stone : Leaf;
        pen.Stroke("M32 60 L32 40", 4.5f, leaf.Darker(0.12f));
        pen.Cut("M32 58 C24 59 17 54 16 47 C24 46 31 50 32 58Z", leaf, 1.5f, 2);
        pen.Cut("M32 58 C40 59 47 54 48 47 C40 46 33 50 32 58Z", leaf, 1.5f, 2);
        // Only level 0 returns here, with a grey bud and a straight mouth.
        if (level == 0)
        {
            pen.Cut("M32 14 C43 24 42 40 32 42 C22 40 21 24 32 14Z", Stone.Lighter(0.25f), 2);
            Face(pen, 31, false);
            return;
        }

        // Level 1 gets 4 petals 90 degrees apart, level 5 gets 8 at 45. Save and Restore keep the
        // turns from adding up.
        for (var petal = 0; petal < level + 3; petal++)
        {
            pen.Save();
            pen.Turn(petal * 360f / (level + 3), 32, 26);
            pen.Oval(24, 2, 40, 24, level >= 5 ? Gold : petal % 2 == 0 ? Pink : Pink.Lighter(0.2f), 2);
            pen.Restore();
        }

        pen.Disc(32, 26, 12.5f, level >= 5 ? Cream : Gold.Lighter(0.3f), 2);
        Face(pen, 25, true);
    }

    private static void Face(Pen pen, float y, bool smiles)
    {
        pen.Disc(27.5f, y, 1.9f, Ink, 0);
        pen.Disc(36.5f, y, 1.9f, Ink, 0);
        // Invariant keeps the decimal point: a culture with commas would write 29,5 and break the
        // path.
        pen.Stroke(smiles ? FormattableString.Invariant($"M28 {y + 4.5f} C30 {y + 7.5f} 34 {y + 7.5f} 36 {y + 4.5f}") : FormattableString.Invariant($"M29.5 {y + 5} L34.5 {y + 5}"), 1.9f, Ink);
    }
}
