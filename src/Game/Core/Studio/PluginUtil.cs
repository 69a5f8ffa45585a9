namespace Brambleworks;

/// <summary>Making, moving and removing scene objects. A reset placement is that of the parent.</summary>
public static partial class PluginUtil
{
    public static SceneObject Instantiate(SceneObject template, SceneObject? parent = null)
    {
        var made = template.Copy(parent);
        made.ResetPlacement();
        return made;
    }

    /// <summary>Nothing from nothing.</summary>
    public static T? Instantiate<T>(T? template, SceneObject? parent = null) where T : Component
    {
        var made = template?.Copy(parent);
        made?.Object.ResetPlacement();
        return made;
    }

    /// <summary>A component on an object of its own, called like its type unless a name is given.</summary>
    public static T Create<T>(string name = "", SceneObject? parent = null, bool worldPositionStays = false) where T : Component, new()
    {
        var made = new T();
        var one = Host.Current.Scenes.Add(new SceneObject(name.Length > 0 ? name : typeof(T).Name, made));
        if (parent is not null)
        {
            one.SetParent(parent, worldPositionStays);
        }

        return made;
    }

    public static void InitLocalTransform(SceneObject t) => t.ResetPlacement();

    public static void ResetLocalTransform(SceneObject t) => t.ResetPlacement();

    /// <summary>Keeps the scale.</summary>
    public static void InitPosRotLocalTransform(SceneObject t) => (t.LocalRotation, t.LocalPosition) = (Quaternion.Identity, default);

    public static void AttachTransform(SceneObject origin, SceneObject? parent)
    {
        origin.SetParent(parent);
        origin.ResetPlacement();
    }

    /// <param name="sameWithParent">Placed like the parent. Otherwise it keeps a placement: that in the world or its own.</param>
    public static void AttachTransform(SceneObject origin, SceneObject? parent, bool sameWithParent, bool worldPositionStays)
    {
        if (sameWithParent)
        {
            AttachTransform(origin, parent);
        }
        else
        {
            origin.SetParent(parent, worldPositionStays);
        }
    }

    /// <summary>As large as in its template, whatever the scale of the parent.</summary>
    public static void AttachTransformSetWorldScaleInit(SceneObject origin, SceneObject? parent)
    {
        origin.SetParent(null, keepWorld: true);
        origin.LocalScale = Vector3.One;
        origin.SetParent(parent, keepWorld: true);
    }

    public static SceneObject DestroyChild(SceneObject t)
    {
        foreach (var child in t.Children)
        {
            child.Destroy();
        }

        return t;
    }

    public static void DestroyImmediateChild(SceneObject t)
    {
        for (var i = t.Children.Count - 1; i >= 0; i--)
        {
            t.Children[i].DestroyNow();
        }
    }

    /// <summary>The bare object stays.</summary>
    public static void DestoryComponentAll(SceneObject t)
    {
        foreach (var part in t.Components.ToArray())
        {
            part.Remove();
        }
    }

    public static T[]? Clone<T>(T[]? source) => source is null ? null : [.. source];
}
