/*
 * Builds a lighthouse and a small boat out of simple shapes added to the caller's mesh builder.
 * The two methods don't depend on each other and keep nothing between calls. Glow belongs to the
 * builder and stays set until changed, so the lighthouse turns it on for the lantern glass only
 * and sets it back to 0.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>Where the land stops.</summary>
public static class Shore
{
    /// <summary>A striped tower with a lamp that turns.</summary>
    public static void Lighthouse(MeshBuilder mesh, Hue stripe)
    {
        mesh.Turned(14, false, 0.03f, new(0.62f, -0.04f, 0xB59AA6), new(0.58f, 0.16f, 0xCDC3C9), new(0.50f, 0.18f, 0xDDD3D0));
        const int bands = 6;
        // The bands run from 0.17 up to 2.03. One band's high is the next one's low, and both ask
        // Radius, so the rings meet without a step.
        for (var band = 0; band < bands; band++)
        {
            float low = 0.17f + band * 0.31f, high = low + 0.31f;
            var hue = band % 2 == 0 ? stripe : Cream;
            mesh.Turned(14, true, 0, new(Radius(low), low, hue), new(Radius(high), high, hue));
        }

        // The wall loses 0.105 of radius per unit of height, a slope of about 6 degrees, which the
        // door's pitch matches.
        using (mesh.At(0, 0.42f, 0.455f, pitch: -6))
        {
            mesh.Block(0.24f, 0.46f, 0.06f, Wood, 0.02f);
        }

        mesh.Turned(14, false, 0, new(0.30f, 2.02f, Cream.Darker(0.1f)), new(0.41f, 2.04f, Cream), new(0.41f, 2.09f, Cream), new(0, 2.10f, Cream));
        mesh.Glow = 1.4f;
        mesh.Turned(10, false, 0, new(0.20f, 2.09f, 0xFFE3A0), new(0.20f, 2.38f, 0xFFF0C4));
        mesh.Glow = 0;
        mesh.Turned(12, false, 0, new(0.21f, 2.37f, stripe.Darker(0.15f)), new(0.30f, 2.37f, stripe), new(0.20f, 2.52f, stripe.Lighter(0.1f)), new(0, 2.66f, stripe.Lighter(0.15f)));
        for (var post = 0; post < 8; post++)
        {
            var (sin, cos) = MathF.SinCos(post * MathF.Tau / 8);
            mesh.Bar(new(cos * 0.385f, 2.09f, sin * 0.385f), new(cos * 0.385f, 2.22f, sin * 0.385f), 0.012f, Iron, 4);
        }

        mesh.Lamp(0.9f, 4);

        static float Radius(float height) => 0.48f - 0.105f * height;
    }

    /// <summary>A small boat; its keel is the frame's ground.</summary>
    public static void Boat(MeshBuilder mesh, Hue paint)
    {
        const int steps = 11;
        var hull = new Vector3[steps, 7];
        for (var step = 0; step < steps; step++)
        {
            // t runs from -1 to 1 along the boat. The floor of 0.0004 keeps the ends 0.0068 wide
            // to each side instead of collapsing to a line.
            float t = step / (steps - 1f) * 2 - 1, wide = 0.34f * MathF.Sqrt(MathF.Max(0.0004f, 1 - t * t)), rise = 0.16f * t * t;
            for (var side = 0; side < 7; side++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * side / 6);
                hull[step, side] = new Vector3(cos * wide, 0.34f - 0.32f * sin + rise, t * 0.85f);
            }
        }

        mesh.Grid(hull, (_, side) => side is 0 or 5 ? Cream : paint, closed: false, smooth: false);
        var inside = new Vector3[steps, 7];
        for (var step = 0; step < steps; step++)
        {
            for (var side = 0; side < 7; side++)
            {
                // Reading the sides backwards flips the winding, so these faces look inward.
                inside[step, side] = hull[step, 6 - side] * new Vector3(0.9f, 1, 0.95f) + new Vector3(0, 0.02f, 0);
            }
        }

        mesh.Grid(inside, (_, _) => WoodLight, closed: false, smooth: false);
        foreach (var z in (ReadOnlySpan<float>)[-0.32f, 0.26f])
        {
            mesh.Block(new(0, 0.27f, z), 0.56f, 0.035f, 0.15f, Wood, 0.010f);
        }
    }
}
