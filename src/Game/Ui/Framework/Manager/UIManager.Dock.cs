using Brambleworks;

/// <summary>Trial: pages at one side of a wide screen, and the world's middle in the part that they leave free.</summary>
public partial class UIManager
{
    /// <summary>Where pages and the bar stand: 0.5 in the middle, 1 on the right.</summary>
    public static readonly float Dock = 1;

    internal int PagesBeside { get; set; }

    /// <summary>There is room for the world beside a page.</summary>
    public bool HasRoomBeside => Dock == 1 && CanvasSize.X >= 720 + 560;

    private Vector2 _seenView;

    /// <summary>The window has another shape: the camera's bounds follow, and what it sees now wakes.</summary>
    private void WatchView()
    {
        if (_seenView != App.Device.View)
        {
            _seenView = App.Device.View;
            if (CameraManager.CheckInstance && CameraManager.Instance.CurrentCamera is not null)
            {
                (CameraManager.Instance.GetDefaultCameraMoveBase() as NormalCamera)?.Refit();
                CameraManager.Instance.UpdateCameraView();
            }
        }
    }

    private void MoveWorldAside()
    {
        WatchView();
        if (Camera.Main is { } eye)
        {
            var wanted = HasRoomBeside && PagesBeside > 0 ? -720 / CanvasSize.X : 0;
            eye.Side += (wanted - eye.Side) * Math.Min(1, 6 * TimeManager.Instance.deltaTime);
        }
    }
}

public class PageBeside : Component
{
    /// <summary>Units above the page, where the world lies behind it and where it lies beside it.</summary>
    internal float above;
    internal float aboveBeside = 84;

    private float _fitted = -1;

    protected override void OnEnabled()
    {
        UIManager.Instance.PagesBeside++;
        Fit();
    }

    protected override void OnDisabled()
    {
        if (UIManager.CheckInstance)
        {
            UIManager.Instance.PagesBeside--;
        }
    }

    protected override void OnUpdate() => Fit();

    private void Fit()
    {
        var top = UIManager.Instance.HasRoomBeside ? Math.Min(above, aboveBeside) : above;
        if (top != _fitted)
        {
            _fitted = top;
            var rect = Object.Rect!;
            rect.OffsetMax = rect.OffsetMax with { Y = -top };
        }
    }
}

/// <summary>Stands above the bar, and where the bar leaves room, beside it.</summary>
public class BesideBar : Component
{
    private const float Bar = 132 + 8;
    private bool _isLow;

    protected override void OnUpdate()
    {
        if (UIManager.Instance.HasRoomBeside != _isLow)
        {
            _isLow = !_isLow;
            Object.Rect!.AnchoredPosition += new Vector2(0, _isLow ? -Bar : Bar);
        }
    }
}
