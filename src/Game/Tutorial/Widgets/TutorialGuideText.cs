/*
 * Shows a tutorial goal with its progress and closes itself once the goal is reached.
 * ShowGuideText stores the condition; then either message handlers (gold, treasure boxes, hearts)
 * or the check in Execute (levels, friend count) keep the text current. Both paths end in Close,
 * which stops listening through End and, after the exit animation, hands the object to
 * PushGuideText. _endCondition selects the handlers when subscribing and when unsubscribing, so it
 * must not change in between.
 */
using Brambleworks;

namespace Stillwater.Tutorial;

/// <summary>How far the player is. It goes when the goal is reached.</summary>
public sealed class TutorialGuideText : TutorialBasicText
{
    private string _localKey = "";
    private int _currentValue, _maxValue, _conditionId;
    /// <summary>
    /// _isEnd starts as true so that destroying a text that was never shown removes no handlers.
    /// </summary>
    private bool _isGoalText, _isEnd = true;
    private TutorialConditionCheck _endCondition;

    private static TutorialUI? Lesson => UIManager.Instance.tutorialUI;

    /// <param name="target">What it follows; nothing for a place of its own.</param>
    /// <param name="offSet">From there.</param>
    /// <param name="txtAlignment">On which side of it.</param>
    /// <param name="basicPos">The place of its own.</param>
    /// <param name="localKey">The text, with a gap for "2/5".</param>
    /// <param name="startValue">How far the player is already.</param>
    /// <param name="maxValue">The goal.</param>
    /// <param name="endCondition">What is counted.</param>
    /// <param name="conditionId">Of which area or landmark.</param>
    /// <param name="goalText">Says how far; otherwise only the text.</param>
    public void ShowGuideText(
        SceneObject? target, Vector3 offSet, TutorialTextAlignment txtAlignment, Vector3 basicPos, string localKey, int startValue, int maxValue, TutorialConditionCheck endCondition, int conditionId, bool goalText)
    {
        (_positionOffset, _textAlignment, _basicPos, _localKey) = (offSet, txtAlignment, basicPos, localKey.Trim());
        (_currentValue, _maxValue, _endCondition, _conditionId, _isGoalText) = (startValue, maxValue, endCondition, conditionId, goalText);
        (_is3DUI, _isEnd) = (false, false);
        guideText.SetChangeLocalText(_UpdateText);
        // Must follow the assignments above, since Listen picks its messages by _endCondition.
        Listen(MessageManager.Instance.AddMessageEvent);
        switch (endCondition)
        {
            // The given target is ignored here: the text stands at basicPos.
            case TutorialConditionCheck.NeedGoldInviteNormalFriend:
                Show(null);
                break;
            case TutorialConditionCheck.OpenTreasureBox:
                Show(Lesson?.GetActiveGuideHand(true));
                break;
            case TutorialConditionCheck.HeartProduceCount:
                // With the first heart.
                Object.Active = false;
                break;
            default:
                Show(target);
                break;
        }
    }

    /// <summary>
    /// Unlike the base, this also works while the object is inactive, as a heart text is before its
    /// first heart, so that it still stops listening and is handed back.
    /// </summary>
    public override void Close()
    {
        End();
        Leave(() => Lesson?.PushGuideText(this));
    }

    public override void Execute(float elapsed)
    {
        if (!_isEnd)
        {
            // Comes first: if it closes the text, the target is already cleared and base.Execute
            // returns without moving anything.
            _CheckCloseCondition();
            base.Execute(elapsed);
        }
    }

    protected override void OnDestroyed()
    {
        End();
        base.OnDestroyed();
    }

    private void End()
    {
        if (!_isEnd && MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }

        _isEnd = true;
    }

    /// <summary>
    /// Takes either AddMessageEvent or RemoveMessageEvent, so that one switch keeps both sides in
    /// step. A new condition driven by messages needs its case here.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        switch (_endCondition)
        {
            case TutorialConditionCheck.NeedGoldInviteNormalFriend:
                how(eMESSAGE_CODE.ChangeGold, _OnReceiveChangeGold);
                break;
            case TutorialConditionCheck.OpenTreasureBox:
                how(eMESSAGE_CODE.OpenTreasureBox, _OnOpenTreasureBox);
                break;
            case TutorialConditionCheck.HeartProduceCount:
                how(eMESSAGE_CODE.TravelHeartAppear, _OnHeartAppear);
                how(eMESSAGE_CODE.TravelHeartDisappear, _OnHeartDisappear);
                break;
        }
    }

    private void _CheckCloseCondition()
    {
        // Only these are polled. Conditions driven by messages are judged in their handlers, and
        // one found in neither place ends only when Close is called from outside.
        if (_endCondition is not (TutorialConditionCheck.AreaLevel or TutorialConditionCheck.LandMarkLevel or TutorialConditionCheck.FriendCount or TutorialConditionCheck.BaseCampLevel or TutorialConditionCheck.HappyLevel))
        {
            return;
        }

        var value = TutorialProgress.Of(_endCondition, _conditionId);
        if (value != _currentValue)
        {
            _currentValue = value;
            _UpdateText();
        }

        if (value >= _maxValue)
        {
            Close();
        }
    }

    private void _UpdateText()
    {
        var texts = Localization.Instance;
        // Gold shows its amounts even when goalText was false, and reads them afresh instead of
        // using startValue and maxValue.
        if (!_isGoalText && _endCondition != TutorialConditionCheck.NeedGoldInviteNormalFriend)
        {
            guideText.text = texts.GetLocalText(_localKey);
            return;
        }

        var progress = _endCondition == TutorialConditionCheck.NeedGoldInviteNormalFriend
            ? $"{NumericalFormatter.Format(MoneyDataController.Instance.GetTotalGold())}/{NumericalFormatter.Format(TravelerController.Instance.InviteFee)}"
            : $"{_currentValue}/{_maxValue}";
        guideText.text = texts.GetLocalTextFormat(_localKey, progress) ?? "";
    }

    private void _OnReceiveChangeGold(IMessage message)
    {
        _UpdateText();
        if (TutorialProgress.CanInvite())
        {
            Close();
        }
    }

    private void _OnOpenTreasureBox(IMessage message)
    {
        // Starting at 1 of 3, two more boxes reach the goal and close the text.
        _currentValue++;
        _UpdateText();
        if (_currentValue >= _maxValue)
        {
            Close();
        }
    }

    private void _OnHeartAppear(IMessage message)
    {
        // A heart without an icon in the menu is not counted, nor is any while the menu is absent.
        if (UIManager.Instance.menuUI?._worldIcon.HeartOf(((Message.TravelHeartAppear)message).traveler) is not null)
        {
            _currentValue = Math.Min(_currentValue + 1, _maxValue);
            _UpdateText();
            Show(Lesson?.GetActiveGuideHand(false));
        }
    }

    /// <summary>
    /// With a start of 0 and a goal of 2, the first heart shows 1/2 and its going only hides the
    /// text; the second shows 2/2 and its going closes it. Until then the handlers stay, so the
    /// next heart can show the text again.
    /// </summary>
    private void _OnHeartDisappear(IMessage message)
    {
        _UpdateText();
        if (_currentValue >= _maxValue)
        {
            Close();
        }
        else
        {
            PlayHide();
        }
    }
}
