/*
 * Builds a mushroom and a tree stump from profiles turned around the upright axis, whose rings are
 * given as radius, height and hue.
 */
using static Tindra.Content.Models.Timber;

namespace Tindra.Content.Models;

/// <summary>What stands in and around an old tree.</summary>
public static class Woods
{
    public static void Mushroom(MeshBuilder mesh, Hue cap)
    {
        mesh.Turned(9, true, 0, new(0.085f, 0, 0xF3E7D2), new(0.055f, 0.12f, Cream), new(0.06f, 0.22f, Cream));
        mesh.Turned(14, true, 0, new(0.05f, 0.215f, Cream.Darker(0.15f)), new(0.205f, 0.195f, cap.Darker(0.15f)), new(0.20f, 0.245f, cap), new(0.13f, 0.325f, cap.Lighter(0.12f)), new(0, 0.355f, cap.Lighter(0.2f)));
        // Each spot is turned around the axis first and then moved outwards onto the slope of the
        // cap. Halfway from radius 0.20 at height 0.245 to 0.13 at 0.325 lies 0.165 at 0.285, so a
        // new cap profile needs new spots.
        foreach (var (turn, height, out_) in ((float, float, float)[])[(20, 0.285f, 0.165f), (140, 0.285f, 0.165f), (255, 0.285f, 0.165f), (80, 0.335f, 0.09f), (200, 0.335f, 0.09f)])
        {
            using var turned = mesh.At(0, height, 0, turn: turn);
            mesh.Blob(new(0, 0, out_), new(0.026f, 0.012f, 0.026f), _ => 0xFFFBF2, null, 7);
        }
    }

    public static void Stump(MeshBuilder mesh)
    {
        mesh.Turned(10, false, 0.06f, new(0.27f, 0, WoodDark), new(0.20f, 0.08f, WoodDark.Lighter(0.1f)), new(0.185f, 0.27f, Wood), new(0.175f, 0.285f, WoodLight), new(0.12f, 0.288f, Wood), new(0.115f, 0.289f, WoodLight), new(0, 0.29f, WoodLight));
    }
}
