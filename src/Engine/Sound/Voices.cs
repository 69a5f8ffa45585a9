namespace Tindra.Engine;

/// <summary>All voices of one run, their recordings and the way to the speakers. Without speakers everything goes on in silence.</summary>
public sealed class Voices : IDisposable
{
    // Seconds without a request after which a device has gone to sleep, or was pulled out.
    private const double Asleep = 0.5;

    // Seconds of a recording that are fetched from the disk ahead of time.
    private const int Ahead = 4;

    // Milliseconds that a device needs to play what it has.
    private const int LastBreath = 40;

    // What is left of music that makes way.
    private const float StepBack = 0.35f;
    private readonly List<Voice> _playing = [];
    private readonly List<Playback> _new = [];
    private readonly List<Mixer> _mixers = [];
    private Speakers? _speakers;
    private long _rendered;
    private double _quiet;
    private double _sinceFetch;

    internal Voices() { }

    /// <summary>What is heard. Tests take their samples here.</summary>
    internal Mix Mix { get; } = new();

    public Recordings Recordings { get; } = new();

    /// <summary>Lets the game be heard. A computer without a sound device is no error.</summary>
    /// <returns>Whether there is one.</returns>
    public bool Open()
    {
        if (_speakers is null && (_speakers = Speakers.Open(Mix, out var problem)) is null)
        {
            Log.Info($"There is no sound: {problem}");
        }

        return _speakers is not null;
    }

    /// <summary>From now on its groups make way for each other.</summary>
    public void Add(Mixer mixer) => _mixers.Add(mixer);

    public void Remove(Mixer mixer) => _mixers.Remove(mixer);

    public void Dispose()
    {
        if (_speakers is not null)
        {
            // The last sounds fade, or the end would click.
            Hold(true);
            Thread.Sleep(LastBreath);
            _speakers.Dispose();
        }

        Recordings.Dispose();
    }

    internal void Hold(bool hold) => Mix.Held = hold;

    /// <summary>It is heard from the end of this frame on: until then its volume and side may still be turned.</summary>
    internal void Begin(Voice voice, Playback playback)
    {
        playback.Recording = Recordings.Find(playback.Clip);
        playback.Coming = playback.Recording is null && Recordings.Ask(playback.Clip);
        _new.Add(playback);
        if (!_playing.Contains(voice))
        {
            _playing.Add(voice);
        }
    }

    internal void Step(double elapsed)
    {
        Recordings.LogProblems();
        MakeWay((float)elapsed);
        var ear = _playing.Count > 0 ? Camera.Main?.Object : null;
        _sinceFetch += elapsed;
        var fetches = _sinceFetch > Ahead / 2;
        for (var i = _playing.Count - 1; i >= 0; i--)
        {
            var voice = _playing[i];
            if (voice.HasEnded)
            {
                _playing.RemoveAt(i);
                continue;
            }

            voice.Tune(ear);
            voice.Supply(Recordings, fetches ? Ahead : 0);
        }

        _sinceFetch = fetches ? 0 : _sinceFetch;
        foreach (var playback in _new)
        {
            Mix.Add(playback);
        }

        _new.Clear();
        Advance(elapsed);
    }

    /// <summary>Somebody has to move the time of all sounds: the device, or else the game.</summary>
    private void Advance(double elapsed)
    {
        if (Mix.Rendered != _rendered)
        {
            (_rendered, _quiet) = (Mix.Rendered, 0);
            return;
        }

        _quiet += elapsed;
        if (_speakers is null || _quiet > Asleep)
        {
            Mix.Skip(elapsed);
        }
    }

    private void MakeWay(float elapsed)
    {
        // Shares of the way in a second: gone quickly, back slowly.
        const float away = 5, back = 1.2f;
        foreach (var mixer in _mixers)
        {
            foreach (var group in mixer.Groups)
            {
                if (group.Front is { } front)
                {
                    var aim = IsHeard(group) ? StepBack : 1;
                    front.Way += (aim - front.Way) * Math.Min(1, elapsed * (aim < front.Way ? away : back));
                }
            }
        }
    }

    private bool IsHeard(MixerGroup group)
    {
        foreach (var voice in _playing)
        {
            if (voice.Group == group && voice.IsPlaying)
            {
                return true;
            }
        }

        return false;
    }
}
