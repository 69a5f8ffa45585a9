using System.Collections.Concurrent;
using System.Reflection;

namespace Tindra.Engine;

/// <summary>Marks a static function without arguments that builds a tree, found by its path. Paths ignore case.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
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

    public IEnumerable<string> TemplatePaths => _catalogues.SelectMany(catalogue => catalogue.Templates.Keys).Order(StringComparer.OrdinalIgnoreCase);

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
            if (catalogue.Templates.TryGetValue(path, out var build))
            {
                made = Maker.Of(build);
                break;
            }
        }

        return _templates[path] = made;
    }

    private sealed class Catalogue
    {
        public readonly Dictionary<string, Func<SceneObject>> Templates = new(StringComparer.OrdinalIgnoreCase);
        public readonly Dictionary<string, Func<SceneObject[]>> Scenes = new(StringComparer.OrdinalIgnoreCase);

        public Catalogue(Assembly content)
        {
            const BindingFlags all = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            foreach (var method in content.GetTypes().SelectMany(type => type.GetMethods(all)))
            {
                foreach (var template in method.GetCustomAttributes<TemplateAttribute>())
                {
                    Templates.Add(template.Path, method.CreateDelegate<Func<SceneObject>>());
                }

                if (method.GetCustomAttribute<SceneFunctionAttribute>() is { } scene)
                {
                    Scenes.Add(scene.Name, method.CreateDelegate<Func<SceneObject[]>>());
                }
            }
        }
    }
}
