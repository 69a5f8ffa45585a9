/*
 * Lists plants and garden pieces as entries that Pieces joins with the other tables and turns into
 * templates. Colours are bound in the lambdas, so a shared model builder can serve pieces of
 * different colours. Falling makes the petals of the BlossomTree each time its Air function is
 * called.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Island;

/// <summary>What grows.</summary>
internal static class GreenPieces
{
    public static readonly Piece[] All =
    [
        new(3, "FlowerPot", Footprint.Round(0.45f), IslandThings.FlowerPot),
        // Crowns may touch, trunks may not.
        new(7, "BlossomTree", Footprint.Round(0.75f), static mesh => Plants.RoundTree(mesh, 0xF8BBC6)) { Air = [static () => Falling(0.4f)] },
        new(8, "BerryBush", new(1.9f, 1.2f, 0.5f), static mesh => Plants.Bush(mesh, 0x9FD27F, 0xF2788A)),
        new(9, "HerbBed", new(3.1f, 1.9f, 0.1f), static mesh => Garden.FlowerBed(mesh, 0xB4DC86, 0xC9B7F0, 0xFFFFFF)) { Use = static () => Spots.FlowerBed(default, 0) },
        new(16, "LilyPond", new(4.9f, 3.6f, 1.6f), static mesh => Garden.Pond(mesh, 1.0f, 0.78f)) { Middle = new(0.02f, -0.07f), Use = static () => Spots.Splash(new Vector3(0.6f, 0, 2.3f), default) },
        new(17, "Pine", Footprint.Round(0.85f), static mesh => Plants.Pine(mesh, 0x6DB592)),
        new(18, "GreatPumpkin", Footprint.Round(1.4f), IslandThings.GreatPumpkin) { Air = [static () => Models.Air.Smoke(new Vector3(0.2f, 2.7f, 0), 0.3f, perSecond: 0.8f)] },
    ];

    private static SceneObject Falling(float perSecond)
    {
        // The result hangs under the model, whose scale is already in its mesh, so the height of 3
        // set below counts in world units.
        var petals = Models.Air.Petals(new Vector3(1.2f, 0.5f, 1.2f), 6);
        petals.LocalPosition = new Vector3(0, 3, 0);
        // At 0.4 per second, a petal comes about every 2.5 seconds.
        petals.Get<Particles>()!.Rate = perSecond;
        return petals;
    }
}
