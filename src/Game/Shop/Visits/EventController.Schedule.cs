/*
 * Turns the server's list of visits into live entries of _currentEventsDic and closes the runs
 * whose time is over. Init empties the dictionary and calls Ask; the reply reaches Answer, which
 * settles ended runs through EndLeft, lets Begin open new ones and then adds the offers to those.
 * Begin ties a visit to its saved run and has Read split the saved texts into arrays. These arrays
 * are the working copy, so a change to them reaches the save when _UpdateEventInfo joins them
 * again.
 */
using System.Globalization;
using DataObject;

/// <summary>Who is here: asks the server, and begins and ends the runs.</summary>
public partial class EventController
{
    /// <summary>
    /// Six parts, the first being the number of keys. Parts measures a saved text by the length of
    /// this one.
    /// </summary>
    private const string NewRaincoat = "0;0;0;0;0;0";
    private const string NewPot = "0;0_0_0;0_0_0";
    private const string NoReward = "0;0";

    // Only the answer to the latest question counts.
    private int _question;

    /// <summary>From the beginning. Without the server nobody is here until it is back.</summary>
    public void Init()
    {
        _menuUI ??= UIManager.Instance.menuUI;
        _menuUI?.SetAllEventBtnActive(false);
        _currentEventsDic.Clear();
        // Answers to questions asked before this point carry the old number and are dropped by
        // Answer.
        _question++;
        // Each run knows for itself whether it has had its day.
        Save.IsNewDayForEvent = false;
        Ask();
    }

    /// <summary>Whoever goes on already stays as it is.</summary>
    private void Ask()
    {
        if (WASServerClient.Instance.IsConnectServerAble())
        {
            var question = _question;
            WASServerClient.Instance.SendWasPacket(ServerAPI.Event_GET_INFO, new BaseRequest(), reply => Answer(reply, question), null);
        }
    }

    private void Answer(Parsed reply, int question)
    {
        if (question != _question || !this.Alive())
        {
            return;
        }

        EndLeft();
        // Ids begun by this very answer. Offers go to these alone, so a visit that was already
        // going on does not get its offers a second time.
        var come = new List<int>();
        foreach (var item in reply["event_info"].Items)
        {
            if (item.TryRead<ServerEventInfo>(out var visit) && Begin(visit!))
            {
                come.Add(visit!.event_id);
            }
        }

        foreach (var item in reply["eventpackage_info"].Items)
        {
            if (item.TryRead<ServerEventPackageInfo>(out var offer) && come.Contains(offer!.event_id))
            {
                Find(offer.event_id)!.eventPackageIdList.Add(offer.package_id);
            }
        }
    }

    /// <summary>Those that left while the game was closed.</summary>
    private void EndLeft()
    {
        // The spread copies both lists first, so the loop does not depend on what Save.EndEvent
        // does to them.
        foreach (var run in (LocalEventData[])[.. Save.NewEvent.event1DataList, .. Save.NewEvent.event2DataList])
        {
            // Passes over a run without an end time, and the live one, which OnAfterUpdate ends.
            if (run.isEventOn && run.eventEndTime > 0 && run.eventEndTime <= Now && Find(run.eventId)?.localEventData != run && Tables.GetEventData(run.eventId) is { } row)
            {
                End(Read(run, row), saveToServer: false);
            }
        }
    }

    /// <summary>What the player has earned and not taken yet comes now. The rest leaves with the visit.</summary>
    private static void End(CurrentEventInfo info, bool saveToServer)
    {
        SewCoat(info);
        TakeCard(info);
        Save.EndEvent(info.localEventData, saveToServer);
    }

    private bool Begin(ServerEventInfo visit)
    {
        var now = GameTimer.Instance.GetCurrentDateTime();
        // The end is exclusive. StartEvent stands last so that the save is asked for a run after
        // everything else has passed.
        if (visit.begin_date > now || visit.end_date <= now || _CheckEventExist(visit.event_id)
            || Tables.GetEventData(visit.event_id) is not { } row || Save.StartEvent(visit.event_id, visit.event_idx) is not { } run)
        {
            return false;
        }

        // Seconds since 1970, to compare with Now; two days after the epoch give 172800. Read
        // needs it set, because CountTimes derives the remaining time from it.
        run.eventEndTime = (visit.end_date - DateTime.UnixEpoch).TotalSeconds;
        var info = Read(run, row);
        // Must precede SetNewEventQuest and GetEventKeyCount, which reach the run through Find.
        _currentEventsDic.Add(row.id, info);
        _isFirstOpen = true;
        if (run is LocalEvent1Data raincoat)
        {
            if (GameTimer.Instance.ParserDateTime(raincoat.keyLastUpdate).Date != GameTimer.Instance.TodayDateTime())
            {
                BeginDay(info, raincoat);
            }

            ShowButton(info, GetEventKeyCount(row.id) > 0);
        }
        else
        {
            if (info.eventQuestList.Count == Errands)
            {
                QuestController.Instance.EventQuestHandler?.Init();
            }
            else
            {
                SetNewEventQuest(row.id);
            }

            ShowButton(info, _CheckIsEventMarkOn(info));
        }

        InventoryController.Instance.SetNotiEventDrop();
        if (GetCurrentEventUIId() == row.id)
        {
            // It holds what was read before.
            _connectedEventUI!.UpdateNewDay();
        }

        return true;
    }

    /// <summary>Takes apart what is saved. A new run has nothing saved.</summary>
    private static CurrentEventInfo Read(LocalEventData run, EventData row)
    {
        var info = new CurrentEventInfo(run, row) { constantData = Tables.GetEventConstantData(row.id), eventCraftData = Tables.GetEventCraftDatas(row.id) };
        if (run is LocalEvent1Data raincoat)
        {
            foreach (var box in Tables.GetEventBoxDatas(row.data_id))
            {
                // FullDay and CountTimes look into boxDatas, so the boxes are filled in before the
                // limits and the times.
                info.boxDatas[box.open_type] = box;
                if (raincoat.fixedEpicCounts.Find(count => count.eventBoxDataId == box.id) is { } known)
                {
                    info.fixedEpicCountChecker[box] = known.epicCount;
                }
            }

            info.eventInfo = Parts(raincoat.eventClearInfo, NewRaincoat);
            info.rewardGetInfo = Parts(raincoat.rewardGetInfo, NoReward);
            info.limitInfo = Parts(raincoat.limitRewardInfo, FullDay(info));
        }
        else if (run is LocalEvent2Data pot)
        {
            info.eventInfo = Parts(pot.eventClearInfo, NewPot);
            // Splitting an empty text would give one empty part instead of none.
            info.rewardGetInfo = pot.rewardGetInfo.Length == 0 ? [] : pot.rewardGetInfo.Split(';');
            ReadQuests(info);
        }

        // Stands last: when the silver box has finished its rest, CountTimes writes the arrays
        // back into the save, and one not read yet would replace what is there.
        CountTimes(info);
        return info;
    }

    /// <summary>A text that has another number of parts is not one of ours.</summary>
    private static string[] Parts(string saved, string fresh)
    {
        // "5;1" against six parts gives six zeros, while a text of six parts is kept whatever they
        // say.
        var (parts, ours) = (saved.Split(';'), fresh.Split(';'));
        return parts.Length == ours.Length ? parts : ours;
    }

    /// <summary>
    /// Text that is empty, no integer or out of range counts as 0. A leading sign is accepted,
    /// which the -1 of NoEnd needs.
    /// </summary>
    private static int Number(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
