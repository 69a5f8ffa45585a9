namespace Tindra.Engine;

/// <summary>Marks a static function by which content is found.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public abstract class ContentAttribute : Attribute;

/// <summary>A function without arguments that builds a tree, found by its path. Paths ignore case.</summary>
public sealed class TemplateAttribute(string path) : ContentAttribute
{
    public string Path => path;
}

/// <summary>
/// A function without arguments that lists many templates of one folder by their names, as <c>IEnumerable&lt;(string, Func&lt;SceneObject&gt;)&gt;</c>.
/// It runs when something of the folder is first asked for.
/// </summary>
/// <param name="folder">With the slash at its end.</param>
public sealed class TemplatesAttribute(string folder) : ContentAttribute
{
    public string Folder => folder;
}

/// <summary>A function that returns the top objects of a scene.</summary>
public sealed class SceneFunctionAttribute(string name) : ContentAttribute
{
    public string Name => name;
}

/// <summary>A function that gives the sprites of a sheet: <c>IEnumerable&lt;Sprite&gt;</c> without arguments, or <c>Sprite?</c> for a name.</summary>
public sealed class SpritesAttribute(string sheet) : ContentAttribute
{
    public string Sheet => sheet;
}
