/// <summary>A button that goes on while the primary button of the pointer is held.</summary>
public interface IHeldButton : IPointerDown, IPointerUp, IPointerExit
{
    /// <summary>How often it has been used since it went down.</summary>
    int UsesInARow { get; }

    void OnPointPress();

    void OnPointRelease();

    void IPointerDown.OnPointerDown(PointerData data)
    {
        if (data.Button == PointerButton.Primary)
        {
            OnPointPress();
        }
    }

    void IPointerUp.OnPointerUp(PointerData data)
    {
        if (data.Button == PointerButton.Primary)
        {
            OnPointRelease();
        }
    }

    void IPointerExit.OnPointerExit(PointerData data) => OnPointRelease();
}

/// <summary>Its rhythm: faster and faster. Each use is seen as a press of its own, down for one phase and up for the next.</summary>
internal sealed class HeldPress
{
    // Seconds that a phase gets shorter with each use.
    private const float Faster = 0.01f;

    // Seconds that the sum of some frames may be short of a phase.
    private const float Short = 1e-4f;

    // Seconds of the first phases, and of the shortest ones.
    private const float _fMaxSpeed = 0.1f, _fMinSpeed = 0.04f;

    private E_PressState _pressState;
    private float _fTime, _fSpeed;

    public enum E_PressState
    {
        /// <summary>Up; the next use follows.</summary>
        Press = 0,

        /// <summary>Down after a use.</summary>
        Update = 1,
    }

    public bool IsOn { get; private set; }

    public int Uses { get; private set; }

    public void Begin() => (IsOn, Uses, _fTime, _fSpeed) = (true, 0, 0, _fMaxSpeed);

    public void End() => IsOn = false;

    /// <summary>It is down now.</summary>
    public void Use() => (_pressState, Uses) = (E_PressState.Update, Uses + 1);

    /// <returns>The phase that has just ended, if any: after <see cref="E_PressState.Press"/> the next use is due.</returns>
    public E_PressState? Pass(float elapsed)
    {
        _fTime += elapsed;
        if (_fTime < _fSpeed - Short)
        {
            return null;
        }

        _fTime = 0;
        var ended = _pressState;
        _pressState = E_PressState.Press;
        _fSpeed = ended == E_PressState.Press ? Math.Max(_fMinSpeed, _fSpeed - Faster) : _fSpeed;
        return ended;
    }
}
