using System.Numerics;

namespace Tindra.Engine;

/// <summary>Plays one clip at a time, where its object stands or everywhere. It ends with its clip, also while nothing can be heard.</summary>
public sealed class Voice : Component
{
    // Units from the ear within which a sound of the world is as loud as it is.
    private const float Near = 30;
    private Playback? _playback;

    public SoundClip? Clip { get; set; }

    /// <summary>0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>2 is an octave higher and twice as fast.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>-1 left to 1 right.</summary>
    public float Pan { get; set; }

    /// <summary>Taken over by the next <see cref="Play"/>.</summary>
    public bool Loop { get; set; }

    /// <summary>0 is the most important. Of very many sounds only the important ones are heard. Taken over by the next <see cref="Play"/>.</summary>
    public int Priority { get; set; } = 128;

    /// <summary>Comes from where its object stands: softer from afar, and from its side.</summary>
    public bool IsSpatial { get; set; }

    public MixerGroup? Group { get; set; }

    /// <summary>Seconds into the clip at which the next <see cref="Play"/> begins.</summary>
    public double StartOffset { get; set; }

    /// <summary>Seconds into the clip; 0 when nothing plays.</summary>
    public double Position => _playback is { Ended: false } playback ? playback.Seconds : 0;

    /// <summary>From the call of <see cref="Play"/>, delay included, to the natural end. Not while paused.</summary>
    public bool IsPlaying => _playback is { Ended: false, Paused: false };

    internal bool HasEnded => _playback is not { Ended: false };

    /// <summary>Begins anew, if something plays already.</summary>
    /// <param name="delay">Seconds until it is heard.</param>
    public void Play(double delay = 0)
    {
        Stop();
        if (Clip is not { } clip || !Object.IsLive)
        {
            return;
        }

        _playback = new Playback(clip, Math.Clamp(StartOffset, 0, clip.Seconds), delay, Loop, Priority);
        Host.Current.Voices.Begin(this, _playback);
    }

    public void Stop()
    {
        if (_playback is { } playback)
        {
            playback.Stopped = true;
            _playback = null;
        }
    }

    public void Pause()
    {
        if (_playback is { } playback)
        {
            playback.Paused = true;
        }
    }

    public void Resume()
    {
        if (_playback is { } playback)
        {
            playback.Paused = false;
        }
    }

    protected internal override void OnDisabled() => Stop();

    /// <summary>Samples that came meanwhile, and those that are needed next.</summary>
    /// <param name="recordings">Where they come from.</param>
    /// <param name="ahead">Seconds to fetch from the disk, 0 for none.</param>
    internal void Supply(Recordings recordings, int ahead)
    {
        if (_playback is not { } playback)
        {
            return;
        }

        if (playback.Coming && recordings.Find(playback.Clip) is { } recording)
        {
            playback.Recording = recording;
            playback.Coming = false;
        }

        if (ahead > 0)
        {
            playback.Fetch(ahead);
        }
    }

    /// <summary>Hands over how it sounds from here.</summary>
    internal void Tune(SceneObject? ear)
    {
        if (_playback is not { } playback)
        {
            return;
        }

        var (gain, pan) = (Math.Clamp(Volume, 0, 1) * (Group?.Gain ?? 1), Pan);
        if (IsSpatial && ear is not null)
        {
            var way = Object.Position - ear.Position;
            var distance = way.Length();
            if (distance > Near)
            {
                gain *= Near / distance;
            }

            // Both say where it is: the one that is further to the side holds.
            var side = distance > 0.01f ? Vector3.Dot(way / distance, ear.Right) : 0;
            pan = MathF.Abs(side) > MathF.Abs(pan) ? side : pan;
        }

        pan = Math.Clamp(pan, -1, 1);
        playback.Left = gain * Math.Min(1, 1 - pan);
        playback.Right = gain * Math.Min(1, 1 + pan);
        playback.Speed = Math.Clamp(Pitch, 0.05f, 8);
    }
}
