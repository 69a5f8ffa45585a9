using Brambleworks.Actor;
using Brambleworks.Interaction;
using DefsValue;
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Films;

/// <summary>The very first film: rain, a camp asleep, and a lamp that is out. It ends where the player's camera stands, with one thing to do.</summary>
internal static class IntroFilm
{
    private const double Length = 23;

    // The camera goes back to where one can see everything.
    private const double Clearing = 17.6;

    // As dark as it gets before paper lanterns rise.
    private const float Night = 0.88f;

    // It still rains. Dark enough for a lamp to be seen from far away.
    private const float Dusk = 0.6f;

    private static readonly Vector3 Fire = new(0, 1.2f, 0), Tent = new(-5.6f, 2, 0.6f);

    [Template("Prefabs/CutScene/IntroCutScene")]
    private static SceneObject Build()
    {
        var lamp = PlaceMap.Center(1) + LampCamp.Model.Parts[PlaceBuilder.LampLight].Place;
        var eye = new FilmEye()
            .Glide(0, 4.2, new(new(-9, 44, -84), new(3, 16, 0), 40), new(new(-5, 31, -70), new(1, 0, 0), 38))
            .Glide(4.2, 3.8, new(new(24, 12, -42), new(0, 0.6f, 0), 30), new(new(17, 9, -38), new(0, 1, 0), 30))
            .Glide(8, 2.4, new(new(-3.2f, 2.1f, -6), Fire, 32), new(new(-2.5f, 1.9f, -5.5f), Fire, 32))
            .Glide(10.4, 2.2, new(new(-4.2f, 1.3f, -5.6f), Tent, 50), new(new(-4.5f, 1.2f, -4.9f), Tent, 50))
            .Glide(12.6, 2.7, new(new(-1, 2, -8), new(-2.4f, 3.2f, 3.5f), 40), new(new(-1, 2, -7.4f), new(-2.5f, 4.8f, 3.5f), 38))
            .Glide(15.3, Clearing - 15.3, new(new(-6.4f, 6.6f, -4.4f), lamp, 24), new(new(-6, 6.4f, -3.4f), lamp, 22))
            .GlideToPlayer(Clearing, Length - Clearing, new(new(-1, 8, -14), new(-2.9f, 5, 3.9f), 33));

        var receiver = Wanderer();
        var (words, lines) = Words((1, 3.2), (4.6, 3.1), (8.2, 6.6), (15.4, 2.2));
        var player = new FilmPlayer
        {
            Film = new Film([
                eye.Track,
                new HourTrack(Curve.Smooth((0, Night), (Clearing, Night), (Length - 0.5, Dusk))),
                Moments(receiver),
                .. lines,
            ]) { Duration = Length },
        };
        return new SceneObject("Intro", new IntroCutScene { introDirector = player, cineCam = eye.Camera }).Add(new SceneObject("Film", player), eye.Box, receiver, words);
    }

    private static CustomMarkerTrack Moments(SceneObject receiver)
    {
        var moments = new CustomMarkerTrack("Moments", receiver);
        moments.Call(0, () => receiver.SetParent(null));
        moments.Mark(0, new CustomMarker_ChangeWeather { weatherType = WeatherType.Rain });
        moments.Mark(Length - 2, new CustomMarker_ShowAndHideUI { uIType = E_UIType.TitleUI });
        return moments;
    }

    /// <summary>Once the lamp burns, somebody comes up the path to see who is home. The way outlives the film: whoever is on it must not go with it.</summary>
    private static SceneObject Wanderer()
    {
        var (path, fire) = (new ActionSpot { commands = [new ActionCommand(UpperBodyAction.Idle, 0.2f)] }, new ActionSpot { commands = [new ActionCommand(UpperBodyAction.Greeting, 3)] });
        var way = new EventSpotController { isTeleport = true, spotList = [path, fire] };
        return new SceneObject("Somebody comes", way, new CustomMarkerReceiver()) { Tag = "Tag_IntroWay" }.Add(
            new SceneObject("Far off in the rain", new Unseen()) { Tag = "Tag_IntroUnseen" },
            new SceneObject("Path", path) { LocalPosition = new Vector3(1, 0.1f, -13.2f) },
            new SceneObject("Fire", fire) { LocalPosition = new Vector3(0.4f, 0.1f, -4.6f), LocalEuler = new Vector3(0, 190, 0) });
    }

    /// <summary>The first narration, a line a breath.</summary>
    private static (SceneObject Words, IEnumerable<FilmTrack> Lines) Words(params ReadOnlySpan<(double At, double Time)> breaths)
    {
        var (words, lines) = (new SceneObject("Words", new Canvas { Order = -1 }), new List<FilmTrack>());
        for (var line = 0; line < breaths.Length; line++)
        {
            var text = WorldText("", 36).Sized(540, 0).Pinned(Align.LowerCenter, 0, 210).With(new NarrationLine { narrationId = 1, line = line });
            (text.Wraps, text.Alpha) = (true, 0);
            words.Add(text);
            lines.Add(new SimpleAni_Alpha_Track("Line", text.Object).Clip(breaths[line].At, breaths[line].Time, new SimpleAni_Alpha_Asset(), fadeIn: 0.7, fadeOut: 0.6));
        }

        return (words, lines);
    }

    /// <summary>The first traveler is here already, but nobody sees it as long as this is on.</summary>
    private sealed class Unseen : Component
    {
        protected override void OnEnabled() => Show(false);

        protected override void OnDisabled() => Show(true);

        private static void Show(bool isThere) =>
            TravelerController.Instance?.GetFirstActor()?.Object.SetLayer(isThere ? Layers.Default : Layers.ModelView, withChildren: true);
    }
}
