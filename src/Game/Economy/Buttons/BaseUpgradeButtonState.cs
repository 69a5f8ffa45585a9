
/// <summary>How a price button looks while its price can be paid, and while it cannot.</summary>
public sealed class UpgradeButtonStateInfo
{
    /// <summary>Tint of the background.</summary>
    public Color color = Color.White;

    public Color fontColor = Color.White;

    public Color fontDescColor = Color.White;

    /// <summary>The background.</summary>
    public Sprite? sprite;

    /// <summary>Shown in this look only.</summary>
    public List<SceneObject> listEnableObject = [];
}

/// <summary>The price on a button. It follows the wallet's displayed balance, so that gold in flight opens nothing early.</summary>
public partial class BaseUpgradeButtonState : Component
{
    internal UpgradeButtonStateInfo _ableInfo = new();

    /// <summary>Too expensive, or at the highest level.</summary>
    internal UpgradeButtonStateInfo _disableInfo = new();
    internal Image _bg = null!;
    internal Image? _moneyIcon;
    internal Label? _tfValue;
    internal Label? _tfDescValue;

    private E_MoneyType _moneyType;
    private BigInteger _value;
    private bool _upgradeAble;
    private bool _bMaxLevel;

    // Other currencies are never looked at again: their buttons keep their look.
    private eMESSAGE_CODE? News => _moneyType switch
    {
        E_MoneyType.Gold => eMESSAGE_CODE.ChangeGold,
        E_MoneyType.Heart => eMESSAGE_CODE.ChangeHeart,
        E_MoneyType.Ruby => eMESSAGE_CODE.ChangeRuby,
        _ => null,
    };

    public bool IsUpgradeAble() => _upgradeAble;

    public void Init(E_MoneyType moneyType)
    {
        Release();
        _moneyType = moneyType;
        if (_moneyIcon is not null)
        {
            _moneyIcon.Sprite = DefsFunc.GetMoneyIcon(moneyType);
        }

        Show(able: true);
        UpdateState();
        if (News is { } news)
        {
            MessageManager.Instance.AddMessageEvent(news, _OnChange);
        }
    }

    public void Release()
    {
        if (News is { } news && MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(news, _OnChange);
        }
    }

    /// <summary>A price in gold or hearts.</summary>
    public void SetValue(BigInteger value) => SetValue(value, DefsString.Price(value));

    /// <summary>A price in ruby.</summary>
    public void SetValue(int value) => SetValue(value, value == 0 ? DefsString.Price(0) : value.ToString(System.Globalization.CultureInfo.InvariantCulture));

    /// <summary>There is nothing left to pay for, or there is again.</summary>
    public void SetMaxLevel(bool bMaxLevel)
    {
        _bMaxLevel = bMaxLevel;
        if (bMaxLevel)
        {
            Show(able: false);
            if (_tfValue is not null)
            {
                _tfValue.Text = Localization.Instance.GetLocalText("local_price_max");
            }
        }
    }

    protected override void OnDestroyed() => Release();

    private void SetValue(BigInteger value, string text)
    {
        _value = value;
        if (_moneyIcon is not null)
        {
            _moneyIcon.Object.Active = !value.IsZero;
        }

        if (_tfValue is not null)
        {
            _tfValue.Text = text;
        }

        UpdateState();
    }

    private void _OnChange(IMessage message) => UpdateState();

    private void UpdateState()
    {
        if (News is null)
        {
            return;
        }

        var able = !_bMaxLevel && DefsFunc.IsMoneyValue(_moneyType, _value);
        if (able != _upgradeAble)
        {
            Show(able);
        }
    }

    private void Show(bool able)
    {
        _upgradeAble = able;
        var (look, other) = able ? (_ableInfo, _disableInfo) : (_disableInfo, _ableInfo);
        (_bg.Sprite, _bg.Color) = (look.sprite, look.color);
        if (_tfValue is not null)
        {
            _tfValue.Color = look.fontColor;
        }

        if (_tfDescValue is not null)
        {
            _tfDescValue.Color = look.fontDescColor;
        }

        look.listEnableObject.ForEach(static part => part.Active = true);
        other.listEnableObject.ForEach(static part => part.Active = false);
    }
}
