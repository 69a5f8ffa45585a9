/*
 * Supplies the templates for tools and the lookup for them. All pairs each name with a function
 * that builds the object, mostly through Tool; Find loads a part by the same Folder and name,
 * which is how the action states of travelers get theirs. A name is therefore a key: changed here
 * alone, it is no longer found. Meshes come from Things and are shared, while each object gets a
 * MeshModel of its own.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Travelers;

/// <summary>What travelers hold while they do something. One template serves them all, from a pool. A tool of one's own waits meanwhile.</summary>
public static class Tools
{
    private const string Folder = "Prefabs/Tool/";

    [Templates(Folder)]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
    [
        Tool("Can", HandThings.WateringCan(0x86C5C9)),
        Tool("Rod", HandThings.FishingRod()),
        Tool("Cup", HandThings.TeaCup(0xFFFFFF)),
        Tool("Ladle", HandThings.Ladle()),
        Tool("Broom", HandThings.Broom()),
        Tool("Net", HandThings.Net(0xF2C464)),
        Tool("Lens", HandThings.SpyGlass()),
        Tool("Pole", HandThings.LampPole()),
        Tool("Posy", HandThings.Bouquet(0xFFB3C0, 0xFFFFFF, 0xFFDD80)),
        Tool("Spade", HandThings.Spade()),
        Tool("Bun", HandThings.Bun()),
        Tool("Berry", HandThings.Berry()),
        Tool("Mint", HandThings.Mint()),
        Tool("Honey", HandThings.Honey()),
        Tool("Plum", HandThings.Plum()),
        Tool("Guitar", HandThings.Guitar(0xDFA061)),
        Tool("Hammer", HandThings.Hammer()),
        Tool("Ticket", HandThings.Ticket(0xF5CB74)),
        Tool("Comb", HandThings.Comb(0xF3A08F)),
        ("Sky lantern", static () => new SceneObject("Sky lantern", new FlyingAttachPart { pivot = AttachPivotType.RightHand, duration = 50, verticalSpeed = 0.62f, weight = 5 }, new MeshModel(Things.Mesh("Tool sky lantern", HandThings.SkyLantern())) { CastsShadow = false })),
        Tool("Mallet", HandThings.Mallet()),
        ("Flower crown", Crown),
        ("Seedling", Seedling),
        Tool("Umbrella", HandThings.Umbrella(0xF08E78, 0xFFF3DC, 1.05f, 0.12f)),
    ];

    /// <summary>Nobody wears flowers longer than they stay fresh.</summary>
    private static SceneObject Crown()
    {
        // One model serves both as the visible component and as the entry for the first two levels
        // of detail; the third has none.
        var model = new MeshModel(Things.Mesh("Tool crown", HandThings.FreshCrown()));
        return new SceneObject("Flower crown", new AccessoryPart { pivot = AttachPivotType.Head, overlapedParts = [AttachPivotType.Head], isInstantAccessoryPart = true, despawnTime = 60, rendererLODs = [model, model, null] }, model);
    }

    /// <summary>It stays where it was planted for some minutes, and others come to see it.</summary>
    private static SceneObject Seedling()
    {
        // Weights of 1, 2 and 1 leave about half of the flowers at full size and a quarter each at
        // 0.8 and 1.25. The scale sits on this child alone, so the spot beside it keeps its
        // distance.
        var flower = new SceneObject("Flower", new RandomScale { _randScales = [new() { scale = 0.8f, weight = 1 }, new() { scale = 1, weight = 2 }, new() { scale = 1.25f, weight = 1 }] }, new MeshModel(Things.Mesh("Tool seedling", HandThings.Seedling())));
        var look = Spots.Stand(new Vector3(0, 0, 1), 180, Likes.Flowers, Spots.Do(UpperBodyAction.Smelling, 5), Spots.Do(UpperBodyAction.Watering, 4));
        // Nobody comes to it while it is carried.
        look.Object.Active = false;
        // The spot is handed over twice: to the part, as what it plants, and through its object as
        // a child that goes along with the flower.
        return new SceneObject("Seedling", new PlantingAttachPart { pivot = AttachPivotType.RightHand, overlapedParts = [AttachPivotType.Custom1], spot = look, stays = 260 }).Add(flower, look.Object);
    }

    /// <summary>Nothing where no content is loaded.</summary>
    internal static AttachPart? Find(string name) => Assets.Load<AttachPart>(Folder + name);

    /// <summary>
    /// The prefix keeps these meshes apart from those of Wear, which uses the same cache in Things:
    /// the accessory Can and the tool Can would otherwise both get whichever mesh was made first.
    /// </summary>
    private static (string, Func<SceneObject>) Tool(string name, Worn thing) =>
        (name, () => new SceneObject(name, new AttachPart { pivot = AttachPivotType.RightHand, overlapedParts = [AttachPivotType.Custom1] }, new MeshModel(Things.Mesh("Tool " + name, thing))));
}
