/// <summary>Leads to the island's quests and shows how far the current one is. It goes with the last present.</summary>
public class MenuDecoQuestButton : MenuDecoButton
{
    internal Slider? _questGage;

    private static CustomizeQuestHandler Quests => QuestController.Instance.CustomizeQuestHandler;

    protected override void OnStarted()
    {
        // The base subscribes and calls _ChangeNetworkState, which lands in the override below, so
        // the quest rule already counts at the first showing.
        base.OnStarted();
        Listen(MessageManager.Instance.AddMessageEvent);
        _UpdateGage();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }
    }

    protected override void _ChangeNetworkState()
    {
        base._ChangeNetworkState();
        // This can only hide: the base has just set Active afresh, and it stays on unless all
        // quests are clear and the final reward is taken.
        Object.Active &= !Quests.IsAllClear || !Quests.IsGetAllCompleteReward;
    }

    /// <summary>
    /// One list serves adding and removing, so a message entered here is also taken off again.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.DecoQuestAllClearRewardComplete, _OnAllClear);
        how(eMESSAGE_CODE.DecoQuestRewardComplete, _OnProgress);
        how(eMESSAGE_CODE.DecoQuestClear, _OnProgress);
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
            // No quest gives 0 and a rewarded one a full bar. Otherwise it is the share done: 3 of
            // 4 gives 0.75, where the cast keeps the fraction.
            _questGage.Value = Quests.CurrentQuestElement switch
            {
                null => 0,
                { IsRewardComplete: true } => 1,
                var quest => quest.Count / (float)quest.MaxCount,
            };
        }
    }
}
