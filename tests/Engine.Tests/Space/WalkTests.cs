/*
 * Checks that ways over walkable ground are found, follow its height and are answered at the right
 * moment. Tests start a host, put ground into the static Walk with Ready and ask through Answer,
 * which steps the host once and returns the path its callback got. Block and WalkCut take parts of
 * the ground away again. The random test compares the found lengths with StepByStep, a plain
 * search over the same heights.
 */
namespace Tindra.Tests;

public sealed class WalkTests
{
    /// <summary>20 x 20 units of flat ground with a river along x = 10 that a bridge crosses at z = 15 to 17, and a hill in one corner.</summary>
    private static readonly WalkData Valley = WalkData.From(default, new Vector2(20, 20), 0.5f, static (x, z) =>
        x is > 9 and < 11 && z is < 15 or > 17 && x is > 9 and < 11 ? null : MathF.Max(0, 3 - Vector2.Distance(new Vector2(x, z), new Vector2(4, 4))));

    [Fact]
    public void A_way_leads_over_the_bridge_and_stays_on_the_ground()
    {
        using var host = Ready(Valley);
        var path = Answer(host, new Vector3(1, 0, 10), new Vector3(19, 0, 10));
        Assert.False(path.Failed);
        Assert.Equal(new Vector3(1, 0, 10), path.Corners[0]);
        Assert.Equal(new Vector3(19, 0, 10), path.Corners[^1]);
        Assert.Contains(path.Corners, corner => corner.Z >= 15);
        // Both ends and at least one turn make three. The upper limit shows that points on
        // straight stretches are left out, since 18 units alone take 36 steps of 0.5.
        Assert.InRange(path.Corners.Count, 3, 8);

        // This way passes 0.25 beside the hilltop at (4, 4), where the ground is 2.75 high, while
        // both ends lie flat. Without corners on the slope the line would run through the hill and
        // miss the 0.3 allowed below.
        var over = Answer(host, new Vector3(0.25f, 0, 4.25f), new Vector3(8.25f, 0, 4.25f));
        for (var i = 1; i < over.Corners.Count; i++)
        {
            for (var share = 0f; share <= 1; share += 0.1f)
            {
                var point = Vector3.Lerp(over.Corners[i - 1], over.Corners[i], share);
                Assert.InRange(Walk.Nearest(point).Y - point.Y, -0.3f, 0.3f);
            }
        }
    }

    [Fact]
    public void Answers_come_later_oldest_first_and_not_after_a_cancel()
    {
        using var host = Ready(Valley);
        var heard = new List<int>();
        Walk.Find(default, new Vector3(5, 0, 9), path =>
        {
            // Asked while answers are being given, this question must wait for the next step and
            // not join the current one.
            heard.Add(1);
            Walk.Find(default, new Vector3(5, 0, 9), _ => heard.Add(4));
        });
        var cancelled = Walk.Find(default, new Vector3(5, 0, 9), _ => heard.Add(2));
        Walk.Find(default, new Vector3(5, 0, 9), _ => heard.Add(3));
        cancelled.Cancel();
        Assert.Empty(heard);
        host.Step(0.02);
        Assert.Equal([1, 3], heard);
        host.Step(0.02);
        Assert.Equal([1, 3, 4], heard);
    }

    [Fact]
    public void Blocked_ground_is_left_and_a_region_without_a_way_fails()
    {
        using var host = Ready(Valley);
        Walk.Block(new Bounds(new Vector3(8, -1, 14), new Vector3(12, 1, 18)));
        Assert.True(Walk.HasUpdates);
        host.Step(0.02);
        Assert.False(Walk.HasUpdates);
        Assert.True(Answer(host, new Vector3(1, 0, 10), new Vector3(19, 0, 10)).Failed);
        // The left edge of the box is 1 away and the right one 3, so the nearest free ground lies
        // just below x = 8.
        var left = Walk.Nearest(new Vector3(9, 0, 16));
        Assert.InRange(left.X, 7.4f, 8);
        Assert.False(Answer(host, new Vector3(9, 0, 16), new Vector3(1, 0, 10)).Failed);
        // NearestOfAll still counts ground that Block took away, so the point comes back
        // unchanged.
        Assert.Equal(new Vector3(9, 0, 16), Walk.NearestOfAll(new Vector3(9, 0, 16)));
        Walk.Replace(Valley);
        Assert.False(Answer(host, new Vector3(1, 0, 10), new Vector3(19, 0, 10)).Failed);
    }

    [Fact]
    public void A_cut_acts_while_it_is_shown_follows_its_object_and_outlives_new_ground()
    {
        using var host = Ready(Valley);
        // Turned by 90 degrees, the length of 4 lies along z from 14 to 18 and closes the bridge.
        // Unturned it would cover only z 15.5 to 16.5.
        var thing = new SceneObject("thing", new WalkCut { Size = new Vector2(4, 1) }) { LocalPosition = new Vector3(10, 0, 16), LocalEuler = new Vector3(0, 90, 0) };
        host.Scenes.Add(thing);
        thing.LocalScale = new Vector3(1, 1, 4);
        Assert.True(Answer(host, new Vector3(1, 0, 10), new Vector3(19, 0, 10)).Failed);
        Walk.Replace(Valley);
        Assert.True(Answer(host, new Vector3(1, 0, 10), new Vector3(19, 0, 10)).Failed);
        // Unlike a blocked box, a cut takes its ground from NearestOfAll too.
        Assert.NotEqual(new Vector3(10, 0, 16), Walk.NearestOfAll(new Vector3(10, 0, 16)));
        thing.LocalPosition = new Vector3(16, 0, 4);
        Assert.False(Answer(host, new Vector3(1, 0, 10), new Vector3(19, 0, 10)).Failed);
        thing.LocalPosition = new Vector3(10, 0, 16);
        thing.Active = false;
        Assert.False(Answer(host, new Vector3(1, 0, 10), new Vector3(19, 0, 10)).Failed);
    }

    [Fact]
    public void Without_ground_points_stay_and_ways_fail()
    {
        using var host = new Host();
        Assert.Equal(new Vector3(3, 4, 5), Walk.Nearest(new Vector3(3, 4, 5)));
        Assert.True(Answer(host, default, Vector3.One).Failed);
    }

    [Fact]
    public void Ground_is_found_by_looking_down_on_a_mesh()
    {
        using var host = Ready(WalkData.From(RayTests.Slope(10), 0.5f, point => point.Z < 8, margin: 1));
        var far = Walk.Nearest(new Vector3(5.25f, 0, 20));
        Assert.InRange(far.Z, 6.4f, 7.1f);
        Assert.Equal(far.X * 0.2f, far.Y, 2);
        Assert.InRange(Walk.Nearest(new Vector3(-5, 0, 5)).X, 0.9f, 1.6f);
    }

    [Fact]
    public void Among_many_holes_and_steps_the_shortest_way_is_found()
    {
        const int side = 24;
        var random = new Random(7);
        for (var round = 0; round < 200; round++)
        {
            // A walker climbs 0.3 and not 0.6.
            var heights = new float?[side, side];
            var (holes, steps) = (random.NextDouble() * 0.4, random.NextDouble() * 0.3);
            for (var i = 0; i < side * side; i++)
            {
                // Heights are 0, 0.3 or 0.6, so only a change between 0 and 0.6 is too steep.
                float? height = random.NextDouble() >= steps ? 0.3f : random.Next(2) * 0.6f;
                heights[i % side, i / side] = i is 0 or side * side - 1 || random.NextDouble() >= holes ? height : null;
            }

            using var host = Ready(WalkData.From(default, new Vector2(side), 1, (x, z) => heights[(int)x, (int)z]));
            var path = Answer(host, new Vector3(0.5f, 0, 0.5f), new Vector3(side - 0.5f, 0, side - 0.5f));
            var shortest = StepByStep(heights);
            Assert.Equal(shortest is null, path.Failed);
            var length = path.Corners.Zip(path.Corners.Skip(1), static (from, to) => Vector2.Distance(new(from.X, from.Z), new(to.X, to.Z))).Sum();
            // A true diagonal is 1.4142 and StepByStep counts 1.4, so an equally good way may
            // measure up to 1.4142 / 1.4 = 1.0102 times as long.
            Assert.True(path.Failed || length <= shortest * 1.0102 + 0.001, $"round {round}: {length} instead of {shortest}");
        }
    }

    /// <summary>The length of the shortest way from the first point to the last one, where a diagonal counts 1.4 and needs both points beside it.</summary>
    private static double? StepByStep(float?[,] heights)
    {
        var side = heights.GetLength(0);
        // Lengths are whole fifths of a unit, 5 for a straight step and 7 for a diagonal one, so
        // sums stay exact until the division at the end.
        var lengths = new Dictionary<(int X, int Z), int>();
        var waiting = new PriorityQueue<(int X, int Z), int>([((0, 0), 0)]);
        while (waiting.TryDequeue(out var at, out var length))
        {
            // The queue gives the shortest length first, so the first visit to a point is final
            // and later ones are dropped.
            if (!lengths.TryAdd(at, length))
            {
                continue;
            }

            for (var way = 0; way < 9; way++)
            {
                // The values 0 to 8 run through the offsets -1 to 1 on both axes; 5 gives (1, 0).
                // 4 is the point itself, which the check above drops again.
                var next = (X: at.X + way % 3 - 1, Z: at.Z + way / 3 - 1);
                if (next.X >= 0 && next.Z >= 0 && next.X < side && next.Z < side
                    && Level(at, next) && Level(at, (next.X, at.Z)) && Level(at, (at.X, next.Z)) && Level(next, (next.X, at.Z)) && Level(next, (at.X, next.Z)))
                {
                    waiting.Enqueue(next, length + (next.X == at.X || next.Z == at.Z ? 5 : 7));
                }
            }
        }

        return lengths.TryGetValue((side - 1, side - 1), out var all) ? all / 5.0 : null;

        // A hole makes the difference null, which counts as 1 and so is never level.
        bool Level((int X, int Z) one, (int X, int Z) other) => MathF.Abs((heights[one.X, one.Z] - heights[other.X, other.Z]) ?? 1) <= 0.5f;
    }

    private static Host Ready(WalkData ground)
    {
        var host = new Host();
        Walk.Replace(ground);
        return host;
    }

    private static WalkPath Answer(Host host, Vector3 from, Vector3 to)
    {
        WalkPath? answer = null;
        Walk.Find(from, to, path => answer = path with { Corners = [.. path.Corners] });
        host.Step(0.02);
        // Throws if one step brought no answer, so a late callback fails the test.
        return answer!.Value;
    }
}
