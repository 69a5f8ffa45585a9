/*
 * Sets props, pieces or travelers out in rows of four, with a meadow below and a camera that fits
 * them all in. Each template turns its list into scene objects and passes them to Shelf with a
 * spacing. Shelf places them, counts them on the way, and works out the size of the meadow and the
 * distance of the camera from that count, so a longer list needs no other change.
 */
using Tindra.Content.Island;
using Tindra.Content.Models;

namespace Tindra.Content.Gallery;

/// <summary>All models of a kind side by side, by any hour: whoever makes a new one looks at it here first.</summary>
public static class Shelves
{
    /// <summary>
    /// The order here is the order on the shelf, four to a row. The name becomes that of the scene
    /// object, and the action draws the model into the builder it is given; a lambda is needed only
    /// where a model takes more than the builder, such as colors.
    /// </summary>
    private static readonly (string Name, Action<MeshBuilder> Build)[] Props =
    [
        ("Ridge tent", mesh => Camp.RidgeTent(mesh, 0xF08E78)), ("Round tent", mesh => Camp.RoundTent(mesh, 0x7FB9C9, 0xFFD25E)), ("Camp fire", mesh => Camp.CampFire(mesh)), ("Lamp post", Lights.LampPost),
        ("Tall lamp", mesh => Lights.TallLamp(mesh, 0xF08E78)), ("Signpost", mesh => Camp.SignPost(mesh, 0x8FC7CB, 0xF3A08F, 0xFFD872)), ("Bench", mesh => Furniture.Bench(mesh, 0x9FCFB0)),
        ("Tea table", mesh => Furniture.TeaTable(mesh, 0xF6C1C6)), ("Mailbox", mesh => Furniture.MailBox(mesh, 0xE9786B)), ("Gift", mesh => Play.GiftBox(mesh, 0x8FC7CB, 0xF08E78)),
        ("Flower bed", mesh => Garden.FlowerBed(mesh, 0xFFB3C0, 0xFFFFFF, 0xFFDD80)), ("Pond", mesh => Garden.Pond(mesh, 1.12f, 0.86f)), ("Well", mesh => Garden.Well(mesh, 0xE58C72)), ("Beehive", Garden.BeeHive),
        ("Barrow", mesh => Garden.Barrow(mesh, 0x8FC7CB)), ("Swing", mesh => Play.Swing(mesh, 0x8FC7A5)), ("Slide", mesh => Play.Slide(mesh, 0x7FB9C9)), ("Trampoline", mesh => Play.Trampoline(mesh, 0xFFD25E)),
        ("Hammock", mesh => Play.Hammock(mesh, 0xF08E78)), ("Telescope", mesh => Play.Telescope(mesh, 0x7A93C4)), ("Easel", Play.Easel), ("Oven", Bakery.Oven), ("Bun rack", Bakery.BunRack), ("Flour sack", Bakery.FlourSack),
        ("Wheat", mesh => Bakery.Wheat(mesh, 9)), ("Engine", mesh => Buildings.Engine(mesh, 0xE9786B, 0x5F7FB0)), ("Wagon", mesh => Buildings.Wagon(mesh, 0xF5CB74, 0x5F7FB0)), ("Boat", mesh => Shore.Boat(mesh, 0x5FA3B5)),
        ("Snow bear", SnowThings.SnowBear), ("Sledge", mesh => SnowThings.Sledge(mesh, 0xE9786B)), ("Ice lantern", SnowThings.IceLantern), ("Mushroom", mesh => Woods.Mushroom(mesh, 0xB79BDB)), ("Stump", Woods.Stump),
        ("Blossom tree", mesh => Plants.RoundTree(mesh, 0xF8BBC6)), ("Pine", mesh => Plants.Pine(mesh, 0x6DB592)), ("Berry bush", mesh => Plants.Bush(mesh, 0x9FD27F, 0xF2788A)),
    ];

    [Template("gallery/props")]
    public static SceneObject AllProps() => Shelf(4, 4.8f, Props.Select(static prop => new SceneObject(prop.Name, new MeshModel(PlaceBuilder.Prop(prop.Build)))));

    [Template("gallery/pieces")]
    public static SceneObject AllPieces() => Shelf(4, 4.8f, Pieces.All.Select(static piece => Pieces.Show(piece)));

    /// <summary>
    /// Travelers need less room than props, so they stand 2.9 apart instead of 4.8.
    /// </summary>
    [Template("gallery/travelers")]
    public static SceneObject AllTravelers() => Shelf(4, 2.9f, Cast.All.Values.Select(static look => TravelerModels.Show(look, Stance.Hold)));

    /// <summary>Rows on a meadow, seen from as far as needed.</summary>
    private static SceneObject Shelf(int columns, float step, IEnumerable<SceneObject> models)
    {
        const float pitch = 36, fieldOfView = 20;
        var deep = step * 1.35f;
        var shelf = new SceneObject("Shelf");
        // The models come from a lazy query and are built as the loop reaches them. Counting them
        // beforehand with Count() would build all of them twice.
        var count = 0;
        foreach (var model in models)
        {
            // Columns are centered on x = 0: with four of them 4.8 apart, they stand at -7.2,
            // -2.4, 2.4 and 7.2. The integer division gives the row, so the sixth model (count 5)
            // is in row 1, one step back.
            model.LocalPosition = new((count % columns - (columns - 1) / 2f) * step, 0, -count / columns * deep);
            model.LocalEuler = new(0, 180 + 22, 0);
            shelf.Add(model);
            count++;
        }

        // Adding columns - 1 rounds up to whole rows: 36 props give 39 / 4 = 9 rows, and a depth
        // of 9 * 6.48 = 58.32.
        var (width, depth) = (columns * step, (count + columns - 1) / columns * deep);
        var meadow = new SceneObject("Meadow", new MeshModel(PlaceBuilder.Prop(mesh =>
        {
            using var _ = mesh.Stretch(width * 0.78f, 1, depth * 0.72f);
            mesh.Turned(40, true, 0, new(1.02f, -0.2f, 0x86C48A), new(1, 0, 0xB4DC86), new(0, 0.001f, 0xA5D68C));
        })) { ShadesGround = true }) { LocalPosition = new(0, -0.02f, -depth / 2 + deep / 2) };
        // So far away that all columns and rows fit into the picture.
        var away = MathF.Max(width * 0.56f * 1280 / 720, depth * 0.36f) / MathF.Tan(fieldOfView / 2 * MathF.PI / 180);
        // Aims at the middle of the rows, one unit up; the sine turns the distance into a height.
        // For the 36 props the depth decides: 58.32 * 0.36 / tan 10° is about 119 away, and so
        // about 70 up.
        var lens = Lens.Above(new(0, 1, (deep - depth) / 2), away * MathF.Sin(pitch * MathF.PI / 180), pitch, fieldOfView, 720 / 1280f);
        var camera = new SceneObject("Camera", new Camera { FieldOfView = fieldOfView }) { Tag = Camera.MainTag, LocalPosition = lens.Eye, LocalRotation = lens.Rotation };
        return new SceneObject("Gallery").Add(shelf, meadow, camera);
    }
}
