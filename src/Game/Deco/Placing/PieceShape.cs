/// <summary>What a piece may stand on, and what may stand beside it.</summary>
public enum PieceLayer
{
    /// <summary>On the ground, with nothing else there.</summary>
    Ground,

    /// <summary>So flat that others stand on it.</summary>
    Flat,

    /// <summary>On the ground, or on top of another piece.</summary>
    Small,
}

/// <summary>The room that a piece takes.</summary>
/// <param name="Top">Where small pieces may stand on it.</param>
/// <param name="TopHeight">Of that surface, above the ground.</param>
public sealed record PieceShape(Footprint Base, PieceLayer Layer = PieceLayer.Ground, Footprint? Top = null, float TopHeight = 0)
{
    /// <summary>The edge of what it covers, around its middle.</summary>
    internal Vector2[] Edge { get; } = [.. Base.Outline()];
}

/// <summary>Where a piece stands.</summary>
/// <param name="Turn">Degrees, to the right.</param>
public readonly record struct Stand(PieceShape Shape, Vector3 Place, float Turn)
{
    public Vector2 Middle => new(Place.X, Place.Z);

    public Patch Covered => new(Shape.Base, Middle, Turn);

    public Patch? Surface => Shape.Top is { } top ? new Patch(top, Middle, Turn) : null;

    /// <summary>Where it is when the piece that carries it has moved.</summary>
    public Stand Carried(in Stand from, in Stand to)
    {
        var turn = to.Turn - from.Turn;
        return this with { Place = to.Place + Vector3.Transform(Place - from.Place, Tindra.Engine.Turn.Euler(0, turn, 0)), Turn = Turn + turn };
    }
}

public enum Fit
{
    Fits,

    /// <summary>A part of it would hang over the edge.</summary>
    OverTheEdge,

    /// <summary>Something stands there.</summary>
    Taken,
}
