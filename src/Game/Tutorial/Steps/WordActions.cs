/*
 * Tutorial steps that put words on the screen or take them away: goal texts, tips, narration and
 * pages of help. Goal and tip steps end at once and leave their words standing, so a later close
 * step takes them away. A goal step remembers the text it showed, which lets a close step linked
 * to it close that one alone. An opened narration or help page ends its step only when the screen
 * calls back, and EndAction then hands the actions that follow to the next frame.
 */
using System.Globalization;
using UI;

namespace Stillwater.Tutorial;

/// <summary>Says how far the player is, or just something short.</summary>
public sealed class TutorialGoalTextAction : TutorialBasicAction
{
    internal Vector3 basisPos = new(0, 400, 0);
    internal bool isFor3DHeartIcon;
    internal string touchObjTag = "";
    internal E_UIType uiType = E_UIType.MenuUI;
    internal TutorialConditionCheck conditionCheck = TutorialConditionCheck.None;
    internal int areaId, landMarkId, startBoxCnt;
    internal string goalValue = "";
    internal string goalLocalKey = "";
    internal bool isGoalText = true;
    internal Vector3 textOffSetPos;
    internal TutorialTextAlignment textAlignment;

    /// <summary>
    /// Null before the first run, and again when a run finds no control to put the text at.
    /// </summary>
    private TutorialGuideText? _showingText;

    public TutorialGuideText? GetConnectedGuideText() => _showingText;

    public override void StartAction()
    {
        base.StartAction();
        _showingText = null;
        // Only area and landmark goals are about one particular place; progress for the other
        // conditions is asked with id 0.
        var id = conditionCheck switch { TutorialConditionCheck.AreaLevel => areaId, TutorialConditionCheck.LandMarkLevel => landMarkId, _ => 0 };
        var isForBoxes = conditionCheck == TutorialConditionCheck.OpenTreasureBox;
        SceneObject? anchor = null;
        // Chests, the heart icon and an empty tag look for no control, and their text is shown
        // with a null anchor. A tag that finds nothing skips the text but still ends the step.
        if (!isForBoxes && !isFor3DHeartIcon && touchObjTag.Length > 0 && (anchor = _tutorialUI.GetTutorialObj(touchObjTag, true, uiType)) is null)
        {
            EndAction();
            return;
        }

        // Empty gives a goal of 0 and "12" gives 12; text that is not a whole number throws before
        // anything is shown.
        var goal = goalValue.Length == 0 ? 0 : int.Parse(goalValue, CultureInfo.InvariantCulture);
        var start = isForBoxes ? startBoxCnt : TutorialProgress.Of(conditionCheck, id);
        _showingText = _tutorialUI.ShowGuideText(anchor, textOffSetPos, textAlignment, basisPos, goalLocalKey.Trim(), start, goal, conditionCheck, id, isGoalText);
        EndAction();
    }
}

public sealed class TutorialGoalTextCloseAction : TutorialBasicAction
{
    /// <summary>Whose text goes; all of them without it.</summary>
    internal TutorialGoalTextAction? conntectedAction;

    public override void StartAction()
    {
        base.StartAction();
        // A linked step that showed nothing, because its control was missing, gives null here, and
        // then all goal texts close as if there were no link.
        if (conntectedAction?.GetConnectedGuideText() is { } text)
        {
            text.Close();
        }
        else
        {
            _tutorialUI.CloseAllGuideText();
        }

        EndAction();
    }
}

/// <summary>Somebody says a sentence.</summary>
public sealed class TutorialTipTextAction : TutorialBasicAction
{
    internal Vector3 basicPos, offSet;

    /// <summary>At the hand that points at a control, or at the one in the world.</summary>
    internal bool tutorialGuideHand, tutorial3DGuideHand;

    /// <summary>At something in the world.</summary>
    internal bool is3DUI;
    internal string touchObjTag = "";
    internal E_UIType uiType = E_UIType.MenuUI;
    internal int narrationId;
    internal TutorialTextAlignment textAlignment;
    internal Color backColor = Color.Clear;

    public override void StartAction()
    {
        base.StartAction();
        SceneObject? anchor = null;
        if (tutorialGuideHand || tutorial3DGuideHand)
        {
            // With both flags set the hand at a control wins, since the argument is then false. If
            // no such hand is showing, the anchor is null and the tip still appears, unlike with a
            // tag that finds nothing.
            anchor = _tutorialUI.GetActiveGuideHand(!tutorialGuideHand);
        }
        else if (touchObjTag.Length > 0 && (anchor = _tutorialUI.GetTutorialObj(touchObjTag, !is3DUI, uiType)) is null)
        {
            EndAction();
            return;
        }

        _tutorialUI.ShowTipText(narrationId, is3DUI, textAlignment, basicPos, anchor, offSet, backColor);
        EndAction();
    }
}

public sealed class TutorialTipTextCloseAction : TutorialBasicAction
{
    public override void StartAction()
    {
        base.StartAction();
        _tutorialUI.CloseTipText();
        EndAction();
    }
}

/// <summary>A few words of the story, and what follows them.</summary>
public sealed class TutorialNarrationAction : TutorialBasicAction
{
    /// <summary>Off: the narration that is open closes.</summary>
    internal bool doNarration = true;
    internal NarrationDialogueInfo info = new();
    internal List<TutorialBasicAction>? nextTutorialActions;

    public override void StartAction()
    {
        base.StartAction();
        if (doNarration)
        {
            UIManager.Instance.Show(E_UIType.NarrationUI, new UIParamNarrationInfo(info, null), onCloseEnd: _ => EndAction());
            return;
        }

        UIManager.Instance.Close(E_UIType.NarrationUI);
        // Has to come before EndAction, which would otherwise start these actions although no
        // narration was shown.
        nextTutorialActions = null;
        EndAction();
    }

    public override void EndAction()
    {
        base.EndAction();
        StartInNextFrame(nextTutorialActions);
    }
}

/// <summary>A page of help, and what follows it.</summary>
public sealed class TutorialGuidePopUpAction : TutorialBasicAction
{
    internal int guidInfoId;

    /// <summary>Without the line that says how far one has come.</summary>
    internal bool isNormalGuide;
    internal int step, maxStep;
    internal List<TutorialBasicAction>? nextTutorialActions;

    public override void StartAction()
    {
        base.StartAction();
        // The numbers step and maxStep are passed on only when isNormalGuide is off.
        UIManager.Instance.Show(E_UIType.GuidePopUpUI, isNormalGuide ? new UIParamGuideData(guidInfoId, EndAction) : new UIParamGuideData(guidInfoId, step, maxStep, EndAction));
    }

    public override void EndAction()
    {
        base.EndAction();
        StartInNextFrame(nextTutorialActions);
    }
}
