/*
 * Walks once around the grown outline and lays a flat strip, Width wide, along the stretches that
 * fall into a dash.
 */
namespace Tindra.Content.Island;

/// <summary>A dashed line on the ground around what a piece covers.</summary>
internal static class FootprintLine
{
    private const float Width = 0.14f, Away = 0.16f, Dash = 0.36f, Gap = 0.24f;

    public static Mesh Draw(Footprint shape)
    {
        var (mesh, line, way) = (new MeshBuilder { Glow = 1.2f }, shape.Grown(Away).Outline().ToArray(), 0f);
        for (var i = 0; i < line.Length; i++)
        {
            var next = (i + 1) % line.Length;
            way += Vector2.Distance(line[i], line[next]);
            // A segment is drawn whole or skipped, judged by the distance at its end: at 0.7 the
            // rest is 0.1, so it is drawn; at 0.5 it is gap.
            if (way % (Dash + Gap) < Dash)
            {
                Vector3 a = On(line[i]), b = On(line[next]), c = On(Out(next)), d = On(Out(i));
                mesh.TwoSided(a, b, c, 0xFFFFFF);
                mesh.TwoSided(a, c, d, 0xFFFFFF);
            }
        }

        return mesh.Build();

        Vector2 Out(int i)
        {
            // Taking the direction from both neighbours gives adjoining strips the same outer
            // corner.
            var along = Vector2.Normalize(line[(i + 1) % line.Length] - line[(i + line.Length - 1) % line.Length]);
            return line[i] + new Vector2(along.Y, -along.X) * Width;
        }

        static Vector3 On(Vector2 point) => new(point.X, 0, point.Y);
    }
}
