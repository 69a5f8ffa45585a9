/*
 * Builds a folding workbench together with the work that lies on it. The top ends at 0.40 + 0.0225
 * = 0.4225, and the heights of the cup, the tools and the small balls follow from that, so they
 * have to move with it. Some things with several parts get a frame of their own, while the rest is
 * placed straight in that of the bench.
 */
namespace Tindra.Content.Models;

/// <summary>What somebody who mends things needs around him.</summary>
public static class Workshop
{
    private static readonly Hue Wood = 0xD9AF84, Dark = 0xA9765A, Iron = 0x8FA5B5;

    /// <summary>A bench on crossed legs that fits under an arm. The maker stands behind it and looks towards +z.</summary>
    public static void FoldingBench(MeshBuilder mesh)
    {
        mesh.Block(new(0, 0.40f, 0), 0.92f, 0.045f, 0.40f, Wood, 0.014f);
        mesh.Block(new(0, 0.365f, 0.17f), 0.86f, 0.05f, 0.03f, Dark, 0.008f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The two legs of a side lean opposite ways. They stand 0.04 apart, less than twice
            // their radius of 0.022, so they touch where they cross, and they end at 0.385, inside
            // the top, whose underside is at 0.3775.
            mesh.Bar(new(side * 0.36f, 0, 0.19f), new(side * 0.36f, 0.385f, -0.15f), 0.022f, Dark, 8);
            mesh.Bar(new(side * 0.32f, 0, -0.19f), new(side * 0.32f, 0.385f, 0.15f), 0.022f, Dark.Lighter(0.12f), 8);
        }

        // What lies on it is not broken.
        using (mesh.At(-0.25f, 0.423f, 0.02f, turn: 24))
        {
            mesh.Turned(14, false, 0, new(0, 0, 0xE9786B), new(0.062f, 0, 0xE9786B), new(0.075f, 0.09f, 0xF08E78), new(0.066f, 0.098f, 0xFFF3DC), new(0, 0.09f, 0x8A5B52));
            mesh.Tube(6, Shapes.Curve(6, new(0.066f, 0.075f, 0), new(0.118f, 0.07f, 0), new(0.112f, 0.03f, 0), new(0.066f, 0.025f, 0)), _ => 0.009f, _ => 0xF08E78);
        }

        mesh.Block(new(0.33f, 0.455f, -0.04f), 0.09f, 0.07f, 0.10f, Iron, 0.012f);
        mesh.Bar(new(0.33f, 0.46f, 0.02f), new(0.33f, 0.46f, 0.16f), 0.011f, Iron.Darker(0.15f), 6);
        mesh.Bar(new(0.285f, 0.46f, 0.15f), new(0.375f, 0.46f, 0.15f), 0.008f, Iron.Darker(0.15f), 6);
        using (mesh.At(0.06f, 0.43f, 0.09f, turn: -32))
        {
            mesh.Bar(new(-0.09f, 0, 0), new(0.05f, 0, 0), 0.010f, 0xF5CB5C, 6);
            mesh.Bar(new(0.05f, 0, 0), new(0.12f, 0, 0), 0.006f, Iron, 5);
        }

        foreach (var (x, z) in ((float, float)[])[(0.11f, -0.10f), (0.14f, -0.07f), (0.08f, -0.06f)])
        {
            mesh.Ball(new(x, 0.431f, z), 0.012f, 0xF8D98F, 6);
        }
    }
}
