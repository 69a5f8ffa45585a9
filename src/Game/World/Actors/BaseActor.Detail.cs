namespace Brambleworks.Actor;

/// <summary>
/// How finely the body is drawn, and the pace of its animation. The coarsest model does not follow the animation: it is sunk and tilted as a whole.
/// </summary>
public partial class BaseActor
{
    /// <summary>Share of the way that is left, each second.</summary>
    private const float CatchUp = 3;

    /// <summary>Beside the middle of the picture, as a share of its height.</summary>
    private const float OutOfView = 0.6f;

    private SceneObject? _lastLODTransform;
    private Vector3 _toLastLODPosition, _toLastLODEuler;
    private protected float _toSpeed;
    private float _curSpeed;
    private int _forceLodLevel = -1;

    /// <summary>Worn things hang their own coarse model below it.</summary>
    public SceneObject? LastLODTransform => _lastLODTransform;

    public void SetSpeed(float speed) => _toSpeed = speed;

    /// <param name="level">-1 lets the size on the screen decide.</param>
    public void ForceLODLevel(int level)
    {
        if (_forceLodLevel != level)
        {
            _forceLodLevel = level;
            lodGroup?.Force(level);
        }
    }

    /// <summary>Whoever is far to the right of the picture is drawn coarsely.</summary>
    public void CheckCameraVolume(Vector3 direction, Vector3 position, Vector3 up, float fov) =>
        ForceLODLevel(Maths.SignedAngle(direction, Object.Position - position, up) > OutOfView * fov ? ConstantValue.FORCE_ACOTR_LOD_LEVEL : -1);

    /// <param name="renderers">One for each level.</param>
    public void AddLODPart(MeshModel?[] renderers) => ChangeLod(renderers, static (models, model) => models.Add(model));

    /// <inheritdoc cref="AddLODPart"/>
    public void RemoveLODPart(MeshModel?[] renderers) => ChangeLod(renderers, static (models, model) => models.Remove(model));

    private void ChangeLod(MeshModel?[] renderers, Action<List<MeshModel>, MeshModel> change)
    {
        if (lodGroup is not { } group)
        {
            return;
        }

        for (var i = 0; i < group.Levels.Length && i < renderers.Length; i++)
        {
            if (renderers[i] is { } model)
            {
                change(group.Levels[i].Models, model);
            }
        }

        group.Levels = [.. group.Levels];
        group.Force(_forceLodLevel);
    }

    private void TakeLastLod() => _lastLODTransform = lodGroup?.Levels is [.., { Models: [var coarse, ..] }] ? coarse.Object : null;

    private void SetLodTargets()
    {
        var swims = _curUpperAction == UpperBodyAction.Swimming;
        _toLastLODPosition.Y = swims ? 0 : _curLowerState switch { LowerBodyState.SittingChair => -0.3f, LowerBodyState.SittingGround => -0.35f, _ => 0 };
        _toLastLODEuler.X = swims ? 90 : _curLowerState == LowerBodyState.Lying ? -90 : 0;
    }

    private void EaseBody(float delta)
    {
        var share = CatchUp * delta;
        _curSpeed = Maths.Lerp(_curSpeed, _toSpeed, share);
        animationController?.SetFloat(DefsAnimation.param_Speed, _curSpeed);
        if (_lastLODTransform is { } coarse)
        {
            coarse.LocalPosition = Maths.Lerp(coarse.LocalPosition, _toLastLODPosition, share);
            coarse.LocalRotation = Turn.Slerp(coarse.LocalRotation, Turn.Euler(_toLastLODEuler), share);
        }
    }
}
