using System.Numerics;

namespace Tindra.Engine;

/// <summary>Gives what is far away a coarse mesh, and large things at some distance one in between. They are worked out beside the game, one after the other, as soon as somebody would see them.</summary>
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
        var isFar = unit <= Coarse.Unit;
        if (!isFar && (unit > Coarse.MiddleUnit || mesh.Triangles < Coarse.MiddleLeast))
        {
            return mesh;
        }

        var seen = isFar ? mesh.Far : mesh.Middle;
        if (seen is null && _work is not { IsCompleted: false })
        {
            Begin(mesh, isFar);
        }

        return seen ?? mesh.Middle ?? mesh;
    }

    /// <summary>On its own, because a method with such a lambda allocates in every call.</summary>
    private void Begin(Mesh mesh, bool isFar) => _work = Task.Run(() => _ = isFar ? mesh.Far = Coarse.Of(mesh) : mesh.Middle = Coarse.Of(mesh, Coarse.MiddleShare));
}
