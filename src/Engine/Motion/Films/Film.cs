namespace Tindra.Engine;

/// <summary>An authored sequence: tracks that move objects over time. It belongs to one player; every copy of a template makes its own.</summary>
public sealed class Film
{
    private readonly FilmTrack[] _tracks;

    public Film(params FilmTrack[] tracks)
    {
        _tracks = tracks;
        Duration = tracks.Length == 0 ? 0 : tracks.Max(static track => track.WholeEnd);
    }

    public IReadOnlyList<FilmTrack> Tracks => _tracks;

    /// <summary>Seconds. Until the last track ends, unless it is said.</summary>
    public double Duration { get; init; }

    internal void Show(double time)
    {
        foreach (var track in _tracks)
        {
            track.ShowAll(time, Duration, late: false);
        }

        // Cameras look at what all others have moved.
        foreach (var track in _tracks)
        {
            track.ShowAll(time, Duration, late: true);
        }
    }

    internal void Tell(FilmPlayer player, double from, double to)
    {
        foreach (var track in _tracks)
        {
            track.TellAll(player, from, to);
        }
    }
}
