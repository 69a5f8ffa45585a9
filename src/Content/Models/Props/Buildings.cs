/*
 * Draws a station, a windmill and a small railway out of blocks, bars and turned profiles, all in
 * the frame the caller has opened on its MeshBuilder. GableRoof and WindowPane are the shared
 * pieces: buildings and vehicles open a frame where a roof or window belongs and call them. Engine
 * and Wagon both stand on Undercarriage, while Track and Trestle carry the line. Tower and sails
 * of the windmill are drawn by separate calls, and SailHub is the point that joins them.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>Houses and the little railway.</summary>
public static class Buildings
{
    private static readonly Hue Window = 0xFFE3A0;

    /// <summary>Two slopes of shingles with the ridge along x; the frame's ground is the height of the eaves.</summary>
    public static void GableRoof(MeshBuilder mesh, float length, float height, float depth, Hue shingle)
    {
        const int rows = 4;
        // For height 0.62 and depth 1.42 this is atan(0.62 / 0.71), about 41 degrees, and the
        // slope is 0.94 long, 0.236 for each row.
        var angle = MathF.Atan2(height, depth / 2) * 180 / MathF.PI;
        var slope = MathF.Sqrt(height * height + depth * depth / 4) / rows;
        foreach (var side in (ReadOnlySpan<int>)[0, 180])
        {
            using var turned = mesh.At(0, 0, 0, turn: side);
            for (var row = 0; row < rows; row++)
            {
                var t = (row + 0.5f) / rows;
                // Five degrees more than the slope lift the edges of the rows into steps. Together
                // with the extra 22 percent of length below, they overlap like shingles.
                using var _ = mesh.At(0, height * t + 0.02f, depth / 2 * (1 - t), pitch: angle + 5);
                mesh.Block(length, 0.045f, slope * 1.22f, row % 2 == 0 ? shingle : shingle.Lighter(0.10f), 0.014f);
            }
        }

        mesh.Block(new(0, height + 0.045f, 0), length + 0.05f, 0.07f, 0.11f, shingle.Darker(0.12f), 0.02f);
    }

    /// <summary>A window with a frame and a cross; glows at night.</summary>
    public static void WindowPane(MeshBuilder mesh, float width, float height)
    {
        mesh.Block(width + 0.08f, height + 0.08f, 0.04f, Cream, 0.014f);
        using (mesh.At(0, 0, 0.014f))
        {
            mesh.Glow = 1;
            mesh.Block(width, height, 0.03f, Window.Mix(0xBFE6EE, 0.35f), 0.004f);
            mesh.Glow = 0;
        }

        using var bars = mesh.At(0, 0, 0.032f);
        mesh.Block(0.022f, height, 0.012f, Cream, 0.003f);
        mesh.Block(width, 0.022f, 0.012f, Cream, 0.003f);
    }

    /// <summary>A small station: platform, house with clock and canopy, bench and lamps.</summary>
    public static void Station(MeshBuilder mesh, Hue wall, Hue roof)
    {
        mesh.Block(new(0, 0.09f, 0.15f), 3.5f, 0.18f, 1.75f, 0xD9C6BD, 0.03f);
        mesh.Block(new(0, 0.185f, 0.96f), 3.5f, 0.02f, 0.12f, 0xFFE08A, 0.004f);
        // From here to the end, heights count from the top of the platform, and z from the middle
        // of the house.
        using var floor = mesh.At(0, 0.18f, -0.12f);
        mesh.Block(new(0, 0.55f, 0), 1.9f, 1.1f, 0.95f, wall, 0.03f);
        mesh.Block(new(0, 0.11f, 0), 1.96f, 0.22f, 1.01f, wall.Darker(0.16f), 0.03f);
        using (mesh.At(0, 1.06f, 0))
        {
            GableRoof(mesh, 2.25f, 0.62f, 1.42f, roof);
        }

        // Fills the wall up to 1.50, which stays under the ridge at 1.68.
        Gable(mesh, 0.94f, 1.08f, 0.475f, 0.42f, wall);
        using (mesh.At(0, 0.36f, 0.485f))
        {
            mesh.Block(0.42f, 0.72f, 0.05f, Cream, 0.015f);
            mesh.Block(new(0, -0.02f, 0.012f), 0.33f, 0.66f, 0.05f, roof.Darker(0.12f), 0.02f);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using (mesh.At(side * 0.60f, 0.52f, 0.49f))
            {
                WindowPane(mesh, 0.34f, 0.40f);
            }

            mesh.Bar(new(side * 1.45f, 0, 0.72f), new(side * 1.45f, 1.18f, 0.72f), 0.036f, Cream, 8);
            using var lantern = mesh.At(side * 1.45f, 1.26f, 0.72f);
            Lights.Lantern(mesh, 0xFFDF9C);
            mesh.Lamp(0.9f, 2.2f);
        }

        // The clock sits in its own little gable, so that it is seen from above.
        using (mesh.At(0, 1.44f, 0.44f))
        {
            mesh.Block(0.54f, 0.50f, 0.42f, wall, 0.03f);
            // The quarter turn makes this ridge run along z, so its open end faces the front above
            // the clock.
            using (mesh.At(0, 0.24f, 0, turn: 90))
            {
                GableRoof(mesh, 0.56f, 0.22f, 0.72f, roof);
            }

            // Pitch 90 turns the axis of the disc to +z, so the face looks forward. On it local -z
            // points up: the first hand stands upright, the second points to +x and slightly down.
            using var clock = mesh.At(0, 0.02f, 0.20f, pitch: 90);
            mesh.Turned(20, false, 0, new(0.19f, 0, roof.Darker(0.15f)), new(0.19f, 0.03f, roof.Darker(0.1f)), new(0.155f, 0.032f, 0xFFFFFF), new(0, 0.033f, 0xFFFFFF));
            mesh.Bar(new(0, 0.04f, 0), new(0, 0.04f, -0.12f), 0.011f, Iron, 4);
            mesh.Bar(new(0, 0.04f, 0), new(0.08f, 0.04f, 0.02f), 0.013f, Iron, 4);
        }
    }

    /// <summary>Where the sails of a windmill turn, around +z.</summary>
    public static readonly Vector3 SailHub = new(0, 2.36f, 0.74f);

    /// <summary>The tower of a windmill, white with a colored cap. Its <see cref="Sails"/> are a model of their own, because they turn.</summary>
    public static void Windmill(MeshBuilder mesh, Hue cap)
    {
        // The white wall narrows from 0.70 to 0.47 over a height of 1.83, a lean of about 7
        // degrees. Door and windows use pitch -7 to lie flat against it.
        mesh.Turned(12, false, 0, new(0.78f, -0.05f, 0xC9BEC4), new(0.76f, 0.20f, 0xD8CDCB), new(0.70f, 0.22f, 0xFFF6E6), new(0.47f, 2.05f, 0xFFF9EE), new(0.56f, 2.08f, WoodLight), new(0.56f, 2.16f, WoodLight));
        mesh.Turned(12, false, 0, new(0.60f, 2.14f, cap), new(0.50f, 2.45f, cap.Lighter(0.08f)), new(0.24f, 2.74f, cap.Lighter(0.15f)), new(0, 2.82f, cap.Lighter(0.2f)));
        using (mesh.At(0, 0.42f, 0.675f, pitch: -7))
        {
            mesh.Block(0.36f, 0.64f, 0.08f, cap.Darker(0.1f), 0.03f);
        }

        // The radius follows the taper: at 1.12 the wall is about 0.59 wide and the window stands
        // at 0.605, higher up 0.52 and 0.53.
        foreach (var (turn, height, radius) in ((float, float, float)[])[(34, 1.12f, 0.605f), (-34, 1.12f, 0.605f), (0, 1.62f, 0.53f)])
        {
            // Turn first, then move out by the radius in an inner frame; that carries the window
            // around the tower and keeps it facing outwards.
            using var turned = mesh.At(0, height, 0, turn: turn);
            using var _ = mesh.At(0, 0, radius, pitch: -7);
            WindowPane(mesh, 0.20f, 0.26f);
        }

        mesh.Bar(new(0, 2.32f, 0.3f), new(0, 2.36f, 0.78f), 0.06f, WoodDark);
    }

    /// <summary>Four lattice sails around the frame's origin.</summary>
    public static void Sails(MeshBuilder mesh)
    {
        mesh.Ball(0.10f, 0xEDBE68, 10);
        for (var sail = 0; sail < 4; sail++)
        {
            using var _ = mesh.At(0, 0, 0, roll: sail * 90);
            mesh.Bar(Vector3.Zero, new(0, 1.40f, 0), 0.028f, Wood);
            // The cloth lies to one side of its spar. Since the roll of the outer frame carries it
            // along, it is the same side on all four sails.
            using var cloth = mesh.At(0.15f, 0.84f, 0.012f);
            mesh.Block(0.26f, 1.02f, 0.025f, Cream, 0.006f);
            for (var bar = -2; bar <= 2; bar++)
            {
                // Five bars from -0.46 to 0.46, just within the cloth, which ends at 0.51 either
                // way.
                mesh.Block(new(0, bar * 0.23f, 0.012f), 0.30f, 0.026f, 0.03f, Wood, 0.005f);
            }
        }
    }

    /// <summary>The triangle of wall under a roof, on both ends.</summary>
    private static void Gable(MeshBuilder mesh, float half, float eaves, float depth, float height, Hue wall)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.TwoSided(new(side * half, eaves, -depth), new(side * half, eaves + height, 0), new(side * half, eaves, depth), wall);
        }
    }

    /// <summary>Rails along the path, on sleepers.</summary>
    public static void Track(MeshBuilder mesh, Vector3[] path)
    {
        for (var i = 0; i + 1 < path.Length; i++)
        {
            var along = Vector3.Normalize(path[i + 1] - path[i]);
            var aside = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, along));
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                var rail = aside * (side * 0.24f) + new Vector3(0, 0.105f, 0);
                // The extra 0.02 lets a rail run into the next stretch, which closes the small gap
                // at a bend.
                mesh.Bar(path[i] + rail, path[i + 1] + rail + along * 0.02f, 0.027f, 0xB3A6B5, 4);
            }

            var turn = MathF.Atan2(along.X, along.Z) * 180 / MathF.PI;
            for (var half = 0; half < 2; half++)
            {
                // Sleepers lie at the start and the middle of a stretch, none at its end, where
                // the next stretch lays its own. Their spacing therefore follows that of the
                // points: 0.5 between points gives a sleeper every 0.25.
                using var _ = mesh.At(Vector3.Lerp(path[i], path[i + 1], half * 0.5f) + new Vector3(0, 0.045f, 0), turn: turn);
                mesh.Block(0.74f, 0.06f, 0.115f, Wood, 0.006f);
            }
        }
    }

    /// <summary>A trestle under a stretch of track, standing in the clouds.</summary>
    public static void Trestle(MeshBuilder mesh, Vector3 top, float turn, float depth)
    {
        using var _ = mesh.At(top, turn: turn);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.62f, -depth, 0), new(side * 0.28f, 0, 0), 0.055f, Wood);
            mesh.Bar(new(side * 0.55f, -depth * 0.75f, 0), new(-side * 0.36f, -depth * 0.22f, 0), 0.036f, WoodLight);
        }

        mesh.Bar(new(-0.44f, -0.03f, 0), new(0.44f, -0.03f, 0), 0.055f, WoodLight);
    }

    /// <summary>A round-nosed engine, heading for +z.</summary>
    public static void Engine(MeshBuilder mesh, Hue paint, Hue trim)
    {
        Undercarriage(mesh, 1.15f, trim);
        // Lays the turned profile on its side, so its heights become z: the boiler reaches from
        // -0.20 to 0.57, and the lamp sits on the nose at 0.58.
        using (mesh.At(0, 0.50f, 0.10f, pitch: 90))
        {
            mesh.Turned(18, false, 0, new(0, -0.30f, paint), new(0.245f, -0.30f, paint), new(0.25f, 0.30f, paint), new(0.255f, 0.31f, trim), new(0.255f, 0.38f, trim), new(0.20f, 0.44f, paint.Lighter(0.2f)), new(0, 0.47f, paint.Lighter(0.3f)));
        }

        using (mesh.At(0, 0.62f, -0.37f))
        {
            mesh.Block(0.60f, 0.72f, 0.46f, paint, 0.035f);
            mesh.Block(new(0, 0.40f, 0.02f), 0.72f, 0.09f, 0.62f, trim, 0.035f);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                // The turn of 90 degrees to either side makes each window face away from the cab.
                using var _ = mesh.At(side * 0.30f, 0.10f, 0, turn: side * 90);
                WindowPane(mesh, 0.22f, 0.22f);
            }
        }

        using (mesh.At(0, 0.70f, 0.34f))
        {
            mesh.Turned(12, false, 0, new(0.065f, 0, trim), new(0.07f, 0.17f, trim), new(0.11f, 0.25f, Cream), new(0.11f, 0.29f, Cream), new(0.07f, 0.28f, Iron), new(0, 0.24f, Iron));
        }

        mesh.Ball(new(0, 0.75f, 0.08f), 0.075f, 0xEDBE68, 10);
        mesh.Glow = 1.2f;
        using var lamp = mesh.At(0, 0.52f, 0.58f);
        mesh.Blob(new(0.085f, 0.085f, 0.04f), _ => 0xFFF0B8, null, 10);
        mesh.Glow = 0;
    }

    public static void Wagon(MeshBuilder mesh, Hue paint, Hue trim)
    {
        Undercarriage(mesh, 1.2f, trim);
        using (mesh.At(0, 0.56f, 0))
        {
            mesh.Block(0.62f, 0.58f, 1.18f, paint, 0.05f);
            mesh.Block(new(0, 0.34f, 0), 0.72f, 0.11f, 1.30f, trim, 0.045f);
            for (var pane = -1; pane <= 1; pane++)
            {
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                {
                    using var _ = mesh.At(side * 0.31f, 0.07f, pane * 0.36f, turn: side * 90);
                    WindowPane(mesh, 0.20f, 0.22f);
                }
            }
        }
    }

    /// <summary>
    /// The wheels have fixed places along z and do not follow the length. They reach from about
    /// -0.48 to 0.54, so a frame shorter than 1.07 would leave the front pair sticking out.
    /// </summary>
    private static void Undercarriage(MeshBuilder mesh, float length, Hue trim)
    {
        mesh.Block(new(0, 0.235f, 0), 0.56f, 0.09f, length, trim.Darker(0.2f), 0.02f);
        foreach (var z in (ReadOnlySpan<float>)[-0.34f, 0.04f, 0.40f])
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                // Rolls the axis of the wheel to the side, so that the hub points outwards on both
                // sides.
                using var _ = mesh.At(side * 0.27f, 0.19f, z, roll: -side * 90);
                mesh.Turned(12, false, 0, new(0.13f, -0.03f, Iron), new(0.135f, 0.02f, Iron), new(0.095f, 0.03f, 0xEDBE68), new(0, 0.04f, Cream));
            }
        }
    }
}
