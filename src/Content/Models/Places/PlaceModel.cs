namespace Tindra.Content.Models;

/// <summary>A piece of a place that is an object of its own.</summary>
public sealed record PlacePart(Mesh Mesh, Vector3 Place, float Turn, bool ShadesGround);

/// <summary>A finished place around its own origin. It never changes, so every copy of the place shares it.</summary>
/// <param name="Meshes">In parts, so that what is out of the picture costs nothing.</param>
/// <param name="Parts">What moves or wakes by itself.</param>
/// <param name="Blocked">Where nobody walks: place and radius.</param>
/// <param name="Floors">Where somebody walks in spite of that, at a height of its own.</param>
public sealed record PlaceModel(Land Land, Mesh[] Meshes, IReadOnlyDictionary<string, PlacePart> Parts, (Vector2 Place, float Radius)[] Blocked, Func<float, float, float?>[] Floors)
{
    /// <summary>How far out travelers go.</summary>
    private const float LastStep = 0.9f;

    /// <summary>Small clouds into which water falls.</summary>
    public (Vector3 Place, float Size)[] Mists { get; init; } = [];

    /// <summary>Of its raised floors: some reach far over the edge.</summary>
    public Vector3[] Corners { get; init; } = [];

    /// <summary>Where the ground is too steep.</summary>
    public Func<float, float, bool>[] Walls { get; init; } = [];

    /// <summary>All ground there is lies within these points.</summary>
    public Vector3[] Edge(int corners = 48) => [.. Land.Outline(corners), .. Corners];

    /// <summary>The point on which somebody stands.</summary>
    public Vector3 At(float x, float z) => new(x, Height(x, z), z);

    public float Height(float x, float z)
    {
        foreach (var floor in Floors)
        {
            if (floor(x, z) is { } height)
            {
                return height;
            }
        }

        return Land.At(x, z).Y;
    }

    public bool IsWalkable(float x, float z)
    {
        foreach (var floor in Floors)
        {
            if (floor(x, z) is not null)
            {
                return true;
            }
        }

        if (Land.Part(x, z) > LastStep || Array.Exists(Walls, wall => wall(x, z)))
        {
            return false;
        }

        foreach (var (place, radius) in Blocked)
        {
            if (Vector2.DistanceSquared(place, new Vector2(x, z)) < radius * radius)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>The line beyond which nobody walks.</summary>
    public Vector3[] WalkableOutline() => Land.Outline(part: LastStep);

    /// <summary>The land and everything that is built into it or stands on it.</summary>
    public SceneObject Show(string name = "Land")
    {
        var land = new SceneObject(name);
        foreach (var mesh in Meshes)
        {
            land.Attach(new MeshModel(mesh) { ShadesGround = true });
        }

        foreach (var part in Parts.Keys)
        {
            land.Add(Stand(part));
        }

        foreach (var (place, size) in Mists)
        {
            land.Add(new SceneObject("Mist", new CloudModel(CloudShapes.Mist(size))) { LocalPosition = place });
        }

        return land;
    }

    /// <summary>One part where it stands. Motions and films move the child that has its name: at rest that has no placement of its own.</summary>
    private SceneObject Stand(string part)
    {
        var (mesh, place, turn, shades) = Parts[part];
        return new SceneObject($"{part} stand") { LocalPosition = place, LocalEuler = new(0, turn, 0) }.Add(new SceneObject(part, new MeshModel(mesh) { ShadesGround = shades }));
    }
}
