using Brambleworks;
using UI;

/// <summary>Owner of all screens: makes them, opens and closes them, and keeps their order.</summary>
public partial class UIManager : Singleton<UIManager>
{
    internal SceneObject uiCanvas = null!;
    internal SceneObject? startBackground;
    internal BlackScreenUI? blackScreenUI;

    private readonly Dictionary<E_UIType, UIBase> _uiCache = [];
    private readonly Dictionary<E_UIType, UIBase> _uiOpenCache = [];

    public MenuUI? menuUI { get; private set; }

    public TutorialUI? tutorialUI { get; private set; }

    /// <summary>A page of the tutorial runs.</summary>
    public bool IsTutorialOn { get; set; }

    /// <summary>The screen changes its shape: the Game scene is loaded anew, the player stays.</summary>
    public bool isChangeScreen { get; set; }

    public Vector2 CanvasSize { get; private set; } = new(ConstantValue.DEFAULT_WIDTH, ConstantValue.DEFAULT_HEIGHT);

    public Vector2 CanvasHalfSize => CanvasSize / 2;

    public void Show(
        E_UIType uiType,
        UIParam? uiDataParamObject = null,
        Action<UIBase>? onOpenStart = null,
        Action<UIBase>? onOpenEnd = null,
        Action<UIBase>? onCloseStart = null,
        Action<UIBase>? onCloseEnd = null)
    {
        var screen = _uiCache.TryGetValue(uiType, out var known) ? known : Create(uiType);
        _uiOpenCache[uiType] = screen;
        screen.InitUI(new UIData(uiType, uiDataParamObject)
        {
            callBackOpenStart = onOpenStart,
            callBackOpenEnd = onOpenEnd,
            callBackCloseStart = onCloseStart,
            callBackCloseEnd = onCloseEnd,
        });
        menuUI = screen as MenuUI ?? menuUI;
        tutorialUI = screen as TutorialUI ?? tutorialUI;
        screen.OnOpenStart(uiDataParamObject);
    }

    /// <param name="uiType">The screen.</param>
    /// <param name="bForceHide">Without its closing motion.</param>
    /// <param name="bNextPopup">The popup below comes back.</param>
    public void Close(E_UIType uiType, bool bForceHide = false, bool bNextPopup = true)
    {
        _uiOpenCache.Remove(uiType);
        if (_uiCache.TryGetValue(uiType, out var screen))
        {
            screen.OnCloseStart(bForceHide);
        }
    }

    public void CloseDestory(E_UIType type)
    {
        _uiOpenCache.Remove(type);
        if (_uiCache.Remove(type, out var screen))
        {
            (tutorialUI, IsTutorialOn) = screen == tutorialUI ? (null, false) : (tutorialUI, IsTutorialOn);
            screen.Object.Destroy();
        }
    }

    public void CloseDestory(UIBase uiBase) => CloseDestory(uiBase.uiType);

    public void RemoveAll()
    {
        foreach (var type in _uiCache.Keys.ToArray())
        {
            CloseDestory(type);
        }
    }

    /// <summary>Shows an open screen that was hidden.</summary>
    public bool ShowUI(E_UIType eUIType)
    {
        var open = _uiOpenCache.TryGetValue(eUIType, out var screen);
        screen?.Show();
        return open;
    }

    /// <summary>Hides an open screen without closing it.</summary>
    public bool HideUI(E_UIType eUIType, bool bPreKeepState)
    {
        var open = _uiOpenCache.TryGetValue(eUIType, out var screen);
        screen?.Hide(bPreKeepState);
        return open;
    }

    public void HideTopUI() => HideUI(E_UIType.TopUI, false);

    public void ShowTopUI(bool isMusic) => ShowUI(E_UIType.TopUI);

    public bool IsOpen(E_UIType uiType) => _uiOpenCache.ContainsKey(uiType);

    public bool IsActivated(E_UIType uiType) => _uiOpenCache.TryGetValue(uiType, out var screen) && screen.IsActivated;

    public SceneObject? GetUI(E_UIType uiType) => _uiCache.GetValueOrDefault(uiType)?.Object;

    /// <summary>Also finds a screen that is closed, if it was open once.</summary>
    public T? GetUI<T>(E_UIType uiType) where T : class => _uiCache.GetValueOrDefault(uiType) as T;

    public List<UIBase> GetAllUI() => [.. _uiCache.Values];

    public List<UIBase> GetAllActivatedUI() => [.. _uiOpenCache.Values.Where(screen => screen.IsActivated)];

    /// <summary>Shows or hides the whole interface, with its touches.</summary>
    public void VisibleUI(bool visible) => uiCanvas.Active = visible;

    /// <summary>Fades to black, or back from it.</summary>
    public void ShowBlackScreen(bool isShow, float fadeTime, float keepTime, Ease easeType, Action? endCallback) => After(fadeTime + keepTime, () => endCallback?.Invoke());

    public void SetBlockBackButton(bool bBlock) { }

    public void AddEventUIPath(string name) { }

    public void ShowLoadingIndicator(bool bShow)
    {
        if (bShow)
        {
            Show(E_UIType.LoadingUI);
        }
        else
        {
            Close(E_UIType.LoadingUI);
        }
    }

    public void ShowNetworkErrorPop(Action? confirmAction) => Show(E_UIType.CommonPopUpUI, new UIParamCommonData(
        Localization.Instance.GetLocalText("local_need_network_title"),
        Localization.Instance.GetLocalText("local_need_network_desc"),
        true,
        Localization.Instance.GetLocalText("local_common_confirm"),
        "",
        confirmAction,
        null));

    /// <summary>A short notice of something that grew: picture, text and value.</summary>
    public void OpenPowerUP(string icon_path, string desc, string value, bool bForce) { }

    /// <summary>After play has begun: the attendance, the banners or a page of the tutorial that is due.</summary>
    public void ShowFirstOpenUIs(bool checkTutorial) { }

    /// <summary>Starts the page of the tutorial that is due, if any.</summary>
    public void CheckTutorial() { }

    private UIBase Create(E_UIType uiType)
    {
        var folder = uiType switch
        {
            E_UIType.BTSLoadingUI or E_UIType.TitleUI or E_UIType.CommonPopUpUI or E_UIType.LoadingUI => DefsPath.ui_common,
            E_UIType.TermsPopupUI => DefsPath.ui_account,
            _ => DefsPath.ui_menu,
        };
        var name = uiType == E_UIType.TermsPopupUI ? "TermsUI" : uiType.ToString();
        var template = Assets.Load<UIBase>(string.Format(folder, name)) ?? throw new InvalidOperationException($"UI를 로드할 수 없습니다 : {uiType}");
        var screen = template.Copy(uiCanvas);
        screen.Init();
        return _uiCache[uiType] = screen;
    }
}
