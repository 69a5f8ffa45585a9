using Tindra.Content.Models;

namespace Tindra.Content.Travelers;

/// <summary>What travelers wear, as it hangs on them. The models stand in the wardrobe.</summary>
internal static class Wear
{
    private const string Folder = "Prefabs/Accessory/";

    [Template(Folder + "Beret")]
    private static SceneObject Beret() => Thing("Beret", AttachPivotType.Head);

    [Template(Folder + "Bow")]
    private static SceneObject Bow() => Thing("Bow", AttachPivotType.Head);

    [Template(Folder + "Acorn")]
    private static SceneObject Acorn() => Thing("Acorn", AttachPivotType.Head);

    [Template(Folder + "Knit")]
    private static SceneObject Knit() => Thing("Knit", AttachPivotType.Head);

    [Template(Folder + "Bake")]
    private static SceneObject Bake() => Thing("Bake", AttachPivotType.Head);

    [Template(Folder + "Straw")]
    private static SceneObject Straw() => Thing("Straw", AttachPivotType.Head);

    [Template(Folder + "Trail")]
    private static SceneObject Trail() => Thing("Trail", AttachPivotType.Head);

    [Template(Folder + "Drip")]
    private static SceneObject Drip() => Thing("Drip", AttachPivotType.Head);

    [Template(Folder + "Pan")]
    private static SceneObject Pan() => Thing("Pan", AttachPivotType.Head);

    [Template(Folder + "Bloom")]
    private static SceneObject Bloom() => Thing("Bloom", AttachPivotType.Head);

    [Template(Folder + "Hush")]
    private static SceneObject Hush() => Thing("Hush", AttachPivotType.Head);

    [Template(Folder + "Glow")]
    private static SceneObject Glow() => Thing("Glow", AttachPivotType.Head);

    [Template(Folder + "Round")]
    private static SceneObject Round() => Thing("Round", AttachPivotType.Eye);

    [Template(Folder + "Doze")]
    private static SceneObject Doze() => Thing("Doze", AttachPivotType.Eye);

    [Template(Folder + "Shade")]
    private static SceneObject Shade() => Thing("Shade", AttachPivotType.Eye);

    [Template(Folder + "Dive")]
    private static SceneObject Dive() => Thing("Dive", AttachPivotType.Eye);

    [Template(Folder + "Mono")]
    private static SceneObject Mono() => Thing("Mono", AttachPivotType.Eye);

    [Template(Folder + "Prism")]
    private static SceneObject Prism() => Thing("Prism", AttachPivotType.Eye);

    [Template(Folder + "Roll")]
    private static SceneObject Roll() => Thing("Roll", AttachPivotType.Back);

    [Template(Folder + "Case")]
    private static SceneObject Case() => Thing("Case", AttachPivotType.Back);

    [Template(Folder + "Pack")]
    private static SceneObject Pack() => Thing("Pack", AttachPivotType.Back);

    [Template(Folder + "Kite")]
    private static SceneObject Kite() => Thing("Kite", AttachPivotType.Back);

    [Template(Folder + "Cape")]
    private static SceneObject Cape() => Thing("Cape", AttachPivotType.Back);

    [Template(Folder + "Wings")]
    private static SceneObject Wings() => Thing("Wings", AttachPivotType.Back);

    [Template(Folder + "Strum")]
    private static SceneObject Strum() => Thing("Strum", AttachPivotType.Back);

    [Template(Folder + "Swirl")]
    private static SceneObject Swirl() => Thing("Swirl", AttachPivotType.Back);

    [Template(Folder + "Can")]
    private static SceneObject Can() => Thing("Can", AttachPivotType.Custom1);

    [Template(Folder + "Cup")]
    private static SceneObject Cup() => Thing("Cup", AttachPivotType.Custom1);

    [Template(Folder + "Lens")]
    private static SceneObject Lens() => Thing("Lens", AttachPivotType.Custom1);

    [Template(Folder + "Posy")]
    private static SceneObject Posy() => Thing("Posy", AttachPivotType.Custom1);

    [Template(Folder + "Broom")]
    private static SceneObject Broom() => Thing("Broom", AttachPivotType.Custom1);

    [Template(Folder + "Net")]
    private static SceneObject Net() => Thing("Net", AttachPivotType.Custom1);

    [Template(Folder + "Scarf")]
    private static SceneObject Scarf() => Thing("Scarf", AttachPivotType.Neck);

    [Template(Folder + "Leaf")]
    private static SceneObject Leaf() => Thing("Leaf", AttachPivotType.Neck);

    [Template(Folder + "Tie")]
    private static SceneObject Tie() => Thing("Tie", AttachPivotType.Neck);

    [Template(Folder + "Chime")]
    private static SceneObject Chime() => Thing("Chime", AttachPivotType.Neck);

    [Template(Folder + "Ruff")]
    private static SceneObject Ruff() => Thing("Ruff", AttachPivotType.Neck);

    [Template(Folder + "Key")]
    private static SceneObject Key() => Thing("Key", AttachPivotType.Neck);

    [Template(Folder + "Click")]
    private static SceneObject Click() => Thing("Click", AttachPivotType.Neck);

    [Template(Folder + "Medal")]
    private static SceneObject Medal() => Thing("Medal", AttachPivotType.Neck);

    [Template(Folder + "Wick")]
    private static SceneObject Wick() => Thing("Wick", AttachPivotType.Neck);

    private static SceneObject Thing(string name, AttachPivotType pivot)
    {
        var model = new MeshModel(Things.Mesh(name, Wardrobe.Find(name)));
        var part = pivot == AttachPivotType.Custom1 ? new ActionAccessoryPart() : new AccessoryPart();
        // Too small to be seen on the coarsest body.
        (part.pivot, part.rendererLODs) = (pivot, [model, model, null]);
        return new SceneObject(name, part, model);
    }
}
