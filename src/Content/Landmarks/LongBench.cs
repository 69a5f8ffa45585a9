/*
 * Describes a bench with a bird on it: Facts hands over Build for the shape and Lives for the
 * movement. Build makes the bench and the bird parts of their own, so that they can move apart
 * from the land. Lives then reaches them under two kinds of names. The looping clip from Hops
 * drives "Bird", while the film drives "Bench stand" and "Bird stand", so the hops are offsets on
 * top of the place the film leaves the bird in.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Landmarks;

/// <summary>There is always room at the other end.</summary>
internal static class LongBench
{
    public static readonly Landmark Facts = new(3, "Long bench", "Landmark_03_Bench", new(41.5f, -1.5f, -9)) { Model = new(Build), SeenFrom = [(2, 2.8f, -7.4f), (2, 3.6f, -5.6f)], Lives = Lives };

    private const string Bench = "Bench", Bird = "Bird";
    private const float Half = 3.9f, Seat = 1.25f;
    private static readonly Hue Paint = 0xF08E78;
    private static readonly Vector3 Stand = new(0, 0, -0.4f), Lamp = new(-2.25f, 4.95f, 0.95f);

    private static PlaceModel Build() => new Islet(33)
        .Body(static mesh =>
        {
            using (mesh.At(-2.8f, 0, 1.1f))
            {
                mesh.Turned(8, false, 0, new(0.36f, 0, WoodDark), new(0.32f, 0.3f, WoodDark.Lighter(0.15f)), new(0.15f, 0.4f, WoodDark), new(0.12f, 5.3f, WoodDark), new(0.2f, 5.38f, WoodDark.Lighter(0.2f)), new(0, 5.45f, WoodDark));
            }

            mesh.Tube(6, Shapes.Curve(8, new(-2.8f, 5.1f, 1.1f), new(-2.55f, 5.95f, 1.05f), new(-2.25f, 5.18f, 0.95f)), static _ => 0.07f, static _ => WoodDark);
            // Its crown stays behind the back of the bench.
            using (mesh.At(2.3f, 0, 1.85f, turn: 180, scale: 1.75f))
            {
                Plants.RoundTree(mesh, 0xF8BBC6);
            }
        })
        .Part(Bench, Stand, static mesh =>
        {
            for (var plank = 0; plank < 3; plank++)
            {
                mesh.Block(new(0, Seat, -0.45f + plank * 0.42f), Half * 2, 0.15f, 0.37f, Paint.Lighter(0.08f * plank), 0.04f);
                // Each plank of the back sits 0.43 higher and 0.1 further back than the one
                // before, a slope of about 13 degrees, which is why the planks are pitched by 13.
                // Change one and the back turns into steps.
                using var back = mesh.At(0, Seat + 0.52f + plank * 0.43f, 0.72f + plank * 0.1f, pitch: 13);
                mesh.Block(Half * 2 - 0.1f * plank, 0.36f, 0.13f, Paint.Lighter(0.05f + 0.09f * plank), 0.04f);
            }

            // Runs through -3, -1, 1 and 3, which puts the legs at about -2.72, -0.91, 0.91 and
            // 2.72.
            for (var leg = -3; leg <= 3; leg += 2)
            {
                // The ends of the bench reach further than the land.
                var x = leg * Half / 4.3f;
                mesh.Bar(new(x, 0, -0.5f), new(x, Seat, -0.35f), 0.09f, Iron, 6);
                mesh.Bar(new(x, 0, 0.65f), new(x, Seat + 1.55f, 0.98f), 0.09f, Iron, 6);
                mesh.Tube(6, Shapes.Curve(8, new(x, Seat + 0.55f, 0.7f), new(x, Seat + 0.66f, 0), new(x, Seat + 0.4f, -0.55f), new(x, Seat, -0.5f)), static _ => 0.07f, static _ => Iron);
            }

            // Somebody has left a cushion at the other end.
            using (mesh.At(Half - 0.75f, Seat + 0.2f, -0.05f, turn: 14))
            {
                // The power of 0.6 swells the round blob towards a square: 0.5 becomes about 0.66.
                // Sign and Abs are needed because a negative number to a broken power is NaN.
                mesh.Blob(new(0.55f, 0.17f, 0.5f), static d => ((Hue)0x7FB9C9).Lighter(MathF.Max(0, d.Y) * 0.25f), static d => new Vector3(MathF.Sign(d.X) * MathF.Pow(MathF.Abs(d.X), 0.6f), d.Y, MathF.Sign(d.Z) * MathF.Pow(MathF.Abs(d.Z), 0.6f)), 14);
            }
        })
        .Part(Bird, Stand + new Vector3(0, Seat + 0.09f, -0.1f), static mesh =>
        {
            mesh.Blob(new(0, 0.27f, 0), new(0.27f, 0.27f, 0.33f), static d => d.Y < -0.1f ? 0xFFF3DC : 0x7FB9C9, null, 14);
            mesh.Blob(new(0, 0.55f, 0.16f), new(0.2f, 0.19f, 0.2f), static _ => 0x7FB9C9, null, 12);
            mesh.Bar(new(0, 0.52f, 0.33f), new(0, 0.5f, 0.47f), 0.05f, 0xFFD25E, 4);
            mesh.Block(new(0, 0.3f, -0.4f), 0.15f, 0.05f, 0.3f, 0x5F7FB0, 0.01f);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                mesh.Ball(new(side * 0.15f, 0.6f, 0.27f), 0.035f, 0x3B2A35, 8);
                mesh.Bar(new(side * 0.08f, 0, 0), new(side * 0.08f, 0.1f, 0), 0.02f, 0xFFD25E, 4);
            }
        }, shades: false)
        .Light(Lamp)
        .Build(2.2f, 0xFFFFFF, 0xF8BBC6);

    private static void Lives(LandmarkFrame bench)
    {
        bench.Goes(Hops());
        // The bench draws in a little before each stretch: 0.16 to 0.13, then 0.46, 0.74, 1.04 and
        // at last 1. The bird stays at 0.002 until 6.5, when the bench has reached its full
        // length.
        const string stand = "Bench stand", bird = "Bird stand";
        // It begins as a stool, and makes room three times.
        bench.Comes(bench.Film(new View(new Vector3(-4, 6, -16), new Vector3(0, 2.2f, 0), 37), 8, Lamp)
            .Move(stand, Channel.LocalScale, (0, (0.16f, 1f, 1f)), (3.6, (0.16f, 1f, 1f)), (3.9, (0.13f, 1.08f, 1f)), (4.3, (0.46f, 0.97f, 1f)), (4.9, (0.42f, 1.04f, 1f)), (5.3, (0.74f, 0.97f, 1f)), (5.9, (0.7f, 1.05f, 1f)), (6.3, (1.04f, 0.96f, 1f)), (6.7, 1), (11, 1))
            .Move(bird, Channel.LocalScale, (0, 0.002f), (6.5, 0.002f), (6.9, 1), (11, 1))
            .Stars(6.4, new Vector3(Half, 1.6f, -0.6f))
            .Stars(6.4, new Vector3(-Half, 1.6f, -0.6f)));
    }

    /// <summary>A bird looks for the best seat, from one end to the other and back.</summary>
    private static NodeClip Hops()
    {
        const int hops = 12;
        const double rest = 1.15;
        var way = new List<(double, Amount)>();
        var turns = new List<(double, Amount)>();
        for (var i = 0; i <= hops * 2; i++)
        {
            // A triangle wave: x climbs from -3.4 at hop 0 to 2.2 at hop 12 and is back at -3.4 at
            // hop 24, about 0.47 a hop. The far end stops short of the cushion, whose middle is at
            // 3.15. The cast to float matters, since whole-number division would leave only the
            // two ends.
            var x = (1 - MathF.Abs(i / (float)hops - 1)) * 5.6f - 3.4f;
            way.Add((i * rest, (x, 0f, 0f)));
            way.Add((i * rest + 0.75, (x, 0f, 0f)));
            // The last round only rests. A hop from there would lead past the end of the bench and
            // past the end of the clip.
            if (i < hops * 2)
            {
                var next = (1 - MathF.Abs((i + 1) / (float)hops - 1)) * 5.6f - 3.4f;
                way.Add((i * rest + 0.95, ((x + next) / 2, 0.35f, 0f)));
            }
        }

        // It turns round at 13.8 within 0.5, before the next hop starts at 14.55. The last turn
        // goes on to 450 and not back to 90: both look the same, so the loop closes without a
        // jump.
        turns.AddRange([(0, (0f, 90f, 0f)), (hops * rest, (0f, 90f, 0f)), (hops * rest + 0.5, (0f, 270f, 0f)), (hops * 2 * rest, (0f, 270f, 0f)), (hops * 2 * rest + 0.7, (0f, 450f, 0f))]);
        return new NodeClip(hops * 2 * rest + 0.8, loops: true)
            .Move(Bird, Channel.LocalPosition, way.ToArray())
            .Move(Bird, Channel.LocalEuler, turns.ToArray());
    }
}
