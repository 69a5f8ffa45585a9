/// <summary>The window of an event. While it is open the controller tells it what has changed.</summary>
public abstract class EventBaseUI : UIBase
{
    protected EventData? _eventData;

    /// <summary>-1 for none.</summary>
    public int GetEventId() => _eventData?.id ?? -1;

    /// <summary>Boxes can be opened again: show what today has.</summary>
    public virtual void UpdateNewDay() { }

    public virtual void UpdateBoxOpenInfo(Event_Box_Open_Type boxType) { }

    /// <summary>Both errands are new.</summary>
    public virtual void SetQuestSlot() { }

    public virtual void UpdateEventQuest(QuestElement questElement) { }

    /// <param name="id">The material or accessory of which there is more or less now.</param>
    public virtual void UpdateEventCraft(int id) { }
}
