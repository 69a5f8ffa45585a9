/// <summary>The day goes on in small steps, to the night and back, and remembers where it was.</summary>
public partial class WeatherController
{
    // Two ways: to the night and back.
    private const float WholeDay = 2;
    private const float SmallestStep = 0.001f;

    private float _time;
    private float _changeInterval;
    private Routine? _updateTime;
    private Routine? _changeDayTime;

    /// <summary>New players first see their camp by day.</summary>
    private static bool IsDayGoingOn => Tutor.IsFirstChapterOver;

    /// <summary>A lesson has stopped the day between two steps.</summary>
    private bool IsOnTheWay => MathF.Abs(_time / changeSection - MathF.Round(_time / changeSection)) > SmallestStep;

    /// <summary>Lets the time of day go on by itself, or holds it.</summary>
    public void OnOffUpdateTime(bool isOn)
    {
        _updateTime?.Stop();
        _changeDayTime?.Stop();
        (_updateTime, _changeDayTime) = (isOn ? Run(_UpdateTime()) : null, null);
    }

    protected override void OnPaused(bool paused) => SaveInterval();

    protected override void OnQuitting() => SaveInterval();

    private void LoadTime()
    {
        var store = Host.Current.Stores.Plain;
        if (!IsDayGoingOn)
        {
            store.Set(DefsString.weatherDayTime, 0f);
            store.Set(DefsString.weatherChangeInterval, 0f);
        }

        _time = store.Get(DefsString.weatherDayTime, _time);
        _changeInterval = store.Get(DefsString.weatherChangeInterval, _changeInterval);
        dayTime = Maths.PingPong(_time, totalDayTime);
    }

    private IEnumerable<Wait> _UpdateTime()
    {
        while (true)
        {
            _changeInterval += TimeManager.Instance.deltaTime;
            if (_changeInterval >= ChangeTimeThreshold || IsOnTheWay)
            {
                _changeInterval = 0;
                SaveInterval();
                _changeDayTime?.Stop();
                _changeDayTime = Run(_ChangeDayTime());
                yield return _changeDayTime;
            }

            yield return Next.Frame;
        }
    }

    private IEnumerable<Wait> _ChangeDayTime()
    {
        // A step that was stopped on its way goes on to where it would have ended.
        var (from, elapsed, shown) = (_time, 0f, _time);
        var to = changeSection * (MathF.Floor(from / changeSection + SmallestStep) + 1);
        var duration = changeDuration * (to - from) / changeSection;
        while (elapsed <= duration)
        {
            elapsed += TimeManager.Instance.deltaTime;
            _time = float.Lerp(from, to, Math.Clamp(elapsed / duration, 0, 1));
            dayTime = Maths.PingPong(_time, totalDayTime);
            if (MathF.Abs(_time - shown) > SmallestStep)
            {
                shown = _time;
                UpdateTime(dayTime);
            }

            yield return Next.Frame;
        }

        Host.Current.Stores.Plain.Set(DefsString.weatherDayTime, _time % WholeDay);
        UpdateTime(dayTime);
        _changeDayTime = null;
    }

    /// <summary>While it only grows it is written down when the player leaves.</summary>
    private void SaveInterval()
    {
        var store = Host.Current.Stores.Plain;
        store.Set(DefsString.weatherChangeInterval, _changeInterval);
        if (IsOnTheWay)
        {
            store.Set(DefsString.weatherDayTime, _time % WholeDay);
        }
    }
}
