using Brambleworks.Actor;

/// <summary>The close look at a traveler, an area, a landmark or a decoration.</summary>
public partial class TargetViewController : Component
{
    /// <summary>Taps on travelers may open the close look.</summary>
    public bool isTargetTouch { get; set; } = true;

    public bool IsTargetView { get; private set; }

    public BaseActor? targetActor { get; private set; }

    /// <summary>The favorite traveler, or the one looked at last.</summary>
    public BaseActor? GetTargetViewButtonActor() => TravelerController.Instance.GetFirstActor();

    public void StartTargetView(TargetViewTargetType targetType, SceneObject target, Vector3 targetOffset, Action? endMoveCall) => endMoveCall?.Invoke();

    /// <summary>Leaves room for a menu below the target.</summary>
    public void StartOffsetTargetView(TargetViewTargetType targetType, SceneObject target, Vector3 offset) { }

    public void MoveOffsetY(bool isOn, bool targetTouch) { }

    public void StopTargetView() { }
}
