namespace Tindra.Engine;

/// <summary>Look-ups, always in hierarchy order. A type may be a component's class or an interface.</summary>
public sealed partial class SceneObject
{
    public T? Get<T>() where T : class
    {
        foreach (var part in Parts)
        {
            if (part is T found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>On this object or one above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var one = this; one is not null; one = one.Parent)
        {
            if (one.Get<T>() is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>It is that object, or stands somewhere below it.</summary>
    public bool IsPartOf(SceneObject? whole)
    {
        var one = this;
        while (one is not null && one != whole)
        {
            one = one.Parent;
        }

        return one is not null;
    }

    /// <summary>On this object or one below it.</summary>
    public T? GetBelow<T>(bool withInactive = true) where T : class
    {
        if (!withInactive && !_active)
        {
            return null;
        }

        if (Get<T>() is { } own)
        {
            return own;
        }

        foreach (var kid in Kids)
        {
            if (kid.GetBelow<T>(withInactive) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>All of a kind on this object and below it.</summary>
    public List<T> AllBelow<T>(bool withInactive = true) where T : class
    {
        var found = new List<T>();
        AllBelow(found, withInactive);
        return found;
    }

    public void AllBelow<T>(List<T> found, bool withInactive = true) where T : class
    {
        if (!withInactive && !_active)
        {
            return;
        }

        foreach (var part in Parts)
        {
            if (part is T one)
            {
                found.Add(one);
            }
        }

        foreach (var kid in Kids)
        {
            kid.AllBelow(found, withInactive);
        }
    }

    /// <summary>The first descendant of that name, depth first.</summary>
    public SceneObject? FindBelow(string name, bool withInactive = true)
    {
        foreach (var kid in Kids)
        {
            if (withInactive || kid._active)
            {
                if ((kid.Name == name ? kid : kid.FindBelow(name, withInactive)) is { } found)
                {
                    return found;
                }
            }
        }

        return null;
    }

    /// <summary>This object or the first descendant with that tag.</summary>
    public SceneObject? FindTagged(string tag, bool withInactive = true)
    {
        if (!withInactive && !_active)
        {
            return null;
        }

        if (_tag == tag)
        {
            return this;
        }

        foreach (var kid in Kids)
        {
            if (kid.FindTagged(tag, withInactive) is { } found)
            {
                return found;
            }
        }

        return null;
    }
}
