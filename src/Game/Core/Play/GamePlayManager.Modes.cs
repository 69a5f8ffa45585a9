/// <summary>The normal world, and the island that the player decorates.</summary>
public partial class GamePlayManager
{
    /// <summary>
    /// Starts as Normal, the zero value, so a first SetPlayMode(Normal) returns early and does not
    /// call ShowHome.
    /// </summary>
    private GamePlayMode _playMode;

    public GamePlayMode PlayMode => _playMode;

    public void SetPlayMode(GamePlayMode playMode)
    {
        if (playMode == _playMode)
        {
            return;
        }

        var left = _playMode;
        // Both calls run while PlayMode still gives the old mode; whatever they trigger sees the
        // new one only after the assignment below.
        Close(left);
        Open(playMode);
        _playMode = playMode;
        if (left == GamePlayMode.DecoObject && playMode == GamePlayMode.Normal)
        {
            // Only now: a page that is due refuses to start while the mode still says decoration, and would block all touches.
            UIManager.Instance.CheckTutorial();
        }
    }

    private static void Close(GamePlayMode mode)
    {
        // VisitFriend has no case here or in Open, so entering or leaving it runs only the other
        // mode's half of the switch.
        switch (mode)
        {
            case GamePlayMode.Normal:
                MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllHide);
                UIManager.Instance.HideTopUI();
                break;
            case GamePlayMode.DecoObject:
                DecoObjectController.Instance.ExitDecoCustomMode();
                UIManager.Instance.Close(E_UIType.DecoModeUI);
                break;
        }
    }

    private static void Open(GamePlayMode mode)
    {
        switch (mode)
        {
            case GamePlayMode.Normal:
                UIManager.Instance.ShowHome();
                break;
            case GamePlayMode.DecoObject:
                UIManager.Instance.Show(E_UIType.DecoModeUI);
                LookAtIsland(LocalUserInfo.Instance.DecoObjectInventory.level);
                break;
        }
    }

    private static void LookAtIsland(int level)
    {
        // Only levels 1 to 3 have a camera position: level 2 gives (-30.7, 25, -33), while 0 or 4
        // gives null and leaves the camera where it is.
        Vector3? from = level switch
        {
            1 => new Vector3(-34, 25, -33),
            2 => new Vector3(-30.7f, 25, -33),
            3 => new Vector3(-31.3f, 25, -36.2f),
            _ => null,
        };
        if (from is { } position)
        {
            CameraManager.Instance.cameraMoveController.NormalCameraMove(position);
        }
    }
}
