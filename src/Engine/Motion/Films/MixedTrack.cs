namespace Tindra.Engine;

/// <summary>What a clip of a <see cref="MixedTrack{T}"/> brings into the film: its values, copied when the film is first shown.</summary>
public interface IFilmClip<out T>
{
    T CreatePlayable();
}

/// <summary>The values of one clip and how much they count now: 0 outside the clip.</summary>
public readonly record struct FilmInput<T>(T Values, float Weight);

/// <summary>Makes one picture of all clips of a track, in every frame.</summary>
public interface IFilmMixer<T>
{
    void ProcessFrame(ReadOnlySpan<FilmInput<T>> inputs, object? playerData);
}

/// <summary>A track whose clips are added up by weight instead of being played one by one.</summary>
public abstract class MixedTrack<T>(string name, object? target) : CutTrack<IFilmClip<T>>(name, target)
{
    private IFilmMixer<T>? _mixer;
    private FilmInput<T>[] _inputs = [];

    /// <summary>Clips come in the order of their starts; where two overlap, one fades into the next.</summary>
    public MixedTrack<T> Clip(double start, double length, IFilmClip<T> clip, double fadeIn = 0, double fadeOut = 0)
    {
        Cut(start, length, clip, fadeIn, fadeOut);
        return this;
    }

    public abstract IFilmMixer<T> CreateTrackMixer(int inputCount);

    protected override void Show(double time, double duration)
    {
        if (_mixer is null)
        {
            _mixer = CreateTrackMixer(Cuts.Length);
            _inputs = new FilmInput<T>[Cuts.Length];
            for (var i = 0; i < _inputs.Length; i++)
            {
                _inputs[i] = new FilmInput<T>(Cuts[i].Value.CreatePlayable(), 0);
            }
        }

        for (var i = 0; i < _inputs.Length; i++)
        {
            _inputs[i] = _inputs[i] with { Weight = Cuts[i].Weight(time, duration) };
        }

        _mixer.ProcessFrame(_inputs, Target);
    }
}
