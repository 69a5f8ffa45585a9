/// <summary>Icons that float over something in the world that can be collected.</summary>
public static partial class WorldIcon
{
    public enum E_IconType
    {
        Heart = 0,
        GoldBox = 1,
        Picture = 2,
    }

    /// <summary>What an icon stands for.</summary>
    /// <param name="IconType">What it collects.</param>
    /// <param name="Target">Whom it follows.</param>
    /// <param name="onReturnIconUI">Takes the icon back; for the gold box, collects it.</param>
    public record WorldIconInfo(E_IconType IconType, SceneObject Target, Action<WorldIconSlot>? onReturnIconUI);

    /// <param name="Target">Whoever left the heart.</param>
    /// <param name="onReturnIconUI">Takes the icon back.</param>
    /// <param name="productId">The heart's maker.</param>
    /// <param name="scale">1, or 2 for a big one.</param>
    /// <param name="autoCollect">It comes by itself.</param>
    public record HeartIconInfo(SceneObject Target, Action<WorldIconSlot>? onReturnIconUI, int productId, int scale, bool autoCollect)
        : WorldIconInfo(E_IconType.Heart, Target, onReturnIconUI);
}
