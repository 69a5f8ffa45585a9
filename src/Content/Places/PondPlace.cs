/*
 * Puts StillPond's shared model into a frame, for the place and for its preview; the place also
 * gets smoke over each basin, a small cloud and its keeper before the frame is built.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Warm water with nothing to do.</summary>
internal static class PondPlace
{
    private const int Id = 5;

    [Template("Prefabs/TravelPlace/Place_05_Pond")]
    public static SceneObject Build()
    {
        var pond = new PlaceFrame(Id, "Still pond", StillPond.Model);
        pond.Land.Add(Air.Smoke(StillPond.OnWater(2, 0, 0), 1.5f, perSecond: 2), Air.Smoke(StillPond.OnWater(1, 200, 0.6f), 1.2f), Air.Smoke(StillPond.OnWater(0, 300, 0.7f), 1.1f));
        pond.Land.Add(new SceneObject("Small cloud", new CloudModel(CloudShapes.Mist(1.25f, 5))) { LocalPosition = new(0.6f, 7.2f, 4) });
        // The same name as in StillPond.Rest; change both together.
        pond.Keeper("Dip", 25);
        return pond.Build();
    }

    [Template("Prefabs/TravelPlace/Preview/Place_05_Pond_Preview")]
    private static SceneObject Preview() => PlaceFrame.Preview(Id, StillPond.Model);
}
