using Tindra.Content.Models;

namespace Tindra.Content.Whales;

/// <summary>The whale far below, twice in four minutes, there and back; in between it rests beyond the rim. While it is elsewhere, nobody swims here.</summary>
internal sealed class DeepWhale : Component
{
    // Below everything else, the second time even below the railway; from one end of the sea of clouds to the other.
    private const float Depth = -10.5f, Deeper = -14;

    /// <summary>Just above the lower edge of the picture when the camp, or the station, is in the middle.</summary>
    private const float Near = -10, Far = 24;

    private static readonly Lazy<Mesh> Shape = new(static () => PlaceBuilder.Prop(static mesh => Models.Whale.Build(mesh, 0x8E9CF2, 0xFFF3EE)));

    private readonly SceneObject _whale = new("Deep whale", new MeshModel(Shape.Value) { CastsShadow = false }) { LocalScale = new Vector3(0.9f) };

    public static SceneObject Build()
    {
        var below = new DeepWhale();
        var deep = new SceneObject("Deep", below).Add(below._whale);
        var swims = new NodeClip(240, loops: true)
            .Move(below._whale.Name, Channel.LocalPosition, (0, (-66f, Depth, Near)), (20, (-66f, Depth, Near)), (45, (-22f, Depth + 1.2f, Near)), (70, (22f, Depth, Near)), (95, (66f, Depth, Near)), (96, (66f, Deeper, Far)), (140, (66f, Deeper, Far)), (180, (0f, Deeper, Far)), (220, (-66f, Deeper, Far)), (221, (-66f, Depth, Near)), (240, (-66f, Depth, Near)))
            .Move(below._whale.Name, Channel.LocalEuler, (95, (0f, 88f, 0f)), (96, (0f, 272f, 0f)), (225, (0f, 272f, 0f)), (226, (0f, 88f, 0f)));
        deep.Attach(new FilmPlayer { Film = new Film(new ClipTrack("Swims", deep).Play(0, swims)), Loop = true, PlaysOnStart = true });
        return deep;
    }

    protected override void OnUpdate()
    {
        var isHere = EnvironmentObjectController.Instance is not { Whale: not WhalePlace.Deep };
        if (_whale.Active != isHere)
        {
            _whale.Active = isHere;
        }
    }
}
