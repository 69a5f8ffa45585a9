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

    /// <summary>
    /// A body for the game: three levels of detail that share one pose, and an empty object on each socket, named like it. Nothing hangs there yet but what never comes off.
    /// </summary>
    public static SceneObject Body(TravelerLook look)
    {
        var (fineMesh, middleMesh, farMesh) = Details(look);
        var fine = new BodyModel(fineMesh, TravelerBones.Skeleton);
        var middle = new BodyModel(middleMesh, fine.Pose);
        var far = new MeshModel(farMesh);
        var body = new SceneObject("Body", fine, new DetailGroup(new DetailLevel(0.03f, fine), new DetailLevel(0.016f, middle), new DetailLevel(0.004f, far)));
        foreach (var socket in Enum.GetValues<Socket>())
        {
            var place = TravelerBones.Place(socket) * new Vector3(look.Plump, 1, look.Plump) * look.Tall;
            fine.Hang(new SceneObject(socket.ToString()), TravelerBones.Skeleton[TravelerBones.Of(socket)].Name, place * PlaceBuilder.ModelScale);
        }

        return body.Add(new SceneObject("Middle", middle), new SceneObject("Far", far));
    }

    /// <summary>On any thread: builds what <see cref="Body"/> will ask for.</summary>
    public static void Prepare(TravelerLook look) => Details(look);

    /// <summary>Something to wear as a model of its own, to hang on a socket of <see cref="Body"/>.</summary>
    public static SceneObject Thing(string name, float detail = 0.5f) => new(name, new MeshModel(Things.GetOrAdd((name, detail), static key =>
    {
        var mesh = new MeshBuilder { Detail = key.Detail, Glow = TravelerBody.AtNight };
        using var _ = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale);
        Wardrobe.Find(key.Name).Build(mesh);
        return mesh.Build();
    })));

    private static (Mesh Fine, Mesh Middle, Mesh Far) Details(TravelerLook look) => (Mesh(look, 0.5f, dressed: false), Mesh(look, 0.36f, dressed: false), Standing(look));

    /// <summary>From afar nobody sees arms move: one rigid shape at ease.</summary>
    private static Mesh Standing(TravelerLook look) => Meshes.GetOrAdd((look, 0, false), static key =>
    {
        var pose = new Pose(TravelerBones.Skeleton);
        var body = Mesh(key.Look, 0.28f, dressed: false);
        return new Mesh([.. body.Indices.Select(index => body.Vertices[index]).Select(vertex => vertex with
        {
            Position = Vector3.Transform(vertex.Position, pose.Bones[vertex.Bone]),
            Normal = Vector3.TransformNormal(vertex.Normal, pose.Bones[vertex.Bone]),
            Bone = 0,
        })], body.Lamps);
    });

    /// <summary>Looks are records with lists in them: the same one is meant, not an equal one.</summary>
    private sealed class ByReference : IEqualityComparer<(TravelerLook Look, float Detail, bool Dressed)>
    {
        public bool Equals((TravelerLook Look, float Detail, bool Dressed) one, (TravelerLook Look, float Detail, bool Dressed) other) =>
            ReferenceEquals(one.Look, other.Look) && one.Detail == other.Detail && one.Dressed == other.Dressed;

        public int GetHashCode((TravelerLook Look, float Detail, bool Dressed) key) =>
            HashCode.Combine(System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(key.Look), key.Detail, key.Dressed);
    }
}
