/// <summary>The island drifts in from the left while one watches. Everybody goes on with what they do.</summary>
public partial class DecoObjectController
{
    // Seconds, and where it comes from.
    private const double DriftTime = 16;
    private static readonly Vector3 Afar = new(-62, -5, 10);

    // Seconds until it is near, between two looks whether the player is free, and for which the camera looks over to it.
    private const float Nears = 5, Pause = 0.5f, Glance = 6.5f;

    private Tween? _drift;

    public bool HasArrived => Object.LocalPosition == default;

    /// <summary>Now, or as soon as the player has left the title.</summary>
    public void StartPlay()
    {
        if (Object.LocalPosition == Afar)
        {
            _drift = Object.MoveTo(default, DriftTime, Ease.OutCubic).Then(Land);
            Run(LookOver());
        }
    }

    /// <summary>Whoever wants to decorate need not wait for it.</summary>
    public void FinishArrival()
    {
        if (!HasArrived)
        {
            _drift?.Kill();
            Object.LocalPosition = default;
            Land();
        }
    }

    /// <summary>A narrow window does not show where it comes. Whoever is busy sees it a little later.</summary>
    private IEnumerable<Wait> LookOver()
    {
        yield return new WaitForIngameSecond(Nears);
        var cameras = CameraManager.Instance;
        while (!IsInPicture(cameras.mainCamera))
        {
            if (cameras.IsQuiet)
            {
                var home = cameras.GetOriginDataByDefaultCamera();
                var away = (home.cameraPos.Y - _originStartPos.Y) / -home.cameraFoward.Y;
                cameras.DoAutoCamMove(_originStartPos - home.cameraFoward * away, home.cameraRot, home.cameraFov, Glance);
                yield break;
            }

            yield return new WaitForIngameSecond(Pause);
        }
    }

    private bool IsInPicture(Camera? camera) => camera?.Lens.ToPicture(_originStartPos) is { X: > 0.1f and < 0.9f, Y: > 0 and < 1, Z: > 0 };

    private void DriftIn()
    {
        // Nobody looks for ways over ground that moves.
        SetDynamic(false);
        Object.LocalPosition = Afar;
        if (GamePlayManager.Instance.IsGamePlay)
        {
            StartPlay();
        }
    }

    private void Land()
    {
        SetDynamic(true);
        RefreshGround();
    }

    private void SetDynamic(bool isActive)
    {
        foreach (var place in _dicDecoPlaceObject.Values)
        {
            place.Object.AllBelow<WanderingArea>().ForEach(area => area.Object.Active = isActive);
        }

        foreach (var element in _decoObjectInventory.GetDicDecoElements().Values)
        {
            if (element.IsBuild)
            {
                element.Object?.UpdateDynamicComponent(isActive);
            }
        }
    }
}
