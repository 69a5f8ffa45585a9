using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>A mesh in the memory of the graphics card, 24 bytes a corner. Indices have 16 bits there, so large meshes are split.</summary>
internal sealed unsafe class MeshOnCard
{
    private const int MostCorners = ushort.MaxValue, Levels = 3;
    private readonly int _window = WindowTrouble.Opened;
    private readonly List<Part> _land = [], _water = [];

    private MeshOnCard(Mesh mesh)
    {
        Add(mesh, water: false, _land);
        Add(mesh, water: true, _water);
    }

    /// <summary>Whether a part of it flows.</summary>
    public bool HasWater => _water.Count > 0;

    /// <summary>Uploads on first use; a mesh stays on the card as long as the window is open.</summary>
    public static MeshOnCard Of(Mesh mesh)
    {
        if (mesh.Uploaded is not MeshOnCard known || known._window != WindowTrouble.Opened)
        {
            mesh.Uploaded = known = new MeshOnCard(mesh);
        }

        return known;
    }

    /// <param name="water">Only what flows, or only what does not.</param>
    /// <param name="luxury">The most dispensable triangles that are drawn.</param>
    /// <param name="whole">False leaves out the <see cref="BackSide"/>.</param>
    /// <returns>The number of draw calls, and of corners in them.</returns>
    public (int Calls, int Corners) Draw(int instances, bool water, int luxury, bool whole)
    {
        var (calls, corners) = (0, 0);
        foreach (var part in water ? _water : _land)
        {
            var (start, count, used) = part.Ranges[whole ? luxury : Levels + luxury];
            if (count == 0)
            {
                continue;
            }

            (calls, corners) = (calls + 1, corners + used * instances);
            Rlgl.EnableVertexArray(part.Vertices);
            if (instances == 1)
            {
                Rlgl.DrawVertexArrayElements(start, count, null);
            }
            else
            {
                Rlgl.DrawVertexArrayElementsInstanced(start, count, null, instances);
            }
        }

        return (calls, corners);
    }

    /// <summary>From the back side's greatest luxury to its plainest triangles, then the front from plain to luxury: whatever is left out stands at an end.</summary>
    private static void Add(Mesh mesh, bool water, List<Part> parts)
    {
        var groups = new byte[mesh.Indices.Length / 3];
        for (var i = 0; i < groups.Length; i++)
        {
            ref readonly var first = ref mesh.Vertices[mesh.Indices[i * 3]];
            var isBack = !water && BackSide.Has(first, mesh.Vertices[mesh.Indices[i * 3 + 1]], mesh.Vertices[mesh.Indices[i * 3 + 2]]);
            groups[i] = first.Flow != Flow.None != water ? byte.MaxValue : (byte)(isBack ? Levels - 1 - first.Luxury : Levels + first.Luxury);
        }

        if (!groups.AsSpan().ContainsAnyExcept(byte.MaxValue))
        {
            return;
        }

        var (corners, indices, ends) = (new List<Vertex>(Math.Min(mesh.Vertices.Length, MostCorners)), new List<ushort>(mesh.Indices.Length), new int[Levels * 2]);
        // Place of each vertex in this part, one too high; 0 for those that are not there yet.
        var places = new int[mesh.Vertices.Length];
        for (var group = 0; group < ends.Length; group++)
        {
            for (var i = 0; i < groups.Length; i++)
            {
                if (groups[i] != group)
                {
                    continue;
                }

                if (corners.Count + 3 > MostCorners)
                {
                    ends.AsSpan(group).Fill(indices.Count);
                    Upload(corners, indices, ends, parts);
                    corners.Clear();
                    indices.Clear();
                    Array.Clear(places);
                    Array.Clear(ends);
                }

                for (var corner = 0; corner < 3; corner++)
                {
                    var vertex = mesh.Indices[i * 3 + corner];
                    ref var place = ref places[vertex];
                    if (place == 0)
                    {
                        corners.Add(mesh.Vertices[vertex]);
                        place = corners.Count;
                    }

                    indices.Add((ushort)(place - 1));
                }
            }

            ends[group] = indices.Count;
        }

        Upload(corners, indices, ends, parts);
    }

    /// <summary>What is drawn of a part at each degree of luxury: first with its back side, then without.</summary>
    private static (int Start, int Count, int Corners)[] Ranges(List<ushort> indices, int[] ends, int corners)
    {
        var ranges = new (int, int, int)[Levels * 2];
        // A bit for each group that a corner is in.
        var groups = new byte[corners];
        for (var group = 0; group < ends.Length; group++)
        {
            foreach (var index in CollectionsMarshal.AsSpan(indices)[(group == 0 ? 0 : ends[group - 1])..ends[group]])
            {
                groups[index] |= (byte)(1 << group);
            }
        }

        for (var i = 0; i < ranges.Length; i++)
        {
            var luxury = i % Levels;
            var before = i < Levels ? Levels - 2 - luxury : Levels - 1;
            var start = before < 0 ? 0 : ends[before];
            var (drawn, count) = ((2 << Levels + luxury) - (1 << before + 1), 0);
            foreach (var group in groups)
            {
                count += (group & drawn) == 0 ? 0 : 1;
            }

            ranges[i] = (start, ends[Levels + luxury] - start, count);
        }

        return ranges;
    }

    private static void Upload(List<Vertex> corners, List<ushort> indices, int[] ends, List<Part> parts)
    {
        if (indices.Count == 0)
        {
            return;
        }

        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (Vertex* data = CollectionsMarshal.AsSpan(corners))
        {
            Rlgl.LoadVertexBuffer(data, corners.Count * sizeof(Vertex), false);
        }

        CornerLayout.Set<Vertex>(0, 3, CornerNumber.Float, 0);
        CornerLayout.Set<Vertex>(2, 4, CornerNumber.TenBits, 12, asShares: true);
        CornerLayout.Set<Vertex>(3, 4, CornerNumber.Byte, 16, asShares: true);
        CornerLayout.Set<Vertex>(1, 4, CornerNumber.Byte, 20);
        fixed (ushort* data = CollectionsMarshal.AsSpan(indices))
        {
            Rlgl.LoadVertexBufferElement(data, indices.Count * sizeof(ushort), false);
        }

        Rlgl.DisableVertexArray();
        parts.Add(new Part(array, Ranges(indices, ends, corners.Count)));
    }

    private readonly record struct Part(uint Vertices, (int Start, int Count, int Corners)[] Ranges);
}
