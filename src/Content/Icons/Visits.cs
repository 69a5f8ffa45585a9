/*
 * Draws the pictures for two event sheets and lists them. Event_1 joins the coat's pieces, three
 * boxes made by one recipe in different colours, the whole coat and a key; Event_2 holds the pot
 * and what belongs to it. Seed, Vine and Smoke go in under their constructor names, so those
 * strings are keys as well.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Icons;

/// <summary>What the two visits bring: a coat in three boxes, and a pot that wants moon.</summary>
internal static class Visits
{
    private static readonly Color Silver = Stone.Lighter(0.2f);

    private static readonly Sprite Seed = new("Seed", pen =>
    {
        pen.Cut("M32 8 C46 20 50 36 42 49 C37 57 27 57 22 49 C14 36 18 20 32 8Z", Amber.Lighter(0.25f), 3);
        pen.Stroke("M32 18 C36 28 36 38 33 47", 3, Amber);
    });

    private static readonly Sprite Vine = new("Vine", pen =>
    {
        pen.Stroke("M12 58 C10 36 26 40 26 26 C26 12 48 10 50 22 C52 33 38 34 38 26", 5, Leaf.Darker(0.12f), 1.6f);
        // The leaves follow the stem so that they cover it where they join.
        pen.Cut("M17 42 C8 43 4 35 6 28 C15 28 20 34 17 42Z", Leaf, 2, 2);
        pen.Cut("M27 37 C35 34 43 40 43 48 C34 50 28 45 27 37Z", Leaf, 2, 2);
    });

    private static readonly Sprite Smoke = new("Smoke", pen =>
    {
        pen.Cut("M14 52 C4 50 6 38 15 39 C13 29 27 26 30 34 C37 28 48 35 44 43 C51 45 49 53 42 53Z", Hues.Plum.Lighter(0.4f), 2);
        pen.Cut("M34 27 C28 26 29 18 35 19 C35 12 45 12 45 18 C52 17 54 26 47 27Z", Hues.Plum.Lighter(0.55f), 2, 2);
        pen.Disc(53, 10, 3.4f, Hues.Plum.Lighter(0.6f), 1);
    });

    [Sprites("Event_1")]
    private static IEnumerable<Sprite> Puzzle()
    {
        // Pieces are numbered from 1, and the second argument of Range is a count: with 9 pieces
        // it would run from 1 to 9.
        return
        [
            .. Enumerable.Range(1, Coat.Pieces).Select(static piece => Coat.Piece(piece)),
            Box("Box_plain", Wood, Bark), Box("Box_silver", Silver, Stone.Darker(0.1f)), Box("Box_gold", Gold, Amber), Coat.Whole.Named("Coat"), Things.Key.Named("Key"),
        ];
    }

    [Sprites("Event_2")]
    private static IEnumerable<Sprite> Pot() => [Things.Moon.Named("Moon"), Seed, Vine, Smoke, Menus.Pot.Named("Img_pumpkin")];

    /// <summary>A chest with a coat's button for a lock.</summary>
    private static Sprite Box(string name, Color wood, Color iron) => new(name, pen =>
    {
        // One colour serves the lid, slightly lighter, and the body; the other serves the straps
        // and the button's holes.
        pen.Cut("M8 30 C8 15 16 12 22 12 L42 12 C48 12 56 15 56 30Z", wood.Lighter(0.12f), 3);
        pen.Box(7, 29, 57, 55, 5, wood);
        pen.Stroke("M18 13 L18 54 M46 13 L46 54", 4.5f, iron);
        pen.Disc(32, 34, 9, Cream, 2);
        // The holes sit 3.2 to each side of the button's centre at x 32.
        pen.Disc(28.8f, 34, 1.9f, iron, 0);
        pen.Disc(35.2f, 34, 1.9f, iron, 0);
    });
}
