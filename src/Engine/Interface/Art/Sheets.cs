using System.Collections.Concurrent;
using System.Reflection;

namespace Tindra.Engine;

/// <summary>Marks a static function that gives the sprites of a sheet: <c>IEnumerable&lt;Sprite&gt;</c> without arguments, or <c>Sprite?</c> for a name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SpritesAttribute(string sheet) : Attribute
{
    public string Sheet => sheet;
}

/// <summary>Sprites by sheet and name, whatever the case of the letters.</summary>
public sealed class Sheets
{
    private static readonly ConcurrentDictionary<Assembly, Catalogue> Catalogues = new();
    private readonly List<Catalogue> _catalogues = [];
    private readonly HashSet<string> _missed = new(StringComparer.OrdinalIgnoreCase);

    internal Sheets(IEnumerable<Assembly> content)
    {
        foreach (var assembly in content)
        {
            _catalogues.Add(Catalogues.GetOrAdd(assembly, static found => new Catalogue(found)));
        }
    }

    public IEnumerable<string> Names => _catalogues.SelectMany(catalogue => catalogue.Fixed.Keys.Concat(catalogue.Open.Keys)).Distinct(StringComparer.OrdinalIgnoreCase);

    /// <summary>Missing gives null, and one line in the log.</summary>
    public Sprite? Find(string sheet, string name)
    {
        foreach (var catalogue in _catalogues)
        {
            if (catalogue.Fixed.TryGetValue(sheet, out var sprites) && sprites.Value.TryGetValue(name, out var found))
            {
                return found;
            }

            if (catalogue.Open.TryGetValue(sheet, out var find) && find(name) is { } made)
            {
                return made;
            }
        }

        if (_missed.Add($"{sheet}/{name}"))
        {
            Log.Warn($"There is no sprite {name} in the sheet {sheet}");
        }

        return null;
    }

    /// <summary>All sprites of a sheet that have fixed names.</summary>
    public IEnumerable<Sprite> All(string sheet) =>
        _catalogues.SelectMany(catalogue => catalogue.Fixed.TryGetValue(sheet, out var sprites) ? sprites.Value.Values : Enumerable.Empty<Sprite>());

    private sealed class Catalogue
    {
        public readonly Dictionary<string, Lazy<Dictionary<string, Sprite>>> Fixed = new(StringComparer.OrdinalIgnoreCase);
        public readonly Dictionary<string, Func<string, Sprite?>> Open = new(StringComparer.OrdinalIgnoreCase);

        public Catalogue(Assembly content)
        {
            const BindingFlags all = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            var made = new Dictionary<string, List<Func<IEnumerable<Sprite>>>>(StringComparer.OrdinalIgnoreCase);
            foreach (var method in content.GetTypes().SelectMany(type => type.GetMethods(all)))
            {
                foreach (var mark in method.GetCustomAttributes<SpritesAttribute>())
                {
                    if (method.GetParameters().Length > 0)
                    {
                        Open.Add(mark.Sheet, method.CreateDelegate<Func<string, Sprite?>>());
                        continue;
                    }

                    if (!made.TryGetValue(mark.Sheet, out var functions))
                    {
                        made[mark.Sheet] = functions = [];
                    }

                    functions.Add(method.CreateDelegate<Func<IEnumerable<Sprite>>>());
                }
            }

            foreach (var (sheet, functions) in made)
            {
                Fixed[sheet] = new(() => functions.SelectMany(function => function()).ToDictionary(sprite => sprite.Name, StringComparer.OrdinalIgnoreCase));
            }
        }
    }
}
