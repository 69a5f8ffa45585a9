using Tindra.Content.Models;

namespace Tindra.Content.Travelers;

/// <summary>What travelers hold while they do something. One template serves them all, from a pool.</summary>
public static class Tools
{
    private const string Folder = "Prefabs/Tool/";

    [Template(Folder + "Can")]
    public static SceneObject Can() => Tool("Can", HandThings.WateringCan(0x86C5C9));

    [Template(Folder + "Rod")]
    public static SceneObject Rod() => Tool("Rod", HandThings.FishingRod());

    [Template(Folder + "Cup")]
    public static SceneObject Cup() => Tool("Cup", HandThings.TeaCup(0xFFFFFF));

    [Template(Folder + "Ladle")]
    public static SceneObject Ladle() => Tool("Ladle", HandThings.Ladle());

    [Template(Folder + "Broom")]
    public static SceneObject Broom() => Tool("Broom", HandThings.Broom());

    [Template(Folder + "Net")]
    public static SceneObject Net() => Tool("Net", HandThings.Net(0xF2C464));

    [Template(Folder + "Lens")]
    public static SceneObject Lens() => Tool("Lens", HandThings.SpyGlass());

    [Template(Folder + "Pole")]
    public static SceneObject Pole() => Tool("Pole", HandThings.LampPole());

    [Template(Folder + "Posy")]
    public static SceneObject Posy() => Tool("Posy", HandThings.Bouquet(0xFFB3C0, 0xFFFFFF, 0xFFDD80));

    [Template(Folder + "Spade")]
    public static SceneObject Spade() => Tool("Spade", HandThings.Spade());

    [Template(Folder + "Bun")]
    public static SceneObject Bun() => Tool("Bun", HandThings.Bun());

    [Template(Folder + "Guitar")]
    public static SceneObject Guitar() => Tool("Guitar", HandThings.Guitar(0xDFA061));

    [Template(Folder + "Umbrella")]
    public static SceneObject Umbrella() => Tool("Umbrella", HandThings.Umbrella(0xF08E78, 0xFFF3DC));

    /// <summary>Nothing where no content is loaded.</summary>
    internal static AttachPart? Find(string name) => Assets.Load<AttachPart>(Folder + name);

    private static SceneObject Tool(string name, Worn thing) =>
        new(name, new AttachPart { pivot = AttachPivotType.RightHand }, new MeshModel(Things.Mesh("Tool " + name, thing)));
}
