/*
 * Builds a blossom, a bow and a hoop about the origin of the current frame, so callers place them
 * with mesh.At.
 */
namespace Tindra.Content.Models;

/// <summary>Small parts that props and clothes share.</summary>
public static class Ornaments
{
    public static void Blossom(MeshBuilder mesh, Hue petals)
    {
        for (var petal = 0; petal < 5; petal++)
        {
            // The order of the frames matters: turn first, then step outwards, so the five petals
            // spread 72 degrees apart.
            using var turned = mesh.At(Vector3.Zero, turn: petal * 72);
            using var _ = mesh.At(0, 0.008f, 0.036f, pitch: -16);
            mesh.Blob(new(0.028f, 0.014f, 0.034f), d => petals.Lighter(d.Z < 0 ? 0.3f : 0), null, 7);
        }

        mesh.Ball(new(0, 0.02f, 0), 0.021f, 0xFFD66B, 7);
    }

    public static void Bow(MeshBuilder mesh, Hue silk, float size)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(side * 0.052f * size, 0, 0, roll: side * 8);
            // The factor on Y tapers the loop from full height at its outer end to a tenth at the
            // knot; side mirrors it.
            mesh.Blob(new Vector3(0.052f, 0.044f, 0.022f) * size, d => silk.Lighter(d.Y > 0 ? 0.15f * d.Y : 0), d => d with { Y = d.Y * (0.55f + 0.45f * side * d.X) }, 12);
        }

        mesh.Blob(new Vector3(0.020f, 0.024f, 0.024f) * size, _ => silk.Darker(0.12f), null, 8);
    }

    public static void Hoop(MeshBuilder mesh, float radius, float thickness, Hue hue)
    {
        // Nineteen points for eighteen steps: the last repeats the first and closes the ring.
        var path = Enumerable.Range(0, 19).Select(i => new Vector3(MathF.Cos(i * MathF.Tau / 18) * radius, MathF.Sin(i * MathF.Tau / 18) * radius, 0)).ToArray();
        mesh.Tube(6, path, _ => thickness, _ => hue);
    }
}
