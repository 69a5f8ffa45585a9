using Brambleworks.Interaction;
using Tindra.Content.Models;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What lives among flowers.</summary>
internal static partial class Spots
{
    private static readonly Lazy<Mesh> ButterflyMesh = new(static () => PlaceBuilder.Prop(static mesh => Blooms.Butterfly(mesh, 0xC9B7F0)));

    /// <summary>Runs after a butterfly. It is always let go.</summary>
    /// <param name="range">How far the butterfly strays. All of it should be free ground.</param>
    /// <param name="prey">Something else on the ground instead, such as a shell in the surf. It is put back.</param>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Hunt(Vector3 place, float turn, float range, Mesh? prey = null)
    {
        var spot = Stand(place, turn, Likes.Games, Do(Hunting, 12), Do(Surprise));
        var butterfly = new SceneObject("Prey", new MeshModel(prey ?? ButterflyMesh.Value), new RandomRangeMovement { range = range, heightRange = prey is null ? 0.5f : 0, repeatRate = 2.5f }) { LocalPosition = new Vector3(0, prey is null ? 1.9f : 0.05f, 0) };
        spot.Object.Attach(new PathMovementBehavior { targetAction = Hunting, destinationTransform = butterfly });
        spot.Object.Add(butterfly);
        return spot;
    }
}
