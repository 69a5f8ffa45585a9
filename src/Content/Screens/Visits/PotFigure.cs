/*
 * Draws the pot and makes the short films that bring it to life. Make builds a tree of named
 * parts; Idles, Wakes, Hopes and Eats set key frames for those parts by name, and Film joins a
 * clip with its sounds into a player. A part renamed in Make must be renamed in the clips as well.
 * Idles and Eats also move parts, so they need the size that Make was given. Wakes and Eats end
 * with the lid shut, Hopes with the eye open, and Idles touches neither, so the face stays as the
 * last film left it.
 */
using Tindra.Content.Icons;
using Tindra.Content.Sounds;
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Screens.Visits;

/// <summary>The pot itself: it sleeps, opens one eye, eats a chip of moon, and thinks. It stands on the page and once more among its cards.</summary>
internal static class PotFigure
{
    private static readonly Color Clay = Hues.Blue;

    private static readonly Sprite Body = new("Pot body", static pen =>
    {
        pen.Cut("M11 24 C3 42 13 60 32 60 C51 60 61 42 53 24Z", Clay, 3, 3.4f);
        // Ribs: it has been a pumpkin once.
        pen.Stroke("M21 30 C16 41 19 52 26 58 M43 30 C48 41 45 52 38 58", 1.6f, Clay.Darker(0.13f));
        pen.Box(7, 16, 57, 28, 5, Clay.Lighter(0.2f));
        pen.Star(32, 51, 5.5f, Gold, 1.2f);
    });

    private static readonly Sprite Shade = new("Pot shade", static pen => pen.Oval(9, 26, 55, 38, Ink.WithAlpha(0.2f), 0));

    private static readonly Sprite Shut = new("Shut eye", static pen => pen.Stroke("M14 26 C20 42 44 42 50 26", 9, Ink));

    private static readonly Sprite Open = new("Open eye", static pen =>
    {
        pen.Disc(32, 32, 27, White, 0);
        pen.Disc(35, 33, 17, Ink, 0);
        pen.Disc(41, 26, 6, White, 0);
    });

    private static readonly Sprite Mouth = new("Mouth", static pen => pen.Oval(12, 12, 52, 52, Ink, 0));

    /// <param name="size">Of the pot; steam and moon reach above it.</param>
    public static Group Make(float size)
    {
        var unit = size / Sprite.IconField;
        // Belly holds body, eyes and mouth, so squashing it takes them along while shade, steam,
        // chip and thoughts keep their shape. The left eye has no name, and no film opens it. On
        // the right, Lid and Eye are two pictures at nearly the same spot, and the films scale one
        // to 0 as the other comes. Chip, Eye, Mouth and the thoughts start at scale 0, out of
        // sight until a film raises them.
        return Element(new Group(),
            Icon(Shade, size).At(0, -size * 0.44f),
            Bubble(Hues.Plum, 11, "Steam 1", -7, 26),
            Bubble(Pink, 8, "Steam 2", 6, 33),
            Icon(Things.Moon, size * 0.3f).Named("Chip").Sized(size * 0.3f, size * 0.3f).At(-size, size * 0.9f).Scaled(0),
            Element(new Group(),
                Icon(Body, size),
                Icon(Shut, 10 * unit).At(-10 * unit, -5 * unit),
                Element(new Group(), Icon(Shut, 10 * unit)).Sized(10 * unit, 10 * unit).Named("Lid").At(10 * unit, -5 * unit),
                Icon(Open, 11 * unit).Named("Eye").At(10 * unit, -4.5f * unit).Scaled(0),
                Icon(Mouth, 8 * unit).Named("Mouth").At(0, -11 * unit).Scaled(0)).Sized(size, size).Named("Belly"),
            Bubble(White, 5, "Thought 1", 24, 20, shown: false),
            Bubble(White, 7, "Thought 2", 30, 28, shown: false),
            Bubble(White, 10, "Thought 3", 39, 38, shown: false)).Sized(size, size).Named("Pot");

        Image Bubble(Color color, float width, string name, float x, float y, bool shown = true) =>
            Icon(new Sprite(name, pen => pen.Disc(32, 32, 28, color, 7)), width * unit).Named(name).At(x * unit, y * unit).Scaled(shown ? 1 : 0);
    }

    /// <summary>It breathes, and now and then something rises from it.</summary>
    public static FilmPlayer Idles(SceneObject pot, float size)
    {
        var unit = size / Sprite.IconField;
        // Both puffs of steam jump back to the bottom when the loop restarts; their scale is 0 at
        // second 0 and at 3.2, which hides the jump. Steam 2 also waits until second 1, so the two
        // don't rise together. Belly starts and ends at 1 for the same smooth join.
        return Film(pot, loops: true, new NodeClip(3.2, loops: true)
            .Move("Belly", Channel.LocalScale, (0, 1), (1.6, (1.025f, 0.975f, 1f)), (3.2, 1))
            .Move("Steam 1", Channel.AnchoredPosition, (0, (-7 * unit, 24 * unit)), (3.2, (-9 * unit, 46 * unit)))
            .Move("Steam 1", Channel.LocalScale, (0, 0), (0.5, 1), (2.2, 1), (3.2, 0))
            .Move("Steam 2", Channel.AnchoredPosition, (0, (6 * unit, 24 * unit)), (1, (6 * unit, 24 * unit)), (3.2, (9 * unit, 43 * unit)))
            .Move("Steam 2", Channel.LocalScale, (0, 0), (1, 0), (1.5, 1), (2.7, 1), (3.2, 0)));
    }

    /// <summary>It hops up, as somebody who has not been asleep at all.</summary>
    public static FilmPlayer Wakes(SceneObject pot) => Film(pot, loops: false, new NodeClip(0.5)
        .Move("Lid", Channel.LocalScale, (0, 1), (0.5, 1))
        .Move("Eye", Channel.LocalScale, (0, 0), (0.5, 0))
        .Move("Belly", Channel.LocalScale, (0, (1.12f, 0.8f, 1f)), (0.2, (0.95f, 1.08f, 1f)), (0.36, (1.03f, 0.97f, 1f)), (0.5, 1)), (0, "Steam"));

    /// <summary>One eye: moon?</summary>
    public static FilmPlayer Hopes(SceneObject pot) => Film(pot, loops: false, new NodeClip(0.7)
        .Move("Lid", Channel.LocalScale, (0, 1), (0.08, 0), (0.7, 0))
        .Move("Eye", Channel.LocalScale, (0, (1f, 0f, 1f)), (0.18, 1), (0.7, 1)), (0, "Switch"));

    /// <summary>A chip of moon comes, is eaten, and thought about.</summary>
    public static FilmPlayer Eats(SceneObject pot, float size) => Film(pot, loops: false, new NodeClip(3.4)
        .Move("Lid", Channel.LocalScale, (0, 0), (1.2, 0), (1.3, 1), (3.4, 1))
        .Move("Eye", Channel.LocalScale, (0, (1f, 0f, 1f)), (0.15, 1), (1.1, 1), (1.24, (1f, 0f, 1f)), (1.25, 0), (3.4, 0))
        .Move("Chip", Channel.LocalScale, (0, 0), (0.2, 1), (0.85, 1), (1, 0.35f), (1.02, 0), (3.4, 0))
        .Move("Chip", Channel.AnchoredPosition, (0, (-size * 0.9f, size * 0.75f)), (0.5, (-size * 0.4f, size * 0.95f)), (1, (0f, size * 0.3f)), (3.4, (0f, size * 0.3f)))
        .Move("Mouth", Channel.LocalScale, (0, 0), (0.5, 0), (0.9, 1.2), (1.15, 0.4f), (1.35, 0.9f), (1.55, 0.4f), (1.75, 0.8f), (1.9, 0), (3.4, 0))
        .Move("Belly", Channel.LocalScale, (0, 1), (0.95, 1), (1.1, (1.08f, 0.9f, 1f)), (1.35, 1), (2.9, 1), (3.1, (1.1f, 0.84f, 1f)), (3.25, (0.93f, 1.12f, 1f)), (3.4, 1))
        .Move("Belly", Channel.LocalEuler, (0, 0), (1.9, 0), (2.15, (0f, 0f, 4f)), (2.5, (0f, 0f, -4f)), (2.85, 0), (3.4, 0))
        .Move("Thought 1", Channel.LocalScale, (0, 0), (1.8, 0), (1.95, 1), (2.8, 1), (2.95, 0), (3.4, 0))
        .Move("Thought 2", Channel.LocalScale, (0, 0), (2.05, 0), (2.2, 1), (2.8, 1), (2.95, 0), (3.4, 0))
        .Move("Thought 3", Channel.LocalScale, (0, 0), (2.3, 0), (2.45, 1), (2.8, 1), (2.95, 0), (3.4, 0)), (0.75, "Gulp"), (3.1, "Steam"));

    /// <summary>
    /// Sound times are seconds from the start of the film and have to be kept in step with the key
    /// frames by hand: Eats has its Gulp at 0.75, while the mouth is opening, and its Steam at 3.1,
    /// when the belly is squashed to 0.84. Without sounds, as in Idles, the track stays empty.
    /// </summary>
    private static FilmPlayer Film(SceneObject pot, bool loops, NodeClip clip, params ReadOnlySpan<(double At, string Sound)> sounds)
    {
        var heard = new SoundTrack();
        foreach (var (at, sound) in sounds)
        {
            heard.Play(at, Heard.As(sound));
        }

        // The clip has a loops setting of its own, which should agree with this one: Idles sets
        // both, the other films neither.
        var player = new FilmPlayer { Film = new Film(new ClipTrack("Pot", pot).Play(0, clip), heard), Loop = loops };
        // Several players hang under one pot with the same name, so they are told apart by the
        // returned reference and not by looking for Sequence.
        pot.Add(new SceneObject("Sequence", player));
        return player;
    }

    /// <summary>
    /// Sets the resting scale, equal on all axes, and hands the part back in its own type so that
    /// further calls can follow. A clip that moves LocalScale writes over it: Mouth rests at 0 and
    /// reaches 1.2 in Eats.
    /// </summary>
    private static T Scaled<T>(this T part, float scale) where T : Component
    {
        part.Object.LocalScale = new Vector3(scale);
        return part;
    }
}
