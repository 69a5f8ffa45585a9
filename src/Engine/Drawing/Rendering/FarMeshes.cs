using System.Numerics;

namespace Tindra.Engine;

/// <summary>Gives what is far away a coarser mesh. They are worked out beside the game, one after the other, as soon as somebody would see them.</summary>
internal sealed class FarMeshes
{
    private Task? _work;

    /// <param name="height">Of the picture, in pixels.</param>
    public Mesh Seen(MeshModel model, in Lens lens, int height)
    {
        var mesh = model.Mesh!;
        if (mesh.Triangles < Coarse.Least || model is BodyModel)
        {
            return mesh;
        }

        var away = Vector3.Distance(model.Bounds.Nearest(lens.Eye), lens.Eye);
        var unit = height / (2 * away * MathF.Tan(lens.FieldOfView * MathF.PI / 360));
        var level = 0;
        while (level < Coarse.Levels.Length && unit > Coarse.Levels[level].Unit)
        {
            level++;
        }

        if (level == Coarse.Levels.Length || mesh.Triangles < Coarse.Levels[level].Least)
        {
            return mesh;
        }

        if (mesh.Coarser?[level] is null && _work is not { IsCompleted: false })
        {
            Begin(mesh, level);
        }

        for (; level < Coarse.Levels.Length; level++)
        {
            if (mesh.Coarser?[level] is { } seen)
            {
                return seen;
            }
        }

        return mesh;
    }

    /// <summary>On its own, because a method with such a lambda allocates in every call.</summary>
    private void Begin(Mesh mesh, int level) => _work = Task.Run(() => (mesh.Coarser ??= new Mesh?[Coarse.Levels.Length])[level] = Coarse.Of(mesh, Coarse.Levels[level].Share));
}
