using System.Collections.Concurrent;

namespace Tindra.Engine;

/// <summary>
/// Everything that sounds, as one stream of samples. Whoever needs samples asks for them: the sound device's own thread, or a test. It waits for nobody
/// and allocates nothing; the game only hands over playbacks and turns their knobs.
/// </summary>
internal sealed class Mix
{
    /// <summary>Frames a second, two channels each.</summary>
    public const int Rate = 48000;

    private const int Block = 480;

    // Of so many at once nobody misses one.
    private const int MostHeard = 64;
    private const int LeastImportant = 256;
    private readonly ConcurrentQueue<Playback> _new = new();
    private readonly int[] _byPriority = new int[LeastImportant + 1];
    private readonly Lock _turn = new();
    private Playback[] _playing = new Playback[256];
    private int _count;
    private float _level = 1;
    private long _rendered;

    /// <summary>Everything holds its breath, and goes on where it was.</summary>
    internal volatile bool Held;

    internal long Rendered => Volatile.Read(ref _rendered);

    /// <summary>Fills a buffer with the next moment, both channels in turn.</summary>
    public void Render(Span<float> output)
    {
        output.Clear();
        lock (_turn)
        {
            while (output.Length > 0)
            {
                var part = output[..Math.Min(output.Length, Block * 2)];
                if (!Held || _level > 0)
                {
                    Sum(part);
                    Level(part);
                }

                output = output[part.Length..];
                _rendered += part.Length / 2;
            }
        }
    }

    internal void Add(Playback playback) => _new.Enqueue(playback);

    /// <summary>Time passes and nobody listens.</summary>
    internal void Skip(double seconds)
    {
        lock (_turn)
        {
            TakeNew();
            for (var i = 0; i < _count; i++)
            {
                _playing[i].Skip(seconds);
            }

            RemoveEnded();
        }
    }

    private void Sum(Span<float> output)
    {
        TakeNew();
        var least = _count <= MostHeard ? int.MaxValue : LeastHeard();
        for (var i = 0; i < _count; i++)
        {
            if (_playing[i].Priority <= least)
            {
                _playing[i].Play(output);
            }
            else
            {
                _playing[i].Skip(output.Length / 2.0 / Rate);
            }
        }

        RemoveEnded();
    }

    /// <summary>From 16 bits to full scale. Peaks of many sounds at once are rounded, not cut.</summary>
    private void Level(Span<float> output)
    {
        const float knee = 0.8f;
        var step = ((Held ? 0 : 1) - _level) * 2 / output.Length;
        for (var i = 0; i < output.Length; i++)
        {
            var sample = output[i] * (_level / short.MaxValue);
            var size = MathF.Abs(sample);
            output[i] = size <= knee ? sample : MathF.CopySign(knee + (1 - knee) * MathF.Tanh((size - knee) / (1 - knee)), sample);
            _level += (i & 1) * step;
        }

        _level = Held ? 0 : 1;
    }

    private void TakeNew()
    {
        while (_new.TryDequeue(out var playback))
        {
            if (_count == _playing.Length)
            {
                // Rare enough: so many loops at once would be a fault of the game.
                Array.Resize(ref _playing, _count * 2);
            }

            _playing[_count++] = playback;
        }
    }

    private void RemoveEnded()
    {
        for (var i = _count - 1; i >= 0; i--)
        {
            if (_playing[i].Ended)
            {
                _playing[i] = _playing[--_count];
                _playing[_count] = null!;
            }
        }
    }

    /// <summary>The least important priority that is still heard. Small numbers come first.</summary>
    private int LeastHeard()
    {
        Array.Clear(_byPriority);
        for (var i = 0; i < _count; i++)
        {
            _byPriority[Math.Clamp(_playing[i].Priority, 0, LeastImportant)]++;
        }

        var (heard, priority) = (0, 0);
        while (priority < LeastImportant && (heard += _byPriority[priority]) < MostHeard)
        {
            priority++;
        }

        return priority;
    }
}
