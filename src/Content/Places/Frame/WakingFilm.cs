using Tindra.Content.Films;
using Tindra.Content.Models;
using Tindra.Content.Sounds;

namespace Tindra.Content.Places;

/// <summary>
/// The film in which a place wakes: clouds leave, things come one after the other, and the lamp is the last picture.
/// Things are parts of the place's model, moved by their names.
/// </summary>
/// <param name="whole">Holds the parts that move.</param>
/// <param name="cameras">The box of the place's film cameras.</param>
internal sealed class WakingFilm(SceneObject whole, SceneObject? cameras, double length)
{
    /// <summary>Nothing may be quite without size: light needs to know which way a surface looks.</summary>
    private const float Gone = 0.002f;

    /// <summary>How thick a cloud is, 0 to 1.</summary>
    public static readonly Channel Density = Channel.Of<SceneObject>(
        static one => new Vector4(one.Get<CloudModel>()!.Density),
        static (one, value) => one.Get<CloudModel>()!.Density = value.X);

    private readonly NodeClip _wakes = new(length);
    private readonly NodeClip _leaves = new(length);
    private readonly SceneObject _sky = new("Air") { Active = false };
    private readonly List<FilmTrack> _tracks = [];
    private readonly SoundTrack _sounds = new();
    private FilmEye? _eye;

    public WakingFilm(PlaceFrame place, double length) : this(place.Whole, place.Place.cameraBox, length)
    {
    }

    /// <summary>Grows out of the ground and lands softly.</summary>
    /// <param name="at">Seconds from the beginning.</param>
    public WakingFilm Grow(string part, double at, double time = 0.9)
    {
        _wakes.Move(part, Channel.LocalScale, (0, Gone), (at, Gone), (at + time * 0.55, (0.94f, 1.12f, 0.94f)), (at + time * 0.78, (1.05f, 0.94f, 1.05f)), (at + time, 1));
        _sounds.Play(at + time * 0.5, Heard.As("Grow"));
        return this;
    }

    /// <summary>Unfolds upwards, like cloth on a pole.</summary>
    public WakingFilm Unfold(string part, double at, double time = 1.2)
    {
        _wakes.Move(part, Channel.LocalScale, (0, (0.9f, 0.03f, 0.9f)), (at, (0.9f, 0.03f, 0.9f)), (at + time * 0.6, (0.97f, 1.1f, 0.97f)), (at + time * 0.8, (1.03f, 0.96f, 1.03f)), (at + time, 1));
        _sounds.Play(at + time * 0.2, Heard.As("Unfold"));
        return this;
    }

    /// <summary>Comes from somewhere else: out of the mist below, out of the air.</summary>
    public WakingFilm Come(string part, double at, Vector3 from, double time = 1.4)
    {
        _wakes.Move(part, Channel.LocalPosition, (0, from), (at, from), (at + time * 0.8, from * -0.03f), (at + time, Vector3.Zero));
        return this;
    }

    /// <summary>Any other motion. It must end where the part rests.</summary>
    public WakingFilm Move(string part, Channel channel, params ReadOnlySpan<(double Time, Amount Value)> keys)
    {
        _wakes.Move(part, channel, keys);
        return this;
    }

    /// <summary>Motions that somebody else works out, for each of a row of things.</summary>
    public WakingFilm Drive(int count, Action<NodeClip, int> motion)
    {
        for (var i = 0; i < count; i++)
        {
            motion(_wakes, i);
        }

        return this;
    }

    /// <summary>A heap of cloud that lies on the place until it rolls away and thins out.</summary>
    /// <param name="shrinks">To this part of its size.</param>
    public WakingFilm Cloud(Vector3 place, float size, double at, Vector3 away, double time = 2.2, float shrinks = 1)
    {
        var heap = new CloudBuilder(_sky.Children.Count + 21);
        heap.Heap(Vector3.Zero, size, 1, 8);
        var name = $"Cloud {_sky.Children.Count}";
        _sky.Add(new SceneObject(name, new CloudModel([.. heap.Puffs])) { LocalPosition = place });
        _sounds.Play(at, Heard.As("Clouds"));
        _leaves.Move(name, Channel.LocalPosition, (0, place), (at, place), (at + time, place + away)).Move(name, Density, (0, 1), (at + time * 0.35, 1), (at + time, 0));
        if (shrinks != 1)
        {
            _leaves.Move(name, Channel.LocalScale, (0, 1), (at, 1), (at + time, shrinks));
        }

        return this;
    }

    /// <summary>Glides from one view to another. The next glide begins where this one ends, or it is a cut.</summary>
    public WakingFilm Glide(double at, double time, View from, View to)
    {
        (_eye ??= new FilmEye(cameras)).Glide(at, time, from, to);
        return this;
    }

    /// <summary>Something that is there only while the film plays.</summary>
    public WakingFilm With(SceneObject extra)
    {
        _sky.Add(extra);
        return this;
    }

    /// <summary>Something that begins in the middle of the film.</summary>
    public WakingFilm With(SceneObject extra, double from)
    {
        // Whatever a track holds is put back to the middle of the place, so it holds a frame around the thing.
        var frame = new SceneObject(extra.Name) { Active = false }.Add(extra);
        _tracks.Add(new ActiveTrack(extra.Name, frame).On(from, length - from));
        return With(frame);
    }

    public WakingFilm Add(FilmTrack track)
    {
        _tracks.Add(track);
        return this;
    }

    /// <summary>The lamp comes on, and stars fly up from it.</summary>
    /// <param name="place">Where the light is.</param>
    public WakingFilm Light(double at, Vector3 place)
    {
        _sounds.Play(at, Heard.As("LampCall"));
        return Stars(at + 0.25, place).Move(PlaceBuilder.LampLight, Channel.LocalScale, (0, Gone), (at, Gone), (at + 0.35, 1.35), (at + 0.8, 0.95), (at + 1.1, 1));
    }

    public WakingFilm Stars(double at, Vector3 place)
    {
        var stars = Air.Stars();
        stars.LocalPosition = place;
        _sky.Add(stars);
        return Add(new FilmTrack("Stars").Call(at, stars.Get<Particles>()!.Restart));
    }

    public FilmPlayer Build()
    {
        _tracks.Add(_sounds);
        _tracks.Add(new ClipTrack("Things", whole).Play(0, _wakes));
        _tracks.Add(new ActiveTrack("Air", _sky).On(0, length - 0.1));
        _tracks.Add(new ClipTrack("Clouds", _sky).Play(0, _leaves));
        if (_eye is not null)
        {
            _tracks.Add(_eye.Track);
        }

        var player = new FilmPlayer { Film = new Film([.. _tracks]) { Duration = length } };
        new SceneObject("Film", player).Add(_sky);
        return player;
    }
}
