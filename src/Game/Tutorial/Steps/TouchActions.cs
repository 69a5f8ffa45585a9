/*
 * Decides what can be touched during a tutorial, and waits for a touch. The first two actions only
 * pass their settings on and end at once; the last frees one control, has a TouchChecker call
 * Touched, and then starts its followers. Its end also reaches whoever has set callbacks with
 * SetActions, such as an emphasis whose hand must close.
 */
namespace Stillwater.Tutorial;

/// <summary>Gives a control its touches back, or takes them again.</summary>
public sealed class TutorialBlockOnTouchAction : TutorialBasicAction
{
    /// <summary>
    /// On takes the touches away; the default gives them back.
    /// </summary>
    internal bool blockOn;
    internal string blockTouchTag = "";

    public override void StartAction()
    {
        base.StartAction();
        if (blockOn)
        {
            _tutorialUI.TouchOff(blockTouchTag);
        }
        else
        {
            _tutorialUI.TouchOn(blockTouchTag);
        }

        EndAction();
    }
}

/// <summary>Takes touches away: from everything, from a screen, or from a part of it. Or gives all back.</summary>
public sealed class TutorialBlockTouchAction : TutorialBasicAction
{
    internal bool offAllBlock, allBlock;
    internal E_UIType uiType = E_UIType.MenuUI;
    internal string blockTouchTag = "";

    public override void StartAction()
    {
        base.StartAction();
        // The first setting that applies wins; with none set, the whole uiType screen is blocked.
        if (offAllBlock)
        {
            _tutorialUI.ReturnAllTouchsOn();
        }
        else if (allBlock)
        {
            _tutorialUI.BlockAllTouchs();
        }
        else if (blockTouchTag.Length > 0)
        {
            _tutorialUI.BlockTouchObj(uiType, blockTouchTag);
        }
        else
        {
            _tutorialUI.BlockTouchObj(uiType);
        }

        // Done whichever branch was taken, even after all touches were given back.
        if (uiType == E_UIType.TravelerUI)
        {
            UIManager.Instance.GetUI<TravelerUI>(E_UIType.TravelerUI)?.ResetTicketListContentPositon();
        }

        EndAction();
    }
}

/// <summary>Waits for one touch on one control.</summary>
public sealed class TutorialTouchAction : TutorialBasicAction
{
    internal string touchObjTag = "";
    internal E_UIType uiType = E_UIType.MenuUI;
    internal List<TutorialBasicAction>? touchActions;

    public override void StartAction()
    {
        base.StartAction();
        _tutorialUI.BlockTouchObj(uiType, touchObjTag);
        // Has to come after the block on the same tag, or the control would stay blocked.
        _tutorialUI.TouchOn(touchObjTag);
        if (!new TouchChecker().SetInTutorial(touchObjTag, true, uiType, Touched))
        {
            // No touch will be reported, so the action ends without starting touchActions.
            EndAction();
        }
    }

    private void Touched()
    {
        StartAll(touchActions);
        // Runs after the followers have started, so a TouchOn for the same tag in their
        // StartAction is undone here.
        _tutorialUI.TouchOff(touchObjTag);
        EndAction();
    }
}
