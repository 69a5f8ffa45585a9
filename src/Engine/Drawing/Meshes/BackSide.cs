using System.Numerics;

namespace Tindra.Engine;

/// <summary>The game mostly looks from the front and from above. Faces that nobody there can see are a part of their own on the card, which is left out.</summary>
internal static class BackSide
{
    // Sine and cosine of the angle around the usual direction in which an eye may be.
    private const float Sine = 0.6f, Cosine = 0.8f;

    /// <summary>To the eye, 40 degrees above the ground.</summary>
    private static readonly Vector3 Front = new(0, 0.643f, -0.766f);

    /// <summary>Whether a face is turned away from every eye that <see cref="IsHidden"/> accepts. Wind may turn what sways.</summary>
    public static bool Has(in Vertex a, in Vertex b, in Vertex c)
    {
        var outwards = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
        return a.Sway + b.Sway + c.Sway == 0 && Vector3.Dot(outwards, Front) < -Sine * outwards.Length();
    }

    /// <param name="box">Of the mesh.</param>
    /// <param name="world">Where the mesh stands.</param>
    public static bool IsHidden(in Bounds box, in Matrix4x4 world, Vector3 eye)
    {
        // A mirrored mesh shows its faces the other way round.
        if (world.GetDeterminant() <= 0 || !Matrix4x4.Invert(world, out var back))
        {
            return false;
        }

        var from = Vector3.Transform(eye, back);
        for (var corner = 0; corner < 8; corner++)
        {
            var way = from - new Vector3((corner & 1) == 0 ? box.Min.X : box.Max.X, (corner & 2) == 0 ? box.Min.Y : box.Max.Y, (corner & 4) == 0 ? box.Min.Z : box.Max.Z);
            if (Vector3.Dot(way, Front) < Cosine * way.Length())
            {
                return false;
            }
        }

        return true;
    }
}
