/// <summary>Passes every report of progress on to the errands of the visits.</summary>
public class EventQuestHandler : BaseQuestHandler
{
    private EventQuestElement[] _currentEventQuests = [];

    public override void Init()
    {
        // A snapshot: errands that the controller adds later get no reports until Init runs again.
        _currentEventQuests = [.. EventController.Instance?.GetCurrentAllEventQuests() ?? []];
        CheckAlarm();
    }

    public override void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId)
    {
        foreach (var quest in _currentEventQuests)
        {
            // The type is compared first, so an errand of another type is not touched. Only an
            // errand that answers true sets off the alarm, which recounts all of them, and the
            // report to the controller.
            if (quest.QuestType == eQuestType && quest.UpdateQuest(nCount, nId, false))
            {
                CheckAlarm();
                EventController.Instance?.UpdateEventQuest(quest);
            }
        }
    }

    /// <summary>How many rewards wait.</summary>
    public void CheckAlarm() => GamePlayManager.Instance.GameAlarmController?.UpdateAlarm(E_AlarmType.EventQuest, _currentEventQuests.Count(EventController.IsWaiting));
}
