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

        Things = FindThings();
    }

    internal int Id { get; } = Interlocked.Increment(ref _last);

    public Vertex[] Vertices { get; }

    /// <summary>Three for each triangle, clockwise as seen from outside.</summary>
    public int[] Indices { get; }

    public LampLight[] Lamps { get; }

    public Bounds Bounds { get; }

    public int Triangles => Indices.Length / 3;

    /// <summary>What can be there or gone by itself. In a mesh of many things the first is the ground with all that is low; any other mesh is one.</summary>
    internal MeshThing[] Things { get; }

    private MeshThing[] FindThings()
    {
        var count = 1;
        foreach (ref readonly var vertex in Vertices.AsSpan())
        {
            count = Math.Max(count, vertex.Thing + 1);
        }

        if (count == 1)
        {
            return [new MeshThing(Bounds, ..Indices.Length)];
        }

        var things = new MeshThing[count];
        for (var i = 0; i < Indices.Length; i++)
        {
            ref readonly var vertex = ref Vertices[Indices[i]];
            ref var thing = ref things[vertex.Thing];
            var point = new Bounds(vertex.Position, vertex.Position);
            thing = thing.Corners.Equals(default) ? new MeshThing(point, i..(i + 1)) : new MeshThing(thing.Bounds.With(point), thing.Corners.Start..(i + 1));
        }

        return things;
    }
}

/// <param name="Corners">Where the corners of its triangles are among the indices of the mesh.</param>
internal readonly record struct MeshThing(Bounds Bounds, Range Corners);
