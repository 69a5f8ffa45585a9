/*
 * Offers the Bread field as two templates, the place with its keeper and a preview; both use
 * BreadField.Model, so the land is built only once.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Wheat, half an hour, and warm bread.</summary>
internal static class BreadPlace
{
    private const int Id = 6;

    [Template("Prefabs/TravelPlace/Place_06_Bread")]
    public static SceneObject Build()
    {
        var field = new PlaceFrame(Id, "Bread field", BreadField.Model);
        field.Keeper("Bit", 13);
        return field.Build();
    }

    [Template("Prefabs/TravelPlace/Preview/Place_06_Bread_Preview")]
    private static SceneObject Preview() => PlaceFrame.Preview(Id, BreadField.Model);
}
