using Brambleworks.Interaction;

/// <summary>Ground around something new where nobody shall wander any more.</summary>
public class WanderingExceptionObject : Component
{
    internal float radius;

    public void RemoveAbutmentWanderingPoints() =>
        InteractiveObjectManager.Instance.RemoveAbutmentWanderingPointsByTarget(Object.Position, radius);
}
