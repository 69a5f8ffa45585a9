using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>All places, in the order in which they open. A place is a folder and a line here.</summary>
internal static class PlaceMap
{
    public static readonly PlaceFacts[] All =
    [
        CampPlace.Facts,
        MeadowPlace.Facts,
        StationPlace.Facts,
        TeaPlace.Facts,
        PondPlace.Facts,
        BreadPlace.Facts,
        PierPlace.Facts,
        WheelPlace.Facts,
        StarPlace.Facts,
        SnowPlace.Facts,
        TreePlace.Facts,
        ShorePlace.Facts,
    ];

    public static int Count => All.Length;

    /// <param name="place">From 1 on.</param>
    public static PlaceFacts Of(int place) => All[place - 1];

    /// <inheritdoc cref="PlaceFacts.Center"/>
    public static Vector3 Center(int place) => Of(place).Center;

    /// <summary>From where menus look at a place.</summary>
    public static CamPreviewInfo Preview(int place) => new(Center(place) + PlaceCameras.Home.baseInfo.pos, PlaceCameras.Down, 40);

    [Templates("Prefabs/TravelPlace/")]
    private static IEnumerable<(string, Func<SceneObject>)> Places() => All.Select(static place => (place.Template, place.Build));

    [Templates("Prefabs/TravelPlace/Preview/")]
    private static IEnumerable<(string, Func<SceneObject>)> Previews() => All.Select<PlaceFacts, (string, Func<SceneObject>)>(static place => ($"{place.Template}_Preview", () => Preview(place)));

    /// <summary>What stands among the clouds while the place is offered. Its lamp is still out.</summary>
    private static SceneObject Preview(PlaceFacts place)
    {
        var preview = new SceneObject("Preview", new TravelAreaPreview { startPosition = place.Center });
        // The camp stands already, so there is nothing to see of it beforehand.
        if (place.Id > 1)
        {
            var land = place.Model().Show();
            land.FindBelow(PlaceBuilder.LampLight)!.Active = false;
            preview.Add(land);
        }

        return preview;
    }
}
