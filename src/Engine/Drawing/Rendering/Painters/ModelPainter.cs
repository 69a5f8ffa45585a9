using System.Numerics;

namespace Tindra.Engine;

/// <summary>Draws models: equal ones together, each body in one call. It keeps its lists, so a frame allocates nothing.</summary>
internal sealed class ModelPainter
{
    private const int MostParts = Skeleton.MostBones;

    private readonly Vector4[] _parts = new Vector4[MostParts * 3];
    private readonly Vector4[] _looks = new Vector4[MostParts];
    private readonly Portions _portions = new();
    private (MeshModel Model, Mesh Mesh, bool Whole)[] _chosen = new (MeshModel, Mesh, bool)[256];
    private long[] _order = new long[256];
    private int _count;
    private int _luxury;
    private bool _water;

    public int DrawCalls { get; set; }

    /// <summary>Corners of the triangles that were drawn, each counted once in its mesh.</summary>
    public int Corners { get; set; }

    public void Clear() => _count = 0;

    public void Add(MeshModel model) => Add(model, model.Mesh!);

    /// <param name="mesh">Its own, or a coarser one.</param>
    /// <param name="whole">False when nobody sees its <see cref="BackSide"/>.</param>
    public void Add(MeshModel model, Mesh mesh, bool whole = true)
    {
        if (_count == _chosen.Length)
        {
            Array.Resize(ref _chosen, _count * 2);
            Array.Resize(ref _order, _count * 2);
        }

        // Small things first: the ground that they cover costs nothing then.
        var queue = model.MaterialList is [var first, ..] ? Math.Clamp(first.Queue, 0, short.MaxValue) : 0;
        _order[_count] = (long)queue << 48 | (long)Math.Min(mesh.Triangles >> 4, ushort.MaxValue) << 32 | (uint)mesh.Id;
        _chosen[_count++] = (model, mesh, whole);
    }

    /// <summary>Leaves only those with a part that flows.</summary>
    /// <returns>False when there are none.</returns>
    public bool KeepWater()
    {
        var count = 0;
        for (var i = 0; i < _count; i++)
        {
            if (MeshOnCard.Of(_chosen[i].Mesh).HasWater)
            {
                (_order[count], _chosen[count]) = (_order[i], _chosen[i]);
                count++;
            }
        }

        _count = count;
        return count > 0;
    }

    /// <param name="luxury">The most dispensable triangles that are drawn.</param>
    public void Draw(ShaderProgram shader, float lamps, float night, int luxury, bool water = false)
    {
        (_luxury, _water) = (luxury, water);
        Array.Sort(_order, _chosen, 0, _count);
        for (var i = 0; i < _count;)
        {
            var (model, mesh, _) = _chosen[i];
            if (model is BodyModel body)
            {
                _looks[0] = Look(model, lamps, night);
                var bones = body.Pose.Bones;
                for (var bone = 0; bone < bones.Length; bone++)
                {
                    Place(bone, bones[bone] * model.Object.World);
                }

                Send(shader, mesh, bones.Length, 1, asBody: true);
                i++;
                continue;
            }

            var (count, whole) = (0, false);
            for (; i < _count && count < MostParts && _chosen[i].Mesh == mesh && _chosen[i].Model is not BodyModel; i++)
            {
                whole |= _chosen[i].Whole;
                _looks[count] = Look(_chosen[i].Model, lamps, night);
                Place(count++, _chosen[i].Model.Object.World);
            }

            Send(shader, mesh, count, count, asBody: false, whole);
        }
    }

    /// <summary>Draws the first one without any size: nothing is seen of it, but the driver has the shader ready from now on.</summary>
    public void Rehearse(ShaderProgram shader)
    {
        if (_count > 0)
        {
            (_luxury, _water) = (0, false);
            Array.Clear(_parts);
            Send(shader, _chosen[0].Mesh, MostParts, 1, asBody: false);
        }
    }

    private void Send(ShaderProgram shader, Mesh mesh, int parts, int instances, bool asBody, bool whole = true)
    {
        shader.Set("parts", _parts.AsSpan(0, parts * 3));
        shader.Set("looks", _looks.AsSpan(0, instances));
        shader.Set("body", asBody ? 1 : 0);
        var (calls, corners) = MeshOnCard.Of(mesh).Draw(instances, _water, _luxury, whole);
        (DrawCalls, Corners) = (DrawCalls + calls, Corners + corners);
        _portions.Add(corners);
    }

    private void Place(int part, in Matrix4x4 world)
    {
        _parts[part * 3] = new Vector4(world.M11, world.M21, world.M31, world.M41);
        _parts[part * 3 + 1] = new Vector4(world.M12, world.M22, world.M32, world.M42);
        _parts[part * 3 + 2] = new Vector4(world.M13, world.M23, world.M33, world.M43);
    }

    /// <summary>Tint, and how far its lamps and windows are on.</summary>
    private static Vector4 Look(MeshModel model, float lamps, float night)
    {
        var look = new Vector4(1, 1, 1, lamps);
        foreach (var material in model.MaterialList)
        {
            if (material.Has(Material.Tint))
            {
                var tint = material.Color(Material.Tint);
                (look.X, look.Y, look.Z) = (tint.R, tint.G, tint.B);
            }

            if (material.LightsUp && material.Has("_NightThreshold"))
            {
                // A fifth of the edge: switched to the same value as the threshold, a lamp takes a moment to come on.
                var edge = MathF.Max(0.01f, material.Float("_NightEdge") * 0.2f);
                look.W = Math.Clamp((night - material.Float("_NightThreshold")) / edge, 0, 1);
            }
        }

        return look;
    }
}
