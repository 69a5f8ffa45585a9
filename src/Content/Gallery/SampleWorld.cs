/*
 * Builds a fixed scene of the camp in sun or in rain. Build puts weather, camera, clouds and
 * backdrops under one root, seats the people of the table in the camp, and adds one group for the
 * night and one for the day. From then on two components do the work: Weather writes the rain into
 * the shared sky, and ByNight reads the hour from that sky and switches its group.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;
using Tindra.Content.Scenes;

namespace Tindra.Content.Gallery;

/// <summary>The Lamp camp with sixteen travelers, as a still life: to look at the light, and to measure what drawing costs.</summary>
public static class SampleWorld
{
    /// <summary>Who stands where: id, stance, x and z in the camp, where to, and how high the seat is.</summary>
    private static readonly (int Id, Stance Stance, float X, float Z, float Turn, float Seat)[] People =
    [
        (1, Stance.Sit, -2.3f, 2.3f, 100, 0.44f), (5002, Stance.Sit, 0.3f, 4.3f, 184, 0.44f), (6, Stance.Sit, 2.1f, 2.7f, 250, 0.44f),
        (10005, Stance.Sit with { RightArm = 50 }, -4.5f, -5.7f, 205, 0.38f), (8, Stance.Wave, -6.4f, -7.0f, 150, -1.0f), (2, Stance.Hold, 2.7f, -6.9f, 118, 0),
        (7, Stance.Sit, 7.2f, 5.0f, 200, 0.62f), (3, Stance.Hold, 4.6f, 3.6f, 214, 0), (5, Stance.Wave, -5.2f, 6.6f, 160, 0), (4, Stance.Wave, 1.0f, -10.2f, 176, 0),
        (5001, Stance.Walk, 2.6f, 7.6f, 205, 0), (5003, Stance.Walk, -1.9f, -3.9f, 60, 0), (10, Stance.Hold, 3.4f, -3.4f, 170, 0), (14, Stance.Hold, -2.2f, 8.4f, 165, 0),
        (9, Stance.Stand, 5.0f, -0.9f, 230, 0), (11, Stance.Hold, -8.0f, -1.4f, 140, 0),
    ];

    [Template("gallery/camp")]
    public static SceneObject Sunny() => Build(rain: false);

    [Template("gallery/camp in rain")]
    public static SceneObject Rainy() => Build(rain: true);

    /// <summary>The player's first view.</summary>
    /// <param name="moved">From there to another place.</param>
    public static SceneObject HomeCamera(Vector3 moved = default)
    {
        // Position, turn and field of view come from the home camera of the places; only the
        // position is shifted by moved, which is zero if left out.
        var home = PlaceCameras.Home.baseInfo;
        return new("Camera", new Camera { FieldOfView = home.fov }) { Tag = Camera.MainTag, LocalPosition = home.pos + moved, LocalEuler = home.rot };
    }

    private static SceneObject Build(bool rain)
    {
        var world = new SceneObject("Camp", new Weather(rain)).Add(HomeCamera(), CloudShapes.Sea(), CloudShapes.Rim());
        var camp = LampCamp.Model.Show("Lamp camp");
        camp.LocalPosition = PlaceMap.Center(1);
        foreach (var (id, stance, x, z, turn, seat) in People)
        {
            // Each id in the table has to be known to Cast, which also has the looks for rain.
            var traveler = TravelerModels.Show(rain ? Cast.ForRain(id) : Cast.All[id], stance);
            // The land gives the height at x and z, and the seat is added to it: traveler 1 sits
            // 0.44 above the ground, while traveler 8 with -1 is one unit below it.
            traveler.LocalPosition = LampCamp.Model.Land.At(x, z) + new Vector3(0, seat, 0);
            traveler.LocalEuler = new(0, turn, 0);
            camp.Add(traveler);
        }

        world.Add(camp, Backdrop.Station(), Backdrop.Mill(), Backdrop.Whale(), Backdrop.Balloon());
        // Place 1 is missing because the camp itself stands there; place 3 gets no blanket either.
        foreach (var place in (ReadOnlySpan<int>)[2, 4, 5, 6, 7, 8, 9, 10, 11, 12])
        {
            world.Add(new SceneObject($"Clouds {place}", new CloudModel(CloudShapes.Blanket(place))) { LocalPosition = PlaceMap.Center(place) });
        }

        var night = new SceneObject("Night", new ByNight(true)).Add(Air.Fireflies(new(8.5f, 0.9f, 9)));
        foreach (var place in AirOfCamp.Lanterns)
        {
            night.Add(Air.SkyLantern(place));
        }

        // Rain leaves the day group without petals; the fireflies and lanterns of the night come
        // in both weathers.
        var day = new SceneObject("Day", new ByNight(false)).Add(rain ? null : Air.Petals(new(8.5f, 1.8f, 9)));
        return world.Add(night, day);
    }

    /// <summary>Its children are there at night, or by day.</summary>
    private sealed class ByNight(bool night) : Component
    {
        protected override void OnUpdate()
        {
            // The comparison with 0.7 comes first, then the one with night. At 0.8 the night group
            // shows and the day group hides; at 0.5, or at exactly 0.7, it is the other way round.
            var now = Scenery.Current.Sky.Float("_DayTime") > 0.7f == night;
            for (var i = 0; i < Object.Children.Count; i++)
            {
                Object.Children[i].Active = now;
            }
        }
    }

    /// <summary>Sets the weather while it is shown.</summary>
    private sealed class Weather(bool rain) : Component
    {
        protected override void OnEnabled() => Scenery.Current.Sky.Set("_RainLerpRate", rain ? 1f : 0);

        /// <summary>
        /// The sky is shared beyond this scene, so the rain has to be taken back, or it would go on
        /// after the scene is gone.
        /// </summary>
        protected override void OnDisabled() => Scenery.Current.Sky.Set("_RainLerpRate", 0f);
    }
}
