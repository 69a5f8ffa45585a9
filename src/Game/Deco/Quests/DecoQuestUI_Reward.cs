/// <summary>What a reward has brought.</summary>
public class DecoQuestUI_Reward : Component
{
    internal DecoQuestUI_RewardSlot _originSlot = null!;
    internal SceneObject _contentParent = null!;

    private readonly List<DecoQuestUI_RewardSlot> _listSlot = [];
    private TweenPart[]? _openTween, _closeTween;

    public bool IsOpen { get; private set; }

    public void SetData(List<RewardInfo> rewards)
    {
        // Runs to the larger of the two counts: with 3 slots and 1 reward the last two slots are
        // switched off, with 1 slot and 3 rewards two are copied. Slots are kept for the next
        // reward.
        for (var i = 0; i < Math.Max(rewards.Count, _listSlot.Count); i++)
        {
            if (i == _listSlot.Count)
            {
                _listSlot.Add(_originSlot.Object.Copy(_contentParent).Get<DecoQuestUI_RewardSlot>()!);
            }

            _listSlot[i].Object.Active = i < rewards.Count;
            if (i < rewards.Count)
            {
                _listSlot[i].SetRewardInfo(rewards[i]);
            }
        }
    }

    public void Open()
    {
        (IsOpen, Object.Active) = (true, true);
        (_openTween ??= Object.FindTweens("Open")).Restart();
    }

    public void Close()
    {
        if (IsOpen)
        {
            IsOpen = false;
            var motions = _closeTween ??= Object.FindTweens("Close");
            motions.Restart();
            // Waits for the longest closing motion, and for nothing if there is none, as Max fails
            // on an empty array. It reads IsOpen at the end, so a window opened again meanwhile
            // stays visible.
            this.Sequence().Interval(motions.Length == 0 ? 0 : motions.Max(static motion => motion.Duration)).Call(() => Object.Active = IsOpen);
        }
    }
}
