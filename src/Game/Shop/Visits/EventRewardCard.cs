/// <summary>A card that the pot has dealt. It bobs in the air until somebody takes it.</summary>
public sealed class EventRewardCard : Component
{
    /// <summary>Of the paper, by grade.</summary>
    internal Sprite[] gradePaper = [];
    internal Image paper = null!;
    internal Image iconImg = null!;
    internal Label nameTxt = null!;
    internal Label countTxt = null!;

    /// <summary>
    /// In characters. A longer name keeps its first five and gets dots, so "Lantern" becomes
    /// "Lante...", while a name of five stays whole.
    /// </summary>
    private const int LongestName = 5;

    private EventRewardInfo _rewardInfo;

    public Rect rectTransform => Object.Rect!;

    public EventRewardInfo GetRewardInfo() => _rewardInfo;

    public void SetData(int eventId, EventRewardInfo info)
    {
        _rewardInfo = info;
        var (visits, type, id) = (EventController.Instance, info.rawardType, info.rewardId);
        var name = visits.GetEventRewardItemName(eventId, type, id);
        iconImg.Sprite = visits.GetEventRewardItemIcon(eventId, type, id);
        (nameTxt.Text, countTxt.Text) = (name.Length > LongestName ? $"{name[..LongestName]}..." : name, $"{info.rewardAmount}");
        // A grade beyond the papers takes the nearest one: with three papers, grade 7 uses index
        // 2. There must be at least one paper, because Clamp throws when its upper bound is below
        // the lower.
        paper.Sprite = gradePaper[Math.Clamp(info.grade, 0, gradePaper.Length - 1)];
    }

    /// <summary>No two bob alike.</summary>
    public void DoLoopAni(bool start)
    {
        // Old tweens go first, so that loops do not pile up. For a stop this is all that happens.
        Object.KillTweens();
        if (start)
        {
            // The bob is measured from where the card is now, so it should start only once the
            // card has come to rest.
            Object.SlideTo(rectTransform.AnchoredPosition + new Vector2(0, Chance.Range(10f, 15f)), Chance.Range(1.4f, 1.7f), Ease.InOutSine).Repeat(-1, true);
        }
    }
}
