namespace Tindra.Engine;

/// <summary>
/// Plays a film on scaled time and holds its last picture. It goes on while its object is off, because ends and markers are waited for; only a loop rests there.
/// </summary>
public sealed class FilmPlayer : Component
{
    internal long FirstFrame;
    private double _time;

    public Film? Film { get; set; }

    public double Duration => Film?.Duration ?? 0;

    public bool Loop { get; set; }

    /// <summary>Begins by itself as soon as its object is there.</summary>
    public bool PlaysOnStart { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Setting it shows that moment; markers in between are skipped.</summary>
    public double Time
    {
        get => _time;
        set
        {
            _time = Math.Clamp(value, 0, Duration);
            Film?.Show(_time);
        }
    }

    /// <summary>From where it stands; an ended film begins again. Its first picture is shown inside the call.</summary>
    public void Play()
    {
        if (Film is null)
        {
            Log.Warn($"{Object.Path}: a film player without a film");
            return;
        }

        if (IsPlaying)
        {
            return;
        }

        IsPlaying = true;
        Time = _time >= Duration ? 0 : _time;
        Host.Current.Films.Add(this);
    }

    /// <summary>Ends it and goes back to the beginning, without showing it.</summary>
    public void Stop() => (IsPlaying, _time) = (false, 0);

    protected internal override void OnStarted()
    {
        if (PlaysOnStart)
        {
            Play();
        }
    }

    internal void Step(double delta)
    {
        if (Loop && !Object.IsLive)
        {
            return;
        }

        var film = Film!;
        var from = _time == 0 ? -1 : _time;
        var to = _time + delta;
        while (Loop && film.Duration > 0 && to >= film.Duration)
        {
            film.Tell(this, from, film.Duration);
            (from, to) = (-1, to - film.Duration);
        }

        var ended = !Loop && to >= film.Duration - Tween.Tolerance;
        Time = ended ? film.Duration : to;
        if (ended)
        {
            IsPlaying = false;
        }

        film.Tell(this, from, _time);
    }
}
