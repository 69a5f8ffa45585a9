namespace Tindra.Content.Models;

/// <summary>Small life in the air. It never crosses faces: petals and fireflies keep low, lanterns rise high.</summary>
public static class Air
{
    private static readonly Lazy<Mesh> Lantern = new(() =>
    {
        var mesh = new MeshBuilder { Detail = 0.7f };
        using var _ = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale);
        Lights.SkyLantern(mesh);
        return mesh.Build();
    });

    public static SceneObject Petals(Vector3 area, int count = 40) => new("Petals", new Particles(count)
    {
        Rate = count / 9f, Life = (7, 11), Size = (0.07f, 0.11f), Area = area, Direction = new(0.5f, -0.18f, 0.1f), Speed = (0.4f, 0.8f), Spread = 0.35f,
        Shape = ParticleShape.Petal, Colors = new((0, "FFBFCD")), Glow = 0.6f, HeadStart = 8,
    });

    public static SceneObject Fireflies(Vector3 area, int count = 28) => new("Fireflies", new Particles(count)
    {
        Rate = count / 5f, Life = (3.5f, 6), Size = (0.05f, 0.08f), Area = area, Direction = new(0, 0.1f, 0), Speed = (0.1f, 0.4f), Spread = 0.9f,
        Shape = ParticleShape.Disc, Colors = new((0, "F3FF9E")), Glow = 1, HeadStart = 5,
    });

    /// <summary>A paper lantern that shines by itself and casts no shadow.</summary>
    public static SceneObject SkyLantern(Vector3 place, float scale = 1) => new("Sky lantern", new MeshModel(Lantern.Value) { CastsShadow = false }) { LocalPosition = place, LocalScale = new(scale) };
}
