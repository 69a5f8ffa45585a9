/// <summary>What the window shows, and the room that the world finds there. One rule, asked in each frame: it moves aside for a page where both have room, otherwise up, never both.</summary>
public partial class UIManager
{
    /// <summary>Units above a page that lies beside the world: the row of the counters.</summary>
    public const float TopRow = 84;

    // What they cover of the world above a page, in units.
    private const float Counters = 70;

    // From this width on, in units, the world lies beside pages.
    private const float WideWindow = 1280;

    // Seconds in which the world has gone most of its way.
    private const float MakingRoom = 0.45f;

    private readonly List<PageOverWorld> _pages = [];
    private Softly _aside;
    private Softly _up;

    /// <summary>In units, at least 720 x 1280. Pages measure <see cref="CanvasSize"/>, their own column.</summary>
    public Vector2 WindowSize => canvasScaler.Size;

    /// <summary>Pages leave room for the world beside them.</summary>
    public bool IsWide => WindowSize.X >= WideWindow;

    public bool IsPageOpen => FrontPage is not null;

    /// <summary>A page is open, and the world lies beside it.</summary>
    public bool IsWorldAside => IsWide && IsPageOpen;

    /// <summary>Units of the window that no page covers.</summary>
    public float FreeWidth => WindowSize.X - (IsWorldAside ? ConstantValue.DEFAULT_WIDTH : 0);

    /// <summary>How far the world has moved aside for a page, in units of what is above its middle.</summary>
    public float WorldAside => _aside.Value * ConstantValue.DEFAULT_WIDTH / 2;

    /// <summary>How much of a narrow window's height its page covers.</summary>
    public float CoveredShare => FrontPage is { } page ? 1 - page.above / WindowSize.Y : 0;

    /// <summary>For what floats over the world.</summary>
    internal FreeRoom FreeRoom { get; } = new();

    /// <summary>So much of the window's height a portrait lies higher than its middle.</summary>
    internal float PortraitLift { get; set; }

    private PageOverWorld? FrontPage => canvasScaler.Enabled ? _pages.FindLast(static page => page.IsOpen) : null;

    internal void Enter(PageOverWorld page) => _pages.Add(page);

    internal void Leave(PageOverWorld page) => _pages.Remove(page);

    private void MakeRoom()
    {
        if (!CameraManager.CheckInstance || CameraManager.Instance is not { mainCamera: { } eye } cameras)
        {
            return;
        }

        var (page, time) = (FrontPage, TimeManager.Instance.deltaTime);
        // A close look is lifted by its own camera.
        var isLifted = IsWide || cameras.targetViewController.CurrentTargetViewCamera is { IsMenuOffset: true };
        _aside.Go(IsWide && page is not null ? 1 : 0, MakingRoom, time);
        // Beside a friend's page there are counters only when something is in the letter. For the menu the camera also sinks, which does the rest.
        var rows = cameras.targetViewController is { IsTargetView: true, TargetType: TargetViewTargetType.Traveler } ? IsActivated(E_UIType.TopUI) ? 1 : 0 : cameras.CameraView == CameraViewType.Menu ? 2 : 1;
        var covered = page is null || isLifted ? 0 : WindowSize.Y - page.above - rows * Counters;
        _up.Go(covered / WindowSize.Y + 2 * PortraitLift, MakingRoom, time);
        (eye.Side, eye.Shift) = (-_aside.Value * ConstantValue.DEFAULT_WIDTH / WindowSize.X, _up.Value);
    }
}
