/*
 * Holds the look of each traveler by id and derives from it the looks for the world, a raincoat, a
 * hat or a set of clothes. InWorld sorts out what the right hand holds; InCoat builds on it, and
 * Under and In build on one of these two. ForRain starts from All instead and uses InCoat only for
 * odd ids. Derived looks are copies made by a with expression, so the entries of All stay as they
 * are. Those from InWorld, InCoat, Under and In are kept by key, whereas ForRain makes a new one
 * on each call.
 */
using System.Collections.Concurrent;

namespace Tindra.Content.Models;

/// <summary>How every traveler looks, by id. Fur colors stay apart in hue and lightness, so that each is known from afar by color and ears alone.</summary>
public static class Cast
{
    /// <summary>
    /// The indexer throws for an id without an entry, so a traveler has to be added here before a
    /// look is asked for. The id also decides about behavior: InWorld treats those above 10000
    /// differently, and ForRain goes by odd and even.
    /// </summary>
    public static IReadOnlyDictionary<int, TravelerLook> All { get; } = new Dictionary<int, TravelerLook>
    {
        [1] = new("Fenni", 0xF3A266, 0xFFF4E6, 0x8A5B52)
        {
            Ears = Ears.Pointed, Tail = Tail.Bushy, Marks = Marks.FoxCheeks, Muzzle = 0.9f, Outfit = Outfit.Sweater, Cloth = 0x5FA3B5, Wears = ["Pack"],
        },
        [2] = new("Liv", 0xF7EDE4, 0xFFFFFF, 0xF3DDD2)
        {
            Ears = Ears.Long, Tail = Tail.Puff, Muzzle = 0.15f, Outfit = Outfit.Overalls, Cloth = 0xF0917F, Wears = ["Bloom"],
        },
        [3] = new("Ulla", 0xE9C9B4, 0xFFFDF6, 0xB58E80)
        {
            Ears = Ears.Sideways, Tail = Tail.Puff, Muzzle = 0.35f, Plump = 1.08f, Wool = true, Outfit = Outfit.Overalls, Cloth = 0x7C9FD6, Trim = 0xFFFDF6, Wears = ["Chime"],
        },
        [4] = new("Aksel", 0xFBF3E6, 0xFFFFFF, 0xC78B62)
        {
            Ears = Ears.Folded, Tail = Tail.Thin, Marks = Marks.Patch, Muzzle = 0.7f, Outfit = Outfit.Sweater, Cloth = 0xE9786B, Trim = 0xFFF6DF, Wears = ["Shade", "Click"],
        },
        [5] = new("Orvo", 0xC9805A, 0xFFE9CF, 0x7E4F43)
        {
            Ears = Ears.Pointed, Tail = Tail.Curled, Marks = Marks.BrightMuzzle, Muzzle = 0.4f, Plump = 0.95f, Outfit = Outfit.Overalls, Cloth = 0x6AA77F, Wears = ["Trail"],
        },
        [6] = new("Nynna", 0xB4BCCB, 0xF9F6F7, 0x8D94A8)
        {
            Ears = Ears.Fluffy, Tail = Tail.Short, Marks = Marks.BrightFace, Muzzle = 0.1f, Plump = 1.06f, Outfit = Outfit.Sweater, Cloth = 0xB79BDB, Trim = 0xF4E9FF, Wears = ["Hush", "Strum"],
        },
        [7] = new("Eira", 0xDDA77B, 0xFFF3E2, 0x9B6A50)
        {
            Ears = Ears.Sideways, Tail = Tail.Short, Marks = Marks.BrightMuzzle, Muzzle = 0.7f, Plump = 0.93f, Horns = Horns.Antlers, Outfit = Outfit.Poncho, Cloth = 0xD98CA0, Wears = ["Scarf"],
        },
        [8] = new("Isak", 0x8F7263, 0xEFD9C3, 0x6A5249)
        {
            Ears = Ears.Tiny, Tail = Tail.Short, Marks = Marks.BrightFace, Muzzle = 0.85f, Plump = 0.97f, Wears = ["Tie", "Wings"],
        },
        [9] = new("Berit", 0xD9B8B0, 0xFFF3EC, 0xB98E8C)
        {
            Ears = Ears.Big, Tail = Tail.Thin, Marks = Marks.BrightMuzzle, Muzzle = 0.55f, Plump = 0.92f, Tall = 0.92f, Outfit = Outfit.Smock, Cloth = 0x9AD3BC, Trim = 0xFFF6E6, Wears = ["Case"],
        },
        [10] = new("Folke", 0x8C8590, 0xFBF7F2, 0x5A5160)
        {
            Ears = Ears.Round, Tail = Tail.Short, Marks = Marks.Stripe, Muzzle = 0.75f, Plump = 1.07f, Outfit = Outfit.Apron, Cloth = 0xA9765A, Trim = 0xE9C79B,
        },
        [11] = new("Raimo", 0xA0674A, 0xE9BE97, 0x6E4A44)
        {
            Ears = Ears.Tiny, Tail = Tail.Flat, Marks = Marks.BrightMuzzle, Muzzle = 0.55f, Plump = 1.1f, Cheeks = 0.4f, Outfit = Outfit.Overalls, Cloth = 0xF5CB5C,
            Own = [BodyThings.ToolBelt(0x94684F), BodyThings.Teeth()],
        },
        [12] = new("Edvin", 0x6E6A86, 0xF5C9C0, 0xE8A9A0)
        {
            Ears = Ears.None, Tail = Tail.Short, Muzzle = 1.1f, Plump = 1.08f, Outfit = Outfit.Sweater, Cloth = 0x4F6BA8, Trim = 0xFFE08A, Own = [BodyThings.Stars(0xFFE08A)], Wears = ["Round"],
        },
        [13] = new("Signe", 0xEFE3CF, 0xFFFBF0, 0x8A7468)
        {
            Ears = Ears.Sideways, Tail = Tail.Puff, Marks = Marks.BrightMuzzle, Muzzle = 0.85f, Plump = 0.96f, Horns = Horns.Goat, Outfit = Outfit.Vest, Cloth = 0x6FA36B, Trim = 0xF5CB74,
            Own = [BodyThings.Beard(0xFFFBF0)],
        },
        [14] = new("Jonna", 0xF2C08A, 0xFFF8EC, 0xE0A07A)
        {
            Ears = Ears.Round, Tail = Tail.Puff, Marks = Marks.BrightFace, Muzzle = 0.1f, Plump = 1.12f, Cheeks = 1, Tall = 0.93f, Outfit = Outfit.Smock, Cloth = 0xFFFAF0, Trim = 0xF0A58E, Wears = ["Bake"],
        },
        [5001] = new("Tibor", 0x9A8F96, 0xFBF5EF, 0x5D5263)
        {
            Ears = Ears.Round, Tail = Tail.Ringed, Marks = Marks.Mask, Muzzle = 0.5f, Plump = 1.05f, Outfit = Outfit.Poncho, Cloth = 0x7DB58B, Trim = 0xFCE7B8,
            Own = [HandThings.Lantern(0x7B6A78)], Wears = ["Straw"],
        },
        [5002] = new("Bodil", 0xB98364, 0xF3DCC0, 0x94634E)
        {
            Ears = Ears.Round, Tail = Tail.Short, Muzzle = 0.6f, Plump = 1.12f, Outfit = Outfit.Sweater, Cloth = 0xF2C464, Trim = 0xFFF6DF, Own = [HandThings.Basket(0xF08E78)], Wears = ["Beret"],
        },
        [5003] = new("Mirja", 0xCF6F4E, 0xFFF1DF, 0x6B4142)
        {
            Ears = Ears.Round, Tail = Tail.Ringed, Marks = Marks.FoxCheeks, Muzzle = 0.35f, Plump = 1.06f, Outfit = Outfit.Sweater, Cloth = 0xF7E3B4, Trim = 0x7FB9B0, Wears = ["Knit"],
        },
        [5004] = new("Jorid", 0xC9B49A, 0xFFF6E8, 0x4E4350)
        {
            Ears = Ears.Tufted, Tail = Tail.Short, Marks = Marks.Tabby, Muzzle = 0.2f, Plump = 0.98f, Outfit = Outfit.Coat, Cloth = 0x8A5B84, Trim = 0xE9C79B, Own = [HandThings.LampPole()],
        },
        [10001] = new("Alrik", 0x7A5A4C, 0xC9A78C, 0x5A4240)
        {
            Ears = Ears.Sideways, Tail = Tail.Short, Marks = Marks.BrightMuzzle, Muzzle = 1.5f, Plump = 1.04f, Tall = 1.2f, Horns = Horns.Shovels, Outfit = Outfit.Coat, Cloth = 0x4C5F92, Trim = 0xF5CB74,
            Own = [Hats.Cap(0x4C5F92, 0xE9786B)],
        },
        [10002] = new("Kaldo", 0xF4F1F6, 0xFFFFFF, 0xB9BFD6)
        {
            Ears = Ears.Round, Tail = Tail.Short, Muzzle = 0.8f, Plump = 1.14f, Tall = 1.2f, Own = [NeckThings.Scarf(0x6F9FD8, 0xFFF3DC), BodyThings.SnowCloud()],
        },
        [10003] = new("Zelma", 0xF3D9E0, 0xFFF3F4, 0xC9A0AC)
        {
            Ears = Ears.Pointed, Tail = Tail.Puff, Marks = Marks.BrightMuzzle, Muzzle = 0.6f, Plump = 0.98f, Tall = 1.2f, Wool = true, Outfit = Outfit.Cape, Cloth = 0x8FCFB8, Trim = 0xFFF6E6,
            Own = [BodyThings.CombBelt()],
        },
        [10004] = new("Corri", 0xC98F6B, 0xFCE6CC, 0x9A664E)
        {
            Ears = Ears.Long, Tail = Tail.Thick, Marks = Marks.BrightMuzzle, Muzzle = 0.85f, Plump = 0.97f, Tall = 1.2f, Outfit = Outfit.Apron, Cloth = 0xF08E78, Trim = 0xFFF3DC,
            Own = [Hats.Cap(0xF08E78, 0x5F7FB0), HandThings.Letters()],
        },
        [10005] = new("Pluvo", 0xA5AFC6, 0xFFFFFF, 0x76809D)
        {
            Ears = Ears.Pointed, Tail = Tail.Thin, Marks = Marks.Tabby, Muzzle = 0.05f, Plump = 0.96f, Tall = 1.2f, Outfit = Outfit.Raincoat, Cloth = 0xF8CF5C, Trim = 0xFFF3C4,
            Own = [Glasses.RoundGlasses(0x5E4B5C), HandThings.FishingRod()],
        },
        [10006] = new("Dusko", 0x6B5B7E, 0xE9A267, 0x4E4162)
        {
            Ears = Ears.Bat, Tail = Tail.None, Marks = Marks.BrightMuzzle, Muzzle = 0.45f, Plump = 1, Tall = 1.2f, Own = [Hats.Pumpkin(), HandThings.Ladle(), BackThings.BatWings(0x7D6A94)],
        },
    };

    /// <summary>
    /// The length sets the remainder in RainColor, so adding or removing a color shifts which
    /// traveler gets which.
    /// </summary>
    private static readonly Hue[] RainColors = [0xF8CF5C, 0xF0917F, 0x7FB9C9, 0x9FCFA0, 0xC9A9E0];

    /// <summary>
    /// Ids above Ordinary are the special guests, who lose what is in the right hand when in the
    /// world. Maker lies below that limit but is changed by InWorld too, which moves the thing to
    /// the left hand.
    /// </summary>
    private const int Maker = 5001, Ordinary = 10000;

    /// <summary>
    /// Free holds only the looks that InWorld has to change, those of Maker and of ids above
    /// Ordinary; the others come straight from All. If two threads ask at once, a look may be made
    /// twice, but one is kept and returned to both, so making it must have no side effects.
    /// </summary>
    private static readonly ConcurrentDictionary<int, TravelerLook> Coats = new(), Free = new();
    /// <summary>
    /// HatFit.Open never becomes a key, as Under returns the plain look for it. The coat is part of
    /// the key, because the same hat can go on two different bodies.
    /// </summary>
    private static readonly ConcurrentDictionary<(int Id, bool Coat, HatFit Hat), TravelerLook> Hatted = new();
    /// <summary>
    /// The text of wears is the key as it stands, so the same names in another order make an entry
    /// of their own. An empty text gives a look with no names in Wears; null would throw when it is
    /// split.
    /// </summary>
    private static readonly ConcurrentDictionary<(int Id, bool Coat, string Wears), TravelerLook> Dressed = new();

    /// <summary>
    /// With five colors, 5001 leaves 1 and gets the second, and 10 leaves 0 and gets the first. The
    /// id must not be negative, as the remainder, and with it the index, could be too.
    /// </summary>
    public static Hue RainColor(int id) => RainColors[id % RainColors.Length];

    /// <summary>In the world, where special guests take their tools out only to use them, and whoever works with the right hand holds the light in the left.</summary>
    public static TravelerLook InWorld(int id) => id > Ordinary || id == Maker ? Free.GetOrAdd(id, static id => All[id] with { Own = [.. All[id].Own.Select(thing => InLeftHand(id, thing)).OfType<Worn>()] }) : All[id];

    /// <summary>In a raincoat, still without a hat.</summary>
    public static TravelerLook InCoat(int id) => Coats.GetOrAdd(id, static id => InWorld(id) with { Outfit = Outfit.Raincoat, Cloth = RainColor(id), Trim = 0xFFF6DF });

    /// <summary>The bare body, with room for the hat that hangs on it.</summary>
    public static TravelerLook Under(int id, bool coat, HatFit hat) => hat == HatFit.Open
        ? coat ? InCoat(id) : InWorld(id)
        : Hatted.GetOrAdd((id, coat, hat), static key => (key.Coat ? InCoat(key.Id) : InWorld(key.Id)) with { Hat = key.Hat });

    /// <summary>With everything that it wears now.</summary>
    /// <param name="wears">Names of <see cref="Wardrobe"/> with "," between them.</param>
    public static TravelerLook In(int id, bool coat, string wears) =>
        Dressed.GetOrAdd((id, coat, wears), static key => (key.Coat ? InCoat(key.Id) : InWorld(key.Id)) with { Wears = key.Wears.Split(',', StringSplitOptions.RemoveEmptyEntries) });

    /// <summary>Nobody minds rain here: some open an umbrella, the others wear coat and hat.</summary>
    public static TravelerLook ForRain(int id)
    {
        // InCoat asks RainColor with the same id, so the hat made from this color matches the
        // coat.
        var (look, color) = (All[id], RainColor(id));
        // Even ids hold an umbrella, so whatever their look has in the right hand is taken out
        // first, while their clothes stay. For example, 4 takes an umbrella in the last color, as
        // 4 % 5 = 4, and 5 a coat and hat in the first.
        return id % 2 == 0
            ? look with { Own = [.. look.Own.Where(thing => thing.Socket != Socket.RightHand), HandThings.Umbrella(color, 0xFFF3DC)], Wears = [.. look.Wears.Where(NotOnHead)] }
            : InCoat(id) with { Own = [.. look.Own, Hats.RainHat(color)], Wears = [.. look.Wears.Where(NotOnHead)] };

        // Stricter than its name: only things at the eyes or the neck are kept, so one on the back
        // goes as well as one on the head.
        static bool NotOnHead(string name) => Wardrobe.Find(name).Socket is Socket.Eyes or Socket.Neck;
    }

    /// <summary>
    /// Null means that the thing is left out, since OfType in InWorld passes over nulls. Things on
    /// other sockets come back unchanged, and Maker's thing is copied with the other hand as its
    /// socket. Other ids up to Ordinary don't get here, as InWorld returns their look directly.
    /// </summary>
    private static Worn? InLeftHand(int id, Worn thing) => thing.Socket != Socket.RightHand ? thing : id == Maker ? thing with { Socket = Socket.LeftHand } : null;
}
