using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Down from the Star hill on a sledge, and up again in a basket.</summary>
internal static class SnowCrossing
{
    private const int Here = 10, Stars = 9;

    public static SceneObject Build()
    {
        // One steps from the path onto the run.
        var run = Array.ConvertAll(FirstSnow.Run.AsSpan(1).ToArray(), static point => point + new Vector3(0, 0.1f, 0));
        Vector3 top = FirstSnow.OnStarHill(0.655f), landing = FirstSnow.Model.At(1.6f, -6.4f);
        return new SceneObject("Crossing").Add(
            Crossings.Queue(Vehicle.SlideAcross(static mesh => SnowThings.Sledge(mesh, 0x7FB9C9), 6.5f, Stars, Here, [top, .. run, landing]), FirstSnow.OnStarHill(0.60f), FirstSnow.OnStarHill(0.545f)),
            Crossings.Queue(Vehicle.Across(Ways.Basket, 7.5f, Here, Stars, FirstSnow.Model.At(FirstSnow.Lift.X, FirstSnow.Lift.Y), FirstSnow.OnStarHill(FirstSnow.LiftEnd)), FirstSnow.Model.At(4.6f, -5.4f), FirstSnow.Model.At(5.2f, -4.3f)));
    }
}
