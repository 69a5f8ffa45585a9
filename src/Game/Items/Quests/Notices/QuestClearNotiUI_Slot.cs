/// <summary>One short line about a quest. It goes by itself.</summary>
public class QuestClearNotiUI_Slot : Component
{
    /// <summary>Seconds to read.</summary>
    internal float _fPlayTime = 2;
    internal LocalFont _tfDesc = null!;
    internal Label? _tfCount;
    internal Slider? _questGage;
    internal Image? _icon;

    private TweenPart[]? _openAnimations;
    private TweenPart[]? _closeAnimations;
    private Action<QuestClearNotiUI_Slot>? _onReturnSlot;
    private float _fTimer;
    private bool _isClosing;

    /// <summary>
    /// Has to run before the slot is used, or _OnComplete hides it without handing it back to a
    /// list.
    /// </summary>
    public void Init(Action<QuestClearNotiUI_Slot> onReturnSlot) => _onReturnSlot = onReturnSlot;

    /// <summary>
    /// Also takes over a slot that is still visible or closing: timer and closing mark start
    /// afresh, so the new text gets its full time.
    /// </summary>
    public void SetText(E_QuestTermType questType, int conditionId, int curCount, int maxCount)
    {
        (_fTimer, _isClosing) = (0, false);
        _closeAnimations ??= Object.FindTweens("Close");
        // Undoes what an earlier closing left behind, before the slot is shown and its opening
        // starts.
        Array.ForEach(_closeAnimations, static motion => motion.ToStart());
        Object.Active = true;
        (_openAnimations ??= Object.FindTweens("Open")).Restart();
        // Without a row for this type the icon keeps its former picture.
        if (_icon is not null && CSVDataManager.Instance.GetQuestDataInfo(questType) is { } row)
        {
            _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_assets, row.icon_name);
        }

        _tfDesc.SetChangeLocalText(() => _tfDesc.text = QuestTexts.ShortGoal(questType, conditionId));
        _tfCount?.Text = $"{curCount}/{maxCount}";
        _questGage?.Value = curCount / (float)maxCount;
    }

    public void Close()
    {
        _isClosing = true;
        (_closeAnimations ??= Object.FindTweens("Close")).Restart();
    }

    /// <summary>Free for another text.</summary>
    public void _OnComplete()
    {
        // Hides the slot without a closing motion. Execute calls this after the closing has
        // played, QuestClearNotiUI at once.
        Object.Active = false;
        _onReturnSlot?.Invoke(this);
    }

    public void Execute(float fElapsed)
    {
        _fTimer += fElapsed;
        // With 2 seconds to read, the first call at or past 2 starts the closing. The slot is
        // given back in a later call, once the closing motions have stopped.
        if (!_isClosing && _fTimer >= _fPlayTime)
        {
            Close();
        }
        else if (_isClosing && !UIShowTween.IsPlaying(_closeAnimations))
        {
            _OnComplete();
        }
    }

    protected override void OnUpdate() => Execute(TimeManager.Instance.deltaTime);
}
