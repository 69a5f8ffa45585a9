/*
 * Holds the measures of the Hollow tree and builds its PlaceModel from them. Build lays out the
 * land, with Roots for its relief and Moss for its paint, then adds the tree, the furniture, the
 * mushrooms and the ropes. TreeLife, DoorSpots and TreePlace read the same public points and
 * helpers, which keeps spots, walks and clips on what is drawn here. Code called from Build has to
 * work with the raw measures: reading Model there would ask the Lazy for a value it is still
 * making, and throw.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>One tree, much wider than the land that carries it, and nine doors.</summary>
public static class HollowTree
{
    public const string Crown = "Crown", Bells = "Acorn bells", Basket = "Pulley basket";

    /// <summary>The middle of the trunk.</summary>
    public static readonly Vector3 Trunk = new(0, 0, 2.0f);

    public static readonly Vector3 Stage = new(-4.7f, 0, -4.3f), Drum = new(-2.0f, 0, -5.9f), Stumps = new(4.2f, 0, -4.3f), Bed = new(6.4f, 0, -0.6f), Boxes = new(-4.4f, 0, -1.5f);

    public const float StageHeight = 0.35f, DrumTurn = 150, BedTurn = 62, StumpsAway = 1.5f;

    /// <summary>Ropes lead from the outer galleries to mushrooms that are as high.</summary>
    public static readonly (int Door, Vector3 Mushroom)[] RopeWalks = [(7, new(6.5f, GalleryHeight, -2.9f)), (8, new(-6.6f, GalleryHeight, -1.9f))];

    public const float GalleryHeight = GreatTree.Gallery * PlaceBuilder.ModelScale;

    /// <summary>To the wheel and back: both ends are ground to stand on.</summary>
    public static readonly (Vector3 Here, Vector3 There)[] Ropes = [(new(-3.4f, 0, -6.6f), new(-11.7f, -1, -22.5f)), (new(-1.7f, 0, -7.0f), new(-10.1f, -1, -23.2f))];

    private static readonly Hue Lilac = 0xB79BDB;
    /// <summary>
    /// Lazy puts Build off until the first read of Model, when the static fields it needs, such as
    /// Ropes and Lilac, are set. Later reads get the same model.
    /// </summary>
    private static readonly Lazy<PlaceModel> Built = new(Build);

    public static PlaceModel Model => Built.Value;

    /// <summary>
    /// The one name for a leaf: the model's part is registered under it, NineDoors finds the leaf
    /// by it and the film moves the leaf by it.
    /// </summary>
    public static string LeafOf(int door) => $"Door {door}";

    /// <summary>In front of a door, or behind it.</summary>
    /// <param name="ahead">World units from the doorway.</param>
    public static Vector3 At(int door, float ahead) => Trunk + GreatTree.At(GreatTree.Doors[door], ahead / PlaceBuilder.ModelScale) * PlaceBuilder.ModelScale;

    /// <summary>From a gallery to its mushroom.</summary>
    public static Vector3[] RopeWalk(int door, Vector3 mushroom) => Ways.Hanging(At(door, 1.15f) + new Vector3(0, 0.02f, 0), mushroom + new Vector3(0, 0.02f, 0), 0.5f, 8);

    private static PlaceModel Build()
    {
        var land = new Land(Outlines.Oval(16, 16, seed: 11, wave: 0.45f), 11, new LandColors(0x8FC48A, 0xB4DC96, 0x62A98E, 0x94684F, 0x8A6A5A)) { Relief = Roots, Paint = Moss };
        var place = new PlaceBuilder(land, 11);
        TheTree(place);
        Company(place);
        Mushrooms(place);
        using (place.Wide())
        {
            foreach (var (here, there) in Ropes)
            {
                // The rides in TreeLife take their points from TeaGarden.Rope with these same
                // ends, so travelers walk on the rope as it is drawn. The points go through
                // PlaceBuilder.Model before they reach the mesh.
                Ways.Rope(place.Mesh, Array.ConvertAll(TeaGarden.Rope(here, there), PlaceBuilder.Model));
            }

            foreach (var (door, mushroom) in RopeWalks)
            {
                // Sixteen bands along the rope, in two colors by turns: t = 0.03 falls in band 0,
                // t = 0.07 in band 1. DoorSpots.Up walks the same RopeWalk points.
                place.Mesh.Tube(5, Array.ConvertAll(RopeWalk(door, mushroom), PlaceBuilder.Model), static _ => 0.032f, static t => (int)(t * 16) % 2 == 0 ? 0xDDB389 : 0xF3E0BE, smooth: false);
            }
        }

        place.Hedge(9, [0x7DBF98, 0x8CCB8C], 0xF2788A);
        place.Meadow(75, Lilac.Lighter(0.25f), 0xFFFFFF, 0xFFE08A);
        return place.Build();
    }

    /// <summary>Roots run under the grass; between them it is level.</summary>
    private static float Roots(float x, float z)
    {
        var away = new Vector2(x - Trunk.X, z - Trunk.Z).Length();
        // Up to seven ridges around the trunk, at most 0.22 high; Max cuts the hollows between
        // them to level. The factor 7 is whole, so the sine meets itself where Atan2 jumps from pi
        // to -pi; a fraction would leave a seam. SmoothStep keeps the ground level within 6.6 of
        // the middle and gives the ridges full height from 8.2.
        return 0.22f * MathF.Max(0, MathF.Sin(MathF.Atan2(z - Trunk.Z, x - Trunk.X) * 7 + 0.6f)) * Land.SmoothStep(6.6f, 8.2f, away);
    }

    private static Hue? Moss(Vector3 point)
    {
        // Worn where everybody comes out.
        var away = new Vector2(point.X - Trunk.X, point.Z - Trunk.Z).Length() + 0.35f * MathF.Sin(point.X * 2.1f) * MathF.Cos(point.Z * 1.7f);
        // The worn color is whole up to 4.1, half mixed at 4.55 and gone at 5.0, where null takes
        // over. The sine and cosine term in away shifts that edge by up to 0.35, so it is no plain
        // circle.
        return away < 5.0f && point.Z < 4 ? ((Hue)0xD9BE93).Mix(0xA7CF92, Land.SmoothStep(4.1f, 5.0f, away)) : null;
    }

    private static void TheTree(PlaceBuilder place)
    {
        place.Put(Trunk.X, Trunk.Z, GreatTree.Build, room: 4.3f, blocks: false);
        place.Close(Trunk.X, Trunk.Z, 3.45f);
        // It is hollow. The way out at the back is for whoever changes their mind inside.
        place.Floor(static (x, z) => new Vector2(x - Trunk.X, z - Trunk.Z).Length() < 1.9f || MathF.Abs(x) < 0.6f && z > Trunk.Z && z < Trunk.Z + 3.9f ? 0 : null);
        for (var door = 0; door < GreatTree.Doors.Length; door++)
        {
            var one = GreatTree.Doors[door];
            // NineDoors turns the leaf about its own origin, so the part is set at one side of the
            // doorway: Width along the door's own X axis, after the door's turn. With its origin
            // in the middle it would spin in the frame.
            var hinge = At(door, 0.14f) + Vector3.Transform(new Vector3(-one.Width, 0, 0), Turn.Euler(0, one.Turn, 0));
            place.Part(LeafOf(door), hinge.X, hinge.Z, mesh => GreatTree.DoorLeaf(mesh, one), one.Turn, room: 0, lift: hinge.Y + 0.06f, shades: false);
        }

        place.Part(Crown, Trunk.X, Trunk.Z, GreatTree.Crown, room: 0, lift: 6.9f);
        place.Part(Bells, 2.9f, -0.6f, GreatTree.AcornBells, 180, 1.15f, room: 0, lift: 6.4f, shades: false);
        place.Light(Trunk.X, Trunk.Z - GreatTree.Thick(GreatTree.Hollow) * PlaceBuilder.ModelScale - 0.06f, GreatTree.Hollow * PlaceBuilder.ModelScale, 12, static mesh =>
            mesh.Blob(new(0.23f, 0.28f, 0.12f), static d => ((Hue)0xFFD98A).Lighter(0.45f - 0.35f * MathF.Abs(d.Y)), null, 14));
    }

    private static void Company(PlaceBuilder place)
    {
        place.Put(Stage.X, Stage.Z, GreatTree.Stage, room: 2.1f, blocks: false);
        place.Floor(static (x, z) => Vector2.Distance(new(x, z), new(Stage.X, Stage.Z)) < 1.62f ? StageHeight : null);
        place.Put(Drum.X, Drum.Z, GreatTree.DrumLog, DrumTurn, 1.1f, room: 1);
        for (var stump = 0; stump < 4; stump++)
        {
            var at = StumpAt(stump);
            place.Put(at.X, at.Z, Woods.Stump, stump * 50, 0.95f, room: 0.5f);
        }

        place.Keep(Stumps.X, Stumps.Z, 2.2f);
        place.Put(Bed.X, Bed.Z, GreatTree.LeafBed, BedTurn, 1.2f, room: 1.4f, blocks: false);
        place.Close(Bed.X, Bed.Z, 1.05f);
        place.Put(Boxes.X, Boxes.Z, GreatTree.LetterBoxes, 172, 1.05f, room: 0.8f);
        place.Keeper("Tapp", Boxes.X, Boxes.Z, 178, Keepers.Woodpecker, Keepers.WoodpeckerHead, new(0, 0.32f, 0.02f), 1.4f, lift: 2.31f);
        // TreeLife repeats the place and turn of this bench and the next as plain numbers, so a
        // move has to be made there too.
        place.Put(-6.4f, 0.9f, static mesh => Furniture.Bench(mesh, Lilac), 118, 0.95f, room: 1);
        place.Put(1.6f, -6.6f, static mesh => Furniture.Bench(mesh, Lilac), 352, 0.95f, room: 1);
    }

    /// <summary>Four in a ring.</summary>
    public static Vector3 StumpAt(int stump)
    {
        // The angles are 35, 125, 215 and 305. For stump 0, sine 0.574 and cosine 0.819 times 1.5
        // give an offset of 0.86 and 1.23, so it stands at X 5.06, Z -3.07.
        var (sin, cos) = MathF.SinCos((stump * 90 + 35) * MathF.PI / 180);
        return Stumps + new Vector3(sin, 0, cos) * StumpsAway;
    }

    private static void Mushrooms(PlaceBuilder place)
    {
        // These are built to GreatTree.Gallery, the measure GalleryHeight is scaled from, so the
        // caps and the far ends of the ropes change height together.
        foreach (var (_, mushroom) in RopeWalks)
        {
            place.Put(mushroom.X, mushroom.Z, static mesh => GreatTree.TallMushroom(mesh, GreatTree.Gallery, Lilac), mushroom.X * 30, room: 0.9f);
        }

        foreach (var (x, z, size, cap) in ((float, float, float, Hue)[])[
            (7.1f, -1.9f, 1.5f, 0xC9B7F0), (5.7f, -2.2f, 1.1f, Lilac), (-7.0f, -0.7f, 1.5f, 0xC9B7F0), (-7.2f, -2.6f, 1.05f, Lilac), (6.2f, 2.6f, 1.4f, Lilac), (-5.6f, 4.2f, 1.5f, 0xC9B7F0), (3.1f, -7.0f, 0.7f, Lilac), (-6.4f, -4.0f, 0.7f, Lilac)])
        {
            place.Put(x, z, mesh =>
            {
                Woods.Mushroom(mesh, cap);
                mesh.Glow = 0.8f;
                mesh.Ball(new(0.09f, 0.335f, -0.05f), 0.024f, 0xF3E0FF, 6);
                mesh.Ball(new(-0.08f, 0.33f, -0.09f), 0.020f, 0xF3E0FF, 6);
                // Glow is a setting of the mesh, not of one ball, so it goes back to 0 once the
                // two dots are made.
                mesh.Glow = 0;
                using var _ = mesh.At(0, 0.3f, -0.1f);
                mesh.Lamp(0.16f, 0.9f);
            }, x * 30, size, room: 0.45f);
        }

        place.Put(-6.6f, 2.7f, static mesh =>
        {
            mesh.Bar(new(0, -0.05f, 0), new(0.05f, 2.9f, -0.1f), 0.05f, Timber.WoodDark, 6);
            mesh.Bar(new(0.05f, 2.75f, -0.1f), new(0.52f, 2.95f, -0.3f), 0.04f, Timber.Wood, 6);
        }, room: 0.4f);
        place.Part(Basket, -5.55f, 2.1f, static mesh =>
        {
            mesh.Turned(10, false, 0, new(0, 0, Timber.Wood), new(0.17f, 0.02f, Timber.Wood), new(0.22f, 0.20f, Timber.WoodLight), new(0.18f, 0.19f, Timber.WoodDark), new(0, 0.12f, 0xE9576B));
            mesh.Ball(new(0.05f, 0.17f, 0), 0.07f, 0xE9576B, 7);
            mesh.Ball(new(-0.06f, 0.17f, 0.04f), 0.07f, 0xFFD25E, 7);
            mesh.Tube(4, Shapes.Curve(6, new(-0.2f, 0.2f, 0), new(0, 0.48f, 0), new(0.2f, 0.2f, 0)), static _ => 0.012f, static _ => Timber.Cream);
            mesh.Bar(new(0, 0.46f, 0), new(0, 1.9f, 0), 0.010f, Timber.Cream, 3);
        }, room: 0, lift: 2.1f, shades: false);
    }
}
