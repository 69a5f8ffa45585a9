/*
 * Describes the snow place and puts it together on demand. Facts carries Build as a delegate;
 * Build makes one PlaceFrame, gives it the opening film, weather and smoke, then the nodes from
 * SnowLife and SnowCrossing, and returns what the frame builds. Film and Forgets time their steps
 * from the constants Leaves, Falls, Wide and Length, so moving one of these shifts the steps that
 * hang on it.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Always the first morning of winter.</summary>
internal static class SnowPlace
{
    /// <summary>
    /// Model is a lambda and Build a method group, so neither runs while this field is set, and
    /// Build can read the finished Facts.
    /// </summary>
    public static readonly PlaceFacts Facts = new(10, "First snow", "Place_10_Snow", new(-32, 4, 124), 20, 18, 13)
    {
        CameraReach = new(33, 0, 33, 138),
        HasSnow = true,
        Sounds = new(SnowSounds.Always, SnowSounds.Day, SnowSounds.Night),
        Model = static () => FirstSnow.Model,
        Build = Build,
    };

    /// <summary>Moments of the film: the clouds go, what they forgot comes down, and the view widens.</summary>
    private const double Leaves = 1.4, Falls = 5, Wide = 8.4, Length = 13.5;

    private static SceneObject Build()
    {
        var snow = new PlaceFrame(Facts) { NightAir = Air.Glitter(new Vector3(8.5f, 0.5f, 6.5f)) };
        snow.Opens(Film(snow));
        snow.Keeper("Norr", 19);
        snow.Swings(FirstSnow.Scarves, 4.3f, 7);
        var flakes = Air.Snow(new Vector3(9, 4.5f, 7.5f));
        flakes.LocalPosition = new Vector3(0, 5, -0.5f);
        snow.AreaRoot.Add(flakes, Air.Smoke(Chimney, 0.5f));
        // The film grows the part named Bear, while RestlessBear gets its parent to move, so the
        // two work on different objects. Without a part of that name this line throws.
        snow.Lives(SnowLife.Build(snow.Land.FindBelow(FirstSnow.Bear)!.Parent!));
        snow.Lives(SnowCrossing.Build());
        return snow.Build();
    }

    /// <summary>
    /// The offset is scaled first and then turned with the hut, so the smoke follows when HutTurn
    /// or the hut's place changes.
    /// </summary>
    private static Vector3 Chimney => FirstSnow.Model.Land.At(FirstSnow.Hut.X, FirstSnow.Hut.Z) + Vector3.Transform(new Vector3(0.48f, 1.85f, -0.3f) * 1.18f * PlaceBuilder.ModelScale, Turn.Euler(0, FirstSnow.HutTurn, 0));

    /// <summary>The clouds leave and forget a little of themselves. It turns out to be snow.</summary>
    private static WakingFilm Film(PlaceFrame snow)
    {
        // Wide is the seam of the two glides: 0 to 8.4, then the remaining 13.5 - 8.4 = 5.1
        // seconds. As hut and wide differ, the picture cuts there.
        View peaks = new(new Vector3(-5, 3.4f, -15), new Vector3(-1, 4.6f, 4), 36), hut = new(new Vector3(-1.5f, 5.6f, -15.5f), new Vector3(-2.6f, 2.4f, 1), 34);
        View wide = new(new Vector3(1, 13.5f, -36), new Vector3(0, 3.4f, 0.5f), 34), last = new(new Vector3(0.3f, 13.5f, -31), new Vector3(0.1f, 3.6f, 0.5f), 33);
        var film = new WakingFilm(snow, Length)
            .Glide(0, Wide, peaks, hut)
            .Glide(Wide, Length - Wide, wide, last)
            .With(Falling(), Falls - 1)
            .Light(Length - 3, FirstSnow.Model.Parts[PlaceBuilder.LampLight].Place);
        // Large ones first, from the front to the back.
        foreach (var (place, size, after, away) in ((Vector3, float, double, Vector3)[])[
            (new(-4, 1.6f, -6.2f), 3, 0, new(-9, 1, -4)), (new(2.4f, 1.6f, -6), 3, 0.3, new(8, 0, -5)), (new(-0.6f, 2.2f, -2.4f), 3, 0.7, new(-2, 8, -3)), (new(6.4f, 2.4f, -1.6f), 3, 0.9, new(10, 2, -1)),
            (new(-7.4f, 2.6f, 0), 3, 1.2, new(-10, 3, 0)), (new(-4.5f, 6, 4.6f), 3.2f, 1.7, new(-9, 6, 3)), (new(4.6f, 6, 4.4f), 3.2f, 2.1, new(9, 6, 3)), (new(0, 8, 4.6f), 3.3f, 2.5, new(1, 9, 4))])
        {
            // Starts run from 1.4 to 1.4 + 2.5 = 3.9, ahead of the first sinking cloud at 5.
            film.Cloud(place, size, Leaves + after, away, 2.8);
        }

        // What is left sinks down, and lies there as snow.
        Forgets(film, FirstSnow.HutSnow, FirstSnow.Hut + new Vector3(0, 5.2f, 0), 1.1f, Falls, 2.4f);
        Forgets(film, FirstSnow.Drift, FirstSnow.DeepSnow + new Vector3(0, 3.6f, 0), 1, Falls + 2.9, 3);
        Forgets(film, FirstSnow.Bear, new Vector3(FirstSnow.BearPlaces[0].X, 4.2f, FirstSnow.BearPlaces[0].Y), 0.85f, Falls + 3.7, 3.2f);
        return film;
    }

    /// <summary>
    /// The part starts to grow 0.9 after its cloud sets out, so the cloud still hides the
    /// beginning. The bear's cloud starts at 5 + 3.7 = 8.7 and the bear grows from 9.6, after the
    /// cut at 8.4.
    /// </summary>
    private static void Forgets(WakingFilm film, string part, Vector3 from, float size, double at, float deep) =>
        film.Cloud(from, size, at, new Vector3(0, -deep, 0), 1.7, 0.7f).Grow(part, at + 0.9, 1);

    /// <summary>A whole winter in a few seconds.</summary>
    private static SceneObject Falling()
    {
        var flakes = Air.Snow(new Vector3(8, 1, 6), 160);
        flakes.LocalPosition = new Vector3(-1, 8, -3);
        var falls = flakes.Get<Particles>()!;
        (falls.Rate, falls.Life, falls.Speed, falls.HeadStart) = (36, (3.5f, 4.5f), (1.4f, 2.2f), 0);
        return flakes;
    }
}
