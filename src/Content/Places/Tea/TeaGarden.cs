/*
 * Builds the model of a round garden: a hill with a teapot whose spout feeds a waterfall,
 * furniture, a lantern, tea bushes and two ropes. The first read of Model runs Build, which
 * creates the land and hands one PlaceBuilder from step to step; each step adds its shapes and
 * marks the ground they need. Pot and PotTurn tie the hill, the body, the lid, the water and OnPot
 * together, so a change there moves them all. Rope is also open to other code that needs the same
 * line between two standing points.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>A hill that looks like a teapot and pours like one, on its saucer.</summary>
public static class TeaGarden
{
    public const string Lid = "Lid", Cups = "Cups", Umbrella = "Paper umbrella", Counter = "Tea counter";

    /// <summary>The pot stands behind the middle; its spout looks to the right and a little towards the player. World units and degrees.</summary>
    public static readonly Vector3 Pot = new(0.7f, 0, 2.7f);

    public const float PotTurn = 14;

    /// <summary>Two ropes to the station, one for each way. Both ends are ground to stand on.</summary>
    public static readonly (Vector3 Here, Vector3 There)[] Ropes = [(new(6.8f, 0.1f, -2.2f), new(21.2f, -1, -6.2f)), (new(7.0f, 0.1f, -0.8f), new(21.2f, -1, -4.8f))];

    private static readonly Hue Glaze = 0xFFF6E6, Blue = 0x7C9FD6, Blossom = 0xF8BBC6, Moss = 0xC6E2A2;

    /// <summary>
    /// Runs Build once, on first use, and then hands out the same model. Nothing inside Build may
    /// read Model or call OnPot, since a Lazy that asks for itself while it is being made throws.
    /// </summary>
    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    /// <summary>A point of the pot, from the middle of the place.</summary>
    public static Vector3 OnPot(Vector3 point) => Model.Land.At(Pot.X, Pot.Z) + Vector3.Transform(point, Turn.Euler(0, PotTurn, 0));

    private static PlaceModel Build()
    {
        // The edge is glazed, and the glaze has run.
        var land = new Land(Outlines.Oval(16.2f, 16.2f, seed: 2, wave: 0.35f), 4, new LandColors(Glaze, Glaze, Blue, 0xD9A77C, 0xB59AA6), new Hill(Pot.X, Pot.Z, 9.5f, 0.4f))
        {
            HasVines = false,
            Paint = static point => Ground(point),
        };
        var place = new PlaceBuilder(land, 4);
        place.Path(1.25f, new(7.1f, -1.7f), new(4.6f, -2.9f), new(1.2f, -3.1f), new(-2.6f, -2.4f), new(-4.9f, 0.4f), new(-5.0f, 3.4f), new(-4.0f, 6.2f));
        ThePot(place);
        Table(place);
        Quiet(place);
        Greenery(place);
        foreach (var (here, there) in Ropes)
        {
            using var _ = place.Wide();
            // Rope answers in world units, so each point is converted before it goes into the
            // mesh.
            Ways.Rope(place.Mesh, Array.ConvertAll(Rope(here, there), PlaceBuilder.Model));
        }

        return place.Build();
    }

    /// <summary>It begins a step beyond the ground on which one stands.</summary>
    public static Vector3[] Rope(Vector3 here, Vector3 there)
    {
        // 0.6 along the rope and 0.45 up. The two points must differ, or Normalize yields NaN.
        var step = Vector3.Normalize(there - here) * 0.6f + new Vector3(0, 0.45f, 0);
        // The with binds before the minus: the far end goes back along the rope but up as well.
        // For the first rope, step is about (0.58, 0.41, -0.16), so it hangs from (7.38, 0.51,
        // -2.36) to (20.62, -0.59, -6.04).
        return Ways.Hanging(here + step, there - step with { Y = -step.Y }, 1.1f);
    }

    private static Hue Ground(Vector3 point)
    {
        // Lies between -1.4 and 1.4, which is why its size is capped at 1 below.
        var patch = MathF.Sin(point.X * 0.55f + 1) * MathF.Sin(point.Z * 0.5f + 2) + 0.4f * MathF.Sin(point.X * 1.1f - point.Z * 0.9f);
        // The sign picks the lighter or darker green, the size how much of it: -0.5 gives 0.3 of
        // the darker. At 0 the share is 0 too, so no seam shows where the sign flips.
        return new Vector2(point.X, point.Z).Length() > 7.5f ? Glaze : Moss.Mix(patch > 0 ? 0xDDEDBB : 0xA9D391, MathF.Min(MathF.Abs(patch), 1) * 0.6f);
    }

    private static void ThePot(PlaceBuilder place)
    {
        var foot = place.Land.At(Pot.X, Pot.Z);
        using (place.Mesh.At(foot, PotTurn))
        {
            GreatTeapot.Body(place.Mesh);
        }

        place.Keep(Pot.X, Pot.Z, GreatTeapot.Radius + 0.3f);
        place.Close(Pot.X, Pot.Z, GreatTeapot.Radius + 0.35f);
        // The body is drawn straight into the mesh, but the lid goes through Part; 1 / ModelScale
        // cancels the scale applied there, so that it fits the pot.
        place.Part(Lid, Pot.X, Pot.Z, GreatTeapot.Lid, PotTurn, 1 / PlaceBuilder.ModelScale, room: 0, lift: GreatTeapot.LidHeight + 0.04f);

        var tip = foot + Vector3.Transform(GreatTeapot.SpoutTip, Turn.Euler(0, PotTurn, 0));
        // The offset is taken before the turn, so it follows the spout: 0.3 back towards the pot
        // and 0.05 lower than the tip.
        var back = foot + Vector3.Transform(GreatTeapot.SpoutTip - new Vector3(0.3f, 0.05f, 0), Turn.Euler(0, PotTurn, 0));
        place.Waterfall(back, tip, 0.68f, 16);
    }

    private static void Table(PlaceBuilder place)
    {
        // The table asks for 2.2 of room but does not block; the next line closes only the inner
        // 1.1.
        place.Put(-0.9f, -5.1f, mesh => Furniture.TeaTable(mesh, Blossom), 20, 1.05f, room: 2.2f, blocks: false);
        place.Close(-0.9f, -5.1f, 1.1f);
        place.Part(Counter, 3.7f, -4.5f, Teaware.Counter, 196, 0.95f, room: 1.5f);
        place.Part(Cups, 5.9f, -3.9f, Teaware.CupTower, 0, 1, room: 0.7f);
    }

    private static void Quiet(PlaceBuilder place)
    {
        Gravel(place);
        place.Close(-5.9f, -1.5f, 0.7f);
        place.Part(Umbrella, -7.0f, 2.6f, static mesh =>
        {
            using var _ = mesh.At(0, 0.12f, 0, roll: -6, scale: 1.75f);
            SmallThings.Umbrella(mesh, Blossom, Glaze);
        }, room: 0.5f);
        place.Put(-6.5f, 0.9f, mesh => Furniture.Bench(mesh, Blue), 130, 0.92f, room: 1.1f);
        place.Put(4.6f, -1.5f, mesh => Furniture.Bench(mesh, Blue), 142, 0.92f, room: 0.9f);
        place.Put(-4.2f, -4.2f, Teaware.StoneLantern, 180, 1.1f, room: 0.7f);
        // The 1.1 repeats the scale of the lantern above; change both, or the light leaves its
        // fire.
        place.Light(-4.2f, -4.2f, Teaware.LanternFire * PlaceBuilder.ModelScale * 1.1f, 8, Teaware.LanternGlow);
        place.Put(-3.1f, -3.7f, mesh => Teaware.SugarLump(mesh, 0.3f), 10, room: 0.6f);
        place.Keeper("Plim", -3.1f, -3.7f, 196, Keepers.Frog, Keepers.FrogHead, new(0, 0.30f, 0.05f), 1.35f, lift: 0.58f);
    }

    /// <summary>It lies along the slope of the hill, and one sits on it.</summary>
    private static void Gravel(PlaceBuilder place)
    {
        const float upwards = 60, steep = 4.6f, thick = 0.08f;
        var middle = new Vector3(-6.0f, place.Land.At(-6.0f, -1.6f).Y, -1.6f);
        place.Put(middle.X, middle.Z, static mesh =>
        {
            using var _ = mesh.At(Vector3.Zero, pitch: -steep);
            Teaware.RakedGravel(mesh);
        }, upwards, 0.98f, room: 1.8f, blocks: false);
        // Horizontal direction of the climb, as long as the rise per unit: tan 4.6° is about 0.08.
        var slope = Vector3.Transform(Vector3.UnitZ, Turn.Euler(0, upwards, 0)) * MathF.Tan(steep * MathF.PI / 180);
        // One unit uphill from the middle, the floor is 0.08 + 0.08 = 0.16 above the ground height
        // there. From 1.68 outwards the answer is null.
        place.Floor((x, z) => new Vector3(x, middle.Y, z) - middle is var way && way.Length() < 1.68f ? middle.Y + thick + Vector3.Dot(way, slope) : null);
    }

    private static void Greenery(PlaceBuilder place)
    {
        foreach (var (x, z, scale) in ((float, float, float)[])[(-1.9f, 7.3f, 1.1f), (5.6f, 5.2f, 1.05f)])
        {
            place.Put(x, z, mesh => Plants.RoundTree(mesh, Blossom), place.Mesh.Random(0, 360), scale, room: 0.5f);
        }

        using (place.Wide())
        {
            foreach (var (from, to) in ((float, float)[])[(206, 252), (286, 326)])
            {
                // The cast drops the remainder, so a row stops short of its end: 40 / 4.6 gives 8
                // bushes, the last at 318.2 instead of 326.
                var row = new Vector3[(int)((to - from) / 4.6f)];
                for (var i = 0; i < row.Length; i++)
                {
                    var bush = place.Land.Edge(from + i * 4.6f, 0.92f);
                    place.Close(bush.X, bush.Z, 0.75f);
                    row[i] = PlaceBuilder.Model(bush);
                }

                Teaware.TeaRow(place.Mesh, row);
            }
        }

        // Sown last, when the things above have already told the builder which ground they take.
        place.Meadow(60, 0xFFFFFF, Blossom);
    }
}
