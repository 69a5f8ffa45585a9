using System.Collections.Concurrent;
using Tindra.Content.Island;

namespace Tindra.Content.Models;

/// <summary>A picture of a model, by the sheet and name that the tables give it.</summary>
/// <param name="Height">0: as high as wide.</param>
public sealed record Photo(string Sheet, string Name, Func<SceneObject> Model, Shot Shot, int Size = 256, int Height = 0);

/// <summary>
/// Photos of travelers, things to wear, places and pieces of the island. They are taken with `tools/Photos` and kept as files, so that lists open at once.
/// Take them anew after changing a model.
/// </summary>
public static class PictureBook
{
    private static readonly ConcurrentDictionary<string, Sprite?> Kept = new(StringComparer.OrdinalIgnoreCase);

    public static IEnumerable<Photo> All =>
    [
        .. Cast.All.Values.Select(static look => new Photo("traveler", look.Name, () => Bust(look), Face(look))),
        .. Wardrobe.Names.Select(static name => new Photo("accessory", name, () => Thing(name), new Shot { Pitch = 18 }, 160)),
        .. Dioramas.All.Select(static area => new Photo("area", $"Area_{area.Id:00}", area.Build, area.Shot, 288)),
        .. HelpScenes.All.Select(static page => new Photo("Guide", $"Guide_{page.Id:00}", page.Build, page.Shot, 852, 477)),
        .. Pieces.All.Select(static piece => new Photo("deco", piece.Name, () => Piece(piece), new Shot { Pitch = 24 })),
        .. SmallLands.All.Select(static land => new Photo("deco", land.Name, () => Land(land.Build), new Shot { Pitch = 24 })),
    ];

    [Sprites("traveler")]
    private static Sprite? Traveler(string name) => Find("traveler", name);

    [Sprites("accessory")]
    private static Sprite? Accessory(string name) => Find("accessory", name);

    [Sprites("area")]
    private static Sprite? Area(string name) => Find("area", name);

    [Sprites("Guide")]
    private static Sprite? Guide(string name) => Find("Guide", name);

    [Sprites("deco")]
    private static Sprite? Deco(string name) => Find("deco", name);

    private static Sprite? Find(string sheet, string name) => Kept.GetOrAdd($"{sheet}/{name}", static key =>
    {
        // Names come from tables: a plain file name and nothing else.
        var file = Path.Combine(AppContext.BaseDirectory, "Pictures", Path.GetDirectoryName(key)!, Path.GetFileName(key) + ".webp");
        return File.Exists(file) ? Sprite.FromFile(Path.GetFileName(key), File.ReadAllBytes(file)) : null;
    });

    private static SceneObject Bust(TravelerLook look)
    {
        // Hands are not in the picture, and a pole would cross the face.
        var bare = look with { Own = [.. look.Own.Where(static thing => thing.Socket is not (Socket.LeftHand or Socket.RightHand))] };
        var body = TravelerModels.Show(bare, Stance.Stand, detail: 1);
        body.LocalEuler = new(0, 166, 0);
        return new SceneObject(look.Name).Add(body);
    }

    private static Shot Face(TravelerLook look)
    {
        // Heads are of one size on all pictures; only long ears and high hats make them smaller.
        var top = MathF.Min(TravelerModels.Mesh(look, 1).Bounds.Max.Y / look.Tall, 2.5f);
        var reach = Math.Clamp((top - 0.78f) / 2 * 1.05f, 0.74f, 0.9f) * look.Tall;
        return new Shot { Pitch = 8, Reach = reach, LookAt = (top + 0.04f) * look.Tall - reach };
    }

    private static SceneObject Thing(string name)
    {
        var thing = TravelerModels.Thing(name, detail: 1);
        // Bags are seen from behind, everything else from ahead.
        thing.LocalEuler = new(0, Wardrobe.Find(name).Socket == Socket.Back ? 30 : 208, 0);
        return new SceneObject(name).Add(thing);
    }

    private static SceneObject Piece(Piece piece)
    {
        var shown = Pieces.Show(piece, detail: 1);
        shown.LocalEuler = new(0, 208, 0);
        return new SceneObject(piece.Name).Add(shown);
    }

    private static SceneObject Land(Action<MeshBuilder> build) =>
        new SceneObject("Picture").Add(new SceneObject("Land", new MeshModel(PlaceBuilder.Prop(build, detail: 1))) { LocalEuler = new(0, 208, 0) });
}
