/*
 * Holds the sprites for money, menu entries and visits as public fields, each with a name and a
 * drawing. No sheet is listed here; Goods and Materials put several of these into their own icons,
 * and Goods gives some of them other names. The drawings use a field of 64 with y downward, and
 * each call covers what was drawn before it. The pen keeps its turns until they are restored,
 * which some drawings rely on and others prevent.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Icons;

/// <summary>Money, menus and visits.</summary>
public static class Menus
{
    /// <summary>
    /// Three layers around one middle: a dark rim, a lighter face and a star. The sprite is named
    /// Gold, unlike the field.
    /// </summary>
    public static readonly Sprite Coin = new("Gold", pen =>
    {
        pen.Disc(32, 32, 26, Amber);
        pen.Disc(32, 31, 20.5f, Gold, 2);
        pen.Star(32, 31.5f, 12, Cream);
    });

    public static readonly Sprite Heart = new("Heart", pen =>
    {
        pen.Cut("M32 53 C12 39 8 29 8 22 C8 14 14 10 20 10 C26 10 30 14 32 18 C34 14 38 10 44 10 C50 10 56 14 56 22 C56 29 52 39 32 53Z", Red, 3, 4);
        pen.Oval(15, 16, 24, 23, Pink, 0);
    });

    public static readonly Sprite Ruby = new("Ruby", pen =>
    {
        pen.Cut("M18 12 L46 12 L57 27 L32 54 L7 27Z", Color.Hex("E85D83"), 4, 3);
        // The four facets lie over the dark body and share the corners (26, 26) and (38, 26), so
        // moving one corner means changing several of them.
        pen.Cut("M19 13 L26 26 L9 26Z", Color.Hex("FFA6BB"), 0.8f, 0);
        pen.Cut("M26 26 L38 26 L32 51Z", Color.Hex("F57F9E"), 0.8f, 0);
        pen.Cut("M32 13 L38 26 L26 26Z", Color.Hex("FFC4D1"), 0.8f, 0);
        pen.Cut("M45 13 L55 26 L38 26Z", Color.Hex("F07495"), 0.8f, 0);
    });

    public static readonly Sprite Ticket = new("Ticket", pen =>
    {
        pen.Turn(-16, 32, 32);
        // The notches on both sides are part of the outline: from y = 27 to 37 the edge bends 6
        // inward, to 51 on the right and 13 on the left.
        pen.Cut("M7 18 L57 18 L57 27 C53 27 51 29 51 32 C51 35 53 37 57 37 L57 46 L7 46 L7 37 C11 37 13 35 13 32 C13 29 11 27 7 27Z", Coral, 3);
        pen.Stroke("M22 23 L22 41", 2.4f, Cream);
        pen.Star(36.5f, 32.5f, 9, Cream);
    });

    public static readonly Sprite Camp = new("Camp", pen =>
    {
        pen.Cut("M32 12 L57 51 L7 51Z", Coral, 4);
        // The front and then the opening lie over the tent, each narrower than the last and all
        // centered on x = 32.
        pen.Cut("M32 13 L41 51 L23 51Z", Cream, 1, 0);
        pen.Cut("M32 27 L39 51 L25 51Z", Bark, 1.5f, 0);
        pen.Stroke("M32 12 L28 6 M32 12 L36 6", 3.4f, Wood);
    });

    public static readonly Sprite Talents = new("Talents", pen =>
    {
        pen.Stroke("M32 46 C32 36 32 30 32 24", 4, Color.Hex("6FAE72"));
        pen.Cut("M32 32 C20 33 11 26 10 13 C23 12 32 20 32 32Z", Leaf, 2.5f);
        pen.Cut("M33 27 C33 16 42 9 54 10 C54 22 45 28 33 27Z", Color.Hex("A9D992"), 2.5f);
        // The pot and its rim are drawn after the plant and hide the foot of the stem.
        pen.Cut("M17 42 L47 42 L43 56 L21 56Z", Coral, 4);
        pen.Box(14, 38, 50, 46, 4, Coral.Lighter(0.15f));
    });

    public static readonly Sprite Travel = new("Travel", pen =>
    {
        pen.Cut("M8 19 L24 13 L40 19 L56 13 L56 48 L40 54 L24 48 L8 54Z", Cream, 3);
        // Darkens the middle panel of the map. Its corners are those of the folds in the outline
        // above.
        pen.Cut("M24 13 L40 19 L40 54 L24 48Z", Color.Hex("F3E2C2"), 0.5f, 0);
        pen.Stroke("M14 44 C20 36 26 42 31 36", 3, Sky);
        pen.Cut("M43 42 C34 32 32 28 32 23 C32 16 37 12 43 12 C49 12 54 16 54 23 C54 28 52 32 43 42Z", Red, 2);
        pen.Disc(43, 23, 4.6f, Cream, 0);
    });

    public static readonly Sprite Landmarks = new("Landmarks", pen =>
    {
        pen.Cut("M22 28 L42 28 L46 56 L18 56Z", Cream.Darker(0.04f), 3);
        pen.Cut("M32 12 L44 28 L20 28Z", Coral, 3.4f);
        pen.Cut("M28 56 L28 48 C28 43 36 43 36 48 L36 56Z", Bark, 1, 0);
        // Tilts the sails around the hub. From here on the pen stays turned, so the tower has to
        // be drawn before.
        pen.Turn(24, 32, 25);
        for (var sail = 0; sail < 4; sail++)
        {
            // These turns add up on purpose, without Save and Restore: with the 24 degrees from
            // before, the sails stand at 114, 204, 294 and 384, which is 24 again.
            pen.Turn(90, 32, 25);
            pen.Box(33, 4, 41, 20, 1.5f, Sky, 1.4f);
            pen.Stroke("M32 25 L32 4", 3.2f, Wood);
        }

        // Covers the inner ends of the sails. It lies on the point around which the pen turned, so
        // the tilt doesn't move it.
        pen.Disc(32, 25, 4.2f, Gold, 1.5f);
    });

    public static readonly Sprite Travelers = new("Travelers", pen =>
    {
        // A large pad with four toes around it, the outer two lower than the inner two.
        pen.Cut("M32 31 C41 31 49 40 49 47 C49 53 44 55 40 54 C35 52 29 52 24 54 C20 55 15 53 15 47 C15 40 23 31 32 31Z", Wood, 2.5f);
        pen.Oval(8, 22, 19, 37, Wood);
        pen.Oval(45, 22, 56, 37, Wood);
        pen.Oval(18, 9, 30, 26, Wood);
        pen.Oval(34, 9, 46, 26, Wood);
    });

    public static readonly Sprite Gift = new("Gift", pen =>
    {
        pen.Box(11, 28, 53, 56, 6, Sky);
        pen.Box(7, 19, 57, 32, 5, Sky.Lighter(0.2f));
        pen.Box(27, 19, 37, 56, 1, Coral, 0);
        // The two loops of the bow mirror each other around x = 32 and are drawn last, over the
        // lid.
        pen.Cut("M31 18 C22 19 15 16 17 10 C20 4 29 9 32 18Z", Coral, 2, 2);
        pen.Cut("M33 18 C42 19 49 16 47 10 C44 4 35 9 32 18Z", Coral, 2, 2);
    });

    public static readonly Sprite Calendar = new("Every day", pen =>
    {
        pen.Box(9, 12, 55, 56, 8, Cream);
        // The colored head follows the upper edge and the round corners of the sheet, so both need
        // the same left, right and top.
        pen.Cut("M9 26 L9 20 C9 15 12 12 17 12 L47 12 C52 12 55 15 55 20 L55 26Z", Coral, 0.5f, 2);
        pen.Stroke("M21 7 L21 16 M43 7 L43 16", 5, Ink);
        pen.Stroke("M21 41 L29 48 L44 34", 6, Leaf, 1.4f);
    });

    public static readonly Sprite Letter = new("Letter", pen =>
    {
        pen.Box(6, 15, 58, 51, 7, Cream);
        pen.Stroke("M9 20 L32 37 L55 20", 3, Color.Hex("D9C4A4"));
        // A heart as the seal, drawn over the flap and a little below its tip at (32, 37).
        pen.Cut("M32 47 C26 42 25 39 25 37 C25 34 28 33 30 33 C31 33 32 34 32 35 C32 34 33 33 34 33 C36 33 39 34 39 37 C39 39 38 42 32 47Z", Red, 2, 1.5f);
    });

    public static readonly Sprite Pot = new("Magic pot", pen =>
    {
        pen.Cut("M13 28 C9 46 19 56 32 56 C45 56 55 46 51 28Z", Blue, 3);
        pen.Box(9, 21, 55, 32, 5, Blue.Lighter(0.2f));
        pen.Disc(25, 13, 5, Plum, 1.6f);
        pen.Disc(37, 9, 3.5f, Pink, 1);
        pen.Star(32, 43, 9, Gold, 1.8f);
    });

    public static readonly Sprite Shop = new("Shop", pen =>
    {
        // The handle runs down to y = 26, but the bag starts at 22 and hides its ends.
        pen.Stroke("M22 26 C22 6 42 6 42 26", 4.5f, Bark);
        pen.Cut("M11 22 L53 22 L57 55 L7 55Z", Teal, 5);
        pen.Cut("M32 48 C24 42 22 38 22 35 C22 31 25 29 28 29 C30 29 31 30 32 32 C33 30 34 29 36 29 C39 29 42 31 42 35 C42 38 40 42 32 48Z", Cream, 1, 1.5f);
    });

    public static readonly Sprite Whale = new("Whale", pen =>
    {
        // Goods.Whale repeats this outline and the belly in other colors, with a star in place of
        // the water.
        pen.Cut("M7 32 C9 19 21 15 33 17 C43 19 46 28 52 26 C51 20 52 15 56 12 C57 15 58 17 61 18 C59 21 59 24 57 28 C55 43 43 52 28 51 C14 50 6 43 7 32Z", Sky.Darker(0.08f), 2);
        pen.Cut("M8 37 C17 44 30 45 44 44 C39 50 33 51 28 50 C16 50 9 44 8 37Z", Cream, 1, 0);
        pen.Disc(19, 32, 2.8f, Ink, 0);
        pen.Stroke("M26 12 C26 7 21 7 20 9 M26 12 C26 7 31 7 32 9", 3, Sky);
    });

    public static readonly Sprite Camera = new("Photo", pen =>
    {
        // The top comes first, and the case, which starts at y = 17, covers its lower edge.
        pen.Cut("M22 18 L26 11 L38 11 L42 18Z", Ink, 3);
        pen.Box(6, 17, 58, 52, 9, Rose);
        pen.Disc(32, 35, 13, Cream);
        pen.Disc(32, 35, 8.5f, Blue, 2);
        pen.Disc(29, 32, 2.5f, White, 0);
        pen.Disc(50, 24, 2.6f, Gold, 0);
    });

    public static readonly Sprite Music = new("Music", pen =>
    {
        pen.Stroke("M24 46 L24 14 L50 9 L50 41", 5, Plum.Darker(0.1f));
        pen.Stroke("M24 20 L50 15", 6, Plum.Darker(0.1f));
        // The notes cover the lower ends of the two stems, at (24, 46) and (50, 41).
        pen.Oval(9, 39, 27, 54, Plum);
        pen.Oval(35, 34, 53, 49, Plum);
    });

    public static readonly Sprite Settings = new("Settings", pen =>
    {
        // Eight teeth, each turned from the same saved position, so that its angle is just tooth *
        // 45, from 0 to 315. Their inner ends reach down to y = 20, where the wheel, whose edge is
        // at 12, hides them.
        for (var tooth = 0; tooth < 8; tooth++)
        {
            pen.Save();
            pen.Turn(tooth * 45, 32, 32);
            pen.Box(26, 5, 38, 20, 4, Stone, 0);
            pen.Restore();
        }

        pen.Disc(32, 32, 20, Stone);
        // The hole is no cut but a cream disc, so nothing behind the icon shows through.
        pen.Disc(32, 32, 8.5f, Cream, 2);
    });

    public static readonly Sprite Trophy = new("Awards", pen =>
    {
        pen.Stroke("M17 16 C5 16 7 31 21 31 M47 16 C59 16 57 31 43 31", 4.5f, Amber);
        pen.Cut("M16 10 L48 10 C48 30 42 38 32 38 C22 38 16 30 16 10Z", Gold, 3);
        // The stem overlaps both its neighbors: it starts at 37 inside the cup and ends at 48
        // behind the foot.
        pen.Box(28, 37, 36, 48, 1, Amber, 0);
        pen.Box(18, 46, 46, 56, 4, Wood);
        pen.Star(32, 22, 8, Cream, 1.6f);
    });

    public static readonly Sprite Book = new("Book", pen =>
    {
        pen.Box(6, 13, 58, 54, 6, Teal);
        // The two pages mirror each other and share the fold from (32, 19) to (32, 50).
        pen.Cut("M32 19 C26 13 16 13 10 15 L10 48 C16 46 26 46 32 50Z", Cream, 1, 2);
        pen.Cut("M32 19 C38 13 48 13 54 15 L54 48 C48 46 38 46 32 50Z", Cream, 1, 2);
        pen.Stroke("M16 24 L26 25 M16 31 L26 32 M38 25 L48 24 M38 32 L48 31", 2.6f, Color.Hex("DDC9AA"));
    });

    public static readonly Sprite Quest = new("Quests", pen =>
    {
        pen.Box(12, 8, 52, 57, 6, Wood);
        pen.Box(17, 14, 47, 52, 3, Cream, 1.5f);
        pen.Box(23, 5, 41, 15, 4, Stone, 2);
        // Two ticks, the second 14 below the first. The lines in the next call keep the same
        // distance, so each stays beside its tick.
        pen.Stroke("M22 25 L25 28 L30 22 M22 39 L25 42 L30 36", 3.4f, Leaf.Darker(0.1f));
        pen.Stroke("M35 26 L42 26 M35 40 L42 40", 3, Color.Hex("DDC9AA"));
    });

    /// <summary>
    /// Static fields are set from top to bottom, so this one comes after the sprites. Camera's
    /// drawing reads it when it runs, which has to be after that.
    /// </summary>
    private static readonly Color Rose = Color.Hex("EFA3A0");
}
