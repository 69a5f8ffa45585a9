public partial class ResourceManager
{
    /// <summary>A picture of a sheet, or null.</summary>
    public Sprite? LoadSpriteFromAtlas(string atlasName, string spriteName, string path) => null;
}
