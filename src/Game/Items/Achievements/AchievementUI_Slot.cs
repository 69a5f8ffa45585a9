/// <summary>The live step of one chain.</summary>
public class AchievementUI_Slot : Component
{
    // Icons that fly to the counter.
    private const int Icons = 5;

    internal SceneObject _objAbleState = null!;
    internal SceneObject _objCompleteState = null!;
    internal Image? _icon;
    internal LocalFont _tfQuestTitle = null!;
    internal LocalFont _tfQuestDesc = null!;
    internal Slider _questProgress = null!;
    internal Label _tfCount = null!;
    internal LocalFont _tfCompleteQuestTitle = null!;
    internal SceneObject _btnGetReward = null!;
    internal Label _tfRewardCount = null!;
    internal Image _rewardIcon = null!;

    /// <summary>In its place while the reward is not due.</summary>
    internal SceneObject _btnDisable = null!;
    internal Label _tfDisableRewardCount = null!;
    internal Image _rewardDisableIcon = null!;

    /// <summary>
    /// Null until Init and again after Release; while it is set, this row is subscribed to its
    /// onUpdate.
    /// </summary>
    private AchievementElement? _element;

    /// <summary>Its reward waits.</summary>
    internal bool IsReady => _element is { IsRewardComplete: false } goal && goal.IsClearQuest();

    public void Init(AchievementElement element)
    {
        // The same row is bound anew at each opening. Without letting go first, the handler would
        // be added a second time, or would stay on the element shown before.
        Release();
        _element = element;
        // Filled in by hand once, since the event only tells of changes that come after the
        // subscription.
        _onUpdateInfo();
        element.onUpdate += _onUpdateInfo;
    }

    public void Release()
    {
        // Does nothing when no element is bound, so it may be called before the first Init or
        // twice in a row.
        _element?.onUpdate -= _onUpdateInfo;
        _element = null;
    }

    public void OnClickGetReward()
    {
        // Everything is checked again at the click: the reward is not taken yet, its table row
        // exists, the goal is reached and the network answers. The element and row found here are
        // used to the end, so type and amount stay those of the step that was checked.
        if (_element is not { IsRewardComplete: false, AchievementData: { } row } element || !element.IsClearQuest() || !UIManager.Instance.CheckNetwork())
        {
            return;
        }

        if (row.reward_type == E_RewardType.Ruby)
        {
            LogManager.OnAnalyticsLogEvent("Ruby_Get", "AchievementClear", row.reward_count);
        }

        // Items are handed over here and fly from the reward icon; the other types are turned into
        // a money type and only start their icon effect from the button.
        if (row.reward_type == E_RewardType.Item)
        {
            DefsFunc.GetReward(E_RewardType.Item, row.reward_count, row.reward_id, true);
            TreasureGetUI.Instance?.DoTreasureFlyIconAni(_rewardIcon.Object.Position, _rewardIcon.Sprite, row.reward_count);
        }
        else
        {
            MessageSender.Instance.MoneyAcquireIconEffect(DefsFunc.GetRewardToMoneyType(row.reward_type), row.reward_count, _btnGetReward.Position, Icons, false, true, false);
        }

        // Comes after the effects, which still need the icon and the amount of the step just
        // finished.
        QuestController.Instance.AchivementHandler.GetRewardQuest(element.QuestType);
        WASServerClient.Instance.UpdateUserInfo(null);
    }

    private void _onUpdateInfo()
    {
        // Without an element or a table row the slot keeps whatever it showed before.
        if (_element is not { AchievementData: { } row } element)
        {
            return;
        }

        (_objCompleteState.Active, _objAbleState.Active) = (element.IsRewardComplete, !element.IsRewardComplete);
        (_btnGetReward.Active, _btnDisable.Active) = (element.IsClearQuest(), !element.IsClearQuest());
        // The text is put together inside the callback, so each run reads the name afresh instead
        // of repeating a string made once.
        _tfCompleteQuestTitle.SetChangeLocalText(() => _tfCompleteQuestTitle.text = element.QuestName);
        // Step 0 is shown as level 1.
        _tfQuestTitle.SetChangeLocalText(() => _tfQuestTitle.text = $"{element.QuestName} {Localization.Instance.GetLocalText("local_common_ui_level")} {element.Step + 1}");
        _tfQuestDesc.SetChangeLocalText(() => _tfQuestDesc.text = element.QuestDesc);
        _icon?.Sprite = element.QuestIcon;
        // The cast keeps the fraction: 3 of 10 gives 0.3, where whole numbers would give 0 until
        // the goal is reached.
        _questProgress.Value = element.Count / (float)element.MaxCount;
        _tfCount.Text = $"{element.Count}/{element.MaxCount}";
        _rewardIcon.Sprite = _rewardDisableIcon.Sprite = DefsFunc.GetRewardIcon(row.reward_type, row.reward_id);
        _tfRewardCount.Text = _tfDisableRewardCount.Text = $"x{row.reward_count}";
    }
}
