/*
 * Makes small signs, some cut from an outline and some put together from blocks and bars. An
 * outline is a function from an angle to a point around the middle; Round makes one from a radius,
 * and Cut samples it, stands it up and lifts it by half its size. Coin, Ticket and Letter set a
 * smaller sign in front of a larger body, so their offsets have to allow for that lift.
 */
namespace Tindra.Content.Models;

/// <summary>What the counters count, and other small signs, as things. They stand upright on their lowest point and face +z.</summary>
public static class Tokens
{
    public static void Heart(MeshBuilder mesh, float size = 0.3f) => Cut(mesh, size, 0xF2677C, 0xD94F68, static angle =>
    {
        var (sin, cos) = MathF.SinCos(angle);
        // The added 2 brings the curve nearer to its middle: at half a turn the sum is -13 - 5 + 2
        // - 1 + 2 = -15, so the tip ends 15/32 below it, close to the half that Cut lifts by.
        return new Vector2(16 * sin * sin * sin, 13 * cos - 5 * MathF.Cos(2 * angle) - 2 * MathF.Cos(3 * angle) - MathF.Cos(4 * angle) + 2) / 32;
    });

    public static void Coin(MeshBuilder mesh, float size = 0.3f)
    {
        Cut(mesh, size, 0xFFD25E, 0xF0A63C, Round(static _ => 0.5f));
        // Cut lifts the star by half of 0.58, so 0.21 + 0.29 = 0.5 puts its middle on that of the
        // coin.
        using var _ = mesh.At(0, size * 0.21f, size * 0.11f);
        // The radius swings between 0.22 and 0.50 five times a turn, which gives five points, the
        // first straight up.
        Cut(mesh, size * 0.58f, 0xFFF3C4, 0xF5B850, Round(static angle => 0.36f + 0.14f * MathF.Cos(5 * angle)));
    }

    public static void Ticket(MeshBuilder mesh, float size = 0.5f)
    {
        using (mesh.At(0, size * 0.28f, 0))
        {
            mesh.Block(size, size * 0.56f, size * 0.08f, 0xF08E78, 0.02f);
            mesh.Block(size * 0.84f, size * 0.40f, size * 0.09f, 0xFFE9DC, 0.01f);
        }

        using var _ = mesh.At(0, size * 0.13f, size * 0.04f);
        Cut(mesh, size * 0.3f, 0xF08E78, 0xE07F6C, Round(static angle => 0.36f + 0.14f * MathF.Cos(5 * angle)));
    }

    public static void Letter(MeshBuilder mesh, float size = 0.5f)
    {
        using (mesh.At(0, size * 0.34f, 0))
        {
            mesh.Block(size, size * 0.68f, size * 0.07f, 0xFFF6E6, 0.02f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Bar(new(side * size * 0.47f, size * 0.31f, size * 0.04f), new(0, -size * 0.02f, size * 0.05f), size * 0.018f, 0xDDB389);
            }
        }

        using var _ = mesh.At(0, size * 0.22f, size * 0.05f);
        Heart(mesh, size * 0.22f);
    }

    /// <summary>Wood and brass, its lid a little open.</summary>
    public static void Chest(MeshBuilder mesh, float size = 0.5f)
    {
        using var _ = mesh.At(0, 0, 0, scale: size);
        mesh.Block(new(0, 0.26f, 0), 1, 0.52f, 0.64f, 0xB98363, 0.04f);
        foreach (var x in (ReadOnlySpan<float>)[-0.34f, 0.34f])
        {
            mesh.Block(new(x, 0.26f, 0), 0.10f, 0.54f, 0.66f, 0xF5CB5C, 0.01f);
        }

        // Glow stays set on the builder, so it goes back to 0 before the lid is built.
        mesh.Glow = 1.2f;
        mesh.Block(new(0, 0.53f, 0), 0.86f, 0.05f, 0.5f, 0xFFE9A8, 0.01f);
        mesh.Glow = 0;
        // The frame lies near the rear edge, so the lid turns about it as on a hinge and opens in
        // front.
        using var lid = mesh.At(0, 0.56f, -0.30f, pitch: -24);
        mesh.Block(new(0, 0.12f, 0.31f), 1.04f, 0.22f, 0.66f, 0xA9765A, 0.08f);
        mesh.Block(new(0, 0.06f, 0.65f), 0.16f, 0.2f, 0.05f, 0xF5CB5C, 0.02f);
    }

    private static Func<float, Vector2> Round(Func<float, float> radius) => angle =>
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector2(sin, cos) * radius(angle);
    };

    /// <summary>An outline around the middle, about 1 high, cut out of something thick.</summary>
    private static void Cut(MeshBuilder mesh, float size, Hue face, Hue edge, Func<float, Vector2> outline)
    {
        const int steps = 40;
        var points = new Vector2[steps];
        for (var i = 0; i < steps; i++)
        {
            // Seen from above counter-clockwise, before it is stood up.
            var point = outline(i * MathF.Tau / steps) * size;
            points[i] = point with { Y = -point.Y };
        }

        using var _ = mesh.At(0, size / 2, 0, pitch: 90);
        mesh.Slab(points, size * 0.16f, face, edge, size * 0.05f);
    }
}
