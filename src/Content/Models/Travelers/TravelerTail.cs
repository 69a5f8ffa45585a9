/*
 * Adds the tail to the mesh that this class is building, chosen by look.Tail. Long tails are tubes
 * along a curve, with one function of t for the radius and one for the colour, where t runs from
 * the root to the tip. Short ones are single blobs, some of them in a tilted frame that ends with
 * its using block. The curves run towards negative z, which is behind the traveler.
 */
namespace Tindra.Content.Models;

/// <summary>Tails, after ears the surest sign of who somebody is.</summary>
public sealed partial class TravelerBody
{
    private void TailBehind()
    {
        Hue fur = look.Fur, tip = look.Belly, accent = look.Accent;
        switch (look.Tail)
        {
            case Tail.Bushy:
                // The radius starts at 0.03, swells to 0.13 near t = 0.46 and ends at about 0.05.
                mesh.Tube(12, Shapes.Curve(12, new(0, 0.16f, -0.12f), new(0.05f, 0.17f, -0.30f), new(0.10f, 0.32f, -0.40f), new(0.12f, 0.50f, -0.36f)),
                    t => 0.03f + 0.10f * MathF.Sin(MathF.PI * MathF.Pow(t, 0.8f) * 0.93f), t => t > 0.68f ? tip : fur);
                break;
            case Tail.Ringed:
                // The factor 7.9 gives eight bands, 0 to 7, from fur at the root to accent at the
                // tip. With 8, t = 1 would open a ninth band in fur.
                mesh.Tube(12, Shapes.Curve(14, new(0, 0.15f, -0.12f), new(0.04f, 0.13f, -0.30f), new(0.10f, 0.24f, -0.42f), new(0.13f, 0.42f, -0.42f)),
                    t => 0.04f + 0.065f * MathF.Sin(MathF.PI * t * 0.88f), t => (int)(t * 7.9f) % 2 == 0 ? fur : accent);
                break;
            case Tail.Curled:
                mesh.Tube(12, Shapes.Curve(16, new(0, 0.14f, -0.12f), new(0, 0.16f, -0.30f), new(0, 0.42f, -0.38f), new(0, 0.66f, -0.36f), new(0, 0.74f, -0.50f), new(0, 0.62f, -0.56f)),
                    t => 0.03f + 0.105f * MathF.Sin(MathF.PI * MathF.Pow(t, 0.9f)), t => fur.Mix(tip, t * 0.6f));
                break;
            case Tail.Thin:
                mesh.Tube(8, Shapes.Curve(14, new(0, 0.15f, -0.14f), new(0.06f, 0.12f, -0.30f), new(0.16f, 0.26f, -0.36f), new(0.14f, 0.44f, -0.34f), new(0.22f, 0.52f, -0.34f)),
                    t => 0.034f - 0.008f * t, t => t > 0.82f ? tip : fur);
                break;
            case Tail.Flat:
                using (mesh.At(0, 0.10f, -0.17f, pitch: -16))
                {
                    // The shift pushes the blob backwards, so that it hangs from the tilted
                    // frame's origin instead of lying centred on it.
                    mesh.Blob(new(0.115f, 0.026f, 0.185f), d => MathF.Abs(d.X) < 0.35f ? accent.Lighter(0.08f) : accent, d => d - new Vector3(0, 0, 0.85f), 14, smooth: false);
                }

                break;
            case Tail.Thick:
                mesh.Tube(12, Shapes.Curve(10, new(0, 0.16f, -0.10f), new(0, 0.09f, -0.26f), new(0.03f, 0.055f, -0.42f), new(0.08f, 0.10f, -0.56f)), t => 0.085f - 0.055f * t, t => fur.Mix(accent, t * 0.5f));
                break;
            // Without this case a traveler with no tail would reach default and get the stub.
            case Tail.None:
                break;
            case Tail.Puff:
                mesh.Blob(new(0, 0.17f, -0.185f), new(0.078f), _ => tip, null, 10);
                break;
            default:
                using (mesh.At(0, 0.18f, -0.17f, pitch: 40))
                {
                    mesh.Blob(new(0.045f, 0.07f, 0.05f), _ => fur, null, 8);
                }

                break;
        }
    }
}
