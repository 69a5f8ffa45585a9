/*
 * Builds the horns, mirrored by side, on whatever bone is set; TravelerHead.Build calls it with
 * Head. A closed hat leaves no horns, and a brim moves them outwards and down.
 */
namespace Tindra.Content.Models;

/// <summary>What some carry on their heads. Hats sit between.</summary>
public sealed partial class TravelerHead
{
    private static readonly Hue Horn = 0xB98D6B;

    private void BuildHorns()
    {
        if (hat == HatFit.Closed)
        {
            return;
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Beside the crown they can be seen whole.
            using var aside = mesh.At(hat == HatFit.Brim ? side * 0.085f : 0, hat == HatFit.Brim ? -0.03f : 0, 0);
            switch (look.Horns)
            {
                case Horns.Antlers:
                    mesh.Tube(7, Shapes.Curve(6, new(side * 0.085f, 0.19f, -0.01f), new(side * 0.13f, 0.30f, -0.03f), new(side * 0.12f, 0.41f, -0.02f)), t => 0.021f - 0.009f * t, _ => Horn);
                    // The branch starts close to the main beam's middle point at (0.13, 0.30), so
                    // it grows out of the beam. Move them together.
                    mesh.Tube(7, Shapes.Curve(4, new(side * 0.125f, 0.29f, -0.03f), new(side * 0.185f, 0.33f, -0.02f), new(side * 0.205f, 0.385f, -0.02f)), t => 0.016f - 0.007f * t, _ => Horn);
                    break;
                case Horns.Shovels:
                    mesh.Tube(7, Shapes.Curve(5, new(side * 0.11f, 0.17f, -0.02f), new(side * 0.20f, 0.225f, -0.02f), new(side * 0.27f, 0.24f, -0.02f)), _ => 0.026f, _ => Horn);
                    // The shovel gets its own frame past the beam's end, leaning outwards by 32
                    // degrees, so that its outline can be shaped as if it stood upright.
                    using (mesh.At(side * 0.345f, 0.300f, -0.02f, roll: side * -32))
                    {
                        // One broad shovel; its edge runs out into blunt points.
                        mesh.Blob(new(0.120f, 0.150f, 0.024f), d => Horn.Lighter(0.25f * (d.Y + 1) / 2), d => d with { Y = d.Y * (d.Y > 0 ? 0.86f + 0.22f * MathF.Abs(MathF.Sin(d.X * 6.5f)) : 1) }, 26);
                    }

                    break;
                case Horns.Goat:
                    // The cast counts bands along the horn: t = 0.05 gives 0 and the plain color,
                    // t = 0.15 gives 1 and the lighter one.
                    mesh.Tube(8, Shapes.Curve(8, new(side * 0.075f, 0.185f, 0.02f), new(side * 0.095f, 0.29f, -0.01f), new(side * 0.125f, 0.335f, -0.10f), new(side * 0.145f, 0.29f, -0.19f)), t => 0.033f - 0.022f * t, t => (int)(t * 9) % 2 == 0 ? Horn : Horn.Lighter(0.16f), smooth: false);
                    break;
                default:
                    // None leaves in the first round, and the frame opened above is still
                    // disposed.
                    return;
            }
        }
    }
}
