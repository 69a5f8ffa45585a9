/*
 * Models a large striped spiral shell with three small ones around it, and tells how it echoes and
 * grows. One curve gives the big shell its line, and the same growth gives it its thickness. Lives
 * then swells the shell itself in a loop, while the film scales its stand. Mouth serves as the
 * place of the lamp and of the drifting words.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Landmarks;

/// <summary>Say something kind. It comes back bigger.</summary>
internal static class EchoShell
{
    public static readonly Landmark Facts = new(6, "Echo shell", "Landmark_06_Echo", new(-16, 0, 78)) { Model = new(Build), SeenFrom = [(9, 3, -5), (9, -4, -3.5f)], Lives = Lives };

    private const string Shell = "Shell";
    private static readonly Hue Rose = 0xF8BBC6, Cream = 0xFFF3DC;
    private static readonly Vector3 Stand = new(-0.2f, 0, 0.3f), Mouth = new(1.55f, 0.75f, -1.15f);

    private static PlaceModel Build() => new Islet(36, new LandColors(0xF7E3B4, 0xFFF0CE, 0xEBD09A, 0xE0C08C, 0xB59AA6))
        .Body(static mesh =>
        {
            foreach (var (x, z, size, hue) in ((float, float, float, Hue)[])[(-2.3f, -1.4f, 0.42f, 0xC9B7F0), (-1.5f, -2.1f, 0.3f, 0xFFD9A0), (1.0f, -2.3f, 0.34f, 0x9BD0D8)])
            {
                using var small = mesh.At(x, 0.05f, z, turn: x * 60, pitch: -14);
                mesh.Turned(9, false, 0, new(size, 0, hue.Darker(0.1f)), new(size * 0.9f, size * 0.3f, hue), new(size * 0.45f, size * 0.75f, hue.Lighter(0.25f)), new(0, size * 0.9f, hue.Lighter(0.4f)));
            }
        })
        .Part(Shell, Stand, static mesh =>
        {
            // It stands on its edge, and each turn is wider than the one before.
            const float wider = 0.175f, turns = 11.35f;
            // The way is an angle in radians: 11.35 is about 1.8 times around. Each full round
            // widens the spiral by exp(0.175 * 6.28), about three times, from 0.42 at the start to
            // 3.06 at the mouth. The values are constants because static functions can't capture
            // variables.
            const int steps = 58;
            static Vector3 On(float way) => new Vector3(MathF.Cos(way), MathF.Sin(way), 0) * 0.42f * MathF.Exp(wider * way) + new Vector3(-0.3f, 2.95f, -0.045f * (turns - way));
            var line = new Vector3[steps];
            for (var i = 0; i < steps; i++)
            {
                // Dividing by steps - 1 makes the last point land on the full way, where the lip
                // is put.
                line[i] = On(i * turns / (steps - 1));
            }

            // Thickness grows at the rate of the spiral, so the shell keeps its proportions. The
            // stripes change 26 times along it: at t = 0.05, 1.3 is cut to 1, which is odd and
            // gives Cream.
            mesh.Tube(18, line, static t => 0.26f * MathF.Exp(wider * t * turns), static t => (int)(t * 26) % 2 == 0 ? Rose : Cream);
            using var lip = mesh.At(line[^1], roll: 12);
            mesh.Blob(new(1.78f, 0.3f, 1.75f), static d => ((Hue)0xFFD9D2).Lighter(0.3f * MathF.Max(0, -d.Y)), null, 20);
        })
        .Light(Mouth)
        .Build(2.7f, 0xFFFFFF, Rose);

    /// <summary>
    /// The loop rests until 5, then swells to 1.015, 1.03 and about 1.05. In the film, each of the
    /// three jumps in size shoots over and settles back, with stars 0.1 seconds before each peak.
    /// It has to end at scale 1, the size the shell was built in.
    /// </summary>
    private static void Lives(LandmarkFrame shell)
    {
        // A word goes in, and comes back three times, louder each time.
        shell.Goes(new NodeClip(9.5, loops: true)
            .Move(Shell, Channel.LocalScale, (0, 1), (5, 1), (5.3, 1.015f), (5.7, 1), (6.2, 1.03f), (6.8, 1), (7.4, (1.05f, 1.055f, 1.05f)), (8.3, 1), (9.5, 1)));
        // The second list fades each disc in by a fifth of its life and out again at the end, so
        // none pops up or vanishes suddenly.
        shell.Has(new SceneObject("Words", new Particles(16)
        {
            Rate = 1.7f, Life = (2.4f, 3.6f), Size = (0.16f, 0.4f), Area = new(0.3f), Direction = new(0.5f, 0.5f, -0.5f), Speed = (0.6f, 1), Spread = 0.3f,
            Shape = ParticleShape.Disc, Colors = new([new(0, Color.Hex("FFF3DC")), new(1, Color.Hex("F8BBC6"))], [new(0, 0), new(0.2f, 0.6f), new(1, 0)]), Glow = 0.9f, HeadStart = 3,
        }) { LocalPosition = Mouth });

        // A shell that fits a pocket. Somebody says hello.
        const string stand = "Shell stand";
        // From above the line of the hay cart.
        shell.Comes(shell.Film(new View(new Vector3(4.5f, 12, -16), new Vector3(0, 2.2f, 0), 37), 8.2, Mouth)
            .Move(stand, Channel.LocalScale, (0, 0.16f), (3.8, 0.16f), (4.1, 0.42f), (4.4, 0.34f), (5.2, 0.34f), (5.6, 0.76f), (5.9, 0.64f), (6.7, 0.64f), (7.2, 1.12f), (7.6, 0.96f), (7.9, 1), (11.2, 1))
            .Stars(4, new Vector3(0, 0.8f, -0.4f))
            .Stars(5.5, new Vector3(0, 1.8f, -0.8f))
            .Stars(7.1, new Vector3(0, 3, -1.2f)));
    }
}
