using Tindra.Content.Films;
using Tindra.Content.Models;
using Tindra.Content.Sounds;

namespace Tindra.Content.Places;

/// <summary>
/// The film of the last place, and the end of a long way. The clouds go out like a tide, night falls, and one small light comes up from the camp. When the oldest lamp burns, the
/// other eleven answer, one after the other, back to where it began.
/// </summary>
internal static class LastLamp
{
    /// <summary>Moments: the tide goes, a spark is on its way, the lamp burns, and the others answer.</summary>
    private const double Tide = 1, Spark = 6, Burns = 11.4, Answers = 14.2, Step = 0.85, Home = Answers + 11 * Step + 0.6, Length = Home + 4.6;

    private const float Night = 0.92f;

    private static readonly Lazy<Mesh> Flare = new(static () => PlaceBuilder.Prop(static mesh =>
    {
        mesh.Glow = 1.95f;
        mesh.Blob(new(0.42f, 0.42f, 0.42f), static d => ((Hue)0xFFD98A).Lighter(0.5f - 0.3f * MathF.Abs(d.Y)), null, 12);
        mesh.Glow = 0;
        mesh.Lamp(0.9f, 6);
    }));

    public static WakingFilm Film(PlaceFrame shore)
    {
        var lamp = WhaleShore.Model.Parts[PlaceBuilder.LampLight].Place;
        View bay = new(new Vector3(-9, 4.2f, -19), new Vector3(0, 3.4f, 1), 36), dark = new(new Vector3(-6, 5, -18), new Vector3(2.5f, 5.4f, 3), 34);
        View waits = new(new Vector3(0.5f, 7.2f, -17), lamp - new Vector3(1.2f, 1.6f, 0), 34), burns = new(new Vector3(1.5f, 8.4f, -14), lamp - new Vector3(0.6f, 0.8f, 0), 33);
        // From above the far end of the land back to the view with which every day begins.
        var home = PlaceCameras.Home.baseInfo.pos - ShorePlace.Facts.Center;
        var down = Vector3.Transform(Vector3.UnitZ, Turn.Euler(PlaceCameras.Down.X, 0, 0)) * 60;
        View above = new(new Vector3(0, 40, -64), new Vector3(0, 40, -64) + down, 47), last = new(home, home + down, PlaceCameras.Home.baseInfo.fov);
        var film = new WakingFilm(shore, Length)
            .Glide(0, Spark, bay, dark)
            .Glide(Spark, Burns - Spark, dark, waits)
            .Glide(Burns, Answers - Burns, waits, burns)
            .Glide(Answers, Home - Answers, above, last)
            .Glide(Home, Length - Home, last, last)
            .Add(new HourTrack(Curve.Smooth((0, 0), (2, 0), (Spark + 0.5, Night), (Home + 0.6, Night), (Length - 0.4, 0))))
            .Light(Burns, lamp);
        foreach (var (place, size, after) in ((Vector3, float, double)[])[
            (new(-7, 1.2f, -3.5f), 3, 0.2), (new(-2, 1, -1.5f), 3, 0), (new(4.6f, 1.2f, -3), 3, 0.3), (new(8.8f, 1.4f, -2), 2.9f, 0.6), (new(-4, 2.4f, 3.6f), 3, 0.9), (new(2, 2.4f, 3.8f), 3, 1.1), (new(6.4f, 4.4f, 4), 3, 1.5)])
        {
            // All the same way, and low: a tide.
            film.Cloud(place, size, Tide + after, new Vector3(-2, -3.5f, -17), 4.2, 0.8f);
        }

        Comes(film, lamp);
        for (var place = 11; place >= 1; place--)
        {
            Answer(film, place, Answers + (11 - place) * Step);
        }

        return film;
    }

    /// <summary>One small light comes up from the camp to meet the tower.</summary>
    private static void Comes(WakingFilm film, Vector3 lamp)
    {
        var spark = new SceneObject("Spark from home", new MeshModel(Flare.Value) { CastsShadow = false });
        var from = PlaceMap.Center(1) - ShorePlace.Facts.Center + new Vector3(0, 6, 30);
        var way = new NodeClip(Length)
            .Move(spark.Name, Channel.LocalPosition, (0, from), (Spark - 1, from), (Spark + 2.4, new Vector3(-7, 5, -15)), (Spark + 3.8, new Vector3(0, 7, -6)), (Burns, lamp))
            .Move(spark.Name, Channel.LocalScale, (0, 0.01), (Spark - 1, 0.01), (Spark, 0.3), (Burns - 0.1, 0.3), (Burns + 0.2, 0.01));
        var air = new SceneObject("Spark").Add(spark);
        film.With(air).Add(new ClipTrack("Spark", air).Play(0, way));
    }

    private static void Answer(WakingFilm film, int place, double at)
    {
        var light = PlaceMap.Of(place).Model().Parts[PlaceBuilder.LampLight].Place + PlaceMap.Center(place) - ShorePlace.Facts.Center;
        var flare = new SceneObject("Light", new MeshModel(Flare.Value) { CastsShadow = false }) { LocalPosition = light };
        var answer = new SceneObject($"Answer {place}").Add(flare);
        // Those that are close to the camera need less.
        var size = place > 6 ? 0.9 : 0.45;
        var clip = new NodeClip(Length).Move(flare.Name, Channel.LocalScale, (0, 0.01), (at, 0.01), (at + 0.3, size * 2.2), (at + 0.9, size), (Home + 1.4, size), (Length - 0.5, 0.01));
        film.With(answer).Add(new ClipTrack(answer.Name, answer).Play(0, clip)).Add(new SoundTrack().Play(at, Heard.As(place == 1 ? "LampCall" : "Letter"))).Stars(at + 0.1, light);
    }
}
