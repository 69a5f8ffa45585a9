namespace Tindra.Engine;

/// <summary>Hears the markers of a track that is bound to its object, each once.</summary>
public interface IFilmReceiver
{
    /// <param name="context">The time of the film at which the marker stands.</param>
    void OnNotify(FilmPlayer origin, object notification, object? context);
}

/// <summary>A named line of a film, bound to an object or a component. As it stands it moves nothing: a group, or a carrier of markers.</summary>
public class FilmTrack(string name, object? target = null)
{
    private readonly List<FilmTrack> _children = [];
    private readonly List<(double At, object What)> _marks = [];

    public string Name => name;

    /// <summary>A <see cref="SceneObject"/>, a <see cref="Component"/> or nothing.</summary>
    public object? Target => target;

    public IReadOnlyList<FilmTrack> Children => _children;

    internal double WholeEnd => Math.Max(
        Math.Max(End, _marks.Select(static mark => mark.At).DefaultIfEmpty().Max()),
        _children.Select(static child => child.WholeEnd).DefaultIfEmpty().Max());

    /// <summary>When its last clip ends.</summary>
    protected virtual double End => 0;

    private protected virtual bool Late => false;

    public FilmTrack Add(params ReadOnlySpan<FilmTrack> children)
    {
        _children.AddRange(children);
        return this;
    }

    /// <summary>A record for every <see cref="IFilmReceiver"/> on the bound object.</summary>
    public FilmTrack Mark(double at, object marker)
    {
        _marks.Add((at, marker));
        return this;
    }

    /// <summary>A plain call: a sound, a burst of stars.</summary>
    public FilmTrack Call(double at, Action call) => Mark(at, call);

    internal void ShowAll(double time, double duration, bool late)
    {
        if (late == Late && (target is null || Life.AliveAny(target)))
        {
            Show(time, duration);
        }

        foreach (var child in _children)
        {
            child.ShowAll(time, duration, late);
        }
    }

    internal void TellAll(FilmPlayer player, double from, double to)
    {
        foreach (var (at, what) in _marks)
        {
            if (at > from && at <= to)
            {
                Tell(player, at, what);
            }
        }

        foreach (var child in _children)
        {
            child.TellAll(player, from, to);
        }
    }

    /// <summary>Moves the target to where it is at a moment of the film.</summary>
    protected virtual void Show(double time, double duration) { }

    private void Tell(FilmPlayer player, double at, object what)
    {
        if (what is Action call)
        {
            Guard(player, call);
            return;
        }

        var bound = target as SceneObject ?? (target as Component)?.Object;
        foreach (var part in bound.Alive() ? [.. bound.Components] : Array.Empty<Component>())
        {
            if (part is IFilmReceiver receiver)
            {
                Guard(player, () => receiver.OnNotify(player, what, at));
            }
        }
    }

    private void Guard(FilmPlayer player, Action call)
    {
        try
        {
            call();
        }
        catch (Exception failure)
        {
            Log.Failure(player.Object, $"marker of track {name}", failure);
        }
    }
}
