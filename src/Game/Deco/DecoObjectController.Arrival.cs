/// <summary>The island drifts in from the left while one watches. Everybody goes on with what they do.</summary>
public partial class DecoObjectController
{
    // Seconds, and where it comes from.
    private const double DriftTime = 16;
    private static readonly Vector3 Afar = new(-62, -5, 10);

    private Tween? _drift;

    public bool HasArrived => Object.LocalPosition == default;

    /// <summary>Now, or as soon as the player has left the title.</summary>
    public void StartPlay()
    {
        if (Object.LocalPosition == Afar)
        {
            _drift = Object.MoveTo(default, DriftTime, Ease.OutCubic).Then(Land);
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
