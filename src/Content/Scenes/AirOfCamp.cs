using Tindra.Content.Models;

namespace Tindra.Content.Scenes;

/// <summary>What floats around the camp: petals always, and at night fireflies over the grass and lanterns that somebody let go.</summary>
internal static class AirOfCamp
{
    public static readonly Vector3[] Lanterns =
    [
        new(-6.8f, 5.2f, -6), new(-8.8f, 2.4f, -15), new(7.8f, 6.4f, -5), new(8, -1, -17), new(3.2f, 8.6f, 10), new(-2.4f, 10, 4),
        new(10.5f, 7.8f, 18), new(-10.8f, 6.8f, 14), new(6.8f, 10.4f, 20), new(-9.2f, 9.4f, 24), new(2.4f, -6.4f, -19),
    ];

    public static SceneObject Build()
    {
        var night = new SceneObject("Lights") { Active = false };
        night.Add(Air.Fireflies(new Vector3(8.5f, 0.9f, 9)));
        for (var i = 0; i < Lanterns.Length; i++)
        {
            // No two of them keep step.
            var lantern = Air.SkyLantern(Vector3.Zero);
            lantern.Attach(new SinWaveMovement { minRotation = -5, maxRotation = 5, height = 0.9f, cycle = 4.3f + i * 0.7f });
            // Who looks at a traveler from nearby wants no lantern in between.
            night.Add(new SceneObject("Lantern", new MoveByCameraDistance { moveChecker = 9, isMoveByZoom = false }) { LocalPosition = Lanterns[i] }.Add(lantern));
        }

        return new SceneObject("Air").Add(new SceneObject("Night", new NightSwitch { targetObject = night }).Add(night), Air.Petals(new Vector3(8.5f, 1.8f, 9)));
    }
}
