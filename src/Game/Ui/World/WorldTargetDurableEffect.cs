/// <summary>An effect of the interface that lasts for a while and stays over a place in the world.</summary>
public class WorldTargetDurableEffect : DurableEffect, IGameRoutineUpdate
{
    private Vector3 _targetPosition;

    /// <summary>
    /// Only stores the place; the effect moves there with the next Execute.
    /// </summary>
    public void SetTargetPosition(Vector3 target) => _targetPosition = target;

    public virtual void Execute(float fElapsed) => _UpdatePosition();

    protected virtual void _UpdatePosition()
    {
        // With no main camera the effect keeps its last place on the screen.
        if (Camera.Main is { } camera)
        {
            var place = camera.WorldToScreen(_targetPosition);
            // The projected depth is dropped, since only X and Y matter for the interface.
            Object.Position = new Vector3(place.X, place.Y, 0);
        }
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // If there is no manager yet, the effect is not registered and stays unmoved until it is
        // enabled again.
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.AddRegistRoutine(this);
        }
    }

    protected override void OnDisabled()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }
    }
}
