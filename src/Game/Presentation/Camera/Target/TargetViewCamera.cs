/// <summary>Circles around a target at a fixed distance, and follows it.</summary>
public partial class TargetViewCamera : CameraMoveBase
{
    /// <summary>The largest depth of field, in millimeters.</summary>
    public const float MaxBokehFocalLength = 300;

    /// <summary>How the camera looks when it comes from elsewhere. Degrees.</summary>
    internal Vector3 startAngle;

    /// <summary>Lowest and highest pitch, in degrees.</summary>
    internal Vector2 limitAngle;

    /// <summary>Smallest and largest field of view, in degrees.</summary>
    internal Vector2 limitZoomFov;

    internal float zoomSpeed = 8;
    internal float zoomSensitivity = 1;

    /// <summary>World units from the target, by its type.</summary>
    internal float[] zoomDistance = [];

    /// <summary>Depth of field for close looks at travelers, in millimeters.</summary>
    internal float bokehFocalLength = 220;

    internal Vector2 rotationSensitivity;
    internal float rotationSpeed = 5;

    /// <summary>How far the camera moves for a menu, by the target's type. Below 0 the target rises on the screen.</summary>
    internal float[] menuOffsetY = [];

    private const float DistanceOtherwise = 10;
    private const float LowestPitchOverMenu = 10;

    // So many times the whole way in a second, behind a decoration that is moved by hand.
    private const float FollowSpeed = 8;

    // More than this, and the world asks anew what can be seen: world units, degrees, degrees of view.
    private const float LongStep = 1;
    private const float FarTurn = 1;
    private const float FarZoom = 0.25f;

    private float _zoomSensitivityByResolution;
    private Vector2 _rotationSensitivityByResolution;
    private TargetViewData _targetViewData;

    /// <summary>The pose it glides to.</summary>
    private CameraMoveData _targetCameraData;
    private Vector3 _prevCameraPosition;
    private float _askedFov;
    private bool _isDecoControll;

    /// <summary>The target is moved by hand and the camera comes after it softly.</summary>
    public bool IsDecoControll => _isDecoControll;

    /// <summary>Where it looks, in degrees. It glides there.</summary>
    internal float Yaw
    {
        get => _targetCameraData.cameraRot.Y;
        set => _targetCameraData.cameraRot.Y = value;
    }

    /// <summary>The player is turning it.</summary>
    internal bool IsHeld => _touchOn;

    /// <summary>The player wants to see this side of the target.</summary>
    internal bool IsTurnedByHand { get; set; }

    public void SetDecoMove(bool isOn) => _isDecoControll = isOn;

    public TargetViewTargetType GetTargetType() => _targetViewData.targetType;

    public float GetZoomDistnace() => GetZoomDistnace(GetTargetType());

    public float GetZoomDistnace(TargetViewTargetType type) => (uint)type < (uint)zoomDistance.Length ? zoomDistance[(int)type] : DistanceOtherwise;

    public override void Init()
    {
        base.Init();
        _zoomSensitivityByResolution = zoomSensitivity * ScreenRate.X * ScreenRate.Y;
        _rotationSensitivityByResolution = rotationSensitivity * ScreenRate;
    }

    /// <summary>The camera has arrived.</summary>
    public void StartTargetView(TargetViewData data, CameraMoveData pose)
    {
        (_targetViewData, _targetCameraData, _steppedBack, IsTurnedByHand) = (data, pose, 1, false);
        if (_isMenuOffset)
        {
            // Each step adds it again.
            _targetViewData.offset -= _menuOffsetPos;
        }
        else
        {
            _menuOffsetPos = default;
        }
    }

    public void StopTargetView() => MenuTargetViewStart(false, TargetViewTargetType.Traveler);

    public override void SetCameraData(CameraMoveData data)
    {
        if (!_isDecoControll)
        {
            base.SetCameraData(data);
        }
    }

    public override void SetPos(Vector3 position)
    {
        if (!_isDecoControll)
        {
            base.SetPos(position);
        }
    }

    public override void Execute(float elapsed)
    {
        if (_cameraManager.targetViewController.isPauseTargetCameara)
        {
            _isDecoControll |= GetTargetType() == TargetViewTargetType.DecoObject;
            return;
        }

        var wished = _targetCameraData.cameraRot;
        wished.X = Math.Clamp(wished.X, _isMenuOffset ? LowestPitchOverMenu : limitAngle.X, limitAngle.Y);
        var turn = Turn.Euler(wished);
        var left = Turn.Angle(Object.Rotation, turn);
        Object.Rotation = Turn.Slerp(Object.Rotation, turn, rotationSpeed * elapsed);

        StepBack(elapsed);
        var wanted = _targetViewData.pos + _menuOffsetPos - Object.Forward * (GetZoomDistnace() * _steppedBack);
        _targetCameraData.cameraPos = wanted;
        Object.Position = _isDecoControll && !_touchOn ? Vector3.Lerp(Object.Position, wanted, Math.Min(1, FollowSpeed * elapsed)) : wanted;

        mainCamera.FieldOfView = float.Lerp(mainCamera.FieldOfView, _targetCameraData.cameraFov, Math.Min(1, zoomSpeed * elapsed));
        if (_isMenuOffset && _menuMove is not { Ended: false })
        {
            _menuOffsetPos = Vector3.Lerp(_menuOffsetPos, GetMenuOffset(_menuOffsetTargetType), Math.Min(1, zoomSpeed * elapsed));
        }

        if (Vector3.Distance(Object.Position, _prevCameraPosition) > LongStep || left > FarTurn || MathF.Abs(mainCamera.FieldOfView - _askedFov) > FarZoom)
        {
            (_prevCameraPosition, _askedFov) = (Object.Position, mainCamera.FieldOfView);
            _cameraManager.UpdateCameraView();
        }
    }
}
