/// <summary>Something that looks after a part of a screen while the game is played and the part is shown.</summary>
public abstract class LateUpdatePart : Component, IGameRoutineLateUpdate
{
    /// <summary>False: it fits once and is left alone.</summary>
    protected virtual bool Follows => true;

    public abstract void Execute(float fElapsed);

    protected override void OnEnabled()
    {
        if (Follows)
        {
            GamePlayManager.Instance?.AddRegistRoutine(this);
        }
    }

    protected override void OnDisabled() => GamePlayManager.Instance?.RemoveRegistRoutine(this);
}
