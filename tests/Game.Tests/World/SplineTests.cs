/*
 * Checks the measures of a BezierSpline and the components that travel along it. Tests build a
 * track from pieces, move a control point where they need a known length, and step the stage in
 * frames of 0.1 to compare progress with elapsed time. A new stage is made for each test case, so
 * tracks and clocks aren't shared.
 */
namespace Tindra.Tests;

public sealed class SplineTests : IDisposable
{
    private readonly EmptyStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Lengths_and_shares_follow_the_pieces()
    {
        var track = _stage.Add(new BezierSpline());
        track.AddStraight();
        track.AddCurve();
        track.SetControlPoint(1, new Vector3(10, 0, 0));
        // The straight has two control points and the curve adds three, as it begins at the point
        // where the straight ends. Remove takes those three away again.
        Assert.Equal((2, 5, 1), (track.GetGroupList.Count, track.ControlPointCount, track.CurveCount));
        Assert.Equal(10, track.GetGroupList[0].GetPosition(1).X);
        var curve = track.GetTotalDistance() - 10;
        // The straight is 10 long, so this distance lies a quarter into the second piece: group 1,
        // progress 0.25.
        Assert.True(track.GetGroupIndexProgress(10 + curve / 4, out var group, out var progress));
        Assert.Equal((1, 0.25f), (group, progress), new Near());
        // A distance beyond the end is refused, and both results are reset to zero.
        Assert.False(track.GetGroupIndexProgress(10 + curve * 2, out group, out progress));
        Assert.Equal((0, 0f), (group, progress));
        track.Remove();
        Assert.Equal((1, 2), (track.GetGroupList.Count, track.ControlPointCount));
    }

    [Theory]
    [InlineData(SplineWalkerMode.Once, 1)]
    [InlineData(SplineWalkerMode.Loop, 0.25)]
    [InlineData(SplineWalkerMode.PingPong, 0.75)]
    public void Walkers_end_in_their_own_way(SplineWalkerMode mode, float progress)
    {
        var track = _stage.Add(new BezierSpline());
        track.AddStraight();
        track.AddStraight();
        // Makes the second piece 24 long beside a first of 8, so the first ends at 8 / 32 = 0.25
        // of the way.
        track.SetControlPoint(2, track.GetControlPoint(1) + new Vector3(24, 0, 0));
        var walker = _stage.Add(new SplineWalker { spline = track, duration = 2, mode = mode });
        walker.Init();
        Assert.Equal((0.25f, 1f), (track.GetSplinePoint(0).endT, track.GetSplinePoint(1).endT));
        walker.StartMove();
        // 2.5 seconds at a duration of 2 make 1.25 runs: Once stays at 1, Loop is 0.25 into its
        // second run, and PingPong has come back to 0.75.
        _stage.Step(25, 0.1);
        Assert.Equal(progress, walker.Progress, 0.001f);
        // Half of 32 is 16, which is 8 beyond the joint.
        walker.SetPosition(0.5f);
        Assert.Equal(track.GetControlPoint(1).X + 8, walker.Object.Position.X, 0.01f);
    }

    [Fact]
    public void Trackers_follow_the_clock_and_movers_their_speed()
    {
        var track = _stage.Add(new BezierSpline());
        _stage.Add(new TimeManager());
        track.AddStraight();
        var (length, body) = (track.GetTotalDistance(), _stage.Add(new BezierCurve()).Object);
        var tracker = _stage.Add(new SplineTracker { path = track, duraion = 10 });
        var mover = _stage.Add(new SplineMoverSpeed { _spline = track, _target = body, _baseSpeed = length / 10 });
        mover.StartMove();
        // 12.5 seconds on a way of 10: the tracker has started over and stands at 0.25, while the
        // mover has stopped at the end.
        _stage.Step(125, 0.1);
        Assert.Equal(0.25f, tracker.Ratio, 0.02f);
        Assert.Equal(track.GetSplineGroupPosition(0, 0.25f).X, tracker.Object.Position.X, 0.2f);
        Assert.Equal(track.GetSplineGroupPosition(0, 1).X, body.Position.X, 0.2f);
    }

    /// <summary>
    /// With these points x is 4 * share, so without a limit -0.5 would give -2 and 1.5 would give
    /// 6.
    /// </summary>
    [Theory]
    [InlineData(-0.5f, 0)]
    [InlineData(0.5f, 2)]
    [InlineData(1.5f, 4)]
    public void Curves_stop_at_their_ends(float share, float x) => Assert.Equal(x, Bezier.GetPoint(Vector3.Zero, new Vector3(2, 4, 0), new Vector3(4, 0, 0), share).X);

    private sealed class Near : IEqualityComparer<(int, float)>
    {
        public bool Equals((int, float) one, (int, float) other) => one.Item1 == other.Item1 && Math.Abs(one.Item2 - other.Item2) < 0.001f;

        /// <summary>
        /// Hashes only the exact part, because two floats that count as equal here may have
        /// different hash codes.
        /// </summary>
        public int GetHashCode((int, float) one) => one.Item1;
    }
}
