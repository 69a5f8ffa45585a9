/*
 * Gives a traveler's letters their look and holds the two drawings that show it. Of takes ink,
 * edge and mark from a fixed table, adds the fur color from Cast and returns them as one record.
 * LetterPaper paints the card and then a band of print at its top and bottom, with Print drawing
 * one piece at a time; Doodle strokes the mark. The drawings know nothing of travelers and work
 * only from the values they are given.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Screens.Friends;

/// <summary>How somebody writes: paper, ink, an edge, and a small drawing under the name.</summary>
/// <param name="Paper">Always light.</param>
/// <param name="Ink">Dark enough to be read on it.</param>
/// <param name="Trim">Color of the edge: that of the writer's fur, or of the ink where nobody would see it.</param>
/// <param name="Mark">Lines on a field of 64 x 64.</param>
internal sealed record Stationery(Color Paper, Color Ink, Color Trim, Edge Edge, string Mark)
{
    /// <summary>
    /// Keyed by traveler number. Entry 1 must stay, since Of falls back on it. A mark is path data:
    /// M moves, L draws a line, C a curve with two control points, Z closes the shape. Keep its
    /// points between 0 and 64, the field that Doodle scales from. A key written twice raises no
    /// error: the later entry replaces the earlier one.
    /// </summary>
    private static readonly IReadOnlyDictionary<int, (int Ink, Edge Edge, string Mark)> _writers = new Dictionary<int, (int, Edge, string)>
    {
        // The dent in the kettle, which looks like a fish.
        [1] = (0x3F5A8A, Edge.Stripes, "M8 32 C18 16 38 16 48 32 C38 48 18 48 8 32Z M48 32 L59 22 L59 42Z M20 29 L20 30"),
        // A flower that faces the wrong way.
        [2] = (0x9A4A44, Edge.Petals, "M32 28 C22 8 8 22 24 30 C6 34 18 50 30 36 C36 52 52 40 38 31 C56 24 42 8 32 28 M34 36 C38 46 36 54 30 60"),
        [3] = (0x41609E, Edge.Waves, "M12 28 L46 28 C46 46 40 52 29 52 C18 52 12 46 12 28Z M46 32 C58 30 58 44 43 44 M22 20 C18 14 26 12 22 6 M35 20 C31 14 39 12 35 6"),
        // A thumb.
        [4] = (0x9C4038, Edge.Frames, "M32 8 C18 8 14 20 14 34 C14 50 20 58 32 58 C44 58 50 50 50 34 C50 20 46 8 32 8Z M32 17 C24 17 23 26 23 34 C23 44 26 49 32 49 C38 49 41 44 41 34 C41 26 40 17 32 17Z M32 27 L32 40"),
        // You are here.
        [5] = (0x3D6B4C, Edge.Stitches, "M6 50 L12 46 M19 42 L25 40 M32 36 L36 31 M42 8 L58 24 M58 8 L42 24"),
        [6] = (0x6A5496, Edge.Waves, "M24 48 C24 56 8 56 10 46 C12 38 24 40 24 48Z M24 48 L24 14 L52 8 L52 40 M52 40 C52 48 36 48 38 38 C40 32 52 32 52 40Z"),
        // A thin tree, and two ears.
        [7] = (0x944A62, Edge.Petals, "M32 60 L32 10 M32 24 C22 22 18 14 20 8 C28 10 32 16 32 24 M32 24 C42 22 46 14 44 8 C36 10 32 16 32 24 M32 40 L42 32"),
        // One turn, hardly a splash.
        [8] = (0x7A5240, Edge.Waves, "M6 48 C12 40 18 40 24 48 C30 56 36 56 42 48 C48 40 54 40 60 48 M14 34 C16 10 46 8 48 30 M40 24 L48 31 L55 22"),
        [9] = (0x3F7560, Edge.Lines, "M22 6 L18 58 M42 6 L46 58 M21 18 L43 18 M20 31 L44 31 M19 44 L45 44"),
        [10] = (0x6B4A3A, Edge.Lines, "M50 6 L30 34 M22 30 L38 42 L24 60 L6 46Z M20 40 L14 50 M28 46 L20 56"),
        // Rings of good wood.
        [11] = (0x7A4E30, Edge.Stitches, "M32 6 C50 6 58 18 58 32 C58 48 48 58 32 58 C16 58 6 48 6 32 C6 18 16 6 32 6Z M32 17 C42 17 47 24 47 32 C47 42 41 47 32 47 C23 47 17 41 17 32 C17 24 23 17 32 17Z M32 30 L33 32"),
        [12] = (0x3C4F86, Edge.Stars, "M32 6 L38 24 L57 24 L42 36 L48 55 L32 43 L16 55 L22 36 L7 24 L26 24Z"),
        [13] = (0x4C7145, Edge.Lines, "M4 56 L26 20 L40 42 L46 34 L60 56Z M26 20 L26 4 L40 9 L26 14"),
        [14] = (0xA35A42, Edge.Frames, "M8 40 C6 18 58 18 56 40 C56 52 8 52 8 40Z M22 28 L26 36 M32 26 L35 34 M42 28 L45 36"),
        [5001] = (0x45704F, Edge.Stitches, "M10 14 L44 14 L44 28 L10 28Z M44 18 L54 21 L44 25 M27 28 L27 60"),
        [5002] = (0x8A6420, Edge.Waves, "M8 30 L56 30 C56 48 48 56 32 56 C16 56 8 48 8 30Z M44 30 L56 6 M20 20 C16 14 24 12 20 6 M32 20 C28 14 36 12 32 6"),
        [5003] = (0x9A4A30, Edge.Petals, "M32 18 L32 48 M32 26 C24 4 4 10 10 26 C14 36 26 34 32 32 C22 36 14 42 18 50 C24 58 32 48 32 38 M32 26 C40 4 60 10 54 26 C50 36 38 34 32 32 C42 36 50 42 46 50 C40 58 32 48 32 38"),
        [5004] = (0x6B4468, Edge.Stars, "M32 60 L32 26 M24 60 L40 60 M22 10 L42 10 L38 26 L26 26Z M28 4 L36 4 M12 14 L6 12 M52 14 L58 12"),
        [10001] = (0x3E4E80, Edge.Stripes, "M6 18 L58 18 L58 28 C52 28 52 38 58 38 L58 48 L6 48 L6 38 C12 38 12 28 6 28Z M40 22 L40 26 M40 31 L40 35 M40 40 L40 44"),
        [10002] = (0x3F6FA6, Edge.Stars, "M32 6 L32 58 M10 19 L54 45 M54 19 L10 45 M24 10 L32 18 L40 10 M24 54 L32 46 L40 54"),
        [10003] = (0x3D7C69, Edge.Petals, "M6 16 L58 16 L58 28 L6 28Z M10 28 L10 50 M19 28 L19 50 M28 28 L28 50 M37 28 L37 50 M46 28 L46 50 M55 28 L55 50"),
        [10004] = (0xA34E44, Edge.Stripes, "M6 16 L58 16 L58 50 L6 50Z M6 16 L32 36 L58 16"),
        [10005] = (0x5F6A2E, Edge.Drops, "M6 34 C8 6 56 6 58 34 C50 27 41 27 32 34 C23 27 14 27 6 34Z M32 34 L32 54 C32 62 20 62 21 53"),
        // Hangs from the line above it.
        [10006] = (0x5D4A78, Edge.Stars, "M6 8 L58 8 M28 8 L28 16 M36 8 L36 16 M32 18 C22 18 18 30 6 30 C14 34 14 46 24 44 C28 44 30 50 32 56 C34 50 36 44 40 44 C50 46 50 34 58 30 C46 30 42 18 32 18Z"),
    };

    /// <summary>The paper has a breath of the writer's fur.</summary>
    public static Stationery Of(int traveler)
    {
        // Ink, edge and mark come from one entry together, so an unknown traveler gets a matching
        // set.
        var (hue, edge, mark) = _writers.TryGetValue(traveler, out var own) ? own : _writers[1];
        // The fur is looked up apart from the entry above: a traveler may be missing in one table
        // and not in the other, and then has sand for fur but still an ink of their own.
        Color fur = Cast.All.TryGetValue(traveler, out var look) ? look.Fur : Theme.Sand, ink = (Hue)hue;
        // The paper goes 7 percent of the way from near white to the fur. A channel sum above 2.25
        // is an average above 0.75, too pale to show as an edge: fur of 0.9, 0.8 and 0.6 sums to
        // 2.3 and gives way to lightened ink, while 0.8, 0.6 and 0.4 sum to 1.8 and stay, a little
        // darker.
        return new Stationery(Color.Lerp(Color.Hex("FFFCF3"), fur, 0.07f), ink, fur.R + fur.G + fur.B > 2.25f ? ink.Lighter(0.5f) : fur.Darker(0.08f), edge, mark);
    }

    /// <summary>The small drawing, in ink.</summary>
    public sealed record Doodle(string Lines, Color Ink) : Drawing
    {
        /// <summary>
        /// Half of the stroke of 4, which is how far a line reaches past its own path.
        /// </summary>
        public override float Margin => 2;

        public override void Paint(Pen pen, float width, float height)
        {
            // At a width of 46 the scale is about 0.72, and the point 64, 64 lands on the corner
            // of a square of 46. Height plays no part, so the mark keeps its shape and wants a
            // square box.
            pen.Scale(width / 64);
            pen.Stroke(Lines, 4, Ink);
        }
    }

    /// <summary>The sheet, with its edge above and below.</summary>
    public sealed record LetterPaper(Color Paper, Color Trim, Edge Edge) : Drawing
    {
        /// <summary>
        /// Band is the height of a printed strip. Step is the distance wished for between two
        /// prints; Paint widens it to fit the sheet.
        /// </summary>
        private const float Band = 13, Step = 34;

        public override float Margin => 30;

        public override void Paint(Pen pen, float width, float height)
        {
            new CardPaper(Paper, 16, 7).Paint(pen, width, height);
            // The first and last print stand on the side edges and reach past them, so they are
            // cut to the card's own corner radius of 16. The clip comes after the card and thus
            // holds for the print alone.
            pen.ClipTo(0, 0, width, height, 16);
            foreach (var top in (ReadOnlySpan<float>)[0, height - Band])
            {
                var middle = top + Band / 2;
                // Rounded down, so prints move apart rather than together: a width of 600 gives 17
                // steps of about 35.3. The sheet must be at least one Step wide for count to reach
                // 1.
                var count = (int)(width / Step);
                // One print more than there are steps, so that both side edges get one.
                for (var i = 0; i <= count; i++)
                {
                    Print(pen, i * width / count, top, middle, i);
                }

                // These run the whole width, so they are drawn once for each band. Print has no
                // case for them, and the loop above leaves no trace.
                if (Edge == Edge.Lines)
                {
                    // A bar of 3, a gap of 3, then a thinner bar of 1.5.
                    pen.Fill(0, middle - 4, width, middle - 1, 0, Trim);
                    pen.Fill(0, middle + 2, width, middle + 3.5f, 0, Trim);
                }
            }
        }

        /// <summary>
        /// Draws one piece around x, except for stripes, which start there. The number serves only
        /// for its parity: even and odd pieces differ in shade or size.
        /// </summary>
        private void Print(Pen pen, float x, float top, float middle, int number)
        {
            var soft = Trim.Lighter(0.35f);
            switch (Edge)
            {
                case Edge.Stripes:
                    // A slanted piece 17 wide, half of Step, so about as much paper shows between
                    // two. Invariant keeps the decimal point; a comma from the user's language
                    // would break the path.
                    pen.Cut(FormattableString.Invariant($"M{x} {top + Band} L{x + 10} {top} L{x + 27} {top} L{x + 17} {top + Band}Z"), number % 2 == 0 ? Trim : soft, 0, 0);
                    break;
                case Edge.Waves:
                    // Reaches 17 to each side, a full Step in all, so neighbors nearly meet. One
                    // control point lies above the middle and one below, which makes a crest and a
                    // trough.
                    pen.Stroke(FormattableString.Invariant($"M{x - 17} {middle} C{x - 8} {middle - 10} {x + 8} {middle + 10} {x + 17} {middle}"), 3, Trim);
                    break;
                case Edge.Petals:
                    pen.Oval(x - 9, middle - 4, x, middle + 4, Trim, 0);
                    pen.Oval(x, middle - 4, x + 9, middle + 4, soft, 0);
                    break;
                case Edge.Frames:
                    pen.Outline(x - 11, middle - 4.5f, x + 11, middle + 4.5f, 2, number % 2 == 0 ? Trim : soft, 2.5f);
                    break;
                case Edge.Stitches:
                    pen.Stroke(FormattableString.Invariant($"M{x - 9} {middle} L{x + 9} {middle}"), 3.4f, Trim);
                    break;
                case Edge.Stars:
                    // The large star has a radius of 6.5, half of Band, and just fills the strip.
                    pen.Star(x, middle, number % 2 == 0 ? 6.5f : 4, Trim, 0);
                    break;
                case Edge.Drops:
                    pen.Stroke(FormattableString.Invariant($"M{x + 3} {middle - 5} L{x - 3} {middle + 5}"), 3.4f, number % 2 == 0 ? Trim : soft);
                    break;
            }
        }
    }
}

/// <summary>What is printed along a sheet.</summary>
internal enum Edge
{
    /// <summary>
    /// A new value needs a case in LetterPaper.Print, or its own drawing in Paint as Lines has;
    /// otherwise the bands stay empty.
    /// </summary>
    Stripes,
    Waves,
    Petals,
    Frames,
    Lines,
    Stitches,
    Stars,
    Drops,
}
