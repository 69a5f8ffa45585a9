using Brambleworks;
using Brambleworks.Interaction;

/// <summary>Flights of the camera from pose to pose. While it flies, and often afterwards, it is parked: nobody else moves it.</summary>
public partial class CameraMoveController : Component
{
    // Seconds.
    internal float normalDuration = 2;
    internal float menuChangeDuration = 2;
    internal float neglectModeTargetChangeDuration = 5;

    internal EaseType normalEaseType = EaseType.easeOutSine;
    internal EaseType menuEaseType = EaseType.easeOutSine;
    internal EaseType neglectModeEaseType = EaseType.easeOutSine;

    /// <summary>How the camera looks at a landmark.</summary>
    internal Vector3 landMarkMoveRot = new(25, 0, 0);

    internal float landMarkMoveFov = 40;

    /// <summary>From where the whale is seen.</summary>
    internal Vector3 whalePos;

    internal float whaleFov;

    // For each degree of the field of view the open menu lowers the camera by so many world units.
    private const float MenuDrop = 0.1f;

    private CameraManager _cameraManager = null!;

    /// <summary>The latest one, until it has ended.</summary>
    public Routine? Flight { get; private set; }

    public bool IsMoving => Flight is { Ended: false };

    public void InfoInit(CameraManager cameraManager) => _cameraManager = cameraManager;

    /// <summary>To exactly this pose.</summary>
    public void MoveCameraByFixingPosition(CameraMoveData data, CameraViewType viewType, Action? endAction) => Fly(Park(), Welcome(data), viewType, endAction);

    /// <summary>Stops before the pose and stays parked there.</summary>
    /// <param name="cameraMoveData">What to look at, and how.</param>
    /// <param name="cameraMoveType">Decides how long it takes.</param>
    /// <param name="zoomDistance">World units, back along the home view's direction.</param>
    public void MoveCameraByZoomDistance(CameraMoveData cameraMoveData, CameraViewType cameraMoveType, float zoomDistance)
    {
        var back = _cameraManager.GetOriginDataByDefaultCamera().cameraFoward * zoomDistance;
        Fly(Park(), Welcome(new CameraMoveData(cameraMoveData.cameraPos - back, cameraMoveData.cameraRot, cameraMoveData.cameraFov)), cameraMoveType, null);
    }

    /// <inheritdoc cref="MoveCameraByZoomDistance(CameraMoveData, CameraViewType, float)"/>
    public void MoveCameraByZoomDistance(Vector3 point, CameraViewType view, float zoomDistance, float fov) =>
        MoveCameraByZoomDistance(new CameraMoveData(point, _cameraManager.GetOriginDataByDefaultCamera().cameraRot, fov), view, zoomDistance);

    /// <summary>Keeps rotation and field of view.</summary>
    public void NormalCameraMove(Vector3 pos)
    {
        var now = _cameraManager.GetCurrentPose();
        NormalCameraMove(new CameraMoveData(pos, now.cameraRot, now.cameraFov));
    }

    /// <summary>To where the player's camera can go on from.</summary>
    public void NormalCameraMove(CameraMoveData data)
    {
        var from = Park();
        Welcome(data);
        var to = _cameraManager.GetDefaultCameraMoveBase()?.GetCameraDataConversionByThis(data) ?? data;
        Fly(from, to, CameraViewType.Normal, () => _cameraManager.ChangeCamera(CameraStateType.Normal, _cameraManager.GetCurrentPose()));
    }

    /// <summary>As at home, but there.</summary>
    public void LookAt(Vector3 place)
    {
        var home = _cameraManager.GetOriginDataByDefaultCamera();
        var far = (home.cameraPos.Y - place.Y) / Math.Max(0.1f, -home.cameraFoward.Y);
        NormalCameraMove(home with { cameraPos = place - home.cameraFoward * far });
    }

    /// <summary>At once: it would be gone before the camera has come.</summary>
    public void MoveWhaleCameraView()
    {
        _cameraManager.AllStopCameraMove();
        var whale = Welcome(new CameraMoveData(whalePos, default, whaleFov));
        _cameraManager.ChangeCamera(CameraStateType.Normal, _cameraManager.GetDefaultCameraMoveBase()?.GetCameraDataConversionByThis(whale) ?? whale);
        InteractiveObjectManager.Instance.StartCheckActorLOD(0);
    }

    /// <summary>Home.</summary>
    public void MoveDefaultCameraView(bool isSmooth)
    {
        if (isSmooth)
        {
            MoveCameraByFixingPosition(_cameraManager.GetOriginDataByDefaultCamera(), CameraViewType.Normal, Arrive);
        }
        else
        {
            _cameraManager.AllStopCameraMove();
            Arrive();
        }

        InteractiveObjectManager.Instance.StartCheckActorLOD(0);

        void Arrive()
        {
            _cameraManager.GetDefaultCameraMoveBase()?.SetDefaultCamera();
            _cameraManager.ChangeCamera(CameraStateType.Normal);
        }
    }

    /// <summary>The camera sinks for the open menu and comes back when it closes.</summary>
    public void MoveCameraMenu(CameraViewType view)
    {
        // A flight through an area that opens ends by itself, and the result screen hands the camera back. While a film has its own camera, ours is off.
        if (_cameraManager.targetViewController.IsTargetView || _cameraManager.IsAutoCamMove || _cameraManager.mainCamera is { IsRunning: false })
        {
            return;
        }

        if (UIManager.Instance.IsWide && (view == CameraViewType.Menu || _cameraManager.CurrentCamera is NormalCamera))
        {
            // Beside a page the player keeps the camera.
            return;
        }

        var current = Park();
        if (view == CameraViewType.Menu)
        {
            Fly(current, current with { cameraPos = current.cameraPos - new Vector3(0, MenuDrop * current.cameraFov, 0) }, CameraViewType.Menu, null);
            return;
        }

        var target = new CameraMoveData(current.cameraPos, _cameraManager.GetOriginDataByDefaultCamera().cameraRot, current.cameraFov);
        target = _cameraManager.GetDefaultCameraMoveBase()?.GetCameraDataConversionByThis(target) ?? target;
        Fly(current, target, CameraViewType.Menu, () => _cameraManager.ChangeCamera(CameraStateType.Normal, target));
    }

    /// <summary>The camera stays where it is.</summary>
    public void ForceStop()
    {
        Flight?.Stop();
        Flight = null;
    }

    /// <summary>Where the game sends the camera, the player may stay.</summary>
    private CameraMoveData Welcome(CameraMoveData pose)
    {
        (_cameraManager.GetDefaultCameraMoveBase() as NormalCamera)?.Welcome(pose.cameraPos);
        return pose;
    }

    private CameraMoveData Park()
    {
        _cameraManager.AllStopCameraMove();
        var now = _cameraManager.GetCurrentPose();
        _cameraManager.ChangeCamera(CameraStateType.OnlyShow, now);
        return now;
    }
}
