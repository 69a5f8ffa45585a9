using System.Numerics;

namespace Tindra.Engine;

/// <summary>Gives what is far away a coarse mesh. They are worked out beside the game, one after the other, as soon as somebody would see them.</summary>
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
        if (height > Coarse.Unit * 2 * away * MathF.Tan(lens.FieldOfView * MathF.PI / 360))
        {
            return mesh;
        }

        if (mesh.Far is null && _work is not { IsCompleted: false })
        {
            Begin(mesh);
        }

        return mesh.Far ?? mesh;
    }

    /// <summary>On its own, because a method with such a lambda allocates in every call.</summary>
    private void Begin(Mesh mesh) => _work = Task.Run(() => mesh.Far = Coarse.Of(mesh));
}
