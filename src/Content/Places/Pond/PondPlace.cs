/*
 * Describes the pond for the map of places and builds its scene with steam, a drifting cloud, a
 * floating tray and the opening film. Build makes the steam first, because the model's land
 * carries it and the film switches it on. Visits and Film both move the tray by offsets from its
 * resting place, and both treat 0 as that place, so the film can hand over to the loop.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Warm water with nothing to do.</summary>
internal static class PondPlace
{
    public static readonly PlaceFacts Facts = new(5, "Still pond", "Place_05_Pond", new(-32, -1, 66), 20, 18, 13)
    {
        CameraReach = new(33, 0, 33, 70),
        Sounds = new(PondSounds.Always, PondSounds.Day, PondSounds.Night),
        Model = static () => StillPond.Model,
        Build = Build,
    };

    private const string Cloud = "Small cloud";

    /// <summary>Seconds of the film, and when all steam is in the water.</summary>
    private const double Length = 12, Gathered = 7;

    private static SceneObject Build()
    {
        var pond = new PlaceFrame(Facts);
        var steam = new SceneObject("Steam").Add(
            Air.Smoke(StillPond.OnWater(2, 0, 0), 1.5f, "FFFFFF", 2), Air.Smoke(StillPond.OnWater(1, 200, 0.7f), 1.2f, "FFFFFF"), Air.Smoke(StillPond.OnWater(0, 300, 0.7f), 1.1f, "FFFFFF"));
        // The cloud sits in a holder of its own, so the loop below can move it around 0. To shift
        // its whole path, move the holder.
        pond.Land.Add(steam, new SceneObject("Sky of its own") { LocalPosition = new Vector3(0.6f, 7.2f, 4) }.Add(new SceneObject(Cloud, new CloudModel(CloudShapes.Mist(1.25f, 5)))));
        pond.Opens(Film(pond, steam));
        pond.Keeper("Dip", 25);
        pond.Goes(Visits());
        pond.Goes(new NodeClip(37, loops: true).Move(Cloud, Channel.LocalPosition, (0, 0), (9, (1.1f, 0.2f, 0f)), (27, (-1.3f, -0.1f, 0.2f)), (37, 0)));
        pond.Lives(PondLife.Build());
        return pond.Build();
    }

    /// <summary>The tray floats along the shore and waits a little at each guest.</summary>
    private static NodeClip Visits()
    {
        var round = new NodeClip(96, loops: true);
        (double Time, float Degrees)[] stops = [(0, StillPond.TrayFrom), (8, StillPond.TrayFrom), (22, 240), (30, 240), (42, 216), (50, 216), (64, 244), (72, 268), (80, 268), (92, StillPond.TrayFrom), (96, StillPond.TrayFrom)];
        var rest = StillPond.OnWater(0, StillPond.TrayFrom, StillPond.TrayReach);
        var places = new List<(double, Amount)>();
        // Ten legs with three keys each. A leg leaves out its end, which is the start of the next,
        // so no time comes twice. From 240 to 216 degrees the keys are 240 at 30 seconds, 232 at
        // 34 and 224 at 38. Equal degrees at both ends make a stop.
        for (var i = 0; i + 1 < stops.Length; i++)
        {
            // Along the round, not straight across.
            for (var part = 0; part < 3; part++)
            {
                places.Add((double.Lerp(stops[i].Time, stops[i + 1].Time, part / 3.0), Way(float.Lerp(stops[i].Degrees, stops[i + 1].Degrees, part / 3f))));
            }
        }

        // The last leg has no next one to supply its end, so the key that closes the loop is added
        // here.
        places.Add((96, Way(StillPond.TrayFrom)));
        return round.Move(StillPond.Tray, Channel.LocalPosition, [.. places]).Move(StillPond.Tray, Channel.LocalEuler, (0, 0), (42, (0f, 160f, 0f)), (50, (0f, 170f, 0f)), (96, 0));

        // Taking off the resting point makes the key 0 at TrayFrom, where the loop begins and
        // ends.
        Vector3 Way(float degrees) => StillPond.OnWater(0, degrees, StillPond.TrayReach) - rest;
    }

    /// <summary>The steam gathers itself and goes home into the pond. The water is warm, as if somebody had just got out.</summary>
    private static WakingFilm Film(PlaceFrame pond, SceneObject steam)
    {
        View low = new(new Vector3(-10, 8, -23), new Vector3(0.2f, 1.5f, 0), 34), over = new(new Vector3(-7, 12, -23), new Vector3(0.6f, 1, 0), 34);
        // The goal lies 2 below the water of the top basin, so the heaps sink out of sight.
        var (home, film) = (StillPond.OnWater(2, 0, 0) - new Vector3(0, 2, 0), new WakingFilm(pond, Length));
        film.Glide(0, 7.5, low, over).Glide(7.5, 4.5, over, new View(new Vector3(-1.4f, 12.8f, -16), new Vector3(1, 1.4f, 0.6f), 33));
        (float X, float Y, float Z, float Size, double At)[] heaps =
            [(-6.5f, 2.2f, -3.5f, 2.65f, 0.7), (6.3f, 2.2f, -3.4f, 2.65f, 0.4), (0, 2.4f, -5.2f, 2.65f, 1.1), (-7.2f, 2.8f, 2.2f, 2.6f, 1.7), (7.2f, 2.8f, 2.2f, 2.6f, 2.2), (-2.8f, 3.4f, 0, 2.5f, 2.9), (3.4f, 3.4f, 0.2f, 2.5f, 3.5), (0.6f, 4.4f, 3.6f, 2.8f, 4.3)];
        foreach (var (x, y, z, size, at) in heaps)
        {
            var place = new Vector3(x, y, z);
            // The way is home minus the start, so all heaps meet in one point. The last leaves at
            // 4.3 and takes 2.8 seconds, which ends at 7.1, about when the steam is switched on.
            film.Cloud(place, size, at, home - place, 2.8, 0.2f);
        }

        film.Add(new ActiveTrack("Steam", steam).On(Gathered, Length - Gathered));
        // Elsewhere the pond has steamed for long. Here it begins.
        var begins = new FilmTrack("First steam");
        foreach (var smoke in steam.Children)
        {
            // Clears the particles at the moment the steam appears, so it rises from nothing. Each
            // child of steam must have Particles, or this fails while the film is being built.
            begins.Call(Gathered, smoke.Get<Particles>()!.Clear);
        }

        return film
            .Add(begins)
            .Unfold(StillPond.Towels, 5.2)
            .Grow(StillPond.Buckets, 6.2)
            .Move(StillPond.Tray, Channel.LocalPosition, (0, (2.8f, 0f, 0.5f)), (4.5, (2.8f, 0f, 0.5f)), (9.5, 0))
            .Light(9.2, StillPond.OnWater(2, 0, 0));
    }
}
