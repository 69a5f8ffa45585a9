/// <summary>One piece of a track, straight or curved.</summary>
public sealed class SplinePointGroup
{
    public SplineType splineType;

    /// <summary>Where the piece before it ends.</summary>
    public SplinePoint startPoint = null!;

    /// <summary>Two handles, for a curve, and the end.</summary>
    public List<SplinePoint> pointList = [];

    public SplinePointGroup? headPointGroup;

    /// <summary>A factor on the speed of things that move here.</summary>
    public float speed = 1;

    public float Distance;

    public SplinePoint endPoint => pointList[^1];

    public Vector3 startPosition
    {
        get => startPoint.pos;
        set => startPoint.pos = value;
    }

    public Vector3 endPosition
    {
        get => endPoint.pos;
        set => endPoint.pos = value;
    }

    /// <summary>Even steps of a curve are not equally long.</summary>
    public Vector3 GetPosition(float fProgress) => splineType == SplineType.Straight
        ? Maths.Lerp(startPosition, endPosition, fProgress)
        : Bezier.GetPoint(startPosition, pointList[0].pos, pointList[1].pos, endPosition, fProgress);

    public void DoBakeDistance() => Distance = splineType == SplineType.Straight
        ? Vector3.Distance(startPosition, endPosition)
        : Bezier.Length(startPosition, pointList[0].pos, pointList[1].pos, endPosition);
}
