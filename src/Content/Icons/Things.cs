/*
 * Holds the pictures of things in the world as public static sprites, which Sheets, Sights and
 * Visits reuse under other names or as parts of larger icons. Each lambda paints on a 64-unit
 * canvas from back to front, so swapping two calls changes what is hidden. Turn affects what is
 * drawn after it: some sprites turn once and lay out all their parts upright, while repeated parts
 * are turned one at a time between Save and Restore.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Icons;

/// <summary>Things of the world: materials, clothes, places, weather.</summary>
public static class Things
{
    public static readonly Sprite Island = new("Island", pen =>
    {
        pen.Cut("M9 35 L55 35 C51 46 41 57 32 58 C23 57 13 46 9 35Z", Stone, 2);
        // The turf overlaps the top of the rock, which starts at y 35, and hides its straight
        // edge.
        pen.Box(6, 28, 58, 40, 6, Leaf);
        pen.Stroke("M36 28 L36 19", 4, Bark);
        pen.Disc(36, 14, 9, Color.Hex("A9D992"));
        pen.Cut("M20 17 L29 28 L11 28Z", Coral, 2, 2);
    });

    public static readonly Sprite Hammer = new("Build", pen =>
    {
        // Comes first, so handle and head can be laid out upright and tilt together.
        pen.Turn(38, 32, 32);
        pen.Box(28, 20, 37, 60, 4, Wood);
        pen.Cut("M15 9 L45 9 C50 9 52 13 53 19 L44 23 L15 23Z", Stone, 3.5f);
    });

    public static readonly Sprite Brush = new("Decorate", pen =>
    {
        pen.Turn(40, 32, 32);
        // Handle, collar and bristles run down one axis at x 32. The collar starts 2 units above
        // the handle's end and so covers the joint.
        pen.Box(28, 2, 36, 32, 4, Wood);
        pen.Box(24, 30, 40, 40, 3, Stone, 2);
        pen.Cut("M24 40 L40 40 C42 50 37 56 32 62 C27 56 22 50 24 40Z", Coral, 2);
    });

    public static readonly Sprite Fluff = new("Fluff", pen =>
    {
        pen.Disc(32, 33, 23, Pink);
        pen.Stroke("M14 27 C24 15 40 15 50 27 M11 38 C24 24 42 26 53 38 M18 49 C28 36 40 38 47 47", 3.2f, Pink.Darker(0.16f));
        pen.Stroke("M50 48 C56 52 58 56 54 59", 3.6f, Pink.Darker(0.08f));
    });

    public static readonly Sprite Hat = new("Hats", pen =>
    {
        pen.Oval(4, 34, 60, 53, Gold);
        // The crown rises from the brim, and the coral band painted after it hides its lower edge.
        pen.Cut("M17 43 C16 20 22 14 32 14 C42 14 48 20 47 43 C38 47 26 47 17 43Z", Gold.Lighter(0.12f), 2);
        pen.Cut("M16 36 C26 41 38 41 48 36 L48 43 C38 48 26 48 16 43Z", Coral, 0.6f, 1.5f);
    });

    public static readonly Sprite Shirt = new("Clothes", pen =>
    {
        pen.Cut("M22 11 L10 18 L5 32 L14 36 L16 30 L16 55 L48 55 L48 30 L50 36 L59 32 L54 18 L42 11 C39 17 25 17 22 11Z", Teal, 3);
        pen.Stroke("M17 38 L47 38 M17 45 L47 45", 3.2f, Cream);
    });

    public static readonly Sprite Glasses = new("Glasses", pen =>
    {
        pen.Stroke("M6 24 L12 28 M58 24 L52 28 M28 32 C30 28 34 28 36 32", 4, Ink);
        // The lenses sit at 19 and 45, mirrored about x 32. They come after the bridge, whose ends
        // at 28 and 36 vanish under discs reaching 31.5 and 32.5. The highlight is shifted left in
        // both, as if from one light.
        foreach (var x in (ReadOnlySpan<float>)[19, 45])
        {
            pen.Disc(x, 34, 12.5f, Ink, 2);
            pen.Disc(x, 34, 8.8f, Sky, 2);
            pen.Disc(x - 3, 31, 2.2f, White, 0);
        }
    });

    public static readonly Sprite Fish = new("Fishing", pen =>
    {
        pen.Cut("M45 32 L59 20 C57 28 57 36 59 44Z", Coral, 3);
        // The body reaches x 48 and so covers the tip of the tail at 45.
        pen.Cut("M5 33 C13 17 34 14 48 32 C34 50 13 48 5 33Z", Coral.Lighter(0.15f), 2);
        pen.Disc(17, 30, 3, Ink, 0);
        pen.Stroke("M27 25 C31 29 31 36 27 41 M36 26 C39 30 39 35 36 39", 3, Coral.Darker(0.08f));
    });

    public static readonly Sprite Telescope = new("Stargazing", pen =>
    {
        // The legs must come before the turn: the tripod stays upright while the tube, laid out
        // level below, tilts by 30 degrees.
        pen.Stroke("M32 38 L21 57 M32 38 L43 57 M32 38 L32 55", 4, Wood);
        pen.Turn(-30, 32, 30);
        pen.Box(7, 25, 24, 37, 3, Gold, 2);
        pen.Box(20, 22, 44, 40, 3, Blue);
        pen.Box(42, 19, 56, 43, 4, Gold, 2);
    });

    public static readonly Sprite TeaCup = new("Tea time", pen =>
    {
        // The handle comes before the cup, which hides both of its ends.
        pen.Stroke("M45 30 C58 28 57 45 43 44", 4.5f, Pink.Darker(0.1f));
        pen.Cut("M11 25 L47 25 C47 44 41 51 29 51 C17 51 11 44 11 25Z", Pink, 3);
        pen.Oval(11, 21, 47, 30, Color.Hex("C98A5E"), 0);
        pen.Oval(7, 50, 51, 58, Cream, 2);
        pen.Stroke("M23 15 C20 11 26 9 23 5 M34 15 C31 11 37 9 34 5", 3, Stone.Lighter(0.4f));
    });

    public static readonly Sprite Fire = new("Camp fire", pen =>
    {
        pen.Stroke("M12 52 L52 44 M12 44 L52 52", 7, Bark, 1.6f);
        pen.Cut("M32 6 C35 16 49 22 47 35 C46 44 39 48 32 48 C25 48 18 44 17 35 C16 27 22 25 23 17 C27 19 28 22 28 24 C31 20 33 13 32 6Z", Coral, 2);
        // The inner flame ends at y 46, 2 units above the outer one, so a coral rim stays around
        // it.
        pen.Cut("M32 25 C34 30 40 33 39 39 C38 44 35 46 32 46 C29 46 26 44 25 39 C24 35 30 32 32 25Z", Gold, 1, 0);
    });

    public static readonly Sprite Lantern = new("Lantern", pen =>
    {
        pen.Stroke("M24 14 C24 4 40 4 40 14", 3.4f, Ink);
        pen.Oval(13, 15, 51, 53, Gold);
        pen.Oval(23, 17, 41, 51, Gold.Lighter(0.5f), 0);
        // The two caps cover the top and bottom of the glass, and the upper one also hides the
        // feet of the handle at y 14.
        pen.Box(22, 11, 42, 19, 3, Ink, 1.5f);
        pen.Box(22, 49, 42, 57, 3, Ink, 1.5f);
    });

    public static readonly Sprite Flower = new("Flowers", pen =>
    {
        for (var petal = 0; petal < 5; petal++)
        {
            pen.Save();
            // Five turns of 72 degrees close the circle. Each starts from the saved state; without
            // Restore the angles would add up to 0, 72, 216 and so on. The petals end at y 30,
            // under the disc that follows the loop.
            pen.Turn(petal * 72, 32, 32);
            pen.Oval(21.5f, 5, 42.5f, 30, petal % 2 == 0 ? Pink : Pink.Lighter(0.15f), 2);
            pen.Restore();
        }

        pen.Disc(32, 32, 9.5f, Gold);
    });

    public static readonly Sprite Train = new("Railway", pen =>
    {
        pen.Box(32, 13, 54, 46, 5, Coral);
        pen.Box(28, 9, 58, 18, 4, Blue, 2);
        pen.Box(8, 26, 38, 46, 7, Coral);
        pen.Cut("M13 14 L23 14 L21 26 L15 26Z", Blue, 2, 2);
        pen.Box(38, 22, 49, 32, 2.5f, Cream, 0);
        // The wheels stand 15 apart, just over twice their radius of 7.4, so a larger radius would
        // make them overlap.
        foreach (var x in (ReadOnlySpan<float>)[17, 32, 47])
        {
            pen.Disc(x, 48, 7.4f, Ink, 2);
            pen.Disc(x, 48, 3, Gold, 0);
        }
    });

    public static readonly Sprite Umbrella = new("Rain", pen =>
    {
        pen.Stroke("M32 10 L32 50 C32 58 43 58 43 50", 4.2f, Wood);
        pen.Cut("M6 34 C8 18 20 11 32 11 C44 11 56 18 58 34 C54 30 49 30 45 34 C41 30 36 30 32 34 C28 30 23 30 19 34 C15 30 10 30 6 34Z", Coral, 2);
        // The light panel lies on the canopy and ends in the same scallops between x 19 and 45;
        // its lower points sit 1 unit higher, so coral shows beneath.
        pen.Cut("M32 12 C39 16 44 24 45 33 C41 30 36 30 32 33 C28 30 23 30 19 33 C20 24 25 16 32 12Z", Cream, 0.5f, 0);
    });

    public static readonly Sprite Rainbow = new("Happy time", pen =>
    {
        Color[] bands = [Coral, Gold, Leaf, Sky];
        for (var band = 0; band < bands.Length; band++)
        {
            // Each band moves in by 5.6 on both sides: the feet stand at 9 and 55, then 14.6 and
            // 49.4, down to 25.8 and 38.2. With a stroke of 6 the neighbours overlap slightly and
            // no gap opens.
            var inset = 9 + band * 5.6f;
            // The path needs a decimal point whatever the culture, hence Invariant: 14.6 written
            // as 14,6 would read as two numbers. Both control points share a height, which makes
            // the arch symmetrical.
            pen.Stroke(FormattableString.Invariant($"M{inset} 44 C{inset} {14 + band * 6.5f} {64 - inset} {14 + band * 6.5f} {64 - inset} 44"), 6, bands[band]);
        }

        // The clouds come last to hide the feet of the bands at y 44.
        pen.Cut("M5 51 C3 45 9 41 13 43 C15 38 23 39 23 45 C28 46 27 53 22 53 L10 53 C7 53 5 52 5 51Z", White, 2, 2);
        pen.Cut("M41 51 C39 45 45 41 49 43 C51 38 59 39 59 45 C62 46 62 53 57 53 L46 53 C43 53 41 52 41 51Z", White, 2, 2);
    });

    public static readonly Sprite Moon = new("Night", pen =>
    {
        pen.Cut("M40 9 C25 13 19 29 27 41 C33 50 44 53 54 48 C47 58 30 60 19 50 C7 39 8 21 20 12 C26 8 33 7 40 9Z", Gold, 2);
        pen.Star(46, 24, 7, Gold.Lighter(0.35f), 1.5f);
    });

    public static readonly Sprite Sun = new("Day", pen =>
    {
        for (var ray = 0; ray < 8; ray++)
        {
            pen.Save();
            pen.Turn(ray * 45, 32, 32);
            // A ray is 6.4 wide with corners of 3.2, so its ends are fully round. It stops at y
            // 15, and the disc starts at 16.5, which leaves a small gap all round.
            pen.Box(28.8f, 4, 35.2f, 15, 3.2f, Amber, 0);
            pen.Restore();
        }

        pen.Disc(32, 32, 15.5f, Gold);
    });

    public static readonly Sprite Cloud = new("Clouds", pen =>
        pen.Cut("M17 49 C5 49 4 33 16 32 C16 18 36 14 41 27 C53 23 61 37 53 45 C51 48 48 49 45 49Z", Sky.Lighter(0.45f), 3));

    public static readonly Sprite Key = new("Key", pen =>
    {
        pen.Turn(-42, 32, 32);
        // Laid out level and tilted by the turn above. The teeth start at y 33, inside the shaft,
        // so no seam shows, and the bow covers the shaft's left end.
        pen.Box(28, 27, 60, 36, 3, Gold, 2);
        pen.Box(45, 33, 51, 44, 2, Gold, 1.4f);
        pen.Box(54, 33, 60, 42, 2, Gold, 1.4f);
        pen.Disc(18, 32, 14, Gold);
        // The hole is a cream disc and not an opening: the background does not show through.
        pen.Disc(18, 32, 6, Cream, 1.5f);
    });

    public static readonly Sprite Chest = new("Treasure", pen =>
    {
        pen.Cut("M8 30 C8 15 16 12 22 12 L42 12 C48 12 56 15 56 30Z", Wood, 3);
        pen.Box(7, 29, 57, 55, 5, Wood.Darker(0.12f));
        // The straps run across lid and body in one stroke, so both must be painted before them;
        // the lock then goes on top. Visits.Box uses the same measures for lid, body and straps.
        pen.Stroke("M18 13 L18 54 M46 13 L46 54", 4.5f, Gold);
        pen.Box(25, 25, 39, 39, 4, Gold, 2);
        pen.Disc(32, 32, 2.8f, Bark, 0);
    });

    public static readonly Sprite Crown = new("Special guest", pen =>
    {
        pen.Cut("M9 22 L20 33 L32 13 L44 33 L55 22 L50 50 L14 50Z", Gold, 4);
        // The three balls sit on the tips of the crown, so they have to move with the points of
        // its path.
        pen.Disc(32, 12, 4.5f, Coral, 1.4f);
        pen.Disc(8.5f, 21, 4, Sky, 1.2f);
        pen.Disc(55.5f, 21, 4, Sky, 1.2f);
        pen.Stroke("M17 43 L47 43", 3, Amber);
    });
}
