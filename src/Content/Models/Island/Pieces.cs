/*
 * Turns the name of a piece into an object for the scene. Known maps each name to the method that
 * draws it, and Show looks there only when Meshes has no mesh yet for that name and detail. The
 * object and its model are new with each call, but the mesh inside is shared between them. A new
 * piece needs just one line in Known, and Names lists it as well.
 */
using System.Collections.Concurrent;

namespace Tindra.Content.Models;

/// <summary>Everything that can be put on the island, by the name of its picture.</summary>
public static class Pieces
{
    /// <summary>
    /// Names are found whatever their case. Entries that need colours or sizes are wrapped in a
    /// lambda, so that each ends up as a method that takes only the mesh.
    /// </summary>
    private static readonly IReadOnlyDictionary<string, Action<MeshBuilder>> Known = new Dictionary<string, Action<MeshBuilder>>(StringComparer.OrdinalIgnoreCase)
    {
        ["Carpenter"] = StrawFolk.Carpenter,
        ["Gatekeeper"] = StrawFolk.Gatekeeper,
        ["FlowerPot"] = IslandThings.FlowerPot,
        ["Stool"] = mesh => Furniture.Stool(mesh, 0xF08E78),
        ["Lamp"] = Lights.LampPost,
        ["Fence"] = mesh => Garden.Fence(mesh, part => new Vector3(part - 0.5f, 0, 0), 4, 0xFFF6E6),
        ["BlossomTree"] = mesh => Plants.RoundTree(mesh, 0xF8BBC6),
        ["BerryBush"] = mesh => Plants.Bush(mesh, 0x9FD27F, 0xF2788A),
        ["HerbBed"] = mesh => Garden.FlowerBed(mesh, 0xB4DC86, 0xC9B7F0, 0xFFFFFF),
        ["TeaTable"] = mesh => Furniture.TeaTable(mesh, 0xF6C1C6),
        ["Vase"] = IslandThings.Vase,
        ["LittleStraw"] = StrawFolk.LittleStraw,
        ["Fiddler"] = StrawFolk.Fiddler,
        ["Gardener"] = StrawFolk.Gardener,
        ["Sleeper"] = StrawFolk.Sleeper,
        ["LilyPond"] = mesh => Garden.Pond(mesh, 1.0f, 0.78f),
        ["Pine"] = mesh => Plants.Pine(mesh, 0x6DB592),
        ["GreatPumpkin"] = IslandThings.GreatPumpkin,
        ["Hammock"] = mesh => Play.Hammock(mesh, 0xF08E78),
        ["Rug"] = IslandThings.Rug,
        ["Stove"] = IslandThings.Stove,
        ["BookTree"] = IslandThings.BookTree,
        ["ArchBridge"] = IslandThings.ArchBridge,
        ["Swing"] = mesh => Play.Swing(mesh, 0x8FC7A5),
        ["Tent"] = mesh => Camp.RoundTent(mesh, 0xF08E78, 0xFFD25E),
        ["Well"] = mesh => Garden.Well(mesh, 0xE58C72),
        ["Balloon"] = mesh => Play.Balloon(mesh, 0xF08E78, 0xFFD25E),
        ["SmallLighthouse"] = mesh => Shore.Lighthouse(mesh, 0x7FB9C9),
        ["WindOrgan"] = IslandThings.WindOrgan,
        ["WhaleFountain"] = IslandThings.WhaleFountain,
        // The pieces of land and their looks have pictures of the same kind.
        ["Doorstep"] = mesh => IslandThings.Land(mesh, 0xA5D68C, 0x9FD27F, 1),
        ["Orchard"] = mesh => IslandThings.Land(mesh, 0xC0E29B, 0xF2A08C, 3),
        ["Lookout"] = mesh => IslandThings.Land(mesh, 0x86C48A, 0x6DB592, 2),
        ["Meadow"] = mesh => IslandThings.Land(mesh, 0xA5D68C, 0xB4DC86, 2),
        ["Blossom"] = mesh => IslandThings.Land(mesh, 0xC6E3AE, 0xF8BBC6, 2),
        ["Harvest"] = mesh => IslandThings.Land(mesh, 0xF0CF7E, 0xF0A45F, 2),
        ["Snow"] = mesh => IslandThings.Land(mesh, 0xF4F1F6, 0xE3ECF5, 2),
    };

    /// <summary>
    /// Detail belongs to the key, so a picture at 1 and the world at a half do not get each other's
    /// mesh. Two threads that ask at once may both build, but one result is kept and given to both.
    /// An unknown name throws, and nothing is stored for it.
    /// </summary>
    private static readonly ConcurrentDictionary<(string Name, float Detail), Mesh> Meshes = new();

    /// <summary>
    /// Copies the names anew at each call, so keep the result when going through it often.
    /// </summary>
    public static IReadOnlyCollection<string> Names => [.. Known.Keys];

    /// <param name="detail">1 for pictures, a half for the world.</param>
    public static SceneObject Show(string name, float detail = 0.5f) => new(name, new MeshModel(Meshes.GetOrAdd((name, detail), static key =>
    {
        var mesh = new MeshBuilder(3) { Detail = key.Detail };
        // The scale has to be open before the piece is drawn, since the drawing methods work in
        // their own small measure.
        using var _ = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale);
        Known[key.Name](mesh);
        return mesh.Build();
    })));
}
