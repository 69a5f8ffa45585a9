/*
 * Models a big net on a stump with a small cloud in its bag, and tells how the two sway and how
 * the cloud was caught. Net and cloud are separate parts, so the film can swing one past the
 * other. The endless sway moves the parts themselves, and the film moves their stands, both by
 * name.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Landmarks;

/// <summary>It catches what falls up.</summary>
internal static class CloudNet
{
    public static readonly Landmark Facts = new(8, "Cloud net", "Landmark_08_Net", new(7, 0, 109)) { Model = new(Build), SeenFrom = [(12, 7, -6), (8, -2.5f, 7)], Lives = Lives };

    private const string Net = "Net", Catch = "Catch";
    private static readonly Hue Coral = 0xE9786B;
    /// <summary>
    /// Foot is where the handle is held, and the net turns around it. Hoop is measured from Foot,
    /// not from the ground.
    /// </summary>
    private static readonly Vector3 Foot = new(-1.4f, 0.7f, 0), Hoop = new(2.5f, 5.6f, 0), Lamp = new(-1.9f, 1.75f, -1.0f);

    private static PlaceModel Build() => new Islet(38)
        .Body(static mesh =>
        {
            // The stump stands on the ground and is 0.45 * 2.1 = 0.95 high, so the handle, held at
            // 0.7, begins inside the wood.
            using (mesh.At(Foot with { Y = 0 }, scale: 2.1f))
            {
                mesh.Turned(11, false, 0.06f, new(0.62f, -0.05f, WoodDark), new(0.46f, 0.12f, Wood), new(0.42f, 0.42f, Wood), new(0.36f, 0.44f, WoodLight), new(0, 0.45f, 0xF3DFBC));
            }

            // What has been caught before stands in jars and is thought about.
            foreach (var (x, z, size, hue) in ((float, float, float, Hue)[])[(1.3f, -1.9f, 0.42f, 0xDDF1FA), (2.2f, -1.3f, 0.36f, 0xF8D7DE), (0.5f, -2.3f, 0.33f, 0xFFEFC0)])
            {
                using var jar = mesh.At(x, 0, z);
                mesh.Turned(12, true, 0, new(size, 0, hue.Darker(0.12f)), new(size * 1.08f, size * 0.3f, hue), new(size, size * 1.5f, hue.Lighter(0.3f)), new(size * 0.7f, size * 1.75f, hue));
                mesh.Turned(10, false, 0, new(size * 0.78f, size * 1.7f, Wood), new(size * 0.74f, size * 2, WoodLight), new(0, size * 2.02f, WoodLight));
            }

            mesh.Bar(new(-1.9f, 0, -0.9f), new(-1.9f, 2.15f, -0.9f), 0.06f, WoodDark, 6);
            mesh.Bar(new(-1.9f, 2.1f, -0.9f), new(-1.9f, 2.05f, -1.05f), 0.05f, WoodDark, 4);
        })
        .Part(Net, Foot, static mesh =>
        {
            // Hoop is 6.13 away from Foot and the ring reaches 1.6 back towards it, to 4.53. The
            // handle ends at 0.76 * 6.13 = 4.66, so it meets the ring without a gap.
            mesh.Bar(Vector3.Zero, Hoop * 0.76f, 0.17f, Wood, 8);
            mesh.Bar(Hoop * 0.66f, Hoop * 0.78f, 0.23f, 0xEDBE68, 8);
            // The handle leans by atan(2.5 / 5.6), about 24 degrees. The same roll puts the ring's
            // long way in line with it.
            using var ring = mesh.At(Hoop, roll: -24);
            var hoop = new Vector3[25];
            for (var i = 0; i < hoop.Length; i++)
            {
                // 25 points over 24 steps: the last falls on the first and closes the ring. The
                // two thread rings below do the same with 17 and 16.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
                hoop[i] = new Vector3(cos * 1.75f, sin * 1.6f, 0);
            }

            mesh.Tube(8, hoop, static _ => 0.15f, static _ => Coral);
            // The bag is made of threads: one sees who is in it.
            for (var thread = 0; thread < 12; thread++)
            {
                var (sin, cos) = MathF.SinCos(thread * MathF.Tau / 12);
                // All threads start at the hoop and meet 2.6 behind it, so the open side looks to
                // the player.
                mesh.Tube(4, Shapes.Curve(7, new(cos * 1.72f, sin * 1.57f, 0), new(cos * 1.5f, sin * 1.36f, 1.2f), new(cos * 0.8f, sin * 0.75f, 2.2f), new(0, 0, 2.6f)), static _ => 0.04f, static _ => 0xFFF3DC);
            }

            foreach (var (deep, size) in ((float, float)[])[(0.8f, 0.95f), (1.6f, 0.74f)])
            {
                var round = new Vector3[17];
                for (var i = 0; i < round.Length; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
                    round[i] = new Vector3(cos * 1.7f * size, sin * 1.54f * size, deep);
                }

                mesh.Tube(4, round, static _ => 0.035f, static _ => 0xFFF3DC);
            }
        })
        .Part(Catch, Foot + Hoop + new Vector3(0, 0, 0.85f), static mesh =>
        {
            // The surface is pushed in and out by up to a tenth, which makes the ball lumpy like a
            // cloud.
            mesh.Blob(new(0.95f, 0.85f, 0.85f), static d => ((Hue)0xF4F1F6).Lighter(MathF.Max(0, d.Y) * 0.6f), static d => d * (1 + 0.1f * MathF.Sin(5 * d.X) * MathF.Cos(6 * d.Y)), 18);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                mesh.Blob(new(side * 0.28f, 0.12f, -0.82f), new(0.085f, 0.11f, 0.05f), static _ => 0x3B2A35, null, 8);
                mesh.Blob(new(side * 0.48f, -0.12f, -0.74f), new(0.13f, 0.08f, 0.05f), static _ => 0xFFB7AE, null, 8);
            }
        }, shades: false)
        .Light(Lamp)
        .Build(2.2f, 0xFFFFFF, 0xFFE08A);

    private static void Lives(LandmarkFrame net)
    {
        // Each track ends on the value it began with, so the loop has no jump. At 3.1 the net
        // leans by 1.6 degrees, which carries the hoop about (-0.16, 0.07); the cloud's key at
        // that time is nearly the same, so it stays in the bag.
        net.Goes(new NodeClip(6.4, loops: true)
            .Move(Net, Channel.LocalEuler, (0, 0), (3.1, (0f, 0f, 1.6f)), (6.4, 0))
            .Move(Catch, Channel.LocalPosition, (0, 0), (1.2, (-0.2f, 0.12f, 0f)), (2.2, (0.1f, 0.3f, 0f)), (3.1, (-0.16f, 0.06f, 0f)), (4.5, (0.18f, 0.22f, 0f)), (6.4, 0))
            .Move(Catch, Channel.LocalEuler, (0, 0), (1.6, (0f, 16f, 6f)), (3.4, (0f, -14f, -7f)), (5, (0f, 8f, 4f)), (6.4, 0)));

        // A small cloud falls up. The first swing misses, and it laughs. The second one does not.
        const string swings = "Net stand", small = "Catch stand";
        // The same point at which the Catch part is built; change both together, or the film
        // leaves the cloud outside its net. The two stand names above also have to match Net and
        // Catch. The cloud waits 14 below until 3.4, when the islet has risen, slips by the swing
        // at 4.5 and is met by the one at 6.9.
        var caught = Foot + Hoop + new Vector3(0, 0, 0.85f);
        // Seen past the wheel, over the cable car.
        net.Comes(net.Film(new View(new Vector3(-5.5f, 10.5f, -15), new Vector3(0.4f, 3.6f, 0), 42), 8.6, Lamp)
            .Move(swings, Channel.LocalEuler, (0, (0f, 0f, 62f)), (3.8, (0f, 0f, 62f)), (4.5, (0f, 0f, -22f)), (5.4, (0f, 0f, -14f)), (6.2, (0f, 0f, 44f)), (6.9, (0f, 0f, -5f)), (7.3, 0), (11.6, 0))
            .Move(small, Channel.LocalPosition, (0, caught - new Vector3(1, 14, 0)), (3.4, caught - new Vector3(1, 14, 0)), (4.6, caught + new Vector3(-3.4f, -1.4f, 0)), (5.6, caught + new Vector3(-2.6f, 1.5f, 0)), (6.5, caught + new Vector3(-1.3f, 0.8f, 0)), (7, caught), (11.6, caught))
            .Stars(6.9, caught));
    }
}
