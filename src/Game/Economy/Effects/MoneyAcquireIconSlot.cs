using Brambleworks;

/// <summary>One icon on its way to a counter, with its share of the gain.</summary>
public class MoneyAcquireIconSlot : Component, IPoolObject
{
    internal Image _icon = null!;

    private Vector2 _vStartPosition, _vMiddlePosition01, _vMiddlePosition02, _vEndPosition;
    private Action<IPoolObject>? _onReturnIconUI;
    private SceneObject? _counter;
    private BigInteger _value;
    private E_MoneyType _moneyType;

    // 0 to 1.
    private float _time;
    private bool _bPlay;

    /// <param name="moneyType">What flies.</param>
    /// <param name="value">What the counter gains when it lands.</param>
    /// <param name="start">In the units of the layer, as the end.</param>
    /// <param name="end">Where it lands.</param>
    /// <param name="index">Even ones swing out to the left, odd ones to the right.</param>
    /// <param name="counter">Feels the landing, if there is one.</param>
    /// <param name="onReturnIconUI">Takes it back.</param>
    public void Init(E_MoneyType moneyType, BigInteger value, Vector2 start, Vector2 end, int index, SceneObject? counter, Action<IPoolObject> onReturnIconUI)
    {
        (_moneyType, _value, _counter, _onReturnIconUI) = (moneyType, value, counter, onReturnIconUI);
        _icon.Sprite = DefsFunc.GetMoneyIcon(moneyType);
        var left = index % 2 == 0;
        (_vStartPosition, _vEndPosition) = (start, end);
        _vMiddlePosition01 = Aside(start, left, left ? 400 : 300);
        _vMiddlePosition02 = Aside(end, left, 300);
        (_time, _bPlay) = (0, true);
        Object.Rect!.AnchoredPosition = start;
    }

    public void Execute(float fElapsed)
    {
        if (!_bPlay)
        {
            return;
        }

        var factor = GlobalFactor.Instance;
        _time += fElapsed / factor.MoneyAcquireIconTimeScale;
        Object.Rect!.AnchoredPosition = OnCurve(EaseFunctions.GetEasingFunction(factor.MoneyAcquireIconEaseType)(0, 1, Math.Min(1, _time)));
        if (_time >= 1)
        {
            _bPlay = false;
            _onReturnIconUI?.Invoke(this);
            _counter?.Punch(0.1, 0.2);
            Land();
        }
    }

    public void Remove() => Object.DestroyNow();

    public void ReturnObject(SceneObject parent) => Object.Active = false;

    private static Vector2 Aside(Vector2 from, bool left, float deep)
    {
        var side = Chance.Range(100f, 400f);
        return from + new Vector2(left ? -side : side, -Chance.Range(0f, deep));
    }

    private Vector2 OnCurve(float t)
    {
        var rest = 1 - t;
        return rest * rest * rest * _vStartPosition + 3 * rest * rest * t * _vMiddlePosition01 + 3 * rest * t * t * _vMiddlePosition02 + t * t * t * _vEndPosition;
    }

    private void Land()
    {
        var bus = MessageSender.Instance;
        switch (_moneyType)
        {
            case E_MoneyType.Gold:
                bus.UpdateGold(_value);
                break;
            case E_MoneyType.Heart:
                bus.UpdateHeart(_value);
                break;
            case E_MoneyType.Ruby:
                bus.UpdateRuby();
                break;
            case E_MoneyType.Ticket:
                bus.UpdateTicket();
                break;
        }
    }
}
