namespace Stillwater.Tutorial;

/// <summary>Actions that begin together, as a step of a page.</summary>
public sealed record TutorialAction(int orderNum, List<TutorialBasicAction> actions);

/// <summary>One thing to learn: when it is due, what it allows meanwhile, and its steps.</summary>
public class TutorialPage : Component
{
    /// <summary>All other screens make way, and only what the page means can be touched.</summary>
    internal bool closeUI = true;

    /// <summary>The main screen is put in order when the tutorial makes way.</summary>
    internal bool resetUI = true;
    internal int tutorialId;

    /// <summary>All of them must hold.</summary>
    internal List<TutorialStartChecker> startConditions = [];

    /// <summary>It could be learned now. Nobody is led to a door that is shut.</summary>
    internal Func<bool>? isPossible;
    internal List<TutorialAction> tutorialActions = [];

    /// <summary>Whoever has done this already knows.</summary>
    internal TutorialConditionCheck conditionCheck = TutorialConditionCheck.None;
    internal int areaId, landMarkId, conditionValue;
    internal int buildCnt = 1;
    internal bool isDecoItem;

    /// <summary>The same for what none of the checks knows.</summary>
    internal Func<bool>? isKnown;

    /// <summary>Parts of the main screen that one is led over.</summary>
    internal MenuUI.E_MenuComponent screenParts = MenuUI.E_MenuComponent.WorldPosition | MenuUI.E_MenuComponent.QuickButton | MenuUI.E_MenuComponent.BottomMenuButton;

    /// <summary>Screens that do not open meanwhile, and those that do not close.</summary>
    internal List<E_UIType> shutUIs = [], heldUIs = [];
    internal bool isFirstTravelerOnly, isAboutHearts, isCarpenterQuick;

    private TutorialBook? _book;
    private int _currentStep;

    /// <summary>On the island only the page's own buttons work.</summary>
    internal bool isOnIsland => tutorialId is >= ConstantValue.TUTORIAL_DECO_START and <= ConstantValue.TUTORIAL_DECO_END;

    private static LocalUserInfo Save => LocalUserInfo.Instance;

    /// <summary>Over, or no longer needed. What the player knows already is noted down on the way.</summary>
    public bool IsClearedTutorial()
    {
        if (!Save.IsClearedTutorial(tutorialId) && IsKnown())
        {
            Save.ClearTutorial(tutorialId);
        }

        return Save.IsClearedTutorial(tutorialId);
    }

    /// <summary>The next step.</summary>
    /// <returns>False when there is none.</returns>
    public bool StartTutorial()
    {
        var lesson = UIManager.Instance.tutorialUI!;
        var step = tutorialActions.Find(group => group.orderNum == _currentStep + 1);
        lesson.OnOffResetUI(resetUI);
        if (step is null)
        {
            return false;
        }

        _currentStep++;
        TutorialBasicAction.StartAll(step.actions);
        if (tutorialId == ConstantValue.TUTORIAL_BASECAMP_ID)
        {
            UIManager.Instance.menuUI?.SetActiveMainMenuSlide(false);
        }

        return true;
    }

    /// <summary>A step has ended.</summary>
    public void ClearTutorial()
    {
        if (StartTutorial())
        {
            return;
        }

        if (tutorialId == ConstantValue.TUTORIAL_BASECAMP_ID)
        {
            BeginFirstDay();
        }

        _book?.ClearTutorial(this);
    }

    internal void Init(TutorialBook book) => (_book, _currentStep) = (book, 0);

    /// <summary>While the island is being decorated only its own pages begin, and none during a close look.</summary>
    internal bool IsDue() =>
        !TutorialUI.IsCloseLook
        && (GamePlayManager.Instance.PlayMode != GamePlayMode.DecoObject || isOnIsland)
        && isPossible?.Invoke() != false
        && (tutorialId == TutorialBook.Intro || !IsClearedTutorial() && startConditions.TrueForAll(TutorialBook._CheckTutorialClear));

    /// <summary>The game opens as a whole: what waited for the first chapter begins, and the morning's window comes.</summary>
    private static void BeginFirstDay()
    {
        var screens = UIManager.Instance;
        screens.menuUI?.SetActiveMainMenuSlide(true);
        ShopManager.Instance.SubscriptionInfoInit();
        GamePlayManager.Instance.eventController.Init();
        screens.ShowMorning();
    }

    internal bool IsKnown() => isKnown?.Invoke() ?? conditionCheck switch
    {
        TutorialConditionCheck.AreaLevel => TutorialProgress.Of(conditionCheck, areaId) >= conditionValue,
        TutorialConditionCheck.LandMarkLevel => TutorialProgress.Of(conditionCheck, landMarkId) >= conditionValue,
        TutorialConditionCheck.FriendCount or TutorialConditionCheck.BaseCampLevel => TutorialProgress.Of(conditionCheck, 0) >= conditionValue,
        TutorialConditionCheck.ClearQuest => TutorialProgress.IsQuestCleared(conditionValue),
        TutorialConditionCheck.InvitedFriend => TravelerController.Instance.IsHaveTraveler(conditionValue),
        TutorialConditionCheck.EquipAccessory => TutorialProgress.IsDressed(),
        TutorialConditionCheck.HaveItem => TutorialProgress.HasItem(conditionValue, isDecoItem),
        TutorialConditionCheck.BuildDecoObj => DecoObjectController.Instance.IsBuildEndDecoObject(conditionValue, buildCnt),
        TutorialConditionCheck.IsInDecoIsland => TutorialProgress.IsOnIsland(conditionValue),
        _ => false,
    };
}
