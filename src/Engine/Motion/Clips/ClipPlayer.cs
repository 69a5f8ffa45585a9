namespace Tindra.Engine;

/// <summary>Plays clips by their names, for screens. Only one plays at a time.</summary>
public sealed class ClipPlayer : SelfMoving
{
    private readonly Dictionary<string, Playing> _clips = [];
    private Puppet? _puppet;
    private Playing? _now;

    /// <summary>One clip with how it is played. Time is in seconds.</summary>
    public sealed class Playing(Clip clip)
    {
        public Clip Clip => clip;

        /// <summary>Below 0 it runs backwards.</summary>
        public double Speed { get; set; } = 1;

        public double Time { get; set; }

        public double Length => clip.Length;

        public double NormalizedTime
        {
            get => Time / clip.Length;
            set => Time = value * clip.Length;
        }
    }

    public bool IsPlaying => _now is not null;

    /// <summary>A clip of the player; nothing when there is none of that name.</summary>
    public Playing? this[string name] => _clips.GetValueOrDefault(name);

    public ClipPlayer AddClip(string name, Clip clip)
    {
        _clips[name] = new Playing(clip);
        return this;
    }

    public bool Has(string name) => _clips.ContainsKey(name);

    /// <summary>From where its time stands. The first moment is shown at once.</summary>
    public bool Play(string name)
    {
        if (!_clips.TryGetValue(name, out var clip))
        {
            return false;
        }

        _now = clip;
        Show(clip);
        return true;
    }

    /// <summary>Stops and rewinds.</summary>
    public void Stop()
    {
        Rewind();
        _now = null;
    }

    /// <summary>All clips back to where they start in their direction: the end, for those that run backwards.</summary>
    public void Rewind()
    {
        foreach (var clip in _clips.Values)
        {
            clip.Time = clip.Speed < 0 ? clip.Length : 0;
        }
    }

    internal override void Step(double delta)
    {
        if (_now is not { } clip)
        {
            return;
        }

        var from = clip.NormalizedTime;
        clip.Time += delta * clip.Speed;
        if (clip.Speed > 0)
        {
            clip.Clip.Tell(Object, from == 0 ? -1 : from, clip.NormalizedTime);
        }

        var ended = !clip.Clip.Loops && (clip.Speed < 0 ? clip.Time <= Tween.Tolerance : clip.Time >= clip.Length - Tween.Tolerance);
        if (ended)
        {
            clip.Time = clip.Speed < 0 ? 0 : clip.Length;
        }

        Show(clip);
        if (ended && _now == clip)
        {
            _now = null;
            clip.Time = 0;
        }
    }

    private void Show(Playing clip)
    {
        _puppet ??= new Puppet(Object, null);
        clip.Clip.Act(_puppet, clip.Clip.Loops ? (clip.NormalizedTime % 1 + 1) % 1 : Math.Clamp(clip.NormalizedTime, 0, 1), 1);
    }
}
