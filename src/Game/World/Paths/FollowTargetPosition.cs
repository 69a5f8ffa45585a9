/// <summary>Keeps its place beside something that moves. It does not turn with it.</summary>
public class FollowTargetPosition : Component
{
    internal SceneObject? target;

    private Vector3 _offsetPosition;

    protected override void OnCreated() => _offsetPosition = target?.ToLocal(Object.Position) ?? default;

    protected override void OnAfterUpdate()
    {
        if (target.Alive())
        {
            Object.Position = target.Position + Vector3.Transform(_offsetPosition, target.Rotation);
        }
    }
}
