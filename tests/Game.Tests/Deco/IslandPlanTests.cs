/*
 * Plays placing, lifting and moving on a bare IslandPlan, with no game running. xUnit makes a new
 * instance for each test case, so the constructor opens the same two plots on an empty plan every
 * time. The first tests hold single rules against places reckoned by hand; the random one then
 * drives Lift, Test and SetDown and keeps its own bag of the pieces that do not stand. Check
 * compares bag with plan and looks for overlaps by sampling points, so that it need not trust
 * Test, whose answers led the steps.
 */
namespace Tindra.Tests;

/// <summary>The rules of placing, played by the thousand on a small island with all kinds of pieces.</summary>
public sealed class IslandPlanTests
{
    private const float Ground = 5;

    /// <summary>
    /// A fence is 2 long and 0.2 deep, and Round takes a radius. The table's top, 0.9, is smaller
    /// than its base, 1.1, and lies 0.84 above the ground, where a vase can stand on it.
    /// </summary>
    private static readonly PieceShape Fence = new(new Footprint(2, 0.2f)), Tree = new(Footprint.Round(0.75f)), Bed = new(new Footprint(3.1f, 1.9f, 0.1f)),
        Rug = new(new Footprint(3.4f, 2.6f, 1.3f), PieceLayer.Flat), Vase = new(Footprint.Round(0.25f), PieceLayer.Small),
        Table = new(Footprint.Round(1.1f), Top: Footprint.Round(0.9f), TopHeight: 0.84f);

    private readonly IslandPlan _plan = new();

    public IslandPlanTests()
    {
        // The plots share the seam x = 13, but only from z = 3 to 15. There a piece may lie across
        // it; before and after that stretch the first plot simply ends.
        _plan.Open(new Plot(new Vector2(0, 0), new Vector2(13, 16), Ground, new Vector4(2, 0, 1, 2)));
        _plan.Open(new Plot(new Vector2(13, 3), new Vector2(21, 15), Ground, new Vector4(0, 2, 2, 0)));
    }

    /// <summary>Each pair or place once by hand, so that the random steps below can trust the rules.</summary>
    [Fact]
    public void What_fits_and_what_does_not()
    {
        // The cases are measured against these three. Tree and table: the radii make 0.75 + 1.1 =
        // 1.85, so a distance of 1.7 is Taken and 1.9 fits. A vase on the table must keep within
        // 0.9 of the middle: 0.3 + 0.25 = 0.55 does, 0.85 + 0.25 = 1.1 does not. The tree at 0.9,
        // 0.9 would clear straight edges by 0.15; only the rounded corner turns it away.
        _plan.Put(1, On(Table, 5, 5));
        _plan.Put(2, On(Rug, 9, 9));
        _plan.Put(3, On(Fence, 5, 12, 90));
        (Stand Stand, Fit Fit)[] cases =
        [
            (On(Tree, 8, 5), Fit.Fits),
            (On(Tree, 6.7f, 5), Fit.Taken),
            (On(Tree, 6.9f, 5), Fit.Fits),
            (On(Tree, 9, 9), Fit.Fits), // On the rug.
            (On(Rug, 5, 5), Fit.Fits), // Under the table.
            (On(Rug, 10, 10), Fit.Taken),
            (On(Fence, 5.4f, 12, 90), Fit.Fits),
            (On(Fence, 5, 12), Fit.Taken), // Crosses it, no corner of one lies in the other.
            (On(Fence, 5, 10, 90), Fit.Fits), // End to end.
            (On(Fence, 13, 9), Fit.Fits), // Across the seam.
            (On(Tree, 13, 2), Fit.OverTheEdge),
            (On(Tree, 0.9f, 0.9f), Fit.OverTheEdge), // Round corner.
            (On(Vase, 5, 5), Fit.Taken), // Below the table.
            (On(Vase, 5.3f, 5, 0, 0.84f), Fit.Fits),
            (On(Vase, 5.85f, 5, 0, 0.84f), Fit.OverTheEdge),
        ];
        // Test only asks and puts nothing down, so no case gets in the way of the next.
        Assert.All(cases, one => Assert.Equal(one.Fit, _plan.Test(one.Stand)));
    }

    [Fact]
    public void A_fence_goes_on_in_its_direction_and_turns_where_the_ground_ends()
    {
        // The place before tells Beside which way the row runs: from 8.5 to 10.5, towards greater
        // x. No fence is put at 8.5 itself.
        var (last, before) = (On(Fence, 10.5f, 13.5f, 180), (Vector3?)new Vector3(8.5f, Ground, 13.5f));
        var (places, turns) = (new List<float>(), new List<float>());
        for (var i = 0; i < 8; i++)
        {
            _plan.Put(i, last);
            var next = _plan.Beside(last, before);
            Assert.Equal(Fit.Fits, _plan.Test(next));
            Assert.InRange(next.Covered.Gap(last.Covered), -0.02f, 0.02f);
            places.Add(next.Place.X);
            turns.Add(next.Turn % 180);
            (last, before) = (next, last.Place);
        }

        // The fence at 18.5 reaches to 19.5. Another straight one would end at 21.5, past the
        // plot's edge at 21, so the fifth turns. Turns are taken modulo 180, as a fence turned by
        // 180 covers the same ground. The last two of the eight need only fit and touch.
        Assert.Equal([12.5f, 14.5f, 16.5f, 18.5f], places.Take(4).Select(static x => MathF.Round(x, 1)));
        Assert.Equal([0, 0, 0, 0, 90, 90], turns.Take(6));
    }

    [Fact]
    public void A_new_piece_keeps_out_of_narrow_gaps_while_there_is_room()
    {
        _plan.Put(1, On(Bed, 5, 5));
        _plan.Put(2, On(Bed, 5, 8.5f));
        // Beds 1.9 deep leave 3.5 - 1.9 = 1.6 between them. The tree, 1.5 across, fits with 0.05
        // on either side, yet Near has to move it more than 0.7 clear of both.
        var gap = On(Tree, 5, 6.75f);
        Assert.Equal(Fit.Fits, _plan.Test(gap));
        Assert.All(_plan.Pieces.Values, bed => Assert.True(_plan.Near(gap).Covered.Gap(bed.Covered) > 0.7f));
    }

    /// <summary>Sixty pieces of all kinds, taken, moved, turned, set down and put away in any order.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Ten_thousand_steps_overlap_nothing_and_lose_nothing(int seed)
    {
        var random = new Random(seed);
        PieceShape[] kinds = [Fence, Vase, Tree, Bed, Rug, Vase, Vase, Table, Fence, Table];
        // The pieces that do not stand, at first all sixty. Kept apart from the plan, so that
        // Check notices one that is lost.
        var bag = Enumerable.Range(0, 60).ToHashSet();
        var carried = 0;
        for (var step = 0; step < 10_000; step++)
        {
            var piece = random.Next(60);
            var shape = kinds[piece % kinds.Length];
            // Takes the piece out of the plan along with whatever stands on it, the piece itself
            // first. From the bag comes an empty list, which then gets a stand that only lends its
            // shape.
            var hand = _plan.Lift(piece);
            if (hand.Count == 0)
            {
                hand.Add((piece, new Stand(shape, default, 0)));
            }

            // Half of the small ones are meant for a table, and half of all that stands is only pushed a little.
            var at = !bag.Contains(piece) && random.Next(2) == 0 ? hand[0].Stand.Place + new Vector3(random.NextSingle() - 0.5f, 0, random.NextSingle() - 0.5f) * 2
                : shape == Vase && random.Next(2) == 0 && _plan.Pieces.GetValueOrDefault(7 + 10 * random.Next(6)) is { Shape: not null } table
                ? table.Place + new Vector3(random.NextSingle() - 0.5f, 0, random.NextSingle() - 0.5f)
                : new Vector3(random.NextSingle() * 26 - 3, 0, random.NextSingle() * 22 - 3);
            // Falls straight down from far above, so that Meet finds the height at which this
            // shape would come to stand, ground or table top. The places drawn run past the
            // island's edges, so that pieces are refused there too.
            var ray = new Ray(at with { Y = 40 }, -Vector3.UnitY);
            var wish = new Stand(shape, IslandPlan.Snap(_plan.Meet(shape, ray)!.Value), random.Next(4) > 0 ? random.Next(8) * 45 : random.Next(360));
            if (_plan.Test(wish) == Fit.Fits)
            {
                carried += hand.Count - 1;
                _plan.SetDown(hand, wish);
                bag.ExceptWith(hand.ConvertAll(static one => one.Piece));
            }
            else if (!bag.Contains(piece) && random.Next(3) > 0)
            {
                // Nothing was put into the plan since Lift, so the old stand is still free for the
                // piece and all it carried.
                _plan.SetDown(hand, hand[0].Stand);
            }
            else
            {
                // What stood on the piece goes into the bag with it, as Lift took that out of the
                // plan too.
                bag.UnionWith(hand.ConvertAll(static one => one.Piece));
            }

            if (step % 10 == 0)
            {
                Check(bag);
            }
        }

        Assert.True(carried > 50, "Hardly any table was moved with something on it");
    }

    private static Stand On(PieceShape shape, float x, float z, float turn = 0, float height = 0) => new(shape, new Vector3(x, Ground + height, z), turn);

    /// <summary>Looks at many points of the island instead of asking the rules again: nowhere stand two.</summary>
    private void Check(HashSet<int> bag)
    {
        // Each number has to be in the bag or in the plan, and never in both.
        Assert.Equal(Enumerable.Range(0, 60).Except(bag).Order(), _plan.Pieces.Keys.Order());
        foreach (var (piece, stand) in _plan.Pieces)
        {
            // Shrunk by 0.15, and its neighbors by 0.04 below, so that pieces that merely touch do
            // not count as overlapping.
            var inner = new Patch(stand.Shape.Base.Grown(-0.15f), stand.Middle, stand.Turn);
            var stands = stand.Place.Y > Ground + 0.1f;
            Assert.Equal(stands, _plan.Carrier(stand) is not null);
            foreach (var point in inner.Shape.Outline())
            {
                var at = inner.At(point);
                Assert.True(_plan.IsGround(at), $"{piece} hangs over the edge");
                foreach (var (other, there) in _plan.Pieces)
                {
                    // A pair is left out when just one of the two is flat, since a rug may lie
                    // under others, or when just one of them stands raised on a table.
                    var apart = other == piece || (there.Shape.Layer == PieceLayer.Flat) != (stand.Shape.Layer == PieceLayer.Flat) || there.Place.Y > Ground + 0.1f != stands;
                    Assert.True(apart || !new Patch(there.Shape.Base.Grown(-0.04f), there.Middle, there.Turn).Covers(at), $"{piece} stands in {other}");
                }
            }
        }
    }
}
