using Brambleworks;
using DataObject;

/// <summary>
/// The limited events that the server announces: 1, the raincoat in boxes, and 2, the pot of moon. Ties each to what is saved of its run,
/// counts its times and ends it. What needs an event that does not go on does nothing.
/// </summary>
public partial class EventController : SingletonMB<EventController>
{
    public const int RaincoatId = 1;
    public const int PotId = 2;

    private readonly OrderedDictionary<int, CurrentEventInfo> _currentEventsDic = [];
    private MenuUI? _menuUI;
    private EventBaseUI? _connectedEventUI;

    /// <summary>Somebody has come, and the player has not looked yet.</summary>
    private bool _isFirstOpen;

    private static LocalUserInfo Save => LocalUserInfo.Instance;

    private static CSVDataManager Tables => CSVDataManager.Instance;

    private static double Now => GameTimer.Instance.CurrentTime;

    public bool CheckEventExist() => _currentEventsDic.Count > 0;

    public bool _CheckEventExist(int eventId) => _currentEventsDic.ContainsKey(eventId);

    public EventData? GetEventData(int eventId) => Find(eventId)?.eventData;

    /// <summary>The visit at whose end this guest comes, while it is here.</summary>
    public EventData? VisitWith(int travelerId) => _currentEventsDic.Values.FirstOrDefault(info => info.eventData.preview_id1 == travelerId)?.eventData;

    /// <summary>What is saved of its run.</summary>
    public LocalEventData? GetEventLocalData(int eventId) => Find(eventId)?.localEventData;

    public EventConstantData? GetEventConstantData(int eventId) => Find(eventId)?.constantData;

    public string[]? GetEventRewardInfo(int eventId) => Find(eventId)?.rewardGetInfo;

    /// <summary>Seconds.</summary>
    public double GetRemainEventTime(int eventId) => Find(eventId)?.remainEventTime ?? 0;

    /// <summary>The offer is there and has not been taken.</summary>
    public bool IsEventPackageExist(int eventId, int idx) => GetEventPackageId(eventId, idx) is > 0 and var id && Save.GetPackageBuyItem(id) is null;

    /// <summary>-1 for none.</summary>
    public int GetEventPackageId(int eventId, int idx) => Find(eventId)?.eventPackageIdList is { } offers && idx >= 0 && idx < offers.Count ? offers[idx] : ConstantValue.INDEX_NONE;

    /// <summary>A window has opened: it stands in place of the main menu.</summary>
    public void ConnectEventUI(EventBaseUI eventUI)
    {
        (_connectedEventUI, _isFirstOpen) = (eventUI, false);
        _menuUI?.Hide(false);
    }

    /// <param name="idx">Of the menu's button.</param>
    public void CutConnectEventUI(int idx)
    {
        _connectedEventUI = null;
        foreach (var info in _currentEventsDic.Values)
        {
            if (info.eventData.btnIdx == idx)
            {
                ShowButton(info, _CheckIsEventMarkOn(info));
            }
        }

        _menuUI?.Show();
    }

    /// <summary>Shows where something comes from: the visit that gives it, or whichever is here.</summary>
    public void OpenWindowOf(int itemId)
    {
        var here = _currentEventsDic.Values;
        if ((here.FirstOrDefault(info => Gives(info, itemId)) ?? here.FirstOrDefault()) is { } visit)
        {
            MenuUI._OnClickOpenEventUI(visit.eventData);
        }
    }

    private static bool Gives(CurrentEventInfo visit, int itemId) =>
        visit.eventCraftData.Any(dish => dish.result_item_id == itemId)
        || Tables.GetEventGachaDatas(visit.eventData.id).Any(card => card.item_id == itemId)
        || Enum.GetValues<Event_Box_Grade>().Any(grade => Tables.GetEventBoxPoolDatas(visit.eventData.data_id, grade).Any(thing => thing.reward_id == itemId) && visit.boxDatas.Count > 0);

    public EventBaseUI? GetConnectedEventUI() => _connectedEventUI;

    /// <summary>The event whose window is open, -1 for none.</summary>
    public int GetCurrentEventUIId() => _connectedEventUI?.GetEventId() ?? ConstantValue.INDEX_NONE;

    /// <summary>The open window shows what can be spent there itself.</summary>
    public bool IsWithoutCounters => GetCurrentEventUIId() == PotId;

    public void SetRemainTimeTxt(Label timeTxt, TimeSpan remainTime) => DefsFunc.SetRemainTimeTxt(timeTxt, remainTime);

    public void SaveToServer(string log) => WASServerClient.Instance.UpdateUserInfo(null);

    protected override void OnEnabled() => Listen(MessageManager.Instance.AddMessageEvent);

    protected override void OnDisabled()
    {
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.MaterialChange, _OnChangeEventCraftMaterial);
        how(eMESSAGE_CODE.AccessoryChange, _OnChangeEventCraftMaterial);
        how(eMESSAGE_CODE.ServerStateChange, OnServerStateChange);
    }

    internal CurrentEventInfo? Find(int eventId) => _currentEventsDic.GetValueOrDefault(eventId);

    private void ShowButton(CurrentEventInfo info, bool isNew) => _menuUI?.SetOpenEventBtn(info.eventData, true, isNew);

    private bool _CheckIsEventMarkOn(CurrentEventInfo info)
    {
        // Asked in any case: it also counts the dishes for their badge.
        var canCook = _IsCanEventCraftExist(info);
        return _isFirstOpen || _IsClearQuestExist(info) || canCook;
    }

    /// <summary>Into the save, after every change.</summary>
    private static void _UpdateEventInfo(CurrentEventInfo info)
    {
        switch (info.localEventData)
        {
            case LocalEvent1Data raincoat:
                raincoat.eventClearInfo = string.Join(';', info.eventInfo);
                raincoat.limitRewardInfo = string.Join(';', info.limitInfo);
                raincoat.rewardGetInfo = string.Join(';', info.rewardGetInfo);
                break;
            case LocalEvent2Data pot:
                var errands = info.eventQuestList.Select(static quest => $"{quest.QuestId}_{quest.Count}_{(quest.IsRewardComplete ? 1 : 0)}");
                pot.eventClearInfo = string.Join(';', errands.Prepend(info.eventInfo[0]));
                pot.rewardGetInfo = string.Join(';', info.rewardGetInfo);
                break;
        }

        Save.SaveNewEventData();
    }
}
