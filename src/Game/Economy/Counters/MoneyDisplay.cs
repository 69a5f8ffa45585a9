/// <summary>
/// A balance at the top of the screen, whose text counts on to each new value. It listens while it is hidden too; then there is nothing to count.
/// </summary>
public abstract class MoneyDisplay : Component
{
    internal Label _moneyValue = null!;

    private bool _counting;
    private int _stepsLeft;
    private long _lastFrame;

    /// <summary>Somebody may see it.</summary>
    protected bool _bActive { get; private set; }

    /// <summary>Shows the balance and begins to listen.</summary>
    protected abstract void Init();

    protected abstract void Release();

    /// <summary>Shows the goal, whatever the text has reached.</summary>
    protected abstract void UpdateImmediateMoney();

    /// <summary>One step towards the goal.</summary>
    protected abstract void Step();

    /// <summary>One step a frame, the first at once; the frame after the last shows the goal itself. A count that runs ends where it is.</summary>
    protected void Count(int steps)
    {
        (_counting, _stepsLeft) = (true, steps);
        Advance();
    }

    protected void StopCount() => _counting = false;

    protected override void OnStarted() => Init();

    protected override void OnEnabled() => _bActive = true;

    protected override void OnUpdate()
    {
        if (_counting && _lastFrame != Host.Current.Frame)
        {
            Advance();
        }
    }

    protected override void OnDisabled()
    {
        _bActive = false;
        if (_counting)
        {
            StopCount();
            // At the end of the game the wallet may have gone first.
            if (MoneyDataController.CheckInstance)
            {
                UpdateImmediateMoney();
            }
        }
    }

    protected override void OnDestroyed() => Release();

    private void Advance()
    {
        _lastFrame = Host.Current.Frame;
        if (_stepsLeft-- > 0)
        {
            Step();
        }
        else
        {
            StopCount();
            UpdateImmediateMoney();
        }
    }
}
