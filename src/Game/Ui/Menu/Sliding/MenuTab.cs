/// <summary>A bar of tabs. One of them is chosen while the bar is open.</summary>
public class MenuTab : Component
{
    internal List<MenuButton> _menuButtonList = [];

    private TweenPart[] _openTween = [];
    private TweenPart[] _closeTween = [];
    private Action<int>? _CallbackBottomMenuTabButton;
    /// <summary>
    /// Null from Close until the next choice that succeeds; Open alone chooses nothing.
    /// </summary>
    private MenuButton? _currentMenu;
    private Sequence? _closing;
    /// <summary>
    /// Turns false when the exit begins, while the object is still active and its motion is
    /// playing.
    /// </summary>
    private bool _bOpen;

    /// <param name="callback">Gets the index of every tab that is chosen.</param>
    public void Init(Action<int> callback)
    {
        (_openTween, _closeTween) = (Object.FindTweens("Open"), Object.FindTweens("Close"));
        _CallbackBottomMenuTabButton = callback;
        for (var i = 0; i < _menuButtonList.Count; i++)
        {
            // Must come before SelectTab, which plays the motions that Init looks up.
            _menuButtonList[i].Init(i);
            _menuButtonList[i].SelectTab(false);
        }
    }

    /// <summary>
    /// Has to come before SelectTab or SelectTabUI, because Choose refuses while the bar is closed.
    /// MainMenu.Open keeps to this order.
    /// </summary>
    public void Open()
    {
        if (_bOpen)
        {
            return;
        }

        _bOpen = true;
        // A switch-off may still be waiting from the last Close; left alone, it would take away
        // the bar that has just been opened.
        _closing?.Kill();
        Object.Active = true;
        _openTween.Restart();
    }

    /// <summary>The bar goes when its exit has been seen.</summary>
    public void Close()
    {
        if (!_bOpen)
        {
            return;
        }

        _bOpen = false;
        _currentMenu?.SelectTab(false);
        // Forgotten, so that the same tab counts as a new choice when the bar opens again.
        _currentMenu = null;
        if (Object.IsLive)
        {
            _closeTween.Restart();
            // No routine: the whole screen may be switched off before the exit ends.
            _closing = this.Sequence().Interval(_closeTween.Length()).Call(() => Object.Active = false);
        }
        else
        {
            Object.Active = false;
        }
    }

    /// <summary>Chooses a tab and tells so.</summary>
    public void SelectTab(int index)
    {
        // The callback runs only if the choice changed. After a swipe MainMenu has already set its
        // new page when it calls this, so the callback finds that page open and returns at once.
        if (Choose(index))
        {
            _CallbackBottomMenuTabButton?.Invoke(index);
        }
    }

    /// <summary>Chooses a tab in silence.</summary>
    public void SelectTabUI(int index) => Choose(index);

    public void Lock(int index) => _menuButtonList[index].Lock(true);

    public void Unlock(int index) => _menuButtonList[index].Lock(false);

    public bool IsLock(int index) => _menuButtonList[index].IsLock;

    public void Active(int index) => DefsFunc.SetObjectActive(_menuButtonList[index], true);

    public void Deactive(int index) => DefsFunc.SetObjectActive(_menuButtonList[index], false);

    public void SetIcon(int index, string atlasName, string spriteName, bool bNoneIcon) => _menuButtonList[index].SetIcon(atlasName, spriteName, bNoneIcon);

    public void SetIcon(int index, Sprite? sprite, bool bNoneIcon) => _menuButtonList[index].SetIcon(sprite, bNoneIcon);

    public void SetAlarm(int index, bool bAlarm) => _menuButtonList[index].SetAlarm(bAlarm);

    public void SetAlarmAll(bool bAlarm) => _menuButtonList.ForEach(tab => tab.SetAlarm(bAlarm));

    protected override void OnDestroyed()
    {
        _openTween = _closeTween = [];
        (_CallbackBottomMenuTabButton, _currentMenu) = (null, null);
    }

    /// <summary>
    /// True only if the choice changed: a closed bar, a locked tab and the tab already chosen all
    /// give false. The list is read before any of these tests, so the index must lie within it even
    /// while the bar is closed.
    /// </summary>
    private bool Choose(int index)
    {
        var tab = _menuButtonList[index];
        if (!_bOpen || tab.IsLock || tab == _currentMenu)
        {
            return false;
        }

        _currentMenu?.SelectTab(false);
        _currentMenu = tab;
        tab.SelectTab(true);
        return true;
    }
}
