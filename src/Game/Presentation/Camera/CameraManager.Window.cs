/// <summary>The window gets another shape while one plays, and pages take a part of it.</summary>
public partial class CameraManager
{
    private (Vector2 Window, float Free) _fitted;

    /// <summary>The player's camera keeps to what is left to be panned to, and what has come into view wakes.</summary>
    private void FollowWindow()
    {
        var screens = UIManager.Instance;
        if (_fitted != (screens.WindowSize, screens.FreeWidth))
        {
            _fitted = (screens.WindowSize, screens.FreeWidth);
            (GetDefaultCameraMoveBase() as NormalCamera)?.Refit();
            UpdateCameraView();
        }
    }
}
