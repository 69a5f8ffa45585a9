/*
 * Turns lists of names into templates of accessories, one list for each place on the body. A name
 * is at once the template's key, the key of its mesh in Things and what Wardrobe.Find looks for,
 * so it has to be the same in all three.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Travelers;

/// <summary>What travelers wear, as it hangs on them. The models stand in the wardrobe.</summary>
internal static class Wear
{
    [Templates("Prefabs/Accessory/")]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
    [
        .. Worn(AttachPivotType.Head, "Beret", "Bow", "Acorn", "Knit", "Bake", "Straw", "Trail", "Drip", "Pan", "Bloom", "Hush", "Glow"),
        .. Worn(AttachPivotType.Eye, "Round", "Doze", "Shade", "Dive", "Mono", "Prism"),
        .. Worn(AttachPivotType.Back, "Roll", "Case", "Pack", "Kite", "Cape", "Wings", "Strum", "Swirl"),
        .. Worn(AttachPivotType.Custom1, "Can", "Cup", "Lens", "Posy", "Broom", "Net"),
        .. Worn(AttachPivotType.Neck, "Scarf", "Leaf", "Tie", "Chime", "Ruff", "Key", "Click", "Medal", "Wick"),
    ];

    /// <summary>
    /// Nothing is built here: Thing runs only when a template's function is called.
    /// </summary>
    private static IEnumerable<(string, Func<SceneObject>)> Worn(AttachPivotType pivot, params string[] names) =>
        names.Select<string, (string, Func<SceneObject>)>(name => (name, () => Thing(name, pivot)));

    private static SceneObject Thing(string name, AttachPivotType pivot)
    {
        // Things keeps the mesh by name alone, without the pivot, so two different models must not
        // share a name across the lists.
        var model = new MeshModel(Things.Mesh(name, Wardrobe.Find(name)));
        var part = pivot == AttachPivotType.Custom1 ? new ActionAccessoryPart() : new AccessoryPart();
        // Too small to be seen on the coarsest body.
        (part.pivot, part.rendererLODs) = (pivot, [model, model, null]);
        return new SceneObject(name, part, model);
    }
}
