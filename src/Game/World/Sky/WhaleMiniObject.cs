/// <summary>The calf of cloud that carries the whale's box.</summary>
public class WhaleMiniObject : Component, IGameRoutineUpdate
{
    /// <summary>
    /// EnvironmentObjectController also uses startPosition to place the burst.
    /// </summary>
    internal Vector3 startPosition, startAngle;
    internal Vector3 startScale = Vector3.One;

    public void Execute(float fElapsed) { }

    public void AppearObject()
    {
        GamePlayManager.Instance.AddRegistRoutine(this);
        (Object.LocalPosition, Object.LocalEuler, Object.LocalScale) = (startPosition, startAngle, startScale);
        // Shown only after it has been put back to its start, so that it does not appear where it
        // was last.
        Object.Active = true;
    }

    public void DisappearObject()
    {
        GamePlayManager.Instance.RemoveRegistRoutine(this);
        // The icon belongs to this object and is taken away together with it.
        MessageSender.Instance.RemoveWorldIconSlot(WorldIcon.E_IconType.GoldBox, Object);
        Object.Active = false;
    }
}
