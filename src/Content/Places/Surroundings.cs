using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>What is always there, so that no view is empty: small rocks with one tree each, and deep below, now and then, the whale.</summary>
internal static class Surroundings
{
    private static readonly Vector3[] Crumbs = [new(-32, -4, -12), new(-46, -3, 2), new(-46, 0, 36), new(46, 0, 22), new(46, 2, 94), new(-45, 1, 95)];

    // Below everything else, from one end of the sea of clouds to the other.
    private const float Depth = -7.5f;

    private static readonly Lazy<Mesh[]> Rocks = new(static () => [.. Crumbs.Select(static (_, i) => Rock(i))]);

    private static readonly Lazy<Mesh> Whale = new(static () =>
    {
        var mesh = new MeshBuilder { Detail = 0.5f };
        using var _ = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale);
        Models.Whale.Build(mesh, 0x7FB2DC, 0xF6F3F2);
        return mesh.Build();
    });

    public static SceneObject All()
    {
        var all = new SceneObject("Surroundings");
        for (var i = 0; i < Crumbs.Length; i++)
        {
            all.Add(new SceneObject("Crumb", new MeshModel(Rocks.Value[i])) { LocalPosition = Crumbs[i] });
        }

        return all.Add(Swimmer());
    }

    /// <summary>Twice in four minutes it comes by, there and back; in between it rests beyond the rim.</summary>
    private static SceneObject Swimmer()
    {
        var whale = new SceneObject("Deep whale", new MeshModel(Whale.Value) { CastsShadow = false }) { LocalScale = new Vector3(0.9f) };
        var deep = new SceneObject("Deep").Add(whale);
        var swims = new NodeClip(240, loops: true)
            .Move(whale.Name, Channel.LocalPosition, (0, (-66f, Depth, 14f)), (20, (-66f, Depth, 14f)), (45, (-22f, Depth + 1.5f, 17f)), (70, (22f, Depth - 0.5f, 15f)), (95, (66f, Depth, 20f)), (96, (66f, Depth, 52f)), (140, (66f, Depth, 52f)), (180, (0f, Depth + 1.5f, 50f)), (220, (-66f, Depth, 54f)), (240, (-66f, Depth, 14f)))
            .Move(whale.Name, Channel.LocalEuler, (95, (0f, 88f, 0f)), (96, (0f, 272f, 0f)), (225, (0f, 272f, 0f)), (226, (0f, 88f, 0f)));
        deep.Attach(new FilmPlayer { Film = new Film(new ClipTrack("Swims", deep).Play(0, swims)), Loop = true, PlaysOnStart = true });
        return deep;
    }

    private static Mesh Rock(int seed)
    {
        var place = new PlaceBuilder(new Land(Outlines.Oval(4.2f, 3.8f, seed + 12), seed + 12, LandColors.Meadow) { Depth = 3.6f, HasVines = false }, seed + 12);
        using (place.Put(0.2f, 0.2f, seed * 70, 0.85f))
        {
            switch (seed % 3)
            {
                case 0: Plants.RoundTree(place.Mesh, 0xB4DC86); break;
                case 1: Plants.RoundTree(place.Mesh, 0xF8BBC6); break;
                default: Plants.Pine(place.Mesh, 0x7DBF98); break;
            }
        }

        place.Meadow(9, 0xFFFFFF, 0xFFE08A);
        return place.Build().Meshes[0];
    }
}
