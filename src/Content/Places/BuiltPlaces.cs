using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Every place that is built, in the order in which they open. The next one is one more line.</summary>
internal static class BuiltPlaces
{
    public static readonly (int Id, string Name, Func<PlaceModel> Model, Func<SceneObject> Build)[] All =
    [
        (1, "Place_01_Camp", static () => LampCamp.Model, CampPlace.Build),
        (2, "Place_02_Meadow", static () => FlowerMeadow.Model, MeadowPlace.Build),
        (3, "Place_03_Station", static () => LittleStation.Model, StationPlace.Build),
        (4, "Place_04_Tea", static () => TeaGarden.Model, TeaPlace.Build),
        (5, "Place_05_Pond", static () => StillPond.Model, PondPlace.Build),
        (6, "Place_06_Bread", static () => BreadField.Model, BreadPlace.Build),
    ];

    [Templates("Prefabs/TravelPlace/")]
    private static IEnumerable<(string, Func<SceneObject>)> Places() => All.Select(static place => (place.Name, place.Build));

    [Templates("Prefabs/TravelPlace/Preview/")]
    private static IEnumerable<(string, Func<SceneObject>)> Previews() =>
        All.Select<(int Id, string Name, Func<PlaceModel> Model, Func<SceneObject> Build), (string, Func<SceneObject>)>(static place => ($"{place.Name}_Preview", () => Preview(place.Id, place.Model)));

    /// <summary>What stands among the clouds while the place is offered. Its lamp is still out.</summary>
    private static SceneObject Preview(int id, Func<PlaceModel> model)
    {
        var preview = new SceneObject("Preview", new TravelAreaPreview { startPosition = PlaceMap.Center(id) });
        // The camp stands already, so there is nothing to see of it beforehand.
        if (id > 1)
        {
            var land = model().Show();
            land.FindBelow(PlaceBuilder.LampLight)!.Active = false;
            preview.Add(land);
        }

        return preview;
    }
}
