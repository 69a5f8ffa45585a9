/// <summary>The screen of play: buttons, shortcuts and the sliding main menu.</summary>
public partial class MenuUI : UIBase
{
    // Seconds without touches while parts come and go.
    private const float PartsBlock = 1;
    private const float HideBlock = 0.5f;

    // Seconds of quiet. Pages that follow each other, and arrivals, leave less between them.
    private const float Patience = 2;

    internal MainMenu _mainMenu = null!;
    internal QuickMenuUI _quickMenu = null!;
    internal MenuSkillInfoUI _menuSkillInfo = null!;
    internal TopMenuGroup _topMenuGroup = null!;
    internal List<MenuComponentElement> _menuComponents = [];

    /// <summary>Where icons of found things fly to.</summary>
    internal SceneObject? inventoryBtnTr;
    internal SceneObject? shopBtnObj;

    /// <summary>Besides the shop, what the player owns once the camp is learned.</summary>
    internal List<SceneObject?> _ownThings = [];
    internal WorldIconUI _worldIcon = null!;

    /// <summary>Ways to pages. They are pale while a lesson takes their touches.</summary>
    internal List<Group> _ways = [];
    internal SceneObject? bannerBtnObj;

    /// <summary>One for each place that a limited event can take, with its mark for new ones.</summary>
    internal Button[] eventBtnObj = [];
    internal SceneObject[] eventNewMark = [];

    /// <summary>The face on the button of the favorite traveler.</summary>
    internal Image? targetViewIcon;

    /// <summary>It was hidden with its page open.</summary>
    private bool _bPreKeepState;

    /// <summary>The first chapter ran when the screen was seen last.</summary>
    private bool _wasLearning;

    /// <summary>The main menu had taken the buttons away and was closed with the screen.</summary>
    private bool _missesParts;

    /// <summary>Seconds of quiet without all of the main screen.</summary>
    private float _incomplete;

    /// <summary>Where the world was pressed, until that turns out to be a drag.</summary>
    private Vector2? _pressedAt;

    /// <summary>Parts that can be shown and hidden together.</summary>
    [Flags]
    public enum E_MenuComponent
    {
        AllHide = 0,
        WorldPosition = 1,
        TopMenu = 2,
        LeftSideMenu = 4,
        QuickButton = 8,
        BottomMenuButton = 16,
        NoticeInfo = 32,
        NoticeClearInfo = 64,
        AllShow = 127,
    }

    /// <summary>What was asked for last, whether the world is blurred or not.</summary>
    public E_MenuComponent Wanted { get; private set; } = E_MenuComponent.AllShow;

    private static BlackScreenUI? Blocker => UIManager.Instance.blackScreenUI;

    public override void Init()
    {
        Listen(MessageManager.Instance.AddMessageEvent);
        _mainMenu.Init();
        _quickMenu.Init();
        _menuSkillInfo.Init();
        SetAllEventBtnActive(false);
        Blocker?.BlockUI(true);
        GamePlayManager.Instance.CallAfterDelay(PartsBlock, BeginPlay);
        ShowFavorite(CameraManager.Instance.targetViewController?.GetTargetViewButtonActor());
    }

    public override void Remove()
    {
        _mainMenu.Release();
        _quickMenu.Remove();
        _menuSkillInfo.Remove();
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    public override void Show()
    {
        base.Show();
        Blocker?.DoTransparentBlock(PartsBlock, null);
        if (_bPreKeepState)
        {
            _bPreKeepState = false;
            _mainMenu.OpenKeepMenu();
        }
        else if (_missesParts)
        {
            ShowMenuComponent(E_MenuComponent.AllShow, false);
        }

        _missesParts = false;
        SetShopBtnOpen();
        SetBannerBtnOpen();
    }

    public override void Hide(bool bPreKeepState)
    {
        base.Hide(bPreKeepState);
        Blocker?.DoTransparentBlock(HideBlock, DeactivateIfHidden);
        _bPreKeepState = bPreKeepState;
        _missesParts |= _mainMenu.IsOpen;
        _mainMenu.Close(bPreKeepState);
    }

    public override void Execute(float fElapsed)
    {
        _menuSkillInfo.Execute(fElapsed);
        if (!Object.Active)
        {
            return;
        }

        _mainMenu.Execute(fElapsed);
        StayWhole(fElapsed);
        if (IsWorldClicked() && (_mainMenu.IsOpen || _topMenuGroup.IsOpen))
        {
            if (_topMenuGroup.IsOpen)
            {
                _topMenuGroup.CloseMenuGroup(false);
            }

            if (_mainMenu.IsOpen)
            {
                CloseMainMenu();
                _topMenuGroup.ShowUpdateTopMenu();
            }
        }
    }

    /// <returns>True while there is nothing to close: the game asks whether to leave.</returns>
    public override bool BackKey()
    {
        if (_topMenuGroup.IsOpen)
        {
            _topMenuGroup.CloseMenuGroup(false);
            return false;
        }

        if (!_mainMenu.IsOpen)
        {
            return true;
        }

        CloseMainMenu();
        return false;
    }

    /// <param name="showMenu">Parts all of whose flags are in here are shown, the others hidden.</param>
    /// <param name="forceHide">Without their exits.</param>
    public void ShowMenuComponent(E_MenuComponent showMenu, bool forceHide)
    {
        Wanted = showMenu;
        if (CameraManager.Instance.IsBlurred)
        {
            // Whoever blurs the world may open before the last screen asks for everything back.
            showMenu &= ~E_MenuComponent.WorldPosition;
        }

        foreach (var part in _menuComponents)
        {
            if (showMenu.HasFlag(part.MenuComponentType))
            {
                part.Show();
            }
            else if (forceHide)
            {
                part.HideAtOnce();
            }
            else
            {
                part.Hide();
            }
        }

        Blocker?.DoTransparentBlock(PartsBlock, null);
    }

    public void ForceUpdateQuickMenu() => _quickMenu.UpdateMenu();

    public void ForceUpdateTravelerBookMenu() => _quickMenu.UpdateTravelerBookMenu();

    public bool IsMainMenuOpen => _mainMenu.IsOpen;

    public bool IsOpenBaseMenu(E_MainMenuType type) => _mainMenu.IsOpenBaseMenu(type);

    /// <summary>With the page that made way for something to look at, if any did.</summary>
    public void ReopenMainMenu() => _mainMenu.OpenKeepMenu();

    /// <summary>Whether pages can be swiped.</summary>
    public void SetActiveMainMenuSlide(bool active) => _mainMenu.SetActiveMainMenuSlide(active);

    private static void BeginPlay()
    {
        GamePlayManager.Instance.ShowFinds(checkGC: false);
        TravelerController.Instance.CheckSpecialTravelers();
        Blocker?.BlockUI(false);
    }

    /// <summary>A press that ends where it began. Whoever drags looks around in the world beside the page.</summary>
    private bool IsWorldClicked()
    {
        var pointer = Host.Current.Pointer;
        if (pointer.Pressed)
        {
            _pressedAt = IsOverWorld(pointer) ? pointer.Position : null;
        }

        if (_pressedAt is { } at && Vector2.Distance(at, pointer.Position) > pointer.DragThreshold)
        {
            _pressedAt = null;
        }

        return pointer.Released && _pressedAt is not null;
    }

    private static bool IsOverWorld(Pointer pointer)
    {
        foreach (var finger in pointer.Fingers)
        {
            if (finger.OverInterface)
            {
                return false;
            }
        }

        var screens = UIManager.Instance;
        return !pointer.OverInterface && !screens.IsOpenPopup() && !Tutor.IsFirstChapterOn;
    }

    /// <summary>
    /// Guests, finds of a night and a lost network close pages in any order, and each page brings back what it had put away itself.
    /// Whatever is still missing then comes back once the player only looks at the world.
    /// </summary>
    private void StayWhole(float elapsed)
    {
        var screens = UIManager.Instance;
        var isWhole = Wanted == E_MenuComponent.AllShow && screens.IsActivated(E_UIType.TopUI) && screens.HasMusic;
        _incomplete = isWhole || !CameraManager.Instance.IsQuiet ? 0 : _incomplete + elapsed;
        if (_incomplete > Patience)
        {
            _incomplete = 0;
            screens.ShowHome();
        }
    }

    private void CloseMainMenu()
    {
        _mainMenu.Close(false);
        MessageSender.Instance.MenuComponentUpdate(E_MenuComponent.AllShow);
    }
}
