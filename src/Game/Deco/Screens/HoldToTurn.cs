/// <summary>A step that goes on while it is held.</summary>
public class HoldToTurn : Component, IPointerDown, IPointerUp, IPointerExit
{
    // Seconds until it goes on by itself, and steps a second then.
    private const double Patience = 0.25;
    private const double Pace = 60;

    internal Action? step, done;

    private double _held = -1;

    public void OnPointerDown(PointerData data)
    {
        _held = 0;
        step?.Invoke();
    }

    public void OnPointerUp(PointerData data) => Release();

    public void OnPointerExit(PointerData data) => Release();

    protected override void OnUpdate()
    {
        if (_held < 0)
        {
            return;
        }

        var before = Math.Max(0, _held - Patience) * Pace;
        _held += Time.Delta;
        for (var count = (int)(Math.Max(0, _held - Patience) * Pace) - (int)before; count > 0; count--)
        {
            step?.Invoke();
        }
    }

    protected override void OnDisabled() => _held = -1;

    private void Release()
    {
        if (_held >= 0)
        {
            _held = -1;
            done?.Invoke();
        }
    }
}
