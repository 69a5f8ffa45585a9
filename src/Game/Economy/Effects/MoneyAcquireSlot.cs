/*
 * Shows an icon and a signed amount at a world position. Init fills the slot and restarts its
 * motions, and Execute follows the position until they end, then hands the slot to the callback.
 */
using Brambleworks;

/// <summary>What was gained at a place in the world, for as long as its motions play.</summary>
public class MoneyAcquireSlot : WorldPositionFollow
{
    internal Image _icon = null!;
    internal Label _value = null!;

    private TweenPart[]? _tweens;
    private Action<IPoolObject>? _onReturnIconUI;

    public void Init(Message.MoneyAcquireEffect gain, Action<IPoolObject> onReturnIconUI)
    {
        _onReturnIconUI = onReturnIconUI;
        _icon.Sprite = DefsFunc.GetMoneyIcon(gain.moneyType);
        // One character for the plus sign, the rest for the number; only the part written goes to
        // the label.
        Span<char> text = stackalloc char[1 + NumericalFormatter.Room];
        text[0] = '+';
        _value.Write(text[..(1 + NumericalFormatter.Write(gain.value, text[1..]).Length)]);
        _value.Color = gain.color;
        (_tweens ??= [.. Object.AllBelow<TweenPart>()]).Restart();
        SetTargetPosition(gain.vPosition);
        // A step of no time, so the position is applied before the first regular frame.
        base.Execute(0);
    }

    public override void Execute(float fElapsed)
    {
        base.Execute(fElapsed);
        if (!_tweens!.IsPlaying())
        {
            _onReturnIconUI?.Invoke(this);
        }
    }
}
