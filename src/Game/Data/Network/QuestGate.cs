/// <summary>Waits for a step of the player's progress: told after every reward of a quest, until it is open.</summary>
internal sealed class QuestGate(Func<bool> isCleared, Action changed)
{
    private bool _listens;

    /// <summary>Asks while it is closed; once open it stays open.</summary>
    public bool IsOpen
    {
        get
        {
            if (_listens && isCleared())
            {
                Stop();
            }

            return !_listens;
        }
    }

    public void Start()
    {
        if (!isCleared())
        {
            _listens = true;
            MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MenuNoticeQuestRewardComplete, OnReward);
        }
    }

    public void Stop()
    {
        if (_listens && MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MenuNoticeQuestRewardComplete, OnReward);
        }

        _listens = false;
    }

    private void OnReward(IMessage message) => changed();
}
