namespace Tindra.Content.Screens;

/// <summary>Layers without anything of their own, open during the whole of play.</summary>
internal static class PlayLayers
{
    [Template("prefabs/ui/menu/TreasureGetUI")]
    private static SceneObject FoundThings() => Screen(new TreasureGetUI());
}
