/// <summary>Leads to the island's quests and shows how far the current one is. It goes with the last present.</summary>
public class MenuDecoQuestButton : MenuDecoButton
{
    internal Slider? _questGage;

    private static CustomizeQuestHandler Quests => QuestController.Instance.CustomizeQuestHandler;

    protected override void OnStarted()
    {
        base.OnStarted();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.DecoQuestAllClearRewardComplete, _OnAllClear);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.DecoQuestRewardComplete, _OnProgress);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.DecoQuestClear, _OnProgress);
        _UpdateGage();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.DecoQuestAllClearRewardComplete, _OnAllClear);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.DecoQuestRewardComplete, _OnProgress);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.DecoQuestClear, _OnProgress);
        }
    }

    protected override void _ChangeNetworkState()
    {
        base._ChangeNetworkState();
        Object.Active &= !Quests.IsAllClear || !Quests.IsGetAllCompleteReward;
    }

    private void _OnAllClear(IMessage message)
    {
        _ChangeNetworkState();
        _UpdateGage();
    }

    private void _OnProgress(IMessage message) => _UpdateGage();

    private void _UpdateGage()
    {
        if (_questGage is not null)
        {
            _questGage.Value = Quests.CurrentQuestElement switch
            {
                null => 0,
                { IsRewardComplete: true } => 1,
                var quest => quest.Count / (float)quest.MaxCount,
            };
        }
    }
}
