using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Gallery;

/// <summary>The places as the player sees them once they are open, and their films.</summary>
internal static class PlaceViews
{
    private static readonly Func<SceneObject>[] Places = [CampPlace.Build, MeadowPlace.Build, StationPlace.Build, TeaPlace.Build, PondPlace.Build, BreadPlace.Build];

    [Template("gallery/home view")]
    private static SceneObject Home() => World(Places.Length).Add(SampleWorld.HomeCamera());

    [Template("gallery/place 1")]
    private static SceneObject One() => View(1);

    [Template("gallery/place 2")]
    private static SceneObject Two() => View(2);

    [Template("gallery/place 3")]
    private static SceneObject Three() => View(3);

    [Template("gallery/place 4")]
    private static SceneObject Four() => View(4);

    [Template("gallery/place 5")]
    private static SceneObject Five() => View(5);

    [Template("gallery/place 6")]
    private static SceneObject Six() => View(6);

    [Template("gallery/film 1")]
    private static SceneObject FilmOne() => Film(1);

    [Template("gallery/film 2")]
    private static SceneObject FilmTwo() => Film(2);

    [Template("gallery/film 3")]
    private static SceneObject FilmThree() => Film(3);

    [Template("gallery/film 4")]
    private static SceneObject FilmFour() => Film(4);

    [Template("gallery/film 5")]
    private static SceneObject FilmFive() => Film(5);

    [Template("gallery/film 6")]
    private static SceneObject FilmSix() => Film(6);

    /// <summary>From where the player stands when the place is in the middle.</summary>
    private static SceneObject View(int place) => World(Places.Length).Add(Eye(PlaceMap.Center(place) + new Vector3(0, 34, -55)));

    private static SceneObject Film(int place)
    {
        var world = World(place, playsAll: false);
        var opened = world.Children[^1];
        var (film, cameras) = (opened.Get<TravelPlace>()!.startAniDirector, opened.Get<TravelPlace>()!.cameraBox);
        (film ?? opened.GetBelow<TravelArea>()!.startAniDirector)!.PlaysOnStart = true;
        if (cameras is null || cameras.GetBelow<Camera>() is not { } eye)
        {
            return world.Add(Eye(PlaceMap.Center(place) + new Vector3(0, 34, -55)));
        }

        cameras.Active = true;
        eye.Object.Tag = Camera.MainTag;
        return world;
    }

    private static SceneObject Eye(Vector3 place) => new("Camera", new Camera { FieldOfView = 33 }) { Tag = Camera.MainTag, LocalPosition = place, LocalEuler = PlaceCameras.Down };

    /// <summary>So many places are open; those that nobody has built yet are missing.</summary>
    /// <param name="playsAll">The last one lives, too, instead of waiting for its film.</param>
    private static SceneObject World(int open, bool playsAll = true)
    {
        var world = new SceneObject("World").Add(CloudShapes.Sea(), CloudShapes.Rim(), Surroundings.All());
        for (var place = 1; place <= PlaceMap.Count; place++)
        {
            if (place > open)
            {
                world.Add(new SceneObject($"Blanket {place}", new CloudModel(CloudShapes.Blanket(place))) { LocalPosition = PlaceMap.Center(place) });
            }
        }

        foreach (var build in Places.AsSpan(0, open))
        {
            var place = build();
            place.LocalPosition = place.Get<TravelPlace>()!.startPosition;
            foreach (var motion in place.GetBelow<TravelArea>()!.loopAniDirectorList)
            {
                motion.PlaysOnStart = playsAll || build != Places[open - 1];
            }

            world.Add(place);
        }

        return world;
    }
}
