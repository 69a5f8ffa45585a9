using Brambleworks.Interaction;

namespace Tindra.Content.Island;

/// <summary>
/// All that is known of a piece of the island. Its template, what can be touched, the ground that it takes, its photo and the checks of the tables come out of this entry.
/// </summary>
/// <param name="Name">Of its picture; with the number also of its template.</param>
/// <param name="Base">What it covers, in world units.</param>
/// <param name="Model">Builds it in traveler heights, facing +z.</param>
internal sealed record Piece(int Id, string Name, Footprint Base, Action<MeshBuilder> Model)
{
    public PieceLayer Layer { get; init; }

    /// <summary>Small pieces may stand on it, at <see cref="TopHeight"/>.</summary>
    public Footprint? Top { get; init; }

    public float TopHeight { get; init; }

    /// <summary>The middle of the footprint in the model: the piece turns around it.</summary>
    public Vector2 Middle { get; init; }

    /// <summary>What moves by itself, by name and joint. Lengths are those of the model.</summary>
    public (string Name, Vector3 Joint, Action<MeshBuilder> Model)[] Parts { get; init; } = [];

    /// <summary>The box around it takes hold of it: much of it moves, and what moves has no shape of its own.</summary>
    public bool IsTakenWhole { get; init; }

    /// <summary>Goes on for as long as it stands. "Model" is the whole piece.</summary>
    public Func<NodeClip>? Goes { get; init; }

    /// <summary>Follows what the game says, by triggers.</summary>
    public Func<Machine>? Works { get; init; }

    /// <summary>What guests do with it. Points are world units from the middle of the model.</summary>
    public Func<BaseSpot>? Use { get; init; }

    /// <summary>Smoke, water, light: world units, like spots.</summary>
    public Func<SceneObject>[] Air { get; init; } = [];

    /// <summary>Heard by whoever looks at it.</summary>
    public SoundClip? Sound { get; init; }

    public string Template => $"Deco_{Id:00}_{Name}";

    public PieceShape Shape => new(Base, Layer, Top, TopHeight);
}
