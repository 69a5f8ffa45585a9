using Brambleworks.Sound;

/// <summary>What a part of the world sounds like, always, by day and at night. It is heard where the camera looks.</summary>
public partial class AmbientSoundArea : Component, IDayTimeUpdater
{
    internal List<AudioEvent> commonEvents = [];
    internal List<AudioEvent> dayEvents = [];
    internal List<AudioEvent> nightEvents = [];

    // Units.
    internal float range = 10;

    /// <summary>Inside it, everything is as loud as it is and comes from everywhere.</summary>
    internal float maxVolumeRange = 3;

    // So much of the way to the wished volume in a second.
    private const float Glide = 4;

    // Below it nobody hears anything.
    private const float Silence = 0.01f;

    private readonly Dictionary<AmbientSoundType, List<EventContainer>> _playingContainers = [];
    private float _toVolumeRatio = 1;
    private float _toPanner;
    private float _curVolumeRatio = 1;
    private float _curPanner;
    private float _dayVolumWeight = 1;
    private float _nightVolumWeight;
    private Routine? _playingAmbient;

    public enum AmbientSoundType
    {
        Common = 0,
        Day = 1,
        Night = 2,
    }

    internal float ToVolumeRatio => _toVolumeRatio;

    internal float ToPanner => _toPanner;

    internal bool IsSounding => _playingAmbient is { Ended: false };

    public void Play()
    {
        if (_toVolumeRatio > 0 && !IsSounding)
        {
            _playingAmbient = Run(_PlayingAmbient());
        }
    }

    public void Stop()
    {
        foreach (var containers in _playingContainers.Values)
        {
            foreach (var container in containers)
            {
                container.Stop();
            }
        }

        _playingAmbient?.Stop();
        _playingAmbient = null;
    }

    /// <summary>The first quarter is all day, from the half on all is night.</summary>
    public void UpdateDayTime(float time)
    {
        var section = WeatherController.Instance?.changeSection ?? 0.25f;
        _nightVolumWeight = Math.Clamp((time - section) / section, 0, 1);
        _dayVolumWeight = 1 - _nightVolumWeight;
    }

    /// <summary>Measures against a point that somebody looks at closely.</summary>
    /// <param name="position">That point.</param>
    /// <param name="direction">Where the camera looks.</param>
    /// <param name="halfFov">The angle at which nothing is heard any more, in degrees.</param>
    /// <returns>Whether the area is within reach.</returns>
    public bool UpdateTargetCamera(Vector3 position, Vector3 direction, float halfFov)
    {
        var way = Object.Position - position;
        return Measure(way.Length(), Pan.Aside(direction, way), halfFov);
    }

    /// <summary>Measures against the line of sight.</summary>
    /// <inheritdoc cref="UpdateTargetCamera"/>
    public bool UpdateViewCamera(SceneObject target, float halfFov)
    {
        var way = Object.Position - target.Position;
        var angle = Maths.SignedAngle(target.Forward, way, target.Up);
        return Measure(MathF.Sin(MathF.Abs(angle) * MathF.PI / 180) * way.Length(), angle, halfFov);
    }

    protected override void OnCreated()
    {
        foreach (var template in commonEvents.Concat(dayEvents).Concat(nightEvents))
        {
            SoundManager.Instance?.LoadEvent(template);
        }
    }

    protected override void OnEnabled()
    {
        SoundManager.Instance?.ambientController.AddEnvironmentalSoundGroup(this);
        WeatherController.Instance?.AddDayTimeUpdater(this);
    }

    protected override void OnDisabled()
    {
        if (SoundManager.CheckInstance)
        {
            SoundManager.Instance.ambientController.RemoveEnvironmentalSoundGroup(this);
            // Its routine ends with the object: nobody else would stop the loops.
            Stop();
        }

        if (WeatherController.CheckInstance)
        {
            WeatherController.Instance.RemoveDayTimeUpdater(this);
        }
    }

    private bool Measure(float distance, float angle, float halfFov)
    {
        if (distance > range)
        {
            (_toVolumeRatio, _toPanner) = (0, 0);
            return false;
        }

        var ahead = Math.Clamp(1 - MathF.Abs(angle) / halfFov, 0, 1);
        if (distance < maxVolumeRange)
        {
            // Who stands in the middle has it on all sides.
            (_toVolumeRatio, _toPanner) = (float.Lerp(1, ahead, distance / maxVolumeRange), 0);
            return true;
        }

        var near = 1 - Math.Clamp((distance - maxVolumeRange) / range, 0, 1);
        (_toVolumeRatio, _toPanner) = (ahead * near * near, Pan.At(angle));
        return true;
    }

    private IEnumerable<Wait> _PlayingAmbient()
    {
        Start(AmbientSoundType.Common, commonEvents);
        Start(AmbientSoundType.Day, dayEvents);
        Start(AmbientSoundType.Night, nightEvents);
        while (_toVolumeRatio > Silence || _curVolumeRatio > Silence)
        {
            var share = Math.Min(1, TimeManager.Instance.deltaTime * Glide);
            _curVolumeRatio = float.Lerp(_curVolumeRatio, _toVolumeRatio, share);
            _curPanner = float.Lerp(_curPanner, _toPanner, share);
            Push(_curVolumeRatio, _curPanner);
            yield return Next.Frame;
        }

        Push(0, 0);
        Stop();
    }

    private void Start(AmbientSoundType type, List<AudioEvent> templates)
    {
        if (!_playingContainers.TryGetValue(type, out var containers))
        {
            _playingContainers[type] = containers = [];
        }

        containers.Clear();
        foreach (var template in templates)
        {
            if (SoundManager.Instance.PlayEvent(template) is { } container)
            {
                containers.Add(container);
            }
        }
    }

    private void Push(float volume, float pan)
    {
        foreach (var (type, containers) in _playingContainers)
        {
            var weight = type switch { AmbientSoundType.Day => _dayVolumWeight, AmbientSoundType.Night => _nightVolumWeight, _ => 1 };
            foreach (var container in containers)
            {
                container.UpdateVolumeRatio(volume * weight);
                container.UpdatePanner(pan);
            }
        }
    }
}
