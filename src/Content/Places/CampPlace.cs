/*
 * Puts the camp into the game as place 1. The template joins the camp's model with a camera, a
 * walking graph sampled from that model, and one area with the same number.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Where everything begins. It is open from the first moment on.</summary>
internal static class CampPlace
{
    private const int Id = 1;

    // Points of the ground, in world units apart.
    private const float Cell = 0.5f;

    private static readonly Lazy<WalkData> Ground = new(() =>
    {
        // Half the size of the sampled field. It reaches a little beyond the land of 20 by 27.4,
        // and with Cell it gives about 44 by 60 steps.
        var (model, center, reach) = (LampCamp.Model, PlaceMap.Center(Id), new Vector2(11, 15));
        var middle = new Vector2(center.X, center.Z);
        // The graph counts in world units and the model from its own middle, so the center is
        // taken off first. Null marks a point where nobody can walk.
        return WalkData.From(middle - reach, middle + reach, Cell, (x, z) =>
            model.IsWalkable(x - center.X, z - center.Z) ? center.Y + model.Height(x - center.X, z - center.Z) : null);
    });

    [Template("Prefabs/TravelPlace/Place_01_Camp")]
    private static SceneObject Build()
    {
        var marker = new SceneObject("Status") { LocalPosition = new Vector3(0, 3, 8) };
        var area = new TravelArea { withPlace = false, waitTimeForLoopStart = 2, camPreviewInfo = PlaceMap.Preview(Id), _uiPosition = marker };
        var camera = PlaceCameras.Of(Id);
        var place = new TravelPlace { startPosition = PlaceMap.Center(Id), placeCameraData = camera, graphData = Ground.Value, travelAreaDictionary = { [Id] = area } };
        return new SceneObject("Lamp camp", place, camera).Add(LampCamp.Model.Show(), new SceneObject("Area", area).Add(marker));
    }
}
