namespace Tindra.Content.Models;

public enum Tree
{
    Leafy,
    Blossom,
    Pine,
}

/// <summary>What grows in a place.</summary>
public sealed partial class PlaceBuilder
{
    /// <summary>Trees towards the edge. Nobody walks through a trunk, nor under the low branches of a pine.</summary>
    /// <param name="trees">Degrees and part say where each stands, as in <see cref="Land.Edge"/>.</param>
    public void Trees(Hue[] leaves, Hue[] needles, float room, params ReadOnlySpan<(Tree Kind, float Degrees, float Part, float Scale)> trees)
    {
        foreach (var (kind, degrees, part, scale) in trees)
        {
            var at = Land.Edge(degrees, part);
            Put(at.X, at.Z, kind switch
            {
                Tree.Leafy => mesh => Plants.RoundTree(mesh, mesh.Pick(leaves)),
                Tree.Blossom => static mesh => Plants.RoundTree(mesh, 0xF8BBC6),
                _ => mesh => Plants.Pine(mesh, needles.Length > 1 ? mesh.Pick(needles) : needles[0]),
            }, Mesh.Random(0, 360), scale, room);
            Close(at.X, at.Z, kind == Tree.Pine ? 1.15f : 0.6f);
        }
    }

    /// <summary>Bushes along the edge, where there is room.</summary>
    public void Hedge(int count, Hue[] leaves, Hue? berries)
    {
        for (var i = 0; i < count; i++)
        {
            var place = Land.Edge(i * 360f / count + Mesh.Random(-6, 6), Mesh.Random(0.88f, 0.95f));
            var (turn, scale) = (Mesh.Random(0, 360), Mesh.Random(0.7f, 1.1f));
            if (IsFree(place, 0.8f))
            {
                Put(place.X, place.Z, mesh => Plants.Bush(mesh, mesh.Pick(leaves), i % 3 == 0 ? berries : null), turn, scale, room: 0.5f);
            }
        }
    }

    /// <summary>Grass and flowers wherever nothing stands. The free ring around every group stays free.</summary>
    /// <param name="count">At medium quality; half of them at low, twice as many at high.</param>
    public void Meadow(int count, params Hue[] petals)
    {
        for (var i = 0; i < (IsSmall ? count : count * 2); i++)
        {
            Mesh.Luxury = IsSmall ? 0 : i >= count ? 2 : i % 2;
            var place = Land.Edge(Mesh.Random(0, 360), MathF.Sqrt(Mesh.Random(0.04f, 0.92f)));
            using var _ = Mesh.At(place, Mesh.Random(0, 360), Mesh.Random(0.8f, 1.25f) * ModelScale);
            if (!IsFree(place, 0))
            {
                continue;
            }

            if (i % 3 == 0 && petals.Length > 0)
            {
                Plants.Flower(Mesh, Mesh.Pick(petals));
            }
            else
            {
                Plants.GrassTuft(Mesh, 0x8FCB85);
            }
        }

        Mesh.Luxury = 0;
    }
}
