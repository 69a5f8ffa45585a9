/*
 * Lists the pieces for the view, from fence and bridge to lighthouse and fountain, as entries that
 * Pieces joins with the other tables and builds into templates. Moving ones bring a looping clip,
 * and those with a Sound take it from PieceSounds, which also gives them a sound template.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Island;

/// <summary>What one sees from afar, and what one sees from it.</summary>
internal static class ViewPieces
{
    /// <summary>
    /// Spots for guests have to lie outside the ground that Pieces closes to walkers. The Well is
    /// 1.8 deep, so with 0.3 added on each side its ground ends 1.2 from the middle, and its spot
    /// at 1.4 can be reached. The loops of Tent and Balloon end on the keys they start with, so
    /// they do not jump. The Balloon has no Middle, so its clip starts from the place where Show
    /// puts the model.
    /// </summary>
    public static readonly Piece[] All =
    [
        // Two of them side by side share a picket.
        new(6, "Fence", new(2, 0.2f), static mesh => Garden.Fence(mesh, static part => new Vector3(part - 0.5f, 0, 0), 4, 0xFFF6E6)),
        new(23, "ArchBridge", new(3.8f, 1.55f, 0.1f), IslandThings.ArchBridge) { Use = static () => Spots.Upon(Spots.Around(default, 0, 1.4f, Likes.Heights, Spots.Do(UpperBodyAction.Observing, 9), Spots.Do(UpperBodyAction.Cheering)), new Vector3(0, 0.98f, 0)) },
        new(24, "Swing", new(3.5f, 1.9f, 0.1f), static mesh => Play.Swing(mesh, 0x8FC7A5)) { Use = static () => Spots.Swing(default, 0) },
        new(25, "Tent", Footprint.Round(2), static mesh => Camp.RoundTent(mesh, 0xF08E78, 0xFFD25E))
        {
            Goes = static () => new NodeClip(6.7, loops: true).Move("Model", Channel.LocalScale, (0, 1), (3, (0.988f, 1.016f, 1.01f)), (6.7, 1)),
        },
        new(26, "Well", new(2.1f, 1.8f, 0.8f), static mesh => Garden.Well(mesh, 0xE58C72)) { Use = static () => Spots.Splash(new Vector3(0, 0, 1.4f), default) },
        new(27, "Balloon", Footprint.Round(0.7f), static mesh => Play.Balloon(mesh, 0xF08E78, 0xFFD25E))
        {
            // It would like to leave, and never does.
            Goes = static () => new NodeClip(7.3, loops: true).Move("Model", Channel.LocalPosition, (0, 0), (3.6, (0f, 0.28f, 0f)), (7.3, 0)).Move("Model", Channel.LocalEuler, (0, (0f, 0f, -1.5f)), (3.6, (1f, 0f, 1.5f)), (7.3, (0f, 0f, -1.5f))),
        },
        new(28, "SmallLighthouse", Footprint.Round(1.25f), static mesh => Shore.Lighthouse(mesh, 0x7FB9C9)),
        new(29, "WindOrgan", new(2.4f, 1, 0.1f), IslandThings.WindOrgan) { Sound = PieceSounds.WindOrgan, Use = static () => Spots.Around(default, 0, 1.6f, Likes.Music, Spots.Do(UpperBodyAction.Dancing, 9), Spots.Do(UpperBodyAction.Clapping)) },
        new(30, "WhaleFountain", Footprint.Round(1.95f), IslandThings.WhaleFountain) { Sound = PieceSounds.Fountain, Use = static () => Spots.Splash(new Vector3(0.4f, 0, 2.35f), default) },
    ];
}
