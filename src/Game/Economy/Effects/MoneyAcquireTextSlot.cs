/*
 * Shows an icon and a signed amount at a fixed point of its layer. Init must come before Execute,
 * which only watches the motions and hands the slot back once none plays.
 */
using Brambleworks;

/// <summary>How much was gained, where it was gained, for as long as its motions play.</summary>
public class MoneyAcquireTextSlot : Component, IPoolObject
{
    internal Image _icon = null!;
    internal Label _text = null!;

    /// <summary>
    /// Null until the first Init gathers them; a reused slot keeps the array and only restarts it.
    /// </summary>
    private TweenPart[]? _tweens;
    private Action<IPoolObject>? _onReturnIconUI;

    public void Init(E_MoneyType moneyType, BigInteger value, Vector2 start, Action<IPoolObject> onReturnIconUI)
    {
        _onReturnIconUI = onReturnIconUI;
        _icon.Sprite = DefsFunc.GetMoneyIcon(moneyType);
        _text.Text = $"+{NumericalFormatter.Format(value)}";
        Object.Rect!.AnchoredPosition = start;
        (_tweens ??= [.. Object.AllBelow<TweenPart>()]).Restart();
    }

    public void Execute(float fElapsed)
    {
        if (!_tweens!.IsPlaying())
        {
            _onReturnIconUI?.Invoke(this);
        }
    }

    public void Remove() => Object.DestroyNow();

    public void ReturnObject(SceneObject parent) => Object.Active = false;
}
