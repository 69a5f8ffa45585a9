/// <summary>Paper beside or over the world. What floats there never lies under it.</summary>
internal sealed class HudPaper : Component
{
    protected override void OnEnabled() => UIManager.Instance.FreeRoom.Take(Object);

    protected override void OnDisabled()
    {
        if (UIManager.CheckInstance)
        {
            UIManager.Instance.FreeRoom.Leave(Object);
        }
    }
}
