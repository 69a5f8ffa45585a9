/// <summary>Flights of the camera from pose to pose.</summary>
public partial class CameraMoveController : Component
{
    /// <summary>Keeps rotation and field of view.</summary>
    public void NormalCameraMove(Vector3 pos) { }

    public void NormalCameraMove(CameraMoveData data) { }

    public void MoveCameraByFixingPosition(CameraMoveData data, CameraViewType viewType, Action? endAction) => endAction?.Invoke();

    public void MoveCameraByZoomDistance(CameraMoveData cameraMoveData, CameraViewType cameraMoveType, float zoomDistance) { }

    public void MoveCameraByZoomDistance(Vector3 point, CameraViewType view, float zoomDistance, float fov) { }

    public void MoveWhaleCameraView() { }
}
