namespace Brambleworks.Actor;

/// <summary>The feet stay in front of a seat while the body hops onto it, and back again before it walks off.</summary>
public partial class BaseActor
{
    private const float HopTime = 0.5f, HopHeight = 0.22f;

    /// <summary>What is seen of the traveler, below this object.</summary>
    internal SceneObject? body;

    private Vector3 _seat, _shown;
    private float _seated, _shownAside;
    private bool _isOnSeat;

    /// <summary>Where it is seen to stand or sit. While it hops from one to the other this point glides.</summary>
    public Vector3 RestingPoint => _seated > 0 || _aside != 0 ? Object.ToWorld(_seat * Ease.InOutSine.At(_seated) + new Vector3(_aside, 0, 0)) : Object.Position;

    /// <param name="place">In the world. Whoever sits there rests on this point.</param>
    public void TakeSeat(Vector3 place)
    {
        _seat = Object.ToLocal(place);
        _isOnSeat = true;
    }

    public void LeaveSeat() => _isOnSeat = false;

    private void StepSeat(float delta)
    {
        var goal = _isOnSeat ? 1 : 0;
        if (body is null || _seated == goal && (goal == 0 || _seat == _shown) && _aside == _shownAside)
        {
            return;
        }

        (_shown, _shownAside) = (_seat, _aside);
        _seated = Maths.MoveTowards(_seated, goal, delta / HopTime);
        body.LocalPosition = _seat * Ease.InOutSine.At(_seated) + new Vector3(_aside, HopHeight * 4 * _seated * (1 - _seated), 0);
    }
}
