using Brambleworks;

/// <summary>
/// Owner of all screens, on the object of their canvas: makes them, opens and closes them, keeps their order and the stack of popups, and hears the back key.
/// </summary>
public partial class UIManager : Singleton<UIManager>
{
    // Seconds.
    private const float FadeTime = 0.25f;

    internal SceneObject uiCanvas = null!;
    internal Canvas canvasScaler = null!;

    /// <summary>Touches of all screens.</summary>
    internal Group canvasGroup = null!;

    internal BlackScreenUI? blackScreenUI;
    internal PowerUpUI? powerUpUI;

    /// <summary>Covers everything while the program starts.</summary>
    internal SceneObject? startBackground;

    internal readonly Dictionary<E_UIType, UIPath> _uiPath = UIPath.CreateTable();

    /// <summary>Every screen that was ever made, open or not.</summary>
    private readonly Dictionary<E_UIType, UIBase> _uiCache = [];

    /// <summary>From the one that was opened first to the latest. A hidden screen stays open.</summary>
    private readonly OrderedDictionary<E_UIType, UIBase> _uiOpenCache = [];

    /// <summary>The last one is on top. Destroyed ones are dropped when they are met.</summary>
    private readonly List<UIBase> _popupQueue = [];
    private readonly List<UIBase> _turn = [];
    private bool _blockBackKey;

    /// <summary>The whole interface fades away.</summary>
    private Tween? _leaving;

    public MenuUI? menuUI { get; private set; }

    public TutorialUI? tutorialUI { get; internal set; }

    /// <summary>A page of the tutorial runs.</summary>
    public bool IsTutorialOn { get; set; }

    /// <summary>The back key is ignored.</summary>
    public bool blockBackKey => _blockBackKey;

    public void SetBlockBackButton(bool bBlock) => _blockBackKey = bBlock;

    /// <summary>The template of the visit whose window opens next. The window of another one goes.</summary>
    public void AddEventUIPath(string name)
    {
        var path = new UIPath(DefsPath.ui_event, name);
        if (_uiPath.TryGetValue(E_UIType.EventUI, out var before) && before != path)
        {
            CloseDestory(E_UIType.EventUI);
        }

        _uiPath[E_UIType.EventUI] = path;
    }

    /// <summary>Shows or hides the whole interface, with its touches. Screens stay open and go on.</summary>
    public void VisibleUI(bool visible)
    {
        if (_leaving is not null)
        {
            _leaving.Kill();
            _leaving = null;
            canvasGroup.Alpha = 1;
        }

        canvasScaler.Enabled = visible;
        canvasGroup.CatchesPointer = visible;
    }

    /// <summary>Hides the whole interface softly, for a film that begins below it. Touches end at once.</summary>
    public void FadeUI()
    {
        if (!canvasGroup.CatchesPointer)
        {
            return;
        }

        canvasGroup.CatchesPointer = false;
        _leaving = canvasGroup.FadeTo(0, FadeTime).Then(() => VisibleUI(false));
    }

    protected override void OnCreated()
    {
        uiCanvas ??= Object;
        canvasScaler ??= uiCanvas.Get<Canvas>() ?? uiCanvas.Attach(new Canvas());
        canvasGroup ??= uiCanvas.Get<Group>() ?? uiCanvas.Attach(new Group());
        Object.Layer = Layers.Interface;
        Host.Current.ContentChanged += Renew;
        FitScreen();
    }

    protected override void OnUpdate()
    {
        _UpdateBackKey();
        StepScreens();
        WatchScreen();
        MakeRoom();
    }

    protected override void OnDestroyed()
    {
        Host.Current.ContentChanged -= Renew;
        RemoveAll();
        base.OnDestroyed();
    }

    /// <summary>Layouts were edited in the running game: the open screens are made from them again.</summary>
    private void Renew()
    {
        var open = _uiOpenCache.Values.Select(static screen => screen.BaseData!).ToArray();
        RemoveAll();
        foreach (var request in open)
        {
            Show(request);
        }
    }

    /// <summary>A screen may open and close others meanwhile.</summary>
    private void StepScreens()
    {
        var fElapsed = TimeManager.Instance.deltaTime;
        _turn.Clear();
        for (var i = 0; i < _uiOpenCache.Count; i++)
        {
            _turn.Add(_uiOpenCache.GetAt(i).Value);
        }

        foreach (var screen in _turn)
        {
            if (screen.Alive())
            {
                screen.Execute(fElapsed);
            }
        }
    }
}
