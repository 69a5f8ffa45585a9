using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;

namespace Tindra.Content.Travelers;

/// <summary>Whoever has eyes to spare looks at others now and then: at the fire, over a cup, in passing. Who works looks at the work.</summary>
internal sealed class Glances(int id, BodyModel body) : Component
{
    // World units, degrees to a side, and beyond which angle somebody is behind one's back.
    private const float Far = 4.8f, Widest = 48, Behind = 110;

    private readonly float _patience = 1.7f + id * 0.618f % 1;
    private BaseActor? _self, _other;
    private float _next, _turn;
    private bool _looks;
    private Quaternion _written;

    /// <summary>Between the animation and the body that follows it.</summary>
    protected override int AfterUpdateOrder => -160;

    private bool IsFree => _self!.CurLowerState switch
    {
        LowerBodyState.Moving => true,
        LowerBodyState.Lying => false,
        _ => _self.CurUpperAction is UpperBodyAction.Idle or UpperBodyAction.WarmingUp or UpperBodyAction.Drinking or UpperBodyAction.Eating
            or UpperBodyAction.Teatime or UpperBodyAction.Playing or UpperBodyAction.Clapping or UpperBodyAction.SplashingFoot,
    };

    protected override void OnStarted() => _self = Object.Get<BaseActor>();

    protected override void OnAfterUpdate()
    {
        var delta = (float)Time.Delta;
        _next -= delta;
        if (_next <= 0 && _self is not null && InteractiveObjectManager.CheckInstance)
        {
            (_looks, _next) = (!_looks, _patience * (_looks ? 1.3f : 1));
            _other = _looks && IsFree ? InteractiveObjectManager.Instance.GetNearestActor(_self, Far) : null;
        }

        var wanted = 0f;
        if (_other.Alive())
        {
            var way = body.Object.ToLocal(_other.Object.Position);
            var side = MathF.Atan2(way.X, way.Z) * 180 / MathF.PI;
            wanted = MathF.Abs(side) < Behind ? Math.Clamp(side, -Widest, Widest) : 0;
        }

        _turn += (wanted - _turn) * Math.Min(1, 5 * delta);
        ref var head = ref body.Pose.Turns[TravelerBones.Head];
        // While time stands nobody holds the head anew.
        if (MathF.Abs(_turn) > 0.2f && head != _written)
        {
            head = _written = Turn.Euler(0, _turn, 0) * head;
        }
    }
}
