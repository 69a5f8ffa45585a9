/*
 * Assembles the tea hill as a template: a PlaceFrame around TeaGarden.Model with smoke at the
 * spout, petals and a keeper. The preview is made from the same id and model, so both show one
 * hill.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>A hill that rattles, whistles and pours.</summary>
internal static class TeaPlace
{
    private const int Id = 4;

    [Template("Prefabs/TravelPlace/Place_04_Tea")]
    public static SceneObject Build()
    {
        var garden = new PlaceFrame(Id, "Tea garden", TeaGarden.Model);
        garden.Land.Add(Air.Smoke(TeaGarden.OnPot(GreatTeapot.SpoutTip), 0.9f, perSecond: 1.6f), Air.Petals(new Vector3(7, 3, 6)));
        garden.Keeper("Plim", 21);
        return garden.Build();
    }

    [Template("Prefabs/TravelPlace/Preview/Place_04_Tea_Preview")]
    private static SceneObject Preview() => PlaceFrame.Preview(Id, TeaGarden.Model);
}
