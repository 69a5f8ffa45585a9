/// <summary>Paper beside or over the world. What floats there never lies under it.</summary>
internal sealed class HudPaper : Component
{
    /// <summary>It floats over the world itself. Others of its kind do not mind it: they have rules of their own for that.</summary>
    public bool Floats { get; init; }

    protected override void OnEnabled() => UIManager.Instance.FreeRoom.Take(this);

    protected override void OnDisabled()
    {
        if (UIManager.CheckInstance)
        {
            UIManager.Instance.FreeRoom.Leave(this);
        }
    }
}
