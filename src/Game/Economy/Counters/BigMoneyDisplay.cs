using Brambleworks;

/// <summary>
/// Gold or hearts. The counter owns the displayed balance: it is the goal as soon as a change arrives, and the text follows in ten frames.
/// </summary>
public abstract class BigMoneyDisplay : MoneyDisplay
{
    private const int Steps = 10;

    private BigInteger _current, _goal, _step;

    /// <summary>The displayed balance of the wallet.</summary>
    protected abstract BigInteger Balance { get; set; }

    protected override void Init()
    {
        _current = _goal = Balance;
        ShowCurrent();
    }

    /// <param name="change">Up or down.</param>
    protected void Move(BigInteger change)
    {
        _goal += change;
        if (!_bActive)
        {
            StopCount();
            UpdateImmediateMoney();
            return;
        }

        Balance = _goal;
        _step = (_goal - _current) / Steps;
        Count(Steps);
    }

    protected override void Step()
    {
        if (!_step.IsZero)
        {
            _current += _step;
            ShowCurrent();
        }
    }

    protected override void UpdateImmediateMoney()
    {
        _current = _goal;
        ShowCurrent();
        if (MoneyDataController.Instance.Alive())
        {
            // When the game ends the wallet may go first.
            Balance = _goal;
        }
    }

    private void ShowCurrent() => _moneyValue.Text = NumericalFormatter.Format(_current);
}
