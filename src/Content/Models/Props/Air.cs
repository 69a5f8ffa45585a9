namespace Tindra.Content.Models;

/// <summary>Small life in the air. It never crosses faces: petals and fireflies keep low, lanterns rise high.</summary>
public static class Air
{
    private static readonly Lazy<Mesh> Lantern = new(static () => PlaceBuilder.Prop(Lights.SkyLantern, detail: 0.7f));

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

    /// <summary>Big slow flakes. They are in no hurry, and melt before they land.</summary>
    /// <param name="area">Half of the air that they fall through; its middle is the object's place.</param>
    public static SceneObject Snow(Vector3 area, int count = 70) => new("Flakes", new Particles(count)
    {
        Rate = count / 10f, Life = (8, 12), Size = (0.15f, 0.28f), Area = area, Direction = new(0.22f, -1, 0.1f), Speed = (0.35f, 0.7f), Spread = 0.2f,
        Shape = ParticleShape.Disc, Colors = new([new(0, Color.Hex("FFFFFF"))], [new(0, 0), new(0.15f, 0.95f), new(0.85f, 0.95f), new(1, 0)]), Glow = 0.8f, HeadStart = 10,
    });

    /// <summary>Frost that catches the light of lamps.</summary>
    public static SceneObject Glitter(Vector3 area) => new("Glitter", new Particles(26)
    {
        Rate = 13, Life = (1, 2.4f), Size = (0.06f, 0.13f), Area = area, Direction = new(0, 0.1f, 0), Speed = (0, 0.05f), Spread = 1,
        Shape = ParticleShape.Star, Colors = new([new(0, Color.Hex("DFF3FF"))], [new(0, 0), new(0.4f, 1), new(1, 0)]), Glow = 1, HeadStart = 3,
    });

    /// <summary>Stars that fly up once, when something has come to light.</summary>
    public static SceneObject Stars() => new("Stars", new Particles(40)
    {
        Rate = 0, Burst = 36, Duration = 0.1f, Loops = false, PlaysOnStart = false, Life = (0.8f, 1.7f), Size = (0.14f, 0.3f), Area = new(0.3f), Speed = (2, 4.5f), Spread = 0.75f,
        Pull = new(0, -2.2f, 0), Shape = ParticleShape.Star, Colors = new((0, "FFE9A8"), (1, "FFC7B0")), Glow = 1,
    });

    /// <summary>A place is pleased with itself for a moment.</summary>
    public static SceneObject Joy(Vector3 area) => new("Joy", new Particles(48)
    {
        Rate = 40, Burst = 10, Duration = 0.5f, Loops = false, Life = (0.5f, 1), Size = (0.14f, 0.3f), Area = area, Speed = (1.5f, 4), Spread = 0.25f,
        Shape = ParticleShape.Star, Colors = new((0, "FFE9A8"), (1, "FFFFFF")), Glow = 1,
    }) { Active = false };

    /// <summary>What still falls from the leaves after rain.</summary>
    public static SceneObject Drips(Vector3 area) => new("Drips", new Particles(60)
    {
        Rate = 30, Duration = 4, Loops = false, Life = (0.7f, 1), Size = (0.09f, 0.16f), Area = area, Direction = new(0, -1, 0), Speed = (1, 2), Spread = 0.03f, Pull = new(0, -9, 0),
        Shape = ParticleShape.Disc, Colors = new((0, "CFEFF8")), Glow = 0.7f, HeadStart = 0.5f,
    }) { LocalPosition = new(0, area.Y, 0) };

    /// <summary>Soft puffs that rise and thin out: smoke, steam, breath.</summary>
    public static SceneObject Smoke(Vector3 place, float size = 0.5f, string color = "F7F0F2", float perSecond = 1.3f) => new("Smoke", new Particles(14)
    {
        Rate = perSecond, Life = (3, 5), Size = (size * 0.6f, size * 1.3f), Area = new(size * 0.2f), Direction = new(0.25f, 1, 0.1f), Speed = (0.5f, 0.9f), Spread = 0.12f,
        Colors = new([new(0, Color.Hex(color))], [new(0, 0), new(0.2f, 0.6f), new(1, 0)]), Glow = 0.2f, HeadStart = 4,
    }) { LocalPosition = place };

    /// <summary>Steam that leaves in one long breath as soon as it is switched on.</summary>
    /// <param name="way">Where to, in world units a second.</param>
    public static SceneObject Breath(Vector3 place, Vector3 way, float size = 0.6f, float seconds = 2) => new("Breath", new Particles(60)
    {
        Rate = 15, Burst = 4, Duration = seconds, Loops = false, Life = (1, 2), Size = (size * 0.6f, size * 1.6f), Area = new(size * 0.15f), Direction = Vector3.Normalize(way), Speed = (way.Length() * 0.7f, way.Length() * 1.2f), Spread = 0.12f,
        Pull = way * -0.35f, Colors = new([new(0, Color.Hex("FFFFFF"))], [new(0, 0), new(0.12f, 0.8f), new(1, 0)]), Glow = 0.35f,
    }) { LocalPosition = place };

    /// <summary>What an oven sends up at night. Some of it stays up for long.</summary>
    public static SceneObject Sparks(Vector3 place) => new("Sparks", new Particles(30)
    {
        Rate = 4, Life = (3, 6), Size = (0.05f, 0.10f), Area = new(0.2f), Direction = new(0.15f, 1, 0), Speed = (0.5f, 1.1f), Spread = 0.35f, Shape = ParticleShape.Disc,
        Colors = new((0, "FFB45E"), (1, "FFE9A8")), Glow = 1, HeadStart = 5,
    }) { LocalPosition = place };

    /// <summary>A paper lantern that shines by itself and casts no shadow.</summary>
    public static SceneObject SkyLantern(Vector3 place, float scale = 1) => new("Sky lantern", new MeshModel(Lantern.Value) { CastsShadow = false }) { LocalPosition = place, LocalScale = new(scale) };
}
