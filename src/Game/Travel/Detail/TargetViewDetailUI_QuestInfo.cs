/// <summary>How far the main quest has come.</summary>
public class TargetViewDetailUI_QuestInfo : DetailBanner
{
    internal SceneObject _questInfoRoot = null!;
    internal LocalFont _tfDesc = null!;
    internal Label _tfCount = null!;
    internal SceneObject _objProgress = null!;
    internal Slider _questGage = null!;

    /// <summary>What has been done.</summary>
    internal LocalFont _tfQuestDesc = null!;
    internal SceneObject _objComplete = null!;

    /// <summary>Its end has been told.</summary>
    private int _doneQuest;

    /// <summary>
    /// The banner's root is the object assigned here, so hiding or replacing _questInfoRoot affects
    /// whatever the base class does through Root.
    /// </summary>
    private protected override SceneObject Root => _questInfoRoot;

    /// <summary>
    /// Looked up anew at each use, so a handler sees the quest of that moment; null when there is
    /// none.
    /// </summary>
    private static QuestElement? Quest => QuestController.Instance.QuestHandler.GetQuest();

    protected override void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.MenuNoticeQuestClear, _OnMenuNoticeQuestClear);
        how(eMESSAGE_CODE.MenuNoticeQuestRewardComplete, _OnMenuNoticeQuestRewardComplete);
        how(eMESSAGE_CODE.MenuNoticeQuestComplete, _OnMenuNoticeQuestRewardComplete);
    }

    private void _OnMenuNoticeQuestClear(IMessage message) => _UpdateQuestState();

    private void _OnMenuNoticeQuestRewardComplete(IMessage message)
    {
        // A reward message redraws only while the current quest is finished with its reward still
        // open; in other states the banner stays as it was.
        if (Quest is { IsRewardComplete: false } quest && quest.IsClearQuest())
        {
            _UpdateQuestState();
        }
    }

    private void _UpdateQuestState()
    {
        // Whatever the player is not looking at tells its news elsewhere.
        if (Quest is not { } quest || !Object.IsLive)
        {
            _questGage.Value = 0;
            return;
        }

        var isDone = quest.IsClearQuest();
        // Max keeps a quest with MaxCount 0 from dividing by zero, and the cast keeps the
        // fraction: 3 of 4 gives 0.75, not 0.
        _questGage.Value = isDone && quest.IsRewardComplete ? 1 : quest.Count / (float)Math.Max(1, quest.MaxCount);
        if (isDone && quest.IsRewardComplete)
        {
            return;
        }

        var isKnown = isDone && _doneQuest == quest.QuestId;
        (_objComplete.Active, _objProgress.Active) = (isDone, !isDone);
        var text = isDone ? _tfQuestDesc : _tfDesc;
        // The lambda holds on to this quest and this label, so a later run of it writes the same
        // goal into the same place.
        text.SetChangeLocalText(() => text.text = QuestTexts.ShortGoal(quest));
        _tfCount.Text = $"{quest.Count}/{quest.MaxCount}";
        if (!isKnown)
        {
            // ShowInfo stands first so that it also runs for an unfinished quest. The id is kept
            // only if it returned true and the quest is done; otherwise 0 lets the next update try
            // again.
            _doneQuest = ShowInfo() && isDone ? quest.QuestId : 0;
        }
    }
}
