/*
 * Holds the shared signs for buttons and states as static sprites, drawn around the middle of a
 * 64-unit canvas at (32, 32). Simple ones are a single stroke whose path may hold several separate
 * lines; the rest stack shapes, later ones over earlier ones. Film and Skip share their board
 * through Clapper and differ only in the mark they pass to it.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Icons;

/// <summary>Signs for buttons and states.</summary>
public static class Signs
{
    public static readonly Sprite Lock = new("Locked", pen =>
    {
        // The shackle's feet reach y 30 and the body, painted next, starts at 27, so the joint is
        // hidden.
        pen.Stroke("M20 30 L20 20 C20 5 44 5 44 20 L44 30", 6.5f, Stone.Darker(0.1f));
        pen.Box(11, 27, 53, 57, 9, Stone);
        pen.Disc(32, 39, 4.6f, Cream, 0);
        pen.Stroke("M32 40 L32 47", 4.2f, Cream);
    });

    public static readonly Sprite Check = new("Done", pen => pen.Stroke("M13 34 L26 47 L52 18", 11, Leaf, 2.6f));

    public static readonly Sprite Close = new("Close", pen => pen.Stroke("M17 17 L47 47 M47 17 L17 47", 10, Coral, 2.4f));

    public static readonly Sprite Plus = new("More", pen => pen.Stroke("M32 14 L32 50 M14 32 L50 32", 11, Leaf, 2.6f));

    /// <summary>There is more behind it.</summary>
    public static readonly Sprite Dots = new("Unfold", pen =>
    {
        pen.Disc(13, 32, 7.5f, Coral, 2.4f);
        pen.Disc(32, 32, 7.5f, Gold, 2.4f);
        pen.Disc(51, 32, 7.5f, Teal, 2.4f);
    });

    /// <summary>The way back, and nothing else. What turns over is <see cref="Earlier"/> and <see cref="Later"/>.</summary>
    public static readonly Sprite Back = new("Back", pen => pen.Stroke("M30 14 L13 32 L30 50 M14 32 L52 32", 9, Blue, 2.4f));

    /// <summary>
    /// Back mirrored about x 32: 13 becomes 51 and 52 becomes 12. Change both together or the pair
    /// stops matching.
    /// </summary>
    public static readonly Sprite Forward = new("Forward", pen => pen.Stroke("M34 14 L51 32 L34 50 M50 32 L12 32", 9, Blue, 2.4f));

    /// <summary>
    /// A bare chevron without the shaft that Back has, which keeps turning pages apart from
    /// leaving. Later is its mirror image, with 22 turned into 42.
    /// </summary>
    public static readonly Sprite Earlier = new("Earlier", pen => pen.Stroke("M38 15 L22 32 L38 49", 9, Blue, 2.4f));

    public static readonly Sprite Later = new("Later", pen => pen.Stroke("M26 15 L42 32 L26 49", 9, Blue, 2.4f));

    public static readonly Sprite Down = new("Down", pen => pen.Stroke("M14 34 L32 51 L50 34 M32 50 L32 12", 9, Blue, 2.4f));

    /// <summary>Somebody would like to know.</summary>
    public static readonly Sprite Question = new("Help", pen =>
    {
        pen.Stroke("M20 22 C20 9 45 8 45 23 C45 32 33 32 33 42", 8.5f, Blue, 2.4f);
        pen.Disc(33, 54, 5, Blue, 1.4f);
    });

    public static readonly Sprite LevelUp = new("Level up", pen =>
    {
        pen.Cut("M32 7 L53 30 L42 30 L42 42 L22 42 L22 30 L11 30Z", Leaf, 4);
        pen.Box(22, 48, 42, 56, 4, Leaf);
    });

    public static readonly Sprite Film = Clapper("Watch", static pen => pen.Cut("M28 34 L42 41.5 L28 49Z", Cream, 3, 0));

    /// <summary>It is over before it begins.</summary>
    public static readonly Sprite Skip = Clapper("Skip", static pen =>
    {
        // Both marks centre on y 41.5, the middle of the board, which runs from 26 to 57.
        pen.Cut("M15 33 L29 41.5 L15 50Z M29 33 L43 41.5 L29 50Z", Cream, 1.5f, 0);
        pen.Box(44, 33, 49, 50, 1.5f, Cream, 0);
    });

    public static readonly Sprite Clock = new("Waiting", pen =>
    {
        pen.Disc(32, 32, 26, Blue);
        pen.Disc(32, 32, 19.5f, Cream, 2);
        // One line makes both hands: it bends at the centre of the dial.
        pen.Stroke("M32 20 L32 32 L41 37", 4.6f, Ink);
    });

    public static readonly Sprite Hand = new("Here", pen =>
    {
        const string outline = "M20 8 C24 5 28 8 29 13 L32 26 C35 23 39 24 40 27 C43 24 48 26 48 29 C52 27 55 30 55 34 C56 44 51 54 42 56 C31 58 25 52 19 45 L10 36 C7 32 12 28 16 31 L22 35 L17 14 C16 11 17 10 20 8Z";
        // The same outline is painted twice, Bark below and Cream above, so a dark rim stays
        // visible around the hand. The shared constant keeps the two in step.
        pen.Cut(outline, Bark, 9, 0);
        pen.Cut(outline, Cream, 2.5f, 3.4f);
    });

    public static readonly Sprite Star = new("Favourite", pen => pen.Star(32, 33, 27, Gold, 4));

    public static readonly Sprite New = new("New", pen =>
    {
        // Ten points with an inner value of 0.80 make a badge with a shallow, jagged edge, unlike
        // the Favourite star, which leaves both to their defaults.
        pen.Star(32, 32, 28, Red, 3, points: 10, inner: 0.80f);
        pen.Stroke("M32 20 L32 34", 6, White);
        pen.Disc(32, 43.5f, 3.6f, White, 0);
    });

    /// <summary>
    /// The caller's mark is painted right after the board and before the turn, so it stays level
    /// while the bar and its stripes tilt by 11 degrees about (8, 24), near the left end. Moving
    /// the call below Turn would tilt the mark as well.
    /// </summary>
    private static Sprite Clapper(string name, Action<Pen> sign) => new(name, pen =>
    {
        pen.Box(6, 26, 58, 57, 7, Plum);
        sign(pen);
        pen.Turn(-11, 8, 24);
        pen.Box(6, 13, 58, 25, 4, Ink, 2);
        pen.Cut("M16 14 L24 14 L19 24 L11 24Z", Cream, 0.5f, 0);
        pen.Cut("M33 14 L41 14 L36 24 L28 24Z", Cream, 0.5f, 0);
        pen.Cut("M50 14 L56 14 L53 24 L45 24Z", Cream, 0.5f, 0);
    });
}
