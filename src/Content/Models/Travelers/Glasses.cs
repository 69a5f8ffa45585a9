/*
 * Builds what is worn before the eyes. Each method returns a Worn that joins Socket.Eyes to a
 * callback, and the callback draws the shapes in the hues given to the method. Pairs come from a
 * loop over the sides -1 and 1: mesh.At opens a frame around one eye, and using closes it when the
 * loop body ends. Whatever joins the two sides is drawn after the loop, back in the frame of the
 * socket.
 */
using static Tindra.Content.Models.Ornaments;

namespace Tindra.Content.Models;

/// <summary>Worn before the eyes. The origin lies between them, just before the skin.</summary>
public static class Glasses
{
    public static Worn RoundGlasses(Hue frame) => new(Socket.Eyes, mesh =>
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The variable _ is a real one and holds the frame open to the end of the loop body.
            // The frame is turned, not mirrored, so x must still be multiplied by side to make the
            // arms run outward.
            using var _ = mesh.At(side * 0.108f, 0, -0.006f, turn: side * 24);
            Hoop(mesh, 0.064f, 0.0085f, frame);
            mesh.Tube(5, [new(side * 0.062f, 0.01f, 0), new(side * 0.135f, 0.02f, -0.11f)], _ => 0.0075f, _ => frame);
        }

        mesh.Tube(5, Shapes.Curve(4, new(-0.045f, 0.006f, 0.014f), new(0, 0.018f, 0.022f), new(0.045f, 0.006f, 0.014f)), _ => 0.0075f, _ => frame);
    });

    public static Worn SunGlasses(Hue frame, Hue glass) => new(Socket.Eyes, mesh =>
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(side * 0.105f, 0, 0.0f, turn: side * 24);
            mesh.Blob(new(0.074f, 0.056f, 0.016f), _ => frame, null, 14);
            // Smaller than the frame but further forward: it reaches z 0.007 + 0.015 = 0.022 where
            // the frame ends at 0.016, so a rim stays visible. Only the upper half is lightened,
            // by 0.2 at d.Y 0.5.
            mesh.Blob(new(0, 0, 0.007f), new(0.060f, 0.043f, 0.015f), d => glass.Lighter(d.Y > 0 ? 0.4f * d.Y : 0), null, 14);
            mesh.Tube(5, [new(side * 0.065f, 0.01f, 0), new(side * 0.135f, 0.02f, -0.11f)], _ => 0.009f, _ => frame);
        }

        mesh.Tube(5, [new(-0.05f, 0.008f, 0.016f), new(0, 0.014f, 0.024f), new(0.05f, 0.008f, 0.016f)], _ => 0.010f, _ => frame);
    });

    /// <summary>A sleeping mask with two closed eyes stitched on.</summary>
    public static Worn Doze(Hue silk) => new(Socket.Eyes, mesh =>
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(side * 0.098f, 0.004f, -0.004f, turn: side * 26);
            mesh.Blob(new(0.088f, 0.062f, 0.020f), d => silk.Lighter(d.Y > 0 ? 0.2f * d.Y : 0), null, 14);
            mesh.Tube(5, Shapes.Curve(6, new(-0.040f, 0.004f, 0.020f), new(0, -0.020f, 0.025f), new(0.040f, 0.004f, 0.020f)), _ => 0.0055f, _ => 0xFFF3DC);
            mesh.Tube(5, Shapes.Curve(4, new(side * 0.08f, 0, -0.01f), new(side * 0.12f, 0.01f, -0.06f), new(side * 0.15f, 0.02f, -0.14f)), _ => 0.013f, _ => silk.Darker(0.15f));
        }

        mesh.Tube(6, [new(-0.05f, 0.012f, 0.020f), new(0, 0.016f, 0.030f), new(0.05f, 0.012f, 0.020f)], _ => 0.020f, _ => silk);
    });

    /// <summary>Diving goggles: one wide glass in a soft frame.</summary>
    public static Worn Dive(Hue rubber) => new(Socket.Eyes, mesh =>
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(side * 0.096f, 0.004f, -0.002f, turn: side * 24);
            mesh.Blob(new(0.098f, 0.076f, 0.026f), _ => rubber, null, 14);
            mesh.Blob(new(0, 0, 0.013f), new(0.078f, 0.057f, 0.020f), d => ((Hue)0xA9DCEB).Lighter(d.Y > 0 ? 0.55f * d.Y : 0), null, 14);
            mesh.Tube(6, Shapes.Curve(4, new(side * 0.09f, 0, -0.01f), new(side * 0.13f, 0.01f, -0.07f), new(side * 0.155f, 0.02f, -0.15f)), _ => 0.018f, _ => rubber.Darker(0.12f));
        }

        // Each half reaches 0.098 sideways from a center at 0.096, so the two all but meet; the
        // bar covers the seam.
        mesh.Bar(new(-0.03f, 0.004f, 0.014f), new(0.03f, 0.004f, 0.014f), 0.020f, rubber);
    });

    /// <summary>One glass on a fine chain.</summary>
    public static Worn Mono() => new(Socket.Eyes, mesh =>
    {
        Hue gold = 0xEDBE68;
        // Without a loop the frame stays open to the end, so the chain hangs in the turned frame
        // too.
        using var _ = mesh.At(0.108f, 0, -0.004f, turn: 24);
        Hoop(mesh, 0.066f, 0.010f, gold);
        mesh.Tube(4, Shapes.Curve(8, new(0.06f, -0.03f, 0), new(0.10f, -0.13f, -0.01f), new(0.07f, -0.20f, -0.03f), new(0.09f, -0.26f, -0.05f)), _ => 0.0055f, _ => gold.Lighter(0.25f));
    });

    /// <summary>Glasses cut like crystals; each side shows another color.</summary>
    public static Worn Prism() => new(Socket.Eyes, mesh =>
    {
        Hue[] colors = [0xF9A3A0, 0xFDE59B, 0x9FD4EC, 0xBBB5EA, 0xB4E0A4, 0xFBC38F];
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(side * 0.106f, 0, 0, turn: side * 24);
            // The pitch points the crystal, built upright along y, to the front. The block closes
            // this inner frame before the arm is drawn.
            using (mesh.At(0, 0, -0.004f, pitch: 90))
            {
                var glass = new Vector3[3, 6];
                for (var corner = 0; corner < 6; corner++)
                {
                    // Corner 1 lies at 60 degrees: cos 0.5 and sin 0.866 put its outer point at
                    // (0.037, 0, 0.054). The third row is one point repeated, the tip.
                    var (sin, cos) = MathF.SinCos(corner * MathF.Tau / 6);
                    (glass[0, corner], glass[1, corner], glass[2, corner]) = (new(cos * 0.074f, 0, sin * 0.062f), new(cos * 0.066f, 0.018f, sin * 0.054f), new(0, 0.030f, 0));
                }

                // Beyond the pale row 0 the corner picks the hue, so colors needs an entry for
                // each of the six corners.
                mesh.Grid(glass, (row, corner) => row == 0 ? 0xFFF3DC : colors[corner], closed: true, smooth: false);
            }

            mesh.Tube(5, [new(side * 0.068f, 0.01f, 0), new(side * 0.135f, 0.02f, -0.11f)], _ => 0.009f, _ => 0xFFF3DC);
        }

        mesh.Tube(5, [new(-0.045f, 0.006f, 0.014f), new(0, 0.014f, 0.022f), new(0.045f, 0.006f, 0.014f)], _ => 0.009f, _ => 0xFFF3DC);
    });
}
