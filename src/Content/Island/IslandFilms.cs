/*
 * Gives a place its opening film, in which the ground arrives and settles while the camera draws
 * back. Open makes the camera box, hands it to a WakingFilm together with the object that holds
 * the ground, lets Orchard or Lookout add the tracks, and builds the director last. In both films
 * the ground goes a little too far before it rests at zero, and the first Stars go with that bump.
 */
using Tindra.Content.Films;
using Tindra.Content.Places;

namespace Tindra.Content.Island;

/// <summary>How more island joins the island.</summary>
internal static class IslandFilms
{
    /// <summary>
    /// Has to stay the name that IslandPlaces.Build gives the ground object, since the Move tracks
    /// name their target by it.
    /// </summary>
    private const string Ground = "Ground";

    /// <param name="root">The part, around the middle of its ground.</param>
    /// <param name="whole">Holds the ground.</param>
    public static void Open(IslandPart part, DecoPlaceObject place, SceneObject root, SceneObject whole)
    {
        // Made before the film, which takes the box from the place.
        place.cameraBox = new FilmEye().Box;
        place.cameraBox.Active = false;
        root.Add(place.cameraBox);
        // The length matches the two glides, 5.5 + 5.5 for the Orchard and 6 + 6 for the Lookout,
        // and the last key of each Move. They have to change together.
        var film = new WakingFilm(whole, place.cameraBox, part.Level == 2 ? 11 : 12);
        // A level other than 2 gets the Lookout's film; IslandPlaces.Build does not come here for
        // level 1.
        place.startAniDirector = (part.Level == 2 ? Orchard(film) : Lookout(film)).Build();
        root.Add(place.startAniDirector.Object);
    }

    /// <summary>Somebody behind the hedge pushes. The gap gets smaller, then there is none.</summary>
    private static WakingFilm Orchard(WakingFilm film) => film
        .Glide(0, 5.5, new(new Vector3(13, 8, -19), new Vector3(1, 0.5f, 0), 36), new(new Vector3(6, 9, -21), new Vector3(-1.5f, 0.5f, 0), 35))
        .Glide(5.5, 5.5, new(new Vector3(6, 9, -21), new Vector3(-1.5f, 0.5f, 0), 35), new(new Vector3(-3, 15, -27), new Vector3(-5, 0, 0), 33))
        .Cloud(new Vector3(-1, 2, -3), 3.2f, 0.4, new Vector3(-2, -4, -9), 3)
        .Cloud(new Vector3(3, 2.4f, 3), 3.4f, 0.9, new Vector3(9, 2, 5), 3)
        .Cloud(new Vector3(-3.2f, 2, 4), 2.8f, 1.4, new Vector3(-6, 5, 8), 3)
        .Move(Ground, Channel.LocalPosition, (0, (9f, -3.4f, 2f)), (1, (9f, -3.4f, 2f)), (5.2, (0.7f, 0f, 0f)), (5.7, (-0.12f, 0f, 0f)), (6.3, 0), (11, 0))
        .Move(Ground, Channel.LocalEuler, (0, (0f, 7f, 2f)), (1, (0f, 7f, 2f)), (4.4, (0f, 1f, -0.6f)), (5.7, (0f, 0f, 0.7f)), (6.6, 0), (11, 0))
        .Stars(5.7, new Vector3(-4, 0.6f, -3))
        .Stars(5.9, new Vector3(-4, 0.6f, 3));

    /// <summary>It was below all the time and only had to come up for air.</summary>
    private static WakingFilm Lookout(WakingFilm film) => film
        .Glide(0, 6, new(new Vector3(-12, 5, -17), new Vector3(0, -2, 0), 38), new(new Vector3(-8, 9, -19), new Vector3(0, 0.5f, 1), 36))
        .Glide(6, 6, new(new Vector3(-8, 9, -19), new Vector3(0, 0.5f, 1), 36), new(new Vector3(0, 19, -32), new Vector3(0, 0, 5), 33))
        .Cloud(new Vector3(-4, 0.5f, -1), 3.4f, 1, new Vector3(-9, -3, -4), 3.4)
        .Cloud(new Vector3(4, 0.5f, -1), 3.4f, 1.3, new Vector3(9, -3, -4), 3.4)
        .Cloud(new Vector3(0, 0.8f, 1), 3.2f, 1.7, new Vector3(0, -7, -6), 3.4)
        .Move(Ground, Channel.LocalPosition, (0, (0f, -11f, -6f)), (1.2, (0f, -11f, -6f)), (5.4, (0f, 0.5f, -0.5f)), (6.1, (0f, -0.15f, 0f)), (6.8, 0), (12, 0))
        .Move(Ground, Channel.LocalEuler, (0, (-5f, 0f, 0f)), (1.2, (-5f, 0f, 0f)), (5.4, (2f, 0f, 0f)), (6.8, 0), (12, 0))
        .Stars(6.1, new Vector3(-3, 0.6f, 3.6f))
        .Stars(6.3, new Vector3(3, 0.6f, 3.6f));
}
