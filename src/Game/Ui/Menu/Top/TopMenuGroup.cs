/// <summary>A row of buttons that are not needed all the time. It is folded until somebody opens it.</summary>
public class TopMenuGroup : MenuComponentElement
{
    /// <summary>The row with the two switches.</summary>
    internal Rect _mainContainer = null!;

    /// <summary>The row of buttons.</summary>
    internal Rect _groupContainer = null!;
    internal SceneObject _btnOpen = null!;
    internal SceneObject _btnClose = null!;

    /// <summary>Follows the row's size.</summary>
    internal SceneObject _imgBg = null!;
    internal SceneObject _buttonGroups = null!;
    internal MenuGroupQuest? _quest;

    private TweenPart[] _openGroupOpenAnims = [];
    private TweenPart[] _openGroupCloseAnims = [];
    private RectTransformSizeByRectTransform? _bgRectTrans;

    /// <summary>Seconds of the day clock.</summary>
    private double _lastOpenQuestInfo;
    /// <summary>
    /// The switch-off that waits for the closing motion to end. Both opening and closing kill it
    /// before they start.
    /// </summary>
    private Sequence? _sequence;
    /// <summary>
    /// The connection changed while the object was not live, and the row still has to be measured
    /// anew.
    /// </summary>
    private bool _isChangeNetworkState;

    /// <summary>
    /// Read from the switch and not from the buttons, so it is false as soon as closing begins,
    /// though the buttons stay until their motion ends.
    /// </summary>
    public bool IsOpen => _btnClose.Active;

    public void OnClickOpenGroup() => OpenMenuGroup();

    public void OnClickCloseGroup() => CloseMenuGroup(false);

    public void OpenMenuGroup()
    {
        // Otherwise the end of an earlier closing would hide the buttons in the middle of this
        // opening.
        _sequence?.Kill();
        ShowButtons(true);
        Switch(open: true);
        _openGroupOpenAnims.Restart();
        // The order counts: the buttons are on by now, so the layout includes them, and the
        // background takes its size from the finished row.
        _mainContainer.LayOutNow();
        _bgRectTrans?.CheckFixedSize();
    }

    /// <summary>
    /// Forced, the buttons vanish at once; otherwise they stay active for the length of the closing
    /// motion.
    /// </summary>
    public void CloseMenuGroup(bool bForce)
    {
        _sequence?.Kill();
        Switch(open: false);
        if (bForce)
        {
            ShowButtons(false);
        }
        else
        {
            _openGroupCloseAnims.Restart();
            _sequence = this.Sequence().Interval(_openGroupCloseAnims.Length()).Call(() => ShowButtons(false));
        }

        _mainContainer.LayOutNow();
    }

    /// <summary>Tells of the main quest again, but not all the time.</summary>
    public void ShowUpdateTopMenu()
    {
        var now = GameTimer.Instance.CurrentTime;
        // With a timer of 30 and a last time of 100, calls before 130 do nothing, and the one at
        // 130 tells again. The time is noted even when there is no quest element.
        if (now >= _lastOpenQuestInfo + GlobalFactor.Instance.ScreenChangeQuestInfoTimer)
        {
            _lastOpenQuestInfo = now;
            _quest?.ShowQuest();
        }
    }

    protected override void OnStarted()
    {
        _bgRectTrans = _imgBg.Get<RectTransformSizeByRectTransform>();
        (_openGroupOpenAnims, _openGroupCloseAnims) = (Object.FindTweens("OpenGroup"), Object.FindTweens("CloseGroup"));
        // Folds the row without a motion, whatever state the switches and buttons were in before.
        CloseMenuGroup(true);
        _bgRectTrans?.CheckFixedSize();
        // Stays registered while the object is disabled, until it is destroyed. That is why the
        // handler must cope with an object that is not live.
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnServerStateChange);
    }

    protected override void OnEnabled()
    {
        // Makes up for a change that came while the object was not live. The flag is cleared
        // first, so one change is made up for once.
        if (_isChangeNetworkState)
        {
            _isChangeNetworkState = false;
            Run(FitButtons());
        }
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnServerStateChange);
        }
    }

    private void _OnServerStateChange(IMessage message)
    {
        if (Object.IsLive)
        {
            Run(FitButtons());
        }
        else
        {
            _isChangeNetworkState = true;
        }
    }

    /// <summary>Some buttons come and go with the connection, by themselves and in the same call.</summary>
    private IEnumerable<Wait> FitButtons()
    {
        // Buttons that hear the same message after this group have changed too by the next frame.
        // Then the measuring goes from the inside out: the buttons' row, the container around it,
        // the background.
        yield return Next.Frame;
        _groupContainer.LayOutNow();
        _mainContainer.LayOutNow();
        _bgRectTrans?.CheckFixedSize();
    }

    private void Switch(bool open) => (_btnOpen.Active, _btnClose.Active) = (!open, open);

    private void ShowButtons(bool shown) => _imgBg.Active = _buttonGroups.Active = shown;
}
