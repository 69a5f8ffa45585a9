/*
 * Lists seven toy islands for pictures, three named for the parts and four for the looks. They
 * share one shape, made in Land, and differ in the colors of ground and leaves and in the number
 * of trees.
 */
namespace Tindra.Content.Models;

/// <summary>Parts and looks of the island as toys, for their pictures.</summary>
public static class SmallLands
{
    public static readonly (string Name, Action<MeshBuilder> Build)[] All =
    [
        ("Doorstep", static mesh => Land(mesh, 0xA5D68C, 0x9FD27F, 1)),
        ("Orchard", static mesh => Land(mesh, 0xC0E29B, 0xF2A08C, 3)),
        ("Lookout", static mesh => Land(mesh, 0x86C48A, 0x6DB592, 2)),
        ("Meadow", static mesh => Land(mesh, 0xA5D68C, 0xB4DC86, 2)),
        ("Blossom", static mesh => Land(mesh, 0xC6E3AE, 0xF8BBC6, 2)),
        ("Harvest", static mesh => Land(mesh, 0xF0CF7E, 0xF0A45F, 2)),
        ("Snow", static mesh => Land(mesh, 0xF4F1F6, 0xE3ECF5, 2)),
    ];

    private static void Land(MeshBuilder mesh, Hue ground, Hue leaves, int trees)
    {
        mesh.Jitter = 0.03f;
        mesh.Turned(13, false, 0.05f, new(0, -0.95f, 0x9C8290), new(0.34f, -0.62f, 0xA8909C), new(0.72f, -0.28f, 0xB59AA6), new(0.94f, -0.14f, 0xD9A77C));
        mesh.Jitter = 0;
        // Starts at -0.16, below the upper end of the rock at -0.14, so that the grass covers the
        // seam. Jitter is back at 0 by then, which keeps it even.
        mesh.Turned(26, true, 0, new(0.94f, -0.16f, ground.Darker(0.2f)), new(1.02f, -0.06f, ground.Darker(0.08f)), new(0.96f, 0.02f, ground.Lighter(0.15f)), new(0, 0.04f, ground));
        // Takes that many trees from the front of the list, largest first, so the count must be 0
        // to 3; more would throw.
        foreach (var (x, z, scale) in ((ReadOnlySpan<(float, float, float)>)[(0.12f, 0.22f, 0.62f), (-0.52f, 0.05f, 0.44f), (0.55f, -0.22f, 0.40f)])[..trees])
        {
            using var _ = mesh.At(x, 0.02f, z, scale: scale);
            Plants.RoundTree(mesh, leaves);
        }

        using var bush = mesh.At(-0.12f, 0.02f, -0.52f, scale: 0.6f);
        Plants.Bush(mesh, leaves.Lighter(0.12f));
    }
}
