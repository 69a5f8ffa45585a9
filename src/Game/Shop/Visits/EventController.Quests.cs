/// <summary>The errands of the pot, and what it can cook.</summary>
public partial class EventController
{
    /// <summary>
    /// SetNewEventQuest fills slots 1 to this number, and Begin draws anew when fewer were read
    /// back. NewPot has to hold as many errand parts, or Parts would turn down the texts that
    /// _UpdateEventInfo saves.
    /// </summary>
    private const int Errands = 2;

    public List<EventQuestElement>? GetCurrentEventQuests(int eventId) => Find(eventId)?.eventQuestList;

    public IEnumerable<EventQuestElement> GetCurrentAllEventQuests() => _currentEventsDic.Values.SelectMany(static info => info.eventQuestList);

    /// <summary>Seconds until new errands are free.</summary>
    public double GetEventQuestRefreshRemainTime(int eventId) => eventId == PotId && Find(eventId) is { } info ? info.passedEventValueTimes[0] : 0;

    /// <summary>
    /// The pot keeps its number of dishes in the first part of eventInfo; the raincoat keeps its
    /// keys there, hence the check of the id.
    /// </summary>
    public int GetEventCraftCount(int eventId) => eventId == PotId && Find(eventId) is { } info ? Number(info.eventInfo[0]) : 0;

    /// <summary>Draws both errands anew.</summary>
    public void SetNewEventQuest(int eventId)
    {
        if (Find(eventId) is not { localEventData: DataObject.LocalEvent2Data saved } info)
        {
            return;
        }

        info.eventQuestList.Clear();
        for (var slot = 1; slot <= Errands; slot++)
        {
            // Weighted by select_rate among the rows of this slot. A slot that yields nothing
            // leaves the list short, and Begin then draws both again when it next reads the run.
            if (CSVDataManager.Draw([.. Tables.GetEventQuestDatas(eventId).Where(row => row.slot_id == slot)], static row => row.select_rate) is { } drawn)
            {
                info.eventQuestList.Add(Quest(drawn, 0, false));
            }
        }

        // Has to be set before CountTimes, which works out the wait from it: with a quest_cooltime
        // of 3600 that is Now + 3600 - Now = 3600.
        saved.questLastUpdate = Now;
        CountTimes(info);
        _UpdateEventInfo(info);
        SaveToServer("errands");
        QuestController.Instance.EventQuestHandler?.Init();
        _connectedEventUI?.SetQuestSlot();
    }

    /// <summary>An errand has come further.</summary>
    public void UpdateEventQuest(EventQuestElement questElement)
    {
        if (Find(questElement.eventId) is { } info)
        {
            // Writes info.eventQuestList, not questElement, so progress is saved if the element
            // handed in is the one from that list.
            _UpdateEventInfo(info);
            ShowButton(info, _CheckIsEventMarkOn(info));
            _connectedEventUI?.UpdateEventQuest(questElement);
        }
    }

    /// <summary>Pays for an errand that is done, once.</summary>
    public void GetEventQuestReward(EventQuestElement questElement)
    {
        // IsWaiting keeps the reward from being paid twice. The row is looked up here so that the
        // errand is not marked before its reward is known.
        if (Find(questElement.eventId) is not { } info || !info.eventQuestList.Contains(questElement) || !IsWaiting(questElement) || Tables.GetEventQuestData(questElement.QuestId) is not { } row)
        {
            return;
        }

        // Comes before _UpdateEventInfo, which writes IsRewardComplete as the last digit of the
        // errand's text.
        questElement.GetRewardQuest();
        QuestController.Instance.EventQuestHandler?.CheckAlarm();
        InventoryController.Instance.AddItem(row.reward_id, row.reward_amount, false);
        _UpdateEventInfo(info);
        SaveToServer("errand");
    }

    /// <summary>Something has been cooked.</summary>
    public void DoEventCraft(int eventId)
    {
        if (Find(eventId) is not { } info)
        {
            return;
        }

        if (eventId == PotId)
        {
            info.eventInfo[0] = Text(Number(info.eventInfo[0]) + 1);
        }

        _UpdateEventInfo(info);
        SaveToServer("craft");
    }

    /// <summary>It is done, and its reward waits.</summary>
    internal static bool IsWaiting(QuestElement quest) => quest.IsClearQuest() && !quest.IsRewardComplete;

    private static EventQuestElement Quest(EventQuestData row, int count, bool isPaid)
    {
        var quest = new EventQuestElement(row.event_id);
        quest.Init(row.id, count, row.quest_clear_count, row.quest_type, ConstantValue.INDEX_NONE, isPaid);
        return quest;
    }

    /// <summary>None when one of them is not known any more, or none was drawn yet.</summary>
    private static void ReadQuests(CurrentEventInfo info)
    {
        // In "3;12_4_0;15_1_1" the 3 is skipped as the number of dishes; then come errand 12 at
        // count 4, unpaid, and errand 15 at count 1, paid. An entry without three parts or without
        // a row is left out by itself; Begin sees the short list and replaces both.
        foreach (var saved in info.eventInfo.Skip(1))
        {
            if (saved.Split('_') is [var id, var count, var isPaid] && Tables.GetEventQuestData(Number(id)) is { } row)
            {
                info.eventQuestList.Add(Quest(row, Number(count), Number(isPaid) == 1));
            }
        }
    }

    private static bool _IsClearQuestExist(CurrentEventInfo eventInfo) => eventInfo.eventQuestList.Exists(IsWaiting);

    /// <summary>Also writes the number of dishes on their badge.</summary>
    private static bool _IsCanEventCraftExist(CurrentEventInfo eventInfo)
    {
        if (eventInfo.eventData.id != PotId)
        {
            return false;
        }

        var made = Number(eventInfo.eventInfo[0]);
        // With 3 dishes made, rows that unlock at 0 and 3 are looked at and one at 5 is not.
        // CanCook does not check the unlock count, so it is compared here.
        var count = eventInfo.eventCraftData.Count(row => made >= row.unlock_craft_count && CanCook(row));
        GamePlayManager.Instance.GameAlarmController?.UpdateAlarm(E_AlarmType.EventCraft, count);
        return count > 0;
    }

    internal static bool CanCook(EventCraftData row)
    {
        var isGuest = row.craft_type == CraftType.Type_Traveler;
        return !(isGuest && TravelerController.Instance.IsHaveTraveler(row.result_item_id))
            && Has(row.need_item_id_1, row.need_item_amount_1) && Has(row.need_item_id_2, row.need_item_amount_2) && Has(row.need_item_id_3, row.need_item_amount_3);

        // An amount of 0 marks a need that the row does not use; it counts as met without asking
        // the bag.
        static bool Has(int id, int amount) => amount <= 0 || InventoryController.Instance.IsHaveItem(id, amount);
    }

    /// <summary>
    /// Listen ties this to MaterialChange and AccessoryChange. Whatever is not a MaterialChange is
    /// cast to AccessoryChange, so a third kind of message would throw here.
    /// </summary>
    private void _OnChangeEventCraftMaterial(IMessage receiveMessage)
    {
        if (Find(PotId) is { } info)
        {
            ShowButton(info, _CheckIsEventMarkOn(info));
            _connectedEventUI?.UpdateEventCraft(receiveMessage is Message.MaterialChange material ? material.mId : ((Message.AccessoryChange)receiveMessage).accId);
        }
    }
}
