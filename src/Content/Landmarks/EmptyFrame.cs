/*
 * Models a golden picture frame on an easel with a cloud behind it, and tells how the cloud drifts
 * and how the frame drops in and is put straight. Frame and cloud are parts of their own around
 * the same middle. The drift moves the cloud itself, and the film only its stand, so neither
 * undoes the other.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Landmarks;

/// <summary>Everything looks right in it.</summary>
internal static class EmptyFrame
{
    public static readonly Landmark Facts = new(4, "Empty frame", "Landmark_04_Frame", new(35.5f, 1.5f, 32)) { Model = new(Build), SeenFrom = [(3, 9.5f, 3), (3, 10, 0.6f)], Lives = Lives };

    private const string Frame = "Frame", Sight = "Sight";
    /// <summary>
    /// Half reaches from the middle of the frame to the middle of each bar. With bars 0.75 thick,
    /// the opening ends at 2.65 - 0.375 = 2.275.
    /// </summary>
    private const float Half = 2.65f, Middle = 3.9f;
    private static readonly Hue Gold = 0xEDBE68;
    private static readonly Vector3 Lamp = new(0, 7.15f, -0.85f);

    private static PlaceModel Build() => new Islet(34)
        .Body(static mesh =>
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                mesh.Bar(new(side * 2.2f, 0, -0.9f), new(side * 1.9f, 1.45f, 0), 0.15f, WoodDark, 6);
                mesh.Bar(new(side * 2.2f, 0, 1.3f), new(side * 1.7f, 4.4f, 0.2f), 0.13f, WoodDark, 6);
            }

            // The frame's lower edge is at 3.9 - 2.65 - 0.375 = 0.875, so it sinks a little into
            // this ledge and seems to rest on it.
            mesh.Block(new(0, 0.95f, -0.2f), 5.2f, 0.24f, 0.5f, Wood, 0.05f);
            // A stool for whoever wants to be in the picture.
            using var stool = mesh.At(0, 0, -1.9f, scale: 1.7f);
            // The stool's place and scale last to the end of this function, so whatever belongs to
            // the easel has to be drawn before it.
            Furniture.Stool(mesh, 0xE07F6C);
        })
        .Part(Frame, new Vector3(0, Middle, 0), static mesh =>
        {
            foreach (var (x, y, wide, high) in ((float, float, float, float)[])[(0, Half, 6.1f, 0.75f), (0, -Half, 6.1f, 0.75f), (Half, 0, 0.75f, 4.6f), (-Half, 0, 0.75f, 4.6f)])
            {
                mesh.Block(new(x, y, 0), wide, high, 0.5f, Gold, 0.12f);
                // A lighter strip near the inner edge, 0.13 further to the front. Comparing the
                // sides tells lying bars from upright ones: 6.1 by 0.75 gets a strip of 4.9 by
                // 0.16, and 0.75 by 4.6 the reverse.
                mesh.Block(new(x * 0.9f, y * 0.9f, -0.13f), wide > high ? 4.9f : 0.16f, wide > high ? 0.16f : 4.9f, 0.5f, Gold.Lighter(0.4f), 0.04f);
            }

            foreach (var (x, y) in ((float, float)[])[(1, 1), (1, -1), (-1, 1), (-1, -1)])
            {
                mesh.Blob(new(x * Half, y * Half, -0.2f), new(0.6f, 0.6f, 0.32f), static d => Gold.Lighter(0.1f + 0.3f * MathF.Max(0, d.Y)), null, 12);
                mesh.Blob(new(x * Half, y * Half, -0.5f), new(0.2f, 0.2f, 0.12f), static _ => 0xE07F6C, null, 8);
            }

            // Above it a small lamp on an arm, as pictures have.
            mesh.Tube(6, Shapes.Curve(8, new(0, 2.9f, 0), new(0, 3.6f, -0.2f), new(0, 3.45f, -0.85f)), static _ => 0.06f, static _ => Iron);
            // Measured from the frame's middle, so it hangs at 3.9 + 3.38 = 7.28. Lamp is measured
            // from the ground, at 7.15 just below; move both together.
            mesh.Bar(new(-0.75f, 3.38f, -0.85f), new(0.75f, 3.38f, -0.85f), 0.16f, 0xC99A4E, 8);
        })
        .Part(Sight, new Vector3(0, Middle, 0.1f), static mesh =>
        {
            foreach (var (x, y, size) in ((float, float, float)[])[(0, 0, 0.42f), (0.45f, -0.08f, 0.32f), (-0.45f, -0.06f, 0.34f), (0.2f, 0.24f, 0.3f)])
            {
                mesh.Blob(new(x, y, 0), new(size, size * 0.85f, size * 0.5f), static d => ((Hue)0xF4F1F6).Lighter(MathF.Max(0, d.Y) * 0.5f), null, 12);
            }
        }, shades: false)
        .Light(Lamp)
        .Build(2.4f, 0xFFFFFF, 0xFFE08A);

    /// <summary>
    /// The cloud drifts 1.5 to either side, which keeps its middle within the opening, and ends
    /// where it began so the loop doesn't jump.
    /// </summary>
    private static void Lives(LandmarkFrame frame)
    {
        // Whatever drifts by stays a while.
        frame.Goes(new NodeClip(26, loops: true)
            .Move(Sight, Channel.LocalPosition, (0, (-1.5f, 0.4f, 0f)), (9, (0.2f, 0.9f, 0f)), (14, (1.5f, 0.5f, 0f)), (20, (0.1f, 0.1f, 0f)), (26, (-1.5f, 0.4f, 0f)))
            .Move(Sight, Channel.LocalScale, (0, 1), (6, (1.08f, 0.95f, 1f)), (13, 1), (19, (1.06f, 0.96f, 1f)), (26, 1)));

        // It hangs crooked. One nudge, and the world is right.
        const string stand = "Frame stand";
        // Rest must stay the point at which the Frame part is built, since the film leaves the
        // frame there.
        Vector3 rest = new(0, Middle, 0), high = rest + new Vector3(0, 13, 0);
        // The frame falls from 3.2 on, dips 0.12 too low at 4.5, bounces and lies still at 5.1,
        // but 12 degrees askew. The nudge after 6 swings it to -3 and then to 0 at 6.9. Only then,
        // at 7, does the cloud grow, and the lamp follows at 8.
        frame.Comes(frame.Film(new View(new Vector3(5, 7, -18), new Vector3(0, 3.6f, 0), 37), 8, Lamp)
            .Move(stand, Channel.LocalPosition, (0, high), (3.2, high), (4.5, rest - new Vector3(0, 0.12f, 0)), (4.8, rest + new Vector3(0, 0.25f, 0)), (5.1, rest), (11, rest))
            .Move(stand, Channel.LocalEuler, (0, (0f, 0f, 60f)), (3.2, (0f, 0f, 60f)), (4.5, (0f, 0f, 13f)), (6, (0f, 0f, 12f)), (6.5, (0f, 0f, -3f)), (6.9, 0), (11, 0))
            .Grow(LandmarkFrame.Stand(Sight), 7)
            .Stars(6.6, new Vector3(0, Middle, -0.5f)));
    }
}
