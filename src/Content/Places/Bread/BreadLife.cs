/*
 * Puts together what travelers can do in the Bread field: strolls, single spots and two cable
 * crossings to the pond. Build takes positions from BreadField, so that spots meet the things they
 * belong to, and Ground adds the height of the land. Reading BreadField.Model here builds the
 * field if nothing has done so before. Table and Straw make the spots that need more than one
 * call.
 */
using Brambleworks.Interaction;
using Tindra.Content.Models;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do in the Bread field. Hay carts bring them from the pond.</summary>
internal static class BreadLife
{
    private const int Group = 6, Place = 6, Pond = 5, Tea = 4, Pier = 7;

    public static SceneObject Build()
    {
        // The first cable leads from the field to the pond and the second back, so the second
        // crossing swaps both its groups and its ends.
        var (there, back) = (BreadField.Cables[0], BreadField.Cables[1]);
        // A point in front of the oven's mouth. Only x and z are used; the height comes from the
        // ground there, and the turn of 180 makes the cook face the oven.
        var oven = BreadField.OnOven(new Vector3(0, 0, 1.95f));
        return new SceneObject("Life").Add(
            Strolls.Over(BreadField.Model, Group, Place, 1, 0, -2, 9.5f, 1.8f),
            Spots.In(
                Group,
                Spots.Stand(Ground(oven.X, oven.Z), BreadField.OvenTurn - 180, Likes.Food, Spots.Do(Cooking, 12), Spots.Do(Eating, 4)).Finds(Find.Bun, Find.Honey),
                Table(),
                Spots.Dig(Ground(-3.4f, -0.3f), 8).Finds(Find.Moss, Find.Glass, Find.Cork),
                Straw().Finds(),
                Spots.Bench(Ground(-7.1f, -2.4f), 160),
                Spots.Bench(Ground(7.9f, -2.2f), 236),
                Spots.LookOut(Ground(-0.9f, -6.6f), 185),
                Spots.Call(Ground(0.6f, -3), 45, Pond, Tea, Pier)),
            Crossings.Queue(Vehicle.Across(Ways.HayCart, 7, Group, Pond, there.Here, there.There), 105),
            Crossings.Queue(Vehicle.Across(Ways.HayCart, 7, Pond, Group, back.There, back.Here), 195));
    }

    /// <summary>Four on two benches. They step over the bench from behind.</summary>
    private static DynamicSpotController Table()
    {
        var (middle, seats) = (Ground(BreadField.Table.X, BreadField.Table.Y), new ActionSpot[4]);
        for (var i = 0; i < seats.Length; i++)
        {
            // Even seats are on one bench and odd ones on the other; the first two share one end
            // of the table and the last two the other.
            var side = i % 2 == 0 ? 1 : -1;
            var seat = middle + Vector3.Transform(new Vector3(i < 2 ? -0.8f : 0.8f, 0.54f, side * BreadField.BenchAway), Turn.Euler(0, BreadField.TableTurn, 0));
            // Seats on the positive side turn by another 180, so both benches face the table.
            seats[i] = Spots.Sit(seat, BreadField.TableTurn + (side > 0 ? 180 : 0), -0.9f, middle.Y, Likes.Food, Spots.Do(Eating, 24), Spots.Do(Drinking, 14), Spots.Do(Eating, 22));
        }

        return Spots.Together(middle, Likes.Food, seats);
    }

    /// <summary>Whoever has fallen into the straw gets up rested.</summary>
    private static ActionSpot Straw()
    {
        // The head comes to lie on the pillow.
        const float turn = 104;
        // The spot is beside the heap, about 1.9 from its middle and so outside the circle of 1.3
        // that BreadField closes. Upon then gets the point on the straw, and turn serves both, so
        // the body lies in the direction in which that point is shifted.
        var spot = Spots.Stand(Ground(-3.7f, -3.3f), turn, Likes.Quiet, Spots.Do(Sleeping, 30));
        spot.state = LowerBodyState.Lying;
        return Spots.Upon(spot, Ground(BreadField.Straw.X, BreadField.Straw.Y) + Vector3.Transform(new Vector3(0, 0.42f, 1), Turn.Euler(0, turn, 0)));
    }

    private static Vector3 Ground(float x, float z) => BreadField.Model.At(x, z);
}
