/// <summary>Paper beside or over the world. What floats there never lies under it.</summary>
internal sealed class HudPaper : Component
{
    /// <summary>It floats over the world itself, and makes way for other paper. Others of its kind do not mind it: they have rules of their own for that.</summary>
    public bool Floats { get; init; }

    /// <summary>Its place is in the world, and it may make way, too.</summary>
    public bool IsInWorld { get; private set; }

    protected override void OnEnabled()
    {
        IsInWorld = Get<WorldPositionFollow>() is not null;
        UIManager.Instance.FreeRoom.Take(this);
    }

    protected override void OnDisabled()
    {
        if (UIManager.CheckInstance)
        {
            UIManager.Instance.FreeRoom.Leave(this);
        }
    }
}
