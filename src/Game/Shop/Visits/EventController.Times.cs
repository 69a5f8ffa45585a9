/*
 * Counts down the visits, the rest of the silver box, the wait for errands and the way to the next
 * key, and hands out the allowances of a day. OnAfterUpdate drives it: CountTimes for what follows
 * the clock, then End and Init for a run that is over, otherwise CountKey, and BeginDay when the
 * new-day flag is up. It works on the arrays that Read has filled. In passedEventValueTimes, place
 * 0 holds the time passed towards a key for the raincoat, but the time remaining until new errands
 * for the pot.
 */
using DataObject;

/// <summary>
/// Days, keys and breaks. Everything but the keys is counted by the clock, so it goes on while the game is closed; keys come only to somebody who plays.
/// </summary>
public partial class EventController
{
    // Where the allowances of a day stand.
    private const int KeysToday = 0;
    private const int SilverToday = 1;
    private const int GoldToday = 2;
    /// <summary>
    /// A limit with this value is not used up: TakeAllowance grants it without counting down.
    /// </summary>
    private const int NoEnd = -1;

    public bool CanEventKeyGet(int eventId) => IsLeft(eventId, KeysToday);

    public bool CanEventAdBoxOn(int eventId) => IsLeft(eventId, SilverToday);

    /// <summary>
    /// Read fills no limitInfo for the pot, so there it is enough that the visit is here.
    /// </summary>
    public bool CanEventRubyBoxOn(int eventId) => eventId == RaincoatId ? IsLeft(eventId, GoldToday) : _CheckEventExist(eventId);

    /// <summary>The silver box has rested.</summary>
    public bool CanEventAd(int eventId) => Find(eventId)?.localEventData is LocalEvent1Data { adLastUpdate: -1 };

    public EventBoxData? GetBoxData(int eventId, Event_Box_Open_Type type) => Find(eventId)?.boxDatas.GetValueOrDefault(type);

    public int GetEventBoxFee(int eventId, Event_Box_Open_Type type) => GetBoxData(eventId, type)?.open_fee_count ?? 0;

    /// <summary>How many of them today still has; -1 for no end.</summary>
    public int GetBoxesToday(int eventId, Event_Box_Open_Type type) => Find(eventId)?.limitInfo is { } limits && (int)type < limits.Length ? Number(limits[(int)type]) : 0;

    public int GetEventKeyCount(int eventId) => Find(eventId) is { } info ? Number(info.eventInfo[0]) : 0;

    public double GetEventKeyRemainTime(int eventId) => RemainTime(eventId, Event_Box_Open_Type.Event_Key, 0);

    /// <summary>
    /// While the box does not rest, the time passed is 0 and this gives the full cool_time;
    /// CanEventAd tells whether it rests at all.
    /// </summary>
    public double GetEventBoxAdRemainTime(int eventId) => RemainTime(eventId, Event_Box_Open_Type.Ads, 1);

    /// <summary>A silver box has been opened: it rests now.</summary>
    public bool StartBoxAdTimeCheck(int eventId)
    {
        if (Find(eventId) is not { localEventData: LocalEvent1Data saved } info)
        {
            return false;
        }

        var rests = info.boxDatas.ContainsKey(Event_Box_Open_Type.Ads);
        // -1 means no rest. Without a box of this type there is nothing to wait for, and the
        // caller gets false.
        saved.adLastUpdate = rests ? Now : -1;
        info.passedEventValueTimes[1] = 0;
        _UpdateEventInfo(info);
        return rests;
    }

    protected override void OnAfterUpdate()
    {
        if (_menuUI is null || !GameTimer.Instance.IsSyncTimeServer)
        {
            return;
        }

        foreach (var info in _currentEventsDic.Values)
        {
            CountTimes(info);
            // A run that is over stays while AdManager has IsAsked set, and goes on earning keys
            // until then.
            if (info.remainEventTime <= 0 && AdManager.Instance is not { IsAsked: true })
            {
                End(info, saveToServer: true);
                Init();
                // Init has emptied the dictionary that this loop walks through, so the loop must
                // not go on.
                return;
            }

            CountKey(info);
        }

        if (Save.IsNewDayForEvent)
        {
            BeginDay();
        }
    }

    protected override void OnPaused(bool paused)
    {
        if (paused || _menuUI is null)
        {
            return;
        }

        if (!GameTimer.Instance.IsSyncTimeServer)
        {
            if (_connectedEventUI is { } window)
            {
                UIManager.Instance.Close(window.uiType);
                _connectedEventUI = null;
            }

            _menuUI.SetAllEventBtnActive(false);
            // Cleared without End, so nothing is paid out or closed. The saved runs stay and are
            // read again when the server next answers.
            _currentEventsDic.Clear();
        }
        else if (!CheckEventExist())
        {
            Init();
        }
    }

    /// <summary>Somebody may have come while the line was quiet.</summary>
    private void OnServerStateChange(IMessage message)
    {
        if (_menuUI is not null && !CheckEventExist())
        {
            Ask();
        }
    }

    /// <summary>Every visit gets its day, whichever stands first. Others may begin with it.</summary>
    private void BeginDay()
    {
        Save.IsNewDayForEvent = false;
        foreach (var info in _currentEventsDic.Values)
        {
            if (info.localEventData is LocalEvent1Data raincoat)
            {
                BeginDay(info, raincoat);
            }
        }

        _connectedEventUI?.UpdateNewDay();
        // Visits that are already here are turned down by Begin through _CheckEventExist.
        Ask();
    }

    /// <summary>
    /// Replaces what was left of the day before instead of adding to it; the keys in eventInfo
    /// stay. The new keyLastUpdate tells Begin that today has had its allowances.
    /// </summary>
    private static void BeginDay(CurrentEventInfo info, LocalEvent1Data raincoat)
    {
        (info.limitInfo, raincoat.keyLastUpdate) = (FullDay(info).Split(';'), Now);
        _UpdateEventInfo(info);
    }

    private static string FullDay(CurrentEventInfo info)
    {
        // The order is that of KeysToday, SilverToday and GoldToday. Limits of 5, 3 and -1 give
        // "5;3;-1"; a missing box gives 0.
        return $"{Limit(Event_Box_Open_Type.Event_Key)};{Limit(Event_Box_Open_Type.Ads)};{Limit(Event_Box_Open_Type.Ruby)}";

        int Limit(Event_Box_Open_Type type) => info.boxDatas.GetValueOrDefault(type)?.oneday_limit ?? 0;
    }

    private static void CountTimes(CurrentEventInfo info)
    {
        info.remainEventTime = Math.Max(0, info.localEventData.eventEndTime - Now);
        switch (info.localEventData)
        {
            case LocalEvent1Data { adLastUpdate: not -1 } raincoat:
                // A clock that was ahead must not let it rest for longer.
                raincoat.adLastUpdate = Math.Min(raincoat.adLastUpdate, Now);
                // Opened at 1000 with a cool_time of 600: at 1300 there are 300 passed, at 1600
                // the rest ends and adLastUpdate goes back to -1.
                info.passedEventValueTimes[1] = Now - raincoat.adLastUpdate;
                if (info.passedEventValueTimes[1] >= (info.boxDatas.GetValueOrDefault(Event_Box_Open_Type.Ads)?.cool_time ?? 0))
                {
                    (raincoat.adLastUpdate, info.passedEventValueTimes[1]) = (-1, 0);
                    _UpdateEventInfo(info);
                }

                break;
            case LocalEvent2Data pot:
                pot.questLastUpdate = Math.Min(pot.questLastUpdate, Now);
                info.passedEventValueTimes[0] = Math.Max(0, pot.questLastUpdate + (info.constantData?.quest_cooltime ?? 0) - Now);
                break;
        }
    }

    private void CountKey(CurrentEventInfo info)
    {
        // The pot has no boxes and leaves here, so its waiting time in place 0 is not added to.
        if (info.boxDatas.GetValueOrDefault(Event_Box_Open_Type.Event_Key) is not { } box)
        {
            return;
        }

        // Not part of the save, so it starts from 0 when the run is read again.
        info.passedEventValueTimes[0] += TimeManager.Instance.deltaTime;
        if (info.passedEventValueTimes[0] < box.cool_time)
        {
            return;
        }

        // Anything beyond cool_time is dropped, so one update brings one key at most. The count
        // starts over even when no allowance is left.
        info.passedEventValueTimes[0] = 0;
        if (TakeAllowance(info, KeysToday))
        {
            info.eventInfo[0] = Text(Number(info.eventInfo[0]) + 1);
            ShowButton(info, true);
            _UpdateEventInfo(info);
        }
    }

    /// <returns>False when today has none left.</returns>
    private static bool TakeAllowance(CurrentEventInfo info, int place)
    {
        var left = Number(info.limitInfo[place]);
        if (left > 0)
        {
            info.limitInfo[place] = Text(left - 1);
        }

        // Judges the value before the subtraction: 1 becomes 0 and is still granted, 0 is refused.
        return left is > 0 or NoEnd;
    }

    private bool IsLeft(int eventId, int place) => Find(eventId)?.limitInfo is { } limits && place < limits.Length && Number(limits[place]) is > 0 or NoEnd;

    private double RemainTime(int eventId, Event_Box_Open_Type type, int place) =>
        GetBoxData(eventId, type) is { } box ? box.cool_time - Find(eventId)!.passedEventValueTimes[place] : 0;
}
