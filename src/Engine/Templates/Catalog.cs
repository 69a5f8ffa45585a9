/*
 * Finds the templates, scenes and sprites of one assembly by name, ignoring case. Of keeps one
 * Catalog for each assembly; its constructor goes through the static methods, and Add turns the
 * marked ones into delegates without running them. Single templates, scenes and painters go
 * straight into dictionaries, while functions that bring many things gather on a Shelf, which runs
 * them when its Things are first read. Lookups give null for an unknown name, so that Assets can
 * ask the next catalog.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Tindra.Engine;

/// <summary>What an assembly of content offers, found by the marks on its functions. Each is looked through once for all runs.</summary>
internal sealed class Catalog
{
    private static readonly ConcurrentDictionary<Assembly, Catalog> Known = new();
    private readonly Dictionary<string, Func<SceneObject>> _templates = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Shelf<Func<SceneObject>>> _folders = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Func<SceneObject[]>> _scenes = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Shelf<Sprite>> _sheets = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Func<string, Sprite?>> _painters = new(StringComparer.OrdinalIgnoreCase);

    private Catalog(Assembly content)
    {
        const BindingFlags all = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var method in content.GetTypes().SelectMany(static type => type.GetMethods(all)))
        {
            foreach (var mark in method.GetCustomAttributes<ContentAttribute>())
            {
                Add(mark, method);
            }
        }
    }

    /// <summary>
    /// Listing runs the functions of the folders, since the names are known only from them.
    /// </summary>
    public IEnumerable<string> TemplatePaths => [.. _templates.Keys, .. _folders.SelectMany(static folder => folder.Value.Things.Keys.Select(name => folder.Key + name))];

    public IEnumerable<string> Sheets => _sheets.Keys.Union(_painters.Keys, StringComparer.OrdinalIgnoreCase);

    public static Catalog Of(Assembly content) => Known.GetOrAdd(content, static found => new Catalog(found));

    public Func<SceneObject>? Template(string path)
    {
        // "units/elf" is split into the folder "units/", with its slash, and the name "elf";
        // without a slash the folder is "". A template with a mark of its own wins over one from a
        // folder.
        var name = path.LastIndexOf('/') + 1;
        return _templates.GetValueOrDefault(path) ?? _folders.GetValueOrDefault(path[..name])?.Things.GetValueOrDefault(path[name..]);
    }

    public Func<SceneObject[]>? Scene(string name) => _scenes.GetValueOrDefault(name);

    /// <summary>
    /// A painter is asked only for names that the fixed sprites lack, and again at each call, as
    /// its result is not kept here.
    /// </summary>
    public Sprite? Sprite(string sheet, string name) =>
        _sheets.GetValueOrDefault(sheet)?.Things.GetValueOrDefault(name) ?? _painters.GetValueOrDefault(sheet)?.Invoke(name);

    /// <summary>Those that have fixed names.</summary>
    public IEnumerable<Sprite> Sprites(string sheet) => _sheets.GetValueOrDefault(sheet)?.Things.Values ?? Enumerable.Empty<Sprite>();

    private static Shelf<T> On<T>(Dictionary<string, Shelf<T>> shelves, string name)
    {
        if (!shelves.TryGetValue(name, out var shelf))
        {
            shelves[name] = shelf = new Shelf<T>();
        }

        return shelf;
    }

    /// <summary>
    /// A method whose signature does not fit its mark throws here, during the scan, and so does a
    /// second template, scene or painter of the same name. Folders and sheets of fixed sprites may
    /// be shared by several functions.
    /// </summary>
    private void Add(ContentAttribute mark, MethodInfo method)
    {
        switch (mark)
        {
            case TemplateAttribute template:
                _templates.Add(template.Path, method.CreateDelegate<Func<SceneObject>>());
                break;
            case TemplatesAttribute many:
                On(_folders, many.Folder).Sources.Add(method.CreateDelegate<Func<IEnumerable<(string, Func<SceneObject>)>>>());
                break;
            case SceneFunctionAttribute scene:
                _scenes.Add(scene.Name, method.CreateDelegate<Func<SceneObject[]>>());
                break;
            // A parameter marks a painter, which makes a sprite by name; without one the method
            // lists its sprites. This case must stand before the next, which takes any
            // SpritesAttribute.
            case SpritesAttribute sprites when method.GetParameters().Length > 0:
                _painters.Add(sprites.Sheet, method.CreateDelegate<Func<string, Sprite?>>());
                break;
            case SpritesAttribute sprites:
                var list = method.CreateDelegate<Func<IEnumerable<Sprite>>>();
                On(_sheets, sprites.Sheet).Sources.Add(() => list().Select(static sprite => (sprite.Name, sprite)));
                break;
        }
    }

    /// <summary>Things by their names, brought by one function or several. These run when something is first asked for.</summary>
    private sealed class Shelf<T>
    {
        private readonly Lazy<Dictionary<string, T>> _things;

        /// <summary>
        /// Runs once, so a source added after the first read would not be seen. A name brought
        /// twice, even in other case or by two sources, throws.
        /// </summary>
        public Shelf() =>
            _things = new(() => Sources.SelectMany(static source => source()).ToDictionary(static one => one.Name, static one => one.Thing, StringComparer.OrdinalIgnoreCase));

        public List<Func<IEnumerable<(string Name, T Thing)>>> Sources { get; } = [];

        public Dictionary<string, T> Things => _things.Value;
    }
}
