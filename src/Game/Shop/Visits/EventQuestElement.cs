/// <summary>An errand of a visit.</summary>
public sealed class EventQuestElement(int eventId) : QuestElement
{
    public int eventId { get; } = eventId;
}
