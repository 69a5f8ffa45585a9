/// <summary>What is done, and what it brings. The words unfold out of the icon.</summary>
public class MenuQuestGroup_Complete : MenuQuestGroup_Slot
{
    private const float UnfoldTime = 0.3f;
    private const float Height = 40;

    internal LocalFont _tfQuestDesc = null!;
    internal Image _imgRewardIcon = null!;
    internal TextSizer _textSizer = null!;

    /// <summary>The box of the words; its full width is that of the text.</summary>
    internal Rect _textTrans = null!;

    /// <summary>How many it brings.</summary>
    internal Label? _tfRewardCount;
    internal Image? _icon;

    /// <summary>
    /// The width last measured from the text, and the one ShowInfo unfolds to.
    /// </summary>
    private float _fWitdh;

    public override void SetData()
    {
        base.SetData();
        if (Quest is not { } quest || CSVDataManager.Instance.GetQuestData(quest.QuestId) is not { } row)
        {
            return;
        }

        _tfQuestDesc.SetChangeLocalText(() =>
        {
            _tfQuestDesc.text = QuestTexts.ShortGoal(quest);
            // The width follows the text, so it is measured again each time this callback writes
            // the words.
            FitWords();
        });
        _imgRewardIcon.Sprite = DefsFunc.GetRewardIcon(row.reward_type, row.reward_id);
        _tfRewardCount?.Text = $"{row.reward_count}";
        _icon?.Sprite = quest.QuestIcon;
    }

    public override void ShowInfo()
    {
        _sequence?.Kill();
        Measure();
        // Only a hidden box starts from width 0. One that is still folding away turns round from
        // the width it has, because its sequence was killed before it could switch the box off.
        if (!_textTrans.Object.Active)
        {
            _textTrans.Object.Active = true;
            _textTrans.Size = new Vector2(0, Height);
        }

        _sequence = Fold(_fWitdh, 1);
        if (!Stays)
        {
            _sequence.Interval(_fPlayTime).Call(HideInfo);
        }
    }

    public override void HideInfo()
    {
        _sequence?.Kill();
        // The box is switched off after the fold, so the closing stays visible. A ShowInfo in
        // between kills this sequence and with it the switching off.
        _sequence = Fold(0, 0).Call(() => _textTrans.Object.Active = false);
    }

    /// <summary>They were written anew while they are shown.</summary>
    public void FitWords()
    {
        var before = _fWitdh;
        Measure();
        // A hidden box is left alone, as ShowInfo measures again before it unfolds. A visible one
        // takes the new width at once, without a motion.
        if (_textTrans.Object.Active && _fWitdh != before)
        {
            _textTrans.Size = new Vector2(_fWitdh, Height);
        }
    }

    public void OnClickOpenQuestUI() => UIManager.Instance.Show(E_UIType.QuestUI);

    /// <summary>A line that stays tells of its quest whenever it comes.</summary>
    protected override void OnEnabled()
    {
        if (Stays)
        {
            // The words are set before ShowInfo measures them, and the box is switched off first
            // so that it unfolds from 0 again.
            SetData();
            _textTrans.Object.Active = false;
            ShowInfo();
        }
    }

    protected override void OnDisabled() => _sequence?.Kill();

    private void Measure()
    {
        // The sizer has to take in the new text before its width is read.
        _textSizer.OnUpdateText();
        _fWitdh = _textSizer.Object.Rect!.Width;
    }

    /// <summary>
    /// Width and fade run side by side, so both end after UnfoldTime, 0.3 seconds.
    /// </summary>
    private Sequence Fold(float width, float alpha) => this.Sequence()
        .Append(_textTrans.Object.SizeTo(new Vector2(width, Height), UnfoldTime))
        .Join(_tfQuestDesc.font!.FadeTo(alpha, UnfoldTime));
}
