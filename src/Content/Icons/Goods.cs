/*
 * Draws the sprites of the item, skill and shop sheets. Some are drawings of their own, others put
 * together pictures from Menus, Things, Signs, Materials and Coat through With, Hours and Rubies,
 * or vary one drawing by color or size through Whale and Parcel. The three sheet methods list what
 * belongs to each sheet, and Named lets one drawing appear under several names. Coordinates lie on
 * a field of 64 with y downward, and what is drawn later covers what came before.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Icons;

/// <summary>What lies in the shop and in the bag.</summary>
internal static class Goods
{
    /// <summary>
    /// The handle comes first, so that the basket hides its ends; the cloth comes last and hangs
    /// over the rim.
    /// </summary>
    private static readonly Sprite Basket = new("Basket", pen =>
    {
        pen.Stroke("M13 32 C13 4 51 4 51 32", 4.6f, Wood.Darker(0.12f), 1.4f);
        pen.Cut("M7 30 L57 30 L51 56 L13 56Z", Wood, 4);
        pen.Stroke("M11 39 L53 39 M13 47 L51 47", 2.8f, Wood.Darker(0.14f));
        pen.Cut("M7 30 C20 24 44 24 57 30 L52 37 L45 31 L38 38 L31 31 L24 38 L17 31 L11 36Z", Coral, 1.5f, 2);
    });

    /// <summary>
    /// The turn comes before all drawing and tilts the whole comb. The teeth start at y = 30, and
    /// the back, which reaches down to 34, covers their upper ends.
    /// </summary>
    private static readonly Sprite Comb = new("Comb", pen =>
    {
        pen.Turn(-20, 32, 32);
        pen.Stroke("M12 30 L12 50 M20 30 L20 52 M28 30 L28 52 M36 30 L36 52 M44 30 L44 52 M52 30 L52 50", 4.6f, Teal.Darker(0.06f), 1);
        pen.Box(6, 14, 58, 34, 9, Teal);
    });

    private static readonly Sprite Cap = new("Conductor", pen =>
    {
        pen.Cut("M8 26 C8 10 56 10 56 26 L49 36 L15 36Z", Blue, 4);
        pen.Box(13, 32, 51, 42, 3, Blue.Darker(0.3f), 2);
        pen.Cut("M10 44 C18 39 46 39 54 44 C52 54 42 54 32 51 C22 54 12 54 10 44Z", Ink, 2);
        pen.Disc(32, 24, 7.5f, Gold, 2);
    });

    private static readonly Sprite Soup = new("Soup", pen =>
    {
        pen.Stroke("M24 16 C20 11 27 9 24 4 M38 16 C34 11 41 9 38 4", 3, Stone.Lighter(0.3f));
        pen.Cut("M6 28 L58 28 C58 46 46 55 32 55 C18 55 6 46 6 28Z", Coral, 3);
        pen.Oval(6, 21, 58, 34, Gold, 0);
        pen.Disc(24, 27, 3, Leaf, 0);
        pen.Disc(38, 28, 3.4f, Red, 0);
    });

    /// <summary>
    /// The rim is drawn after the mesh and covers the ends of its threads.
    /// </summary>
    private static readonly Sprite Net = new("Net", pen =>
    {
        pen.Stroke("M10 58 L34 32", 5.5f, Wood, 1.6f);
        pen.Cut("M30 12 C46 4 60 18 53 34 C46 52 34 50 33 36 C24 32 22 18 30 12Z", Cream, 2);
        pen.Stroke("M32 16 L50 38 M42 10 L54 26 M52 14 L34 34", 1.8f, Stone);
        pen.Stroke("M28 28 C20 14 44 2 54 16", 4.4f, Coral);
    });

    private static readonly Sprite Pole = new("Pole", pen =>
    {
        pen.Stroke("M8 56 L48 10", 5, Wood, 1.6f);
        pen.Stroke("M48 10 C56 18 55 30 53 40", 1.8f, Ink);
        // The fish hangs where the line ends, near (53, 40), so both have to move together.
        pen.Put(Things.Fish, 50, 47, 25, -70);
    });

    private static readonly Sprite Ladle = new("Ladle", pen =>
    {
        pen.Stroke("M44 6 L30 38", 5.5f, Stone, 1.6f);
        pen.Cut("M8 36 L44 42 C42 55 32 59 22 57 C12 54 7 46 8 36Z", Stone.Darker(0.06f), 3);
        pen.Oval(8, 33, 45, 46, Amber, 0);
    });

    [Sprites("item")]
    private static IEnumerable<Sprite> Items() =>
    [
        Hours("Gold_1", Menus.Coin, 1), Hours("Gold_2", Menus.Coin, 2), Hours("Gold_3", Menus.Coin, 3),
        Hours("Heart_1", Menus.Heart, 1), Hours("Heart_2", Menus.Heart, 2), Hours("Heart_3", Menus.Heart, 3),
        Things.Rainbow.Named("Happy"), Signs.Skip,
        Whale("Whale_Dawn", Coral.Lighter(0.2f)), Whale("Whale_Night", Blue.Darker(0.2f)), Whale("Whale_Fern", Leaf), Whale("Whale_Pearl", Pink.Lighter(0.3f)),
        Parcel("Parcel_S", 38), Parcel("Parcel_M", 50), Parcel("Parcel_L", 62),
    ];

    /// <summary>
    /// The names given here are those of the sheet, not of the picture: the same rainbow is Bow
    /// here and Happy among the items.
    /// </summary>
    [Sprites("skill")]
    private static IEnumerable<Sprite> Skills() =>
    [
        Soup, Net, Pole, With("Punch", Menus.Ticket, Menus.Heart), Things.Cloud.Named("Cloud"), Comb, With("Post", Menus.Letter, Menus.Ruby), Things.Rainbow.Named("Bow"), Ladle,
        Things.Chest.Named("Box"), Things.Lantern.Named("Round"), Menus.Whale.Named("Whale"),
    ];

    /// <summary>
    /// Shop_23 to Shop_26 share one gift, and the parcels differ only in size. A sprite that is
    /// drawn but not listed here doesn't get into this sheet.
    /// </summary>
    [Sprites("shop")]
    private static IEnumerable<Sprite> Shop() =>
    [
        With("Shop_01", Menus.Ruby, Signs.Film), Rubies("Shop_02", 1), Rubies("Shop_03", 3), Rubies("Shop_04", 5), With("Shop_05", Basket, Menus.Ruby), With("Shop_06", Things.Chest, Menus.Ruby),
        Basket.Named("Shop_15"), With("Shop_16", Menus.Whale, Menus.Heart), With("Shop_17", Things.Rainbow, Signs.Clock), Cap.Named("Shop_18"), With("Shop_19", Things.Cloud, Menus.Heart),
        Comb.Named("Shop_20"), With("Shop_21", Things.Sun, Menus.Calendar), With("Shop_22", Things.Lantern, Menus.Travelers),
        Menus.Gift.Named("Shop_23"), Menus.Gift.Named("Shop_24"), Menus.Gift.Named("Shop_25"), Menus.Gift.Named("Shop_26"),
        Parcel("Shop_27", 38), Parcel("Shop_28", 50), Parcel("Shop_29", 62), Parcel("Box_02", 56),
        With("Shop_31", Coat.Whole, Things.Key), With("Shop_32", Menus.Pot, Things.Moon), With("Shop_33", Menus.Pot, Menus.Gift),
        With("Shop_37", Materials.Wax, Materials.Glass), With("Shop_38", Things.Island, Things.Hammer), With("Shop_39", Things.Hat, Materials.Cocoa),
    ];

    /// <summary>
    /// The small picture is put last, over the lower right of the large one: it reaches from 30.5
    /// to 63.5, the large one from 1 to 55.
    /// </summary>
    private static Sprite With(string name, Sprite large, Sprite small) => new(name, pen =>
    {
        pen.Put(large, 28, 28, 54);
        pen.Put(small, 47, 47, 33);
    });

    private static Sprite Hours(string name, Sprite money, int length) => new(name, pen =>
    {
        // Runs backwards, so that the piece in front is drawn last. Each further one lies 7 to the
        // right and 5 higher, and the whole pile moves back by 2 for each piece beyond the first.
        // Three lie at (35, 21), (28, 26) and (21, 31), while a single one stays at (25, 27).
        for (var i = length - 1; i >= 0; i--)
        {
            pen.Put(money, 25 + i * 7 - (length - 1) * 2, 27 - i * 5 + (length - 1) * 2, 42);
        }

        pen.Put(Signs.Clock, 47, 47, 30);
    });

    /// <summary>
    /// Has places for one, three or five rubies. Any other count falls to the last case and draws
    /// five, so a new amount needs its own places and size.
    /// </summary>
    private static Sprite Rubies(string name, int count) => new(name, pen =>
    {
        (float X, float Y)[] places = count switch { 1 => [(32, 32)], 3 => [(20, 24), (44, 24), (32, 42)], _ => [(16, 19), (48, 19), (32, 24), (21, 43), (43, 43)] };
        foreach (var (x, y) in places)
        {
            pen.Put(Menus.Ruby, x, y, count == 1 ? 56 : count == 3 ? 38 : 32);
        }
    });

    /// <summary>
    /// The body has the same outline as Menus.Whale, so a change of shape belongs in both. Only the
    /// body takes the color; belly, eye and star stay the same.
    /// </summary>
    private static Sprite Whale(string name, Color color) => new(name, pen =>
    {
        pen.Cut("M7 32 C9 19 21 15 33 17 C43 19 46 28 52 26 C51 20 52 15 56 12 C57 15 58 17 61 18 C59 21 59 24 57 28 C55 43 43 52 28 51 C14 50 6 43 7 32Z", color, 2);
        pen.Cut("M8 37 C17 44 30 45 44 44 C39 50 33 51 28 50 C16 50 9 44 8 37Z", Cream, 1, 0);
        pen.Disc(19, 32, 2.8f, Ink, 0);
        pen.Star(34, 29, 5, Cream, 0);
    });

    internal static Sprite Parcel(string name, float size) => new(name, pen =>
    {
        // The move comes before the scale, so it counts in units of the icon. With size 38 the
        // drawing starts at (13, 15) and is scaled by 0.59, which keeps its middle at (32, 34) for
        // any size.
        pen.Move(32 - size / 2, 34 - size / 2);
        pen.Scale(size / 64);
        pen.Box(5, 14, 59, 58, 6, Wood.Lighter(0.2f));
        pen.Stroke("M32 15 L32 57 M6 35 L58 35", 4.4f, Coral);
        pen.Cut("M31 34 C22 36 17 31 20 26 C24 22 30 27 32 34 C34 27 40 22 44 26 C47 31 42 36 33 34Z", Coral.Lighter(0.15f), 2, 2);
    });
}
