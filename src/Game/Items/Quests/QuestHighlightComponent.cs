/// <summary>Lights a mark while the main quest asks for what this button or row serves.</summary>
public class QuestHighlightComponent : Component
{
    internal E_QuestTermType _questTermType = E_QuestTermType.AcquisitionOfHearts;

    /// <summary>0 for any.</summary>
    internal int _conditionId;
    internal SceneObject _mark = null!;

    private static readonly eMESSAGE_CODE[] News =
    [
        eMESSAGE_CODE.MenuNoticeQuestClear, eMESSAGE_CODE.MenuNoticeQuestRewardComplete, eMESSAGE_CODE.QuestStart,
        eMESSAGE_CODE.PhotoMissionActive, eMESSAGE_CODE.PhotoMissionDeactive,
    ];

    // Hearts have one, and come and go all the time.
    private readonly Action<IMessage> _onNews;

    /// <summary>
    /// Kept in a field so that adding and removing use one and the same delegate, without making a
    /// new one each time.
    /// </summary>
    public QuestHighlightComponent() => _onNews = _ => Look();

    public void SetQuestType(E_QuestTermType questTermType, int conditionId)
    {
        (_questTermType, _conditionId) = (questTermType, conditionId);
        // While the object is not live the new values are only stored; OnEnabled looks at them
        // later.
        if (Object.IsLive)
        {
            Look();
        }
    }

    protected override void OnEnabled()
    {
        // News is not heard while disabled, so the mark is brought up to date before listening
        // starts again.
        Look();
        foreach (var code in News)
        {
            MessageManager.Instance.AddMessageEvent(code, _onNews);
        }
    }

    protected override void OnDisabled()
    {
        if (MessageManager.CheckInstance)
        {
            foreach (var code in News)
            {
                MessageManager.Instance.RemoveMessageEvent(code, _onNews);
            }
        }
    }

    /// <summary>
    /// The mark goes dark when there is no quest, or when it is paid or finished. A _conditionId of
    /// 3 lights only for a quest about 3, while 0 lights for each quest of the type. The photo
    /// mission is asked last, and only for camera quests, so other marks do not depend on it.
    /// </summary>
    private void Look() => _mark.Active = QuestController.Instance?.QuestHandler.GetQuest() is { IsRewardComplete: false } quest
        && quest.QuestType == _questTermType && !quest.IsClearQuest()
        && (_conditionId == 0 || _conditionId == quest.QuestConditionId)
        && MenuGroupQuest.IsTime
        // Only pictures that somebody wants count.
        && (_questTermType != E_QuestTermType.CameraMission || PhotoMissionController.Instance.IsActiveMission);
}
