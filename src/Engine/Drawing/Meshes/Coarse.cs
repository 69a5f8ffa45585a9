using System.Numerics;
using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>What is left of a mesh from afar: corners that are a few pixels apart become one, and what is smaller than that is gone.</summary>
internal static class Coarse
{
    /// <summary>In triangles: smaller meshes are not worth it.</summary>
    public const int Least = 400;

    /// <summary>From coarse to fine. Faces and other small works stay fine until they are far.</summary>
    /// <param name="Unit">Pixels to a world unit up to which the mesh is good enough.</param>
    /// <param name="Share">Its cells by the usual ones.</param>
    /// <param name="Least">Triangles of the whole mesh.</param>
    public readonly record struct Level(float Unit, float Share, int Least);

    public static readonly Level[] Levels = [new(9, 1.7f, Least), new(15.5f, 1, Least), new(31, 0.4f, 900)];

    // World units within which corners are one, and the length of an edge that stays however thin its shape is: posts, ropes, fences.
    private const float Cell = 0.36f, Long = 0.9f;

    /// <param name="share">How coarse: 1 for what is far.</param>
    public static Mesh Of(Mesh mesh, float share = 1)
    {
        var (size, edge) = (Cell * share, Long * share);
        var cells = new Dictionary<(int, int, int), (Vector3 Sum, int Count)>();
        foreach (var vertex in mesh.Vertices)
        {
            ref var cell = ref CollectionsMarshal.GetValueRefOrAddDefault(cells, At(vertex.Position), out _);
            cell = (cell.Sum + vertex.Position, cell.Count + 1);
        }

        var looks = new Dictionary<((int, int, int), int), Vertex>();
        var corners = new List<Vertex>(mesh.Indices.Length / 2);
        for (var i = 0; i + 2 < mesh.Indices.Length; i += 3)
        {
            ref readonly var a = ref mesh.Vertices[mesh.Indices[i]];
            ref readonly var b = ref mesh.Vertices[mesh.Indices[i + 1]];
            ref readonly var c = ref mesh.Vertices[mesh.Indices[i + 2]];
            var (first, second, third) = (At(a.Position), At(b.Position), At(c.Position));
            var (one, two) = (Vector3.Distance(a.Position, b.Position) > edge, Vector3.Distance(b.Position, c.Position) > edge);
            var isThin = first == second || second == third || third == first;
            if (isThin ? one || two : one && two)
            {
                // Large faces keep their own light, or rock would become a cushion.
                corners.Add(isThin ? a : a with { Position = Middle(first) });
                corners.Add(isThin ? b : b with { Position = Middle(second) });
                corners.Add(isThin ? c : c with { Position = Middle(third) });
            }
            else if (!isThin)
            {
                corners.Add(Look(a, first));
                corners.Add(Look(b, second));
                corners.Add(Look(c, third));
            }
        }

        return new Mesh(corners, mesh.Lamps);

        // All faces meet in one point of a cell, but each side of a thing keeps its light and its color.
        Vertex Look(in Vertex vertex, (int, int, int) cell)
        {
            ref var look = ref CollectionsMarshal.GetValueRefOrAddDefault(looks, (cell, Kind(vertex)), out var known);
            if (!known)
            {
                look = vertex with { Position = Middle(cell) };
            }

            return look;
        }

        (int, int, int) At(Vector3 point) => ((int)MathF.Floor(point.X / size), (int)MathF.Floor(point.Y / size), (int)MathF.Floor(point.Z / size));

        Vector3 Middle((int, int, int) cell) => cells[cell].Sum / cells[cell].Count;
    }

    private static int Kind(in Vertex vertex)
    {
        var normal = Vector3.Abs(vertex.Normal);
        var side = normal.Y >= normal.X && normal.Y >= normal.Z ? vertex.Normal.Y > 0 ? 0 : 1 : normal.X > normal.Z ? vertex.Normal.X > 0 ? 2 : 3 : vertex.Normal.Z > 0 ? 4 : 5;
        var hue = (int)(vertex.Hue.R * 5) * 36 + (int)(vertex.Hue.G * 5) * 6 + (int)(vertex.Hue.B * 5);
        return ((hue * 6 + side) * 4 + (int)vertex.Flow) * 2 + (vertex.Glow > 0 ? 1 : 0);
    }
}
