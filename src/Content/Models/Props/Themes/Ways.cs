using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What leads from one place to the next. Lines between two places take their points in the frame's own lengths.</summary>
public static class Ways
{
    /// <summary>How high above the feet of its riders a cable runs, in traveler heights.</summary>
    public const float CableHeight = 1.75f;

    /// <summary>A line that hangs through between two points.</summary>
    public static Vector3[] Hanging(Vector3 from, Vector3 to, float sag, int steps = 12)
    {
        var line = new Vector3[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var share = i / (float)steps;
            line[i] = Vector3.Lerp(from, to, share) - new Vector3(0, sag * 4 * share * (1 - share), 0);
        }

        return line;
    }

    /// <summary>A thick rope to walk on, tied to a stump at each end.</summary>
    public static void Rope(MeshBuilder mesh, params Vector3[] line)
    {
        mesh.Tube(6, line, static _ => 0.045f, static t => (int)(t * 24) % 2 == 0 ? 0xDDB389 : 0xF3E0BE, smooth: false);
        foreach (var end in (ReadOnlySpan<Vector3>)[line[0], line[^1]])
        {
            using var _ = mesh.At(end);
            mesh.Turned(8, false, 0.03f, new(0.15f, -0.5f, WoodDark), new(0.13f, 0.02f, Wood), new(0.12f, 0.07f, WoodLight), new(0, 0.08f, WoodLight.Lighter(0.2f)));
            mesh.Turned(8, false, 0, new(0.155f, -0.09f, 0xF3E0BE), new(0.165f, -0.04f, 0xF3E0BE), new(0.15f, 0, 0xDDB389));
        }
    }

    /// <summary>A chute with a thin sheet of running water. It rests on small clouds.</summary>
    public static void WaterSlide(MeshBuilder mesh, Hue paint, params Vector3[] run)
    {
        (float Aside, float Up)[] section = [(-0.30f, -0.06f), (-0.34f, 0.17f), (-0.28f, 0.18f), (-0.21f, 0.03f), (0.21f, 0.03f), (0.28f, 0.18f), (0.34f, 0.17f), (0.30f, -0.06f)];
        var chute = new Vector3[run.Length, section.Length];
        var water = new Vector3[run.Length, 3];
        for (var row = 0; row < run.Length; row++)
        {
            var along = Vector3.Normalize(run[Math.Min(row + 1, run.Length - 1)] - run[Math.Max(row - 1, 0)]);
            var aside = Vector3.Normalize(new Vector3(along.Z, 0, -along.X));
            for (var column = 0; column < section.Length; column++)
            {
                chute[row, column] = run[row] + aside * section[column].Aside + new Vector3(0, section[column].Up, 0);
            }

            for (var column = 0; column < 3; column++)
            {
                water[row, column] = run[row] + aside * ((column - 1) * 0.20f) + new Vector3(0, 0.055f, 0);
            }
        }

        mesh.Grid(chute, (row, column) => column is 2 or 4 ? paint.Lighter(0.4f) : row % 4 == 0 ? Cream : paint, closed: true, smooth: false);
        mesh.Flow = Flow.Falling;
        mesh.Grid(water, static (_, _) => 0xA9E4E4, closed: false, smooth: true);
        mesh.Flow = Flow.None;
    }

    /// <summary>A cable between two masts; things that ride on it hang below.</summary>
    public static void Cable(MeshBuilder mesh, Vector3 from, Vector3 to, Hue paint)
    {
        var top = new Vector3(0, CableHeight, 0);
        mesh.Tube(4, [from + top, to + top], static _ => 0.018f, static _ => Iron, smooth: false);
        foreach (var end in (ReadOnlySpan<Vector3>)[from, to])
        {
            var aside = Vector3.Normalize(Vector3.Cross(to - from, Vector3.UnitY)) * 0.42f;
            mesh.Bar(end + aside - new Vector3(0, 0.05f, 0), end + aside + top + new Vector3(0, 0.12f, 0), 0.05f, Wood);
            mesh.Bar(end + aside * 1.15f + top + new Vector3(0, 0.03f, 0), end - aside * 0.15f + top + new Vector3(0, 0.03f, 0), 0.036f, WoodDark);
            mesh.Ball(end + aside + top + new Vector3(0, 0.14f, 0), 0.07f, paint, 8);
        }
    }

    /// <summary>For one, on a cable. Riders sit at the frame's ground.</summary>
    public static void Basket(MeshBuilder mesh)
    {
        for (var ring = 0; ring < 4; ring++)
        {
            var (size, hue) = (0.27f + ring * 0.025f, ring % 2 == 0 ? WoodLight : Wood);
            mesh.Turned(12, false, 0, new(ring == 0 ? 0 : size - 0.02f, -0.06f + ring * 0.10f, hue), new(size, -0.02f + ring * 0.10f, hue), new(size + 0.01f, 0.04f + ring * 0.10f, hue.Lighter(0.1f)));
        }

        mesh.Turned(12, false, 0, new(0.35f, 0.33f, 0x8FC7CB), new(0.39f, 0.36f, 0x8FC7CB), new(0.37f, 0.41f, 0xC5E8E6), new(0.32f, 0.37f, WoodDark), new(0.26f, 0, WoodDark), new(0, 0, WoodDark));
        Hanger(mesh, 0.255f, 0.255f, 0.38f);
    }

    /// <summary>A small cart full of hay, on a cable. Riders sit at the frame's ground.</summary>
    public static void HayCart(MeshBuilder mesh)
    {
        Hue paint = 0xD9695F;
        mesh.Block(new(0, -0.05f, 0), 0.70f, 0.06f, 0.86f, WoodLight, 0.016f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Block(new(side * 0.35f, 0.10f, 0), 0.05f, 0.28f, 0.90f, paint, 0.016f);
            mesh.Block(new(0, 0.08f, side * 0.43f), 0.68f, 0.24f, 0.05f, paint.Lighter(0.12f), 0.016f);
        }

        mesh.Jitter = 0.06f;
        mesh.Turned(10, false, 0.08f, new(0.38f, 0, 0xDDB368), new(0.37f, 0.15f, 0xF0CB7C), new(0.22f, 0.17f, 0xF8D98F), new(0.16f, 0.06f, 0xDDB368), new(0, 0.05f, 0xDDB368));
        mesh.Jitter = 0;
        Hanger(mesh, 0.34f, 0.42f, 0.22f);
    }

    /// <summary>Four ropes up to a wheel on the cable.</summary>
    private static void Hanger(MeshBuilder mesh, float wide, float deep, float height)
    {
        var top = new Vector3(0, CableHeight, 0);
        foreach (var (x, z) in ((float, float)[])[(-wide, -deep), (wide, -deep), (-wide, deep), (wide, deep)])
        {
            mesh.Bar(new(x, height, z), top - new Vector3(-x * 0.1f, 0.08f, 0), 0.014f, Cream, 4);
        }

        using var _ = mesh.At(top, roll: 90);
        mesh.Turned(10, false, 0, new(0.10f, -0.05f, Iron), new(0.07f, 0, Iron), new(0.10f, 0.05f, Iron), new(0, 0.05f, 0xEDBE68));
    }
}
