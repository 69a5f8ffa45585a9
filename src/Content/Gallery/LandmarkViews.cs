/*
 * Offers two templates per landmark: one with it standing in the finished world, one with its film
 * playing.
 */
using Tindra.Content.Landmarks;

namespace Tindra.Content.Gallery;

/// <summary>Each landmark as the player sees it when a row has led there, and the film in which it comes.</summary>
internal static class LandmarkViews
{
    [Templates("gallery/")]
    private static IEnumerable<(string, Func<SceneObject>)> Each() => LandmarkMap.All.SelectMany<Landmark, (string, Func<SceneObject>)>(static landmark =>
    [
        ($"landmark {landmark.Id}", () => View(landmark)),
        ($"landmark film {landmark.Id}", () => Film(landmark)),
    ]);

    private static SceneObject View(Landmark landmark)
    {
        // Looking 25 degrees down from 21.4 in front, the middle of the view passes about 4.9
        // above the landmark's place.
        var eye = SampleWorld.HomeCamera();
        (eye.LocalPosition, eye.LocalEuler) = (landmark.Place + new Vector3(0, 14.9f, -21.4f), new Vector3(25, 0, 0));
        return PlaceViews.World().Add(eye);
    }

    private static SceneObject Film(Landmark landmark)
    {
        // The world leaves this landmark out, because the frame below brings it; otherwise it
        // would be there twice.
        var world = PlaceViews.World(without: landmark.Id);
        var coming = new LandmarkFrame(landmark).Build();
        var shown = coming.Get<LandmarkObject>()!;
        shown.startAniDirector!.PlaysOnStart = true;
        shown.cameraBox!.Active = true;
        // The film's own camera becomes the main one, so no home camera is added here.
        shown.cameraBox.GetBelow<Camera>()!.Object.Tag = Camera.MainTag;
        return world.Add(coming);
    }
}
