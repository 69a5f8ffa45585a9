using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>A flat crescent of sand around a bay of clouds, and one tall lighthouse.</summary>
public static class WhaleShore
{
    public const string Kites = "Kites", Beam = "Beam";

    public const int Surfs = 3;

    public static readonly Vector3 Tower = new(5.9f, 0, 4.9f), Hut = new(-7.4f, 0, 4.1f), Castle = new(2.0f, 0, 1.0f), Bottles = new(-3.4f, 0, 5.4f), KitePost = new(8.6f, 0, -4.0f), BoatBench = new(9.4f, 0, -0.7f);

    /// <summary>Deck chairs look at the bay.</summary>
    public static readonly (Vector2 Place, float Turn)[] Chairs = [(new(-3.9f, 1.1f), 170), (new(-1.7f, 1.9f), 184)];

    /// <summary>The way to the pillow on which the whale lays its chin.</summary>
    public const float JettyX = -2, JettyFrom = -1.6f, JettyTo = -7.6f, Boards = 0.3f;

    public static readonly Vector3 Pillow = new(JettyX, Boards + 0.1f, -8.5f);

    /// <summary>The balloon lands here, and in the snow.</summary>
    public static readonly Vector3 Dock = new(-10.1f, 0.12f, -1.0f);

    public const float HutTurn = 158, BottlesTurn = 176, BoatBenchTurn = 232, TowerTurn = 188;

    private static readonly Hue Sand = 0xF9DCA9;
    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    public static string SurfOf(int number) => $"Surf {number}";

    private static PlaceModel Build()
    {
        var land = new Land(Crescent, 12, new LandColors(0xF9DCA9, 0xFFF0D6, 0xEFCF9C, 0xE0BC86, 0xB9979F)) { HasVines = false, Depth = 9, Paint = Wet };
        var place = new PlaceBuilder(land, 12);
        Light(place);
        Jetty(place);
        Beach(place);
        Holidays(place);
        Greenery(place);
        return place.Build();
    }

    /// <summary>An oval out of which the clouds have washed a bay.</summary>
    private static float Crescent(float degrees)
    {
        var oval = Outlines.Oval(24, 18, seed: 12, wave: 0.35f);
        var away = MathF.Abs((degrees % 360 + 360) % 360 - 262);
        return oval(degrees) * (1 - 0.66f * MathF.Exp(-MathF.Pow(away / 38, 4)));
    }

    /// <summary>Dark where the surf has been.</summary>
    private static Hue? Wet(Vector3 point)
    {
        var part = new Vector2(point.X, point.Z).Length() / Crescent(MathF.Atan2(point.Z, point.X) * 180 / MathF.PI);
        var bay = point.Z < 0 && MathF.Abs(point.X + 1) < 7.5f;
        var ripples = 0.5f + 0.5f * MathF.Sin(point.Z * 2.6f + MathF.Sin(point.X * 0.7f) * 1.4f);
        return bay && part > 0.86f ? 0xE3C793 : bay && part > 0.74f ? Sand.Mix(0xEBD3A0, 0.8f) : Sand.Mix(0xFFEDC8, ripples * 0.7f);
    }

    private static void Light(PlaceBuilder place)
    {
        place.Put(Tower.X, Tower.Z, Seaside.Tower, TowerTurn, room: 3.1f, blocks: false);
        place.Close(Tower.X, Tower.Z, 2.75f);
        place.Light(Tower.X, Tower.Z, Seaside.Lamp * PlaceBuilder.ModelScale, 15, Seaside.GreatLamp);
        place.Put(2.75f, 3.9f, static mesh => Harbour.Crate(mesh, 0xE9786B), 196, 1.0f, room: 0.7f);
        place.Keeper("Snug", 2.75f, 3.9f, 190, Keepers.HermitCrab, Keepers.HermitCrabHead, new(0, 0.15f, 0.13f), 1.6f, lift: 0.70f);
    }

    private static void Jetty(PlaceBuilder place)
    {
        var length = (JettyFrom - JettyTo) / PlaceBuilder.ModelScale;
        place.Put(JettyX, JettyFrom, mesh => Harbour.Deck(mesh, length, 1.25f), 180, room: 0, lift: Boards, blocks: false);
        place.Floor(JettyX, (JettyFrom + JettyTo) / 2, 1.9f, JettyFrom - JettyTo, Boards);
        place.Keep(JettyX, JettyFrom, 1.6f);
        foreach (var z in (ReadOnlySpan<float>)[-3.9f, -7.3f])
        {
            foreach (var side in (ReadOnlySpan<float>)[-1.3f, 1.3f])
            {
                place.Put(JettyX + side, z, static mesh => mesh.Turned(7, false, 0, new(0.085f, -0.75f, Timber.WoodDark), new(0.07f, 0.27f, Timber.WoodDark.Lighter(0.06f)), new(0.085f, 0.29f, Timber.Wood), new(0, 0.35f, Timber.WoodLight)), room: 0, lift: Boards, blocks: false);
            }
        }

        // Who comes late finds the way to the pillow.
        foreach (var (side, z) in ((float, float)[])[(1.3f, -3.9f), (-1.3f, -7.3f)])
        {
            place.Put(JettyX + side, z, static mesh =>
            {
                using var _ = mesh.At(0, 0.48f, 0);
                Lights.Lantern(mesh, 0xFFDF9C);
                mesh.Lamp(0.45f, 2.4f);
            }, room: 0, lift: Boards, blocks: false);
        }

        place.Put(-5.0f, 2.6f, Lights.LampPost, 200, 0.95f, room: 0.5f);

        // It has been slept on.
        place.Put(Pillow.X, Pillow.Z, static mesh => Seaside.ChinPillow(mesh), 15, 1.15f, room: 0, lift: Pillow.Y, blocks: false);
        // Jetty and pillow rest on clouds, like everything here.
        foreach (var (x, y, z, size) in ((float, float, float, float)[])[(-2.1f, -2.35f, -8.0f, 1.95f), (-3.6f, -2.9f, -5.8f, 1.9f), (0.2f, -2.9f, -5.8f, 1.9f), (-2.0f, -2.6f, -4.2f, 1.7f)])
        {
            place.Mist(new Vector3(x, y, z), size);
        }

        for (var surf = 0; surf < Surfs; surf++)
        {
            var at = new Vector3(-4.6f + surf * 3.4f, 0, -3.6f - surf % 2 * 0.5f);
            place.Mist(at + new Vector3(0.8f, -1.35f, 0), 1.15f);
        }
    }

    private static void Beach(PlaceBuilder place)
    {
        place.Put(Castle.X, Castle.Z, Seaside.SandCastle, 196, 1.25f, room: 1.4f);
        place.Put(0.4f, 3.2f, static mesh => SmallThings.Umbrella(mesh, 0xF08E78, 0xFFF3DC, 0.5f), 0, 1.7f, room: 0.8f, lift: 0.3f);
        foreach (var ((x, z), turn) in Chairs.Select(static chair => ((chair.Place.X, chair.Place.Y), chair.Turn)))
        {
            place.Put(x, z, mesh => Seaside.DeckChair(mesh, x < -2 ? 0x7FB9C9 : 0xF08E78), turn, 1.1f, room: 0.9f);
        }

        // A path of shells that light up underfoot.
        var path = Shapes.Curve(30, new(-8.4f, 0, -1.4f), new(-6.3f, 0, -0.2f), new(-3.0f, 0, 3.5f), new(0.9f, 0, 5.0f), new(3.2f, 0, 2.1f), new(6.4f, 0, -0.4f), new(7.6f, 0, -3.2f));
        for (var i = 0; i < path.Length; i++)
        {
            var at = path[i] + new Vector3(0.25f * MathF.Sin(i * 2.3f), 0, 0.25f * MathF.Cos(i * 1.7f));
            place.Put(at.X, at.Z, mesh =>
            {
                Seaside.Shell(mesh, i % 3 == 0 ? 0xF8BBC6 : i % 3 == 1 ? 0xFFF3DC : 0xC9B7F0, 0.10f + 0.02f * (i % 4));
                if (i % 2 == 0)
                {
                    mesh.Lamp(0.24f, 1.5f);
                }
            }, i * 50, room: 0.3f, blocks: false);
        }
    }

    private static void Holidays(PlaceBuilder place)
    {
        place.Put(Hut.X, Hut.Z, Seaside.BeachHut, HutTurn, 1.15f, room: 2, blocks: false);
        place.Close(Hut.X, Hut.Z, 1.75f);
        place.Put(Bottles.X, Bottles.Z, Seaside.BottlePost, BottlesTurn, 1.1f, room: 1);
        place.Put(BoatBench.X, BoatBench.Z, Seaside.BoatBench, BoatBenchTurn, 1.0f, room: 1.1f);
        place.Put(-7.9f, -4.4f, static mesh => Furniture.Bench(mesh, 0x7FB9C9), 118, 0.95f, room: 1);
        place.Put(-7.6f, 0.9f, Seaside.DriftwoodGate, 52, 1.05f, room: 0.6f, blocks: false);
        place.Put(Dock.X, Dock.Z - 1.6f, static mesh => Harbour.Landing(mesh, -1), room: 0, lift: Dock.Y, blocks: false);
        place.Floor(Dock.X, Dock.Z, 3, 3, Dock.Y);
        place.Keep(Dock.X, Dock.Z, 2.3f);
        place.Put(KitePost.X, KitePost.Z, static mesh => mesh.Turned(7, false, 0, new(0.08f, -0.05f, Timber.WoodDark), new(0.06f, 0.55f, Timber.Wood), new(0.09f, 0.56f, Timber.WoodLight), new(0, 0.62f, Timber.WoodLight)), room: 0.5f);
        place.Part(Kites, KitePost.X, KitePost.Z, static mesh =>
        {
            foreach (var (at, first, second, size) in ((Vector3, Hue, Hue, float)[])[(new(0.55f, 3.1f, 1.1f), 0xF08E78, 0xFFD25E, 1.25f), (new(-0.8f, 4.0f, 1.9f), 0x7FB9C9, 0xFFF3DC, 1.05f)])
            {
                mesh.Tube(3, Shapes.Curve(7, new(0, 0.58f, 0), at * 0.5f - new Vector3(0, 0.25f, 0), at), static _ => 0.007f, static _ => Timber.Cream);
                using var _ = mesh.At(at, at.X * 26, size);
                Seaside.Kite(mesh, first, second);
            }
        }, room: 0, shades: false);
    }

    private static void Greenery(PlaceBuilder place)
    {
        // Palms, and beach grass.
        foreach (var (degrees, turn, scale) in ((float, float, float)[])[(153, 200, 1.05f), (113, 20, 1.2f), (23, 330, 1.1f)])
        {
            var at = place.Land.Edge(degrees, 0.88f);
            place.Put(at.X, at.Z, Seaside.Palm, turn, scale, room: 0.6f);
        }

        for (var i = 0; i < 46; i++)
        {
            var at = place.Land.Edge(i * 137.5f, 0.55f + 0.38f * (i % 9) / 9f);
            if (place.IsFree(at, 0.15f))
            {
                using var _ = place.Mesh.At(at, i * 70, PlaceBuilder.ModelScale * place.Mesh.Random(0.9f, 1.35f));
                Plants.GrassTuft(place.Mesh, 0xB9CF8C);
            }
        }

        foreach (var (x, z, size) in ((float, float, float)[])[(10.4f, 2.4f, 0.55f), (-10.2f, 2.6f, 0.6f), (-6.6f, -6.2f, 0.5f), (6.1f, -6.6f, 0.45f), (10.3f, -4.6f, 0.5f)])
        {
            place.Put(x, z, mesh => Camp.Stone(mesh, size, 0xC8B2B8), x * 50, room: size * 1.4f);
        }
    }
}
