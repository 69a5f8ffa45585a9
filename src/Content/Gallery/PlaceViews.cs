using Tindra.Content.Films;
using Tindra.Content.Landmarks;
using Tindra.Content.Models;
using Tindra.Content.Places;
using Tindra.Content.Scenes;

namespace Tindra.Content.Gallery;

/// <summary>The places as the player sees them once they are open, and their films.</summary>
internal static class PlaceViews
{
    [Template("gallery/home view")]
    private static SceneObject Home() => World().Add(SampleWorld.HomeCamera());

    /// <summary>How every game begins: all but the camp lies asleep.</summary>
    [Template("gallery/first view")]
    private static SceneObject First() => World(1).Add(SampleWorld.HomeCamera());

    /// <summary>Each place, its film, and all that can be done there.</summary>
    [Templates("gallery/")]
    private static IEnumerable<(string, Func<SceneObject>)> Each() => PlaceMap.All.Select(static place => place.Id).SelectMany<int, (string, Func<SceneObject>)>(static place =>
    [
        ($"place {place}", () => View(place)),
        ($"film {place}", () => Film(place)),
        ($"spots {place}", () => SpotTour.Build(place)),
    ]);

    [Template("gallery/arrival")]
    private static SceneObject Arrival()
    {
        // The game would send its latest guest.
        var guest = TravelerModels.Show(Cast.All[3], Stance.Stand);
        (guest.LocalPosition, guest.LocalEuler) = (PlaceMap.Center(3) + ArrivalFilm.Door, new Vector3(0, -60, 0));
        return Film(3, ArrivalFilm.Id).Add(guest);
    }

    /// <summary>From where the player stands when the place is in the middle.</summary>
    private static SceneObject View(int place) => World().Add(SampleWorld.HomeCamera(PlaceMap.Center(place)));

    /// <param name="number">A film of its own; the opening without it.</param>
    private static SceneObject Film(int place, int number = 0)
    {
        var world = World(place, playsAll: false);
        var opened = world.Children[^1];
        var (land, area) = (opened.Get<TravelPlace>()!, opened.GetBelow<TravelArea>()!);
        var film = number > 0 ? land.eventDirectorDictionary[number] : land.startAniDirector ?? area.startAniDirector;
        film!.PlaysOnStart = true;
        if (!film.Film!.Tracks.Any(static track => track.Name == DefsString.TimeLineTrackStr.SubTrack_Camera))
        {
            return world.Add(SampleWorld.HomeCamera(PlaceMap.Center(place)));
        }

        var cameras = land.cameraBox!;
        var eye = cameras.GetBelow<Camera>()!;
        cameras.Active = true;
        eye.Object.Tag = Camera.MainTag;
        return world;
    }

    /// <summary>So many places are open; those that nobody has built yet are missing.</summary>
    /// <param name="upTo">The last open place; otherwise all that are built are open.</param>
    /// <param name="playsAll">The last one lives, too, instead of waiting for its film.</param>
    /// <param name="without">A landmark that has not come.</param>
    public static SceneObject World(int? upTo = null, bool playsAll = true, int without = 0)
    {
        var open = upTo ?? PlaceMap.All[^1].Id;
        var world = new SceneObject("World", new Nights()).Add(CloudShapes.Sea(), CloudShapes.Rim(), Surroundings.All());
        for (var place = 1; place <= PlaceMap.Count; place++)
        {
            var blanket = new SceneObject($"Blanket {place}", new CloudModel(CloudShapes.Blanket(place))) { LocalPosition = PlaceMap.Center(place) };
            if (place > open)
            {
                blanket.Add(DarkLamp.Build(place));
            }
            else
            {
                (blanket.LocalPosition, blanket.LocalScale) = (blanket.LocalPosition + Camerawork.SlidOff.pos, Camerawork.SlidOff.scale);
            }

            world.Add(blanket);
        }

        foreach (var facts in PlaceMap.All.Where(place => place.Id <= open))
        {
            var place = facts.Build();
            place.LocalPosition = place.Get<TravelPlace>()!.startPosition;
            foreach (var motion in place.GetBelow<TravelArea>()!.loopAniDirectorList)
            {
                motion.PlaysOnStart = playsAll || facts.Id != open;
            }

            world.Add(place);
        }

        foreach (var landmark in LandmarkMap.All.Where(landmark => upTo is null && landmark.Id != without))
        {
            world.Add(new LandmarkFrame(landmark).Build());
        }

        return world;
    }

    /// <summary>Shows by night what belongs to the night; here nobody else does.</summary>
    private sealed class Nights : Component
    {
        protected override void OnStarted()
        {
            var time = Scenery.Current.Sky.Float("_DayTime");
            foreach (var light in Object.AllBelow<NightSwitch>())
            {
                light.UpdateDayTime(time);
            }

            Object.GetBelow<RestingWhale>()?.UpdateDayTime(time);

            if (Scenery.Current.Sky.Float("_DayTime") >= 1 && Object.GetBelow<A9_Observatory_ZodiacManager>() is { } stars)
            {
                stars.Object.Children[^1].Active = true;
            }
        }
    }
}
