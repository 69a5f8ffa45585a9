/*
 * Supplies bare scene objects for places, previews and travelers. Each method pairs the names from
 * the real content tables with functions that build a new object at every call, and the attribute
 * above it holds the path those names belong to.
 */
using Brambleworks.Actor;
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Tests;

/// <summary>Places and travelers without looks, under the names of the real ones.</summary>
internal static class ToyWorld
{
    [Templates("Prefabs/TravelPlace/")]
    private static IEnumerable<(string, Func<SceneObject>)> Places() => PlaceMap.All.Select<PlaceFacts, (string, Func<SceneObject>)>(static place => (place.Template, () => Place(place.Id)));

    [Templates("Prefabs/TravelPlace/Preview/")]
    private static IEnumerable<(string, Func<SceneObject>)> Previews() =>
        PlaceMap.All.Select<PlaceFacts, (string, Func<SceneObject>)>(static place => ($"{place.Template}_Preview", static () => new SceneObject("Preview", new TravelAreaPreview())));

    [Templates("Prefabs/Traveler/")]
    private static IEnumerable<(string, Func<SceneObject>)> Travelers() =>
        Cast.All.Values.Select<TravelerLook, (string, Func<SceneObject>)>(static look => (look.Name, static () => new SceneObject("Traveler", new BaseActor())));

    /// <summary>
    /// The same area goes into the dictionary and below the place, so both lead to one object.
    /// Place 2 stands at x 60 with its area at height 2; area 1 alone has withPlace false.
    /// </summary>
    private static SceneObject Place(int id)
    {
        var area = new TravelArea { startPosition = new Vector3(0, id, 0), withPlace = id > 1, waitTimeForLoopStart = 1 };
        return new SceneObject("Place", new TravelPlace { startPosition = new Vector3(30 * id, 0, 0), travelAreaDictionary = { [id] = area } }).Add(new SceneObject("Area", area));
    }
}
