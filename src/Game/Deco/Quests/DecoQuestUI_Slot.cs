/// <summary>One quest: done, being worked at, the next one, or a later one.</summary>
public class DecoQuestUI_Slot : Component
{
    internal SceneObject _progress = null!, _complete = null!, _nextquest = null!, _lock = null!;

    /// <summary>Units: of what is being worked at, and of all others.</summary>
    internal float _height, _smallHeight;

    /// <summary>On the face of what is being worked at.</summary>
    internal Image _icon = null!;
    internal LocalFont _tfQuestName = null!;
    internal Slider _questProgress = null!;
    internal Label _tfCount = null!;
    internal SceneObject _btnGetReward = null!, _btnDisable = null!;

    /// <summary>Leads to where it can be done.</summary>
    internal SceneObject _shortcutMark = null!;

    /// <summary>What it asks: while that can be done and when it is done, and before, with how often.</summary>
    internal LocalFont[] _questDescs = [], _laterDescs = [];

    /// <summary>What has to be done first.</summary>
    internal LocalFont _tfPrevQuestDesc = null!;

    /// <summary>On all faces that promise it.</summary>
    internal Image[] _rewardIcons = [];
    internal Label[] _rewardTexts = [];

    /// <summary>
    /// Null before Init and after Release; UpdateInfo and the reward button then do nothing.
    /// </summary>
    private DecoQuestElement? _element;
    private DecoQuestUI_Reward? _rewardUI;

    private static CustomizeQuestHandler Quests => QuestController.Instance.CustomizeQuestHandler;

    public void Init(DecoQuestElement element, DecoQuestUI_Reward rewardUI)
    {
        // Drops the quest of an earlier Init, whose updates would otherwise go on redrawing this
        // slot.
        Release();
        (_element, _rewardUI) = (element, rewardUI);
        var row = element.QuestData;
        _icon.Sprite = element.QuestIcon;
        _tfQuestName.SetChangeLocalText(() => _tfQuestName.text = element.QuestName);
        foreach (var goal in _questDescs)
        {
            goal.SetChangeLocalText(() => goal.text = element.QuestDesc);
        }

        foreach (var goal in _laterDescs)
        {
            goal.SetChangeLocalText(() => goal.text = element.MaxCount > 1 ? Localization.Instance.GetLocalTextFormat("local_common_pair", element.QuestDesc, element.MaxCount) ?? "" : element.QuestDesc);
        }

        // The quest before is looked up by id minus one, so ids have to follow each other without
        // gaps. Where there is none, the text is left alone.
        if (Quests.GetQuestElement(element.QuestId - 1) is { } before)
        {
            _tfPrevQuestDesc.SetChangeLocalText(() => _tfPrevQuestDesc.text = $"<{before.QuestDesc}>");
        }

        foreach (var icon in _rewardIcons)
        {
            icon.Sprite = DefsFunc.GetRewardIcon(row.reward_type, row.reward_id);
        }

        foreach (var count in _rewardTexts)
        {
            count.Text = $"x{row.reward_count}";
        }

        // Draws the present state once, because the event subscribed to next reports only later
        // changes.
        UpdateInfo();
        element.onUpdate += UpdateInfo;
    }

    public void Release()
    {
        _element?.onUpdate -= UpdateInfo;
        _element = null;
    }

    public void UpdateInfo()
    {
        if (_element is not { } quest)
        {
            return;
        }

        // The order matters: IsProgress also holds for finished quests, so a reward already taken
        // is asked for first. A finished quest with its reward still waiting keeps the progress
        // face, which carries the button. If the current quest is 4, quest 5 is the next one and 6
        // is locked; with no current quest the comparison with null fails and the rest are locked.
        var face = quest switch
        {
            { IsRewardComplete: true } => _complete,
            { IsProgress: true } => _progress,
            _ => quest.QuestId == Quests.CurrentQuestElement?.QuestId + 1 ? _nextquest : _lock,
        };
        foreach (var one in (ReadOnlySpan<SceneObject>)[_progress, _complete, _nextquest, _lock])
        {
            one.Active = one == face;
        }

        // Only the progress face needs the tall size; the page lays the list out again after
        // refreshing its slots on opening.
        Object.Rect!.Size = Object.Rect.Size with { Y = face == _progress ? _height : _smallHeight };
        var isClear = quest.IsClearQuest();
        (_btnGetReward.Active, _btnDisable.Active) = (isClear, !isClear);
        // A finished quest has nothing left to do elsewhere, so the mark goes even if its type has
        // a shortcut.
        _shortcutMark.Active = !isClear && DefsShortcut.IsShorcutQuest(quest.QuestType, quest.QuestConditionId);
        _questProgress.Value = quest.Count / (float)quest.MaxCount;
        _tfCount.Text = $"{quest.Count}/{quest.MaxCount}";
    }

    public void OnClickGetReward()
    {
        // Checked again at the tap, so a reward that has been taken or not yet earned opens no
        // window.
        if (_element is { IsRewardComplete: false, QuestData: { } row } quest && quest.IsClearQuest())
        {
            // Filled before the reward is claimed: the reward slots ask the inventory whether an
            // idea is already owned, and asking afterwards could show a new one as a duplicate.
            _rewardUI?.SetData([DefsFunc.CreateRewardInfo(row.reward_type, row.reward_count, row.reward_id)]);
            _rewardUI?.Open();
            Quests.GetQuestReward(false);
        }
    }

    /// <summary>
    /// Follows the handler's current quest and not this slot's own. The page is closed first, so
    /// that it doesn't lie over the place it leads to.
    /// </summary>
    public void OnClickShorucut()
    {
        UIManager.Instance.Close(E_UIType.DecoQuestUI, false, true);
        if (Quests.CurrentQuestElement is { } quest)
        {
            DefsShortcut.ShorcutQuest(quest.QuestType, quest.QuestConditionId);
        }
    }
}
