/*
 * Shows the current main quest from the QuestHandler and keeps the card up to date while it is
 * open. Opening it loads the quest in _InitQuestInfo, which subscribes _OnUpdateInfo to the quest;
 * each update then redraws progress, reward and buttons. Execute only refreshes the waiting text.
 * Claiming a reward loads the quest again in the same window. Forget ends the subscriptions when
 * the window has closed or is removed, so whatever is subscribed on opening has to be released
 * there.
 */
using UI;

/// <summary>The main quest: what to do, the way there, and the reward.</summary>
public class QuestUI : UIBase
{
    // From this quest on somebody has seen enough to say what they think.
    private const int AskAfterQuest = 21;

    internal Image? _imgQuestIcon;
    internal LocalFont? _tfQuestName;
    internal LocalFont _tfQuestDesc = null!;
    internal LocalFont _tfQuestCount = null!;
    internal Slider _questProgress = null!;
    internal Image _imgRewardIcon = null!;
    internal Label _tfRewardCount = null!;

    /// <summary>Pale while the reward is not due.</summary>
    internal Group _rewardCanvasGroup = null!;
    internal SceneObject _helpBtnObj = null!;

    /// <summary>The button that leads there.</summary>
    internal SceneObject _shortcutMark = null!;
    internal Group _shortcutBtn = null!;

    /// <summary>Stands there while nothing can be shown: no whale has come, nobody has found a box.</summary>
    internal SceneObject _laterMark = null!;
    internal Label _laterText = null!;
    internal Color _progressCountColor = Color.White;
    internal Color _completeCountColor = Color.White;
    internal SceneObject _btnConfirm = null!;
    internal SceneObject _btnGetReward = null!;
    internal SceneObject _rewardEffect = null!;

    private QuestElement? _questElement;

    // Until the next picture is wanted, as it was last told.
    private int _second;

    /// <summary>It closes because the player wants to be shown the way.</summary>
    private bool _leads;

    private static QuestHandler Quests => QuestController.Instance.QuestHandler;

    public override void Init() { }

    public override void Remove() => Forget();

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        // Cleared at each opening; a value left from an earlier shortcut would skip the tutorial
        // check at the next close.
        _leads = false;
        _InitQuestInfo();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.PhotoMissionActive, _OnPhotoMissionActive);
    }

    public override void Execute(float fElapsed)
    {
        if (_laterMark.Active)
        {
            TellLater();
        }
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        if (!_leads)
        {
            // A lesson would lead elsewhere.
            UIManager.Instance.CheckTutorial();
        }

        Forget();
    }

    public void OnClickGetReward()
    {
        // Has to come before the claim, while _questElement and the icon still belong to the
        // finished quest. Only rewards of type Item fly; the others are claimed without it.
        if (_questElement is { IsRewardComplete: false } done && done.IsClearQuest() && CSVDataManager.Instance.GetQuestData(done.QuestId) is { reward_type: E_RewardType.Item } row)
        {
            // From the card's upper edge: below it the next quest can be read already.
            TreasureGetUI.Instance?.DoTreasureFlyIconAni((_imgQuestIcon ?? _imgRewardIcon).Object.Position, _imgRewardIcon.Sprite, row.reward_count);
        }

        Quests.GetQuestReward(false);
        // Moves the subscription to whatever quest the handler gives after the claim.
        _InitQuestInfo();
        // This looks at the quest just loaded, not the one just claimed: 21 does not pass, 22
        // does. The pattern also fails on null.
        if (_questElement is { QuestId: > AskAfterQuest })
        {
            LocalUserInfo.Instance.CheckMarketView();
        }
    }

    public void OnClickShorcutMenu()
    {
        if (_questElement is { } quest)
        {
            // Taken before Close, whose end sets _questElement to null.
            var (type, condition) = (quest.QuestType, quest.QuestConditionId);
            if (!DefsShortcut.IsShorcutQuest(type, condition))
            {
                // The box has gone meanwhile.
                _OnUpdateInfo();
                return;
            }

            // Set before Close, because OnCloseEnd reads it to leave out the tutorial check.
            _leads = true;
            Close();
            DefsShortcut.ShorcutQuest(type, condition);
        }
    }

    public void OnClickHelp()
    {
        if (_questElement is null || !Tutor.MayOpen(E_UIType.GuidePopUpUI))
        {
            return;
        }

        UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(_questElement.QuestLinkedGuideId, null));
        Host.Current.Stores.Plain.Set("QuestGuide", 1);
    }

    private void Forget()
    {
        // May run twice, at the end of closing and on removal; the second time the quest is null
        // and there is nothing to detach.
        _questElement?.onUpdate -= _OnUpdateInfo;
        _questElement = null;
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.PhotoMissionActive, _OnPhotoMissionActive);
        }
    }

    private void _InitQuestInfo()
    {
        // Detached before the field is overwritten. Otherwise an earlier quest would go on
        // redrawing the card, and the same quest loaded again would call the handler twice for
        // each update.
        _questElement?.onUpdate -= _OnUpdateInfo;
        _questElement = Quests.GetQuest();
        // Without a quest or its row nothing is drawn and nothing subscribed; the card keeps its
        // contents.
        if (_questElement is not { } quest || CSVDataManager.Instance.GetQuestData(quest.QuestId) is not { } row)
        {
            return;
        }

        _imgQuestIcon?.Sprite = quest.QuestIcon;
        _tfQuestName?.SetChangeLocalText(() => _tfQuestName.text = quest.QuestName);
        _tfQuestDesc.SetChangeLocalText(() => _tfQuestDesc.text = quest.QuestDesc);
        _imgRewardIcon.Sprite = DefsFunc.GetRewardIcon(row.reward_type, row.reward_id);
        _tfRewardCount.Text = $"x{row.reward_count}";
        _OnUpdateInfo();
        _helpBtnObj.Active = quest.QuestLinkedGuideId > 0;
        quest.onUpdate += _OnUpdateInfo;
    }

    private void _OnUpdateInfo()
    {
        if (_questElement is not { } quest)
        {
            return;
        }

        // Reached but not yet collected. Colour, text, effect and buttons all follow from this one
        // value.
        var isDue = quest.IsClearQuest() && !quest.IsRewardComplete;
        // The cast keeps the fraction: 3 of 5 gives 0.6, where whole numbers would give 0. A count
        // above the goal, such as 7 of 5, stops at 1.
        _questProgress.Value = Math.Min(1, quest.Count / (float)quest.MaxCount);
        _tfQuestCount.font!.Color = isDue ? _completeCountColor : _progressCountColor;
        _tfQuestCount.SetChangeLocalText(() => _tfQuestCount.text = $"{Localization.Instance.GetLocalText(isDue ? "local_common_complete" : "local_common_progress")} {quest.Count}/{quest.MaxCount}");
        _rewardCanvasGroup.Alpha = isDue ? 1 : 0.5f;
        (_rewardEffect.Active, _btnGetReward.Active, _btnConfirm.Active) = (isDue, isDue, !isDue);
        // Needs an unfinished quest, while isDue needs a finished one, so the shortcut and the
        // reward button do not show together.
        var leads = !quest.IsClearQuest() && DefsShortcut.IsShorcutQuest(quest.QuestType, quest.QuestConditionId);
        (_shortcutMark.Active, _shortcutBtn.CatchesPointer) = (leads, leads);
        // For kinds that have a way which is not open now. Kinds without any way show neither
        // mark.
        _laterMark.Active = !leads && !quest.IsClearQuest() && QuestTerms.Of(quest.QuestType) is { Way: not null };
        // The time left is at least 0, so -1 differs from it and makes TellLater write the text
        // even when the second is the same.
        _second = -1;
        TellLater();
    }

    /// <summary>Only of a picture it is known when the next one is wanted.</summary>
    private void TellLater()
    {
        // The cast drops fractions: 59.9 seconds count as 59, and less than one second already
        // reads as ready. Other kinds get 0 and so the same ready text.
        var left = _questElement is { QuestType: E_QuestTermType.CameraMission } ? Math.Max(0, (int)PhotoMissionController.Instance.RemainCoolTime) : 0;
        // Execute comes here again and again while the mark shows; the text is built only when the
        // whole second has changed.
        if (left != _second)
        {
            _second = left;
            _laterText.Text = left == 0
                ? Localization.Instance.GetLocalText("local_common_ready")
                : Localization.Instance.GetLocalTextFormat("local_remaining_cooltime", DefsFunc.LargestUnit(TimeSpan.FromSeconds(left))) ?? "";
        }
    }

    private void _OnPhotoMissionActive(IMessage message)
    {
        // Whether the way is open depends on the active mission for this kind, so the buttons are
        // worked out again without waiting for a quest update.
        if (_questElement is { QuestType: E_QuestTermType.CameraMission })
        {
            _OnUpdateInfo();
        }
    }
}
