using Brambleworks;

/// <summary>The player's camera: it glides after the finger, over all open places. Its height and its turn follow the camera columns.</summary>
public partial class NormalCamera : CameraMoveBase
{
    /// <summary>Of the way that is left, the camera does so many times all in a second.</summary>
    internal float moveSpeed = 5;

    /// <summary>How far a drag goes, along the camera's right and ahead.</summary>
    internal Vector2 moveSensitivity;

    internal EaseType moveYEaseType = EaseType.Linear;
    internal float rotationSpeed = 5;

    /// <summary>Smallest and largest field of view, in degrees.</summary>
    internal Vector2 limitZoomFov;

    internal float zoomSpeed = 4;

    /// <summary>Degrees for each unit of zooming.</summary>
    internal float zoomSensitivity = 1;

    internal float moveMagnificationByZoom = 2;

    /// <summary>So far a drag may carry the camera beyond its bounds, in world units.</summary>
    internal float bounceSensitivity = 10;

    // More than this in one frame, and the world asks anew what can be seen: world units and degrees.
    private const float LongStep = 1;
    private const float FarTurn = 1;

    // From the camera to the ground in the middle of the picture, in world units.
    private const float ToGround = 66;

    // On a bound the camera keeps its height. World units.
    private const float Hair = 0.01f;

    // The same since it was asked last, in degrees of view.
    private const float FarZoom = 0.25f;

    private Vector2 _moveSensitivityByResolution;
    private Vector2 _moveSensitivity;
    private float _zoomSensitivityByResolution;
    private float _nextCamFov;
    private float _askedFov;

    private Vector3 _minCamPos;
    private Vector3 _maxCamPos;
    private Vector3 _currentPos;

    // Where it glides to; while a finger is down a little beyond the bounds.
    private Vector3 _nextPos;

    // Where it comes to rest.
    private Vector3 _endPos;

    // Where the game has sent it last.
    private Vector3? _welcome;

    private bool IsInside => Lies(_currentPos.X, _minCamPos.X, _maxCamPos.X) && Lies(_currentPos.Z, _minCamPos.Z, _maxCamPos.Z);

    public override void Init()
    {
        base.Init();
        _moveSensitivityByResolution = moveSensitivity * ScreenRate;
        _zoomSensitivityByResolution = zoomSensitivity * ScreenRate.X * ScreenRate.Y;
    }

    public override void Execute(float elapsed)
    {
        if (_isTouchMoveOn)
        {
            return;
        }

        mainCamera.FieldOfView = float.Lerp(mainCamera.FieldOfView, _nextCamFov, Math.Min(1, zoomSpeed * elapsed));
        var (height, turn) = (_currentPos.Y, Object.Rotation);
        if (IsInside)
        {
            _cameraManager.UpdateCameraParam(_currentPos, moveYEaseType, out height, out var euler);
            turn = Turn.Euler(euler);
        }

        var (from, before) = (Object.Position, Object.Rotation);
        _currentPos = Vector3.Lerp(_currentPos, new Vector3(_nextPos.X, height, _nextPos.Z), Math.Min(1, moveSpeed * elapsed));
        Object.Place(_currentPos, Turn.Slerp(before, turn, rotationSpeed * elapsed));
        if (Vector3.Distance(from, _currentPos) > LongStep || Turn.Angle(before, Object.Rotation) > FarTurn || MathF.Abs(mainCamera.FieldOfView - _askedFov) > FarZoom)
        {
            _askedFov = mainCamera.FieldOfView;
            _cameraManager.UpdateCameraView();
        }
    }

    public override CameraMoveData GetCurrentConversionCameraData() => Fitted(_currentPos, mainCamera.FieldOfView);

    /// <inheritdoc/>
    public override CameraMoveData GetCameraDataConversionByThis(CameraMoveData data)
    {
        _UpdatePosRangeByZoom(data.cameraFov);
        return Fitted(data.cameraPos, data.cameraFov);
    }

    public override void SetPos(Vector3 position)
    {
        _cameraManager.UpdateCameraParam(position, moveYEaseType, out var height, out _);
        Object.Position = _nextPos = _endPos = _currentPos = position with { Y = height };
    }

    public override void SetFov(float fov)
    {
        _nextCamFov = mainCamera.FieldOfView = fov;
        _UpdatePosRangeByZoom(fov);
    }

    public override void SetDefaultCamera() => SetCameraData(_cameraManager.GetOriginDataByDefaultCamera());

    /// <summary>It may stay there, also beyond its bounds.</summary>
    public void Welcome(Vector3 position) => _welcome = position;

    /// <summary>From a pose that is not its own: it glides to its height while the player drags already.</summary>
    public void GoOnFrom(CameraMoveData pose, Vector2? finger)
    {
        SetFov(pose.cameraFov);
        _nextPos = _endPos = _currentPos = pose.cameraPos;
        if (finger is { } at)
        {
            _OnTouchBegin(TouchType.Begin, at.X, at.Y, 0, 0);
        }
    }

    /// <summary>There is more or less of the window to see the world in.</summary>
    public void Refit()
    {
        _UpdatePosRangeByZoom(_nextCamFov);
        _UpdatePosByZoomPosRange();
    }

    private CameraMoveData Fitted(Vector3 position, float fov)
    {
        _cameraManager.UpdateCameraParam(position, moveYEaseType, out var height, out var rotation);
        return new CameraMoveData(position with { Y = height }, rotation, fov);
    }

    /// <summary>Each degree closer lets the camera go a unit further on every side.</summary>
    private void _UpdatePosRangeByZoom(float fov)
    {
        var place = _cameraManager.CurrentPlaceCameraData;
        var home = place.cameraBaseData;
        var range = place.camPosRange + new Vector4(limitZoomFov.Y - fov);
        var shown = ShownBeyond(fov);
        (range.X, range.Z) = (MathF.Max(0, range.X - shown), MathF.Max(0, range.Z - shown));
        _maxCamPos = home.cameraPos + home.cameraRight * range.Z + home.cameraFoward * range.W;
        _minCamPos = home.cameraPos - home.cameraRight * range.X - home.cameraFoward * range.Y;
        if (_welcome is { } sent)
        {
            _minCamPos = Vector3.Min(_minCamPos, sent - Vector3.One * Hair);
            _maxCamPos = Vector3.Max(_maxCamPos, sent + Vector3.One * Hair);
        }

        _SetMoveSensitivity(fov);
    }

    /// <summary>World units that a wide window shows by itself on each side, so that nobody needs to pan there.</summary>
    private static float ShownBeyond(float fov)
    {
        const float narrow = ConstantValue.DEFAULT_WIDTH / ConstantValue.DEFAULT_HEIGHT;
        var window = UIManager.Instance;
        return GamePlayManager.Instance.PlayMode == GamePlayMode.DecoObject ? 0 : ToGround * MathF.Tan(fov * MathF.PI / 360) * MathF.Max(0, window.FreeWidth / window.WindowSize.Y - narrow);
    }

    private void _SetMoveSensitivity(float fov)
    {
        var wanted = _moveSensitivityByResolution * (fov / limitZoomFov.Y * moveMagnificationByZoom);
        _moveSensitivity = Vector2.Max(Vector2.One, Vector2.Min(wanted, _moveSensitivityByResolution));
    }

    private void _UpdatePosByZoomPosRange() => _endPos = _nextPos = Bounded(_nextPos, 0);

    private Vector3 Bounded(Vector3 position, float beyond) =>
        new(Between(position.X, _minCamPos.X, _maxCamPos.X, beyond), _endPos.Y, Between(position.Z, _minCamPos.Z, _maxCamPos.Z, beyond));

    /// <summary>Where there is nowhere to go, nobody is outside.</summary>
    private static bool Lies(float value, float min, float max) => min >= max || value > min && value < max;

    /// <summary>Beyond the widest view the bounds may have crossed: then the middle counts.</summary>
    private static float Between(float value, float min, float max, float beyond) =>
        min > max ? (min + max) / 2 : Math.Clamp(value, min - beyond, max + beyond);
}
