/// <summary>One way to move the camera. It stands on the camera's own object; one at a time has the camera.</summary>
public abstract class CameraMoveBase : Component
{
    public CameraStateType cameraStateType;

    internal Camera mainCamera = null!;

    protected CameraManager _cameraManager = null!;

    /// <summary>Set while touches, and the steps of the player's camera, are blocked.</summary>
    protected internal bool _isTouchMoveOn;

    /// <summary>A touch that this mover has accepted goes on.</summary>
    protected bool _touchOn;

    private bool _listens;

    /// <summary>Settings are for a screen of 720 x 1280.</summary>
    protected static Vector2 ScreenRate => App.Device.Screen / new Vector2(ConstantValue.DEFAULT_WIDTH, ConstantValue.DEFAULT_HEIGHT);

    public virtual void Init() { }

    public virtual void StartCamera()
    {
        _isTouchMoveOn = false;
        _AddTouchListener();
    }

    public virtual void EndCamera()
    {
        _isTouchMoveOn = true;
        _RemoveSetTouchListener();
    }

    /// <summary>Another place has opened.</summary>
    public virtual void UpdateInfoByOpenPlace() { }

    /// <summary>In each frame, when everybody else has moved.</summary>
    public virtual void Execute(float fElapsed) { }

    public virtual CameraMoveData GetCurrentOriginalCameraData() => new(mainCamera);

    /// <summary>The current pose as this mover would hold it for good.</summary>
    public virtual CameraMoveData GetCurrentConversionCameraData() => GetCurrentOriginalCameraData();

    /// <summary>A pose as this mover would hold it.</summary>
    public virtual CameraMoveData GetCameraDataConversionByThis(CameraMoveData data) => new(data.cameraPos, data.cameraRot, data.cameraFov);

    public virtual void SetCameraData(CameraMoveData data)
    {
        SetPos(data.cameraPos);
        SetRot(data.cameraRot);
        SetFov(data.cameraFov);
    }

    public virtual void SetPos(Vector3 position) => Object.Position = position;

    /// <summary>The horizon stays level.</summary>
    public virtual void SetRot(Vector3 rotation) => Object.Rotation = Turn.Euler(rotation.X, rotation.Y, 0);

    public virtual void SetFov(float fov) => mainCamera.FieldOfView = fov;

    public virtual void SetDefaultCamera() => SetCameraData(_cameraManager.CurrentPlaceCameraData.cameraBaseData);

    /// <summary>Whether touches move the camera.</summary>
    public void UpdateTouchMoveOnOff(bool isOn) => _isTouchMoveOn = !isOn;

    protected virtual void _OnTouchBegin(TouchType type, float x, float y, float dx, float dy) { }

    protected virtual void _OnTouchMove(TouchType type, float x, float y, float dx, float dy) { }

    protected virtual void _OnTouchEnd(TouchType type, float x, float y, float dx, float dy) { }

    protected virtual void _OnZoom(TouchType type, float distance) { }

    protected virtual void _AddTouchListener()
    {
        if (_listens)
        {
            return;
        }

        _listens = true;
        var touch = TouchManager.Instance;
        touch.TouchBegin += _OnTouchBegin;
        touch.TouchMove += _OnTouchMove;
        touch.TouchEnd += _OnTouchEnd;
        touch.TouchZoom += _OnZoom;
    }

    protected virtual void _RemoveSetTouchListener()
    {
        if (!_listens || !TouchManager.CheckInstance)
        {
            return;
        }

        _listens = false;
        var touch = TouchManager.Instance;
        touch.TouchBegin -= _OnTouchBegin;
        touch.TouchMove -= _OnTouchMove;
        touch.TouchEnd -= _OnTouchEnd;
        touch.TouchZoom -= _OnZoom;
    }

    protected override void OnCreated()
    {
        _cameraManager = CameraManager.Instance;
        _cameraManager.AddCameraMoveBase(cameraStateType, this);
    }

    protected override void OnDestroyed()
    {
        // Touches outlive the world.
        _RemoveSetTouchListener();
        if (CameraManager.CheckInstance && _cameraManager.GetCameraMoveBase(cameraStateType) == this)
        {
            _cameraManager.RemoveCameraMoveBase(cameraStateType);
        }
    }
}
