/*
 * Carries the arguments of a narration or a guide to the screen that shows them, along with a
 * callback for its end.
 */
namespace UI;

public sealed class UIParamNarrationInfo(NarrationDialogueInfo dialogueInfo, Action? endCallBack) : UIParam
{
    public NarrationDialogueInfo dialogueInfo = dialogueInfo;
    public Action? endCallBack = endCallBack;
}

/// <summary>A guide: plain, a step of the tutorial, or what stands in for an advertisement.</summary>
public sealed class UIParamGuideData : UIParam
{
    public int guideId = -1;
    public bool isAd;
    public bool isTutorial;
    public int tutorialStep = -1;
    public int tutorialMaxStep = -1;
    public Action? endCallBack;

    public UIParamGuideData(int guideId, Action? endCall) => (this.guideId, endCallBack) = (guideId, endCall);

    /// <summary>
    /// It counts as a tutorial only when maxStep is above 0: step 1 of 3 sets isTutorial, while a
    /// maxStep of 0 stores both numbers and leaves it false.
    /// </summary>
    public UIParamGuideData(int guideId, int step, int maxStep, Action? endCall) : this(guideId, endCall) =>
        (tutorialStep, tutorialMaxStep, isTutorial) = (step, maxStep, maxStep > 0);

    /// <summary>
    /// guideId stays -1 here, so isAd is what tells this guide apart.
    /// </summary>
    public UIParamGuideData(Action? endCall) => (isAd, endCallBack) = (true, endCall);
}
