/*
 * Places and shapes the ears, on bones of their own so that they can turn apart from the head.
 * BuildEars looks up the right ear's root and angles by kind, shifts them where a hat needs the
 * room, and calls BuildEar once per side in a mirrored frame. BuildEar picks sizes and colors and
 * leaves the form to Leaf or Disc, which set a smaller inner shape ahead of an outer one.
 */
namespace Tindra.Content.Models;

/// <summary>Ears tell the animals apart from afar, more than anything else.</summary>
public sealed partial class TravelerHead
{
    private void BuildEars()
    {
        // Without this, None would fall to the default values below, which serve Tiny.
        if (look.Ears == Ears.None)
        {
            return;
        }

        // The right one: where it is joined to the head, and how far it leans out and back.
        var (x, y, z, lean, back) = look.Ears switch
        {
            Ears.Pointed => (0.155f, 0.155f, -0.01f, 20, -6),
            Ears.Long => (0.095f, 0.17f, -0.02f, 13, -8),
            Ears.Round => (0.175f, 0.165f, -0.02f, 35, 0),
            Ears.Fluffy => (0.245f, 0.115f, -0.02f, 50, 0),
            Ears.Folded => (0.20f, 0.135f, 0, 142, 8),
            Ears.Sideways => (0.205f, 0.09f, -0.02f, 82, 0),
            Ears.Tufted => (0.160f, 0.150f, -0.01f, 22, -6),
            Ears.Big => (0.195f, 0.155f, -0.03f, 38, 0),
            Ears.Bat => (0.150f, 0.140f, -0.01f, 27, -4),
            _ => (0.20f, 0.13f, -0.01f, 45, 0),
        };
        (x, y, lean) = (hat, look.Ears) switch
        {
            // Through the brim, or out beside whatever covers the whole crown.
            (HatFit.Brim, Ears.Pointed or Ears.Tufted or Ears.Bat) => (0.185f, 0.105f, 24),
            (HatFit.Brim, Ears.Long) => (0.195f, 0.10f, 20),
            (HatFit.Closed, Ears.Pointed or Ears.Tufted or Ears.Bat) => (0.225f, 0.085f, 52),
            (HatFit.Closed, Ears.Long) => (0.22f, 0.09f, 50),
            (HatFit.Closed, Ears.Round or Ears.Big) => (0.215f, 0.115f, 55),
            (not HatFit.Open, Ears.Tiny) => (0.235f, 0.09f, 60),
            _ => (x, y, lean),
        };
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bone = side < 0 ? TravelerBones.LeftEar : TravelerBones.RightEar;
            // Position and lean mirror with the side, the pitch doesn't. A lean above 90, such as
            // Folded's 142, lets the ear hang down.
            using var _ = mesh.At(side * x, y, z, roll: -side * lean, pitch: back);
            BuildEar(side);
        }

        // Build goes on with the muzzle without choosing a bone, so Head must be set again.
        mesh.Bone = TravelerBones.Head;
    }

    private void BuildEar(int side)
    {
        Hue inner = look.Belly.Mix(Blush, 0.45f), fur = look.Fur, tip = look.Accent;
        switch (look.Ears)
        {
            case Ears.Pointed: Leaf(0.088f, 0.20f, 0.042f, d => d > 0.62f ? tip : fur, inner); break;
            case Ears.Long: Leaf(0.062f, 0.36f, 0.036f, _ => fur, inner, round: true); break;
            case Ears.Round: Disc(0.082f, fur, inner); break;
            case Ears.Fluffy: Disc(0.125f, fur, look.Belly); break;
            case Ears.Folded: Leaf(0.078f, 0.21f, 0.034f, _ => tip, tip, round: true); break;
            case Ears.Sideways: Leaf(0.058f, 0.19f, 0.034f, _ => fur, inner, round: true); break;
            case Ears.Tufted:
                Leaf(0.092f, 0.19f, 0.042f, d => d > 0.55f ? tip : fur, inner);
                mesh.Tube(6, [new(0, 0.13f, 0), new(0, 0.20f, 0.006f), new(side * 0.012f, 0.275f, 0)], t => 0.020f * (1.05f - t), _ => tip);
                break;
            case Ears.Big: Disc(0.132f, fur, inner); break;
            case Ears.Bat: Leaf(0.105f, 0.29f, 0.044f, d => d > 0.7f ? tip : fur, inner); break;
            default: Disc(0.052f, fur, inner); break;
        }
    }

    /// <summary>An ear that stands up from the frame: a flat leaf with a lighter inside.</summary>
    private void Leaf(float width, float height, float depth, Func<float, Hue> hue, Hue inner, bool round = false)
    {
        // Here t runs from 0 at the root to 1 at the tip. Plain leaves narrow from 1 to 0.07;
        // round ones are widest near t = 0.4. Max guards the round tip, where rounding can put the
        // sine just below zero and Pow would give NaN.
        float Width(float t) => round ? MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * (0.16f + t * 0.84f))), 0.6f) : 1 - t * 0.93f;
        Vector3 Point(Vector3 d, float scale, float ahead)
        {
            var t = (d.Y + 1) / 2;
            var level = new Vector2(d.X, d.Z);
            // Pushes the direction out to full length, so that the outline depends on Width alone.
            // At the poles there is next to nothing to normalize, and a zero length would give
            // NaN.
            level = level.LengthSquared() > 1e-6f ? Vector2.Normalize(level) : level;
            return new Vector3(level.X * width * Width(t) * scale, (t * height - 0.02f) * (scale < 1 ? 0.86f : 1) + (scale < 1 ? height * 0.04f : 0), level.Y * depth * Width(t) * scale + ahead);
        }

        // Point returns finished positions, hence the size of one.
        mesh.Blob(Vector3.One, d => hue((d.Y + 1) / 2), d => Point(d, 1, 0), 14);
        // At full width it reaches 0.52 + 0.66 = 1.18 depths ahead, past the outer leaf's 1, and
        // so shows on the front.
        mesh.Blob(Vector3.One, _ => inner, d => Point(d, 0.66f, depth * 0.52f), 12);
    }

    private void Disc(float radius, Hue fur, Hue inner)
    {
        using var _ = mesh.At(0, radius * 0.55f, 0);
        mesh.Blob(new(radius, radius, radius * 0.45f), _ => fur, null, 14);
        // Its front lies at 0.24 + 0.30 = 0.54 of the radius, just past the fur's 0.45.
        mesh.Blob(new(0, -radius * 0.05f, radius * 0.24f), new(radius * 0.64f, radius * 0.64f, radius * 0.30f), _ => inner, null, 12);
    }
}
