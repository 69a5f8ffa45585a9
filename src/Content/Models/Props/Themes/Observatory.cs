/*
 * Builds the meshes of an observatory and of the things around it. The public methods write their
 * shapes into the caller's MeshBuilder and return nothing, so the frame that is set at the call
 * decides where they land. Frames opened with At end with their scope, while Glow and Sway stay on
 * the builder and are set back to 0 after use. House, OpenDome and Shutter belong together: dome
 * and leaf start at height 0 of their own frame, which has to lie Wall above that of the house.
 * Both get their curved sheets from Shell, which takes its points from OnDome.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>For everybody who looks up.</summary>
public static class Observatory
{
    /// <summary>Height of the wall that carries the dome, and half the dome's width. Traveler heights.</summary>
    public const float Wall = 0.52f, Dome = 0.82f;

    /// <summary>Half of the slit, in degrees of a turn.</summary>
    private const float Slit = 17;

    private static readonly Hue Copper = 0xF3A45F, Patina = 0x8FC9B4, Slate = 0x7A93C4;

    /// <summary>Round and white, with a door to +z.</summary>
    public static void House(MeshBuilder mesh)
    {
        // The profile gives radius, height and hue from the ground up. It ends with radius 0 at
        // height Wall, which closes the house under the dome, and its rim of 0.85 leaves a ledge
        // of 0.03 around Dome.
        mesh.Turned(16, false, 0, new(0.86f, -0.05f, 0xCDC3C9), new(0.86f, 0.07f, 0xDDD3D0), new(0.80f, 0.08f, Cream), new(0.78f, Wall - 0.06f, Cream), new(0.85f, Wall - 0.04f, Copper.Darker(0.16f)), new(0.85f, Wall, Copper), new(0, Wall, WoodDark));
        using (mesh.At(0, 0.06f, 0.80f))
        {
            mesh.Block(new(0, 0.20f, 0), 0.30f, 0.42f, 0.05f, Slate, 0.014f);
            mesh.Ball(new(0.09f, 0.20f, 0.035f), 0.018f, 0xEDBE68, 6);
        }

        // The windows leave the door's side at 0 degrees free. For 52 degrees the place is (0.62,
        // 0.29, 0.49), on the face of the wall, and the same angle as turn makes the flat pane
        // look outwards.
        foreach (var degrees in (ReadOnlySpan<float>)[-52, 52, 108, -108])
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            using var _ = mesh.At(sin * 0.79f, 0.29f, cos * 0.79f, turn: degrees);
            mesh.Glow = 1;
            mesh.Blob(new(0.085f, 0.085f, 0.02f), static _ => 0xFFE3A0, null, 9, smooth: false);
            mesh.Glow = 0;
        }
    }

    /// <summary>Copper, open towards +z, with the great telescope inside. It turns on the wall, whose upper side is the frame's ground.</summary>
    public static void OpenDome(MeshBuilder mesh)
    {
        Shell(mesh, Slit, 360 - Slit, Dome, 22, static (row, column) => row == 0 ? Copper.Darker(0.18f) : column % 4 == 0 ? Patina : Copper.Lighter(0.05f * row));
        // The lining spans the same arc with its ends swapped. That reverses the columns in Shell,
        // so this sheet faces inwards, and its radius of 0.79 keeps it clear of the copper.
        Shell(mesh, 360 - Slit, Slit, Dome * 0.965f, 22, static (_, _) => 0x6F6284);
        // Each edge climbs at 17 degrees beside +z in seven steps of about 12.6 degrees, up to 88.
        // It lies one percent outside the copper, so that it covers the cut.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The frame of the slit.
            var edge = Enumerable.Range(0, 8).Select(i => OnDome(side * Slit, i * 88f / 7, Dome * 1.01f)).ToArray();
            mesh.Tube(5, edge, static _ => 0.034f, static _ => 0xEDBE68, smooth: false);
        }

        mesh.Ball(new(0, Dome * 1.02f, 0), 0.07f, 0xEDBE68, 9);
        // The pitch leans the barrel's upper end towards +z, through the slit. Its far rim, 1.12
        // along the barrel, comes to about 1.17 up and 0.95 forward, well outside the dome, so the
        // telescope has to turn together with it.
        using var tube = mesh.At(0, 0.42f, 0.12f, pitch: 48);
        mesh.Turned(14, false, 0, new(0, -0.3f, Iron), new(0.12f, -0.3f, Iron), new(0.12f, 0.30f, Slate), new(0.145f, 0.31f, 0xEDBE68), new(0.145f, 0.40f, 0xEDBE68), new(0.135f, 0.41f, Slate), new(0.15f, 0.98f, Slate.Lighter(0.1f)),
            new(0.185f, 0.99f, 0xF6D590), new(0.185f, 1.12f, 0xEDBE68), new(0.155f, 1.13f, 0xEDBE68), new(0.15f, 1.06f, 0xBDE8F2), new(0, 1.09f, 0xE3F7FA));
    }

    /// <summary>The leaf that closes the slit, pushed aside.</summary>
    public static void Shutter(MeshBuilder mesh) =>
        Shell(mesh, Slit + 3, Slit * 3 + 5, Dome * 1.045f, 4, static (row, column) => column is 0 or 3 ? 0xEDBE68 : Copper.Lighter(0.12f + 0.04f * row));

    /// <summary>Burns inside, so that the slit shines. Its middle is the frame's origin.</summary>
    public static void SlitLight(MeshBuilder mesh)
    {
        mesh.Blob(new(0.30f, 0.32f, 0.30f), static d => ((Hue)0xFFDD96).Lighter(0.4f - 0.3f * MathF.Abs(d.Y)), null, 12);
    }

    /// <summary>A knee-high lamp beside steps.</summary>
    public static void StepLamp(MeshBuilder mesh)
    {
        mesh.Turned(6, false, 0, new(0.05f, -0.06f, 0x5D6F9E), new(0.035f, 0.22f, 0x5D6F9E), new(0.06f, 0.23f, 0x8FA5D3));
        mesh.Glow = 1;
        mesh.Blob(new(0, 0.285f, 0), new(0.066f, 0.07f, 0.066f), static _ => 0xFFE7A8, null, 8);
        mesh.Glow = 0;
        mesh.Turned(6, false, 0, new(0.082f, 0.345f, 0x5D6F9E), new(0, 0.41f, 0x8FA5D3));
        // Lamp is given no place of its own, so the frame is first raised to 0.3, into the glowing
        // bulb between plate and hood.
        using var _ = mesh.At(0, 0.3f, 0);
        mesh.Lamp(0.42f, 1.3f);
    }

    /// <summary>"Seen" and "nearly seen". It looks to +z.</summary>
    public static void Blackboard(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar(new(side * 0.34f, 0, 0.08f), new(side * 0.27f, 0.98f, -0.04f), 0.026f, Wood, 6);
        }

        mesh.Bar(new(0, 0, -0.32f), new(0, 0.92f, -0.06f), 0.022f, WoodDark, 6);
        using var _ = mesh.At(0, 0.60f, 0.035f, pitch: -8);
        // Wood, slate and chalk end at 0.0175, 0.024 and 0.029 in front of the board's middle.
        // Keep that order when a thickness changes, or a layer disappears behind the one below it.
        mesh.Block(0.78f, 0.58f, 0.035f, WoodLight, 0.012f);
        mesh.Block(new(0, 0, 0.014f), 0.70f, 0.50f, 0.02f, 0x4F5A7C, 0.004f);
        mesh.Block(new(0, 0, 0.027f), 0.010f, 0.42f, 0.004f, 0xE9EDF7, 0.001f);
        // Stars on the left, question marks on the right.
        for (var mark = 0; mark < 5; mark++)
        {
            mesh.Ball(new(-0.25f + mark % 2 * 0.14f, 0.14f - mark * 0.07f, 0.028f), 0.018f, 0xFFE9A8, 5, 0.9f);
        }

        for (var mark = 0; mark < 3; mark++)
        {
            mesh.Block(new(0.17f, 0.13f - mark * 0.12f, 0.027f), 0.16f - mark * 0.03f, 0.014f, 0.004f, 0xE9EDF7, 0.001f);
        }
    }

    /// <summary>Star charts, washed because somebody spilled tea.</summary>
    public static void ChartLine(MeshBuilder mesh, Vector3 from, Vector3 to)
    {
        // The charts hang between points 1 and 2, 4 and 5, 7 and 8, so the line must have at least
        // nine points.
        var line = Ways.Hanging(from, to, 0.10f, 9);
        mesh.Tube(3, line, static _ => 0.008f, static _ => Cream);
        for (var chart = 0; chart < 3; chart++)
        {
            Vector3 left = line[1 + chart * 3], right = line[2 + chart * 3], down = new(0, -0.36f - 0.05f * (chart % 2), 0.03f);
            Hue paper = chart == 1 ? 0x4F6BA8 : 0x5F7FC0;
            mesh.Sway = 0.15f;
            mesh.TwoSided(left, right, right + down, paper);
            mesh.TwoSided(left, right + down, left + down, paper);
            mesh.Sway = 0;
            for (var star = 0; star < 4; star++)
            {
                // The sine scatters the stars the same way at each build. Its absolute value keeps
                // them between 0.25 and 0.75 of the sheet's height: star 1 of chart 0 hangs at
                // 0.25 + 0.5 * 0.81, about 0.65.
                mesh.Ball(Vector3.Lerp(left, right, 0.2f + star * 0.2f) + down * (0.25f + 0.5f * MathF.Abs(MathF.Sin(star * 2.2f + chart))) + new Vector3(0, 0, -0.012f), 0.016f, 0xFFE9A8, 4);
            }
        }
    }

    /// <summary>A fox of copper on an arrow that knows where the wind wants to go.</summary>
    public static void Vane(MeshBuilder mesh)
    {
        mesh.Bar(new(-0.34f, 0, 0), new(0.34f, 0, 0), 0.014f, 0xEDBE68, 5);
        mesh.TwoSided(new(0.46f, 0, 0), new(0.30f, 0.08f, 0), new(0.30f, -0.08f, 0), Copper);
        mesh.TwoSided(new(-0.28f, 0, 0), new(-0.44f, 0.10f, 0), new(-0.40f, -0.06f, 0), Copper.Darker(0.1f));
        mesh.TwoSided(new(-0.18f, 0.04f, 0), new(0.14f, 0.04f, 0), new(0.10f, 0.18f, 0), Copper);
        mesh.TwoSided(new(-0.18f, 0.04f, 0), new(0.10f, 0.18f, 0), new(-0.14f, 0.15f, 0), Copper);
        mesh.TwoSided(new(0.08f, 0.15f, 0), new(0.24f, 0.20f, 0), new(0.13f, 0.30f, 0), Copper.Lighter(0.12f));
        mesh.TwoSided(new(-0.16f, 0.12f, 0), new(-0.34f, 0.26f, 0), new(-0.14f, 0.05f, 0), Copper.Lighter(0.1f));
    }

    /// <summary>To lie on and look up. Long along z, the pillow at -z.</summary>
    public static void Blanket(MeshBuilder mesh, Hue wool)
    {
        mesh.Block(new(0, 0.015f, 0), 0.50f, 0.03f, 0.92f, wool, 0.010f);
        // The stripes are blocks through the wool, 0.005 higher and a little wider, so they show
        // on top and at both edges.
        foreach (var z in (ReadOnlySpan<float>)[-0.30f, 0, 0.30f])
        {
            mesh.Block(new(0, 0.020f, z), 0.505f, 0.03f, 0.06f, Cream, 0.006f);
        }

        mesh.Blob(new(0, 0.07f, -0.36f), new(0.19f, 0.055f, 0.10f), static d => ((Hue)0xFFF6E6).Darker(d.Y < 0 ? 0.1f : 0), null, 9);
    }

    public static void TeaFlask(MeshBuilder mesh)
    {
        mesh.Turned(9, false, 0, new(0.065f, 0, Slate.Darker(0.1f)), new(0.07f, 0.02f, Slate), new(0.07f, 0.20f, Slate.Lighter(0.1f)), new(0.045f, 0.24f, 0xEDBE68), new(0.05f, 0.31f, Cream), new(0, 0.32f, Cream));
        using var _ = mesh.At(0.15f, 0, 0.05f);
        SmallThings.TeaCup(mesh, Cream);
    }

    /// <summary>A cabin for one, on a cable. Riders sit at the frame's ground.</summary>
    public static void CableCar(MeshBuilder mesh)
    {
        Hue paint = Slate, trim = 0xFFD25E;
        // One profile makes the whole tub: out under the floor, up the outside, over the trim and
        // down the inside to the floor at 0, where the rider sits.
        mesh.Turned(10, false, 0, new(0, -0.09f, paint.Darker(0.2f)), new(0.28f, -0.08f, paint.Darker(0.15f)), new(0.40f, 0.02f, paint), new(0.42f, 0.30f, paint.Lighter(0.08f)), new(0.44f, 0.31f, trim), new(0.44f, 0.36f, trim), new(0.38f, 0.37f, trim), new(0.35f, 0.04f, WoodDark), new(0, 0.0f, WoodLight));
        for (var post = 0; post < 5; post++)
        {
            var (sin, cos) = MathF.SinCos((post + 0.5f) * MathF.Tau / 5);
            mesh.Bar(new(cos * 0.40f, 0.36f, sin * 0.40f), new(cos * 0.36f, 1.12f, sin * 0.36f), 0.018f, trim, 5);
        }

        mesh.Turned(10, false, 0, new(0, 1.11f, paint.Darker(0.2f)), new(0.46f, 1.10f, paint), new(0.44f, 1.15f, paint.Lighter(0.1f)), new(0.16f, 1.30f, paint.Lighter(0.16f)), new(0, 1.32f, trim));
        mesh.Bar(new(0, 1.30f, 0), new(0, Ways.CableHeight - 0.02f, 0), 0.024f, Iron, 5);
        // The roll lays the wheel's axle along x, so the groove between its rims, 0.025 deep,
        // follows z. Rod and wheel both take their height from Ways.CableHeight and move with it.
        using var _ = mesh.At(0, Ways.CableHeight, 0, roll: 90);
        mesh.Turned(9, false, 0, new(0.09f, -0.05f, Iron), new(0.065f, 0, Iron), new(0.09f, 0.05f, Iron), new(0, 0.05f, 0xEDBE68));
    }

    /// <summary>A point of the dome, by its turn from +z and its height in degrees.</summary>
    private static Vector3 OnDome(float turn, float rise, float radius)
    {
        // A rise of 0 is the dome's rim and 90 its top, where the turn no longer matters. With a
        // radius of 0.82, turn 90 and rise 0 give (0.82, 0, 0).
        var (up, level) = MathF.SinCos(rise * MathF.PI / 180);
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return new Vector3(sin * level, up, cos * level) * radius;
    }

    /// <summary>
    /// Lays a sheet over the dome between two turns, in six rows of 15 degrees. Column 0 starts at
    /// "to" and the last ends at "from", so the order of the two decides which way the sheet faces.
    /// It needs at least one column, as the turn is divided by their number.
    /// </summary>
    private static void Shell(MeshBuilder mesh, float from, float to, float radius, int columns, Func<int, int, Hue> paint)
    {
        const int rows = 6;
        var points = new Vector3[rows + 1, columns + 1];
        for (var row = 0; row <= rows; row++)
        {
            for (var column = 0; column <= columns; column++)
            {
                // Seen from outside, columns run to the right: against the turn.
                points[row, column] = OnDome(float.Lerp(to, from, column / (float)columns), row * 90f / rows, radius);
            }
        }

        mesh.Grid(points, paint, closed: false, smooth: false);
    }
}
