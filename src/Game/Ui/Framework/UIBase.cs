using UI;

/// <summary>A screen. <see cref="UIManager"/> alone opens and closes it.</summary>
public abstract partial class UIBase : Component
{
    internal UIDepthType uIDepthType;

    /// <summary>Order inside the band, lower first.</summary>
    internal float priority = 1;
    internal bool forceTop;
    internal UIOpenType uiOpenType;

    /// <summary>Blurs the world behind the screen.</summary>
    internal bool outFocus;

    /// <summary>Travelers cannot be touched while the screen is open.</summary>
    internal bool IsTouchCanOff;

    protected UIData? _uiBaseData;
    protected bool _isActivated;

    public E_UIType uiType { get; private set; } = E_UIType.MenuUI;

    /// <summary>Open and neither hidden nor closing.</summary>
    public bool IsActivated => _isActivated;

    public UIData? BaseData => _uiBaseData;

    public void InitUI(UIData ui_data)
    {
        _uiBaseData = ui_data;
        _isActivated = false;
        uiType = ui_data.uiType;
    }

    /// <summary>Once, when the screen is made.</summary>
    public abstract void Init();

    public abstract void Remove();

    public virtual void OnUpdateUI(UIData update_data) { }

    public virtual void OnOpenStart(UIParam? data)
    {
        Object.Active = true;
        _uiBaseData?.callBackOpenStart?.Invoke(this);
        Show();
        OnOpenEnd();
    }

    public virtual void OnOpenEnd() => _uiBaseData?.callBackOpenEnd?.Invoke(this);

    public virtual void Show() => _isActivated = Object.Active = true;

    public virtual void Hide(bool bPreKeepState) => _isActivated = Object.Active = false;

    /// <summary>Every frame while the screen is open.</summary>
    public virtual void Execute(float fElapsed) { }

    public virtual void Close() => UIManager.Instance.Close(uiType);

    public virtual void OnCloseStart(bool bForceHide)
    {
        _uiBaseData?.callBackCloseStart?.Invoke(this);
        _isActivated = false;
        OnCloseEnd();
    }

    public virtual void OnCloseEnd()
    {
        var end = _uiBaseData?.callBackCloseEnd;
        Object.Active = false;
        _uiBaseData = null;
        end?.Invoke(this);
    }

    /// <returns>Whether the key has done its work here.</returns>
    public virtual bool BackKey()
    {
        Close();
        return true;
    }
}
