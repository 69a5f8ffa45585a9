/// <summary>Lights a mark while the main quest asks for what this button or row serves.</summary>
public class QuestHighlightComponent : Component
{
    internal E_QuestTermType _questTermType = E_QuestTermType.AcquisitionOfHearts;

    /// <summary>0 for any.</summary>
    internal int _conditionId;
    internal SceneObject _mark = null!;

    public void SetQuestType(E_QuestTermType questTermType, int conditionId)
    {
        (_questTermType, _conditionId) = (questTermType, conditionId);
        if (Object.IsLive)
        {
            Look();
        }
    }

    protected override void OnEnabled()
    {
        Look();
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    protected override void OnDisabled()
    {
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.MenuNoticeQuestClear, _UpdateQuest);
        how(eMESSAGE_CODE.MenuNoticeQuestRewardComplete, _UpdateQuest);
        how(eMESSAGE_CODE.QuestStart, _UpdateQuest);
        if (_questTermType == E_QuestTermType.CameraMission)
        {
            how(eMESSAGE_CODE.PhotoMissionActive, _UpdateQuest);
            how(eMESSAGE_CODE.PhotoMissionDeactive, _UpdateQuest);
        }
    }

    private void _UpdateQuest(IMessage message) => Look();

    private void Look() => _mark.Active = QuestController.Instance?.QuestHandler.GetQuest() is { IsRewardComplete: false } quest
        && quest.QuestType == _questTermType && !quest.IsClearQuest()
        && (_conditionId == 0 || _conditionId == quest.QuestConditionId)
        && MenuGroupQuest.IsTime
        // Only pictures that somebody wants count.
        && (_questTermType != E_QuestTermType.CameraMission || PhotoMissionController.Instance.IsActiveMission);
}
