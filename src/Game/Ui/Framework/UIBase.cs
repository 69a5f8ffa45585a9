using Brambleworks;
using Brambleworks.Sound;
using UI;

/// <summary>A screen. <see cref="UIManager"/> alone opens and closes it; content says how it behaves.</summary>
public abstract partial class UIBase : Component
{
    internal UIDepthType uIDepthType;

    /// <summary>Order inside the band, lower first.</summary>
    internal float priority = 1;

    /// <summary>Above all screens without it.</summary>
    internal bool forceTop;
    internal UIOpenType uiOpenType;

    internal AudioEvent? openSoundPrefab;
    internal AudioEvent? closeSoundPrefab;

    /// <summary>Blurs the world behind the screen. Only for screens that always close through their own <see cref="Close"/>.</summary>
    internal bool outFocus;

    /// <summary>The main screen shows its quests when this one has closed.</summary>
    internal bool CloseAfterMainMenuQuestInfoOpen;

    /// <summary>Travelers cannot be touched while the screen is open.</summary>
    internal bool IsTouchCanOff;

    /// <summary>Closing plays the hiding motions.</summary>
    internal bool hideTween = true;

    protected UIData? _uiBaseData;
    protected bool _isActivated;

    private List<UIMotion>? _showTweens;

    /// <summary>They end as soon as the screen begins to go: nobody means a button that is leaving.</summary>
    private Group _touches = null!;
    private bool _isFitted;
    private bool _nowOpening;
    private bool _nowClosing;
    private float _showAniTime;
    private float _hideAniTime;

    public E_UIType uiType { get; private set; } = E_UIType.MenuUI;

    /// <summary>Seconds that the latest entrance takes.</summary>
    public float GetShowAniTime => _showAniTime;

    /// <summary>Seconds that the latest exit takes.</summary>
    public float GetHideAniTime => _hideAniTime;

    /// <summary>Open and neither hidden nor closing.</summary>
    public bool IsActivated => _isActivated;

    public bool IsOpening => _nowOpening;

    public bool IsClosing => _nowClosing;

    /// <summary>What it was opened with.</summary>
    public UIData? BaseData => _uiBaseData;

    /// <summary>Once, when the screen is made.</summary>
    public abstract void Init();

    /// <summary>Lets go of what the screen has made.</summary>
    public abstract void Remove();

    /// <summary>A popup comes back to the top of the stack.</summary>
    public virtual void OnUpdateUI(UIData update_data) { }

    /// <summary>Every frame while the screen is open, also when it is hidden.</summary>
    public virtual void Execute(float fElapsed) { }

    /// <returns>Whether the key has done its work here.</returns>
    public virtual bool BackKey()
    {
        Close();
        return true;
    }

    /// <summary>Before every opening.</summary>
    public void InitUI(UIData ui_data)
    {
        _uiBaseData = ui_data;
        if (ui_data.parentTr is { } parent)
        {
            PluginUtil.AttachTransform(Object, parent);
        }

        if (!_isFitted)
        {
            _isFitted = true;
            _touches = Get<Group>() ?? Object.Attach(new Group());
            foreach (var part in Object.AllBelow<SafeAreaPositionController>())
            {
                part.Init(Util.isNotch, Util.ScreenScale);
            }
        }

        if (_showTweens is null)
        {
            _UpdateShowHideTween();
        }

        _isActivated = false;
        uiType = ui_data.uiType;
    }

    /// <summary>Finds the motions anew, after some came or went.</summary>
    protected void _UpdateShowHideTween() => _showTweens = Object.AllBelow<UIMotion>();

    private static void Play(AudioEvent? sound)
    {
        if (sound is not null)
        {
            SoundManager.Instance?.PlayEvent(sound);
        }
    }
}
