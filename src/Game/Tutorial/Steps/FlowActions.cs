/*
 * Carries out the parts of a tutorial page that need no touch: noting it down as over, waiting for
 * a time or a screen, and switching or moving tagged objects. Each StartAction calls the base
 * first, because that fills Page and _tutorialUI on the first start. Waits run through
 * GamePlayManager callbacks or a routine, after which the waiting actions hand their list to
 * StartAll and call EndAction. EndAction only invokes a callback, so it does not wait for the
 * actions just started.
 */
namespace Stillwater.Tutorial;

/// <summary>Ends a step. With the first one the whole page is noted down as over.</summary>
public sealed class TutorialClearAction : TutorialBasicAction
{
    /// <summary>Over together with this page.</summary>
    internal List<int> clearTutorialIds = [];

    /// <summary>Seconds before the next step.</summary>
    internal float delayToNextTutorial;

    public override void StartAction()
    {
        base.StartAction();
        LocalUserInfo.Instance.ClearTutorial(_thisTutorialId);
        // These are noted down before any delay, so they are kept even if the page goes while the
        // delay runs.
        clearTutorialIds.ForEach(LocalUserInfo.Instance.ClearTutorial);
        if (delayToNextTutorial > 0)
        {
            GamePlayManager.Instance.CallAfterDelay(delayToNextTutorial, () =>
            {
                // The page may have gone during the delay; then there is nothing left to clear.
                if (Page.Alive())
                {
                    Page.ClearTutorial();
                }
            });
        }
        else
        {
            Page.ClearTutorial();
        }

        // Runs at once in both cases: with a delay of 2, the end callback comes about two seconds
        // before Page.ClearTutorial; without a delay, just after it.
        EndAction();
    }
}

public sealed class TutorialDelayAction : TutorialBasicAction
{
    /// <summary>One frame instead of a time.</summary>
    internal bool afterFrame;

    /// <summary>Seconds.</summary>
    internal float delay;
    internal List<TutorialBasicAction> delayActions = [];

    public override void StartAction()
    {
        base.StartAction();
        // With nothing to start, the action ends at once and ignores both afterFrame and delay.
        if (delayActions.Count == 0)
        {
            EndAction();
        }
        else if (afterFrame)
        {
            GamePlayManager.Instance.CallAfterFrame(GoOn);
        }
        else
        {
            GamePlayManager.Instance.CallAfterDelay(delay, GoOn);
        }
    }

    private void GoOn()
    {
        StartAll(delayActions);
        EndAction();
    }
}

/// <summary>Waits until a screen is there, or a page of the main menu.</summary>
public sealed class TutorialWaitUIAction : TutorialBasicAction
{
    internal E_UIType waitUItype;
    internal bool isBaseMenuCheck;
    internal E_MainMenuType mainMenuType;

    /// <summary>The longest wait in seconds; below 0 without end.</summary>
    internal float waitToOpen = 20;

    /// <summary>Seconds after it.</summary>
    internal float delayToAction;
    internal List<TutorialBasicAction> delayActions = [];

    /// <summary>
    /// With any other screen than the main one, isBaseMenuCheck and mainMenuType have no effect.
    /// </summary>
    private bool IsMenuPage => waitUItype == E_UIType.MenuUI && isBaseMenuCheck;

    public override void StartAction()
    {
        base.StartAction();
        Run(Watch());
    }

    private bool IsThere() => IsMenuPage ? UIManager.Instance.menuUI?.IsOpenBaseMenu(mainMenuType) == true : UIManager.Instance.IsActivated(waitUItype);

    private IEnumerable<Wait> Watch()
    {
        if (IsMenuPage)
        {
            // This wait has no limit: waitToOpen starts to count only once the main screen is
            // active.
            yield return Next.While(static () => !UIManager.Instance.IsActivated(E_UIType.MenuUI));
        }

        // Running out of time is treated like success, and the followers start either way. With
        // 20, deltaTime is added up frame by frame until the sum reaches 20 or the screen is
        // there; with 0 nothing is waited for here.
        for (var time = 0f; (waitToOpen < 0 || time < waitToOpen) && !IsThere(); time += TimeManager.Instance.deltaTime)
        {
            yield return Next.Frame;
        }

        if (delayToAction > 0)
        {
            yield return Next.Seconds(delayToAction);
        }

        // Even with delayToAction at 0, the followers start a frame after the screen was seen.
        yield return Next.EndOfFrame;
        yield return Next.Frame;
        StartAll(delayActions);
        EndAction();
    }
}

/// <summary>Shows or hides something with a tag.</summary>
public sealed class TutorialActiveAction : TutorialBasicAction
{
    internal string objTag = "";
    /// <summary>
    /// Only isActive starts as true; isUI is false unless set.
    /// </summary>
    internal bool isUI, isActive = true;
    internal E_UIType uiType = E_UIType.MenuUI;

    public override void StartAction()
    {
        base.StartAction();
        DefsFunc.SetObjectActive(_tutorialUI.GetTutorialObj(objTag, isUI, uiType), isActive);
        EndAction();
    }
}

/// <summary>Puts something with a tag elsewhere.</summary>
public sealed class TutorialPositionAction : TutorialBasicAction
{
    internal string objTag = "";
    internal Vector3 localPos;
    internal bool isUI;
    internal E_UIType uiType = E_UIType.MenuUI;

    public override void StartAction()
    {
        base.StartAction();
        // Without a match nothing is moved, and the end callback still comes.
        _tutorialUI.GetTutorialObj(objTag, isUI, uiType)?.LocalPosition = localPos;
        EndAction();
    }
}
