/// <summary>One way to move the camera.</summary>
public partial class CameraMoveBase : Component
{
    public CameraStateType cameraStateType;

    internal Camera mainCamera = null!;

    public virtual void Init() { }

    public virtual void StartCamera() { }

    public virtual void EndCamera() { }

    public virtual void Execute(float fElapsed) { }

    public virtual CameraMoveData GetCurrentOriginalCameraData() => default;

    /// <summary>Whether touches move the camera.</summary>
    public void UpdateTouchMoveOnOff(bool isOn) { }
}
