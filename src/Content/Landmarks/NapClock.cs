/*
 * Describes a sleeping clock on a pillow with a nightcap on its head. Build makes the pillow the
 * body and the clock and the cap parts of their own, placed at Pillow and Top. Lives gives them a
 * looping clip for the breathing, written as small offsets to "Clock" and "Cap", and a film that
 * brings "Clock stand" and "Cap stand" to their places. The film ends on the same Pillow and Top
 * that Build uses, so what arrives is where the model stands.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Landmarks;

/// <summary>It only runs while nobody looks.</summary>
internal static class NapClock
{
    public static readonly Landmark Facts = new(5, "Nap clock", "Landmark_05_Clock", new(-16, -1, -12)) { Model = new(Build), SeenFrom = [(1, -8.4f, -1.5f), (1, -4, -10)], Lives = Lives };

    private const string Clock = "Clock", Cap = "Cap";
    private static readonly Hue Blue = 0x7F9FD0, Ink = 0x5E4D52;
    private static readonly Vector3 Pillow = new(0, 0.95f, 0), Top = new(0, 5.15f, 0.1f), Lamp = new(2.5f, 0.75f, -1.3f);

    private static PlaceModel Build() => new Islet(35)
        .Body(static mesh =>
        {
            // A pillow has four corners and no edge.
            mesh.Blob(new(0, 0.62f, 0.1f), new(2.75f, 0.7f, 2.0f), static d => ((Hue)0xF4F1F6).Lighter(MathF.Max(0, d.Y) * 0.6f), static d => new Vector3(Square(d.X), d.Y * (1 - 0.45f * MathF.Abs(d.X * d.Z)), Square(d.Z)), 24);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                mesh.Blob(new(side * 2.5f, 0.6f, -1.55f), new(0.24f, 0.2f, 0.24f), static _ => 0xF08E78, null, 8);
            }

            // Taking the lamp's own height of 0.75 away puts its foot on the ground, right below
            // the light. Move Lamp sideways and the foot follows; change its height and this
            // number has to change too.
            using var light = mesh.At(Lamp - new Vector3(0, 0.75f, 0));
            mesh.Turned(10, false, 0, new(0.5f, 0, Wood), new(0.45f, 0.16f, WoodLight), new(0.12f, 0.2f, Wood), new(0.1f, 0.45f, Wood), new(0, 0.46f, Wood));
        })
        .Part(Clock, Pillow, static mesh =>
        {
            // The middle is 2.1 up but the widest ring measures 2.32, so the lower rim sinks about
            // 0.2 below the part's origin and into the pillow.
            using var upright = mesh.At(0, 2.1f, 0, pitch: -7);
            using (mesh.At(Vector3.Zero, pitch: -90))
            {
                // Turned on its side: the face looks to the front.
                mesh.Turned(30, true, 0, new(0, -0.85f, Blue.Darker(0.2f)), new(1.75f, -0.75f, Blue.Darker(0.15f)), new(2.28f, -0.2f, Blue), new(2.32f, 0.25f, Blue.Lighter(0.15f)), new(2.05f, 0.66f, Blue.Lighter(0.3f)), new(1.9f, 0.62f, Cream));
                // By night it can be read all the same.
                mesh.Glow = 0.55f;
                // Glow stays on the mesh until it is set again. Without the 0 after this line, the
                // hour marks and the face would shine as well.
                mesh.Turned(30, true, 0, new(1.9f, 0.62f, Cream), new(0, 0.7f, 0xFFFAEE));
                mesh.Glow = 0;
            }

            for (var hour = 0; hour < 12; hour++)
            {
                // Sine goes to x and cosine to y, so hour 0 is at the top and hour 3 at x 1.62, to
                // the right. Hours 0, 3, 6 and 9 get the bigger dots.
                var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
                mesh.Blob(new(sin * 1.62f, cos * 1.62f, -0.68f), new(hour % 3 == 0 ? 0.13f : 0.07f), static _ => 0xF08E78, null, 8);
            }

            // Closed eyes, warm cheeks.
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                mesh.Tube(6, Shapes.Curve(8, new(side * 0.36f, 0.3f, -0.76f), new(side * 0.66f, 0.1f, -0.78f), new(side * 0.96f, 0.3f, -0.74f)), static _ => 0.055f, static _ => Ink);
                mesh.Blob(new(side * 1.02f, -0.22f, -0.7f), new(0.25f, 0.15f, 0.06f), static _ => 0xFFB7AE, null, 10);
            }

            // Somebody looks, so the hand stands still.
            mesh.Bar(new(0, 0, -0.84f), new(0.72f, 1.02f, -0.78f), 0.06f, 0xE07F6C, 6);
            mesh.Ball(new(0, 0, -0.84f), 0.14f, 0xE07F6C, 10);
            mesh.Tube(6, Shapes.Curve(6, new(-0.2f, -0.62f, -0.74f), new(0, -0.74f, -0.75f), new(0.2f, -0.62f, -0.74f)), static _ => 0.045f, static _ => Ink);
        })
        .Part(Cap, Top, static mesh =>
        {
            // The radius shrinks from 1.6 at the head to 0.1 at the tip. The stripes come from the
            // whole part of t * 8.5, which runs from 0 to 8: even ones are coloured, odd ones
            // cream, so both ends are coloured and the last stripe is half as long.
            mesh.Tube(12, Shapes.Curve(14, new(0, -0.55f, 0), new(0.1f, 0.75f, 0), new(0.9f, 1.9f, 0), new(2.0f, 1.7f, -0.1f), new(2.55f, 0.5f, -0.2f)), static t => 1.5f * MathF.Pow(1 - t, 0.9f) + 0.1f, static t => (int)(t * 8.5f) % 2 == 0 ? 0xF08E78 : Cream);
            // Wider than the cap and than the head in it: neither comes through.
            mesh.Turned(24, true, 0, new(1.5f, -0.86f, Cream), new(1.98f, -0.6f, 0xFFFAEE), new(1.96f, -0.3f, 0xFFFAEE), new(1.6f, -0.08f, Cream), new(1.1f, -0.04f, Cream));

            mesh.Ball(new(2.6f, 0.25f, -0.2f), 0.42f, 0xFFFAEE, 12);
        })
        .Light(Lamp)
        .Build(2.9f, 0xFFFFFF, 0xC9B7F0);

    private static void Lives(LandmarkFrame clock)
    {
        // The cap is not a child of the clock here, so it has to breathe along. At 2.1 the clock
        // is 1.035 times as tall, which lifts its top of about 4.4 by 0.15, just what the cap is
        // raised. First and last keys agree, so the loop has no seam.
        clock.Goes(new NodeClip(4.8, loops: true)
            .Move(Clock, Channel.LocalScale, (0, 1), (2.1, (1.025f, 1.035f, 1.02f)), (4.8, 1))
            .Move(Cap, Channel.LocalPosition, (0, 0), (2.1, (0f, 0.15f, 0f)), (4.8, 0))
            .Move(Cap, Channel.LocalEuler, (0, (0f, 0f, 2.5f)), (2.4, (0f, 0f, -3f)), (4.8, (0f, 0f, 2.5f))));
        // It rolls in, too tired to aim, finds the pillow and is gone.
        const string body = "Clock stand", cap = "Cap stand";
        Vector3 far = Pillow + new Vector3(13, 1.2f, 0), over = Top + new Vector3(-1, 9, 0);
        // Order matters: the clock lies still at 5.9, and only then does the cap begin to fall. It
        // lands at 7.1, together with the stars, a little below Top, springs up and rests at 7.7.
        clock.Comes(clock.Film(new View(new Vector3(-5, 6.5f, -18), new Vector3(0, 2.9f, 0), 38), 8.6, Lamp)
            .Move(body, Channel.LocalPosition, (0, far), (3.2, far), (4.6, Pillow + new Vector3(1.2f, 0.9f, 0)), (5, Pillow + new Vector3(0, -0.2f, 0)), (5.4, Pillow + new Vector3(0, 0.2f, 0)), (5.8, Pillow), (11.6, Pillow))
            .Move(body, Channel.LocalEuler, (0, (0f, 0f, -400f)), (3.2, (0f, 0f, -400f)), (4.7, (0f, 0f, -20f)), (5.3, (0f, 0f, 7f)), (5.9, 0), (11.6, 0))
            .Move(cap, Channel.LocalPosition, (0, over), (5.9, over), (7.1, Top - new Vector3(0, 0.15f, 0)), (7.4, Top + new Vector3(0, 0.12f, 0)), (7.7, Top), (11.6, Top))
            .Stars(7.1, Top));
    }

    /// <summary>
    /// Pushes a direction outwards to make a round thing squarer: 0 and 1 stay, 0.5 becomes about
    /// 0.65. The sign is put back afterwards, because a negative number to this power is NaN.
    /// </summary>
    private static float Square(float side) => MathF.Sign(side) * MathF.Pow(MathF.Abs(side), 0.62f);
}
