namespace Tindra.Engine;

/// <summary>Remembers the function that made a tree. Copying a tree means running it again, so every copy has parts, lists and closures of its own.</summary>
public sealed class Maker
{
    [ThreadStatic]
    private static List<Component>? _building;
    private readonly Func<SceneObject> _make;
    private int _parts;

    private Maker(Func<SceneObject> make) => _make = make;

    public static SceneObject Of(Func<SceneObject> make)
    {
        var maker = new Maker(make);
        var made = maker.Build(out var parts);
        maker._parts = parts.Count;
        made.MadeBy = maker;
        return made;
    }

    public static T Of<T>(Func<T> make) where T : Component
    {
        T? part = null;
        Of(() => (part = make()).Object);
        return part!;
    }

    /// <summary>Parts are numbered while a function runs: the same number is the same part in every copy, wherever it was moved since.</summary>
    internal static int Number(Component part)
    {
        if (_building is null)
        {
            return -1;
        }

        _building.Add(part);
        return _building.Count - 1;
    }

    internal SceneObject Copy(SceneObject from, SceneObject? parent, out List<Component> parts)
    {
        var copy = Build(out parts);
        if (parts.Count != _parts)
        {
            throw new InvalidOperationException($"{from.Path}: its function made {_parts} parts first and {parts.Count} now");
        }

        copy.MadeBy = this;
        copy.Active = from.Active;
        if (parent is null)
        {
            Host.Current.Scenes.Add(copy);
        }
        else
        {
            copy.SetParent(parent);
        }

        return copy;
    }

    private SceneObject Build(out List<Component> parts)
    {
        var outer = _building;
        _building = parts = new List<Component>(_parts);
        try
        {
            return _make();
        }
        finally
        {
            _building = outer;
        }
    }
}

public static class Copies
{
    /// <summary>Runs the template's function again. The copy is at the top of the active scene, or below a parent; its hooks have run when this returns.</summary>
    public static SceneObject Copy(this SceneObject template, SceneObject? parent = null) => MakerOf(template).Copy(template, parent, out _);

    /// <summary>A component in, the same component of the copy out.</summary>
    public static T Copy<T>(this T template, SceneObject? parent = null) where T : Component
    {
        var root = template.Object;
        while (root.MadeBy is null && root.Parent is not null)
        {
            root = root.Parent;
        }

        MakerOf(root).Copy(root, parent, out var parts);
        return (T)parts[template.BuildIndex];
    }

    private static Maker MakerOf(SceneObject template) =>
        template.MadeBy ?? throw new InvalidOperationException($"{template.Path} was made by no template function and cannot be copied");
}
