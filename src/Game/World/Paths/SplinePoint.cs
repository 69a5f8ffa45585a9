public enum SplineType
{
    Straight = 0,
    Curve = 1,

    /// <summary>A single point leads nowhere.</summary>
    None = 2,
}

/// <summary>How the two handles beside a point stay in line.</summary>
public enum BezierControlPointMode
{
    Free = 0,

    /// <summary>Opposite to each other, each with its own length.</summary>
    Aligned = 1,

    /// <summary>Opposite and equally long.</summary>
    Mirrored = 2,
}

/// <summary>A point of a track, in the track's own space.</summary>
public sealed class SplinePoint
{
    public int index;
    public Vector3 pos;

    /// <summary>Kind of the piece that ends here.</summary>
    public SplineType splineType;

    public BezierControlPointMode pointMode;

    /// <summary>The track goes through it; otherwise it is a handle.</summary>
    public bool middle = true;

    /// <summary>The share of the whole way at which the piece after it begins and ends.</summary>
    public float startT, endT = 1;

    /// <summary>The two handles of the curve after it.</summary>
    public List<Vector3> curvePos = [];
}
