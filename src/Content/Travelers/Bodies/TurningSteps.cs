using Brambleworks.Actor;
using Tindra.Content.Models;

namespace Tindra.Content.Travelers;

/// <summary>Whoever turns before a walk or after it hops from foot to foot; otherwise the soles would slide around on the ground.</summary>
internal sealed class TurningSteps(BodyModel body) : Component
{
    // Degrees a second at which the feet are lifted in full, degrees of one step, and world units that a foot and the body rise.
    private const float Quick = 140, Step = 55, Lift = 0.06f, Hop = 0.05f;

    private BaseActor? _self;
    private Vector3 _ahead, _written;
    private float _steps, _share;

    /// <summary>Between the animation and the body that follows it.</summary>
    protected override int AfterUpdateOrder => -160;

    protected override void OnStarted() => (_self, _ahead) = (Object.Get<BaseActor>(), Object.Forward);

    protected override void OnAfterUpdate()
    {
        var delta = TimeManager.Instance.deltaTime;
        if (delta <= 0 || _self is null)
        {
            return;
        }

        var ahead = Object.Forward;
        var turned = MathF.Abs(MathF.Atan2(ahead.X * _ahead.Z - ahead.Z * _ahead.X, ahead.X * _ahead.X + ahead.Z * _ahead.Z)) * 180 / MathF.PI;
        _ahead = ahead;
        var wanted = _self.CurLowerState == LowerBodyState.Moving ? Math.Min(1, turned / delta / Quick) : 0;
        _share += (wanted - _share) * Math.Min(1, 14 * delta);
        if (_share < 0.02f)
        {
            _steps = 0;
            return;
        }

        _steps += turned / Step;
        var foot = MathF.Sin(_steps * MathF.PI) * _share;
        ref var root = ref body.Pose.Moves[TravelerBones.Root];
        // Where nobody can see the animation nobody holds the body anew, and it would rise and rise.
        if (root != _written)
        {
            root.Y += Hop * MathF.Abs(foot);
            _written = root;
            body.Pose.Moves[foot > 0 ? TravelerBones.LeftLeg : TravelerBones.RightLeg].Y += Lift * MathF.Abs(foot);
        }
    }
}
