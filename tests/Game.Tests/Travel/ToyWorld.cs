using Brambleworks.Actor;
using Tindra.Content.Screens.Travel;

namespace Tindra.Tests;

/// <summary>Places and travelers without looks, under the names that the shipped tables use, and the real screens about them.</summary>
internal static class ToyWorld
{
    [Template("Prefabs/TravelPlace/Place_01_Camp")]
    private static SceneObject Camp() => Place(1);

    [Template("Prefabs/TravelPlace/Place_02_Meadow")]
    private static SceneObject Meadow() => Place(2);

    [Template("Prefabs/TravelPlace/Place_03_Station")]
    private static SceneObject Station() => Place(3);

    [Template("Prefabs/TravelPlace/Place_04_Tea")]
    private static SceneObject Tea() => Place(4);

    [Template("Prefabs/TravelPlace/Place_05_Pond")]
    private static SceneObject Pond() => Place(5);

    [Template("Prefabs/TravelPlace/Place_06_Bread")]
    private static SceneObject Bread() => Place(6);

    [Template("Prefabs/TravelPlace/Preview/Place_01_Camp_Preview")]
    [Template("Prefabs/TravelPlace/Preview/Place_02_Meadow_Preview")]
    private static SceneObject Preview() => new("Preview", new TravelAreaPreview());

    [Template("Prefabs/Traveler/Fenni")]
    [Template("Prefabs/Traveler/Liv")]
    [Template("Prefabs/Traveler/Ulla")]
    [Template("Prefabs/Traveler/Aksel")]
    [Template("Prefabs/Traveler/Orvo")]
    [Template("Prefabs/Traveler/Nynna")]
    [Template("Prefabs/Traveler/Eira")]
    [Template("Prefabs/Traveler/Isak")]
    [Template("Prefabs/Traveler/Berit")]
    [Template("Prefabs/Traveler/Folke")]
    [Template("Prefabs/Traveler/Raimo")]
    [Template("Prefabs/Traveler/Edvin")]
    [Template("Prefabs/Traveler/Signe")]
    [Template("Prefabs/Traveler/Jonna")]
    [Template("Prefabs/Traveler/Tibor")]
    [Template("Prefabs/Traveler/Alrik")]
    private static SceneObject Traveler() => new("Traveler", new BaseActor());

    [Template("prefabs/ui/menu/TravelAreaOpenPopupUI")]
    private static SceneObject Offer() => AreaOffer.Offer();

    [Template("prefabs/ui/menu/TravelerUI")]
    private static SceneObject Tickets() => TicketWindow.Build();

    private static SceneObject Place(int id)
    {
        var area = new TravelArea { startPosition = new Vector3(0, id, 0), withPlace = id > 1, waitTimeForLoopStart = 1 };
        return new SceneObject("Place", new TravelPlace { startPosition = new Vector3(30 * id, 0, 0), travelAreaDictionary = { [id] = area } }).Add(new SceneObject("Area", area));
    }
}
