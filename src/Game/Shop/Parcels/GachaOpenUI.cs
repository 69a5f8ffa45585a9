using UI;

/// <summary>A parcel is opened: it shakes, thinks, and gives what is in it, one thing after the other. Everything is in the bag already.</summary>
public sealed class GachaOpenUI : UIBase
{
    internal Label titleText = null!;
    internal Label noteText = null!;
    internal Image parcel = null!;

    /// <summary>Copied for each thing.</summary>
    internal GachaRewardSlot rewardOrigin = null!;
    internal SceneObject rewardParent = null!;

    // Seconds.
    private const double flyDelay = 2.5;
    private const double intervalDelay = 0.15;

    private readonly List<GachaRewardSlot> _slots = [];
    private TweenPart[]? _opening;
    private UIParamGachaOpenData _opened = null!;
    private Sequence? _telling;

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        var opened = _opened = (UIParamGachaOpenData)data!;
        (titleText.Text, parcel.Sprite) = (opened.title, opened.box);
        // It keeps its room and its secret until the parcel has opened.
        (noteText.Text, noteText.Object.Active) = ("", opened.note.Length > 0);
        _telling?.Kill();
        _telling = this.Sequence().Interval(flyDelay).Call(() => (titleText.Text, noteText.Text) = (opened.foundTitle ?? opened.title, opened.note));
        while (_slots.Count < opened.rewards.Count)
        {
            _slots.Add(rewardOrigin.Copy(rewardParent));
        }

        for (var i = 0; i < _slots.Count; i++)
        {
            _slots[i].Object.Active = i < opened.rewards.Count;
        }

        Object.Rect!.LayOutNow();
        _opening ??= parcel.Object.FindTweens("Opening");
        _opening.Restart();
        for (var i = 0; i < opened.rewards.Count; i++)
        {
            _slots[i].Init(opened.rewards[i]);
            _slots[i].AniStart(flyDelay + i * intervalDelay, parcel.Object.Position);
        }

        UIManager.Instance.HideTopUI();
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        UIManager.Instance.ShowUI(E_UIType.TopUI);
        for (var i = 0; i < _opened.eventRewards.Count; i++)
        {
            EventController.Instance.DoAfterOpenUIAnimation(_opened.eventId, _opened.eventRewards[i], _slots[i].itemIcon.Object.Position);
        }
    }
}
