using System.Numerics;

namespace Tindra.Engine;

/// <summary>A lamp's pool of light on the ground.</summary>
public readonly record struct LampLight(Vector3 Place, float Strength, float Reach);

/// <summary>A finished shape. It never changes, so all models of a kind share one, on every thread.</summary>
public sealed class Mesh
{
    private static int _last;

    /// <summary>What the graphics card keeps of it.</summary>
    internal volatile object? Uploaded;

    /// <summary>For those who see it from afar: one for each of <see cref="Coarse.Levels"/>, worked out when somebody does.</summary>
    internal Mesh?[]? Coarser;

    /// <param name="corners">Three for each triangle. Equal ones are stored once.</param>
    /// <param name="lamps">Light that belongs to the shape.</param>
    public Mesh(IReadOnlyList<Vertex> corners, IReadOnlyList<LampLight>? lamps = null)
    {
        var known = new Dictionary<Vertex, int>(corners.Count / 3);
        var vertices = new List<Vertex>(corners.Count / 3);
        Indices = new int[corners.Count];
        for (var i = 0; i < corners.Count; i++)
        {
            var corner = corners[i];
            if (!known.TryGetValue(corner, out var index))
            {
                known.Add(corner, index = vertices.Count);
                vertices.Add(corner);
            }

            Indices[i] = index;
        }

        Vertices = [.. vertices];
        Lamps = lamps is null ? [] : [.. lamps];
        if (Vertices.Length > 0)
        {
            Vector3 min = Vertices[0].Position, max = min;
            foreach (var vertex in Vertices)
            {
                min = Vector3.Min(min, vertex.Position);
                max = Vector3.Max(max, vertex.Position);
            }

            Bounds = new Bounds(min, max);
        }
    }

    internal int Id { get; } = Interlocked.Increment(ref _last);

    public Vertex[] Vertices { get; }

    /// <summary>Three for each triangle, clockwise as seen from outside.</summary>
    public int[] Indices { get; }

    public LampLight[] Lamps { get; }

    public Bounds Bounds { get; }

    public int Triangles => Indices.Length / 3;
}
