/*
 * Builds the far scenery: a station with its railway and train, a windmill, a whale and a balloon.
 * Each shape is modelled in a Lazy field on first use and kept, so the public methods only wrap
 * the stored models in new scene objects and place them. The sails are a mesh of their own,
 * because they turn while the mill stands still.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Gallery;

/// <summary>What can be seen behind the camp, in a simple form.</summary>
internal static class Backdrop
{
    /// <summary>
    /// Shrinks both the mill in the isle's mesh and the hub that carries the sails. With two
    /// different values the sails would no longer meet the tower.
    /// </summary>
    private const float MillScale = 0.8f;
    private static readonly Lazy<PlaceModel> StationPlace = new(() =>
    {
        var place = new PlaceBuilder(new Land(Outlines.Oval(24, 14, seed: 5, wave: 0.6f), 5, LandColors.Meadow), 5);
        using (place.Put(-4.5f, -1.5f, 180, room: 3))
        {
            Buildings.Station(place.Mesh, 0xFBE9CF, 0xE07F6C);
        }

        foreach (var (degrees, scale, leaves) in ((float, float, Hue)[])[(20, 1, 0xA9D884), (45, 1.2f, 0xF8BBC6), (75, 1, 0xA9D884), (105, 1.15f, 0xA9D884), (140, 1.1f, 0xF8BBC6), (165, 0.9f, 0xA9D884)])
        {
            // The angle picks the spot near the shore and also turns the tree. The placement ends
            // with each round of the loop, so no tree inherits that of the one before.
            var at = place.Land.Edge(degrees, 0.84f);
            using var _ = place.Put(at.X, at.Z, degrees, scale);
            Plants.RoundTree(place.Mesh, leaves);
        }

        place.Meadow(60, 0xFFFFFF, 0xFFE08A);
        return place.Build();
    });

    private static readonly Lazy<Mesh> Rails = new(() =>
    {
        var mesh = new MeshBuilder(5) { Detail = 0.5f };
        using var _ = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale);
        var track = Shapes.Curve(44, [.. ((Vector3[])[new(-34, -1, 30), new(-16, -1, 25), new(-4, -0.5f, 23.5f), new(9, 0, 23.4f), new(18, 0, 24), new(34, 0, 28)]).Select(PlaceBuilder.Model)]);
        Buildings.Track(mesh, track);
        // Trestles stand at steps 6, 9 and on to 27, so the curve needs at least 28 points.
        for (var i = 6; i < 30; i += 3)
        {
            Buildings.Trestle(mesh, track[i], Heading(track, i), 4.5f);
        }

        for (var carriage = 0; carriage < 3; carriage++)
        {
            // The engine is at step 27, the wagons at 25 and 23: the train faces the higher steps,
            // as Heading does.
            var at = 27 - carriage * 2;
            using var wagon = mesh.At(track[at], Heading(track, at));
            switch (carriage)
            {
                case 0: Buildings.Engine(mesh, 0xE9786B, 0x5F7FB0); break;
                case 1: Buildings.Wagon(mesh, 0xF5CB74, 0x5F7FB0); break;
                default: Buildings.Wagon(mesh, 0x8FC7A5, 0x5F7FB0); break;
            }
        }

        return mesh.Build();
    });

    private static readonly Lazy<PlaceModel> MillIsle = new(() =>
    {
        var place = new PlaceBuilder(new Land(Outlines.Oval(7, 6.5f, seed: 8), 8, LandColors.Meadow) { Depth = 5 }, 8);
        using (place.Put(0, 0, 160, MillScale))
        {
            Buildings.Windmill(place.Mesh, 0xE07F6C);
        }

        return place.Build();
    });

    private static readonly Lazy<Mesh> SailMesh = new(() => PlaceBuilder.Prop(Buildings.Sails));

    private static readonly Lazy<Mesh> WhaleMesh = new(() => PlaceBuilder.Prop(mesh => Models.Whale.Build(mesh, 0x7FB2DC, 0xF6F3F2)));

    private static readonly Lazy<Mesh> BalloonMesh = new(() => PlaceBuilder.Prop(mesh => Play.Balloon(mesh, 0xF08E78, 0xFFD25E)));

    public static SceneObject Station()
    {
        var station = StationPlace.Value.Show("Little station");
        station.LocalPosition = PlaceMap.Center(3);
        return new SceneObject("Railway", new MeshModel(Rails.Value)).Add(station);
    }

    public static SceneObject Mill()
    {
        var mill = MillIsle.Value.Show("Breeze mill");
        mill.LocalPosition = new(-6.5f, 1, 25);
        // A round takes 14 seconds, without end. It is linear, or the sails would slow down
        // wherever one round meets the next.
        var sails = new SceneObject("Sails", new MeshModel(SailMesh.Value), new TweenPart("Turn", TweenKind.Rotate) { To = (0, 0, 360), Duration = 14, Ease = Ease.Linear, Loops = -1, AutoPlay = true });
        // Repeats the turn of 160 and the scale that MillIsle gives the windmill, so that SailHub,
        // measured on the unturned model, ends up at the tower.
        return mill.Add(new SceneObject("Hub") { LocalEuler = new(0, 160, 0), LocalScale = new(MillScale) }
            .Add(new SceneObject("Axle") { LocalPosition = Buildings.SailHub * PlaceBuilder.ModelScale }.Add(sails)));
    }

    public static SceneObject Whale() => new("Whale", new MeshModel(WhaleMesh.Value)) { LocalPosition = new(2, 10, 24), LocalEuler = new(0, 112, 0), LocalScale = new(0.75f) };

    public static SceneObject Balloon() => new("Balloon", new MeshModel(BalloonMesh.Value)) { LocalPosition = new(8, 9, 36), LocalScale = new(0.62f) };

    /// <summary>
    /// Degrees about the upright axis, taken from the neighbours on both sides: 0 along Z, 90 along
    /// X, 45 for equal parts of both. At either end the step itself replaces the missing neighbour.
    /// </summary>
    private static float Heading(Vector3[] track, int step)
    {
        var along = track[Math.Min(step + 1, track.Length - 1)] - track[Math.Max(step - 1, 0)];
        return MathF.Atan2(along.X, along.Z) * 180 / MathF.PI;
    }
}
