namespace Tindra.Engine;

/// <summary>
/// Something that goes on by itself for a while: a value on its way, or a <see cref="Sequence"/>. It starts in the next tween step and is the handle to stop it.
/// </summary>
public abstract class Tween
{
    // Sixty sixtieths are a little less than one.
    internal const double Tolerance = 1e-6;
    internal readonly object? Target;
    internal Sequence? Outer;
    internal long FirstFrame;
    private Ease _ease;
    private double _delay;
    private double _head = -1;
    private int _passes = 1;
    private bool _back;
    private Action? _then;

    private protected Tween(object? target, double length, Ease ease)
    {
        Target = target;
        Begin(length, ease);
    }

    /// <summary>True from the call that made it, also during the delay. A part of a sequence plays while the play head is on it.</summary>
    public bool IsPlaying => !Ended && !Paused && (Outer is null || Outer.IsPlaying && _head >= 0 && _head < Whole);

    /// <summary>Seconds of one pass.</summary>
    public double Length { get; private protected set; }

    public bool Paused { get; set; }

    internal bool Ended { get; private set; }

    internal bool RealTime { get; private set; }

    /// <summary>Somebody looks after it in every frame.</summary>
    internal bool IsListed { get; set; }

    /// <summary>With delay and all passes.</summary>
    internal double Whole => _delay + (_passes < 0 && Length > 0 ? double.PositiveInfinity : Length * Math.Abs(_passes));

    public Tween Delay(double seconds)
    {
        _delay = Math.Max(seconds, 0);
        return this;
    }

    public Tween Eased(Ease ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>How often it runs in all.</summary>
    /// <param name="passes">-1 never ends.</param>
    /// <param name="thereAndBack">Every second pass runs backwards.</param>
    public Tween Repeat(int passes, bool thereAndBack = false)
    {
        (_passes, _back) = (passes == 0 ? 1 : passes, thereAndBack);
        return this;
    }

    /// <summary>Runs on the clock that no time scale slows down.</summary>
    public Tween Unscaled()
    {
        RealTime = true;
        return this;
    }

    /// <summary>Called when it has reached its end, not when it is killed.</summary>
    public Tween Then(Action call)
    {
        _then += call;
        return this;
    }

    /// <summary>Ends it where it is: no jump to the end, no call.</summary>
    public void Kill() => Ended = true;

    internal virtual bool IsOrphan => Target is not null && !Life.AliveAny(Target);

    internal virtual void KillOn(object target)
    {
        if (Target == target || target is SceneObject one && Target is Component part && part.Object == one)
        {
            Kill();
        }
    }

    /// <summary>One frame of a tween that is no part of a sequence.</summary>
    internal void Advance(double seconds)
    {
        if (!Paused)
        {
            Seek(Math.Max(_head, 0) + seconds, calls: true);
        }
    }

    /// <summary>For a new pass of the sequence around it.</summary>
    internal virtual void Forget() => _head = -1;

    /// <summary>Moves the play head, forwards or backwards.</summary>
    internal void Seek(double to, bool calls)
    {
        var from = _head;
        var whole = Whole;
        to = to >= whole - Tolerance ? whole : to;
        if (Ended || from == to)
        {
            return;
        }

        _head = to;
        if (IsOrphan)
        {
            Ended = true;
            return;
        }

        if (to >= _delay || from > _delay)
        {
            Run(Math.Max(from - _delay, 0), Math.Max(to - _delay, 0), calls);
        }

        if (to < whole || Ended)
        {
            return;
        }

        // A part of a sequence may be played again, or backwards.
        Ended = Outer is null;
        if (calls && _then is not null)
        {
            Tell(_then);
        }
    }

    /// <summary>As new, also after its end.</summary>
    private protected void Begin(double length, Ease ease)
    {
        (Length, _ease, _delay, _head, _passes, _back, _then) = (Math.Max(length, 0), ease, 0, -1, 1, false, null);
        (Ended, Paused, RealTime) = (false, false, false);
        Host.Current.Tweens.Add(this);
    }

    /// <summary>Shows one moment of a pass, as seconds and as a share of the way, which some eases overshoot.</summary>
    private protected abstract void Show(double time, double share, bool calls);

    /// <summary>A new pass begins where the first one did.</summary>
    private protected virtual void Rewind() { }

    private protected void Tell(Action call)
    {
        try
        {
            call();
        }
        catch (Exception failure)
        {
            Log.Failure(Target as SceneObject ?? (Target as Component)?.Object, "end of a motion", failure);
        }
    }

    private void Run(double from, double to, bool calls)
    {
        var pass = PassAt(from);
        var last = PassAt(to);
        try
        {
            for (; pass < last; pass++)
            {
                ShowPass(pass, Length, calls);
                if (!_back)
                {
                    Rewind();
                }
            }

            ShowPass(last, to - last * Length, calls);
        }
        catch (Exception failure)
        {
            Ended = true;
            Log.Failure(Target as SceneObject ?? (Target as Component)?.Object, "motion", failure);
        }
    }

    private int PassAt(double time)
    {
        if (Length <= 0)
        {
            return 0;
        }

        var pass = (int)Math.Min(time / Length, int.MaxValue - 1);
        return _passes < 0 ? pass : Math.Min(pass, _passes - 1);
    }

    private void ShowPass(int pass, double time, bool calls)
    {
        var share = Length <= 0 ? 1 : Math.Clamp(time / Length, 0, 1);
        share = Easing.Ways(_ease, _back && pass % 2 == 1 ? 1 - share : share);
        Show(Math.Clamp(share, 0, 1) * Length, share, calls);
    }
}
