/// <summary>The window gets another shape while one plays, and pages take a part of it.</summary>
public partial class CameraManager
{
    private (Vector2 Window, float Free, bool IsDecorating) _fitted;
    private bool _wasWide;

    /// <summary>From a pose in which a flight has left the camera, unless somebody else still needs it there.</summary>
    /// <param name="finger">Where the player drags.</param>
    internal void TakeOver(Vector2? finger)
    {
        if (UIManager.Instance.IsWorldAside && IsParked && GetDefaultCameraMoveBase() is NormalCamera player)
        {
            var from = GetCurrentPose();
            ChangeCamera(CameraStateType.Normal);
            player.GoOnFrom(from, finger);
        }
    }

    /// <summary>The player's camera keeps to what is left to be panned to, and what has come into view wakes.</summary>
    private void FollowWindow()
    {
        var screens = UIManager.Instance;
        var now = (screens.WindowSize, screens.FreeWidth, GamePlayManager.Instance.PlayMode == GamePlayMode.DecoObject);
        if (_fitted == now)
        {
            return;
        }

        _fitted = now;
        (GetDefaultCameraMoveBase() as NormalCamera)?.Refit();
        if (_wasWide != screens.IsWide && _cameraView == CameraViewType.Menu)
        {
            // Below the page the camera waits, beside it the player has it.
            cameraMoveController.MoveCameraMenu(screens.IsWide ? CameraViewType.Normal : CameraViewType.Menu);
        }

        _wasWide = screens.IsWide;
        UpdateCameraView();
    }
}
