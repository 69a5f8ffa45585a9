/*
 * Shows a guide hand at something and takes it away once the player or the world has reacted.
 * StartAction finds the target and opens the hand through _tutorialUI; the end is then triggered
 * by a message, by a linked touch action or by a routine that looks each frame. The overridden
 * EndAction methods close the hand kept in _guideHand, so a way out that bypasses them would leave
 * it open. The box and traveler actions start afterTouchAction last, when their own hand is
 * already closed.
 */
using Brambleworks.Actor;
using Message;

namespace Stillwater.Tutorial;

/// <summary>The hand points at a control, or at one heart after the other.</summary>
public sealed class TutorialEmphasisAction : TutorialBasicAction
{
    internal bool isFor3DHeartIcon;

    /// <summary>Hearts to point at.</summary>
    internal int showCnt = 1;
    internal string touchObjTag = "";
    internal E_UIType uiType = E_UIType.MenuUI;

    /// <summary>The hand goes when this one ends.</summary>
    internal TutorialTouchAction? _connectedTouchAction;
    /// <summary>
    /// Used for controls only; hands over hearts come with a delay of 0.
    /// </summary>
    internal float delayToShow;
    internal Vector3 handOffset;
    internal (int X, int Y) handInverse;

    /// <summary>
    /// Goes up when a heart is pointed at, not when one goes; HeartGone compares it with showCnt.
    /// </summary>
    private int _currentCnt;
    private TutorialGuideHand? _guideHand;

    public override void StartAction()
    {
        base.StartAction();
        if (isFor3DHeartIcon)
        {
            _currentCnt = 0;
            Hear(eMESSAGE_CODE.TravelHeartAppear, message => PointAt(((TravelHeartAppear)message).traveler));
            Hear(eMESSAGE_CODE.TravelHeartDisappear, _ => HeartGone());
        }
        else if (_tutorialUI.GetTutorialObj(touchObjTag, true, uiType) is { } control)
        {
            _guideHand = _tutorialUI.ShowGuideHand(false, control, handOffset, handInverse, delayToShow);
            // SetActions replaces both callbacks of the touch action, so its end now ends this one
            // and closes the hand, and callbacks set on it earlier are dropped. Without a linked
            // action, this one stays open until something else calls EndAction.
            _connectedTouchAction?.SetActions(null, EndAction);
        }
        else
        {
            EndAction();
        }
    }

    public override void EndAction()
    {
        _guideHand?.Close();
        _guideHand = null;
        base.EndAction();
    }

    private void PointAt(SceneObject traveler)
    {
        // If there is no main screen or no heart for this traveler, count and hand stay as they
        // are.
        if (UIManager.Instance.menuUI?._worldIcon.HeartOf(traveler) is { } heart)
        {
            _currentCnt++;
            // If hearts overlap, only the newest one keeps a hand.
            _guideHand?.Close();
            _guideHand = _tutorialUI.ShowGuideHand(false, heart.Object, handOffset, handInverse, 0);
        }
    }

    private void HeartGone()
    {
        // With showCnt at 2, the first heart makes the count 1, and when it goes only the hand
        // closes; the second makes it 2, and when that goes the action ends.
        if (_currentCnt >= showCnt)
        {
            // Listening stops first, so a later heart cannot open a hand for an action that has
            // ended.
            Forget();
            EndAction();
        }
        else
        {
            _guideHand?.Close();
        }
    }
}

/// <summary>All hands go.</summary>
public sealed class TutorialCloseEmphasisAction : TutorialBasicAction
{
    public override void StartAction()
    {
        base.StartAction();
        _tutorialUI.CloseAllGuideHand();
        EndAction();
    }
}

/// <summary>Points at a box that somebody has dug up, until one is opened.</summary>
public sealed class TutorialTreasureBoxTouchAction : TutorialBasicAction
{
    internal TutorialBasicAction? afterTouchAction;
    internal Vector3 handOffset;
    internal float delayToShow;

    private TutorialGuideHand? _guideHand;

    public override void StartAction()
    {
        base.StartAction();
        var boxes = new List<SceneObject>();
        Host.Current.Stage.FindAllTagged(ConstantValue.TAG_TREASUREBOX, boxes);
        // Without a box there is no hand, but the message below is still waited for.
        if (boxes.Count > 0)
        {
            _guideHand = _tutorialUI.ShowGuideHand(true, boxes[Chance.Range(0, boxes.Count)], handOffset, default, delayToShow);
        }

        // The message is not looked at: opening any box ends the action, not just the one pointed
        // at.
        Hear(eMESSAGE_CODE.OpenTreasureBox, _ => EndAction());
    }

    public override void EndAction()
    {
        // Comes first so that further messages cannot end the action a second time and start
        // afterTouchAction again.
        Forget();
        base.EndAction();
        _guideHand?.Close();
        _guideHand = null;
        afterTouchAction?.StartAction();
    }
}

/// <summary>Points at a traveler until the player takes a closer look.</summary>
public sealed class TutorialTreavelerTouchAction : TutorialBasicAction
{
    /// <summary>The first traveler; otherwise whoever came last.</summary>
    internal bool isFirstActor = true;
    internal TutorialBasicAction? afterTouchAction;
    internal Vector3 handOffset;
    internal float delayToShow;

    private TutorialGuideHand? _guideHand;
    private BaseActor? _targetActor;

    public override void StartAction()
    {
        base.StartAction();
        _targetActor = isFirstActor ? TravelerController.Instance.GetFirstActor() : TravelerController.Instance.GetLastInvitedActor();
        if (_targetActor is { } actor)
        {
            _guideHand = _tutorialUI.ShowGuideHand(true, actor.Object, handOffset, default, delayToShow);
            // The id is fixed here, so a closer look at another traveler does not end the wait.
            Run(Watch(actor.actorId));
        }
    }

    public override void EndAction()
    {
        base.EndAction();
        _guideHand?.Close();
        _guideHand = null;
        afterTouchAction?.StartAction();
    }

    private IEnumerable<Wait> Watch(int actorId)
    {
        // IsActivated is asked first, so the detail screen is fetched only while it is active.
        // There is no time limit.
        while (!UIManager.Instance.IsActivated(E_UIType.TargetViewDetailUI) || UIManager.Instance.GetUI<TargetViewDetailUI>(E_UIType.TargetViewDetailUI)!.GetTargetActorId() != actorId)
        {
            yield return Next.Frame;
        }

        yield return Next.EndOfFrame;
        EndAction();
    }
}
