using UI;

/// <summary>
/// A parcel is opened: it shakes, thinks, and gives what is in it, one thing after the other. A touch hurries it. Everything is in the bag already.
/// Boxes of a visit are opened in a row, and what was in them goes to the visit's window when all are done.
/// </summary>
public sealed class GachaOpenUI : UIBase
{
    internal Label titleText = null!;
    internal Label noteText = null!;
    internal Image parcel = null!;

    /// <summary>Copied for each thing.</summary>
    internal GachaFlySlot rewardOrigin = null!;
    internal SceneObject rewardParent = null!;

    /// <summary>Lies over all of it.</summary>
    internal SceneObject hurryObj = null!;

    /// <summary>The way back alone, and beside it the next box with its price.</summary>
    internal SceneObject backObj = null!, nextObj = null!;
    internal Label nextPriceText = null!;

    // Seconds.
    private const double flyDelay = 2.5;
    private const double intervalDelay = 0.15;

    // Whoever opens many of them has seen one think.
    private const double NextDelay = 0.6;

    private readonly List<GachaFlySlot> _slots = [];
    private readonly List<(int EventId, EventRewardInfo Reward)> _given = [];
    private TweenPart[] _thinking = [], _shaking = [], _opening = [];
    private Sequence? _waiting;
    private UIParamGachaOpenData _opened = null!;

    private bool IsOut => _waiting is null;

    public override void Init() => (_thinking, _shaking, _opening) = (parcel.Object.FindTweens("Thinking"), parcel.Object.FindTweens("Shaking"), parcel.Object.FindTweens("Opening"));

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        _given.Clear();
        Begin((UIParamGachaOpenData)data!, _thinking, flyDelay);
        UIManager.Instance.HideTopUI();
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        _waiting?.Kill();
        UIManager.Instance.ShowUI(E_UIType.TopUI);
        foreach (var (id, reward) in _given)
        {
            EventController.Instance.DoAfterOpenUIAnimation(id, reward, _slots[0].itemIcon.Object.Position);
        }

        _given.Clear();
    }

    /// <summary>Enough thinking.</summary>
    public void OnClickHurry()
    {
        if (!IsOut)
        {
            _waiting!.Kill();
            ComeOut();
        }
    }

    /// <summary>First one sees what is in this one.</summary>
    public void OnClickNext()
    {
        if (!IsOut)
        {
            OnClickHurry();
        }
        else if (IsActivated && _opened.next?.Invoke() is { } next)
        {
            Begin(next, _shaking, NextDelay);
        }
    }

    private void Begin(UIParamGachaOpenData opened, TweenPart[] motion, double delay)
    {
        _opened = opened;
        _given.AddRange(opened.eventRewardInfoList.Select(reward => (opened.eventId, reward)));
        (titleText.Text, parcel.Sprite, nextPriceText.Text) = (opened.title, opened.box, opened.nextPrice);
        // It keeps its room and its secret until the parcel has opened.
        (noteText.Text, noteText.Object.Active) = ("", opened.note.Length > 0);
        OfferNext(opened.nextPrice.Length > 0);
        while (_slots.Count < opened.rewardItemList.Count)
        {
            _slots.Add(rewardOrigin.Copy(rewardParent));
        }

        hurryObj.SiblingIndex = int.MaxValue;

        for (var i = 0; i < _slots.Count; i++)
        {
            _slots[i].Object.Active = i < opened.rewardItemList.Count;
        }

        Object.Rect!.LayOutNow();
        Array.ForEach(_opening, static part => part.Pause());
        motion.Restart();
        for (var i = 0; i < opened.rewardItemList.Count; i++)
        {
            _slots[i].Init(opened.rewardItemList[i]);
        }

        _waiting?.Kill();
        _waiting = this.Sequence().Interval(delay).Call(ComeOut);
    }

    private void OfferNext(bool isOffered) => (backObj.Active, nextObj.Active) = (!isOffered, isOffered);

    private void ComeOut()
    {
        _waiting = null;
        Array.ForEach(_thinking, static part => part.Pause());
        Array.ForEach(_shaking, static part => part.Pause());
        _opening.Restart();
        (titleText.Text, noteText.Text) = (_opened.foundTitle ?? _opened.title, _opened.note);
        OfferNext(_opened.next is not null);
        for (var i = 0; i < _opened.rewardItemList.Count; i++)
        {
            _slots[i].AniStart(i * intervalDelay, parcel.Object.Position);
        }
    }
}
