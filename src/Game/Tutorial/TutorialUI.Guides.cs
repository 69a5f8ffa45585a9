using Stillwater.Tutorial;

/// <summary>Hands and words. Those that have done their work wait for the next time.</summary>
public partial class TutorialUI
{
    /// <summary>Hidden ones to copy.</summary>
    internal TutorialGuideHand guideHand = null!;
    internal TutorialGuideText guideText = null!;
    internal TutorialTipText tipText = null!;
    internal TutorialRewardBar rewardBar = null!;
    internal TutorialGoalGuide goalGuide = null!;

    /// <summary>All words.</summary>
    internal Group words = null!;

    private readonly List<TutorialGuideHand> _showingGuideHandList = [];
    private readonly List<TutorialGuideText> _showingGuideTextList = [];
    private readonly Queue<TutorialGuideHand> _guideHandPool = [];
    private readonly Queue<TutorialGuideText> _guideTextPool = [];

    /// <summary>What the player should touch now, in pixels of the screen.</summary>
    internal Vector2? Meant => _showingGuideHandList.Find(static hand => hand.Meant is not null)?.Meant;

    /// <param name="is3D">The target stands in the world.</param>
    /// <param name="target">What the hand points at, wherever it goes.</param>
    /// <param name="offset">From there to the fingertip.</param>
    /// <param name="inverse">1 mirrors it, sideways or upside down.</param>
    /// <param name="waitTime">Seconds before it appears.</param>
    public TutorialGuideHand ShowGuideHand(bool is3D, SceneObject target, Vector3 offset, (int X, int Y) inverse, float waitTime)
    {
        if (!_guideHandPool.TryDequeue(out var hand))
        {
            hand = guideHand.Copy(guideHand.Object.Parent!);
            hand.Init();
        }

        hand.Show(is3D, target, offset, inverse, waitTime);
        _showingGuideHandList.Add(hand);
        return hand;
    }

    /// <summary>Null while none points into the world, or at a control.</summary>
    public TutorialGuideHand? GetActiveGuideHand(bool is3D) => _showingGuideHandList.Find(hand => hand.is3DUI == is3D);

    public void CloseAllGuideHand()
    {
        for (var i = _showingGuideHandList.Count - 1; i >= 0; i--)
        {
            _showingGuideHandList[i].Close();
        }

        _showingGuideHandList.Clear();
    }

    public void PushGuideHand(TutorialGuideHand hand)
    {
        hand.Object.Active = false;
        _showingGuideHandList.Remove(hand);
        if (!_guideHandPool.Contains(hand))
        {
            _guideHandPool.Enqueue(hand);
        }
    }

    /// <inheritdoc cref="TutorialGuideText.ShowGuideText"/>
    public TutorialGuideText ShowGuideText(
        SceneObject? target, Vector3 offSet, TutorialTextAlignment txtAlignment, Vector3 basicPos, string localKey, int startValue, int maxValue, TutorialConditionCheck endCondition, int conditionId, bool goalText)
    {
        if (!_guideTextPool.TryDequeue(out var text))
        {
            text = guideText.Copy(guideText.Object.Parent!);
            text.Init();
        }

        _showingGuideTextList.Add(text);
        text.ShowGuideText(target, offSet, txtAlignment, basicPos, localKey, startValue, maxValue, endCondition, conditionId, goalText);
        return text;
    }

    public void CloseAllGuideText()
    {
        for (var i = _showingGuideTextList.Count - 1; i >= 0; i--)
        {
            _showingGuideTextList[i].Close();
        }

        _showingGuideTextList.Clear();
    }

    public void PushGuideText(TutorialGuideText guide)
    {
        guide.Object.Active = false;
        _showingGuideTextList.Remove(guide);
        if (!_guideTextPool.Contains(guide))
        {
            _guideTextPool.Enqueue(guide);
        }
    }

    public void ShowTipText(int narrationId, bool is3DUI, TutorialTextAlignment txtAlignment, Vector3 basicPos, SceneObject? target, Vector3 offSet, Color backColor) =>
        tipText.ShowTipText(narrationId, is3DUI, txtAlignment, basicPos, target, offSet, backColor);

    public void CloseTipText() => tipText.Close();

    /// <summary>A present of money: it shows, flies to its counter and can be spent.</summary>
    public void ShowRewardBar(E_MoneyType moneyType, BigInteger value) => rewardBar.ShowRewardBar(moneyType, value);
}
