using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Three folds of snow: one to walk on, one to slide down from, and one that touches the sky.</summary>
public static class FirstSnow
{
    public const string HutSnow = "Snow on the hut", Scarves = "Scarves", Bear = "Snow bear", Drift = "Deep snow", Icicles = "Icicles";

    public static readonly Vector3 Hut = new(-5.9f, 0, 0.5f), Puddle = new(-1.5f, 0, -4.5f), Lamp = new(2.1f, 0, -0.2f), DeepSnow = new(6.9f, 0, -3.1f), Chimes = new(-8.1f, 0, -2.9f), Table = new(-3.3f, 0, -1.7f);

    /// <summary>The balloon lands here.</summary>
    public static readonly Vector3 Dock = new(9.7f, 0.12f, 0.3f);

    public const float HutTurn = 163, ChimesTurn = 142;

    /// <summary>Where the snow bear has been seen. Nobody walks there.</summary>
    public static readonly Vector2[] BearPlaces = [new(3.3f, -4.7f), new(-4.4f, -4.7f), new(-1.5f, 1.4f)];

    /// <summary>A run from the middle fold down to the front.</summary>
    public static readonly Vector3[] Hill = Shapes.Curve(14, new(5.6f, 3.35f, 3.9f), new(5.35f, 3.1f, 3.1f), new(4.9f, 1.7f, 1.3f), new(4.3f, 0.65f, -0.5f), new(3.6f, 0.32f, -2.1f));

    /// <summary>From the path around the Star hill down to here. A sledge waits at its upper end.</summary>
    public static readonly Vector3[] Run = Shapes.Curve(26, new(12.9f, 4.0f, -24.3f), new(12.3f, 3.7f, -22.7f), new(10.6f, 2.9f, -19.2f), new(6.9f, 2.0f, -16.4f), new(4.2f, 1.3f, -13.3f), new(2.7f, 0.62f, -10.1f), new(1.9f, 0.36f, -7.6f));

    /// <summary>Where the basket waits, and how far up the path of the Star hill it goes.</summary>
    public static readonly Vector2 Lift = new(4.5f, -6.9f);
    public const float LiftEnd = 0.77f;

    private static readonly Hue White = 0xFFFFFF, Blue = 0xC9DFF3, Wool = 0xE9786B;
    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    /// <summary>A point of the path around the Star hill, as seen from here.</summary>
    public static Vector3 OnStarHill(float turns)
    {
        var at = StarHill.OnPath(turns);
        return StarHill.Model.At(at.X, at.Y) + new Vector3(15, 1, -29);
    }

    private static PlaceModel Build()
    {
        var land = new Land(Outlines.Oval(20, 17.6f, seed: 10, wave: 0.5f), 10, new LandColors(0xF4F1F6, 0xFFFFFF, 0xC6E0F4, 0xB4D6F0, 0x86AEDC)) { HasVines = false, Relief = Folds, Paint = Paint };
        var place = new PlaceBuilder(land, 10);
        Peaks(place);
        Cocoa(place);
        Games(place);
        Middle(place);
        Greenery(place);
        Edge(place);
        using (place.Wide())
        {
            Winter.Run(place.Mesh, 0.72f, Array.ConvertAll(Run, PlaceBuilder.Model));
            Winter.Run(place.Mesh, 0.62f, Array.ConvertAll(Hill, PlaceBuilder.Model));
            Ways.Cable(place.Mesh, PlaceBuilder.Model(land.At(Lift.X, Lift.Y)), PlaceBuilder.Model(OnStarHill(LiftEnd)), Wool);
        }

        // The run rests on them.
        foreach (var at in (ReadOnlySpan<int>)[7, 11, 15, 19])
        {
            place.Mist(Run[at] - new Vector3(0, 1.25f, 0), 1.15f);
        }

        return place.Build();
    }

    /// <summary>Soft waves from the left to the right, as the wind laid them.</summary>
    private static float Folds(float x, float z)
    {
        var wave = MathF.Sin((z + 0.22f * x) * 0.92f + 0.6f);
        return 0.13f * wave * Land.SmoothStep(8.6f, 6, MathF.Abs(z)) + 0.9f * Land.SmoothStep(2.2f, 5.5f, z);
    }

    private static Hue? Paint(Vector3 point)
    {
        var wave = MathF.Sin((point.Z + 0.22f * point.X) * 0.92f - 0.5f);
        return White.Mix(Blue, Math.Clamp(0.28f - 0.42f * wave + 0.08f * MathF.Sin(point.X * 1.3f), 0, 0.62f));
    }

    private static void Peaks(PlaceBuilder place)
    {
        place.Put(-0.4f, 6.7f, static mesh => Winter.Napkin(mesh,
            (-4.35f, 0, 0.1f), (-3.0f, 3.0f, 0.75f), (-2.15f, 1.3f, 0.05f), (-0.55f, 4.95f, 1.0f), (0.75f, 1.7f, 0.05f), (2.15f, 3.75f, 0.85f), (3.2f, 1.1f, 0.05f), (3.75f, 1.7f, 0.4f), (4.3f, 0, 0.1f)), room: 0, lift: -0.9f, blocks: false);
        place.Put(0, 4.9f, static mesh => Winter.Napkin(mesh,
            (-4.2f, 0, 0.05f), (-3.6f, 1.15f, 0.4f), (-2.9f, 0.45f, 0.05f), (-1.75f, 2.05f, 0.65f), (-0.75f, 0.6f, 0.05f), (0.5f, 1.85f, 0.6f), (1.5f, 0.5f, 0.05f), (2.75f, 1.95f, 0.55f), (3.6f, 0.4f, 0.05f), (4.0f, 0.9f, 0.3f), (4.35f, 0, 0.05f)), room: 0, lift: -0.5f, blocks: false);
        // The highest one feels the cold.
        place.Put(-1.5f, 6.7f, Winter.PeakCap, room: 0, lift: 7.1f, blocks: false);
        for (var x = -8f; x <= 8; x += 1.6f)
        {
            place.Keep(x, 5.5f, 2.3f);
            place.Close(x, 5.3f, 1.9f);
            place.Close(x, 7.2f, 1.9f);
        }
    }

    private static void Cocoa(PlaceBuilder place)
    {
        place.Put(Hut.X, Hut.Z, Winter.CocoaHut, HutTurn, 1.18f, room: 2.2f, blocks: false);
        foreach (var side in (ReadOnlySpan<float>)[-1.1f, 0, 1.1f])
        {
            var at = Hut + Vector3.Transform(new Vector3(side, 0, 0), Turn.Euler(0, HutTurn, 0));
            place.Close(at.X, at.Z, 1.4f);
        }

        place.Part(HutSnow, Hut.X, Hut.Z, Winter.HutSnow, HutTurn, 1.18f, room: 0, shades: false);
        place.Put(Table.X, Table.Z, static mesh => Furniture.TeaTable(mesh, Wool), 20, 0.95f, room: 2.1f, blocks: false);
        place.Close(Table.X, Table.Z, 0.95f);
        place.Put(Chimes.X, Chimes.Z, static mesh => Winter.Icicles(mesh), ChimesTurn, 1.05f, room: 0.9f);
    }

    private static void Games(PlaceBuilder place)
    {
        place.Put(Puddle.X, Puddle.Z, static mesh =>
        {
            using var _ = mesh.Stretch(1.15f, 1, 0.82f);
            Winter.FrozenPuddle(mesh);
        }, 8, room: 2.5f, blocks: false);
        place.Part(Drift, DeepSnow.X, DeepSnow.Z, static mesh =>
        {
            Winter.Drift(mesh, 0.80f, 0.34f, 0.66f, 16);
            using var _ = mesh.At(0.52f, 0, 0.30f);
            Winter.Drift(mesh, 0.42f, 0.22f, 0.40f);
        }, 25, room: 1.8f);
        place.Part(Bear, BearPlaces[0].X, BearPlaces[0].Y, SnowThings.SnowBear, 188, 1.45f, room: 0, shades: false);
        foreach (var at in BearPlaces)
        {
            place.Keep(at.X, at.Y, 1.1f);
            place.Close(at.X, at.Y, 0.65f);
        }

        // Whoever slides down gets off between them.
        foreach (var (x, z, turn, paint) in ((float, float, float, Hue)[])[(5.7f, -5.9f, 205, 0x7FB9C9), (6.6f, -5.4f, 222, 0xFFD25E), (-2.9f, -7.4f, 160, Wool)])
        {
            place.Put(x, z, mesh => SnowThings.Sledge(mesh, paint), turn, 1.15f, room: 0.9f);
        }

        place.Put(Dock.X, Dock.Z - 1.6f, static mesh => Harbour.Landing(mesh, 1), room: 0, lift: Dock.Y, blocks: false);
        place.Floor(Dock.X, Dock.Z, 3, 3, Dock.Y);
        place.Keep(Dock.X, Dock.Z, 2.3f);
        for (var i = 2; i < Hill.Length; i += 2)
        {
            place.Keep(Hill[i].X, Hill[i].Z, 1.3f);
            place.Close(Hill[i].X, Hill[i].Z, 0.95f);
        }
    }

    private static void Middle(PlaceBuilder place)
    {
        place.Put(Lamp.X, Lamp.Z, Winter.IceLamp, 12, 1.4f, room: 1.3f);
        place.Light(Lamp.X, Lamp.Z, Winter.Flame * 1.4f * PlaceBuilder.ModelScale, 11, static mesh =>
        {
            using var _ = mesh.At(Vector3.Zero, scale: 1.45f);
            Winter.IceFlame(mesh);
        });
        place.Put(0.35f, -0.55f, Winter.Suitcase, 196, 1.15f, room: 0.6f);
        place.Keeper("Norr", 0.35f, -0.55f, 190, Keepers.Swallow, Keepers.SwallowHead, new(0, 0.325f, 0.03f), 1.5f, lift: 0.72f);

        // Scarves before white mountains.
        foreach (var x in (ReadOnlySpan<float>)[-3.35f, 0.95f])
        {
            place.Put(x, 2.6f, static mesh => mesh.Turned(7, false, 0, new(0.05f, -0.05f, Timber.WoodDark), new(0.035f, 1.32f, Timber.WoodDark), new(0.055f, 1.33f, White), new(0, 1.40f, White)), room: 0.5f);
        }

        place.Part(Scarves, -1.2f, 2.6f, static mesh => Winter.Scarves(mesh, 2.15f), room: 0, lift: 2.55f, shades: false);
        place.Put(7.9f, 2.7f, Winter.MittenTree, 40, 1.1f, room: 0.8f);
        place.Put(-6.9f, -5.4f, static mesh => Furniture.Bench(mesh, Wool), 70, 0.95f, room: 1);
        place.Put(1.6f, -2.9f, static mesh => Furniture.Bench(mesh, Wool), 222, 0.95f, room: 1);
        foreach (var (x, z, size) in ((float, float, float)[])[(-4.4f, -3.4f, 0.55f), (5.2f, -3.9f, 0.5f), (-0.6f, -7.2f, 0.5f), (-8.7f, -0.6f, 0.6f)])
        {
            place.Put(x, z, SnowThings.IceLantern, x * 40, size * 1.5f, room: 0.5f);
        }
    }

    private static void Greenery(PlaceBuilder place)
    {
        place.Trees([White], [0xEEF4FA, 0xDDEAF4, 0xE6EFF7], 0.7f,
            (Tree.Pine, 28, 0.9f, 1.0f), (Tree.Pine, 168, 0.9f, 1.1f), (Tree.Pine, 156, 0.9f, 0.85f), (Tree.Pine, 184, 0.92f, 0.8f));
        // Small heaps, and red berries that somebody left for later.
        for (var i = 0; i < 26; i++)
        {
            var at = place.Land.Edge(i * 137.5f, 0.34f + 0.6f * i / 26f);
            var size = place.Mesh.Random(0.10f, 0.24f);
            if (place.IsFree(at, 0.5f))
            {
                place.Put(at.X, at.Z, mesh =>
                {
                    Winter.Drift(mesh, size * 1.5f, size * 0.55f, size, 8);
                    for (var berry = 0; berry < (i % 3 == 0 ? 4 : 0); berry++)
                    {
                        mesh.Bar(new(0.03f * berry, 0, 0), new(0.07f * berry - 0.09f, 0.22f + 0.02f * berry, 0.03f), 0.007f, 0x8F7A86, 3);
                        mesh.Ball(new(0.07f * berry - 0.09f, 0.24f + 0.02f * berry, 0.03f), 0.030f, 0xE9576B, 5);
                    }
                }, i * 40, room: 0, blocks: false);
            }
        }
    }

    /// <summary>Icicles all along the front.</summary>
    private static void Edge(PlaceBuilder place)
    {
        for (var i = 0; i < 34; i++)
        {
            var top = place.Land.Edge(196 + i * 4.4f, 0.992f) - new Vector3(0, 0.55f, 0);
            var length = place.Mesh.Random(0.45f, 1.5f);
            using var _ = place.Mesh.At(top);
            place.Mesh.Glow = 0.25f;
            place.Mesh.Turned(5, false, 0.06f, new(0, -length, 0xFFFFFF), new(0.07f, -length * 0.55f, 0xCBEAF6), new(0.15f, 0, 0xB5DDEF));
            place.Mesh.Glow = 0;
        }
    }
}
