/// <summary>Building a track, and moving its points.</summary>
public partial class BezierSpline
{
    private const float Step = 4;

    /// <summary>The end lies on the start: the two are one point.</summary>
    public bool Loop
    {
        get => _loop;
        set
        {
            // Set before SetControlPoint is called, which treats the first and last point as one
            // only when the track is a loop.
            _loop = value;
            if (value && _points.Count > 1)
            {
                _points[^1].pointMode = _points[0].pointMode;
                // Moves the first point to where it already is. The way is zero, so no handle
                // shifts, but the last point is laid on the first.
                SetControlPoint(0, _points[0].pos);
            }
        }
    }

    public void AddCurve()
    {
        // Both are taken before anything is appended, since afterwards the end of the list is a
        // new point.
        var (last, way) = (_points[^1], NextWay(withCurves: true));
        // The very first point has no type of its own and takes that of the first piece, because
        // SetControlPoint decides by it which neighbours go along.
        last.splineType = _points.Count == 1 ? SplineType.Curve : last.splineType;
        var group = Begin(SplineType.Curve);
        for (var i = 1; i <= 3; i++)
        {
            // Two handles and then the anchor. A first curve from the origin gets the way (2, 0,
            // 0), so its points lie at x 8, 16 and 24.
            Append(group, new SplinePoint { pos = last.pos + way * (Step * i), splineType = SplineType.Curve, middle = i == 3 });
        }

        _points[^1].pointMode = _points[^2].pointMode;
        // Four from the end is the joint with the piece before. Its earlier handle is kept and the
        // new one is brought in line.
        EnforceMode(_points.Count - 4);
        if (Close(group))
        {
            // On a loop the new end has become the first point, so the handles on both sides of
            // the seam must be matched too.
            EnforceMode(0);
        }
    }

    public void AddStraight()
    {
        var (last, way) = (_points[^1], NextWay(withCurves: false));
        last.splineType = _points.Count == 1 ? SplineType.Straight : last.splineType;
        var group = Begin(SplineType.Straight);
        Append(group, new SplinePoint { pos = last.pos + way * Step, splineType = SplineType.Straight });
        Close(group);
    }

    /// <summary>Takes the last piece away. The first point stays.</summary>
    public void Remove()
    {
        _loop = false;
        // A curve owns three points and a straight one. A lone first point counts as 1, and the
        // comparison below then leaves it alone.
        var count = _points[^1].splineType == SplineType.Curve ? 3 : 1;
        if (_points.Count > count)
        {
            _points.RemoveRange(_points.Count - count, count);
        }

        if (_groupList.Count > 0)
        {
            _groupList.RemoveAt(_groupList.Count - 1);
        }
    }

    /// <summary>Finds the pieces anew after the points were changed from outside.</summary>
    public void ForceGroupUpdate()
    {
        _groupList.Clear();
        for (var k = 1; k < _points.Count; k++)
        {
            var point = _points[k];
            point.index = k;
            // Only an anchor ends a piece. For a first curve of points 0 to 3, the handles 1 and 2
            // are passed over; at 3 the piece starts from point 0 and lists 1 to 3.
            if (!point.middle || point.splineType == SplineType.None)
            {
                continue;
            }

            var length = point.splineType == SplineType.Curve ? 3 : 1;
            _groupList.Add(new SplinePointGroup
            {
                splineType = point.splineType, startPoint = _points[k - length], pointList = _points.GetRange(k - length + 1, length), headPointGroup = _groupList.LastOrDefault(),
            });
        }
    }

    /// <summary>Handles go along with their point.</summary>
    public void SetControlPoint(int index, Vector3 point)
    {
        var (one, last) = (_points[index], _points.Count - 1);
        // The way must be measured before the position is overwritten, as the neighbours are
        // shifted by it.
        var way = point - one.pos;
        var isEnd = _loop && (index == 0 || index == last);
        if (one is { splineType: SplineType.Curve, middle: true })
        {
            Shift(isEnd ? last - 1 : index - 1, way);
            // Inside the track the next point goes along only if it is a curve's handle; the end
            // of a straight stays where it is.
            Shift(isEnd ? 1 : index + 1, way, onlyCurves: !isEnd);
        }
        else
        {
            if (isEnd && index == last)
            {
                Shift(1, way);
            }

            if (one.splineType == SplineType.Straight)
            {
                // A straight's end has no handle before it, but a curve that follows has its first
                // handle here.
                Shift(index + 1, way, onlyCurves: true);
            }
        }

        if (isEnd)
        {
            _points[0].pos = _points[last].pos = point;
        }

        one.pos = point;
        if (one.splineType == SplineType.Curve)
        {
            // Comes last, because the handles are lined up around the anchor's new position.
            EnforceMode(index);
        }
    }

    public void SetControlPointMode(int index, BezierControlPointMode mode)
    {
        _points[index].pointMode = mode;
        if (_loop && (index == 0 || index == _points.Count - 1))
        {
            // EnforceMode reads the mode of the index it is given, so both ends of a loop must
            // carry the same one.
            _points[0].pointMode = _points[^1].pointMode = mode;
        }

        EnforceMode(index);
    }

    /// <summary>Brings the other handle of a point in line with the one that was moved.</summary>
    public void EnforceMode(int index)
    {
        // The ends of an open track have a handle on one side only, so there is nothing to line
        // up.
        if (index < 0 || _points[index].pointMode == BezierControlPointMode.Free || !_loop && (index == 0 || index == _points.Count - 1))
        {
            return;
        }

        var middle = GetMiddleIndex(index);
        // On a loop the neighbours wrap round and skip the doubled point: before point 0 comes
        // Count - 2, after the last comes 1.
        var (before, after) = (middle - 1 < 0 ? _points.Count - 2 : middle - 1, middle + 1 >= _points.Count ? 1 : middle + 1);
        // The handle that was moved is kept. Around anchor 3, index 4 keeps 4 and moves 2, while 2
        // or 3 itself keeps 2 and moves 4.
        var (kept, moved) = middle < index ? (after, before) : (before, after);
        var anchor = _points[middle].pos;
        var tangent = anchor - _points[kept].pos;
        // With the kept handle 2 units before the anchor, the other is mirrored to 2 units behind
        // it. Aligned takes only the direction: a handle 5 units away stays 5 away. A zero tangent
        // cannot be normalized and is left as it is.
        if (_points[index].pointMode == BezierControlPointMode.Aligned && tangent != default)
        {
            tangent = Vector3.Normalize(tangent) * Vector3.Distance(anchor, _points[moved].pos);
        }

        _points[moved].pos = anchor + tangent;
    }

    private void Shift(int index, Vector3 way, bool onlyCurves = false)
    {
        // Indices outside the list are ignored, so callers may ask for a neighbour that does not
        // exist.
        if (index >= 0 && index < _points.Count && (!onlyCurves || _points[index].splineType == SplineType.Curve))
        {
            _points[index].pos += way;
        }
    }

    private Vector3 NextWay(bool withCurves)
    {
        var goesOn = _points.Count > 1 && (_points[^1].splineType == SplineType.Straight || withCurves && _points[^1].splineType == SplineType.Curve);
        // The way is 1 long when it goes on from the last two points and 2 long otherwise, so a
        // straight is 4 units in the first case and 8 in the second. A straight after a curve does
        // not follow it but runs along x.
        return goesOn && _points[^1].pos != _points[^2].pos ? Vector3.Normalize(_points[^1].pos - _points[^2].pos) : new Vector3(2, 0, 0);
    }

    private SplinePointGroup Begin(SplineType type)
    {
        // The piece must be begun before its points are appended: it starts at the present end and
        // links to the piece that is still last in the list.
        var group = new SplinePointGroup { splineType = type, startPoint = _points[^1], headPointGroup = _groupList.LastOrDefault() };
        _groupList.Add(group);
        return group;
    }

    private void Append(SplinePointGroup group, SplinePoint point)
    {
        point.index = _points.Count;
        _points.Add(point);
        group.pointList.Add(point);
    }

    private bool Close(SplinePointGroup group)
    {
        if (_loop)
        {
            // The end is replaced by the first point itself, in the track and in the piece, so
            // both places hold one object and move together.
            _points[^1] = group.pointList[^1] = _points[0];
        }

        return _loop;
    }
}
