using Brambleworks;

/// <summary>
/// Gold or hearts. The counter owns the displayed balance: it is the goal as soon as a change arrives, and the text follows in ten frames.
/// </summary>
public abstract class BigMoneyDisplay : MoneyDisplay
{
    private const int Steps = 10;

    private BigInteger _goal;

    // On the way nobody sees more than the first digits.
    private double _current, _step;

    /// <summary>The displayed balance of the wallet.</summary>
    protected abstract BigInteger Balance { get; set; }

    protected override void Init()
    {
        _goal = Balance;
        ShowGoal();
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
        var way = (double)_goal - _current;
        _step = double.IsFinite(way) ? Math.Truncate(way / Steps) : 0;
        Count(Steps);
    }

    protected override void Step()
    {
        if (_step != 0)
        {
            _current += _step;
            _moneyValue.Write(NumericalFormatter.Write(_current, stackalloc char[NumericalFormatter.Room]));
        }
    }

    protected override void UpdateImmediateMoney()
    {
        ShowGoal();
        if (MoneyDataController.Instance.Alive())
        {
            // When the game ends the wallet may go first.
            Balance = _goal;
        }
    }

    private void ShowGoal()
    {
        _current = (double)_goal;
        _moneyValue.Write(NumericalFormatter.Write(_goal, stackalloc char[NumericalFormatter.Room]));
    }
}
