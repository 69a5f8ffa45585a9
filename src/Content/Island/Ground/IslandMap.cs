namespace Tindra.Content.Island;

/// <summary>One part of the island: where it lies, and from where it is seen.</summary>
/// <param name="Land">The ground as it is seen.</param>
/// <param name="Plots">Where pieces stand and guests walk: the land without its rim, and what joins it to its neighbors.</param>
/// <param name="Offer">The button that offers it.</param>
internal sealed record IslandPart(int Level, string Name, string Template, Plot Land, Plot[] Plots, Vector3 Offer = default)
{
    public Vector3 Middle => new(Land.Middle.X, Land.Height, Land.Middle.Y);

    /// <summary>From where the camera looks at it while it is offered: it lies above the card.</summary>
    public Vector3 View => Middle + new Vector3(0, 15.5f, -37);
}

/// <summary>Three pieces of land with straight seams. All looks share them, so no piece ever floats and no way breaks.</summary>
internal static class IslandMap
{
    private const float Height = 5;

    // Grass hangs over the edge here, and small things grow.
    private const float Rim = 0.5f;

    public static readonly IslandPart[] Parts =
    [
        new(1, "Doorstep", "DecoPlace_01_Doorstep", Box(-40.5f, -27.5f, 5, 21, new(2.5f, 0.8f, 1, 2.5f)), [Box(-40, -28, 5.5f, 20.5f, new(2, 0.5f, 0.6f, 2))]),
        new(2, "Orchard", "DecoPlace_02_Orchard", Box(-27.5f, -19, 8, 20, new(0.1f, 2.5f, 2.5f, 0.1f)), [Box(-28, -19.5f, 8.5f, 19.5f, new(0, 2, 2, 0))], new(-26, 7, 14)),
        new(3, "Lookout", "DecoPlace_03_Lookout", Box(-38, -24, -3, 5, new(2.5f, 2.5f, 2, 0.1f)), [Box(-37.5f, -24.5f, -2.5f, 4.5f, new(2, 2, 1.5f, 0)), Box(-37.5f, -28.5f, 4.4f, 5.6f)], new(-31, 5.5f, 2)),
    ];

    private static readonly Lazy<WalkData> Ground = new(static () => WalkData.From(new(-41, -4), new(-18, 22), 0.25f, static (x, z) => IsOpen(new(x, z)) ? Height : null));

    /// <summary>All of it, open or not.</summary>
    public static WalkData Walk => Ground.Value;

    public static bool IsLand(Vector2 point) => Array.Exists(Parts, part => part.Land.Has(point));

    /// <summary>How far the edge of a part is from its middle, by degrees: 0 right, 90 back.</summary>
    public static Func<float, float> Outline(IslandPart part) => degrees =>
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        // Corners are round, so the way out is felt for.
        var (inside, outside) = (0f, part.Land.Max.X - part.Land.Min.X + part.Land.Max.Y - part.Land.Min.Y);
        for (var step = 0; step < 16; step++)
        {
            var half = (inside + outside) / 2;
            (inside, outside) = part.Land.Has(part.Land.Middle + new Vector2(cos, sin) * half) ? (half, outside) : (inside, half);
        }

        return inside;
    };

    /// <summary>Points along the outer edge, so far apart: neither at a seam nor in the way of anybody.</summary>
    public static IEnumerable<(Vector3 Place, float Degrees)> Edge(IslandPart part, float step)
    {
        var (outline, last) = (Outline(part), new Vector2(float.PositiveInfinity));
        for (var degrees = 0f; degrees < 360; degrees += 1)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            var way = new Vector2(cos, sin);
            var edge = way * outline(degrees);
            if (Vector2.Distance(edge, last) >= step && !IsLand(part.Land.Middle + edge + way * (2 * Rim)))
            {
                last = edge;
                yield return (new Vector3(edge.X - way.X * Rim * 0.55f, 0, edge.Y - way.Y * Rim * 0.55f), degrees);
            }
        }
    }

    private static bool IsOpen(Vector2 point) => Array.Exists(Parts, part => Array.Exists(part.Plots, plot => plot.Has(point)));

    private static Plot Box(float left, float right, float front, float back, Vector4 corners = default) => new(new(left, front), new(right, back), Height, corners);
}
