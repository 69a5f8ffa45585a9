/*
 * Sets up what travelers can do at the pond: strolling, swimming, diving, resting, and the two
 * ways between here and the Tea garden. Build takes its points from StillPond, on land through
 * Ground and in the water through OnWater, and hands them to the spots and crossings. PondPlace
 * adds the result to its frame.
 */
using Tindra.Content.Models;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do at the Still pond. They slide down from the Tea garden and are pulled up again in a basket.</summary>
internal static class PondLife
{
    private const int Group = 5, Place = 5, Tea = 4, Bread = 6, Snow = 10;

    /// <summary>Swimmers lie so deep.</summary>
    private static readonly Vector3 Deep = new(0, -0.35f, 0);

    public static SceneObject Build()
    {
        Vector3 rim = Ground(-2.6f, -0.9f), shore = Ground(-0.5f, -5.9f), towels = Ground(-4.7f, -6.8f);
        // The offset to the end of the board is turned together with the stone, so the dive still
        // starts there when DivingTurn changes.
        var board = StillPond.DivingStone + Vector3.Transform(new Vector3(0, 1.74f, 1.5f), Turn.Euler(0, StillPond.DivingTurn, 0));
        Vector3 climbs = Ground(4.6f, -5.6f), comesUp = StillPond.OnWater(0, 292, 0.72f) + Deep;
        // The slide ride lowers the first point of StillPond.Slide by 0.2, skips the second and
        // ends on the ground. Slide needs at least two points, or AsSpan(2) throws.
        return new SceneObject("Life").Add(
            Strolls.Over(StillPond.Model, Group, Place, 1, 0, 0, 9.5f, 1.5f),
            Spots.In(
                Group,
                Spots.Splash(shore, shore with { Z = 0 }).Finds(Find.Shell, Find.Reed),
                Spots.Swim(rim, 26, Round(225), Round(250), Round(290), Round(330), Round(350), Round(320), Round(280), Round(240)).Finds(Find.Shell, Find.Glass),
                Spots.Dive(climbs, board, StillPond.DivingTurn, comesUp, StillPond.OnWater(0, 290, 0.84f) + Deep, StillPond.OnWater(0, 303, 0.93f) + Deep),
                Spots.Stand(towels, 10, Likes.Water, Spots.Do(Shaking), Spots.Do(Cheering)).Finds(Find.Shell, Find.Wool),
                Spots.Bench(Ground(-8.7f, -1.4f), 84),
                Spots.Bench(Ground(8.6f, 2.9f), 250),
                Spots.LookOut(Ground(-0.4f, -7.6f), 180),
                Spots.Call(Ground(0.5f, -6.6f), 18, Tea, Snow, Bread)),
            Crossings.Queue(Crossings.RideAcross(Sliding, 6.5f, Tea, Group, [StillPond.Slide[0] - new Vector3(0, 0.2f, 0), .. StillPond.Slide.AsSpan(2), Ground(4, -6.8f)]), 204),
            Crossings.Queue(Vehicle.Across(Ways.Basket, 7.5f, Group, Tea, StillPond.Lift.Here, StillPond.Lift.There), Ground(1.0f, -6.9f), Ground(0.9f, -5.6f)));

        // A point at 0.76 of the way out in basin 1, sunk by Deep so that swimmers lie in the
        // water and not on it.
        static Vector3 Round(float degrees) => StillPond.OnWater(1, degrees, 0.76f) + Deep;
    }

    private static Vector3 Ground(float x, float z) => StillPond.Model.At(x, z);
}
