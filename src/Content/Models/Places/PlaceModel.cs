namespace Tindra.Content.Models;

/// <summary>A finished place around its own origin. It never changes, so every copy of the place shares it.</summary>
/// <param name="Meshes">In parts, so that what is out of the picture costs nothing.</param>
/// <param name="Blocked">Where nobody walks: place and radius.</param>
public sealed record PlaceModel(Land Land, Mesh[] Meshes, (Vector2 Place, float Radius)[] Blocked)
{
    /// <summary>How far out travelers go.</summary>
    private const float LastStep = 0.9f;

    public float Height(float x, float z) => Land.At(x, z).Y;

    public bool IsWalkable(float x, float z)
    {
        if (Land.Part(x, z) > LastStep)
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
    public Vector3[] WalkableOutline(int corners = 48) => [.. Enumerable.Range(0, corners).Select(corner => Land.Edge(corner * 360f / corners, LastStep))];

    /// <summary>The land and everything built into it as one object.</summary>
    public SceneObject Show(string name = "Land")
    {
        var land = new SceneObject(name);
        foreach (var mesh in Meshes)
        {
            land.Attach(new MeshModel(mesh) { ShadesGround = true });
        }

        return land;
    }
}
