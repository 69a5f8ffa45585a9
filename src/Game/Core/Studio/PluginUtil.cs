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

    public static void InitLocalTransform(SceneObject t) => t.ResetPlacement();

    public static void AttachTransform(SceneObject origin, SceneObject? parent)
    {
        origin.SetParent(parent);
        origin.ResetPlacement();
    }

    /// <summary>As large as in its template, whatever the scale of the parent.</summary>
    public static void AttachTransformSetWorldScaleInit(SceneObject origin, SceneObject? parent)
    {
        origin.SetParent(null, keepWorld: true);
        origin.LocalScale = Vector3.One;
        origin.SetParent(parent, keepWorld: true);
    }

    public static void AttachRectTransform(Rect origin, Rect parent)
    {
        origin.Object.SetParent(parent.Object);
        InitRectTransform(origin);
    }

    /// <summary>Onto its anchors, at full size and upright.</summary>
    public static void InitRectTransform(Rect t)
    {
        t.Object.ResetPlacement();
        t.AnchoredPosition = default;
    }

    public static void SetLayerMaskChild(SceneObject obj, string layer) => obj.SetLayer(Layers.Find(layer), withChildren: true);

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
}
