/*
 * Models a windmill with a tub of glittering grindings, and tells how it moves and arrives. The
 * mesh is built when a LandmarkFrame first reads the lazy model; the frame's own Build later calls
 * Lives, which adds the turning, the glitter and the film. Model and motion share the sails' name
 * and a few fixed points, so they stay in step.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Landmarks;

/// <summary>It grinds wind. What comes out glitters.</summary>
internal static class BreezeMill
{
    /// <summary>
    /// Only hands over the methods. Run right here, Build would still find Tower and Tub at zero,
    /// since static fields are set in the order they are written.
    /// </summary>
    public static readonly Landmark Facts = new(1, "Breeze mill", "Landmark_01_Mill", new(-9.5f, -1, 25)) { Model = new(Build), SeenFrom = [(1, -1.9f, 7.7f), (4, -3.6f, -5.6f)], Lives = Lives };

    private const string Sails = "Sails";
    private const float Size = 2, Facing = 196;
    private static readonly Vector3 Tower = new(0, 0, 0.5f), Tub = new(1.9f, 0, -1.5f), Lamp = new(-0.95f, 1.9f, -1.35f);

    /// <summary>
    /// Repeats the tower's size, turn and place for the hub point, so the sails sit on their axle
    /// however the mill is turned.
    /// </summary>
    private static Vector3 Hub => Tower + Vector3.Transform(Buildings.SailHub * Size + new Vector3(0, 0, 0.12f), Turn.Euler(0, Facing, 0));

    private static PlaceModel Build() => new Islet(31)
        .Body(static mesh =>
        {
            using (mesh.At(Tower, Facing, Size))
            {
                Buildings.Windmill(mesh, 0xF08E78);
            }

            // A gutter leads from the millstones into a tub.
            mesh.Tube(6, [Tower + new Vector3(0.9f, 1.7f, -0.7f), Tub + new Vector3(-0.2f, 1.15f, 0.2f)], static _ => 0.17f, static _ => Wood);
            using (mesh.At(Tub))
            {
                mesh.Turned(12, false, 0.02f, new(0.62f, 0, WoodDark), new(0.72f, 0.42f, Wood), new(0.74f, 0.46f, 0xEDBE68), new(0.74f, 0.56f, 0xEDBE68), new(0.70f, 0.8f, WoodLight), new(0.6f, 0.8f, WoodLight));
                mesh.Glow = 0.4f;
                mesh.Blob(new(0, 0.72f, 0), new(0.6f, 0.24f, 0.6f), static d => ((Hue)0xFFD25E).Lighter(0.3f * MathF.Max(0, d.Y)));
                // Glow holds for whatever is drawn next, and the sacks must not shine.
                mesh.Glow = 0;
            }

            foreach (var (x, z, size) in ((float, float, float)[])[(2.55f, -0.5f, 0.42f), (2.35f, 0.3f, 0.5f), (-1.9f, -1.1f, 0.46f)])
            {
                using var sack = mesh.At(x, 0, z, turn: x * 90);
                mesh.Turned(9, true, 0.05f, new(size * 0.8f, 0, 0xE3CDA6), new(size, size * 0.7f, 0xF3DFBC), new(size * 0.5f, size * 1.5f, 0xF3DFBC), new(size * 0.28f, size * 1.62f, 0xE07F6C), new(size * 0.5f, size * 1.95f, 0xFFF3DC), new(0, size * 1.85f, 0xE3CDA6));
            }
        })
        .Part(Sails, Hub, static mesh =>
        {
            using var _ = mesh.At(Vector3.Zero, scale: Size * 1.08f);
            Buildings.Sails(mesh);
        }, Facing, shades: false)
        .Light(Lamp)
        .Build(2.3f, 0xFFFFFF, 0xFFE08A);

    private static void Lives(LandmarkFrame mill)
    {
        // About 28 degrees a second. This turns the sails themselves while the film moves their
        // stand, so the two don't disturb each other.
        mill.Turns(Sails, new Vector3(0, 0, 360), 13);
        mill.Has(new SceneObject("Glitter", new Particles(14)
        {
            Rate = 3.2f, Life = (1.4f, 2.4f), Size = (0.10f, 0.2f), Area = new(0.35f, 0.1f, 0.35f), Direction = new(0.1f, 1, 0), Speed = (0.4f, 0.9f), Spread = 0.25f,
            Shape = ParticleShape.Star, Colors = new((0, "FFE08A"), (1, "FFF3DC")), Glow = 1, HeadStart = 2,
        }) { LocalPosition = Tub + new Vector3(0, 1, 0) });

        // The sails come down the wind, look for their axle and find it.
        var away = Hub + new Vector3(-13, 7, -3);
        // Lit at 7.6 and 3 seconds longer, the film ends at 10.6, the time of the last key. That
        // key must be Hub, where the part was built, or the sails would stay beside their axle.
        mill.Comes(mill.Film(new View(new Vector3(-5, 7.5f, -16), new Vector3(0, 3.4f, 0), 36), 7.6, Lamp)
            .Move(LandmarkFrame.Stand(Sails), Channel.LocalPosition, (0, away), (3, away), (4.6, Hub + new Vector3(2.6f, 2.2f, -2.4f)), (5.6, Hub + new Vector3(-0.7f, 0.3f, -1.3f)), (6.4, Hub), (10.6, Hub))
            .Stars(6.4, Hub)
            .Stars(7.2, Tub + new Vector3(0, 1, 0)));
    }
}
