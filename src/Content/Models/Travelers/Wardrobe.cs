/*
 * Maps the names of wearable things to the Worn objects that build them. The table is filled once,
 * before its first use, and only read afterwards, so callers of Find share one Worn for each name.
 * TravelerModels looks up here what a look wears, and also single things that it shows on their
 * own.
 */
namespace Tindra.Content.Models;

/// <summary>Everything that can be put on or taken along, by its name in the game.</summary>
public static class Wardrobe
{
    /// <summary>
    /// Names match in any case, so "beret" finds "Beret". This form of initializer overwrites
    /// silently: a second entry whose name differs only in case would replace the first instead of
    /// failing.
    /// </summary>
    private static readonly IReadOnlyDictionary<string, Worn> Things = new Dictionary<string, Worn>(StringComparer.OrdinalIgnoreCase)
    {
        ["Beret"] = Hats.Beret(0xD9695F),
        ["Bow"] = Hats.Ribbon(0xF08E78),
        ["Acorn"] = Hats.Acorn(),
        ["Knit"] = Hats.Beanie(0x6FB0AE, 0xFFF3DC),
        ["Bake"] = Hats.Bake(),
        ["Straw"] = Hats.StrawHat(0xE9786B),
        ["Trail"] = Hats.ExplorerHat(0xC9A06D, 0x7A5A4C),
        ["Drip"] = Hats.RainHat(0xF8CF5C),
        ["Pan"] = Hats.Pan(),
        ["Bloom"] = Hats.FlowerCrown(0xFFC2CC, 0xFFE08A, 0xC9B7F0),
        ["Hush"] = Hats.Headphones(0xF2907C),
        ["Glow"] = Hats.Glow(),
        ["Round"] = Glasses.RoundGlasses(0x5E4B5C),
        ["Doze"] = Glasses.Doze(0x8E93D6),
        ["Shade"] = Glasses.SunGlasses(0x5E4B5C, 0x7C8FD0),
        ["Dive"] = Glasses.Dive(0xF2C464),
        ["Mono"] = Glasses.Mono(),
        ["Prism"] = Glasses.Prism(),
        ["Roll"] = BackThings.Roll(0x8FC7A5, 0xFFF3DC),
        ["Case"] = BackThings.Case(0xC08F69),
        ["Pack"] = BackThings.Backpack(0xE0B070, 0xF08E78),
        ["Kite"] = BackThings.Kite(0xF08E78, 0xFFD25E),
        ["Cape"] = BackThings.Cape(0x8E6BB0, 0xF5CB74),
        ["Wings"] = BackThings.LeafWings(0xA9DCEB),
        ["Strum"] = BackThings.Guitar(0xDFA061),
        ["Swirl"] = BackThings.Swirl(0xE3AE86),
        ["Scarf"] = NeckThings.Scarf(0xFFE3A3, 0xF3A45F),
        ["Leaf"] = NeckThings.Leaf(),
        ["Tie"] = NeckThings.BowTie(0xF2907C),
        ["Chime"] = NeckThings.Bell(0xE9786B),
        ["Ruff"] = NeckThings.Ruff(),
        ["Key"] = NeckThings.Key(),
        ["Click"] = NeckThings.Camera(0x7A5A4C),
        ["Medal"] = NeckThings.Medal(),
        ["Wick"] = NeckThings.Scarf(0xFFD25E, 0xFFE9A8),
        ["Can"] = HandThings.WateringCan(0x86C5C9),
        ["Cup"] = HandThings.TeaCup(0xFFFFFF),
        ["Lens"] = HandThings.SpyGlass(),
        ["Posy"] = HandThings.Bouquet(0xFFB3C0, 0xFFFFFF, 0xFFDD80),
        ["Broom"] = HandThings.Broom(),
        ["Net"] = HandThings.Net(0xF2C464),
    };

    /// <summary>
    /// Each read copies the keys into a new collection.
    /// </summary>
    public static IReadOnlyCollection<string> Names => [.. Things.Keys];

    /// <summary>
    /// Throws KeyNotFoundException for a name that is not in the table and ArgumentNullException
    /// for null, so a look that wears an unknown thing fails while its mesh is built.
    /// </summary>
    public static Worn Find(string name) => Things[name];
}
