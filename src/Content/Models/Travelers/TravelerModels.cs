using System.Collections.Concurrent;

namespace Tindra.Content.Models;

/// <summary>Builds travelers from their looks. Meshes are made once for each look and shared by all copies.</summary>
public static class TravelerModels
{
    private static readonly ConcurrentDictionary<(TravelerLook Look, float Detail, bool Dressed), Mesh> Meshes = new(new ByReference());
    private static readonly ConcurrentDictionary<(string Name, float Detail), Mesh> Things = new();

    /// <param name="detail">1 for portraits, a half for the world.</param>
    /// <param name="dressed">With the things that the traveler arrives in; without them they hang on its sockets.</param>
    public static Mesh Mesh(TravelerLook look, float detail = 0.5f, bool dressed = true) =>
        Meshes.GetOrAdd((look, detail, dressed), static key =>
        {
            var mesh = new MeshBuilder { Detail = key.Detail };
            using var _ = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale);
            TravelerBody.Build(mesh, key.Look, key.Dressed ? Array.ConvertAll(key.Look.Wears, Wardrobe.Find) : []);
            return mesh.Build();
        });

    /// <summary>One model, held in a stance: for pictures and for travelers that only stand about.</summary>
    public static SceneObject Show(TravelerLook look, Stance stance, float detail = 0.5f)
    {
        var body = new BodyModel(Mesh(look, detail), TravelerBones.Skeleton);
        stance.Apply(body.Pose);
        return new SceneObject(look.Name, body);
    }

    /// <summary>Something to wear as a model of its own, for pictures.</summary>
    public static SceneObject Thing(string name, float detail = 0.5f) => new(name, new MeshModel(Things.GetOrAdd((name, detail), static key =>
    {
        var mesh = new MeshBuilder { Detail = key.Detail, Glow = TravelerBody.AtNight };
        using var _ = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale);
        Wardrobe.Find(key.Name).Build(mesh);
        return mesh.Build();
    })));

    /// <summary>Looks are records with lists in them: the same one is meant, not an equal one.</summary>
    private sealed class ByReference : IEqualityComparer<(TravelerLook Look, float Detail, bool Dressed)>
    {
        public bool Equals((TravelerLook Look, float Detail, bool Dressed) one, (TravelerLook Look, float Detail, bool Dressed) other) =>
            ReferenceEquals(one.Look, other.Look) && one.Detail == other.Detail && one.Dressed == other.Dressed;

        public int GetHashCode((TravelerLook Look, float Detail, bool Dressed) key) =>
            HashCode.Combine(System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(key.Look), key.Detail, key.Dressed);
    }
}
