/// <summary>
/// A button that pays for something to be opened or raised. Its price shows whether it can be paid; whoever listens still asks himself before he takes the money.
/// </summary>
public abstract partial class BaseUpgradeButton : Component
{
    /// <summary>Price and look. Without it the button can always be pressed.</summary>
    internal BaseUpgradeButtonState? _buttonState;

    private bool _bInteractive;

    /// <summary>One use of the button.</summary>
    public event Action? onUpdate;

    /// <summary>Presses are taken.</summary>
    public virtual bool Interactive
    {
        get => _bInteractive;
        set => _bInteractive = value;
    }

    protected CustomButtonScale? _buttonScale { get; private set; }

    protected CustomButtonSound? _buttonSound { get; private set; }

    protected CustomButtonColor? _buttonColor { get; private set; }

    /// <param name="moneyType">What is paid with.</param>
    /// <param name="onUpgrade">Called for each use, while the price can be paid.</param>
    public void Init(E_MoneyType moneyType, Action onUpgrade)
    {
        Interactive = true;
        _buttonState?.Init(moneyType);
        onUpdate += onUpgrade;
    }

    public void Release()
    {
        _buttonState?.Release();
        onUpdate = null;
    }

    public BaseUpgradeButtonState? GetButtonState() => _buttonState;

    public bool IsUpgradeAble() => _buttonState?.IsUpgradeAble() ?? true;

    protected virtual void _OnUpgrade() => onUpdate?.Invoke();

    protected override void OnCreated() =>
        (_buttonScale, _buttonSound, _buttonColor) = (Get<CustomButtonScale>(), Get<CustomButtonSound>(), Get<CustomButtonColor>());
}
