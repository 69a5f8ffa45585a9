/// <summary>Tells for a moment how far the island's quest is while one decorates.</summary>
public class DecoCustomModeUI_QuestInfo : Component
{
    internal SceneObject _questInfoRoot = null!;

    /// <summary>Seconds that it stays.</summary>
    internal float _fPlayTime = 2;
    internal Image _icon = null!;
    internal LocalFont _tfDesc = null!;
    internal Label _tfCount = null!;
    internal Slider _questGage = null!;

    /// <summary>Over the count, when the quest is done.</summary>
    internal SceneObject _objComplete = null!;

    private TweenPart[] _openAnimations = [], _closeAnimations = [], _updateCount = [];
    /// <summary>
    /// Holds the single pending step: the wait before hiding, or the wait before the root is
    /// switched off. Whoever sets a new one kills the old one first, or a stale timer would hide a
    /// panel that has just been shown again.
    /// </summary>
    private Sequence? _sequence;
    private bool _isShown;

    /// <summary>The quest that is done and was told of.</summary>
    private int _told;

    public void ShowInfo()
    {
        _sequence?.Kill();
        _questInfoRoot.Active = true;
        (_isShown ? _updateCount : _openAnimations).Restart();
        _isShown = true;
        _sequence = this.Sequence().Interval(_fPlayTime).Call(HideInfo);
    }

    /// <summary>
    /// Does nothing while the panel is hidden, so the closing motion is not restarted by a second
    /// call.
    /// </summary>
    public void HideInfo()
    {
        if (_isShown)
        {
            _isShown = false;
            _sequence?.Kill();
            _closeAnimations.Restart();
            // The root stays active until the closing motion has had _fPlayTime to run; switching
            // it off at once would cut the motion.
            _sequence = this.Sequence().Interval(_fPlayTime).Call(() => _questInfoRoot.Active = false);
        }
    }

    protected override void OnCreated()
    {
        (_openAnimations, _closeAnimations, _updateCount) = (Object.FindTweens("OpenQuestInfo"), Object.FindTweens("CloseQuestInfo"), Object.FindTweens("UpdateCount"));
        _questInfoRoot.Active = false;
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    protected override void OnDisabled()
    {
        // Clears the flag along with the timer, so that the next ShowInfo plays the opening motion
        // and not just the count's.
        _sequence?.Kill();
        (_isShown, _questInfoRoot.Active) = (false, false);
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }
    }

    /// <summary>
    /// Takes the adding or the removing method, so both ends work through the same list of
    /// messages.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.DecoQuestClear, _OnDecoQuestClear);
        how(eMESSAGE_CODE.DecoQuestRewardComplete, _OnDecoQuestClear);
    }

    private void _OnDecoQuestClear(IMessage message)
    {
        // What is done is told once.
        if (Object.IsLive && QuestController.Instance.CustomizeQuestHandler.CurrentQuestElement is { IsRewardComplete: false } quest && !(quest.IsClearQuest() && quest.QuestId == _told))
        {
            // A finished quest 7 stores 7, and another message about it is then stopped above. An
            // unfinished step stores 0 and is shown each time.
            _told = quest.IsClearQuest() ? quest.QuestId : 0;
            _icon.Sprite = quest.QuestIcon;
            _tfDesc.SetChangeLocalText(() => _tfDesc.text = QuestTexts.ShortGoal(quest));
            // The cast keeps the fraction: 3 of 10 gives 0.3, where whole numbers would give 0.
            _questGage.Value = quest.Count / (float)quest.MaxCount;
            _tfCount.Text = $"{quest.Count}/{quest.MaxCount}";
            _objComplete.Active = quest.IsClearQuest();
            ShowInfo();
        }
    }
}
