using Stillwater.Tutorial;

/// <summary>
/// Shows the way. It lies over everything, holds the book of pages, and lends their steps a hand, words, and the say over touches.
/// </summary>
public partial class TutorialUI : UIBase, IPointerDown
{
    // What goes on below any lesson.
    private readonly List<E_UIType> _playing =
        [E_UIType.TutorialUI, E_UIType.MenuUI, E_UIType.TopUI, E_UIType.UICameraEffect, E_UIType.TreasureGetUI, E_UIType.CommonPopUpUI, E_UIType.AttendanceUI, E_UIType.BannerUI];

    // What stays when all others make way.
    private readonly List<E_UIType> _kept =
        [E_UIType.TutorialUI, E_UIType.TitleUI, E_UIType.NarrationUI, E_UIType.UICameraEffect, E_UIType.TreasureGetUI, E_UIType.CommonPopUpUI, E_UIType.OptionUI];

    internal TutorialBook tutorialBook = new();

    /// <summary>The way to the options, in the place of the music player that rests meanwhile.</summary>
    internal SceneObject optionButton = null!;

    private readonly Dictionary<string, SceneObject> _objsForTutorial = [];
    private bool _resetUIOn = true;

    /// <summary>Nothing can be pointed at: the lesson waits, and takes no touches away.</summary>
    internal bool IsLost { get; set; }

    /// <summary>What the camera was sent to, so that the hand can point at it.</summary>
    internal SceneObject? Sought { get; set; }

    /// <summary>No other screen is shown but those that lie below any lesson.</summary>
    internal bool IsAlone => Screens.IsExistActivatedUIExceptsParam(_playing);

    /// <summary>Hearts of the lesson about them wait to be touched.</summary>
    public bool blockAutoProduce { get; set; } = true;

    /// <summary>Seconds between two hearts of that lesson.</summary>
    public float autoProduceDelay { get; set; } = 5;

    /// <summary>A friend is looked at, until the player closes that.</summary>
    internal static bool IsCloseLook => Screens.IsOpen(E_UIType.TargetViewDetailUI);

    private static UIManager Screens => UIManager.Instance;

    public override void Init()
    {
        tutorialBook.Init(this);
        rewardBar.Init();
        tipText.Init();
        goalGuide.Init();
        (guideHand.Object.Active, guideText.Object.Active, optionButton.Active) = (false, false, false);
    }

    public override void Remove() { }

    public override void Show()
    {
        base.Show();
        ReturnAllTouchsOn();
        Screens.IsTutorialOn = false;
        BeginNextPage();
    }

    public override void Execute(float fElapsed) => optionButton.Appear(Screens.IsTutorialOn && Screens.IsActivated(E_UIType.TopUI) && !Tutor.AreOptionsOpen);

    public override void Hide(bool bPreKeepState)
    {
        WeatherController.Instance.OnOffUpdateTime(true);
        ReturnAllTouchsOn();
        CloseAllGuideHand();
        CloseAllGuideText();
        CloseTipText();
        goalGuide.Close();
        // Whoever decorates goes on decorating, and whoever looks at a friend goes on looking.
        if (_resetUIOn && Screens.IsTutorialOn && GamePlayManager.Instance.PlayMode != GamePlayMode.DecoObject && !IsCloseLook)
        {
            MakeWay(_playing, null, false);
            Screens.ShowAllUI([E_UIType.TutorialUI], false);
            MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllShow);
            CameraManager.Instance.targetViewController?.StopTargetView();
        }

        MoneyDataController.Instance.SetTutorialOff();
        Screens.IsTutorialOn = false;
        Screens.menuUI?.ForceUpdateTravelerBookMenu();
        DecoObjectController.Instance?.ResetStartPosition();
        base.Hide(false);
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        Hide(false);
        Screens.CloseDestory(this);
    }

    /// <summary>The page that runs, -1 for none.</summary>
    public int GetCurrrentTutorialId() => tutorialBook.GetTutorialId();

    /// <summary>A page about the island runs.</summary>
    public bool CheckDecoTutorialOn() => tutorialBook.CurrentPage is { isOnIsland: true };

    public bool CanTouchTargetInTutorial(int actorId) => actorId == ConstantValue.FIRST_ACTOR_ID || tutorialBook.CurrentPage is not { isFirstTravelerOnly: true };

    /// <summary>Other screens make way: the main screen and the counters hide, the others close.</summary>
    public void CloseAnotherUI(List<E_UIType>? exceptUIList, List<E_UIType>? hideUIList, bool forceToHide)
    {
        MakeWay([.. _kept.Union(exceptUIList ?? [])], [.. new[] { E_UIType.MenuUI, E_UIType.TopUI }.Union(hideUIList ?? [])], forceToHide);
        CameraManager.Instance.targetViewController?.StopTargetView();
    }

    /// <summary>Something by its tag: in the world, or anywhere on a screen. Once found it is remembered.</summary>
    public SceneObject? GetTutorialObj(string tag, bool isUI, E_UIType type)
    {
        if (_objsForTutorial.TryGetValue(tag, out var known) && known.Alive())
        {
            return known;
        }

        var found = isUI ? FindOn(type, tag) : FindInWorld(tag);
        if (found is not null)
        {
            _objsForTutorial[tag] = found;
        }

        return found;
    }

    /// <summary>Out of sight, but open.</summary>
    public void FakeHideOnOff(bool onOff) => Object.LocalScale = onOff ? Vector3.One : Vector3.Zero;

    public void OnOffResetUI(bool resetUI) => _resetUIOn = resetUI;

    /// <summary>What is seen first: the main screen has two bars with the same buttons.</summary>
    private static SceneObject? FindOn(E_UIType type, string tag) => Screens.GetUI(type) is { } screen ? screen.FindTagged(tag, withInactive: false) ?? screen.FindTagged(tag) : null;

    /// <summary>The first one that is there.</summary>
    internal static SceneObject? FindInWorld(string tag)
    {
        var found = new List<SceneObject>();
        Host.Current.Stage.FindAllTagged(tag, found);
        return found.FirstOrDefault();
    }

    /// <summary>All ways begin there.</summary>
    internal void ShowMainScreen()
    {
        if (GamePlayManager.Instance.PlayMode == GamePlayMode.DecoObject)
        {
            MakeWay([.. _kept, E_UIType.MenuUI, E_UIType.TopUI, E_UIType.DecoModeUI], null, false);
            return;
        }

        CloseAnotherUI([E_UIType.MenuUI, E_UIType.TopUI], null, false);
        if (Screens.menuUI is { } menu)
        {
            menu.OnClickCloseMainMenu(false);
            menu.Object.Active = true;
            Screens.ShowUI(E_UIType.MenuUI);
            menu.ShowMenuComponent(tutorialBook.CurrentPage?.screenParts ?? MenuUI.E_MenuComponent.AllShow, false);
        }

        Screens.ShowTopUI(isMusic: true);
    }

    /// <summary>Some screens close step by step: first what is chosen on them, then the page.</summary>
    private static void MakeWay(List<E_UIType> kept, List<E_UIType>? hidden, bool forceToHide)
    {
        const int steps = 3;
        Screens.CloseAndHideUIs(kept, hidden, false, forceToHide);
        for (var step = 1; step < steps; step++)
        {
            foreach (var screen in Screens.GetAllActivatedUI())
            {
                if (!kept.Contains(screen.uiType) && hidden?.Contains(screen.uiType) != true)
                {
                    screen.Close();
                }
            }
        }
    }

    /// <summary>The next page that is due, if any, takes over.</summary>
    internal void BeginNextPage()
    {
        if (!tutorialBook.CheckStartTutorial(true))
        {
            return;
        }

        if (tutorialBook.IsCloseUI())
        {
            blockAutoProduce = true;
            BlockAllTouchs();
        }

        WeatherController.Instance.OnOffUpdateTime(false);
        Screens.IsTutorialOn = true;
    }
}
