/*
 * Fills a table of furniture-like pieces, each with its number, name, footprint, model builder and
 * optional extras. Pieces joins this table with the others and makes one template from each entry.
 * Use and Air hold functions, so spots and smoke come into being when a template is built, not
 * when the table is filled.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Island;

/// <summary>What makes one stay.</summary>
internal static class CosyPieces
{
    /// <summary>
    /// Number and name together make the template name, such as Deco_04_Stool. The name alone also
    /// keys the mesh cache in Pieces, so no other table may use it again.
    /// </summary>
    public static readonly Piece[] All =
    [
        new(4, "Stool", Footprint.Round(0.36f), static mesh => Furniture.Stool(mesh, 0xF08E78)) { Use = static () => Spots.Stool(default, 0, Spots.Do(UpperBodyAction.Drinking, 8), Spots.Do(UpperBodyAction.NidNod, 7)) },
        new(5, "Lamp", Footprint.Round(0.25f), Lights.LampPost),
        new(10, "TeaTable", Footprint.Round(1.1f), IslandThings.TeaTable) { Top = Footprint.Round(0.86f), TopHeight = 0.84f, Use = static () => Spots.TeaTable(default) },
        new(11, "Vase", Footprint.Round(0.22f), IslandThings.Vase) { Layer = PieceLayer.Small },
        new(19, "Hammock", new(4.3f, 1.1f, 0.2f), static mesh => Play.Hammock(mesh, 0xF08E78)) { Use = static () => Spots.Hammock(default, 0) },
        new(20, "Rug", new(3.4f, 2.7f, 1.35f), IslandThings.Rug) { Layer = PieceLayer.Flat },
        new(21, "Stove", new(1.3f, 1.05f, 0.1f), IslandThings.Stove)
        {
            Air = [static () => Air.Smoke(new Vector3(-0.3f, 3.2f, -0.24f), 0.35f)],
            Sound = PieceSounds.Stove,
            Use = static () => Spots.Around(default, 0, 1.45f, Likes.Food, Spots.Do(UpperBodyAction.WarmingUp, 9), Spots.Do(UpperBodyAction.Cooking, 10)),
        },
        new(22, "BookTree", Footprint.Round(0.8f), IslandThings.BookTree) { Use = static () => Reading() },
    ];

    /// <summary>On the ground below the branches.</summary>
    private static Brambleworks.Interaction.ActionSpot Reading()
    {
        // Around is told no posture here, so sitting on the ground is set on the spot afterwards.
        var spot = Spots.Around(default, 20, 1.5f, Likes.Quiet, Spots.Do(UpperBodyAction.NidNod, 16));
        spot.state = LowerBodyState.SittingGround;
        return spot;
    }
}
