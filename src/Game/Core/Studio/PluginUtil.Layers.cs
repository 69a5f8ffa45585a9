/*
 * Tests layer numbers against bit masks, builds masks from names, and moves whole trees or only
 * the objects on one layer.
 */
namespace Brambleworks;

/// <summary>Layers, by number or by name.</summary>
public static partial class PluginUtil
{
    /// <summary>
    /// The shift binds before the &amp;, so layer 3 tests bit value 8; shift counts wrap at 32, so
    /// 32 tests layer 0.
    /// </summary>
    public static bool CheckLayerInLayerMask(int layer, int mask) => (mask & 1 << layer) != 0;

    public static void ChangeLayer(SceneObject obj, int layer, bool withChilds) => obj.SetLayer(layer, withChilds);

    public static void SetLayerRecursive(SceneObject obj, int layer) => obj.SetLayer(layer, withChildren: true);

    /// <summary>Moves only those that are on one layer to another.</summary>
    public static void SetLayerRecursive(SceneObject obj, int targetLayer, int destLayer)
    {
        if (obj.Layer == targetLayer)
        {
            obj.Layer = destLayer;
        }

        // Runs even when the parent did not match, so matches deeper in the tree are still moved.
        foreach (var child in obj.Children)
        {
            SetLayerRecursive(child, targetLayer, destLayer);
        }
    }

    /// <summary>Empty names are left out.</summary>
    public static int GetLayerMask(string l1, string l2 = "", string l3 = "", string l4 = "", string l5 = "") => Layers.Mask(l1, l2, l3, l4, l5);

    public static void SetLayerMaskChild(SceneObject obj, string layer) => obj.SetLayer(Layers.Find(layer), withChildren: true);
}
