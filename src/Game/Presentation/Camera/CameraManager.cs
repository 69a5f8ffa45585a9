using Brambleworks;
using Brambleworks.Interaction;

/// <summary>Owner of the one camera: who moves it, what it sees, and the ring of clouds.</summary>
public partial class CameraManager : Singleton<CameraManager>, IGameController
{
    internal CameraMoveController cameraMoveController = null!;
    internal TargetViewController targetViewController = null!;

    // In the order in which they came.
    private readonly List<CameraMoveBase> _cameraMoves = [];
    private CameraMoveBase? _currentCamera;
    private CameraViewType _cameraView;
    private long _prevFrameCount = -1;
    private bool _updateBlock;

    public CameraMoveBase? CurrentCamera => _currentCamera;

    /// <summary>Null before the Game scene has started.</summary>
    public Camera? mainCamera => _currentCamera?.mainCamera;

    /// <summary>Setting another one glides there.</summary>
    public CameraViewType CameraView
    {
        get => _cameraView;
        set
        {
            if (_cameraView != value)
            {
                cameraMoveController?.MoveCameraMenu(value);
                MessageSender.Instance.MusicButtonUpdate(value != CameraViewType.Menu);
            }

            _cameraView = value;
        }
    }

    /// <summary>The camera stays where it is, and nobody is told.</summary>
    public void SetCameraViewType(CameraViewType view) => _cameraView = view;

    /// <summary>Everybody else has moved by then.</summary>
    protected override int AfterUpdateOrder => 0;

    /// <summary>Registers with the main loop.</summary>
    public void StartGame() => GamePlayManager.Instance.AddRegistRoutine(this);

    public void Init()
    {
        cameraMoveController.InfoInit(this);
        targetViewController.InfoInit(this);
    }

    public void SyncData()
    {
        CameraInfoInit();
        SetBasicCloudPos();
        DoOnOffVirtualCamera(false, null);
    }

    public void Release() { }

    public SceneObject GetGameObject() => Object;

    /// <summary>The Game scene has just become the active one: places the clouds and ends all effects.</summary>
    public void LoadEnd()
    {
        FindCloudBox();
        SetBasicCloudPos();
        ToggleOutline(false);
        ToggleBokeh(false, 10);
        ToggleBlur(false);
    }

    /// <summary>While it is blocked nobody moves the camera.</summary>
    public void BlockCameraUpdate(bool block) => _updateBlock = block;

    public void Execute(float elapsed) => _currentCamera?.Execute(elapsed);

    /// <summary>The first mover of a state stays.</summary>
    public void AddCameraMoveBase(CameraStateType state, CameraMoveBase mover)
    {
        if (GetCameraMoveBase(state) is null)
        {
            _cameraMoves.Add(mover);
        }
    }

    public void RemoveCameraMoveBase(CameraStateType state)
    {
        if (GetCameraMoveBase(state) is { } mover)
        {
            _cameraMoves.Remove(mover);
            _currentCamera = _currentCamera == mover ? null : _currentCamera;
        }
    }

    public CameraMoveBase? GetCameraMoveBase(CameraStateType state)
    {
        foreach (var mover in _cameraMoves)
        {
            if (mover.cameraStateType == state)
            {
                return mover;
            }
        }

        return null;
    }

    public CameraMoveBase? GetDefaultCameraMoveBase() => GetCameraMoveBase(CameraStateType.Normal);

    /// <summary>Hands the camera over, in this pose. Who has it already only takes the pose.</summary>
    public void ChangeCamera(CameraStateType state, CameraMoveData data)
    {
        GetCameraMoveBase(state)?.SetCameraData(data);
        ChangeCamera(state);
        // Who keeps the camera may look somewhere else now.
        UpdateCameraView();
    }

    public void ChangeCamera(CameraStateType state)
    {
        if (_currentCamera?.cameraStateType == state || GetCameraMoveBase(state) is not { } next)
        {
            return;
        }

        _currentCamera?.EndCamera();
        _currentCamera = next;
        if (state == CameraStateType.Normal)
        {
            // The player has the camera: where it was before a film no longer matters.
            targetViewController?.ForgetReturnCameraData();
        }

        next.StartCamera();
        UpdateCameraView();
    }

    /// <summary>The pose of whoever moves the camera now.</summary>
    public CameraMoveData GetCurrentPose() => _currentCamera?.GetCurrentOriginalCameraData() ?? default;

    /// <summary>The view of the newest place, as the player's camera shows it.</summary>
    public CameraMoveData GetOriginDataByDefaultCamera() =>
        GetDefaultCameraMoveBase()?.GetCameraDataConversionByThis(CurrentPlaceCameraData.cameraBaseData) ?? CurrentPlaceCameraData.cameraBaseData;

    /// <summary>Whatever flies the camera stops where it is.</summary>
    public void AllStopCameraMove()
    {
        StopFlights();
        targetViewController?.ForceStop();
    }

    /// <summary>A film or a flight is over. Whoever wants the camera takes it within a frame; otherwise it glides back to where the player had it.</summary>
    public void ReturnWhenIdle()
    {
        Run(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return Next.Frame;
            yield return Next.Frame;
            if (IsIdle)
            {
                cameraMoveController.NormalCameraMove(targetViewController.HasReturnCameraData ? targetViewController.ReturnCameraData : GetCurrentPose());
            }
        }
    }

    /// <summary>Wakes what the camera sees and hears. Costly, so at most once a frame, however many ask.</summary>
    public void UpdateCameraView()
    {
        if (_prevFrameCount == Time.Frame || _currentCamera is null)
        {
            return;
        }

        _prevFrameCount = Time.Frame;
        SoundManager.Instance?.ambientController?.UpdateAmbientSoundGroups(_currentCamera, true, targetViewController.IsTargetView);
        InteractiveObjectManager.Instance?.CheckIntersectArea(_currentCamera);
    }

    public void CameraInfoInit()
    {
        foreach (var mover in _cameraMoves)
        {
            mover.Init();
        }

        UpdateCameraDataByOpenPlace();
        ChangeCamera(CameraStateType.Normal, GetOriginDataByDefaultCamera());
        UpdateCameraView();
    }

    /// <summary>It stands still for nobody, not even for a menu.</summary>
    private bool IsIdle => IsParked && _cameraView != CameraViewType.Menu;

    /// <summary>It stands still, and not for a film, a narration or a result.</summary>
    private bool IsParked =>
        _currentCamera is { cameraStateType: CameraStateType.OnlyShow, mainCamera.IsRunning: true }
        && !cameraMoveController.IsMoving && !IsAutoCamMove && !targetViewController.IsTargetView
        && !UIManager.Instance.IsOpen(E_UIType.NarrationUI) && !UIManager.Instance.IsOpen(E_UIType.CommonResultUI);

    internal void StopFlights()
    {
        StopAutoCamMove();
        cameraMoveController?.ForceStop();
    }

    protected override void OnAfterUpdate()
    {
        if (!_updateBlock && _currentCamera is not null)
        {
            FollowWindow();
            Execute(TimeManager.Instance.deltaTime);
        }
    }

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }
}
