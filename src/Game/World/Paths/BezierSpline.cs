/// <summary>A track of straight and curved pieces. Its points are in its own space, its answers in the world.</summary>
public partial class BezierSpline : Component
{
    // Sums of lengths differ in their last digits.
    private const float Tolerance = 1e-3f;

    /// <summary>
    /// One point is there from the start, so adding a piece finds an end to go on from. Whoever
    /// changes the list directly must call ForceGroupUpdate, or the pieces keep the old points.
    /// </summary>
    internal List<SplinePoint> _points = [new SplinePoint { splineType = SplineType.None }];
    /// <summary>
    /// The pieces in the order of the track. They hold the same point objects as _points, so a
    /// moved point is moved for its piece too.
    /// </summary>
    private readonly List<SplinePointGroup> _groupList = [];
    private bool _loop;

    public List<SplinePointGroup> GetGroupList => _groupList;

    public int ControlPointCount => _points.Count;

    /// <summary>Anchors at the end of curves.</summary>
    public int CurveCount => _points.Count(static point => point is { middle: true, splineType: SplineType.Curve });

    public int StraightCount => _points.Count(static point => point.splineType == SplineType.Straight);

    public SplinePoint GetSplinePoint(int index) => _points[index];

    public Vector3 GetControlPoint(int index) => _points[index].pos;

    public SplineType GetSplineType(int index) => _points[index].splineType;

    public bool GetMiddle(int index) => _points[index].middle;

    public BezierControlPointMode GetControlPointMode(int index) => _points[index].pointMode;

    /// <summary>The anchor that a handle belongs to.</summary>
    public int GetMiddleIndex(int index) => _points[index].middle ? index : index > 0 && _points[index - 1].middle ? index - 1 : index + 1;

    public Vector3 GetSplineGroupPosition(int index, float fTime) => Object.ToWorld(_groupList[index].GetPosition(fTime));

    /// <summary>Measures every piece anew.</summary>
    public float GetTotalDistance()
    {
        var total = 0f;
        foreach (var group in _groupList)
        {
            group.DoBakeDistance();
            total += group.Distance;
        }

        return total;
    }

    /// <summary>The piece on which a length from the start lies, and the share of it.</summary>
    public bool GetGroupIndexProgress(float distance, out int index, out float progress)
    {
        for (var i = 0; i < _groupList.Count; i++)
        {
            var group = _groupList[i];
            group.DoBakeDistance();
            // With pieces of 4 and 12 units, a distance of 10 passes the first and leaves 6, which
            // gives index 1 and progress 0.5. The tolerance lets a distance a hair beyond the end
            // still count as the end, and the clamp keeps the share at 1. A piece without length
            // counts as finished, which avoids dividing by zero.
            if (distance <= group.Distance + Tolerance)
            {
                (index, progress) = (i, group.Distance > 0 ? Math.Clamp(distance / group.Distance, 0, 1) : 1);
                return true;
            }

            distance -= group.Distance;
        }

        (index, progress) = (0, 0);
        // Reached when the distance lies beyond the last piece or there are no pieces. The zeros
        // are then no place on the track, so the result must be checked.
        return false;
    }

    /// <param name="t">0 at the start, 1 at the end.</param>
    /// <param name="splinePoints">The anchors as a walker has prepared them.</param>
    public Vector3 GetPoint(float t, List<SplinePoint> splinePoints)
    {
        if (t >= 1 || splinePoints.Count < 2)
        {
            return Object.ToWorld(_points[^1].pos);
        }

        // The last anchor is left out of the search because a stretch needs one after it. If no
        // end lies beyond t, the last stretch is taken.
        var i = splinePoints.FindIndex(0, splinePoints.Count - 1, point => point.endT > t);
        i = i < 0 ? splinePoints.Count - 2 : i;
        var (from, to) = (splinePoints[i], splinePoints[i + 1]);
        // Share within the stretch: from 0.25 to 0.75, a t of 0.5 gives 0.5.
        var share = (t - from.startT) / (from.endT - from.startT);
        // The type of the anchor at the far end decides the shape. A curve also needs both handles
        // in the near anchor's curvePos; with fewer it is walked as a straight line.
        return Object.ToWorld(to.splineType == SplineType.Straight || from.curvePos.Count < 2
            ? Maths.Lerp(from.pos, to.pos, share)
            : Bezier.GetPoint(from.pos, from.curvePos[0], from.curvePos[1], to.pos, share));
    }

    /// <inheritdoc cref="GetPoint"/>
    public Vector3 GetVelocity(float t, List<SplinePoint> splinePoints)
    {
        // Past the end the last two points give the way, so the track must have at least two.
        if (t >= 1)
        {
            return ToWorldWay(_points[^1].pos - _points[^2].pos);
        }

        // The whole part picks the anchor and the rest is the share: a t of 0.5 with a count of 3
        // gives 1.5, so anchor 1 at 0.5. Lengths play no part here, unlike in GetPoint, which goes
        // by startT and endT.
        var along = Math.Clamp(t, 0, 1) * (CurveCount + StraightCount);
        var i = Math.Min((int)along, splinePoints.Count - 1);
        var start = 0;
        for (var before = 0; before < i; before++)
        {
            // Turns an anchor's number into an index in _points, where a curve takes three places
            // and a straight one.
            start += splinePoints[before].splineType switch { SplineType.Curve => 3, SplineType.Straight => 1, _ => 0 };
        }

        // Leaves room for the point at start + 1, which is read below.
        start = Math.Min(start, _points.Count - 2);
        return ToWorldWay(splinePoints[i].splineType == SplineType.Curve && start + 3 < _points.Count
            ? Bezier.GetFirstDerivative(_points[start].pos, _points[start + 1].pos, _points[start + 2].pos, _points[start + 3].pos, along - i)
            : _points[start + 1].pos - _points[start].pos);
    }

    /// <inheritdoc cref="GetPoint"/>
    public Vector3 GetDirection(float t, List<SplinePoint> splinePoints) => Vector3.Normalize(GetVelocity(t, splinePoints));

    /// <summary>
    /// A way has no place: taking off the object's position leaves only what its rotation and scale
    /// do to it.
    /// </summary>
    private Vector3 ToWorldWay(Vector3 way) => Object.ToWorld(way) - Object.Position;
}
