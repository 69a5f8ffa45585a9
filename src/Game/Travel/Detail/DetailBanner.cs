/// <summary>A line of news over the close look, where the main screen is away. It goes by itself.</summary>
public abstract class DetailBanner : Component
{
    /// <summary>Seconds to read, and as long to leave.</summary>
    internal float _fPlayTime = 2;

    private TweenPart[]? _openAnimations, _closeAnimations, _updateCount;
    private Sequence? _sequence;
    private E_State _eState;

    private enum E_State
    {
        None,
        Show,
        hide,
    }

    /// <summary>What comes and goes. The component itself stays and listens.</summary>
    private protected abstract SceneObject Root { get; }

    /// <summary>Fenni says something in the same place, above all news.</summary>
    private static bool IsSpoken => UIManager.Instance.tutorialUI is { tipText.Object.IsLive: true };

    /// <returns>False, with nothing told, while Fenni speaks.</returns>
    public bool ShowInfo()
    {
        if (IsSpoken)
        {
            return false;
        }

        Root.Active = true;
        _sequence?.Kill();
        if (_eState == E_State.Show)
        {
            _updateCount?.Restart();
        }
        else
        {
            PauseAll();
            _openAnimations?.Restart();
        }

        _eState = E_State.Show;
        _sequence = this.Sequence().Interval(_fPlayTime).Call(HideInfo);
        return true;
    }

    public void HideInfo()
    {
        if (_eState == E_State.hide)
        {
            return;
        }

        _eState = E_State.hide;
        _sequence?.Kill();
        PauseAll();
        _closeAnimations?.Restart();
        _sequence = this.Sequence().Interval(_fPlayTime).Call(Rest);
    }

    protected abstract void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how);

    protected override void OnUpdate()
    {
        if (_eState == E_State.Show && IsSpoken)
        {
            HideInfo();
        }
    }

    protected override void OnStarted()
    {
        _openAnimations ??= Object.FindTweens("OpenQuestInfo");
        _closeAnimations ??= Object.FindTweens("CloseQuestInfo");
        _updateCount ??= Object.FindTweens("UpdateCount");
        Listen(MessageManager.Instance.AddMessageEvent);
        Root.Active = false;
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }
    }

    protected override void OnDisabled()
    {
        _sequence?.Kill();
        PauseAll();
        Rest();
    }

    private void Rest() => (Root.Active, _eState) = (false, E_State.None);

    private void PauseAll()
    {
        Array.ForEach(_openAnimations ?? [], static motion => motion.Pause());
        Array.ForEach(_closeAnimations ?? [], static motion => motion.Pause());
    }
}
