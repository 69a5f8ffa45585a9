using Brambleworks;

/// <summary>Owner of the one camera: who moves it, what it sees, and the ring of clouds.</summary>
public partial class CameraManager : Singleton<CameraManager>
{
    internal CameraMoveController cameraMoveController = null!;
    internal TargetViewController targetViewController = null!;

    public CameraMoveBase? CurrentCamera { get; private set; }

    /// <summary>Null before the Game scene has started.</summary>
    public Camera? mainCamera => CurrentCamera?.mainCamera;

    public CameraViewType CameraView { get; set; }

    /// <summary>Registers with the main loop.</summary>
    public void StartGame() { }

    /// <summary>The Game scene has just become the active one: places the clouds and ends all effects.</summary>
    public void LoadEnd() { }

    public void BlockCameraUpdate(bool block) { }

    public void AllStopCameraMove() { }

    public void ChangeCamera(CameraStateType state, CameraMoveData data) { }

    /// <summary>Flies to the pose and back again.</summary>
    /// <param name="aniTime">Seconds for all of it.</param>
    public void DoAutoCamMove(Vector3 endPos, Vector3 endAngle, float endFov, float aniTime) { }

    public void AddPlaceCameraData(PlaceCameraData data) { }

    /// <summary>The clouds make room for so many places.</summary>
    public void ChangeBasicCloudPos(int placeCnt) { }

    public void ToggleBlur(bool enable) { }

    /// <param name="enable">Blurs what is not at the distance.</param>
    /// <param name="distance">-1 leaves it as it is.</param>
    public void ToggleBokeh(bool enable, float distance) { }

    public void SetBokehFocalLength(float length) { }
}
