/*
 * Controls which screens are seen during a tutorial and what lies on them: opening and closing
 * them, hiding hand and words, freeing a traveler's slot and filling the crafting bench. Some
 * actions do all their work in StartAction; others start a routine with Run that waits, or looks
 * again every 0.1 in-game seconds. The end of an action and the end of its routine are separate
 * things: the bench's watch goes on after its action has ended, while the hiding action stays open
 * until a second one, linked through connectAction, calls StopCheck.
 */
namespace Stillwater.Tutorial;

/// <summary>Puts the screens in order: those that are named stay, the others make way.</summary>
public sealed class TutorialUIAction : TutorialBasicAction
{
    internal List<E_UIType> openUIs = [];

    /// <summary>Parts of the main screen.</summary>
    internal List<MenuUI.E_MenuComponent> menuUIs = [];

    public override void StartAction()
    {
        base.StartAction();
        // Closing comes first, so the named screens open with the others already out of the way.
        _tutorialUI.CloseAnotherUI(openUIs, null, false);
        foreach (var screen in openUIs)
        {
            if (UIManager.Instance.ShowUI(screen) && screen == E_UIType.MenuUI && UIManager.Instance.menuUI is { } menu)
            {
                // A page of the main menu covers what is meant.
                menu.OnClickCloseMainMenu(false);
                // The parts are joined with OR, starting from AllHide: two parts give AllHide |
                // first | second, and an empty list gives AllHide alone.
                menu.ShowMenuComponent(menuUIs.Aggregate(MenuUI.E_MenuComponent.AllHide, static (all, one) => all | one), true);
            }
        }

        EndAction();
    }
}

public sealed class TutorialShowUIAction : TutorialBasicAction
{
    internal E_UIType uiType;

    /// <summary>Seconds.</summary>
    internal float openDelay;

    public override void StartAction()
    {
        base.StartAction();
        // Nobody waits for this: with openDelay at 3, the end callback has run about three seconds
        // before the screen is shown.
        GamePlayManager.Instance.CallAfterDelay(openDelay, () => UIManager.Instance.Show(uiType));
        EndAction();
    }
}

/// <summary>Hand and words stay out of sight while another screen lies over the main one.</summary>
public sealed class TutorialFakeHideAction : TutorialBasicAction
{
    private const float Look = 0.1f;

    /// <summary>
    /// Screens left out of the question that Watch asks; any other active screen can change its
    /// answer.
    /// </summary>
    private readonly List<E_UIType> _passive =
        [E_UIType.MenuUI, E_UIType.TopUI, E_UIType.TutorialUI, E_UIType.UICameraEffect, E_UIType.TreasureGetUI, E_UIType.CommonPopUpUI];

    /// <summary>Off: ends what <see cref="connectAction"/> has begun.</summary>
    internal bool isStart = true;
    internal TutorialFakeHideAction? connectAction;

    private Routine? _checker;

    public override void StartAction()
    {
        base.StartAction();
        if (isStart)
        {
            _checker = Run(Watch());
        }
        else
        {
            // The linked action must have been started before, because StopCheck uses its
            // _tutorialUI, which is only filled by StartAction. It ends first, then this one.
            connectAction?.StopCheck();
            EndAction();
        }
    }

    public void StopCheck()
    {
        // The routine has to stop first, or its next look could undo the call to FakeHideOnOff
        // below.
        _checker?.Stop();
        _checker = null;
        _tutorialUI.FakeHideOnOff(true);
        EndAction();
    }

    private IEnumerable<Wait> Watch()
    {
        // The first answer is passed on at once, later ones only when they differ, so
        // FakeHideOnOff is called once per change and not at every look.
        var isAlone = UIManager.Instance.IsExistActivatedUIExceptsParam(_passive);
        _tutorialUI.FakeHideOnOff(isAlone);
        while (true)
        {
            yield return new WaitForIngameSecond(Look);
            if (UIManager.Instance.IsExistActivatedUIExceptsParam(_passive) != isAlone)
            {
                isAlone = !isAlone;
                _tutorialUI.FakeHideOnOff(isAlone);
            }
        }
    }
}

/// <summary>What floats over a traveler with a trade can be touched.</summary>
public sealed class TutorialSpecialSlotTouchOnAction : TutorialBasicAction
{
    internal int travelerId;

    /// <summary>Seconds.</summary>
    internal float delayToAction;

    public override void StartAction()
    {
        base.StartAction();
        // A traveler who is not here at the start is not waited for.
        if (TravelerController.Instance.IsHaveTraveler(travelerId))
        {
            Run(Open());
        }
        else
        {
            EndAction();
        }
    }

    private IEnumerable<Wait> Open()
    {
        if (delayToAction > 0)
        {
            yield return Next.Seconds(delayToAction);
        }

        // Looked up only after the delay, as the traveler may have left by then or have no slot;
        // the action then ends with nothing freed.
        if (TravelerController.Instance.GetActor(travelerId) is { } traveler && SpecialTravelerUI.Instance?.GetSpecialTravelerSlotUI(traveler) is { } slot)
        {
            _tutorialUI.Free(slot.slotBtn.Object);
        }

        EndAction();
    }
}

/// <summary>On Tibor's bench lies only the lesson's thing, as often as the bench is opened; or all of it again.</summary>
public sealed class TutorialForceCraftAction : TutorialBasicAction
{
    private const float Look = 0.1f;

    internal bool isStart = true;

    private static CraftUI? Bench => UIManager.Instance.GetUI<CraftUI>(E_UIType.CraftUI);

    public override void StartAction()
    {
        base.StartAction();
        if (isStart)
        {
            Run(Watch());
        }
        else
        {
            Bench?.CloseTutorialSlot();
        }

        // Ends at once in both cases; a watch started above runs on until the page is known as
        // over.
        EndAction();
    }

    private IEnumerable<Wait> Watch()
    {
        while (!Page.IsKnown())
        {
            // An active tutorialSlot or completeCraftPop fails the pattern, so the slot is shown
            // once each time it is found closed. A bench that does not exist fails it too.
            if (Bench is { IsActivated: true, tutorialSlot.Object.Active: false, completeCraftPop.Active: false } bench)
            {
                bench.ShowTutorialSlot();
            }

            yield return new WaitForIngameSecond(Look);
        }
    }
}
