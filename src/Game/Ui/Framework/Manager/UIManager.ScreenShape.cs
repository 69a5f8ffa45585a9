using Brambleworks;
using Brambleworks.Interaction;
using Scene;

/// <summary>The canvas fits the screen. When the screen gets another shape, the world is built anew for it.</summary>
public partial class UIManager
{
    // Seconds.
    private const float ResetFadeTime = 0.3f;
    private Vector2 _originScreen;

    /// <summary>The screen changes its shape: the Game scene is loaded anew, the player stays.</summary>
    public bool isChangeScreen { get; set; }

    /// <summary>The device's screen in units: 720 x 1280, and more along the axis that it has more of.</summary>
    public Vector2 CanvasSize { get; private set; }

    public Vector2 CanvasHalfSize => CanvasSize / 2;

    private void FitScreen()
    {
        var screen = App.Device.Screen;
        canvasScaler.Reference = new Vector2(ConstantValue.DEFAULT_WIDTH, ConstantValue.DEFAULT_HEIGHT);
        CanvasSize = screen / MathF.Min(screen.X / ConstantValue.DEFAULT_WIDTH, screen.Y / ConstantValue.DEFAULT_HEIGHT);
        Util.SetSafeArea(false);
        powerUpUI?.Init();
        _originScreen = screen;
    }

    private void WatchScreen()
    {
        if (App.Device.Screen == _originScreen)
        {
            return;
        }

        if (SceneManager.Instance.CurrentContentScene is not GameScene)
        {
            // No world is there yet that would have the old shape.
            FitScreen();
            return;
        }

        if (isChangeScreen)
        {
            // The question was for the shape before this one. The next frame asks anew.
            isChangeScreen = false;
            CloseDestory(E_UIType.CommonPopUpUI);
            return;
        }

        isChangeScreen = true;
        _ResetUI();
    }

    private void _ResetUI()
    {
        FitScreen();
        SetBlockBackButton(true);
        TouchManager.Instance.Enabled = false;
        Tell("local_reset_screen_title", "local_reset_screen_desc", LeaveForNewShape);
    }

    private void LeaveForNewShape()
    {
        Main.LeaveGame();
        if (InteractiveObjectManager.CheckInstance)
        {
            InteractiveObjectManager.Instance.StopCheckActorLOD();
        }

        if (CameraManager.CheckInstance)
        {
            CameraManager.Instance.AllStopCameraMove();
            CameraManager.Instance.BlockCameraUpdate(true);
        }

        MessageManager.Instance.RemoveAllEvent();
        RemoveAll();
        blackScreenUI?.BlockUI(true);
        ShowBlackScreen(true, ResetFadeTime, 0, Ease.OutQuad, null);
        Main.SaveAndEmpty();
    }
}
