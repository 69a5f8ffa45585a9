/*
 * Shows 16 things or activities on a meadow, each with a traveler using its spot. Build draws all
 * things into one mesh and creates the spots at the same points. Once the scene starts, Guests
 * brings a traveler for each spot and asks the spot to begin its action. The index in Shelf ties
 * thing, spot and traveler together throughout.
 */
using Brambleworks.Interaction;
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Gallery;

/// <summary>Things that travelers use, each with somebody on its spot: to see whether they fit together.</summary>
internal static class SpotShelf
{
    private const float Apart = 3.4f;
    private const int Columns = 4;

    /// <summary>
    /// Some spots need no thing, so their action draws nothing. The 200 passed to most spots is the
    /// same turn that Build gives the things; both have to change together.
    /// </summary>
    private static readonly (int Traveler, Action<MeshBuilder> Thing, Func<Vector3, BaseSpot> Spot)[] Shelf =
    [
        (5, static mesh => Furniture.Bench(mesh, 0x9FCFB0), static at => Spots.Bench(at, 200)),
        (1, static mesh => Furniture.Stool(mesh, 0xF08E78), static at => Spots.Stool(at, 200, Spots.Do(UpperBodyAction.Eating, 60))),
        (6, static mesh => Play.Hammock(mesh, 0x7FB9C9), static at => Spots.Hammock(at, 200)),
        (9, static mesh => Play.Swing(mesh, 0x8FC7A5), static at => Spots.Swing(at, 200)),
        (12, static mesh => Play.Telescope(mesh, 0x7A93C4), static at => Spots.Telescope(at, 200)),
        (2, static mesh => Garden.FlowerBed(mesh, 0xFFB3C0, 0xFFFFFF), static at => Spots.FlowerBed(at, 200)),
        (3, static mesh => Furniture.TeaTable(mesh, 0xF8BBC6), static at => Spots.TeaTable(at)),
        (5002, static mesh => Camp.CampFire(mesh), static at => Spots.Kettle(at, 200)),
        (7, static mesh => Garden.Pond(mesh, 0.7f, 0.5f), static at => Spots.Shore(at + new Vector3(0, 0, -1.5f), at)),
        (8, static mesh => Garden.Pond(mesh, 0.7f, 0.5f), static at => Spots.Splash(at + new Vector3(1.6f, 0, 0), at)),
        (13, static _ => { }, static at => Spots.QuietPlace(at, 200)),
        (10, static _ => { }, static at => Spots.Sweep(at, 200)),
        (11, static _ => { }, static at => Spots.Dig(at, 200)),
        (14, static _ => { }, static at => Spots.Music(at, 200)),
        (5003, static _ => { }, static at => Spots.Dance(at, 200)),
        (5004, static mesh => Lights.LampPost(mesh), static at => Spots.Lamp(at, 200)),
    ];

    [Template("gallery/spots")]
    private static SceneObject Build()
    {
        var (mesh, spots) = (new MeshBuilder { Detail = 0.5f }, new BaseSpot[Shelf.Length]);
        new Land(Outlines.Box(Columns * Apart + 3, Shelf.Length / Columns * Apart + 3), 2, LandColors.Meadow) { Depth = 4 }.Build(mesh);
        for (var i = 0; i < Shelf.Length; i++)
        {
            // Columns and rows are 3.4 apart around the middle, from -5.1 to 5.1. The 1.5 centers
            // exactly four rows, so a 17th entry would need another value here.
            var at = new Vector3((i % Columns - (Columns - 1) / 2f) * Apart, 0, (1.5f - i / Columns) * Apart);
            // Disposed at the end of each round, which takes the placement back before the next
            // thing is drawn.
            using var _ = mesh.At(at, 200, PlaceBuilder.ModelScale);
            Shelf[i].Thing(mesh);
            spots[i] = Shelf[i].Spot(at);
        }

        // Guests and the scene get the same spots. The managers have to be in the scene too, since
        // StrollingWorld.Bring takes the traveler's data, model and clothes from them.
        return new SceneObject("Shelf", new MeshModel(mesh.Build()), new Guests(spots)).Add(Eye(), StrollingWorld.Managers(), Spots.In(1, spots));
    }

    private static SceneObject Eye()
    {
        var eye = new SceneObject("Camera", new Camera { FieldOfView = 24 }) { Tag = Camera.MainTag, LocalEuler = new(30, 0, 0) };
        // Steps back 40 units from a point just above the middle. Forward depends on the turn, so
        // LocalEuler has to be set before.
        eye.LocalPosition = new Vector3(0, 0.8f, 0) - eye.Forward * 40;
        return eye;
    }

    private sealed class Guests(BaseSpot[] spots) : Component
    {
        protected override void OnStarted()
        {
            for (var i = 0; i < spots.Length; i++)
            {
                // A controller with several seats gives its first one. Anything else has to be an
                // ActionSpot itself, or the cast throws.
                var spot = spots[i] is DynamicSpotController { spots: [var seat, ..] } ? seat : (ActionSpot)spots[i];
                var actor = StrollingWorld.Bring(Shelf[i].Traveler, Object);
                // The traveler is put in place and into the posture of the spot before the action
                // is requested.
                actor.Object.Place(spot.Object.Position, spot.Object.Rotation);
                actor.UpdateLowerState(spot.state);
                spot.RequestAction(actor);
            }
        }
    }
}
