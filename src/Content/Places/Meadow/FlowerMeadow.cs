using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>A clock made of flowers: a round stair of nine beds, each with an hour of its own, and on top a bud as big as a tent.</summary>
public static class FlowerMeadow
{
    public const string Petal = "First petal", Bud = "Great bud", Bees = "Bees";

    /// <summary>World units from the middle of the place. The stair stands a little behind it, so that there is a lawn in front.</summary>
    public const float StairZ = 1.2f, StairRadius = 5.5f;

    /// <summary>Beds from the lowest ring to the highest, and the one behind which a broad walk runs.</summary>
    public const int Rings = 9, BroadRing = 4;

    private const float Rise = 0.27f, StairWidth = 1.7f, FirstBeds = 0.39f, LastBeds = 0.29f, Walk = 1.3f;
    private static readonly Hue Yellow = 0xFFDD80, Lilac = 0xC9B7F0, Stone = 0xF3E4D2, Leaves = 0x86C27C;

    /// <summary>From the lowest ring to the highest. The last one is for moonflowers.</summary>
    private static readonly Hue[] Hours = [0xFFD25E, 0xFFEDB8, 0xD9C8FA, 0xB49CEE, 0xFFD25E, 0xFFBFAA, 0xD9C8FA, 0xB49CEE, 0xFFFFFF];

    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    public static string Ring(int number) => $"Ring {number}";

    /// <summary>Outer and inner edge of a bed and its height; 1 is the lowest.</summary>
    public static (float Outer, float Inner, float Height) Bed(int number)
    {
        var outer = number <= BroadRing ? StairRadius - (number - 1) * FirstBeds : StairRadius - BroadRing * FirstBeds - Walk - (number - BroadRing - 1) * LastBeds;
        return (outer, outer - (number <= BroadRing ? FirstBeds : LastBeds), number * Rise);
    }

    private static PlaceModel Build()
    {
        var land = new Land(Outlines.Oval(16, 18, seed: 7, wave: 0.8f), 7, new LandColors(0xB9DF90, 0xCBE8A2, 0x9DD186, 0xD9A77C, 0xB59AA6));
        var place = new PlaceBuilder(land, 7);
        place.Path(1.5f, new(0, StairZ - StairRadius + 0.2f), new(0.2f, -6.2f), new(-0.5f, -8.3f));
        place.Path(1.1f, new(-0.4f, -6.0f), new(-3.4f, -5.0f), new(-6.0f, -2.6f), new(-7.0f, -1f));
        Stair(place);
        TheBud(place);
        Lawn(place);
        // As far as the well.
        place.Fence(196, 212, 4, 0xFFF6E6, 0.95f);
        place.Fence(283, 342, 14, 0xFFF6E6, 0.95f);
        place.Hedge(15, [0x9FD27F, 0xB4DC86, 0x8CCB8C], null);
        place.Meadow(70, 0xFFFFFF, Yellow, Lilac);
        return place.Build();
    }

    private static void Stair(PlaceBuilder place)
    {
        place.Close(0, StairZ, StairRadius + 0.15f);
        place.Floor(Step);
        using (place.Mesh.At(0, 0, StairZ))
        {
            for (var ring = 1; ring <= Rings; ring++)
            {
                var (outer, inner, height) = Bed(ring);
                Blooms.RoundStep(place.Mesh, outer, inner, height - Rise, height, Stone, Leaves);
                if (ring == BroadRing)
                {
                    Blooms.RoundStep(place.Mesh, inner + 0.02f, inner - Walk, height - 0.05f, height + 0.02f, Stone, 0xBFE398);
                }
            }

            using (place.Mesh.At(0, Rings * Rise, 0))
            {
                place.Mesh.Turned(20, true, 0, new(Bed(Rings).Inner + 0.05f, -0.05f, 0xC0E29B), new(Bed(Rings).Inner - 0.1f, 0.06f, 0xD8EFB4), new(0, 0.08f, 0xC0E29B));
            }

            Treads(place.Mesh);
        }

        for (var ring = 1; ring <= Rings; ring++)
        {
            var number = ring;
            using (place.Mesh.At(0, Bed(ring).Height, StairZ))
            {
                Sow(place.Mesh, number, static (mesh, hue) => Blooms.Closed(mesh, hue));
            }

            place.Part(Ring(ring), 0, StairZ, mesh => Sow(mesh, number, static (mesh, hue) => Blooms.Open(mesh, hue)), scale: 1 / PlaceBuilder.ModelScale, room: 0, lift: Bed(ring).Height, shades: false);
        }
    }

    /// <summary>Flat stones that lead up between the beds.</summary>
    private static void Treads(MeshBuilder mesh)
    {
        for (var ring = 1; ring <= Rings; ring++)
        {
            var (outer, inner, height) = Bed(ring);
            var depth = ring == BroadRing ? FirstBeds + Walk * 0.4f : outer - inner;
            mesh.Block(new(0, height + 0.03f, -(outer - depth / 2) + 0.02f), StairWidth + 0.05f * (ring % 2), 0.12f, depth + 0.04f, 0xFBE9CF, 0.035f);
        }
    }

    /// <summary>Flowers around a ring, except where the steps are and where nobody looks.</summary>
    private static void Sow(MeshBuilder mesh, int ring, Action<MeshBuilder, Hue> flower)
    {
        var (outer, inner, _) = Bed(ring);
        var middle = (outer + inner) / 2 - 0.05f;
        var count = (int)(MathF.Tau * middle / 0.58f);
        // Both kinds of flower stand on the same spots, whatever random numbers they take.
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos((i + ring * 0.5f) * MathF.Tau / count);
            var reach = middle + (i * 37 % 5 - 2) * 0.025f;
            var (x, z) = (cos * reach, sin * reach);
            if (z < 0 && MathF.Abs(x) < StairWidth / 2 + 0.12f || z > reach * 0.86f)
            {
                continue;
            }

            // Their faces look to whoever comes up the path, each a little aside.
            using var _f = mesh.At(x, 0.02f, z, turn: i * 67 % 60 - 30, scale: 2 + i * 29 % 7 * 0.09f);
            mesh.Glow = ring == Rings ? 0.5f : 0;
            flower(mesh, Hours[ring - 1]);
            mesh.Glow = 0;
        }
    }

    /// <summary>Travelers walk up the steps and around the broad ring, nowhere else.</summary>
    private static float? Step(float x, float z)
    {
        var reach = new Vector2(x, z - StairZ).Length();
        var (_, wide, height) = Bed(BroadRing);
        if (reach < wide && reach > wide - Walk)
        {
            return height + 0.03f;
        }

        if (z > StairZ || MathF.Abs(x) > StairWidth / 2 - 0.1f || reach > StairRadius + 0.2f || reach < Bed(Rings).Inner + 1.1f)
        {
            return null;
        }

        // A slope as even as the steps: feet rise softly.
        return reach > wide
            ? float.Lerp(height, 0, Math.Clamp((reach - wide) / (StairRadius - wide), 0, 1)) + 0.05f
            : float.Lerp(Rings * Rise, height, (reach - Bed(Rings).Inner) / (wide - Walk - Bed(Rings).Inner)) + 0.05f;
    }

    private static void TheBud(PlaceBuilder place)
    {
        const float top = Rings * Rise + 0.05f;
        place.Part(Bud, 0, StairZ, mesh => Blooms.GreatBud(mesh, Lilac), 180, 0.98f, room: 0, lift: top);
        place.Part(Petal, 0, StairZ, mesh =>
        {
            // It leans out for good: whoever has looked once stays.
            using var _ = mesh.At(0, 0.05f, 0.1f, pitch: 27);
            Blooms.FirstPetal(mesh, Lilac);
        }, 180, 0.98f, room: 0, lift: top, shades: false);
        place.Light(0, StairZ, top + 1.5f, 9, static mesh => mesh.Blob(new(0.34f, 0.62f, 0.34f), d => ((Hue)0xFFE2A0).Lighter(0.4f - 0.3f * d.Y), null, 26));
    }

    private static void Lawn(PlaceBuilder place)
    {
        place.Put(-5.3f, -5.0f, mesh => Garden.Well(mesh, Lilac.Darker(0.12f)), 160, 0.95f, room: 1.2f);
        place.Put(-2.2f, -5.6f, Blooms.Sundial, 190, 0.95f, room: 0.7f);
        place.Put(5.3f, -5.0f, Blooms.CanRack, 214, 0.95f, room: 1.2f);
        place.Put(3.9f, -7.0f, mesh => Garden.Barrow(mesh, 0x8FC7A5), 60, 0.95f, room: 1f);
        place.Put(-6.7f, 2.2f, Blooms.SeedDrawers, 130, room: 1);
        place.Put(6.9f, 1.2f, Garden.BeeHive, 228, 1.15f, room: 0.9f);
        place.Put(6.3f, -2.2f, mesh => Furniture.Bench(mesh, 0x8FC7A5), 232, 0.95f, room: 0.9f);
        place.Part(Bees, 6.2f, 0.9f, mesh => Blooms.Bees(mesh, 0.7f), room: 0, lift: 1.9f, shades: false);
        place.Put(1.95f, -4.35f, mesh => Furniture.Stool(mesh, Lilac), room: 0.6f);
        place.Keeper("Hum", 1.95f, -4.35f, 212, Keepers.Bumblebee, Keepers.BumblebeeHead, new(0, 0.21f, 0.17f), 1.4f, lift: 0.5f);
        // One row still waits for seeds.
        place.Put(-2.7f, -7.1f, Garden.SeedBed, 12, 0.8f, room: 1.5f);
        foreach (var (x, z, silks) in ((float, float, Hue[])[])[(-4.7f, 6.6f, [Yellow, Lilac]), (4.3f, 6.9f, [Lilac, Yellow])])
        {
            place.Put(x, z, mesh => Blooms.RibbonPole(mesh, silks), 0, 1.1f, room: 0.5f);
        }
    }
}
