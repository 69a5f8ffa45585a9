using Message;

/// <summary>The four pages that slide up over the world. A tab or a swipe changes the page.</summary>
public partial class MainMenu : Component
{
    // Seconds until the waves of the backdrop have settled.
    private const double WaveTime = 0.8;

    /// <summary>In the order of their types.</summary>
    internal List<BaseMenu> _mainMenus = [];
    internal MenuTab _menuTab = null!;
    internal E_MainMenuType _defaultMenu;

    /// <summary>Its object is the panel with everything but the tabs. Its own motions "Open" and "Close" bring it and take it away.</summary>
    internal MainMenuSlide _mainScroll = null!;
    internal SceneObject _waveBack = null!;
    internal SceneObject _normalBack = null!;

    private TweenPart[] _enter = [];
    private TweenPart[] _leave = [];
    private Sequence? _sequence;
    private Sequence? _leaving;
    private BaseMenu? _currentSelectMenu;
    private int _currentSelectIndex;

    public bool IsOpen { get; private set; }

    private SceneObject Panel => _mainScroll.Object;

    public void Init()
    {
        foreach (var page in _mainMenus)
        {
            page.Init();
            page.Object.Active = false;
        }

        _mainScroll.Init(_UpdateMenuSlide, _EndMenuSlide, _ReverseMenuSlide);
        (_enter, _leave) = (Panel.FindTweens("Open", withChildren: false), Panel.FindTweens("Close", withChildren: false));
        _menuTab.Init(_OnSelectMainMenu);
        _menuTab.Object.Active = Panel.Active = false;
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MainMenuOpen, _OnMainMenuOpen);
    }

    public void Release()
    {
        _mainMenus.ForEach(static page => page.Release());
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MainMenuOpen, _OnMainMenuOpen);
    }

    public bool IsOpenBaseMenu(E_MainMenuType type) => _currentSelectMenu?.MenuType == type;

    public void SetActiveMainMenuSlide(bool active) => _mainScroll.SetActive(active);

    /// <param name="nIndex">The page; -1 for the one that is open, or was.</param>
    public void Open(int nIndex)
    {
        FinishLeaving();
        if (!Panel.Active)
        {
            Enter();
        }

        var wasOpen = IsOpen;
        _menuTab.Open();
        if (!wasOpen)
        {
            _menuTab.SelectTabUI(nIndex);
            (_currentSelectMenu, _currentSelectIndex, _nextSelectIndex, IsOpen) = (_mainMenus[nIndex], nIndex, nIndex, true);
            _currentSelectMenu.Open(true);
        }
        else if (nIndex != -1)
        {
            _menuTab.SelectTab(nIndex);
        }
        else if (_currentSelectMenu is null)
        {
            _menuTab.SelectTab((int)_defaultMenu);
        }
        else
        {
            _currentSelectMenu.Open(false);
        }

        CameraManager.Instance.CameraView = CameraViewType.Menu;
        MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllHide);
        TouchManager.Instance.isTravelerCanTouch = false;
    }

    /// <summary>The page that was open when the menu closed with its state.</summary>
    public void OpenKeepMenu()
    {
        if (_currentSelectMenu is not null)
        {
            Open((int)_currentSelectMenu.MenuType);
        }
    }

    /// <param name="bKeepState">Remembers the page, and leaves the camera where it is.</param>
    public void Close(bool bKeepState)
    {
        if (IsOpen)
        {
            TouchManager.Instance.isTravelerCanTouch = true;
        }

        IsOpen = false;
        _menuTab.Close();
        _currentSelectMenu?.Close();
        (_nextSelectIndex, _nextSelectMenu) = (0, null);
        if (!bKeepState)
        {
            (_currentSelectMenu, _currentSelectIndex) = (null, 0);
            CameraManager.Instance.CameraView = CameraViewType.Normal;
        }

        Leave();
    }

    public void Execute(float fElapsed)
    {
        foreach (var page in _mainMenus)
        {
            page.Execute(fElapsed);
        }
    }

    private void _OnMainMenuOpen(IMessage message)
    {
        var open = (MainMenuOpen)message;
        Open((int)open.mainMenuType);
        if (open.mainMenuType == E_MainMenuType.TravelArea && _currentSelectMenu is Menu_TravelArea areas)
        {
            areas.OpenSellInfoSlotWithPosition(open.contentId);
        }
    }

    private void Enter()
    {
        _sequence?.Kill();
        Panel.Active = _waveBack.Active = true;
        _normalBack.Active = false;
        _enter.Restart();
        _sequence = this.Sequence().Interval(WaveTime).Call(() =>
        {
            _waveBack.Active = false;
            _normalBack.Active = true;
        });
    }

    /// <summary>The panel goes the way it came, twice as fast. Nobody can press anything on it meanwhile.</summary>
    private void Leave()
    {
        if (!Panel.Active || _leaving is not null)
        {
            return;
        }

        if (!Panel.IsLive || _leave.Length == 0)
        {
            SwitchOff();
            return;
        }

        _leave.Restart();
        _leaving = this.Sequence().Interval(_leave.Length()).Call(SwitchOff);
    }

    private void FinishLeaving()
    {
        if (_leaving is not null)
        {
            _leaving.Kill();
            SwitchOff();
        }
    }

    private void SwitchOff()
    {
        _leaving = null;
        foreach (var page in _mainMenus)
        {
            page.ResetPosition();
            page.Object.Active = false;
        }

        _sequence?.Kill();
        Panel.Active = _waveBack.Active = _normalBack.Active = false;
        _leave.ToStart();
    }
}
