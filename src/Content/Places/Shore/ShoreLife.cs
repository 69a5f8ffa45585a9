using Brambleworks.Interaction;
using Tindra.Content.Models;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do at the Whale shore.</summary>
internal static class ShoreLife
{
    public const int Group = 12;

    private const int Place = 12, Snow = 10, Stars = 9, Wheel = 8, Tree = 11;

    private static readonly Lazy<Mesh> Shell = new(static () => PlaceBuilder.Prop(static mesh => Seaside.Shell(mesh, 0xF8BBC6, 0.16f)));

    public static SceneObject Build()
    {
        var benches = Ground(-7.9f, -4.4f);
        return new SceneObject("Life").Add(
            Strolls.Over(WhaleShore.Model, Group, Place, 1, -0.5f, 1.0f, 9.5f, 1.9f, new Vector2(-3.4f, -3.7f)),
            Strolls.Over(WhaleShore.Model, Group, Place, 2, 7.4f, -3.6f, 3.2f, 1.8f),
            Strolls.Over(WhaleShore.Model, Group, Place, 3, -7.6f, -3.6f, 3, 1.8f),
            Spots.In(
                Group,
                Chairs(),
                Spots.Kite(Ground(WhaleShore.KitePost.X - 1.2f, WhaleShore.KitePost.Z - 0.6f), WhaleShore.KitePost + new Vector3(0.3f, 4.9f, 1.6f)),
                Spots.Around(WhaleShore.Castle, 196, 1.75f, Likes.Work, Spots.Do(Shoveling, 9), Spots.Do(Observing, 4), Spots.Do(Clapping)).Finds(Find.Shell, Find.Cork),
                Spots.Hunt(Ground(5.6f, -3.4f), 200, 1.5f, Shell.Value).Finds(Find.Shell, Find.Glass),
                Spots.Around(WhaleShore.Bottles, WhaleShore.BottlesTurn, 1.3f, Likes.Company, Spots.Do(Observing, 6), Spots.Do(Surprise)),
                Spots.Around(WhaleShore.Tower, 196, 3.5f, Likes.Night, Spots.Do(Lighting, 6), Spots.Do(Observing, 5)),
                Spots.Bench(benches, 118),
                Spots.Sit(Ground(WhaleShore.BoatBench.X, WhaleShore.BoatBench.Z) + new Vector3(0, 0.66f, 0), WhaleShore.BoatBenchTurn, 1, 0, Likes.Quiet, Spots.Do(NidNod, 18), Spots.Do(Drinking, 9)),
                Spots.LookOut(Ground(4.9f, -4.9f), 200),
                Spots.Sweep(Ground(-5.3f, 1.7f), 80),
                Spots.Call(Ground(0.2f, 0.2f), 55, Snow, Stars, Wheel, Tree)));
    }

    /// <summary>Two chairs, and one opinion about the weather.</summary>
    private static DynamicSpotController Chairs()
    {
        var seats = new ActionSpot[WhaleShore.Chairs.Length];
        for (var i = 0; i < seats.Length; i++)
        {
            var ((x, z), turn) = ((WhaleShore.Chairs[i].Place.X, WhaleShore.Chairs[i].Place.Y), WhaleShore.Chairs[i].Turn);
            seats[i] = Spots.Sit(Ground(x, z) + new Vector3(0, 0.55f, 0), turn, 1.15f, 0, Likes.Quiet, Spots.Do(Lounge, 30), Spots.Do(Drinking, 10), Spots.Do(Lounge, 22));
        }

        return Spots.Together(Ground(-2.8f, 1.5f), Likes.Quiet, seats);
    }

    private static Vector3 Ground(float x, float z) => WhaleShore.Model.At(x, z);
}
