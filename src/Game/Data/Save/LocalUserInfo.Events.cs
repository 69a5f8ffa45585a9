/*
 * Starts and ends event runs and keeps the puzzle's box counts. StartEvent picks the list by event
 * id, StartRun ends other active runs there through EndEvent and finds or adds the record, and
 * StartEvent then stamps it. Changes happen in memory and are queued with SaveNewEventData.
 */
using DataObject;

/// <summary>Runs of the limited events: 1 the puzzle, 2 the magic pot.</summary>
public partial class LocalUserInfo
{
    /// <summary>The record of this run, switched on. Runs of the same event with another number end.</summary>
    public LocalEventData? StartEvent(int eventId, int eventIdx)
    {
        LocalEventData? run = eventId switch
        {
            1 => StartRun(NewEvent.event1DataList, eventIdx),
            2 => StartRun(NewEvent.event2DataList, eventIdx),
            _ => null,
        };
        if (run is not null)
        {
            // StartRun may return a fresh record without ids, so they are set here.
            run.isEventOn = true;
            run.eventId = eventId;
            run.eventIdx = eventIdx;
        }

        SaveNewEventData();
        return run;
    }

    public void EndEvent(LocalEventData data, bool saveToServer)
    {
        data.isEventOn = false;
        if (data is LocalEvent2Data)
        {
            // Leftover materials go with the magic pot, both bounds included. The save is cleaned
            // even while no InventoryController is alive.
            for (var id = ConstantValue.CHECK_EVENT_2_END_MATERIAL_ID; id >= ConstantValue.EVENT_2_MATERIAL_ID; id--)
            {
                if (InventoryController.Instance.Alive())
                {
                    InventoryController.Instance.RemoveMaterialItemAll(id);
                }

                RemoveInventoryItem(id);
            }
        }

        SaveNewEventData();
        if (saveToServer)
        {
            WASServerClient.Instance.UpdateUserInfo(null);
        }
    }

    public void UpdateFixedEpicCount(LocalEventData data, int eventDataId, int count)
    {
        if (data is not LocalEvent1Data puzzle)
        {
            return;
        }

        if (puzzle.fixedEpicCounts.Find(box => box.eventBoxDataId == eventDataId) is { } known)
        {
            known.epicCount = count;
        }
        else
        {
            puzzle.fixedEpicCounts.Add(new LocalEventEpicCount { eventBoxDataId = eventDataId, epicCount = count });
        }

        SaveNewEventData();
    }

    private T StartRun<T>(List<T> runs, int eventIdx) where T : LocalEventData, new()
    {
        foreach (var run in runs)
        {
            if (run.isEventOn && run.eventIdx != eventIdx)
            {
                EndEvent(run, saveToServer: false);
            }
        }

        // A run that ended comes back with its progress if its number is asked for again. With 3
        // on and 4 asked for, 3 has been ended above and 4 gets a new record.
        if (runs.FindLast(run => run.eventIdx == eventIdx) is not { } current)
        {
            current = new T();
            runs.Add(current);
        }

        return current;
    }
}
