using System.Reflection;

namespace Tindra.Engine;

/// <summary>Content by path. The same path gives the same template for the whole run.</summary>
public sealed class Assets
{
    private readonly Catalog[] _catalogs;
    private readonly Dictionary<string, SceneObject?> _templates = new(StringComparer.OrdinalIgnoreCase);
    private readonly HashSet<string> _missed = new(StringComparer.OrdinalIgnoreCase);

    internal Assets(IReadOnlyList<Assembly> content)
    {
        _catalogs = [.. content.Select(Catalog.Of)];
        Sheets = new Sheets(_catalogs);
    }

    public Sheets Sheets { get; }

    public IEnumerable<string> TemplatePaths => _catalogs.SelectMany(static catalog => catalog.TemplatePaths).Order(StringComparer.OrdinalIgnoreCase);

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

    /// <summary>Whether there is such a template. Asking builds nothing.</summary>
    public static bool Exists(string path) => Host.Current.Assets.Function(path) is not null;

    /// <summary>Runs a template's function as a part of another one. Missing gives null.</summary>
    public static SceneObject? Build(string path) => Host.Current.Assets.Function(path)?.Invoke();

    /// <summary>After content changed while the game runs: everything is built anew when it is next asked for.</summary>
    public void Forget() => _templates.Clear();

    internal SceneObject[]? BuildScene(string name) => _catalogs.Select(catalog => catalog.Scene(name)).FirstOrDefault(static build => build is not null)?.Invoke();

    private SceneObject? Template(string path)
    {
        if (_templates.TryGetValue(path, out var known))
        {
            return known;
        }

        return _templates[path] = Function(path) is { } build ? Maker.Of(build) : null;
    }

    private Func<SceneObject>? Function(string path)
    {
        foreach (var catalog in _catalogs)
        {
            if (catalog.Template(path) is { } build)
            {
                return build;
            }
        }

        return null;
    }
}
