using System.Collections.Concurrent;
using System.Reflection;

namespace Tindra.Engine;

/// <summary>Marks a static function without arguments that builds a tree, found by its path. Paths ignore case.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}

/// <summary>
/// Marks a static function without arguments that lists many templates of one folder by their names, as <c>IEnumerable&lt;(string, Func&lt;SceneObject&gt;)&gt;</c>.
/// It runs when something of the folder is first asked for.
/// </summary>
/// <param name="folder">With the slash at its end.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplatesAttribute(string folder) : Attribute
{
    public string Folder => folder;
}

/// <summary>Marks a static function that returns the top objects of a scene.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneFunctionAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>Content by path. The same path gives the same template for the whole run.</summary>
public sealed class Assets
{
    private static readonly ConcurrentDictionary<Assembly, Catalogue> Catalogues = new();
    private readonly List<Catalogue> _catalogues = [];
    private readonly Dictionary<string, SceneObject?> _templates = new(StringComparer.OrdinalIgnoreCase);
    private readonly HashSet<string> _missed = new(StringComparer.OrdinalIgnoreCase);

    internal Assets(IReadOnlyList<Assembly> content)
    {
        Sheets = new Sheets(content);
        foreach (var assembly in content)
        {
            _catalogues.Add(Catalogues.GetOrAdd(assembly, static found => new Catalogue(found)));
        }
    }

    public Sheets Sheets { get; }

    public IEnumerable<string> TemplatePaths => _catalogues.SelectMany(catalogue => catalogue.Paths).Order(StringComparer.OrdinalIgnoreCase);

    /// <summary>A sprite by its sheet and name. Missing gives null.</summary>
    public static Sprite? Sprite(string sheet, string name) => Host.Current.Assets.Sheets.Find(sheet, name);

    /// <summary>A template (<see cref="SceneObject"/>), or the first component of a kind at its top; or a sprite, whose path ends with its sheet and name. Missing gives null, and one line in the log.</summary>
    public static T? Load<T>(string path) where T : class
    {
        if (typeof(T) == typeof(Sprite))
        {
            var parts = path.Split('/');
            return Sprite(parts.Length > 1 ? parts[^2] : "", parts[^1]) as T;
        }

        var assets = Host.Current.Assets;
        var template = assets.Template(path);
        if (template is null && assets._missed.Add(path))
        {
            Log.Warn($"There is no template {path}");
        }

        return template as T ?? template?.Get<T>();
    }

    public static bool Exists(string path) => Host.Current.Assets.Template(path) is not null;

    /// <summary>After content changed while the game runs: everything is built anew when it is next asked for.</summary>
    public void Forget() => _templates.Clear();

    internal SceneObject[]? BuildScene(string name)
    {
        foreach (var catalogue in _catalogues)
        {
            if (catalogue.Scenes.TryGetValue(name, out var build))
            {
                return build();
            }
        }

        return null;
    }

    private SceneObject? Template(string path)
    {
        if (_templates.TryGetValue(path, out var known))
        {
            return known;
        }

        SceneObject? made = null;
        foreach (var catalogue in _catalogues)
        {
            if (catalogue.Find(path) is { } build)
            {
                made = Maker.Of(build);
                break;
            }
        }

        return _templates[path] = made;
    }

    private sealed class Catalogue
    {
        public readonly Dictionary<string, Func<SceneObject[]>> Scenes = new(StringComparer.OrdinalIgnoreCase);
        private readonly Dictionary<string, Func<SceneObject>> _templates = new(StringComparer.OrdinalIgnoreCase);
        private readonly Dictionary<string, Lazy<Dictionary<string, Func<SceneObject>>>> _folders = new(StringComparer.OrdinalIgnoreCase);

        public Catalogue(Assembly content)
        {
            const BindingFlags all = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            var lists = new List<(string Folder, Func<IEnumerable<(string Name, Func<SceneObject> Build)>> List)>();
            foreach (var method in content.GetTypes().SelectMany(type => type.GetMethods(all)))
            {
                foreach (var template in method.GetCustomAttributes<TemplateAttribute>())
                {
                    _templates.Add(template.Path, method.CreateDelegate<Func<SceneObject>>());
                }

                if (method.GetCustomAttribute<TemplatesAttribute>() is { } many)
                {
                    lists.Add((many.Folder, method.CreateDelegate<Func<IEnumerable<(string, Func<SceneObject>)>>>()));
                }

                if (method.GetCustomAttribute<SceneFunctionAttribute>() is { } scene)
                {
                    Scenes.Add(scene.Name, method.CreateDelegate<Func<SceneObject[]>>());
                }
            }

            foreach (var folder in lists.GroupBy(static list => list.Folder, StringComparer.OrdinalIgnoreCase))
            {
                _folders.Add(folder.Key, new(() => folder.SelectMany(static list => list.List()).ToDictionary(static one => one.Name, static one => one.Build, StringComparer.OrdinalIgnoreCase)));
            }
        }

        public IEnumerable<string> Paths => [.. _templates.Keys, .. _folders.SelectMany(static folder => folder.Value.Value.Keys.Select(name => folder.Key + name))];

        public Func<SceneObject>? Find(string path)
        {
            if (_templates.TryGetValue(path, out var build))
            {
                return build;
            }

            var name = path.LastIndexOf('/') + 1;
            return _folders.TryGetValue(path[..name], out var folder) ? folder.Value.GetValueOrDefault(path[name..]) : null;
        }
    }
}
