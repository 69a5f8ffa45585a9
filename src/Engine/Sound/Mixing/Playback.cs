namespace Tindra.Engine;

/// <summary>One clip on its way out. The game's thread turns the knobs, whoever mixes reads them and moves on.</summary>
internal sealed unsafe class Playback(SoundClip clip, double start, double delay, bool loop, int priority)
{
    // Written by the game.
    public volatile Recording? Recording;
    public volatile float Left;
    public volatile float Right;
    public volatile float Speed = 1;
    public volatile bool Paused;
    public volatile bool Stopped;

    /// <summary>It will be recorded in a moment: a loop waits for that.</summary>
    public volatile bool Coming;

    // Written by the mix.
    private double _seconds = start;
    private double _delay = delay;
    private float _left;
    private float _right;
    private volatile bool _ended;

    public SoundClip Clip => clip;

    public int Priority => priority;

    public bool Ended => _ended;

    /// <summary>Where it is in the clip.</summary>
    public double Seconds => Volatile.Read(ref _seconds);

    /// <summary>Goes on without being heard.</summary>
    public void Skip(double seconds)
    {
        if (Stopped)
        {
            _ended = true;
        }

        if (_ended || Paused)
        {
            return;
        }

        if (_delay > 0)
        {
            _delay -= seconds;
            if (_delay > 0)
            {
                return;
            }

            seconds = -_delay;
        }

        if (!(loop && Coming && Recording is null))
        {
            Move(Seconds + seconds * Speed);
        }
    }

    /// <summary>Adds the next moment to what others play.</summary>
    /// <param name="output">Both channels in turn.</param>
    public void Play(Span<float> output)
    {
        var frames = output.Length / 2;
        if (_delay > 0 && !Stopped)
        {
            // The clip begins with the block after it, a hundredth of a second late at most, and with its very first sample.
            _delay -= Paused ? 0 : (double)frames / Mix.Rate;
            return;
        }

        if (Recording is not { } sound || Still)
        {
            (_left, _right) = (0, 0);
            Skip((double)frames / Mix.Rate);
            return;
        }

        if (!loop && Seconds == 0)
        {
            // Recordings begin with silence: the stroke of a bell must not be softened.
            (_left, _right) = (Left, Right);
        }

        // Every change takes one block, so that nothing clicks.
        var isLast = Stopped || Paused;
        var (left, right) = isLast ? (0, 0) : (Left, Right);
        var (stepLeft, stepRight) = ((left - _left) / frames, (right - _right) / frames);
        var step = (double)Speed * sound.Rate / Mix.Rate;
        if (clip.Passages.Count > 0)
        {
            Arrange(output, sound, step, stepLeft, stepRight);
            Go(left, right, frames * step / sound.Rate);
            return;
        }

        var at = Seconds * sound.Rate;
        var whole = Math.Round(at);
        if (step == 1 && Math.Abs(at - whole) < 0.01 && whole + frames < sound.Frames)
        {
            var from = sound.Samples + (long)whole * 2;
            for (var i = 0; i < output.Length; i += 2)
            {
                output[i] += from[i] * (_left += stepLeft);
                output[i + 1] += from[i + 1] * (_right += stepRight);
            }
        }
        else
        {
            Stretch(output, sound, at, step, stepLeft, stepRight);
        }

        Go(left, right, frames * step / sound.Rate);
    }

    /// <summary>Fetches what comes next from the disk.</summary>
    /// <param name="ahead">Seconds.</param>
    public void Fetch(int ahead)
    {
        if (Recording is not { } sound)
        {
            return;
        }

        if (clip.Passages.Count == 0)
        {
            sound.Fetch((int)(Seconds * sound.Rate), ahead * sound.Rate);
        }

        for (var i = 0; i < clip.Passages.Count; i++)
        {
            var passage = clip.Passages[i];
            var into = Into(passage, ahead);
            if (into > -ahead && into < passage.Seconds)
            {
                sound.Fetch((int)((passage.From + Math.Max(0, into)) * sound.Rate), ahead * sound.Rate);
            }
        }
    }

    /// <summary>The block is over.</summary>
    private void Go(float left, float right, double seconds)
    {
        (_left, _right) = (left, right);
        if (Stopped)
        {
            _ended = true;
        }

        Move(Seconds + seconds);
    }

    /// <summary>Everything that sounds in this block, each from its own place in the recording.</summary>
    private void Arrange(Span<float> output, Recording sound, double step, float stepLeft, float stepRight)
    {
        var (left, right, block) = (_left, _right, output.Length / 2 * step / sound.Rate);
        for (var i = 0; i < clip.Passages.Count; i++)
        {
            var passage = clip.Passages[i];
            var into = Into(passage, block);
            if (into <= -block || into + block > passage.Seconds)
            {
                continue;
            }

            // Some begin within the block.
            var late = into < 0 ? (int)(-into * sound.Rate / step) : 0;
            Stretch(output[(late * 2)..], sound, (passage.From + Math.Max(0, into)) * sound.Rate, step, stepLeft, stepRight);
            (_left, _right) = (left, right);
        }
    }

    /// <summary>Seconds since a passage has begun; below 0 if it begins within the next ones. On a loop the last ones ring into the beginning.</summary>
    private double Into(Passage passage, double next) => Seconds - passage.At is var into && loop && into <= -next ? into + clip.Seconds : into;

    /// <summary>Silent already, and to stay so.</summary>
    private bool Still => _left == 0 && _right == 0 && (Paused || Stopped || Left == 0 && Right == 0);

    /// <summary>Reads between the samples: four neighbors give the curve.</summary>
    private void Stretch(Span<float> output, Recording sound, double at, double step, float stepLeft, float stepRight)
    {
        while (output.Length > 0)
        {
            if (at >= sound.Frames)
            {
                if (!loop)
                {
                    return;
                }

                at %= sound.Frames;
            }

            // Away from both ends all four lie side by side.
            var inside = at < 1 ? 0 : (int)Math.Clamp((sound.Frames - 3 - at) / step, 0, output.Length / 2);
            if (inside > 0)
            {
                Glide(output[..(inside * 2)], sound.Samples, at, step, stepLeft, stepRight);
                at += inside * step;
                output = output[(inside * 2)..];
                continue;
            }

            var before = (int)at;
            var share = (float)(at - before);
            short* first = Frame(sound, before - 1), second = Frame(sound, before), third = Frame(sound, before + 1), fourth = Frame(sound, before + 2);
            output[0] += Curve(first[0], second[0], third[0], fourth[0], share) * (_left += stepLeft);
            output[1] += Curve(first[1], second[1], third[1], fourth[1], share) * (_right += stepRight);
            at += step;
            output = output[2..];
        }
    }

    private void Glide(Span<float> output, short* samples, double at, double step, float stepLeft, float stepRight)
    {
        // Places as whole numbers: 32 bits for the frame, 32 for the way to the next.
        var (place, move) = ((long)(at * (1L << 32)), (long)(step * (1L << 32)));
        var (left, right) = (_left, _right);
        for (var i = 0; i < output.Length; i += 2)
        {
            var from = samples + ((place >> 32) - 1) * 2;
            var share = (uint)place * (1f / (1L << 32));
            output[i] += Curve(from[0], from[2], from[4], from[6], share) * (left += stepLeft);
            output[i + 1] += Curve(from[1], from[3], from[5], from[7], share) * (right += stepRight);
            place += move;
        }

        (_left, _right) = (left, right);
    }

    private short* Frame(Recording sound, int frame)
    {
        if ((uint)frame >= (uint)sound.Frames)
        {
            frame = loop ? (frame + sound.Frames) % sound.Frames : Math.Clamp(frame, 0, sound.Frames - 1);
        }

        return sound.Samples + (long)frame * 2;
    }

    private static float Curve(float a, float b, float c, float d, float share)
    {
        var rise = (c - a) * 0.5f;
        var bend = a - 2.5f * b + 2 * c - 0.5f * d;
        var twist = (d - a) * 0.5f + (b - c) * 1.5f;
        return ((twist * share + bend) * share + rise) * share + b;
    }

    private void Move(double seconds)
    {
        if (seconds >= clip.Seconds)
        {
            if (loop)
            {
                seconds %= clip.Seconds;
            }
            else
            {
                _ended = true;
                seconds = clip.Seconds;
            }
        }

        Volatile.Write(ref _seconds, seconds);
    }
}
