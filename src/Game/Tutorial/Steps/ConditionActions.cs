/*
 * Lets a tutorial wait for progress or split by it. TutorialConditionAction tests its goal at the
 * start and ends at once if it is met; otherwise it listens for the message that belongs to its
 * condition and tests again whenever a fitting one comes. Reaching the goal ends the step and
 * starts endActions in the next frame. TutorialConditionBranchAction does not wait: it tests once,
 * ends and starts one of its two lists.
 */
namespace Stillwater.Tutorial;

/// <summary>Waits until the player has come so far.</summary>
public sealed class TutorialConditionAction : TutorialBasicAction
{
    internal TutorialConditionCheck conditionCheck;
    /// <summary>
    /// The ids matter only for their own condition. conditionValue is the level or number to reach,
    /// or the quest for ClearQuest.
    /// </summary>
    internal int areaId, landMarkId, conditionValue;

    /// <summary>With every bit of progress, and once in the end.</summary>
    internal List<TutorialBasicAction>? changeActions, endActions;

    /// <summary>What was done before counts, too.</summary>
    internal bool autoUpdate;

    /// <summary>
    /// Read at the start, and afterwards raised only by Count. Levels and friends are read afresh
    /// in each test instead.
    /// </summary>
    private int _prevValue;
    private BigInteger _prevGold, _goalGold;

    /// <summary>Hearts or boxes since the start.</summary>
    internal int Counted => _prevValue;

    /// <summary>The goal was reached since the start.</summary>
    internal bool IsOver { get; private set; }

    private int Id => conditionCheck switch { TutorialConditionCheck.AreaLevel => areaId, TutorialConditionCheck.LandMarkLevel => landMarkId, _ => 0 };

    public override void StartAction()
    {
        base.StartAction();
        Forget();
        IsOver = false;
        // Without a list the step neither listens nor ends itself here; an empty list still waits
        // for the goal.
        if (endActions is null)
        {
            return;
        }

        // Has to come before IsReached, which reads it for hearts and boxes.
        _prevValue = TutorialProgress.Of(conditionCheck, Id);
        if (IsReached())
        {
            _DoEndActions();
            return;
        }

        if (conditionCheck is TutorialConditionCheck.AreaLevel or TutorialConditionCheck.LandMarkLevel)
        {
            // Only the rounds of the loop below depend on this: with autoUpdate, an area at level
            // 3 starts changeActions twice, and one at level 1 not at all.
            _prevValue--;
        }

        switch (conditionCheck)
        {
            case TutorialConditionCheck.AreaLevel:
                // A level gained by another area is passed over, without changeActions and without
                // a test.
                Hear(eMESSAGE_CODE.TravelUpgradeLevel, message => Progress(((Message.TravelUpgradeLevel)message).id == areaId));
                break;
            case TutorialConditionCheck.LandMarkLevel:
                Hear(eMESSAGE_CODE.LandMarkLevelUp, message => Progress(((Message.LandMarkLevelUp)message).LandMarkId == landMarkId));
                break;
            case TutorialConditionCheck.FriendCount:
                Hear(eMESSAGE_CODE.TravelerVisit, _ => Progress(true));
                break;
            case TutorialConditionCheck.HeartProduceCount:
                Hear(eMESSAGE_CODE.HeartTouchEffect, _ => Count());
                break;
            case TutorialConditionCheck.BaseCampLevel:
                Hear(eMESSAGE_CODE.BaseCampEnvLevelUp, _ => Progress(true));
                break;
            case TutorialConditionCheck.ClearQuest:
                // Only tests the goal; a quest has no steps in between, so changeActions are not
                // started.
                Hear(eMESSAGE_CODE.MenuNoticeQuestRewardComplete, _ => EndIfReached());
                break;
            case TutorialConditionCheck.OpenTreasureBox:
                Hear(eMESSAGE_CODE.OpenTreasureBox, _ => Count());
                break;
            case TutorialConditionCheck.HappyLevel:
                Hear(eMESSAGE_CODE.TravelerHappinessLevelUp, _ => Progress(true));
                break;
            case TutorialConditionCheck.NeedGoldInviteNormalFriend:
                Hear(eMESSAGE_CODE.UpdateGold, _ => Progress(true));
                break;
        }

        for (var done = 0; autoUpdate && done < _prevValue; done++)
        {
            _DoChangeActions();
        }
    }

    private bool IsReached()
    {
        switch (conditionCheck)
        {
            case TutorialConditionCheck.ClearQuest:
                return TutorialProgress.IsQuestCleared(conditionValue);
            // Gold and fee are both read anew in each test, so the goal moves if the fee changes
            // while the step waits.
            case TutorialConditionCheck.NeedGoldInviteNormalFriend:
                (_prevGold, _goalGold) = (MoneyDataController.Instance.GetTotalGold(), TravelerController.Instance.InviteFee);
                return _prevGold >= _goalGold;
            // The first half keeps a conditionValue of 0 from being met before anything was
            // counted.
            case TutorialConditionCheck.HeartProduceCount or TutorialConditionCheck.OpenTreasureBox:
                return _prevValue > 0 && _prevValue >= conditionValue;
            case TutorialConditionCheck.AreaLevel or TutorialConditionCheck.LandMarkLevel or TutorialConditionCheck.FriendCount
                or TutorialConditionCheck.BaseCampLevel or TutorialConditionCheck.HappyLevel:
                return TutorialProgress.Of(conditionCheck, Id) >= conditionValue;
            default:
                return false;
        }
    }

    /// <summary>Hearts and boxes count from the start of the step on.</summary>
    private void Count()
    {
        // Started before the count goes up: an action that reads Counted right away still sees 2
        // when the third heart comes.
        _DoChangeActions();
        _prevValue++;
        EndIfReached();
    }

    private void Progress(bool isMeant)
    {
        if (isMeant)
        {
            _DoChangeActions();
            EndIfReached();
        }
    }

    private void EndIfReached()
    {
        if (IsReached())
        {
            // Stops listening first, so that a message sent while the step ends cannot end it a
            // second time.
            Forget();
            _DoEndActions();
        }
    }

    private void _DoChangeActions() => StartAll(changeActions);

    private void _DoEndActions()
    {
        IsOver = true;
        EndAction();
        StartInNextFrame(endActions);
    }
}

/// <summary>Goes one way or the other.</summary>
public sealed class TutorialConditionBranchAction : TutorialBasicAction
{
    internal TutorialConditionCheck conditionCheck;
    internal int areaId, landMarkId, conditionValue;

    /// <summary>The screen that may be open.</summary>
    internal E_UIType checkUI;

    /// <summary>What may be there.</summary>
    internal string objTag = "";
    /// <summary>
    /// isDecoItem goes with HaveItem; isUI and uiType help to find objTag for IsActiveObj.
    /// </summary>
    internal bool isUI, isDecoItem;
    internal E_UIType uiType = E_UIType.MenuUI;

    internal List<TutorialBasicAction>? successActions, failActions;

    public override void StartAction()
    {
        base.StartAction();
        // Tested before the step ends, so that nothing set off by the ending can change the
        // answer.
        var holds = Holds();
        EndAction();
        StartAll(holds ? successActions : failActions);
    }

    /// <summary>
    /// Hearts and boxes have no count here and go to failActions, as does an object that is missing
    /// or not live.
    /// </summary>
    private bool Holds() => conditionCheck switch
    {
        TutorialConditionCheck.AreaLevel => TutorialProgress.Of(conditionCheck, areaId) >= conditionValue,
        TutorialConditionCheck.LandMarkLevel => TutorialProgress.Of(conditionCheck, landMarkId) >= conditionValue,
        TutorialConditionCheck.FriendCount or TutorialConditionCheck.BaseCampLevel or TutorialConditionCheck.HappyLevel => TutorialProgress.Of(conditionCheck, 0) >= conditionValue,
        TutorialConditionCheck.ClearQuest => TutorialProgress.IsQuestCleared(conditionValue),
        TutorialConditionCheck.NeedGoldInviteNormalFriend => TutorialProgress.CanInvite(),
        TutorialConditionCheck.IsOpenUI => UIManager.Instance.IsActivated(checkUI),
        TutorialConditionCheck.HaveItem => TutorialProgress.HasItem(conditionValue, isDecoItem),
        TutorialConditionCheck.IsActiveObj => _tutorialUI.GetTutorialObj(objTag, isUI, uiType) is { IsLive: true },
        _ => false,
    };
}
