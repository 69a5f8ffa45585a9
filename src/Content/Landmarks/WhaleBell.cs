/*
 * Describes a bell that hangs under a roof shaped like a whale's tail, with a guest who comes to
 * ring it. Build sets up the stone, the posts and the beam as the body, and mallet, tail and bell
 * as parts. Lives lets the bell swing in a loop, prepares the guest and his jumps, and hands him
 * over together with the names of bell and mallet. The film at the end moves the "stand" names, so
 * the swinging of "Bell" is left alone.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;
using Tindra.Content.Sounds;
using static Tindra.Content.Models.Timber;
using static UpperBodyAction;

namespace Tindra.Content.Landmarks;

/// <summary>Ring once. The whale is a good listener.</summary>
internal static class WhaleBell
{
    /// <summary>
    /// This is set before Skin, Hook and the other fields below, since static fields are filled
    /// from top to bottom. Build and Lives are therefore handed over as methods; run from here,
    /// they would find those fields still zero.
    /// </summary>
    public static readonly Landmark Facts = new(2, "Whale bell", "Landmark_02_Bell", new(15, -2, -14)) { Model = new(Build), SeenFrom = [(1, 7.6f, -5.8f), (1, 7.6f, -3.6f)], Lives = Lives };

    private const string Bell = "Bell", Tail = "Tail", Mallet = "Mallet";
    private static readonly Hue Skin = 0x7FB2DC, Brass = 0xEDBE68;
    /// <summary>
    /// Hook has the height of the beam, 5.1, and the bell is drawn downwards from there. That makes
    /// the beam the point it swings around.
    /// </summary>
    private static readonly Vector3 Hook = new(0, 5.1f, 0), Roof = new(0, 5.2f, 0.1f), Lamp = new(-2.0f, 2.7f, -0.5f);

    private static PlaceModel Build() => new Islet(32)
        .Body(static mesh =>
        {
            mesh.Turned(14, false, 0.03f, new(2.9f, -0.1f, 0xB59AA6), new(2.85f, 0.16f, 0xCDC3C9), new(2.7f, 0.22f, 0xDED5D8), new(0, 0.24f, 0xDED5D8));
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                mesh.Bar(new(side * 2.15f, 0, 0), new(side * 1.5f, 5.2f, 0), 0.26f, Wood, 8);
                using (mesh.At(side * 2.1f, 0, 0))
                {
                    mesh.Turned(8, false, 0, new(0.46f, 0.2f, WoodDark), new(0.4f, 0.62f, WoodDark.Lighter(0.15f)), new(0, 0.64f, WoodDark));
                }

                mesh.Bar(new(side * 1.95f, 1.5f, 0), new(side * 1.25f, 0.2f, 0.9f), 0.13f, WoodDark, 6);
            }

            mesh.Bar(new(-1.75f, 5.1f, 0), new(1.75f, 5.1f, 0), 0.2f, WoodLight, 8);
            mesh.Bar(new(-1.75f, 2.95f, 0), new(-2.0f, 2.95f, -0.5f), 0.05f, Iron, 4);
        })
        .Part(Mallet, new(2.5f, 0.2f, -1), static mesh =>
        {
            // It waits against a post.
            mesh.Bar(Vector3.Zero, new(-0.35f, 1.7f, 0.55f), 0.07f, WoodLight, 6);
            mesh.Bar(new(-0.65f, 1.75f, 0.4f), new(-0.05f, 1.75f, 0.7f), 0.2f, 0xE07F6C, 8);
        })
        .Part(Tail, Roof, static mesh =>
        {
            // It stands up like the tail of a whale that dives.
            mesh.Turned(14, true, 0, new(0.9f, -0.25f, Skin.Darker(0.12f)), new(0.62f, 0.25f, Skin), new(0.36f, 0.95f, Skin.Lighter(0.1f)), new(0, 1.1f, Skin));
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                // In the shape below, side * d.X is -1 at the root and 1 at the tip on either
                // side, so one formula serves both halves. The height factor falls from 2 at the
                // root to 0.5 at the tip. The sine lifts the fin by 0 at the root, by 0.75 a
                // little past the middle and by only about 0.39 at the tip, which makes it droop.
                using var _ = mesh.At(side * 0.1f, 1.0f, 0, roll: side * 9);
                // Broad where it begins, and its tip leans back down.
                mesh.Blob(new(1.35f, 0.42f, 0.2f), d => Skin.Lighter(0.05f + MathF.Max(0, d.Y) * 0.25f), d => new Vector3(d.X + side * 0.9f, d.Y * (1.25f - 0.75f * side * d.X) + 0.75f * MathF.Sin(1.3f * (1 + side * d.X)), d.Z), 20);
            }
        }, shades: false)
        .Part(Bell, Hook, static mesh =>
        {
            mesh.Bar(new(0, 0, 0), new(0, -0.4f, 0), 0.12f, Iron, 6);
            mesh.Turned(20, true, 0, new(0.9f, -2.75f, 0x9A7440), new(1.42f, -2.95f, Brass.Darker(0.1f)), new(1.46f, -2.75f, Brass.Lighter(0.35f)), new(1.12f, -2.2f, Brass), new(0.9f, -1.3f, Brass.Lighter(0.1f)), new(0.7f, -0.7f, Brass.Lighter(0.25f)), new(0.24f, -0.4f, Brass.Lighter(0.3f)), new(0, -0.38f, Brass));
            mesh.Turned(20, true, 0, new(1.03f, -2.05f, 0xE07F6C), new(1.05f, -1.95f, 0xE07F6C), new(1.01f, -1.85f, 0xE07F6C));
            mesh.Ball(new(0, -3.05f, 0), 0.32f, Iron, 10);
        })
        .Light(Lamp)
        .Build(2.9f, 0xFFFFFF, 0xC9B7F0);

    private static void Lives(LandmarkFrame bell)
    {
        bell.Goes(new NodeClip(8.4, loops: true)
            .Move(Bell, Channel.LocalEuler, (0, 0), (1.4, (0f, 0f, 7f)), (4.2, (0f, 0f, -7f)), (7.0, (0f, 0f, 5f)), (8.4, 0)));

        // Somebody hops over from the camp, borrows the mallet, and listens for a while.
        var guest = Spots.Stand(bell.From(1, 6.6f, -9.5f), 100, Likes.Music, Spots.Do(Jumping, 1.6f), Spots.Do(Greeting), Spots.Do(Observing, 7), Spots.Do(FlyingEnd, 1.4f), Spots.Do(Cheering));
        // The height 0.24 is the top of the stone, so the guest lands on it and not in it. The way
        // back ends at the position the guest has now, where Stand has put him.
        Spots.Jump(guest, new Vector3(-0.9f, 0.24f, -1.9f), 25, height: 5);
        Spots.Land(guest, guest.Object.LocalPosition, height: 5);
        bell.Rings(Bell, Mallet, guest);
        bell.Offers(1, 1, guest);

        // A tail comes up out of the clouds, waves, and stays for a roof. Under it hangs the bell, and it is rung once.
        const string tail = "Tail stand", hung = "Bell stand";
        // The tail waits 12 below its place until 2.8, shoots 1.6 too high at 4.2 and sinks onto
        // the posts at 5.2. The bell grows from 5.4, once there is a roof to hang under, and sound
        // and stars share the 7 so that the ring is seen and heard at once.
        bell.Comes(bell.Film(new View(new Vector3(6, 6.5f, -17), new Vector3(0, 3.2f, 0), 37), 8.2, Lamp)
            .Move(tail, Channel.LocalPosition, (0, Roof - new Vector3(0, 12, 5)), (2.8, Roof - new Vector3(0, 12, 5)), (4.2, Roof + new Vector3(0, 1.6f, -1)), (5.2, Roof), (11.2, Roof))
            .Move(tail, Channel.LocalEuler, (0, (-40f, 0f, 0f)), (3.4, (-40f, 0f, 0f)), (4.3, (26f, 0f, 0f)), (4.9, (-14f, 0f, 0f)), (5.5, 0), (11.2, 0))
            .Grow(hung, 5.4)
            .Add(new SoundTrack().Play(7, Heard.As("Bell")))
            .Stars(7, new Vector3(0, 3, -1)));
    }
}
