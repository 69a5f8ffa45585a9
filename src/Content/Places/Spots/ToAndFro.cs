using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>A swing that swings with whoever sits on it.</summary>
internal sealed class ToAndFro : TargetActionBehavior
{
    // Degrees to each side, seconds there and back, and seconds until it swings as wide as that or hangs still again.
    private const float Widest = 15, Beat = 2.9f, Start = 4;

    private SceneObject _seat = null!;
    private SceneObject? _rider;
    private Vector3 _place;
    private Quaternion _turn;
    private float _wide, _time, _left;

    /// <param name="spot">In front of the swing.</param>
    /// <param name="seat">Board and ropes; its origin is the beam.</param>
    public static void Let(ActionSpot spot, SceneObject seat) => spot.Object.Attach(new ToAndFro { targetAction = UpperBodyAction.Whealing, _seat = seat });

    protected override void OnStart(BaseActor target, float duration) => (_rider, _place, _turn, _left) = (target.Object, target.Object.Position, target.Object.Rotation, duration);

    protected override void OnEnd(BaseActor target)
    {
        if (_rider == target.Object && _wide > 0)
        {
            target.Object.Place(_place, _turn);
        }

        _rider = null;
    }

    protected override void OnUpdate()
    {
        if (_rider is null && _wide == 0)
        {
            return;
        }

        var delta = TimeManager.Instance.deltaTime;
        _left -= delta;
        // Feet are on the ground again before anybody gets up.
        _wide = Maths.MoveTowards(_wide, _rider.Alive() && _left > Start ? Widest : 0, Widest / Start * delta);
        _time = _wide > 0 ? _time + delta : 0;
        _seat.LocalEuler = new Vector3(Land.SmoothStep(0, Widest, _wide) * Widest * MathF.Sin(_time / Beat * MathF.Tau), 0, 0);
        if (_rider.Alive())
        {
            var (beam, rest) = (_seat.Position, _seat.Parent!.Rotation);
            var swung = _seat.Rotation * Quaternion.Inverse(rest);
            _rider.Place(beam + Vector3.Transform(_place - beam, swung), swung * _turn);
        }
    }
}
