/*
 * Keeps a counter's label in step with a balance that the subclass reads and formats. A message
 * leads to _OnUpdate, which either shows the balance at once or sets _step and starts a count,
 * whose Step calls move _current.
 */
using System.Globalization;

/// <summary>Ruby or tickets: few enough to count up in five frames. What was spent is gone at once.</summary>
public abstract class SmallMoneyDisplay(eMESSAGE_CODE news) : MoneyDisplay
{
    private const int Steps = 5;

    private int _current, _step;

    protected abstract int Balance { get; }

    protected abstract string Format(int amount);

    protected override void Init()
    {
        UpdateImmediateMoney();
        MessageManager.Instance.AddMessageEvent(news, _OnUpdate);
    }

    protected override void Release()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(news, _OnUpdate);
        }
    }

    protected override void Step() => Show(_current + _step);

    protected override void UpdateImmediateMoney() => Show(Balance);

    private void _OnUpdate(IMessage message)
    {
        StopCount();
        // Measured from the amount last shown, so a gain during a running count starts from where
        // that count stopped.
        var change = Balance - _current;
        if (!_bActive || change < 0)
        {
            UpdateImmediateMoney();
        }
        else if (change > 0)
        {
            // At least 1 per step: a gain of 3 takes 3 steps of 1, a gain of 12 takes 5 steps of
            // 2.
            var steps = Math.Min(Steps, change);
            _step = change / steps;
            Count(steps);
            // The first frame already shows the whole balance.
            _moneyValue.Text = Balance.ToString(CultureInfo.InvariantCulture);
        }
    }

    private void Show(int amount)
    {
        _current = amount;
        _moneyValue.Text = Format(amount);
    }
}
