namespace Tindra.Content.Models;

/// <summary>Where water gathers when it rains: on paths, and here and there on the grass.</summary>
public sealed partial class PlaceBuilder
{
    private const int OnGrass = 9;

    /// <summary>Water lies level: the ground may rise or fall by so much across a puddle.</summary>
    private const float Slope = 0.05f;
    private readonly List<Vector3> _dips = [];

    private void Puddles()
    {
        // Numbers of their own: whoever adds a puddle moves no tree.
        var random = new Random(5);
        foreach (var dip in _dips)
        {
            Puddle(dip, 0.28f + random.NextSingle() * 0.08f, 0.075f);
        }

        for (var i = 0; i < OnGrass; i++)
        {
            // The golden angle spreads any number of points evenly.
            var place = Land.Edge(i * 137.5f + random.NextSingle() * 30, 0.3f + 0.55f * i / OnGrass);
            if (IsFree(place, 0.9f))
            {
                Puddle(place, 0.26f + random.NextSingle() * 0.12f, 0.02f);
            }
        }
    }

    private void Puddle(Vector3 place, float size, float lift)
    {
        for (var degrees = 0; degrees < 360; degrees += 60)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            if (MathF.Abs(Land.At(place.X + cos * size * 3, place.Z + sin * size * 2).Y - place.Y) > Slope)
            {
                return;
            }
        }

        using var _ = Mesh.At(place + new Vector3(0, lift, 0), scale: ModelScale);
        Garden.Puddle(Mesh, size);
    }
}
