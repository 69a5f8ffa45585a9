using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>A mesh in the memory of the graphics card, 28 bytes a corner. Indices have 16 bits there, so large meshes are split.</summary>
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
    /// <returns>The number of draw calls.</returns>
    public int Draw(int instances, bool water, int luxury)
    {
        var parts = water ? _water : _land;
        foreach (var part in parts)
        {
            var indices = part.Indices[luxury];
            Rlgl.EnableVertexArray(part.Vertices);
            if (instances == 1)
            {
                Rlgl.DrawVertexArrayElements(0, indices, null);
            }
            else
            {
                Rlgl.DrawVertexArrayElementsInstanced(0, indices, null, instances);
            }
        }

        return parts.Count;
    }

    /// <summary>What can be left out comes last, so that a shorter list of triangles leaves it out.</summary>
    private static void Add(Mesh mesh, bool water, List<Part> parts)
    {
        var (corners, indices, counts) = (new List<Corner>(), new List<ushort>(), new int[Levels]);
        // Place of each vertex in this part, one too high; 0 for those that are not there yet.
        var places = new int[mesh.Vertices.Length];
        for (var luxury = 0; luxury < Levels; luxury++)
        {
            for (var i = 0; i < mesh.Indices.Length; i += 3)
            {
                ref readonly var first = ref mesh.Vertices[mesh.Indices[i]];
                if (first.Luxury != luxury || first.Flow != Flow.None != water)
                {
                    continue;
                }

                if (corners.Count + 3 > MostCorners)
                {
                    counts.AsSpan(luxury).Fill(indices.Count);
                    Upload(corners, indices, counts, parts);
                    corners.Clear();
                    indices.Clear();
                    Array.Clear(places);
                    counts = new int[Levels];
                }

                for (var corner = 0; corner < 3; corner++)
                {
                    var vertex = mesh.Indices[i + corner];
                    ref var place = ref places[vertex];
                    if (place == 0)
                    {
                        corners.Add(new Corner(mesh.Vertices[vertex]));
                        place = corners.Count;
                    }

                    indices.Add((ushort)(place - 1));
                }
            }

            counts.AsSpan(luxury).Fill(indices.Count);
        }

        Upload(corners, indices, counts, parts);
    }

    private static void Upload(List<Corner> corners, List<ushort> indices, int[] counts, List<Part> parts)
    {
        if (indices.Count == 0)
        {
            return;
        }

        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (Corner* data = CollectionsMarshal.AsSpan(corners))
        {
            Rlgl.LoadVertexBuffer(data, corners.Count * sizeof(Corner), false);
        }

        CornerLayout.Set<Corner>(0, 3, CornerNumber.Float, 0);
        CornerLayout.Set<Corner>(2, 4, CornerNumber.Short, 12, asShares: true);
        CornerLayout.Set<Corner>(3, 4, CornerNumber.Byte, 20, asShares: true);
        CornerLayout.Set<Corner>(1, 4, CornerNumber.Byte, 24);
        fixed (ushort* data = CollectionsMarshal.AsSpan(indices))
        {
            Rlgl.LoadVertexBufferElement(data, indices.Count * sizeof(ushort), false);
        }

        Rlgl.DisableVertexArray();
        parts.Add(new Part(array, counts));
    }

    /// <param name="Indices">How many there are up to each degree of luxury.</param>
    private readonly record struct Part(uint Vertices, int[] Indices);

    [StructLayout(LayoutKind.Sequential, Pack = 1)]
    private readonly struct Corner
    {
        private readonly Vector3 _position;
        private readonly short _normalX, _normalY, _normalZ, _normalW;
        private readonly byte _red, _green, _blue, _alpha;
        private readonly byte _sway, _glow, _flow, _bone;

        public Corner(in Vertex from)
        {
            _position = from.Position;
            (_normalX, _normalY, _normalZ, _normalW) = (Short(from.Normal.X), Short(from.Normal.Y), Short(from.Normal.Z), 0);
            (_red, _green, _blue, _alpha) = (Byte(from.Hue.R, 255), Byte(from.Hue.G, 255), Byte(from.Hue.B, 255), 255);
            (_sway, _glow, _flow, _bone) = (Byte(from.Sway, 255 / 4f), Byte(from.Glow, 127), (byte)from.Flow, from.Bone);
        }

        private static byte Byte(float value, float scale) => (byte)Math.Clamp(value * scale + 0.5f, 0, 255);

        private static short Short(float value) => (short)Math.Clamp(value * short.MaxValue, -short.MaxValue, short.MaxValue);
    }
}
