/// <summary>In the darkest hour the open observatory shows one constellation after another: the children of its object.</summary>
public class A9_Observatory_ZodiacManager : Component, IDayTimeUpdater
{
    internal TravelPlace? a9Place;
    internal SceneObject? startZodiac;

    // Seconds that one is shown.
    internal float showMinTime = 10;
    internal float showMaxTime = 20;

    private readonly List<SceneObject> _randomZodiacList = [];
    private SceneObject? _currentZodiac;
    /// <summary>
    /// Set while a wait is running, which keeps a second round from starting beside the first.
    /// </summary>
    private Tween? _zodiacSeq;
    /// <summary>
    /// True from the registering in OnCreated until StopListening has removed the handler, so the
    /// removal is done once, whether the message or the destruction comes first.
    /// </summary>
    private bool _listens;

    public void UpdateDayTime(float time)
    {
        // Starts the round when none is running. Daylight needs no branch here: the running wait
        // lapses, _ShowNextZodiac darkens the sky and sets no new wait, and the next call with a
        // time of 1 or more begins again.
        if (time >= 1 && _zodiacSeq is null && a9Place is not null && TravelAreaController.Instance.IsOpenedTravelPlace(a9Place.PlaceId))
        {
            _ShowNextZodiac();
        }
    }

    protected override void OnCreated()
    {
        foreach (var zodiac in Object.Children)
        {
            zodiac.Active = false;
            _randomZodiacList.Add(zodiac);
        }

        // Comes after the loop, which would otherwise switch it off again if it is one of the
        // children. It shows at any hour until the round first moves on.
        Show(startZodiac);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelObjectAppear, OnAppear);
        _listens = true;
    }

    protected override void OnEnabled() => WeatherController.Instance?.AddDayTimeUpdater(this);

    protected override void OnDisabled() => WeatherController.Instance?.RemoveDayTimeUpdater(this);

    protected override void OnDestroyed() => StopListening();

    private void OnAppear(IMessage message)
    {
        var (id, appearMotion) = (Message.TravelObjectAppear)message;
        if (a9Place is null || TravelAreaController.Instance.GetTravelElement(id)?.GetTravelTableData().place_id != a9Place.PlaceId)
        {
            return;
        }

        // One matching appearance is enough; from then on UpdateDayTime keeps the round going.
        StopListening();
        // With a motion the present constellation stays for one more wait; without one the change
        // comes at once.
        if (appearMotion)
        {
            _SetNextZodiac();
        }
        else
        {
            _ShowNextZodiac();
        }
    }

    private void StopListening()
    {
        if (_listens && MessageManager.CheckInstance)
        {
            _listens = false;
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelObjectAppear, OnAppear);
        }
    }

    private void _SetNextZodiac() => _zodiacSeq = this.Sequence().Interval(Chance.Range(showMinTime, showMaxTime)).Call(() =>
    {
        // Must be cleared first, or _ShowNextZodiac would take the finished wait for a running one
        // and return.
        _zodiacSeq = null;
        _ShowNextZodiac();
    });

    private void _ShowNextZodiac()
    {
        if (_zodiacSeq is not null)
        {
            return;
        }

        Show(null);
        // Before the darkest hour nothing is shown and no wait is set, so _zodiacSeq stays null
        // and UpdateDayTime can start anew.
        if (_randomZodiacList.Count == 0 || WeatherController.Instance is not { dayTime: >= 1 })
        {
            return;
        }

        // The one just hidden is still in the list, so it may be drawn twice in a row.
        Show(_randomZodiacList[Chance.Range(0, _randomZodiacList.Count)]);
        _SetNextZodiac();
    }

    private void Show(SceneObject? zodiac)
    {
        if (_currentZodiac is not null)
        {
            _currentZodiac.Active = false;
        }

        _currentZodiac = zodiac;
        if (zodiac is not null)
        {
            zodiac.Active = true;
        }
    }
}
